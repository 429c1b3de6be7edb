/*
 * Builds a stone king and two snow figures as static Sculpts. The snow figures share Snowballs,
 * which lays down body, eyes, buttons and twig arms; each then adds its own features on top, so a
 * change there shows in both. The king is built on his own: sockets are carved into the head
 * before the eyes are set, and the line of the closed lids comes last as fine detail.
 */
using System.Numerics;
using Engine;
using Workshop;
using static Content.Frisel.Snow;

namespace Content.Frisel;

/// <summary>What is good for nothing but to stop and look at. All of it faces +z.</summary>
public static class Wonders
{
    static readonly Colour stone = 0x646A6C, darkStone = 0x4A5258, coal = 0x20222C, twig = 0x553A28, red = 0xB83228;

    /// <summary>A king of the old watch, in the snow up to his chin. He at least is asleep.</summary>
    public static readonly Sculpt StoneKing = new("stone-king", cell: 0.1f, triangles: 1100, s =>
    {
        s.Box("root", new(0, 2.6f, 0), new(1.9f, 2.7f, 1.8f), 1.3f, stone).Soft(0.2f);
        s.Limb("root", new(0, 3.5f, 1.75f), new(0, 2.4f, 2.05f), 0.26f, 0.48f, stone).Soft(0.12f);
        s.BothSides((_, x) =>
        {
            // The socket has to be carved before the eyeball is added, as they overlap and the cut
            // would eat into it: the socket reaches back to z 1.59, while the ball comes forward
            // to 1.84.
            s.Ball("root", new(x * 0.85f, 3.15f, 2.05f), 0.58f, darkStone).Squashed(1.1f, 0.7f, 0.8f).Carving().Soft(0.15f);
            s.Limb("root", new(x * 0.3f, 3.7f, 1.75f), new(x * 1.45f, 3.65f, 1.45f), 0.24f, 0.2f, stone).Soft(0.08f);
            s.Ball("root", new(x * 0.85f, 3.15f, 1.5f), 0.42f, stone).Squashed(1.15f, 0.7f, 0.8f).Hard();
            s.Ball("root", new(x * 1.95f, 2.8f, 0.1f), 0.6f, stone).Squashed(0.4f, 1.1f, 0.7f).Soft(0.1f);
            s.Strand("root", new(x * 0.15f, 1.85f, 2), new(x * 1.2f, 1.9f, 2.1f), new(x * 1.7f, 0.7f, 1.8f), 0.36f, 0.14f, darkStone).Hard();
        });
        for (var i = -1; i <= 1; i++) s.Limb("root", new(i * 0.6f, 0.9f, 1.5f), new(i * 0.8f, -0.4f, 2.1f), 0.55f, 0.5f, darkStone).Hard();
        s.Ring("root", new(0, 4.6f, 0), 1.85f, 0.3f, 0x7A6A48).Squashed(1, 1.5f, 1).Hard();
        // Seven steps of 51.4 degrees come to 359.8, near enough a full circle. The spike at i = 2
        // is a broken one: it ends at y 5.3 with radius 0.3, where the others taper to 0.08 at
        // 6.3.
        for (var i = 0; i < 7; i++)
            s.Limb("root", Outwards(i * 51.4f) * 1.85f + Vector3.UnitY * 4.8f, Outwards(i * 51.4f) * 2.15f + Vector3.UnitY * (i == 2 ? 5.3f : 6.3f),
                0.42f, i == 2 ? 0.3f : 0.08f, 0x7A6A48).Hard();
        s.Ball("root", new(0, 5.2f, 0), 1.6f, White).Squashed(1, 0.45f, 1).Hard();
        s.Snowed(0.72f);
        s.Detail(0.05f, () => s.BothSides((_, x) =>
            s.Strand("root", new(x * 0.45f, 3.12f, 1.7f), new(x * 0.85f, 2.9f, 1.95f), new(x * 1.25f, 3.12f, 1.7f), 0.06f, 0.06f, coal).Hard()));
    });

    /// <summary>The hunters left somebody on guard.</summary>
    public static readonly Sculpt Snowman = new("snowman", cell: 0.03f, triangles: 700, s =>
    {
        Snowballs(s);
        s.Detail(0.02f, () =>
        {
            s.Limb("root", new(0, 1.62f, 0.25f), new(0.02f, 1.58f, 0.6f), 0.055f, 0.015f, 0xD86A1C).Hard();
            s.Ring("root", new(0, 1.4f, 0), 0.24f, 0.07f, red).Hard();
            s.Limb("root", new(0.16f, 1.38f, 0.26f), new(0.24f, 0.98f, 0.38f), 0.07f, 0.08f, red).Hard();
            s.Limb("root", new(0, 1.86f, 0), new(-0.16f, 2.25f, -0.08f), 0.22f, 0.05f, 0x2E5C96).Hard();
        });
    });

    /// <summary>The goblins' idea of a handsome one.</summary>
    public static readonly Sculpt SnowGoblin = new("snow-goblin", cell: 0.03f, triangles: 700, s =>
    {
        Snowballs(s);
        s.Detail(0.02f, () => s.BothSides((_, x) =>
        {
            s.Limb("root", new(x * 0.28f, 1.68f, 0), new(x * 0.78f, 1.92f, 0), 0.12f, 0.02f, 0x3F6230).Squashed(1, 1, 0.5f).Hard();
            s.Limb("root", new(x * 0.1f, 1.48f, 0.26f), new(x * 0.16f, 1.64f, 0.36f), 0.035f, 0.012f, 0xB8A07A).Hard();
            s.Limb("root", new(0, 1.5f, 0.27f), new(x * 0.16f, 1.52f, 0.23f), 0.03f, 0.025f, coal).Hard();
        }));
    });

    static void Snowballs(Sculptor s)
    {
        // Each ball sinks into the one below, which leaves no gap: the first tops out at 0.93 and
        // the second begins at 0.67.
        foreach (var (y, radius) in ((float, float)[])[(0.35f, 0.58f), (1.08f, 0.41f), (1.63f, 0.3f)])
            s.Ball("root", new(0, y, 0), radius, White).Soft(0.04f);
        s.Detail(0.02f, () => s.BothSides((_, x) =>
        {
            s.Ball("root", new(x * 0.11f, 1.72f, 0.26f), 0.045f, coal).Hard();
            // Here the side is used for height, which gives two buttons at y 1.19 and 0.97.
            s.Ball("root", new(0, 1.08f + x * 0.11f, 0.39f), 0.05f, coal).Hard();
            // The side also enters the height of the hand, so one arm ends at 1.6 and the other at
            // 1.1.
            s.Strand("root", new(x * 0.35f, 1.2f, 0), new(x * 0.75f, 1.2f, 0.05f), new(x * 0.95f, 1.35f + x * 0.25f, 0.1f), 0.04f, 0.025f, twig).Hard();
        }));
    }
}
