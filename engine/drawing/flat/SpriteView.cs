using System.Numerics;

namespace Engine;

/// <summary>Shows a sprite where its object is.</summary>
public sealed class SpriteView : Flat, IColoured
{
    public SpriteView() { }
    public SpriteView(Sprite? sprite) => Sprite = sprite;

    public Sprite? Sprite { get; set; }
    public Colour Colour { get; set; } = Colour.White;

    public override (Vector3 Min, Vector3 Max) Bounds => new Surface(Owner).BoundsOf(Sprite?.Bounds ?? default);

    internal override void Draw(Brush brush)
    {
        if (Sprite == null || Colour.A <= 0) return;
        brush.Take(new(Ink.Sprite, Sprite.Sheet));
        brush.Picture(new(Owner), Sprite.Bounds, Sprite.Area, Corner.Mix(Colour));
    }

    internal override Area? Solid => Colour.A >= 1 ? Sprite?.Solid : null;
}
