using System.Security.Cryptography;
using System.Text;

namespace Workshop;

/// <summary>Keeps what was made, by the recipe it was made from, so that only what changed is made again. Several builds may share it.</summary>
sealed class Workbench(string folder)
{
    static readonly TimeSpan keptUnused = TimeSpan.FromDays(7);

    /// <summary>Raised for each product that is there now, made or found.</summary>
    public event Action? Finished;

    public static string Key(Product product)
    {
        var parts = string.Concat(product.Parts.Select(Key));
        return Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes($"{product.Entry} {product.Recipe} {parts}")))[..32];
    }

    public byte[] Get(Product product)
    {
        var path = Path.Combine(folder, Key(product));
        if (!File.Exists(path)) Make(product, path);
        else for (var part = 0; part < product.Parts.Length; part++) Finished?.Invoke();
        File.SetLastWriteTimeUtc(path, DateTime.UtcNow);
        Finished?.Invoke();
        return File.ReadAllBytes(path);
    }

    /// <summary>Throws away what nobody has asked for in a long time.</summary>
    public void Tidy()
    {
        foreach (var file in new DirectoryInfo(folder).EnumerateFiles())
            if (DateTime.UtcNow - file.LastWriteTimeUtc > keptUnused) file.Delete();
    }

    /// <summary>Writes a file so that nobody ever sees half of it.</summary>
    public static void WriteWhole(string path, Action<Stream> write)
    {
        var draft = $"{path}.{Guid.NewGuid():N}.draft";
        using (var file = File.Create(draft)) write(file);
        File.Move(draft, path, overwrite: true);
    }

    void Make(Product product, string path)
    {
        var parts = new byte[product.Parts.Length][];
        Parallel.For(0, parts.Length, Packer.AllCores, i => parts[i] = Get(product.Parts[i]));
        Directory.CreateDirectory(folder);
        using var claim = Claim(path);
        if (File.Exists(path)) return;
        try
        {
            var made = product.Make(parts);
            WriteWhole(path, file => file.Write(made));
        }
        catch (InvalidDataException e) { throw new InvalidDataException($"{product.Entry}: {e.Message}", e); }
    }

    // Waits while another build makes the same thing. The system takes a claim back from a build that dies.
    static FileStream Claim(string path)
    {
        for (var patience = DateTime.UtcNow.AddMinutes(10); ; Thread.Sleep(50))
        {
            try { return new(path + ".claim", FileMode.OpenOrCreate, FileAccess.Write, FileShare.None, 1, FileOptions.DeleteOnClose); }
            catch (IOException) when (DateTime.UtcNow < patience) { }
        }
    }
}
