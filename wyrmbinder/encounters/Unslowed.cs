using Engine;

namespace Wyrmbinder;

/// <summary>The clock that a pause stops, but slow motion does not slow. What the player is given time for is timed on it.</summary>
static class Unslowed
{
    public static float Now => InterpolatedTimeEffects.IfAny?.TimeSource.TotalTime ?? TimeManager.time;

    public static Wait Seconds(float seconds)
    {
        var end = Now + seconds;
        return Wait.Until(() => Now >= end);
    }

    /// <summary>The world goes from one speed to another, after all that was asked for before.</summary>
    public static void Ramp(float seconds, float from, float to) => InterpolatedTimeEffects.Instance.AddInterpEffect(seconds, from, to);

    /// <summary>The world has its speed back at once, and keeps it for so long before the next ramp.</summary>
    public static void RunOn(float seconds)
    {
        InterpolatedTimeEffects.Instance.RemoveAllInterpEffects();
        Ramp(seconds, 1, 1);
    }

    /// <summary>Time holds its breath, so that one sees a blow land.</summary>
    public static void Dip(float to, float seconds)
    {
        Ramp(0.1f, 1, to);
        Ramp(seconds, to, to);
        Ramp(0.1f, to, 1);
    }

    public static void SetSpeed(float factor) => TimeManager.Instance.MasterSource.TimeMultiplier = factor;
}
