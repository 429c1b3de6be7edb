/*
 * Builds the toll sign as one static Sculpt: posts and boards first, then coins, hand and red
 * arrow, set slightly in front of the boards' faces.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content.Frisel;

/// <summary>What the goblins put up at a bridge that somebody else has mended: a green hand, and ten gold.</summary>
public static class TollSign
{
    public static readonly Sculpt Model = new("toll-sign", cell: 0.022f, triangles: 700, s =>
    {
        Colour wood = 0x4C382C, board = 0xB98A58, gold = 0xF0B030, goblin = 0x5C9A3C;
        foreach (var x in (float[])[-0.62f, 0.62f]) s.Limb("root", new(x, -0.3f, 0), new(x * 1.05f, 2.25f, 0.03f), 0.085f, 0.06f, wood).Hard();
        s.Box("root", new(0, 1.86f, 0.08f), new(0.95f, 0.24f, 0.04f), 0.01f, board).Turned(0, 0, 2).Hard();
        s.Box("root", new(0.03f, 1.36f, 0.08f), new(0.92f, 0.25f, 0.04f), 0.01f, 0xA4764A).Turned(0, 0, -3).Hard();
        // Integer division picks the row and the remainder the column, so ten coins fill two rows
        // of five: i = 7 gives column 2, row 1, at x 0.28 and y 1.26. Their z of 0.135 keeps them
        // in front of the board.
        for (var i = 0; i < 10; i++)
            s.Ball("root", new(-0.12f + i % 5 * 0.2f, 1.5f - i / 5 * 0.24f, 0.135f), 0.085f, gold).Squashed(1, 1, 0.3f).Hard().Shining().Glowing(0.25f);
        // The hand wants it now.
        s.Ball("root", new(-0.55f, 1.8f, 0.13f), 0.15f, goblin).Squashed(1, 1, 0.3f).Hard();
        for (var i = -1; i <= 1; i++)
            s.Limb("root", new(-0.55f + i * 0.09f, 1.88f, 0.14f), new(-0.55f + i * 0.15f, 2.08f, 0.14f), 0.045f, 0.035f, goblin).Hard();
        s.Limb("root", new(-0.44f, 1.76f, 0.14f), new(-0.28f, 1.84f, 0.14f), 0.045f, 0.035f, goblin).Hard();
        // The shaft and both barbs share the point (0.62, 1.86), so moving the arrowhead means
        // changing three lines.
        s.Limb("root", new(0, 1.84f, 0.135f), new(0.62f, 1.86f, 0.135f), 0.05f, 0.05f, 0x9A2E22).Hard();
        s.Limb("root", new(0.62f, 1.86f, 0.135f), new(0.42f, 2, 0.135f), 0.05f, 0.04f, 0x9A2E22).Hard();
        s.Limb("root", new(0.62f, 1.86f, 0.135f), new(0.42f, 1.72f, 0.135f), 0.05f, 0.04f, 0x9A2E22).Hard();
        s.Snowed(0.8f);
    });
}
