using Engine;

namespace Content;

/// <summary>How Tobric passes the time, of which he has plenty.</summary>
public static class TobricMoves
{
    static readonly Clip fishing = new("TobricFishing", length: 7, loops: true)
    {
        Seated(0), Seated(2, look: 10, rod: 4), Seated(3.6f, look: -4, rod: -3), Seated(4.2f, rod: -16), Seated(4.6f, look: 6, rod: 6), Seated(7),
    };

    // Thumbs behind his braces, he rolls as if there were a deck below him.
    static readonly Clip stands = Motion.Loop([(0, Rolling(0)), (1.2f, Rolling(1)), (2.4f, Rolling(0)), (3.6f, Rolling(-1)), (4.8f, Rolling(0))]);

    /// <summary>He shades his eyes. The sea is still there.</summary>
    static readonly Clip looksOut = new("TobricLooksOut", length: 3.6f) { new Key(0), Shading(0.6f, -1), Shading(2, 1), Shading(2.8f, 0.4f), new Key(3.6f) };

    public static readonly AnimatorStates All = new AnimatorStates
    {
        ["Tobric_Idle"] = stands,
        ["Tobric_Walk"] = Human.Walk,
        ["Tobric_stay"] = stands,
        ["Tobric_stay1"] = new(looksOut) { Then = "Tobric_Idle" },
        ["Tobric_stay2"] = new(Gestures.Stoop) { Then = "Tobric_Idle" },
        ["Tobric_walk"] = Human.Walk,
        ["Tobric_fishing"] = fishing,
    }.WithTalk(hasMien: true).WithCrafts();

    static Posture Rolling(float side) => new()
    {
        Shift = new(0.025f * side, -0.006f, 0),
        Trunk = [(-2, 0, -3 * side), (-3, 0, 3 * side), (-2, 3 * side, 2 * side)],
        Head = [0, (2, 10 * side, -3 * side)],
        Arms = [(30, 0, 20), (-124, 0, -30)],
        LegL = [(-3, -12, -5 + 2 * side), 6, 0],
        LegR = [(-3, 12, 5 + 2 * side), 6, 0],
    };

    static Key Shading(float at, float side) => new(at)
    {
        ["spine"] = new(4, 10 * side, 0), ["chest"] = new(4, 12 * side, 0), ["head"] = new(-4, 16 * side, 0),
        ["armR"] = new(-118, -30, 0), ["foreR"] = new(-104, 0, 0), ["handR"] = new(0, 0, 20),
    };

    static Key Seated(float at, float look = 0, float rod = 0) => new(at)
    {
        Shift = new(0, -0.26f, 0),
        ["spine"] = new(4, 0, 0), ["chest"] = new(4, 0, 0), ["head"] = new(4, look, 0),
        ["armL"] = new(-30, 24, 4), ["foreL"] = new(-70, 0, 0),
        ["armR"] = new(-38 + rod, -10, -4), ["foreR"] = new(-48, 0, 0),
        ["legL"] = new(-80, -16, 0), ["shinL"] = new(76, 0, 0),
        ["legR"] = new(-80, 16, 0), ["shinR"] = new(72, 0, 0), ["footR"] = new(8, 0, 0),
    };
}
