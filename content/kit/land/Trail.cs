/*
 * Turns a few given points into a smooth line of short straight pieces and measures from it. The
 * constructor computes the pieces, their bounding box and one circle per stretch between given
 * points; later calls only read these. Away uses box and circles to skip distant pieces, while
 * Every and Level walk the whole line. Distances are flat, in x and z.
 */
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Content;

/// <summary>A band along a soft line through some points: a path, a river, a gorge. Their y is how high it lies there.</summary>
public class Trail : Region, ISpan
{
    const int Pieces = 4;

    readonly Vector3[] course;
    readonly Vector2[] line;
    // Around the pieces from one given point to the next.
    readonly (Vector2 Middle, float Radius)[] bounds;
    readonly Vector2 min, max;

    /// <summary>
    /// Needs at least two points. Three give two stretches of four pieces, so nine points in the
    /// course.
    /// </summary>
    public Trail(float width, params Vector3[] points)
    {
        Width = width;
        course = new Vector3[(points.Length - 1) * Pieces + 1];
        for (var i = 0; i < course.Length; i++)
        {
            // The last point has no stretch of its own, so it closes the one before: with three
            // points, i = 8 gives stretch 1 and t = 1.
            var at = Math.Min(i / Pieces, points.Length - 2);
            var t = (i - at * Pieces) / (float)Pieces;
            var (before, from, to, after) = (points[Math.Max(at - 1, 0)], points[at], points[at + 1],
                points[Math.Min(at + 2, points.Length - 1)]);
            // A Catmull-Rom curve, which passes through the given points; at both ends the missing
            // neighbour is replaced by the end point itself.
            var (bend, twist) = (2 * before - 5 * from + 4 * to - after, 3 * from - before - 3 * to + after);
            course[i] = from + 0.5f * t * (to - before + t * (bend + t * twist));
        }
        line = Array.ConvertAll(course, point => new Vector2(point.X, point.Z));
        bounds =
        [
            .. from i in Enumerable.Range(0, points.Length - 1)
               let middle = line[i * Pieces + Pieces / 2]
               select (middle, line.Skip(i * Pieces).Take(Pieces + 1).Max(point => Vector2.Distance(point, middle))),
        ];
        (min, max) = (line.Aggregate(Vector2.Min), line.Aggregate(Vector2.Max));
    }

    public float Width { get; }
    float ISpan.Half => Width / 2;
    (Vector2 Middle, float Radius) ISpan.Bounds => ((min + max) / 2, (Vector2.Distance(min, max) + Width) / 2);
    /// <summary>What the spots along it stand on.</summary>
    public IFloor? Floor { get; init; }
    /// <summary>In x and z.</summary>
    public IReadOnlyList<Vector2> Line => line;
    public IReadOnlyList<Vector3> Course => course;

    /// <summary>A spot every few metres, looking along it.</summary>
    public IEnumerable<Spot> Every(float metres)
    {
        // What is left of a step carries over into the next piece: with pieces of 3 m and steps of
        // 2 m, spots lie 2 m and 4 m along. The start itself gets none, and metres must be above
        // zero or the loop would not end.
        var next = metres;
        for (var i = 1; i < line.Length; i++)
        {
            var way = line[i] - line[i - 1];
            for (; next < way.Length(); next += metres)
                yield return Spot.Facing(line[i - 1] + Vector2.Normalize(way) * next, way) with { Floor = Floor };
            next -= way.Length();
        }
    }

    /// <summary>The spot of it that is nearest to another, looking along it.</summary>
    public Spot Near(Spot spot) => Every(0.5f).MinBy(along => Vector2.DistanceSquared(along.Point, spot.Point));

    /// <summary>How high it lies where it is nearest.</summary>
    public float Level(float x, float z)
    {
        var (place, least, level) = (new Vector2(x, z), float.MaxValue, 0f);
        for (var i = 1; i < line.Length; i++)
        {
            var (from, way) = (line[i - 1], line[i] - line[i - 1]);
            // Clamped, so that a place past the end of a piece is measured to that end.
            var along = Math.Clamp(Vector2.Dot(place - from, way) / way.LengthSquared(), 0, 1);
            var away = Vector2.DistanceSquared(place, from + way * along);
            if (away < least) (least, level) = (away, float.Lerp(course[i - 1].Y, course[i].Y, along));
        }
        return level;
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public override float Away(float x, float z, float within = float.MaxValue)
    {
        // Counts from the middle line, hence half the width more. The cap keeps the squares below
        // finite when no limit is given.
        var (place, least) = (new Vector2(x, z), MathF.Min(within, 10_000) + Width / 2);
        if (least <= 0 || Vector2.DistanceSquared(place, Vector2.Clamp(place, min, max)) >= least * least) return within;
        for (var part = 0; part < bounds.Length; part++)
        {
            // No piece of this stretch can be nearer than the circle's edge, so a circle out of
            // reach is skipped whole.
            var reach = least + bounds[part].Radius;
            if (Vector2.DistanceSquared(place, bounds[part].Middle) >= reach * reach) continue;
            var square = least * least;
            for (var i = part * Pieces; i < (part + 1) * Pieces; i++) square = MathF.Min(square, SquareTo(place, line[i], line[i + 1]));
            least = MathF.Sqrt(square);
        }
        // Back to the edge: 1 m from the middle of a band 4 m wide gives -1.
        return least - Width / 2;
    }
}
