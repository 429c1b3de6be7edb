namespace Wyrmbinder;

/// <summary>Numbers that change at an even pace.</summary>
static class Steadily
{
    /// <summary>A step towards a goal, and never beyond it.</summary>
    public static float Towards(this float value, float goal, float step) => Math.Clamp(goal, value - step, value + step);
}
