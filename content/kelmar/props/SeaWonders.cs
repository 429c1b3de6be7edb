/*
 * Models the large landmarks of the coast, the two halves of a waterfall, a rainbow and a shining
 * shell. The sculpts stand alone, except that Waterfall and Spring are laid over each other by
 * SeaRocks.Fall and must agree in their coordinates. The rocks take their colours from
 * SeaRocks.Tones. Many shapes vary by remainders of the loop counter instead of random numbers, so
 * they come out the same each time.
 */
using System.Numerics;
using Engine;
using Workshop;
using static Content.PropKit;

namespace Content.Kelmar;

/// <summary>The great rocks by which places are remembered, and falling water. All of it faces +z.</summary>
public static class SeaWonders
{
    /// <summary>
    /// Reading Tones sets up SeaRocks first. Its static fields must not read a sculpt from here in
    /// turn, or one class would find the other's fields still empty.
    /// </summary>
    static readonly Colour light = SeaRocks.Tones[2], middle = SeaRocks.Tones[0], dark = SeaRocks.Tones[1], orange = 0xE8703C, rose = 0xE05C7C;

    /// <summary>One comes out of its throat and stands on its lip.</summary>
    public static readonly Sculpt Snapjaw = new("snapjaw", cell: 0.2f, triangles: 2300, s =>
    {
        s.BothSides((_, x) =>
        {
            s.Limb("root", new(x * 5.2f, -1, -2), new(x * 4.6f, 4.6f, -2.4f), 2.3f, 1.9f, middle).Soft(0.5f);
            // The upper jaw. The teeth below repeat its ends as numbers: z runs 7.8 from -2.2, x
            // falls by 1.8 and y rises by 3.8, so a change here has to be carried over to them.
            s.Limb("root", new(x * 4.4f, 4.8f, -2.2f), new(x * 2.6f, 8.6f, 5.6f), 1.9f, 1, light).Soft(0.8f);
            s.Limb("root", new(x * 5, -0.6f, 0), new(x * 4.6f, 1, 5), 1.5f, 0.7f, dark).Soft(0.4f);
            for (var i = 0; i < 4; i++)
            {
                // Out of the middle of the upper jaw, and well below it.
                var along = (i * 1.5f + 2.4f) / 7.8f;
                // At z = 0.2 the first tooth is 2.4 / 7.8, about 0.31, along the jaw, and the last
                // about 0.88. Roots follow the jaw's slope, 0.6 below its middle, while tips climb
                // faster, so the teeth shorten from about 2.2 to 1.7 towards the front.
                s.Limb("root", new(x * (4.2f - 1.8f * along), 4.2f + 3.8f * along, 0.2f + i * 1.5f), new(x * (3.7f - 1.8f * along), 1.7f + 4.7f * along, 0.7f + i * 1.5f), 0.6f, 0.08f, 0xF0E4CC).Hard().Shining(0.2f);
                s.Limb("root", new(x * 4.9f, 1, 0.6f + i * 1.3f), new(x * 4.6f, 2.6f - i * 0.2f, 0.7f + i * 1.35f), 0.5f, 0.08f, 0xF0E4CC).Hard().Shining(0.2f);
            }
            s.Ball("root", new(x * 3.4f, 8.3f, 0.6f), 0.95f, dark).Soft(0.2f);
            s.Ball("root", new(x * 3.9f, 8.5f, 0.9f), 0.5f, 0x3C3028).Hard();
        });
        s.Limb("root", new(0, 7, -3), new(0, 9.3f, 4.4f), 3.4f, 1.9f, light).Squashed(1.1f, 0.6f, 1).Soft(0.9f);
        s.Ball("root", new(0, 9.6f, 5.4f), 1.5f, middle).Squashed(1.5f, 0.7f, 1).Soft(0.6f);
    });

    /// <summary>What the sea has left of a reef: one walks through below it.</summary>
    public static readonly Sculpt ReefArch = new("reef-arch", cell: 0.2f, triangles: 1900, s =>
    {
        s.Strand("root", new(-8, -1, 0), new(-6.5f, 15.5f, 0.6f), new(7.6f, -1, -0.4f), 2.1f, 2.5f, middle).Soft(0.3f);
        for (var i = 0; i < 16; i++)
        {
            // Runs from 0.06 to 0.93, which keeps the growth off the two feet of the arch.
            var t = 0.06f + i * 0.058f;
            // The point at t on the curve of the Strand above, whose three points are repeated
            // here; they must stay the same for the coral to sit on the rock.
            var at = Vector3.Lerp(Vector3.Lerp(new(-8, -1, 0), new(-6.5f, 15.5f, 0.6f), t), Vector3.Lerp(new(-6.5f, 15.5f, 0.6f), new(7.6f, -1, -0.4f), t), t);
            // The last angle goes from 60 to -60 along the arch, so growth leans away from it on
            // both sides, and the remainder throws it to and fro between -70 and 69. At 1.9 from
            // the middle it is rooted within the rock, which is at least 2.1 thick.
            var outwards = Vector3.Transform(Vector3.UnitY, Angles.Rotation(i * 83 % 140 - 70, 0, 60 - i * 8)) * 1.9f;
            s.Ball("root", at + outwards, 0.8f + i * 7 % 4 * 0.22f, i % 3 == 0 ? orange : i % 3 == 1 ? rose : light).Squashed(1, 0.8f, 1).Soft(0.15f);
            if (i % 2 == 0) s.Limb("root", at + outwards, at + outwards * 1.9f, 0.3f, 0.16f, i % 4 == 0 ? 0xFF9858 : orange).Soft(0.1f);
        }
    });

    /// <summary>Twelve metres of falling water.</summary>
    public static readonly Sculpt Waterfall = new("waterfall", cell: 0.2f, triangles: 340, s =>
    {
        // It spreads out where it lands.
        for (var i = -2; i <= 2; i++) s.Ball("root", new(i * 1.2f, 0, 1.5f - Math.Abs(i) * 0.2f), 1, 0x8CD4F4).Squashed(1, 0.4f + i % 2 * i * 0.12f, 0.9f).Soft(0.3f);
        // The streams start 0.75 apart and land 1.05 apart, always closer than their own
        // thickness, so they join into one sheet. In C# -1 % 2 is -1, so the bend is at 12.4 on
        // one side and at 13 on the other.
        for (var i = -2; i <= 2; i++)
            s.Strand("root", new(i * 0.75f, 12.2f, -2.2f), new(i * 0.8f, 12.7f + i % 2 * 0.3f, 0.4f), new(i * 1.05f, -0.5f, 0.9f), 0.6f, 0.85f, 0x8CD4F4).Squashed(1, 1, 0.55f).Soft(0.3f);
    });

    /// <summary>The crag that it comes out of: a spring below a roof of stone, and a lip that the water has worn.</summary>
    public static readonly Sculpt Spring = new("spring", cell: 0.2f, triangles: 1900, s =>
    {
        // Each layer lies a little askew on the one below, and the higher, the narrower.
        for (var i = 0; i < 5; i++)
            s.Box("root", new(i * 5 % 3 * 0.4f - 0.4f, 0.2f + i * 2.5f, -3.9f), new(5.3f - i * 0.32f + i % 2 * 0.35f, 1.5f, 3.3f - i * 0.1f), 0.9f, i % 2 == 0 ? middle : light).Turned(0, i * 37 % 11 - 5, 0).Soft(0.12f);
        s.Box("root", new(0.2f, 13.2f, -5), new(4.4f, 2.3f, 2), 0.9f, middle).Soft(0.12f);
        s.BothSides((_, x) =>
        {
            for (var i = 0; i < 5; i++)
            {
                // Gives five different offsets, from 0 to 0.88. The 2 added on one side shifts the
                // sequence, so left and right never match at the same height.
                var odd = (i * 7 + (x > 0 ? 2 : 0)) % 5 * 0.22f;
                s.Box("root", new(x * (4.3f + odd * 0.5f - i * 0.1f), 0.9f + i * 2.9f + odd, -1.9f - odd - i * 0.2f), new(1.7f + odd * 0.6f, 1.7f - odd * 0.3f, 2.2f), 0.95f, odd > 0.4f ? light : middle)
                    .Turned(0, x * (odd * 22 - 8), x * (odd * 8 - 4)).Soft(0.12f);
            }
            s.Ball("root", new(x * 3.7f, 0, 1), 0.9f, dark).Squashed(1.2f, 0.8f, 1).Soft(0.08f);
        });
        // Adding 3 keeps the remainder from going negative. The stones bend back at the ends, from
        // z = 2.7 in the middle to 1.35, round the place where the water lands.
        for (var i = -3; i <= 3; i++) s.Ball("root", new(i * 1.05f, 0, 2.7f - i * i * 0.15f), 0.42f + (i + 3) * 5 % 3 * 0.12f, i % 2 == 0 ? dark : middle).Squashed(1.25f, 0.75f, 1).Soft(0.06f);
        s.Box("root", new(0, 15.2f, -3.3f), new(4.7f, 0.95f, 3), 0.85f, light).Turned(4, 6, 3).Soft(0.15f);
        s.Box("root", new(-1.2f, 16.4f, -4), new(2.7f, 0.8f, 2), 0.7f, middle).Turned(0, -14, -3).Soft(0.2f);
        // Hollows out the mouth of the spring, after the stone around it is in place. Waterfall
        // begins inside it, at a height of 12.2 and z = -2.2, so the two have to be moved
        // together.
        s.Ball("root", new(0, 12.8f, -2), 1.9f, dark).Squashed(1.35f, 0.9f, 1.2f).Carving().Soft(0.25f);
        s.Ball("root", new(0, 12.8f, -2.6f), 2, 0x2C3436).Squashed(1.35f, 0.85f, 1).Painting().Soft(0.4f);
        // Darkens the rock behind the falling water up to 11.5, just below where the stream leaves
        // the spring.
        s.Box("root", new(0, 4.5f, -0.2f), new(2.6f, 7, 0.9f), 0.4f, dark).Painting().Soft(0.6f);
    });

    /// <summary>Half a ring, 14 m wide, that is nothing but colours.</summary>
    public static readonly Sculpt Rainbow = new("rainbow", cell: 0.3f, triangles: 260, s =>
    {
        s.Ring("root", default, 7, 0.62f, Colour.White).Turned(90, 0, 0).Hard();
        // Takes away what is below zero and leaves half a ring standing on its ends. Reaching 10
        // each way, it covers the ring's full 7.62.
        s.Box("root", Up(-10), new(10), 0, Colour.White).Carving().Hard();
    });

    /// <summary>Its pearl gives light.</summary>
    public static readonly Sculpt GlowShell = new("glow-shell", cell: 0.05f, triangles: 520, s =>
    {
        for (var i = -3; i <= 3; i++)
        {
            // The lower half of the shell, with the upper one in the next line. Their ribs leave
            // the same hinge line at z = -0.5, some going forwards and some up, and are longest in
            // the middle, which rounds the rim. The pearl lies in the gap between.
            s.Strand("root", new(0, 0.15f, -0.5f), new(i * 0.22f, 0.02f, 0.2f), new(i * 0.3f, 0.2f, 0.75f - Math.Abs(i) * 0.1f), 0.15f, 0.17f, i % 2 == 0 ? 0x7C88C8u : 0xA4B0E4).Soft(0.03f);
            s.Strand("root", new(0, 0.25f, -0.5f), new(i * 0.22f, 0.75f, -0.65f), new(i * 0.3f, 1.45f - Math.Abs(i) * 0.1f, -0.25f), 0.15f, 0.17f, i % 2 == 0 ? 0x7C88C8u : 0xA4B0E4).Soft(0.03f);
        }
        s.Ball("root", new(0, 0.5f, 0.1f), 0.3f, 0xB8FFF0).Hard().Glowing(1);
    });
}
