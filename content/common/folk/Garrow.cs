using Engine;
using Workshop;
using static Wyrmbinder.Dialog;

namespace Content;

/// <summary>A siege engineer: goggles, a bow tie, an exact moustache, and what the last experiment has left of his hair.</summary>
public static class Garrow
{
    static readonly Build build = new();
    static readonly Colour skin = 0xA86E4C, nose = 0x96543E, soot = 0x54403A, hair = 0xB8B4B0, singed = 0x2A2428, shirt = 0xD8D2C4, apron = 0x4E3626,
        brass = 0xD49A34, glass = 0x7FD8C8, tie = 0xB8322D;

    public static readonly Features Features = new(skin, Iris: 0x4A3020, Brows: singed) { Lids = 0.3f, MouthHeight = 1.422f, MouthWidth = 0.036f, Lips = 0x4A1C1A };

    /// <summary>All of him that a portrait shows.</summary>
    public static void Bust(Sculptor s, DialogMoodTypes mood)
    {
        build.Bones(s);
        Folk.Chest(s, shirt, belly: 0.115f);
        Folk.Sleeves(s, build, shirt, shoulder: 0.062f, wrist: 0.048f);
        s.Box("chest", new(0, 1.02f, 0.15f), new(0.12f, 0.16f, 0.15f), 0.02f, apron).Painting().Hard();
        s.BothSides((_, x) => s.Box("chest", new(x * 0.105f, 1.2f, 0), new(0.018f, 0.12f, 0.3f), 0, apron).Painting().Hard());
        Folk.Head(s, skin, jowls: 0.88f);
        s.Ball("head", new(0.1f, 1.47f, 0.11f), 0.032f, soot).Painting().Soft(0.04f);
        Features.Show(s, mood);
        Folk.Nose(s, length: 0.04f, tip: 0.018f, skin, nose);
        s.Detail(0.005f, () => s.BothSides((_, x) =>
        {
            s.Strand("head", new(x * 0.012f, 1.468f, 0.156f), new(x * 0.1f, 1.44f, 0.165f), new(x * 0.125f, 1.5f, 0.15f), 0.015f, 0.004f, hair).Hard();
            s.Limb("chest", new(0, 1.265f, 0.1f), new(x * 0.06f, 1.265f, 0.1f), 0.014f, 0.034f, tie).Squashed(1, 1, 0.6f).Hard();
        }));
        Hair(s);
        Goggles(s);
    }

    static void Hair(Sculptor s) => s.Detail(0.009f, () => s.BothSides((_, x) =>
    {
        foreach (var (outward, height) in ((float, float)[])[(0.25f, 1.53f), (0.29f, 1.63f), (0.26f, 1.73f), (0.18f, 1.79f)])
        {
            s.Limb("head", new(x * 0.13f, 1.6f, -0.05f), new(x * outward, height, -0.06f), 0.055f, 0.012f, hair).Soft(0.015f);
            s.Ball("head", new(x * outward, height, -0.06f), 0.036f, singed).Painting().Soft(0.03f);
        }
    }));

    static void Goggles(Sculptor s) => s.Detail(0.006f, () =>
    {
        s.Ring("head", new(0, 1.655f, -0.012f), 0.136f, 0.012f, apron).Squashed(1, 1.6f, 1).Turned(-18, 0, 0).Hard();
        s.BothSides((_, x) =>
        {
            s.Ring("head", new(x * 0.056f, 1.705f, 0.115f), 0.042f, 0.013f, brass).Turned(55, x * 14, 0).Hard().Shining();
            s.Ball("head", new(x * 0.056f, 1.705f, 0.115f), 0.04f, glass).Squashed(1, 0.35f, 1).Turned(55, x * 14, 0).Hard().Shining(1).Glowing(0.2f);
        });
    });
}
