using System.Text;

namespace Engine;

/// <summary>A character in one font. All measures are shares of the font size.</summary>
sealed class Glyph(FontFile? font, Rune character)
{
    public FontFile? Font { get; } = font;
    public Rune Character { get; } = character;

    /// <summary>How far the next character is.</summary>
    public float Width { get; } = font?.WidthOf(character.Value) ?? 0.5f;
    /// <summary>How much heavier than in its font it is drawn.</summary>
    public float Weight { get; init; }
    /// <summary>For the shader, with an edge around it.</summary>
    public uint Shape(float edge) => Corner.Values(0.5f - (edge + Weight) * GlyphAtlas.LetterSize / (2 * GlyphAtlas.Reach), 0);
    public bool IsSpace { get; } = Rune.IsWhiteSpace(character);

    /// <summary>Where it lies in the atlas, and around the beginning of its line. Only the atlas changes them.</summary>
    public Area InAtlas, Box;
    public int AtlasNumber;
}
