using System.Numerics;

namespace Engine;

/// <summary>A bone as it was sculpted: its parent's index (or -1) and where it begins, in the model's space.</summary>
public readonly record struct Bone(string Name, int Parent, Vector3 Head);

/// <summary>The bones of a figure, parents before children. Figures whose bones have the same names share clips.</summary>
public sealed class Skeleton(Bone[] bones)
{
    public Bone[] Bones { get; } = bones;

    public int IndexOf(string name) => Array.FindIndex(Bones, b => b.Name == name);
}
