using System.Text;
using Engine;
using ICSharpCode.SharpZipLib.Checksum;
using ICSharpCode.SharpZipLib.Zip;

namespace Wyrmbinder;

/// <summary>The zip with a newer configuration that an earlier start has downloaded.</summary>
static class ConfigurationArchive
{
    public const string FileName = "config_v10.zip";
    static readonly string[] required = [WyrmbinderDataLoader.configurationFile, WyrmbinderDataLoader.localizationsGenericFile];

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
            foreach (var entry in required)
                if (Read(new MemoryStream(archive), entry, password) == null) return false;
            Directory.CreateDirectory(Path.GetDirectoryName(StoredPath)!);
            File.WriteAllBytes(StoredPath + ".new", archive);
            File.Move(StoredPath + ".new", StoredPath, overwrite: true);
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
        var content = new MemoryStream();
        using (var packed = zip.GetInputStream(found)) packed.CopyTo(content);
        // One wrong password in 256 gets past the archive's own test, and unpacks to nonsense. The stronger cipher has no such sum.
        var sum = new Crc32();
        sum.Update(content.ToArray());
        if (found.AESKeySize == 0 && sum.Value != found.Crc) throw new ZipException("Its checksum is wrong.");
        content.Position = 0;
        using var reader = new StreamReader(content, Encoding.UTF8);
        return reader.ReadToEnd();
    }

    static bool IsDamage(Exception e) =>
        e is IOException or UnauthorizedAccessException or ICSharpCode.SharpZipLib.SharpZipBaseException or ArgumentException or NotSupportedException
            or IndexOutOfRangeException;
}
