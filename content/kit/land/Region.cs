using System.Numerics;
using System.Runtime.CompilerServices;

namespace Content;

/// <summary>A part of the map, of any shape.</summary>
public abstract class Region
{
    /// <summary>Metres to its edge; negative inside. What is farther than <paramref name="within"/> is only said to be no nearer.</summary>
    public abstract float Away(float x, float z, float within = float.MaxValue);

    /// <summary>1 inside, and softly less until it is 0 so many metres outside.</summary>
    public float Share(float x, float z, float margin) => 1 - Relief.Rise(Away(x, z, margin), 0, margin);

    /// <summary>The square of the way from a place to a straight piece.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    protected static float SquareTo(Vector2 place, Vector2 from, Vector2 to)
    {
        var along = Math.Clamp(Vector2.Dot(place - from, to - from) / Vector2.DistanceSquared(from, to), 0, 1);
        return Vector2.DistanceSquared(place, Vector2.Lerp(from, to, along));
    }
}
