using Workshop;

namespace Content.Frisel;

/// <summary>The air of the snow world's zones. Each loop begins in a lull, so that none bursts in at a border.</summary>
public static class SnowAir
{
    /// <summary>Behind the palisade: a fire, canvas that stirs, and the wind only from afar.</summary>
    public static readonly SoundEffect Camp = Loop("ambient_camp",
        new Noise { Volume = 0.3f, From = 70, Resonances = [new([(0, 170), (9, 240), (16, 180), (26, 260), (34, 170)], 1.3f)], UpTo = 600, Loudness = [(0, 0.7f), (9, 0.95f), (16, 0.65f), (26, 1), (34, 0.7f)] },
        // Flames lap, sap hisses, and wood ticks and cracks.
        new Noise { Volume = 0.28f, From = 60, UpTo = 330, Flutter = [(0, 7), (12, 11), (23, 6), (34, 7)], Loudness = [(0, 1), (34, 1)] },
        new Noise { Volume = 0.16f, Grains = 500, From = 2500, UpTo = 8000, Flutter = 1.3f, Loudness = [(0, 1), (34, 1)] },
        new Noise { Volume = 0.42f, Grains = 30, Strain = 0.25f, Flutter = 0.7f, Resonances = [new(1900, 3), new(3700, 3, 0.8f)], Loudness = [(0, 1), (34, 1)] },
        new Noise { Volume = 0.5f, Grains = 2.5f, Strain = 0.15f, Resonances = [new(620, 7), new(1250, 6, 0.7f)], Loudness = [(0, 1), (34, 1)] },
        Canvas(7.5f, 2.6f, 0.6f), Canvas(19, 1.4f, 0.4f), Canvas(24.5f, 3.4f, 0.75f));

    /// <summary>Gusts come down the valley: first they are heard in the boughs, then in the needles.</summary>
    public static readonly SoundEffect Valley = Loop("ambient_valley",
        new Noise
        {
            Resonances = [new([(0, 220), (6, 340), (12, 230), (21, 400), (28, 240), (34, 320), (42, 220)], 1)],
            Loudness = [(0, 0.65f), (6, 0.9f), (12, 0.62f), (21, 1), (28, 0.65f), (34, 0.85f), (40, 0.65f), (42, 0.65f)],
        },
        new Noise
        {
            Volume = 0.6f, UpTo = 5000, Resonances = [new([(0, 900), (7, 1500), (13, 850), (22, 1900), (29, 900), (35, 1350), (42, 900)], 1.1f)],
            Loudness = [(0, 0.4f), (3, 0.45f), (7, 0.85f), (13, 0.35f), (17, 0.5f), (22, 1), (29, 0.35f), (35, 0.75f), (40, 0.4f), (42, 0.4f)],
        },
        // Snow trickles from the boughs when a gust has passed.
        Trickle(7.5f, 0.1f), Trickle(22.5f, 0.16f), Trickle(35, 0.08f));

    /// <summary>A storm between rocks. It howls higher with each gust, and drives ice before it.</summary>
    public static readonly SoundEffect Pass = Loop("ambient_pass",
        new Noise { Volume = 0.6f, From = 35, UpTo = 150, Flutter = 2.2f, Loudness = gusts },
        new Noise { Volume = 0.7f, Flutter = 0.8f, Resonances = [new(Rising(300, 720), 1.6f)], Loudness = gusts },
        new Noise { Volume = 0.95f, Flutter = 0.45f, Resonances = [new(Rising(294, 587), 28), new(Rising(588, 1174), 30, 0.35f)], Loudness = gusts },
        new Noise { Volume = 0.5f, Flutter = 0.3f, Resonances = [new(Rising(440, 880), 40)], Loudness = gusts },
        new Noise { Volume = 0.14f, Grains = 9000, From = 3500, UpTo = 10000, Flutter = 1.4f, Loudness = gusts });

    /// <summary>A log gives way, and sparks fly.</summary>
    public static readonly SoundEffect[] Logs = [Log(0, 1), Log(1, 0.8f)];

    /// <summary>The frozen river works: a crack runs through the sheet and sings, and the ice groans after it.</summary>
    public static readonly SoundEffect[] Ice = [Groan(0, 1), Groan(1, 0.78f), Groan(2, 1.25f)];

    /// <summary>A fir leans in the wind.</summary>
    public static readonly SoundEffect Trunk = new("ambient_trunk")
    {
        Volume = 0.26f,
        Room = new(1.2f, 0.3f, Softness: 3000),
        Layers =
        [
            new Tone
            {
                Buzz = 1, Roughness = 0.7f, Pitch = [(0, 17), (0.6f, 46), (1.3f, 22)], Resonances = [new(390, 9), new(760, 10, 0.7f), new(1350, 9, 0.35f)],
                Loudness = [(0, 0), (0.3f, 0.9f), (0.7f, 1), (1.3f, 0)],
            },
        ],
    };

    /// <summary>Snow comes down on a far slope.</summary>
    public static readonly SoundEffect Avalanche = new("ambient_avalanche")
    {
        Volume = 0.38f,
        Room = new(1.5f, 0.45f, Size: 1.8f, Softness: 1500),
        Layers =
        [
            new Noise { From = 35, UpTo = [(0, 160), (1.2f, 330), (4, 110)], Flutter = [(0, 9), (4, 5)], Loudness = [(0, 0), (1.1f, 1), (2.2f, 0.8f), (4, 0)] },
            new Noise { Volume = 0.35f, Grains = [(0, 30), (1.2f, 140), (3.5f, 15)], Resonances = [new(310, 3), new(680, 4, 0.6f)], Loudness = [(0, 0.5f), (1.2f, 1), (3.5f, 0)] },
        ],
    };

    static Curve gusts => [(0, 0.55f), (4, 0.9f), (7, 0.75f), (9.5f, 0.95f), (15, 0.55f), (21, 1), (24, 0.95f), (28, 0.6f), (32, 0.85f), (36, 0.55f), (38, 0.55f)];

    /// <summary>A pitch that goes with the gusts, from the lull to the strongest.</summary>
    static Curve Rising(float low, float high) => [.. gusts.Select(gust => (gust.At, low * MathF.Pow(high / low, (gust.Value - 0.55f) / 0.45f)))];

    static SoundEffect Loop(string name, params Layer[] layers) => new(name) { Volume = 0.62f, Loops = true, IsWide = true, Layers = layers };

    static Noise Canvas(float at, float seconds, float volume) => new()
    {
        At = at, Volume = volume, Flutter = [(0, 4), (seconds * 0.4f, 9), (seconds, 3)], Resonances = [new(230, 1.5f), new(800, 1, 0.35f)], UpTo = 2500,
        Loudness = [(0, 0), (seconds * 0.35f, 1), (seconds, 0)],
    };

    static Noise Trickle(float at, float volume) => new()
    {
        At = at, Volume = volume, Grains = [(0, 5000), (3, 400)], From = 2800, UpTo = 8000, Loudness = [(0, 0), (0.8f, 1), (3, 0)],
    };

    static SoundEffect Log(int number, float pitch) => new("ambient_log" + number)
    {
        Volume = 0.36f,
        Layers =
        [
            new Struck { Pitch = 720 * pitch, Loudness = [(0, 1), (0.1f, 0)], Tones = [(1, 1, 0.04f), (1.9f, 0.8f, 0.03f), (3.4f, 0.6f, 0.02f)] },
            BodySounds.Thud(0.16f / pitch, 0.5f, 190 * pitch, 110 * pitch, 0.12f),
            new Noise { At = 0.15f, Volume = 0.4f, Grains = [(0, 500), (1.2f, 20)], Resonances = [new(2300 * pitch, 2.5f), new(4400, 3, 0.7f)], Loudness = [(0, 1), (0.4f, 0.8f), (1.2f, 0)] },
        ],
    };

    static SoundEffect Groan(int number, float pitch) => new("ambient_ice" + number)
    {
        Volume = 0.28f,
        Room = new(2, 0.42f, Size: 1.7f, Softness: 3500),
        Layers =
        [
            // High tones run faster through ice than low ones, and arrive first.
            new Tone { Volume = 0.6f, Pitch = [(0, 2600 * pitch), (0.07f, 900 * pitch), (0.45f, 210 * pitch)], Loudness = [(0, 0), (0.01f, 0.7f), (0.12f, 1), (0.5f, 0)] },
            new Tone { At = 0.3f / pitch, Volume = 0.3f, Pitch = [(0, 1900 * pitch), (0.1f, 700 * pitch), (0.55f, 180 * pitch)], Loudness = [(0, 0), (0.01f, 0.7f), (0.15f, 1), (0.6f, 0)] },
            new Tone
            {
                At = 0.25f, Buzz = 0.8f, Roughness = 0.3f, Pitch = [(0, 62 * pitch), (0.8f, 88 * pitch), (2, 54 * pitch)], Flutter = [(0, 13), (2, 6)],
                Resonances = [new([(0, 190 * pitch), (0.9f, 310 * pitch), (2, 160 * pitch)], 5), new(540 * pitch, 6, 0.5f)], Loudness = [(0, 0), (0.6f, 1), (1.2f, 0.8f), (2, 0)],
            },
        ],
    };
}
