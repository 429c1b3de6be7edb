using System.Numerics;

namespace Workshop;

/// <summary>
/// Shapes that melt into one another, as the distance of any point from their common surface. Each shape melts, by its own
/// blend, into those before it; a carving takes away only from those before it.
/// </summary>
sealed class Field(Shape[] shapes)
{
    readonly float softest = shapes.Length == 0 ? 0 : shapes.Max(s => s.Blend);

    public bool IsEmpty => shapes.Length == 0;

    public float Distance(Vector3 point)
    {
        var distance = 1e3f;
        foreach (var shape in shapes)
        {
            if (!Matters(shape, point, distance)) continue;
            var next = shape.Distance(point);
            distance = shape.IsCarved ? -Join(-distance, next, shape.Blend) : Join(distance, next, shape.Blend);
        }
        return distance;
    }

    /// <summary>Looks melt where the shapes do.</summary>
    public Look Look(Vector3 point)
    {
        var (distance, look) = (1e3f, new Look());
        foreach (var shape in shapes)
        {
            if (!Matters(shape, point, distance)) continue;
            var next = shape.Distance(point);
            if (shape.IsCarved) distance = MathF.Max(distance, -next);
            else
            {
                look = Workshop.Look.Mix(look, shape.Look, Math.Clamp(0.5f + (distance - next) / (1.4f * shape.Blend), 0, 1));
                distance = Join(distance, next, shape.Blend);
            }
        }
        return look;
    }

    /// <summary>The direction away from the clay, measured over a small step.</summary>
    public Vector3 Normal(Vector3 point, float step)
    {
        // Four corners of a tetrahedron do for the six ends of three axes.
        Vector3 a = new(1, -1, -1), b = new(-1, -1, 1), c = new(-1, 1, -1), d = new(1, 1, 1);
        var slope = a * Distance(point + a * step) + b * Distance(point + b * step) + c * Distance(point + c * step) + d * Distance(point + d * step);
        var length = slope.Length();
        return length > 1e-12f ? slope / length : Vector3.UnitY;
    }

    /// <summary>The same as long as one stays within a ball and near the surface: only the shapes that matter there.</summary>
    public Field Near(Vector3 centre, float radius)
    {
        var near = Array.FindAll(shapes, s => s.Extent.Distance(centre) - radius < s.Blend + softest);
        return new(Array.TrueForAll(near, s => s.IsCarved) ? [] : near);
    }

    // Most shapes are too far away to change anything: a look at their boxes is enough.
    static bool Matters(Shape shape, Vector3 point, float distance) =>
        shape.Extent.Distance(point) < shape.Blend + (shape.IsCarved ? -distance : distance);

    static float Join(float a, float b, float blend)
    {
        var melt = MathF.Max(blend - MathF.Abs(a - b), 0);
        return MathF.Min(a, b) - melt * melt / (4 * blend);
    }
}
