using System.IO.Compression;
using System.Reflection;

namespace Workshop;

/// <summary>Makes all products and puts them into the files that the game reads: a pack for each assembly of the content.</summary>
sealed class Packer(Workbench bench, string folder)
{
    public static readonly ParallelOptions AllCores = new() { MaxDegreeOfParallelism = Environment.ProcessorCount };

    /// <summary>Where the fonts go.</summary>
    const string Common = "common";

    public void Make(Assembly[] content)
    {
        foreach (var assembly in content)
        {
            // Reading all descriptions takes seconds, so a world is only read when its code is new, or that below it.
            var name = Descriptions.PackOf(assembly);
            var below = content.Where(other => assembly.GetReferencedAssemblies().Any(used => used.Name == other.GetName().Name));
            var code = string.Join(' ', below.Concat([assembly, typeof(Packer).Assembly, typeof(Engine.Pack).Assembly]).Select(one => one.ManifestModule.ModuleVersionId));
            var read = Path.Combine(folder, name + ".code");
            if (File.Exists(read) && File.ReadAllText(read) == code && File.Exists(PathOf(name))) continue;
            File.Delete(read);
            Make(name, [.. Products.Of(assembly), .. name == Common ? Fonts.All : []]);
            File.WriteAllText(read, code);
        }
        RefuseTwins(content.SelectMany(assembly => File.ReadLines(ListOf(Descriptions.PackOf(assembly)))).Select(line => line.Split(' ', 2)[1]));
        bench.Tidy();
    }

    public void Make(string name, List<Product> products)
    {
        // The list beside a pack says what is in it, with the pictures on its sheets.
        var all = products.Concat(products.Where(p => p.Entry.StartsWith($"sheets/{name}/", StringComparison.Ordinal)).SelectMany(p => p.Parts)).ToArray();
        RefuseTwins(all.Select(p => p.Entry));
        var wanted = Array.ConvertAll(all, p => $"{Workbench.Key(p)} {p.Entry}");
        if (File.Exists(PathOf(name)) && File.Exists(ListOf(name)) && File.ReadLines(ListOf(name)).SequenceEqual(wanted)) return;

        var made = new byte[products.Count][];
        using (new Progress(bench, Path.Combine(folder, "progress"), name, products.Sum(p => 1 + p.Parts.Length)))
            Parallel.For(0, made.Length, AllCores, i => made[i] = bench.Get(products[i]));
        File.Delete(ListOf(name));
        Workbench.WriteWhole(PathOf(name), pack => Zip(products.Select(p => p.Entry).Zip(made), pack));
        File.WriteAllLines(ListOf(name), wanted);
    }

    string PathOf(string name) => Path.Combine(folder, name + ".pack");
    string ListOf(string name) => Path.Combine(folder, name + ".list");

    static void RefuseTwins(IEnumerable<string> entries)
    {
        foreach (var (entry, count) in entries.CountBy(entry => entry).Where(found => found.Value > 1))
            throw new InvalidDataException($"\"{entry}\" is described {count} times; a name belongs to one thing.");
    }

    static void Zip(IEnumerable<(string Name, byte[] Bytes)> entries, Stream pack)
    {
        using var archive = new ZipArchive(pack, ZipArchiveMode.Create, leaveOpen: true);
        foreach (var (name, bytes) in entries)
        {
            // Sounds and models hardly shrink, and are read while the game runs.
            var isPlain = name.Split('/')[0] is "sounds" or "models";
            var entry = archive.CreateEntry(name, isPlain ? CompressionLevel.NoCompression : CompressionLevel.Fastest);
            entry.LastWriteTime = new(2000, 1, 1, 0, 0, 0, TimeSpan.Zero);
            using var stream = entry.Open();
            stream.Write(bytes);
        }
    }
}
