using System.Numerics;
using Engine;
using Workshop;
using static Content.PropKit;

namespace Content;

/// <summary>What is gathered on the beaches.</summary>
public static class SeaFinds
{
    static readonly Colour husk = 0x6E4426, straw = 0xB08A48, cutWood = 0xE8C888, steel = 0xC8D2DE, brass = 0xE0A030, sand = 0xD8B67C;

    public static readonly Sculpt Coconut = new("coconut", cell: 0.014f, triangles: 260, s =>
    {
        s.Ball("root", new(-0.14f, 0.23f, 0), 0.25f, husk).Squashed(1, 1.08f, 1).Hard();
        for (var i = 0; i < 3; i++) s.Ball("root", Around(i * 120, 0.07f, 0.475f) - new Vector3(0.14f, 0, 0), 0.03f, 0x261A14).Hard();
        s.Detail(0.014f, () =>
        {
            s.Ball("root", new(0.3f, 0.19f, 0.1f), 0.21f, husk).Hard();
            s.Box("root", new(0.3f, 0.5f, 0.1f), new(0.3f), 0, husk).Carving().Hard();
            s.Ball("root", new(0.3f, 0.23f, 0.1f), 0.14f, 0xFFFFFF).Carving().Hard();
            s.Ball("root", new(0.3f, 0.22f, 0.1f), 0.18f, 0xFFF8E8).Painting().Hard();
        });
    });

    /// <summary>Nobody has opened this one yet.</summary>
    public static readonly Sculpt WholeCoconut = new("coconut-whole", cell: 0.02f, triangles: 110, s =>
    {
        s.Ball("root", default, 0.25f, husk).Squashed(1, 1.08f, 1).Hard();
        for (var i = 0; i < 3; i++) s.Ball("root", Around(i * 120, 0.07f, 0.25f), 0.035f, 0x261A14).Hard();
    });

    /// <summary>Half of one, with what was in the other three.</summary>
    public static readonly Sculpt CoconutBowl = new("coconut-bowl", cell: 0.01f, triangles: 200, s =>
    {
        s.Ball("root", Up(0.11f), 0.13f, husk).Squashed(1, 0.9f, 1).Hard();
        s.Box("root", Up(0.32f), new(0.2f), 0, husk).Carving().Hard();
        s.Ball("root", Up(0.12f), 0.105f, 0xFFF8E8).Squashed(1, 0.5f, 1).Painting().Hard();
    });

    public static readonly Sculpt TropicalPlant = new("tropical-plant", cell: 0.016f, triangles: 360, s =>
    {
        for (var i = 0; i < 6; i++)
            s.Ball("root", Around(i * 60, 0.27f, 0.2f), 0.33f, i % 2 == 0 ? 0x1E9A48u : 0x58C040)
                .Squashed(0.36f, 0.11f, 1).Turned(-30 - i % 2 * 16, i * 60, 0).Hard();
        s.Limb("root", default, Up(0.5f), 0.04f, 0.035f, 0x1E9A48).Hard();
        for (var i = 0; i < 3; i++) s.Limb("root", Up(0.5f), Around(i * 120, 0.17f, 0.82f), 0.08f, 0.02f, 0xFF6A1E).Hard().Glowing(0.25f);
        s.Limb("root", Up(0.55f), Up(0.95f), 0.05f, 0.02f, 0xFFD838).Hard().Glowing(0.4f);
    });

    public static readonly Sculpt Bottle = new("bottle-map", cell: 0.012f, triangles: 220, s =>
    {
        s.Limb("root", new(-0.08f, 0.06f, 0), new(0.06f, 0.38f, 0), 0.16f, 0.15f, 0x2AA878).Soft(0.03f).Shining(0.9f).Glowing(0.2f);
        s.Limb("root", new(0.1f, 0.46f, 0), new(0.18f, 0.66f, 0), 0.06f, 0.06f, 0x2AA878).Soft(0.05f).Shining(0.9f);
        s.Limb("root", new(0.19f, 0.7f, 0), new(0.26f, 0.86f, 0), 0.04f, 0.06f, 0xF4E2B0).Hard();
        s.Ring("root", new(0.21f, 0.75f, 0), 0.05f, 0.018f, 0xD8302A).Turned(0, 0, -22).Hard();
        s.Ball("root", default, 0.32f, sand).Squashed(1, 0.3f, 1).Hard();
    });

    public static readonly Sculpt CrabEgg = new("crab-egg", cell: 0.016f, triangles: 240, s =>
    {
        s.Ball("root", Up(0.32f), 0.3f, 0xF87848).Squashed(1, 1.2f, 1).Hard().Shining(0.6f).Glowing(0.2f);
        for (var i = 0; i < 5; i++) s.Ball("root", Around(i * 72, 0.25f, 0.34f + i % 2 * 0.13f), 0.06f, 0xFFE0B0).Hard();
        s.Ring("root", Up(0.02f), 0.3f, 0.1f, sand).Hard();
    });

    public static readonly Sculpt EmeraldEgg = new("emerald-egg", cell: 0.014f, triangles: 260, s =>
    {
        s.Limb("root", Up(0.26f), Up(0.42f), 0.19f, 0.14f, 0x14C070).Hard().Shining(0.9f).Glowing(0.35f);
        for (var i = 0; i < 7; i++)
            s.Limb("root", Around(i * 51, 0.3f, 0.04f), Around(i * 51 + 85, 0.36f, 0.17f), 0.055f, 0.035f, i % 2 == 0 ? straw : husk).Hard();
    });

    public static readonly Sculpt PalmLog = new("palm-log", cell: 0.02f, triangles: 280, s =>
    {
        for (var i = 0; i < 5; i++)
            s.Limb("root", new(-0.85f + i * 0.36f, 0.2f, 0), new(-0.62f + i * 0.36f, 0.2f, 0), 0.17f, 0.23f, i % 2 == 0 ? straw : 0x96703A)
                .Hard();
        s.Box("root", new(1.36f, 0.2f, 0), new(0.5f), 0, cutWood).Carving().Hard();
        s.Ball("root", new(0.88f, 0.2f, 0), 0.18f, cutWood).Squashed(0.3f, 1, 1).Painting().Hard();
    });

    public static readonly Sculpt PirateSword = new("pirate-sword", cell: 0.012f, triangles: 240, s =>
    {
        s.Strand("root", new(0.1f, -0.1f, 0), new(-0.08f, 0.35f, 0), Up(0.88f), 0.12f, 0.06f, steel).Squashed(1, 1, 0.24f).Hard().Shining();
        s.Ball("root", Up(0.92f), 0.17f, brass).Squashed(1, 0.26f, 0.6f).Hard().Shining();
        s.Limb("root", Up(0.95f), Up(1.18f), 0.036f, 0.036f, 0xA82A26).Hard();
        s.Strand("root", new(0.14f, 0.93f, 0), new(0.22f, 1.2f, 0), Up(1.22f), 0.022f, 0.036f, brass).Hard().Shining();
    });

    public static readonly Sculpt TarBucket = new("tar-bucket", cell: 0.014f, triangles: 320, s =>
    {
        s.Limb("root", Up(0.05f), Up(0.6f), 0.21f, 0.3f, 0xA87440).Hard();
        s.Box("root", Up(1), new(0.5f), 0, husk).Carving().Hard();
        s.Ring("root", Up(0.17f), 0.23f, 0.022f, steel).Hard().Shining();
        s.Ball("root", Up(0.5f), 0.26f, 0x1C1A24).Squashed(1, 0.25f, 1).Hard().Shining(0.9f);
        s.Limb("root", new(0, 0.49f, 0.26f), new(0, 0.3f, 0.25f), 0.05f, 0.035f, 0x1C1A24).Hard().Shining(0.9f);
        s.Strand("root", new(-0.28f, 0.46f, 0), Up(1.15f), new(0.28f, 0.46f, 0), 0.02f, 0.02f, steel).Hard().Shining();
    });
}
