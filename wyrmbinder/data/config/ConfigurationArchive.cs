using System.Text;
using Engine;
using ICSharpCode.SharpZipLib.Checksum;
using ICSharpCode.SharpZipLib.Zip;

namespace Wyrmbinder;

/// <summary>The zip with a newer configuration that an earlier start has downloaded.</summary>
static class ConfigurationArchive
{
    public const string FileName = "config_v10.zip";
    /// <summary>Four times what the game comes with. Each start reads all of it.</summary>
    const int LargestEntry = 2 << 20;

    public static readonly string[] Required = [WyrmbinderDataLoader.configurationFile, WyrmbinderDataLoader.localizationsGenericFile];

    static string StoredPath => Path.Combine(Game.Host?.DataFolder ?? Folders.Data, FileName);

    public static bool Exists => File.Exists(StoredPath);

    /// <summary>The text of an entry, or nothing if the archive lacks it, is damaged or has another password.</summary>
    public static string? Read(string entry, string password)
    {
        try
        {
            using var stored = File.OpenRead(StoredPath);
            return Read(stored, entry, password);
        }
        catch (Exception e) when (IsDamage(e))
        {
            Log.Warn($"{StoredPath} can't be used ({e.Message}). The game goes by what it came with.");
            return null;
        }
    }

    /// <summary>Keeps a downloaded archive, if it is one: an error page or half a file must not replace what was good.</summary>
    public static bool Store(byte[] archive, string password)
    {
        try
        {
            foreach (var entry in Required)
                if (Read(new MemoryStream(archive), entry, password) == null) return false;
            KeptFile.Write(StoredPath, file => file.Write(archive));
            return true;
        }
        catch (Exception e) when (IsDamage(e))
        {
            Log.Warn($"The downloaded configuration can't be used ({e.Message}).");
            return false;
        }
    }

    static string? Read(Stream archive, string entry, string password)
    {
        using var zip = new ZipFile(archive, leaveOpen: false, StringCodec.FromEncoding(Encoding.UTF8)) { Password = password };
        if (zip.GetEntry(entry) is not { } found) return null;
        // The password is all that tells the game's own server from anybody else.
        if (password != "" && !found.IsCrypted) throw new ZipException("It has no password.");
        using var packed = zip.GetInputStream(found);
        var content = Unpack(packed);
        // One wrong password in 256 gets past the archive's own test, and unpacks to nonsense. The stronger cipher has no such sum.
        var sum = new Crc32();
        sum.Update(content.ToArray());
        if (found.AESKeySize == 0 && sum.Value != found.Crc) throw new ZipException("Its checksum is wrong.");
        content.Position = 0;
        using var reader = new StreamReader(content, Encoding.UTF8);
        return reader.ReadToEnd();
    }

    // The size that an archive names for an entry may be a lie, so it is counted.
    static MemoryStream Unpack(Stream packed)
    {
        var (content, piece) = (new MemoryStream(), new byte[1 << 16]);
        for (int read; (read = packed.Read(piece)) > 0;)
        {
            content.Write(piece, 0, read);
            if (content.Length > LargestEntry) throw new ZipException("It is too large.");
        }
        return content;
    }

    static bool IsDamage(Exception e) =>
        e is IOException or UnauthorizedAccessException or ICSharpCode.SharpZipLib.SharpZipBaseException or ArgumentException
            or NotSupportedException
            or IndexOutOfRangeException;
}
