using static Content.ShieldPoses;
using static Content.SwordPoses;
using static Engine.Ease;

namespace Content;

/// <summary>A run, a leap, and a moment in the air that lasts as long as he needs. It ends on his feet or on his back.</summary>
public static class FlyingCut
{
    const float High = 0.8f;

    /// <summary>Four steps, and off the last one. A second and a bit later he is as high as he gets.</summary>
    public static readonly Act RunUp = new(
    [
        (0, Striding), (0.17f, Striding.Mirrored), (0.34f, Striding), (0.5f, Striding.Mirrored), (0.64f, DrawnBack(0.9f).Moved(up: -0.14f), In),
        (0.95f, Aloft(0.6f).Moved(up: High * 0.86f), Out), (1.2f, Aloft(1).Moved(up: High)),
    ])
    { Stays = true };

    public static readonly Act Hang = new([(0, Aloft(1).Moved(up: High)), (0.5f, Aloft(1.1f).Moved(up: High - 0.04f)), (1, Aloft(1).Moved(up: High))]) { Loops = true };

    /// <summary>The blade is through after 0.15 s.</summary>
    public static readonly Act Plunge = new(
    [
        (0, Aloft(1.1f).Moved(up: High)), (0.06f, Aloft(1.25f).Moved(up: High)), (0.15f, Swinging(0, -0.2f, 1.2f).Moved(up: 0.5f), In),
        (0.26f, Swinging(-0.1f, -1, 1.3f).Moved(up: -0.16f), In),
        (0.62f, Swinging(-0.1f, -0.95f, 1.2f).Moved(up: -0.12f)), (1.1f, Ready()),
    ])
    { IsAbrupt = true };

    public static readonly Act Tumble = new(
    [
        (0, Aloft(0.8f).Moved(up: High)), (0.08f, OffHisFeet.Moved(up: High * 0.9f), Out), (0.36f, Lying(0.06f), In),
        (0.46f, Lying(0.12f), Out), (0.58f, Lying(0), In), (0.85f, OnOneKnee), (1.2f, Ready()),
    ])
    { IsAbrupt = true };

    internal static Move[] All => [RunUp, Hang, Plunge, Tumble];

    /// <summary>Knees drawn up, the sword over his head.</summary>
    static Posture Aloft(float up) => Swinging(0.1f, up, 0.4f - 0.5f * up) with
    {
        Shift = new(0, 0, 0),
        ArmL = [(-60, 10, -46), -30],
        LegL = [(-92, -10, -6), 104, 10],
        LegR = [(14, 10, 8), 84, 30],
        Cloth = 60,
    };

    static Posture Striding => new()
    {
        Shift = new(0, -0.05f, 0),
        Trunk = [(16, 12, 0), (8, -8, 0), (6, -14, 0)],
        Head = [(-10, 6, 0), (-14, 4, 0)],
        ArmL = [(34, 0, -14), -80],
        ArmR = [(-50, 0, 12), -84, 20],
        LegL = [(-72, -8, 0), 60, -4],
        LegR = [(24, -8, 0), 36, 30],
        Cloth = 44,
        Face = Mien.Fierce,
    };
}
