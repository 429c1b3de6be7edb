using System.Numerics;

namespace Engine;

/// <summary>
/// Draws sprites as one thing, such as the letters of a number: at one place among all others, and with the edges of all under all.
/// </summary>
public sealed class SpriteGroup : Flat, IColoured
{
    /// <summary>Those on the children of its object.</summary>
    public List<SpriteView> Sprites { get; set; } = [];
    /// <summary>What they cover around its object.</summary>
    public Area Area { get; set; }

    public Colour Colour
    {
        get;
        set
        {
            field = value;
            foreach (var sprite in Sprites) sprite.Colour = value;
        }
    }

    public override (Vector3 Min, Vector3 Max) Bounds => new Surface(Owner).BoundsOf(Area);

    internal override void Draw(Brush brush)
    {
        foreach (var view in Sprites)
            if (view.IsOn) (view.Sprite as LetterSprite)?.DrawEdge(brush, new(view.Owner), view.Colour);
        foreach (var view in Sprites)
            if (view.IsOn) view.Draw(brush);
    }
}
