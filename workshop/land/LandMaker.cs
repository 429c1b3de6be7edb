using System.Numerics;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using Engine;

namespace Workshop;

/// <summary>
/// Makes the model of one tile of a ground. Each tile is simplified on its own; where neighbours differ a little, a skirt
/// below their borders closes the gap.
/// </summary>
sealed class LandMaker
{
    // How wrong each level may be, for samples a metre apart.
    static readonly float[] errors = [0.025f, 0.07f, 0.2f, 0.45f, 0.9f];
    const int Coarser = 3;

    readonly Land land;
    readonly int column, row, side;
    readonly float step;
    readonly Vector3[] points;
    readonly Colour[] colours;
    readonly float[] importance;
    readonly int[] cells;

    /// <summary>All tiles of a ground.</summary>
    public static IEnumerable<LandMaker> Of(Land land)
    {
        var tiles = (int)MathF.Round(land.Size / land.Tile);
        return Enumerable.Range(0, tiles * tiles).AsParallel().AsOrdered()
            .Select(i => new LandMaker(land, i % tiles, i / tiles)).Where(tile => tile.cells.Length > 0);
    }

    LandMaker(Land land, int column, int row)
    {
        (this.land, this.column, this.row) = (land, column, row);
        var corner = land.Middle + new Vector2(column, row) * land.Tile - new Vector2(land.Size / 2);
        var fine = (int)MathF.Round(land.Tile / land.Step);
        var few = Math.Max(1, fine / Coarser);
        side = 1 + (Grid(corner, few + 1).Any(p => land.Importance(p.X, p.Y) > 0.25f) ? fine : few);
        if (side > 250) throw new InvalidDataException($"\"{land.Name}\" has tiles of {side} x {side} points; more than 250 x 250 are too many.");
        step = land.Tile / (side - 1);

        var grid = Grid(corner, side);
        cells = [.. Enumerable.Range(0, grid.Length - side).Where(i => i % side < side - 1 && land.Reaches(grid[i].X + step / 2,
            grid[i].Y + step / 2))];
        if (cells.Length == 0) grid = [];
        points = Array.ConvertAll(grid, p => new Vector3(p.X, land.Height(p.X, p.Y), p.Y));
        colours = [.. grid.Select((p, i) => ColourAt(p, new Vector2(Slope(i, 1, i % side), Slope(i, side, i / side)).Length()))];
        // Each tile is made for itself. Where two meet, both keep so close to the land that one sees no seam.
        importance = [.. grid.Select((p, i) => i % side % (side - 1) == 0 || i / side % (side - 1) == 0 ? 1 : land.Importance(p.X, p.Y))];
    }

    public string Name => $"{land.Name}/{column},{row}";

    // To the centimetre: a far hill that moves the ground here by a hair does not make it new.
    public string Recipe => Workshop.Recipe.Of(errors, land.Step, land.IsCeiling, Digest<int>(cells), Digest<int>(
    [
        .. points.SelectMany((p, i) => (float[])[p.X, p.Y, p.Z, colours[i].R, colours[i].G, colours[i].B,
            importance[i]]).Concat(land.Hem is { } hem ? [hem] : []).Select(v => (int)(v * 100)),
    ]));

    internal static string Digest<T>(ReadOnlySpan<T> values) where T : struct =>
        Convert.ToHexString(SHA256.HashData(MemoryMarshal.AsBytes(values)));

    public Model Make()
    {
        var corners = new List<int>();
        foreach (var i in cells)
        {
            var (a, b, c, d) = (i, i + side, i + side + 1, i + 1);
            // Split along the diagonal that lies closer to the ground.
            if (MathF.Abs(points[a].Y - points[c].Y) <= MathF.Abs(points[b].Y - points[d].Y)) corners.AddRange([a, b, c, a, c, d]);
            else corners.AddRange([b, c, d, b, d, a]);
        }
        var measures = points.Zip(colours, (p, c) => (P: p, C: (Vector4)c * step * 0.5f))
            .SelectMany(v => (float[])[v.P.X, v.P.Y, v.P.Z, v.C.X, v.C.Y, v.C.Z, 0, 0, 0, 0]);
        var simplifier = new Simplifier([.. measures], [.. corners], importance);
        // Nobody comes near enough to a tile of few samples for its finest levels.
        return new(Name, null, Array.ConvertAll(step > 2 * land.Step ? errors[2..] : errors, error =>
        {
            simplifier.Reduce(2, error * land.Step);
            return Dress(simplifier);
        }));
    }

    /// <summary>To the next point in a row or a column, or from the one before if it is the last.</summary>
    float Slope(int point, int next, int along) => (points[point].Y - points[along < side - 1 ? point + next : point - next].Y) / step;

    Colour ColourAt(Vector2 at, float slope) =>
        land.Steep is { } steep ? Colour.Mix(land.Colour(at.X, at.Y), steep, (slope - land.Slips) * 2.4f) : land.Colour(at.X, at.Y);

    Vector2[] Grid(Vector2 corner, int count) =>
        [.. Enumerable.Range(0, count * count).Select(i => corner + new Vector2(i % count, i / count) * land.Tile / (count - 1))];

    ModelLevel Dress(Simplifier mesh)
    {
        var numbers = new Dictionary<int, ushort>();
        var vertices = new List<Vertex>();
        var indices = new List<ushort>();
        foreach (var corner in mesh.Corners)
        {
            if (numbers.TryAdd(corner, (ushort)vertices.Count)) vertices.Add(VertexAt(OnBorder(mesh.At(corner))));
            indices.Add(numbers[corner]);
        }

        var edges = indices.Select((from, i) => (From: from, To: indices[i % 3 == 2 ? i - 2 : i + 1])).ToHashSet();
        // An error is a mean: across a cliff the gap is many times as deep.
        var depth = new Vector3(0, land.IsCeiling ? -1 : land.Hem ?? 2.5f + 12 * mesh.Error, 0);
        foreach (var (from, to) in edges)
        {
            if (edges.Contains((to, from)) || depth.Y == 0) continue;
            var below = (ushort)vertices.Count;
            vertices.Add(vertices[from] with { Position = vertices[from].Position - depth });
            vertices.Add(vertices[to] with { Position = vertices[to].Position - depth });
            indices.AddRange([from, below, (ushort)(below + 1), from, (ushort)(below + 1), to]);
        }
        if (land.IsCeiling) indices.Reverse();
        return new([.. vertices], [.. indices], mesh.Error);
    }

    // Simplifying moves a border by a hair, and a ray would slip between two tiles.
    Vector3 OnBorder(Vector3 at) => new(Snap(at.X, points[0].X, points[^1].X), at.Y, Snap(at.Z, points[0].Z, points[^1].Z));

    static float Snap(float value, float low, float high) => value < low + 0.05f ? low : value > high - 0.05f ? high : value;

    Vertex VertexAt(Vector3 at)
    {
        var half = step / 2;
        var slope = new Vector3(land.Height(at.X - half, at.Z) - land.Height(at.X + half, at.Z), step,
            land.Height(at.X, at.Z - half) - land.Height(at.X, at.Z + half));
        var colour = ColourAt(new(at.X, at.Z), new Vector2(slope.X, slope.Z).Length() / step);
        return Vertices.Make(at, Vector3.Normalize(land.IsCeiling ? -slope : slope), new(new(colour.R, colour.G, colour.B), 0, 0), new());
    }
}
