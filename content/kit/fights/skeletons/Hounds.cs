/*
 * Gathers the motions of four-legged bodies into one Manner, from postures in HoundPoses set at
 * times in seconds. Most of those postures get their legs from Paws, so changing a trunk there
 * also changes how the legs bend here. The death comes from FallsOn, which can be called with
 * another thickness to lift the body where it lies.
 */
using static Content.HoundPoses;
using static Engine.Ease;

namespace Content;

/// <summary>How those on four legs move.</summary>
public static class Hounds
{
    /// <summary>
    /// Walks samples Pacing at 13 points, not 12, because both ends count: i = 0 gives part 0 and i
    /// = 12 gives part 1, the same posture one second later. Stands, Rests, Runs and Reels close in
    /// the same way, by repeating their first posture.
    /// </summary>
    public static readonly Manner Manner = new()
    {
        Stands = [(0, Lurking()), (0.4f, Lurking(0.6f, 1)), (0.8f, Lurking(1)), (1.2f, Lurking(0.4f, -1)), (1.6f, Lurking())],
        Rests = [(0, Sniffing(0, 0)), (1.3f, Sniffing(0.4f, 1)), (2.3f, Sniffing(0.1f, 0.8f)), (3.4f, Sniffing(1, -1)), (4.5f, Sniffing(0, 0))],
        Walks = [.. from i in Enumerable.Range(0, 13) select new Moment(i / 12f, Pacing(i / 12f))],
        Runs = [(0, Galloping(-1, 0)), (0.13f, Galloping(0, 1)), (0.26f, Galloping(1, 0)), (0.39f, Galloping(0, -1)), (0.52f, Galloping(-1, 0))],
        Roars =
        [
            (0, Lurking()), (0.22f, Crouched(0.6f), Out), (0.4f, Howling(1), Out), (0.5f, Howling(0.94f)),
            (0.6f, Howling(1.03f)), (0.7f, Howling(0.95f)), (0.85f, Howling(1)), (1.2f, Lurking()),
        ],
        Recoils = [(0, Leaping(0.8f, 0, 20)), (0.14f, Hurt(1, forward: 0.6f), Out), (0.4f, Landed(0.05f, 0.4f)), (0.7f, Lurking())],
        Guard = Guard.From(Lurking(), Guarding, seconds: 0.12f),
        Reels = [(0, Reeling(0)), (0.3f, Reeling(1)), (0.6f, Reeling(0)), (0.9f, Reeling(-1)), (1.2f, Reeling(0))],
        IsStruck = static side => Hurt(side),
        Jolt = (0.24f, 4, 7, 0.45f),
        Dies = FallsOn(0),
    };

    /// <summary>To his side.</summary>
    /// <param name="thick">How much stands out there, beyond the body of a wolf.</param>
    public static Motion FallsOn(float thick) =>
    [
        (0, Hurt(0.6f)), (0.15f, Hurt(1.2f, forward: 0.1f), Out), (0.45f, Reeling(1)), (0.72f, Buckled, In), (0.92f, Tipping, In),
        (1.06f, Dead(0.97f).Moved(up: thick), Out), (1.14f, Dead(0.92f).Moved(up: thick), Out), (1.24f, Dead(1).Moved(up: thick), In), (1.8f, Dead(1).Moved(up: thick)),
    ];
}
