using System.Numerics;

namespace Workshop;

/// <summary>
/// Turns clay into a mesh by surface nets: space is cut into cells, each cell that the surface crosses gets one point, and
/// neighbouring points are joined.
/// </summary>
sealed class Mesher
{
    const int Block = 8;

    readonly Field field;
    readonly float cell;
    readonly Vector3 origin;
    readonly int width, height, depth;
    readonly float[] distances;
    readonly int[] points;
    readonly Mesh mesh = new();

    public static Mesh Make(Field field, float cell) => new Mesher(field, cell).Run();

    Mesher(Field field, float cell)
    {
        (this.field, this.cell) = (field, cell);
        var (min, max) = field.Bounds();
        origin = min - new Vector3(1.5f * cell);
        var size = (max - min) / cell;
        (width, height, depth) = ((int)size.X + 5, (int)size.Y + 5, (int)size.Z + 5);
        if ((long)width * height * depth > 200_000_000)
            throw new InvalidDataException($"is {size.X * cell:F1} x {size.Y * cell:F1} x {size.Z * cell:F1} m, too large for cells of {cell} m");
        distances = new float[width * height * depth];
        points = new int[distances.Length];
    }

    Mesh Run()
    {
        Measure();
        for (var z = 0; z < depth - 1; z++)
            for (var y = 0; y < height - 1; y++)
                for (var x = 0; x < width - 1; x++)
                    PlacePoint(x, y, z);
        for (var z = 1; z < depth - 1; z++)
            for (var y = 1; y < height - 1; y++)
                for (var x = 1; x < width - 1; x++)
                    JoinPoints(x, y, z);
        return mesh;
    }

    // Block by block, with only the shapes that reach there: most blocks are empty.
    void Measure()
    {
        var (across, up, along) = ((width + Block - 1) / Block, (height + Block - 1) / Block, (depth + Block - 1) / Block);
        Parallel.For(0, across * up * along, block =>
        {
            var (x0, y0, z0) = (block % across * Block, block / across % up * Block, block / across / up * Block);
            var near = field.Near(At(x0, y0, z0) + new Vector3(Block * cell / 2), Block * cell * 0.9f);
            for (var z = z0; z < Math.Min(z0 + Block, depth); z++)
                for (var y = y0; y < Math.Min(y0 + Block, height); y++)
                    for (var x = x0; x < Math.Min(x0 + Block, width); x++)
                        distances[Index(x, y, z)] = near.Distance(At(x, y, z));
        });
    }

    void PlacePoint(int x, int y, int z)
    {
        var sum = Vector3.Zero;
        var crossings = 0;
        for (var edge = 0; edge < 12; edge++)
        {
            var (u, v) = (edge & 1, edge >> 1 & 1);
            var (from, way) = (edge / 4) switch
            {
                0 => (new Vector3(0, u, v), Vector3.UnitX),
                1 => (new Vector3(u, 0, v), Vector3.UnitY),
                _ => (new Vector3(u, v, 0), Vector3.UnitZ),
            };
            var at = Index(x + (int)from.X, y + (int)from.Y, z + (int)from.Z);
            var (a, b) = (distances[at], distances[at + Index((int)way.X, (int)way.Y, (int)way.Z)]);
            if (a < 0 == b < 0) continue;
            sum += from + way * (a / (a - b));
            crossings++;
        }
        if (crossings == 0) return;
        points[Index(x, y, z)] = mesh.Points.Count;
        mesh.Points.Add(At(x, y, z) + sum / crossings * cell);
    }

    void JoinPoints(int x, int y, int z)
    {
        var at = Index(x, y, z);
        var (right, up, forward) = (1, width, width * height);
        var inside = distances[at] < 0;
        if (inside != distances[at + right] < 0) Quad(at - up - forward, at - forward, at, at - up, !inside);
        if (inside != distances[at + up] < 0) Quad(at - right - forward, at - right, at, at - forward, !inside);
        if (inside != distances[at + forward] < 0) Quad(at - right - up, at - up, at, at - right, !inside);
    }

    void Quad(int a, int b, int c, int d, bool flipped)
    {
        if (flipped) (b, d) = (d, b);
        var (p, q, r, s) = (points[a], points[b], points[c], points[d]);
        var all = mesh.Points;
        if (Vector3.DistanceSquared(all[p], all[r]) <= Vector3.DistanceSquared(all[q], all[s])) mesh.Corners.AddRange([p, q, r, p, r, s]);
        else mesh.Corners.AddRange([q, r, s, q, s, p]);
    }

    int Index(int x, int y, int z) => (z * height + y) * width + x;
    Vector3 At(int x, int y, int z) => origin + new Vector3(x, y, z) * cell;
}
