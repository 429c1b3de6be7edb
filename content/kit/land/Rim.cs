using System.Numerics;
using Engine;

namespace Content;

/// <summary>The line at which a land ends for those who walk, traced from its terrain in short pieces.</summary>
public sealed class Rim
{
    const float Step = 1.5f, LowestWall = 1.4f;
    const int StepsInABlock = 6;

    readonly Terrain terrain;
    readonly List<(Vector2 From, Vector2 To)> pieces = [];

    public Rim(Terrain terrain, Area area)
    {
        this.terrain = terrain;
        const float block = Step * StepsInABlock;
        for (var z = area.Y; z < area.Top; z += block)
            for (var x = area.X; x < area.Right; x += block)
                if (MathF.Abs(terrain.FromRim(x + block / 2, z + block / 2)) < block) Trace(new(x, z));
    }

    /// <summary>The middle of each piece that has rock, looking inwards.</summary>
    public IEnumerable<Spot> Spots =>
        from piece in pieces
        let middle = (piece.From + piece.To) / 2
        where !terrain.IsShore(middle.X, middle.Y)
        select Spot.Facing(middle, Inwards(middle)).On(terrain);

    /// <summary>What stops the hero and the camera there: as high as the cliffs, and open where a way leaves over a bridge.</summary>
    /// <param name="onShores">Only where there is no rock, or only where there is.</param>
    public Triangles Wall(bool? onShores = null)
    {
        var points = new List<Vector3>();
        foreach (var piece in pieces.SelectMany(FinerNearWays))
        {
            var middle = (piece.From + piece.To) / 2;
            if (terrain.FromWays(middle.X, middle.Y) < -0.2f || terrain.IsShore(middle.X, middle.Y) == !onShores) continue;
            var (inwards, along) = (Inwards(middle), piece.To - piece.From);
            var (left, right) = along.Y * inwards.X - along.X * inwards.Y > 0 ? (piece.To, piece.From) : piece;
            // Neighbours overlap by a hair, or a ray would slip between them.
            var hair = Vector2.Normalize(right - left) * 0.02f;
            (left, right) = (left - hair, right + hair);
            var foot = Ground(middle);
            // Where the ground falls towards it, he comes from higher up.
            var top = MathF.Max(MathF.Max(foot, Ground(middle + inwards * 1.5f)) + LowestWall, Ground(middle - inwards * 4));
            Vector3 a = new(left.X, foot - 2, left.Y), b = new(right.X, foot - 2, right.Y), c = b with { Y = top }, d = a with { Y = top };
            points.AddRange([a, b, c, a, c, d]);
        }
        return new([.. points], [.. Enumerable.Range(0, points.Count)]);
    }

    IEnumerable<(Vector2 From, Vector2 To)> FinerNearWays((Vector2 From, Vector2 To) piece)
    {
        var parts = terrain.FromWays(piece.From.X, piece.From.Y) < Step ? 8f : 1;
        for (var i = 0; i < parts; i++)
            yield return (Vector2.Lerp(piece.From, piece.To, i / parts), Vector2.Lerp(piece.From, piece.To, (i + 1) / parts));
    }

    float Ground(Vector2 at) => terrain.Ground(at.X, at.Y);

    Vector2 Inwards(Vector2 at) => Vector2.Normalize(new(
        terrain.FromRim(at.X + 1, at.Y) - terrain.FromRim(at.X - 1, at.Y) + 1e-4f,
        terrain.FromRim(at.X, at.Y + 1) - terrain.FromRim(at.X, at.Y - 1)));

    void Trace(Vector2 corner)
    {
        var grid = new Vector3[StepsInABlock + 1, StepsInABlock + 1];
        for (var i = 0; i <= StepsInABlock; i++)
            for (var j = 0; j <= StepsInABlock; j++)
            {
                var at = corner + new Vector2(i, j) * Step;
                grid[i, j] = new(at, terrain.FromRim(at.X, at.Y));
            }
        for (var i = 0; i < StepsInABlock; i++)
            for (var j = 0; j < StepsInABlock; j++) Cross([grid[i, j], grid[i + 1, j], grid[i + 1, j + 1], grid[i, j + 1]]);
    }

    /// <summary>Joins the points at which the rim crosses the sides of a square. The third number of a corner is its way to the rim.</summary>
    void Cross(ReadOnlySpan<Vector3> square)
    {
        Vector2? begun = null;
        for (var side = 0; side < 4; side++)
        {
            var (from, to) = (square[side], square[(side + 1) % 4]);
            if (from.Z > 0 == to.Z > 0) continue;
            var point = Vector3.Lerp(from, to, from.Z / (from.Z - to.Z)).AsVector2();
            if (begun is { } first && Vector2.Distance(first, point) > 0.01f) pieces.Add((first, point));
            begun = begun == null ? point : null;
        }
    }
}
