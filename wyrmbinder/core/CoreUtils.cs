using Engine;

namespace Wyrmbinder;

/// <summary>Small tools: shuffling, paths, types by name.</summary>
public static class CoreUtils
{
    /// <summary>Replaces the application's data folder in <see cref="GetFullPath(string)"/>.</summary>
    public static string? forcedDataPath;

    /// <summary>Gives each element a random byte and sorts by it.</summary>
    public static void Shuffle<T>(T[] a, SeededRandom rng)
    {
        var keys = new byte[a.Length];
        for (var i = 0; i < keys.Length; i++) keys[i] = rng.NextByte();
        // Elements with equal bytes keep their order, so that a seed always gives the same result.
        var order = Enumerable.Range(0, a.Length).OrderBy(i => keys[i]).Select(i => a[i]).ToArray();
        order.CopyTo(a, 0);
    }

    public static string GetFullPath(string localFilename) => GetFullPath(localFilename, noCache: false);

    public static string GetFullPath(string localFilename, bool noCache)
    {
        var folder = forcedDataPath ?? "file://" + Folders.Data[..Math.Max(0, Folders.Data.LastIndexOf('/'))];
        return $"{folder}/{localFilename}" + (noCache ? $"?nocache={(long)(Time.Real * 1000)}" : "");
    }

    /// <summary>Finds a type here, by its plain name, in the module its name begins with, or in any other.</summary>
    public static Type? GetType(string typeName)
    {
        if (typeof(CoreUtils).Assembly.GetType(typeName) is { } own) return own;
        if (Type.GetType(typeName) is { } plain) return plain;
        var loaded = AppDomain.CurrentDomain.GetAssemblies();
        var dot = typeName.IndexOf('.');
        var module = dot > 0 ? typeName[..dot] : null;
        return loaded.Where(a => a.GetName().Name == module).Concat(loaded).Select(a => a.GetType(typeName)).FirstOrDefault(t => t != null);
    }
}
