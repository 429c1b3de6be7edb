using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Engine;

namespace Wyrmbinder;

// What a maker lays over a piece.
public sealed partial class Token
{
    const float Overlap = 0.2f;

    /// <summary>A strip over the piece, in the world's space: as a mesh of its own, or behind what the mesh has.</summary>
    public void CreateMesh(int numSegments, [NotNull] ref LiveMesh? mesh, bool append)
    {
        OnMove();
        mesh ??= new();
        if (!append) mesh.Clear();
        var first = mesh.Vertices.Length;
        mesh.Vertices = [.. mesh.Vertices,
            .. Enumerable.Range(0, 2 * numSegments + 2).Select(i => Point((float)(i / 2) / numSegments, i % 2 * 2 - 1))];
        mesh.Triangles =
        [
            .. mesh.Triangles,
            .. from segment in Enumerable.Range(0, numSegments) from corner in (int[])[0, 3, 1, 3, 0, 2]
                select first + 2 * segment + corner,
        ];
        mesh.RecalculateNormals();
        mesh.Changed();
    }

    /// <summary>A ground with a wall on each side, in place of those that it had.</summary>
    /// <param name="trasversalOffset">How much further out than the edges the walls stand.</param>
    public void CreateBoxColliders(int numSegments, float trasversalOffset, float wallsHeight, float depth)
    {
        if (numSegments <= 0) return;
        foreach (var child in Owner.Children.Where(static child => child.Get<BoxCollider>() != null).ToArray()) child.DestroyNow();
        for (var segment = 0f; segment < numSegments; segment++)
        {
            var (left, right) = (Edge(segment, -1 - trasversalOffset), Edge(segment, 1 + trasversalOffset));
            var across = right.Start - left.Start;
            var (outward, up) = (Vector3.Normalize(across) * depth / 2, Vector3.UnitY / 2);
            Add("Ground", (left.Middle + right.Middle) / 2 - up * depth, left.Turn,
                new(across.Length(), depth, MathF.Max(left.Length, right.Length)));
            Add("WallLeft", left.Middle + up * wallsHeight - outward, left.Turn, new(depth, wallsHeight, left.Length));
            Add("WallRight", right.Middle + up * wallsHeight + outward, right.Turn, new(depth, wallsHeight, right.Length));
        }

        (Vector3 Start, Vector3 Middle, Quaternion Turn, float Length) Edge(float segment, float side)
        {
            var (from, to) = (Point(segment / numSegments, side), Point((segment + 1) / numSegments, side));
            return (from, (from + to) / 2, Angles.Between(Vector3.UnitZ, to - from), Vector3.Distance(from, to) + Overlap);
        }

        void Add(string name, Vector3 at, Quaternion rotation, Vector3 size)
        {
            var part = new SceneObject(name) { new BoxCollider { Size = size } };
            Owner.Add(part);
            (part.Position, part.Rotation) = (at, rotation);
        }
    }

    Vector3 Point(float longitudinal, float trasversal) => Vector3.Transform(At(longitudinal, trasversal).Point, matWorld);
}
