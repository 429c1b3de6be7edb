using Engine;
using Workshop;

namespace Content.Frisel;

/// <summary>Somebody large has eaten frostberries here, and not with a spoon.</summary>
public static class BerryStains
{
    public static readonly Sculpt Stain = new("berry-stain", cell: 0.025f, triangles: 420, static s =>
    {
        Colour juice = 0x3A5CE0, dark = 0x2A3CA4;
        // Only the flat top of each drop is above the snow, so that it has no edge.
        s.Ball("root", new(0, -0.1f, 0), 0.8f, juice).Squashed(1, 0.125f, 0.8f).Soft(0.03f);
        foreach (var (x, z, size) in ((float, float, float)[])[(0.62f, 0.2f, 0.16f), (-0.5f, 0.42f, 0.2f), (-0.66f, -0.2f, 0.12f), (0.3f, -0.55f, 0.15f), (0.9f, -0.1f, 0.08f)])
            s.Ball("root", new(x, -0.07f, z), size * 1.5f, juice).Squashed(1, 0.07f / (size * 1.5f), 1).Soft(0.03f);
        s.Box("root", new(0, -1.05f, 0), new(2, 1, 2), 0, juice).Carving().Hard();
        s.Ball("root", new(0.16f, 0, 0.05f), 0.28f, dark).Squashed(1, 1, 0.8f).Painting().Soft(0.04f);
    });

    /// <summary>All around, and the nearer the more.</summary>
    public static SceneObject Around(Spot middle) => new("Blue stains")
    {
        from i in Enumerable.Range(0, 16)
        let spot = middle.Around(i * 137.5f, 0.8f + 0.5f * i)
        select Footprints.Lying(Stain, spot.Turned(i * 70), size: 0.7f + i * 7 % 5 * 0.16f),
    };
}
