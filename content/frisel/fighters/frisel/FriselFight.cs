/*
 * Holds the beast's movements as clips, each a row of keys that the pose methods below work out
 * from a time and one or two strengths. A blow is cut into charge, strike and return, and each
 * part starts with the very pose in which the one before it ended; the guard and the hits are
 * joined in the same way. Whoever changes the last key of a part must change the first key of the
 * next, or the body jumps. Strengths may go past 1, which the clips use to swing a little too far
 * before they settle. Hulking, the upright pose, comes from FriselMoves.
 */
using Engine;
using Wyrmbinder;
using static Content.Frisel.FriselMoves;

namespace Content.Frisel;

/// <summary>How the great beast fights. It is heavy: what it begins it can't take back, and it needs time to stand up again.</summary>
public static class FriselFight
{
    /// <summary>
    /// The last key repeats the first, 0 and -1, so the loop closes without a jerk.
    /// </summary>
    public static readonly Clip Stance = new("Stance", length: 2.4f, loops: true) { Hulking(0, 0, -1), Hulking(0.7f, 0.9f, 0), Hulking(1.2f, 0.6f, 1), Hulking(1.9f, 0.1f, 0.4f), Hulking(2.4f, 0, -1) };

    /// <summary>
    /// Ends in the pose with which Stance begins, so that the loop can take over.
    /// </summary>
    public static readonly Clip Settle = new("Settle", length: 0.5f) { Hulking(0, -0.8f, 0), Hulking(0.5f, 0, -1) };

    /// <summary>An arm like a tree, held far out to one side: it will come across.</summary>
    public static readonly Clip HookCharge = new("HookCharge", length: 0.95f) { Hulking(0, 0, 0), Wound(0.5f, 0.9f, Ease.Out), Wound(0.8f, 1.06f), Wound(0.95f, 1.08f) };
    /// <summary>
    /// The arm first goes back further, from 1.08 to 1.2, and then comes round in 0.19 seconds.
    /// Wound and Across are different poses, and the clip blends from one to the other between 0.14
    /// and 0.33.
    /// </summary>
    public static readonly Clip Hook = new("Hook", length: 0.7f) { Wound(0, 1.08f), Wound(0.14f, 1.2f), Across(0.33f, -0.15f, Ease.In), Across(0.46f, -1, Ease.Out), Across(0.7f, -0.9f) };
    /// <summary>
    /// Picks the arm up at -0.9, where Hook left it. It ends a little off the resting pose, at 0.4.
    /// </summary>
    public static readonly Clip HookReturn = new("HookReturn", length: 0.9f) { Across(0, -0.9f), Hulking(0.9f, 0.4f, 0) };

    /// <summary>The other arm, straight after the first.</summary>
    public static readonly Clip BackHandCharge = new("BackHandCharge", length: 0.45f) { Wound(0, 0.2f), Wound(0.32f, 0.95f, Ease.Out), Wound(0.45f, 1.05f) };

    /// <summary>Both fists above the head. Whoever stands below should not.</summary>
    public static readonly Clip HammerCharge = new("HammerCharge", length: 1.15f) { Hulking(0, 0, 0), Hulking(0.2f, -0.6f, 0), Raised(0.65f, 0.95f, Ease.Out), Raised(0.95f, 1.05f), Raised(1.15f, 1.06f) };
    /// <summary>
    /// The cue calls the impact by its method's name at 0.37, between the keys at 0.34 and 0.4
    /// where the fists are down. If those keys move, the cue has to move with them, or dust and
    /// shake come at the wrong time.
    /// </summary>
    public static readonly Clip Hammer = new("Hammer", length: 0.65f)
    {
        Raised(0, 1.06f), Raised(0.14f, 1.14f), Down(0.34f, 1, Ease.In), Down(0.4f, 1.08f, Ease.Out), Down(0.65f, 1),
        new Cue(0.37f, nameof(FriselLogic.OnDoubleAttackImpact)),
    };
    /// <summary>
    /// For the first 0.35 seconds the force falls just from 1 to 0.9, so the beast stays bent over
    /// its fists before it rises.
    /// </summary>
    public static readonly Clip HammerReturn = new("HammerReturn", length: 1.1f) { Down(0, 1), Down(0.35f, 0.9f), Hulking(1.1f, 0.5f, 0) };

    /// <summary>Horns first, with everything behind them. Only a shield stops that, and only just.</summary>
    public static readonly Clip RamCharge = new("RamCharge", length: 1.2f) { Hulking(0, 0, 0), Ducked(0.5f, -0.7f, 0.9f, Ease.Out), Ducked(0.72f, -0.85f, 1.05f), Ducked(0.9f, -0.9f, 0.95f), Ducked(1.2f, -1.1f, 1.08f) };
    /// <summary>
    /// The body draws back to -1.25 and is at 0.9 a quarter of a second later, a way of 2.15. It
    /// comes up a little on the way, from 1.15 to 0.85.
    /// </summary>
    public static readonly Clip Ram = new("Ram", length: 0.65f) { Ducked(0, -1.1f, 1.08f), Ducked(0.12f, -1.25f, 1.15f), Ducked(0.37f, 0.9f, 0.85f, Ease.In), Ducked(0.65f, 0.75f, 0.8f) };
    /// <summary>
    /// Half of the bend is still there at 0.5, and the rest goes in the last 0.6 seconds.
    /// </summary>
    public static readonly Clip RamReturn = new("RamReturn", length: 1.1f) { Ducked(0, 0.75f, 0.8f), Ducked(0.5f, 0.3f, 0.5f), Hulking(1.1f, 0.5f, 0) };

    /// <summary>A fist that comes out of the ground, and takes some of it along.</summary>
    public static readonly Clip UppercutCharge = new("UppercutCharge", length: 1.1f) { Hulking(0, 0, 0), Low(0.5f, 0.9f, Ease.Out), Low(0.85f, 1.05f), Low(1.1f, 1.08f) };
    /// <summary>
    /// Across stands between Low and Up to lead the arm round the front. The upper arm's first
    /// angle thus climbs steadily: about -24 at the lowest point, -66 in passing, -168 at the top.
    /// </summary>
    public static readonly Clip Uppercut = new("Uppercut", length: 0.65f) { Low(0, 1.08f), Low(0.13f, 1.18f), Across(0.34f, -0.2f, Ease.In), Up(0.48f, 1, Ease.Out), Up(0.65f, 0.95f) };
    /// <summary>
    /// The fist sinks back through Low before the beast stands. The cue at 0.3 falls while the arm
    /// is on its way down, between the keys at 0.2 and 0.55, and finds its method by name.
    /// </summary>
    public static readonly Clip UppercutReturn = new("UppercutReturn", length: 1)
    {
        Up(0, 0.95f), Up(0.2f, 0.9f), Low(0.55f, 0.6f, Ease.In), Hulking(1, 0.5f, 0),
        new Cue(0.3f, nameof(IceGolemLogic.OnUpperCutStart)),
    };

    /// <summary>
    /// Starts with the arm at 0.2, not yet past the middle, as a blow that was stopped halfway.
    /// Then the beast is thrown back, with a slight turn of the head: 34 times 0.3 is about 10
    /// degrees.
    /// </summary>
    public static readonly Clip Blocked = new("Blocked", length: 0.9f) { Across(0, 0.2f), Thrown(0.18f, 1, 0.3f, Ease.Out), Thrown(0.4f, 0.8f, 0.2f), Hulking(0.9f, 0, 0) };
    /// <summary>
    /// Reaches firm 1 in 0.2 seconds, which is where GuardLoop begins.
    /// </summary>
    public static readonly Clip GuardStart = new("GuardStart", length: 0.2f) { Hulking(0, 0, 0), Guarding(0.2f, 1, Ease.Out) };
    /// <summary>
    /// The arms give way by a few degrees and close again: the left upper arm goes from -96 to
    /// about -90 and back.
    /// </summary>
    public static readonly Clip GuardLoop = new("GuardLoop", length: 1, loops: true) { Guarding(0, 1), Guarding(0.5f, 0.94f), Guarding(1, 1) };
    /// <summary>
    /// Starts from firm 1. The loop never strays further from that than 0.94, so leaving it at any
    /// moment makes no great jump.
    /// </summary>
    public static readonly Clip GuardEnd = new("GuardEnd", length: 0.35f) { Guarding(0, 1), Hulking(0.35f, 0, 0) };

    /// <summary>
    /// One full sway from side to side in four equal steps of 0.45 seconds, with the same pose at
    /// both ends.
    /// </summary>
    public static readonly Clip Stunned = new("Stunned", length: 1.8f, loops: true) { Swaying(0, -1), Swaying(0.45f, 0.1f), Swaying(0.9f, 1), Swaying(1.35f, -0.1f), Swaying(1.8f, -1) };
    /// <summary>
    /// Starts from the middle of the sway, Swaying at 0. The head is flung over within 0.09
    /// seconds, and the clip ends with the beast still bent back, not upright.
    /// </summary>
    public static readonly Clip HitLeft = new("HitLeft", length: 0.3f) { Swaying(0, 0), Thrown(0.09f, 1.1f, -1, Ease.Out), Thrown(0.3f, 0.9f, -0.9f) };
    /// <summary>
    /// Brings the body back to the middle of the sway, the pose from which HitLeft starts, so that
    /// another hit can follow.
    /// </summary>
    public static readonly Clip HitLeftEnd = new("HitLeftEnd", length: 0.6f) { Thrown(0, 0.9f, -0.9f), Swaying(0.6f, 0) };
    /// <summary>
    /// Static fields are set in the order in which they are written. This one must stay below
    /// HitLeft, which would otherwise still be null here.
    /// </summary>
    public static readonly Clip HitRight = HitLeft.Mirrored("HitRight");
    /// <summary>
    /// Must stay below HitLeftEnd for the same reason. As both halves are mirrored, they still
    /// join.
    /// </summary>
    public static readonly Clip HitRightEnd = HitLeftEnd.Mirrored("HitRightEnd");

    /// <summary>First its knees, then the mountain comes down.</summary>
    public static readonly Clip Death = new("Death", length: 2.3f)
    {
        Thrown(0, 1, 0.4f),
        Thrown(0.4f, 1.5f, -0.6f),
        Kneeling(0.85f, 1, Ease.In),
        Kneeling(1.2f, 0.9f),
        Lying(1.62f, 0, Ease.In),
        Lying(1.74f, 0.05f, Ease.Out),
        Lying(1.9f, 0, Ease.In),
        Lying(2.3f, 0),
    };

    /// <summary>
    /// Shift moves the whole body, and each bone gets three angles in degrees. What is multiplied
    /// by far grows with the swing: the right arm is lifted by 62 degrees at 1 and by about 74 at
    /// 1.2. The left arm and most of the legs are fixed, so far 0 is a stance of its own and not
    /// Hulking.
    /// </summary>
    static Key Wound(float at, float far, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0.25f * far, -0.12f * far, -0.4f * far), ["hips"] = new(2, 6 * far, 0), ["spine"] = new(-2, 4 * far, 5 * far), ["chest"] = new(0, 6 * far, 8 * far), ["neck"] = new(-2, -6 * far, -4 * far), ["head"] = new(-10, -10 * far, -6 * far), ["jaw"] = new(24 * far, 0, 0),
        ["armR"] = new(0, 0, 62 * far), ["foreR"] = new(-24, 0, 14 * far), ["handR"] = new(-10, 0, 0), ["armL"] = new(-14, 10, 2), ["foreL"] = new(-36, 0, 0), ["handL"] = new(-16, 0, 0),
        ["legL"] = new(-40 * far, -16, -12 * far), ["shinL"] = new(36, 0, 0), ["footL"] = new(0, 0, 0), ["legR"] = new(-10, 6, 4), ["shinR"] = new(34, 0, 0), ["footR"] = new(-26, 0, 0),
    };

    // The arm passes: 1 is still to the right, -1 far to the left.
    static Key Across(float at, float side, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0, -0.42f, 0.45f), ["hips"] = new(20, 14 * side, 0), ["spine"] = new(14, 16 * side, 0), ["chest"] = new(14, 26 * side, 4 * side), ["neck"] = new(-14, -16 * side, 0), ["head"] = new(-30, -22 * side, 0), ["jaw"] = new(34, 0, 0),
        ["armR"] = new(-66, 38 * side - 6, 14), ["foreR"] = new(-10, 0, 0), ["handR"] = new(4, 0, 0), ["armL"] = new(30, 0, -8), ["foreL"] = new(-50, 0, 0), ["handL"] = new(-14, 0, 0),
        ["legL"] = new(-84, -10 * side, -6), ["shinL"] = new(76, 0, 0), ["footL"] = new(-12, 0, 0), ["legR"] = new(4, -8 * side, 8), ["shinR"] = new(42, 0, 0), ["footR"] = new(-40, 0, 0),
    };

    // Both fists drag over the ground.
    static Key Low(float at, float deep, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0, -0.5f * deep, -0.6f * deep), ["hips"] = new(20 * deep, 4 * deep, 0), ["spine"] = new(14 * deep, 0, 0), ["chest"] = new(12 * deep, 4 * deep, -4 * deep), ["neck"] = new(-14, -4 * deep, 0), ["head"] = new(-26, -4 * deep, 0), ["jaw"] = new(14, 0, 0),
        ["armR"] = new(-20 * deep, 0, 14), ["foreR"] = new(-66, 0, 0), ["handR"] = new(-30, 0, 0), ["armL"] = new(-20 * deep, 0, -14), ["foreL"] = new(-60, 0, 0), ["handL"] = new(-16, 0, 0),
        ["legL"] = new(-86 * deep, -24, -6), ["shinL"] = new(80 * deep, 0, 0), ["footL"] = new(-16, 0, 0), ["legR"] = new(-50 * deep, 4, 8), ["shinR"] = new(84 * deep, 0, 0), ["footR"] = new(-58, 0, 0),
    };

    /// <summary>
    /// The trunk turns away by up to 58 degrees in hips, spine and chest, and neck and head turn
    /// back by 40, so that the face stays nearly to the front. The right leg's 24 makes up for the
    /// hips in the same way at high 1.
    /// </summary>
    static Key Up(float at, float high, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0, 0.05f, 0.8f), ["hips"] = new(-6, -24 * high, 0), ["spine"] = new(-10, -14 * high, 0), ["chest"] = new(-14, -20 * high, -8), ["neck"] = new(4, 14, 0), ["head"] = new(2, 26 * high, 0), ["jaw"] = new(34, 0, 0),
        ["armR"] = new(-168 * high, -14, 6), ["foreR"] = new(-24, 0, 0), ["handR"] = new(-20, 0, 0), ["armL"] = new(24, 0, -30), ["foreL"] = new(-40, 0, 0), ["handL"] = new(-10, 0, 0),
        ["legL"] = new(-30, 14, -6), ["shinL"] = new(20, 0, 0), ["footL"] = new(8, 0, 0), ["legR"] = new(20, 24, 6), ["shinR"] = new(20, 0, 0), ["footR"] = new(10, 0, 0),
    };

    /// <summary>
    /// The arms mirror each other: the first angle is the same, the other two change sign. At 1.14
    /// the upper arms reach -171 degrees, almost straight up; much more would carry them over
    /// behind the head.
    /// </summary>
    static Key Raised(float at, float high, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0, 0.06f * high, -0.45f * high), ["hips"] = new(-8 * high, 0, 0), ["spine"] = new(-12 * high, 0, 0), ["chest"] = new(-16 * high, 0, 0), ["neck"] = new(10, 0, 0), ["head"] = new(14 * high, 0, 0), ["jaw"] = new(40 * high, 0, 0),
        ["armL"] = new(-150 * high, 0, 8), ["armR"] = new(-150 * high, 0, -8), ["foreL"] = new(-42, 0, 12), ["foreR"] = new(-42, 0, -12), ["handL"] = new(-24, 0, 0), ["handR"] = new(-24, 0, 0),
        ["legL"] = new(-8, -12, -6), ["shinL"] = new(14, 0, 0), ["footL"] = new(2, 0, 0), ["legR"] = new(4, 12, 6), ["shinR"] = new(12, 0, 0), ["footR"] = new(-8, 0, 0),
    };

    /// <summary>
    /// Force works on the hips and the drop of the body alone, while arms and legs are fixed. From
    /// 1 to 1.08 the body sinks by another 0.04, and the hips bend from 34 to about 37 degrees: the
    /// weight that follows the fists.
    /// </summary>
    static Key Down(float at, float force, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0, -0.5f * force, 0.2f), ["hips"] = new(34 * force, 0, 0), ["spine"] = new(20, 0, 0), ["chest"] = new(20, 0, 0), ["neck"] = new(-20, 0, 0), ["head"] = new(-42, 0, 0), ["jaw"] = new(26, 0, 0),
        ["armL"] = new(-104, 0, 32), ["armR"] = new(-104, 0, -32), ["foreL"] = new(-8, 0, 8), ["foreR"] = new(-8, 0, -8), ["handL"] = new(8, 0, 0), ["handR"] = new(8, 0, 0),
        ["legL"] = new(-96, -18, -6), ["shinL"] = new(84, 0, 0), ["footL"] = new(-22, 0, 0), ["legR"] = new(-72, 18, 6), ["shinR"] = new(86, 0, 0), ["footR"] = new(-48, 0, 0),
    };

    // Bent double, horns to the front.
    static Key Ducked(float at, float forward, float deep, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0, -0.5f * deep, forward), ["hips"] = new(36 * deep, 0, 0), ["spine"] = new(16 * deep, 0, 0), ["chest"] = new(16 * deep, 0, 0), ["neck"] = new(6 * deep, 0, 0), ["head"] = new(4 - 10 * deep, 0, 0), ["jaw"] = new(10, 0, 0),
        ["armL"] = new(10 * deep, 0, -40), ["armR"] = new(10 * deep, 0, 40), ["foreL"] = new(-56, 0, 0), ["foreR"] = new(-56, 0, 0), ["handL"] = new(-20, 0, 0), ["handR"] = new(-20, 0, 0),
        ["legL"] = new(-88 * deep, -14, -6), ["shinL"] = new(80 * deep, 0, 0), ["footL"] = new(-24, 0, 0), ["legR"] = new(-54 * deep, 14, 6), ["shinR"] = new(82 * deep, 0, 0), ["footR"] = new(-54, 0, 0),
    };

    // Back on its heels, arms flung up; a side that the head flies to.
    static Key Thrown(float at, float force, float side, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0.16f * side, -0.08f * force, -0.4f * force), ["hips"] = new(-10 * force, 12 * side, 0), ["spine"] = new(-12 * force, 12 * side, 4 * side), ["chest"] = new(-14 * force, 18 * side, 8 * side), ["neck"] = new(-6, 16 * side, 0), ["head"] = new(-8, 34 * side, 22 * side), ["jaw"] = new(38, 0, 0),
        ["armL"] = new(-54, 0, -58 * force), ["armR"] = new(-54, 0, 58 * force), ["foreL"] = new(-44, 0, 0), ["foreR"] = new(-44, 0, 0), ["handL"] = new(24, 0, 0), ["handR"] = new(24, 0, 0),
        ["legL"] = new(-30, -12, -8), ["shinL"] = new(20, 0, 0), ["footL"] = new(20, 0, 0), ["legR"] = new(20, 12, 8), ["shinR"] = new(26, 0, 0), ["footR"] = new(-34, 0, 0),
    };

    /// <summary>
    /// The forearms turn inwards by 50 degrees from either side to close in front of the body. The
    /// upper arms differ, -96 and -90, so one lies a little higher than the other. Lower firm opens
    /// the arms and lifts the body.
    /// </summary>
    static Key Guarding(float at, float firm, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0, -0.22f * firm, -0.1f), ["hips"] = new(12, 0, 0), ["spine"] = new(12, 0, 0), ["chest"] = new(12 * firm, 0, 0), ["neck"] = new(4, 0, 0), ["head"] = new(-10, 0, 0), ["jaw"] = new(4, 0, 0),
        ["armL"] = new(-96 * firm, 30, 0), ["armR"] = new(-90 * firm, -30, 0), ["foreL"] = new(-70, 50, 0), ["foreR"] = new(-74, -50, 0), ["handL"] = new(-10, 0, 0), ["handR"] = new(-10, 0, 0),
        ["legL"] = new(-50, -14, -8), ["shinL"] = new(52, 0, 0), ["footL"] = new(-14, 0, 0), ["legR"] = new(-34, 14, 8), ["shinR"] = new(50, 0, 0), ["footR"] = new(-28, 0, 0),
    };

    /// <summary>
    /// Side runs from -1 to 1. The arms swing against each other, at 1 to -2 and -18 degrees, but
    /// both hang over to the same side. The legs lean 6 degrees against the hips' 5, which keeps
    /// the feet about where they are.
    /// </summary>
    static Key Swaying(float at, float side) => new(at)
    {
        Shift = new(0.16f * side, -0.2f, 0), ["hips"] = new(10, 4 * side, 5 * side), ["spine"] = new(12, 0, 5 * side), ["chest"] = new(14, -6 * side, 6 * side), ["neck"] = new(10, -6 * side, 4 * side), ["head"] = new(14, 10 * side, 14 * side), ["jaw"] = new(26, 0, 0),
        ["armL"] = new(-10 + 8 * side, 0, -10 - 8 * side), ["armR"] = new(-10 - 8 * side, 0, 10 - 8 * side), ["foreL"] = new(-12, 0, 0), ["foreR"] = new(-12, 0, 0), ["handL"] = new(-20, 0, 0), ["handR"] = new(-20, 0, 0),
        ["legL"] = new(-36, -12, -8 - 6 * side), ["shinL"] = new(44, 0, 0), ["footL"] = new(-18, 0, 0), ["legR"] = new(-36, 12, 8 - 6 * side), ["shinR"] = new(44, 0, 0), ["footR"] = new(-18, 0, 0),
    };

    /// <summary>
    /// Deep changes nothing but the height: at 1 the body is 0.72 lower, at 0.9 about 0.65, a small
    /// rebound after the knees hit the ground. The shins are folded by 124 degrees throughout.
    /// Death goes on from here to Lying, whose bounce of 0.05 lifts the body once more and tips the
    /// head by 5 degrees.
    /// </summary>
    static Key Kneeling(float at, float deep, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0, -0.72f * deep, -1), ["hips"] = new(6, 0, 4), ["spine"] = new(14, 0, 4), ["chest"] = new(16, 6, 4), ["neck"] = new(14, 0, 0), ["head"] = new(16, 6, 10), ["jaw"] = new(30, 0, 0),
        ["armL"] = new(-6, 0, -12), ["armR"] = new(-6, 0, 12), ["foreL"] = new(-8, 0, 0), ["foreR"] = new(-8, 0, 0), ["handL"] = new(-20, 0, 0), ["handR"] = new(-20, 0, 0),
        ["legL"] = new(-40, -12, -8), ["shinL"] = new(124, 0, 0), ["footL"] = new(30, 0, 0), ["legR"] = new(-40, 12, 8), ["shinR"] = new(124, 0, 0), ["footR"] = new(30, 0, 0),
    };

    // On its face, one arm under it.
    static Key Lying(float at, float bounce, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0, -1.02f + bounce, -0.9f), ["hips"] = new(84, 4, 0), ["spine"] = new(2, 0, 0), ["chest"] = new(0, 0, 0), ["neck"] = new(-6, 0, 0), ["head"] = new(-16 - 100 * bounce, 30, 0), ["jaw"] = new(18, 0, 0),
        ["armL"] = new(-130, 0, -40), ["armR"] = new(-40, 0, 50), ["foreL"] = new(-20, 0, 0), ["foreR"] = new(-30, 0, 0), ["handL"] = new(0, 0, 0), ["handR"] = new(0, 0, 0),
        ["legL"] = new(-4, -8, -10), ["shinL"] = new(14, 0, 0), ["footL"] = new(40, 0, 0), ["legR"] = new(4, 8, 10), ["shinR"] = new(8, 0, 0), ["footR"] = new(40, 0, 0),
    };
}
