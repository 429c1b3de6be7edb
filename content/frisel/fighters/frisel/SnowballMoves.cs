/*
 * Describes Frisel's throwing as timed acts, each a list of keys with a second, a posture and
 * sometimes an easing. The postures come from small functions whose numbers say how deep, how high
 * or how far through a movement he is. Gathers leads into Volley or Heave, and Recovers follows a
 * throw; Snowballs hands these four to the throw logic and plays Bounds in its own cutscenes.
 */
using static Content.GiantPoses;
using static Engine.Ease;

namespace Content.Frisel;

/// <summary>How Frisel throws. The rules let go of the balls after 1.45, 1.75 and 2.05 seconds, whatever his arms do.</summary>
public static class SnowballMoves
{
    /// <summary>When a bound leaves the ground, and when it ends.</summary>
    public const float TakesOff = 0.35f, Lands = 1.05f;

    /// <summary>
    /// Only the body's height changes here; the way over the ground is a separate glide in
    /// Snowballs.Bound, timed by the same TakesOff and Lands. He is highest, 1.5 up, at 0.72, about
    /// the middle of the 0.7 seconds between them.
    /// </summary>
    public static readonly Act Bounds = new(
    [
        (0, Hulking()), (0.28f, Digging(0.8f, 0), Out), (TakesOff + 0.1f, Airborne(0.7f), In), (0.72f, Airborne(1.5f), Out),
        (Lands, Digging(0.9f, 0), In), (Lands + 0.15f, Digging(1.1f, 0), Out), (1.8f, Hulking()),
    ]);

    /// <summary>Both fists deep in the snow.</summary>
    public static readonly Act Gathers = new([(0, Hulking()), (0.35f, Digging(1.2f, 1), Out), (0.6f, Digging(1.25f, -1)), (0.9f, Digging(1.2f, 0))])
    {
        // The last key, Digging(1.2, 0), is also the first of Volley and of Heave. Change it in
        // all three, or he jerks when the throw begins.
        Stays = true, Shows = (new("Digging") { EffectKit.Puff(0xEEF4FF, 1.3f, 18, 3), EffectKit.Splinters(0xEEF4FF, 24, 5, 0.13f) }, 0.3f, new(0, 0.2f, 1.5f)),
    };

    /// <summary>Right, left, right.</summary>
    public static readonly Act Volley = new(
    [
        (0, Digging(1.2f, 0)), (0.4f, Kneading(1)), (0.62f, Kneading(0.85f)), (0.8f, Kneading(1)), (1.25f, Hurling(-1), Out),
        (1.45f, Hurling(0.8f), In), (1.56f, Hurling(1), Out), (1.75f, Hurling(0.8f).Mirrored, In), (1.86f, Hurling(1).Mirrored, Out),
        (2.05f, Hurling(0.8f), In), (2.4f, Hurling(1), Out),
    ]) { IsAbrupt = true };

    public static readonly Act Recovers = new([(0, Hurling(0.8f)), (0.2f, Hurling(1.2f), Out), (1.2f, Hulking())]) { IsAbrupt = true };

    /// <summary>One ball, with all that he has.</summary>
    public static readonly Act Heave = new(
    [
        (0, Digging(1.2f, 0)), (0.35f, Kneading(1)), (0.55f, Kneading(0.85f)), (1, Hurling(-1), Out), (1.28f, Hurling(-1.25f)),
        (1.45f, Hurling(0.8f), In), (1.7f, Hurling(1.3f), Out), (2.1f, Hurling(1.2f)), (3, Hulking()),
    ]) { IsAbrupt = true };

    public static Move[] All => [Bounds, Gathers, Volley, Recovers, Heave];

    /// <summary>
    /// Depth scales the crouch: 1.2 lowers him by 0.45 * 1.2 = 0.54. A side of 1 turns the left arm
    /// to -48 and the right to -76, and -1 exchanges them, so alternating signs make the fists dig
    /// in turn.
    /// </summary>
    static Posture Digging(float deep, float side) => new()
    {
        Shift = new(0, -0.45f * deep, -0.15f),
        Trunk = [26 * deep, (12 * deep, 5 * side, 0), (10 * deep, 8 * side, 0)],
        Head = [-12 * deep, -26 * deep, 10],
        ArmL = [(-62 + 14 * side, 12, -10), -22, -30],
        ArmR = [(-62 - 14 * side, -12, 10), -22, -30],
        Legs = [(-68 * deep, 18, 6), 66 * deep, -22 * deep],
    };

    static Posture Airborne(float height) => new()
    {
        Shift = new(0, height, 0),
        Trunk = [4, -4, -8],
        Head = [4, 2, 30],
        Arms = [(-40, 10, 84), -40, 20],
        Legs = [(-46, 12, 8), 70, 16],
    };

    /// <summary>
    /// Only the arms' second angle depends on the argument: -14 at 1, about -21 at 0.85. Going
    /// there and back presses the ball once.
    /// </summary>
    static Posture Kneading(float open) => new()
    {
        Shift = new(0, -0.12f, -0.05f),
        Trunk = [6, 6, 4],
        Head = [2, 0, 8],
        Arms = [(-34, -60 + 46 * open, 10), -64, -10],
        Legs = [(-26, 10, 4), 30, -10],
    };

    /// <summary>The right arm: drawn back at -1, through at 1. The left does the opposite.</summary>
    static Posture Hurling(float through) => new()
    {
        Shift = new(0, -0.16f - 0.06f * through, 0.25f * through),
        Trunk = [(6 + 6 * through, -10 * through, 0), (3 + 6 * through, -8 * through, 0), (8 * through, -12 * through, 0)],
        Head = [(-4 - 6 * through, 12 * through, 0), (-6 - 10 * through, 14 * through, 0), 26],
        ArmL = [(-105 - 50 * through, 0, -22), -40 - 20 * through, -10],
        ArmR = [(-140 + 42 * through, 0, 20), -42 + 30 * through, -10],
        LegL = [(-40, -12 + 10 * through, -6), 40, -8],
        LegR = [(-8, 12 + 10 * through, 6), 36, -30],
    };
}
