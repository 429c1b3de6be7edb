using Wyrmbinder;
using static Content.Frisel.GolemPoses;
using static Engine.Ease;

namespace Content.Frisel;

/// <summary>All that the golem does, it does slowly. No shield likes any of it.</summary>
static class GolemMoves
{
    public static readonly Manner Manner = new()
    {
        Stands = [(0, Stacked(0, 6)), (0.8f, Stacked(1)), (1.6f, Stacked(0, -6)), (2.4f, Stacked(-1)), (3.2f, Stacked(0, 6))],
        Rests = [(0, Heaped(0)), (2, Heaped(0)), (2.6f, Heaped(1)), (4, Heaped(1)), (5, Heaped(-1)), (6.2f, Heaped(-1)), (7, Heaped(0))],
        Walks = Steps(seconds: 1.8f),
        Runs = Steps(seconds: 1.2f),
        // Its stones grind, each its own way round.
        Roars =
        [
            (0, Stacked()), (0.4f, Towering(-10), Out), (0.7f, Askew(0.6f, 1.6f)),
            (1, Askew(-0.6f, 1.6f)), (1.3f, Askew(0.5f, 1.4f)), (1.9f, Stacked()),
        ],
        Recoils = [(0, Scooping(0, 0.5f)), (0.2f, Askew(0.7f, 1.2f), Out), (0.55f, Askew(-0.5f, 0.5f)), (1, Stacked())],
        Guard = Guard.From(Stacked(), Shut, seconds: 0.2f) with { Lasts = (0.8f, 1.2f) },
        Reels = [(0, Askew(0)), (0.45f, Askew(1)), (0.9f, Askew(0)), (1.35f, Askew(-1)), (1.8f, Askew(0))],
        IsStruck = static side => Askew(1.3f * side, 1),
        Jolt = (0.12f, 4, 4, 0.85f),
        Dies =
        [
            (0, Askew(0.5f, 1)), (0.35f, Askew(-1.4f, 0.6f)), (0.8f, Askew(1.7f, 0.8f)), (1.15f, Askew(-1.9f, 1)),
            (1.6f, Scattered(1), In), (1.72f, Scattered(0.92f), Out), (1.86f, Scattered(1), In), (2.3f, Scattered(1)),
        ],
    };

    /// <summary>Its upper stones wind up like a spring, and go once all the way round.</summary>
    public static readonly Blow Whirl = new(Answer.EvadeLeft)
    {
        With = [Limb.RightArm], Lands = 0.34f, Opening = 0.5f, Dents = 4, Quake = 0.1f,
        WindUp = [(0, Stacked()), (0.55f, Whirling(0, -0.1f), Out), (1.2f, Whirling(14, -0.2f))],
        Strike =
        [
            (0, Whirling(14, -0.2f)), (0.14f, Whirling(26, -0.2f)),
            (0.35f, Whirling(-90, 0.7f, 14), In), (0.5f, Whirling(-230, 0.6f, 8)), (0.8f, WhirledOut(-360), Out),
        ],
        Return = [(0, WhirledOut(0)), (0.5f, Askew(0.6f).Moved(ahead: 0.3f)), (1.1f, Stacked())],
    };

    /// <summary>It has only just come to a stand, and turns back. The rules know this name, and give its stones time to change sides.</summary>
    public static readonly Blow WhirlBack = Whirl.Mirrored with
    {
        Name = "IceGolem_attack_doubleSecond", FollowsOn = true,
        WindUp = [(0, WhirledOut(0)), (0.5f, Whirling(0, -0.1f).Mirrored, Out), (1.1f, Whirling(14, -0.2f).Mirrored)],
    };

    /// <summary>A fist that comes from below, and falls back through the ice.</summary>
    public static readonly Blow Uppercut = new(Answer.EvadeEither)
    {
        With = [Limb.RightArm], Lands = 0.33f, Opening = 0.7f, IsHeavy = true, Dents = 4, Quake = 0.2f,
        WindUp = [(0, Stacked()), (0.6f, Scooping(-0.9f, -0.2f), Out), (1.15f, Scooping(-1.05f, -0.3f))],
        Strike =
        [
            (0, Scooping(-1.05f, -0.3f)), (0.13f, Scooping(-1.2f, -0.3f)), (0.34f, Scooping(0, 1), In),
            (0.48f, Scooping(1, 1), Out), (0.65f, Scooping(0.95f, 0.9f)),
        ],
        Return =
        [
            (0, Scooping(0.95f, 0.9f)), (0.25f, Scooping(0.9f, 0.7f)), (0.3f, nameof(IceGolemLogic.OnUpperCutStart)),
            (0.55f, Scooping(-0.7f, 0.4f), In), (1.1f, Stacked()),
        ],
    };

    /// <summary>The same out of its guard.</summary>
    public static readonly Blow Retort = Uppercut with
    {
        Name = nameof(Retort),
        WindUp = [(0, Shut(1)), (0.45f, Scooping(-0.9f, -0.2f), Out), (0.85f, Scooping(-1.05f, -0.3f))],
        // It breaks no ice: those who only play the golem in a story know this blow too.
        Return = [(0, Scooping(0.95f, 0.9f)), (0.25f, Scooping(0.9f, 0.7f)), (0.55f, Scooping(-0.7f, 0.4f), In), (1.1f, Stacked())],
    };

    /// <summary>The whole tower comes down on him. A shield stands four of those.</summary>
    public static readonly Blow Topple = new(Answer.Shield)
    {
        With = [Limb.RightArm, Limb.LeftArm], Lands = 0.36f, Waits = 0.25f, Opening = 0.9f, IsHeavy = true, Dents = 20,
        WindUp = [(0, Stacked()), (0.7f, Towering(-8), Out), (1.05f, Towering(-2)), (1.4f, Towering(-16, -0.2f))],
        Strike =
        [
            (0, Towering(-16, -0.2f)), (0.14f, Towering(-8)), (0.37f, Towering(46, 0.3f), In),
            (0.45f, Towering(52, 0.3f), Out), (0.7f, Towering(48, 0.3f)),
        ],
        Return = [(0, Towering(48, 0.3f)), (0.4f, Towering(44, 0.3f)), (1, Askew(0.5f, 0.5f)), (1.4f, Stacked())],
    };

    /// <summary>The arm that stood out hangs again, and leaves room for whoever has stepped aside.</summary>
    static Posture WhirledOut(float turned) => Whirling(turned, 0.5f, 4) with { ArmR = [(34, 0, 26), 0, 0] };

    static Motion Steps(float seconds) =>
        [.. Motion.Gait(seconds, Rocking(0, -1), Rocking(1, 0)), (0.02f, nameof(IceGolemStep.GolemStep)), (seconds / 2, nameof(IceGolemStep.GolemStep))];
}
