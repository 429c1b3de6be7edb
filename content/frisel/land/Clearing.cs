using System.Numerics;

namespace Content.Frisel;

/// <summary>A round place that is level, and where nothing grows. Its middle looks the way that the road comes in.</summary>
public sealed record Clearing(Spot Middle, float Radius)
{
    /// <summary>Metres to its edge; negative inside.</summary>
    public float Away(float x, float z) => Vector2.Distance(new(x, z), Middle.Point) - Radius;

    /// <summary>A spot some metres beyond its edge that looks at the middle.</summary>
    public Spot Edge(float degrees, float beyond) => Middle.Around(degrees, Radius + beyond);
}
