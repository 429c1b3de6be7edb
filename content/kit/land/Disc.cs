using System.Numerics;

namespace Content;

/// <summary>A round region. Its middle looks the way that the road comes in.</summary>
public class Disc(Spot middle, float radius) : Region
{
    public Spot Middle { get; } = middle;
    public float Radius { get; } = radius;

    public override float Away(float x, float z, float within = float.MaxValue) => Vector2.Distance(new(x, z), Middle.Point) - Radius;

    /// <summary>A spot some metres beyond its edge that looks at the middle.</summary>
    public Spot Edge(float degrees, float beyond) => Middle.Around(degrees, Radius + beyond);
}
