namespace Engine;

/// <summary>Models by name, read from the pack on first use.</summary>
public static class Models
{
    static readonly Dictionary<string, Model?> all = [];

    public static Model? Get(ModelName name) => Get(name.Name);

    public static Model? Get(string name)
    {
        if (all.TryGetValue(name, out var model)) return model;
        if (Pack.Read("models/" + name) is { } bytes) model = Model.Read(new(new MemoryStream(bytes)));
        return all[name] = model;
    }

    /// <summary>Makes a model known that was not made with the game: for the makers' gallery and for tests.</summary>
    public static void Add(Model model) => all[model.Name] = model;
}
