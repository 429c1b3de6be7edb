using System.Numerics;

namespace Wyrmbinder;

/// <summary>Draws a value to another like a spring that never swings: quick at first, and softly there.</summary>
public static class Smoothing
{
    /// <param name="velocity">What the spring remembers from call to call; 0 at first.</param>
    /// <param name="seconds">About how long the way takes.</param>
    /// <param name="delta">The time since the last call.</param>
    /// <param name="fastest">The most that the value may change in a second.</param>
    public static float Towards(float from, float to, ref float velocity, float seconds, float delta,
        float fastest = float.PositiveInfinity)
    {
        var (pull, decay) = Spring(ref seconds, delta);
        var longest = fastest * seconds;
        var apart = Math.Clamp(from - to, -longest, longest);
        var change = (velocity + pull * apart) * delta;
        velocity = (velocity - pull * change) * decay;
        return from - apart + (apart + change) * decay;
    }

    /// <inheritdoc cref="Towards(float, float, ref float, float, float, float)"/>
    public static Vector3 Towards(Vector3 from, Vector3 to, ref Vector3 velocity, float seconds, float delta)
    {
        var (pull, decay) = Spring(ref seconds, delta);
        var apart = from - to;
        var change = (velocity + pull * apart) * delta;
        velocity = (velocity - pull * change) * decay;
        return to + (apart + change) * decay;
    }

    static (float Pull, float Decay) Spring(ref float seconds, float delta)
    {
        seconds = MathF.Max(seconds, 0.0001f);
        return (2 / seconds, MathF.Exp(-2 * delta / seconds));
    }
}
