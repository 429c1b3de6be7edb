/*
 * Turns a few numbers into the whole-body postures that Crafts sets at given seconds of its
 * motions. Each method works out its bends from its arguments by straight-line formulas and
 * returns a new Posture, so calls share no state and one can be built on another, as Forging is on
 * Hammering. Nothing clamps the arguments: Crafts goes past 1 for an overshoot, as in
 * Heaving(1.14f), and Tying takes -1 to 1 for its hands. An argument of 0 is the start of the work
 * and not AtRest, because the unscaled numbers remain: Stooping(0) still has the left forearm at
 * -52.
 */
namespace Content;

/// <summary>The postures of somebody at work. A number says how far he has got with it, from 0 to 1.</summary>
static class CraftPoses
{
    /// <summary>
    /// Nearly every craft begins and ends here, so that one can follow another without a jump; only
    /// Pours begins and ends in Pouring(0) instead. A change here therefore moves the first and
    /// last key of all the others.
    /// </summary>
    public static Posture AtRest => new()
    {
        Shift = new(0, -0.01f, 0),
        Trunk = [2, 3, 3],
        Head = [2, 4],
        ArmL = [(-10, 0, -4), -26],
        ArmR = [(-10, 0, 4), -26, 0],
        LegL = [(-8, -8, -4), 12, -4],
        LegR = [(4, 8, 4), 6, -8],
        Cloth = 4,
    };

    /// <summary>The right hand on the ground before him.</summary>
    public static Posture Stooping(float deep) => new()
    {
        Shift = new(0, -0.34f * deep, -0.08f * deep),
        Trunk = [32 * deep, 22 * deep, (18 * deep, -14 * deep, 0)],
        Head = [-8 * deep, -14 * deep],
        ArmL = [(14 * deep, 0, -18), -52],
        ArmR = [(-76 * deep, -4, 4), -4, 0],
        LegL = [(-102 * deep, -8, -4), 98 * deep, -26 * deep],
        LegR = [(-62 * deep, 8, 4), 104 * deep, -14 * deep],
        Cloth = 30 * deep,
    };

    /// <summary>
    /// The hands work against each other: from 0 to 1 the left forearm opens from -38 to -24 while
    /// the right one closes from -24 to -38. The chest turns with them from 10 to -10 and is square
    /// at 0.5, which is about where Handles lets go again.
    /// </summary>
    public static Posture Handling(float far) => new()
    {
        Shift = new(0, -0.08f, 0.06f * far),
        Trunk = [8 + 4 * far, 8, (8, 10 - 20 * far, 0)],
        Head = [2, (8, 8 * far, 0)],
        ArmL = [(-58 - 8 * far, 12, -6), -38 + 14 * far],
        ArmR = [(-58 - 8 * far, -12, 6), -24 - 14 * far, 0],
        LegL = [(-30, -8, -6), 32, -8],
        LegR = [(6, 8, 6), 20, -20],
        Cloth = 12,
    };

    /// <summary>
    /// At 0 the fist is drawn back, at 1 it is on the wood: the right forearm opens from -74 to -38
    /// and the upper arm rises from -78 to -88. The head turns 14 against the chest's -14, so he
    /// keeps looking ahead. Knocks strikes twice, and its Lands of 0.5 is the second blow.
    /// </summary>
    public static Posture Knocking(float hit) => new()
    {
        Shift = new(0, -0.03f, 0.05f),
        Trunk = [4, 4, (4, -14 * hit, 0)],
        Head = [-2, (-4, 14 * hit, 10 * hit)],
        ArmL = [(-12, 0, -8), -40],
        ArmR = [(-78 - 10 * hit, -6, 8), -74 + 36 * hit, 0],
        LegL = [(-16, -8, -4), 18, -4],
        LegR = [(4, 8, 5), 8, -10],
        Cloth = 6,
    };

    /// <summary>Shoulders low, the back foot dug in.</summary>
    public static Posture Heaving(float far) => new()
    {
        Shift = new(0, -0.16f - 0.04f * far, 0.02f + 0.16f * far),
        Trunk = [16 + 16 * far, 10 + 4 * far, 8],
        Head = [-8, -14 * far],
        Arms = [(-104 - 8 * far, -4, 6), -64 + 46 * far, -26],
        LegL = [(-62 - 10 * far, -8, -6), 62 - 4 * far, -12],
        LegR = [(8 - 2 * far, 10, 8), 34 - 22 * far, -30 - 8 * far],
        Cloth = 20 + 10 * far,
    };

    /// <summary>Both hands under it.</summary>
    public static Posture Grasping => new()
    {
        Shift = new(0, -0.34f, -0.1f),
        Trunk = [24, 16, 12],
        Head = [-8, -14],
        Arms = [(-70, -6, 4), -14, 0],
        Legs = [(-98, 12, 6), 108, -34],
        Cloth = 26,
    };

    /// <summary>
    /// Only the trunk and the upper arms depend on the height, so the legs stand still while the
    /// load sinks. From 1 to 0.9, as in Lifts, the upper arms go from -64 to -62.2 and the lower
    /// trunk from -6 to -5.4.
    /// </summary>
    public static Posture Bearing(float high) => new()
    {
        Shift = new(0, -0.05f, -0.05f),
        Trunk = [-6 * high, -6 * high, -4],
        Head = [4, 2],
        Arms = [(-46 - 18 * high, -4, 6), -62, 0],
        LegL = [(-22, -8, -6), 24, -6],
        LegR = [(2, 8, 6), 16, -16],
        Cloth = -4,
    };

    /// <summary>On one knee; the left hand holds the nail.</summary>
    public static Posture Hammering(float up) => new()
    {
        Shift = new(0, -0.3f, 0),
        Trunk = [14 - 2 * up, (12 - 8 * up, 8 * up, 0), (12 - 10 * up, 12 * up, 0)],
        Head = [4, (6 + 10 * up, -12 * up, 0)],
        ArmL = [(-62, 26, -4), -30],
        ArmR = [(-54 - 56 * up, -8 + 10 * up, 6 + 10 * up), -22 - 66 * up, 26 - 14 * up],
        LegL = [(-92, -8, -5), 98, -14],
        LegR = [(-8, 8, 6), 84, -30],
        Cloth = 16,
    };

    /// <summary>The same upright, for what lies as high as an anvil.</summary>
    public static Posture Forging(float up) => Hammering(up) with { Shift = new(0, -0.04f, 0), LegL = [(-22, -8, -6), 26, -8], LegR = [(6, 8, 6), 14, -14], Cloth = 8 };

    /// <param name="tight">How far the ends are drawn apart.</param>
    /// <param name="round">Which hand is above: 1 is the right one.</param>
    public static Posture Tying(float tight, float round) => new()
    {
        Shift = new(0, -0.1f, -0.08f * tight),
        Trunk = [14 - 18 * tight, 10 - 10 * tight, 8],
        Head = [6, 12 - 8 * tight],
        ArmL = [(-50 + 4 * round + 18 * tight, 26 - 30 * tight, -4 - 22 * tight), -58 - 6 * round - 34 * tight],
        ArmR = [(-50 - 4 * round + 18 * tight, -26 + 30 * tight, 4 + 22 * tight), -58 + 6 * round - 34 * tight, 0],
        LegL = [(-34, -8, -6), 36, -8],
        LegR = [(2, 8, 6), 22, -20],
        Cloth = 12 - 10 * tight,
    };

    /// <summary>The right hand has the rope, and has drawn it this far down.</summary>
    public static Posture Hauling(float down) => new()
    {
        Shift = new(0, -0.02f - 0.16f * down, 0),
        Trunk = [2 + 8 * down, 8 * down, (-6 + 16 * down, -10 + 16 * down, 0)],
        Head = [-8, -22 + 18 * down],
        ArmL = [(-128 - 30 * down, -6, 4), -34 + 16 * down],
        ArmR = [(-162 + 104 * down, -6, 8), -14 - 54 * down, 0],
        LegL = [(-14 - 24 * down, -8, -6), 16 + 34 * down, -4 - 8 * down],
        LegR = [(0, 8, 6), 8 + 30 * down, -8 - 20 * down],
        Cloth = 4,
    };

    /// <param name="deep">Of the blade in the ground.</param>
    /// <param name="thrown">How far he has turned to throw it over his shoulder.</param>
    public static Posture Digging(float deep, float thrown) => new()
    {
        Shift = new(0, -0.1f - 0.12f * deep, 0.04f),
        Trunk = [10 + 12 * deep, (10 + 8 * deep - 8 * thrown, -24 * thrown, 0), (8 - 10 * thrown, -34 * thrown, 0)],
        Head = [4, (4 + 8 * deep, 20 * thrown, 0)],
        ArmL = [(-56 - 10 * deep - 30 * thrown, 20, -4), -20 - 30 * thrown],
        ArmR = [(-22 - 34 * deep - 16 * thrown, -12 - 20 * thrown, 10), -52 + 40 * deep - 12 * thrown, 70],
        LegL = [(-50 - 12 * deep, -8, -6), 54 + 12 * deep, -8],
        LegR = [(4, 10, 7), 36, -30],
        Cloth = 16,
    };

    /// <summary>
    /// The hand does the tipping. Upper arm and forearm add up to -106 at every tilt (-50 and -56
    /// at 0, -70 and -36 at 1), so the forearm only moves forward while the hand turns by 106.
    /// Change one of the two slopes of 20 without the other and the bucket tips by a different
    /// amount.
    /// </summary>
    public static Posture Pouring(float tilted) => new()
    {
        Shift = new(0, -0.06f, 0.03f),
        Trunk = [4 + 6 * tilted, 6, (6, 8, 0)],
        Head = [2, 12 * tilted],
        ArmL = [(-54 - 16 * tilted, 34, -4), -46],
        ArmR = [(-50 - 20 * tilted, -10, 6), -56 + 20 * tilted, 106 * tilted],
        LegL = [(-24, -8, -6), 26, -6],
        LegR = [(4, 8, 6), 14, -16],
        Cloth = 8,
    };

    /// <summary>
    /// He pushes by straightening the right arm, from -62 at the elbow to -14, and by moving 0.08
    /// forward. Fits goes on to 1.06, which leaves about -11. Beyond roughly 1.29 (62 / 48) the
    /// elbow would bend the wrong way.
    /// </summary>
    public static Posture Fitting(float pressed) => new()
    {
        Shift = new(0, -0.04f, 0.08f * pressed),
        Trunk = [4 + 5 * pressed, 4, (4, -10 - 14 * pressed, 0)],
        Head = [0, (-4, 12 + 8 * pressed, 0)],
        ArmL = [(-40, 14, -8), -60],
        ArmR = [(-84 - 10 * pressed, -12, 6), -62 + 48 * pressed, -20],
        LegL = [(-26 - 6 * pressed, -8, -5), 26, -4],
        LegR = [(4 + 10 * pressed, 8, 5), 10, -18],
        Cloth = 8,
    };
}
