using static Wyrmbinder.GameCenterAchievements;

namespace Wyrmbinder;

/// <summary>A place where the player's achievements are kept and shown.</summary>
public interface SocialImplementation
{
    bool IsLoggedIn { get; }

    void Init();
    void LogIn();
    void OnApplicationResumed();
    /// <param name="perc">From 0 to 100.</param>
    void ReportAchievementDone(AchievementType id, float perc);
    void ShowLeaderboards();
    void ShowAchievements();
}
