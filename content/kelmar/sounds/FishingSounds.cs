/*
 * Builds the sounds of fishing from synthesised parts: the ticking reel, the lost fish and the
 * little fanfare for a catch. Click is the shared piece, repeated for the reel and used once for
 * the snap of the line.
 */
using Workshop;
using static Content.Kelmar.WaterSounds;

namespace Content.Kelmar;

/// <summary>The reel, and the two ends of a tug of war.</summary>
public static class FishingSounds
{
    /// <summary>
    /// Higher numbers tick faster, longer and higher. Number 0 has 7 clicks 0.036 apart, from 1900
    /// up to 2080; number 3 has 10 clicks 0.027 apart, from 2320 up to 2590. At number 12 the gap
    /// would be zero.
    /// </summary>
    public static readonly SoundEffect[] Reel =
    [
        .. Enumerable.Range(0, 4).Select(static number => new SoundEffect("fishing_rod_random" + number)
        {
            Volume = 0.4f,
            Layers = [.. Enumerable.Range(0, 7 + number).Select(click => Click(click * (0.036f - 0.003f * number), 1900 + 140 * number + 30 * click))],
        }),
    ];

    /// <summary>The line twangs and goes slack, and something dives.</summary>
    public static readonly SoundEffect Lost = new("fish_lost")
    {
        Volume = 0.6f,
        Layers =
        [
            Click(0, 2600),
            new Tone { Pitch = [(0, 620), (0.12f, 440), (0.6f, 150)], Buzz = 0.4f, UpTo = 2400, Flutter = [(0, 22), (0.6f, 9)], Loudness = [(0, 1), (0.65f, 0)] },
            Bubble(0.45f, 0.6f, 380), Bubble(0.6f, 0.45f, 300), Bubble(0.78f, 0.3f, 230),
        ],
    };

    public static readonly Tune Caught = new("fish_catched")
    {
        BeatsPerMinute = 170, Volume = 0.7f, Room = new(1.2f, 0.18f),
        Staves =
        [
            new(new Flute(), "D5 G5 B5 D6 - B5 D6 - | G6 - . ."),
            new(new Lute(), "G3+D4 . G3+B3 D4+A4 | G3+D4+B4"),
        ],
    };

    /// <summary>
    /// The overtones are no whole multiples, so it ticks instead of singing: 2600 brings 4680 and
    /// 8060 along. It is silent after 0.03.
    /// </summary>
    static Struck Click(float at, float pitch) =>
        new() { At = at, Pitch = pitch, Loudness = [(0, 1), (0.03f, 0)], Tones = [(1, 1, 0.014f), (1.8f, 0.6f, 0.01f), (3.1f, 0.4f, 0.006f)] };
}
