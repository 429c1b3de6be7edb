/*
 * Builds the wolf's fighting animation as clips of timed keys, each key made by a pose method from
 * a time and one to three weights. A blow is cut in three: the charge ends on the very pose the
 * strike begins with, the strike ends on the one the return begins with, and the return ends in
 * Lurking at zero, where Stance starts. Whoever changes the weight at one end of a clip must
 * change its neighbour too, or the body jumps at the join. The clips are static and made from top
 * to bottom, so a mirrored clip has to stand below its source.
 */
using Engine;

namespace Content.Frisel;

/// <summary>How a wolf fights: it sinks back before every leap, and how it does so tells what comes.</summary>
public static class WolfFight
{
    /// <summary>
    /// The depth is greatest while the side passes through zero, and the side is greatest while the
    /// depth is halfway, so the body circles instead of bobbing. The last key repeats the first at
    /// the full length of 1.6, which closes the loop.
    /// </summary>
    public static readonly Clip Stance = new("Stance", length: 1.6f, loops: true) { Lurking(0, 0, 0), Lurking(0.4f, 0.6f, 1), Lurking(0.8f, 1, 0), Lurking(1.2f, 0.4f, -1), Lurking(1.6f, 0, 0) };

    /// <summary>Low and straight: it will spring at the throat.</summary>
    public static readonly Clip BiteCharge = new("BiteCharge", length: 0.7f) { Lurking(0, 0, 0), Crouched(0.3f, 0.8f, 0, Ease.Out), Crouched(0.55f, 1.05f, 0), Crouched(0.7f, 1.1f, 0) };
    /// <summary>
    /// The crouch first deepens from 1.1 to 1.3, which draws the body from 0.374 back to 0.442
    /// back. From there it flies to 0.85 forward with the jaw at 50 degrees, and the jaw shuts to 0
    /// at 0.35 s while the body is still going forward, to 0.98. It lands a little further back, at
    /// 0.75.
    /// </summary>
    public static readonly Clip Bite = new("Bite", length: 0.6f)
    {
        Crouched(0, 1.1f, 0),
        Crouched(0.1f, 1.3f, 0),
        Leaping(0.28f, 0.85f, 0, 50, Ease.In),
        Leaping(0.35f, 0.98f, -0.04f, 0, Ease.In),
        Landed(0.6f, 0.75f, 0),
    };
    /// <summary>
    /// One hop backwards: the forward shift runs 0.75, 0.45, 0.05, 0. It has to reach 0 by the end,
    /// because Lurking has no forward shift and the wolf would otherwise slip when the stance takes
    /// over.
    /// </summary>
    public static readonly Clip BiteReturn = new("BiteReturn", length: 0.7f) { Landed(0, 0.75f, 0), Leaping(0.26f, 0.45f, 0.16f, 6), Landed(0.45f, 0.05f, 0), Lurking(0.7f, 0, 0) };

    /// <summary>The whole body coils to one side, a paw in the air: it will strike across.</summary>
    public static readonly Clip SweepCharge = new("SweepCharge", length: 0.75f) { Lurking(0, 0, 0), Coiled(0.34f, 0.85f, Ease.Out), Coiled(0.6f, 1.05f), Coiled(0.75f, 1.1f) };
    /// <summary>
    /// The coil tightens from 1.1 to 1.3, which lifts the right foreleg from about 81 to 96 degrees
    /// out. Then the side weight runs from 0.05 to -1 in 0.12 s, and that is the stroke. Landed
    /// keeps the -1, so the body comes down still turned the way the paw went.
    /// </summary>
    public static readonly Clip Sweep = new("Sweep", length: 0.65f)
    {
        Coiled(0, 1.1f),
        Coiled(0.12f, 1.3f),
        Sweeping(0.3f, 0.05f, Ease.In),
        Sweeping(0.42f, -1, Ease.Out),
        Landed(0.65f, 0.75f, -1),
    };
    /// <summary>
    /// Begins with the side at -1, as Sweep left it. Leaping has no sideways turn, so the twist is
    /// gone by 0.26 s, at the top of the hop, and the wolf comes down straight.
    /// </summary>
    public static readonly Clip SweepReturn = new("SweepReturn", length: 0.7f) { Landed(0, 0.75f, -1), Leaping(0.26f, 0.35f, 0.12f, 6), Landed(0.45f, 0.05f, 0), Lurking(0.7f, 0, 0) };

    /// <summary>Up on its hind legs. What comes down from there nobody can dodge.</summary>
    public static readonly Clip SlamCharge = new("SlamCharge", length: 1) { Lurking(0, 0, 0), Crouched(0.28f, 0.7f, 0), Reared(0.62f, 0.8f, Ease.Out), Reared(0.85f, 0.86f), Reared(1, 0.88f) };
    /// <summary>
    /// It rears a little higher first, the hips going from about -49 to -59 degrees, then drops and
    /// is carried from 0.1 to 0.85 forward between 0.12 and 0.34 s. Force 1.15 at 0.4 s is the
    /// weight sinking in after the impact; it settles back to 1, where SlamReturn begins.
    /// </summary>
    public static readonly Clip Slam = new("Slam", length: 0.6f) { Reared(0, 0.88f), Reared(0.12f, 1.05f), Slammed(0.34f, 1, Ease.In), Slammed(0.4f, 1.15f, Ease.Out), Slammed(0.6f, 1) };
    /// <summary>
    /// Longer than the other two returns, 0.9 s against 0.7. It first gathers itself into Landed at
    /// 0.8, close to the 0.85 at which Slammed stands, so that the hop back starts from bent legs.
    /// </summary>
    public static readonly Clip SlamReturn = new("SlamReturn", length: 0.9f) { Slammed(0, 1), Landed(0.3f, 0.8f, 0), Leaping(0.5f, 0.3f, 0.12f, 6), Landed(0.66f, 0.04f, 0), Lurking(0.9f, 0, 0) };

    /// <summary>Thrown back from the shield, head over shoulder.</summary>
    public static readonly Clip Blocked = new("Blocked", length: 0.7f) { Leaping(0, 0.8f, 0, 20), Hurt(0.14f, 0.6f, 1, Ease.Out), Landed(0.4f, 0.05f, 0.4f), Lurking(0.7f, 0, 0) };

    /// <summary>
    /// Ends at firmness 1, the value at both ends of GuardLoop, so the loop can follow without a
    /// jump.
    /// </summary>
    public static readonly Clip GuardStart = new("GuardStart", length: 0.12f) { Lurking(0, 0, 0), Guarding(0.12f, 1, Ease.Out) };
    /// <summary>
    /// The firmness swells by 0.12 and falls back, a slow breath behind the shoulder. Equal first
    /// and last keys close the loop.
    /// </summary>
    public static readonly Clip GuardLoop = new("GuardLoop", length: 0.8f, loops: true) { Guarding(0, 1), Guarding(0.4f, 1.12f), Guarding(0.8f, 1) };
    /// <summary>
    /// Starts from firmness 1, so it joins GuardLoop exactly only where that loop begins or ends.
    /// Halfway through, the neck is some 5 degrees further down, 49.28 against 44.
    /// </summary>
    public static readonly Clip GuardEnd = new("GuardEnd", length: 0.25f) { Guarding(0, 1), Lurking(0.25f, 0, 0) };

    /// <summary>Its legs go their own ways and its head does not know where up is.</summary>
    public static readonly Clip Stunned = new("Stunned", length: 1.2f, loops: true) { Reeling(0, -1), Reeling(0.3f, 0.2f), Reeling(0.6f, 1), Reeling(0.9f, -0.2f), Reeling(1.2f, -1) };

    /// <summary>
    /// The head is flung past its mark and comes back a little: the neck turns to -37.4 degrees at
    /// 0.08 s and rests at -30.6. The clip ends there, still thrown aside, and leaves the recovery
    /// to HitLeftEnd. It begins in the slack middle pose of Reeling, not in the stance.
    /// </summary>
    public static readonly Clip HitLeft = new("HitLeft", length: 0.3f) { Reeling(0, 0), Hurt(0.08f, 0, -1.1f, Ease.Out), Hurt(0.3f, 0, -0.9f) };
    /// <summary>
    /// Takes over at the same -0.9 and brings the body back to the middle of Reeling, the pose
    /// HitLeft begins with, so another blow can follow on from it.
    /// </summary>
    public static readonly Clip HitLeftEnd = new("HitLeftEnd", length: 0.5f) { Hurt(0, 0, -0.9f), Reeling(0.5f, 0) };
    /// <summary>
    /// Made from HitLeft, so a change there reaches both sides. It must stay below HitLeft, which
    /// would still be null if this line ran first.
    /// </summary>
    public static readonly Clip HitRight = HitLeft.Mirrored("HitRight");
    /// <summary>
    /// Needs HitLeftEnd above it for the same reason, and joins HitRight because both are mirrored
    /// from a pair that joins.
    /// </summary>
    public static readonly Clip HitRightEnd = HitLeftEnd.Mirrored("HitRightEnd");

    /// <summary>
    /// It ducks before it throws the head up. The howl is then held from 0.4 to 0.85 s with a
    /// loudness that wavers around 1, so the jaw trembles between about 45 and 49 degrees instead
    /// of freezing open.
    /// </summary>
    public static readonly Clip Roar = new("Roar", length: 1.2f)
    {
        Lurking(0, 0, 0),
        Crouched(0.22f, 0.6f, 0, Ease.Out),
        Howling(0.4f, 1, Ease.Out), Howling(0.5f, 0.94f), Howling(0.6f, 1.03f), Howling(0.7f, 0.95f), Howling(0.85f, 1),
        Lurking(1.2f, 0, 0),
    };

    /// <summary>
    /// The blow throws it to one side, it staggers on that same side and falls there: the sideways
    /// shift stays positive throughout. The hips roll to about -76 degrees, bounce back to -69 and
    /// settle at -84. The last two keys are alike, so it lies still from 1.2 s on, and nothing
    /// leads back to the stance.
    /// </summary>
    public static readonly Clip Death = new("Death", length: 1.8f)
    {
        Hurt(0, 0, 0.6f),
        Hurt(0.15f, 0.1f, 1.2f, Ease.Out),
        Reeling(0.5f, 1),
        Dead(0.95f, 0.9f, Ease.In),
        Dead(1.06f, 0.82f, Ease.Out),
        Dead(1.2f, 1, Ease.In),
        Dead(1.8f, 1),
    };

    /// <summary>
    /// The resting pose that the other clips leave from and return to. Zero weights already give a
    /// lowered body with bent legs; deep adds a little to that and side sways it. As the neck sinks
    /// by 3 degrees the head lifts by 2, so the gaze hardly moves: 30 - 32 is -2 at depth 0, and 33
    /// - 34 is -1 at depth 1.
    /// </summary>
    static Key Lurking(float at, float deep, float side) => new(at)
    {
        Shift = new(0.02f * side, -0.08f - 0.02f * deep, 0), ["hips"] = new(-2, 2 * side, 0), ["spine"] = new(4, -2 * side, 0), ["chest"] = new(4, -2 * side, 0), ["neck"] = new(30 + 3 * deep, 3 * side, 0), ["head"] = new(-32 - 2 * deep, 0, 4 * side), ["jaw"] = new(6 + 5 * deep, 0, 0),
        ["legL"] = new(-14, 0, 0), ["shinL"] = new(22 + 3 * deep, 0, 0), ["footL"] = new(-8, 0, 0), ["legR"] = new(-4, 0, 0), ["shinR"] = new(18 + 3 * deep, 0, 0), ["footR"] = new(-12, 0, 0),
        ["armL"] = new(-38 - 3 * deep, 0, 0), ["foreL"] = new(50 + 5 * deep, 0, 0), ["handL"] = new(-12, 0, 0), ["armR"] = new(-20 - 3 * deep, 0, 0), ["foreR"] = new(36 + 5 * deep, 0, 0), ["handR"] = new(-16, 0, 0), ["tail"] = new(30, 8 * side, 0), ["tailTip"] = new(10, 10 * side, 0),
    };

    /// <summary>
    /// Nearly everything grows with far, which is meant to go past 1: at 1.3 the body is 0.442 back
    /// and the forelegs are folded by about 120 degrees. Hips, neck and head add up to only 2
    /// degrees for each unit of far (10 + 34 - 42), so the face stays on its target however low the
    /// wolf sinks. Far 0 is almost upright and is not the same pose as Lurking; side shifts the
    /// body but does not turn it.
    /// </summary>
    static Key Crouched(float at, float far, float side, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0.1f * side, -0.15f * far, -0.34f * far), ["hips"] = new(10 * far, 0, 0), ["spine"] = new(2, 0, 0), ["chest"] = new(6, 0, 0), ["neck"] = new(34 * far, 0, 0), ["head"] = new(-42 * far, 0, 0), ["jaw"] = new(12 * far, 0, 0),
        ["legL"] = new(-30 * far, 0, 0), ["shinL"] = new(38 * far, 0, 0), ["footL"] = new(-24 * far, 0, 0), ["legR"] = new(-30 * far, 0, 0), ["shinR"] = new(38 * far, 0, 0), ["footR"] = new(-24 * far, 0, 0),
        ["armL"] = new(-92 * far, 0, 0), ["foreL"] = new(96 * far, 0, 0), ["handL"] = new(-24, 0, 0), ["armR"] = new(-86 * far, 0, 0), ["foreR"] = new(92 * far, 0, 0), ["handR"] = new(-24, 0, 0), ["tail"] = new(40 * far, 0, 0), ["tailTip"] = new(14, 0, 0),
    };

    /// <summary>
    /// One fixed stretched pose; the caller only places it and opens the jaw, in degrees. The
    /// strikes and the hops back share it, so a change made for the bite also shows in the returns.
    /// A negative height is allowed: the bite shuts at -0.04.
    /// </summary>
    static Key Leaping(float at, float forward, float high, float jaw, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0, high, forward), ["hips"] = new(-8, 0, 0), ["spine"] = new(0, 0, 0), ["chest"] = new(0, 0, 0), ["neck"] = new(30, 0, 0), ["head"] = new(-28, 0, 10), ["jaw"] = new(jaw, 0, 0),
        ["legL"] = new(60, 0, 0), ["shinL"] = new(-4, 0, 0), ["footL"] = new(20, 0, 0), ["legR"] = new(50, 0, 0), ["shinR"] = new(4, 0, 0), ["footR"] = new(24, 0, 0),
        ["armL"] = new(-56, 0, -6), ["foreL"] = new(20, 0, 0), ["handL"] = new(24, 0, 0), ["armR"] = new(-66, 0, 6), ["foreR"] = new(28, 0, 0), ["handR"] = new(24, 0, 0), ["tail"] = new(56, 0, 0), ["tailTip"] = new(8, 0, 0),
    };

    // Down on the forelegs, which take the weight.
    static Key Landed(float at, float forward, float side, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0, -0.14f, forward), ["hips"] = new(10, 8 * side, 0), ["spine"] = new(6, 6 * side, 0), ["chest"] = new(2, 6 * side, 0), ["neck"] = new(20, 8 * side, 0), ["head"] = new(-26, 6 * side, 0), ["jaw"] = new(4, 0, 0),
        ["legL"] = new(-24, 0, 0), ["shinL"] = new(34, 0, 0), ["footL"] = new(-16, 0, 0), ["legR"] = new(-14, 0, 0), ["shinR"] = new(30, 0, 0), ["footR"] = new(-20, 0, 0),
        ["armL"] = new(-66, 0, 0), ["foreL"] = new(66, 0, 0), ["handL"] = new(-14, 0, 0), ["armR"] = new(-56, 0, 0), ["foreR"] = new(60, 0, 0), ["handR"] = new(-18, 0, 0), ["tail"] = new(36, -14 * side, 0),
    };

    // The right paw is held far out, where it is seen.
    static Key Coiled(float at, float far, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0.1f * far, -0.1f * far, -0.2f * far), ["hips"] = new(-20 * far, 0, 0), ["spine"] = new(-6 * far, -4 * far, 4 * far), ["chest"] = new(-6 * far, -8 * far, 8 * far), ["neck"] = new(40, -14 * far, 0), ["head"] = new(-6, 10 * far, -10 * far), ["jaw"] = new(26 * far, 0, 0),
        ["legL"] = new(-6, 0, 0), ["shinL"] = new(30 * far, 0, 0), ["footL"] = new(-14 * far, 0, 0), ["legR"] = new(-18 * far, 0, 0), ["shinR"] = new(36 * far, 0, 0), ["footR"] = new(-10, 0, 0),
        ["armL"] = new(-26 * far, 0, 0), ["foreL"] = new(54 * far, 0, 0), ["handL"] = new(-8, 0, 0), ["armR"] = new(-22 * far, 0, 74 * far), ["foreR"] = new(0, 0, 14 * far), ["handR"] = new(-20 * far, 0, 0), ["tail"] = new(36 * far, -24 * far, 0), ["tailTip"] = new(8, -16 * far, 0),
    };

    /// <summary>
    /// The stroke comes from the whole body. Hips, spine and chest turn by 14, 12 and 16 degrees
    /// for each unit of side, and the right foreleg adds 46, which makes 88 at the end of the
    /// swing. Neck and head turn 22 back against it, so the wolf keeps looking roughly ahead. The
    /// forward shift is fixed at 1.12, further than the bite reaches.
    /// </summary>
    static Key Sweeping(float at, float side, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0.06f * side, -0.06f, 1.12f), ["hips"] = new(-14, 14 * side, 0), ["spine"] = new(-6, 12 * side, 0), ["chest"] = new(-4, 16 * side, 10 * side), ["neck"] = new(30, -8 * side, 0), ["head"] = new(0, -14 * side, 0), ["jaw"] = new(34, 0, 0),
        ["legL"] = new(40, 0, 0), ["shinL"] = new(0, 0, 0), ["footL"] = new(10, 0, 0), ["legR"] = new(26, 0, 0), ["shinR"] = new(14, 0, 0), ["footR"] = new(10, 0, 0),
        ["armL"] = new(-30, 0, -10), ["foreL"] = new(60, 0, 0), ["handL"] = new(20, 0, 0), ["armR"] = new(-72, 46 * side, 16), ["foreR"] = new(-4, 0, 0), ["handR"] = new(-20, 0, 0), ["tail"] = new(50, 30 * side, 0),
    };

    /// <summary>
    /// The hips tip the body up and the hind legs turn the other way, so that they stay under it:
    /// at 0.88 the hips are at about -49 degrees and the legs at 32 and 40. The head bends down
    /// here, at +24, where most poses lift it; with the neck's 34 this cancels the tilt of the body
    /// and keeps the face level.
    /// </summary>
    static Key Reared(float at, float high, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0, -0.05f, 0.1f), ["hips"] = new(-56 * high, 0, 0), ["spine"] = new(-6, 0, 0), ["chest"] = new(-2, 0, 0), ["neck"] = new(34, 0, 0), ["head"] = new(24, 0, 0), ["jaw"] = new(36 * high, 0, 0),
        ["legL"] = new(36 * high, 0, -6), ["shinL"] = new(34, 0, 0), ["footL"] = new(-14, 0, 0), ["legR"] = new(46 * high, 0, 6), ["shinR"] = new(24, 0, 0), ["footR"] = new(-14, 0, 0),
        ["armL"] = new(-70 * high, 0, -16), ["foreL"] = new(50, 0, 0), ["handL"] = new(50, 0, 0), ["armR"] = new(-84 * high, 0, 16), ["foreR"] = new(40, 0, 0), ["handR"] = new(50, 0, 0), ["tail"] = new(70 * high, 0, 0), ["tailTip"] = new(20, 0, 0),
    };

    /// <summary>
    /// Force moves the height, the hips and the tail and nothing else. The forelegs keep their
    /// angles, so at force 1.15 the body presses down on planted paws, from -0.14 to -0.161.
    /// </summary>
    static Key Slammed(float at, float force, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0, -0.14f * force, 0.85f), ["hips"] = new(16 * force, 0, 0), ["spine"] = new(10, 0, 0), ["chest"] = new(6, 0, 0), ["neck"] = new(14, 0, 0), ["head"] = new(-24, 0, 0), ["jaw"] = new(16, 0, 0),
        ["legL"] = new(-4, 0, -4), ["shinL"] = new(14, 0, 0), ["footL"] = new(-6, 0, 0), ["legR"] = new(6, 0, 4), ["shinR"] = new(8, 0, 0), ["footR"] = new(-6, 0, 0),
        ["armL"] = new(-84, 0, -8), ["foreL"] = new(56, 0, 0), ["handL"] = new(-2, 0, 0), ["armR"] = new(-84, 0, 8), ["foreR"] = new(56, 0, 0), ["handR"] = new(-2, 0, 0), ["tail"] = new(60 * force, 0, 0),
    };

    // Side on, head low behind a raised shoulder.
    static Key Guarding(float at, float firm, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0, -0.16f * firm, -0.16f), ["hips"] = new(0, -24 * firm, 0), ["spine"] = new(6, -12 * firm, 0), ["chest"] = new(8, -10 * firm, 0), ["neck"] = new(44 * firm, 24 * firm, 0), ["head"] = new(-36, 30 * firm, 0), ["jaw"] = new(20, 0, 0),
        ["legL"] = new(-24, 12, 0), ["shinL"] = new(40, 0, 0), ["footL"] = new(-20, 0, 0), ["legR"] = new(-16, 12, 0), ["shinR"] = new(36, 0, 0), ["footR"] = new(-22, 0, 0),
        ["armL"] = new(-62, 0, 0), ["foreL"] = new(74, 0, 0), ["handL"] = new(-16, 0, 0), ["armR"] = new(-50, 0, 0), ["foreR"] = new(66, 0, 0), ["handR"] = new(-18, 0, 0), ["tail"] = new(20, -20, 0),
    };

    /// <summary>
    /// Hips roll one way, spine and chest almost undo it, and the head lolls 22 degrees on top. The
    /// legs are splayed by 10 degrees to either side and lean together: at side 1 they stand at -16
    /// and 4, at side -1 at -4 and 16, so the stance stays equally wide. Side 0 is still a slack
    /// pose with an open jaw, which is why the hits can begin and end in it.
    /// </summary>
    static Key Reeling(float at, float side) => new(at)
    {
        Shift = new(0.07f * side, -0.12f, 0.02f * side), ["hips"] = new(4, 5 * side, 7 * side), ["spine"] = new(2, -4 * side, -3 * side), ["chest"] = new(6, -6 * side, -5 * side), ["neck"] = new(36, 16 * side, 0), ["head"] = new(6, 10 * side, 22 * side), ["jaw"] = new(22, 0, 0),
        ["legL"] = new(-12, 0, -10 - 6 * side), ["shinL"] = new(26, 0, 0), ["footL"] = new(-12, 0, 0), ["legR"] = new(-12, 0, 10 - 6 * side), ["shinR"] = new(26, 0, 0), ["footR"] = new(-12, 0, 0),
        ["armL"] = new(-40, 0, -16 - 6 * side), ["foreL"] = new(48, 0, 0), ["handL"] = new(-6, 0, 0), ["armR"] = new(-40, 0, 16 - 6 * side), ["foreR"] = new(48, 0, 0), ["handR"] = new(-6, 0, 0), ["tail"] = new(0, 20 * side, 0), ["tailTip"] = new(-20, 10 * side, 0),
    };

    // A blow from one side throws the head and the forehand to the other.
    static Key Hurt(float at, float forward, float side, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0.22f * side, -0.02f, forward - 0.24f), ["hips"] = new(-8, 14 * side, 4 * side), ["spine"] = new(-6, 12 * side, 0), ["chest"] = new(-8, 18 * side, 10 * side), ["neck"] = new(-6, 34 * side, 0), ["head"] = new(-16, 34 * side, 26 * side), ["jaw"] = new(38, 0, 0),
        ["legL"] = new(-20, 0, -8), ["shinL"] = new(44, 0, 0), ["footL"] = new(-14, 0, 0), ["legR"] = new(-20, 0, 8), ["shinR"] = new(44, 0, 0), ["footR"] = new(-14, 0, 0),
        ["armL"] = new(-58, 0, -18), ["foreL"] = new(50, 0, 0), ["handL"] = new(20, 0, 0), ["armR"] = new(-40, 0, 20), ["foreR"] = new(62, 0, 0), ["handR"] = new(20, 0, 0), ["tail"] = new(10, -30 * side, 0), ["tailTip"] = new(0, -20 * side, 0),
    };

    /// <summary>
    /// Meant for a loudness near 1, where spine, chest, neck and head add up to about 34 degrees
    /// upwards. The head's roll is zero at exactly 1, so the small wavering in Roar also shakes the
    /// head: 0.94 gives -0.48 degrees and 1.03 gives 0.24.
    /// </summary>
    static Key Howling(float at, float loud, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0, -0.06f, 0.12f * loud), ["hips"] = new(-4, 0, 0), ["spine"] = new(-4, 0, 0), ["chest"] = new(-8 * loud, 0, 0), ["neck"] = new(-6 * loud, 0, 0), ["head"] = new(-12 * loud, 0, 8 * loud - 8), ["jaw"] = new(48 * loud, 0, 0),
        ["legL"] = new(8, 0, -4), ["shinL"] = new(10, 0, 0), ["footL"] = new(-4, 0, 0), ["legR"] = new(2, 0, 4), ["shinR"] = new(12, 0, 0), ["footR"] = new(-4, 0, 0),
        ["armL"] = new(-30, 0, -12), ["foreL"] = new(34, 0, 0), ["handL"] = new(8, 0, 0), ["armR"] = new(-18, 0, 12), ["foreR"] = new(24, 0, 0), ["handR"] = new(8, 0, 0), ["tail"] = new(70 * loud, 0, 0), ["tailTip"] = new(20, 0, 0),
    };

    // On its side, legs out.
    static Key Dead(float at, float down, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0.3f * down, -0.66f * down, 0), ["hips"] = new(0, 6, -84 * down), ["spine"] = new(4, 0, 0), ["chest"] = new(6, 0, -4), ["neck"] = new(10, 0, 0), ["head"] = new(6, 6, -4), ["jaw"] = new(18, 0, 0),
        ["legL"] = new(-20, 0, -6), ["shinL"] = new(24, 0, 0), ["footL"] = new(0, 0, 0), ["legR"] = new(-34, 0, 12), ["shinR"] = new(30, 0, 0), ["footR"] = new(0, 0, 0),
        ["armL"] = new(-30, 0, -6), ["foreL"] = new(30, 0, 0), ["handL"] = new(20, 0, 0), ["armR"] = new(-50, 0, 10), ["foreR"] = new(34, 0, 0), ["handR"] = new(20, 0, 0), ["tail"] = new(-20, 0, 0), ["tailTip"] = new(-10, 0, 0),
    };
}
