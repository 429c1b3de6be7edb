using System.Numerics;
using Engine;
using Workshop;
using static Content.PropKit;

namespace Content.Skae;

/// <summary>What an army leaves that never went home.</summary>
public static class WarThings
{
    public static readonly Colour Beam = 0x6E4A34, Pale = 0x9A6E48, Iron = 0x5A5C6C, Cloth = 0xA8322C, Gold = 0xD8A038, Charred = 0x2C2428;

    /// <summary>Four metres of sharpened trunks, along x.</summary>
    public static readonly Sculpt Palisade = new("siege-palisade", cell: 0.05f, triangles: 340, s =>
    {
        for (var i = 0; i < 8; i++)
        {
            var (x, height, lean) = (-1.78f + i * 0.51f, 2.9f + i * 5 % 4 * 0.22f, i % 3 * 0.08f - 0.08f);
            s.Limb("root", new(x, -0.6f, 0), new(x + lean, height, 0), 0.25f, 0.23f, Colour.Mix(Beam, Charred, i % 3 * 0.3f)).Hard(0.02f);
            s.Limb("root", new(x + lean, height, 0), new(x + lean, height + 0.55f, 0), 0.22f, 0.03f, Pale).Hard();
        }
        s.Limb("root", new(-2.05f, 1.7f, 0.25f), new(2.05f, 1.8f, 0.25f), 0.1f, 0.1f, Iron).Hard();
    });

    /// <summary>A hedge of stakes, four metres along x.</summary>
    public static readonly Sculpt Barricade = new("siege-barricade", cell: 0.05f, triangles: 170, s =>
    {
        s.Limb("root", new(-2.1f, 1.1f, 0), new(2.1f, 1.15f, 0), 0.2f, 0.18f, Beam).Hard();
        for (var i = 0; i < 6; i++)
        {
            var (x, z) = (-1.8f + i * 0.7f, i % 2 * 2 - 1);
            s.Limb("root", new(x, -0.2f, z * 1.1f), new(x + 0.12f, 2.7f, z * -1.3f), 0.15f, 0.04f, Colour.Mix(Pale, Beam, i % 3 * 0.4f)).Hard();
        }
    });

    /// <summary>What a breath of fire leaves of it.</summary>
    public static readonly Sculpt Burnt = new("burnt-barricade", cell: 0.04f, triangles: 160, s =>
    {
        for (var i = 0; i < 6; i++)
            s.Limb("root", new(-1.6f + i * 0.6f, 0, i % 2 * 0.8f - 0.4f), new(-1.2f + i * 0.55f, 0.15f + i % 3 * 0.3f, i % 2 * -0.7f + 0.3f), 0.12f, 0.07f, Charred).Hard();
        s.Ball("root", default, 0.9f, 0xE0481C).Squashed(1.6f, 0.3f, 0.9f).Painting().Soft(0.2f).Glowing(0.6f);
    });

    /// <summary>It was stuck there, and the ground has grown around it.</summary>
    public static readonly Sculpt Shield = new("grown-shield", cell: 0.026f, triangles: 760, s =>
    {
        s.Ball("root", new(0, 0.75f, 0), 1.05f, Colour.Mix(Cloth, Charred, 0.45f)).Squashed(1, 1, 0.2f).Turned(-16, 0, 8).Hard();
        // A cross of iron bands, as bent as the shield.
        foreach (var roll in (float[])[8, 98]) s.Ball("root", new(0, 0.75f, 0), 1.03f, Iron).Squashed(0.12f, 1, 0.26f).Turned(-16, 0, roll).Hard().Shining(0.3f);
        s.Ring("root", new(0, 0.75f, 0), 1.02f, 0.09f, Iron).Turned(74, 0, 8).Hard().Shining(0.3f);
        s.Ball("root", new(0, 0.8f, 0.2f), 0.24f, Iron).Hard().Shining(0.5f);
        // Somebody has got through it once.
        s.Box("root", new(0.63f, 1.53f, -0.2f), new(0.34f, 0.1f, 0.6f), 0, Charred).Turned(-16, 0, 56).Carving().Hard();
        s.Strand("root", new(-1.2f, -0.2f, 0.3f), new(-0.5f, 0.6f, 0.5f), new(0.5f, -0.2f, 0.5f), 0.3f, 0.14f, Basalt.Tones[1]).Soft(0.1f);
        s.Ball("root", new(0.6f, 0, -0.1f), 0.55f, Basalt.Tones[0]).Squashed(1.3f, 0.7f, 1).Soft(0.1f);
    });

    /// <summary>Broad at the shoulder, and stuck in the ground with its point.</summary>
    public static readonly Sculpt Kite = new("grown-kite-shield", cell: 0.03f, triangles: 260, s =>
    {
        var (shoulder, point) = (new Vector3(0.18f, 1.35f, -0.12f), new Vector3(0, -0.05f, 0));
        s.Limb("root", shoulder, point, 0.6f, 0.1f, Iron).Squashed(1, 1, 0.12f).Hard().Shining(0.5f);
        s.Limb("root", shoulder, point, 0.53f, 0.05f, 0x4A6CA4).Squashed(1, 1, 0.24f).Hard();
        s.Box("root", new(0.17f, 1.35f, -0.12f), new(0.5f, 0.08f, 0.15f), 0, 0xE0D0A8).Turned(-4, 0, -7).Hard();
        s.Ball("root", new(0.17f, 1.35f, -0.12f), 0.2f, Gold).Squashed(1, 1, 1.2f).Hard().Shining();
        s.Ball("root", new(0.1f, 0, 0.1f), 0.5f, Basalt.Tones[2]).Squashed(1.4f, 0.6f, 1).Soft(0.1f);
    });

    /// <summary>One for each who stayed.</summary>
    public static readonly Sculpt Sword = new("grave-sword", cell: 0.025f, triangles: 200, s =>
    {
        s.Limb("root", new(0, -0.2f, 0), new(0.05f, 1.25f, 0), 0.1f, 0.11f, 0x9AA4B4).Squashed(1, 1, 0.35f).Hard().Shining();
        s.Limb("root", new(-0.32f, 1.28f, 0), new(0.42f, 1.25f, 0), 0.055f, 0.055f, Gold).Hard().Shining();
        s.Limb("root", new(0.05f, 1.28f, 0), new(0.06f, 1.62f, 0), 0.05f, 0.05f, 0x4A2A22).Hard();
        s.Ball("root", new(0.06f, 1.68f, 0), 0.09f, Gold).Hard().Shining();
    });

    public static readonly Sculpt Spears = new("lost-spears", cell: 0.03f, triangles: 260, s =>
    {
        for (var i = 0; i < 4; i++)
        {
            var (foot, top) = (Around(i * 95, 0.5f, -0.2f), Around(i * 95 + 40, 0.7f + i * 0.15f, 2.6f - i * 0.35f));
            s.Limb("root", foot, top, 0.05f, 0.045f, Colour.Mix(Pale, Beam, i * 0.3f)).Hard();
            if (i != 2) s.Gem("root", Vector3.Lerp(foot, top, 1.08f), 0.28f, 0x9AA4B4).Squashed(0.32f, 1, 0.2f).Hard().Shining();
        }
    });

    public static readonly Sculpt Wheel = new("lost-wheel", cell: 0.035f, triangles: 260, s =>
    {
        s.Ring("root", Up(0.75f), 0.95f, 0.13f, Beam).Turned(74, 0, 6).Hard();
        for (var i = 0; i < 3; i++)
            s.Limb("root", Up(0.75f) + Spoke(i * 60), Up(0.75f) - Spoke(i * 60), 0.07f, 0.07f, Pale).Hard();
        s.Ball("root", Up(0.75f), 0.22f, Iron).Hard().Shining(0.4f);

        static Vector3 Spoke(float degrees) => Vector3.Transform(Around(degrees, 0.9f), Angles.Rotation(74, 0, 6));
    });

    /// <summary>Faded red still shows where the road goes on.</summary>
    public static readonly Sculpt Standard = new("war-standard", cell: 0.04f, triangles: 260, s =>
    {
        s.Limb("root", Up(-0.5f), new(0.15f, 5.2f, 0), 0.1f, 0.06f, Beam).Hard();
        s.Limb("root", new(-0.75f, 4.75f, 0.08f), new(0.95f, 4.7f, 0.08f), 0.055f, 0.055f, Beam).Hard();
        s.Gem("root", new(0.15f, 5.4f, 0), 0.3f, Gold).Squashed(0.6f, 1, 0.4f).Hard().Shining();
        foreach (var (x, length) in ((float, float)[])[(-0.5f, 1.7f), (-0.18f, 2.5f), (0.14f, 1.95f), (0.46f, 2.3f), (0.74f, 1.3f)])
            s.Box("root", new(x, 4.65f - length / 2, 0.1f), new(0.18f, length / 2, 0.05f), 0.04f, Cloth).Turned(0, 0, x * 5).Hard(0.03f).Glowing(0.12f);
        s.Gem("root", new(0.05f, 3.9f, 0.14f), 0.42f, Gold).Squashed(0.8f, 1, 0.25f).Hard().Glowing(0.12f);
    });

    /// <summary>It threw spears as long as a man, until its rope burnt.</summary>
    public static readonly Sculpt Ballista = new("broken-ballista", cell: 0.045f, triangles: 800, s =>
    {
        s.Limb("root", new(0, 0.5f, -1.8f), new(0, 1.5f, 1.5f), 0.2f, 0.18f, Beam).Hard();
        s.Strand("root", new(0, 1.35f, 1.1f), new(-1.2f, 1.6f, 1.3f), new(-2, 1.3f, 0.4f), 0.16f, 0.08f, Pale).Hard();
        s.Strand("root", new(0, 1.35f, 1.1f), new(1, 1.5f, 1.4f), new(1.6f, 0.3f, 1.6f), 0.16f, 0.08f, Pale).Hard();
        s.BothSides((_, x) =>
        {
            s.Limb("root", new(0, 1.1f, 0.4f), new(x * 0.9f, -0.2f, 0.8f), 0.13f, 0.12f, Beam).Hard();
            s.Ring("root", new(x * 0.85f, 0.55f, -1.2f), 0.55f, 0.1f, Beam).Turned(0, 0, 84 + x * 8).Hard();
            s.Ball("root", new(x * 0.85f, 0.55f, -1.2f), 0.14f, Iron).Hard();
        });
        s.Limb("root", new(-0.9f, 0.55f, -1.2f), new(0.9f, 0.55f, -1.2f), 0.09f, 0.09f, Iron).Hard();
    });
}
