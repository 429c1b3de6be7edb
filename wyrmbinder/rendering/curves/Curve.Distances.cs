using System.Numerics;

namespace RNX.Math;

// From a distance along the curve to a place, and back.
public sealed partial class Curve
{
    /// <summary>Whether a distance is found by Newton's steps, to within <see cref="Error"/>, or by integrating.</summary>
    public static bool UseNewton { get; set; } = true;
    public static int IntegrationSteps { get; set; } = 8;
    public static float Error { get; set; } = 0.01f;
    /// <summary>Whether the arc of a distance is looked for from the start, or by halving.</summary>
    public static bool LinearSearch { get; set; } = true;

    /// <summary>A distance that is exactly on a point belongs to the arc that ends there. Beyond the ends their arcs go on.</summary>
    public Evaluation EvaluateAtSpace(float space)
    {
        if (ArcCount == 0) return new(Count == 0 ? default : points[0], default, 0, 0);
        var next = 0;
        if (!LinearSearch) next = spaces.BinarySearch(space) is var found && found < 0 ? ~found : found;
        else while (next < Count && spaces[next] < space) next++;
        var arc = int.Clamp(next - 1, 0, ArcCount - 1);
        var t = ComputeTimeFromSpace(arc, space);
        return new(f0(arc, t), f1(arc, t), arc, t);
    }

    /// <param name="space">Counted from the start of the curve.</param>
    public float ComputeTimeFromSpace(int arc, float space)
    {
        var (way, length) = (space - spaces[arc], arcLenghts[arc]);
        if (length <= 0) return 0;
        return InterpolationType == Interpolation.Linear ? way / length : UseNewton ? Approach(arc, way) : Integrate(arc, way);
    }

    /// <summary>The distance along the curve at which it is nearest to a position.</summary>
    public float GetClosestSpace(Vector3 position)
    {
        if (ArcCount == 0) return 0;
        var (arc, onChord, least) = (0, 0f, float.PositiveInfinity);
        for (var i = 0; i < ArcCount; i++)
        {
            var chord = points[i + 1] - points[i];
            var share = chord == default ? 0 : Vector3.Dot(chord, position - points[i]) / chord.LengthSquared();
            var away = Vector3.DistanceSquared(position, points[i] + chord * float.Clamp(share, 0, 1));
            if (away < least) (arc, onChord, least) = (i, share, away);
        }

        var best = 0f;
        least = float.PositiveInfinity;
        for (var sample = 0; sample < 10; sample++)
        {
            var t = float.Clamp(onChord + sample * 0.04f, 0, 1);
            var away = Vector3.DistanceSquared(position, f0(arc, t));
            if (away < least) (best, least) = (t, away);
        }
        return spaces[arc] + arcLenghts[arc] * best;
    }

    // A step that would leave what is known to hold the answer, or that has no slope to follow, halves it instead.
    float Approach(int arc, float way)
    {
        var (t, low, high) = (way / arcLenghts[arc], 0f, 1f);
        for (var step = 0; step < IntegrationSteps; step++)
        {
            var off = ComputeArcLength(arc, 0, t) - way;
            if (float.Abs(off) < Error) break;
            var next = t - off / Speed(arc, t);
            if (off > 0) (high, t) = (t, next <= low ? (low + t) / 2 : next);
            else (low, t) = (t, next >= high ? (high + t) / 2 : next);
        }
        return t;
    }

    float Integrate(int arc, float way)
    {
        var (h, t) = (way / IntegrationSteps, 0f);
        for (var step = 0; step < IntegrationSteps; step++)
        {
            var k1 = Pace(t);
            var k2 = Pace(t + k1 / 2);
            var k3 = Pace(t + k2 / 2);
            t += (k1 + 2 * k2 + 2 * k3 + Pace(t + k3)) / 6;
        }
        return t;

        // Where the curve turns on the spot it has no speed, and the mean one has to do.
        float Pace(float at) => h / (Speed(arc, at) is > 0 and var speed ? speed : arcLenghts[arc]);
    }
}
