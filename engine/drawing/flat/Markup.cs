using System.Globalization;

namespace Engine;

/// <summary>Follows the signs in a text: &lt;b&gt;, &lt;i&gt; and &lt;color=#FFD45E&gt;, each until its &lt;/...&gt;.</summary>
ref struct Markup(TextStyle style)
{
    int bold = style.HasFlag(TextStyle.Bold) ? 1 : 0, italic = style.HasFlag(TextStyle.Italic) ? 1 : 0;

    public readonly bool IsBold => bold > 0;
    public readonly bool IsItalic => italic > 0;
    public Colour? Colour { get; private set; }

    /// <summary>How many characters the sign has that the text begins with; 0 if it begins with none.</summary>
    public int Take(ReadOnlySpan<char> text)
    {
        const string ColourSign = "<color=#";
        if (text[0] != '<' || text.IndexOf('>') is not (> 0 and var end)) return 0;
        var sign = text[..(end + 1)];
        if (sign.SequenceEqual("<b>")) bold++;
        else if (sign.SequenceEqual("</b>")) bold--;
        else if (sign.SequenceEqual("<i>")) italic++;
        else if (sign.SequenceEqual("</i>")) italic--;
        else if (sign.SequenceEqual("</color>")) Colour = null;
        else if (sign.StartsWith(ColourSign)
            && uint.TryParse(sign[ColourSign.Length..^1], NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var rgb))
            Colour = rgb;
        else return 0;
        return sign.Length;
    }
}
