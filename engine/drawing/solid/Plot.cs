using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// A small square of a ground's tile. Its triangles follow each other in the tile's mesh, so that it can be drawn on its own:
/// only where it is seen, the nearest first, and only with the shadows that fall on it.
/// </summary>
readonly record struct Plot(int First, int Count, Vector3 Centre, Vector3 Half)
{
    const float Side = 12;
    // Fewer triangles are sent faster than they are sorted out.
    const int Least = 64;

    /// <summary>Those of a mesh, and its indices in their order. None for what is small or simple.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static (Plot[] Plots, ushort[] Indices) Of(ModelLevel level)
    {
        var (indices, vertices) = (level.Indices, level.Vertices);
        if (indices.Length < 3 * Least) return ([], indices);
        var (min, max) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (ref readonly var vertex in vertices.AsSpan())
            (min, max) = (Vector3.MinNative(min, vertex.Position), Vector3.MaxNative(max, vertex.Position));
        var (columns, rows) = ((int)((max.X - min.X) / Side) + 1, (int)((max.Z - min.Z) / Side) + 1);
        if (columns * rows < 4) return ([], indices);

        var ends = new int[columns * rows + 1];
        for (var i = 0; i < indices.Length; i += 3) ends[SquareOf(i) + 1] += 3;
        for (var square = 1; square < ends.Length; square++) ends[square] += ends[square - 1];
        var (starts, sorted) = (ends[..^1], new ushort[indices.Length]);
        for (var i = 0; i < indices.Length; i += 3) indices.AsSpan(i, 3).CopyTo(sorted.AsSpan((ends[SquareOf(i)] += 3) - 3));

        var plots = new List<Plot>();
        for (var square = 0; square < starts.Length; square++)
        {
            if (ends[square] == starts[square]) continue;
            var (least, most) = (max, min);
            foreach (var corner in sorted.AsSpan(starts[square]..ends[square]))
                (least, most) = (Vector3.MinNative(least, vertices[corner].Position), Vector3.MaxNative(most, vertices[corner].Position));
            plots.Add(new(starts[square], ends[square] - starts[square], (least + most) / 2, (most - least) / 2));
        }
        return ([.. plots], sorted);

        int SquareOf(int i)
        {
            var middle = (vertices[indices[i]].Position + vertices[indices[i + 1]].Position + vertices[indices[i + 2]].Position) / 3 - min;
            return (int)(middle.Z / Side) * columns + (int)(middle.X / Side);
        }
    }
}
