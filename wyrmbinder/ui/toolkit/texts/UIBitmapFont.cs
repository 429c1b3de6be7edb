using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Letters that are sprites, with their own measures. All lengths are in units, at a size of 1.</summary>
public sealed class UIBitmapFont
{
    /// <param name="offset">What its sprite reaches to the left of the pen, and above it.</param>
    /// <param name="xAdvance">How far the next one is.</param>
    public sealed record Character(int code, Sprite sprite, Vector2 offset, float width, float height, float xAdvance);

    /// <summary>How much farther than usual the second character is when it follows the first.</summary>
    public readonly record struct Kerning(int code0, int code1, float kerning);

    const string lineEndingChars = "\n\t .,;:-";

    public Character[] characters = [];
    public Kerning[] kernings = [];
    public float lineHeight, extraSpacing;
    /// <summary>Makes those that are not among the <see cref="characters"/>, if it can: a translated text may need any.</summary>
    public Func<char, Character?>? others;

    Dictionary<int, Character>? charsDict;
    ILookup<int, Kerning>? kernHash;
    // How far a text reaches with each character.
    readonly List<float> charsSize = new(16);

    [MemberNotNull(nameof(charsDict), nameof(kernHash))]
    public void Initialize()
    {
        charsDict ??= characters.ToDictionary(static one => one.code);
        kernHash ??= kernings.ToLookup(static pair => pair.code0 + pair.code1);
    }

    public bool HasCharacter(char c) => TryGetCharacter(c, out _);

    public bool TryGetCharacter(char c, [NotNullWhen(true)] out Character? data)
    {
        Initialize();
        if (!charsDict.TryGetValue(c, out data) && others?.Invoke(c) is { } made) charsDict[c] = data = made;
        return data != null;
    }

    public Vector2 GetTextSize(string text)
    {
        var width = 0f;
        for (var i = 0; i < text.Length; i++) width += WidthOf(text, i);
        return new(width, lineHeight);
    }

    /// <summary>The same for a text that is broken into lines. Words stay whole.</summary>
    /// <param name="lineEndIndices">Of each line: where the next one begins, and its width.</param>
    public Vector2 GetMultilineTextSize(string text, float maxWidth, List<RNXTuple<int, float>> lineEndIndices)
    {
        charsSize.Clear();
        lineEndIndices.Clear();
        for (var i = 0; i < text.Length; i++) charsSize.Add((i > 0 ? charsSize[i - 1] : 0) + WidthOf(text, i));

        var (start, end, widest) = (0, 0, maxWidth);
        for (var i = 0; i < text.Length; i++)
        {
            if (i + 1 < text.Length && !lineEndingChars.Contains(text[i])) continue;
            // With this word the line is too long. A sign that begins it stays before its word.
            if (end > start && Between(start, i) > maxWidth) EndLine();
            end = i;
            widest = MathF.Max(widest, Between(start, i));
            if (text[i] == '\n') EndLine();
        }
        lineEndIndices.Add(new(text.Length, Between(start, text.Length - 1)));
        return new(widest, lineHeight * lineEndIndices.Count);

        void EndLine()
        {
            // A blank would only push the next line aside.
            if (end + 1 < text.Length && text[end + 1] == ' ') end++;
            lineEndIndices.Add(new(end + 1, Between(start, end)));
            start = end + 1;
        }

        float Between(int first, int last) => last < first ? 0 : charsSize[last] - (first > 0 ? charsSize[first - 1] : 0);
    }

    float WidthOf(string text, int at) => !TryGetCharacter(text[at], out var letter) ? 0
        : letter.xAdvance - letter.offset.X + extraSpacing + (at + 1 < text.Length ? KerningOf(text[at], text[at + 1]) : 0);

    float KerningOf(char c0, char c1)
    {
        Initialize();
        foreach (var pair in kernHash[c0 + c1])
            if (pair.code0 == c0 && pair.code1 == c1) return pair.kerning;
        return 0;
    }

    /// <summary>Shows a character below the root, where the pen is, and moves that on. Nothing happens if the font lacks it.</summary>
    /// <param name="spriteRenderer">One that can be used again.</param>
    public SpriteView? DrawCharacter(
        char c0, Colour color, ref Vector2 position, ref Area bounds, SceneObject root, SpriteView? spriteRenderer, int layer)
    {
        if (!TryGetCharacter(c0, out var letter)) return null;
        if (spriteRenderer == null) _ = new SceneObject("UIBitmapFontCharacter", layer: layer) { (spriteRenderer = new()) };
        (spriteRenderer.Sprite, spriteRenderer.Colour) = (letter.sprite, color);
        root.Add(spriteRenderer.Owner);
        var (corner, sprite) = (position - letter.offset, letter.sprite.Bounds);
        spriteRenderer.Owner.LocalPosition = new(corner.X + sprite.Width / 2, corner.Y - sprite.Height / 2, 0);
        bounds = Around(bounds, new(position.X, position.Y - letter.height, letter.width, letter.height));
        position.X += letter.xAdvance + extraSpacing;
        return spriteRenderer;
    }

    /// <summary>The same before the character <paramref name="c1"/>.</summary>
    public SpriteView? DrawCharacterWithKerning(
        char c0, char c1, Colour color, ref Vector2 position, ref Area bounds, SceneObject root, SpriteView? spriteRenderer, int layer)
    {
        var drawn = DrawCharacter(c0, color, ref position, ref bounds, root, spriteRenderer, layer);
        if (drawn != null) position.X += KerningOf(c0, c1);
        return drawn;
    }

    static Area Around(in Area a, in Area b)
    {
        if (a == default) return b;
        var (x, y) = (MathF.Min(a.X, b.X), MathF.Min(a.Y, b.Y));
        return new(x, y, MathF.Max(a.Right, b.Right) - x, MathF.Max(a.Top, b.Top) - y);
    }
}
