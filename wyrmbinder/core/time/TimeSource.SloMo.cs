/*
 * Changes the clock's speed along a queue of ramps, each due to start when the one before it ends.
 * PlaySloMo clears the queue first, QueueSloMo adds to its end. UpdateTime calls AdvanceSloMo each
 * frame while the clock is neither paused nor at speed 0, and the ramp in front then sets
 * TimeMultiplier. Ramps are timed on realTime, which leaves out pauses and is not slowed, so the
 * slow motion does not stretch its own length.
 */
namespace Wyrmbinder;

// A clock's own slow motion: eased ramps of its speed, one after another.
public sealed partial class TimeSource
{
    readonly record struct SloMoEffect(double startTime, float duration, float begin, float delta, EaseFunction easeFunc);

    readonly Queue<SloMoEffect> sloMoEffects = new(8);
    double sloMoBeginTime, sloMoEndTime;
    float sloMoBeginTimeMult = 1, sloMoEndTimeMult = 1;

    public bool IsPlayingSloMo => sloMoEffects.Count > 0;

    public void PlaySloMo(float endTimeMultiplier, float duration) => PlaySloMo(endTimeMultiplier, duration, RNXEasing.EaseNone);

    public void PlaySloMo(float endTimeMultiplier, float duration, EaseFunction easeFunction) =>
        PlaySloMo(timeMultiplier, endTimeMultiplier, duration, easeFunction);

    /// <summary>Drops what is queued and plays one ramp now.</summary>
    public void PlaySloMo(float startTimeMultiplier, float endTimeMultiplier, float duration, EaseFunction easeFunction)
    {
        sloMoEffects.Clear();
        QueueSloMo(startTimeMultiplier, endTimeMultiplier, duration, easeFunction);
    }

    public void QueueSloMo(float endTimeMultiplier, float duration) => QueueSloMo(endTimeMultiplier, duration, RNXEasing.EaseNone);

    public void QueueSloMo(float endTimeMultiplier, float duration, EaseFunction easeFunction) =>
        QueueSloMo(IsPlayingSloMo ? sloMoEndTimeMult : timeMultiplier, endTimeMultiplier, duration, easeFunction);

    public void QueueSloMo(float startTimeMultiplier, float endTimeMultiplier, float duration, EaseFunction easeFunction)
    {
        if (!IsPlayingSloMo) (sloMoBeginTime, sloMoBeginTimeMult, sloMoEndTime) = (realTime, timeMultiplier, realTime);
        // The times chain: ramps of 2 and 3 seconds queued at 10 start at 10 and 12, and
        // sloMoEndTime becomes 15.
        sloMoEffects.Enqueue(new(sloMoEndTime, duration, startTimeMultiplier, endTimeMultiplier - startTimeMultiplier, easeFunction));
        (sloMoEndTime, sloMoEndTimeMult) = (sloMoEndTime + duration, endTimeMultiplier);
    }

    /// <summary>Ends the slow motion; one that was still under way gives back the speed from before it.</summary>
    public void StopSloMo()
    {
        sloMoEffects.Clear();
        if (realTime < sloMoEndTime) TimeMultiplier = sloMoBeginTimeMult;
        // A second call then finds nothing under way and leaves the speed alone.
        sloMoEndTime = realTime;
    }

    void AdvanceSloMo()
    {
        if (!sloMoEffects.TryPeek(out var ramp)) return;
        var t = (float)Math.Max(0, realTime - ramp.startTime);
        TimeMultiplier = ramp.easeFunc(Math.Min(t, ramp.duration), ramp.begin, ramp.delta, ramp.duration);
        if (t < ramp.duration) return;
        // The next ramp keeps its planned start: due at 12 and first read at 12.05, it is already
        // 0.05 seconds in.
        sloMoEffects.Dequeue();
        if (!IsPlayingSloMo) TimeMultiplier = sloMoEndTimeMult;
    }
}
