using System.IO.Compression;

namespace Engine;

/// <summary>
/// The files that hold all models, sprites and sounds, made when the game is built: one for each world, and one for what they share.
/// </summary>
public static class Pack
{
    static readonly Lock gate = new();
    static readonly Dictionary<string, (ZipArchiveEntry Entry, FileStream File)> entries = [];
    static readonly HashSet<string> opened = [];
    static bool isWhole;

    public static string Folder => Path.Combine(Folders.Game, "packs");

    static Dictionary<string, (ZipArchiveEntry Entry, FileStream File)> Entries
    {
        get
        {
            if (!isWhole) OpenAll();
            return entries;
        }
    }

    /// <summary>Raised by <see cref="LetGo"/>. Whoever keeps what he has read forgets it here.</summary>
    internal static event Action? Released;

    /// <summary>Gives back the memory of all that was read, as between two worlds. What is still needed is read again.</summary>
    public static void LetGo()
    {
        Released?.Invoke();
        Memory.GiveBackAll();
    }

    /// <summary>Why one of these packs can't be used, or nothing. One that is cut short lacks its table, which is at the end.</summary>
    public static string? ProblemOf(IEnumerable<string> names)
    {
        lock (gate)
            return names.Select(static name => Open(Path.Combine(Folder, name + ".pack")))
                .FirstOrDefault(static problem => problem != null);
    }

    /// <summary>The content of an entry such as "models/jory", or nothing, with one clear line in the log.</summary>
    public static byte[]? Read(string entry) => Read(entry, static (from, length) =>
    {
        var bytes = GC.AllocateUninitializedArray<byte>(length);
        from.ReadExactly(bytes);
        return bytes;
    });

    /// <summary>What somebody makes of an entry while it is read, with no copy in between.</summary>
    internal static T? Read<T>(string entry, Func<Stream, int, T> read) where T : class
    {
        lock (gate)
        {
            if (!Entries.TryGetValue(entry, out var found))
            {
                Log.Error($"No pack has \"{entry}\".");
                return null;
            }
            try
            {
                using var stream = found.Entry.Open();
                return read(stream, (int)found.Entry.Length);
            }
            catch (Exception e) when (e is IOException or InvalidDataException)
            {
                Log.Error($"\"{entry}\" in {found.File.Name} is damaged ({e.Message}). Build the game again.");
                return null;
            }
        }
    }

    /// <summary>Where an entry lies in its file, if it is stored there as it is.</summary>
    internal static Stretch? Find(string entry)
    {
        lock (gate)
        {
            if (!Entries.TryGetValue(entry, out var found) || found.Entry.CompressedLength != found.Entry.Length) return null;
            try
            {
                // The archive tells the place only by going there.
                using var stream = found.Entry.Open();
                return stream.ReadByte() < 0 ? null : new(found.File.SafeFileHandle, found.File.Position - 1, found.Entry.Length);
            }
            catch (Exception e) when (e is IOException or InvalidDataException) { return null; }
        }
    }

    public static bool Has(string entry)
    {
        lock (gate) return Entries.ContainsKey(entry);
    }

    public static List<string> Names(string beginning)
    {
        lock (gate) return [.. Entries.Keys.Where(name => name.StartsWith(beginning, StringComparison.Ordinal))];
    }

    /// <summary>Only those of one pack, such as "frisel".</summary>
    public static List<string> Names(string beginning, string pack)
    {
        lock (gate) return Names(beginning).FindAll(name => Path.GetFileNameWithoutExtension(Entries[name].File.Name) == pack);
    }

    static void OpenAll()
    {
        isWhole = true;
        foreach (var path in Directory.Exists(Folder) ? Directory.GetFiles(Folder, "*.pack") : [])
            if (Open(path) is { } problem) Log.Error(problem);
    }

    /// <summary>Why it can't be opened, or nothing.</summary>
    static string? Open(string path)
    {
        if (opened.Contains(path)) return null;
        FileStream? file = null;
        try
        {
            file = File.OpenRead(path);
            foreach (var entry in new ZipArchive(file).Entries) entries[entry.FullName] = (entry, file);
            opened.Add(path);
            return null;
        }
        catch (Exception e) when (e is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            // Whoever builds it again has to write there.
            file?.Dispose();
            return $"{path} can't be read ({e.Message}). Build the game again.";
        }
    }
}
