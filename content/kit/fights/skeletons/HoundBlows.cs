using static Content.HoundPoses;
using static Engine.Ease;

namespace Content;

/// <summary>How those on four legs strike: they sink back before every leap, and how they do so tells what comes.</summary>
public static class HoundBlows
{
    /// <summary>Curled to one side, jaws open, and straight at the throat.</summary>
    public static readonly Blow Bite = new(Answer.EvadeEither)
    {
        With = [Limb.Head], Lands = 0.3f, Opening = 0.25f,
        WindUp =
        [
            (0, Lurking()), (0.3f, Crouched(0.85f, 0.9f), Out), (0.41f, Crouched(0.95f, 1, sways: 1)), (0.52f, Crouched(1, 1.05f, sways: -1)),
            (0.62f, Crouched(1.05f, 1.1f, sways: 0.6f)), (0.7f, Crouched(1.1f, 1.1f)),
        ],
        Strike =
        [
            (0, Crouched(1.1f, 1.1f)), (0.1f, Crouched(1.3f, 0.8f)), (0.28f, Leaping(0.85f, 0, 50), In),
            (0.35f, Leaping(0.98f, -0.04f, 0), In), (0.6f, Landed(0.75f)),
        ],
        Return = BackFrom(side: 0),
    };

    /// <summary>The same out of his guard.</summary>
    public static readonly Blow Snap = Bite with
    {
        Name = nameof(Snap), WindUp = [(0, Guarding(1)), (0.26f, Crouched(0.8f, 0.9f), Out), (0.55f, Crouched(1.1f, 1.1f))],
    };

    /// <summary>A paw is held far out, and comes across.</summary>
    public static readonly Blow Sweep = new(Answer.EvadeLeft)
    {
        With = [Limb.RightArm], Opening = 0.25f,
        WindUp = [(0, Lurking()), (0.34f, Coiled(0.85f), Out), (0.6f, Coiled(1.05f)), (0.75f, Coiled(1.1f))],
        Strike =
        [
            (0, Coiled(1.1f)), (0.12f, Coiled(1.25f)), (0.3f, Sweeping(0.05f), In),
            (0.42f, Sweeping(-1), Out), (0.65f, Landed(0.75f, -1)),
        ],
        Return = BackFrom(side: -1),
    };

    /// <summary>The same out of the blow before it.</summary>
    public static readonly Blow SecondSweep = Sweep with
    {
        Name = nameof(SecondSweep), FollowsOn = true,
        WindUp = [(0, Landed(0.75f, 1)), (0.3f, Coiled(1), Out), (0.48f, Coiled(1.1f))],
    };

    /// <summary>He shows one paw, and strikes with the other.</summary>
    public static readonly Blow Feint = Sweep with
    {
        Name = nameof(Feint), Feints = 0.62f,
        WindUp =
        [
            (0, Lurking()), (0.28f, Coiled(0.85f).Mirrored, Out), (0.52f, Coiled(0.95f).Mirrored),
            (0.66f, Crouched(0.6f)), (0.86f, Coiled(1), Out), (1.1f, Coiled(1.1f)),
        ],
    };

    /// <summary>Flat on his forelegs and up behind, as if he wanted to play. Then down from above, with everything he weighs.</summary>
    public static readonly Blow Slam = new(Answer.Shield)
    {
        With = [Limb.RightArm, Limb.LeftArm], Waits = 0.25f, Opening = 0.45f, IsHeavy = true, Dents = 4,
        WindUp = [(0, Lurking()), (0.3f, Bowing(0.9f), Out), (0.5f, Bowing(1, -1)), (0.7f, Bowing(1, 1)), (0.9f, Bowing(1, -1)), (1, Bowing(1.05f))],
        Strike =
        [
            (0, Bowing(1.05f)), (0.1f, Bowing(1.1f)), (0.23f, Leaping(0.4f, 0.55f, 46), Out), (0.34f, Landed(0.9f, force: 1.5f), In),
            (0.4f, Landed(0.9f, force: 1.8f), Out), (0.6f, Landed(0.75f)),
        ],
        Return =
        [
            (0, Landed(0.75f)), (0.3f, Landed(0.72f, force: 0.8f)), (0.5f, Leaping(0.3f, 0.12f, 6)),
            (0.66f, Landed(0.04f)), (0.9f, Lurking()),
        ],
    };

    /// <summary>The same at the end of a chain, or out of the guard.</summary>
    public static readonly Blow SuddenSlam = Slam with
    {
        Name = nameof(SuddenSlam), Waits = 0.15f, Dents = 3,
        WindUp = [(0, Crouched(0.7f)), (0.25f, Bowing(0.9f), Out), (0.38f, Bowing(1, -1)), (0.5f, Bowing(1.05f))],
    };

    static Motion BackFrom(float side) =>
    [
        (0, Landed(0.75f, side)), (0.26f, Leaping(0.4f, 0.14f, 6)), (0.45f, Landed(0.05f)), (0.7f, Lurking()),
    ];

    static Posture Coiled(float far) => new Posture
    {
        Shift = new(0.06f * far, -0.14f * far, -0.12f * far),
        Trunk = [(-14 * far, 4 * far, 0), (-4 * far, 0, 4 * far), (-4 * far, -6 * far, 12 * far)],
        Head = [(34, -16 * far, 0), (-10, 12 * far, -14 * far), 28 * far],
        ArmR = [(-20 * far, 0, 88 * far), (-10, 0, 24 * far), 50],
        Tail = [(36 * far, -24 * far, 0), (8, -16 * far, 0)],
    }.OnPaws();

    static Posture Sweeping(float side) => new()
    {
        Shift = new(0.06f * side, -0.1f, 1.05f),
        Trunk = [(-6, 14 * side, 0), (-2, 12 * side, 0), (0, 16 * side, 10 * side)],
        Head = [(30, -8 * side, 0), (0, -14 * side, 0), 34],
        ArmL = [(0, 0, -10), -40, 70],
        ArmR = [(-84, 46 * side, 16), 20, 30],
        LegL = [44, -20, 10],
        LegR = [30, -6, 10],
        Tail = [(50, 30 * side, 0), 0],
    };

    // His rump sways to the side that is given.
    static Posture Bowing(float deep, float side = 0) => new Posture
    {
        Shift = new(0.07f * side, 0.02f, -0.32f * deep),
        Trunk = [(27 * deep, 7 * side, 0), (6 * deep, -5 * side, 0), (2, -4 * side, 0)],
        Head = [-18 * deep, -34 * deep, 34 * deep],
        Tail = [(84 * deep, 34 * side, 0), (16, 26 * side, 0)],
    }.OnPaws(frontL: (0.2f * deep, 0), frontR: (0.2f * deep, 0), hindL: (-0.26f * deep, 0), hindR: (-0.38f * deep, 0));
}
