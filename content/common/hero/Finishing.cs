using static Content.ShieldPoses;
using static Content.SwordPoses;
using static Engine.Ease;

namespace Content;

/// <summary>What the hero does to one who is nearly beaten, outside the duel.</summary>
public static class Finishing
{
    /// <summary>When the leap's blow lands.</summary>
    public const float LeapLands = 0.62f;

    /// <summary>Behind his shield, two metres in one bound.</summary>
    public static readonly Act Dash = new([(0, Ready()), (0.2f, Soaring(-0.4f).Moved(up: 0.2f), Out), (0.5f, Shielded(1.1f), In), (0.9f, Ready())]);

    /// <summary>Up and back, so quick that the next can follow at any moment.</summary>
    public static readonly Act Jab = new(
    [
        (0, Swinging(0.7f, -0.3f, 0.3f)), (0.11f, Swinging(-0.2f, 0.55f, 1.25f).Moved(up: 0.08f), In), (0.2f, Swinging(-0.9f, 0.8f, 0.9f), Out), (0.55f, Ready()),
    ]) { IsAbrupt = true };

    public static readonly Act Bowled = new(
    [
        (0, Ready()), (0.1f, OffHisFeet, Out), (0.32f, Lying(0.06f), In), (0.45f, Lying(0)), (0.78f, OnOneKnee), (1.15f, Ready()),
    ]) { IsAbrupt = true };

    /// <summary>As high as he can, and down with the sword.</summary>
    public static readonly Act Leap = new(
    [
        (0, Ready()), (0.2f, DrawnBack(1).Moved(up: -0.12f), Out), (0.48f, Soaring(1.1f).Moved(up: 1.15f, ahead: 0.35f), Out),
        (LeapLands, Soaring(-0.1f).Moved(up: 1.05f, ahead: 0.5f), In), (0.9f, Swinging(0, -1, 1.2f).Moved(up: -0.1f), In), (1.3f, Swinging(0, -0.9f, 1)),
        (1.7f, Ready()),
    ]);

    /// <summary>When the two below land. Until then they wait for what leaps at him.</summary>
    public const float WaitingLands = 0.68f;

    /// <summary>On one knee below it, and the blade goes up.</summary>
    public static readonly Act Underneath = new(
    [
        (0, Ready()), (0.2f, Kneeling(1), Out), (0.5f, Kneeling(1.1f)), (WaitingLands, Kneeling(0.6f, sword: 1.15f), In), (0.85f, Kneeling(0.5f, sword: 1.3f), Out),
        (1.25f, Kneeling(0.5f, sword: 1.1f)), (1.7f, Ready()),
    ]);

    /// <summary>Half a step out of its way, and across.</summary>
    public static readonly Act Sidestep = new(
    [
        (0, Ready()), (0.22f, DrawnBack(1).Moved(right: -0.4f), Out), (0.52f, DrawnBack(1.1f).Moved(right: -0.5f, up: -0.06f)),
        (WaitingLands, Swinging(0.35f, 0.2f, 1).Moved(right: -0.4f), In), (0.82f, Swinging(1.1f, 0.4f, 1.1f).Moved(right: -0.35f), Out),
        (1.25f, Swinging(1, 0.35f, 0.9f).Moved(right: -0.3f)), (1.7f, Ready()),
    ]);

    /// <summary>From over his shoulder, at what has jumped at him.</summary>
    public static readonly Act Swat = new(
    [
        (0, Ready()), (0.17f, DrawnBack(1.05f), Out), (0.34f, Swinging(0, 0.25f, 0.9f).Moved(ahead: -0.3f), In), (0.46f, Swinging(-0.3f, -0.1f, 1).Moved(ahead: -0.3f)),
        (0.58f, Swinging(-0.8f, -1, 1.1f).Moved(ahead: -0.2f), Out), (0.85f, Swinging(-0.7f, -0.95f, 1)), (1.2f, Ready()),
    ]);

    /// <summary>Nothing in the rules of fencing forbids it.</summary>
    public static readonly Act Boot = new(
    [
        (0, Ready()), (0.13f, Kicking(-0.5f), Out), (0.25f, Kicking(1), In), (0.34f, Kicking(1.12f), Out), (0.65f, Kicking(0.95f)), (0.85f, Kicking(0.1f)), (1.1f, Ready()),
    ]);

    internal static Move[] All => [Dash, Jab, Bowled, Leap, Underneath, Sidestep, Swat, Boot];

    static Posture Kicking(float far) => new()
    {
        Shift = new(0, -0.04f, 0.22f * far),
        Trunk = [(-14 * far, -10, 0), (-6 * far, 4, 0), (-2 * far, 6, 0)],
        Head = [6 * far, 8 * far],
        ArmL = [(-46, 20, -36 * far), -50],
        ArmR = [(34 * far, 0, 44), -40, 20],
        LegL = [(6 * far, -10, -4), 14, -14 + 10 * far],
        LegR = [(-96 * far, 4, 4), 26 - 22 * far, -14],
        Cloth = 20 * far,
        Face = Mien.Fierce,
    };

    static Posture Kneeling(float deep, float sword = -0.9f) => Swinging(-0.5f, sword, 0.4f) with
    {
        Shift = new(0, -0.37f * deep, 0.05f),
        Trunk = [(2, 16, 0), (-6 * deep, 10, 0), (-10 * deep, 8, 0)],
        Head = [(-14, -16, 0), (-22 * deep, -16, 0)],
        LegL = [(-98 * deep, -8, -6), 104 * deep, -8],
        LegR = [(8 * deep, 8, 8), 92 * deep, 34],
    };

    static Posture Soaring(float swordUp) => Swinging(0.1f, swordUp, 0.5f - 0.6f * swordUp) with
    {
        Shift = new(0, 0, 0),
        LegL = [(-84, -10, -6), 100, 10],
        LegR = [(8, 10, 8), 80, 30],
        Cloth = 50,
    };
}
