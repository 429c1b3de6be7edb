/*
 * Holds the sounds of charging the sword, of the blow that follows and of slowed time, built once
 * as static fields. The charges come from one recipe, which derives length, volume and brightness
 * from the level, while the other two are written out by hand. Levels count from 1 but the array
 * from 0, so Charges[0] is level 1.
 */
using Workshop;

namespace Content;

/// <summary>The power that gathers in the sword, and what it does.</summary>
public static class PowerSounds
{
    /// <summary>Each step sounds a fourth higher, fuller and longer.</summary>
    public static readonly SoundEffect[] Charges = [Charge(1, 220), Charge(2, 293.66f), Charge(3, 391.99f)];

    /// <summary>The blow that was charged: it cuts the air, and lands like a tree.</summary>
    public static readonly SoundEffect HardStrike = new("hard_strike")
    {
        Volume = 0.9f,
        Room = new(0.9f, 0.12f, Size: 0.8f, Softness: 4500),
        Layers =
        [
            BodySounds.Thud(0, 0.9f, 170, 43, 0.45f), BodySounds.Thud(0, 0.6f, 380, 120, 0.16f),
            new Noise { Volume = 1, UpTo = [(0, 6500), (0.1f, 900), (0.35f, 250)], Loudness = [(0, 0.6f), (0.005f, 1), (0.09f, 0.5f), (0.4f, 0)] },
            new Noise
            {
                Volume = 0.7f, Grains = [(0, 9000), (0.25f, 2000)], Resonances = [new(1700, 1.3f), new(3600, 1.4f, 0.7f)],
                Loudness = [(0, 0.6f), (0.02f, 1), (0.3f, 0)],
            },
            new Struck
            {
                Pitch = 655, Volume = 0.3f, Loudness = [(0, 0.6f), (0.004f, 1), (1, 0)],
                Tones = [(1, 1, 0.9f), (1.58f, 0.8f, 0.7f), (2.24f, 0.6f, 0.5f), (3.4f, 0.5f, 0.35f), (4.8f, 0.3f, 0.2f)],
            },
        ],
    };

    /// <summary>Time slows down: everything sinks, and one's own heart is heard.</summary>
    public static readonly SoundEffect Rallenty = new("ralenti")
    {
        Volume = 0.6f,
        Room = new(1.8f, 0.3f, Size: 1.3f, Softness: 2500),
        Layers =
        [
            new Noise { Volume = 0.6f, Resonances = [new([(0, 3200), (0.5f, 600), (1.2f, 180)], 2)], Loudness = [(0, 0), (0.08f, 1), (0.5f, 0.5f), (1.2f, 0)] },
            new Tone { Volume = 0.6f, Pitch = [(0, 330), (0.4f, 120), (1.2f, 55)], Buzz = 0.25f, UpTo = 900, Loudness = [(0, 0), (0.1f, 0.8f), (1.2f, 0)] },
            BodySounds.Thud(0.35f, 0.8f, 88, 46, 0.2f), BodySounds.Thud(0.58f, 0.6f, 78, 42, 0.2f),
        ],
    };

    /// <summary>
    /// The level ends the name as well, so it must not repeat. The pitch is the one that the hum
    /// arrives at, not the one it starts from.
    /// </summary>
    static SoundEffect Charge(int level, float pitch)
    {
        // The curves of the hum and the rush are shares of this: 0.7 seconds at level 1, 0.9 at
        // level 2 and 1.1 at level 3.
        var seconds = 0.5f + 0.2f * level;
        // Level 2 gets volume 0.56, and its hum opens up to 3000.
        return new("special_" + level)
        {
            Volume = 0.4f + 0.08f * level, IsTuned = true,
            Room = new(1.5f, 0.25f, Softness: 7000),
            Layers =
            [
                new Tone
                {
                    // Starts an octave below and arrives at 0.6 of the length, the very moment
                    // when the blade begins to ring two octaves above. At level 2 that is 147 to
                    // 294 at 0.54 seconds, and then 1175. Move one of the two times and the other
                    // has to follow, or the blade sings over a hum that is still climbing.
                    Pitch = [(0, pitch / 2), (seconds * 0.6f, pitch), (seconds, pitch)], Buzz = 0.6f, Flutter = [(0, 6), (seconds, 22)],
                    UpTo = [(0, 400), (seconds * 0.7f, 1200 + 900 * level)], Loudness = [(0, 0), (seconds * 0.65f, 1), (seconds, 0)],
                },
                new Noise { Volume = 0.3f, Resonances = [new([(0, 700), (seconds * 0.7f, 3000 + 900 * level)], 3)], Loudness = [(0, 0), (seconds * 0.65f, 1), (seconds * 0.9f, 0)] },
                // It is full: the blade sings.
                new Struck
                {
                    At = seconds * 0.6f, Volume = 0.7f, Pitch = pitch * 4, Loudness = [(0, 0), (0.008f, 1), (0.9f, 0)],
                    Tones = [(1, 1, 0.9f), (1.5f, 0.5f + 0.15f * level, 0.7f), (2.01f, 0.4f, 0.6f), (3.02f, 0.12f * level, 0.4f)],
                },
            ],
        };
    }
}
