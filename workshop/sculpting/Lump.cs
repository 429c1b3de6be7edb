using System.Numerics;

namespace Workshop;

/// <summary>
/// Clay that becomes one closed surface. The soft shapes of a part are one lump; its hard shapes are lumps of their own, one
/// for each look and bone, because only a surface that ends where its colour ends has a sharp border.
/// </summary>
sealed class Lump
{
    readonly Shape[] paint;
    readonly Districts districts;

    Lump(Part part, Shape[] shapes)
    {
        Field = new(shapes);
        var added = Array.FindAll(shapes, s => !s.IsCarved);
        paint = [.. part.Shapes.Where(s => s.IsPaint)];
        Thickness = added.Min(s => s.Thickness);
        // Thin hard things get finer cells than the rest of their part, or they would fall through the grid.
        Cell = added.All(s => s.IsHard) ? Math.Clamp(Thickness / 2, part.Cell / 3, part.Cell) : part.Cell;
        // Where shapes melt, the clay bulges.
        var bulge = new Vector3(added.Max(s => s.Blend) / 4);
        var extent = added.Aggregate(Extent.Nothing, (all, s) => all.With(s.Extent));
        Extent = new(extent.Min - bulge, extent.Max + bulge);
        districts = new(Field, Extent);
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

    /// <summary>The few shapes that matter around a point.</summary>
    public Field At(Vector3 point) => districts.At(point);

    /// <summary>Half of how thick it is below a point of its surface.</summary>
    public float ThicknessAt(Vector3 point, Vector3 normal)
    {
        for (var way = 2 * Thickness + Cell; ; way *= 2)
        {
            var through = point - normal * way;
            if (At(through).Distance(through) is > 0 and var beyond) return MathF.Max((way - beyond) / 2, Cell);
        }
    }

    public Look Look(Vector3 point, Vector3 normal)
    {
        var look = At(point).Look(point);
        foreach (var layer in paint)
        {
            if (layer.Extent.Distance(point) > 2 * layer.Blend) continue;
            var inside = Math.Clamp(0.5f - layer.Distance(point) / layer.Blend, 0, 1);
            var above = Math.Clamp((normal.Y - layer.PaintsAbove) * 4 + 0.5f, 0, 1);
            look = Workshop.Look.Mix(look, layer.Look, inside * above);
        }
        return look;
    }
}
