/*
 * Builds the big landmarks as Sculpts, mostly from loops that set stones, strips or beams around a
 * circle or along a row. Variety comes from remainders of the loop counters and, in the nest, from
 * a random row with a fixed seed, so a shape comes out the same each time. Whatever belongs to the
 * leaning tower goes through one tilt, and TowersTop repeats its angles for the fire: change both
 * together.
 */
using System.Numerics;
using Engine;
using Workshop;
using static Content.PropKit;
using static Content.Skae.WarThings;

namespace Content.Skae;

/// <summary>What the places are remembered by.</summary>
public static class GreatThings
{
    static readonly Colour steel = 0x646A82, darkSteel = 0x4C5064, stone = 0x6C6878, darkStone = 0x504C5C, cold = 0x70D8FF;

    /// <summary>A giant has left his helmet. Garrow's forge is in it, and glows through the visor, at +z.</summary>
    public static readonly Sculpt Helmet = new("giant-helmet", cell: 0.11f, triangles: 1900, s =>
    {
        s.Limb("root", Up(0.4f), Up(3.7f), 3.2f, 2.6f, steel).Soft(0.1f);
        // Hollows the shell. Its radius is 0.4 less than the outer one at both ends, which leaves
        // the thickness of the wall.
        s.Limb("root", Up(0), Up(3.4f), 2.8f, 2.2f, darkSteel).Carving().Hard();
        // The box reaches from y = -8 to 0 and cuts off all that the round shapes have below the
        // ground.
        s.Box("root", Up(-4), new(9, 4, 9), 0, darkSteel).Carving().Hard();
        s.Limb("root", new(0, 0.3f, 2.4f), new(0, 1.9f, 3), 1.35f, 1.25f, darkSteel).Carving().Hard();
        // The slit that he looked through, and breathing holes.
        s.BothSides((_, x) =>
        {
            s.Box("root", new(x * 1.35f, 4.1f, 2.6f), new(0.95f, 0.2f, 1.4f), 0.1f, darkSteel).Turned(0, x * 24, x * -10).Carving().Hard();
            // Stretched four times along z, each hole reaches 0.68 to either side, enough to go
            // through the wall.
            for (var i = 0; i < 3; i++) s.Ball("root", new(x * (1.9f + i % 2 * 0.35f), 1.3f + i * 0.62f, 2.4f), 0.17f, darkSteel).Squashed(1, 1, 4).Carving().Hard();
            s.Strand("root", new(x * 2.5f, 4.4f, 0), new(x * 5.2f, 4.6f, 0.2f), new(x * 4.9f, 8, 0.6f), 0.62f, 0.08f, 0xC8B490).Hard();
            s.Ring("root", new(x * 2.55f, 4.3f, 0), 0.66f, 0.16f, Gold).Turned(0, 0, 70 * x).Hard().Shining(0.5f);
        });
        // Colours the inside only: 2.88 lies between the hollow's 2.8 and the shell's 3.2, so the
        // paint reaches the inner wall but not the outer face.
        s.Limb("root", Up(-0.4f), Up(3.4f), 2.88f, 2.3f, 0x1E1A22).Painting().Hard();
        s.Ball("root", Up(-0.2f), 2.3f, 0xC83A10).Painting().Soft(0.5f).Glowing(0.5f);
        s.Ring("root", Up(3.3f), 2.95f, 0.2f, Gold).Squashed(1, 1.3f, 1).Hard().Shining(0.5f);
        s.Limb("root", new(0, 2.6f, 3.05f), new(0, 6.4f, 0.8f), 0.25f, 0.3f, Gold).Hard().Shining(0.5f);
        s.Ring("root", Up(0.1f), 3.3f, 0.3f, darkSteel).Hard();
        // It has a chimney now.
        s.Limb("root", new(-0.8f, 5.6f, -0.9f), new(-0.9f, 8, -1), 0.42f, 0.34f, Iron).Hard();
        s.Ring("root", new(-0.9f, 8, -1), 0.36f, 0.09f, Iron).Hard();
    });

    /// <summary>The largest standard of the army. It bends over the edge, to +z.</summary>
    public static readonly Sculpt BentStandard = new("bent-standard", cell: 0.09f, triangles: 800, s =>
    {
        s.Strand("root", new(0, -0.6f, -0.4f), new(0, 11, -1.6f), new(0, 11.2f, 5.4f), 0.36f, 0.16f, Beam).Hard();
        s.Gem("root", new(0, 11.2f, 5.9f), 0.8f, Gold).Squashed(0.6f, 0.6f, 1).Hard().Shining().Glowing(0.2f);
        s.Limb("root", new(-2.1f, 10.6f, 4), new(2.1f, 10.8f, 4), 0.14f, 0.14f, Beam).Hard();
        for (var i = -3; i <= 3; i++)
        {
            // The remainder keeps the sign of i, so the lengths grow evenly from 1.15 at i = -3
            // through 3.4 in the middle to 5.65 at i = 3, and the hem slants.
            var length = 3.4f + i * 5 % 4 * 0.75f;
            s.Strand("root", new(i * 0.58f, 10.65f, 4), new(i * 0.58f, 9.9f - length * 0.4f, 4.2f), new(i * 0.6f + 0.3f, 10.6f - length, 3.5f), 0.34f, 0.2f, Cloth)
                .Squashed(1, 1, 0.3f).Hard(0.05f).Glowing(0.12f);
        }
        s.Gem("root", new(0.1f, 9.1f, 4.25f), 0.95f, Gold).Squashed(0.8f, 1, 0.25f).Hard().Glowing(0.2f);
        for (var i = 0; i < 6; i++) s.Ball("root", Around(i * 60, 0.9f, 0), 0.6f, Basalt.Tones[i % 3]).Squashed(1, 0.8f, 1).Turned(0, i * 50, 0).Hard();
    });

    /// <summary>It leans to +x, and burns on top without warming anybody.</summary>
    public static readonly Sculpt LeaningTower = new("leaning-tower", cell: 0.16f, triangles: 1500, s =>
    {
        // The leaning of the whole tower. Positions are turned by it, while each stone gets the
        // same -3 and -11 in its own Turned; with only one of the two, the courses would come
        // apart.
        var tilt = Angles.Rotation(-3, 0, -11);
        for (var row = 0; row < 9; row++)
        {
            var (y, radius) = (row * 1.9f, 2.7f - row * 0.09f);
            for (var i = 0; i < 9; i++)
            {
                // Breaks the top two courses. As i runs from 0 to 8, the remainder takes each
                // value once, so row 7 loses two stones (i = 1 and 6) and row 8 three (1, 5 and
                // 6).
                if (row > 6 && (i * 2 + row) % 9 < row - 5) continue;
                // Odd rows are shifted by 20 degrees, half a stone, so that the joints don't stand
                // above each other.
                var at = Vector3.Transform(Around(i * 40 + row % 2 * 20, radius, y), tilt);
                s.Box("root", at, new(0.98f, 0.97f, 0.55f), 0.22f, (i + row * 2) % 5 < 2 ? darkStone : stone).Turned(-3, i * 40 + row % 2 * 20, -11).Hard();
            }
        }
        // A solid core behind the stones. It reaches into their backs, so nobody sees through the
        // joints or the gaps.
        s.Limb("root", default, Vector3.Transform(Up(14.6f), tilt), 2.3f, 1.7f, darkStone).Hard();
        s.Detail(0.09f, () =>
        {
            // The windows draw in with height almost as the wall does, and so stand out about
            // equally far at each height.
            foreach (var (y, degrees) in ((float, float)[])[(6, 10), (9.6f, 150), (11.4f, 60)])
                s.Box("root", Vector3.Transform(Around(degrees, 2.95f - y * 0.045f, y), tilt), new(0.42f, 0.9f, 0.45f), 0.3f, cold)
                    .Turned(-3, degrees, -11).Hard().Glowing(0.7f);
        });
        for (var i = 0; i < 8; i++)
            s.Ball("root", Around(i * 45 + 10, 3.2f + i % 2 * 0.7f, 0), 0.8f + i % 3 * 0.2f, i % 2 == 0 ? stone : darkStone).Squashed(1, 0.7f, 1).Hard();
    });
    /// <summary>Where its fire burns.</summary>
    public static readonly Vector3 TowersTop = Vector3.Transform(Up(16.2f), Angles.Rotation(-3, 0, -11));

    /// <summary>Masts, beams and whole roofs, woven by somebody with time at night. Its rim is open at +z.</summary>
    public static readonly Sculpt Nest = new("skaes-nest", cell: 0.18f, triangles: 1000, s =>
    {
        // The seed fixes the nest. Every draw moves the row on, so one more or one fewer changes
        // all beams after it.
        var random = new Random(8);
        for (var row = 0; row < 4; row++)
            for (var i = 0; i < 12; i++)
            {
                var degrees = i * 30 + row * 13;
                var radius = 5 + row * 0.42f + random.NextSingle() * 0.8f;
                // Leaves out upper beams that start within 20 degrees of 0. The remainder brings
                // angles to -180 to 180: in row 2, i = 11 gives 356, which becomes -4 and is
                // skipped.
                if (row > 1 && MathF.Abs(float.Ieee754Remainder(degrees, 360)) < 20) continue;
                var from = Around(degrees, radius, row * 0.95f + random.NextSingle() * 0.6f);
                // A beam spans 40 to 58 degrees while starts are 30 apart, so each one crosses the
                // next.
                var to = Around(degrees + 40 + 18 * random.NextSingle(), radius + 0.3f, row * 0.95f + 0.4f + random.NextSingle() * 0.9f);
                s.Limb("root", from, to, 0.34f, 0.24f, ((i + row) % 4) switch { 0 => Charred, 1 => Pale, _ => Beam }).Hard();
            }
        for (var i = 0; i < 9; i++)
            s.Limb("root", Around(i * 40 + 25, 5.6f, 2.2f), Around(i * 40 + 40, 7.8f + i % 3, 4.6f + i % 4 * 0.8f), 0.28f, 0.09f, i % 2 == 0 ? Beam : Charred).Hard();
        s.Ring("root", Up(0.5f), 5.5f, 0.9f, Charred).Hard();
        s.Ball("root", Up(-0.3f), 5.2f, 0x54403C).Squashed(1, 0.2f, 1).Soft(0.3f);
        s.Strand("root", Around(100, 6.4f, 3), Around(110, 7.4f, 2.2f), Around(115, 6.8f, 0.6f), 0.6f, 0.25f, Cloth).Squashed(1, 1, 0.3f).Hard();
        s.Strand("root", Around(-70, 6.4f, 3.4f), Around(-76, 7.6f, 2.4f), Around(-80, 7, 0.4f), 0.5f, 0.25f, 0x3E5A88).Squashed(1, 1, 0.3f).Hard();
    });
}
