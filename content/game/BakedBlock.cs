/*
 * Builds six separate sides with four points each, so that no point is shared and each side can
 * have its own rectangle in the lightmap. The rectangles are laid out in the units of the size,
 * Gap apart, and scaled into the range of 0 to 1 only at the end, when the whole extent is known.
 */
using System.Numerics;
using Engine;

namespace Content;

/// <summary>A box that light can be baked onto: each side has a place of its own in the lightmap, as large as it is.</summary>
public static class BakedBlock
{
    const float Gap = 0.6f;

    public static LiveMesh Of(Vector3 size)
    {
        var (points, places, corners) = (new List<Vector3>(), new List<Vector2>(), new List<int>());
        var (start, most) = (Vector2.Zero, Vector2.Zero);
        Vector3[] sides = [Vector3.UnitY, Vector3.UnitX, Vector3.UnitZ, -Vector3.UnitY, -Vector3.UnitX, -Vector3.UnitZ];
        foreach (var (number, side) in sides.Index())
        {
            // Two rows of three.
            if (number == 3) start = new(0, most.Y + Gap);
            var up = side.Y == 0 ? Vector3.UnitY : Vector3.UnitZ;
            var across = Vector3.Cross(side, up);
            var extent = new Vector2((across * size).Length(), (up * size).Length());
            // Has to run before the side's points are added, since points.Count is then the number
            // of its first corner: 8 for the third side.
            corners.AddRange(((int[])[0, 1, 2, 0, 2, 3]).Select(corner => points.Count + corner));
            foreach (var corner in (Vector2[])[new(0, 0), new(0, 1), new(1, 1), new(1, 0)])
            {
                points.Add((side / 2 + across * (corner.X - 0.5f) + up * (corner.Y - 0.5f)) * size);
                places.Add(start + corner * extent);
            }
            (most, start.X) = (Vector2.Max(most, start + extent), start.X + extent.X + Gap);
        }
        var mesh = new LiveMesh("block") { Vertices = [.. points], Triangles = [.. corners], LightmapUvs = [.. places.Select(p => p / (most * 1.02f))] };
        mesh.RecalculateNormals();
        mesh.Changed();
        return mesh;
    }
}
