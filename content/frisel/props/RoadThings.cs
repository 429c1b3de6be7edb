/*
 * Sculpts the models that line the road: a cloth banner, a cluster of ice spires, a frozen
 * waterfall and a bare tree. Each field pairs a name, a cell size and a triangle count with a
 * recipe that adds simple shapes to the sculptor it is handed. The shapes come from short tables
 * or loops of numbers, and the recipes share nothing but the palette.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content.Frisel;

/// <summary>What stands beside the road from the camp to the pass: banners, and, ice that has grown for ages.</summary>
public static class RoadThings
{
    /// <summary>
    /// Static fields are filled from top to bottom, so the palette has to stay above the sculpts: a
    /// recipe run during construction would otherwise read colours that are not set yet.
    /// </summary>
    static readonly Colour darkWood = 0x553A28, red = 0xC23A2A, gold = 0xE8B23A,
        snow = 0xEDF3FA, ice = 0x86D8F2, deepIce = 0x4AA6DC, paleIce = 0xC6EAF8, bark = 0x4A3A36;

    /// <summary>The hunters' red shows where the road goes on.</summary>
    public static readonly Sculpt Banner = new("road-banner", cell: 0.035f, triangles: 260, s =>
    {
        s.Limb("root", new(0, -0.5f, 0), new(0, 3.9f, 0), 0.075f, 0.05f, darkWood).Hard();
        s.Limb("root", new(-0.55f, 3.55f, 0.06f), new(0.55f, 3.55f, 0.06f), 0.04f, 0.04f, darkWood).Hard();
        s.Gem("root", new(0, 4, 0), 0.2f, gold).Squashed(0.5f, 1, 0.5f).Hard().Shining();
        s.Detail(0.035f, () =>
        {
            s.Box("root", new(0, 2.68f, 0.06f), new(0.44f, 0.86f, 0.04f), 0.02f, red).Hard().Glowing(0.15f);
            // A square turned on its corner cuts the swallowtail. Its half diagonal is 0.33 * 1.41
            // = 0.47, so it reaches from 1.75 up to 2.22, while the cloth ends at 2.68 - 0.86 =
            // 1.82. The notch is thus 0.4 deep.
            s.Box("root", new(0, 1.75f, 0.06f), new(0.33f, 0.33f, 0.3f), 0, red).Turned(0, 0, 45).Carving().Hard();
            s.Gem("root", new(0, 2.9f, 0.06f), 0.38f, gold).Squashed(0.6f, 1, 0.55f).Hard().Glowing(0.15f);
        });
    });

    /// <summary>As tall as a house, and never dark.</summary>
    public static readonly Sculpt IceSpires = new("ice-spires", cell: 0.08f, triangles: 260, s =>
    {
        // Height also picks the colour and the yaw, so that neighbours don't show the same facets:
        // 5.6 is ice turned by 504 degrees, which is 144, and 2.6 is still deepIce, while 2 is
        // paleIce.
        foreach (var (x, z, height, pitch, roll) in ((float, float, float, float, float)[])
            [(0, 0, 5.6f, 3, -5), (1, 0.4f, 3.8f, 8, -20), (-1, 0.2f, 4.3f, -5, 17), (0.2f, -0.9f, 3, -22, 5), (-0.4f, 1, 2.6f, 26, 10),
                (1.5f, -0.6f, 2, -12, -34), (-1.8f, -0.5f, 1.8f, -8, 36)])
            s.Gem("root", new(x, height * 0.22f, z), height, height > 4 ? ice : height > 2.5f ? deepIce : paleIce)
                .Squashed(0.17f, 1, 0.17f).Turned(pitch, height * 90, roll).Hard().Shining().Glowing(0.35f);
        s.Ball("root", new(0, -0.2f, 0), 1.6f, snow).Squashed(1.3f, 0.35f, 1.2f).Soft(0.2f);
    });

    /// <summary>A waterfall that stopped one winter.</summary>
    public static readonly Sculpt FrozenFall = new("frozen-fall", cell: 0.16f, triangles: 2200, s =>
    {
        // The fixed seed gives the same fall each time. One more or one fewer draw in the loop
        // changes every strand after it.
        var random = new Random(21);
        for (var i = 0; i < 26; i++)
        {
            var x = -6 + i * 0.48f + random.NextSingle() * 0.3f;
            // Every third strand is a column that goes below the ground. The others end between 1
            // and 5.5, so a negative foot is enough to tell the thick ends from the pointed ones
            // below.
            var (top, foot) = (11.5f - MathF.Abs(x) * 0.25f, i % 3 == 0 ? -1 : 1 + 4.5f * random.NextSingle());
            var out_ = 0.5f + random.NextSingle() * 1.1f - MathF.Abs(x) * 0.06f;
            s.Strand("root", new(x, top, -1.6f), new(x, top + 0.2f, out_), new(x + random.NextSingle() * 0.3f, foot, out_ + 0.4f),
                0.62f, foot < 0 ? 0.75f : 0.06f, (i % 4) switch { 0 => deepIce, 1 => paleIce,
                    _ => ice }).Soft(0.1f).Shining(0.8f).Glowing(0.16f);
        }
        for (var i = 0; i < 7; i++)
            s.Ball("root", new(-5.4f + i * 1.8f, -0.6f, 1.7f + i % 2 * 0.7f), 1.25f, snow).Squashed(1.2f, 0.8f, 1).Soft(0.3f);
        s.Limb("root", new(-6.5f, 11.3f, -1.6f), new(6.5f, 11.4f, -1.6f), 1, 1, snow).Squashed(1, 0.7f, 1.3f).Soft(0.3f);
    });

    /// <summary>Nothing sings in it.</summary>
    public static readonly Sculpt DeadTree = new("dead-tree", cell: 0.06f, triangles: 900, s =>
    {
        s.Strand("root", new(0, -0.4f, 0), new(-0.5f, 2.6f, 0), new(0.5f, 5.2f, 0.2f), 0.55f, 0.2f, bark).Soft(0.1f);
        s.Strand("root", new(0.4f, 5, 0.2f), new(1, 6.4f, 0.2f), new(0.7f, 8, -0.4f), 0.2f, 0.04f, bark).Soft(0.08f);
        s.Strand("root", new(-0.1f, 3.4f, 0), new(-1.7f, 4.3f, 0.3f), new(-2.2f, 6.4f, 0.2f), 0.2f, 0.04f, bark).Soft(0.1f);
        s.Strand("root", new(0.2f, 4.3f, 0.1f), new(2, 4.7f, 0.5f), new(2.9f, 6.1f, 0.9f), 0.19f, 0.035f, bark).Soft(0.1f);
        s.Strand("root", new(-1.6f, 4.7f, 0.3f), new(-2.8f, 4.8f, -0.2f), new(-3.3f, 5.7f, -0.6f), 0.1f, 0.03f, bark).Soft(0.06f);
        s.Strand("root", new(1.6f, 4.8f, 0.4f), new(2.2f, 5.7f, -0.5f), new(1.9f, 6.9f, -1), 0.1f, 0.03f, bark).Soft(0.06f);
        s.Strand("root", new(0, 4.2f, 0), new(0.1f, 5, -1.4f), new(-0.5f, 6.3f, -2.1f), 0.15f, 0.03f, bark).Soft(0.08f);
        // Five roots, 72 degrees apart. Each bends 15 degrees on its way out and ends at -0.25,
        // under the ground.
        for (var i = 0; i < 5; i++)
            s.Strand("root", new(0, 0.4f, 0), Vector3.Transform(new(0, 0.35f, 0.8f), Angles.Turn(i * 72 + 10)),
                Vector3.Transform(new(0, -0.25f, 1.5f), Angles.Turn(i * 72 + 25)), 0.3f, 0.08f, bark).Soft(0.15f);
        s.Ball("root", new(0, 4, 0), 8, snow).Painting().Soft(0.02f).OnTop(0.55f);
    });
}
