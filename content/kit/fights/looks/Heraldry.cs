using Engine;
using Workshop;

namespace Content;

/// <summary>The outline that everybody reads as a shield: square shoulders, and a point below.</summary>
public static class Heraldry
{
    /// <summary>For an icon, seen from the front; its size is half its height.</summary>
    public static void Shield(Sculptor s, float size, float depth, Colour colour, float glow = 0, float shine = 0.4f) => s.Detail(0.02f, () =>
    {
        s.Ball("root", new(0, 0.3f * size, depth), size, colour).Squashed(0.86f, 1.02f, 0.2f).Hard().Glowing(glow).Shining(shine);
        s.BothSides((_, x) =>
        {
            s.Strand("root", new(x * 0.6f * size, 0.62f * size, depth), new(x * 0.7f * size, -0.45f * size, depth), new(0, -0.95f * size, depth), 0.26f * size, 0.07f * size, colour)
                .Squashed(1, 1, 0.6f).Soft(0.08f * size).Glowing(glow).Shining(shine);
        });
        // Two hollows leave a peak in the middle of its upper edge.
        s.BothSides((_, x) => s.Limb("root", new(x * 0.62f * size, 1.72f * size, -1), new(x * 0.62f * size, 1.72f * size, 1), size, size, colour).Carving().Hard());
    });
}
