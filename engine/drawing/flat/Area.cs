using System.Numerics;

namespace Engine;

/// <summary>A rectangle in pixels or units, with x and y at its lower left corner.</summary>
public readonly record struct Area(float X, float Y, float Width, float Height)
{
    public float Right => X + Width;
    public float Top => Y + Height;
    public Vector2 Size => new(Width, Height);
    public Vector2 Centre => new(X + Width / 2, Y + Height / 2);

    public static Area operator *(Area area, float scale) => new(area.X * scale, area.Y * scale, area.Width * scale, area.Height * scale);

    internal bool Touches(in Area other) => X < other.Right && other.X < Right && Y < other.Top && other.Y < Top;
}
