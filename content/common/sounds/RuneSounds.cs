using Workshop;

namespace Content;

/// <summary>What wakes in a rune when the hero strikes or is struck.</summary>
public static class RuneSounds
{
    /// <summary>The blade bursts into flames, and they crackle on.</summary>
    public static readonly SoundEffect Fire = new("fire_explosion")
    {
        Volume = 0.75f,
        Room = new(0.9f, 0.12f, Size: 0.8f, Softness: 4000),
        Layers =
        [
            BodySounds.Thud(0, 0.7f, 160, 52, 0.35f),
            new Noise { Volume = 0.9f, UpTo = [(0, 5200), (0.15f, 1900), (0.9f, 300)], Flutter = [(0, 24), (0.9f, 11)], Loudness = [(0, 0.3f), (0.03f, 1), (0.25f, 0.5f), (0.9f, 0)] },
            new Noise { At = 0.1f, Volume = 0.35f, Grains = [(0, 260), (0.9f, 30)], Resonances = [new(2300, 5), new(4200, 6, 0.7f)], Loudness = [(0, 0), (0.06f, 1), (0.9f, 0)] },
        ],
    };

    /// <summary>Frost cracks, and splinters ring as they fall.</summary>
    public static readonly SoundEffect Ice = new("ice_explosion")
    {
        Volume = 0.8f,
        Room = new(1.4f, 0.2f, Size: 0.8f, Softness: 9000),
        Layers =
        [
            BodySounds.Thud(0, 0.8f, 300, 110, 0.2f),
            new Noise { Volume = 0.5f, From = 1400, Loudness = [(0, 0.8f), (0.01f, 1), (0.06f, 0.5f), (0.25f, 0)] },
            .. new[] { (0f, 2350f), (0.05f, 3140f), (0.11f, 2790f), (0.19f, 3730f), (0.3f, 4190f) }.Select(static splinter => new Struck
            {
                At = splinter.Item1, Volume = 0.6f, Pitch = splinter.Item2, Loudness = [(0, 0.7f), (0.002f, 1), (0.5f, 0)],
                Tones = [(1, 1, 0.3f), (1.47f, 0.6f, 0.2f), (2.09f, 0.4f, 0.12f)],
            }),
        ],
    };

    /// <summary>Strength is drawn out of the beast, and a heart beats stronger.</summary>
    public static readonly SoundEffect Leech = new("leech_explosion")
    {
        Volume = 0.7f,
        Room = new(1.2f, 0.18f, Softness: 3500),
        Layers =
        [
            new Noise { Volume = 0.6f, Resonances = [new([(0, 2600), (0.4f, 380)], 3)], Loudness = [(0, 0), (0.32f, 1), (0.42f, 0)] },
            new Tone { Volume = 0.5f, Pitch = [(0, 130), (0.4f, 260), (0.9f, 330)], Buzz = 0.3f, UpTo = 1400, Flutter = 7, Loudness = [(0, 0), (0.35f, 0.8f), (0.9f, 0)] },
            BodySounds.Thud(0.42f, 0.9f, 96, 48, 0.2f), BodySounds.Thud(0.62f, 0.7f, 84, 44, 0.2f),
        ],
    };

    /// <summary>The blow meets a wall: rock, which crumbles a little. Nothing rings, or it would be taken for a warning.</summary>
    public static readonly SoundEffect Wall = new("emblem_wall")
    {
        Volume = 0.8f,
        Room = new(1.2f, 0.16f, Size: 1.2f, Softness: 4000),
        Layers =
        [
            BodySounds.Thud(0, 0.8f, 170, 70, 0.25f),
            new Noise { Volume = 0.9f, UpTo = [(0, 5000), (0.08f, 900)], Loudness = [(0, 1), (0.02f, 0.6f), (0.16f, 0)] },
            new Struck { Pitch = 610, Volume = 0.6f, Loudness = [(0, 0.8f), (0.002f, 1), (0.12f, 0)], Tones = [(1, 1, 0.06f), (1.72f, 0.8f, 0.05f), (2.9f, 0.6f, 0.03f)] },
            new Noise { At = 0.05f, Volume = 0.5f, Strain = 0.8f, Grains = [(0, 900), (0.5f, 60)], Resonances = [new(1300, 3), new(2700, 4, 0.6f)], Loudness = [(0, 1), (0.55f, 0)] },
        ],
    };
}
