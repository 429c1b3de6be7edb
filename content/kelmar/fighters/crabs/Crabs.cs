/*
 * Strings the postures of CrabPoses into timed motions: a Manner for the fight, and an Act for
 * coming up out of the sand. A moment is a second, a posture and sometimes an easing. The act also
 * names Digs at 0.14 and ComesUp at 1.22, so the body needs a Digger, and these times must keep
 * step with the postures around them.
 */
using static Content.Kelmar.CrabPoses;
using static Engine.Ease;

namespace Content.Kelmar;

/// <summary>How crabs move. They go sideways, and wave at whoever should keep away.</summary>
public static class Crabs
{
    /// <summary>
    /// Stands, Rests and Reels end in the posture they begin with, so that they can go round
    /// without a jerk. Roars and Recoils end in Beckoning(), where Stands begins. Dies does not
    /// come back: its kicks shrink to 0 at 1.75, and he stays on his back.
    /// </summary>
    public static readonly Manner Manner = new()
    {
        Stands =
        [
            (0, Beckoning()), (0.35f, Beckoning(1, 0.4f, 1)), (0.75f, Beckoning(0.1f, 0.8f)), (1.2f, Beckoning(0, 0.2f)),
            (1.55f, Beckoning(1, -0.4f, 1)), (1.95f, Beckoning(0.1f, -0.8f)), (2.4f, Beckoning()),
        ],
        Rests =
        [
            (0, Feeding(0)), (0.4f, Feeding(1)), (0.6f, Feeding(0.9f)), (1, Feeding(0, 0.6f)), (1.4f, Feeding(1, 0.6f)), (1.6f, Feeding(0.9f, 0.6f)),
            (2.1f, Feeding(0, -1)), (3, Feeding(0, -0.9f)), (3.6f, Feeding(0)),
        ],
        Walks = Steps(seconds: 0.87f, stride: 0.17f),
        Runs = Steps(seconds: 0.36f, stride: 0.3f),
        Roars =
        [
            (0, Beckoning()), (0.3f, Shut(0.8f), Out), (0.6f, Towering(1), Out), (0.74f, Towering(0), In), (0.92f, Towering(1)), (1.04f, Towering(0), In),
            (1.22f, Towering(1)), (1.34f, Towering(0), In), (1.7f, Beckoning()),
        ],
        Recoils = [(0, Sweeping(0, 0.5f)), (0.13f, Dizzy(0.8f, 1), Out), (0.36f, Dizzy(0.4f, 0.6f)), (0.8f, Beckoning())],
        Guard = Guard.From(Beckoning(), Shut, seconds: 0.12f),
        Reels = [(0, Dizzy(0)), (0.32f, Dizzy(1)), (0.65f, Dizzy(0)), (0.98f, Dizzy(-1)), (1.3f, Dizzy(0))],
        IsStruck = static side => Dizzy(1.5f * side, 0.7f * MathF.Abs(side)),
        Jolt = (0.3f, 9, 10, 0.5f),
        // Over he goes, and his legs run on for a while.
        Dies =
        [
            (0, Dizzy(0)), (0.12f, Dizzy(1.4f, 1), Out), (0.35f, Overturned(0.5f, 0, 80)), (0.62f, Overturned(-0.24f, 0.6f), In), (0.74f, Overturned(-0.12f, 1), Out),
            (0.88f, Overturned(-0.26f, -1), In), (1, Overturned(-0.26f, 1)), (1.12f, Overturned(-0.26f, -1)), (1.26f, Overturned(-0.26f, 0.8f)),
            (1.44f, Overturned(-0.26f, -0.5f)), (1.75f, Overturned(-0.26f, 0)),
        ],
    };

    /// <summary>Under here, and out there.</summary>
    public static readonly Act Arrives = new(
    [
        (0, Beckoning()), (0.14f, Shut(0.9f)), (0.14f, nameof(Digger.Digs)), (0.3f, Dug(0.45f, 0.06f, tilt: -14)), (0.5f, Dug(1.7f), In), (1.2f, Dug(1.7f)), (1.22f, nameof(Digger.ComesUp)),
        (1.45f, Towering(1).Moved(up: 0.4f), Out), (1.65f, Towering(0), In), (1.8f, Towering(1)), (1.95f, Towering(0), In),
        (2.1f, Towering(1)), (2.25f, Towering(0), In), (2.6f, Beckoning()),
    ]);

    /// <summary>
    /// Five moments, a quarter apart, and the last is the first posture again, which closes the
    /// walk. With seconds = 0.87 they fall at 0, 0.2175, 0.435, 0.6525 and 0.87. The part is
    /// divided by 4f because whole numbers would make 0 of the quarters between.
    /// </summary>
    internal static Motion Steps(float seconds, float stride) =>
        [.. Enumerable.Range(0, 5).Select(i => new Moment(seconds * i / 4, Scuttling(i / 4f, stride)))];
}
