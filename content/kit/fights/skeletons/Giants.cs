/*
 * Gathers the motions that giants share into one Manner, by placing postures from GiantPoses at
 * times in seconds. Walks and runs hand the Lumbering method itself to Walking.Steps, and the
 * recoil borrows its first posture from GiantBlows, where a swing is passing.
 */
using static Content.GiantPoses;
using static Engine.Ease;

namespace Content;

/// <summary>How giants move: slowly, until they don't.</summary>
public static class Giants
{
    /// <summary>
    /// Stands, Rests and Reels end on the posture they began with, so that they can repeat without
    /// a jump. IsStruck takes the size of side as force: -0.5 gives Thrown(0.5, -0.5), still
    /// backwards, only to the other side.
    /// </summary>
    public static readonly Manner Manner = new()
    {
        Stands = [(0, Hulking(0, -1)), (0.7f, Hulking(0.9f)), (1.2f, Hulking(0.6f, 1)), (1.9f, Hulking(0.1f, 0.4f)), (2.4f, Hulking(0, -1))],
        Rests = [(0, Hulking(0, -1)), (1.5f, Hulking(1, -0.3f)), (2.2f, Hulking(0.75f, 0.2f)), (3.6f, Hulking(0, 1)), (4.4f, Hulking(0, -1))],
        Walks = Walking.Steps.Under(Lumbering, seconds: 1.9f, bent: 20, apart: 3),
        Runs = Walking.Steps.Under(Lumbering, seconds: 1.1f, bent: 14, apart: 3),
        Roars =
        [
            (0, Hulking()), (0.75f, DrawingBreath), (1.05f, Roaring(0), Out),
            (1.3f, Roaring(1)), (1.55f, Roaring(-1)), (1.8f, Roaring(1)), (2.05f, Roaring(-1)), (2.35f, Roaring(0)), (3.4f, Hulking()),
        ],
        Recoils = [(0, GiantBlows.Across(0.2f)), (0.18f, Thrown(1, 0.3f), Out), (0.4f, Thrown(0.8f, 0.2f)), (0.9f, Hulking())],
        Guard = Guard.From(Hulking(), Guarding, seconds: 0.18f) with { Lasts = (0.7f, 1.1f) },
        Reels = [(0, Swaying(0)), (0.45f, Swaying(1)), (0.9f, Swaying(0)), (1.35f, Swaying(-1)), (1.8f, Swaying(0))],
        IsStruck = static side => Thrown(MathF.Abs(side), side),
        Jolt = (0.14f, 5, 3, 0.5f),
        // First his knees, then the mountain comes down.
        Dies =
        [
            (0, Thrown(1, 0.4f)), (0.4f, Thrown(1.5f, -0.6f)), (0.85f, Kneeling(1), In), (1.2f, Kneeling(0.9f)),
            (1.62f, Lying(0), In), (1.74f, Lying(0.05f), Out), (1.9f, Lying(0), In), (2.3f, Lying(0)),
        ],
    };
}
