/*
 * Sculpts the small landmarks of the world map: mountains, trees, a boat and creatures. The shapes
 * stand on y = 0, around the origin, and details meant to be seen, such as the whale's eye or the
 * stripe on the sail, lie towards positive z. Order matters within a shape: what is carved or
 * painted comes after the body it works on, and parts that must stay whole come after the carving.
 * Mark gives them the same cell size and no triangles.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content;

/// <summary>The little things that stand on the map of the worlds. They are stamped on it, and never become models.</summary>
static class ChartMarks
{
    static readonly Colour snow = 0xE8EEF8, lava = 0xE0400E, basalt = 0x3A3038, wood = 0x84522E;

    internal static readonly Sculpt Peak = Mark("chart-peak", static s =>
    {
        Cone(s, default, 7, 0x66748C);
        Cone(s, new(3.4f, 0, 1.2f), 4.4f, 0x66748C);
        Cone(s, new(-3.2f, 0, 1.4f), 3.6f, 0x66748C);
        // Snow is paint in the form of a large ball, whose underside is at 9 - 6.2 = 2.8 above the
        // middle. It whitens the main summit and just touches the second, while the lowest, 3.2 to
        // the left, stays bare.
        s.Ball("root", new(0, 9, 0), 6.2f, snow).Painting().Soft(0.1f);
    });

    internal static readonly Sculpt Volcano = Mark("chart-volcano", static s =>
    {
        // Sixteen ridges in a full circle, leaning in from the foot to a rim of radius 1. Every
        // other foot stands 0.6 further out, which makes the slope uneven.
        for (var i = 0; i < 16; i++)
        {
            var way = new Vector3(MathF.Sin(i * MathF.Tau / 16), 0, MathF.Cos(i * MathF.Tau / 16));
            s.Limb("root", way * (4 + i % 2 * 0.6f), way + new Vector3(0, 4.6f, 0), 0.9f, 0.6f, 0x483A40).Soft(0.5f);
        }
        // Hollows out the crater down to 6.2 - 1.9 = 4.3. The lava is laid in afterwards, or it
        // would be carved away with the rock.
        s.Ball("root", new(0, 6.2f, 0), 1.9f, lava).Carving().Soft(0.2f);
        s.Ball("root", new(0, 4.6f, 0), 1.35f, lava).Squashed(1, 0.5f, 1).Hard().Glowing(0.5f);
        // Three streams. The lower one ends, the further out it must lie to stay on the slope: z
        // is 4.48 for y = 0.6, but 3.36 for y = 2.2.
        foreach (var (x, y) in ((float, float)[])[(-2.4f, 0.6f), (0.2f, 2.2f), (2.2f, 1.2f)])
            s.Strand("root", new(x * 0.3f, 4.5f, 1.6f), new(x * 0.2f, 3, 3), new(x, y, 4.9f - y * 0.7f), 0.6f, 0.45f, lava).Painting()
                .Soft(0.1f).Glowing(0.5f);
        // Smoke that grows as it rises and drifts ever faster to the side: x is 0, 0.45 and 1.8.
        for (var i = 0; i < 3; i++) s.Ball("root", new(i * i * 0.45f, 6.6f + i * 1.1f, 0), 0.6f + i * 0.28f, 0x8A8088).Soft(0.3f);
    });

    internal static readonly Sculpt Fir = Mark("chart-fir", static s =>
    {
        s.Limb("root", default, new(0, 1, 0), 0.22f, 0.2f, wood).Hard();
        // Three tiers, narrower towards the top. Each begins below the tip of the one beneath,
        // 2.15 against 2.5, so no trunk shows between them.
        for (var i = 0; i < 3; i++) s.Limb("root", new(0, 1.2f + i * 0.95f, 0), new(0, 2.5f + i * 0.85f, 0), 1 - i * 0.22f, 0.06f, 0x24584A).Hard();
        s.Ball("root", new(0, 4.4f, 0), 1, snow).Painting().Soft(0.1f);
    });

    internal static readonly Sculpt Palm = Mark("chart-palm", static s =>
    {
        var crown = new Vector3(0.5f, 4, 0);
        s.Strand("root", default, new(-0.4f, 2.2f, 0), crown, 0.3f, 0.18f, wood).Hard();
        // Seven steps of 0.9 make 6.3, almost exactly a full turn, so the fronds are evenly
        // spread. Another count needs another step; Cone does the same.
        for (var i = 0; i < 7; i++)
        {
            var way = new Vector3(MathF.Sin(i * 0.9f), 0, MathF.Cos(i * 0.9f));
            s.Strand("root", crown, crown + way * 1.3f + Vector3.UnitY, crown + way * 2.1f - Vector3.UnitY * 0.5f, 0.32f, 0.08f, 0x2F8A40).Hard();
        }
    });

    internal static readonly Sculpt Crag = Mark("chart-crag", static s =>
    {
        s.Limb("root", default, new(0.3f, 3, 0), 0.85f, 0.1f, basalt).Hard();
        s.Limb("root", new(-0.9f, 0, 0.4f), new(-1.2f, 1.6f, 0.4f), 0.55f, 0.08f, basalt).Hard();
        s.Limb("root", new(0.9f, 0, 0.6f), new(1.2f, 1.1f, 0.6f), 0.35f, 0.05f, 0xE8402A).Hard().Glowing(0.4f);
    });

    internal static readonly Sculpt Boat = Mark("chart-boat", static s =>
    {
        s.Ball("root", new(0, 1, 0), 1.2f, wood).Squashed(2.4f, 1, 0.9f).Hard();
        // Carves the hull hollow down to y = 0.8. Mast and sail follow, so the cut does not reach
        // them.
        s.Ball("root", new(0, 2.6f, 0), 1.8f, 0x5A3620).Squashed(1.9f, 1, 2).Carving().Hard();
        s.Limb("root", new(0, 0.5f, 0), new(0, 5.6f, 0), 0.12f, 0.1f, wood).Hard();
        s.Box("root", new(0, 3.5f, 0.3f), new(1.5f, 1.4f, 0.2f), 0.2f, 0xF4E9CF).Hard();
        s.Box("root", new(0, 3.5f, 0.4f), new(0.45f, 1.5f, 0.25f), 0, 0xB8322D).Painting().Hard();
        s.Limb("root", new(0, 5.5f, 0), new(1.2f, 5.4f, 0), 0.22f, 0.04f, 0xB8322D).Hard();
    });

    /// <summary>What can be seen of the Wyrm when he turns over.</summary>
    internal static readonly Sculpt Coils = Mark("chart-coils", static s =>
    {
        for (var i = -1; i <= 1; i++)
        {
            // The coils sink from left to right, with heights of 6.4, 5.3 and 4.2, and grow
            // thinner as well.
            var (x, high) = (i * 5.2f, 6.4f - (i + 1) * 1.1f);
            s.Strand("root", new(x - 1.7f, 0, 0), new(x, high, 0), new(x + 1.7f, 0, 0), 0.85f - i * 0.15f, 0.8f - i * 0.15f, 0x84242E)
                .Hard().Shining(0.5f);
            for (var spike = -1; spike <= 1; spike++)
            {
                // The strand bends towards its middle point without reaching it and peaks near
                // high / 2, so the spikes are set from there. The outer two stand 0.8 lower, along
                // the curve.
                var foot = new Vector3(x + spike * 1.15f, high / 2 + 0.5f - spike * spike * 0.8f, 0);
                s.Limb("root", foot, foot + new Vector3(spike * 0.7f, 1, 0), 0.35f, 0.04f, 0xF4E9CF).Hard();
            }
            s.BothSides((_, side) => s.Ring("root", new(x + 1.7f * side, -0.2f, 0), 1, 0.22f, snow).Hard());
        }
    });

    internal static readonly Sculpt Whale = Mark("chart-whale", static s =>
    {
        Colour hide = 0x3A5A8A;
        s.Ball("root", new(-1, 0.6f, 0), 1.9f, hide).Squashed(1.4f, 1, 0.9f).Soft(0.4f);
        s.Strand("root", new(0.6f, 0.2f, 0), new(3.4f, -0.4f, 0), new(3.6f, 2.2f, 0), 1.1f, 0.35f, hide).Soft(0.4f);
        s.Ball("root", new(-2, 1.2f, 1.45f), 0.22f, snow).Hard();
        s.Ring("root", new(-1, -0.2f, 0), 2.3f, 0.22f, snow).Squashed(1.2f, 1, 0.8f).Hard();
        // Here side spreads the flukes around the tail at x = 3.6 and the spout around x = -1.4,
        // not around the middle of the whale.
        s.BothSides((_, side) =>
        {
            s.Limb("root", new(3.6f, 2.2f, 0), new(3.6f + 1.1f * side, 3.2f, 0), 0.5f, 0.15f, hide).Soft(0.2f);
            s.Strand("root", new(-1.4f, 2.4f, 0), new(-1.4f, 5, 0), new(-1.4f + 1.2f * side, 4, 0), 0.12f, 0.3f, 0xC8E8F0).Hard();
        });
    });

    /// <summary>Ridges that meet at a summit.</summary>
    static void Cone(Sculptor s, Vector3 foot, float height, Colour rock)
    {
        for (var i = 0; i < 7; i++)
        {
            var way = new Vector3(MathF.Sin(i * 0.9f), 0, MathF.Cos(i * 0.9f));
            // All measures are parts of height, so a cone keeps its form at any size. With height
            // 7 the ridges start 3.5 from the middle and meet at 6.44.
            s.Limb("root", foot + way * height * 0.5f, foot + Vector3.UnitY * height * 0.92f, height * 0.13f, height * 0.04f, rock)
                .Soft(height * 0.14f);
        }
    }

    static Sculpt Mark(string name, Action<Sculptor> describe) => new(name, cell: 0.1f, triangles: 0, describe);
}
