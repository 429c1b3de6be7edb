/*
 * Measures signed distance to a closed outline in one pass over its edges, which finds the nearest
 * and counts crossings.
 */
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Content;

/// <summary>The region inside some corners, which are x and z.</summary>
public sealed class Polygon(params Vector2[] corners) : Region
{
    readonly Vector2 min = corners.Aggregate(Vector2.Min), max = corners.Aggregate(Vector2.Max);

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public override float Away(float x, float z, float within = float.MaxValue)
    {
        // Starting from the last corner closes the outline.
        var (place, from, least, isInside) = (new Vector2(x, z), corners[^1], float.MaxValue, false);
        // The box holds every corner, so the outline is at least this far.
        if (Vector2.Distance(place, Vector2.Clamp(place, min, max)) is > 0 and var toBox && toBox >= within) return toBox;
        foreach (var to in corners)
        {
            least = MathF.Min(least, SquareTo(place, from, to));
            // Level edges fail the first test, so this never divides by zero.
            if (from.Y > z != to.Y > z && x < float.Lerp(from.X, to.X, (z - from.Y) / (to.Y - from.Y))) isInside = !isInside;
            from = to;
        }
        return isInside ? -MathF.Sqrt(least) : MathF.Sqrt(least);
    }
}
