using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// A solid surface of many triangles, sorted into a tree of boxes so that it is quickly known which of them a ray meets or
/// what is near. Made once and shared by all colliders of that form.
/// </summary>
public sealed class Triangles
{
    // Fewer in a leaf would make a ray faster by a hair, and the tree larger than the surface.
    const int Few = 20, Bins = 12;

    // Neighbours share their corners: there are many triangles.
    record struct Triangle(int A, int B, int C);

    // A leaf holds Count triangles from First on; with a count of 0 its two halves are the nodes First and First + 1.
    struct Node { public Vector3 Min; public int First; public Vector3 Max; public int Count; }

    readonly Vector3[] points;
    readonly Triangle[] triangles;
    readonly Node[] nodes;

    /// <summary>Three corners a triangle, clockwise seen from outside.</summary>
    public Triangles(ReadOnlySpan<Vector3> points, ReadOnlySpan<int> corners)
    {
        (this.points, triangles) = (points.ToArray(), new Triangle[corners.Length / 3]);
        for (var i = 0; i < triangles.Length; i++) triangles[i] = new(corners[i * 3], corners[i * 3 + 1], corners[i * 3 + 2]);
        nodes = Sort();
    }

    /// <summary>The finest surface of some models.</summary>
    internal Triangles(Model[] models)
    {
        var levels = Array.ConvertAll(models, static model => model.Levels[0]);
        points = new Vector3[levels.Sum(static level => level.Vertices.Length)];
        triangles = new Triangle[levels.Sum(static level => level.Indices.Length / 3)];
        var (first, count) = (0, 0);
        foreach (var (vertices, indices, _) in levels)
        {
            for (var i = 0; i + 2 < indices.Length; i += 3)
                triangles[count++] = new(first + indices[i], first + indices[i + 1], first + indices[i + 2]);
            foreach (ref readonly var vertex in vertices.AsSpan()) points[first++] = vertex.Position;
        }
        nodes = Sort();
    }

    internal (Vector3 Min, Vector3 Max) Bounds => triangles.Length == 0 ? default : (nodes[0].Min, nodes[0].Max);

    /// <summary>The first triangle that the ray meets from outside, within the length, which becomes the way to there.</summary>
    internal bool Ray(Vector3 from, Vector3 direction, ref float length, out Vector3 normal)
    {
        normal = default;
        var hit = false;
        var slope = new Vector3(1 / NotZero(direction.X), 1 / NotZero(direction.Y), 1 / NotZero(direction.Z));
        Span<(int Node, float At)> waiting = stackalloc (int, float)[64];
        var (count, at) = (0, 0);
        if (triangles.Length == 0 || Enter(nodes[0], from, slope) > length) return false;
        while (true)
        {
            ref readonly var node = ref nodes[at];
            if (node.Count == 0)
            {
                var (near, far) = (node.First, node.First + 1);
                var (toNear, toFar) = (Enter(nodes[near], from, slope), Enter(nodes[far], from, slope));
                if (toNear > toFar) (near, far, toNear, toFar) = (far, near, toFar, toNear);
                if (toFar <= length) waiting[count++] = (far, toFar);
                if (toNear <= length)
                {
                    at = near;
                    continue;
                }
            }
            else
            {
                for (var i = node.First; i < node.First + node.Count; i++)
                {
                    ref readonly var triangle = ref triangles[i];
                    if (!Piece.RayTriangle(from, direction, points[triangle.A], points[triangle.B],
                        points[triangle.C], ref length, out var facing))
                        continue;
                    (hit, normal) = (true, facing);
                }
            }
            do
            {
                if (count == 0) return hit;
                (at, var way) = waiting[--count];
                if (way <= length) break;
            } while (true);
        }
    }

    static float NotZero(float value) => MathF.Abs(value) < 1e-12f ? 1e-12f : value;

    /// <summary>How far the ray goes until it enters a box, or a way without end.</summary>
    static float Enter(in Node node, Vector3 from, Vector3 slope)
    {
        var (one, other) = ((node.Min - from) * slope, (node.Max - from) * slope);
        var (enter, leave) = (Vector3.Min(one, other), Vector3.Max(one, other));
        var begin = MathF.Max(MathF.Max(enter.X, enter.Y), MathF.Max(enter.Z, 0));
        var end = MathF.Min(leave.X, MathF.Min(leave.Y, leave.Z));
        return begin <= end * 1.000001f ? begin : float.PositiveInfinity;
    }

    /// <summary>Adds the triangles that reach into a box, taken to the world.</summary>
    internal void Gather(Vector3 min, Vector3 max, in Matrix4x4 toWorld, Collider collider, List<Piece> into)
    {
        var mirrored = toWorld.GetDeterminant() < 0;
        Span<int> waiting = stackalloc int[64];
        var count = 1;
        waiting[0] = 0;
        while (count > 0)
        {
            ref readonly var node = ref nodes[waiting[--count]];
            if (!Meet(node.Min, node.Max, min, max)) continue;
            if (node.Count == 0)
            {
                waiting[count++] = node.First + 1;
                waiting[count++] = node.First;
                continue;
            }
            for (var i = node.First; i < node.First + node.Count; i++)
            {
                ref readonly var triangle = ref triangles[i];
                var (low, high) = BoundsOf(triangle);
                if (!Meet(low, high, min, max)) continue;
                var (a, b, c) = (Vector3.Transform(points[triangle.A], toWorld), Vector3.Transform(points[triangle.B], toWorld),
                    Vector3.Transform(points[triangle.C], toWorld));
                into.Add(mirrored ? Piece.Triangle(collider, a, c, b) : Piece.Triangle(collider, a, b, c));
            }
        }
    }

    static bool Meet(Vector3 min, Vector3 max, Vector3 otherMin, Vector3 otherMax) =>
        min.X <= otherMax.X && min.Y <= otherMax.Y && min.Z <= otherMax.Z && max.X >= otherMin.X && max.Y >= otherMin.Y
            && max.Z >= otherMin.Z;

    /// <summary>Builds the tree and puts the triangles into its order. Each cut is where a ray is likely to need one side only.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    Node[] Sort()
    {
        var nodes = new Node[Math.Max(1, triangles.Length * 2)];
        var used = 1;
        Span<(Vector3 Min, Vector3 Max, int Count)> bins = stackalloc (Vector3, Vector3, int)[Bins];
        Span<float> costs = stackalloc float[Bins];
        var toDo = new Stack<(int Node, int First, int Count, int Depth)>();
        toDo.Push((0, 0, triangles.Length, 0));
        while (toDo.TryPop(out var part))
        {
            var span = triangles.AsSpan(part.First, part.Count);
            var (min, max) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
            var (middleMin, middleMax) = (min, max);
            foreach (ref readonly var triangle in span)
            {
                var (low, high) = BoundsOf(triangle);
                (min, max) = (Vector3.MinNative(min, low), Vector3.MaxNative(max, high));
                (middleMin, middleMax) = (Vector3.MinNative(middleMin, low + high), Vector3.MaxNative(middleMax, low + high));
            }
            nodes[part.Node] = new() { Min = min, Max = max, First = part.First, Count = part.Count };
            if (part.Count <= Few) continue;

            var size = middleMax - middleMin;
            var axis = size.X > size.Y && size.X > size.Z ? 0 : size.Y > size.Z ? 1 : 2;
            // Triangles at one spot, or a tree that grows too deep: any halves will do.
            var left = size[axis] <= 0 || part.Depth > 30 ? 0 : Cut(span, axis, middleMin[axis], Bins / size[axis], bins, costs);
            if (left == 0 || left == part.Count) left = part.Count / 2;
            nodes[part.Node] = new() { Min = min, Max = max, First = used };
            toDo.Push((used + 1, part.First + left, part.Count - left, part.Depth + 1));
            toDo.Push((used, part.First, left, part.Depth + 1));
            used += 2;
        }
        return nodes.AsSpan(0, used).ToArray();
    }

    /// <summary>Moves the triangles of one side to the front and returns how many they are.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    int Cut(Span<Triangle> span, int axis, float from, float scale, Span<(Vector3 Min, Vector3 Max, int Count)> bins, Span<float> costs)
    {
        bins.Fill((new(float.MaxValue), new(float.MinValue), 0));
        foreach (ref readonly var triangle in span)
        {
            var (low, high) = BoundsOf(triangle);
            ref var bin = ref bins[BinOf(low, high)];
            bin = (Vector3.MinNative(bin.Min, low), Vector3.MaxNative(bin.Max, high), bin.Count + 1);
        }
        var sum = bins[0];
        for (var i = 1; i < Bins; i++)
        {
            costs[i] = Cost(sum);
            sum = Join(sum, bins[i]);
        }
        sum = bins[^1];
        var best = Bins - 1;
        for (var i = Bins - 1; i > 0; i--)
        {
            costs[i] += Cost(sum);
            if (costs[i] < costs[best]) best = i;
            sum = Join(sum, bins[i - 1]);
        }
        var left = 0;
        for (var i = 0; i < span.Length; i++)
        {
            var (low, high) = BoundsOf(span[i]);
            if (BinOf(low, high) >= best) continue;
            (span[i], span[left]) = (span[left], span[i]);
            left++;
        }
        return left;

        int BinOf(Vector3 low, Vector3 high) => Math.Clamp((int)((low[axis] + high[axis] - from) * scale), 0, Bins - 1);
    }

    static (Vector3 Min, Vector3 Max, int Count) Join((Vector3 Min, Vector3 Max, int Count) a, (Vector3 Min, Vector3 Max, int Count) b) =>
        (Vector3.MinNative(a.Min, b.Min), Vector3.MaxNative(a.Max, b.Max), a.Count + b.Count);

    /// <summary>How much a side costs: its triangles times its surface.</summary>
    static float Cost((Vector3 Min, Vector3 Max, int Count) side)
    {
        if (side.Count == 0) return 0;
        var size = side.Max - side.Min;
        return side.Count * (size.X * size.Y + size.Y * size.Z + size.Z * size.X);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    (Vector3 Low, Vector3 High) BoundsOf(in Triangle triangle)
    {
        var (a, b, c) = (points[triangle.A], points[triangle.B], points[triangle.C]);
        return (Vector3.MinNative(a, Vector3.MinNative(b, c)), Vector3.MaxNative(a, Vector3.MaxNative(b, c)));
    }
}
