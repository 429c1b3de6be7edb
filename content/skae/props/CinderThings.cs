/*
 * Shapes the small and large things of a burnt land, from pebbles and grass to dead trees, a vent
 * and a brazier. Each is a static model described by a function that adds simple bodies one after
 * another, and the order counts where a body is carved out or painted on. Dead makes both trees
 * from one plan, scaled by its size.
 */
using System.Numerics;
using Engine;
using Workshop;
using static Content.PropKit;

namespace Content.Skae;

/// <summary>What grows, lies and smokes on burnt ground. Of the small things there are thousands, so each is a few triangles.</summary>
public static class CinderThings
{
    static readonly Colour charred = 0x342A2E, glow = 0xFF6A28, bone = 0xB8A48C;

    /// <summary>A tree that has not finished burning.</summary>
    public static readonly Sculpt Tree = Dead("ember-tree", 1), Snag = Dead("ember-snag", 0.55f);

    /// <summary>Grass like wire, red at its tips.</summary>
    public static readonly Sculpt Tuft = new("wire-grass", cell: 0.014f, triangles: 60, s =>
    {
        for (var i = 0; i < 7; i++)
        {
            // The direction has length 1 and is scaled below. Height and colour go by the same
            // remainder: blades 0, 3 and 6 are the tall ones of 0.5, and are red.
            var (way, height) = (Around(i * 137, 1), 0.5f - i % 3 * 0.1f);
            s.Limb("root", way * 0.06f - Up(0.05f), way * (0.14f + i % 3 * 0.07f) + Up(height), 0.028f, 0.012f, i % 3 == 0 ? 0x9A4A38u : 0x6A5250u).Hard();
        }
    });

    public static readonly Sculpt Pebbles = new("slag", cell: 0.02f, triangles: 54, s =>
    {
        // Squashed to 0.7 and lifted by 0.15 of its radius, a stone is sunk by about 0.55 of it:
        // the largest goes some 0.09 into the ground.
        foreach (var (x, z, radius) in ((float, float, float)[])[(0, 0, 0.17f), (0.32f, 0.14f, 0.09f), (-0.18f, 0.33f, 0.12f)])
            s.Ball("root", new(x, radius * 0.15f, z), radius, x > 0 ? 0x584048u : 0x463E4Au).Squashed(1.2f, 0.7f, 0.9f).Turned(0, x * 300, 8).Hard();
    });

    /// <summary>Still warm.</summary>
    public static readonly Sculpt Coals = new("coals", cell: 0.02f, triangles: 60, s =>
    {
        // Colour and glow ask for the same parity, and must go on doing so, or the charred ones
        // would shine.
        for (var i = 0; i < 4; i++)
            s.Ball("root", Around(i * 100, 0.1f + 0.07f * i, 0.02f), 0.13f - i * 0.015f, i % 2 == 0 ? charred : 0xD83A10)
                .Squashed(1.2f, 0.7f, 1).Hard().Glowing(i % 2 == 0 ? 0 : 0.35f);
    });

    public static readonly Sculpt Bones = new("old-bones", cell: 0.02f, triangles: 90, s =>
    {
        s.Limb("root", new(-0.4f, 0.04f, 0), new(0.15f, 0.05f, 0.25f), 0.045f, 0.045f, bone).Hard();
        s.Limb("root", new(0, 0.04f, -0.3f), new(0.45f, 0.05f, -0.05f), 0.04f, 0.04f, bone).Hard();
        s.Ball("root", new(-0.1f, 0.1f, -0.25f), 0.13f, bone).Squashed(0.9f, 1, 1.1f).Hard();
    });

    /// <summary>A chimney of the mountain.</summary>
    public static readonly Sculpt Vent = new("lava-vent", cell: 0.06f, triangles: 420, s =>
    {
        for (var i = 0; i < 8; i++)
            s.Limb("root", Around(i * 45, 1.25f, -0.3f), Around(i * 45 + 8, 0.5f, 1.1f + i % 3 * 0.2f), 0.5f, 0.22f, Basalt.Tones[i % 3]).Soft(0.08f);
        s.Ball("root", Up(1.2f), 0.5f, glow).Squashed(1, 1.2f, 1).Carving().Hard();
        // It lies partly within the hollow carved just before, so it has to come after it, or it
        // would be cut away too.
        s.Ball("root", Up(0.75f), 0.5f, glow).Squashed(1, 0.5f, 1).Hard().Glowing(1);
    });

    /// <summary>An iron basket on three legs.</summary>
    public static readonly Sculpt Brazier = new("brazier", cell: 0.028f, triangles: 460, s =>
    {
        // The legs end 0.2 from the middle, within the 0.24 of the basket's foot, so they join it.
        for (var i = 0; i < 3; i++) s.Limb("root", Around(i * 120, 0.5f, -0.2f), Around(i * 120, 0.2f, 1.1f), 0.05f, 0.045f, WarThings.Iron).Hard().Shining(0.3f);
        s.Limb("root", Up(1.1f), Up(1.35f), 0.24f, 0.4f, WarThings.Iron).Hard().Shining(0.3f);
        // The hollow is wider than the basket, 0.5 against 0.4, so it opens the top, and its floor
        // is at 1.74 - 0.3 = 1.44. Embers and coals are added afterwards, and so are not cut.
        s.Ball("root", Up(1.74f), 0.5f, WarThings.Iron).Squashed(1, 0.6f, 1).Carving().Hard();
        s.Ring("root", Up(1.5f), 0.42f, 0.05f, WarThings.Iron).Hard().Shining(0.3f);
        s.Ball("root", Up(1.46f), 0.39f, 0xFF7418).Squashed(1, 0.25f, 1).Hard().Glowing(0.8f);
        // The coals are black where the air cools them, and glow between.
        for (var i = 0; i < 8; i++)
            s.Ball("root", i == 0 ? Up(1.59f) : Around(i * 51.4f, 0.26f, 1.54f), 0.09f + 0.015f * (i % 3), i % 3 == 2 ? 0xB03410 : charred).Squashed(1, 0.8f, 0.85f).Turned(0, i * 40, 15).Hard().Glowing(i % 3 == 2 ? 0.5f : 0);
    });

    /// <summary>
    /// Cell and triangles have a fixed part besides the scaled one, so the smaller tree keeps more
    /// detail for its size: 270 triangles at size 1, 180 at 0.55.
    /// </summary>
    static Sculpt Dead(string name, float size) => new(name, cell: 0.05f * size + 0.015f, triangles: (int)(200 * size + 70), s =>
    {
        Branch(new(0, -0.4f, 0), new(-0.4f, 2.4f, 0), new(0.4f, 4.8f, 0.2f), 0.5f, 0.2f);
        // It starts at 4.6, below the 4.8 where the trunk ends, so that the two overlap and leave
        // no gap.
        Branch(new(0.4f, 4.6f, 0.2f), new(0.9f, 6, 0.2f), new(0.5f, 7.2f, -0.4f), 0.2f, 0.03f);
        Branch(new(-0.1f, 3.2f, 0), new(-1.6f, 4, 0.3f), new(-2, 6, 0.2f), 0.2f, 0.03f);
        Branch(new(0.2f, 4, 0.1f), new(1.9f, 4.3f, 0.5f), new(2.6f, 5.8f, 0.9f), 0.19f, 0.03f);
        // Of the two sizes in use only the full one has this branch; at 0.55 it is left out.
        if (size > 0.6f) Branch(new(0, 4, 0), new(0.1f, 4.8f, -1.4f), new(-0.5f, 6, -2), 0.16f, 0.03f);
        for (var i = 0; i < 4; i++) Branch(Up(0.3f), Around(i * 90 + 10, 0.8f, 0.3f), Around(i * 90 + 25, 1.4f, -0.25f), 0.3f, 0.08f);
        // It glows where the bark has burst.
        (Vector3, Vector3)[] cracks =
        [
            (new(-0.1f, 0.6f, 0.5f), new(-0.35f, 2.4f, 0.42f)), (new(0.2f, 2.8f, 0.4f), new(0.3f, 4.2f, 0.4f)),
            (new(0.2f, 1.2f, -0.5f), new(-0.2f, 3, -0.4f)),
        ];
        // Painted on the bark, so the branches must be there already. The cracks do not go through
        // Branch, and have to be scaled here.
        foreach (var (from, to) in cracks)
            s.Limb("root", from * size, to * size, 0.13f * size, 0.05f * size, glow).Painting().Soft(0.03f).Glowing(0.8f);

        // Takes measures of the full-sized tree and scales all of them, thickness and softness
        // too, so callers must not scale them first.
        void Branch(Vector3 from, Vector3 towards, Vector3 to, float thick, float thin) =>
            s.Strand("root", from * size, towards * size, to * size, thick * size, thin * size, charred).Soft(0.08f * size);
    });
}
