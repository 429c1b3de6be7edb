using System.Numerics;

namespace Engine;

/// <summary>Writes a text where its object is. Its measures are right at once after any change, with or without a window.</summary>
public sealed class TextView : Flat, IColoured
{
    readonly TextLayout layout = new();

    public TextView() { }
    public TextView(string text) => Text = text;

    public string Text { get; set; } = "";
    public Font? Font { get; set; } = Font.Regular;
    /// <summary>The font size in units: capitals are 0.73 of it high.</summary>
    public float Size { get; set; } = 1;
    public TextStyle Style { get; set; }
    /// <summary>Obeys signs such as &lt;b&gt;.</summary>
    public bool HasMarkup { get; set; }
    public float LineSpacing { get; set; } = 1;
    public TextAnchor Anchor { get; set; }
    /// <summary>How lines stand to each other; if nothing is said, towards the side of the anchor.</summary>
    public TextAlignment? Alignment { get; set; }
    public Colour Colour { get; set; } = Colour.White;
    /// <summary>The colour at the letters' feet, if it is another: between it and their heads they change.</summary>
    public Colour? Foot { get; set; }
    /// <summary>How much heavier the letters are than those of the font, as a share of their size. Below 0 they are lighter.</summary>
    public float Weight { get; set; }

    /// <summary>The width of an edge around the letters, as a share of their size: up to 0.12.</summary>
    public float Edge { get; set; }
    public Colour EdgeColour { get; set; } = ((Colour)0x0B1020).WithAlpha(0.85f);
    /// <summary>How far the edge is moved, as a share of the size: down, it looks like a shadow.</summary>
    public Vector2 EdgeShift { get; set; }

    /// <summary>What the text covers around its object, in units. Spaces at the ends of lines take no room.</summary>
    public Area Area
    {
        get
        {
            layout.Follow(new(Text, Font, Style, HasMarkup, LineSpacing, Anchor, Alignment ?? (TextAlignment)((int)Anchor % 3)));
            return layout.Box * Size;
        }
    }

    public override (Vector3 Min, Vector3 Max) Bounds => new Surface(Owner).BoundsOf(Area);

    internal override void Draw(Brush brush)
    {
        if (Area.Width <= 0 || Colour.A <= 0) return;
        brush.Take(new(Ink.Glyph));
        if (Edge > 0 || EdgeShift != default) Write(brush, EdgeColour with { A = EdgeColour.A * Colour.A }, Edge, EdgeShift);
        Write(brush, null, Weight, default);
    }

    void Write(Brush brush, Colour? edgeColour, float edge, Vector2 shift)
    {
        const float Slant = 0.2f;
        var surface = new Surface(Owner);
        uint? foot = edgeColour == null && Foot is { } low ? Corner.Mix(low with { A = low.A * Colour.A }) : null;
        foreach (ref readonly var letter in layout.Letters)
        {
            if (!brush.Atlas.Hold(letter.Glyph)) continue;
            var colour = Corner.Mix(edgeColour ?? (letter.Colour is { } own ? own with { A = Colour.A } : Colour));
            var shape = letter.Glyph.Shape(edge);
            var (begin, box, slant) = (letter.At + shift, letter.Glyph.Box, letter.IsSlanted ? Slant : 0);
            Vector3 At(in Surface surface, float x, float y) => surface.At((begin.X + x + y * slant) * Size, (begin.Y + y) * Size);
            brush.Picture(
                At(surface, box.X, box.Y), At(surface, box.Right, box.Y), At(surface, box.Right, box.Top), At(surface, box.X, box.Top),
                letter.Glyph.InAtlas, foot ?? colour, shape, above: colour);
        }
    }
}
