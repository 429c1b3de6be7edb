using System.Security.Cryptography;
using System.Text;

namespace Workshop;

/// <summary>Keeps what was made, by the recipe it was made from, so that only what changed is made again.</summary>
sealed class Workbench(string folder)
{
    // Whoever makes things otherwise than before has another version.
    static readonly string maker = typeof(Workbench).Module.ModuleVersionId.ToString();

    readonly HashSet<string> used = [];

    public string Key(Product product) =>
        Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes($"{maker} {product.Entry} {product.Recipe}")))[..32];

    public byte[] Get(Product product)
    {
        var key = Key(product);
        lock (used) used.Add(key);
        var path = Path.Combine(folder, key);
        if (File.Exists(path)) return File.ReadAllBytes(path);
        var made = product.Make();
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
