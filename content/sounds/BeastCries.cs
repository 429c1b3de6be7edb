using Workshop;

namespace Content;

/// <summary>The voice of a beast four metres tall.</summary>
public static class BeastCries
{
    public static readonly SoundEffect Roar = new("beast_roar0")
    {
        Volume = 0.9f,
        Room = new(1.6f, 0.16f, Size: 1.2f, Softness: 3500),
        Layers =
        [
            new Tone
            {
                Pitch = [(0, 74), (0.25f, 128), (0.9f, 112), (1.5f, 84), (1.9f, 58)], Buzz = 1, Roughness = 0.28f, Strain = 1.6f,
                Resonances = Mouth, UpTo = 5000, Loudness = Breath,
            },
            // A second pair of cords, lower and looser.
            new Tone
            {
                Volume = 0.7f, Pitch = [(0, 38), (0.25f, 63), (0.9f, 55), (1.9f, 31)], Buzz = 1, Roughness = 0.6f, Strain = 1.6f,
                Resonances = [new([(0, 240), (0.3f, 420), (1.9f, 210)], 1.5f), new([(0, 600), (0.4f, 950), (1.9f, 500)], 2.5f, 0.6f)],
                UpTo = 2600, Loudness = Breath,
            },
            new Noise { Volume = 0.5f, Strain = 1, Resonances = Mouth, Flutter = [(0, 50), (0.3f, 75), (1.9f, 32)], Loudness = [(0, 0.2f), (0.2f, 0.9f), (1.1f, 1), (1.95f, 0)] },
            new Tone { Volume = 0.22f, Pitch = [(0, 44), (0.3f, 63), (1.9f, 36)], Loudness = Breath },
        ],
    };

    /// <summary>Out through the nose, and slowly in again.</summary>
    public static readonly SoundEffect Breathing = new("beast_breath0")
    {
        Volume = 0.45f,
        Layers =
        [
            new Noise
            {
                Resonances = [new([(0, 330), (0.3f, 430), (1.2f, 260)], 2), new([(0, 900), (0.3f, 1150), (1.2f, 800)], 3, 0.5f), new(2400, 2, 0.15f)],
                Flutter = [(0, 24), (1.2f, 17)], Loudness = [(0, 0), (0.18f, 1), (0.6f, 0.75f), (1.25f, 0)],
            },
            new Tone
            {
                Volume = 0.4f, Pitch = [(0, 41), (0.4f, 47), (1.2f, 34)], Buzz = 1, Roughness = 0.9f,
                Resonances = [new(190, 1.5f), new(420, 2, 0.4f)], UpTo = 900, Loudness = [(0, 0), (0.25f, 1), (1.15f, 0)],
            },
            new Noise
            {
                At = 1.45f, Volume = 0.4f, Resonances = [new([(0, 560), (0.9f, 900)], 2), new([(0, 1500), (0.9f, 2100)], 2.5f, 0.6f)],
                Loudness = [(0, 0), (0.5f, 0.8f), (0.85f, 1), (1.05f, 0)],
            },
        ],
    };

    static Curve Breath => [(0, 0), (0.06f, 0.7f), (0.3f, 1), (1.1f, 0.9f), (1.9f, 0)];

    // The jaws open, and close again.
    static Resonance[] Mouth =>
    [
        new([(0, 320), (0.3f, 690), (1.1f, 610), (1.9f, 290)], 3.5f),
        new([(0, 750), (0.3f, 1180), (1.1f, 1040), (1.9f, 680)], 4, 0.8f),
        new([(0, 2000), (0.3f, 2650), (1.9f, 1900)], 4, 0.4f),
        new(3600, 3, 0.2f),
    ];
}
