namespace Engine;

/// <summary>Models by name, read from the pack on first use.</summary>
public static class Models
{
    static readonly Dictionary<string, Model?> all = [];
    static readonly Dictionary<string, Model[]> pieces = [];
    static readonly HashSet<string> added = [];

    static Models() => Pack.Released += static () =>
    {
        MeshBuffer.UnloadAll();
        pieces.Clear();
        foreach (var name in all.Keys.Except(added).ToArray()) all.Remove(name);
    };

    public static Model? Get(ModelName name) => name is LiveMesh live ? live.Pieces[0] : Get(name.Name);

    public static Model? Get(string name) => all.TryGetValue(name, out var model) ? model : all[name] = Read(name);

    static Model? Read(string name) => Pack.Read("models/" + name, static (from, _) => Model.Read(new(from)));

    /// <summary>Lets go of the corners of all models that can be read again.</summary>
    internal static void Shed()
    {
        foreach (var (name, model) in all)
            if (!added.Contains(name)) model?.Shed(() => Read(name)?.Levels ?? [.. Enumerable.Repeat(new ModelLevel([], [], 0), model.LevelCount)]);
    }

    /// <summary>The names of all models in one pack.</summary>
    public static List<string> OfPack(string pack) => Pack.Names("models/", pack).ConvertAll(static entry => entry["models/".Length..]);

    /// <summary>Makes a model known that was not made with the game.</summary>
    public static ModelName Add(Model model)
    {
        all[model.Name] = model;
        added.Add(model.Name);
        pieces.Remove(model.Name);
        return new(model.Name);
    }

    /// <summary>The model of that name, or all tiles of a ground ("frisel-land/3,4"), each drawn only where it is seen.</summary>
    internal static Model[] Pieces(ModelName name)
    {
        if (name is LiveMesh live) return live.Pieces;
        if (pieces.TryGetValue(name.Name, out var known)) return known;
        var tiles = all.ContainsKey(name.Name) ? [] : Pack.Names($"models/{name.Name}/");
        var found = tiles.Count == 0 ? [Get(name)] : tiles.Select(tile => Get(tile["models/".Length..]));
        return pieces[name.Name] = [.. found.OfType<Model>()];
    }
}
