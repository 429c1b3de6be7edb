/*
 * Models the bell tower, its bell and rope, a plank to carry and the store of planks, as separate
 * static Sculpts. Yoke ties the bell to the tower: the beam is built from it, and the bell's
 * origin is its hanging point. In both of these the order of steps matters: rough solids are
 * carved first, and what stands in the carved space is added afterwards.
 */
using System.Numerics;
using Engine;
using Workshop;
using static Content.Frisel.Snow;

namespace Content.Frisel;

/// <summary>What the old watch built on its ledge.</summary>
public static class WatchThings
{
    /// <summary>How high the bell hangs in its tower.</summary>
    public const float Yoke = 11.3f;

    static readonly Colour stone = 0x94826C, darkStone = 0x756656, wood = 0x7A5638, darkWood = 0x553A28, plank = 0xB98A58, roof = 0xA8402F;

    /// <summary>It stands on four legs, so that one can walk in and pull the rope.</summary>
    public static readonly Sculpt BellTower = new("bell-tower", cell: 0.11f, triangles: 1800, s =>
    {
        s.Gem("root", new(0, 12, 0), 4.4f, roof, round: 0.1f).Squashed(1, 1.15f, 1).Turned(0, 45, 0).Hard();
        s.Gem("root", new(0, 13.5f, 0), 3.35f, White, round: 0.1f).Squashed(1, 1.15f, 1).Turned(0, 45, 0).Hard();
        // The two boxes clear y 6 to 12 and -1 to 7, which takes off the lower half of the roof
        // gem, centred at 12 and reaching down to 6.94. They are wider than the legs, so legs,
        // masonry and beam have to be added after them.
        s.Box("root", new(0, 9, 0), new(6, 3, 6), 0, darkWood).Carving().Hard();
        s.Box("root", new(0, 3, 0), new(6, 4, 6), 0, darkWood).Carving().Hard();
        // Snow lies on the roof, and not below it.
        s.Box("root", new(0, 11.4f, 0), new(6, 0.75f, 6), 0, darkWood).Painting().Hard();
        s.Detail(0.11f, () =>
        {
            foreach (var (x, z) in ((float, float)[])[(-1, -1), (1, -1), (1, 1), (-1, 1)])
            {
                for (var i = 0; i < 4; i++)
                    s.Box("root", new(x * (2.2f - i * 0.08f), i * 1.3f + 0.2f, z * (2.2f - i * 0.08f)),
                        new(0.72f - i * 0.03f, 0.68f, 0.72f - i * 0.03f), 0.16f, i % 2 == 0 ? darkStone : stone)
                        .Turned(0, x * z * i * 4, 0).Hard();
                s.Limb("root", new(x * 1.9f, 7.4f, z * 1.9f), new(x * 1.8f, 12.1f, z * 1.8f), 0.24f, 0.2f, darkWood).Hard();
                // (-z, x) is the next corner round the square: (-1, -1) leads to (1, -1). Four
                // passes thus give four rails and no rail twice.
                s.Limb("root", new(x * 1.88f, 8.5f, z * 1.88f), new(-z * 1.88f, 8.5f, x * 1.88f), 0.1f, 0.1f, wood).Hard();
            }
            s.Box("root", new(0, 5.4f, 0), new(2.65f, 0.75f, 2.65f), 0.2f, darkStone).Hard();
            s.Box("root", new(0, 6.6f, 0), new(2.45f, 0.6f, 2.45f), 0.2f, stone).Turned(0, 3, 0).Hard();
            s.Box("root", new(0, 7.35f, 0), new(2.8f, 0.25f, 2.8f), 0.12f, darkStone).Hard();
            // The beam's radius equals the 0.2 added to Yoke, so its underside is at Yoke, where
            // the bell's origin belongs.
            s.Limb("root", new(-1.9f, Yoke + 0.2f, 0), new(1.9f, Yoke + 0.2f, 0), 0.2f, 0.2f, wood).Hard();
            s.Snowed(0.8f);
        });
    });

    /// <summary>It hangs from its origin.</summary>
    public static readonly Sculpt Bell = new("old-bell", cell: 0.05f, triangles: 640, s =>
    {
        Colour bronze = 0xD9A02E;
        s.Limb("root", new(0, -0.8f, 0), new(0, -2.1f, 0), 0.62f, 0.95f, bronze).Soft(0.2f).Shining().Glowing(0.15f);
        s.Ring("root", new(0, -2.1f, 0), 1, 0.16f, bronze).Soft(0.25f).Shining().Glowing(0.15f);
        // This box levels the mouth at y -2.2 and the next cut hollows the bell; the clapper comes
        // after both, or they would cut it away.
        s.Box("root", new(0, -3.2f, 0), new(2, 1, 2), 0, 0x5A3A14).Carving().Soft(0.04f);
        s.Limb("root", new(0, -1.2f, 0), new(0, -2.6f, 0), 0.4f, 0.86f, 0x3E2810).Carving().Hard();
        s.Ring("root", new(0, -0.1f, 0), 0.2f, 0.07f, 0x3A3F4A).Turned(0, 0, 90).Hard();
        s.Limb("root", new(0, -1, 0), new(0, -2.2f, 0), 0.07f, 0.07f, 0x3A3F4A).Hard();
        s.Ball("root", new(0, -2.3f, 0), 0.24f, 0x3A3F4A).Hard();
    });

    public static readonly Sculpt BellRope = new("bell-rope", cell: 0.035f, triangles: 140, s =>
    {
        s.Limb("root", new(0, 4.8f, 0), new(0, 1.1f, 0), 0.045f, 0.045f, 0xC8A468).Hard();
        s.Limb("root", new(0, 1.9f, 0), new(0, 1.35f, 0), 0.1f, 0.11f, 0xC23A2A).Hard().Glowing(0.2f);
    });

    /// <summary>One of its planks, as one carries it: flat, and across the back.</summary>
    public static readonly Sculpt Carried = new("carried-plank", cell: 0.016f, triangles: 60, static s =>
        s.Box("root", new(0, 0.17f, 0), new(0.95f, 0.17f, 0.045f), 0.012f, 0xC08A4C).Hard());
    /// <summary>A roof that is open at +z, over more planks than a bridge needs.</summary>
    public static readonly Sculpt PlankStore = new("plank-store", cell: 0.06f, triangles: 1000, s =>
    {
        // The tops at y 2.2 and 3 are 2.6 apart in z, a slope of about 17 degrees that the roof's
        // turn has to match.
        foreach (var x in (float[])[-2.6f, 0, 2.6f])
            s.BothSides((_, z) => s.Limb("root", new(x, -0.3f, z * 1.3f), new(x, 2.6f + z * 0.4f, z * 1.3f), 0.13f, 0.11f,
                darkWood).Hard());
        s.Box("root", new(0, 2.72f, 0), new(3.1f, 0.08f, 1.85f), 0.03f, roof).Turned(-17, 0, 0).Hard();
        s.Box("root", new(0, 2.98f, -0.1f), new(3, 0.22f, 1.7f), 0.22f, White).Turned(-17, 0, 0).Soft(0.1f);
        s.Box("root", new(0, 1, -1.3f), new(2.6f, 1.2f, 0.06f), 0.02f, wood).Hard();
        // Seven planks make the stack at x -1.3 and four the one at 1.3; i % 7 starts the second
        // again from the ground, so i = 8 lies at y 0.32. Turns run from -6 to 4 degrees.
        for (var i = 0; i < 11; i++)
            s.Box("root", new(i < 7 ? -1.3f : 1.3f, 0.12f + i % 7 * 0.2f, 0.2f + i % 3 * 0.12f), new(1.1f, 0.07f, 0.7f), 0.02f,
                i % 2 == 0 ? plank : 0x9C7448)
                .Turned(0, i * 13 % 12 - 6, 0).Hard();
    });
}
