namespace Workshop;

/// <summary>
/// Clay that becomes one closed surface. The soft shapes of a part are one lump; its hard shapes are lumps of their own, one
/// for each colour and bone, because only a surface that ends at its colour's border has a sharp border.
/// </summary>
sealed class Lump(Part part, Shape[] shapes)
{
    public Field Clay { get; } = new(shapes);
    public Shape[] Paint { get; } = [.. part.Shapes.Where(s => s.IsPaint)];
    public bool IsHard { get; } = shapes[0].IsHard;

    /// <summary>Thin things get finer cells than the rest of their part, or they would fall through the grid.</summary>
    public float Cell { get; } = Math.Clamp(shapes.Where(s => !s.IsCarved).Min(s => s.Thickness) / 2, part.Cell / 2, part.Cell) * 1.5f;

    public static IEnumerable<Lump> Of(Part part)
    {
        var solid = part.Shapes.Where(s => !s.IsPaint && !s.IsCarved).ToList();
        var soft = solid.Where(s => !s.IsHard).Select(Look).ToHashSet();
        foreach (var lump in solid.GroupBy(s => !s.IsHard || soft.Contains(Look(s)) ? default : (Look(s), s.Bone + 1)))
        {
            var first = part.Shapes.IndexOf(lump.First());
            yield return new(part, [.. part.Shapes.Where((s, i) => i >= first && !s.IsPaint && (s.IsCarved || lump.Contains(s)))]);
        }
    }

    static (Engine.Colour, float, float) Look(Shape shape) => (shape.Colour, shape.Shine, shape.Glow);
}
