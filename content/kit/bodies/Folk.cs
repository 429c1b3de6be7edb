using Engine;
using Workshop;

namespace Content;

/// <summary>What the grown men of the story have in common below their hats and beards. Their measures are the usual <see cref="Build"/>.</summary>
public static class Folk
{
    /// <param name="jowls">1 is an ordinary face, more a round one, less a gaunt one.</param>
    public static void Head(Sculptor s, Colour skin, float jowls = 1)
    {
        s.Limb("neck", new(0, 1.23f, -0.02f), new(0, 1.42f, -0.015f), 0.056f * jowls, 0.05f * jowls, skin).Soft(0.03f);
        s.Ball("head", new(0, 1.57f, -0.005f), 0.16f, skin).Squashed(0.97f, 1, 1).Soft(0.015f);
        s.Limb("head", new(0, 1.49f, 0.03f), new(0, 1.415f, 0.055f), 0.12f, 0.082f * jowls, skin).Squashed(jowls, 1, 1).Soft(0.04f);
        s.BothSides((_, x) =>
        {
            s.Ball("head", new(x * 0.07f * jowls, 1.48f, 0.085f), 0.046f * jowls, skin).Soft(0.05f);
            s.Ball("head", new(x * 0.163f, 1.52f, -0.005f), 0.046f, skin).Squashed(0.5f, 1, 0.7f).Turned(0, x * -20, 0).Soft(0.015f);
        });
    }

    /// <summary>From between the eyes down to its tip, which the weather has coloured.</summary>
    public static void Nose(Sculptor s, float length, float tip, Colour skin, Colour weathered) => s.Detail(0.007f, () =>
    {
        s.Limb("head", new(0, 1.535f, 0.15f), new(0, 1.5f, 0.15f + length), 0.015f, tip, skin).Soft(0.01f);
        s.Ball("head", new(0, 1.495f, 0.16f + length), tip, weathered).Painting().Soft(0.03f);
    });

    public static void Sleeves(Sculptor s, Build build, Colour colour, float shoulder, float wrist) => s.BothSides((side, x) =>
    {
        s.Limb("arm" + side, build.Arm(x, 0), build.Arm(x, 0.21f), shoulder, shoulder * 0.85f, colour).Soft(0.05f);
        s.Limb("fore" + side, build.Arm(x, 0.22f), build.Arm(x, 0.43f - wrist * 0.6f), shoulder * 0.85f, wrist, colour).Soft(0.02f);
    });

    public static void Chest(Sculptor s, Colour colour, float belly)
    {
        s.Limb("spine", new(0, 0.94f, 0), new(0, 1.05f, 0), belly, belly, colour).Soft(0.05f).Squashed(1, 1, 0.9f);
        s.Limb("chest", new(-0.08f, 1.16f, 0), new(0.08f, 1.16f, 0), 0.13f, 0.13f, colour).Soft(0.07f).Squashed(1, 1, 0.92f);
    }
}
