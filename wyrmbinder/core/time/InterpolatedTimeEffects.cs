using Engine;

namespace Wyrmbinder;

/// <summary>
/// Slow motion in fights: linear ramps of the master clock's speed, one after another. Its own clock stands still while
/// the game is paused but is never slowed, so what is timed on it lasts the same whatever the slow motion does.
/// </summary>
public sealed class InterpolatedTimeEffects : Manager<InterpolatedTimeEffects>
{
    readonly List<InterpEffect> interpEffects = [];
    TimeSource myTimeSource = null!;

    public TimeSource TimeSource => myTimeSource ??= Owner.Add<TimeSource>();

    /// <summary>The game runs slower than normal, or is paused.</summary>
    public static bool IsRallenty() => TimeManager.Instance.MasterSource.TimeMultiplier < 1;

    public void AddInterpEffect(float duration, float startTimeFactor, float endTimeFactor) =>
        interpEffects.Add(new(duration, startTimeFactor, endTimeFactor, TimeSource));

    public void ReturnToNormal(float duration)
    {
        interpEffects.Clear();
        AddInterpEffect(duration, TimeManager.Instance.MasterSource.TimeMultiplier, 1);
    }

    public void RemoveAllInterpEffects()
    {
        SetSpeed(1);
        interpEffects.Clear();
    }

    protected override void WhenStarted()
    {
        _ = TimeSource;
        TimeManager.Instance.onGamePaused.AddTarget(Owner, nameof(OnPause));
        TimeManager.Instance.onGameResumed.AddTarget(Owner, nameof(OnResume));
        // A world may begin in a pause: the player looked elsewhere while it was loading.
        if (TimeManager.Instance.MasterSource.IsPaused) OnPause();
    }

    protected override void EachFrame()
    {
        if (interpEffects.Count == 0 || TimeManager.Instance.MasterSource.IsPaused) return;
        var ramp = interpEffects[0];
        SetSpeed(ramp.SpeedNow);
        if (!ramp.IsOver) return;
        SetSpeed(ramp.timeFactorEnd);
        interpEffects.RemoveAt(0);
        if (interpEffects.Count > 0) interpEffects[0] = interpEffects[0].Begun();
    }

    // The master clock outlives the scene; a fight that ends with it must not leave the next one slow.
    protected override void WhenDestroyed()
    {
        base.WhenDestroyed();
        if (TimeManager.IfAny is not { } manager) return;
        manager.onGamePaused.RemoveTarget(Owner);
        manager.onGameResumed.RemoveTarget(Owner);
        manager.MasterSource.TimeMultiplier = 1;
    }

    void OnPause() => myTimeSource.Pause();
    void OnResume() => myTimeSource.Resume();

    static void SetSpeed(float factor) => TimeManager.Instance.MasterSource.TimeMultiplier = factor;
}

/// <summary>One ramp of the game's speed.</summary>
public readonly struct InterpEffect(float duration, float timeFactorStart, float timeFactorEnd, TimeSource timesource)
{
    public readonly float timeFactorEnd = timeFactorEnd;
    readonly float startTime = timesource.TotalTime;

    float Elapsed => timesource.TotalTime - startTime;

    public bool IsOver => Elapsed >= duration;
    public float SpeedNow =>
        IsOver ? timeFactorEnd : Math.Max(0, InterpLinear(Elapsed, timeFactorStart, timeFactorEnd - timeFactorStart, duration));

    /// <summary>A ramp that waited for others counts from here.</summary>
    public InterpEffect Begun() => new(duration, timeFactorStart, timeFactorEnd, timesource);

    public static float InterpLinear(float t, float b, float c, float d) => c * t / d + b;
}
