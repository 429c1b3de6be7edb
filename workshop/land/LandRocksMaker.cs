/*
 * Turns heaps of rounded lumps into one model per tile, with up to five levels of detail. Of
 * groups the heaps into makers, and Make builds each level by calling Mesh for the lumps which
 * that level shows. Mesh lays a grid of angles over a lump, has Surface turn them into points, and
 * leaves out triangles that lie under the ground or, as Depth measures it, inside a neighbour.
 * Lumps are passed about as indices into lumps, which turns shares.
 */
using System.Numerics;
using Engine;
using static Workshop.LandRocks;

namespace Workshop;

/// <summary>Makes the model of one tile of a land's rock. Each lump is meshed in rings, the fewer the coarser the level is.</summary>
sealed class LandRocksMaker(LandRocks rocks, (int Column, int Row) tile, LandRocks.Lump[] lumps)
{
    /// <summary>
    /// Dents put a surface at a Depth of about 0.85 to 1.15, so 0.8 is reached only beneath the
    /// deepest of them.
    /// </summary>
    const float Tile = 24, Buried = 0.8f;

    // Rings are angles from the foot of a lump to its top.
    static readonly (float Error, int Sides, float[] Rings, Reach From, Reach To)[] levels =
    [
        (0, 12, [-62, -30, 0, 28, 50, 68, 90], Reach.Close, Reach.Always),
        (0.04f, 9, [-55, -18, 24, 58, 90], Reach.Close, Reach.Always),
        (0.12f, 7, [-48, 10, 52, 90], Reach.Near, Reach.Always),
        (0.34f, 6, [-48, 42, 90], Reach.Always, Reach.Far),
        (0.9f, 4, [-48, 45, 90], Reach.Far, Reach.Far),
    ];

    readonly Quaternion[] turns = Array.ConvertAll(lumps, lump => Angles.Rotation(lump.Turn));

    /// <summary>
    /// A heap goes whole to the tile of its first lump, even where others reach across the border.
    /// Floor keeps tiles even around zero: an x of -5 gives column -1, where a plain cast would
    /// give 0.
    /// </summary>
    public static IEnumerable<LandRocksMaker> Of(LandRocks rocks) =>
        from heap in rocks.Heaps
        group heap by ((int)MathF.Floor(heap[0].Middle.X / Tile), (int)MathF.Floor(heap[0].Middle.Z / Tile)) into tile
        orderby tile.Key
        select new LandRocksMaker(rocks, tile.Key, [.. tile.SelectMany(heap => heap)]);

    public string Name => $"{rocks.Name}/{tile.Column},{tile.Row}";

    /// <summary>
    /// Cut to steps of 0.02, and of 0.004 for colours, so smaller changes mostly leave the recipe
    /// as it is.
    /// </summary>
    public string Recipe => LandMaker.Digest<int>([.. lumps.SelectMany(Numbers).Select(number => (int)(number * 50))]);

    static float[] Numbers(LandRocks.Lump l) =>
    [
        l.Middle.X, l.Middle.Y, l.Middle.Z, l.Half.X, l.Half.Y, l.Half.Z, l.Turn.X, l.Turn.Y, l.Turn.Z,
        l.Colour.R * 5, l.Colour.G * 5, l.Colour.B * 5, l.Top.R * 5, l.Top.G * 5, l.Top.B * 5, l.Squareness, l.Taper, (int)l.Reach,
    ];

    public Model Make()
    {
        var made = new List<ModelLevel>();
        foreach (var (error, sides, rings, from, to) in levels)
        {
            // Relies on the order in which Reach is declared: Close to Always takes in Near, but
            // not Far.
            int[] shown = [.. Enumerable.Range(0, lumps.Length).Where(i => lumps[i].Reach >= from && lumps[i].Reach <= to)];
            var (vertices, indices) = (new List<Vertex>(), new List<ushort>());
            foreach (var lump in shown)
            {
                // Small lumps get half the sides but never fewer than 4: 12 become 6, and 7 become
                // 4.
                var isSmall = MathF.Max(lumps[lump].Half.X, lumps[lump].Half.Z) < 0.7f;
                Mesh(lump, shown, isSmall ? Math.Max(4, sides / 2) : sides, isSmall ? [-85, -20, 35, 90] : rings, vertices, indices);
            }
            if (indices.Count > 0) made.Add(new([.. vertices], Sorted(vertices, indices), error));
        }
        return new(Name, null, [.. made]);
    }

    /// <summary>Triangles that hide others first, so that few pixels are filled twice.</summary>
    ushort[] Sorted(List<Vertex> vertices, List<ushort> indices)
    {
        // Worked out once per vertex, as triangles share them. The sort is stable, so where Before
        // is 0 throughout, the order stays as meshed.
        var before = vertices.ConvertAll(vertex => rocks.Before(vertex.Position.X, vertex.Position.Z));
        return [.. indices.Chunk(3).OrderByDescending(corners => corners.Sum(corner => before[corner])).SelectMany(static corners => corners)];
    }

    void Mesh(int lump, int[] shown, int sides, float[] rings, List<Vertex> vertices, List<ushort> indices)
    {
        // Only lumps shown in this level count; one that is not drawn must not cut holes into
        // others.
        int[] neighbours = [.. shown.Where(other => other != lump && Touch(lumps[lump], lumps[other]))];
        (float Round, float Up)[] angles = [.. from ring in rings from side in Enumerable.Range(0,
            sides) select ((side + 0.5f) * 360 / sides, ring)];
        var points = Array.ConvertAll(angles, angle => Surface(lump, angle.Round, angle.Up));
        // Coarse ground lies a little off.
        var isSunk = Array.ConvertAll(points, point => point.Y < rocks.Ground(point.X, point.Z) - 0.4f);
        var numbers = new Dictionary<int, ushort>();
        // Points lie ring after ring, sides to a ring. The last ring only closes the one before
        // it, and nothing closes the foot.
        for (var a = 0; a < points.Length - sides; a++)
        {
            // The next point on the same ring, wrapping at its end: with 4 sides, 7 is followed by
            // 4, not 8.
            var b = a - a % sides + (a + 1) % sides;
            // At 90 degrees all points of the ring fall together, so one triangle per side is
            // enough; a second would have no area.
            var isTop = a >= points.Length - 2 * sides;
            Add(a, b, isTop ? points.Length - 1 : b + sides);
            if (!isTop) Add(a, b + sides, a + sides);
        }

        void Add(params int[] corners)
        {
            // One and the same neighbour must hold all three corners. A triangle between two
            // neighbours may still show in the middle, so it stays.
            if (corners.All(c => isSunk[c]) || neighbours.Any(other => corners.All(c => Depth(other, points[c]) < Buried))) return;
            foreach (var corner in corners)
            {
                // Only corners of triangles that are kept become vertices, and triangles of the
                // same lump share them.
                if (numbers.TryAdd(corner, (ushort)vertices.Count))
                    vertices.Add(VertexAt(lump, neighbours, angles[corner].Round, angles[corner].Up));
                indices.Add(numbers[corner]);
            }
        }
    }

    Vertex VertexAt(int lump, int[] neighbours, float round, float up)
    {
        var at = Surface(lump, round, up);
        var (along, above) = (Surface(lump, round + 9, up) - Surface(lump, round - 9, up),
            Surface(lump, round, up + 7) - Surface(lump, round, up - 7));
        // At the very top a turn leads nowhere, along is zero, and normalizing the product would
        // give NaN.
        var normal = up > 80 ? Vector3.UnitY : Vector3.Normalize(Vector3.Cross(along, above));
        // The share of Top is 0 at a normal.Y of 0.62 and reaches 1 at 0.82.
        var colour = Colour.Mix(lumps[lump].Colour, lumps[lump].Top, (normal.Y - 0.62f) * 5);

        // Darker below, and in the clefts between lumps; what is bright lights its own clefts.
        var nearest = neighbours.Select(other => Depth(other, at + normal * 0.45f)).DefaultIfEmpty(2).Min();
        // Clefts begin to darken at a depth of 1.12 and are darkest from about 0.79 inwards; the 2
        // that stands for no neighbour gives none.
        var shade = 0.32f * Math.Clamp((1.12f - nearest) * 3, 0, 1) + 0.22f * Math.Clamp(0.25f - normal.Y, 0, 1);
        return Vertices.Make(at, normal, new(colour.Rgb * (1 - shade * (1.25f - colour.G)), 0, 0), new());
    }

    Vector3 Surface(int number, float round, float up)
    {
        var lump = lumps[number];
        var ((sin, cos), (rise, reach)) = (float.SinCosPi(round / 180), float.SinCosPi(up / 180));
        var way = new Vector3(sin * reach, rise, cos * reach);
        // Puts the direction on a surface where Length is 1, which Depth relies on.
        way /= Length(way, lump.Squareness);
        // Dents of its own, by where it lies.
        var dent = way * 2.3f + lump.Middle * 3.7f;
        way *= 1 + 0.075f * (MathF.Sin(dent.X + dent.Y) + MathF.Sin(dent.Z * 1.3f - dent.X * 0.6f) * MathF.Cos(dent.Y));
        // With a taper of 0.5 the width is 1.5 at the top and 0.5 at the foot.
        var width = 1 + lump.Taper * way.Y;
        return lump.Middle + Vector3.Transform(way * new Vector3(width, 1, width) * lump.Half, turns[number]);
    }

    /// <summary>0 in the middle of a lump, about 1 on its surface.</summary>
    float Depth(int number, Vector3 point)
    {
        var lump = lumps[number];
        // Undoes Surface in reverse: first the place, then the turn, then the size.
        var own = Vector3.Transform(point - lump.Middle, Quaternion.Conjugate(turns[number])) / lump.Half;
        // The floor of 0.05 prevents a division by zero at the foot of a lump with a taper of 1.
        var width = MathF.Max(0.05f, 1 + lump.Taper * Math.Clamp(own.Y, -1, 1));
        return Length(own / new Vector3(width, 1, width), lump.Squareness);
    }

    static float Length(Vector3 way, float power)
    {
        way = Vector3.Abs(way);
        return MathF.Pow(MathF.Pow(way.X, power) + MathF.Pow(way.Y, power) + MathF.Pow(way.Z, power), 1 / power);
    }

    /// <summary>
    /// A cheap first choice by balls around the boxes; Depth decides afterwards what is really
    /// buried.
    /// </summary>
    static bool Touch(LandRocks.Lump one, LandRocks.Lump other) =>
        Vector3.Distance(one.Middle, other.Middle) < one.Half.Length() + other.Half.Length();
}
