using System.Numerics;

namespace Engine;

/// <summary>A bone as it was sculpted: its parent's index (or -1) and where it begins, in the model's space.</summary>
public readonly record struct Bone(string Name, int Parent, Vector3 Head);

/// <summary>The bones of a figure, parents before children. Figures whose bones have the same names share clips.</summary>
public sealed class Skeleton(Bone[] bones)
{
    readonly Dictionary<Clip, BakedClip> baked = [];

    public Bone[] Bones { get; } = bones;

    public int IndexOf(string name) => Array.FindIndex(Bones, b => b.Name == name);

    // Room to work in, for all who have this skeleton: poses are worked out one after another.
    internal Pose Spare { get; } = new(bones.Length);
    internal Pose SpareNext { get; } = new(bones.Length);
    internal Quaternion[] PosedTurns { get; } = new Quaternion[bones.Length];
    internal Vector3[] PosedHeads { get; } = new Vector3[bones.Length];

    /// <summary>The clip as this skeleton moves in it, worked out on first use.</summary>
    internal BakedClip Bake(Clip clip)
    {
        if (!baked.TryGetValue(clip, out var known)) baked[clip] = known = new(clip, this);
        return known;
    }
}
