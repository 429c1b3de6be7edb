/*
 * Limits how fast a value changes and compares boxes, areas and vectors, in pure functions without
 * shared state. The clip checks try containment before intersection, so a full cover isn't
 * reported as a mere overlap. The greater-than comparisons only swap the arguments of the
 * less-than ones, so a change to one of those reaches its mirror too.
 */
using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Small sums that the framework needs again and again.</summary>
public static partial class RNXMath
{
    public enum ClipStatus { Inside, Overlapping, Outside }

    public const float Epsilon = 1e-5f;
    public const float SqrEpsilon = Epsilon * Epsilon;

    /// <summary>What is left above the next lower whole number, for negative numbers too.</summary>
    public static float Frac(float x) => x - MathF.Floor(x);

    /// <summary>The new value, or as far towards it as the limits let go.</summary>
    public static float RateLimit(float prevValue, float value, float posRateLimit, float negRateLimit) =>
        value - prevValue > posRateLimit ? prevValue + posRateLimit
        : value - prevValue < -negRateLimit ? prevValue - negRateLimit : value;

    public static ClipStatus GetClipStatus(Box a, Box b) =>
        a.Contains(b) ? ClipStatus.Inside : a.Intersect(b) ? ClipStatus.Overlapping : ClipStatus.Outside;

    public static bool RectContains(Area r1, Area r2) =>
        r1.X <= r2.X && r1.Y <= r2.Y && r1.Right >= r2.Right && r1.Top >= r2.Top;

    /// <summary>
    /// Edges count: areas from 0 to 1 and from 1 to 2 intersect, though they share only a border.
    /// </summary>
    public static bool RectIntersect(Area r1, Area r2) =>
        r1.Right >= r2.X && r1.Top >= r2.Y && r1.X <= r2.Right && r1.Y <= r2.Top;

    /// <summary>
    /// The answer is about b as seen from a: a small a within a larger b gives Overlapping, not
    /// Inside.
    /// </summary>
    public static ClipStatus GetClipStatus(Area a, Area b) =>
        RectContains(a, b) ? ClipStatus.Inside : RectIntersect(a, b) ? ClipStatus.Overlapping : ClipStatus.Outside;

    public static float SqrDistance(Vector3 v1, Vector3 v2) => Vector3.DistanceSquared(v1, v2);

    public static bool LessAll(Vector3 v1, Vector3 v2) => v1.X < v2.X && v1.Y < v2.Y && v1.Z < v2.Z;
    public static bool LessEqualAll(Vector3 v1, Vector3 v2) => v1.X <= v2.X && v1.Y <= v2.Y && v1.Z <= v2.Z;
    public static bool GreaterAll(Vector3 v1, Vector3 v2) => LessAll(v2, v1);
    public static bool GreaterEqualAll(Vector3 v1, Vector3 v2) => LessEqualAll(v2, v1);
    /// <summary>
    /// One axis is enough, so this doesn't rule out its mirror: for (1, 5, 5) and (2, 2, 2) both
    /// LessAny and GreaterAny hold.
    /// </summary>
    public static bool LessAny(Vector3 v1, Vector3 v2) => v1.X < v2.X || v1.Y < v2.Y || v1.Z < v2.Z;
    public static bool LessEqualAny(Vector3 v1, Vector3 v2) => v1.X <= v2.X || v1.Y <= v2.Y || v1.Z <= v2.Z;
    public static bool GreaterAny(Vector3 v1, Vector3 v2) => LessAny(v2, v1);
    public static bool GreaterEqualAny(Vector3 v1, Vector3 v2) => LessEqualAny(v2, v1);
}
