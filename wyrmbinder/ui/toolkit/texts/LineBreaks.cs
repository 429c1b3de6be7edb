using System.Globalization;
using System.Text;
using Engine;

namespace Wyrmbinder;

/// <summary>Breaks a text into lines that fit a box. Words stay whole: one that is wider than the box gets a line of its own.</summary>
static class LineBreaks
{
    /// <summary>What ends a word. Chinese ends one with every character.</summary>
    const string lineEndingChars = "\n\t .,;:-";

    const int ShortestEnd = 8, LongLine = 40;

    const int Page = 256, Pages = 65536 / Page;

    // Of each font, for each style, in pages of neighbouring characters; 0 is not measured yet. The runtime would have to compile
    // a dictionary by all three when the first long text opens.
    static readonly Dictionary<Font, float[]?[]> widths = [];
    static readonly TextView ruler = new();
    static readonly StringBuilder lines = new();

    /// <param name="width">Of the box, as a share of the font size.</param>
    public static string Break(string text, float width, Font font, TextStyle style)
    {
        lines.Clear();
        for (var start = 0; start < text.Length;)
        {
            var end = text.IndexOf('\n', start);
            if (end < 0) end = text.Length;
            Break(text.AsSpan(start..end), width, font, style);
            lines.Append('\n');
            start = end + 1;
        }
        return lines.ToString(0, Math.Max(0, lines.Length - 1));
    }

    static void Break(ReadOnlySpan<char> line, float width, Font font, TextStyle style)
    {
        for (var (at, x) = (0, 0f); at < line.Length;)
        {
            var (end, word) = (at, 0f);
            do word += WidthOf(line[end], font, style);
            while (!EndsWord(line, end++));
            var space = line[end - 1] == ' ' ? WidthOf(' ', font, style) : 0;

            if (x > 0 && x + word - space > width)
            {
                lines.Append('\n');
                x = 0;
            }
            // A further space after the end of a line begins no new one, and a last one that finds no room is left out.
            if (x > 0 || word > space || at == 0)
            {
                x += word;
                lines.Append(line[at..(space > 0 && x > width ? end - 1 : end)]);
            }
            at = end;
        }
    }

    static bool EndsWord(ReadOnlySpan<char> line, int at) =>
        at == line.Length - 1 || (CanPart(line[at], line[at + 1]) && !WouldLookLost(line, at + 1));

    // In a last line: one or two Chinese characters, or a short word below a long one.
    static bool WouldLookLost(ReadOnlySpan<char> line, int from) => IsChinese(line[^1])
        ? line.Length - from < 3 && !char.IsWhiteSpace(line[from - 1])
        : line.Length - from < ShortestEnd && line.Length >= LongLine;

    static bool CanPart(char before, char after)
    {
        if (char.IsWhiteSpace(before)) return lineEndingChars.Contains(before);
        // What opens or closes stays with what is inside, and a number stays whole.
        if (Opens(before) || (char.IsPunctuation(after) && !Opens(after))) return false;
        return IsChinese(before) || IsChinese(after) || (lineEndingChars.Contains(before) && !char.IsDigit(after));
    }

    static bool Opens(char c) =>
        c is '¡' or '¿' || char.GetUnicodeCategory(c) is UnicodeCategory.OpenPunctuation or UnicodeCategory.InitialQuotePunctuation;

    static bool IsChinese(char c) => c >= '\u2E80';

    static float WidthOf(char c, Font font, TextStyle style)
    {
        if (!widths.TryGetValue(font, out var pages))
            widths[font] = pages = new float[]?[(int)(TextStyle.Bold | TextStyle.Italic) * Pages + Pages];
        ref var width = ref (pages[(int)style * Pages + c / Page] ??= new float[Page])[c % Page];
        if (width != 0) return width;
        // A space has a width only between others.
        (ruler.Font, ruler.Style, ruler.Text) = (font, style, $"a{c}a");
        width = ruler.Area.Width;
        ruler.Text = "aa";
        return width -= ruler.Area.Width;
    }
}
