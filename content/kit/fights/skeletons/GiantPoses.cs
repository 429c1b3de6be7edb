/*
 * Builds giants' body postures as plain values: offsets for the whole body and bends for trunk,
 * head, arms and legs. Nothing is stored between calls, and no argument is clamped, so callers may
 * go past 1 to overshoot, as Thrown(1.5f, -0.6f) does in the death of Giants. Giants and
 * GiantBlows set these postures at points in time to make motions. Negative limb pitches reach
 * forward, and the last number of a head is the jaw.
 */
namespace Content;

/// <summary>The postures of those who are four metres tall, with arms like pillars and a jaw.</summary>
public static class GiantPoses
{
    /// <summary>Bent forward, filled with air or not, on one foot or the other.</summary>
    public static Posture Hulking(float air = 0, float side = 0) => new()
    {
        Shift = new(side * 0.05f, -0.025f + air * 0.025f, 0),
        Trunk = [(4, side * 2, 0), (7 - air * 4, 0, side * -1.5f), (8 - air * 7, side * -3, 0)],
        Head = [(-4 + air * 3, side * 3, 0), (-8 + air * 6, side * 5, side * -2), air * 7],
        Arms = [(-16 - air * 2, -14, 6 + air * 6), -22 + air * 4, -6 - air * 10],
        LegL = [(-16 + air * 5, -10, -4 - side * 1.5f), 20 - air * 8, -8 + air * 3],
        LegR = [(-16 + air * 5, 10, 4 - side * 1.5f), 20 - air * 8, -8 + air * 3],
    };

    /// <summary>
    /// A stride held still, with no argument to mirror it. The left leg is ahead at -38 and the
    /// right one behind at 12, so the arms go the other way: right -42, left 10.
    /// </summary>
    public static Posture Treading => new()
    {
        Shift = new(-0.05f, -0.1f, 0),
        Trunk = [(8, 8, 0), (8, -4, -2), (8, -10, 0)],
        Head = [(-8, 4, 0), (-12, 4, -2), 2],
        ArmL = [(10, 10, -10), -20, 6],
        ArmR = [(-42, -10, 10), -26, -10],
        LegL = [(-38, -8, 0), 20, 8],
        LegR = [(12, -8, 0), 26, -38],
    };

    /// <summary>
    /// The body shifts 0.12 to the left and rises a little over the nearly straight left leg, which
    /// frees the right one: its knee bends by 52 against 14.
    /// </summary>
    public static Posture Heaving => new()
    {
        Shift = new(-0.12f, 0.04f, 0),
        Trunk = [(6, 0, 4), (9, 0, -4), (10, 0, -3)],
        Head = [-8, (-12, 0, 4), 7],
        ArmL = [(-14, 10, -9), -26, -2],
        ArmR = [(-18, -10, 9), -26, -2],
        LegL = [(-14, 0, -1), 14, -5],
        LegR = [(-30, 0, -5), 52, -8],
    };

    /// <summary>All of him goes over to the foot that stands, and his arms come after.</summary>
    public static Posture Lumbering(float part)
    {
        // Whole turns of a cosine make part 0 and part 1 the same posture, so a loop closes
        // without a jump. The roll peaks 0.14 of a cycle before the step, and the arms 0.06 after
        // it.
        var (step, roll, late) = (MathF.Cos(MathF.Tau * part), MathF.Cos(MathF.Tau * (part + 0.14f)), MathF.Cos(MathF.Tau * (part - 0.06f)));
        // The upper trunk turns against the hips: at step 1 the turns are 9, -5 and -10, which
        // leaves the chest at about -6. The arms swing in opposition, 12 and -40 when late is 1.
        // Neither Shift nor legs are named here.
        return new()
        {
            Trunk = [(7, 9 * step, 5 * roll), (9, -5 * step, -4 * roll), (9, -10 * step, -3 * roll)],
            Head = [(-8, 4 * step, 0), (-12, 4 * step, -4 * roll), 4],
            ArmL = [(-14 + 26 * late, 10, -10), -24 + 4 * late, 4 * late],
            ArmR = [(-14 - 26 * late, -10, 10), -24 - 4 * late, -4 * late],
        };
    }

    /// <summary>
    /// Curls the trunk forward by 38 in all with the jaw shut, so that the roar, which bends it
    /// back by 30, has a long way to travel.
    /// </summary>
    public static Posture DrawingBreath => new()
    {
        Shift = new(0, -0.07f, -0.1f),
        Trunk = [8, 14, 16],
        Head = [12, 16, -4],
        Arms = [(-34, -24, -12), -50, -30],
        Legs = [(-26, 8, 0), 30, -12],
    };

    /// <summary>
    /// At 0 both sides match. From -1 to 1 the head swings and the jaw moves between 41 and 47,
    /// while both arms tilt the same way because shake is added to each with the same sign.
    /// </summary>
    public static Posture Roaring(float shake) => new()
    {
        Shift = new(0, 0, 0.05f),
        Trunk = [-4, (-10, shake * 2, 0), (-16, shake * 4, 0)],
        Head = [-4, (-4, shake * 9, shake * 5), 44 + shake * 3],
        ArmL = [(-38, -20, -52 + shake * 3), (-48, 0, -14), 26],
        ArmR = [(-38, 20, 52 + shake * 3), (-48, 0, 14), 26],
        Legs = [(-6, 14, 8), 14, -4],
    };

    /// <summary>Back on his heels, arms flung up, the head flying to a side.</summary>
    public static Posture Thrown(float force, float side) => new()
    {
        Shift = new(0.16f * side, -0.08f * force, -0.4f * force),
        Trunk = [(-10 * force, 12 * side, 0), (-12 * force, 12 * side, 4 * side), (-14 * force, 18 * side, 8 * side)],
        Head = [(-6, 16 * side, 0), (-8, 34 * side, 22 * side), 38],
        Arms = [(-54, 0, 58 * force), -44, 24],
        LegL = [(-30, -12, -8), 20, 20],
        LegR = [(20, 12, 8), 26, -34],
    };

    /// <summary>
    /// Only the sinking, the chest and the upper arms follow firm; knees and elbows stay bent even
    /// at 0. GiantBlows.Retort starts from Guarding(1), so a change here moves its first moment
    /// too.
    /// </summary>
    public static Posture Guarding(float firm) => new()
    {
        Shift = new(0, -0.22f * firm, -0.1f),
        Trunk = [12, 12, 12 * firm],
        Head = [4, -10, 4],
        ArmL = [(-96 * firm, 30, 0), (-70, 50, 0), -10],
        ArmR = [(-90 * firm, -30, 0), (-74, -50, 0), -10],
        LegL = [(-50, -14, -8), 52, -14],
        LegR = [(-34, 14, 8), 50, -28],
    };

    /// <summary>
    /// Even at 0 he is bent forward by 36 with soft knees. The legs roll against the trunk as he
    /// leans, and side 1 and -1 are mirror images.
    /// </summary>
    public static Posture Swaying(float side) => new()
    {
        Shift = new(0.16f * side, -0.2f, 0),
        Trunk = [(10, 4 * side, 5 * side), (12, 0, 5 * side), (14, -6 * side, 6 * side)],
        Head = [(10, -6 * side, 4 * side), (14, 10 * side, 14 * side), 26],
        ArmL = [(-10 + 8 * side, 0, -16 - 8 * side), -44, -20],
        ArmR = [(-10 - 8 * side, 0, 16 - 8 * side), -44, -20],
        LegL = [(-36, -12, -8 - 6 * side), 44, -18],
        LegR = [(-36, 12, 8 - 6 * side), 44, -18],
    };

    /// <summary>
    /// Only the height follows deep, not the bends: going from 1 to 0.9 lifts him by 0.072 with his
    /// legs folded as before, which gives the small rebound in his death.
    /// </summary>
    public static Posture Kneeling(float deep) => new()
    {
        Shift = new(0, -0.72f * deep, -1),
        Trunk = [(6, 0, 4), (14, 0, 4), (16, 6, 4)],
        Head = [14, (16, 6, 10), 30],
        Arms = [(-10, 0, 16), -82, -10],
        Legs = [(-40, 12, 8), 124, 30],
    };

    /// <summary>On his face, arms out.</summary>
    public static Posture Lying(float bounce) => new()
    {
        Shift = new(0, -0.84f + bounce, -0.9f),
        // His beard is below him.
        Under = 0.45f,
        Trunk = [(84, 4, 0), 2, 0],
        Head = [-30, (-34 - 100 * bounce, 30, 0), 8],
        ArmL = [(0, 0, -70), -4, 0],
        ArmR = [(0, 0, 46), -4, 0],
        LegL = [(-4, -8, -10), 14, 40],
        LegR = [(4, 8, 10), 8, 40],
    };

    /// <summary>The head is down between the arms.</summary>
    public static Posture Curled(float height) => new()
    {
        Shift = new(0, height, -0.3f),
        Trunk = [30, 20, 22],
        Head = [16, 24, 0],
        Arms = [(-70, -10, 6), (-80, -30, 0), 0],
        Legs = [(-96, 20, 6), 130, -20],
    };
}
