using System.Security.Cryptography;
using System.Text;

namespace Workshop;

/// <summary>Keeps what was made, by the recipe it was made from, so that only what changed is made again.</summary>
sealed class Workbench(string folder)
{
    readonly HashSet<string> used = [];

    public string Key(Product product)
    {
        var parts = string.Concat(product.Parts.Select(Key));
        var key = Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes($"{product.Entry} {product.Recipe} {parts}")))[..32];
        lock (used) used.Add(key);
        return key;
    }

    public byte[] Get(Product product)
    {
        var path = Path.Combine(folder, Key(product));
        if (File.Exists(path)) return File.ReadAllBytes(path);
        var parts = new byte[product.Parts.Length][];
        Parallel.For(0, parts.Length, i => parts[i] = Get(product.Parts[i]));
        byte[] made;
        try { made = product.Make(parts); }
        catch (InvalidDataException e) { throw new InvalidDataException($"{product.Entry}: {e.Message}", e); }
        Directory.CreateDirectory(folder);
        WriteWhole(path, made);
        return made;
    }

    /// <summary>Throws away what nobody asked for this time.</summary>
    public void Tidy()
    {
        foreach (var file in Directory.EnumerateFiles(folder))
            if (!used.Contains(Path.GetFileName(file))) File.Delete(file);
    }

    /// <summary>Writes a file so that nobody ever sees half of it.</summary>
    public static void WriteWhole(string path, byte[] content)
    {
        var draft = $"{path}.{Environment.ProcessId}.draft";
        File.WriteAllBytes(draft, content);
        File.Move(draft, path, overwrite: true);
    }
}
