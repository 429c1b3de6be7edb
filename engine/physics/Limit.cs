using System.Numerics;

namespace Engine;

/// <summary>A line on the map that a wall keeps a mover behind.</summary>
readonly record struct Limit(Vector2 Outwards, float From)
{
    /// <summary>
    /// The place nearest to the wanted one that all walls allow: beside one of them or in the corner of two. To push somebody
    /// out of one wall after the other would make him tremble in corners.
    /// </summary>
    public static Vector2? Nearest(Vector2 wanted, ReadOnlySpan<Limit> limits)
    {
        Vector2? best = null;
        for (var i = 0; i < limits.Length; i++)
        {
            Try(wanted - limits[i].Outwards * limits[i].Beyond(wanted), limits, wanted, ref best);
            for (var j = 0; j < i; j++)
                if (Corner(limits[i], limits[j]) is { } corner) Try(corner, limits, wanted, ref best);
        }
        return best;
    }

    float Beyond(Vector2 place) => Vector2.Dot(Outwards, place) - From;

    static void Try(Vector2 place, ReadOnlySpan<Limit> limits, Vector2 wanted, ref Vector2? best)
    {
        if (best is { } known && Vector2.DistanceSquared(place, wanted) >= Vector2.DistanceSquared(known, wanted)) return;
        foreach (var limit in limits)
            if (limit.Beyond(place) < -5e-4f) return;
        best = place;
    }

    static Vector2? Corner(Limit one, Limit other)
    {
        var (a, b) = (one.Outwards, other.Outwards);
        var turn = a.X * b.Y - a.Y * b.X;
        if (MathF.Abs(turn) < 1e-3f) return null; // side by side
        return new Vector2(one.From * b.Y - other.From * a.Y, other.From * a.X - one.From * b.X) / turn;
    }
}
