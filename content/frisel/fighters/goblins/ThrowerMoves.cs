using Engine;
using static Content.Frisel.GoblinPoses;

namespace Content.Frisel;

/// <summary>How the small ones fight: from where no sword reaches, until the chief needs them.</summary>
public static class ThrowerMoves
{
    /// <summary>From one foot to the other, the dagger at the ear.</summary>
    public static readonly Clip Lurk = new("Lurk", length: 1.1f, loops: true) { Lurking(0, -1), Lurking(0.27f, 0), Lurking(0.55f, 1), Lurking(0.82f, 0), Lurking(1.1f, -1) };

    /// <summary>Runs in from behind, and jumps to its place.</summary>
    public static readonly Clip Enter = new("Enter", length: 1)
    {
        Leaping(0, -2.6f, 0.1f, 0.2f), Leaping(0.18f, -2, 0, -0.1f), Leaping(0.36f, -1.4f, 0.12f, 0.2f), Leaping(0.5f, -0.9f, 0, -0.1f),
        Leaping(0.68f, -0.25f, 0.36f, 0.9f, Ease.Out), Armed(0.84f, 0.2f, -0.2f, 0.1f, Ease.In), Lurking(1, 0),
    };

    /// <summary>The whole body bends back like a bow, the free hand takes aim. That is the time to raise a shield.</summary>
    public static readonly Clip ThrowCharge = new("ThrowCharge", length: 0.85f) { Lurking(0, 0), Drawn(0.3f, 0.85f, Ease.Out), Drawn(0.62f, 1), Drawn(0.85f, 1.12f) };
    public static readonly Clip Throw = new("Throw", length: 0.4f) { Drawn(0, 1.12f), Drawn(0.08f, 1.25f), Armed(0.2f, 0, 0.3f, 0.5f, Ease.In), Armed(0.28f, -0.5f, -0.7f, 0.6f, Ease.Out), Armed(0.4f, -0.5f, -0.65f, 0.55f) };
    /// <summary>Fetches the next dagger from behind its back.</summary>
    public static readonly Clip ThrowReturn = new("ThrowReturn", length: 0.8f) { Armed(0, -0.5f, -0.65f, 0.55f), Reaching(0.36f), Reaching(0.46f), Lurking(0.8f, 0) };

    public static readonly Clip Hit = new("Hit", length: 0.25f) { Lurking(0, 0), Dizzy(0.07f, 1.8f, 1, Ease.Out), Dizzy(0.25f, 1.4f, 1) };
    public static readonly Clip HitEnd = new("HitEnd", length: 0.4f) { Dizzy(0, 1.4f, 1), Lurking(0.4f, 0) };

    /// <summary>Crouches lower and lower: now it wants to know.</summary>
    public static readonly Clip PounceCharge = new("PounceCharge", length: 0.72f) { Lurking(0, 0), Armed(0.25f, 0.4f, -0.3f, -0.1f, Ease.Out), Armed(0.55f, 0.4f, -0.5f, -0.3f), Armed(0.72f, 0.4f, -0.55f, -0.35f) };
    /// <summary>High through the air, the dagger over its head. It hangs there for as long as the hero needs.</summary>
    public static readonly Clip Pounce = new("Pounce", length: 0.95f)
    {
        Armed(0, 0.4f, -0.55f, -0.35f), Leaping(0.16f, 0.12f, 0.62f, 0.9f, Ease.Out), Leaping(0.42f, 0.3f, 0.72f, 1.05f), Leaping(0.66f, 0.42f, 0.5f, 0.8f), Armed(0.8f, 0, -0.4f, 1.15f, Ease.In), Armed(0.95f, 0, -0.5f, 1.1f),
    };
    public static readonly Clip PounceReturn = new("PounceReturn", length: 0.6f) { Armed(0, 0, -0.5f, 1.2f), Leaping(0.3f, 0.3f, 0.14f, 0.1f), Lurking(0.6f, 0) };

    /// <summary>Struck out of the air, the way the blade went: across is -1 for its left, up is 1 for a cut from below.</summary>
    public static Clip Fall(string name, float across, float up) => new(name, length: 1.1f)
    {
        Leaping(0, 0.4f, 0.45f, 0.6f),
        Flung(0.1f, across, up, 0.2f, 0.5f + 0.14f * up, Ease.Out),
        Flung(0.3f, across * 1.7f, up, -0.25f, 0.42f + 0.34f * up),
        Landed(0.56f, across * 2, up, -0.6f, 0, Ease.In),
        Landed(0.66f, across * 2.1f, up, -0.72f, 0.07f, Ease.Out),
        Landed(0.78f, across * 2.2f, up, -0.8f, 0, Ease.In),
        Landed(1.1f, across * 2.2f, up, -0.82f, 0),
    };

    static Key Lurking(float at, float side) => new(at)
    {
        Shift = new(0.035f * side, -0.1f + 0.03f * side * side, 0), ["hips"] = new(10, 14, -3 * side), ["spine"] = new(8, 4, 3 * side), ["chest"] = new(6, 8, 3 * side), ["neck"] = new(-8, -12, 0), ["head"] = new(-12, -16, -8 * side),
        ["armR"] = new(-62, 34, 30), ["foreR"] = new(-104, 0, 0), ["handR"] = new(10 + 14 * side, 0, 0), ["armL"] = new(-44, 10, -10), ["foreL"] = new(-56, 0, 0), ["handL"] = new(16 - 16 * side, 0, 0),
        ["legL"] = new(-58 + 8 * side, -26, -7), ["shinL"] = new(62 - 10 * side, 0, 0), ["footL"] = new(-14, 0, 0), ["legR"] = new(-42 - 8 * side, 10, 7), ["shinR"] = new(62 + 10 * side, 0, 0), ["footR"] = new(-28, 0, 0),
    };

    static Key Drawn(float at, float far, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0, -0.04f, -0.12f * far), ["hips"] = new(-8 * far, 16 * far, 0), ["spine"] = new(-8 * far, 8 * far, 4 * far), ["chest"] = new(-10 * far, 8 * far, 6 * far), ["neck"] = new(6, -14 * far, 0), ["head"] = new(14 * far, -16 * far, -6),
        ["armR"] = new(-122, 0, 54), ["foreR"] = new(-48 * far, 0, 0), ["handR"] = new(66, 0, 0), ["armL"] = new(-62, -6, -10), ["foreL"] = new(-4, 0, 0), ["handL"] = new(-30, 0, 0),
        ["legL"] = new(-62 * far, -24 * far, -8), ["shinL"] = new(30, 0, 0), ["footL"] = new(14, 0, 0), ["legR"] = new(-14, 4, 10), ["shinR"] = new(58 * far, 0, 0), ["footR"] = new(-36, 0, 0),
    };

    static Key Reaching(float at) => new(at)
    {
        Shift = new(0, -0.09f, 0), ["hips"] = new(10, 24, 0), ["spine"] = new(10, 8, 0), ["chest"] = new(8, 12, 0), ["neck"] = new(-8, -20, 0), ["head"] = new(-14, -24, 0),
        ["armR"] = new(36, 0, 30), ["foreR"] = new(-74, -50, 0), ["handR"] = new(0, 0, 0), ["armL"] = new(-50, 10, -12), ["foreL"] = new(-60, 0, 0),
        ["legL"] = new(-56, -30, -7), ["shinL"] = new(60, 0, 0), ["footL"] = new(-14, 0, 0), ["legR"] = new(-42, 4, 7), ["shinR"] = new(62, 0, 0), ["footR"] = new(-28, 0, 0),
    };

    static Key Flung(float at, float across, float up, float ahead, float height, Ease ease = Ease.Flow) => new(at, ease)
    {
        Shift = new(0.28f * across, height, ahead), ["hips"] = new(-46 - 20 * up, 60 * across, 30 * across), ["spine"] = new(-20, 10 * across, 10 * across), ["chest"] = new(-24, 14 * across, 10 * across), ["neck"] = new(-10, 0, 0), ["head"] = new(-20, -10 * across, 0),
        ["armR"] = new(-70, 0, 80), ["foreR"] = new(-10, 0, 0), ["handR"] = new(20, 0, 0), ["armL"] = new(-70, 0, -80), ["foreL"] = new(-10, 0, 0), ["handL"] = new(20, 0, 0),
        ["legL"] = new(-56, 0, -20), ["shinL"] = new(20, 0, 0), ["footL"] = new(30, 0, 0), ["legR"] = new(-40, 0, 24), ["shinR"] = new(30, 0, 0), ["footR"] = new(30, 0, 0),
    };

    static Key Landed(float at, float across, float up, float ahead, float height, Ease ease = Ease.Flow)
    {
        var key = Down(at, 1, 14 * across, 0, height, ease);
        key.Shift = new(0.28f * across, -0.31f + height, ahead * (1 + 0.3f * up));
        return key;
    }
}
