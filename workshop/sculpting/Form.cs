using System.Numerics;

namespace Workshop;

/// <summary>A body around the origin that can tell how far away its surface is.</summary>
abstract class Form
{
    /// <summary>The distance of a point from the surface, and the way it grows, of any length.</summary>
    public abstract (float Distance, Vector3 Direction) Measure(Vector3 p);
    /// <summary>Half of a box that holds it.</summary>
    public abstract Vector3 Reach { get; }
    /// <summary>Half of how thick it is, where it is thickest.</summary>
    public abstract Vector3 Thickness { get; }

    /// <summary>By how many metres its distance may change from one metre to the next.</summary>
    public virtual float Steepness => 1;

    protected static Vector3 Unit(Vector3 v)
    {
        var length = v.Length();
        return length < 1e-9f ? Vector3.UnitY : v / length;
    }
}

/// <summary>A rounded limb along a line of points, thicker at one end.</summary>
sealed class Limb(Vector3[] line, float radiusFrom, float radiusTo) : Form
{
    public override (float Distance, Vector3 Direction) Measure(Vector3 p)
    {
        var best = (Distance: float.MaxValue, Direction: Vector3.UnitY);
        var taper = (radiusTo - radiusFrom) / (line.Length - 1);
        for (var i = 0; i < line.Length - 1; i++)
        {
            var (from, way) = (p - line[i], line[i + 1] - line[i]);
            var along = float.ClampNative(Vector3.Dot(from, way) / (way.LengthSquared() + 1e-20f), 0, 1);
            var away = from - way * along;
            var distance = away.Length() - radiusFrom - taper * (i + along);
            if (distance < best.Distance) best = (distance, away);
        }
        return best;
    }

    public override float Steepness { get; } = line.Zip(line.Skip(1), Vector3.Distance)
        .Max(length => float.Hypot(1, (radiusTo - radiusFrom) / (line.Length - 1) / (length + 1e-6f)));
    public override Vector3 Reach { get; } = line.Aggregate(Vector3.Zero, (reach, p) => Vector3.Max(reach, Vector3.Abs(p))) + new Vector3(MathF.Max(radiusFrom, radiusTo));
    public override Vector3 Thickness => new(MathF.Max(radiusFrom, radiusTo));
}

sealed class Box(Vector3 half, float round) : Form
{
    public override (float Distance, Vector3 Direction) Measure(Vector3 p)
    {
        var beyond = Vector3.Abs(p) - half + new Vector3(round);
        var outside = Vector3.MaxNative(beyond, Vector3.Zero);
        if (outside != Vector3.Zero) return (outside.Length() - round, outside);
        var nearest = float.MaxNative(beyond.X, float.MaxNative(beyond.Y, beyond.Z));
        return (nearest - round, nearest == beyond.X ? Vector3.UnitX : nearest == beyond.Y ? Vector3.UnitY : Vector3.UnitZ);
    }

    public override Vector3 Reach => half;
    public override Vector3 Thickness => half;
}

sealed class Ring(float radius, float thickness) : Form
{
    public override (float Distance, Vector3 Direction) Measure(Vector3 p)
    {
        var away = p - Unit(p with { Y = 0 }) * radius;
        return (away.Length() - thickness, away);
    }

    public override Vector3 Reach => new(radius + thickness, thickness, radius + thickness);
    public override Vector3 Thickness => new(thickness);
}

/// <summary>Eight facets.</summary>
sealed class Gem(float radius, float round) : Form
{
    const float Facet = 0.57735f;

    public override (float Distance, Vector3 Direction) Measure(Vector3 p)
    {
        p = Vector3.Abs(p);
        return ((p.X + p.Y + p.Z - radius) * Facet - round, new(Facet));
    }

    public override Vector3 Reach => new(radius + round / Facet);
    public override Vector3 Thickness => new(radius / 2);
}
