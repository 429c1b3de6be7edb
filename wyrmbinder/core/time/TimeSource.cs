using Engine;

namespace Wyrmbinder;

/// <summary>
/// A clock of the game. It can be paused, with nesting, and slowed. Gameplay reads its time here, never from the engine.
/// </summary>
public sealed partial class TimeSource : IntrusiveListNode<TimeSource>
{
    /// <summary>A longer frame counts as one of this length.</summary>
    public float maxDeltaTime = 1 / 12f;
    /// <summary>The engine's physics step at full speed, while this clock is the master.</summary>
    public float fixedDeltaTime = 0.02f;
    public Signal onPause = Signal.CreateVoid();
    public Signal onResume = Signal.CreateVoid();

    // Real times are doubles: after some hours a float's steps would be longer than a frame may vary.
    double lastPauseTime, totalPauseTime, realTime, totalTime;
    float deltaTime, timeMultiplier = 1;
    int pauseCounter;
    bool lockPause;

    /// <summary>Seconds counted so far, a little above 0 from the start: a stamp of 0 often means "off".</summary>
    public float TotalTime => (float)totalTime;
    public float DeltaTime => IsPaused ? 0 : deltaTime;
    public bool IsPaused => pauseCounter > 0;
    public bool IsMaster => TimeManager.Instance.MasterSource == this;

    public float TimeMultiplier
    {
        get => IsPaused ? 0 : timeMultiplier;
        set
        {
            timeMultiplier = Math.Max(0, value);
            if (!IsMaster) return;
            Time.Step = fixedDeltaTime * timeMultiplier;
            if (!IsPaused) Time.Scale = timeMultiplier;
        }
    }

    protected override void WhenEnabled() => TimeManager.Instance.AddSource(this);
    protected override void WhenDisabled() => TimeManager.IfAny?.RemoveSource(this);

    /// <summary>Counts one frame. Only the time manager calls it.</summary>
    public void UpdateTime()
    {
        if (IsPaused) return;
        var previous = realTime;
        realTime = Time.Real - totalPauseTime;
        deltaTime = (float)Math.Min(maxDeltaTime, realTime - previous) * timeMultiplier;
        totalTime += deltaTime;
        if (timeMultiplier > 0) AdvanceSloMo();
    }

    public void Pause()
    {
        if (pauseCounter == 0 && !lockPause)
        {
            lockPause = true;
            lastPauseTime = Time.Real;
            if (IsMaster)
            {
                Time.Scale = 0;
                TimeManager.Instance.onGamePaused.Invoke();
            }
            onPause.Invoke();
            lockPause = false;
        }
        pauseCounter++;
    }

    public void Resume()
    {
        if (--pauseCounter != 0) return;
        totalPauseTime += Time.Real - lastPauseTime;
        if (IsMaster)
        {
            Time.Scale = timeMultiplier;
            TimeManager.Instance.onGameResumed.Invoke();
        }
        onResume.Invoke();
    }

    public void ResetTime()
    {
        lastPauseTime = realTime = Time.Real;
        (totalPauseTime, totalTime, deltaTime, timeMultiplier) = (0, 0, 0, 1);
    }
}
