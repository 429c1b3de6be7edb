using System.Numerics;

namespace Workshop;

/// <summary>
/// One surface a little way around all the clay. Gaps close under it, so a pile of stones is a pillar, and nothing is too thin
/// for its cells, so a roof keeps its posts.
/// </summary>
sealed class Coat : Form
{
    const int SpotsToACell = 3, Margin = 4;

    readonly Clay clay;
    readonly Extent extent;
    readonly float cell;
    readonly int side;
    // For each cell, spots of the surface in it. The clay itself only guesses how far it is, and the guess is bad this far out.
    readonly List<(Vector3 Place, Vector3 Colour)>?[] spots;

    /// <param name="surface">Points of the clay, close together, each with its colour times its weight, and that weight.</param>
    public Coat(Clay clay, float cell, IEnumerable<(Vector3 Place, Vector4 Colour)> surface)
    {
        (this.clay, extent, this.cell) = (clay, clay.Extent, cell);
        side = (int)(extent.Size.Length() / cell) + 2 * Margin + 1;
        spots = new List<(Vector3, Vector3)>?[side * side * side];
        var sums = new Dictionary<Vector3, (Vector3 Place, Vector4 Colour)>();
        foreach (var (place, colour) in surface)
        {
            var key = Vector3.Truncate((place - extent.Min) * (SpotsToACell / cell));
            sums[key] = (place, sums.GetValueOrDefault(key).Colour + colour);
        }
        foreach (var (place, colour) in sums.Values) (spots[CellOf(place)] ??= []).Add((place, colour.AsVector3() / colour.W));
    }

    /// <summary>How far it stands off: a little more than any line can be from all corners of a cell.</summary>
    public float Gap => 0.74f * cell;
    public override Vector3 Reach => extent.Size / 2 + new Vector3(Gap);
    public override Vector3 Thickness => new(cell);
    Vector3 Middle => extent.Min + extent.Size / 2;

    public Lump AsLump() => Lump.Of(new(cell, [new(this, 0, Middle, default)])).Single();

    public override (float Distance, Vector3 Direction) Measure(Vector3 p)
    {
        var point = p + Middle;
        var guess = clay.Distance(point);
        return ((guess < 0 ? 0 : guess > cell ? guess : Vector3.Distance(Below(point).Place, point)) - Gap, Vector3.UnitY);
    }

    /// <summary>The nearest spot of the clay, or one a cell away if there is none so near.</summary>
    public (Vector3 Place, Vector3 Colour) Below(Vector3 point)
    {
        var (nearest, least) = ((point - Vector3.UnitY * cell, Vector3.Zero), float.MaxValue);
        var middle = CellOf(point);
        for (var i = 0; i < 27; i++)
        {
            if (spots[middle + i % 3 - 1 + (i / 3 % 3 - 1 + (i / 9 - 1) * side) * side] is not { } some) continue;
            foreach (var spot in some)
                if (Vector3.DistanceSquared(spot.Place, point) is var away && away < least) (nearest, least) = (spot, away);
        }
        return nearest;
    }

    int CellOf(Vector3 point)
    {
        var at = Vector3.Clamp((point - extent.Min) / cell + new Vector3(Margin), Vector3.One, new(side - 2));
        return (int)at.X + ((int)at.Y + (int)at.Z * side) * side;
    }
}
