using System.Numerics;

namespace Workshop;

/// <summary>
/// Clay that becomes one closed surface. The soft shapes of a part are one lump; its hard shapes are lumps of their own, one
/// for each look and bone, because only a surface that ends where its colour ends has a sharp border.
/// </summary>
sealed class Lump
{
    readonly Shape[] paint;
    readonly Shape[] added;

    Lump(Part part, Shape[] shapes)
    {
        Field = new(shapes);
        added = Array.FindAll(shapes, s => !s.IsCarved);
        paint = [.. part.Shapes.Where(s => s.IsPaint)];
        Thickness = added.Min(s => s.Thickness);
        // Thin hard things get finer cells than the rest of their part, or they would fall through the grid.
        Cell = added.All(s => s.IsHard) ? Math.Clamp(Thickness / 2, part.Cell / 3, part.Cell) : part.Cell;
        // Where shapes melt, the clay bulges.
        var bulge = new Vector3(added.Max(s => s.Blend) / 4);
        var extent = added.Aggregate(Extent.Nothing, (all, s) => all.With(s.Extent));
        Extent = new(extent.Min - bulge, extent.Max + bulge);
    }

    public Field Field { get; }
    /// <summary>Half of how thick its thinnest shape is.</summary>
    public float Thickness { get; }
    public float Cell { get; }
    public Extent Extent { get; }

    public static IEnumerable<Lump> Of(Part part)
    {
        var solid = part.Shapes.Where(s => !s.IsPaint && !s.IsCarved).ToList();
        var soft = solid.Where(s => !s.IsHard).Select(s => s.Look).ToHashSet();
        foreach (var lump in solid.GroupBy(s => !s.IsHard || soft.Contains(s.Look) ? default : (s.Look, s.Bone + 1)))
        {
            var first = part.Shapes.IndexOf(lump.First());
            yield return new(part, [.. part.Shapes.Skip(first).Where(s => !s.IsPaint && (s.IsCarved || lump.Contains(s)))]);
        }
    }

    /// <summary>The shape that a point of the surface belongs to.</summary>
    public Shape Nearest(Vector3 point) => added.Length == 1 ? added[0] : added.MinBy(s => s.Distance(point))!;

    public Look Look(Vector3 point, Vector3 normal)
    {
        var look = Field.Look(point);
        foreach (var layer in paint)
        {
            var inside = Math.Clamp(0.5f - layer.Distance(point) / layer.Blend, 0, 1);
            var above = Math.Clamp((normal.Y - layer.PaintsAbove) * 4 + 0.5f, 0, 1);
            look = Workshop.Look.Mix(look, layer.Look, inside * above);
        }
        return look;
    }
}
