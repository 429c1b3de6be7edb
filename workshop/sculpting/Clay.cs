using System.Numerics;

namespace Workshop;

/// <summary>All the clay of a description: lumps that lie on and in one another.</summary>
sealed class Clay
{
    public Clay(IEnumerable<Part> parts)
    {
        Lumps = [.. parts.SelectMany(Lump.Of)];
        if (Lumps.Length == 0) throw new InvalidDataException("There is no clay.");
    }

    public Lump[] Lumps { get; }

    public Extent Extent => Lumps.Aggregate(Extent.Nothing, (all, l) => all.With(l.Extent));

    /// <summary>How far the clay is, but no more than one cares about.</summary>
    public float Distance(Vector3 point, float most = float.MaxValue) => Nearest(point, most).Distance;

    /// <summary>The lump whose surface is nearest. Inside, it is any lump that the point is in.</summary>
    public (Lump Lump, float Distance) Nearest(Vector3 point, float most = float.MaxValue)
    {
        var (nearest, distance) = (Lumps[0], most);
        foreach (var lump in Lumps)
            if (lump.Extent.Distance(point) < distance && lump.At(point).Distance(point) is var next && next < distance) (nearest, distance) = (lump, next);
        return (nearest, distance);
    }

    /// <summary>How light a point is: corners are darker, because the clay is nearer there than the way one has gone from it.</summary>
    public float Shade(Vector3 point, Vector3 normal, float step)
    {
        var light = 1f;
        for (var way = step; way < 4.5f * step; way += step) light -= MathF.Max(0, 1 - Distance(point + normal * way, way) / way) * 0.1f;
        return Math.Clamp(light, 0.35f, 1);
    }

    /// <summary>How far a ray goes until it meets the clay, or comes as near as <paramref name="close"/>.</summary>
    public float? Meet(Vector3 from, Vector3 direction, float far, float close)
    {
        for (var way = 0f; way < far;)
        {
            var distance = Distance(from + direction * way);
            if (distance < close) return way;
            // Squashed and melted shapes seem a little farther away than they are.
            way += distance * 0.75f;
        }
        return null;
    }
}
