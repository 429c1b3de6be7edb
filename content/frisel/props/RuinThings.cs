/*
 * Sculpts what remains of old masonry: a gate arch, a pillar, a tower, a broken wall and a floor.
 * Blocks are stacked by loops in two alternating or randomly chosen stone tones, with sizes given
 * as half extents and slightly larger than their spacing, so that they overlap. Where chance is
 * used, a seeded generator belongs to the recipe, so the ruin comes out the same each time. Snow
 * and ice are added on top of the stone.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content.Frisel;

/// <summary>What is left of those who once held the pass.</summary>
public static class RuinThings
{
    static readonly Colour stone = 0x84735F, darkStone = 0x695B4F, shadow = 0x23283A, snow = 0xEDF3FA, ice = 0x86D8F2;

    /// <summary>What is left of the gate that closed the pass.</summary>
    public static readonly Sculpt Arch = new("ruin-arch", cell: 0.085f, triangles: 1300, s =>
    {
        var random = new Random(3);
        // Anything from -most to most.
        float Little(float most) => most * (random.NextSingle() * 2 - 1);
        s.BothSides((_, x) =>
        {
            // The first block is centred at -0.78 and lies wholly under the ground as a footing.
            // Its remainder is -1 in C#, not 1, which still counts as odd and gives darkStone.
            // Blocks are 1 high and 0.98 apart, so no gap shows.
            for (var i = -1; i < 5; i++)
                s.Box("root", new(x * 3.5f + Little(0.08f), i * 0.98f + 0.2f, Little(0.08f)), new(0.95f - i * 0.03f, 0.5f, 1), 0.1f,
                    i % 2 == 0 ? stone : darkStone).Turned(0, Little(6), Little(1.5f)).Hard();
            s.Box("root", new(x * 3.5f, 5, 0), new(1.2f, 0.28f, 1.25f), 0.08f, stone).Hard();
        });
        for (var i = 0; i < 9; i++)
        {
            if (i is 6 or 7) continue; // fallen long ago
            // Nine stones share the half circle, 20 degrees each, and the half step aims at the
            // middle of each share: 170 for the first, 90 for the keystone. The two that are
            // skipped, at 50 and 30, leave the gap on the side of positive x.
            var turn = 180 - (i + 0.5f) * 20;
            var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
            // The same angle places the stone and rolls it, so that its sides point to the middle
            // of the arch.
            s.Box("root", new(cos * 3.5f, 5.2f + sin * 3.3f, Little(0.06f)), new(0.66f, 0.56f, 0.85f), 0.08f,
                i % 2 == 0 ? stone : darkStone).Turned(0, 0, turn + Little(3)).Hard();
        }
        s.Ball("root", new(0, 4, 0), 12, snow).Painting().Soft(0.03f).OnTop(0.62f);
        // Ice hangs where water once ran.
        foreach (var (x, y, length) in
            ((float, float, float)[])[(-2.4f, 6.6f, 1.3f), (-1.9f, 7.2f, 0.9f), (-1.3f, 7.7f, 1.5f), (-0.5f, 7.9f, 1), (0.1f, 8, 1.7f),
                (0.5f, 7.9f, 0.8f)])
            s.Limb("root", new(x, y, 0.3f), new(x, y - length, 0.3f), 0.13f, 0.015f, ice).Hard(0.01f).Shining().Glowing(0.2f);
    });

    /// <summary>Drums that frost has pushed apart.</summary>
    public static readonly Sculpt Pillar = new("ruin-pillar", cell: 0.05f, triangles: 360, s =>
    {
        s.Box("root", new(0, -0.25f, 0), new(0.72f, 0.65f, 0.72f), 0.05f, darkStone).Turned(0, 8, 0).Hard();
        // Drums are 0.97 apart and 1 high, so they still touch although the middle one is pushed
        // 0.07 aside and each is turned 17 degrees further.
        for (var i = 0; i < 3; i++)
            s.Box("root", new(i % 2 * 0.07f, 0.88f + i * 0.97f, i * 0.03f), new(0.48f - i * 0.02f, 0.5f, 0.48f - i * 0.02f), 0.09f,
                i % 2 == 0 ? stone : darkStone).Turned(0, i * 17, i * 2).Hard();
        s.Box("root", new(-0.05f, 3.45f, 0.06f), new(0.68f, 0.17f, 0.68f), 0.05f, darkStone).Turned(0, 25, 5).Hard();
        // It has the turn of the slab below it and must keep it, or the snow would stick out at
        // the corners.
        s.Box("root", new(-0.06f, 3.72f, 0.06f), new(0.71f, 0.17f, 0.71f), 0.17f, snow).Turned(0, 25, 5).Soft(0.05f);
        s.Limb("root", new(0.4f, 3.4f, 0.45f), new(0.4f, 2.5f, 0.45f), 0.1f, 0.02f, ice).Hard().Shining().Glowing(0.2f);
        s.Ball("root", new(0, 2, 0), 6, snow).Painting().Soft(0.02f).OnTop(0.6f);
    });

    /// <summary>Its roof is gone, and ice has grown from it that shines as far as the camp.</summary>
    public static readonly Sculpt Tower = new("ruin-tower", cell: 0.16f, triangles: 1100, s =>
    {
        // Storeys overlap by 0.1 and narrow from 2.9 to 2.34. The remainder gives turns of -3, 2,
        // 0, -2 and 3 degrees, which look uneven without any chance.
        for (var i = 0; i < 5; i++)
            s.Box("root", new(0, i * 2.8f, 0), new(2.9f - i * 0.14f, 1.45f, 2.9f - i * 0.14f), 0.15f, i % 2 == 0 ? darkStone : stone)
                .Turned(0, i * 5 % 7 - 3, 0).Hard();
        s.Box("root", new(0, 13, 0), new(3.1f, 0.55f, 3.1f), 0.12f, stone).Hard();
        // Adding the height to 13.4 keeps every foot there, just inside the parapet that ends at
        // 13.55. Only the tops differ: 16 for the highest, 14.1 for the lowest.
        foreach (var (x, z, height) in
            ((float, float, float)[])[(-1, -1, 1.3f), (1, -1, 1.1f), (-1, 1, 1), (0, 1, 0.7f), (-1, 0, 0.9f), (1, 1, 0.35f)])
            s.Box("root", new(x * 2.4f, 13.4f + height, z * 2.4f), new(0.7f, height, 0.7f), 0.1f, stone).Hard();
        s.Ball("root", Vector3.Zero, 30, snow).Painting().Soft(0.02f).OnTop(0.62f);
        s.Detail(0.16f, () =>
        {
            // Each dark box runs right through the tower and shows as a window at both ends. Its
            // half length must exceed that of the storey: 2.7 against 2.62, and 2.45 against 2.34.
            foreach (var (y, half) in ((float, float)[])[(5.7f, 2.7f), (10.6f, 2.45f)])
                foreach (var yaw in (float[])[0, 90])
                    s.Box("root", new(0, y, 0), new(0.4f, 0.85f, half), 0.05f, shadow).Turned(0, yaw + 2, 0).Hard();
            foreach (var (x, z, height, roll) in
                ((float, float, float, float)[])[(0, 0, 6.5f, -4), (1.2f, 0.5f, 4, -24), (-1, -0.4f, 4.4f, 18)])
                s.Gem("root", new(x, 14.6f, z), height, ice).Squashed(0.24f, 1, 0.24f).Turned(0, 0, roll).Hard().Shining().Glowing(0.8f);
        });
    });

    /// <summary>Seven metres of wall, along x.</summary>
    public static readonly Sculpt BrokenWall = new("ruin-wall", cell: 0.08f, triangles: 520, s =>
    {
        var random = new Random(9);
        // From the ground up: where a row begins, and how long its blocks are.
        (float From, float[] Blocks)[] rows = [(-3.5f, [2.1f, 1.4f, 2, 1.5f]), (-3.4f, [1.2f, 2.2f, 1.7f]), (-3.5f, [1.9f, 1.5f]),
            (-3.2f, [1.6f])];
        for (var row = 0; row < rows.Length; row++)
        {
            // x is a copy that moves along the row as blocks are laid, while From stays as it is
            // for the snow.
            var (x, blocks) = rows[row];
            // The lowest row reaches down to -1.2, so the wall has no gap on uneven ground.
            var (bottom, top) = (row == 0 ? -1.2f : row - 0.2f, row + 0.8f);
            foreach (var length in blocks)
            {
                // One draw decides offset, tone and roll together; only the yaw gets its own.
                var chance = random.NextSingle();
                s.Box("root", new(x + length / 2, (bottom + top) / 2, 0.2f * chance - 0.1f),
                    new(length / 2 + 0.02f, (top - bottom) / 2 + 0.02f, 0.6f), 0.12f, chance > 0.5f ? stone : darkStone)
                    .Turned(0, 12 * random.NextSingle() - 6, 4 * chance - 2).Hard();
                x += length;
            }
            // Snow lies where the next row has fallen.
            var covered = row + 1 < rows.Length ? rows[row + 1].From + rows[row + 1].Blocks.Sum() : rows[row].From;
            // From the end of the row above to the end of this one: the lowest row ends at 3.5 and
            // the next at 1.7, so the snow is centred at 2.6. A row must not end beyond the one
            // below it, or the width would turn negative. The top row is covered from its start.
            s.Box("root", new((covered + x) / 2, top + 0.08f, 0), new((x - covered) / 2 + 0.08f, 0.2f, 0.74f), 0.2f, snow).Soft(0.05f);
        }
    });

    /// <summary>The floor of a hall, in rings, as far as the wind keeps it bare.</summary>
    public static readonly Sculpt Flagstones = new("ruin-floor", cell: 0.09f, triangles: 560, s =>
    {
        var random = new Random(6);
        foreach (var (radius, count) in ((float, int)[])[(6.4f, 17), (8.5f, 22)])
            for (var i = 0; i < count; i++)
            {
                // The draw is made for missing slabs too, so changing the 0.15 leaves the others
                // as they were.
                var (yaw, chance) = (i * 360f / count, random.NextSingle());
                if (chance < 0.15f) continue;
                s.Box("root", Vector3.Transform(new(0, -0.19f, radius), Angles.Turn(yaw)), new(1.02f, 0.22f, 0.95f), 0.04f,
                    chance > 0.6f ? darkStone : Rocks.Slate).Turned(0, yaw + 6 * chance - 3, 0).Hard();
            }
    });
}
