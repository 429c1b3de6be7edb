/*
 * Postures are functions of one number, and motions are lists of time, posture and optional easing
 * built from them. Each Blow runs WindUp, Strike, Return. The last posture of one phase is
 * repeated as the first of the next, so change both together or he jumps. Returns end in
 * Stalking(0), where Throw, Thrust and Sweep also begin. OtherEnd, Riposte and ShaftFirst are
 * copies with another WindUp, so it must end where the borrowed Strike starts: Aiming(1.04) for
 * Thrust, Across(1.04) for Sweep. Static fields are filled from top to bottom, so a copied blow
 * must stand above its copies.
 */
using Wyrmbinder;
using static Content.Skae.KnightPoses;
using static Engine.Ease;

namespace Content.Skae;

/// <summary>How one fights who has a spear and no shield: with as much air as possible between himself and the sword.</summary>
static class SpearDrill
{
    /// <summary>
    /// Must stay above Manner. Static fields are set in the order they are written, and the walking
    /// lambda in Manner reads this one; below it, the array would still be null if the steps are
    /// worked out at once.
    /// </summary>
    static readonly Bend[] swings = [(-10, 0, -14), -30, 0];

    /// <summary>
    /// What isn't named here is kept from KnightManner. Stands and Rests end in the posture they
    /// begin with, so that they can repeat without a jerk: Stalking(-1) at 0 and 2, Leaning(0) at 0
    /// and 4.6. Roars and Recoils end in Stalking(0), from which the blows start.
    /// </summary>
    public static readonly Manner Manner = KnightManner.Manner with
    {
        Stands = [(0, Stalking(-1)), (0.5f, Stalking(0)), (1, Stalking(1)), (1.5f, Stalking(0)), (2, Stalking(-1))],
        Rests = [(0, Leaning(0)), (1.8f, Leaning(1)), (2.4f, Leaning(0.9f)), (3.8f, Leaning(-1)), (4.6f, Leaning(0))],
        Walks = Walking.Steps.Under(static part => Patrolling(part) with { ArmL = swings }, seconds: 1.1f, reach: 0.9f),
        Runs = Running.Strides.Under(Darting, seconds: 0.62f),
        // He shows the way to the door with it.
        Roars = [(0, Stalking(0)), (0.3f, Drawn(0.6f), Out), (0.55f, Pointing(1), In), (1.2f, Pointing(0.96f)), (1.5f, Stalking(0))],
        Recoils = [(0, Armed(0, 0, 0.8f)), (0.12f, Armed(1.2f, 1, -0.4f), Out), (0.34f, Rattled(0.8f, 0.6f)), (0.75f, Stalking(0))],
        Guard = Guard.From(Stalking(0), Barring, seconds: 0.12f),
    };

    /// <summary>The spear goes back past his hood, and flies. He takes the next one from his back.</summary>
    public static readonly Blow Throw = new(Answer.Shield)
    {
        With = [Limb.RightArm], Waits = 0.12f, Opening = 0.25f, IsHarmless = true, Throws = (At: 0.2f, Reloads: 0.42f), Flies = 0.32f,
        WindUp = [(0, Stalking(0)), (0.34f, Drawn(0.85f), Out), (0.6f, Drawn(0.95f)), (0.9f, Drawn(1.1f))],
        Strike = [(0, Drawn(1.1f)), (0.09f, Drawn(1.25f)), (0.21f, Armed(0, 0.2f, 0.6f), In), (0.3f, Armed(-0.6f, -0.6f, 0.7f), Out), (0.45f, Armed(-0.55f, -0.55f, 0.65f))],
        Return = [(0, Armed(-0.55f, -0.55f, 0.65f)), (0.4f, Reaching), (0.5f, Reaching), (0.95f, Stalking(0))],
    };

    /// <summary>From the hip, with his whole length.</summary>
    public static readonly Blow Thrust = new(Answer.EvadeLeft)
    {
        With = [Limb.RightArm], Opening = 0.5f,
        WindUp = [(0, Stalking(0)), (0.34f, Aiming(0.9f), Out), (0.85f, Aiming(1.04f))],
        Strike =
        [
            (0, Aiming(1.04f)), (0.13f, Aiming(1.2f)), (0.31f, Pointing(1.1f).Moved(ahead: 0.75f), In),
            (0.45f, Pointing(1.2f).Moved(ahead: 0.85f), Out), (0.65f, Pointing(1.1f).Moved(ahead: 0.8f)),
        ],
        Return = [(0, Pointing(1.1f).Moved(ahead: 0.8f)), (0.3f, Stalking(0).Moved(up: 0.14f, ahead: 0.25f), Out), (0.55f, Stalking(1)), (0.85f, Stalking(0))],
    };

    /// <summary>The shaft comes round from the other side.</summary>
    public static readonly Blow Sweep = new(Answer.EvadeRight)
    {
        With = [Limb.RightArm with { From = "handR" }], Opening = 0.5f,
        WindUp = [(0, Stalking(0)), (0.36f, Across(0.9f), Out), (0.88f, Across(1.04f))],
        Strike =
        [
            (0, Across(1.04f)), (0.13f, Across(1.15f)), (0.32f, Armed(-0.1f, 0, 1.1f).Moved(ahead: 0.5f), In),
            (0.46f, Armed(1.5f, 0.1f, 1).Moved(ahead: 0.5f), Out), (0.68f, Armed(1.4f, 0.05f, 0.9f).Moved(ahead: 0.45f)),
        ],
        Return = [(0, Armed(1.4f, 0.05f, 0.9f).Moved(ahead: 0.45f)), (0.4f, Stalking(0).Moved(up: 0.12f, ahead: 0.15f), Out), (0.85f, Stalking(0))],
    };

    /// <summary>The same out of a thrust: who has stepped aside from the point meets the shaft.</summary>
    public static readonly Blow OtherEnd = Sweep with
    {
        Name = nameof(OtherEnd),
        FollowsOn = true,
        WindUp = [(0, Pointing(1.1f).Moved(ahead: 0.8f)), (0.35f, Across(1), Out), (0.58f, Across(1.04f))],
    };

    /// <summary>Out of the guard, with little warning.</summary>
    public static readonly Blow Riposte = Thrust with
    {
        Name = nameof(Riposte),
        WindUp = [(0, Barring(1)), (0.35f, Aiming(0.95f), Out), (0.58f, Aiming(1.04f))],
    };

    /// <summary>And with the other end.</summary>
    public static readonly Blow ShaftFirst = Sweep with
    {
        Name = nameof(ShaftFirst),
        WindUp = [(0, Barring(1)), (0.35f, Across(0.95f), Out), (0.58f, Across(1.04f))],
    };

    /// <summary>Never on both feet at once, the spear level beside him.</summary>
    public static Posture Stalking(float side) => new()
    {
        Shift = new(0.05f * side, -0.15f + 0.03f * side * side, 0),
        Trunk = [(8, 24, -3 * side), (8, 4, 3 * side), (6, 6, 2 * side)],
        Head = [(-6, -14, 0), (-8, -18, -5 * side)],
        ArmL = [(-60, 4, -16), (-34, 20, 0), 0],
        ArmR = [(18, -16, 26), (-108, -19, 4), 62],
        LegL = [(-56 + 8 * side, -24, -8), 60 - 8 * side, -12],
        LegR = [(-14 - 8 * side, 8, 10), 50 + 8 * side, -36],
        Cloth = (10, 0, -4 * side),
    };

    /// <summary>Low and long, and the spear hardly moves.</summary>
    static Posture Darting(float part)
    {
        // One full wave for each stride, at its height when part is 0.06. There the left arm's
        // first angle is 4 + 38 = 42 and the right's 14 - 8 = 6; half a stride later, at 0.56,
        // they are -34 and 22. The arms thus go against each other, and the one with the spear
        // goes about a fifth as far.
        var swing = MathF.Cos(MathF.Tau * (part - 0.06f));
        return Charging(part) with
        {
            ArmL = [(4 + 38 * swing, 0, -16), -62 + 14 * swing, 0],
            ArmR = [(14 - 8 * swing, -12, 24), (-96 - 5 * swing, -16, 4), 50],
        };
    }

    /// <summary>
    /// The sign of looks picks the side, and 0 is straight ahead. At 1 the middle angles come to 12
    /// in the trunk and 36 in the head, so the head does most of the turning. Arms and legs don't
    /// depend on it, which keeps him leaning in one place while he looks about.
    /// </summary>
    static Posture Leaning(float looks) => new()
    {
        Shift = new(0.02f * looks, -0.02f, 0),
        Trunk = [(2, 6 * looks, 3), (4, 0, -2), (4, 6 * looks, -2)],
        Head = [(2, 10 * looks, 0), (6, 26 * looks, 4)],
        ArmL = [(4, 0, -8), -16, 0],
        ArmR = [(-40, 0, 24), -66, 22],
        LegL = [(-10, -8, -5), 12, -2],
        LegR = [(2, 8, 6), 4, -6],
        Cloth = (4, 0, 3 * looks),
    };

    /// <summary>Behind his hood, its point on the hero.</summary>
    internal static Posture Drawn(float far) => new()
    {
        Shift = new(0.06f * far, -0.05f, -0.2f * far),
        Trunk = [(-6 * far, 26 * far, 0), (-7 * far, 12 * far, 4 * far), (-8 * far, 14 * far, 5 * far)],
        Head = [(4, -22 * far, 0), (8 * far, -24 * far, -5)],
        ArmL = [(-84, -10, -8), -6, 0],
        ArmR = [(-7, -37, 96 * far), -61, (33, -19, 0)],
        LegL = [(-54 * far, -26 * far, -8), 30, 10],
        LegR = [(-8, 4, 10), 54 * far, -38],
        Cloth = -4,
    };

    /// <summary>
    /// Legs, left arm and cloth come from Stalking(0). The trunk turns by 34 + 14 + 16 = 64 times
    /// far and the head turns back by 58 times far, so he keeps facing the hero while his body
    /// winds up. If you change one sum, change the other. Values over 1 draw back further: 1.2
    /// shifts him by -0.3 instead of -0.25.
    /// </summary>
    static Posture Aiming(float far) => Stalking(0) with
    {
        Shift = new(0.2f * far, -0.14f, -0.25f * far),
        Trunk = [(4, 34 * far, 0), (4, 14 * far, 0), (4, 16 * far, 0)],
        Head = [(-4, -28 * far, 0), (-6, -30 * far, 0)],
        ArmR = [(16, -8, 42 * far), (-113, -9, 0), 66],
    };

    /// <summary>
    /// The arm is all but straight, with -4 in its second joint, and far raises it: -92 at 1, about
    /// -101 at 1.1. Roars uses this posture on the spot, so the lunge isn't in here; Thrust adds it
    /// with Moved.
    /// </summary>
    static Posture Pointing(float far) => Armed(-0.1f, 0.1f, 0.9f * far) with
    {
        ArmL = [(30, 0, -44), -20, 0],
        ArmR = [(-92 * far, -12, 4), -4, 92],
    };

    /// <summary>
    /// Given to Guard.From as a function, which gets the guard for any firmness from it. Only the
    /// first joint of each arm grows with firm; the others stay bent even at 0. Riposte and
    /// ShaftFirst start from Barring(1), so a change here moves their first posture too.
    /// </summary>
    static Posture Barring(float firm) => Covered(firm) with
    {
        ArmL = [(-84 * firm, 6, -4), (-30, 20, 0), 0],
        ArmR = [(-76 * firm, -20, 0), -50, (60, -70, 0)],
    };

    /// <summary>
    /// Worked out anew at each reading. As a plain static field down here it would still be unset
    /// while Throw, further up, is being built. Throw holds it from 0.4 to 0.5 in its Return,
    /// around the 0.42 given for Reloads; move them together.
    /// </summary>
    static Posture Reaching => Stalking(0) with
    {
        Trunk = [(6, 10, 0), (6, 4, 0), (8, 6, 0)],
        ArmR = [(-150, 0, 30), (-110, 0, 0), 0],
    };
}
