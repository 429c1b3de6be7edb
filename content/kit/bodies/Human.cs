/*
 * Holds the looped clips of people who stand, guard, walk and run. Postures, made here or in
 * Walking and Running, are put in order of time as a Motion, and Loop turns that into a Clip named
 * after the field it is assigned to.
 */
using Engine;
using static Content.Motion;
using static Engine.Ease;

namespace Content;

/// <summary>How people move. Whoever has the bones of a human can use these.</summary>
public static class Human
{
    /// <summary>Rests on one leg, then on the other, and looks around.</summary>
    public static readonly Clip Idle = Loop(
    [
        (0, Resting),
        (2, new Posture { Head = [(0, 12, 0), (-2, 18, -3)], Cloth = (5, 0, 2) }),
        (3.2f, new Posture { Head = [(0, 12, 0), (2, 16, -2)] }),
        (4, Resting.Mirrored with { Head = [(0, -6, 0), (0, -8, 1)] }),
        (5.4f, new Posture { Head = [(0, -10, 0), (-3, -15, 3)], Cloth = (5, 0, 1) }),
        (7, Resting),
    ]);

    /// <summary>Ready to fight: shield ahead, sword behind, on springy knees.</summary>
    public static readonly Clip Guard = Loop([(0, Ready(0)), (1.1f, Ready(1)), (2.2f, Ready(0))]);

    /// <summary>
    /// The clip is kept on the motion itself, so looping the same motion elsewhere returns this
    /// one, under the name it got first.
    /// </summary>
    public static readonly Clip Walk = Loop(Walking.Steps);
    public static readonly Clip Run = Loop(Running.Strides);

    /// <summary>
    /// In Guard, sink goes from 0 to 1 and back. What it adds to hip, knee and ankle cancels out
    /// (-3 + 6 - 3 on the left, -2 + 5 - 3 on the right), so the feet keep their angle while the
    /// knees give.
    /// </summary>
    public static Posture Ready(float sink) => new()
    {
        Shift = new(0, -0.07f - 0.016f * sink, 0),
        Trunk = [(3, 22, 0), (5 + sink, -4, 0), (5 + 2 * sink, -6, 0)],
        Head = [(-4, -6, 0), (-7 - 2 * sink, -8, 0)],
        ArmL = [(-48 + 2 * sink, 18, -4), (-62 - 2 * sink, 10, 0), 0],
        ArmR = [(16 - 3 * sink, 0, 24), -58 - 3 * sink, -14 + 3 * sink],
        LegL = [(-36 - 3 * sink, -20, -5), 37 + 6 * sink, -4 - 3 * sink],
        LegR = [(5 - 2 * sink, 4, 7), 24 + 5 * sink, -31 - 3 * sink],
        Cloth = (10 + 9 * sink, 0, 6 * sink - 8),
    };

    /// <summary>
    /// Computed at each call, and it has to be: setting up Run starts Running, whose Settles asks
    /// for this posture while the fields here are still being filled.
    /// </summary>
    public static Posture Resting => new()
    {
        Shift = new(0.02f, -0.006f, 0),
        Trunk = [(0, 4, -2), (0, -2, 2), (0, -2, 1)],
        Head = [0, (0, -4, 1)],
        ArmL = [(-4, 0, -3), -14],
        ArmR = [(3, 0, 2), -10],
        LegL = [(-3, -8, -3), 8],
        LegR = [(2, 6, 1), 0],
        Cloth = 2,
    };
}
