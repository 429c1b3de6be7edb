using Engine;

namespace Content.Frisel;

/// <summary>The poses that fighting goblins share. Whatever they do, they do it on bent knees.</summary>
static class GoblinPoses
{
    /// <summary>
    /// The weapon points to a side (-1 is its left, 1 its right) and up or down (1 and -1); drive is how far the goblin throws
    /// itself after it, from 0 to 1.
    /// </summary>
    public static Key Armed(float at, float x, float y, float drive, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0.03f * x, -0.07f - 0.05f * drive + 0.03f * y, 0.03f + 0.32f * drive), ["hips"] = new(7 + 8 * drive - 4 * y, 16 * x, 0),
        ["spine"] = new(7 + 9 * drive - 9 * y, 16 * x, -4 * x), ["chest"] = new(6 + 9 * drive - 12 * y, 22 * x, -5 * x), ["neck"] = new(-8, -20 * x, 0), ["head"] = new(-14 - 8 * drive + 14 * y, -30 * x, 4 * x),
        ["armR"] = new(-82 - 72 * y, 38 * x - 8, 8), ["foreR"] = new(-40 + 30 * drive, 0, 0), ["handR"] = new(56 + 18 * y, 0, 0),
        ["armL"] = new(-40 + 50 * drive, 14, -20 - 16 * drive), ["foreL"] = new(-70 + 30 * drive, 0, 0), ["handL"] = new(10, 0, 0),
        ["legL"] = new(-52 - 16 * drive, -14 - 16 * x, -6), ["shinL"] = new(58 + 4 * drive, 0, 0), ["footL"] = new(-14 - 6 * drive, 0, 0),
        ["legR"] = new(-42 + 52 * drive, 18 - 16 * x, 6), ["shinR"] = new(58 - 18 * drive, 0, 0), ["footR"] = new(-22 + 28 * drive, 0, 0),
    };

    /// <summary>Lies on its back, or is on the way there: how much it is down, and to which side it rolls.</summary>
    public static Key Down(float at, float down, float roll, float back, float height = 0, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0, -0.31f * down + height, -back), ["hips"] = new(-86 * down, 0, roll), ["spine"] = new(-6, 0, 0), ["chest"] = new(-6, 0, 0), ["neck"] = new(10 * down, 0, 0), ["head"] = new(14 - 30 * down, 16, 8),
        ["armR"] = new(-40, 20, 66), ["foreR"] = new(-24, 0, 0), ["handR"] = new(0, 0, 0), ["armL"] = new(-46, -20, -74), ["foreL"] = new(-36, 0, 0), ["handL"] = new(0, 0, 0),
        ["legL"] = new(-34, -10, -16), ["shinL"] = new(46, 0, 0), ["footL"] = new(10, 0, 0), ["legR"] = new(-10, 10, 18), ["shinR"] = new(20, 0, 0), ["footR"] = new(20, 0, 0),
    };

    /// <summary>Struck on the head: the knees give way to one side.</summary>
    public static Key Dizzy(float at, float side, float bent = 0.4f, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0.07f * side, -0.06f - 0.05f * bent, 0), ["hips"] = new(-4, 8 * side, -7 * side), ["spine"] = new(8, 6 * side, 10 * side), ["chest"] = new(14, 8 * side, 10 * side), ["neck"] = new(14, 0, 14 * side), ["head"] = new(10, 14 * side, 20 * side),
        ["armR"] = new(-6 + 12 * side, 0, 24), ["foreR"] = new(-20, 0, 0), ["handR"] = new(30, 0, 0), ["armL"] = new(-6 - 12 * side, 0, -24), ["foreL"] = new(-20, 0, 0), ["handL"] = new(20, 0, 0),
        ["legL"] = new(-34 - 12 * side, -12, -10), ["shinL"] = new(50 + 12 * side, 0, 0), ["footL"] = new(-14, 0, 0), ["legR"] = new(-34 + 12 * side, 12, 10), ["shinR"] = new(50 - 12 * side, 0, 0), ["footR"] = new(-14, 0, 0),
    };

    /// <summary>The weapon across its face.</summary>
    public static Key Guarding(float at, float firm, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0, -0.1f * firm, -0.08f * firm), ["hips"] = new(8, 12, 0), ["spine"] = new(8, 4, 0), ["chest"] = new(8, 4, 0), ["neck"] = new(-4, -10, 0), ["head"] = new(-8, -12, 0),
        ["armR"] = new(-92, -34, 0), ["foreR"] = new(-70, 0, 0), ["handR"] = new(30, 0, 46), ["armL"] = new(-96, 30, 0), ["foreL"] = new(-62, 0, 0), ["handL"] = new(0, 0, 0),
        ["legL"] = new(-62 * firm, -22, -8), ["shinL"] = new(68 * firm, 0, 0), ["footL"] = new(-16, 0, 0), ["legR"] = new(-40 * firm, 20, 8), ["shinR"] = new(62 * firm, 0, 0), ["footR"] = new(-28, 0, 0),
    };

    /// <summary>In the air, with everything it has stretched ahead or drawn up behind it.</summary>
    public static Key Leaping(float at, float ahead, float height, float weaponUp, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0, height, ahead), ["hips"] = new(10 - 16 * weaponUp, 8, 0), ["spine"] = new(6 - 18 * weaponUp, 6, 0), ["chest"] = new(6 - 20 * weaponUp, 8, 0), ["neck"] = new(-6, -8, 0), ["head"] = new(-14 + 26 * weaponUp, -10, 0),
        ["armR"] = new(-92 - 82 * weaponUp, 8, 12), ["foreR"] = new(-30 - 30 * weaponUp, 0, 0), ["handR"] = new(40, 0, 0), ["armL"] = new(-80 - 70 * weaponUp, -8, -16), ["foreL"] = new(-40, 0, 0), ["handL"] = new(20, 0, 0),
        ["legL"] = new(-78, -14, -6), ["shinL"] = new(96, 0, 0), ["footL"] = new(20, 0, 0), ["legR"] = new(-30, 14, 6), ["shinR"] = new(84, 0, 0), ["footR"] = new(30, 0, 0),
    };
}
