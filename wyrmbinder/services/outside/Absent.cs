/*
 * Fills six service interfaces with one shared object that holds no state, so that Outside can
 * hand it out for each of them. Requests are dropped, queries give false or zero, and no callback
 * or listener is ever called.
 */
namespace Wyrmbinder;

/// <summary>What a desktop has in place of news, reminders, adverts and counting: nothing to show, and nobody to tell.</summary>
sealed class Absent : INewsBoard, IReminders, IRewardedAdverts, IRewardedAd, IInterstitials, IEventCounter
{
    public static Absent Service { get; } = new();

    public bool IsThere => false;

    int INewsBoard.Unread => 0;
    int INewsBoard.Total => 0;
    void INewsBoard.Show(bool onlyWhatIsUrgent) { }
    void INewsBoard.Dismiss() { }
    void INewsBoard.SetInGame(bool isInGame) { }

    void IReminders.Schedule(string text, string action, int delay, string title) { }
    void IReminders.CancelAll() { }

    void IRewardedAdverts.Initialise(Action<IReadOnlyList<AdapterStatus>> done) { }
    /// <summary>
    /// Hands out itself, so the caller holds an advert that is not null but never reports itself as
    /// loaded.
    /// </summary>
    IRewardedAd IRewardedAdverts.Create(string unit, IGoogleAdsMobInterface listener) => this;
    void IRewardedAdverts.ShowTestScreen() { }

    bool IRewardedAd.IsLoaded => false;
    void IRewardedAd.Load(IReadOnlyList<string> testDevices) { }
    void IRewardedAd.Show() { }

    /// <summary>
    /// The listener is not kept, so with this service TapdaqManager never hears OnConfigLoaded and
    /// no promotion button appears.
    /// </summary>
    IInterstitialListener? IInterstitials.Listener { set { } }
    void IInterstitials.Initialise() { }
    void IInterstitials.Load(string tag) { }
    bool IInterstitials.IsReady(string tag) => false;
    void IInterstitials.Show(string tag) { }
    void IInterstitials.SetPaused(bool paused) { }

    void IEventCounter.Count(string name) { }
}
