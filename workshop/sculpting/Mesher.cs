using System.Numerics;

namespace Workshop;

/// <summary>Points and the triangles between them, clockwise seen from outside.</summary>
sealed record Mesh(Vector3[] Points, int[] Corners);

/// <summary>
/// Turns a lump of clay into a mesh: space is cut into cells, each cell that the surface crosses gets one point, and
/// neighbouring points are joined.
/// </summary>
sealed class Mesher
{
    const int Side = 4;

    readonly Lump lump;
    readonly float cell;
    readonly Vector3 origin;
    readonly int width, height, depth;
    readonly float[] distances;
    readonly int[] firsts;

    public static Mesh Make(Lump lump) => new Mesher(lump).Run();

    Mesher(Lump lump)
    {
        (this.lump, cell) = (lump, lump.Cell);
        // An odd beginning, so that flat sides don't lie exactly between two layers of cells.
        origin = lump.Extent.Min - new Vector3(1.37f, 1.41f, 1.43f) * cell;
        var size = lump.Extent.Size / cell;
        (width, height, depth) = ((int)size.X + 5, (int)size.Y + 5, (int)size.Z + 5);
        if ((long)width * height * depth > 50_000_000)
            throw new InvalidDataException($"Something of {size * cell:F1} m is too large for cells of {cell:F3} m.");
        distances = new float[width * height * depth];
        firsts = new int[distances.Length];
    }

    Mesh Run()
    {
        var blocks = new List<Block>();
        Search(new(lump.Field, 0, 0, 0), (int)BitOperations.RoundUpToPowerOf2((uint)Math.Max(width, Math.Max(height, depth))), blocks);
        foreach (var block in blocks) Measure(block);
        var found = new List<Point>();
        foreach (var block in blocks) Place(block, found);

        Point[] placed = [.. found];
        for (var i = placed.Length - 1; i >= 0; i--) firsts[placed[i].Cell] = i;
        var corners = new List<int>(placed.Length * 6);
        for (var i = 0; i < placed.Length; i++)
            if (firsts[placed[i].Cell] == i) Join(placed[i].Cell, placed, corners);
        return new(Array.ConvertAll(placed, p => p.Place), [.. corners]);
    }

    /// <summary>Finds the blocks that the surface may cross, each with the shapes that reach there. Most space is empty.</summary>
    void Search(Block block, int side, List<Block> found)
    {
        var (_, x, y, z) = block;
        if (x >= width || y >= height || z >= depth) return;
        var (near, least, most) = block.Near.Near(At(x, y, z) + new Vector3(side * cell / 2), (side * 0.87f + 0.2f) * cell, within: cell);
        // A distance that was never measured is 0, and so outside.
        if (least > 0) return;
        if (most < 0) Fill(x, y, z, side);
        else if (side <= Side) found.Add(block with { Near = near });
        else
            for (var corner = 0; corner < 8; corner++)
                Search(new(near, x + (corner & 1) * side / 2, y + (corner >> 1 & 1) * side / 2, z + (corner >> 2) * side / 2), side / 2, found);
    }

    void Fill(int x0, int y0, int z0, int side)
    {
        for (var z = z0; z < Math.Min(z0 + side, depth); z++)
            for (var y = y0; y < Math.Min(y0 + side, height); y++) distances.AsSpan(Index(x0, y, z), Math.Min(side, width - x0)).Fill(-cell);
    }

    void Measure(Block block)
    {
        var (near, x0, y0, z0) = block;
        for (var z = z0; z < Math.Min(z0 + Side, depth); z++)
            for (var y = y0; y < Math.Min(y0 + Side, height); y++)
                for (var x = x0; x < Math.Min(x0 + Side, width); x++)
                    distances[Index(x, y, z)] = float.MinNative(near.Distance(At(x, y, z)), 2 * cell);
    }

    void Place(Block block, List<Point> placed)
    {
        var (near, x0, y0, z0) = block;
        for (var z = z0; z < Math.Min(z0 + Side, depth - 1); z++)
            for (var y = y0; y < Math.Min(y0 + Side, height - 1); y++)
                for (var x = x0; x < Math.Min(x0 + Side, width - 1); x++)
                {
                    var at = Index(x, y, z);
                    var inside = 0;
                    for (var corner = 0; corner < 8; corner++) if (distances[at + Offset(corner)] < 0) inside |= 1 << corner;
                    if (inside == 255) continue;
                    // Corners that don't touch belong to surfaces that only pass close to each other: a point for each.
                    while (inside != 0)
                    {
                        var cluster = Cluster(inside);
                        placed.Add(new(at, cluster, PointOf(cluster, near, at, At(x, y, z))));
                        inside &= ~cluster;
                    }
                }
    }

    /// <summary>The corners that hang together with the first one, as bits.</summary>
    static int Cluster(int corners)
    {
        var (cluster, before) = (corners & -corners, 0);
        while (cluster != before)
        {
            before = cluster;
            cluster |= corners & ((cluster & 0x55) << 1 | (cluster & 0xAA) >> 1 | (cluster & 0x33) << 2 | (cluster & 0xCC) >> 2 | (cluster & 0x0F) << 4 | (cluster & 0xF0) >> 4);
        }
        return cluster;
    }

    /// <summary>The point that lies best on all the planes in which the surface crosses the cell's edges: on an edge of the clay, if there is one.</summary>
    Vector3 PointOf(int cluster, Field near, int at, Vector3 start)
    {
        Span<Vector3> crossings = stackalloc Vector3[12], normals = stackalloc Vector3[12];
        var (count, point) = (0, Vector3.Zero);
        for (var corner = 0; corner < 8; corner++)
            for (var axis = 1; axis < 8 && (cluster >> corner & 1) != 0; axis *= 2)
            {
                var (a, b) = (distances[at + Offset(corner)], distances[at + Offset(corner ^ axis)]);
                if (b < 0) continue;
                var crossing = Crossing(near, start + Corner(corner) * cell, a, start + Corner(corner ^ axis) * cell, b);
                normals[count] = near.Normal(crossing, cell * 0.05f);
                crossings[count++] = crossing;
                point += crossing;
            }

        // Steps towards all the planes lead to where they meet. A few are enough for an edge, and too few to run away along a smooth side.
        point /= count;
        for (var round = 0; round < 10; round++)
        {
            var push = Vector3.Zero;
            for (var i = 0; i < count; i++) push += normals[i] * Vector3.Dot(crossings[i] - point, normals[i]);
            point += push / count * 1.5f;
        }
        // An edge may lie a little outside.
        return Vector3.Clamp(point, start - new Vector3(0.1f * cell), start + new Vector3(1.1f * cell));
    }

    /// <summary>Where the surface is between a point inside and one outside. Near an edge of the clay the first guess is a bad one.</summary>
    Vector3 Crossing(Field near, Vector3 inside, float a, Vector3 outside, float b)
    {
        for (var guess = 0; ; guess++)
        {
            var crossing = Vector3.Lerp(inside, outside, a / (a - b));
            var distance = near.Distance(crossing);
            if (guess == 8 || MathF.Abs(distance) < 0.002f * cell) return crossing;
            if (distance < 0) (inside, a) = (crossing, distance);
            else (outside, b) = (crossing, distance);
        }
    }

    // The edges that start at a cell's first corner, each with the four cells around it.
    void Join(int at, Point[] placed, List<int> corners)
    {
        Span<int> quad = stackalloc int[4];
        for (var axis = 0; axis < 3; axis++)
        {
            var (along, u, v) = (1 << axis, 1 << (axis + 1) % 3, 1 << (axis + 2) % 3);
            var isInside = distances[at] < 0;
            if (isInside == distances[at + Offset(along)] < 0) continue;
            var count = 0;
            foreach (var step in (ReadOnlySpan<int>)[u | v, v, 0, u])
            {
                var corner = isInside ? step : step | along;
                var point = firsts[at - Offset(step)];
                while ((placed[point].Cluster >> corner & 1) == 0) point++;
                quad[isInside ? count++ : 3 - count++] = point;
            }
            var (a, b, c, d) = (quad[0], quad[1], quad[2], quad[3]);
            if (Vector3.DistanceSquared(placed[a].Place, placed[c].Place) <= Vector3.DistanceSquared(placed[b].Place, placed[d].Place)) corners.AddRange([a, b, c, a, c, d]);
            else corners.AddRange([b, c, d, b, d, a]);
        }
    }

    // Corners are numbered by bits: 1 is right, 2 is up, 4 is forward.
    static Vector3 Corner(int corner) => new(corner & 1, corner >> 1 & 1, corner >> 2);
    int Offset(int corner) => Index(corner & 1, corner >> 1 & 1, corner >> 2);
    int Index(int x, int y, int z) => (z * height + y) * width + x;
    Vector3 At(int x, int y, int z) => origin + new Vector3(x, y, z) * cell;

    readonly record struct Block(Field Near, int X, int Y, int Z);
    readonly record struct Point(int Cell, int Cluster, Vector3 Place);
}
