namespace Engine;

/// <summary>Sounds by name, read from the pack on first use. Music and other large ones stay there, and take no memory.</summary>
static class Sounds
{
    const int Large = 512 * 1024;

    static readonly Dictionary<string, Sound?> all = [];

    static Sounds() => Pack.Released += all.Clear;

    public static Sound? Get(string name) => all.TryGetValue(name, out var sound) ? sound : all[name] = Load(name);

    /// <summary>For tests, which have no pack.</summary>
    public static void Put(string name, Sound sound) => all[name] = sound;

    static Sound? Load(string name)
    {
        var entry = "sounds/" + name;
        if (Pack.Find(entry) is { Length: > Large } stretch && Sound.In(stretch) is { } large)
        {
            Task.Run(stretch.ReadAhead);
            return large;
        }
        if (Pack.Read(entry) is not { } bytes) return null;
        if (Sound.IsWhole(bytes)) return new(bytes);
        Log.Error($"The sound \"{name}\" is damaged. Build the game again.");
        return null;
    }
}
