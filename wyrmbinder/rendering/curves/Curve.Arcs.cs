using System.Numerics;

namespace RNX.Math;

// The shape of one arc.
public sealed partial class Curve
{
    /// <summary>The largest step in which an arc is measured.</summary>
    public static float IntegrationDt { get; set; } = 0.125f;

    /// <summary>The position on an arc, for t from 0 to 1.</summary>
    public Vector3 f0(int arc, float t)
    {
        if (InterpolationType == Interpolation.Linear) return points[arc] + f1(arc, t) * t;
        var (cube, square, line) = Terms(arc, overhang: 0);
        return ((cube * t + square) * t + line) * t + points[arc];
    }

    /// <summary>The derivative there. At an open end it keeps its pace, so that a frame is not thrown about.</summary>
    public Vector3 f1(int arc, float t)
    {
        if (InterpolationType == Interpolation.Linear)
            return points[IsClosed ? (arc + 1) % Count : int.Min(arc + 1, Count - 1)] - points[arc];
        var (cube, square, line) = Terms(arc, overhang: 0.9f);
        return (3 * cube * t + 2 * square) * t + line;
    }

    public float Speed(int arc, float t) => f1(arc, t).Length();

    /// <summary>Negative if it is walked backwards.</summary>
    public float ComputeArcLength(int arc, float tmin, float tmax)
    {
        if (InterpolationType == Interpolation.Linear) return (tmax - tmin) * Speed(arc, 0);
        if (tmin > tmax) return -ComputeArcLength(arc, tmax, tmin);
        var sum = 0f;
        for (var t = tmin; t < tmax; t += IntegrationDt)
        {
            var h = float.Min(tmax - t, IntegrationDt);
            sum += h * (Speed(arc, t) + 4 * Speed(arc, t + h / 2) + Speed(arc, t + h)) / 6;
        }
        return sum;
    }

    // A neighbour that an open curve lacks lies so much of a chord beyond its end.
    (Vector3 Cube, Vector3 Square, Vector3 Line) Terms(int arc, float overhang)
    {
        var (p1, n, isRing) = (points[arc], Count, IsClosed && Count > 1);
        var p0 = arc > 0 ? points[arc - 1] : isRing ? points[n - 2] : p1 + overhang * (p1 - points[int.Min(1, n - 1)]);
        var p2 = arc + 1 < n ? points[arc + 1] : isRing ? points[1] : p1 + overhang * (p1 - p0);
        var p3 = arc + 2 < n ? points[arc + 2] : isRing ? points[1] : p2 + overhang * (p2 - p1);
        return ((3 * (p1 - p2) + p3 - p0) / 2, (2 * p0 - 5 * p1 + 4 * p2 - p3) / 2, (p2 - p0) / 2);
    }
}
