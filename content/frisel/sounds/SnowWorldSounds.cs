using Workshop;
using static Content.Voice;

namespace Content.Frisel;

/// <summary>Things and people of the snow world.</summary>
public static class SnowWorldSounds
{
    /// <summary>A ball of snow meets something, and is no more.</summary>
    public static readonly SoundEffect Snowball = new("snowball_tap")
    {
        Volume = 0.5f,
        Layers = [BodySounds.Thud(0, 0.5f, 260, 120, 0.07f), BodySounds.Snow(0, 1, 0.22f, 1700)],
    };

    /// <summary>The bell of the old watch, which has a crack.</summary>
    public static readonly SoundEffect OldBell = new("old_bell")
    {
        Volume = 0.7f,
        Room = new(2.4f, 0.25f, Size: 1, Softness: 3500),
        Layers =
        [
            new Struck
            {
                Pitch = 294, Loudness = [(0, 0.6f), (0.003f, 1), (3.2f, 0)],
                Tones = [(0.5f, 0.5f, 3), (1, 1, 2.2f), (1.012f, 0.4f, 2), (1.19f, 0.7f, 1.6f), (1.5f, 0.3f, 1.2f), (2, 0.6f, 1), (3, 0.25f, 0.4f)],
            },
        ],
    };

    /// <summary>Planks and a hammer.</summary>
    public static readonly SoundEffect BridgeRepair = new("bridge_repair")
    {
        Volume = 0.7f,
        Room = new(0.9f, 0.15f, Size: 0.8f, Softness: 3500),
        Layers = [.. Plank(0, 190), .. Nail(0.35f, 0.7f), .. Nail(0.6f, 0.85f), .. Nail(0.85f, 1), .. Plank(1.2f, 165), .. Nail(1.5f, 0.8f), .. Nail(1.74f, 1)],
    };

    /// <summary>The gate of a fort is blown to pieces.</summary>
    public static readonly SoundEffect DoorExplodes = new("explosion_door")
    {
        Volume = 0.95f,
        Room = new(2.4f, 0.22f, Size: 1.4f, Softness: 3000),
        Layers =
        [
            BodySounds.Thud(0, 1, 130, 27, 1),
            new Noise { Volume = 1, Strain = 1.5f, UpTo = [(0, 9000), (0.1f, 2500), (0.5f, 600), (1.3f, 150)], Loudness = [(0, 1), (0.12f, 0.8f), (0.5f, 0.4f), (1.4f, 0)] },
            new Noise
            {
                At = 0.15f, Volume = 0.5f, Strain = 0.7f, Grains = [(0, 900), (0.5f, 300), (1.6f, 25)],
                Resonances = [new(520, 5), new(980, 6, 0.9f), new(1800, 6, 0.7f)], Loudness = [(0, 0.6f), (0.2f, 1), (0.8f, 0.6f), (1.7f, 0)],
            },
        ],
    };

    /// <summary>A door of light: air is drawn in, and a chord stays.</summary>
    public static readonly SoundEffect PortalOpens = new("open_portal")
    {
        Volume = 0.7f,
        Room = new(2.8f, 0.35f, Size: 1.4f, Softness: 7000),
        Layers =
        [
            new Noise { Volume = 0.6f, Resonances = [new([(0, 250), (0.9f, 2600), (1.8f, 900)], 2.5f)], Loudness = [(0, 0), (0.85f, 1), (1.8f, 0)] },
            Hum(0.3f, 146.83f, 0.8f), Hum(0.45f, 220, 0.7f), Hum(0.6f, 293.66f, 0.6f), Hum(0.75f, 440, 0.4f),
            BodySounds.Thud(0.85f, 0.8f, 95, 40, 0.7f),
        ],
    };

    /// <summary>The wizard is here, or was.</summary>
    public static readonly SoundEffect Orvin = new("orvin")
    {
        Volume = 0.6f,
        Room = new(2, 0.3f, Softness: 8000),
        Layers =
        [
            new Noise { Volume = 0.5f, Resonances = [new([(0, 900), (0.16f, 4200), (0.5f, 1500)], 2)], Loudness = [(0, 0), (0.14f, 1), (0.5f, 0)] },
            .. Enumerable.Range(0, 7).Select(i => new Struck
            {
                At = 0.1f + 0.055f * i, Volume = 0.55f - 0.04f * i, Pitch = 1174.66f * MathF.Pow(2, new[] { 0, 3, 7, 10, 12, 15, 19 }[i] / 12f),
                Loudness = [(0, 0), (0.004f, 1), (1, 0)], Tones = [(1, 1, 0.9f), (2.76f, 0.25f, 0.3f)],
            }),
            BodySounds.Thud(0.12f, 0.5f, 160, 70, 0.2f),
        ],
    };

    /// <summary>Ysolde laughs softly.</summary>
    public static readonly SoundEffect YsoldesSmile = new("ysolde_smile")
    {
        Volume = 0.4f,
        Layers =
        [
            .. ysolde.Shout(E, E, 0.1f, 1.15f, breath: 0.6f, volume: 0.7f), .. ysolde.Shout(A, E, 0.12f, 1.25f, breath: 0.5f, at: 0.15f),
            .. ysolde.Shout(A, A, 0.12f, 1.1f, breath: 0.5f, at: 0.3f, volume: 0.8f), .. ysolde.Shout(A, U, 0.2f, 1, breath: 0.7f, at: 0.45f, volume: 0.5f),
        ],
    };

    static Voice ysolde => new(295, 0.05f, 1.16f);

    static Tone Hum(float at, float pitch, float volume) => new()
    {
        At = at, Volume = volume, Pitch = [(0, pitch * 0.98f), (0.3f, pitch)], Buzz = 0.35f, UpTo = 2200, Flutter = 5, Loudness = [(0, 0), (0.5f, 1), (1.5f, 0)],
    };

    static Layer[] Plank(float at, float pitch) =>
    [
        BodySounds.Thud(at, 0.7f, pitch, pitch * 0.6f, 0.2f),
        new Struck { At = at, Volume = 0.8f, Pitch = pitch * 1.7f, Loudness = [(0, 0.8f), (0.002f, 1), (0.35f, 0)], Tones = [(1, 1, 0.22f), (1.9f, 0.7f, 0.15f), (3.1f, 0.5f, 0.08f)] },
    ];

    static Layer[] Nail(float at, float volume) =>
    [
        new Struck { At = at, Volume = volume * 0.6f, Pitch = 2150, Loudness = [(0, 0.8f), (0.001f, 1), (0.2f, 0)], Tones = [(1, 1, 0.09f), (1.58f, 0.7f, 0.07f), (2.6f, 0.5f, 0.04f)] },
        new Struck { At = at, Volume = volume, Pitch = 410, Loudness = [(0, 0.8f), (0.002f, 1), (0.2f, 0)], Tones = [(1, 1, 0.08f), (2.1f, 0.6f, 0.05f)] },
    ];
}
