/*
 * Builds the dens and leavings of wolves and goblins: a rock den, a carcass, bones, a totem,
 * stakes and a hut. Each Sculpt carries its own recipe, and Skull adds the same horned head to the
 * carcass and the totem at different sizes. In the den and the hut the order of steps matters,
 * since painting and carving work on shapes that are already there.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content.Frisel;

/// <summary>What tells who lives in a place, before he is seen.</summary>
public static class LairThings
{
    static readonly Colour dark = 0x12141F, snow = 0xEDF3FA, ice = 0x9FDFF5, bone = 0xB8A07A,
        wood = 0x4C382C, cutWood = 0xC79A62, hide = 0x66502F, warPaint = 0x7A261E, moss = 0x3F6230, eyes = 0xC8F03A;

    /// <summary>Slabs that lean on each other over a dark hole.</summary>
    public static readonly Sculpt Den = new("wolf-den", cell: 0.11f, triangles: 800, s =>
    {
        (Vector3 Middle, Vector3 Half, Vector3 Turn)[] slabs =
        [
            (new(-2.7f, 1, -0.4f), new(1.1f, 2.4f, 2.6f), new(0, -12, -16)),
            (new(2.8f, 0.9f, -0.5f), new(1.2f, 2.3f, 2.6f), new(0, 14, 20)),
            (new(0, 3.4f, -0.2f), new(3.3f, 0.65f, 2.9f), new(-7, 6, 6)), (new(-0.8f, 4.4f, -1.5f), new(1.9f, 0.7f, 1.8f), new(-4, 28, -7)),
            (new(0, 1.2f, -2.6f), new(3, 2.4f, 0.8f), new(8, 0, 0)),
        ];
        // The index picks the rock tone, so the fourth slab repeats that of the first. All slabs
        // are grown by 0.25 on every axis before the corners are rounded by 0.95.
        foreach (var (i, (middle, half, turn)) in slabs.Index())
            s.Box("root", middle, half + new Vector3(0.25f), 0.95f, Rocks.Tones[i % 3]).Turned(turn.X, turn.Y, turn.Z).Hard();
        // Takes the slabs at index 2 and 3, the two that form the roof, so the order of the list
        // matters. The with applies before the product: half (3.3, 0.65, 2.9) becomes (2.97, 0.36,
        // 2.61), a flat cushion with the same tilt as its slab.
        foreach (var (middle, half, turn) in slabs[2..4])
            s.Box("root", middle + new Vector3(0, half.Y + 0.1f, 0), half with { Y = 0.4f } * 0.9f, 0.36f, snow)
                .Turned(turn.X, turn.Y, turn.Z).Soft(0.3f);
        // A ball of radius 12 encloses the whole den, so this paint reaches all the slabs, and
        // OnTop keeps it to surfaces that face upwards. The dark hole and the icicles are added
        // afterwards.
        s.Ball("root", Vector3.Zero, 12, snow).Painting().Soft(0.02f).OnTop(0.62f);
        s.Detail(0.11f, () =>
        {
            s.Box("root", new(0, 1.1f, -0.2f), new(2.1f, 1.9f, 1.3f), 0.1f, dark).Hard();
            // The x * 0.1 lets the row of icicles follow the roof slab, which is tilted by 6
            // degrees: that rises about 0.1 per metre.
            foreach (var (x, length) in ((float, float)[])[(-1.7f, 0.9f), (-1.2f, 0.5f), (-0.3f, 0.7f), (0.9f, 0.5f), (1.5f, 1.1f)])
                s.Limb("root", new(x, 3.2f + x * 0.1f, 2.4f), new(x, 2.9f + x * 0.1f - length, 2.4f), 0.16f, 0.02f, ice)
                    .Hard().Shining().Glowing(0.25f);
        });
    });

    /// <summary>The ribs and the head of something with horns, along x.</summary>
    public static readonly Sculpt Carcass = new("carcass", cell: 0.035f, triangles: 700, s =>
    {
        s.Strand("root", new(-1.5f, 0, 0), new(-0.2f, 0.2f, 0.1f), new(1.1f, 0.12f, 0), 0.06f, 0.1f, bone).Hard();
        for (var i = 0; i < 5; i++)
        {
            // Ribs are largest near index 2.6 and shrink to both ends: 0.64 for the first, 0.94
            // for the fourth and 0.80 for the last.
            var (x, size) = (-0.9f + i * 0.38f, 1 - MathF.Abs(i - 2.6f) * 0.14f);
            s.BothSides((_, z) => s.Strand("root", new(x, 0.08f, 0), new(x, 0.25f * size, z * 1.1f * size),
                new(x - 0.15f, 1.2f * size, z * 0.3f), 0.07f, 0.03f, bone).Hard());
        }
        Skull(s, new(1.5f, 0.22f, 0.15f), 1);
    });

    /// <summary>Low enough to fight over.</summary>
    public static readonly Sculpt Bones = new("bones", cell: 0.025f, triangles: 220, s =>
    {
        foreach (var (from, to) in
            ((Vector3, Vector3)[])[(new(-0.5f, 0.03f, 0), new(0.2f, 0.05f, 0.3f)), (new(0.1f, 0.03f, -0.4f), new(0.6f, 0.04f, -0.1f))])
        {
            s.Limb("root", from, to, 0.04f, 0.04f, bone).Soft(0.03f);
            foreach (var end in (Vector3[])[from, to])
                s.BothSides((_, z) => s.Ball("root", end + new Vector3(-z * 0.02f, 0, z * 0.04f), 0.06f, bone).Soft(0.03f));
        }
    });

    public static readonly Sculpt Totem = new("goblin-totem", cell: 0.04f, triangles: 700, s =>
    {
        s.Limb("root", new(0, -0.5f, 0), new(0.06f, 3.5f, 0), 0.2f, 0.14f, wood).Hard();
        s.Limb("root", new(-0.95f, 2.75f, 0), new(0.95f, 2.9f, 0), 0.06f, 0.06f, wood).Hard();
        // A mask with the ears of those who carved it.
        s.Ball("root", new(0, 1.8f, 0.16f), 0.42f, moss).Squashed(1, 1.3f, 0.55f).Hard();
        s.Box("root", new(0, 1.55f, 0.36f), new(0.22f, 0.06f, 0.05f), 0.03f, dark).Hard();
        s.BothSides((_, x) =>
        {
            s.Limb("root", new(x * 0.3f, 1.9f, 0.14f), new(x * 0.85f, 2.2f, 0.1f), 0.14f, 0.02f, moss).Hard();
            s.Limb("root", new(x * 0.16f, 1.5f, 0.38f), new(x * 0.24f, 1.76f, 0.46f), 0.05f, 0.015f, bone).Hard();
            s.Gem("root", new(x * 0.17f, 1.95f, 0.36f), 0.13f, eyes).Squashed(1, 0.6f, 0.6f).Turned(0, 0, x * 20).Hard().Glowing(0.9f);
            // Here x also shifts the height without mirroring, so one rag ends at 2.05 and the
            // other at 1.75 and they hang unevenly.
            s.Limb("root", new(x * 0.78f, 2.78f, 0.03f), new(x * 0.9f, 1.9f + x * 0.15f, 0.03f), 0.17f, 0.04f, warPaint)
                .Squashed(1, 1, 0.3f).Hard();
        });
        // Rests on the pole's upper end, so x 0.06 and height 3.5 have to follow the pole if that
        // changes.
        Skull(s, new(0.06f, 3.5f, 0.1f), 1.2f);
    });

    /// <summary>Three and a half metres of sharpened poles, which point ahead.</summary>
    public static readonly Sculpt Stakes = new("goblin-stakes", cell: 0.045f, triangles: 360, s =>
    {
        for (var i = 0; i < 6; i++)
        {
            // Even poles stand behind and lean 0.95 forwards, odd ones stand in front and lean
            // 0.45 back, so the two rows cross.
            var foot = new Vector3(-1.5f + i * 0.6f, -0.4f, i % 2 == 0 ? -0.5f : 0.25f);
            // The remainder of i * 7 by 5 runs 0, 2, 4, 1, 3, 0, which scatters the sideways lean
            // between -0.24 and 0.24 without Random.
            var way = new Vector3(i * 7 % 5 * 0.12f - 0.24f, 1.6f + i % 3 * 0.2f, i % 2 == 0 ? 0.95f : -0.45f);
            s.Limb("root", foot, foot + way, 0.12f, 0.1f, wood).Hard();
            // Carries on along the same direction for another quarter of the length, so the point
            // stays in line with its pole.
            s.Limb("root", foot + way, foot + way * 1.25f, 0.105f, 0.02f, i % 3 == 1 ? warPaint : cutWood).Hard();
        }
        s.Limb("root", new(-1.8f, 0.6f, 0), new(1.8f, 0.7f, 0), 0.1f, 0.09f, wood).Hard();
    });

    /// <summary>Hides over poles, with tusks at the door.</summary>
    public static readonly Sculpt Hut = new("goblin-hut", cell: 0.06f, triangles: 700, s =>
    {
        s.Limb("root", new(0, -0.3f, 0), new(0, 3, 0), 1.85f, 0.16f, hide).Hard();
        // The cone's lower end is a ball of radius 1.85 that bulges far into the ground. This box
        // removes all of it below y -0.4, and comes before the poles and the tusks.
        s.Box("root", new(0, -2.4f, 0), new(3, 2, 3), 0, hide).Carving().Hard();
        s.Ring("root", new(0, 1.75f, 0), 0.8f, 0.13f, warPaint).Turned(5, 0, 4).Hard();
        s.Limb("root", new(0, 0, 1.36f), new(0, 1.2f, 1), 0.62f, 0.2f, dark).Hard();
        for (var i = 0; i < 5; i++)
        {
            // The 36 degrees put the door at +z midway between two poles, at 36 and 324 degrees.
            var outward = Vector3.Transform(Vector3.UnitZ, Angles.Turn(i * 72 + 36));
            // The upper end lies 0.4 past the middle on the other side, so the poles cross above
            // the hide at a height of about 3.4.
            s.Limb("root", outward * 2 - Vector3.UnitY * 0.2f, outward * -0.4f + Vector3.UnitY * 4.1f, 0.08f, 0.05f, wood).Hard();
        }
        s.BothSides((_, x) => s.Strand("root", new(x * 0.8f, -0.2f, 1.8f), new(x * 1.3f, 1.1f, 2.1f), new(x * 0.35f, 1.9f, 1.8f), 0.14f,
            0.03f, bone).Hard());
    });

    /// <summary>
    /// The head looks along +z and slightly down from the given point. At scales offsets and the
    /// radii are scaled beside it, so a size of 1.2 enlarges the whole skull evenly; a new shape
    /// here needs both.
    /// </summary>
    static void Skull(Sculptor s, Vector3 at, float size)
    {
        Vector3 At(float x, float y, float z) => at + new Vector3(x, y, z) * size;
        s.Limb("root", at, At(0, -0.2f, 0.34f), 0.24f * size, 0.12f * size, bone).Hard();
        s.BothSides((_, x) =>
        {
            s.Strand("root", At(x * 0.15f, 0.1f, 0), At(x * 0.7f, 0.15f, 0), At(x * 0.55f, 0.65f, 0.1f), 0.08f * size, 0.02f * size, bone)
                .Hard();
            s.Ball("root", At(x * 0.11f, 0.02f, 0.18f), 0.07f * size, dark).Hard();
        });
    }
}
