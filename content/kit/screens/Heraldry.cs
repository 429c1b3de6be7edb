using System.Numerics;
using Engine;
using Workshop;

namespace Content;

/// <summary>The outline that everybody reads as a shield: square shoulders, and a point below.</summary>
public static class Heraldry
{
    /// <summary>For an icon, seen from the front; its size is half its height.</summary>
    public static void Shield(Sculptor s, float size, float depth, Colour colour, float glow = 0, float shine = 0.4f, Vector3[]? crack = null) => s.Detail(0.02f, () =>
    {
        s.Ball("root", At(0, 0.3f), size, colour).Squashed(0.86f, 1.02f, 0.2f).Hard().Glowing(glow).Shining(shine);
        s.BothSides((_, x) => s.Strand("root", At(x * 0.6f, 0.62f), At(x * 0.7f, -0.45f), At(0, -0.95f), 0.26f * size, 0.07f * size, colour)
            .Squashed(1, 1, 0.6f).Soft(0.08f * size).Glowing(glow).Shining(shine));
        // Two hollows leave a peak in the middle of its upper edge.
        s.BothSides((_, x) => s.Ball("root", At(x * 0.62f, 1.72f), size, colour).Squashed(1, 1, 8).Carving().Hard());
        for (var i = 1; i < crack?.Length; i++) s.Limb("root", crack[i - 1], crack[i], 0.09f, 0.09f, colour).Squashed(1, 1, 8).Carving().Hard();

        Vector3 At(float x, float y) => new(x * size, y * size, depth);
    });
}
