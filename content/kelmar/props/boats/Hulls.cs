using System.Numerics;
using Engine;
using Workshop;

namespace Content.Kelmar;

/// <summary>The two boats that go out to Kelmar, and the one that comes back.</summary>
public static class Hulls
{
    static readonly Colour rope = 0xD8C08A, canvas = 0xF0E4C4, lantern = 0xFFD470;

    /// <summary>Tobric's: mended so often that it is all patches, and painted white and blue over them.</summary>
    public static readonly Hull Tobrics = new("tobrics-boat")
    {
        Length = 4.2f, Width = 1.45f, Planks = [0xF2EAD8, 0x2F78B4, 0xF2EAD8, 0xE4DAC2], Trim = 0xE0A83A, Deck = 0xB88450, Tar = 0x1E1A1C,
        Carries = static (s, bone) =>
        {
            TobricsMast(s, bone);
            TobricsSail(s, bone);
        },
        Figurehead = static (s, bone) => s.Detail(0.04f, () => s.BothSides((_, x) =>
        {
            // Eyes, so that it finds its way home.
            s.Ball(bone, new(x * 0.83f, 0.42f, 3.32f), 0.2f, Colour.White).Squashed(0.5f, 1, 1.1f).Turned(0, x * 38, 0).Hard();
            s.Ball(bone, new(x * 0.93f, 0.42f, 3.42f), 0.1f, 0x1C2A44).Squashed(0.5f, 1, 1).Turned(0, x * 38, 0).Hard();
        })),
    };

    /// <summary>Reefgrin's: black, with a grin from one bow to the other. It is the only one that stands the whirl.</summary>
    public static readonly Hull Reefgrins = new("reefgrins-boat")
    {
        Length = 5.8f, Width = 1.95f, Rail = 0.86f, Planks = [0x3A3046, 0x2C2438, 0x453852, 0x2C2438], Trim = 0xB02E34, Deck = 0x7A5A44,
        Carries = static (s, bone) =>
        {
            Mast(s, bone, aside: -1.3f, height: 5.8f, 0x4A3648);
            Furled(s, bone, aside: -1.3f, height: 4.9f, width: 2.1f, 0xA82A32, 0x6E1A26);
            s.Detail(0.04f, () =>
            {
                foreach (var (x, z) in ((float, float)[])[(-1.15f, -1.2f), (-1.05f, 0.9f), (1.15f, 0.9f)]) Barrel(s, bone, new(x, 0.18f, z), 0x6A4630);
                Coil(s, bone, new(1.05f, 0.24f, -1.6f), 0.32f);
                // The captain's other lantern.
                s.Strand(bone, new(-1.3f, 5.7f, 0), new(-1.3f, 6.7f, 0.2f), new(-1.3f, 6.1f, 0.95f), 0.06f, 0.03f, 0x4A3648).Hard();
                s.Ball(bone, new(-1.3f, 6, 0.98f), 0.17f, 0x9CF0B0).Hard().Glowing(0.9f);
            });
        },
        Figurehead = static (s, bone) => s.Detail(0.045f, () => s.BothSides((_, x) =>
        {
            for (var i = 0; i < 6; i++)
            {
                var around = 0.3f + i * 0.15f;
                var at = new Vector3(x * 1.9f * MathF.Sin(around), 0.5f - 0.05f * MathF.Abs(i - 2), 5.72f * MathF.Cos(around));
                s.Limb(bone, at, at + new Vector3(x * 0.05f, -0.34f, 0.02f), 0.13f, 0.02f, 0xF0E6CC).Hard().Shining();
            }
            s.Ball(bone, new(x * 1.02f, 0.76f, 4.95f), 0.2f, 0xFFC928).Hard().Glowing(0.7f);
        })),
    };

    public static Sculpt TobricsRibs => Tobrics.Ribs;
    public static Sculpt TobricsPlanks => Tobrics.Bare;

    /// <summary>What is set upon the planks, one after the other.</summary>
    public static readonly Sculpt MastAlone = new("tobrics-boat-mast", cell: 0.04f, triangles: 160, static s => TobricsMast(s, "root")),
        SailAlone = new("tobrics-boat-sail", cell: 0.05f, triangles: 1400, static s => TobricsSail(s, "root"));

    /// <summary>The same with a fair wind in it.</summary>
    public static readonly Sculpt SailSet = new("tobrics-boat-sail-set", cell: 0.05f, triangles: 1700, static s =>
    {
        FairWind(s, new(-0.6f, 2.55f, 0), 1, canvas, 0xC8503C);
        TobricsMast(s, "root");
    });

    public static readonly Sculpt RedSailSet = new("reefgrins-boat-sail-set", cell: 0.05f, triangles: 1700, static s =>
    {
        FairWind(s, new(-0.8f, 3.85f, 0), 1.3f, 0xA82A32, 0x6E1A26);
        Mast(s, "root", aside: -1.3f, height: 5.8f, 0x4A3648);
    });

    // A piece of a large bubble, cut square. It cuts whatever is there before it.
    static void FairWind(Sculptor s, Vector3 middle, float size, Colour cloth, Colour stripe)
    {
        s.Ball("root", middle - new Vector3(0, 0, 0.42f * size), size, cloth).Squashed(2.6f, 2.3f, 1.05f).Hard();
        s.Ball("root", middle - new Vector3(0, 0, 0.58f * size), size, cloth).Squashed(2.6f, 2.3f, 1.05f).Carving().Hard();
        s.Box("root", middle - new Vector3(0, 0, 2.3f * size), new Vector3(4, 4, 2) * size, 0, cloth).Carving().Hard();
        foreach (var side in (float[])[-1, 1])
        {
            s.Box("root", middle + new Vector3(side * 3.55f, 0, 0) * size, new Vector3(2, 4, 3) * size, 0, cloth).Carving().Hard();
            s.Box("root", middle + new Vector3(0, side * 3.32f + 0.07f, 0) * size, new Vector3(4, 2, 3) * size, 0, cloth).Carving().Hard();
        }
        for (var i = -1; i <= 1; i++) s.Box("root", middle + new Vector3(0, i * 0.8f * size, 0), new(3 * size, 0.2f * size, 2), 0, stripe).Painting().Hard();
        foreach (var y in (float[])[-1.25f, 1.4f])
            s.Detail(0.04f, () => s.Limb("root", middle + new Vector3(-1.6f, y, 0.08f) * size, middle + new Vector3(1.6f, y, 0.08f) * size, 0.055f, 0.055f, 0x8A5C34).Hard());
    }

    static void TobricsMast(Sculptor s, string bone) => Mast(s, bone, aside: -0.95f, height: 4.6f, 0x9A6A3C);

    static void TobricsSail(Sculptor s, string bone)
    {
        Furled(s, bone, aside: -0.95f, height: 3.9f, width: 1.5f, canvas, 0xC8503C);
        s.Detail(0.04f, () =>
        {
            Barrel(s, bone, new(-0.8f, 0.18f, -1.1f), 0x8A5C34);
            Coil(s, bone, new(0.72f, 0.24f, -0.7f), 0.26f);
            s.Limb(bone, new(-0.95f, 4.75f, 0), new(-0.95f, 4.5f, 0), 0.04f, 0.16f, lantern).Hard().Glowing(0.8f);
        });
    }

    // It stands aside, so that one sees from one end to the other.
    static void Mast(Sculptor s, string bone, float aside, float height, Colour wood) =>
        s.Detail(0.04f, () => s.Limb(bone, new(aside, 0, 0), new(aside, height, 0), 0.13f, 0.07f, wood).Hard());

    static void Furled(Sculptor s, string bone, float aside, float height, float width, Colour cloth, Colour patch) => s.Detail(0.05f, () =>
    {
        s.Limb(bone, new(aside - width - 0.2f, height + 0.1f, 0.08f), new(aside + width + 0.2f, height + 0.1f, 0.08f), 0.06f, 0.06f, 0x8A5C34).Hard();
        for (var i = -2; i <= 2; i++)
            s.Ball(bone, new(aside + i * width * 0.4f, height - 0.08f, 0.14f), 0.24f - 0.02f * Math.Abs(i), i % 2 == 0 ? cloth : patch).Squashed(width * 0.95f, 0.85f, 0.9f).Soft(0.03f);
        for (var i = -2; i <= 2; i++) s.Ring(bone, new(aside + (i + 0.5f) * width * 0.4f, height - 0.04f, 0.12f), 0.2f, 0.025f, rope).Turned(0, 0, 90).Hard();
    });

    static void Barrel(Sculptor s, string bone, Vector3 at, Colour wood)
    {
        s.Limb(bone, at + new Vector3(0, 0.12f, 0), at + new Vector3(0, 0.42f, 0), 0.22f, 0.22f, wood).Hard();
        foreach (var y in (float[])[0.14f, 0.42f]) s.Ring(bone, at + new Vector3(0, y, 0), 0.215f, 0.025f, 0x5A5E6A).Hard().Shining();
    }

    static void Coil(Sculptor s, string bone, Vector3 at, float radius)
    {
        for (var i = 0; i < 3; i++) s.Ring(bone, at + new Vector3(0, i * 0.07f, 0), radius - 0.02f * i, 0.05f, rope).Hard();
    }
}
