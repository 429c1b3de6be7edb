using static Content.Skae.SkaePoses;
using static Engine.Ease;

namespace Content.Skae;

/// <summary>How Skae strikes: a wing from a side, a claw, and all of her from above.</summary>
public static class SkaeBlows
{
    static readonly Limb rightClaw = new("shinR", "footR") { Shape = (new(0, -0.12f, 0.16f), 0.3f) }, leftClaw = rightClaw.Mirrored;

    /// <summary>A wing is held far out and back, and comes across like a sail that has torn loose.</summary>
    public static readonly Blow WingSweep = new(Answer.EvadeLeft)
    {
        With = [Limb.RightArm], Lands = 0.32f, Opening = 0.35f, Dents = 5,
        WindUp = [(0, Aloft(0)), (0.5f, Drawn(0.9f), Out), (0.78f, Drawn(1.04f)), (0.95f, Drawn(1.08f))],
        Strike = [(0, Drawn(1.08f)), (0.13f, Drawn(1.2f)), (0.33f, Across(-0.1f), In), (0.46f, Across(-1), Out), (0.68f, Across(-0.9f))],
        Return = [(0, Across(-0.9f)), (0.35f, Aloft(-0.6f, 0.2f)), (0.8f, Aloft(0.6f))],
    };

    /// <summary>The same in one breath with the blow before it.</summary>
    public static readonly Blow SecondSweep = WingSweep with
    {
        Name = nameof(SecondSweep),
        FollowsOn = true,
        WindUp = [(0, Across(0.6f)), (0.3f, Drawn(0.95f), Out), (0.46f, Drawn(1.06f))],
    };

    /// <summary>She spreads one wing, and strikes with the other.</summary>
    public static readonly Blow Feint = WingSweep with
    {
        Name = nameof(Feint),
        Feints = 0.62f,
        WindUp =
        [
            (0, Aloft(0)), (0.3f, Drawn(0.85f).Mirrored, Out), (0.54f, Drawn(0.95f).Mirrored),
            (0.66f, Aloft(0.4f)), (0.9f, Drawn(1), Out), (1.14f, Drawn(1.08f)),
        ],
    };

    /// <summary>Out of her cloak, with little warning.</summary>
    public static readonly Blow Retort = WingSweep with
    {
        Name = nameof(Retort),
        IsHeavy = true,
        WindUp = [(0, Cloaked(1)), (0.3f, Drawn(0.95f), Out), (0.45f, Drawn(1.06f))],
    };

    /// <summary>One claw, straight ahead.</summary>
    public static readonly Blow Rake = new(Answer.EvadeEither)
    {
        With = [rightClaw], Lands = 0.3f, Opening = 0.3f, Dents = 4,
        WindUp = [(0, Aloft(0)), (0.4f, ClawOut(0.9f), Out), (0.62f, ClawOut(1.04f)), (0.8f, ClawOut(1.06f))],
        Strike =
        [
            (0, ClawOut(1.06f)), (0.12f, ClawOut(1.16f)), (0.3f, Raking(1), In), (0.4f, Raking(1.08f), Out), (0.6f, Raking(0.8f)),
        ],
        Return = [(0, Raking(0.8f)), (0.3f, Aloft(-0.8f, 0.25f)), (0.75f, Aloft(0.6f))],
    };

    /// <summary>She climbs as high as she can, and lets herself fall, claws first.</summary>
    public static readonly Blow Dive = new(Answer.Shield)
    {
        With = [rightClaw, leftClaw], Lands = 0.34f, Waits = 0.2f, Opening = 0.6f, IsHeavy = true, Dents = 4, Quake = 0.14f, Bursts = 2.6f,
        WindUp =
        [
            (0, Aloft(1)), (0.22f, Aloft(-1, 0.3f), Out), (0.45f, Aloft(1, 0.55f)), (0.66f, Aloft(-1, 0.85f), Out),
            (1.05f, Poised(0.95f), Out), (1.25f, Poised(1)),
        ],
        Strike = [(0, Poised(1)), (0.12f, Poised(1.08f)), (0.34f, Grasping(1), In), (0.42f, Grasping(1.12f), Out), (0.65f, Grasping(0.9f))],
        Return = [(0, Grasping(0.9f)), (0.4f, Aloft(-1, 0.1f).Moved(ahead: 0.8f)), (0.7f, Aloft(1, 0.1f).Moved(ahead: 0.3f)), (1.05f, Aloft(0))],
    };

    static Posture Drawn(float far) => Aloft(0.2f) with
    {
        Shift = new(0.2f * far, 0.3f, -0.35f * far),
        Trunk = [(-4, 4 * far, 0), (-2, 2 * far, 5 * far), (0, 2 * far, 7 * far)],
        Head = [(2, -2 * far, 0), (6, -6 * far, -4 * far), 20 * far],
        ArmL = LeftWing(up: -30, ahead: 34, bent: 20),
        ArmR = Wing(up: 22 * far, ahead: 6, bent: -6),
    };

    // The wing passes: 1 is still to the right, -1 far to the left.
    static Posture Across(float side) => Aloft(-0.4f) with
    {
        Shift = new(0, 0.1f, 1.05f),
        Trunk = [(8, 16 * side, 0), (8, 14 * side, 0), (8, 20 * side, 4 * side)],
        Head = [(-4, -16 * side, 0), (-6, -18 * side, 0), 24],
        ArmL = LeftWing(up: 24, ahead: -30, bent: 14),
        ArmR = Wing(up: -6, ahead: 44 - 20 * side, bent: -4, twist: -16),
        Tail = [(-24, 20 * side, 0), (-10, 20 * side, 0)],
    };

    static Posture ClawOut(float far) => Aloft(0.9f, 0.2f * far) with
    {
        Trunk = [(-16 * far, 14 * far, 4 * far), (-4, 4, 0), (4, 0, 0)],
        LegR = [(-46 * far, 0, 62 * far), 22, 10],
        LegL = [(-20, 0, -6), 60, 40],
    };

    static Posture Poised(float high) => Aloft(1, 1.05f * high).Moved(ahead: -0.4f) with
    {
        Trunk = [-16, -4, 4],
        Head = [16, 26, 10],
        Arms = Wing(up: 58 * high, ahead: -16, bent: 0, twist: 10),
        Legs = [(-66, 10, 26), 40, 0],
    };

    // Claws ahead, and everything else trails behind them.
    static Posture Grasping(float force) => new()
    {
        Shift = new(0, 0.12f, 1.35f * force),
        Trunk = [-34 * force, -4, 10],
        Head = [20, 24, 20],
        Arms = Wing(up: 44, ahead: -34 * force, bent: 6),
        Legs = [(-64, 0, 4), 6, -20],
        Tail = [16, 10],
        Others = [("crest", -20)],
    };

    static Posture Raking(float force) => Grasping(force) with { LegL = [(-40, 0, -6), 90, 30] };
}
