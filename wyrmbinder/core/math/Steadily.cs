using System.Numerics;

namespace Wyrmbinder;

/// <summary>What changes at an even pace.</summary>
static class Steadily
{
    /// <summary>A step towards a goal, and never beyond it.</summary>
    public static float Towards(this float value, float goal, float step) => Math.Clamp(goal, value - step, value + step);

    /// <inheritdoc cref="Towards(float, float, float)"/>
    public static Vector3 Towards(this Vector3 value, Vector3 goal, float step)
    {
        var apart = Vector3.Distance(value, goal);
        return apart <= step ? goal : value + (goal - value) * (step / apart);
    }
}
