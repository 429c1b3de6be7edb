using System.Buffers.Binary;
using System.Text;

namespace Engine;

/// <summary>
/// A TrueType or OpenType font: which characters it has and how much room they take. All measures are shares of the font
/// size, so texts can be laid out without a window.
/// </summary>
sealed class FontFile
{
    readonly int characters, widths, widthCount;
    readonly float unit;

    /// <param name="region">Of a collection the font is taken whose name ends so, or else the first.</param>
    /// <exception cref="InvalidDataException">The bytes are no font, or a damaged one.</exception>
    public FontFile(byte[] bytes, string region = "")
    {
        Bytes = bytes;
        try
        {
            if (Number(0) == Tag("ttcf")) BringToFront(region);
            unit = 1f / Short(Table("head") + 18);
            var lines = Table("hhea");
            (Ascent, Descent, Gap) = (Signed(lines + 4) * unit, -Signed(lines + 6) * unit, Signed(lines + 8) * unit);
            (widths, widthCount) = (Table("hmtx"), Short(lines + 34));
            characters = FindCharacters();
        }
        catch (ArgumentOutOfRangeException e) { throw new InvalidDataException("The font is cut off.", e); }
    }

    public byte[] Bytes { get; }

    /// <summary>How far letters reach above and below their line, and the space between lines.</summary>
    public float Ascent { get; }
    public float Descent { get; }
    public float Gap { get; }

    public bool Has(int character) => IndexOf(character) != 0;

    /// <summary>How far the next letter is.</summary>
    public float WidthOf(int character) => Short(widths + 4 * Math.Min(IndexOf(character), widthCount - 1)) * unit;

    int IndexOf(int character) => Short(characters) == 12 ? IndexInGroups(character) : IndexInSegments(character);

    // Format 12: groups of (first, last, index of the first).
    int IndexInGroups(int character)
    {
        var (from, to) = (0, (int)Number(characters + 12) - 1);
        while (from <= to)
        {
            var middle = (from + to) / 2;
            var group = characters + 16 + 12 * middle;
            if (character < Number(group)) to = middle - 1;
            else if (character > Number(group + 4)) from = middle + 1;
            else return (int)(Number(group + 8) + character - Number(group));
        }
        return 0;
    }

    // Format 4: four lists side by side, of last characters, first characters, differences and ways into a table of indices.
    int IndexInSegments(int character)
    {
        var size = Short(characters + 6);
        for (var last = characters + 14; last < characters + 14 + size; last += 2)
        {
            if (character > Short(last)) continue;
            var (first, difference, way) = (last + 2 + size, last + 2 + 2 * size, last + 2 + 3 * size);
            if (character < Short(first)) return 0;
            if (Short(way) == 0) return character + Short(difference) & 0xFFFF;
            var index = Short(way + Short(way) + 2 * (character - Short(first)));
            return index == 0 ? 0 : index + Short(difference) & 0xFFFF;
        }
        return 0;
    }

    /// <summary>The table from characters to shapes that knows the most.</summary>
    int FindCharacters()
    {
        var (table, best) = (Table("cmap"), 0);
        for (var i = 0; i < Short(table + 2); i++)
        {
            var candidate = table + (int)Number(table + 4 + 8 * i + 4);
            if (Short(candidate) == 12) return candidate;
            if (Short(candidate) == 4) best = candidate;
        }
        return best != 0 ? best : throw new InvalidDataException("The font has no table of characters that can be read.");
    }

    int Table(string name, int font = 0)
    {
        for (var entry = font + 12; entry < font + 12 + 16 * Short(font + 4); entry += 16)
            if (Number(entry) == Tag(name)) return (int)Number(entry + 8);
        throw new InvalidDataException($"The font has no \"{name}\" table.");
    }

    // A collection lists several fonts in front. With the list of one there instead, it reads like a single font.
    void BringToFront(string region)
    {
        int[] fonts = [.. Enumerable.Range(0, (int)Number(8)).Select(i => (int)Number(12 + 4 * i))];
        var wanted = region == "" ? -1 : Array.FindIndex(fonts, font => FamilyOf(font).EndsWith(region, StringComparison.Ordinal));
        var chosen = fonts[Math.Max(0, wanted)];
        Bytes.AsSpan(chosen, 12 + 16 * Short(chosen + 4)).ToArray().CopyTo(Bytes, 0);
    }

    string FamilyOf(int font)
    {
        const int Windows = 3, English = 0x409, Family = 1;
        var names = Table("name", font);
        for (var entry = names + 6; entry < names + 6 + 12 * Short(names + 2); entry += 12)
            if ((Short(entry), Short(entry + 4), Short(entry + 6)) == (Windows, English, Family))
                return Encoding.BigEndianUnicode.GetString(Bytes, names + Short(names + 4) + Short(entry + 10), Short(entry + 8));
        return "";
    }

    static uint Tag(string name) => (uint)(name[0] << 24 | name[1] << 16 | name[2] << 8 | name[3]);

    uint Number(int at) => BinaryPrimitives.ReadUInt32BigEndian(Bytes.AsSpan(at));
    int Short(int at) => BinaryPrimitives.ReadUInt16BigEndian(Bytes.AsSpan(at));
    int Signed(int at) => BinaryPrimitives.ReadInt16BigEndian(Bytes.AsSpan(at));
}
