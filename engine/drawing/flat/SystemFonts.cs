namespace Engine;

/// <summary>Fonts of the player's system, for what the game's own lack.</summary>
static class SystemFonts
{
    static readonly Lazy<FontFile?> chinese = new(() => Find('中')), latin = new(() => Find('a'));

    public static FontFile? Chinese => chinese.Value;
    public static FontFile? Latin => latin.Value;

    // Plain upright fonts first, and of these the largest: fonts with Chinese are larger than any other.
    static FontFile? Find(char character)
    {
        string[] folders =
        [
            Environment.GetFolderPath(Environment.SpecialFolder.Fonts), "/usr/share/fonts", "/usr/local/share/fonts",
            "/System/Library/Fonts", "/Library/Fonts",
        ];
        var below = new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true };
        return folders.Where(Directory.Exists).SelectMany(folder => Directory.EnumerateFiles(folder, "*", below))
            .Where(file => Path.GetExtension(file).ToLowerInvariant() is ".ttf" or ".ttc" or ".otf")
            .OrderBy(file => file.Contains("Mono") || file.Contains("Serif") || file.Contains("Bold") || file.Contains("Italic"))
            .ThenByDescending(file => new FileInfo(file).Length)
            .Select(Open).FirstOrDefault(font => font != null && font.Has(character));
    }

    static FontFile? Open(string file)
    {
        try { return new(File.ReadAllBytes(file)); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidDataException) { return null; }
    }
}
