using System.Numerics;
using System.Runtime.InteropServices;
using System.Text;

namespace Engine;

/// <summary>Where each letter of a text stands around its object, in shares of the font size.</summary>
sealed class TextLayout
{
    public record struct Letter(Glyph Glyph, Vector2 At, bool IsSlanted, Colour? Colour);

    readonly List<Letter> letters = [];
    readonly List<(int End, float Width)> lines = [];
    TextForm form;

    public Span<Letter> Letters => CollectionsMarshal.AsSpan(letters);

    /// <summary>From the first letter to the last one of the longest line, and from the highest letters to the lowest.</summary>
    public Area Box { get; private set; }

    /// <summary>Lays the text out if anything has changed.</summary>
    public void Follow(in TextForm wanted)
    {
        if (wanted == form) return;
        form = wanted;
        letters.Clear();
        lines.Clear();
        Box = default;
        if (form.Font is not { File: { } file } || string.IsNullOrEmpty(form.Text)) return;
        SetLines();
        Place(file.Ascent, file.Descent, (file.Ascent + file.Descent + file.Gap) * form.LineSpacing);
    }

    void SetLines()
    {
        var markup = new Markup(form.Style);
        var (x, width) = (0f, 0f);
        for (var i = 0; i < form.Text.Length;)
        {
            if (form.HasMarkup && markup.Take(form.Text.AsSpan(i)) is > 0 and var taken)
            {
                i += taken;
                continue;
            }
            Rune.DecodeFromUtf16(form.Text.AsSpan(i), out var character, out var length);
            i += length;
            if (character.Value == '\n')
            {
                lines.Add((letters.Count, width));
                (x, width) = (0, 0);
                continue;
            }
            var glyph = (markup.IsBold ? form.Font!.Heavier : form.Font!)[character];
            if (!glyph.IsSpace)
            {
                letters.Add(new(glyph, new(x, 0), markup.IsItalic, markup.Colour));
                width = x + glyph.Width; // spaces at the end of a line take no room
            }
            x += glyph.Width;
        }
        lines.Add((letters.Count, width));
    }

    void Place(float ascent, float descent, float lineHeight)
    {
        var (width, height) = (0f, ascent + descent + (lines.Count - 1) * lineHeight);
        foreach (var line in lines) width = Math.Max(width, line.Width);
        var (column, row) = ((int)form.Anchor % 3, (int)form.Anchor / 3);
        Box = new(-width * column / 2, -height * (2 - row) / 2, width, height);

        var letter = 0;
        for (var i = 0; i < lines.Count; i++)
        {
            var begin = new Vector2(Box.X + (width - lines[i].Width) * (int)form.Alignment / 2, Box.Top - ascent - i * lineHeight);
            for (; letter < lines[i].End; letter++) Letters[letter].At += begin;
        }
    }
}
