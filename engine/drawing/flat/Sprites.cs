namespace Engine;

/// <summary>All sprites of the packs by name. The tables are read on first use.</summary>
public static class Sprites
{
    /// <summary>How the entry begins that holds a pack's table.</summary>
    public const string Tables = "sprites/";

    static Dictionary<string, Sprite>? all;
    static readonly HashSet<string> missed = [];

    /// <summary>
    /// Those that hold all which has no sheet of its own because it may be needed at any moment, and those that somebody asked for.
    /// </summary>
    internal static IEnumerable<Sheet> EverydaySheets => All.Values.Select(sprite => sprite.Sheet).Distinct()
        .Where(sheet => sheet.Stays || sheet.Name.Split('/')[^1].Split('-')[0] == "interface");

    static Dictionary<string, Sprite> All =>
        all ??= Pack.Names(Tables).Select(Pack.Read).OfType<byte[]>().SelectMany(table => Read(new(new MemoryStream(table))))
            .ToDictionary();

    public static Sprite? Get(string name)
    {
        if (All.TryGetValue(name, out var sprite)) return sprite;
        // While the packs are made there are none yet, and nobody misses any.
        if (All.Count > 0 && missed.Add(name)) Log.Error($"There is no sprite \"{name}\".");
        return null;
    }

    public static void Write(BinaryWriter to, IReadOnlyCollection<Sprite> sprites)
    {
        to.Write(sprites.Count);
        foreach (var sprite in sprites)
        {
            to.Write(sprite.Name);
            to.Write(sprite.Sheet.Name);
            foreach (var number in (float[])[
                sprite.Area.X, sprite.Area.Y, sprite.Area.Width, sprite.Area.Height,
                sprite.Pivot.X, sprite.Pivot.Y, sprite.PixelsPerUnit, sprite.Offset.X, sprite.Offset.Y]) to.Write(number);
        }
    }

    public static Dictionary<string, Sprite> Read(BinaryReader from)
    {
        var sheets = new Dictionary<string, Sheet>();
        var sprites = new Dictionary<string, Sprite>();
        for (var left = from.ReadInt32(); left > 0; left--)
        {
            var (name, sheetName) = (from.ReadString(), from.ReadString());
            if (!sheets.TryGetValue(sheetName, out var sheet)) sheets[sheetName] = sheet = new(sheetName);
            float Next() => from.ReadSingle();
            sprites[name] = new(name, sheet, new(Next(), Next(), Next(), Next()), new(Next(), Next()), Next(), new(Next(), Next()));
        }
        return sprites;
    }
}
