using System.Numerics;

namespace Engine;

/// <summary>Shows a sprite where its object is.</summary>
public sealed class SpriteView : Flat, IColoured
{
    bool isInGroup;

    public SpriteView() { }
    public SpriteView(Sprite? sprite) => Sprite = sprite;

    public Sprite? Sprite { get; set; }
    public Colour Colour { get; set; } = Colour.White;

    public override (Vector3 Min, Vector3 Max) Bounds => new Surface(Owner).BoundsOf(Sprite?.Bounds ?? default);

    protected internal override void WhenEnabled()
    {
        isInGroup = Owner.Parent?.Get<SpriteGroup>() != null;
        if (!isInGroup) base.WhenEnabled();
    }

    protected internal override void WhenDisabled()
    {
        if (!isInGroup) base.WhenDisabled();
    }

    internal override void Draw(Brush brush)
    {
        if (Colour.A > 0) Sprite?.Draw(brush, new(Owner), Colour);
    }

    internal override Area? Solid => Colour.A >= 1 ? Sprite?.Solid : null;
}
