/*
 * Holds the goblin chief's animation clips as keys at given seconds, most of them made by the pose
 * functions of GoblinPoses. An attack is three clips, charge, blow and return, and each begins
 * with the very pose in which the one before it ended. Charges start from the resting pose of
 * Stance and returns lead back to it. A pose at such a seam therefore has to be changed on both
 * sides, or the chief jumps from one to the other.
 */
using Engine;
using static Content.Frisel.GoblinPoses;

namespace Content.Frisel;

/// <summary>How the chief fights: with a club that is too heavy, which tells a while before where it will go.</summary>
public static class ChiefMoves
{
    /// <summary>
    /// The first key, (0.3, -0.45, 0), is the resting pose that the charges, returns and guard
    /// clips repeat as plain numbers. Change it there too. It also stands at 1.6, so the loop
    /// closes without a jerk.
    /// </summary>
    public static readonly Clip Stance = new("Stance", length: 1.6f, loops: true)
    {
        Armed(0, 0.3f, -0.45f, 0), Armed(0.4f, 0.38f, -0.36f, 0.04f), Armed(0.8f, 0.3f, -0.45f, 0), Armed(1.2f, 0.22f, -0.54f, 0.04f), Armed(1.6f, 0.3f, -0.45f, 0),
    };

    /// <summary>
    /// One full stride: the left leg leads at 0, the right at 0.4, and the key at 0.8 repeats the
    /// first so that the loop closes.
    /// </summary>
    public static readonly Clip Stomp = new("Stomp", length: 0.8f, loops: true) { Step(0, "L", "R", -1), Step(0.4f, "R", "L", 1), Step(0.8f, "L", "R", -1) };

    /// <summary>High over the head: it will come straight down.</summary>
    public static readonly Clip ChopCharge = new("ChopCharge", length: 0.75f) { Armed(0, 0.3f, -0.45f, 0), Armed(0.3f, 0.25f, 1, -0.15f, Ease.Out), Armed(0.75f, 0.2f, 1.12f, -0.25f) };
    /// <summary>
    /// The club first rises a little more, from 1.12 to 1.2, then comes down. Easing in before 0.3
    /// and out after it makes it fastest in front of him, at the middle of the blow.
    /// </summary>
    public static readonly Clip Chop = new("Chop", length: 0.6f)
    {
        Armed(0, 0.2f, 1.12f, -0.25f), Armed(0.12f, 0.2f, 1.2f, -0.1f), Armed(0.3f, 0.05f, 0, 1.1f, Ease.In), Armed(0.38f, -0.1f, -0.75f, 1.25f, Ease.Out), Armed(0.6f, -0.1f, -0.7f, 1.2f),
    };
    public static readonly Clip ChopReturn = new("ChopReturn", length: 0.75f) { Armed(0, -0.1f, -0.7f, 1.2f), Armed(0.3f, 0.1f, -0.4f, 0.7f), Armed(0.75f, 0.3f, -0.45f, 0) };

    /// <summary>Far out to one side: it will come from there, across everything.</summary>
    public static readonly Clip SwingCharge = new("SwingCharge", length: 0.75f) { Armed(0, 0.3f, -0.45f, 0), Armed(0.32f, 0.75f, 0.3f, -0.1f, Ease.Out), Armed(0.75f, 0.85f, 0.35f, -0.2f) };
    /// <summary>
    /// Draws back from 0.85 to 1.3 before it sweeps across to -1.7, all between 0.13 and 0.44. The
    /// last key swings back slightly to -1.6, where SwingReturn takes over.
    /// </summary>
    public static readonly Clip Swing = new("Swing", length: 0.65f)
    {
        Armed(0, 0.85f, 0.35f, -0.2f), Armed(0.13f, 1.3f, 0.2f, 0), Armed(0.32f, 0.3f, 0, 1, Ease.In), Armed(0.44f, -1.7f, 0.05f, 1.05f, Ease.Out), Armed(0.65f, -1.6f, 0, 1),
    };
    public static readonly Clip SwingReturn = new("SwingReturn", length: 0.75f) { Armed(0, -1.6f, 0, 1), Armed(0.35f, -0.5f, 0, 0.5f), Armed(0.75f, 0.3f, -0.45f, 0) };

    /// <summary>The same from the other shoulder.</summary>
    public static readonly Clip BackhandCharge = new("BackhandCharge", length: 0.75f) { Armed(0, 0.3f, -0.45f, 0), Armed(0.32f, -0.9f, 0.1f, -0.1f, Ease.Out), Armed(0.75f, -1.05f, 0.15f, -0.2f) };
    /// <summary>
    /// Swing with the sides exchanged, but with numbers of its own: it goes from -1.5 to 1.8 in the
    /// same 0.31 seconds. A change of timing in one is not taken over by the other.
    /// </summary>
    public static readonly Clip Backhand = new("Backhand", length: 0.65f)
    {
        Armed(0, -1.05f, 0.15f, -0.2f), Armed(0.13f, -1.5f, 0.2f, 0), Armed(0.32f, -0.2f, 0, 1, Ease.In), Armed(0.44f, 1.8f, 0.1f, 1.05f, Ease.Out), Armed(0.65f, 1.7f, 0.05f, 1),
    };
    public static readonly Clip BackhandReturn = new("BackhandReturn", length: 0.75f) { Armed(0, 1.7f, 0.05f, 1), Armed(0.35f, 1, 0.1f, 0.5f), Armed(0.75f, 0.3f, -0.45f, 0) };

    /// <summary>Jumps up and down with rage, then leaps. Nobody gets out of the way of that.</summary>
    public static readonly Clip LeapCharge = new("LeapCharge", length: 1)
    {
        Armed(0, 0.3f, -0.45f, 0), Leaping(0.2f, 0, 0.1f, 0.4f, Ease.Out), Armed(0.38f, 0.2f, 0.7f, 0, Ease.In), Leaping(0.56f, 0, 0.12f, 0.45f, Ease.Out), Armed(0.76f, 0.1f, 0.6f, -0.1f, Ease.In), Armed(1, 0.1f, 0.75f, -0.25f),
    };
    /// <summary>
    /// He is in the air at 0.18 and down again at 0.34, and the club goes on sinking to -0.9 at 0.4
    /// before it settles at -0.85.
    /// </summary>
    public static readonly Clip Leap = new("Leap", length: 0.6f)
    {
        Armed(0, 0.1f, 0.75f, -0.25f), Leaping(0.18f, 0.35f, 0.45f, 1.1f, Ease.Out), Armed(0.34f, 0, -0.5f, 1.3f, Ease.In), Armed(0.4f, 0, -0.9f, 1.4f, Ease.Out), Armed(0.6f, 0, -0.85f, 1.35f),
    };
    /// <summary>
    /// He stays bent over the club until 0.4, then frees himself with a small hop at 0.6. This
    /// makes it the longest of the four returns.
    /// </summary>
    public static readonly Clip LeapReturn = new("LeapReturn", length: 0.95f) { Armed(0, 0, -0.85f, 1.35f), Armed(0.4f, 0.1f, -0.6f, 1.2f), Leaping(0.6f, 0.35f, 0.1f, 0.1f), Armed(0.95f, 0.3f, -0.45f, 0) };

    /// <summary>The club flies back from the shield, and takes him along.</summary>
    public static readonly Clip Blocked = new("Blocked", length: 0.7f) { Armed(0, 0, 0, 0.9f), Armed(0.12f, 1.6f, 1.2f, 0, Ease.Out), Dizzy(0.32f, 0.8f), Armed(0.7f, 0.3f, -0.45f, 0) };

    /// <summary>
    /// Ends in Guarding at 1, where GuardLoop begins and ends and GuardEnd starts, so the loop can
    /// be left after any full round.
    /// </summary>
    public static readonly Clip GuardStart = new("GuardStart", length: 0.12f) { Armed(0, 0.3f, -0.45f, 0), Guarding(0.12f, 1, Ease.Out) };
    public static readonly Clip GuardLoop = new("GuardLoop", length: 0.8f, loops: true) { Guarding(0, 1), Guarding(0.4f, 1.08f), Guarding(0.8f, 1) };
    public static readonly Clip GuardEnd = new("GuardEnd", length: 0.25f) { Guarding(0, 1), Armed(0.25f, 0.3f, -0.45f, 0) };

    /// <summary>
    /// Sways from -1 to 1 and back, passing the middle at 0.32 and 0.98. The last key equals the
    /// first for the loop's sake.
    /// </summary>
    public static readonly Clip Stunned = new("Stunned", length: 1.3f, loops: true) { Dizzy(0, -1), Dizzy(0.32f, 0, 1), Dizzy(0.65f, 1), Dizzy(0.98f, 0, 1), Dizzy(1.3f, -1) };

    /// <summary>
    /// Thrown to -2 within 0.07 seconds, he sinks back only to -1.6 and does not recover here.
    /// HitLeftEnd picks him up at just that value.
    /// </summary>
    public static readonly Clip HitLeft = new("HitLeft", length: 0.3f) { Dizzy(0, 0), Dizzy(0.07f, -2, 1, Ease.Out), Dizzy(0.3f, -1.6f, 1) };
    public static readonly Clip HitLeftEnd = new("HitLeftEnd", length: 0.5f) { Dizzy(0, -1.6f, 1), Dizzy(0.5f, 0) };
    /// <summary>
    /// The same with the sign turned round; HitRightEnd starts from its 1.6.
    /// </summary>
    public static readonly Clip HitRight = new("HitRight", length: 0.3f) { Dizzy(0, 0), Dizzy(0.07f, 2, 1, Ease.Out), Dizzy(0.3f, 1.6f, 1) };
    public static readonly Clip HitRightEnd = new("HitRightEnd", length: 0.5f) { Dizzy(0, 1.6f, 1), Dizzy(0.5f, 0) };

    /// <summary>Calls his own: club in the air, mouth to the sky.</summary>
    public static readonly Clip Call = new("Call", length: 1.3f)
    {
        Armed(0, 0.3f, -0.45f, 0), Armed(0.2f, 0.3f, -0.4f, 0.1f, Ease.Out),
        Armed(0.4f, 0.3f, 1.25f, -0.2f, Ease.Out), Armed(0.5f, 0.1f, 1.1f, -0.15f), Armed(0.6f, 0.4f, 1.25f, -0.2f), Armed(0.7f, 0.1f, 1.1f, -0.15f), Armed(0.9f, 0.3f, 1.2f, -0.2f),
        Armed(1.3f, 0.3f, -0.45f, 0),
    };

    /// <summary>Turns once about himself, and falls like a tree.</summary>
    public static readonly Clip Death = new("Death", length: 1.7f)
    {
        Dizzy(0, 0), Dizzy(0.1f, 2, 1, Ease.Out), Dizzy(0.4f, -1.4f, 1), Dizzy(0.7f, 0.8f, 1),
        Down(1.1f, 0.95f, 6, 0.3f, ease: Ease.In), Down(1.2f, 0.86f, 8, 0.32f, 0.04f, Ease.Out), Down(1.32f, 1, 8, 0.34f, ease: Ease.In), Down(1.7f, 1, 8, 0.34f),
    };

    /// <summary>
    /// The letters are added to the bone names, so "L" ahead bends legL forward and legR back. The
    /// x must be -1 or 1 and match them: it turns the trunk and swings the arms against the legs.
    /// With "L" and -1 the right arm is at -54 and the left at 16; with "R" and 1 they are at -26
    /// and -36.
    /// </summary>
    static Key Step(float at, string ahead, string behind, float x) => new(at)
    {
        Shift = new(x * 0.02f, -0.06f, 0), ["hips"] = new(8, x * -8, x * -4), ["spine"] = new(6, x * 6, x * 4), ["chest"] = new(6, x * 10, 0), ["neck"] = new(-8, 0, 0), ["head"] = new(-12, 0, x * 4),
        ["armR"] = new(-40 + 14 * x, 20, 24), ["foreR"] = new(-60, 0, 0), ["handR"] = new(30, 0, 0), ["armL"] = new(-10 - 26 * x, 0, -18), ["foreL"] = new(-50, 0, 0),
        ["leg" + ahead] = new(-50, 0, 0), ["shin" + ahead] = new(40, 0, 0), ["foot" + ahead] = new(-6, 0, 0), ["leg" + behind] = new(8, 0, 0), ["shin" + behind] = new(52, 0, 0), ["foot" + behind] = new(-4, 0, 0),
    };
}
