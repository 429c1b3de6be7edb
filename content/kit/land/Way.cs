using System.Numerics;

namespace Content;

/// <summary>A road or a path. The land lies as high as its points say, and the cliffs stand back from it. A wide one has ruts.</summary>
public sealed class Way(float width, params Vector3[] points) : Trail(width, points)
{
    /// <summary>Metres from its edge to the cliffs, where no place makes more room.</summary>
    public float Verge { get; init; } = 6;
}
