/*
 * Describes how pirates stand, walk, guard, strike and die, as lists of times and postures from
 * PiratePoses. A Blow has three phases, WindUp, Strike and Return, and each begins in the posture
 * the one before ended with; change the last posture of one and the first of the next must change
 * too. Return leads back to OnGuard, where most wind-ups start. Some moves are copies of others
 * made with "with", and static fields are set from top to bottom, so what is copied or referred to
 * has to stand above its user.
 */
using static Content.Kelmar.PiratePoses;
using static Engine.Ease;

namespace Content.Kelmar;

/// <summary>How pirates fight: with a cutlass, and when nobody expects it, with a boot.</summary>
public static class PirateMoves
{
    /// <summary>
    /// The right leg, because that is the one Kicking stretches: its knee goes from a bend of 112
    /// at 0 to one of 4 at 1.
    /// </summary>
    static readonly Limb boot = new("shinR", "footR") { Shape = (new(0, -0.02f, 0.1f), 0.13f) };

    /// <summary>He shows the sole of his boot first. That is politeness. An achievement counts them by this name.</summary>
    public static readonly Blow Kick = new(Answer.Shield, "Pirate_main_kick")
    {
        With = [boot], Lands = 0.32f, Waits = 0.2f, Opening = 0.45f, Dents = 4,
        WindUp = [(0, OnGuard()), (0.34f, Kicking(0, -0.16f), Out), (0.6f, Kicking(0.12f, -0.2f)), (0.85f, Kicking(0, -0.24f))],
        Strike =
        [
            (0, Kicking(0, -0.24f)), (0.12f, Kicking(-0.06f, -0.3f)), (0.32f, Kicking(1, 0.98f, 0.16f), In),
            (0.44f, Kicking(0.9f, 0.9f, 0.06f), Out), (0.6f, Kicking(0.4f, 0.7f)),
        ],
        Return = [(0, Kicking(0.4f, 0.7f)), (0.3f, Fencing(0.2f, -0.2f, 0.7f)), (0.75f, OnGuard())],
    };

    /// <summary>What a parry is for.</summary>
    public static readonly Blow Riposte = Kick with
    {
        Name = "Pirate_main_kick_after_parry",
        IsHeavy = true,
        WindUp = [(0, Parrying(1)), (0.28f, Kicking(0, -0.18f), Out), (0.5f, Kicking(0, -0.24f))],
    };

    /// <summary>
    /// Parrying is handed over as a method, not as a posture, so that the guard can ask for any
    /// firmness on the way up from OnGuard. The counter begins its wind-up in Parrying(1), the
    /// finished guard, and so follows without a jump. It is a copy of Kick and still has to be met
    /// with the shield.
    /// </summary>
    public static readonly Guard Parry = Guard.From(OnGuard(), Parrying, seconds: 0.12f) with { Lasts = (1, 1.5f), Counter = Riposte };

    /// <summary>
    /// Stands, Rests and Reels end as they begin and can be repeated. Strolling and Charging set no
    /// legs, since the steps come from Walking and Running; a posture with legs of its own would
    /// have two masters there. In Dies the two flops get lower, 0.2 and then 0.11, and the last
    /// posture is the one he is left in. The entrances use this too, for the roar, the walk and the
    /// run.
    /// </summary>
    public static readonly Manner Manner = new()
    {
        // The point of the blade draws a small circle.
        Stands =
        [
            (0, OnGuard()), (0.3f, Fencing(0.36f, -0.12f, 0.04f)), (0.6f, OnGuard(1)), (0.9f, Fencing(0.12f, -0.1f, 0.04f)), (1.2f, OnGuard()),
        ],
        Rests =
        [
            (0, Loitering(-1, 0)), (0.9f, Loitering(-1, -1)), (1.9f, Loitering(-0.9f, -0.9f)),
            (2.6f, Loitering(1, 0.2f)), (3.2f, Loitering(1, 1)), (4.4f, Loitering(0.9f, 0.9f)), (5, Loitering(-1, 0)),
        ],
        Walks = Walking.Steps.Under(Strolling, seconds: 1, reach: 1.3f, bent: 14, apart: 6),
        Runs = Running.Strides.Under(Charging, seconds: 0.46f, apart: 3),
        Roars =
        [
            (0, OnGuard()), (0.2f, Fencing(0.3f, -0.5f, 0.1f), Out), (0.42f, Boasting(1.1f), Out), (0.56f, Boasting(0.85f)),
            (0.7f, Boasting(1.1f)), (0.84f, Boasting(0.9f)), (1, Boasting(1.05f)), (1.35f, OnGuard()),
        ],
        Recoils = [(0, Fencing(0, 0, 0.9f)), (0.12f, Fencing(1.6f, 1.2f, 0), Out), (0.32f, Staggered(0.8f)), (0.7f, OnGuard())],
        Guard = Parry,
        Reels = [(0, Staggered(0, 1)), (0.32f, Staggered(1)), (0.65f, Staggered(0, 1)), (0.98f, Staggered(-1)), (1.3f, Staggered(0, 1))],
        IsStruck = static side => Staggered(1.8f * side, 1),
        Jolt = (0.26f, 9, 7, 0.5f),
        // On dry land, on his back: he flops twice, and then thinks better of it.
        Dies =
        [
            (0, Staggered(0)), (0.12f, Staggered(2, 1), Out), (0.42f, Staggered(-1.4f, 1)), (0.8f, Flopping(0, 0.3f), In),
            (0.95f, Flopping(1, 0.33f, 0.2f), Out), (1.1f, Flopping(-0.2f, 0.36f), In),
            (1.24f, Flopping(0.8f, 0.38f, 0.11f), Out), (1.37f, Flopping(-0.1f, 0.4f), In), (1.8f, Flopping(0, 0.4f)),
        ],
    };

    /// <summary>Far out to one side, and from there across everything.</summary>
    public static readonly Blow Slash = new(Answer.EvadeLeft)
    {
        With = [Limb.RightArm],
        WindUp = [(0, OnGuard()), (0.32f, Flourishing(0.2f, 0.9f), Out), (0.75f, Flourishing(0.2f))],
        Strike =
        [
            (0, Flourishing(0.2f)), (0.13f, Fencing(1.3f, 0.2f, 0)), (0.32f, Lunging(0.3f, 0), In),
            (0.44f, Lunging(-1.7f, 0.05f), Out), (0.65f, Lunging(-1.6f, 0)),
        ],
        Return = [(0, Lunging(-1.6f, 0)), (0.35f, Fencing(-0.5f, 0, 0.5f)), (0.75f, OnGuard())],
    };

    /// <summary>The same from the other hip.</summary>
    public static readonly Blow Backslash = new(Answer.EvadeRight)
    {
        With = [Limb.RightArm with { From = "handR" }],
        WindUp = [(0, OnGuard()), (0.32f, Across(0.9f), Out), (0.75f, Across(1))],
        Strike =
        [
            (0, Across(1)), (0.13f, Fencing(-1.5f, 0.2f, 0)), (0.32f, Lunging(-0.2f, 0), In),
            (0.44f, Lunging(1.8f, 0.1f), Out), (0.65f, Lunging(1.7f, 0.05f)),
        ],
        Return = [(0, Lunging(1.7f, 0.05f)), (0.35f, Fencing(1, 0.1f, 0.5f)), (0.75f, OnGuard())],
    };

    /// <summary>
    /// The second half of a double stroke, used after Slash.AndAtOnce. It starts in Lunging(-1.6f,
    /// 0), where the strike of Slash ends, and not on guard, so the return of Slash is left out.
    /// The wind-up is over after 0.48 instead of 0.75, which leaves less time to answer. Strike,
    /// return and the answer, EvadeRight, stay those of Backslash; the name is set because the copy
    /// would otherwise keep the old one.
    /// </summary>
    public static readonly Blow AndBack = Backslash with
    {
        Name = nameof(AndBack),
        FollowsOn = true,
        WindUp = [(0, Lunging(-1.6f, 0)), (0.25f, Across(1.05f), Out), (0.48f, Across(1))],
    };

    /// <summary>As if he were splitting a plank.</summary>
    public static readonly Blow Cleave = new(Answer.EvadeEither)
    {
        With = [Limb.RightArm], Lands = 0.29f,
        WindUp = [(0, OnGuard()), (0.3f, Flourishing(0.9f), Out), (0.75f, Flourishing(1.05f))],
        Strike =
        [
            (0, Flourishing(1.05f)), (0.12f, Fencing(0.2f, 1.2f, -0.1f)), (0.3f, Lunging(0.05f, 0), In),
            (0.38f, Lunging(-0.1f, -0.75f), Out), (0.6f, Lunging(-0.1f, -0.7f)),
        ],
        Return = [(0, Lunging(-0.1f, -0.7f)), (0.3f, Fencing(0.1f, -0.4f, 0.7f)), (0.75f, OnGuard())],
    };
}
