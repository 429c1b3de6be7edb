/*
 * Shapes the props of the road as static Sculpt fields, each described by a callback that receives
 * the sculptor s. A callback lays down parts, may cut them with Carving, and in some props adds
 * snow with Snowed; finer parts can follow in a Detail block with a smaller cell. Order matters,
 * because a cut works on what is already there and parts added later stay whole.
 */
using System.Numerics;
using Engine;
using Workshop;
using static Content.Frisel.Snow;

namespace Content.Frisel;

/// <summary>What travellers and the weather have left by the ways.</summary>
public static class TrailThings
{
    static readonly Colour wood = 0x7A5638, darkWood = 0x553A28, rope = 0xC8A468, red = 0xC23A2A, bone = 0xC4B08C;

    public static readonly Sculpt Stake = new("way-stake", cell: 0.025f, triangles: 90, s =>
    {
        s.Limb("root", new(0, -0.3f, 0), new(0.06f, 1.5f, 0), 0.06f, 0.045f, darkWood).Hard();
        s.Strand("root", new(0.05f, 1.3f, 0), new(0.3f, 1.36f, 0), new(0.52f, 1.08f, 0.05f), 0.11f, 0.04f, red)
            .Squashed(1, 1, 0.35f).Hard().Glowing(0.15f);
    });

    /// <summary>The rope that Jory came to deliver.</summary>
    public static readonly Sculpt Sledge = new("sledge", cell: 0.035f, triangles: 1100, s =>
    {
        // The second argument is used as the sign of the side, so one runner with its curl and
        // struts is described once and stands at x 0.62 and -0.62.
        s.BothSides((_, x) =>
        {
            s.Limb("root", new(x * 0.62f, 0.05f, -1.5f), new(x * 0.62f, 0.05f, 1), 0.07f, 0.07f, darkWood).Hard();
            s.Strand("root", new(x * 0.62f, 0.05f, 1), new(x * 0.62f, 0.05f, 1.9f), new(x * 0.62f, 0.85f, 1.5f), 0.07f, 0.05f, darkWood)
                .Hard();
            foreach (var z in (float[])[-1, 0.7f])
                s.Limb("root", new(x * 0.62f, 0.05f, z), new(x * 0.6f, 0.75f, z), 0.05f, 0.05f, darkWood).Hard();
        });
        s.Box("root", new(0, 0.42f, -0.1f), new(0.66f, 0.05f, 1.3f), 0.02f, wood).Hard();
        for (var i = 0; i < 4; i++) s.Ring("root", new(i % 2 * 0.04f, 0.55f + i * 0.16f, 0.5f), 0.42f - i * 0.03f, 0.09f, rope).Hard();
        s.Ball("root", new(0, 0.8f, -0.7f), 0.55f, 0x2E5C96).Squashed(1, 0.85f, 1.1f).Soft(0.03f);
        s.Ring("root", new(0, 0.8f, -0.7f), 0.51f, 0.04f, rope).Turned(90, 0, 0).Hard();
        // A lantern on a pole, so that who walks ahead finds it again.
        s.Strand("root", new(-0.5f, 0.4f, -1.2f), new(-0.52f, 2.2f, -1.25f), new(-0.15f, 2.05f, -1.2f), 0.05f, 0.03f, darkWood).Hard();
        s.Snowed(0.93f);
        s.Box("root", new(-0.15f, 1.72f, -1.2f), new(0.14f, 0.2f, 0.14f), 0.02f, 0xFFD890).Hard().Glowing(1);
        s.Gem("root", new(-0.15f, 1.98f, -1.2f), 0.26f, darkWood).Squashed(1, 0.55f, 1).Hard();
    });

    /// <summary>The trail leads through it, along z.</summary>
    public static readonly Sculpt Arch = new("rock-arch", cell: 0.2f, triangles: 1100, s =>
    {
        (float X, float Y, float Wide, float High, float Roll)[] lumps =
        [
            (-7.9f, 0.8f, 2.7f, 2, 4), (-7.3f, 4, 2.2f, 1.7f, -8), (-5.7f, 6.9f, 2.5f, 1.5f, -24), (7.8f, 1, 2.5f, 2.3f, -5),
            (7.1f, 4.6f, 1.9f, 1.7f, 10),
            (5.2f, 7.4f, 2.5f, 1.3f, 28), (-0.3f, 9, 4.4f, 1.25f, -3),
        ];
        // The index varies the blocks without random numbers: i = 1 gives a z shift of 0.3, the
        // second tone and a yaw of 23 % 30 - 15 = 8 degrees. Depth shrinks with height, from 2.24
        // for the first lump to 1.67 for the top one.
        foreach (var (i, lump) in lumps.Index())
            s.Box("root", new(lump.X, lump.Y, i % 2 * 0.3f), new(lump.Wide, lump.High, 2.3f - lump.Y * 0.07f), 1, Rocks.Tones[i % 3])
                .Turned(0, i * 23 % 30 - 15, lump.Roll).Hard();
        s.Strand("root", new(-6.2f, 8.2f, 0), new(-0.4f, 12, 0), new(5.8f, 8.5f, 0), 0.75f, 0.6f, White).Squashed(1, 1, 2.2f).Soft(0.3f);
        s.Snowed(0.7f);
        s.Detail(0.1f, () =>
        {
            // The roots at y 8.1 lie inside the top block, whose underside is near 7.75, so no gap
            // shows; a length of 1.9 puts the tip at 5.9.
            foreach (var (x, length) in ((float, float)[])[(-1.9f, 1.2f), (-1.2f, 1.9f), (-0.4f, 0.9f), (0.9f, 1.5f)])
                s.Limb("root", new(x, 8.1f, -1), new(x, 7.8f - length, -1), 0.2f, 0.03f, 0x9FDFF5).Hard().Shining().Glowing(0.25f);
        });
    });

    public static readonly Sculpt Cairn = new("cairn", cell: 0.05f, triangles: 380, s =>
    {
        // The square term closes the gaps as the stones shrink: centres lie at 0.2, 0.73, 1.2,
        // 1.61 and 1.96. The pole starts at 1.9, inside the last stone, so changing the count or
        // the spacing means moving it too.
        for (var i = 0; i < 5; i++)
            s.Ball("root", new(i % 2 * 0.1f, 0.2f + i * 0.56f - i * i * 0.03f, 0), 0.9f - i * 0.15f, Rocks.Tones[i % 3])
                .Squashed(1, 0.48f + i * 0.05f, 0.9f).Turned(4, i * 50, 5).Hard();
        s.Snowed(0.85f);
        s.Detail(0.04f, () =>
        {
            s.Limb("root", new(0, 1.9f, 0), new(-0.1f, 4, 0), 0.05f, 0.04f, darkWood).Hard();
            s.Strand("root", new(-0.1f, 3.7f, 0), new(0.5f, 3.9f, 0), new(1.2f, 3.4f, 0.1f), 0.24f, 0.05f, red)
                .Squashed(1, 1, 0.2f).Hard().Glowing(0.15f);
        });
    });

    /// <summary>The road leads through them, along z.</summary>
    public static readonly Sculpt Ribs = new("great-ribs", cell: 0.1f, triangles: 1200, s =>
    {
        for (var i = 0; i < 5; i++)
        {
            // Size peaks at the third rib: 0.856 for i = 0, 0.984 for i = 2, 0.824 for i = 4. The
            // feet ignore it and stay at x 3.9 on either side, so the way through keeps its width
            // at the ground.
            var (z, size) = (-3.6f + i * 1.8f, 1 - MathF.Abs(i - 1.8f) * 0.08f);
            s.BothSides((_, x) => s.Strand("root", new(x * 3.9f, -0.8f, z + 0.5f), new(x * 5.6f * size, 5.4f * size, z),
                new(x * 0.3f, 6.2f * size, z), 0.2f, 0.32f, bone).Hard());
            s.Ball("root", new(0, 6.25f * size, z), 0.6f, bone).Squashed(1, 0.9f, 1.6f).Hard();
            s.Limb("root", new(0, 6.4f * size, z), new(0, 7.6f * size, z - 0.4f), 0.3f, 0.08f, bone).Hard();
        }
        s.Snowed(0.8f);
    });

    /// <summary>The ice took it before its owner could.</summary>
    public static readonly Sculpt Boat = new("frozen-boat", cell: 0.05f, triangles: 600, s =>
    {
        // Hull, cut and hollow share the turn of -8, 0, 10, which keeps the rim and the walls
        // even; change it in one and the others have to follow.
        s.Ball("root", new(0, 0.6f, 0), 1, 0x2E5C96).Squashed(0.95f, 0.9f, 2.4f).Turned(-8, 0, 10).Hard();
        s.Box("root", new(0, 1.75f, 0), new(2, 1, 3), 0, wood).Turned(-8, 0, 10).Carving().Hard();
        s.Ball("root", new(0, 0.75f, 0), 1, wood).Squashed(0.8f, 0.7f, 2.2f).Turned(-8, 0, 10).Carving().Hard();
        // The snow and the thwart lie within the hollow, so they have to come after the carving,
        // which would otherwise take them away.
        s.Ball("root", new(0, 0.25f, -0.4f), 0.7f, White).Squashed(1, 0.45f, 2.2f).Soft(0.05f);
        s.Box("root", new(0, 0.66f, 0.5f), new(0.85f, 0.04f, 0.18f), 0.02f, wood).Turned(-8, 0, 10).Hard();
        s.Limb("root", new(0, 0.2f, 0.5f), new(-0.6f, 3.8f, 0), 0.08f, 0.05f, darkWood).Hard();
        s.Strand("root", new(-0.55f, 3.4f, 0), new(-0.3f, 2.4f, -0.7f), new(-0.3f, 1.5f, -0.6f), 0.14f, 0.4f, 0xC9BCA0)
            .Squashed(0.3f, 1, 1).Hard();
    });
}
