using System.Numerics;

namespace Content.Frisel;

/// <summary>A soft line across a land: a path, a river. Points are x and z.</summary>
sealed class Trail
{
    const int Pieces = 4;

    readonly Vector2[] line;
    readonly Vector2 min, max;

    public Trail(params Vector2[] points)
    {
        line = new Vector2[(points.Length - 1) * Pieces + 1];
        for (var i = 0; i < line.Length; i++)
        {
            var (at, t) = (Math.Min(i / Pieces, points.Length - 2), (i - Math.Min(i / Pieces, points.Length - 2) * Pieces) / (float)Pieces);
            var (before, from, to, after) = (points[Math.Max(at - 1, 0)], points[at], points[at + 1], points[Math.Min(at + 2, points.Length - 1)]);
            // A curve through all points.
            line[i] = 0.5f * (2 * from + (to - before) * t + (2 * before - 5 * from + 4 * to - after) * t * t + (3 * from - before - 3 * to + after) * t * t * t);
        }
        (min, max) = (line.Aggregate(Vector2.Min), line.Aggregate(Vector2.Max));
    }

    public IEnumerable<Vector2> Line => line;

    /// <summary>A spot every few metres, looking along it.</summary>
    public IEnumerable<Spot> Every(float metres)
    {
        var next = metres;
        for (var i = 1; i < line.Length; i++)
        {
            var way = line[i] - line[i - 1];
            for (; next < way.Length(); next += metres) yield return Spot.Facing(line[i - 1] + Vector2.Normalize(way) * next, way);
            next -= way.Length();
        }
    }

    /// <summary>The nearest point of the line, and how far it is. What is farther than some metres is not looked for.</summary>
    public (Vector2 Point, float Away) Nearest(float x, float z, float within = float.MaxValue)
    {
        var place = new Vector2(x, z);
        var best = (Point: place, Away: within);
        if (Vector2.Distance(place, Vector2.Clamp(place, min, max)) > within) return best;
        for (var i = 1; i < line.Length; i++)
        {
            var point = Nearest(place, line[i - 1], line[i]);
            var away = Vector2.Distance(place, point);
            if (away < best.Away) best = (point, away);
        }
        return best;
    }

    /// <summary>The point of a straight piece that is nearest to a place.</summary>
    public static Vector2 Nearest(Vector2 place, Vector2 from, Vector2 to) =>
        Vector2.Lerp(from, to, Math.Clamp(Vector2.Dot(place - from, to - from) / Vector2.DistanceSquared(from, to), 0, 1));
}
