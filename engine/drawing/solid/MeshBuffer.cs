namespace Engine;

/// <summary>One level of a model on the graphics card.</summary>
sealed class MeshBuffer
{
    static readonly List<Model> loaded = [];

    readonly bool hasBones;
    MeshStore store;
    int first, count;
    Plot[] plots;

    MeshBuffer(MeshStore store, int first, int count, Plot[] plots, bool hasBones) =>
        (this.store, this.first, this.count, this.plots, this.hasBones) = (store, first, count, plots, hasBones);

    public static MeshBuffer[] Load(Model model)
    {
        loaded.Add(model);
        var (levels, buffers, hasBones) = (model.Levels, new List<MeshBuffer>(), model.Skeleton != null);
        // All levels lie in one store, unless they have too many corners.
        for (var (from, to) = (0, 0); from < levels.Length; from = to)
        {
            for (var corners = 0; to < levels.Length && (corners += levels[to].Vertices.Length) <= MeshStore.MostCorners;) to++;
            var sorted = Array.ConvertAll(levels[from..to], level => hasBones ? (Plots: [], level.Indices) : Plot.Of(level));
            var inPlots = levels[from..to].Zip(sorted, static (level, by) => level with { Indices = by.Indices });
            var (store, first) = (new MeshStore([.. inPlots], hasBones), 0);
            foreach (var (plots, indices) in sorted)
            {
                buffers.Add(new(store, first, indices.Length, plots, hasBones));
                first += indices.Length;
            }
        }
        return [.. buffers];
    }

    public static void UnloadAll()
    {
        foreach (var model in loaded) model.Unload();
        loaded.Clear();
    }

    public int Triangles => count / 3;

    /// <summary>The parts of a ground's tile that can be drawn alone.</summary>
    public ReadOnlySpan<Plot> Plots => plots;

    /// <summary>Only for a mesh that code makes, which has its store to itself.</summary>
    public void Rewrite(ModelLevel level)
    {
        if (!store.Rewrite(level))
        {
            store.Unload();
            store = new([level], hasBones);
        }
        (first, count, plots) = (0, level.Indices.Length, []);
    }

    public void Draw() => store.Draw(first, count);

    /// <param name="part">Some of its indices; all, if there are none.</param>
    public void Draw(ReadOnlySpan<Instance> places, (int First, int Count) part = default) =>
        store.Draw(first + part.First, part.Count == 0 ? count : part.Count, places);

    public void Unload() => store.Unload();
}
