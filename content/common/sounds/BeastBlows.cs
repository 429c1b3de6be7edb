using Workshop;

namespace Content;

/// <summary>What the limbs of a beast do to air, snow and blades.</summary>
public static class BeastBlows
{
    /// <summary>An arm as thick as a man goes by.</summary>
    public static readonly SoundEffect[] Swishes = [Swish(0, 1), Swish(1, 0.9f), Swish(2, 1.1f), Swish(3, 0.82f), Swish(4, 1.2f), Swish(5, 0.74f)];

    /// <summary>A lump of ice leaves the hand.</summary>
    public static readonly SoundEffect[] Throws = [Throw(0, 1), Throw(1, 1.14f)];

    /// <summary>Both fists into the snow.</summary>
    public static readonly SoundEffect[] GroundHits = [GroundHit(0, 1), GroundHit(1, 0.6f), GroundHit(2, 1.7f)];

    /// <summary>The whole beast comes down.</summary>
    public static readonly SoundEffect Landing = new("beast_landing")
    {
        Volume = 0.95f,
        Room = new(1.7f, 0.16f, Size: 1.3f, Softness: 2800),
        Layers =
        [
            BodySounds.Thud(0, 1, 84, 30, 0.85f), BodySounds.Thud(0, 0.7f, 240, 88, 0.3f),
            new Noise { Volume = 1, UpTo = [(0, 2400), (0.15f, 700), (0.7f, 160)], Loudness = [(0, 0.5f), (0.01f, 1), (0.2f, 0.5f), (0.8f, 0)] },
            BodySounds.Snow(0.02f, 0.8f, 1.1f, 900),
        ],
    };

    /// <summary>The blade meets horn and ice, hard as stone.</summary>
    public static readonly SoundEffect Block = new("beast_block")
    {
        Volume = 0.8f,
        Room = new(0.9f, 0.14f, Size: 0.7f, Softness: 8000),
        Layers =
        [
            BodySounds.Thud(0, 0.5f, 260, 120, 0.1f),
            new Noise { Volume = 0.7f, From = 900, Loudness = [(0, 1), (0.012f, 0.6f), (0.05f, 0)] },
            // Dull like rock, where iron would sing.
            new Struck
            {
                Pitch = 1460, Volume = 0.7f, Loudness = [(0, 0.8f), (0.002f, 1), (0.3f, 0)],
                Tones = [(1, 1, 0.09f), (1.37f, 0.9f, 0.08f), (2.13f, 0.7f, 0.06f), (3.3f, 0.5f, 0.04f)],
            },
            new Struck
            {
                Pitch = 2930, Volume = 0.3f, Loudness = [(0, 0.5f), (0.003f, 1), (0.8f, 0)],
                Tones = [(1, 1, 0.6f), (1.49f, 0.7f, 0.5f), (2.2f, 0.4f, 0.35f)],
            },
            // Chips fly off.
            new Noise { At = 0.04f, Volume = 0.25f, Grains = [(0, 900), (0.4f, 60)], Resonances = [new(4200, 9), new(6300, 10, 0.8f)], Loudness = [(0, 1), (0.45f, 0)] },
        ],
    };

    static SoundEffect Swish(int number, float pitch) => new("beast_swish" + number)
    {
        Volume = 0.55f,
        Layers =
        [
            new Noise
            {
                Resonances = [new([(0, 140 * pitch), (0.2f, 620 * pitch), (0.55f, 150 * pitch)], 1.5f)],
                Loudness = [(0, 0), (0.1f, 0.4f), (0.21f, 1), (0.33f, 0.55f), (0.6f, 0)],
            },
            new Noise
            {
                At = 0.06f, Volume = 0.4f, Flutter = [(0, 26), (0.4f, 40)], Resonances = [new([(0, 500 * pitch), (0.15f, 1900 * pitch), (0.4f, 600 * pitch)], 1.4f)],
                Loudness = [(0, 0), (0.15f, 1), (0.42f, 0)],
            },
        ],
    };

    static SoundEffect Throw(int number, float pitch) => new("beast_throw" + number)
    {
        Volume = 0.6f,
        Layers =
        [
            new Noise
            {
                Resonances = [new([(0, 260 * pitch), (0.1f, 1300 * pitch), (0.7f, 420 * pitch)], 2)], Flutter = [(0, 9), (0.7f, 16)],
                Loudness = [(0, 0), (0.09f, 1), (0.3f, 0.7f), (0.75f, 0)],
            },
            new Tone { Volume = 0.25f, Pitch = [(0, 300 * pitch), (0.1f, 520 * pitch), (0.7f, 250 * pitch)], Flutter = 13, Loudness = [(0, 0), (0.1f, 1), (0.7f, 0)] },
        ],
    };

    static SoundEffect GroundHit(int number, float pitch) => new("beast_hit_ground" + number)
    {
        Volume = 0.68f,
        Room = new(1.2f, 0.13f, Size: 1.1f, Softness: 3000),
        Layers =
        [
            BodySounds.Thud(0, 1, 105 * pitch, 36 * pitch, 0.5f),
            new Noise { Volume = 0.7f, UpTo = [(0, 2600 * pitch), (0.1f, 500), (0.4f, 160)], Loudness = [(0, 0.6f), (0.006f, 1), (0.12f, 0.45f), (0.45f, 0)] },
            BodySounds.Snow(0.01f, 0.6f, 0.75f, 1050 * pitch),
        ],
    };
}
