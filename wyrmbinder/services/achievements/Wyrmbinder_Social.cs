using static Wyrmbinder.GameCenterAchievements;

namespace Wyrmbinder;

/// <summary>
/// Signs the player in to the platform's game service and reports his deeds to it. Without one they stay on this machine.
/// </summary>
public sealed class Wyrmbinder_Social : Service<Wyrmbinder_Social>
{
    SocialImplementation implementation = null!;

    public bool IsLoggedIn => implementation.IsLoggedIn;

    public bool HasAchievementsScreen =>
        implementation is AndroidSocialImplementation || UIManager.Instance.GetPopup(EditorSocialImplementation.Page) != null;

    public static AchievementType GetAchievementType(string id) => GameCenterAchievements.GetAchievementType(id);

    /// <summary>What is reported while the player is signed out is dropped.</summary>
    public void ReportAchievementDone(AchievementType id, float perc)
    {
        if (IsLoggedIn) implementation.ReportAchievementDone(id, perc);
    }

    public void ShowAchievements()
    {
        if (!IsLoggedIn) implementation.LogIn();
        implementation.ShowAchievements();
    }

    public void ShowLeaderboards()
    {
        if (!IsLoggedIn) implementation.LogIn();
        implementation.ShowLeaderboards();
    }

    protected override void WhenCreated()
    {
        base.WhenCreated();
        implementation = Outside.Current.GameService == null
            ? Owner.Add<EditorSocialImplementation>() : Owner.Add<AndroidSocialImplementation>();
        implementation.Init();
        implementation.LogIn();
    }

    protected override void WhenPaused(bool paused)
    {
        if (!paused) implementation.OnApplicationResumed();
    }
}
