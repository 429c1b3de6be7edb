using System.Numerics;
using Jitter2.Collision;
using Jitter2.DataStructures;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>Where a ray or a moving ball first met a collider. The normal is the way the surface faces.</summary>
public readonly record struct RayHit(Collider Collider, Vector3 Point, Vector3 Normal, float Distance);

// All questions see objects where they are at this moment. They are about the colliders on the layers of the mask, triggers
// too: what no ray should stop at belongs on a layer of its own. A collider is met from outside only, so a ray may begin in one.
public static partial class Physics
{
    static readonly List<Piece> pieces = [];

    /// <summary>The first collider in a direction, no further than the length.</summary>
    public static RayHit? Ray(Vector3 from, Vector3 direction, float length, uint mask)
    {
        if (!Prepare(ref direction, length)) return null;
        var nearest = new Nearest { From = from, Direction = direction, Length = length, Mask = mask };
        Tree.Query(ref nearest, from, direction);
        return nearest.Found;
    }

    /// <summary>All colliders in a direction, each where it is first met, the nearest first.</summary>
    public static void RayAll(Vector3 from, Vector3 direction, float length, uint mask, List<RayHit> into)
    {
        into.Clear();
        if (!Prepare(ref direction, length)) return;
        var all = new All { From = from, Direction = direction, Length = length, Mask = mask, Into = into };
        Tree.Query(ref all, from, direction);
        into.Sort(static (a, b) => a.Distance.CompareTo(b.Distance));
    }

    /// <summary>True if something is between two points.</summary>
    public static bool IsBlocked(Vector3 from, Vector3 to, uint mask) => Ray(from, to - from, Vector3.Distance(from, to), mask) != null;

    /// <summary>The first collider that a ball touches on its way. Its distance is how far the ball gets.</summary>
    public static RayHit? Sphere(Vector3 from, float radius, Vector3 direction, float length, uint mask)
    {
        if (!Prepare(ref direction, length)) return null;
        // A long way is gone in parts, so that only what is near has to be looked at.
        var part = 4 + radius * 4;
        for (var gone = 0f; gone < length; gone += part)
        {
            var (begin, left) = (from + direction * gone, MathF.Min(part, length - gone));
            var (end, round) = (begin + direction * left, new Vector3(radius));
            Gather(Vector3.Min(begin, end) - round, Vector3.Max(begin, end) + round, mask, pieces);
            RayHit? found = null;
            foreach (ref readonly var piece in Span(pieces))
                if (piece.Sweep(begin, direction, radius, ref left, out var point, out var normal))
                    found = new(piece.Collider, point, normal, gone + left);
            if (found != null) return found;
        }
        return null;
    }

    /// <summary>All colliders that reach into a ball.</summary>
    public static void Near(Vector3 centre, float radius, uint mask, List<Collider> into)
    {
        into.Clear();
        Gather(centre - new Vector3(radius), centre + new Vector3(radius), mask, pieces);
        foreach (ref readonly var piece in Span(pieces))
            if (Vector3.Distance(piece.Closest(centre), centre) <= radius + piece.Radius && (into.Count == 0 || into[^1] != piece.Collider))
                into.Add(piece.Collider);
    }

    /// <summary>The pieces of all colliders that reach into a box, one collider after the other.</summary>
    internal static void Gather(Vector3 min, Vector3 max, uint mask, List<Piece> into)
    {
        Follow();
        into.Clear();
        var gathering = new Gathering { Min = min, Max = max, Mask = mask, Into = into };
        Tree.Query(ref gathering, new JBoundingBox(min, max));
    }

    internal static ReadOnlySpan<Piece> Span(List<Piece> list) => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(list);

    static bool Prepare(ref Vector3 direction, float length)
    {
        Follow();
        direction = Vector3.Normalize(direction);
        return length > 0 && float.IsFinite(direction.X);
    }

    static bool IsAsked(IDynamicTreeProxy proxy, uint mask, out Collider collider)
    {
        collider = (proxy as Outline)?.Collider!;
        return collider != null && collider.Owner.IsIn(mask);
    }

    struct Nearest : ISink<IDynamicTreeProxy>
    {
        public Vector3 From, Direction;
        public float Length;
        public uint Mask;
        public RayHit? Found;

        public void Add(in IDynamicTreeProxy proxy)
        {
            if (IsAsked(proxy, Mask, out var collider) && collider.Ray(From, Direction, ref Length, out var normal))
                Found = new(collider, From + Direction * Length, normal, Length);
        }
    }

    struct All : ISink<IDynamicTreeProxy>
    {
        public Vector3 From, Direction;
        public float Length;
        public uint Mask;
        public List<RayHit> Into;

        public void Add(in IDynamicTreeProxy proxy)
        {
            var length = Length;
            if (IsAsked(proxy, Mask, out var collider) && collider.Ray(From, Direction, ref length, out var normal))
                Into.Add(new(collider, From + Direction * length, normal, length));
        }
    }

    struct Gathering : ISink<IDynamicTreeProxy>
    {
        public Vector3 Min, Max;
        public uint Mask;
        public List<Piece> Into;

        public void Add(in IDynamicTreeProxy proxy)
        {
            if (IsAsked(proxy, Mask, out var collider)) collider.Gather(Min, Max, Into);
        }
    }
}
