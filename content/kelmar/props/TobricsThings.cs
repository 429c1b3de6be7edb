using System.Numerics;
using Engine;
using Workshop;
using static Content.PropKit;

namespace Content.Kelmar;

/// <summary>What a fisherman has who has no boat. Doors and faces look along +z.</summary>
public static class TobricsThings
{
    /// <summary>On the mast there is a place to sit, out of the reach of pirates.</summary>
    public const float Perch = 6.1f;

    static readonly Colour paint = 0x2C7C9C, plank = 0x9C6C40, darkPlank = 0x6E4A2E, rope = 0xE0CC98, lamplight = 0xFFC860, iron = 0x4A5060;

    /// <summary>It was a good boat. It is a good roof.</summary>
    public static readonly Sculpt House = new("tobrics-house", cell: 0.07f, triangles: 2600, s =>
    {
        s.Limb("root", new(-2.4f, 1.5f, 0), new(2, 1.5f, 0), 1.75f, 1.65f, paint).Squashed(1, 1.15f, 1).Soft(0.05f);
        s.Limb("root", new(2, 1.5f, 0), new(4.5f, 1.9f, 0), 1.6f, 0.3f, paint).Squashed(1, 1.1f, 1).Soft(0.3f);
        s.Box("root", new(0, -1, 0), new(7, 1.7f, 4), 0, darkPlank).Carving().Hard();
        s.Box("root", new(0, 0.95f, 0), new(7, 0.28f, 4), 0, 0xF0E4C8).Painting().Hard();
        s.Limb("root", new(-4.1f, 3.42f, 0), new(4.2f, 3.3f, 0), 0.17f, 0.15f, darkPlank).Hard();
        foreach (var x in (float[])[-2.8f, -0.2f, 2.2f]) s.BothSides((_, z) => s.Limb("root", new(x, -0.4f, z * 1.35f), new(x, 1.1f, z * 1.35f), 0.16f, 0.14f, darkPlank).Hard());
        s.Box("root", Up(0.35f), new(2.9f, 0.6f, 1.3f), 0, plank).Hard();
        s.Detail(0.045f, () =>
        {
            s.Box("root", new(0.9f, 1, 1.62f), new(0.62f, 1.12f, 0.16f), 0.1f, 0xC8502C).Hard();
            s.Ball("root", new(1.32f, 0.95f, 1.8f), 0.08f, lamplight).Hard().Shining();
            foreach (var x in (float[])[-2, -0.8f])
            {
                s.Ball("root", new(x, 1.75f, 1.72f), 0.36f, lamplight).Squashed(1, 1, 0.4f).Hard().Glowing(0.9f);
                s.Ring("root", new(x, 1.75f, 1.74f), 0.36f, 0.08f, 0xD8A040).Turned(90, 0, 0).Hard().Shining(0.5f);
            }
            s.Strand("root", new(-2.9f, 2.9f, -0.4f), new(-2.9f, 4.4f, -0.4f), new(-3.3f, 4.6f, -0.4f), 0.17f, 0.19f, iron).Hard().Shining(0.3f);
        });
    });

    /// <summary>With a lantern on top that is seen from everywhere, and a barrel to sit in.</summary>
    public static readonly Sculpt Mast = new("tobrics-mast", cell: 0.06f, triangles: 1500, s =>
    {
        s.Limb("root", new(-2.3f, 8.9f, 0), new(2.3f, 9.1f, 0), 0.12f, 0.1f, darkPlank).Hard();
        s.Limb("root", Up(Perch - 0.35f), Up(Perch + 0.35f), 0.75f, 0.85f, darkPlank).Hard();
        s.Box("root", Up(Perch + 1.35f), new(2, 0.9f, 2), 0, darkPlank).Carving().Hard();
        s.Limb("root", Up(Perch + 0.15f), Up(Perch + 1), 0.62f, 0.68f, darkPlank).Carving().Hard();
        s.Limb("root", Up(-0.5f), Up(11.4f), 0.27f, 0.14f, plank).Hard();
        foreach (var y in (float[])[Perch - 0.1f, Perch + 0.35f]) s.Ring("root", Up(y), 0.86f, 0.06f, iron).Hard();
        s.Detail(0.045f, () =>
        {
            for (var i = 0; i < 13; i++) s.Limb("root", new(-0.34f, 0.4f + i * 0.42f, 0), new(0.34f, 0.4f + i * 0.42f, 0), 0.05f, 0.05f, rope).Hard();
            s.BothSides((_, x) => s.Limb("root", new(x * 2.1f, 9, 0), new(x * 3.4f, 0, -0.4f), 0.045f, 0.045f, rope).Hard());
            s.Gem("root", Up(11.9f), 0.62f, lamplight).Squashed(0.8f, 1, 0.8f).Hard().Glowing(1);
            s.Ball("root", Up(12.4f), 0.34f, iron).Squashed(1, 0.5f, 1).Hard();
            for (var i = 0; i < 4; i++) s.Limb("root", new(-1.9f + i * 0.55f, 8.8f, 0), new(-1.9f + i * 0.55f, 8.2f, 0.05f), 0.24f, 0.02f, i % 2 == 0 ? 0xD8483Cu : 0xF4E4C0).Squashed(1, 1, 0.3f).Hard();
        });
    });

    /// <summary>Three metres wide.</summary>
    public static readonly Sculpt FishRack = new("fish-rack", cell: 0.035f, triangles: 520, s =>
    {
        s.BothSides((_, x) => s.Limb("root", new(x * 1.5f, -0.3f, 0), new(x * 1.4f, 2.1f, 0), 0.08f, 0.07f, darkPlank).Hard());
        s.Limb("root", new(-1.6f, 1.95f, 0), new(1.6f, 1.98f, 0), 0.05f, 0.05f, plank).Hard();
        for (var i = 0; i < 6; i++)
        {
            var x = -1.15f + i * 0.46f;
            s.Limb("root", new(x, 1.65f, 0), new(x, 1.1f, 0), 0.07f, 0.14f, i % 2 == 0 ? 0x8CB4C4u : 0xE0A078).Squashed(0.5f, 1, 1).Hard().Shining(0.4f);
            s.Limb("root", new(x, 1.7f, 0), new(x, 1.86f, 0), 0.13f, 0.03f, 0x6C8C9C).Squashed(0.3f, 1, 1).Hard();
        }
    });

    /// <summary>It hangs over the fire. Nobody has seen its bottom.</summary>
    public static readonly Sculpt Pot = new("tobrics-pot", cell: 0.03f, triangles: 520, s =>
    {
        for (var i = 0; i < 3; i++)
        {
            var foot = Vector3.Transform(new(0, 0, 1.02f), Angles.Turn(i * 120 + 25));
            s.Limb("root", foot, new Vector3(0, 2.1f, 0) - foot * 0.1f, 0.055f, 0.045f, darkPlank).Hard();
        }
        s.Limb("root", Up(2), Up(1.4f), 0.03f, 0.03f, iron).Hard();
        s.Ball("root", Up(1.08f), 0.36f, iron).Squashed(1, 0.85f, 1).Hard().Shining(0.3f);
        s.Ring("root", Up(1.3f), 0.3f, 0.05f, iron).Hard().Shining(0.3f);
        s.Ball("root", Up(1.3f), 0.28f, 0xF0E4C8).Squashed(1, 0.3f, 1).Hard();
    });

    public static readonly Sculpt Bench = new("driftwood-bench", cell: 0.04f, triangles: 260, s =>
    {
        s.Limb("root", new(-1.2f, 0.46f, 0), new(1.2f, 0.5f, 0), 0.17f, 0.15f, 0xBCA68C).Hard();
        s.BothSides((_, x) => s.Ball("root", new(x * 0.85f, 0.12f, 0), 0.28f, SeaRocks.Tones[0]).Hard());
    });
}
