namespace Engine;

/// <summary>Fonts of the player's system, for what the game's own lack.</summary>
static class SystemFonts
{
    static readonly Lazy<FontFile?> latin = new(() => Find('a')), chinese = new(() =>
    {
        var found = Find('中');
        if (found == null)
            Log.Warn("This system has no font for Chinese, which shows as question marks. Install one, such as Debian's fonts-noto-cjk.");
        return found;
    });

    public static FontFile? Latin => latin.Value;
    public static FontFile? Chinese => chinese.Value;

    // The same character is written otherwise in Taiwan than in mainland China, and again otherwise in Japan. Windows has a file for each.
    static (string InCollection, string File) Region => Device.Current.Locale == "zh_Hant" ? ("TC", "msjh.ttc") : ("SC", "msyh.ttc");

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
            .OrderBy(file => !file.EndsWith(Region.File, StringComparison.OrdinalIgnoreCase))
            .ThenBy(file => file.Contains("Mono") || file.Contains("Serif") || file.Contains("Bold") || file.Contains("Italic"))
            .ThenByDescending(file => new FileInfo(file).Length)
            .Select(file => Open(file, character)).FirstOrDefault(font => font != null);
    }

    static FontFile? Open(string file, char character)
    {
        try
        {
            var font = new FontFile(File.ReadAllBytes(file), Region.InCollection);
            return font.Has(character) ? font : null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or InvalidDataException
            or ArgumentOutOfRangeException) { return null; }
    }
}
