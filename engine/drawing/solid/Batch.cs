using System.Numerics;

namespace Engine;

/// <summary>
/// All things that have a model and a material in common. What is seen of them at one level of detail is drawn at once, so
/// that a forest costs little more than a tree.
/// </summary>
sealed class Batch(Model model, Material material)
{
    const float WideRadius = 7;

    readonly Lot?[] lots = new Lot[model.LevelCount * 4];
    Footprint[]? footprints;

    public Model Model => model;
    public Material Material => material;
    public Vector3 Centre => (model.Bounds.Min + model.Bounds.Max) / 2;
    /// <summary>Half of its box. A posed figure reaches further than it was sculpted.</summary>
    public Vector3 Half => (model.Bounds.Max - model.Bounds.Min) / 2 * (model.Skeleton == null ? 1 : 1.5f);
    /// <summary>Others stand on it, as on a ground, a bridge or a slab, and leave their marks there.</summary>
    public bool IsFloor => model.Skeleton == null && IsWideOrFlat((model.Bounds.Max - model.Bounds.Min) / 2);
    /// <summary>Where it stands on the ground.</summary>
    public Footprint[] Footprints => footprints ??= Footprint.Of(model);

    public MeshBuffer Mesh(int level) => model.Buffers[level];

    /// <summary>Those of the coarsest level that is off by no more than some metres.</summary>
    public Lot LotFor(float error, bool shadesPixels, bool hasLamps)
    {
        var level = model.LevelCount - 1;
        while (level > 0 && model.SizeOf(level).Error > error) level--;
        return lots[level * 4 + (shadesPixels ? 2 : 0) + (hasLamps ? 1 : 0)] ??= new(this, level, shadesPixels);
    }

    static bool IsWideOrFlat(Vector3 half) => half.Length() > WideRadius || MathF.Min(half.X, half.Z) > MathF.Max(0.8f, 3 * half.Y);
}
