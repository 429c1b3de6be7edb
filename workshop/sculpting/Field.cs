using System.Numerics;

namespace Workshop;

/// <summary>
/// Shapes that melt into one another, as the distance of any point from their common surface. Each shape melts, by its own
/// blend, into those before it; a carving takes away only from those before it.
/// </summary>
sealed class Field(Shape[] shapes)
{
    const float Far = 1e3f;

    public int Count => shapes.Length;

    public float Distance(Vector3 point)
    {
        var distance = Far;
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
        var (distance, look) = (Far, new Look());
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

    /// <summary>The shape whose surface is nearest, of those that add clay.</summary>
    public Shape Nearest(Vector3 point)
    {
        var (nearest, least) = (shapes[0], float.MaxValue);
        foreach (var shape in shapes)
            if (!shape.IsCarved && shape.Distance(point) is var distance && distance < least) (nearest, least) = (shape, distance);
        return nearest;
    }

    /// <summary>
    /// The same as long as one stays within a ball: only the shapes that matter there, and what the distance stays between.
    /// What is farther from the clay than <paramref name="within"/> may seem farther still.
    /// </summary>
    public (Field Field, float Least, float Most) Near(Vector3 centre, float radius, float within = Far)
    {
        Span<float> gaps = stackalloc float[shapes.Length];
        var (least, most, softest) = (Far, Far, 0f);
        for (var i = 0; i < shapes.Length; i++)
        {
            var shape = shapes[i];
            var (from, to) = shape.Distances(centre, radius);
            gaps[i] = from - shape.Blend + (shape.IsCarved ? least : 0);
            (least, most) = shape.IsCarved
                ? (-Join(-least, to, shape.Blend), -Join(-most, from, shape.Blend))
                : (Join(least, from, shape.Blend), Join(most, to, shape.Blend));
            softest = float.MaxNative(softest, shape.Blend);
        }

        var reach = float.MaxNative(float.MinNative(most, within), 0) + softest;
        Span<int> kept = stackalloc int[shapes.Length];
        var count = 0;
        for (var i = 0; i < shapes.Length; i++)
            if (shapes[i].IsCarved ? count > 0 && gaps[i] < 0 : gaps[i] < reach) kept[count++] = i;
        if (count == shapes.Length) return (this, least, most);
        var near = new Shape[count];
        for (var i = 0; i < count; i++) near[i] = shapes[kept[i]];
        return (new(near), least, most);
    }

    // Most shapes are too far away to change anything: a look at their boxes is enough.
    static bool Matters(Shape shape, Vector3 point, float distance) =>
        shape.Extent.Distance(point) < shape.Blend + (shape.IsCarved ? -distance : distance);

    static float Join(float a, float b, float blend)
    {
        var melt = float.MaxNative(blend - MathF.Abs(a - b), 0);
        return float.MinNative(a, b) - melt * melt / (4 * blend);
    }
}
