/*
 * Requests from the game are written down and raise no event. The test then plays the platform's
 * part by calling the methods at the end, which raise the events at once, on the caller's thread.
 * Nothing ties an answer to a request, so a test may also answer unasked.
 */
using Wyrmbinder;

namespace Tests;

/// <summary>A platform that notes what it is asked, and answers only when the test tells it to.</summary>
public sealed class ScriptedGameService : IGameService
{
    public event Action? SignedIn, SignInFailed, SignedOut;
    public event Action<string, bool>? Unlocked, Incremented;
    public event Action<int, string>? SlotLoaded;
    public event Action<string>? SlotFailed;

    /// <summary>
    /// From "id0" to "id23", in a new array at each call.
    /// </summary>
    public static string[] Ids => [.. Enumerable.Range(0, 24).Select(static value => $"id{value}")];

    public List<string> Asked { get; } = [];
    public IReadOnlyList<AchievementMetadata> Achievements { get; set; } = [];
    public string Saved { get; private set; } = "";

    public void Initialise(string clientId, bool wantsSavedGames, bool fetchesAchievements, bool pausesGame) { }
    public void SignIn() => Asked.Add("sign in");
    public void Unlock(string id, bool tellsPlayer) => Asked.Add("unlock " + id);
    public void ShowAchievements() => Asked.Add("achievements");
    public void ShowLeaderboards() => Asked.Add("leaderboards");
    public void LoadSlot(int slot, bool prefersRemote) => Asked.Add("load " + slot);
    /// <summary>
    /// Keeps the last data only, whatever the slot, and leaves no entry among the requests.
    /// </summary>
    public void SaveSlot(int slot, string data) => Saved = data;

    public void LetIn() => SignedIn?.Invoke();
    public void Refuse() => SignInFailed?.Invoke();
    public void ThrowOut() => SignedOut?.Invoke();
    public void Confirm(string id) => Unlocked?.Invoke(id, true);
    public void ConfirmStep(string id, bool isNew) => Incremented?.Invoke(id, isNew);
    /// <summary>
    /// The answer names slot 0, whichever slot was asked for.
    /// </summary>
    public void Deliver(string data) => SlotLoaded?.Invoke(0, data);
    public void FailToDeliver() => SlotFailed?.Invoke("broken");
}
