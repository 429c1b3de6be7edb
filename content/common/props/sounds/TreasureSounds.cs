using Workshop;

namespace Content;

/// <summary>Chests, gold, and the rocks that hide them.</summary>
public static class TreasureSounds
{
    /// <summary>Old hinges, and a lid that falls back.</summary>
    public static readonly SoundEffect ChestOpens = new("open_chest")
    {
        Volume = 0.65f,
        Room = new(0.7f, 0.12f, Size: 0.5f),
        Layers =
        [
            new Struck { Volume = 0.5f, Pitch = 1900, Loudness = [(0, 0.8f), (0.002f, 1), (0.2f, 0)], Tones = [(1, 1, 0.1f), (1.6f, 0.8f, 0.08f), (2.5f, 0.5f, 0.05f)] },
            new Tone
            {
                At = 0.1f, Volume = 0.35f, Buzz = 1, Roughness = 0.5f, Pitch = [(0, 130), (0.2f, 190), (0.45f, 150)], Flutter = [(0, 30), (0.45f, 18)],
                Resonances = [new(900, 7), new(1700, 8, 0.8f), new(2900, 8, 0.4f)], Loudness = [(0, 0), (0.08f, 1), (0.3f, 0.7f), (0.46f, 0)],
            },
            BodySounds.Thud(0.52f, 0.9f, 210, 95, 0.2f),
            new Struck { At = 0.52f, Volume = 0.5f, Pitch = 290, Loudness = [(0, 0.8f), (0.002f, 1), (0.3f, 0)], Tones = [(1, 1, 0.18f), (1.72f, 0.7f, 0.12f), (2.9f, 0.4f, 0.07f)] },
        ],
    };

    /// <summary>Gold pours out.</summary>
    public static readonly SoundEffect BigTreasure = Coins("treasure_big", 26, 1.1f), Money = Coins("money_rocks", 7, 0.4f);

    public static readonly SoundEffect BigRocks = Rocks("rocks_big", 0.55f, 1.6f), SmallRocks = Rocks("rocks_small", 1.35f, 0.8f);

    static SoundEffect Coins(string name, int coins, float seconds)
    {
        var chance = new Random(coins);
        return new(name)
        {
            Volume = 0.6f,
            Room = new(0.8f, 0.12f, Size: 0.4f, Softness: 9000),
            Layers =
            [
                .. Enumerable.Range(0, coins).Select(i => new Struck
                {
                    At = seconds * (i + 0.8f * chance.NextSingle()) / coins, Volume = 0.4f + 0.6f * chance.NextSingle(), Pitch = 2500 + 1300 * chance.NextSingle(),
                    Loudness = [(0, 0.8f), (0.001f, 1), (0.4f, 0)], Tones = [(1, 0.5f, 0.3f), (1.68f, 1, 0.35f), (2.39f, 0.6f, 0.2f), (3.1f, 0.4f, 0.12f)],
                }),
            ],
        };
    }

    static SoundEffect Rocks(string name, float pitch, float seconds) => new(name)
    {
        Volume = 0.8f,
        Room = new(1.2f, 0.14f, Softness: 3500),
        Layers =
        [
            BodySounds.Thud(0, 0.9f, 140 * pitch, 52 * pitch, 0.35f), BodySounds.Thud(seconds * 0.3f, 0.6f, 170 * pitch, 64 * pitch, 0.25f),
            new Noise
            {
                Strain = 1, Grains = [(0, 700 * pitch), (seconds * 0.4f, 400 * pitch), (seconds, 60)],
                Resonances = [new(420 * pitch, 4), new(870 * pitch, 5, 0.9f), new(1650 * pitch, 5, 0.7f), new(2900 * pitch, 4, 0.4f)],
                Loudness = [(0, 1), (seconds * 0.35f, 0.7f), (seconds, 0)],
            },
            new Noise { Volume = 0.4f, UpTo = [(0, 1800), (seconds, 300)], Loudness = [(0, 0.8f), (0.02f, 1), (seconds * 0.7f, 0)] },
        ],
    };
}
