/*
 * Makes four whines once, each a short shout and a longer, lower one, differing in pitch and in
 * the length of the second.
 */
using Workshop;
using static Content.Voice;

namespace Content.Frisel;

/// <summary>A goblin gets his dagger back, and finds that unfair.</summary>
public static class GoblinWhines
{
    public static readonly SoundEffect[] All = [Whine(0, 270), Whine(1, 310), Whine(2, 245), Whine(3, 340)];

    /// <summary>
    /// The number sets the name, so it must differ for each, and it stretches the second shout:
    /// 0.45 for 0, 0.63 for 3. A pitch of 270 drops to 229.5 there.
    /// </summary>
    static SoundEffect Whine(int number, float pitch) => new("goblin_whining" + number)
    {
        Volume = 0.36f,
        Layers =
        [
            .. new Voice(pitch, 0.4f, 1.18f).Shout(A, E, 0.2f, 2),
            .. new Voice(pitch * 0.85f, 0.3f, 1.18f).Shout(Ae, U, 0.45f + 0.06f * number, 1.4f, breath: 0.35f, at: 0.22f, volume: 0.7f),
        ],
    };
}
