using System.Text;

namespace Engine;

/// <summary>A typeface in one weight: the entry "fonts/NAME" of the pack, read on first use.</summary>
public sealed class Font(string name, Font? heavier = null)
{
    public static readonly Font Bold = new("inter-bold"), Regular = new("inter-regular", Bold);

    const float HeavyStroke = 0.02f;

    readonly Dictionary<Rune, Glyph> glyphs = [];
    readonly Lazy<FontFile?> file = new(() => Read(name) ?? SystemFonts.Latin);

    public string Name { get; } = name;

    /// <summary>What stands for this font in bold.</summary>
    internal Font Heavier => heavier ?? this;

    internal FontFile? File => file.Value;

    internal Glyph this[Rune character]
    {
        get
        {
            if (!glyphs.TryGetValue(character, out var glyph)) glyphs[character] = glyph = Find(character);
            return glyph;
        }
    }

    Glyph Find(Rune character)
    {
        if (Rune.IsControl(character)) return this[new(' ')];
        if (File is { } own && own.Has(character.Value) && !IsWide(character)) return new(own, character);
        // Another file for the heavy ones would take twenty megabytes more.
        if (SystemFonts.Chinese is { } chinese && chinese.Has(character.Value))
            return new(chinese, character) { Weight = Heavier == this ? HeavyStroke : 0 };
        return character.Value == '?' ? new(null, character) : this[new('?')];
    }

    // Chinese shares these with others, but gives them as much room as a word.
    static bool IsWide(Rune character) =>
        character.Value is '“' or '”' or '…' or '—' && Device.Current.Locale.StartsWith("zh", StringComparison.Ordinal)
        && SystemFonts.Chinese != null;

    static FontFile? Read(string name)
    {
        try { return Pack.Read("fonts/" + name) is { } bytes ? new(bytes) : null; }
        catch (InvalidDataException e)
        {
            Log.Error($"The font \"{name}\" can't be read: {e.Message} Build the game again.");
            return null;
        }
    }

    public override string ToString() => Name;
}
