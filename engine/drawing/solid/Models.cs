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

    public static Model? Get(string name)
    {
        if (all.TryGetValue(name, out var model)) return model;
        if (Pack.Read("models/" + name) is { } bytes) model = Model.Read(new(new MemoryStream(bytes)));
        return all[name] = model;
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
