using System.Numerics;

namespace Workshop;

/// <summary>Points and the triangles between them, clockwise seen from outside.</summary>
sealed class Mesh
{
    public List<Vector3> Points { get; } = [];
    public List<int> Corners { get; } = [];
    public int Triangles => Corners.Count / 3;
}
