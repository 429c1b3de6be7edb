using Engine;
using Workshop;
using static Wyrmbinder.Dialog;

namespace Content;

/// <summary>A fisherman without a boat: round, striped, in a yellow rain hat from which a herring looks out.</summary>
public static class Tobric
{
    static readonly Build build = new() { ArmsAtEase = 22 };
    static readonly Colour skin = 0xC98558, nose = 0xC05A44, beard = 0xC8642A, wool = 0xE8E2D0, stripes = 0x1F5C86, oilskin = 0xE8B422, herring = 0x7FB6C8;

    public static readonly Features Features = new(skin, Iris: 0x2A7A80, Brows: 0x9A4218) { BrowThickness = 0.015f, EyeSize = 0.035f, MouthHeight = 1.432f, MouthWidth = 0.046f };

    /// <summary>All of him that a portrait shows.</summary>
    public static void Bust(Sculptor s, DialogMoodTypes mood)
    {
        build.Bones(s);
        Folk.Chest(s, wool, belly: 0.19f);
        Folk.Sleeves(s, build, wool, shoulder: 0.08f, wrist: 0.06f);
        foreach (var height in (float[])[1.05f, 1.14f, 1.23f]) s.Box("chest", new(0, height, 0), new(0.5f, 0.022f, 0.4f), 0, stripes).Painting().Hard();
        Folk.Head(s, skin, jowls: 1.2f);
        Features.Show(s, mood);
        Folk.Nose(s, length: 0.025f, tip: 0.034f, skin, nose);
        // From ear to ear, below the chin.
        s.Detail(0.01f, () =>
        {
            for (var tuft = -5; tuft <= 5; tuft++)
            {
                var (across, down) = MathF.SinCos(tuft * 0.29f);
                s.Ball("head", new(0.158f * across, 1.5f - 0.175f * down, 0.02f + 0.06f * down), 0.036f + 0.016f * down, beard).Soft(0.015f);
            }
        });
        Hat(s);
    }

    static void Hat(Sculptor s)
    {
        s.Detail(0.01f, () =>
        {
            s.Ball("head", new(0, 1.69f, -0.03f), 0.155f, oilskin).Squashed(1, 0.8f, 1).Soft(0.02f).Shining(0.4f);
            s.Ball("head", new(0, 1.645f, -0.06f), 0.25f, oilskin).Squashed(0.95f, 0.1f, 1.05f).Turned(-24, 0, 0).Soft(0.02f).Shining(0.4f);
        });
        s.Detail(0.006f, () =>
        {
            s.Limb("head", new(0.13f, 1.72f, 0.03f), new(0.19f, 1.82f, 0.03f), 0.022f, 0.034f, herring).Soft(0.01f).Shining();
            s.Limb("head", new(0.19f, 1.82f, 0.03f), new(0.22f, 1.87f, 0.03f), 0.034f, 0.01f, herring).Soft(0.01f).Shining();
            s.Ball("head", new(0.198f, 1.838f, 0.055f), 0.009f, 0x17131A).Hard();
        });
    }
}
