using System.Numerics;

namespace Engine;

/// <summary>A piece of a sheet that can be shown. All its pixels count from the lower left.</summary>
/// <param name="area">Where it lies in the sheet.</param>
/// <param name="pivot">The point of the whole picture that comes to lie on the object.</param>
/// <param name="offset">Where the area lies in the whole picture, if empty edges were cut off.</param>
public class Sprite(string name, Sheet sheet, Area area, Vector2 pivot, float pixelsPerUnit, Vector2 offset = default)
{
    /// <summary>A plain square, one unit wide: for veils and bars.</summary>
    public static readonly Sprite White = new("white", new("white", Picture.White), new(0, 0, 1, 1), new(0.5f, 0.5f), 1);

    public string Name { get; } = name;
    public Sheet Sheet { get; } = sheet;
    public Area Area { get; } = area;
    public Vector2 Pivot { get; } = pivot;
    public float PixelsPerUnit { get; } = pixelsPerUnit;
    public Vector2 Offset { get; } = offset;

    /// <summary>What it covers around its object, in units.</summary>
    public Area Bounds { get; } = new(
        (offset.X - pivot.X) / pixelsPerUnit, (offset.Y - pivot.Y) / pixelsPerUnit,
        area.Width / pixelsPerUnit, area.Height / pixelsPerUnit);

    /// <summary>The part of its area through which nothing shines, in units around its object. None before its sheet was loaded.</summary>
    internal Area? Solid => solid ??= Sheet.Opacity is not { } opacity ? null : opacity.Within(Area) is not { } part ? default(Area)
        : new(Bounds.X + (part.X - Area.X) / PixelsPerUnit, Bounds.Y + (part.Y - Area.Y) / PixelsPerUnit,
            part.Width / PixelsPerUnit, part.Height / PixelsPerUnit);
    Area? solid;

    /// <summary>A sprite of its own from a part of this one, counted from the corner of this one's area.</summary>
    public Sprite Part(string name, Area part, Vector2 pivot = default) =>
        new(name, Sheet, part with { X = Area.X + part.X, Y = Area.Y + part.Y }, pivot, PixelsPerUnit);

    internal virtual void Draw(Brush brush, in Surface surface, Colour colour)
    {
        brush.Take(new(Ink.Sprite, Sheet));
        brush.Picture(surface, Bounds, Area, Corner.Mix(colour));
    }

    public static implicit operator Sprite?(SpriteName? name) => name == null ? null : Sprites.Get(name.Name);

    public override string ToString() => Name;
}
