namespace Wyrmbinder;

/// <summary>The player's account on a platform, with his achievements and a saved game. It answers later, on the main thread.</summary>
public interface IGameService
{
    event Action? SignedIn, SignInFailed, SignedOut;
    /// <summary>With the achievement's id, and whether the platform thinks it new.</summary>
    event Action<string, bool>? Unlocked, Incremented;
    event Action<int, string>? SlotLoaded;
    event Action<string>? SlotFailed;

    /// <summary>Empty until some time after the player has signed in.</summary>
    IReadOnlyList<AchievementMetadata> Achievements { get; }

    void Initialise(string clientId, bool wantsSavedGames, bool fetchesAchievements, bool pausesGame);
    void SignIn();
    void Unlock(string id, bool tellsPlayer);
    void ShowAchievements();
    void ShowLeaderboards();
    void LoadSlot(int slot, bool prefersRemote);
    void SaveSlot(int slot, string data);
}

/// <summary>What the platform knows of an achievement. The time is -1 for one that the player never had.</summary>
public sealed record AchievementMetadata(string achievementId, int type, int completedSteps, double lastUpdatedTimestamp);
