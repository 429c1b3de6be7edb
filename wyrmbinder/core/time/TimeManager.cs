using Engine;

namespace Wyrmbinder;

/// <summary>
/// Owns the master clock and ticks all others. The master's speed is the speed of the whole engine, and its pause is the
/// game's pause.
/// </summary>
[Order(-1000)]
public sealed class TimeManager : Manager<TimeManager>
{
    public Signal onGamePaused = Signal.CreateVoid();
    public Signal onGameResumed = Signal.CreateVoid();

    readonly IntrusiveList<TimeSource> sources = [];
    // Enabled while its manager is created, it is the first of all clocks.
    TimeSource masterSource = new();
    bool appIsPaused, appIsFocused = true;

    public static new TimeManager Instance => GetOrCreate(dontDestroyOnLoad: true) ?? Manager<TimeManager>.Instance;

    /// <summary>Seconds of game time on the master clock.</summary>
    public static float time => GetOrCreate(dontDestroyOnLoad: true)?.masterSource.TotalTime ?? 0;
    public static float deltaTime => GetOrCreate(dontDestroyOnLoad: true)?.masterSource.DeltaTime ?? 0;

    public TimeSource MasterSource
    {
        get => masterSource;
        set
        {
            if (masterSource.IsPaused != value.IsPaused) (value.IsPaused ? onGamePaused : onGameResumed).Invoke();
            masterSource = value;
            (Time.Step, Time.LongestFrame) = (value.fixedDeltaTime, value.maxDeltaTime);
        }
    }

    public void AddSource(TimeSource source) => sources.Add(source);
    public void RemoveSource(TimeSource source) => sources.Remove(source);

    protected override void WhenCreated()
    {
        base.WhenCreated();
        Owner.Add(masterSource);
    }

    protected override void WhenStarted()
    {
        (masterSource.fixedDeltaTime, masterSource.maxDeltaTime) = (Time.Step, Time.LongestFrame);
    }

    protected override void EachFrameEarly()
    {
        foreach (var source in sources) source.UpdateTime();
    }

    protected override void WhenPaused(bool paused)
    {
        if (paused == appIsPaused) return;
        appIsPaused = paused;
        PauseMaster(paused);
    }

    protected override void WhenFocused(bool focused)
    {
        if (focused == appIsFocused) return;
        appIsFocused = focused;
        PauseMaster(!focused);
    }

    void PauseMaster(bool paused)
    {
        if (paused) masterSource.Pause();
        else masterSource.Resume();
    }
}
