/*
 * Models four beds, a stone full of scratches, and the pillar and icicles of an icy hall. Each
 * Sculpt holds a lambda that lays down shapes one after another, and the order counts: a carving
 * cuts what came before it, and what comes after stays whole. Box takes half sizes, measured from
 * its centre. The two beds with a wooden frame share Frame, and the pillow end at +z has to agree
 * with it.
 */
using System.Numerics;
using Engine;
using Workshop;
using static Content.Frisel.Snow;

namespace Content.Frisel;

/// <summary>What Frisel has tried. Each bed lies along z with its pillow at +z, and has the dent of a great body in it.</summary>
public static class Beds
{
    public static readonly Sculpt OfFirs = new("bed-of-firs", cell: 0.11f, triangles: 1500, s =>
    {
        for (var i = 0; i < 5; i++)
            for (var tier = 0; tier < 4; tier++)
            {
                // Five columns by four tiers. The height grows with the distance from the middle
                // column, 1.5, 1.3, 1.1, 1.3, 1.5, and that makes the dent. Odd columns are pushed
                // 0.4 along z, so that the rows do not line up.
                var at = new Vector3(i * 0.9f - 1.8f, 1.1f + MathF.Abs(i - 2) * 0.2f, 2.2f - tier * 1.5f + i % 2 * 0.4f);
                // Each bough is 1.9 long but the tiers are only 1.5 apart, so they overlap like
                // shingles. The u makes the whole conditional a uint, as an int that is no
                // constant would not convert to one.
                s.Limb("root", at, at - new Vector3(0, 0.1f, 1.9f), 0.85f - tier * 0.1f, 0.12f, (i + tier) % 2 == 0 ? 0x2F6454u : 0x1F4A44)
                    .Hard();
            }
        Frame(s, 0x5A3C2A);
        s.Ball("root", new(0, 1.9f, 2.8f), 1, White).Squashed(1.8f, 0.6f, 0.95f).Soft(0.1f);
    });

    public static readonly Sculpt OfSnow = new("bed-of-snow", cell: 0.12f, triangles: 800, s =>
    {
        s.Box("root", new(0, 0.5f, 0), new(2.6f, 1, 3.9f), 0.7f, White).Soft(0.2f);
        // The dent is cut before the headboard and the pillow are added, so neither loses anything
        // to it.
        s.Limb("root", new(0, 2.3f, 1.2f), new(0, 2.1f, -1.8f), 1.5f, 1.1f, 0xB4CCEC).Carving().Soft(0.4f);
        s.Box("root", new(0, 2, 3.7f), new(2.6f, 2, 0.4f), 0.4f, 0x86D8F2).Hard().Shining().Glowing(0.2f);
        s.Box("root", new(0, 1.75f, 2.6f), new(1.7f, 0.42f, 0.8f), 0.42f, White).Turned(-14, 5, 0).Soft(0.05f);
        // Somebody to hold, made of three snowballs.
        s.Detail(0.05f, () =>
        {
            // The centres come to 1.85, 2.51 and 3.05 and the radii to 0.55, 0.43 and 0.31, so
            // each ball sinks into the one below.
            for (var i = 0; i < 3; i++)
                s.Ball("root", new(1.9f, 1.85f + i * 0.72f - i * i * 0.06f, 0.8f), 0.55f - i * 0.12f, White).Soft(0.04f);
            s.BothSides((_, z) => s.Strand("root", new(1.9f, 3.2f, 0.8f + z * 0.2f), new(1.9f, 3.2f, 0.8f + z * 0.6f),
                new(1.9f, 3.65f, 0.8f + z * 0.5f), 0.08f, 0.03f, 0x4AA6DC).Hard());
        });
    });

    /// <summary>So that is where the hunters' tents went.</summary>
    public static readonly Sculpt OfTents = new("bed-of-tents", cell: 0.1f, triangles: 1300, s =>
    {
        Colour[] cloths = [0xA8402F, 0xC9BCA0, 0x2E5C96, 0xB5844C];
        for (var i = 0; i < 12; i++)
        {
            // x is the column, -1 to 1, and z the row, 0 to 3. A row begins one cloth further on
            // than the last, so equal colours do not meet lengthwise: i = 3 gives (3 + 2) % 4 = 1.
            var (x, z) = (i % 3 - 1, i / 3);
            s.Box("root", new(x * 1.45f, 0.9f + Math.Abs(x) * 0.2f, z * 1.45f - 2.8f), new(0.82f, 0.55f, 0.82f), 0.35f,
                cloths[(i + z * 2) % 4]).Turned(0, i * 7 % 10 - 5, x * 9).Hard();
        }
        Frame(s, 0x7A5638);
        s.Limb("root", new(-1.4f, 1.6f, 2.9f), new(1.4f, 1.6f, 2.9f), 0.7f, 0.7f, cloths[1]).Hard();
        s.Limb("root", new(2.3f, 3, 3.7f), new(2.5f, 5.4f, 3.7f), 0.06f, 0.05f, 0x553A28).Hard();
        s.Strand("root", new(2.5f, 5.1f, 3.7f), new(2.4f, 4.9f, 3), new(2.4f, 4, 2.9f), 0.3f, 0.08f, cloths[0])
            .Squashed(0.25f, 1, 1).Hard();
    });

    /// <summary>It broke under him.</summary>
    public static readonly Sculpt OfStones = new("bed-of-stones", cell: 0.12f, triangles: 700, s =>
    {
        Colour stone = 0x84735F, dark = 0x695B4F;
        // The sign tilts the two halves of the slab against each other, so it looks snapped in the
        // middle. The call inside it doubles again, which makes four feet.
        s.BothSides((_, z) =>
        {
            s.Box("root", new(0, 1.15f, z * 1.9f), new(2.2f, 0.36f, 1.95f), 0.2f, stone).Turned(z * -20, z * 4, 0).Hard();
            s.BothSides((_, x) => s.Box("root", new(x * 1.7f, 0.6f, z * 3.1f), new(0.55f, 0.8f, 0.55f), 0.16f, dark).Turned(0, x * 17,
                0).Hard());
        });
        s.Ball("root", new(0.2f, 2.35f, 2.8f), 0.9f, 0x59607A).Squashed(1.6f, 0.65f, 0.9f).Turned(-20, 0, 0).Hard();
    });

    /// <summary>A scratch for every night. It has no room left.</summary>
    public static readonly Sculpt Tally = new("tally-stone", cell: 0.14f, triangles: 1100, s =>
    {
        Colour stone = 0x3E4660;
        s.Box("root", new(0, 3.4f, -0.3f), new(3.9f, 4.6f, 1), 0.8f, stone).Soft(0.1f);
        // These cuts only take corners off the slab, so they must follow it and come before the
        // stones at its foot.
        foreach (var (x, y, roll) in ((float, float, float)[])[(-4.6f, 8.7f, 38), (3.3f, 9.3f, -20), (5.9f, 5.6f, 9)])
            s.Box("root", new(x, y, 0), new(2.2f, 2, 3), 0, stone).Turned(0, x * 3, roll).Carving().Soft(0.3f);
        s.BothSides((_, x) => s.Box("root", new(x * 3.5f, 0.2f, -0.3f), new(0.8f, 1.2f + x * 0.4f, 1), 0.5f, stone).Turned(0, x * 20, x * 12).Soft(0.1f));
        s.Detail(0.07f, () =>
        {
            for (var five = 0; five < 16; five++)
            {
                // Four groups to a row. Group 6 is column 2 in row 1, at x 0.3 and y 4.25. The z
                // of 0.7 is the front face of the slab, -0.3 + 1, so the two must change together.
                var at = new Vector3(five % 4 * 1.55f - 2.8f, 5.6f - five / 4 * 1.35f, 0.7f);
                for (var i = 0; i < 4; i++)
                    Scratch(at + new Vector3(i * 0.3f, 0.42f, 0), at + new Vector3(i * 0.3f + five % 3 * 0.05f, -0.42f, 0));
                Scratch(at + new Vector3(-0.15f, -0.25f, 0), at + new Vector3(1.1f, 0.25f, 0));
            }
        });

        void Scratch(Vector3 from, Vector3 to) => s.Limb("root", from, to, 0.06f, 0.04f, 0xC6EAF8).Hard().Glowing(0.4f);
    });

    /// <summary>From the floor of the hall to its vault.</summary>
    public static readonly Sculpt IcePillar = new("ice-pillar", cell: 0.2f, triangles: 480, s =>
    {
        // Runs of ice that have grown together, wide at both ends.
        for (var i = 0; i < 6; i++)
        {
            // Without the cast, var would make the colour an int.
            var (way, colour) = (Outwards(i * 60), i % 2 == 0 ? (Colour)0x5AB0E4 : 0x3A7CC4);
            // Each run starts below the floor, passes the axis to the far side at half height, and
            // ends further out at 16. So all six cross and fuse in the middle.
            s.Strand("root", way * 1.3f - Vector3.UnitY, Vector3.UnitY * 6 - way * 0.8f, way * 1.9f + Vector3.UnitY * 16, 0.55f, 0.7f,
                colour).Hard().Shining().Glowing(0.14f);
            s.Limb("root", way * 1.35f, way * 1.5f + Vector3.UnitY * (0.8f + i % 3 * 0.7f), 0.4f, 0.05f, 0xA6DAF4)
                .Hard().Shining().Glowing(0.14f);
        }
    });

    /// <summary>They hang from their origin.</summary>
    public static readonly Sculpt Icicles = new("hall-icicles", cell: 0.14f, triangles: 100, s =>
    {
        for (var i = 0; i < 5; i++)
        {
            // The first hangs at the centre, as i = 0 gives no distance, and the others wind
            // outwards by 137 degrees each. The roots begin 2 above the origin, to be sunk in the
            // vault.
            var root = Outwards(i * 137) * i * 0.5f;
            s.Limb("root", root + Vector3.UnitY * 2, root - Vector3.UnitY * (6.5f - i), 0.8f - i * 0.08f, 0.07f, i % 2 == 0 ? 0x86D8F2u : 0xA6DAF4)
                .Hard().Shining().Glowing(0.3f);
        }
    });

    /// <summary>
    /// Runs once for each side, with x as -1 or 1. The posts are mirrored by it, but in the last
    /// line it shifts the height instead, which gives two bars across the head, at about 1.7 and
    /// 2.7.
    /// </summary>
    static void Frame(Sculptor s, Colour wood) => s.BothSides((_, x) =>
    {
        s.Limb("root", new(x * 2.3f, 0.6f, -3.8f), new(x * 2.3f, 0.6f, 3.8f), 0.3f, 0.34f, wood).Hard();
        s.Limb("root", new(x * 2.3f, -0.3f, 3.7f), new(x * 2.35f, 3.3f, 3.7f), 0.36f, 0.28f, wood).Hard();
        s.Limb("root", new(x * 2.3f, -0.3f, -3.7f), new(x * 2.35f, 1.9f, -3.7f), 0.36f, 0.28f, wood).Hard();
        s.Limb("root", new(-2.3f, 2.2f + x * 0.5f, 3.7f), new(2.3f, 2.3f + x * 0.5f, 3.7f), 0.22f, 0.22f, wood).Hard();
    });
}
