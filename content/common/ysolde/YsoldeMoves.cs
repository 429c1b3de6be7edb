/*
 * Holds the companion's poses, the clips made of them and the graph of states that an Animator
 * plays. Small methods turn one or two numbers, such as how far the string is drawn, into a whole
 * pose, and the clips place those poses in time. All then ties clips to state names: On answers a
 * trigger, Then follows when a clip is over, and After puts a clip in between when the change
 * comes from a certain state. Running to Idle thus passes through Settle, and running to a turn
 * passes through a pivot.
 */
using Engine;

namespace Content;

/// <summary>How Ysolde moves: beside Jory, in talk, and with the bow that she borrows in the fire world.</summary>
public static class YsoldeMoves
{
    /// <summary>
    /// These names are both keys in All and targets of its changes, so they are constants to keep
    /// the two alike. States that are not a target here are written out in place.
    /// </summary>
    const string Idle = "Ysolde_Idle", BowIdle = "Ysolde_BowIdle", Run = "Ysolde_Run", Settle = "Ysolde_Settle",
        TurnLeft = "Ysolde_RotateLeft", TurnRight = "Ysolde_RotateRight", PivotLeft = "Ysolde_PivotLeft", PivotRight = "Ysolde_PivotRight";

    // A fist on her hip, and now and then a look whether the braid is still there.
    static readonly Clip stands = Motion.Loop(
        [(0, AtEase(0)), (1.8f, AtEase(14)), (3, AtEase(16)), (3.9f, HoldingHerBraid(0)), (4.5f, HoldingHerBraid(1)), (5.3f, HoldingHerBraid(0)), (6.2f, AtEase(-12)), (7.6f, AtEase(0))]);

    /// <summary>
    /// The left foot lifts at 0.17 and the right at 0.52, with both down in between. First and last
    /// key are the same pose, so the loop closes without a jerk. The right turn is this clip
    /// mirrored, and a change here changes both.
    /// </summary>
    static readonly Clip turnLeft = new("YsoldeTurnLeft", length: 0.7f, loops: true)
    {
        Stepping(0, left: 0, right: 0),
        Stepping(0.17f, left: 1, right: 0),
        Stepping(0.35f, left: 0, right: 0),
        Stepping(0.52f, left: 0, right: 1),
        Stepping(0.7f, left: 0, right: 0),
    };

    // Out of a run she turns on her left foot. Her eyes are there first, then her hips, then her shoulders, and the cloak wants to go on.
    static readonly Motion pivotLeft = [(0, Pivoting(1)), (0.2f, Pivoting(0.9f)), (0.42f, Pivoting(-0.15f)), (0.6f, Pivoting(0))];

    /// <summary>Astride of something round that swims. One hand is for its spine, the other for her letter.</summary>
    public static readonly Act Rides = new([(0, Riding(0)), (0.5f, Riding(1)), (1, Riding(0)), (1.5f, Riding(-1)), (2, Riding(0))]) { Loops = true, IsAbrupt = true };

    /// <summary>
    /// Starts from a key with no turns and ends fully drawn. The aim, shot, hit and miss clips
    /// begin and end at drawn 1, and lowering begins there, so they can follow one another without
    /// a jump.
    /// </summary>
    static readonly Clip raiseBow = new("YsoldeRaiseBow", length: 0.6f) { new Key(0), Aiming(0.3f, drawn: 0), Aiming(0.6f, drawn: 1, Ease.InOut) };
    /// <summary>
    /// Only the upper arm breathes, by 84 * 0.04, about 3.4 degrees. The elbow stops bending at
    /// drawn 1.
    /// </summary>
    static readonly Clip aim = new("YsoldeAim", length: 2.4f, loops: true) { Aiming(0, drawn: 1), Aiming(1.2f, drawn: 1.04f), Aiming(2.4f, drawn: 1) };
    static readonly Clip lowerBow = new("YsoldeLowerBow", length: 0.45f) { Aiming(0, drawn: 1), new Key(0.45f) };

    /// <summary>
    /// At drawn 1 the right arm is turned to 22 and the elbow to -138. The release at 1.3 throws
    /// the arm back to 47.2 while the elbow stays, since Aiming caps it. At 0.1 the arm has come
    /// forward to -53.6 and the elbow has opened to -31.8, from where she draws anew.
    /// </summary>
    static readonly Clip shoot = new("YsoldeShoot", length: 0.55f)
    {
        Aiming(0, drawn: 1),
        Aiming(0.06f, drawn: 1.3f, Ease.Out),
        Aiming(0.3f, drawn: 0.1f),
        Aiming(0.55f, drawn: 1),
    };

    /// <summary>
    /// She dips, leaps, lands with a slight bend and stands, before she aims again.
    /// </summary>
    static readonly Clip hit = new("YsoldeHit", length: 1.5f)
    {
        Aiming(0, drawn: 1), BowAloft(0.3f, hop: -0.06f), BowAloft(0.55f, hop: 0.2f), BowAloft(0.8f, hop: -0.03f), BowAloft(1.1f, hop: 0), Aiming(1.5f, drawn: 1),
    };

    static readonly Clip miss = new("YsoldeMiss", length: 1.7f)
    {
        Aiming(0, drawn: 1), Vexed(0.4f, shake: -1), Vexed(0.7f, shake: 1), Vexed(1, shake: -1), Vexed(1.25f, shake: 0), Aiming(1.7f, drawn: 1),
    };

    /// <summary>
    /// Must stay below the clips, because static fields are set in order and a clip further down
    /// would still be null here. The bow states have no triggers: they are asked for by name, and
    /// shot, hit and miss return to BowIdle, which loops until another state is asked for.
    /// </summary>
    public static readonly AnimatorStates All = new AnimatorStates
    {
        [Idle] = new(stands) { On = { ["Running"] = Run }, After = { [Run] = Settle } },
        [Settle] = new(Motion.Once(Running.Settles, Settle)) { Then = Idle, On = { ["Running"] = Run } },
        [Run] = new(Human.Run) { Speed = 1.35f, FadeIn = 0.1f, On = { ["CanStop"] = Idle } },
        ["Ysolde_Walk"] = Human.Walk,
        [Gestures.Trudge.Name] = Gestures.Trudge,
        [Gestures.Grieve.Name] = Gestures.Grieve,
        [TurnLeft] = new(turnLeft) { On = { ["CanStop"] = Idle, ["Running"] = Run }, After = { [Run] = PivotLeft } },
        [TurnRight] = new(turnLeft.Mirrored("YsoldeTurnRight")) { On = { ["CanStop"] = Idle, ["Running"] = Run }, After = { [Run] = PivotRight } },
        [PivotLeft] = new(Motion.Once(pivotLeft, PivotLeft)) { Then = TurnLeft, On = { ["Running"] = Run } },
        [PivotRight] = new(Motion.Once(pivotLeft.Mirrored, PivotRight)) { Then = TurnRight, On = { ["Running"] = Run } },
        ["Ysolde_Wave"] = new(Gestures.Wave) { Then = Idle },
        ["Ysolde_Point"] = new(Gestures.Point) { Then = Idle },
        ["Ysolde_Talk"] = new(Gestures.Explain) { Then = Idle },

        ["Ysolde_IdleToBow"] = new(raiseBow) { Then = BowIdle },
        [BowIdle] = aim,
        ["Ysolde_BowShoot"] = new(shoot) { Then = BowIdle },
        ["Ysolde_BowHappy"] = new(hit) { Then = BowIdle },
        ["Ysolde_BowFail"] = new(miss) { Then = BowIdle },
        ["Ysolde_BowToIdle"] = new(lowerBow) { Then = Idle },
    }.With([Rides]).WithTalk(hasMien: true).WithCrafts();

    /// <summary>
    /// A copy of the mirrored resting pose with only the head and left arm replaced. The look is
    /// shared out: for 16 the neck turns 6.4 and the head 16.
    /// </summary>
    static Posture AtEase(float look) => Human.Resting.Mirrored with
    {
        Head = [(0, look * 0.4f, 0), (-2, look, -4)],
        ArmL = [(18, 0, -44), (-24, 0, 84), 0],
    };

    /// <summary>
    /// Keeps the fist on the hip from AtEase. From 0 to 1 the right elbow opens from -112 to -90,
    /// which makes the stroke.
    /// </summary>
    static Posture HoldingHerBraid(float strokes) => AtEase(0) with
    {
        Head = [(4, 8, 0), (6, 12, 6)],
        ArmR = [(-26 + 8 * strokes, -20, 6), -112 + 22 * strokes],
    };

    /// <summary>
    /// The value goes from -1 to 1. The lowest part of the trunk leans with the roll and the two
    /// above lean against it, so she keeps her balance; the legs do not move.
    /// </summary>
    static Posture Riding(float rolls) => new()
    {
        Shift = new(0, -0.3f, 0),
        Trunk = [(6, 0, 3 * rolls), (6, 0, -4 * rolls), (6, 0, -5 * rolls)],
        Head = [(-6, 0, -3 * rolls), (-4, 8 * rolls, -4 * rolls)],
        ArmL = [(-66, 4, 2), -20],
        ArmR = [(-8, -10, 14), -66],
        LegL = [(-50, 0, -58), 66, 10],
        LegR = [(-50, 0, 58), 66, 10],
        Cloth = (34, 0, -6 * rolls),
        Face = Mien.Worried,
    };

    /// <summary>
    /// 1 is the full swing and 0 almost upright. Below 0 the turns change sign for the overshoot,
    /// but the dip uses the absolute value, so she sinks and does not rise.
    /// </summary>
    static Posture Pivoting(float swung) => new()
    {
        Shift = new(-0.05f * swung, -0.1f * MathF.Abs(swung), 0),
        Trunk = [(-5 * swung, -12 * swung, 4 * swung), (2, 12 * swung, 0), (3, 16 * swung, -4 * swung)],
        Head = [(0, -22 * swung, 0), (-2, -20 * swung, -4 * swung)],
        ArmL = [(-6, 0, -36 * swung - 4), -40 * swung - 12],
        ArmR = [(-8, 0, 40 * swung + 4), -36 * swung - 12],
        LegL = [(-18 * swung, -22 * swung, -8 * swung), 40 * swung, -22 * swung],
        LegR = [(-40 * swung, 14 * swung, 12 * swung), 44 * swung, 4 * swung],
        Cloth = (16 * swung + 5, 0, -34 * swung),
    };

    /// <summary>
    /// For each foot 0 is on the ground and 1 is lifted. Chest and head keep a constant turn, so
    /// they lead the feet.
    /// </summary>
    static Key Stepping(float at, float left, float right) => new(at)
    {
        Shift = new(0.02f * (left - right), -0.01f, 0), ["chest"] = new(0, -8, 0), ["head"] = new(0, -16, 0), ["cloth"] = new(6, 0, 4),
        ["legL"] = new(-22 * left, -16 * left, 0), ["shinL"] = new(42 * left, 0, 0),
        ["legR"] = new(-22 * right, 12 * right, 0), ["shinR"] = new(42 * right, 0, 0),
    };

    // Sideways to the mark, the left arm towards it; the right hand has drawn the string this far.
    static Key Aiming(float at, float drawn, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0, -0.02f, 0), ["hips"] = new(0, 50, 0), ["spine"] = new(0, 14, 0), ["chest"] = new(-2, 12, 0),
        ["neck"] = new(0, -30, 0), ["head"] = new(0, -42, 4), ["cloth"] = new(4, 0, 0),
        ["armL"] = new(0, -4, -74), ["foreL"] = new(0, 4, -2), ["handL"] = new(0, 90, 0),
        ["armR"] = new(0, -62 + 84 * drawn, 78), ["foreR"] = new(-20 - 118 * MathF.Min(drawn, 1), 0, 0),
        ["legL"] = new(0, -20, -9), ["legR"] = new(0, 20, 9),
    };

    /// <summary>
    /// The cloak follows the hop: at 0.2 it flies out to 26, and at -0.06 it drops to 2.6.
    /// </summary>
    static Key BowAloft(float at, float hop) => new(at)
    {
        Shift = new(0, hop, 0), ["hips"] = new(0, 20, 0), ["spine"] = new(-4, 0, 0), ["chest"] = new(-6, 0, 0),
        ["neck"] = new(0, -8, 0), ["head"] = new(-14, -8, 0), ["cloth"] = new(8 + 90 * hop, 0, 0),
        ["armL"] = new(0, 0, -135), ["foreL"] = new(0, 0, -14),
        ["armR"] = new(-24, 0, 14), ["foreR"] = new(-115, 0, 0),
    };

    /// <summary>
    /// Only the head moves with the shake, 18 to either side; the slump stays the same.
    /// </summary>
    static Key Vexed(float at, float shake) => new(at)
    {
        Shift = new(0, -0.02f, 0), ["hips"] = new(0, 25, 0), ["spine"] = new(6, 0, 0), ["chest"] = new(8, 0, 0),
        ["neck"] = new(6, 0, 0), ["head"] = new(12, 18 * shake, 0),
        ["armL"] = new(-8, 0, -8), ["foreL"] = new(-12, 0, 0),
        ["armR"] = new(-72, -26, 0), ["foreR"] = new(-108, 0, 0),
    };
}
