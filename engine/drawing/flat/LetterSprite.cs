using System.Numerics;

namespace Engine;

/// <summary>
/// A letter of a font as a sprite. It is as wide as the way to the next letter, as high as a line at a font size of one unit, and
/// sharp at any size.
/// </summary>
public sealed class LetterSprite(Font font, char letter)
    : Sprite($"{letter}", White.Sheet, BoxOf(font, letter), BoxOf(font, letter).Centre, 1) // what is seen comes from the atlas of all letters
{
    readonly Glyph glyph = font[new(letter)];
    readonly float descent = font.File?.Descent ?? 0;

    /// <inheritdoc cref="TextView.Edge"/>
    public float Edge { get; init; }
    public Colour EdgeColour { get; init; }
    public Vector2 EdgeShift { get; init; }

    internal void DrawEdge(Brush brush, in Surface surface, Colour colour) =>
        Write(brush, surface, EdgeColour with { A = EdgeColour.A * colour.A }, Edge, EdgeShift);

    internal override void Draw(Brush brush, in Surface surface, Colour colour) => Write(brush, surface, colour, 0, default);

    void Write(Brush brush, in Surface surface, Colour colour, float edge, Vector2 shift)
    {
        if (glyph.IsSpace || !brush.Atlas.Hold(glyph)) return;
        brush.Take(new(Ink.Glyph));
        var (at, box) = (new Vector2(Bounds.X, Bounds.Y + descent) + shift, glyph.Box);
        brush.Picture(surface, box with { X = at.X + box.X, Y = at.Y + box.Y }, glyph.InAtlas, Corner.Mix(colour), glyph.Shape(edge));
    }

    static Area BoxOf(Font font, char letter) => new(0, 0, font[new(letter)].Width, font.File?.Ascent + font.File?.Descent ?? 0);
}
