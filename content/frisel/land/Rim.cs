using System.Numerics;

namespace Content.Frisel;

/// <summary>Where a land ends for those who walk: straight stretches around it, clockwise on the map. Corners are x and z.</summary>
sealed class Rim(params Vector2[] corners)
{
    /// <summary>The middle of each stretch, looking inwards, and how long it is.</summary>
    public IEnumerable<(Spot Middle, float Length)> Stretches => corners.Select((from, i) =>
    {
        var way = corners[(i + 1) % corners.Length] - from;
        return (Spot.Facing(from + way / 2, way).Turned(90), way.Length());
    });

    /// <summary>Metres to it; negative outside.</summary>
    public float Away(float x, float z)
    {
        var (place, from, least, isInside) = (new Vector2(x, z), corners[^1], float.MaxValue, false);
        foreach (var to in corners)
        {
            least = MathF.Min(least, Vector2.DistanceSquared(place, Trail.Nearest(place, from, to)));
            if (from.Y > z != to.Y > z && x < float.Lerp(from.X, to.X, (z - from.Y) / (to.Y - from.Y))) isInside = !isInside;
            from = to;
        }
        return isInside ? MathF.Sqrt(least) : -MathF.Sqrt(least);
    }
}
