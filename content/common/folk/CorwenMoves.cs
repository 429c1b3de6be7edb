/*
 * Holds the clips for Corwen and files them under the names that his animator plays. Standing is a
 * loop of whole postures; sitting and cowering are built from keys that name single bones. Loops
 * end on the pose they began with, so that no jump shows when they start again.
 */
using Engine;

namespace Content;

/// <summary>How Corwen waits for the worst: standing, sitting, and on his roof.</summary>
public static class CorwenMoves
{
    /// <summary>
    /// A sigh of 1 straightens the spine from 14 to 14 - 8 = 6, and -0.6 lets it sink to 18.8.
    /// </summary>
    static readonly Clip sit = new("CorwenSit", length: 6, loops: true) { Seated(0), Seated(2, look: 18), Seated(3.4f, sigh: 1), Seated(4.4f, sigh: -0.6f), Seated(6) };

    static readonly Clip scared = Scared();

    // He holds on to himself, since nobody else does, and looks behind him.
    static readonly Clip stands = Motion.Loop([(0, Huddled(0)), (1.4f, Huddled(6)), (1.9f, Huddled(52)), (2.9f, Huddled(48)), (3.5f, Huddled(0)), (5, Huddled(-8)), (5.4f, Huddled(-44)), (6, Huddled(-40)), (6.8f, Huddled(0))]);

    /// <summary>
    /// Must stay below the three clips, which it reads as soon as it is built.
    /// </summary>
    public static readonly AnimatorStates All = new AnimatorStates
    {
        ["Corwen_Idle"] = stands,
        ["Corwen_Idle_Sit"] = sit,
        ["Corwen_Scared"] = scared,
        ["Corwen_Walk"] = Human.Walk,
    }.WithTalk(hasMien: true).WithCrafts();

    /// <summary>
    /// The turn is shared out over trunk and head, 0.1 + 0.2 + 0.3 + 0.6 = 1.2 times look: 52 turns
    /// the face by about 62 degrees. What is not named here stays as in Human.Resting.
    /// </summary>
    static Posture Huddled(float look) => Human.Resting with
    {
        Trunk = [(2, 4, -2), (8, look * 0.1f, 2), (9, look * 0.2f, 1)],
        Head = [(-4, look * 0.3f, 0), (-10, look * 0.6f, 0)],
        ArmL = [(-24, 62, -6), -104],
        ArmR = [(-14, -62, 6), -112],
    };

    // His knees knock all the time. First he peers over the edge, then he waves both arms for help.
    static Clip Scared()
    {
        // Keep it even: the last key then has i % 2 = 0 like the first, and the loop closes.
        const int shivers = 32;
        // 32 × 0.125 makes a clip of 4 seconds.
        const float shiver = 0.125f;
        var clip = new Clip("CorwenScared", shivers * shiver, loops: true)
        {
            Peering(0, -1),
            Peering(0.9f, 1),
            Peering(1.8f, -0.4f),
            Flailing(2.2f, -1),
            Flailing(2.5f, 1),
            Flailing(2.8f, -1),
            Flailing(3.1f, 1),
            Flailing(3.4f, -1),
            Peering(shivers * shiver, -1),
        };
        // Lays 33 knee keys, both ends included, over the keys above. They do not clash, since
        // Knees sets the shift and the legs, and the others only what is above the hips.
        for (var i = 0; i <= shivers; i++) clip.Add(Knees(i * shiver, i % 2));
        return clip;
    }

    /// <summary>
    /// The bends cancel out, -34 + 58 - 24 = 0, which keeps the soles level. Together is 0 or 1 and
    /// turns the legs by 10 or 19.
    /// </summary>
    static Key Knees(float at, float together) => new(at)
    {
        Shift = new(0, -0.1f, -0.04f),
        ["legL"] = new(-34, 10 + 9 * together, 0), ["shinL"] = new(58, 0, 0), ["footL"] = new(-24, 0, 0),
        ["legR"] = new(-34, -10 - 9 * together, 0), ["shinR"] = new(58, 0, 0), ["footR"] = new(-24, 0, 0),
    };

    static Key Peering(float at, float side) => new(at)
    {
        ["spine"] = new(16, 8 * side, 0), ["chest"] = new(10, 8 * side, 0), ["head"] = new(6, 22 * side, 0), ["cloth"] = new(0, 0, 14 * side),
        ["armL"] = new(-48, 26, 0), ["foreL"] = new(-112, 0, 0),
        ["armR"] = new(-48, -26, 0), ["foreR"] = new(-112, 0, 0),
    };

    /// <summary>
    /// Side is added to both arms without mirroring: at 1 they stand at -16 and 68, at -1 at -68
    /// and 16, so they sway the same way.
    /// </summary>
    static Key Flailing(float at, float side) => new(at)
    {
        ["spine"] = new(0, 0, 5 * side), ["chest"] = new(-6, 0, 5 * side), ["head"] = new(-14, 0, 0), ["cloth"] = new(10, 0, -24 * side),
        ["armL"] = new(-135, -42 + 26 * side, 0), ["foreL"] = new(-20, 0, 0),
        ["armR"] = new(-135, 42 + 26 * side, 0), ["foreR"] = new(-20, 0, 0),
    };

    /// <summary>
    /// Lowers him by 0.28 on to the seat. The right leg ends level too: -78 + 70 + 8 = 0.
    /// </summary>
    static Key Seated(float at, float look = 0, float sigh = 0) => new(at)
    {
        Shift = new(0, -0.28f, 0),
        ["spine"] = new(14 - 8 * sigh, 0, 0), ["chest"] = new(10 - 6 * sigh, 0, 0), ["head"] = new(-12 - 4 * sigh, look, 0),
        ["armL"] = new(-36, 22, 4), ["foreL"] = new(-52, 0, 0),
        ["armR"] = new(-36, -22, -4), ["foreR"] = new(-52, 0, 0),
        ["legL"] = new(-78, -12, 0), ["shinL"] = new(76, 0, 0),
        ["legR"] = new(-78, 12, 0), ["shinR"] = new(70, 0, 0), ["footR"] = new(8, 0, 0),
    };
}
