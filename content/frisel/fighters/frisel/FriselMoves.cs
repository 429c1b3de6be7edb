using Engine;

namespace Content.Frisel;

/// <summary>How the great beast moves: slowly, until it doesn't.</summary>
public static partial class FriselMoves
{
    /// <summary>Heavy breath, knuckles that open and close, and eyes that never leave you.</summary>
    public static readonly Clip Idle = new("Idle", length: 4.4f, loops: true)
    {
        Hulking(0, 0, -1),
        Hulking(1.5f, 1, -0.3f),
        Hulking(2.2f, 0.75f, 0.2f),
        Hulking(3.6f, 0, 1),
        Hulking(4.4f, 0, -1),
    };

    public static readonly Clip Walk = new("Walk", length: 1.9f, loops: true)
    {
        Tread(0, "L", "R", -1),
        Heave(0.475f, "L", "R", -1),
        Tread(0.95f, "R", "L", 1),
        Heave(1.425f, "R", "L", 1),
        Tread(1.9f, "L", "R", -1),
    };

    /// <summary>Draws breath, then spreads its arms and lets the mountains know.</summary>
    public static readonly Clip Roar = new("Roar", length: 3.4f)
    {
        Hulking(0, 0, 0),
        new Key(0.75f)
        {
            Shift = new(0, -0.07f, -0.1f), ["hips"] = new(8, 0, 0), ["spine"] = new(14, 0, 0), ["chest"] = new(16, 0, 0), ["neck"] = new(12, 0, 0), ["head"] = new(16, 0, 0), ["jaw"] = new(-4, 0, 0),
            ["armL"] = new(-34, 24, 12), ["armR"] = new(-34, -24, -12), ["foreL"] = new(-50, 0, 0), ["foreR"] = new(-50, 0, 0), ["handL"] = new(-30, 0, 0), ["handR"] = new(-30, 0, 0),
            ["legL"] = new(-26, -8, 0), ["shinL"] = new(30, 0, 0), ["footL"] = new(-12, 0, 0), ["legR"] = new(-26, 8, 0), ["shinR"] = new(30, 0, 0), ["footR"] = new(-12, 0, 0),
        },
        Roaring(1.05f, 0, Ease.Out),
        Roaring(1.3f, 1, Ease.Flow),
        Roaring(1.55f, -1, Ease.Flow),
        Roaring(1.8f, 1, Ease.Flow),
        Roaring(2.05f, -1, Ease.Flow),
        Roaring(2.35f, 0, Ease.Flow),
        Hulking(3.4f, 0, 0),
    };

    /// <summary>The right fist goes up behind the head and comes down like a tree.</summary>
    public static readonly Clip Smash = new("Smash", length: 2.2f)
    {
        Hulking(0, 0, 0),
        new Key(0.8f, Ease.Out)
        {
            Shift = new(0, 0.02f, -0.15f), ["hips"] = new(-6, 16, 0), ["spine"] = new(-10, 12, -4), ["chest"] = new(-14, 16, -6), ["neck"] = new(8, -14, 0), ["head"] = new(10, -20, 0), ["jaw"] = new(16, 0, 0),
            ["armR"] = new(-150, 10, 26), ["foreR"] = new(-55, 0, 0), ["handR"] = new(-25, 0, 0), ["armL"] = new(-30, 0, -16), ["foreL"] = new(-30, 0, 0), ["handL"] = new(-10, 0, 0),
            ["legL"] = new(-20, -12, -4), ["shinL"] = new(24, 0, 0), ["footL"] = new(2, 0, 0), ["legR"] = new(14, 6, 4), ["shinR"] = new(8, 0, 0), ["footR"] = new(-16, 0, 0),
        },
        new Key(0.95f) { ["armR"] = new(-158, 10, 28), ["chest"] = new(-16, 18, -6) },
        new Key(1.1f, Ease.In)
        {
            Shift = new(0, -0.26f, 0.3f), ["hips"] = new(16, -10, 0), ["spine"] = new(14, -8, 2), ["chest"] = new(14, -14, 4), ["neck"] = new(-12, 6, 0), ["head"] = new(-20, 10, 0), ["jaw"] = new(26, 0, 0),
            ["armR"] = new(-94, -6, 6), ["foreR"] = new(-4, 0, 0), ["handR"] = new(-6, 0, 0), ["armL"] = new(34, 0, -34), ["foreL"] = new(-26, 0, 0), ["handL"] = new(-20, 0, 0),
            ["legL"] = new(-62, -6, -4), ["shinL"] = new(60, 0, 0), ["footL"] = new(-14, 0, 0), ["legR"] = new(-8, 8, 6), ["shinR"] = new(46, 0, 0), ["footR"] = new(-50, 0, 0),
        },
        new Key(1.28f, Ease.Out) { Shift = new(0, -0.29f, 0.32f), ["armR"] = new(-86, -10, 4), ["chest"] = new(17, -16, 5), ["head"] = new(-23, 12, 0) },
        new Key(1.5f) { Shift = new(0, -0.26f, 0.3f), ["armR"] = new(-88, -10, 4), ["chest"] = new(15, -16, 4), ["head"] = new(-21, 10, 0), ["jaw"] = new(14, 0, 0) },
        Hulking(2.2f, 0, 0),
    };

    // How it stands: bent forward, arms like pillars, filled with air or not, on one foot or the other.
    internal static Key Hulking(float at, float air, float side) => new(at)
    {
        Shift = new(side * 0.05f, -0.025f + air * 0.025f, 0), ["hips"] = new(4, side * 2, 0), ["spine"] = new(7 - air * 4, 0, side * -1.5f), ["chest"] = new(8 - air * 7, side * -3, 0),
        ["neck"] = new(-4 + air * 3, side * 3, 0), ["head"] = new(-8 + air * 6, side * 5, side * -2), ["jaw"] = new(air * 7, 0, 0),
        ["armL"] = new(-16 - air * 2, 14, -6 - air * 6), ["foreL"] = new(-22 + air * 4, 0, 0), ["handL"] = new(-6 - air * 10, 0, 0),
        ["armR"] = new(-16 - air * 2, -14, 6 + air * 6), ["foreR"] = new(-22 + air * 4, 0, 0), ["handR"] = new(-6 - air * 10, 0, 0),
        ["legL"] = new(-16 + air * 5, -10, -4 - side * 1.5f), ["shinL"] = new(20 - air * 8, 0, 0), ["footL"] = new(-8 + air * 3, 0, 0),
        ["legR"] = new(-16 + air * 5, 10, 4 - side * 1.5f), ["shinR"] = new(20 - air * 8, 0, 0), ["footR"] = new(-8 + air * 3, 0, 0),
    };

    static Key Roaring(float at, float shake, Ease ease) => new(at, ease)
    {
        Shift = new(0, 0, 0.05f), ["hips"] = new(-4, 0, 0), ["spine"] = new(-10, shake * 2, 0), ["chest"] = new(-16, shake * 4, 0), ["neck"] = new(-4, 0, 0), ["head"] = new(-4, shake * 9, shake * 5), ["jaw"] = new(44 + shake * 3, 0, 0),
        ["armL"] = new(-38, -20, -52 + shake * 3), ["armR"] = new(-38, 20, 52 + shake * 3), ["foreL"] = new(-48, 0, -14), ["foreR"] = new(-48, 0, 14), ["handL"] = new(26, 0, 0), ["handR"] = new(26, 0, 0),
        ["legL"] = new(-6, -14, -8), ["shinL"] = new(14, 0, 0), ["footL"] = new(-4, 0, 0), ["legR"] = new(-6, 14, 8), ["shinR"] = new(14, 0, 0), ["footR"] = new(-4, 0, 0),
    };

    static Key Tread(float at, string ahead, string behind, float x) => new(at)
    {
        Shift = new(x * 0.05f, -0.1f, 0), ["hips"] = new(8, x * -8, 0), ["spine"] = new(8, x * 4, x * 2), ["chest"] = new(8, x * 10, 0), ["neck"] = new(-8, x * -4, 0), ["head"] = new(-12, x * -4, x * 2), ["jaw"] = new(2, 0, 0),
        ["leg" + ahead] = new(-38, x * 8, 0), ["shin" + ahead] = new(20, 0, 0), ["foot" + ahead] = new(8, 0, 0),
        ["leg" + behind] = new(12, x * 8, 0), ["shin" + behind] = new(26, 0, 0), ["foot" + behind] = new(-38, 0, 0),
        ["arm" + ahead] = new(10, x * -10, x * 10), ["fore" + ahead] = new(-20, 0, 0), ["arm" + behind] = new(-42, x * 10, x * -10), ["fore" + behind] = new(-26, 0, 0), ["hand" + behind] = new(-10, 0, 0), ["hand" + ahead] = new(6, 0, 0),
    };

    static Key Heave(float at, string standing, string swinging, float x) => new(at)
    {
        Shift = new(x * 0.12f, 0.04f, 0), ["hips"] = new(6, 0, x * -4), ["spine"] = new(9, 0, x * 4), ["chest"] = new(10, 0, x * 3), ["neck"] = new(-8, 0, 0), ["head"] = new(-12, 0, x * -4), ["jaw"] = new(7, 0, 0),
        ["leg" + standing] = new(-14, 0, x * 1), ["shin" + standing] = new(14, 0, 0), ["foot" + standing] = new(-5, 0, 0),
        ["leg" + swinging] = new(-30, 0, x * 5), ["shin" + swinging] = new(52, 0, 0), ["foot" + swinging] = new(-8, 0, 0),
        ["arm" + standing] = new(-14, x * -10, x * 9), ["fore" + standing] = new(-26, 0, 0), ["arm" + swinging] = new(-18, x * 10, x * -9), ["fore" + swinging] = new(-26, 0, 0), ["hand" + standing] = new(-2, 0, 0), ["hand" + swinging] = new(-2, 0, 0),
    };
}
