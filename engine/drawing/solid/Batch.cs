using System.Numerics;

namespace Engine;

/// <summary>
/// All things that have a model and a material in common. What is seen of them at one level of detail is drawn at once, so
/// that a forest costs little more than a tree.
/// </summary>
sealed class Batch(Model model, Material material)
{
    readonly Vector3 size = model.Bounds.Max - model.Bounds.Min;
    readonly Lot?[,] lots = new Lot[model.Levels.Length, 2];
    Footprint[]? footprints;

    public Material Material => material;
    public Vector3 Centre { get; } = (model.Bounds.Min + model.Bounds.Max) / 2;
    /// <summary>A posed figure reaches further than it was sculpted.</summary>
    public float Radius => size.Length() / 2 * (model.Skeleton == null ? 1 : 1.5f);
    /// <summary>Half of its width, seen from above.</summary>
    public float Width => (size.X + size.Z) / 4;
    /// <summary>Where it stands on the ground.</summary>
    public Footprint[] Footprints => footprints ??= Footprint.Of(model);

    public MeshBuffer Mesh(int level) => model.Buffers[level];

    /// <summary>Those of the coarsest level that is off by no more than some metres.</summary>
    public Lot LotFor(float error, bool shadesPixels)
    {
        var level = model.Levels.Length - 1;
        while (level > 0 && model.Levels[level].Error > error) level--;
        return lots[level, shadesPixels ? 1 : 0] ??= new(this, level, shadesPixels);
    }
}
