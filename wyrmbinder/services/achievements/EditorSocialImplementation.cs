using Engine;
using static Wyrmbinder.GameCenterAchievements;

namespace Wyrmbinder;

/// <summary>Needs no account: it takes every report at once, and shows the deeds on a page of the game.</summary>
public sealed class EditorSocialImplementation : Component, SocialImplementation
{
    internal const string Page = "DeedsPopup";

    public bool IsLoggedIn => true;

    public void ReportAchievementDone(AchievementType id, float perc) => GameCenterAchievements.Instance.OnAchievementProgressSent(id);
    public void ShowAchievements() => UIManager.Instance.PushPopup(Page);

    public void Init() { }
    public void LogIn() { }
    public void OnApplicationResumed() { }
    public void ShowLeaderboards() { }
}
