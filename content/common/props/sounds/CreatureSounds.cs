using Workshop;
using static Content.BodySounds;

namespace Content;

/// <summary>The voices of small animals.</summary>
public static class CreatureSounds
{
    static readonly Room outdoors = new(1.6f, 0.16f, Size: 1.3f, Softness: 5000);

    public static readonly SoundEffect Rabbit = new("rabbit_squeak")
    {
        Volume = 0.4f,
        Layers =
        [
            Call(0, 0.08f, 1500, 2300, 2100), Call(0.11f, 0.12f, 1800, 2800, 2000),
            .. Enumerable.Range(0, 3).Select(i => Snow(0.15f + 0.22f * i, 0.5f, 0.1f, 2000)),
        ],
    };

    public static readonly SoundEffect Crab = new("crab_scuttle")
    {
        Volume = 0.4f,
        Layers = [.. Enumerable.Range(0, 12).Select(i => ThingSounds.Knock(0.05f * i, 1900 + 330 * (i * 2 % 3), 1 - 0.06f * i))],
    };

    public static readonly SoundEffect Toad = new("toad_croak")
    {
        Volume = 0.35f, Layers = [Rasp(0, 0.14f, 70, 520), Rasp(0.19f, 0.22f, 95, 680)],
    };

    public static readonly SoundEffect Crow = new("crow_voice")
    {
        Volume = 0.3f, Room = outdoors, Layers = [Rasp(0, 0.24f, 480, 1350), Rasp(0.33f, 0.3f, 440, 1250)],
    };

    public static readonly SoundEffect[] Wings =
    [
        .. Enumerable.Range(0, 2).Select(n => new SoundEffect($"crow_flight{n}")
        {
            Volume = 0.45f,
            Layers =
            [
                .. Enumerable.Range(0, 8).Select(i => new Noise
                {
                    At = (0.13f + 0.02f * n) * i, Volume = 1 - 0.11f * i, Resonances = [new([(0, 1100), (0.1f, 420)], 1.2f)],
                    Loudness = [(0, 0), (0.03f, 1), (0.11f, 0)],
                }),
            ],
        }),
    ];

    public static readonly SoundEffect Seagull = new("seagull_single")
    {
        Volume = 0.28f, Room = outdoors,
        Layers = [Call(0, 0.36f, 900, 1650, 1000, buzz: 0.5f), Call(0.44f, 0.16f, 1100, 1500, 1050, buzz: 0.5f)],
    };

    public static readonly SoundEffect Eagle = new("eagle_cry")
    {
        Volume = 0.24f, Room = new(2.8f, 0.35f, Size: 1.6f), Layers = [Call(0, 0.95f, 2000, 2900, 1900, buzz: 0.35f)],
    };

    public static readonly SoundEffect Beetle = new("beetle") { Volume = 0.5f, Layers = [Whine(1.6f, 110, 190, 170)] };

    /// <summary>A flame is blown up.</summary>
    public static readonly SoundEffect Wham = new("fire_wham")
    {
        Volume = 0.7f,
        Layers =
        [
            Thud(0, 0.8f, 150, 55, 0.25f),
            new Noise { Resonances = [new([(0, 400), (0.08f, 1600), (0.5f, 300)], 1.2f)], Loudness = [(0, 0), (0.05f, 1), (0.5f, 0)] },
        ],
    };

    public static readonly SoundEffect MosquitoBursts = new("mosquito_death")
    {
        Volume = 0.6f, Layers = [Thud(0, 1, 520, 130, 0.08f), Snow(0, 0.7f, 0.16f, 2400)],
    };

    public static readonly SoundEffect[] MosquitoFalls =
        [.. Enumerable.Range(0, 2).Select(i => new SoundEffect($"mosquito_die{i}") { Volume = 0.3f, Layers = [Whine(0.6f, 620 + 90 * i, 760, 160)] })];

    static Tone Call(float at, float seconds, float from, float over, float to, float buzz = 0.1f) => new()
    {
        At = at, Buzz = buzz, Roughness = buzz / 2, UpTo = 6000, Pitch = [(0, from), (seconds * 0.25f, over), (seconds, to)],
        Loudness = [(0, 0), (seconds * 0.15f, 1), (seconds * 0.6f, 0.8f), (seconds, 0)],
    };

    static Tone Rasp(float at, float seconds, float pitch, float throat) => new()
    {
        At = at, Buzz = 1, Roughness = 0.8f, Strain = 1.5f, Pitch = [(0, pitch), (seconds * 0.3f, pitch * 1.15f), (seconds, pitch * 0.8f)],
        Resonances = [new(throat, 4), new(throat * 1.6f, 5, 0.6f)], Loudness = [(0, 0), (0.02f, 1), (seconds * 0.7f, 0.8f), (seconds, 0)],
    };

    static Tone Whine(float seconds, float from, float over, float to) => new()
    {
        Buzz = 1, Flutter = 28, UpTo = 3200, Pitch = [(0, from), (seconds * 0.2f, over), (seconds, to)],
        Loudness = [(0, 0), (0.06f, 1), (seconds, 0)],
    };
}
