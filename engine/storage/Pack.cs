using System.IO.Compression;

namespace Engine;

/// <summary>The file that holds all models, sprites and sounds, made when the game is built.</summary>
public static class Pack
{
    public const string FileName = "content.pack";

    static readonly Lock gate = new();
    static FileStream? file;
    static ZipArchive? archive;
    static bool missing;

    /// <summary>The content of an entry such as "models/jory", or nothing, with one clear line in the log.</summary>
    public static byte[]? Read(string entry)
    {
        lock (gate)
        {
            if (!Open()) return null;
            try
            {
                if (archive!.GetEntry(entry) is not { } found)
                {
                    Log.Error($"{FileName} has no \"{entry}\".");
                    return null;
                }
                var bytes = new byte[found.Length];
                using var stream = found.Open();
                stream.ReadExactly(bytes);
                return bytes;
            }
            catch (Exception e) when (e is IOException or InvalidDataException)
            {
                Log.Error($"\"{entry}\" in {FileName} is damaged ({e.Message}). Build the game again.");
                return null;
            }
        }
    }

    /// <summary>Where an entry lies in the file, if it is stored there as it is.</summary>
    internal static Stretch? Find(string entry)
    {
        lock (gate)
        {
            try
            {
                if (!Open() || archive!.GetEntry(entry) is not { } found || found.CompressedLength != found.Length) return null;
                // The archive tells the place only by going there.
                using var stream = found.Open();
                return stream.ReadByte() < 0 ? null : new(file!.SafeFileHandle, file.Position - 1, found.Length);
            }
            catch (Exception e) when (e is IOException or InvalidDataException) { return null; }
        }
    }

    public static bool Has(string entry)
    {
        lock (gate) return Open() && archive!.GetEntry(entry) != null;
    }

    public static List<string> Names(string beginning)
    {
        lock (gate)
            return Open() ? [.. archive!.Entries.Select(e => e.FullName).Where(n => n.StartsWith(beginning, StringComparison.Ordinal))] : [];
    }

    static bool Open()
    {
        if (archive != null || missing) return archive != null;
        var path = Path.Combine(Folders.Game, FileName);
        try { archive = new(file = File.OpenRead(path)); }
        catch (Exception e) when (e is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            missing = true;
            Log.Error($"{path} can't be read ({e.Message}). Build the game again.");
        }
        return archive != null;
    }
}
