namespace Wyrmbinder;

/// <summary>The player's account on a platform. No platform is connected yet, so no world has it.</summary>
public sealed class Wyrmbinder_Social : Manager<Wyrmbinder_Social>
{
    public static Wyrmbinder_Social? Instance => Get();

    /// <summary>Opens the platform's own list of achievements. Nothing where it has none.</summary>
    public Action? AchievementsScreen { get; set; }

    public bool HasAchievementsScreen => AchievementsScreen != null;

    public void ShowAchievements() => AchievementsScreen?.Invoke();
}
