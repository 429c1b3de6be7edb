using Engine;

namespace Content;

/// <summary>How people move. Whoever has the bones of a human can use these.</summary>
public static class Human
{
    /// <summary>Rests on one leg, then on the other, and looks around.</summary>
    public static readonly Clip Idle = new("Idle", length: 7, loops: true)
    {
        new Key(0)
        {
            Shift = new(0.02f, -0.006f, 0), ["hips"] = new(0, 4, -2), ["legL"] = new(-3, -8, -3), ["legR"] = new(2, 6, 1), ["shinL"] = new(8, 0, 0),
            ["spine"] = new(0, -2, 2), ["chest"] = new(0, -2, 1), ["neck"] = new(0, 0, 0), ["head"] = new(0, -4, 1),
            ["armL"] = new(-4, 0, -3), ["armR"] = new(3, 0, 2), ["foreL"] = new(-14, 0, 0), ["foreR"] = new(-10, 0, 0), ["cloth"] = new(2, 0, 0),
        },
        new Key(2) { ["neck"] = new(0, 12, 0), ["head"] = new(-2, 18, -3), ["cloth"] = new(5, 0, 2) },
        new Key(3.2f) { ["neck"] = new(0, 12, 0), ["head"] = new(2, 16, -2) },
        new Key(4)
        {
            Shift = new(-0.02f, -0.006f, 0), ["hips"] = new(0, -4, 2), ["legL"] = new(2, -6, -1), ["legR"] = new(-3, 8, 3), ["shinL"] = new(0, 0, 0), ["shinR"] = new(8, 0, 0),
            ["spine"] = new(0, 2, -2), ["chest"] = new(0, 2, -1), ["neck"] = new(0, -6, 0), ["head"] = new(0, -8, 1),
            ["armL"] = new(3, 0, -2), ["armR"] = new(-4, 0, 3), ["foreL"] = new(-10, 0, 0), ["foreR"] = new(-14, 0, 0), ["cloth"] = new(2, 0, -1),
        },
        new Key(5.4f) { ["neck"] = new(0, -10, 0), ["head"] = new(-3, -15, 3), ["cloth"] = new(5, 0, 1), ["shinR"] = new(8, 0, 0) },
        new Key(7)
        {
            Shift = new(0.02f, -0.006f, 0), ["hips"] = new(0, 4, -2), ["legL"] = new(-3, -8, -3), ["legR"] = new(2, 6, 1), ["shinL"] = new(8, 0, 0), ["shinR"] = new(0, 0, 0),
            ["spine"] = new(0, -2, 2), ["chest"] = new(0, -2, 1), ["neck"] = new(0, 0, 0), ["head"] = new(0, -4, 1),
            ["armL"] = new(-4, 0, -3), ["armR"] = new(3, 0, 2), ["foreL"] = new(-14, 0, 0), ["foreR"] = new(-10, 0, 0), ["cloth"] = new(2, 0, 0),
        },
    };

    /// <summary>Ready to fight: shield ahead, sword behind, on springy knees.</summary>
    public static readonly Clip Guard = new("Guard", length: 2.2f, loops: true)
    {
        Ready(0, 0),
        Ready(1.1f, 1),
        Ready(2.2f, 0),
    };

    public static readonly Clip Walk = new("Walk", length: 1, loops: true)
    {
        StepDown(0, "L", "R", -1),
        StepOver(0.25f, "L", "R", -1),
        StepDown(0.5f, "R", "L", 1),
        StepOver(0.75f, "R", "L", 1),
        StepDown(1, "L", "R", -1),
    };

    public static readonly Clip Run = new("Run", length: 0.62f, loops: true)
    {
        Leap(0, "L", "R", -1),
        Land(0.155f, "L", "R", -1),
        Leap(0.31f, "R", "L", 1),
        Land(0.465f, "R", "L", 1),
        Leap(0.62f, "L", "R", -1),
    };

    /// <summary>A cut from over the right shoulder down to the left knee.</summary>
    public static readonly Clip Strike = new("Strike", length: 1, loops: false)
    {
        Ready(0, 0),
        new Key(0.28f, Ease.Out)
        {
            Shift = new(0, -0.05f, -0.07f), ["hips"] = new(-3, 24, 0), ["spine"] = new(-5, 14, -3), ["chest"] = new(-8, 16, -4), ["neck"] = new(0, -20, 0), ["head"] = new(4, -26, 0),
            ["armR"] = new(-152, 20, 12), ["foreR"] = new(-62, 0, 0), ["handR"] = new(-20, 0, 0), ["armL"] = new(-55, 20, -10), ["foreL"] = new(-70, 0, 0),
            ["legL"] = new(-34, -14, -5), ["shinL"] = new(42, 0, 0), ["footL"] = new(-4, 0, 0), ["legR"] = new(4, 6, 6), ["shinR"] = new(28, 0, 0), ["footR"] = new(-22, 0, 0), ["cloth"] = new(4, 0, 0),
        },
        new Key(0.38f, Ease.In)
        {
            Shift = new(0, -0.1f, 0.16f), ["hips"] = new(8, -6, 0), ["spine"] = new(10, -8, 2), ["chest"] = new(12, -12, 4), ["neck"] = new(-8, 8, 0), ["head"] = new(-12, 10, 0),
            ["armR"] = new(-76, -12, -4), ["foreR"] = new(-8, 0, 0), ["handR"] = new(46, 0, 0), ["armL"] = new(20, 0, -24), ["foreL"] = new(-50, 0, 0),
            ["legL"] = new(-44, 6, -4), ["shinL"] = new(46, 0, 0), ["footL"] = new(-10, 0, 0), ["legR"] = new(24, 10, 6), ["shinR"] = new(20, 0, 0), ["footR"] = new(10, 0, 0), ["cloth"] = new(34, 0, 0),
        },
        new Key(0.52f, Ease.Out)
        {
            Shift = new(0, -0.12f, 0.18f), ["hips"] = new(10, -10, 0), ["spine"] = new(14, -12, 3), ["chest"] = new(16, -16, 6), ["neck"] = new(-10, 12, 0), ["head"] = new(-14, 16, 0),
            ["armR"] = new(-52, -36, -6), ["foreR"] = new(-10, 0, 0), ["handR"] = new(62, 0, 0), ["armL"] = new(28, 0, -30), ["foreL"] = new(-46, 0, 0),
            ["legL"] = new(-46, 14, -4), ["shinL"] = new(48, 0, 0), ["footL"] = new(-12, 0, 0), ["legR"] = new(28, 14, 6), ["shinR"] = new(18, 0, 0), ["footR"] = new(12, 0, 0), ["cloth"] = new(20, 0, -6),
        },
        new Key(0.78f) { ["armR"] = new(-36, 14, 22), ["foreR"] = new(-48, 0, 0), ["handR"] = new(6, 0, 0) },
        Ready(1, 0),
    };

    /// <summary>Raises the bow, draws to the cheek, looses, and follows the arrow with her eyes.</summary>
    public static readonly Clip Shoot = new("Shoot", length: 1.7f)
    {
        new Key(0),
        Aiming(0.4f, 0, Ease.Flow),
        Aiming(0.8f, 1, Ease.InOut),
        Aiming(1, 1.04f, Ease.Flow),
        Aiming(1.06f, 1.3f, Ease.Out),
        Aiming(1.25f, 1.15f, Ease.Flow),
        new Key(1.7f),
    };

    // Sideways to the mark, the left arm towards it; the right hand has drawn the string this far.
    static Key Aiming(float at, float drawn, Ease ease) => new(at, ease)
    {
        Shift = new(0, -0.02f, 0), ["hips"] = new(0, 50, 0), ["spine"] = new(0, 14, 0), ["chest"] = new(-2, 12, 0), ["neck"] = new(0, -30, 0), ["head"] = new(0, -42, 4),
        ["armL"] = new(0, -4, -74), ["foreL"] = new(0, 4, -2), ["handL"] = new(0, 90, 0),
        ["armR"] = new(0, -62 + 84 * drawn, 78), ["foreR"] = new(-20 - 118 * MathF.Min(drawn, 1), 0, 0), ["handR"] = new(0, 0, 0),
        ["legL"] = new(0, -20, -9), ["legR"] = new(0, 20, 9), ["cloth"] = new(4, 0, 0),
    };

    public static Key Ready(float at, float sink) => new(at)
    {
        Shift = new(0, -0.035f - 0.014f * sink, 0), ["hips"] = new(3, 22, 0), ["spine"] = new(5 + sink, -4, 0), ["chest"] = new(5 + 2 * sink, -6, 0), ["neck"] = new(-4, -6, 0), ["head"] = new(-7 - 2 * sink, -8, 0),
        ["armL"] = new(-48 + 2 * sink, 18, -4), ["foreL"] = new(-62 - 2 * sink, 10, 0), ["handL"] = new(0, 0, 0),
        ["armR"] = new(16 - 3 * sink, 0, 24), ["foreR"] = new(-58 - 3 * sink, 0, 0), ["handR"] = new(-14 + 3 * sink, 0, 0),
        ["legL"] = new(-30 - 3 * sink, -20, -5), ["shinL"] = new(26 + 5 * sink, 0, 0), ["footL"] = new(2 - 2 * sink, 0, 0),
        ["legR"] = new(12 - 2 * sink, 4, 7), ["shinR"] = new(20 + 5 * sink, 0, 0), ["footR"] = new(-30 - 3 * sink, 0, 0), ["cloth"] = new(10 + 9 * sink, 0, 6 * sink - 8),
    };

    // One foot has just come down ahead of the other.
    static Key StepDown(float at, string ahead, string behind, float x) => new(at)
    {
        Shift = new(0, -0.03f, 0), ["hips"] = new(2, x * -7, 0), ["spine"] = new(2, x * 5, 0), ["chest"] = new(1, x * 8, 0), ["neck"] = new(0, x * -4, 0), ["head"] = new(-2, x * -2, 0),
        ["leg" + ahead] = new(-27, x * 7, 0), ["shin" + ahead] = new(6, 0, 0), ["foot" + ahead] = new(12 - 27, 0, 0),
        ["leg" + behind] = new(20, x * 7, 0), ["shin" + behind] = new(12, 0, 0), ["foot" + behind] = new(14, 0, 0),
        ["arm" + ahead] = new(24, 0, x * 3), ["fore" + ahead] = new(-14, 0, 0), ["arm" + behind] = new(-26, 0, x * -3), ["fore" + behind] = new(-32, 0, 0), ["cloth"] = new(9, 0, x * 3),
    };

    // The body passes over the standing leg while the other swings through.
    static Key StepOver(float at, string standing, string swinging, float x) => new(at)
    {
        Shift = new(x * 0.018f, 0.004f, 0), ["hips"] = new(2, 0, x * -2), ["spine"] = new(2, 0, x * 1), ["chest"] = new(1, 0, x * 1), ["neck"] = new(0, 0, 0), ["head"] = new(-1, 0, 0),
        ["leg" + standing] = new(-2, 0, x * -1), ["shin" + standing] = new(4, 0, 0), ["foot" + standing] = new(-3, 0, 0),
        ["leg" + swinging] = new(-16, 0, 0), ["shin" + swinging] = new(46, 0, 0), ["foot" + swinging] = new(6, 0, 0),
        ["arm" + standing] = new(2, 0, x * 3), ["fore" + standing] = new(-20, 0, 0), ["arm" + swinging] = new(-2, 0, x * -3), ["fore" + swinging] = new(-22, 0, 0), ["cloth"] = new(13, 0, 0),
    };

    // In the air: one leg has just pushed off, the other reaches ahead.
    static Key Leap(float at, string ahead, string behind, float x) => new(at)
    {
        Shift = new(0, -0.05f, 0), ["hips"] = new(10, x * -12, 0), ["spine"] = new(6, x * 8, 0), ["chest"] = new(4, x * 14, 0), ["neck"] = new(-6, x * -6, 0), ["head"] = new(-10, x * -4, 0),
        ["leg" + ahead] = new(-62, x * 8, 0), ["shin" + ahead] = new(52, 0, 0), ["foot" + ahead] = new(-4, 0, 0),
        ["leg" + behind] = new(30, x * 8, 0), ["shin" + behind] = new(26, 0, 0), ["foot" + behind] = new(34, 0, 0),
        ["arm" + ahead] = new(46, 0, x * 10), ["fore" + ahead] = new(-78, 0, 0), ["arm" + behind] = new(-52, 0, x * -4), ["fore" + behind] = new(-94, 0, 0), ["cloth"] = new(44, 0, x * 5),
    };

    // The leg that was ahead takes the weight, the other is drawn up below the body.
    static Key Land(float at, string standing, string swinging, float x) => new(at)
    {
        Shift = new(x * 0.015f, -0.065f, 0), ["hips"] = new(12, 0, x * -3), ["spine"] = new(9, 0, x * 2), ["chest"] = new(6, 0, 0), ["neck"] = new(-8, 0, 0), ["head"] = new(-14, 0, 0),
        ["leg" + standing] = new(-32, 0, x * -2), ["shin" + standing] = new(38, 0, 0), ["foot" + standing] = new(-16, 0, 0),
        ["leg" + swinging] = new(-20, 0, 0), ["shin" + swinging] = new(108, 0, 0), ["foot" + swinging] = new(30, 0, 0),
        ["arm" + standing] = new(2, 0, x * 10), ["fore" + standing] = new(-84, 0, 0), ["arm" + swinging] = new(-4, 0, x * -6), ["fore" + swinging] = new(-88, 0, 0), ["cloth"] = new(56, 0, 0),
    };
}
