using System.IO.Compression;

namespace Workshop;

/// <summary>Makes all products and puts them into the one file that the game reads.</summary>
static class Packer
{
    public static void Make(List<Product> products, string path)
    {
        foreach (var twice in products.GroupBy(p => p.Entry).Where(g => g.Count() > 1))
            throw new InvalidDataException($"\"{twice.Key}\" is described {twice.Count()} times; a name belongs to one thing.");

        // The list beside the pack says what is in it. If nothing changed, it only gets a new date, for the build to see.
        var bench = new Workbench(Path.Combine(Path.GetDirectoryName(path)!, "made"));
        var list = path + ".list";
        var wanted = products.Select(p => $"{bench.Key(p)} {p.Entry}").ToArray();
        if (File.Exists(path) && File.Exists(list) && File.ReadAllLines(list).SequenceEqual(wanted))
        {
            File.SetLastWriteTimeUtc(list, DateTime.UtcNow);
            return;
        }

        var made = new byte[products.Count][];
        Parallel.For(0, made.Length, i => made[i] = bench.Get(products[i]));
        using var pack = new MemoryStream();
        using (var archive = new ZipArchive(pack, ZipArchiveMode.Create, leaveOpen: true))
            for (var i = 0; i < made.Length; i++)
            {
                // Sounds don't shrink, and are read while the game runs.
                var isSound = products[i].Entry.StartsWith("sounds/", StringComparison.Ordinal);
                var entry = archive.CreateEntry(products[i].Entry, isSound ? CompressionLevel.NoCompression : CompressionLevel.Fastest);
                entry.LastWriteTime = new(2000, 1, 1, 0, 0, 0, TimeSpan.Zero);
                using var stream = entry.Open();
                stream.Write(made[i]);
            }
        File.Delete(list);
        Workbench.WriteWhole(path, pack.ToArray());
        File.WriteAllLines(list, wanted);
        bench.Tidy();
    }
}
