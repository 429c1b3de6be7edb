/*
 * Builds Skae's timed motions from the postures in SkaePoses: a list of moments in seconds, where
 * a Beat marks a wing stroke to be heard. Flying makes the wing cycles that Manner uses for
 * standing, walking and running, and Weary bends Aloft into the tired cycle of Wearily. Manner
 * gathers the motions for rest, roar, hurt and death, and takes the resting one from Perches.
 */
using Wyrmbinder;
using static Content.Skae.SkaePoses;
using static Engine.Ease;

namespace Content.Skae;

/// <summary>How Skae keeps herself in the air, and what becomes of her when she can't.</summary>
public static class SkaeMoves
{
    /// <summary>Said by her clips whenever her wings come down.</summary>
    internal const string Beat = nameof(SkaeWings.SkaeWingSound);

    /// <summary>
    /// Begins and ends on Perched(0), so the loop closes without a jump. It must stay above Manner,
    /// whose initializer reads its Motion: static fields are set in the order written.
    /// </summary>
    public static readonly Act Perches = new(
    [
        (0, Perched(0)), (1.1f, Perched(1, 0.6f)), (2.2f, Perched(0.2f, 0.6f)),
        (3, Perched(1, -1)), (4.4f, Perched(0, -1)), (5.2f, Perched(0)),
    ])
    { Loops = true };

    public static readonly Manner Manner = new()
    {
        Stands = Flying(0.85f, high: 0),
        Rests = Perches.Motion,
        Walks = Flying(0.9f, high: 0.3f),
        Runs = Flying(0.62f, high: 0.25f),
        Roars =
        [
            (0, Aloft(1)), (0.15f, Beat), (0.35f, Aloft(-1), Out), (0.7f, Screaming(0), Out), (0.85f, Screaming(1)),
            (1, Screaming(-1)), (1.15f, Screaming(1)), (1.3f, Screaming(-1)), (1.5f, Screaming(0)),
            (1.6f, Beat), (1.9f, Aloft(-1)), (2.3f, Aloft(1)),
        ],
        Recoils = [(0, Aloft(-1)), (0.14f, Thrown(1, 0.3f), Out), (0.4f, Thrown(0.8f, 0.2f)), (0.45f, Beat), (0.8f, Aloft(1))],
        Guard = Guard.From(Aloft(0), Cloaked, seconds: 0.16f) with { Lasts = (0.7f, 1.1f) },
        Reels =
        [
            (0, Reeling(0)), (0.35f, Reeling(1)), (0.4f, Beat), (0.7f, Reeling(0)),
            (1.05f, Reeling(-1)), (1.1f, Beat), (1.4f, Reeling(0)),
        ],
        IsStruck = static side => Thrown(MathF.Abs(side), side),
        Jolt = (0.2f, 5, 4, 0.4f),
        Dies =
        [
            (0, Thrown(1, 0.4f)), (0.35f, Thrown(1.4f, -0.5f)), (0.7f, Reeling(1)), (1.2f, Fallen(0), In),
            (1.32f, Fallen(0.07f), Out), (1.46f, Fallen(0), In), (2.2f, Fallen(0)),
        ],
    };

    /// <summary>Her head hangs, and each beat of her wings comes a little late.</summary>
    public static readonly Motion Wearily =
        [(0, Weary(1)), (0.14f, Beat), (0.6f, Weary(-1)), (0.85f, Weary(-0.8f)), (1.25f, Weary(1))];

    /// <summary>
    /// The wings come down in 0.45 of the time and rise in the rest. Flying(0.85f, 0) beats at
    /// 0.085, is down at 0.38 and ends at 0.85 on the posture it began with, so it can repeat.
    /// </summary>
    static Motion Flying(float seconds, float high) =>
        [(0, Aloft(1, high)), (0.1f * seconds, Beat), (0.45f * seconds, Aloft(-1, high)), (seconds, Aloft(1, high))];

    /// <summary>
    /// Shift, arms, legs and tail stay those of Aloft, at four fifths of the stroke.
    /// </summary>
    static Posture Weary(float beat) => Aloft(0.8f * beat, -0.05f) with
    {
        Trunk = [4 + 3 * beat, 6, 8 - 2 * beat],
        Head = [16 + 3 * beat, (12 + 4 * beat, 5 * beat, 6 * beat), 12],
        Others = [("crest", -30 + 6 * beat)],
    };
}
