namespace Engine;

/// <summary>Sounds by name, read from the pack on first use.</summary>
static class Sounds
{
    static readonly Dictionary<string, Sound?> all = [];

    public static Sound? Get(string name)
    {
        if (all.TryGetValue(name, out var sound)) return sound;
        if (Pack.Read("sounds/" + name) is { } bytes)
        {
            if (Sound.IsWhole(bytes)) sound = new(bytes);
            else Log.Error($"The sound \"{name}\" is damaged. Build the game again.");
        }
        return all[name] = sound;
    }

    /// <summary>For tests, which have no pack.</summary>
    public static void Put(string name, Sound sound) => all[name] = sound;
}
