/*
 * Describes the unarmed goblin's movements as clips of timed poses. Idle, Sneak and Scurry are
 * loops built wholly from two helpers, Crouching and Tiptoe, which turn a few numbers into angles
 * for the whole body. Each loop ends on the pose it began with, so that it closes without a jump;
 * change the first key and the last together. Claw plays once: it winds up until 0.3, leaps until
 * 0.42, rakes until 0.55, and is back in a neutral crouch at 0.95, so only its middle keys are
 * written out by hand.
 */
using Engine;

namespace Content.Frisel;

/// <summary>How a goblin moves: bent, quick, and never quite still.</summary>
public static class GoblinMoves
{
    /// <summary>Crouches, rubs its hands, and can't keep still.</summary>
    public static readonly Clip Idle = new("Idle", length: 2.4f, loops: true)
    {
        Crouching(0, 0, -1),
        Crouching(0.5f, 1, -0.6f),
        Crouching(1, 0, -0.8f),
        Crouching(1.5f, 0.6f, 1),
        Crouching(2, 0.2f, 0.8f),
        Crouching(2.4f, 0, -1),
    };

    /// <summary>
    /// Two steps make one round: the left foot leads at 0, the right at 0.45, and the left again at
    /// 0.9. The sign of x changes with the leading foot, so that hips and shoulders sway to the
    /// other side with each step.
    /// </summary>
    public static readonly Clip Sneak = new("Sneak", length: 0.9f, loops: true)
    {
        Tiptoe(0, "L", "R", -1, 1),
        Tiptoe(0.45f, "R", "L", 1, 1),
        Tiptoe(0.9f, "L", "R", -1, 1),
    };

    /// <summary>
    /// The same steps as Sneak in less than half the time, and with more haste. At 1.7 instead of 1
    /// the leading leg is raised to -60.4 degrees and not -52, the trailing one swings to 19.8 and
    /// not 10, and the hips lean 16.8 and not 14.
    /// </summary>
    public static readonly Clip Scurry = new("Scurry", length: 0.4f, loops: true)
    {
        Tiptoe(0, "L", "R", -1, 1.7f),
        Tiptoe(0.2f, "R", "L", 1, 1.7f),
        Tiptoe(0.4f, "L", "R", -1, 1.7f),
    };

    /// <summary>Winds up with both hands, and jumps at you with all ten nails.</summary>
    public static readonly Clip Claw = new("Claw", length: 0.95f)
    {
        Crouching(0, 0, 0),
        new Key(0.3f, Ease.Out)
        {
            Shift = new(0, -0.09f, -0.06f), ["hips"] = new(6, 14, 0), ["spine"] = new(4, 10, 0), ["chest"] = new(-4, 14, 0), ["neck"] = new(-6, -16, 0), ["head"] = new(-8, -18, 0),
            ["armR"] = new(-130, 10, 20), ["foreR"] = new(-70, 0, 0), ["armL"] = new(-90, 10, -26), ["foreL"] = new(-80, 0, 0),
            ["legL"] = new(-62, -18, 0), ["shinL"] = new(74, 0, 0), ["footL"] = new(-18, 0, 0), ["legR"] = new(-50, 18, 0), ["shinR"] = new(74, 0, 0), ["footR"] = new(-30, 0, 0),
        },
        new Key(0.42f, Ease.In)
        {
            Shift = new(0, 0.08f, 0.22f), ["hips"] = new(22, -12, 0), ["spine"] = new(12, -10, 0), ["chest"] = new(14, -16, 0), ["neck"] = new(-14, 8, 0), ["head"] = new(-22, 14, 0),
            ["armR"] = new(-70, -16, 4), ["foreR"] = new(-16, 0, 0), ["armL"] = new(-64, 10, -6), ["foreL"] = new(-30, 0, 0),
            ["legL"] = new(-40, 0, 0), ["shinL"] = new(34, 0, 0), ["footL"] = new(10, 0, 0), ["legR"] = new(26, 0, 0), ["shinR"] = new(24, 0, 0), ["footR"] = new(34, 0, 0),
        },
        new Key(0.55f, Ease.Out)
        {
            Shift = new(0, -0.08f, 0.24f), ["hips"] = new(20, -16, 0), ["spine"] = new(18, -12, 0), ["chest"] = new(18, -20, 0), ["head"] = new(-26, 18, 0),
            ["armR"] = new(-22, -40, -8), ["foreR"] = new(-20, 0, 0), ["armL"] = new(-20, 30, 4), ["foreL"] = new(-40, 0, 0),
            ["legL"] = new(-66, 0, 0), ["shinL"] = new(60, 0, 0), ["footL"] = new(-10, 0, 0), ["legR"] = new(-10, 0, 0), ["shinR"] = new(54, 0, 0), ["footR"] = new(-30, 0, 0),
        },
        Crouching(0.95f, 0, 0),
    };

    // One foot is down ahead, the other is high on its way; hands dangle like a rabbit's.
    static Key Tiptoe(float at, string ahead, string behind, float x, float haste) => new(at)
    {
        Shift = new(x * 0.012f, -0.055f, 0), ["hips"] = new(10 + 4 * haste, x * -6, x * -3), ["spine"] = new(10, x * 3, x * 3), ["chest"] = new(8, x * 6, 0), ["neck"] = new(-10, 0, 0), ["head"] = new(-18, 0, x * 5),
        ["arm" + ahead] = new(-30, 0, x * 8), ["fore" + ahead] = new(-95, 0, 0), ["hand" + ahead] = new(45, 0, 0), ["arm" + behind] = new(-52, 0, x * -8), ["fore" + behind] = new(-85, 0, 0), ["hand" + behind] = new(45, 0, 0),
        ["leg" + ahead] = new(-40 - 12 * haste, 0, 0), ["shin" + ahead] = new(34 + 6 * haste, 0, 0), ["foot" + ahead] = new(-8, 0, 0),
        ["leg" + behind] = new(-4 + 14 * haste, 0, 0), ["shin" + behind] = new(40 + 12 * haste, 0, 0), ["foot" + behind] = new(-6, 0, 0),
    };

    /// <summary>
    /// Rub moves the hands and look turns the upper body; the clips here keep rub within 0 to 1 and
    /// look within -1 to 1. The forearms take rub with opposite signs, so the hands slide past each
    /// other: at 0 both stand at -72 degrees, at 1 the left is at -84 and the right at -62. Rub
    /// also sinks the body by 0.012 while shins and feet bend by 6 and 4 degrees, three values to
    /// be tuned together. Look is spread over spine, chest, neck and head as 2, 5, 6 and 14
    /// degrees, 27 in all at full turn.
    /// </summary>
    static Key Crouching(float at, float rub, float look) => new(at)
    {
        Shift = new(0, -0.075f - 0.012f * rub, 0), ["hips"] = new(12, 0, 0), ["spine"] = new(10, look * 2, 0), ["chest"] = new(10, look * 5, 0), ["neck"] = new(-12, look * 6, 0), ["head"] = new(-16 + rub * 5, look * 14, look * -7),
        ["armL"] = new(-34, 34, -6), ["foreL"] = new(-72 - rub * 12, 30, 0), ["handL"] = new(-10 + rub * 30, 0, 0), ["armR"] = new(-34, -34, 6), ["foreR"] = new(-72 + rub * 10, -30, 0), ["handR"] = new(20 - rub * 30, 0, 0),
        ["legL"] = new(-52, -20, -6), ["shinL"] = new(58 + rub * 6, 0, 0), ["footL"] = new(-18 - rub * 4, 0, 0), ["legR"] = new(-52, 20, 6), ["shinR"] = new(58 + rub * 6, 0, 0), ["footR"] = new(-18 - rub * 4, 0, 0),
    };
}
