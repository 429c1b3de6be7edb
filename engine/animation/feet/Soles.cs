using System.Numerics;

namespace Engine;

/// <summary>What a figure stands on: the ends of all limbs that touch the ground while it is at ease.</summary>
sealed class Soles
{
    /// <summary>What is no higher at ease touches the ground.</summary>
    public const float Touches = 0.04f;
    /// <summary>What goes deeper is built into it.</summary>
    const float DeepestStand = 0.1f;

    readonly (int Bone, Vector3 At)[] ends;

    Soles((int Bone, Vector3 At)[] ends) => (this.ends, DepthAtEase) = (ends, ends.Max(static end => -end.At.Y));

    /// <summary>Claws reach a little into the ground.</summary>
    public float DepthAtEase { get; }

    /// <summary>None for what floats, hangs, or is built into the ground.</summary>
    public static Soles? Of(Bone[] bones, Vertex[] vertices)
    {
        var stands = new bool[bones.Length];
        foreach (var vertex in vertices)
        {
            if (vertex.Position.Y < -DeepestStand) return null;
            // The hem of a robe is no foot.
            if (vertex.Position.Y < Touches && !bones[vertex.Bone0].Name.StartsWith("cloth", StringComparison.Ordinal))
                stands[vertex.Bone0] = true;
        }
        var ends = new List<(int, Vector3)>();
        for (var bone = 0; bone < bones.Length; bone++)
            if (stands[bone]) ends.AddRange(EndsOf(vertices, bone));
        return ends.Count == 0 ? null : new([.. ends]);
    }

    public bool Stand(int bone) => Array.Exists(ends, end => end.Bone == bone);

    public Vector3[] EndsOf(int bone) => [.. from end in ends where end.Bone == bone select end.At];

    /// <summary>What sticks out the farthest of a bone: nothing else of it touches the ground first.</summary>
    public static IEnumerable<(int Bone, Vector3 At)> EndsOf(Vertex[] vertices, int bone)
    {
        var limb = Array.FindAll(vertices, vertex => vertex.Bone0 == bone);
        if (limb.Length == 0) return [];
        var corners =
            from x in (int[])[-1, 0, 1]
            from y in (int[])[-1, 0, 1]
            from z in (int[])[-1, 0, 1]
            select (bone, limb.MaxBy(vertex => Vector3.Dot(vertex.Position, new(x, y, z))).Position);
        return corners.Distinct();
    }

    /// <summary>How much deeper in the ground the lowest is than at ease, or 0.</summary>
    public float Depth(Skeleton skeleton, ReadOnlySpan<Quaternion> turns, Vector3 shift)
    {
        skeleton.Turn(turns, shift);
        var deepest = DepthAtEase;
        foreach (var (bone, at) in ends) deepest = MathF.Max(deepest, -skeleton.PlaceOf(bone, at).Y);
        return deepest - DepthAtEase;
    }
}
