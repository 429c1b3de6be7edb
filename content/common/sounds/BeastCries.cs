using Workshop;

namespace Content;

/// <summary>The voice of a beast four metres tall.</summary>
public static class BeastCries
{
    public static readonly SoundEffect[] Roars = [RoarOf(0, 1, 1), RoarOf(1, 0.8f, 1.25f), RoarOf(2, 1.14f, 0.55f), RoarOf(3, 0.92f, 0.8f), RoarOf(4, 1.28f, 0.7f)];
    public static SoundEffect Roar => Roars[0];
    public static readonly SoundEffect[] Pains = [Pain(0, 1, opens: 1), Pain(1, 1.25f, opens: 0.62f), Pain(2, 0.76f, opens: 0.8f), Pain(3, 0.9f, opens: 1.35f), Pain(4, 1.1f, opens: 0.5f)];

    public static readonly SoundEffect Yawn = new("beast_yawn")
    {
        Volume = 0.5f,
        Room = new(1.6f, 0.16f, Size: 1.2f, Softness: 3000),
        Layers = new Voice(88, 0.25f, 0.7f).Shout(Voice.A, Voice.U, 2.1f, rise: 1.6f, breath: 0.7f),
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

    /// <param name="t">How long it takes, beside the first one.</param>
    static SoundEffect RoarOf(int number, float pitch, float t)
    {
        Curve breath = [(0, 0), (0.06f * t, 0.7f), (0.3f * t, 1), (1.1f * t, 0.9f), (1.9f * t, 0)];
        // The jaws open, and close again.
        Resonance[] mouth =
        [
            new([(0, 320), (0.3f * t, 690), (1.1f * t, 610), (1.9f * t, 290)], 3.5f),
            new([(0, 750), (0.3f * t, 1180), (1.1f * t, 1040), (1.9f * t, 680)], 4, 0.8f),
            new([(0, 2000), (0.3f * t, 2650), (1.9f * t, 1900)], 4, 0.4f),
            new(3600, 3, 0.2f),
        ];
        return new("beast_roar" + number)
        {
            Volume = 0.52f,
            Room = new(1.6f, 0.16f, Size: 1.2f, Softness: 3500),
            Layers =
            [
                new Tone
                {
                    Pitch = [(0, 74 * pitch), (0.25f * t, 128 * pitch), (0.9f * t, 112 * pitch), (1.5f * t, 84 * pitch), (1.9f * t, 58 * pitch)],
                    Buzz = 1, Roughness = 0.28f, Strain = 1.6f, Resonances = mouth, UpTo = 5000, Loudness = breath,
                },
                // A second pair of cords, lower and looser.
                new Tone
                {
                    Volume = 0.7f, Pitch = [(0, 38 * pitch), (0.25f * t, 63 * pitch), (0.9f * t, 55 * pitch), (1.9f * t, 31 * pitch)], Buzz = 1, Roughness = 0.6f, Strain = 1.6f,
                    Resonances = [new([(0, 240), (0.3f * t, 420), (1.9f * t, 210)], 1.5f), new([(0, 600), (0.4f * t, 950), (1.9f * t, 500)], 2.5f, 0.6f)],
                    UpTo = 2600, Loudness = breath,
                },
                new Noise
                {
                    Volume = 0.5f, Strain = 1, Resonances = mouth, Flutter = [(0, 50), (0.3f * t, 75), (1.9f * t, 32)],
                    Loudness = [(0, 0.2f), (0.2f * t, 0.9f), (1.1f * t, 1), (1.95f * t, 0)],
                },
                new Tone { Volume = 0.22f, Pitch = [(0, 44 * pitch), (0.3f * t, 63 * pitch), (1.9f * t, 36 * pitch)], Loudness = breath },
            ],
        };
    }

    // From deep in the chest: it did not expect that.
    /// <param name="opens">How wide its jaws are: 0.5 is a grunt through the teeth.</param>
    static SoundEffect Pain(int number, float pitch, float opens) => new("beast_pain" + number)
    {
        Volume = 0.4f,
        Room = new(1.1f, 0.12f, Size: 1.1f, Softness: 3500),
        Layers =
        [
            new Tone
            {
                Pitch = [(0, 84 * pitch), (0.12f, 150 * pitch), (0.3f, 132 * pitch), (0.62f, 64 * pitch)], Buzz = 1, Roughness = 0.3f, Strain = 1.4f,
                Resonances = [new([(0, 300 * opens), (0.15f, 640 * opens), (0.6f, 280 * opens)], 5), new([(0, 800 * opens), (0.15f, 1150 * opens), (0.6f, 700 * opens)], 6, 0.5f), new(2500, 5, 0.15f)],
                UpTo = 3500, Loudness = [(0, 0), (0.14f, 1), (0.34f, 0.75f), (0.64f, 0)],
            },
            new Tone
            {
                Volume = 0.5f, Pitch = [(0, 52 * pitch), (0.14f, 78 * pitch), (0.62f, 40 * pitch)], Buzz = 1, Roughness = 0.6f,
                Resonances = [new(330 * opens, 2.5f), new(700 * opens, 3, 0.4f)], UpTo = 1600, Loudness = [(0, 0), (0.12f, 1), (0.64f, 0)],
            },
            new Noise { Volume = 0.2f, Strain = 1, Flutter = [(0, 70), (0.6f, 34)], Resonances = [new(800 * opens, 3), new(2000, 4, 0.4f)], Loudness = [(0, 0.3f), (0.12f, 1), (0.7f, 0)] },
        ],
    };
}
