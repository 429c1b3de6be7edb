using Engine;

namespace Wyrmbinder;

/// <summary>The configuration and the translations that come with the game, as files beside it.</summary>
static class BuiltInTexts
{
    public static string Read(string name)
    {
        var path = Path.Combine(Folders.Game, "texts", name);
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
