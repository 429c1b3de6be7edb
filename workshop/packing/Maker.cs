using System.Reflection;
using System.Security.Cryptography;

namespace Workshop;

/// <summary>
/// Tells whether things are still made as before. The assembly carries its own sources; a change in one folder makes only
/// those things again that come from there.
/// </summary>
static class Maker
{
    public static readonly string OfModels = Version("sculpting"), OfPictures = OfModels + Version("portraits"), OfCharts = Version("charts"), OfSounds = Version("sounding");

    static string Version(string folder)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        var assembly = Assembly.GetExecutingAssembly();
        foreach (var name in assembly.GetManifestResourceNames().Where(n => n.StartsWith(folder + "/", StringComparison.Ordinal)).Order(StringComparer.Ordinal))
        {
            using var source = assembly.GetManifestResourceStream(name)!;
            hash.AppendData(SHA256.HashData(source));
        }
        return Convert.ToHexString(hash.GetHashAndReset());
    }
}
