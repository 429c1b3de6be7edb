using System.Numerics;

namespace Workshop;

/// <summary>
/// Shapes joined like clay, as the distance of any point from their common surface. Each shape melts, by its own blend, into
/// those before it; a carving takes away only from those before it.
/// </summary>
sealed class Field(Shape[] shapes)
{
    public Shape[] Shapes { get; } = shapes;

    readonly float softest = shapes.Length == 0 ? 0 : shapes.Max(s => s.Blend);

    public float Distance(Vector3 point)
    {
        var distance = 1e3f;
        foreach (var shape in Shapes)
        {
            var next = shape.Distance(point);
            var blend = shape.Blend;
            if (shape.IsCarved) distance = -distance;
            var melt = MathF.Max(blend - MathF.Abs(distance - next), 0);
            distance = MathF.Min(distance, next) - melt * melt / (4 * blend);
            if (shape.IsCarved) distance = -distance;
        }
        return distance;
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

    /// <summary>The same clay as long as one stays within a ball and near the surface: only the shapes that matter there.</summary>
    public Field Near(Vector3 centre, float radius) =>
        new(Array.FindAll(Shapes, s => s.AtLeast(centre) - radius < s.Blend + softest));

    /// <summary>A box that holds all the clay.</summary>
    public (Vector3 Min, Vector3 Max) Bounds()
    {
        var (min, max) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var shape in Shapes)
        {
            if (shape.IsCarved) continue;
            var (low, high) = shape.Bounds();
            var room = new Vector3(shape.Blend / 2);
            (min, max) = (Vector3.Min(min, low - room), Vector3.Max(max, high + room));
        }
        return (min, max);
    }
}
