using Wyrmbinder;
using static Content.GiantPoses;
using static Engine.Ease;

namespace Content;

/// <summary>How giants strike. What they begin they can't take back, and they need time to stand up again.</summary>
public static class GiantBlows
{
    /// <summary>An arm like a tree, held far out to one side, comes across.</summary>
    public static readonly Blow Hook = new(Answer.EvadeLeft)
    {
        With = [Limb.RightArm], Lands = 0.32f, Waits = 0.12f, Opening = 0.4f, Dents = 3, Quake = 0.1f,
        WindUp = [(0, Hulking()), (0.5f, Wound(0.9f), Out), (0.8f, Wound(1.06f)), (0.95f, Wound(1.08f))],
        Strike =
        [
            (0, Wound(1.08f)), (0.14f, Wound(1.2f)), (0.25f, Across(0.9f, high: 1.3f)), (0.33f, Across(-0.3f, high: 0.9f)),
            (0.46f, Across(-1), Out), (0.7f, SwungPast),
        ],
        Return = [(0, SwungPast), (0.4f, Wound(0.7f)), (0.9f, Hulking(0.4f))],
    };

    /// <summary>The same in one breath with the blow before it.</summary>
    public static readonly Blow SecondHook = Hook with
    {
        Name = nameof(SecondHook), FollowsOn = true,
        WindUp = [(0, Wound(0.2f)), (0.32f, Wound(0.95f), Out), (0.45f, Wound(1.05f))],
    };

    /// <summary>Both fists from above. The fighter needs a <see cref="FriselLogic"/> for where they land.</summary>
    public static readonly Blow Hammer = new(Answer.Shield)
    {
        With = [Limb.RightArm, Limb.LeftArm], Lands = 0.33f, Opening = 0.7f, IsHeavy = true, Dents = 3,
        WindUp = [(0, Hulking()), (0.2f, Hulking(-0.6f)), (0.65f, Raised(0.95f), Out), (0.95f, Raised(1.05f)), (1.15f, Raised(1.06f))],
        Strike =
        [
            (0, Raised(1.06f)), (0.14f, Raised(1.14f)), (0.34f, Down(1), In), (0.37f, nameof(FriselLogic.OnDoubleAttackImpact)),
            (0.4f, Down(1.08f), Out), (0.65f, Down(1)),
        ],
        Return = [(0, Down(1)), (0.35f, Down(0.9f)), (1.1f, Hulking(0.5f))],
    };

    /// <summary>Head first, with everything behind it.</summary>
    public static readonly Blow Ram = new(Answer.Shield)
    {
        With = [Limb.Head], Lands = 0.33f, Waits = 0.2f, Opening = 0.5f, IsHeavy = true, Dents = 4,
        WindUp = [(0, Hulking()), (0.5f, Ducked(-0.7f, 0.9f), Out), (0.72f, Ducked(-0.85f, 1.05f)), (1.2f, Ducked(-1.1f, 1.08f))],
        Strike = [(0, Ducked(-1.1f, 1.08f)), (0.12f, Ducked(-1.25f, 1.15f)), (0.37f, Ducked(1.1f, 0.85f), In), (0.65f, Ducked(0.9f, 0.8f))],
        Return = [(0, Ducked(0.9f, 0.8f)), (0.5f, Ducked(0.3f, 0.5f)), (1.1f, Hulking(0.5f))],
    };

    /// <summary>Out of the guard, with little warning.</summary>
    public static readonly Blow Retort = Hook with
    {
        Name = nameof(Retort), IsHeavy = true,
        WindUp = [(0, Guarding(1)), (0.3f, Wound(0.95f), Out), (0.45f, Wound(1.05f))],
    };

    static Posture Wound(float far) => new()
    {
        Shift = new(0.25f * far, -0.12f * far, -0.4f * far),
        Trunk = [(2, 6 * far, 0), (-2, 4 * far, 5 * far), (0, 6 * far, 8 * far)],
        Head = [(-2, -6 * far, -4 * far), (-10, -10 * far, -6 * far), 24 * far],
        ArmL = [(-14, 10, 2), -36, -16],
        ArmR = [(0, 0, 62 * far), (-24, 0, 14 * far), -10],
        LegL = [(-40 * far, -16, -12 * far), 36, 0],
        LegR = [(-10, 6, 4), 34, -26],
    };

    // The arm passes: 1 is still to the right, -1 far to the left.
    internal static Posture Across(float side, float high = 0) => new()
    {
        Shift = new(0, -0.42f + 0.22f * high, 0.45f),
        Trunk = [(20 - 12 * high, 14 * side, 0), (14 - 9 * high, 16 * side, 0), (14 - 10 * high, 26 * side, 4 * side)],
        Head = [(-14, -16 * side, 0), (-30, -22 * side, 0), 34],
        ArmL = [(30, 0, -8), -50, -14],
        ArmR = [(-66 - 34 * high, 38 * side - 6, 14), -10, 4],
        LegL = [(-84, -10 * side, -6), 76, -12],
        LegR = [(4, -8 * side, 8), 42, -40],
    };

    /// <summary>The swing carries his arm on, up over his other shoulder. Below it there is room for whoever stepped aside and strikes back.</summary>
    static Posture SwungPast => new()
    {
        Shift = new(-0.1f, -0.2f, 0.1f),
        Trunk = [(4, -20, 0), (2, -20, 0), (0, -28, -6)],
        Head = [(-10, 14, 0), (-16, 26, 8), 34],
        ArmL = [(24, 0, -26), -40, -14],
        ArmR = [(-78, -62, 0), (-30, -40, 0), 0],
        LegL = [(-56, 10, -8), 56, -10],
        LegR = [(-4, 10, 10), 34, -26],
    };

    static Posture Raised(float high) => new()
    {
        Shift = new(0, 0.06f * high, -0.45f * high),
        Trunk = [-8 * high, -12 * high, -16 * high],
        Head = [10, 14 * high, 40 * high],
        Arms = [(-24, 0, 108 * high), (-24, 0, 26), -24],
        LegL = [(-8, -12, -6), 14, 2],
        LegR = [(4, 12, 6), 12, -8],
    };

    static Posture Down(float force) => new()
    {
        Shift = new(0, -0.5f * force, 0.2f),
        Trunk = [34 * force, 20, 20],
        Head = [-20, -42, 26],
        Arms = [(-104, 0, -32), (-8, 0, -8), 8],
        LegL = [(-96, -18, -6), 84, -22],
        LegR = [(-72, 18, 6), 86, -48],
    };

    static Posture Ducked(float forward, float deep) => new()
    {
        Shift = new(0, -0.5f * deep, forward),
        Trunk = [36 * deep, 16 * deep, 16 * deep],
        Head = [6 * deep, 4 - 10 * deep, 10],
        Arms = [(10 * deep, 0, 40), -56, -20],
        LegL = [(-88 * deep, -14, -6), 80 * deep, -24],
        LegR = [(-54 * deep, 14, 6), 82 * deep, -54],
    };
}
