using static Content.HoundPoses;
using static Engine.Ease;

namespace Content.Skae;

/// <summary>How a hell hound strikes: with what is in his belly, and with his horns.</summary>
public static class FireBlows
{
    /// <summary>So far back he springs for it, in his own metres. A sword must still reach him there.</summary>
    public const float SpringsBack = 0.7f;

    /// <summary>Back in one bound, a deep breath, and fire down the middle. The ball meets the hero, not the head.</summary>
    public static readonly Blow Spit = new(Answer.EvadeEither)
    {
        With = [Limb.Head], IsHarmless = true, Throws = (At: 0.14f, Reloads: 0.3f), Flies = 0.22f, Waits = 0.1f, Opening = 0.25f,
        WindUp =
        [
            (0, Lurking()), (0.14f, Crouched(0.7f)), (0.32f, Leaping(-0.9f, 0.22f, 10)), (0.48f, Landed(-SpringsBack, force: 1.2f), In),
            (0.8f, Swelling(0.9f), Out), (1.1f, Swelling(1.1f)),
        ],
        Strike = [(0, Swelling(1.1f)), (0.07f, Swelling(1.25f)), (0.15f, Spitting(1.1f), In), (0.3f, Spitting(0.9f)), (0.5f, Spitting(0.5f))],
        Return = [(0, Spitting(0.5f)), (0.16f, Crouched(0.8f).Moved(ahead: -SpringsBack)), (0.42f, Leaping(-0.8f, 0.2f, 14)), (0.6f, Landed(0.1f)), (0.8f, Lurking())],
    };

    /// <summary>Another before he comes back.</summary>
    public static readonly Blow SpitAgain = Spit with
    {
        Name = nameof(SpitAgain),
        FollowsOn = true,
        WindUp = [(0, Spitting(0.5f)), (0.4f, Swelling(0.95f), Out), (0.62f, Swelling(1.1f))],
    };

    /// <summary>One horn goes down at his side, and comes up across.</summary>
    public static readonly Blow Gore = new(Answer.EvadeLeft)
    {
        With = [Limb.Head], Opening = 0.3f,
        WindUp = [(0, Lurking()), (0.3f, Dipped(0.85f), Out), (0.6f, Dipped(1.05f)), (0.75f, Dipped(1.1f))],
        Strike =
        [
            (0, Dipped(1.1f)), (0.12f, Dipped(1.25f)), (0.3f, Tossing(0.2f, 0.4f), In), (0.42f, Tossing(-1, 1.1f), Out), (0.65f, Landed(0.7f, -1)),
        ],
        Return = [(0, Landed(0.7f, -1)), (0.26f, Leaping(0.4f, 0.14f, 6)), (0.45f, Landed(0.05f)), (0.7f, Lurking())],
    };

    // Sat back, chest full, head over his shoulder.
    internal static Posture Swelling(float full, float back = SpringsBack, float side = 1) => new Posture
    {
        Shift = new(0.08f * side, -0.2f * full, -back - 0.12f * full),
        Trunk = [(-16 * full, 6 * side, 0), (-8 * full, 5 * side, 0), (-12 * full, 6 * side, 0)],
        Head = [(-6 * full, 14 * side, 0), (14 * full, 6 * side, -10 * side), 4 + 16 * full],
        Tail = [(70 * full, -24 * side, 0), 24],
    }.OnPaws(-back);

    internal static Posture Spitting(float hard, float back = SpringsBack) => new Posture
    {
        Shift = new(0, -0.14f * hard, 0.3f * hard - back),
        Trunk = [(10 * hard, 0, 0), (6 * hard, 0, 0), (6 * hard, 0, 0)],
        Head = [20 * hard, -38 * hard, 54 * hard],
        Tail = [(10, 10, 0), 0],
    }.OnPaws(0.14f * hard - back);

    static Posture Dipped(float far) => Crouched(far, 1.1f * far) with
    {
        Head = [(34 * far, 30 * far, 0), (-8, -24 * far, -40 * far), 8],
    };

    static Posture Tossing(float side, float up) => new Posture
    {
        Shift = new(0.06f * side, -0.08f + 0.06f * up, 0.95f),
        Trunk = [(-10 * up, 14 * side, 0), (-4 * up, 12 * side, 0), (-6 * up, 14 * side, 8 * side)],
        Head = [(22 - 40 * up, 12 * side, 0), (-6 - 14 * up, 16 * side, 34 * side), 22],
        Tail = [(50, 30 * side, 0), 0],
    }.OnPaws(0.9f);
}
