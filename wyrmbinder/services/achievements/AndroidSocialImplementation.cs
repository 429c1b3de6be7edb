/*
 * Passes finished deeds on to the platform's game service and brings its confirmations back to the
 * game's own records. Init subscribes to the service and loads the stored progress. Signing in
 * then starts a wait for the platform's list, which tells the type of each deed and whether it is
 * unlocked there. Until that list has come, reports are dropped. A confirmation updates the deed's
 * record, and the progress sent is stored at once and again at each pause.
 */
using Engine;
using static Wyrmbinder.GameCenterAchievements;

namespace Wyrmbinder;

/// <summary>
/// Talks to a platform's game service. It first learns what the player holds there, so that only what is new is celebrated.
/// </summary>
public sealed class AndroidSocialImplementation : Component, SocialImplementation
{
    const string kProgressAchievementValueSent = "ach_progr_sent_";
    /// <summary>
    /// NotKnown marks a deed whose type the platform has not told yet. It differs from
    /// TYPE_STANDARD, so such a deed is not sent.
    /// </summary>
    const int NotKnown = -1, TYPE_STANDARD = 0, MostReads = 120;

    readonly IGameService service = Outside.Current.GameService!;
    readonly Dictionary<string, int> progressSentByAchievementId = [], achievementTypeById = [];
    readonly Dictionary<string, bool> achievementUnlockedById = [];

    public bool IsLoggedIn { get; private set; }

    public void Init()
    {
        IsLoggedIn = false;
        // Subscribed before Initialise, so that no event raised by it is missed.
        service.SignedIn += OnSignedIn;
        service.SignInFailed += OnSignInFailed;
        service.SignedOut += OnSignedOut;
        service.Unlocked += OnUnlocked;
        service.Incremented += OnAchievementSent;
        service.Initialise(clientId: "", wantsSavedGames: false, fetchesAchievements: true, pausesGame: true);
        LoadProgressSent();
    }

    public void LogIn() => service.SignIn();
    public void ShowLeaderboards() => service.ShowLeaderboards();
    public void ShowAchievements() => service.ShowAchievements();

    // Who has signed out is not asked again.
    public void OnApplicationResumed() { }

    public void ReportAchievementDone(AchievementType id, float perc)
    {
        var name = GetAchievementID(id);
        // A dropped report changes nothing in the deed's record, so a finished deed not marked as
        // sent is reported again at its next Update.
        if (IsLoggedIn && perc >= 1 && achievementTypeById.GetValueOrDefault(name, NotKnown) == TYPE_STANDARD)
            service.Unlock(name, tellsPlayer: true);
    }

    protected override void WhenPaused(bool paused)
    {
        if (paused) SaveProgressSent();
    }

    protected override void WhenDestroyed()
    {
        // The service is not owned by this component, and would go on calling it through these
        // handlers.
        service.SignedIn -= OnSignedIn;
        service.SignInFailed -= OnSignInFailed;
        service.SignedOut -= OnSignedOut;
        service.Unlocked -= OnUnlocked;
        service.Incremented -= OnAchievementSent;
    }

    void OnSignedIn()
    {
        IsLoggedIn = true;
        Start(WaitForAchievementMetadataAtLogin());
        Wyrmbinder_CloudManager.IfAny?.OnPlayServicesLoginSuccess();
    }

    void OnSignInFailed() => IsLoggedIn = false;

    void OnSignedOut()
    {
        IsLoggedIn = false;
        // This lets the cloud manager load its slot again at the next sign-in.
        Wyrmbinder_CloudManager.IfAny?.OnPlayServicesLogout();
    }

    IEnumerator<Wait> WaitForAchievementMetadataAtLogin()
    {
        var known = service.Achievements;
        // The list may still be empty at sign-in, so it is read up to 120 times, with a frame
        // between. If it stays empty the types remain unknown, and no deed is reported.
        for (var reads = 1; known.Count == 0 && reads < MostReads; reads++)
        {
            yield return Wait.FrameEnd;
            known = service.Achievements;
        }
        foreach (var (id, type, completedSteps, lastUpdated) in known)
        {
            // A time of -1 is taken as not yet unlocked.
            achievementUnlockedById[id] = lastUpdated != -1;
            // LoadProgressSent has made an entry for each deed the game has an id for. Others on
            // the platform's list are left out, so no progress is stored for them.
            if (achievementTypeById.ContainsKey(id))
                (achievementTypeById[id], progressSentByAchievementId[id]) = (type, Math.Max(0, completedSteps));
        }
    }

    // What the platform calls new is not to be trusted.
    void OnUnlocked(string id, bool isNewThere)
    {
        // Read before the entry is set below, or nothing would ever count as new. An id without an
        // entry counts as unlocked already, so it is not celebrated.
        OnAchievementSent(id, newlyUnlocked: !achievementUnlockedById.GetValueOrDefault(id, true));
        achievementUnlockedById[id] = true;
    }

    void OnAchievementSent(string id, bool newlyUnlocked)
    {
        var type = GetAchievementType(id);
        if (GameCenterAchievements.IfAny is not { } deeds || deeds.GetAchievement(type) is not { } record) return;
        deeds.OnAchievementProgressSent(type, newlyUnlocked);
        // The cast cuts off the fraction: 1 of 3 gives 33, and a finished deed gives 100.
        progressSentByAchievementId[id] = (int)record.Perc;
        SaveProgressSent();
    }

    void LoadProgressSent()
    {
        // Deeds without an id on this platform are skipped, and so get no entry in the three
        // tables.
        foreach (var id in InOrder.Select(GetAchievementID).Where(static id => id != ""))
        {
            progressSentByAchievementId[id] = Preferences.Get(kProgressAchievementValueSent + id, 0);
            (achievementTypeById[id], achievementUnlockedById[id]) = (NotKnown, false);
        }
    }

    void SaveProgressSent()
    {
        foreach (var (id, progress) in progressSentByAchievementId) Preferences.Set(kProgressAchievementValueSent + id, progress);
        Preferences.Save();
    }
}
