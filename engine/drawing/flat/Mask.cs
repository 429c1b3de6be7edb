using System.Numerics;

namespace Engine;

/// <summary>A window in the plane of its object. Flat things that refer to it show only inside.</summary>
public sealed class Mask : Component
{
    public Area Area { get; set; }

    /// <summary>The window is the circle within the area.</summary>
    public bool IsRound { get; set; }

    const int RoundEdges = 24;

    readonly List<Vector4> edges = [];
    readonly Corner[] first = new Corner[16 + RoundEdges], second = new Corner[16 + RoundEdges];
    (int, Area, bool)? edgesOf;

    /// <summary>The part of a shape that lies inside.</summary>
    internal ReadOnlySpan<Corner> Cut(ReadOnlySpan<Corner> shape)
    {
        FindEdges();
        foreach (var edge in edges)
        {
            var isCut = false;
            foreach (ref readonly var corner in shape) isCut |= Inside(edge, corner) < 0;
            if (isCut) shape = Cut(shape, edge, shape.Overlaps(first) ? second : first);
        }
        return shape;
    }

    static ReadOnlySpan<Corner> Cut(ReadOnlySpan<Corner> shape, Vector4 edge, Corner[] into)
    {
        var count = 0;
        for (var i = 0; i < shape.Length; i++)
        {
            ref readonly var next = ref shape[(i + 1) % shape.Length];
            var (here, there) = (Inside(edge, shape[i]), Inside(edge, next));
            if (here >= 0) into[count++] = shape[i];
            if (here >= 0 != there >= 0) into[count++] = Corner.Lerp(shape[i], next, here / (here - there));
        }
        return into.AsSpan(0, count);
    }

    static float Inside(Vector4 edge, in Corner corner) => Vector4.Dot(edge, new(corner.Position, 1));

    /// <summary>Each edge as a plane in the world: how far a point is inside, in the mask's own units.</summary>
    void FindEdges()
    {
        if (edgesOf == (Owner.PlaceVersion, Area, IsRound)) return;
        edgesOf = (Owner.PlaceVersion, Area, IsRound);
        Matrix4x4.Invert(Owner.ToWorld, out var back);
        var (x, y) = (new Vector4(back.M11, back.M21, back.M31, back.M41), new Vector4(back.M12, back.M22, back.M32, back.M42));
        edges.Clear();
        if (!IsRound)
            edges.AddRange(x - Vector4.UnitW * Area.X, Vector4.UnitW * Area.Right - x,
                y - Vector4.UnitW * Area.Y, Vector4.UnitW * Area.Top - y);
        for (var i = 0; IsRound && i < RoundEdges; i++)
        {
            var (up, right) = MathF.SinCos(i * MathF.Tau / RoundEdges);
            edges.Add(Vector4.UnitW * (Area.Width / 2 + Vector2.Dot(Area.Centre, new(right, up))) - x * right - y * up);
        }
    }
}
