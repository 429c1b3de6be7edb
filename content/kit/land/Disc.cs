using System.Numerics;

namespace Content;

/// <summary>A round region. Its middle looks the way that the road comes in.</summary>
public class Disc(Spot middle, float radius) : Region, ISpan
{
    public Spot Middle { get; } = middle;
    public float Radius { get; } = radius;
    float ISpan.Half => Radius;
    (Vector2 Middle, float Radius) ISpan.Bounds => (Middle.Point, Radius);

    public override float Away(float x, float z, float within = float.MaxValue) => Vector2.Distance(new(x, z), Middle.Point) - Radius;

    float ISpan.Level(float x, float z) => Middle.OnGround().Y;

    /// <summary>A spot some metres beyond its edge that looks at the middle.</summary>
    public Spot Edge(float degrees, float beyond) => Middle.Around(degrees, Radius + beyond);
}
