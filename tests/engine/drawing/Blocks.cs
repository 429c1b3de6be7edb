/*
 * Builds a plain grey box around the origin, side by side, as a model to put into test pictures.
 */
using System.Numerics;
using Engine;

namespace Tests;

/// <summary>Models for tests that look at pictures.</summary>
static class Blocks
{
    /// <summary>
    /// Reaches from -half to +half on each axis. Every side has four corners of its own, 24 in all
    /// with 36 indices, because corners shared between sides could carry only one normal.
    /// </summary>
    public static Model Box(string name, Vector3 half)
    {
        var (corners, indices) = (new List<Vertex>(), new List<ushort>());
        foreach (var side in (Vector3[])[Vector3.UnitX, -Vector3.UnitX, Vector3.UnitY, -Vector3.UnitY, Vector3.UnitZ, -Vector3.UnitZ])
        {
            // Clockwise from outside, with x to the right, y up and z ahead.
            var up = MathF.Abs(side.Y) > 0 ? Vector3.UnitZ : Vector3.UnitY;
            // Points to the right for someone who looks at the side from outside: for -Z, up is Y
            // and Y × Z gives X. With it the four corners below run clockwise.
            var across = Vector3.Cross(up, -side);
            var first = corners.Count;
            foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(-1, -1), (-1, 1), (1, 1), (1, -1)])
                corners.Add(new()
                {
                    Position = (side + across * x + up * y) * half,
                    NormalX = (sbyte)(side.X * 127), NormalY = (sbyte)(side.Y * 127), NormalZ = (sbyte)(side.Z * 127),
                    Red = 220, Green = 220, Blue = 220,
                });
            foreach (var corner in (ReadOnlySpan<int>)[0, 1, 2, 0, 2, 3]) indices.Add((ushort)(first + corner));
        }
        return new(name, null, [new([.. corners], [.. indices], 0)]);
    }
}
