using Workshop;
using static Content.BodySounds;

namespace Content;

/// <summary>What things say when they are picked, knocked on, pulled and broken.</summary>
public static class ThingSounds
{
    const float D5 = 587.33f, F5 = 698.46f, A5 = 880, D6 = 1174.66f, F6 = 1396.91f, A6 = 1760, D7 = 2349.32f;

    static readonly Room small = new(0.9f, 0.15f, Size: 0.5f, Softness: 8000), wide = new(1.6f, 0.2f, Softness: 3500);

    /// <summary>A fire from near by. It has a place, so it is not wide.</summary>
    public static readonly SoundEffect Fire = new("campfire")
    {
        Volume = 0.4f,
        Loops = true,
        Layers =
        [
            new Noise { Volume = 0.4f, From = 60, UpTo = 380, Flutter = [(0, 8), (5, 12), (9, 8)], Loudness = [(0, 1), (9, 1)] },
            new Noise { Volume = 0.5f, Grains = 26, Strain = 0.25f, Resonances = [new(1700, 3), new(3400, 3, 0.8f)], Loudness = [(0, 1), (9, 1)] },
            new Noise { Volume = 0.5f, Grains = 3, Strain = 0.15f, Resonances = [new(680, 7), new(1300, 6, 0.7f)], Loudness = [(0, 1), (9, 1)] },
        ],
    };

    /// <summary>It is in the bag.</summary>
    public static readonly SoundEffect Collected = new("generic_collect")
    {
        Volume = 0.5f, IsTuned = true, Room = small, Layers = [Bell(0, A5, 0.7f), Bell(0.07f, D6, 1)],
    };

    /// <summary>Leaves rustle, and a root lets go.</summary>
    public static readonly SoundEffect Pluck = new("plant_pluck")
    {
        Volume = 0.5f,
        Layers =
        [
            new Noise { Volume = 0.4f, Grains = 2500, Resonances = [new(3400, 1.2f)], Loudness = [(0, 0.4f), (0.04f, 1), (0.14f, 0)] },
            new Tone { At = 0.05f, Pitch = [(0, 300), (0.07f, 880)], Loudness = [(0, 0), (0.008f, 1), (0.09f, 0)] },
        ],
    };

    public static readonly SoundEffect Wood = new("wood_knock")
    {
        Volume = 0.6f, Room = small, Layers = [Knock(0, 310), Thud(0, 0.6f, 200, 110, 0.12f), Knock(0.09f, 390, 0.5f)],
    };

    public static readonly SoundEffect Metal = new("metal_clink")
    {
        Volume = 0.45f, Room = small, Layers = [Clink(0, 1500), Clink(0.08f, 2050, 0.6f)],
    };

    public static readonly SoundEffect Stone = new("rock_collect")
    {
        Volume = 0.65f, Room = small,
        Layers = [Thud(0, 0.9f, 170, 70, 0.22f), Gravel(0, 0.8f, 0.6f, 900), Knock(0.02f, 720, 0.6f), Knock(0.16f, 560, 0.4f)],
    };

    /// <summary>A hand against something packed: snow, sand, old mortar.</summary>
    public static readonly SoundEffect[] Impacts =
    [
        .. Enumerable.Range(1, 3).Select(i => new SoundEffect($"snowball_impact0{i}")
        {
            Volume = 0.6f, Layers = [Thud(0, 1, 170 + 25 * i, 70 + 8 * i, 0.13f), Snow(0, 0.7f, 0.24f, 1000 + 250 * i)],
        }),
    ];

    /// <summary>Near a wall with a secret.</summary>
    public static readonly SoundEffect[] LittleBells =
    [
        .. ((float[])[F6, A6, D7]).Select((pitch, i) => new SoundEffect($"little_bell0{i}")
        {
            Volume = 0.8f, IsTuned = true, Room = new(1.8f, 0.3f, Softness: 9000), Layers = [Bell(0, pitch), Bell(0.11f, pitch * 1.5f, 0.4f)],
        }),
    ];

    public static readonly SoundEffect[] JarBreaks =
    [
        .. Enumerable.Range(0, 2).Select(i => new SoundEffect($"jara_break{i}")
        {
            Volume = 0.7f, Room = small,
            Layers =
            [
                Thud(0, 0.7f, 330 + 60 * i, 150, 0.09f), Gravel(0, 1, 0.35f, 2300 + 400 * i),
                .. Enumerable.Range(0, 6).Select(n => Knock(0.07f * n + 0.02f * (n % 2), 1250 + 310 * ((n * 3 + i) % 5), 0.8f - 0.11f * n)),
            ],
        }),
    ];

    public static readonly SoundEffect
        LeverDown = new("lever_down")
        {
            Volume = 0.65f, Room = small,
            Layers = [.. Ratchet(4, 0.04f, 900, -70), Thud(0.17f, 1, 190, 80, 0.15f), Clink(0.17f, 620, 0.6f)],
        },
        LeverUp = new("lever_up") { Volume = 0.5f, Room = small, Layers = [.. Ratchet(5, 0.035f, 700, 90), Knock(0.2f, 420)] },
        Wrong = new("enigma_failed") { Volume = 0.5f, IsTuned = true, Room = small, Layers = [Buzz(0.1f, 155.56f), Buzz(0.32f, 110)] },
        Solved = new("enigma_unlocked")
        {
            Volume = 0.6f, IsTuned = true, Room = new(2, 0.28f, Softness: 8000),
            Layers = [.. ((float[])[D5, F5, A5, D6, A5, F6, A6]).Select((pitch, i) => Bell(0.15f + 0.09f * i, pitch))],
        };

    /// <summary>A chain runs, and the bars sink into the ground.</summary>
    public static readonly SoundEffect Gate = new("fence_open")
    {
        Volume = 0.75f, Room = wide,
        Layers =
        [
            Thud(0, 0.8f, 150, 60, 0.25f), Clink(0, 480), .. Ratchet(24, 0.09f, 640, -6), Thud(2.25f, 1, 120, 40, 0.5f),
            new Noise { At = 0.5f, Volume = 0.6f, UpTo = 420, Flutter = 17, Loudness = [(0, 0), (0.4f, 1), (1.5f, 0.9f), (1.9f, 0)] },
        ],
    };

    public static readonly SoundEffect TrunkCreaks = new("trunk_creak")
    {
        Volume = 0.7f, Room = wide,
        Layers =
        [
            Knock(0, 260), Gravel(0.5f, 0.6f, 1.1f, 1300),
            new Tone
            {
                Volume = 0.7f, Buzz = 1, Roughness = 0.7f, Pitch = [(0, 28), (0.6f, 60), (1.4f, 130)],
                Resonances = [new(480, 7), new(1050, 8, 0.7f)], Loudness = [(0, 0), (0.15f, 1), (1.1f, 0.8f), (1.5f, 0)],
            },
        ],
    };

    public static readonly SoundEffect TrunkLands = new("trunk_thud")
    {
        Volume = 0.9f, Room = wide,
        Layers = [Thud(0, 1, 120, 34, 0.6f), Knock(0, 170), Snow(0, 0.6f, 0.6f, 1100), Thud(0.35f, 0.5f, 130, 50, 0.3f)],
    };

    /// <summary>Four notes that go down to bed, and two that get up again.</summary>
    public static readonly SoundEffect Sleep = new("tent_sleep")
    {
        Volume = 0.45f, IsTuned = true, Room = new(2.6f, 0.35f, Softness: 5000),
        Layers = [Bell(0.3f, D6), Bell(0.7f, A5), Bell(1.1f, F5), Bell(1.6f, D5), Bell(3.2f, A5, 0.7f), Bell(3.4f, D6)],
    };

    /// <summary>The view opens.</summary>
    public static readonly Tune EagleView = new("eagle_view")
    {
        BeatsPerMinute = 84, Beats = 3, Volume = 0.7f, Room = new(3.6f, 0.38f, Size: 1.5f, Softness: 7000),
        Staves =
        [
            new(new Horn(), "D4 - A4 | D5 - C5 | Bb4 C5 E5 | D5") { Volume = 0.7f, Loudness = [(0, 0.45f), (2.5f, 0.8f), (4, 0.5f)] },
            new(new Choir(), "D3+A3+F4 | F3+C4+A4 | G3+D4+Bb4 - C4+E4+G4 | D3+A3+F#4")
            {
                Volume = 0.6f, IsWide = true, Loudness = [(0, 0.35f), (3, 0.7f), (4, 0.4f)],
            },
            new(new Lute(), "D3 A3 D4 F4 A4 D5 | F3 C4 F4 A4 C5 F5 | G3 D4 G4 Bb4 C5 E5 | D4 F#4 A4 D5 - -") { Pan = -0.25f },
        ],
    };

    internal static Struck Knock(float at, float pitch, float volume = 1) => new()
    {
        At = at, Volume = volume, Pitch = pitch, Loudness = [(0, 0.8f), (0.002f, 1), (0.2f, 0)],
        Tones = [(1, 1, 0.12f), (1.9f, 0.7f, 0.08f), (3.1f, 0.4f, 0.04f)],
    };

    static Struck Bell(float at, float pitch, float volume = 1) => new()
    {
        At = at, Volume = volume, Pitch = pitch, Loudness = [(0, 0.5f), (0.002f, 1), (0.8f, 0)],
        Tones = [(1, 1, 0.7f), (2.005f, 0.3f, 0.4f), (2.76f, 0.2f, 0.2f)],
    };

    static Struck Clink(float at, float pitch, float volume = 1) => new()
    {
        At = at, Volume = volume, Pitch = pitch, Loudness = [(0, 0.8f), (0.001f, 1), (0.4f, 0)],
        Tones = [(1, 1, 0.3f), (1.58f, 0.8f, 0.25f), (2.6f, 0.5f, 0.12f)],
    };

    static Noise Gravel(float at, float volume, float seconds, float pitch) => new()
    {
        At = at, Volume = volume, Strain = 1, Grains = [(0, 900), (seconds, 80)], Resonances = [new(pitch, 3), new(pitch * 2.1f, 4, 0.6f)],
        Loudness = [(0, 1), (seconds, 0)],
    };

    static IEnumerable<Layer> Ratchet(int teeth, float apart, float pitch, float rise) =>
        Enumerable.Range(0, teeth).Select(i => Knock(i * apart, pitch + i * rise, 0.4f));

    static Tone Buzz(float at, float pitch) =>
        new() { At = at, Pitch = pitch, Buzz = 0.7f, UpTo = 1100, Loudness = [(0, 0), (0.015f, 1), (0.18f, 0.8f), (0.32f, 0)] };
}
