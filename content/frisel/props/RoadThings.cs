using System.Numerics;
using Engine;
using Workshop;

namespace Content.Frisel;

/// <summary>What stands beside the road from the camp to the pass: a bridge, banners, ice that has grown for ages.</summary>
public static class RoadThings
{
    static readonly Colour wood = 0x7A5638, darkWood = 0x553A28, cutWood = 0x9C7448, rope = 0xB79A6A, red = 0xC23A2A, gold = 0xE8B23A,
        snow = 0xEDF3FA, ice = 0x86D8F2, deepIce = 0x4AA6DC, paleIce = 0xC6EAF8, bark = 0x4A3A36;

    /// <summary>Half as long as the bridge, and how high its middle third is.</summary>
    public const float BridgeReach = 9, BridgeRise = 0.55f;

    /// <summary>Lies along z, its ends at height 0.</summary>
    public static readonly Sculpt Bridge = new("bridge", cell: 0.05f, triangles: 2200, s =>
    {
        for (var i = 0; i < 36; i++)
        {
            var z = -BridgeReach + 0.25f + i * 0.5f;
            s.Box("root", new(i * 37 % 5 * 0.03f - 0.06f, Deck(z) - 0.05f, z), new(1.6f + i * 13 % 4 * 0.03f, 0.05f, 0.21f), 0.015f, (i * 7 % 3) switch { 0 => wood, 1 => cutWood, _ => darkWood })
                .Turned(MathF.Abs(z) > BridgeReach / 3 ? MathF.Sign(z) * 5 : 0, i * 29 % 7 - 3, 0).Hard();
        }
        s.BothSides((_, x) =>
        {
            var ends = new[] { -BridgeReach, -BridgeReach / 3, BridgeReach / 3, BridgeReach };
            for (var i = 0; i < 3; i++)
                s.Limb("root", new(x * 1.25f, Deck(ends[i]) - 0.24f, ends[i]), new(x * 1.25f, Deck(ends[i + 1]) - 0.24f, ends[i + 1]), 0.14f, 0.14f, darkWood).Hard();
            for (var i = 0; i < 7; i++)
            {
                var z = -BridgeReach + 0.2f + i * (BridgeReach - 0.2f) / 3;
                var top = new Vector3(x * 1.62f, Deck(z) + 1.05f, z);
                s.Limb("root", top with { Y = Deck(z) - 0.4f }, top, 0.1f, 0.085f, darkWood).Hard();
                s.Ball("root", top + new Vector3(0, 0.04f, 0), 0.12f, snow).Squashed(1.1f, 0.7f, 1.1f).Soft(0.02f);
                if (i == 6) continue;
                var next = top with { Z = z + (BridgeReach - 0.2f) / 3, Y = Deck(z + (BridgeReach - 0.2f) / 3) + 1.05f };
                foreach (var down in (float[])[0.1f, 0.55f])
                    s.Strand("root", top - new Vector3(0, down, 0), (top + next) / 2 - new Vector3(0, down + 0.38f, 0), next - new Vector3(0, down, 0), 0.035f, 0.035f, rope).Hard();
            }
            // Piles in the ice.
            foreach (var z in (float[])[-3, 3])
                s.Limb("root", new(x * 1.45f, -3.4f, z), new(x * 1.2f, 0.3f, z), 0.19f, 0.15f, darkWood).Hard();
        });
        s.Ball("root", new(-1.5f, 0, 0), 1, snow).Squashed(0.75f, 5, 12).Painting().Soft(0.12f).OnTop(0.8f);
        s.Ball("root", new(1.6f, 0, 0), 1, snow).Squashed(0.7f, 5, 12).Painting().Soft(0.12f).OnTop(0.8f);
    });

    static float Deck(float z) => BridgeRise * Math.Clamp((BridgeReach - MathF.Abs(z)) / (BridgeReach * 2 / 3), 0, 1);

    /// <summary>The hunters' red shows where the road goes on.</summary>
    public static readonly Sculpt Banner = new("road-banner", cell: 0.035f, triangles: 260, s =>
    {
        s.Limb("root", new(0, -0.5f, 0), new(0, 3.9f, 0), 0.075f, 0.05f, darkWood).Hard();
        s.Limb("root", new(-0.55f, 3.55f, 0.06f), new(0.55f, 3.55f, 0.06f), 0.04f, 0.04f, darkWood).Hard();
        s.Gem("root", new(0, 4, 0), 0.2f, gold).Squashed(0.5f, 1, 0.5f).Hard().Shining();
        s.Detail(0.035f, () =>
        {
            s.Box("root", new(0, 2.68f, 0.06f), new(0.44f, 0.86f, 0.04f), 0.02f, red).Hard().Glowing(0.15f);
            s.Box("root", new(0, 1.75f, 0.06f), new(0.33f, 0.33f, 0.3f), 0, red).Turned(0, 0, 45).Carving().Hard();
            s.Gem("root", new(0, 2.9f, 0.06f), 0.38f, gold).Squashed(0.6f, 1, 0.55f).Hard().Glowing(0.15f);
        });
    });

    /// <summary>As tall as a house, and never dark.</summary>
    public static readonly Sculpt IceSpires = new("ice-spires", cell: 0.08f, triangles: 260, s =>
    {
        foreach (var (x, z, height, pitch, roll) in ((float, float, float, float, float)[])
            [(0, 0, 5.6f, 3, -5), (1, 0.4f, 3.8f, 8, -20), (-1, 0.2f, 4.3f, -5, 17), (0.2f, -0.9f, 3, -22, 5), (-0.4f, 1, 2.6f, 26, 10), (1.5f, -0.6f, 2, -12, -34), (-1.8f, -0.5f, 1.8f, -8, 36)])
            s.Gem("root", new(x, height * 0.22f, z), height, height > 4 ? ice : height > 2.5f ? deepIce : paleIce).Squashed(0.17f, 1, 0.17f).Turned(pitch, height * 90, roll).Hard().Shining().Glowing(0.35f);
        s.Ball("root", new(0, -0.2f, 0), 1.6f, snow).Squashed(1.3f, 0.35f, 1.2f).Soft(0.2f);
    });

    /// <summary>A waterfall that stopped one winter.</summary>
    public static readonly Sculpt FrozenFall = new("frozen-fall", cell: 0.16f, triangles: 2200, s =>
    {
        var random = new Random(21);
        for (var i = 0; i < 26; i++)
        {
            var x = -6 + i * 0.48f + random.NextSingle() * 0.3f;
            var (top, foot) = (11.5f - MathF.Abs(x) * 0.25f, i % 3 == 0 ? -1 : 1 + 4.5f * random.NextSingle());
            var out_ = 0.5f + random.NextSingle() * 1.1f - MathF.Abs(x) * 0.06f;
            s.Strand("root", new(x, top, -1.6f), new(x, top + 0.2f, out_), new(x + random.NextSingle() * 0.3f, foot, out_ + 0.4f),
                0.62f, foot < 0 ? 0.75f : 0.06f, (i % 4) switch { 0 => deepIce, 1 => paleIce, _ => ice }).Soft(0.1f).Shining(0.8f).Glowing(0.16f);
        }
        for (var i = 0; i < 7; i++) s.Ball("root", new(-5.4f + i * 1.8f, -0.6f, 1.7f + i % 2 * 0.7f), 1.25f, snow).Squashed(1.2f, 0.8f, 1).Soft(0.3f);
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
        for (var i = 0; i < 5; i++)
            s.Strand("root", new(0, 0.4f, 0), Vector3.Transform(new(0, 0.35f, 0.8f), Angles.Turn(i * 72 + 10)), Vector3.Transform(new(0, -0.25f, 1.5f), Angles.Turn(i * 72 + 25)), 0.3f, 0.08f, bark).Soft(0.15f);
        s.Ball("root", new(0, 4, 0), 8, snow).Painting().Soft(0.02f).OnTop(0.55f);
    });
}
