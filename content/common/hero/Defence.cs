using Engine;

namespace Content;

/// <summary>How people with a shield guard themselves, and how they take what comes through.</summary>
public static class Defence
{
    const float StepAside = 0.8f;

    public static readonly Clip BlockStart = new("BlockStart", length: 0.15f) { Human.Ready(0, 0), Shielded(0.1f, 1.12f, Ease.Out), Shielded(0.15f, 1) };
    public static readonly Clip BlockLoop = new("BlockLoop", length: 0.8f, loops: true) { Shielded(0, 1), Shielded(0.4f, 0.95f), Shielded(0.8f, 1) };
    public static readonly Clip BlockEnd = new("BlockEnd", length: 0.3f) { Shielded(0, 1), Human.Ready(0.3f, 0) };

    /// <summary>The shield holds. He gives way by a hand's breadth, and stands again.</summary>
    public static readonly Clip BlockHit = new("BlockHit", length: 0.18f) { Shielded(0, 1), Pushed(0.06f, 1, Ease.Out), Pushed(0.18f, 0.9f) };
    public static readonly Clip BlockHitEnd = new("BlockHitEnd", length: 0.25f) { Pushed(0, 0.9f), Shielded(0.25f, 1) };

    // Not mirrored: sword and shield stay in their hands.
    public static readonly Clip EvadeLeftStart = EvadeStart("EvadeLeftStart", -1), EvadeRightStart = EvadeStart("EvadeRightStart", 1);
    public static readonly Clip EvadeLeftLoop = EvadeLoop("EvadeLeftLoop", -1), EvadeRightLoop = EvadeLoop("EvadeRightLoop", 1);
    public static readonly Clip EvadeLeftEnd = EvadeEnd("EvadeLeftEnd", -1), EvadeRightEnd = EvadeEnd("EvadeRightEnd", 1);

    public static readonly Clip Hit = new("Hit", length: 0.25f) { Human.Ready(0, 0), Struck(0.07f, 0, 1.1f, Ease.Out), Struck(0.25f, 0, 0.9f) };
    public static readonly Clip HitEnd = new("HitEnd", length: 0.4f) { Struck(0, 0, 0.9f), Human.Ready(0.4f, 0) };
    /// <summary>Named after the side to which the blow goes on, and he with it.</summary>
    public static readonly Clip HitLeft = new("HitLeft", length: 0.25f) { Human.Ready(0, 0), Struck(0.07f, 1, 1.1f, Ease.Out), Struck(0.25f, 1, 0.9f) };
    public static readonly Clip HitLeftEnd = new("HitLeftEnd", length: 0.4f) { Struck(0, 1, 0.9f), Human.Ready(0.4f, 0) };
    public static readonly Clip HitRight = new("HitRight", length: 0.25f) { Human.Ready(0, 0), Struck(0.07f, -1, 1.1f, Ease.Out), Struck(0.25f, -1, 0.9f) };
    public static readonly Clip HitRightEnd = new("HitRightEnd", length: 0.4f) { Struck(0, -1, 0.9f), Human.Ready(0.4f, 0) };

    /// <summary>Caught on the way aside: he is thrown back where he came from.</summary>
    public static readonly Clip CaughtLeft = CaughtStart("CaughtLeft", -1), CaughtRight = CaughtStart("CaughtRight", 1);
    public static readonly Clip CaughtLeftEnd = CaughtEnd("CaughtLeftEnd", -1), CaughtRightEnd = CaughtEnd("CaughtRightEnd", 1);

    /// <summary>Off his feet and on his back. There he stays, if it was the last blow.</summary>
    public static readonly Clip Fall = new("Fall", length: 0.6f)
    {
        Human.Ready(0, 0),
        new Key(0.12f, Ease.Out)
        {
            Shift = new(0, 0.04f, -0.3f), ["hips"] = new(-30, 10, 0), ["spine"] = new(20, 0, 0), ["chest"] = new(18, 0, 0), ["neck"] = new(20, 0, 0), ["head"] = new(20, 0, 0),
            ["armL"] = new(-80, 0, -30), ["foreL"] = new(-20, 0, 0), ["armR"] = new(-80, 0, 30), ["foreR"] = new(-20, 0, 0), ["handR"] = new(20, 0, 0),
            ["legL"] = new(-50, 0, -8), ["shinL"] = new(20, 0, 0), ["legR"] = new(-40, 0, 8), ["shinR"] = new(30, 0, 0), ["footL"] = new(20, 0, 0), ["footR"] = new(20, 0, 0), ["cloth"] = new(-20, 0, 0),
        },
        Lying(0.36f, 0.06f, Ease.In),
        Lying(0.45f, 0.11f, Ease.Out),
        Lying(0.6f, 0),
    };

    public static readonly Clip StandUp = new("StandUp", length: 0.85f)
    {
        Lying(0, 0),
        new Key(0.38f)
        {
            Shift = new(0, -0.5f, -0.3f), ["hips"] = new(10, 20, 0), ["spine"] = new(24, 0, 0), ["chest"] = new(20, 0, 0), ["neck"] = new(-16, 0, 0), ["head"] = new(-20, -10, 0),
            ["armL"] = new(-40, 0, -20), ["foreL"] = new(-40, 0, 0), ["armR"] = new(10, 0, 24), ["foreR"] = new(-30, 0, 0), ["handR"] = new(10, 0, 0),
            ["legL"] = new(-100, -20, -8), ["shinL"] = new(110, 0, 0), ["footL"] = new(-16, 0, 0), ["legR"] = new(-20, 0, 6), ["shinR"] = new(120, 0, 0), ["footR"] = new(20, 0, 0), ["cloth"] = new(20, 0, 0),
        },
        Human.Ready(0.85f, 0),
    };

    static Clip EvadeStart(string name, float side) => new(name, length: 0.2f) { Human.Ready(0, 0), Aside(0.12f, side, 0.85f, Ease.Out), Aside(0.2f, side, 1) };
    static Clip EvadeLoop(string name, float side) => new(name, length: 0.5f, loops: true) { Aside(0, side, 1), Aside(0.25f, side, 1.03f), Aside(0.5f, side, 1) };
    static Clip EvadeEnd(string name, float side) => new(name, length: 0.3f) { Aside(0, side, 1), Human.Ready(0.3f, 0) };
    static Clip CaughtStart(string name, float side) => new(name, length: 0.25f) { Aside(0, side, 1), Caught(0.08f, side, 1.1f, Ease.Out), Caught(0.25f, side, 0.9f) };
    static Clip CaughtEnd(string name, float side) => new(name, length: 0.4f) { Caught(0, side, 0.9f), Aside(0.4f, side, 1) };

    static Key Shielded(float at, float firm, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0, -0.1f * firm, -0.04f * firm), ["hips"] = new(6, 26, 0), ["spine"] = new(10 * firm, -6, 0), ["chest"] = new(10 * firm, -10, 0), ["neck"] = new(-6, -4, 0), ["head"] = new(-12, -8, 0),
        ["armL"] = new(-74 * firm, 34, 10), ["foreL"] = new(-64, 34, 0), ["handL"] = new(0, 0, 0), ["armR"] = new(26, 0, 28), ["foreR"] = new(-74, 0, 0), ["handR"] = new(-4, 0, 0),
        ["legL"] = new(-46 * firm, -24, -6), ["shinL"] = new(48 * firm, 0, 0), ["footL"] = new(-8, 0, 0), ["legR"] = new(6, 2, 9), ["shinR"] = new(42 * firm, 0, 0), ["footR"] = new(-42, 0, 0), ["cloth"] = new(12, 0, -6),
    };

    static Key Pushed(float at, float force, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0, -0.13f * force, -0.24f * force), ["hips"] = new(0, 30, 0), ["spine"] = new(14, -4, 0), ["chest"] = new(16, -6, 0), ["neck"] = new(-2, -6, 0), ["head"] = new(4, -12, 0),
        ["armL"] = new(-62, 26, 14), ["foreL"] = new(-92, 34, 0), ["armR"] = new(34, 0, 36), ["foreR"] = new(-64, 0, 0),
        ["legL"] = new(-58, -28, -6), ["shinL"] = new(44, 0, 0), ["footL"] = new(8, 0, 0), ["legR"] = new(-2, -2, 9), ["shinR"] = new(56, 0, 0), ["footR"] = new(-50, 0, 0), ["cloth"] = new(-6, 0, 0),
    };

    // A long step to the left (-1) or the right, ducked under what comes, with the eyes on the enemy.
    static Key Aside(float at, float side, float far, Ease ease = Ease.Flow)
    {
        var (lean, bent, stretched) = (-side * far, side < 0 ? "L" : "R", side < 0 ? "R" : "L");
        return new(at, ease)
        {
            Shift = new(StepAside * side * far, -0.24f * far, -0.1f), ["hips"] = new(16, 10, 16 * lean), ["spine"] = new(14, 0, 8 * lean), ["chest"] = new(12, 4, 8 * lean), ["neck"] = new(-12, 0, -10 * lean), ["head"] = new(-18, -6, -14 * lean),
            ["armL"] = new(-52, 14, -14), ["foreL"] = new(-66, 10, 0), ["armR"] = new(6, 0, 32), ["foreR"] = new(-60, 0, 0), ["handR"] = new(-6, 0, 0), ["cloth"] = new(10, 0, 24 * lean),
            ["leg" + bent] = new(-72, 10 * side, -22 * lean), ["shin" + bent] = new(86, 0, 0), ["foot" + bent] = new(-26, 0, -6 * side),
            ["leg" + stretched] = new(-22, -4 * side, 26 * lean), ["shin" + stretched] = new(26, 0, 0), ["foot" + stretched] = new(-16, 0, -24 * lean),
        };
    }

    static Key Caught(float at, float side, float force, Ease ease = Ease.Flow)
    {
        var (lean, bent, stretched) = (side * force, side < 0 ? "L" : "R", side < 0 ? "R" : "L");
        return new(at, ease)
        {
            Shift = new(StepAside * side - 0.22f * lean, -0.2f, -0.2f * force), ["hips"] = new(-6, -20 * side, 10 * lean), ["spine"] = new(18, -10 * side, 8 * side), ["chest"] = new(20, -12 * side, 10 * side), ["neck"] = new(10, 0, 10 * side), ["head"] = new(14, -20 * side, 14 * lean),
            ["armL"] = new(-30, 0, -60 * force), ["foreL"] = new(-30, 0, 0), ["armR"] = new(-40, 0, 50 * force), ["foreR"] = new(-30, 0, 0), ["cloth"] = new(-10, 0, 20 * side),
            ["leg" + bent] = new(-56, 10 * side, 14 * side), ["shin" + bent] = new(70, 0, 0), ["foot" + bent] = new(-8, 0, 0),
            ["leg" + stretched] = new(-20, -4 * side, -16 * side), ["shin" + stretched] = new(50, 0, 0), ["foot" + stretched] = new(-24, 0, 0),
        };
    }

    // Side -1: the blow came from the left and throws him to the right.
    static Key Struck(float at, float side, float force, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(-0.14f * side * force, -0.08f * force, -0.26f * force), ["hips"] = new(-4, 18 - 20 * side * force, 0), ["spine"] = new(16 * force, -12 * side, 8 * side * force), ["chest"] = new(18 * force, -16 * side, 10 * side * force), ["neck"] = new(8, -8 * side, 0), ["head"] = new(14 * force, -22 * side * force, 10 * side),
        ["armL"] = new(-36, 10, -40 * force), ["foreL"] = new(-46, 0, 0), ["armR"] = new(-26, 0, 46 * force), ["foreR"] = new(-34, 0, 0), ["handR"] = new(10, 0, 0),
        ["legL"] = new(-46, -16, -6), ["shinL"] = new(40, 0, 0), ["footL"] = new(4, 0, 0), ["legR"] = new(0, 4, 9), ["shinR"] = new(40, 0, 0), ["footR"] = new(-38, 0, 0), ["cloth"] = new(-16, 0, 14 * side),
    };

    static Key Lying(float at, float bounce, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0, -0.7f + bounce, -0.75f), ["hips"] = new(-88, 8, 0), ["spine"] = new(-2, 0, 0), ["chest"] = new(2, 0, 0), ["neck"] = new(4 + 60 * bounce, 0, 0), ["head"] = new(2 + 60 * bounce, 14, 0),
        ["armL"] = new(-16 - 200 * bounce, 0, -50), ["foreL"] = new(-20, 0, 0), ["armR"] = new(-10 - 200 * bounce, 0, 56), ["foreR"] = new(-16, 0, 0), ["handR"] = new(40, 0, 0),
        ["legL"] = new(-34 - 100 * bounce, 0, -10), ["shinL"] = new(60, 0, 0), ["footL"] = new(10, 0, 0), ["legR"] = new(-6 - 100 * bounce, 0, 12), ["shinR"] = new(14, 0, 0), ["footR"] = new(24, 0, 0), ["cloth"] = new(0, 0, 0),
    };
}
