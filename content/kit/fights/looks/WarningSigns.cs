using Engine;
using Workshop;

namespace Content;

/// <summary>The two warnings, for those who can't tell amber from red: arrows to the safe side, and a shield.</summary>
public static class WarningSigns
{
    public static readonly Colour Amber = 0xFF8A08, Red = 0xF5141E;

    /// <summary>They point to the right. The dark rim tells them from a limb that is lit behind them.</summary>
    public static readonly Portrait Arrows = Sign("warning-evade", s =>
    {
        foreach (var (x, up) in ((float, float)[])[(-0.05f, 1), (-0.05f, -1), (0.65f, 1), (0.65f, -1)])
        {
            s.Limb("root", new(x, 0, 0.3f), new(x - 0.55f, 0.62f * up, 0.3f), 0.25f, 0.23f, 0x1C2350).Hard();
            s.Limb("root", new(x, 0, 0), new(x - 0.55f, 0.62f * up, 0), 0.16f, 0.14f, Amber).Hard().Glowing(0.45f);
        }
    });

    public static readonly Portrait Shield = Sign("warning-shield", s =>
    {
        Heraldry.Shield(s, size: 0.9f, depth: 0, 0xFFF1E2, glow: 0.7f);
        Heraldry.Shield(s, size: 0.72f, depth: -0.08f, Red, glow: 0.7f);
    });

    static Portrait Sign(string name, Action<Sculptor> describe) => new(name, describe)
    {
        IsFlat = true, Height = 2, Pixels = (128, 128), ShownAt = 100, Sheet = new("warnings"),
    };
}
