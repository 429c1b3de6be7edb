using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A number or a short label in the sprites of a <see cref="UIBitmapFont"/>. Without one it stays empty.</summary>
public sealed class UIBitmapTextField : UIText<UIBitmapTextField>
{
    const float JumpLasts = 0.22f;

    public UIBitmapFont? font;
    /// <summary>How large the font's letters are shown.</summary>
    public float size = 1;
    /// <summary>How high a new text jumps, in units: for counters, so that a change is noticed.</summary>
    public float jump;

    // Of each line: where the next one begins, and its width.
    readonly List<RNXTuple<int, float>> lineEndIndices = [];
    float jumpBegan = float.NegativeInfinity;

    // How large a unit of the font is shown.
    float Scale => size * Shrunk;

    protected override Flat MakeView() => new SpriteGroup();

    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        UIManager.IfAny?.AddBitmapTextField(this);
    }

    protected override void WhenDisabled()
    {
        base.WhenDisabled();
        UIManager.IfAny?.RemoveBitmapTextField(this);
        jumpBegan = float.NegativeInfinity;
    }

    /// <summary>Once a frame.</summary>
    public void UpdateBitmapText() => Follow();

    public override void RenderText()
    {
        if (font == null || View is not SpriteGroup view) return;
        // A number that counts changes in every frame, and would never leave the ground.
        if (prevText != "" && prevText != text && Now - jumpBegan >= JumpLasts) jumpBegan = Now;
        prevText = text;

        var textSize = SizeIn(width);
        Shrink(textSize * size);
        var (spritesRoot, spriteRenderers, localBounds) = (view.Owner, view.Sprites, default(Area));
        spritesRoot.LocalScale = new(Scale);
        var pen = wordWrap ? GetMultiLineLocalStart(textSize, 0) : GetLocalStart(textSize);
        var (line, used) = (0, 0);
        for (var i = 0; i < text.Length; i++)
        {
            if (wordWrap && i == lineEndIndices[line].First) pen = GetMultiLineLocalStart(textSize, ++line);
            var letter = font.DrawCharacterWithKerning(text[i], i + 1 < text.Length ? text[i + 1] : default, color,
                ref pen, ref localBounds, spritesRoot, spriteRenderers.ElementAtOrDefault(used), Owner.Layer);
            if (letter == null) continue;
            if (used++ == spriteRenderers.Count) spriteRenderers.Add(letter);
            letter.Enabled = true;
        }
        for (; used < spriteRenderers.Count; used++) spriteRenderers[used].Enabled = false;
        (view.Colour, view.Area) = (color, localBounds);
    }

    protected override void Place(SceneObject letters)
    {
        var share = (Now - jumpBegan) / JumpLasts;
        letters.LocalPosition = new(0, share < 1 ? 4 * share * (1 - share) * jump : 0, 0);
    }

    /// <summary>Where the upper left corner of a single line comes to lie, in the units of the font.</summary>
    public Vector2 GetLocalStart(Vector2 textSize)
    {
        var box = new Vector2(width, height) / Scale;
        return new Vector2((box.X - textSize.X) * ((int)alignment % 3) / 2, box.Y - (box.Y - textSize.Y) * ((int)alignment / 3) / 2) - pivot / Scale;
    }

    /// <summary>The same for a line of several.</summary>
    public Vector2 GetMultiLineLocalStart(Vector2 textSize, int lineIndex) =>
        GetLocalStart(textSize with { X = lineEndIndices[lineIndex].Second }) - new Vector2(0, font!.lineHeight * lineIndex);

    public override Area GetTextBounds() => View is SpriteGroup view ? view.Area * Scale : default;

    public override Vector2 Measure(float room) => SizeIn(room) * size + new Vector2(Slack);

    Vector2 SizeIn(float room) => font == null ? default
        : wordWrap ? font.GetMultilineTextSize(text, room / size, lineEndIndices) : font.GetTextSize(text);

    static float Now => UIManager.IfAny?.UITimeSource.TotalTime ?? 0;
}
