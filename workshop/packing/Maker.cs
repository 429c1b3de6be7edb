using System.Reflection;
using System.Security.Cryptography;
using System.Text;

namespace Workshop;

/// <summary>
/// Tells whether things are still made as before. The assembly carries its own sources; a change in one folder makes only
/// those things again that come from there, and a changed comment none.
/// </summary>
static class Maker
{
    public static readonly string OfModels = Version("sculpting"), OfLands = OfModels + Version("land"), OfPictures = OfModels + Version("portraits");
    public static readonly string OfSteps = Version("../engine/animation");
    public static readonly string OfCharts = Version("charts"), OfSounds = Version("sounding");

    static string Version(string folder)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        var assembly = Assembly.GetExecutingAssembly();
        foreach (var name in assembly.GetManifestResourceNames().Where(n => n.StartsWith(folder + "/", StringComparison.Ordinal)).Order(StringComparer.Ordinal))
        {
            using var source = new StreamReader(assembly.GetManifestResourceStream(name)!);
            while (source.ReadLine()?.Trim() is { } line)
                if (!line.StartsWith("//", StringComparison.Ordinal)) hash.AppendData(Encoding.UTF8.GetBytes(line));
        }
        return Convert.ToHexString(hash.GetHashAndReset());
    }
}
