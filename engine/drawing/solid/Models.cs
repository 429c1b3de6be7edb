using System.Collections.Concurrent;

namespace Engine;

/// <summary>Models by name, read from the pack on first use.</summary>
public static class Models
{
    static readonly ConcurrentDictionary<string, Lazy<Model?>> all = [];
    static readonly ConcurrentDictionary<string, Lazy<Model[]>> pieces = [];
    static readonly HashSet<string> added = [];

    static Models() => Pack.Released += static () =>
    {
        MeshBuffer.UnloadAll();
        pieces.Clear();
        foreach (var name in all.Keys.Except(added)) all.TryRemove(name, out _);
    };

    public static Model? Get(ModelName name) => name is LiveMesh live ? live.Pieces[0] : Get(name.Name);

    public static Model? Get(string name) => all.GetOrAdd(name, static name => new(() => ReadWithSteps(name))).Value;

    /// <summary>Has another core read all models of a pack. Who needs one sooner reads it himself.</summary>
    public static void ReadAhead(string pack) =>
        new Thread(() => OfPack(pack).ForEach(static name => Get(name))) { Name = "Models", IsBackground = true }.Start();

    public static bool IsRead(string name) => all.TryGetValue(name, out var read) && read.IsValueCreated;

    static Model? Read(string name) => Pack.Read("models/" + name, static (from, _) => Model.Read(new(from)));

    static Model? ReadWithSteps(string name)
    {
        var model = Read(name);
        if (model is { Skeleton: { } skeleton })
            foreach (var steps in Pack.Names($"steps/{name}/"))
                if (Pack.Read(steps) is { } bytes) skeleton.Steps.Read(new(new MemoryStream(bytes)));
        return model;
    }

    /// <summary>Lets go of the corners of all models that can be read again.</summary>
    internal static void Shed()
    {
        foreach (var (name, read) in all)
            if (!added.Contains(name) && read is { IsValueCreated: true, Value: { } model })
                model.Shed(() => Read(name)?.Levels ?? [.. Enumerable.Repeat(new ModelLevel([], [], 0), model.LevelCount)]);
    }

    /// <summary>The names of all models in one pack.</summary>
    public static List<string> OfPack(string pack) => Pack.Names("models/", pack).ConvertAll(static entry => entry["models/".Length..]);

    /// <summary>Makes a model known that was not made with the game.</summary>
    public static ModelName Add(Model model)
    {
        all[model.Name] = new(model);
        added.Add(model.Name);
        pieces.TryRemove(model.Name, out _);
        return new(model.Name);
    }

    /// <summary>The model of that name, or all tiles of a ground ("frisel-land/3,4"), each drawn only where it is seen.</summary>
    internal static Model[] Pieces(ModelName name) =>
        name is LiveMesh live ? live.Pieces : pieces.GetOrAdd(name.Name, static name => new(() => Find(name))).Value;

    static Model[] Find(string name)
    {
        var tiles = all.ContainsKey(name) ? [] : Pack.Names($"models/{name}/");
        var found = tiles.Count == 0 ? [Get(name)] : tiles.Select(static tile => Get(tile["models/".Length..]));
        return [.. found.OfType<Model>()];
    }
}
