/*
 * Poses the wolf for standing, walking, running and a single quick bite, as clips of timed keys.
 * The three looping clips end on the same pose they begin with, placed exactly at the clip's
 * length; if either end or the length is changed alone, the loop jerks. Walk is one pose, Pace,
 * with its weight flipped from 1 to -1 and back, which swaps the diagonal pairs: at 1 the left
 * foreleg is at -24 degrees and the right at 16. A key names only the bones it cares about, so
 * Idle mentions the left hind leg in its first and last keys alone.
 */
using Engine;

namespace Content.Frisel;

/// <summary>How the wolf moves. Its forelegs are arms, its hind legs bend at knee and heel.</summary>
public static class WolfMoves
{
    /// <summary>Stands low, sniffs, flicks its tail.</summary>
    public static readonly Clip Idle = new("Idle", length: 4.5f, loops: true)
    {
        new Key(0) { Shift = new(0, -0.012f, 0), ["neck"] = new(16, 0, 0), ["head"] = new(-8, 0, 0), ["jaw"] = new(0, 0, 0), ["tail"] = new(4, 0, 0), ["tailTip"] = new(0, 0, 0), ["legL"] = new(3, 0, 0), ["shinL"] = new(-4, 0, 0), ["footL"] = new(2, 0, 0) },
        new Key(1.3f) { ["neck"] = new(22, 14, 0), ["head"] = new(-14, 10, 6), ["jaw"] = new(8, 0, 0), ["tail"] = new(0, 12, 0), ["tailTip"] = new(0, 10, 0) },
        new Key(2.3f) { ["neck"] = new(18, 12, 0), ["head"] = new(-10, 8, 0), ["jaw"] = new(2, 0, 0), ["tail"] = new(6, -4, 0), ["tailTip"] = new(-4, -12, 0) },
        new Key(3.4f) { Shift = new(0, -0.02f, 0), ["neck"] = new(26, -12, 0), ["head"] = new(-16, -10, -5), ["jaw"] = new(9, 0, 0), ["tail"] = new(2, -12, 0), ["tailTip"] = new(0, -8, 0) },
        new Key(4.5f) { Shift = new(0, -0.012f, 0), ["neck"] = new(16, 0, 0), ["head"] = new(-8, 0, 0), ["jaw"] = new(0, 0, 0), ["tail"] = new(4, 0, 0), ["tailTip"] = new(0, 0, 0), ["legL"] = new(3, 0, 0), ["shinL"] = new(-4, 0, 0), ["footL"] = new(2, 0, 0) },
    };

    /// <summary>On four paws, one at a time, with its nose to the ground.</summary>
    public static readonly Clip Walk = new("Walk", length: 1, loops: true)
    {
        Pace(0, 1),
        Pace(0.5f, -1),
        Pace(1, 1),
    };

    /// <summary>A gallop: gathered, flung forward from the hind legs, stretched, caught on the forelegs.</summary>
    public static readonly Clip Run = new("Run", length: 0.52f, loops: true)
    {
        Gathered(0),
        new Key(0.14f)
        {
            Shift = new(0, -0.06f, 0), ["hips"] = new(-12, 0, 0), ["spine"] = new(6, 0, 0), ["chest"] = new(2, 0, 0), ["neck"] = new(14, 0, 0), ["head"] = new(-8, 0, 0),
            ["legL"] = new(30, 0, 0), ["shinL"] = new(10, 0, 0), ["footL"] = new(8, 0, 0), ["legR"] = new(22, 0, 0), ["shinR"] = new(14, 0, 0), ["footR"] = new(10, 0, 0),
            ["armL"] = new(-34, 0, 0), ["foreL"] = new(34, 0, 0), ["handL"] = new(16, 0, 0), ["armR"] = new(-46, 0, 0), ["foreR"] = new(44, 0, 0), ["handR"] = new(20, 0, 0), ["tail"] = new(40, 0, 0), ["tailTip"] = new(14, 0, 0),
        },
        new Key(0.27f)
        {
            Shift = new(0, -0.1f, 0), ["hips"] = new(2, 0, 0), ["spine"] = new(-4, 0, 0), ["chest"] = new(-4, 0, 0), ["neck"] = new(24, 0, 0), ["head"] = new(-14, 0, 0),
            ["legL"] = new(46, 0, 0), ["shinL"] = new(6, 0, 0), ["footL"] = new(26, 0, 0), ["legR"] = new(38, 0, 0), ["shinR"] = new(14, 0, 0), ["footR"] = new(30, 0, 0),
            ["armL"] = new(-58, 0, 0), ["foreL"] = new(6, 0, 0), ["handL"] = new(10, 0, 0), ["armR"] = new(-66, 0, 0), ["foreR"] = new(10, 0, 0), ["handR"] = new(10, 0, 0), ["tail"] = new(52, 0, 0), ["tailTip"] = new(20, 0, 0),
        },
        new Key(0.4f)
        {
            Shift = new(0, 0.1f, 0), ["hips"] = new(12, 0, 0), ["spine"] = new(2, 0, 0), ["chest"] = new(4, 0, 0), ["neck"] = new(10, 0, 0), ["head"] = new(-16, 0, 0),
            ["legL"] = new(6, 0, 0), ["shinL"] = new(34, 0, 0), ["footL"] = new(-10, 0, 0), ["legR"] = new(-4, 0, 0), ["shinR"] = new(40, 0, 0), ["footR"] = new(-14, 0, 0),
            ["armL"] = new(-14, 0, 0), ["foreL"] = new(-4, 0, 0), ["handL"] = new(0, 0, 0), ["armR"] = new(-26, 0, 0), ["foreR"] = new(0, 0, 0), ["handR"] = new(0, 0, 0), ["tail"] = new(44, 0, 0), ["tailTip"] = new(6, 0, 0),
        },
        Gathered(0.52f),
    };

    /// <summary>Sinks back, springs, snaps, and is out of reach again.</summary>
    public static readonly Clip Bite = new("Bite", length: 1.1f)
    {
        new Key(0) { ["neck"] = new(16, 0, 0), ["head"] = new(-8, 0, 0), ["tail"] = new(4, 0, 0) },
        new Key(0.35f, Ease.Out)
        {
            Shift = new(0, -0.1f, -0.22f), ["hips"] = new(8, 0, 0), ["spine"] = new(2, 0, 0), ["chest"] = new(6, 0, 0), ["neck"] = new(30, 0, 0), ["head"] = new(-34, 0, 0), ["jaw"] = new(6, 0, 0),
            ["legL"] = new(-22, 0, 0), ["shinL"] = new(26, 0, 0), ["footL"] = new(-20, 0, 0), ["legR"] = new(-22, 0, 0), ["shinR"] = new(26, 0, 0), ["footR"] = new(-20, 0, 0),
            ["armL"] = new(-88, 0, 0), ["foreL"] = new(94, 0, 0), ["handL"] = new(-24, 0, 0), ["armR"] = new(-84, 0, 0), ["foreR"] = new(92, 0, 0), ["handR"] = new(-24, 0, 0), ["tail"] = new(30, 0, 0),
        },
        new Key(0.47f, Ease.In)
        {
            Shift = new(0, -0.05f, 0.38f), ["hips"] = new(-16, 0, 0), ["spine"] = new(0, 0, 0), ["chest"] = new(-4, 0, 0), ["neck"] = new(6, 0, 0), ["head"] = new(-14, 0, 14), ["jaw"] = new(44, 0, 0),
            ["legL"] = new(46, 0, 0), ["shinL"] = new(-4, 0, 0), ["footL"] = new(12, 0, 0), ["legR"] = new(46, 0, 0), ["shinR"] = new(-4, 0, 0), ["footR"] = new(12, 0, 0),
            ["armL"] = new(-34, 0, 0), ["foreL"] = new(26, 0, 0), ["handL"] = new(20, 0, 0), ["armR"] = new(-44, 0, 0), ["foreR"] = new(36, 0, 0), ["handR"] = new(20, 0, 0), ["tail"] = new(46, 0, 0),
        },
        new Key(0.54f, Ease.Out) { ["neck"] = new(20, 0, 0), ["head"] = new(4, 10, -12), ["jaw"] = new(0, 0, 0) },
        new Key(0.66f) { ["neck"] = new(18, 0, 0), ["head"] = new(0, -12, 10), ["jaw"] = new(0, 0, 0) },
        new Key(1.1f),
    };

    // The diagonal pairs of legs take turns.
    static Key Pace(float at, float x) => new(at)
    {
        Shift = new(0, -0.03f, 0), ["hips"] = new(0, 3 * x, 0), ["chest"] = new(2, -4 * x, 0), ["neck"] = new(26, 3 * x, 0), ["head"] = new(-20, 0, 0), ["tail"] = new(14, 10 * x, 0),
        ["armL"] = new(-4 - 20 * x, 0, 0), ["foreL"] = new(12, 0, 0), ["handL"] = new(0, 0, 0), ["armR"] = new(-4 + 20 * x, 0, 0), ["foreR"] = new(12, 0, 0), ["handR"] = new(0, 0, 0),
        ["legL"] = new(4 + 20 * x, 0, 0), ["shinL"] = new(6, 0, 0), ["footL"] = new(-4, 0, 0), ["legR"] = new(4 - 20 * x, 0, 0), ["shinR"] = new(6, 0, 0), ["footR"] = new(-4, 0, 0),
    };

    /// <summary>
    /// The moment of the gallop when all four legs are under the body: the hind legs reach forward
    /// to -52 and -40 degrees, the forelegs back to 26 and 14, and the spine is bent more than in
    /// any other key of Run. Left and right differ by 12 degrees, so the paws do not move as pairs.
    /// It is a method because Run needs it twice, at 0 and at 0.52, and both must be equal for the
    /// loop to close. The push comes straight after: the left hind leg swings from -52 to 30 in
    /// 0.14 s.
    /// </summary>
    static Key Gathered(float at) => new(at)
    {
        Shift = new(0, -0.06f, 0), ["hips"] = new(4, 0, 0), ["spine"] = new(14, 0, 0), ["chest"] = new(8, 0, 0), ["neck"] = new(-4, 0, 0), ["head"] = new(-12, 0, 0),
        ["legL"] = new(-52, 0, 0), ["shinL"] = new(34, 0, 0), ["footL"] = new(-10, 0, 0), ["legR"] = new(-40, 0, 0), ["shinR"] = new(30, 0, 0), ["footR"] = new(-8, 0, 0),
        ["armL"] = new(26, 0, 0), ["foreL"] = new(14, 0, 0), ["handL"] = new(30, 0, 0), ["armR"] = new(14, 0, 0), ["foreR"] = new(30, 0, 0), ["handR"] = new(34, 0, 0), ["tail"] = new(34, 0, 0), ["tailTip"] = new(-6, 0, 0),
    };
}
