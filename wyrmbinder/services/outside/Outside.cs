using Engine;

namespace Wyrmbinder;

/// <summary>
/// Who answers the game from outside. As it stands here, this is a desktop. Whoever has more to offer puts it in before the game
/// begins. Where there is nobody, the managers fall back on their forms that stay on this machine.
/// </summary>
public sealed class Outside
{
    static Outside() => Game.Forgotten += static () => Current = new();

    public static Outside Current { get; set; } = new();

    public ServiceSettings Settings { get; init; } = new();

    public IAlerts Alerts { get; init; } = new GameAlerts();
    public INewsBoard News { get; init; } = Absent.Service;
    public IReminders Reminders { get; init; } = Absent.Service;
    public IRewardedAdverts Videos { get; init; } = Absent.Service;
    public IInterstitials Interstitials { get; init; } = Absent.Service;
    public IEventCounter Events { get; init; } = Absent.Service;

    public IGameService? GameService { get; init; }
    public ISocialNetwork? SocialNetwork { get; init; }
    public IAnalyticsAgent? AnalyticsAgent { get; init; }
}
