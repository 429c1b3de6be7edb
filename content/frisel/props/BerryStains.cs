using Engine;
using Workshop;

namespace Content.Frisel;

/// <summary>Somebody large has eaten frostberries here, and not with a spoon.</summary>
public static class BerryStains
{
    public static readonly Sculpt Stain = new("berry-stain", cell: 0.035f, triangles: 160, static s =>
    {
        Colour juice = 0x3A5CE0, dark = 0x2A3CA4;
        s.Ball("root", default, 0.5f, juice).Squashed(1, 0.05f, 0.8f).Hard();
        s.Ball("root", new(0.16f, 0.012f, 0.05f), 0.26f, dark).Squashed(1, 0.06f, 0.8f).Hard();
        foreach (var (x, z, size) in ((float, float, float)[])[(0.62f, 0.2f, 0.16f), (-0.5f, 0.42f, 0.2f), (-0.66f, -0.2f, 0.12f), (0.3f, -0.55f, 0.15f), (0.9f, -0.1f, 0.08f)])
            s.Ball("root", new(x, 0, z), size, juice).Squashed(1, 0.12f, 1).Hard();
    });

    /// <summary>All around, and the nearer the more.</summary>
    public static SceneObject Around(Spot middle) => new("Blue stains")
    {
        from i in Enumerable.Range(0, 16)
        let spot = middle.Around(i * 137.5f, 0.8f + 0.5f * i)
        select Footprints.Lying(Stain, spot.Turned(i * 70), size: 0.7f + i * 7 % 5 * 0.16f),
    };
}
