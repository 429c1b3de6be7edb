/*
 * Shapes the camp's and the homestead's small goods out of limbs, boxes, balls and strands. Each
 * field is a Sculpt made once and shared: a name, a cell size, a triangle count and a function
 * that adds the shapes one by one. Every shape hangs on "root", so nothing here has joints. The
 * cell goes with the size of the thing, from 0.011 for the slippers to 0.06 for the awning. Pieces
 * that should look joined are made to overlap a little, so moving one means checking its
 * neighbours.
 */
using System.Numerics;
using Engine;
using Workshop;
using static Content.PropKit;
using static Content.Skae.WarThings;

namespace Content.Skae;

/// <summary>What somebody needs who stays: in the camp, and at the end of the road home.</summary>
public static class ForgeThings
{
    static readonly Colour canvas = 0xC8A878, stripe = 0x8A3A30, green = 0x6A9A48;

    public static readonly Sculpt Anvil = new("anvil", cell: 0.022f, triangles: 320, s =>
    {
        s.Limb("root", Up(-0.1f), Up(0.5f), 0.4f, 0.36f, Beam).Hard();
        s.Box("root", Up(0.72f), new(0.2f, 0.14f, 0.16f), 0.05f, Iron).Hard().Shining(0.4f);
        s.Box("root", new(0.05f, 0.95f, 0), new(0.42f, 0.12f, 0.2f), 0.04f, Iron).Hard().Shining(0.6f);
        // The horn starts at x = -0.35, just inside the head, whose end is at 0.05 - 0.42 = -0.37,
        // so no gap shows.
        s.Limb("root", new(-0.35f, 0.97f, 0), new(-0.82f, 1.02f, 0), 0.12f, 0.03f, Iron).Hard().Shining(0.6f);
        // The glowing iron lies on the face: the head's top is at 0.95 + 0.12 = 1.07, and so is
        // this bar's underside, 1.1 - 0.03.
        s.Box("root", new(0.1f, 1.1f, 0.02f), new(0.3f, 0.03f, 0.04f), 0.01f, 0xFF8A30).Turned(0, 20, 0).Hard().Glowing(0.9f);
    });

    /// <summary>Crates, a barrel, and what didn't fit.</summary>
    public static readonly Sculpt Stores = new("siege-stores", cell: 0.03f, triangles: 1300, s =>
    {
        // Sizes are half sizes. The third crate stands on the first: its underside is at 1.3 -
        // 0.38 = 0.92, a little below the other's top at 0.95.
        foreach (var (x, y, z, half, yaw) in ((float, float, float, float, float)[])[(-0.5f, 0.45f, 0, 0.5f, 10), (0.6f, 0.4f, 0.3f, 0.42f, -25), (-0.2f, 1.3f, 0, 0.38f, 40)])
        {
            s.Box("root", new(x, y, z), new(half), 0.04f, Pale).Turned(0, yaw, 0).Hard();
            // The band must take the crate's yaw and be 0.03 wider, or it would vanish in the
            // wood.
            s.Box("root", new(x, y, z), new(half + 0.03f, 0.07f, half + 0.03f), 0.01f, Iron).Turned(0, yaw, 0).Hard();
        }
        s.Ball("root", new(0.3f, 0.5f, -0.8f), 0.42f, Beam).Squashed(1, 1.5f, 1).Hard();
        s.Ring("root", new(0.3f, 0.6f, -0.8f), 0.42f, 0.04f, Iron).Hard();
        for (var i = 0; i < 3; i++) s.Limb("root", new(-1.1f + i * 0.12f, 0, -0.6f), new(-0.7f, 1.9f, -0.3f + i * 0.15f), 0.045f, 0.04f, Beam).Hard();
    });

    /// <summary>An open-sided tent, with its front at +z.</summary>
    public static readonly Sculpt Awning = new("siege-awning", cell: 0.06f, triangles: 700, s =>
    {
        s.BothSides((_, x) =>
        {
            s.Limb("root", new(x * 2, -0.2f, 1.4f), new(x * 2, 2.7f, 1.4f), 0.09f, 0.07f, Beam).Hard();
            s.Limb("root", new(x * 2, -0.2f, -1.5f), new(x * 2, 1.9f, -1.5f), 0.09f, 0.07f, Beam).Hard();
        });
        // Seven strips lie 0.62 apart and are 0.66 wide, so the roof has no gaps. A negative odd i
        // leaves -1, not 0, and so still gets the stripe.
        for (var i = -3; i <= 3; i++)
        {
            s.Strand("root", new(i * 0.62f, 2.75f, 1.7f), new(i * 0.62f, 2.1f, 0), new(i * 0.62f, 1.95f, -1.8f), 0.33f, 0.33f, i % 2 == 0 ? canvas : stripe)
                .Squashed(1, 0.24f, 1).Hard(0.03f);
            s.Box("root", new(i * 0.62f, 2.45f, 1.78f), new(0.28f, 0.32f, 0.04f), 0.03f, i % 2 == 0 ? canvas : stripe).Hard();
        }
        s.Box("root", new(0, 0.7f, -0.3f), new(1.3f, 0.07f, 0.5f), 0.02f, Pale).Hard();
        s.BothSides((_, x) => s.Limb("root", new(x * 1.1f, -0.1f, -0.3f), new(x * 1.1f, 0.7f, -0.3f), 0.09f, 0.09f, Beam).Hard());
        s.Ball("root", new(0.6f, 0.95f, -0.3f), 0.2f, Gold).Hard().Shining();
        s.Box("root", new(-0.4f, 0.8f, -0.3f), new(0.45f, 0.02f, 0.3f), 0.01f, 0xE8D8B0).Turned(0, 14, 0).Hard();
    });

    public static readonly Sculpt Signpost = new("fire-signpost", cell: 0.025f, triangles: 420, s =>
    {
        s.Limb("root", Up(-0.2f), new(0.04f, 2, 0), 0.08f, 0.06f, Beam).Hard();
        foreach (var (y, yaw, way) in ((float, float, float)[])[(1.65f, 16, 1), (1.25f, -24, -1)])
        {
            // The board turns about its own middle, so its offset from the post has to be turned
            // by the same yaw. The gem at 0.66 then sits at the board's end, 0.25 + 0.42 = 0.67,
            // and makes the point.
            var turn = Angles.Rotation(0, yaw);
            s.Box("root", Up(y) + Vector3.Transform(new(0.25f * way, 0, 0.07f), turn), new(0.42f, 0.13f, 0.03f), 0.01f, Pale).Turned(0, yaw, way * 3).Hard();
            s.Gem("root", Up(y + 0.01f) + Vector3.Transform(new(0.66f * way, 0, 0.07f), turn), 0.2f, Pale).Squashed(0.8f, 0.8f, 0.2f).Turned(0, yaw, 0).Hard();
        }
    });

    /// <summary>Garrow's slippers, with their toes turned up.</summary>
    public static readonly Sculpt Slippers = new("garrows-slippers", cell: 0.011f, triangles: 700, s => s.BothSides((_, x) =>
    {
        s.Limb("root", new(x * 0.15f, 0.07f, -0.15f), new(x * 0.16f, 0.075f, 0.13f), 0.08f, 0.095f, 0xA8322C).Squashed(1, 0.85f, 1).Soft(0.03f);
        s.Strand("root", new(x * 0.16f, 0.08f, 0.18f), new(x * 0.17f, 0.1f, 0.33f), new(x * 0.17f, 0.24f, 0.29f), 0.06f, 0.02f, 0xA8322C).Soft(0.03f);
        s.Ball("root", new(x * 0.17f, 0.26f, 0.28f), 0.045f, 0xE8C058).Hard();
        s.Ring("root", new(x * 0.15f, 0.135f, -0.1f), 0.07f, 0.024f, 0xD8D0C4).Squashed(1, 1, 1.4f).Soft(0.01f);
        // This ball is cut away, not added. It is slightly smaller than the ring around it, so a
        // soft rim is left about the opening.
        s.Ball("root", new(x * 0.15f, 0.14f, -0.1f), 0.066f, 0x3A2428).Squashed(1, 0.7f, 1.4f).Carving().Hard();
    }));

    /// <summary>Three metres along x.</summary>
    public static readonly Sculpt Fence = new("home-fence", cell: 0.035f, triangles: 300, s =>
    {
        foreach (var x in (float[])[-1.4f, 0, 1.4f]) s.Limb("root", new(x, -0.3f, 0), new(x * 1.01f, 1.25f, 0), 0.1f, 0.085f, Pale).Hard();
        // The rails are 3.1 long, so fences set three metres apart overlap. At z = 0.09 they still
        // reach into the posts.
        foreach (var y in (float[])[0.45f, 0.95f]) s.Limb("root", new(-1.55f, y, 0.09f), new(1.55f, y + 0.05f, 0.09f), 0.06f, 0.06f, 0xB8905C).Hard();
    });

    public static readonly Sculpt Lantern = new("home-lantern", cell: 0.025f, triangles: 320, s =>
    {
        s.Strand("root", Up(-0.4f), new(0.02f, 2.9f, 0), new(0.62f, 2.5f, 0), 0.085f, 0.05f, Pale).Hard();
        s.Box("root", new(0.6f, 2.05f, 0), new(0.13f, 0.18f, 0.13f), 0.03f, 0xFFB040).Hard().Glowing(0.5f);
        s.Gem("root", new(0.6f, 2.3f, 0), 0.22f, Iron).Squashed(1, 0.55f, 1).Hard();
        s.Box("root", new(0.6f, 1.85f, 0), new(0.16f, 0.03f, 0.16f), 0.01f, Iron).Hard();
    });

    public static readonly Sculpt Grass = new("home-grass", cell: 0.014f, triangles: 90, s =>
    {
        // Steps of 137 degrees keep the nine blades from lining up. The further a blade leans out,
        // the lower it ends: 0.2 out and 0.5 high, then 0.28 and 0.4, then 0.36 and 0.3.
        for (var i = 0; i < 9; i++)
            s.Limb("root", Around(i * 137, 0.1f, -0.05f), Around(i * 137, 0.2f + i % 3 * 0.08f, 0.5f - i % 3 * 0.1f),
                0.035f, 0.01f, Colour.Mix(green, 0xA8C060, i % 3 * 0.4f)).Hard();
    });

    public static readonly Sculpt Flowers = new("home-flowers", cell: 0.014f, triangles: 130, s =>
    {
        for (var i = 0; i < 5; i++)
        {
            // Stem and blossom share this point, so the head stays on its stalk when the numbers
            // change.
            var top = Around(i * 100, 0.18f, 0.4f + i % 3 * 0.08f);
            s.Limb("root", Around(i * 100, 0.06f, -0.05f), top, 0.02f, 0.014f, green).Hard();
            s.Ball("root", top, 0.07f, i % 2 == 0 ? 0xF4F0E0u : 0x90B8F0).Squashed(1, 0.6f, 1).Hard();
        }
    });
}
