using System.Numerics;

namespace Engine;

/// <summary>
/// All things that have a model and a material in common. What is seen of them at one level of detail is drawn at once, so
/// that a forest costs little more than a tree.
/// </summary>
sealed class Batch(Model model, Material material)
{
    const float WideRadius = 7;

    // For each level: first those of the whole mesh, then those of each plot, in all the ways to draw them.
    readonly Lot?[]?[] lots = new Lot[model.LevelCount][];
    Footprint[]? footprints;

    public Model Model => model;
    public Material Material => material;
    public Vector3 Centre => (model.Bounds.Min + model.Bounds.Max) / 2;
    /// <summary>Half of its box. A posed figure reaches further than it was sculpted.</summary>
    public Vector3 Half => (model.Bounds.Max - model.Bounds.Min) / 2 * (model.Skeleton == null ? 1 : 1.5f);
    /// <summary>Others stand on it, as on a ground, a bridge or a slab, and leave their marks there.</summary>
    public bool IsFloor => model.Skeleton == null && IsWideOrFlat((model.Bounds.Max - model.Bounds.Min) / 2);
    /// <summary>
    /// Among the tiles of a land, it is one of its cliffs, unless it is the ground itself.
    /// Nobody stands on a cliff, and nothing leaves its mark there.
    /// </summary>
    public bool IsHigh => Half.Y > 2;
    /// <summary>Where it stands on the ground.</summary>
    public Footprint[] Footprints => footprints ??= Footprint.Of(model);

    public MeshBuffer Mesh(int level) => model.Buffers[level];

    /// <summary>The coarsest level that is off by no more than some metres.</summary>
    public int LevelFor(float error)
    {
        var level = model.LevelCount - 1;
        while (level > 0 && model.SizeOf(level).Error > error) level--;
        return level;
    }

    /// <param name="plot">The number of a <see cref="Plot"/>, or -1 for the whole.</param>
    public Lot LotFor(int level, Shade shade, bool hasLamps, int plot = -1)
    {
        const int Ways = 2 * (int)Shade.All + 2;
        shade = material.Finish.Showing(shade);
        ref var ofLevel = ref lots[level];
        if (ofLevel == null || ofLevel.Length < (plot + 2) * Ways)
            Array.Resize(ref ofLevel, plot < 0 ? Ways : (Mesh(level).Plots.Length + 1) * Ways);
        return ofLevel[(plot + 1) * Ways + 2 * (int)shade + (hasLamps ? 1 : 0)] ??= new(this, level, shade, plot);
    }

    static bool IsWideOrFlat(Vector3 half) => half.Length() > WideRadius || MathF.Min(half.X, half.Z) > MathF.Max(0.8f, 3 * half.Y);
}
