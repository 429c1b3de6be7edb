using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Shows a text in sculpted letters in place of its own, where there are such letters for it and they are large enough.</summary>
public sealed class SculptedText : Component
{
    const float Largest = 0.6f, Smallest = 0.33f;

    public UITextField? Text;
    public float Width;

    string shown = "";
    SceneObject? word;

    protected override void EachFrameLate()
    {
        if (Text == null || Text.text == shown) return;
        shown = Text.text;
        word?.DestroyNow();
        var capitals = shown.ToUpperInvariant();
        var size = Titles.CanWrite(capitals) ? MathF.Min(Largest, Width / capitals.Sum(Titles.Room)) : 0;
        Text.Enabled = size < Smallest;
        word = Text.Enabled ? null : Titles.Write(capitals);
        if (word == null) return;
        // Gold dots and accents would lie on the ribbon's golden edge.
        if (capitals.Any(Alphabet.IsHigh)) (size, word.LocalPosition) = (MathF.Min(size, 0.5f), new(0, -0.08f, 0));
        word.LocalScale = new(size);
        word.SetLayerBelow(Owner.Layer);
        word.Add(new HoppingLetters());
        Owner.Add(word);
    }
}
