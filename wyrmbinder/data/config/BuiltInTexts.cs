using Engine;

namespace Wyrmbinder;

/// <summary>The configuration and the translations that come with the game, as files beside it.</summary>
static class BuiltInTexts
{
    /// <summary>Which of those is missing that no game can do without, or nothing.</summary>
    public static string? Problem =>
        ConfigurationArchive.Required.Select(PathOf).FirstOrDefault(static path => !File.Exists(path)) is { } missing
        ? $"{missing} is missing. Build the game again." : null;

    static string PathOf(string name) => Path.Combine(Folders.Game, "texts", name);

    public static string Read(string name)
    {
        var path = PathOf(name);
        try { return File.ReadAllText(path); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error($"{path} can't be read ({e.Message}). Build the game again.");
            return "";
        }
    }

    /// <summary>The number that tells which of two copies of a document is newer.</summary>
    public static int VersionOf(string xml) => XMLReader.read(xml).children.FirstOrDefault()?.GetAttributeAsInt("version") ?? 0;
}
