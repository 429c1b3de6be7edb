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
    ])
    { IsAbrupt = true };

    public static readonly Act Bowled = new(
    [
        (0, Ready()), (0.1f, OffHisFeet, Out), (0.32f, Lying(0.06f), In), (0.45f, Lying(0)), (0.78f, OnOneKnee), (1.15f, Ready()),
    ])
    { IsAbrupt = true };

    /// <summary>As high as he can, and down with the sword.</summary>
    public static readonly Act Leap = new(
    [
        (0, Ready()), (0.2f, DrawnBack(1).Moved(up: -0.12f), Out), (0.48f, Soaring(1.1f).Moved(up: 1.15f, ahead: 0.35f), Out),
        (LeapLands, Soaring(-0.1f).Moved(up: 1.05f, ahead: 0.5f), In), (0.9f, Swinging(0, -1, 1.2f).Moved(up: -0.1f), In), (1.3f, Swinging(0, -0.9f, 1)),
        (1.7f, Ready()),
    ]);

    internal static Move[] All => [Dash, Jab, Bowled, Leap];

    static Posture Soaring(float swordUp) => Swinging(0.1f, swordUp, 0.5f - 0.6f * swordUp) with
    {
        Shift = new(0, 0, 0),
        LegL = [(-84, -10, -6), 100, 10],
        LegR = [(8, 10, 8), 80, 30],
        Cloth = 50,
    };
}
