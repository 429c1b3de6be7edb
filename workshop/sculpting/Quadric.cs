using System.Numerics;
using System.Runtime.CompilerServices;

namespace Workshop;

/// <summary>The sum of squared distances from many planes, for any point: the rows of a symmetric matrix of four by four.</summary>
struct Quadric
{
    Vector4 x, y, z, w;

    /// <summary>The sum at the point that all others are counted from.</summary>
    public readonly float Here => w.W;

    /// <param name="plane">Its normal, and how far before it the origin lies.</param>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public void Add(Vector4 plane, float weight)
    {
        var heavy = plane * weight;
        (x, y, z, w) = (x + heavy * plane.X, y + heavy * plane.Y, z + heavy * plane.Z, w + heavy * plane.W);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public void Add(in Quadric other) => (x, y, z, w) = (x + other.x, y + other.y, z + other.z, w + other.w);

    /// <summary>The same planes, counted from another origin.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public readonly Quadric From(Vector3 origin) => new()
    {
        x = From(x, origin), y = From(y, origin), z = From(z, origin), w = From(x * origin.X + y * origin.Y + z * origin.Z + w, origin),
    };

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Vector4 From(Vector4 plane, Vector3 origin) => plane with { W = Vector4.Dot(plane, new(origin, 1)) };

    /// <summary>Where the sum is least. Where that is open, as along a flat side, it is as near to the origin as can be.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public readonly Vector3 Least(float area)
    {
        var share = 1 / (x.X + y.Y + z.Z + 1e-20f);
        var hold = float.ClampNative(area * share, 0.01f, 1) * 0.01f;
        var a = x.AsVector3() * share + new Vector3(hold, 0, 0);
        var b = y.AsVector3() * share + new Vector3(0, hold, 0);
        var c = z.AsVector3() * share + new Vector3(0, 0, hold);
        var bc = Vector3.Cross(b, c);
        return (bc * w.X + Vector3.Cross(c, a) * w.Y + Vector3.Cross(a, b) * w.Z) * (-share / Vector3.Dot(a, bc));
    }
}
