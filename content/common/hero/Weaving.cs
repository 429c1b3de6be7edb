using static Content.ShieldPoses;
using static Content.SwordPoses;
using static Engine.Ease;

namespace Content;

/// <summary>Under a blow that comes at the hero's head, and up again on its other side, sword first.</summary>
public static class Weaving
{
    /// <summary>When the swords from below land: what was coiled to the left has the longer sweep behind it, and is the quicker.</summary>
    const float LeftLands = 0.28f, RightLands = 0.35f;

    public static readonly Act DuckLeft = Duck(-1, nameof(DuckLeft)), DuckRight = Duck(1, nameof(DuckRight));
    public static readonly Act RiseFromLeft = Rise(-1, LeftLands, nameof(RiseFromLeft)), RiseFromRight = Rise(1, RightLands, nameof(RiseFromRight));
    public static readonly Act BackFromLeft = Back(-1, nameof(BackFromLeft)), BackFromRight = Back(1, nameof(BackFromRight));

    internal static Move[] All => [DuckLeft, DuckRight, RiseFromLeft, RiseFromRight, BackFromLeft, BackFromRight];

    // He stays down there until something happens.
    static Act Duck(float side, string name) => new(
        [(0, Ready()), (0.11f, Under(side, 1), Out), (0.3f, Under(side, 1.06f)), (0.44f, Coiled(side, 0.9f)), (0.6f, Coiled(side, 1)), (2.4f, Coiled(side, 1.04f))], name)
    { IsAbrupt = true };

    static Act Rise(float side, float lands, string name) => new(
    [
        (0, Coiled(side, 1)), (lands * 0.4f, Coiled(side, 1.15f)), (lands, Swinging(-0.1f * side, 0.35f, 1.4f).Moved(up: 0.16f, ahead: 0.25f), In),
        (lands + 0.12f, Swinging(-1.2f * side, 1, 1).Moved(up: 0.2f, ahead: 0.2f), Out), (lands + 0.34f, Swinging(-1.15f * side, 0.9f, 0.8f)), (lands + 0.7f, Ready()),
    ], name)
    { IsAbrupt = true };

    static Act Back(float side, string name) =>
        new([(0, Coiled(side, 1)), (0.18f, Shielded(0.8f).Moved(up: 0.26f), Out), (0.36f, Shielded(1.3f), In), (0.7f, Ready())], name) { IsAbrupt = true };

    /// <summary>Folded up beside the blow's way, the shield over his hair.</summary>
    static Posture Under(float side, float deep) => Low(side, deep) with
    {
        Trunk = [(24 * deep, 12, -10 * side), (22 * deep, 0, -8 * side), (20 * deep, 0, -6 * side)],
        Head = [(-4, 0, 6 * side), (-10, 0, 10 * side)],
        ArmL = [(-140, 10, 14), (-70, 20, 0), 0],
        ArmR = [(34, 0, 30), -50, 10],
        Cloth = -26,
        Face = Mien.Keen,
    };

    /// <summary>Still low, the sword drawn back to the side on which he is.</summary>
    static Posture Coiled(float side, float far)
    {
        var drawn = Swinging(1.15f * side * far, -0.45f, 0);
        var low = Low(side, 1);
        return drawn with { Shift = low.Shift, Trunk = [(18, 10 + 14 * side, 0), (14, 10 * side, 0), (14, 14 * side, 0)], LegL = low.LegL, LegR = low.LegR, Face = Mien.Fierce };
    }

    static Posture Low(float side, float deep)
    {
        Bend[] bent = [(-104 * deep, 8 * side, 10 * side), 118 * deep, -14], stretched = [(-46 * deep, -6 * side, -18 * side), 74 * deep, (-28 * deep, 0, 10 * side)];
        return new() { Shift = new(0.22f * side, -0.44f * deep, 0.04f), LegL = side < 0 ? bent : stretched, LegR = side < 0 ? stretched : bent };
    }
}
