using System.Numerics;

namespace Engine;

/// <summary>
/// Shows a sprite as a panel of any size: its corners keep theirs, its edges stretch along one axis and its core along both.
/// </summary>
public sealed class NineSliceView : Flat, IColoured
{
    public NineSliceView() { }
    public NineSliceView(Sprite? sprite) => Sprite = sprite;

    public Sprite? Sprite { get; set; }
    /// <summary>The part that stretches, in pixels from the corner of the sprite.</summary>
    public Area Core { get; set; }
    public float Width { get; set; } = 1;
    public float Height { get; set; } = 1;
    /// <summary>The point of the panel that lies on its object, in units from its lower left corner.</summary>
    public Vector2 Pivot { get; set; }
    public Colour Colour { get; set; } = Colour.White;

    public override (Vector3 Min, Vector3 Max) Bounds => new Surface(Owner).BoundsOf(new(-Pivot.X, -Pivot.Y, Width, Height));

    internal override void Draw(Brush brush)
    {
        if (Sprite == null || Colour.A <= 0) return;
        brush.Take(new(Ink.Sprite, Sprite.Sheet));
        var (surface, colour) = (new Surface(Owner), Corner.Mix(Colour));
        var (whole, unit) = (Sprite.Area, 1 / Sprite.PixelsPerUnit);

        // Where the cuts are in the sprite, and where they come to lie in the panel.
        Span<float> fromX = [0, Math.Clamp(Core.X, 0, whole.Width), Math.Clamp(Core.Right, 0, whole.Width), whole.Width];
        Span<float> fromY = [0, Math.Clamp(Core.Y, 0, whole.Height), Math.Clamp(Core.Top, 0, whole.Height), whole.Height];
        Span<float> toX = [0, fromX[1] * unit, Width - (whole.Width - fromX[2]) * unit, Width];
        Span<float> toY = [0, fromY[1] * unit, Height - (whole.Height - fromY[2]) * unit, Height];
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
            {
                var piece = new Area(whole.X + fromX[column], whole.Y + fromY[row],
                    fromX[column + 1] - fromX[column], fromY[row + 1] - fromY[row]);
                var place = new Area(toX[column] - Pivot.X, toY[row] - Pivot.Y, toX[column + 1] - toX[column], toY[row + 1] - toY[row]);
                brush.Picture(surface, place, piece, colour);
            }
    }

    internal override Area? Solid
    {
        get
        {
            // What stretches has to be whole, or there would be no telling what becomes of the rest.
            if (Colour.A < 1 || Sprite?.Solid is not { } solid) return null;
            var (whole, unit) = (Sprite.Bounds, 1 / Sprite.PixelsPerUnit);
            var (left, low, right, high) = (solid.X - whole.X, solid.Y - whole.Y, whole.Right - solid.Right, whole.Top - solid.Top);
            if (left > Core.X * unit || low > Core.Y * unit || right > whole.Width - Core.Right * unit
                || high > whole.Height - Core.Top * unit)
                return null;
            return new(left - Pivot.X, low - Pivot.Y, Width - left - right, Height - low - high);
        }
    }
}
