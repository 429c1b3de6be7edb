/*
 * Builds Skae's fire blows from postures that each take one number for how far they have gone.
 * Leaves is used twice in a blow, as the moment the ball is thrown and as the key in Strike where
 * the throwing posture is reached, so that ball and body stay together. Each Strike ends in the
 * posture that is given to BackAgain for the Return. AndAnother borrows Strike and Return from
 * FromTheWing, and its WindUp starts at Flinging(0.95), where that Strike ends.
 */
using static Content.Skae.SkaePoses;
using static Engine.Ease;

namespace Content.Skae;

/// <summary>How Skae throws fire. She gives way first, so that there is time to see it come. The rules tell the balls apart by these names.</summary>
public static class FireMoves
{
    /// <summary>When a ball leaves her.</summary>
    const float Leaves = 0.2f;

    /// <summary>Struck off a wing like a spark off a stone.</summary>
    public static readonly Blow FromTheWing = new(Answer.EvadeEither, "wingFireball")
    {
        With = [Limb.RightArm], Waits = 0.1f, Opening = 0.1f, IsHarmless = true, Throws = (At: Leaves, Reloads: 0.3f), Flies = 0.24f,
        WindUp = [(0, Aloft(0)), (0.3f, Back(-1, 0.6f), Out), (0.62f, Kindling(0.9f), Out), (0.95f, Kindling(1.05f))],
        Strike = [(0, Kindling(1.05f)), (0.1f, Kindling(1.15f)), (Leaves, Flinging(0.2f), In), (0.32f, Flinging(1), Out), (0.5f, Flinging(0.95f))],
        Return = BackAgain(Flinging(0.95f)),
    };

    /// <summary>The next one comes sooner than one thinks.</summary>
    public static readonly Blow AndAnother = FromTheWing with
    {
        Name = "wingFireballFast",
        FollowsOn = true,
        WindUp = [(0, Flinging(0.95f)), (0.26f, Kindling(0.95f), Out), (0.42f, Kindling(1.05f))],
    };

    /// <summary>Past him on one side or the other. It meets only those who hop about.</summary>
    public static readonly Blow PastHim = new(Answer.Shield, "fireballLeftRight")
    {
        With = [Limb.Head], Waits = 0.12f, Opening = 0.15f, IsHarmless = true, Throws = (At: Leaves, Reloads: 0.3f), Flies = 0.3f,
        WindUp = [(0, Aloft(0)), (0.35f, Back(1, 0.7f), Out), (0.7f, Gulping(0.9f), Out), (0.95f, Gulping(1))],
        Strike = [(0, Gulping(1)), (0.08f, Gulping(1.08f)), (Leaves, Spitting(0.9f), In), (0.3f, Spitting(1.05f), Out), (0.48f, Spitting(1))],
        Return = BackAgain(Spitting(1)),
    };

    /// <summary>All the fire that she has, in one ball. Only a shield helps.</summary>
    public static readonly Blow AllAtOnce = new(Answer.Shield, "giantFireball")
    {
        With = [Limb.RightArm, Limb.LeftArm], Waits = 0.25f, Opening = 0.5f, IsHeavy = true, IsHarmless = true, Throws = (At: Leaves, Reloads: 0.3f), Flies = 0.32f,
        WindUp =
        [
            (0, Aloft(0)), (0.3f, Back(-1, 0.7f), Out), (0.6f, Back(1, 1)),
            (1, Gathering(0.9f), Out), (1.25f, Gathering(1)), (1.4f, Gathering(0.96f)), (1.55f, Gathering(1.03f)),
        ],
        Strike = [(0, Gathering(1.03f)), (0.1f, Gathering(1.12f)), (Leaves, Clapping(0.9f), In), (0.34f, Clapping(1.06f), Out), (0.62f, Clapping(1))],
        Return = BackAgain(Clapping(1)),
    };

    /// <summary>
    /// Pass the last posture of the Strike, or she jumps. She comes back in steps, 0.72 behind her
    /// place, then 0.36, then none, with the beat changing sign on the way.
    /// </summary>
    static Motion BackAgain(Posture from) => [(0, from), (0.3f, Back(-1, 0.6f)), (0.6f, Back(1, 0.3f)), (0.95f, Aloft(0))];

    /// <summary>
    /// One number for two things: far sets how she hangs in the air and how far she gives way.
    /// Back(-1, 0.7) is Aloft(-1, 0.21), moved 0.84 back.
    /// </summary>
    static Posture Back(float beat, float far) => Aloft(beat, 0.3f * far).Moved(ahead: -1.2f * far);

    /// <summary>
    /// Only the right wing rises with far, from 36 at 0.9 to 46 at 1.15; the left one stays put for
    /// balance.
    /// </summary>
    static Posture Kindling(float far) => Back(0.2f, 1) with
    {
        Trunk = [(-6, 4 * far, 0), (-2, 2 * far, 4 * far), (0, 2 * far, 4 * far)],
        Head = [(2, -2 * far, 0), (4, -6 * far, 0), 10],
        ArmL = LeftWing(up: -26, ahead: 30, bent: 20),
        ArmR = Wing(up: 40 * far, ahead: 4, bent: -6),
    };

    /// <summary>
    /// At 0.2, when the ball leaves, the wing is 45 ahead; at 1 it is 66 ahead and has dropped from
    /// about 3 to -10. Most of the swing thus follows the ball.
    /// </summary>
    static Posture Flinging(float through) => Back(-0.5f, 0.8f) with
    {
        Trunk = [(6, -12 * through, 0), (6, -10 * through, 0), (6, -14 * through, 0)],
        Head = [(-4, 12 * through, 0), (-4, 12 * through, 0), 26],
        ArmL = LeftWing(up: 26, ahead: -20, bent: 8),
        ArmR = Wing(up: 6 - 16 * through, ahead: 40 + 26 * through, twist: -12),
    };

    /// <summary>
    /// Trunk and neck bend back, the opposite way to Spitting.
    /// </summary>
    static Posture Gulping(float full) => Back(0.6f, 1) with
    {
        Trunk = [-10 * full, -8 * full, -8 * full],
        Head = [-16 * full, -14 * full, 26 * full],
        Others = [("crest", 26 * full)],
    };

    /// <summary>
    /// She comes 0.3 forward out of Gulping, since Back goes from 1 to 0.75 and each whole step is
    /// 1.2.
    /// </summary>
    static Posture Spitting(float force) => Back(-0.6f, 0.75f) with
    {
        Trunk = [8 * force, 10 * force, 10 * force],
        Head = [16 * force, -4, 40],
        Others = [("crest", -20)],
    };

    /// <summary>
    /// The furthest back of these postures, 1.38. AllAtOnce wavers between 0.96 and 1.03 here,
    /// which makes the wings tremble by about 3 before they clap.
    /// </summary>
    static Posture Gathering(float full) => Back(1, 1.15f) with
    {
        Trunk = [-14 * full, -10 * full, -8 * full],
        Head = [-12, -10, 34 * full],
        Arms = Wing(up: 48 * full, ahead: -22 * full, bent: -8, twist: 8),
        Legs = [(-60, 4, 12), 96, 30],
        Others = [("crest", 40 * full)],
    };

    /// <summary>
    /// Arms sets both wings at once. They go from 25 behind at Gathering(1.12) to 56 ahead at
    /// Clapping(0.9) in a tenth of a second.
    /// </summary>
    static Posture Clapping(float force) => Back(-1, 0.7f) with
    {
        Trunk = [10, 10, 12 * force],
        Head = [-6, -12, 40],
        Arms = Wing(up: -4, ahead: 62 * force, twist: -14),
    };
}
