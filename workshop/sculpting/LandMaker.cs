using System.Numerics;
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

    readonly Land land;
    readonly int column, row, side;
    readonly Vector3[] points;
    readonly Colour[] colours;

    /// <summary>All tiles of a ground.</summary>
    public static IEnumerable<LandMaker> Of(Land land)
    {
        var tiles = (int)MathF.Round(land.Size / land.Tile);
        return from row in Enumerable.Range(0, tiles) from column in Enumerable.Range(0, tiles) select new LandMaker(land, column, row);
    }

    LandMaker(Land land, int column, int row)
    {
        (this.land, this.column, this.row) = (land, column, row);
        side = (int)MathF.Round(land.Tile / land.Step) + 1;
        if (side > 250) throw new InvalidDataException($"\"{land.Name}\" has tiles of {side} x {side} points; more than 250 x 250 are too many.");
        points = new Vector3[side * side];
        for (var i = 0; i < points.Length; i++)
        {
            var (x, z) = (column * land.Tile + i % side * land.Step - land.Size / 2, row * land.Tile + i / side * land.Step - land.Size / 2);
            points[i] = new(x, land.Height(x, z), z);
        }
        colours = Array.ConvertAll(points, p => land.Colour(p.X, p.Z));
    }

    public string Name => $"{land.Name}/{column},{row}";
    public string Recipe => Workshop.Recipe.Of(errors, land.Step, points, colours);

    public Model Make()
    {
        var corners = new List<int>();
        for (var i = 0; i < points.Length - side; i++)
        {
            if (i % side == side - 1) continue;
            var (a, b, c, d) = (i, i + side, i + side + 1, i + 1);
            // Split along the diagonal that lies closer to the ground.
            if (MathF.Abs(points[a].Y - points[c].Y) <= MathF.Abs(points[b].Y - points[d].Y)) corners.AddRange([a, b, c, a, c, d]);
            else corners.AddRange([b, c, d, b, d, a]);
        }
        var measures = points.Zip(colours, (p, c) => (P: p, C: (Vector4)c * land.Step * 0.5f)).SelectMany(v => (float[])[v.P.X, v.P.Y, v.P.Z, v.C.X, v.C.Y, v.C.Z, 0, 0, 0]);
        var simplifier = new Simplifier([.. measures], [.. corners], [.. points.Select(_ => 1f)]);
        return new(Name, null, Array.ConvertAll(errors, error =>
        {
            simplifier.Reduce(2, error * land.Step);
            return Dress(simplifier);
        }));
    }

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
        var depth = new Vector3(0, (2.5f + 12 * mesh.Error) * land.Step, 0);
        foreach (var (from, to) in edges)
        {
            if (edges.Contains((to, from))) continue;
            var below = (ushort)vertices.Count;
            vertices.Add(vertices[from] with { Position = vertices[from].Position - depth });
            vertices.Add(vertices[to] with { Position = vertices[to].Position - depth });
            indices.AddRange([from, below, (ushort)(below + 1), from, (ushort)(below + 1), to]);
        }
        return new([.. vertices], [.. indices], mesh.Error);
    }

    // Simplifying moves a border by a hair, and a ray would slip between two tiles.
    Vector3 OnBorder(Vector3 at) => new(Snap(at.X, points[0].X, points[^1].X), at.Y, Snap(at.Z, points[0].Z, points[^1].Z));

    static float Snap(float value, float low, float high) => value < low + 0.05f ? low : value > high - 0.05f ? high : value;

    Vertex VertexAt(Vector3 at)
    {
        var step = land.Step / 2;
        var slope = new Vector3(land.Height(at.X - step, at.Z) - land.Height(at.X + step, at.Z), 2 * step, land.Height(at.X, at.Z - step) - land.Height(at.X, at.Z + step));
        var colour = land.Colour(at.X, at.Z);
        return Vertices.Make(at, Vector3.Normalize(slope), new(new(colour.R, colour.G, colour.B), 0, 0), new());
    }
}
