/*
 * Holds the colours and sculpts of stone that the piles, breakables and secrets are put together
 * from. Each sculpt is a static recipe of simple solids, added, carved or painted one after
 * another, and shared by all models that show it. Sizes of boxes are half extents, and other code
 * relies on them: Pile expects stones about a metre wide around their middle, and the door in
 * Grotto has to fit what Secrets puts into it.
 */
using System.Numerics;
using Engine;
using Workshop;
using static Content.PropKit;

namespace Content;

/// <summary>The stone that secrets are kept behind. What can be broken is warmer in colour than what can't.</summary>
public static class Stones
{
    /// <summary>
    /// These stand before the sculpts that use them, since static fields are set in the order of
    /// the text.
    /// </summary>
    public static readonly Colour Loose = 0x8C745C, Dust = 0xE8DCCC, Firm = 0x5E6472, Rune = 0x58D0FF;

    /// <summary>
    /// It is 0.94 wide and Pile sets stones 0.92 of their size apart, so neighbours overlap
    /// slightly.
    /// </summary>
    public static readonly Sculpt Block =
        new("loose-block", cell: 0.04f, triangles: 48, s => s.Box("root", default, new(0.47f), 0.1f, Loose).Hard());

    /// <summary>
    /// Two lumps, the lower one darker, reach from about -0.48 to 0.5, which keeps the metre that
    /// Pile scales.
    /// </summary>
    public static readonly Sculpt Boulder = new("loose-boulder", cell: 0.04f, triangles: 130, s =>
    {
        s.Box("root", Up(-0.14f), new(0.54f, 0.34f, 0.5f), 0.3f, Colour.Mix(Loose, Colour.Black, 0.25f)).Turned(0, 15, 8).Soft(0.03f);
        s.Box("root", new(0.04f, 0.16f, 0), new(0.47f, 0.34f, 0.46f), 0.3f, Loose).Turned(6, -20, -7).Soft(0.03f);
    });

    /// <summary>A rock with a room in it, open towards z.</summary>
    public static readonly Sculpt Grotto = new("grotto", cell: 0.08f, triangles: 600, s =>
    {
        // Reaches far below the ground, to about -1.9, so the rock shows no lower edge.
        s.Ball("root", new(0, 0.6f, -0.7f), 2, Firm).Squashed(1, 1.25f, 0.95f).Soft(0.1f);
        // x is 1 on one side and -1 on the other, so the turns are mirrored as well.
        s.BothSides((_, x) =>
        {
            s.Box("root", new(x * 1.6f, 0.5f, 0.3f), new(0.7f, 1, 1.2f), 0.45f, Colour.Mix(Firm, Colour.Black, 0.15f))
                .Turned(0, x * 8, 0).Soft(0.06f);
            s.Box("root", new(x * 1.4f, 1.8f, 0.4f), new(0.55f, 0.6f, 1.05f), 0.35f, Firm).Turned(0, 0, x * 10).Soft(0.06f);
        });
        s.Box("root", new(0, 2.55f, 0.35f), new(1.6f, 0.45f, 1.2f), 0.38f, Colour.Mix(Firm, Colour.White, 0.15f)).Turned(0, 0, 4).Soft(0.06f);
        // Cuts the room and its door: 2.1 wide, and 2.1 high above the ground. It also trims the
        // jambs, which reach in to x 0.9 and 0.85. The wall in Secrets, centred 1.05 up, covers
        // just this opening.
        s.Box("root", new(0, 0.6f, 1), new(1.05f, 1.5f, 2), 0.3f, Firm).Carving().Soft(0.05f);
    });

    /// <summary>The mark that says that there is more to a stone, seen along z.</summary>
    public static readonly Sculpt Mark = new("stone-mark", cell: 0.016f, triangles: 140, s =>
    {
        // The quarter turn stands the ring up to face z.
        s.Ring("root", default, 0.24f, 0.035f, Rune).Turned(90, 0, 0).Hard().Glowing(0.9f);
        s.Gem("root", default, 0.15f, Rune).Squashed(0.8f, 1.1f, 0.35f).Hard().Glowing(0.9f);
    });

    public static readonly Sculpt Slab = new("false-wall", cell: 0.07f, triangles: 260, s =>
    {
        // Rows lean and shift by turns: row 0 lies at x -0.1 turned by -3 degrees, row 1 at 0.1 by
        // 3. They are 0.85 apart but 1.04 high, so no gap opens between them.
        for (var i = 0; i < 4; i++)
            s.Box("root", new(i % 2 * 0.2f - 0.1f, i * 0.85f - 0.75f, 0), new(1.6f - i * 0.08f, 0.52f, 0.45f), 0.3f,
                Colour.Mix(Firm, Loose, 0.15f + i % 2 * 0.2f))
                .Turned(0, 0, i % 2 * 6 - 3).Soft(0.04f);
    });

    public static readonly Sculpt Hand = new("stone-hand", cell: 0.03f, triangles: 600, s =>
    {
        s.Box("root", Up(0.1f), new(0.65f, 0.22f, 0.65f), 0.08f, Firm).Hard();
        s.Limb("root", new(0, 0.2f, -0.15f), new(0, 0.95f, -0.1f), 0.33f, 0.25f, Loose).Soft(0.08f);
        s.Ball("root", Up(1.15f), 0.48f, Loose).Squashed(1, 0.45f, 0.95f).Soft(0.1f);
        // Four fingers and one set apart from them. Each leaves the palm's edge at 0.36, bulges
        // out to 0.75 and comes back to 0.48, which makes it curl around the orb. The longest ends
        // 2 m up, just above the orb's top at 1.95 in Secrets.
        foreach (var (yaw, length) in ((float, float)[])[(125, 0.5f), (162, 0.72f), (198, 0.8f), (235, 0.7f), (310, 0.42f)])
            s.Strand("root", Around(yaw, 0.36f, 1.2f), Around(yaw, 0.75f, 1.2f + length * 0.45f), Around(yaw, 0.48f, 1.2f + length),
                0.125f, 0.09f, Loose).Soft(0.02f);
    });

    /// <summary>
    /// Kept apart from the hand because StoneHand is given the orb as an object of its own.
    /// </summary>
    public static readonly Sculpt Orb = new("stone-hand-orb", cell: 0.02f, triangles: 120, s =>
        s.Ball("root", default, 0.27f, 0xA060F0).Hard().Shining(0.9f).Glowing(0.7f));

    /// <summary>Split from top to bottom, and hot inside. Seen along z.</summary>
    public static readonly Sculpt Cracked = new("cracked-boulder", cell: 0.018f, triangles: 900, s =>
    {
        s.Box("root", Up(0.02f), new(0.52f, 0.52f, 0.46f), 0.32f, Loose).Turned(3, 6, -5).Soft(0.03f);
        (Vector3 From, Vector3 To, float Width)[] cracks =
        [
            (At(0.16f, 0.52f), At(-0.03f, 0.24f), 0.05f), (At(-0.03f, 0.24f), At(0.09f, 0.02f), 0.075f), (At(0.09f, 0.02f), At(-0.1f, -0.2f), 0.07f),
            (At(-0.1f, -0.2f), At(0.02f, -0.52f), 0.045f), (At(0.09f, 0.02f), At(0.36f, 0.12f), 0.035f), (At(-0.1f, -0.2f), At(-0.37f, -0.12f), 0.035f),
        ];
        // Three passes over the same lines, and their order matters: carve the crack, paint a
        // wider orange band, then paint yellow at the carved width. For a width of 0.075 the
        // orange is 0.11 wide, so a rim of 0.035 stays around the yellow.
        foreach (var (from, to, width) in cracks) s.Limb("root", from, to, width, width * 0.8f, 0x4A2E28).Squashed(1, 1, 2).Carving().Hard();
        foreach (var (from, to, width) in cracks) s.Limb("root", from, to, width + 0.035f, width + 0.02f, 0xFF5A14).Squashed(1, 1, 3).Painting().Hard().Glowing(0.9f);
        foreach (var (from, to, width) in cracks) s.Limb("root", from, to, width, width * 0.8f, 0xFFD050).Squashed(1, 1, 3).Painting().Hard().Glowing(1);

        static Vector3 At(float x, float y) => new(x, y, 0.46f);
    });

    /// <summary>A hole in the rock that something hot looks out of, and the cracks around it.</summary>
    public static readonly Sculpt Magma = new("magma-point", cell: 0.026f, triangles: 460, s =>
    {
        s.Ring("root", default, 0.37f, 0.08f, 0x4A2E28).Turned(90, 0, 0).Hard();
        s.Ball("root", default, 0.34f, 0xFFC040).Squashed(1, 1, 0.5f).Hard().Glowing(1);
        foreach (var (degrees, length) in ((float, float)[])[(14, 0.95f), (82, 0.62f), (150, 0.8f), (215, 1), (300, 0.7f)])
            s.Strand("root", Out(degrees, 0.34f), Out(degrees + 9, length * 0.7f), Out(degrees - 3, length), 0.075f, 0.02f, 0xFF5A14).Hard().Glowing(1);

        // Turns an upward arrow about z, so 0 degrees is straight up and the cracks stay in the
        // plane of the ring.
        static Vector3 Out(float degrees, float far) => Vector3.Transform(Up(far), Angles.Rotation(0, 0, degrees));
    });
}
