using System.Numerics;

namespace Engine;

/// <summary>
/// All things that have a model and a material in common. What is seen of them at one level of detail is drawn at once, so
/// that a forest costs little more than a tree.
/// </summary>
sealed class Batch(Model model, Material material)
{
    readonly Vector3 size = model.Bounds.Max - model.Bounds.Min;
    readonly Instance[][] places = [.. model.Levels.Select(_ => new Instance[4])];
    readonly int[] counts = new int[model.Levels.Length];
    Footprint[]? footprints;

    public Material Material => material;
    public bool IsEmpty => !counts.AsSpan().ContainsAnyExcept(0);
    public Vector3 Centre { get; } = (model.Bounds.Min + model.Bounds.Max) / 2;
    /// <summary>A posed figure reaches further than it was sculpted.</summary>
    public float Radius => size.Length() / 2 * (model.Skeleton == null ? 1 : 1.5f);
    /// <summary>Half of its width, seen from above.</summary>
    public float Width => (size.X + size.Z) / 4;
    /// <summary>Where it stands on the ground.</summary>
    public Footprint[] Footprints => footprints ??= Footprint.Of(model);

    /// <summary>The coarsest level that is off by no more than some metres.</summary>
    public int LevelFor(float error)
    {
        var level = model.Levels.Length - 1;
        while (level > 0 && model.Levels[level].Error > error) level--;
        return level;
    }

    public MeshBuffer Mesh(int level) => model.Buffers[level];

    /// <summary>How far the nearest one is, so that what hides others is drawn before them.</summary>
    public float Away { get; private set; }

    public void Add(int level, in Instance place, float away)
    {
        Away = IsEmpty ? away : Math.Min(Away, away);
        if (counts[level] == places[level].Length) Array.Resize(ref places[level], counts[level] * 2);
        places[level][counts[level]++] = place;
    }

    /// <summary>Forgets what was added: it can't be drawn.</summary>
    public int Forget()
    {
        Array.Clear(counts);
        return 0;
    }

    /// <summary>Draws what was added, forgets it, and tells how many triangles it was.</summary>
    public int Draw()
    {
        var triangles = 0;
        for (var i = 0; i < counts.Length; i++)
        {
            if (counts[i] == 0) continue;
            var mesh = Mesh(i);
            mesh.Draw(places[i].AsSpan(0, counts[i]));
            triangles += mesh.Triangles * counts[i];
            counts[i] = 0;
        }
        return triangles;
    }
}
