using Workshop;

namespace Content;

/// <summary>What blades and shields sound like.</summary>
public static class FightSounds
{
    public static readonly SoundEffect[] SwordSwings = [Swing(0, 1), Swing(1, 0.86f), Swing(2, 1.14f)];
    public static readonly SoundEffect[] SwordHitsOnFur = [HitOnFur(0, 1), HitOnFur(1, 0.9f), HitOnFur(2, 1.12f)];

    /// <summary>A blow on a round wooden shield with an iron rim.</summary>
    public static readonly SoundEffect ShieldBlock = new("hit_shield")
    {
        Volume = 1,
        Room = new(0.5f, 0.12f, Size: 0.6f),
        Layers =
        [
            new Tone { Volume = 0.8f, Pitch = [(0, 210), (0.05f, 118), (0.2f, 96)], Loudness = [(0, 0.6f), (0.004f, 1), (0.22f, 0)] },
            new Noise { Volume = 0.5f, UpTo = [(0, 6000), (0.05f, 900)], Loudness = [(0, 1), (0.07f, 0)] },
            new Struck
            {
                Pitch = 236, Volume = 0.5f, Loudness = [(0, 1), (0.5f, 0.2f), (0.7f, 0)],
                Tones = [(1, 1, 0.25f), (1.7f, 0.7f, 0.2f), (2.45f, 0.5f, 0.15f)],
            },
            new Struck
            {
                Pitch = 872, Volume = 0.38f, Loudness = [(0, 0.8f), (0.003f, 1), (1.2f, 0)],
                Tones = [(1, 1, 0.9f), (1.52f, 0.8f, 0.8f), (2.31f, 0.7f, 0.55f), (3.12f, 0.5f, 0.4f), (4.27f, 0.35f, 0.3f), (5.6f, 0.2f, 0.2f)],
            },
        ],
    };

    /// <summary>The boards split, and the rim falls into the snow.</summary>
    public static readonly SoundEffect ShieldBreaks = new("broken_shield")
    {
        Volume = 0.9f,
        Room = new(0.8f, 0.12f, Size: 0.7f),
        Layers =
        [
            BodySounds.Thud(0, 0.8f, 240, 80, 0.25f),
            new Noise { Volume = 0.8f, UpTo = [(0, 9000), (0.06f, 2500)], Loudness = [(0, 1), (0.02f, 0.5f), (0.09f, 0)] },
            new Noise
            {
                Volume = 0.9f, Strain = 0.8f, Grains = [(0, 2600), (0.12f, 900), (0.45f, 90)], Resonances = [new(620, 5), new(1130, 6, 0.9f), new(1900, 6, 0.8f), new(3100, 5, 0.5f)],
                Loudness = [(0, 0.7f), (0.02f, 1), (0.15f, 0.7f), (0.5f, 0)],
            },
            new Struck
            {
                At = 0.3f, Pitch = 740, Volume = 0.35f, Loudness = [(0, 0.8f), (0.003f, 1), (0.8f, 0)],
                Tones = [(1, 1, 0.5f), (1.52f, 0.8f, 0.4f), (2.31f, 0.7f, 0.3f), (3.12f, 0.5f, 0.2f)],
            },
            BodySounds.Snow(0.3f, 0.2f, 0.3f, 1600),
        ],
    };

    /// <summary>A dagger springs off a shield and whirls away.</summary>
    public static readonly SoundEffect KnifeBounces = new("goblin_knife_bounce")
    {
        Volume = 0.75f,
        Room = new(0.6f, 0.1f, Size: 0.5f, Softness: 9000),
        Layers =
        [
            new Struck
            {
                Pitch = 2140, Loudness = [(0, 0.8f), (0.002f, 1), (0.5f, 0)],
                Tones = [(1, 1, 0.35f), (1.49f, 0.8f, 0.28f), (2.37f, 0.6f, 0.2f), (3.4f, 0.4f, 0.12f)],
            },
            BodySounds.Thud(0, 0.4f, 300, 150, 0.08f),
            new Noise { At = 0.03f, Volume = 0.45f, Flutter = [(0, 26), (0.45f, 17)], Resonances = [new([(0, 2600), (0.45f, 1300)], 2.5f)], Loudness = [(0, 1), (0.2f, 0.7f), (0.48f, 0)] },
        ],
    };

    /// <summary>The player feels that this one went deep.</summary>
    public static readonly SoundEffect CriticalHit = new("critical_hit")
    {
        Volume = 0.75f,
        Room = new(1.1f, 0.18f, Size: 0.8f, Softness: 8000),
        Layers =
        [
            BodySounds.Thud(0, 0.8f, 200, 52, 0.35f),
            new Noise { Volume = 0.5f, Resonances = [new([(0, 7000), (0.18f, 1800)], 1.5f)], Loudness = [(0, 1), (0.2f, 0)] },
            new Struck
            {
                Pitch = 1568, Volume = 0.5f, Loudness = [(0, 0.6f), (0.003f, 1), (0.9f, 0)],
                Tones = [(1, 1, 0.8f), (1.5f, 0.9f, 0.7f), (2.52f, 0.6f, 0.5f), (3.76f, 0.4f, 0.3f)],
            },
        ],
    };

    static SoundEffect Swing(int number, float pitch) => new("swish" + number)
    {
        Volume = 0.36f,
        Layers =
        [
            // The air parts before the blade and closes behind it, so the pitch rises and falls with its speed.
            new Noise
            {
                Resonances = [new([(0, 380 * pitch), (0.13f, 1500 * pitch), (0.34f, 420 * pitch)], 2.2f)],
                Loudness = [(0, 0), (0.06f, 0.35f), (0.13f, 1), (0.2f, 0.6f), (0.36f, 0)],
            },
            new Noise
            {
                At = 0.03f, Volume = 0.3f,
                Resonances = [new([(0, 1700 * pitch), (0.1f, 5200 * pitch), (0.22f, 2200 * pitch)], 1.3f)],
                Loudness = [(0, 0), (0.1f, 1), (0.22f, 0)],
            },
            new Noise
            {
                At = 0.04f, Volume = 0.16f,
                Resonances = [new([(0, 1100 * pitch), (0.09f, 2350 * pitch), (0.24f, 1250 * pitch)], 22)],
                Loudness = [(0, 0), (0.09f, 1), (0.24f, 0)],
            },
        ],
    };

    static SoundEffect HitOnFur(int number, float pitch) => new("sword_strikes" + number)
    {
        Volume = 1,
        Layers =
        [
            new Tone { Volume = 0.75f, Pitch = [(0, 240 * pitch), (0.05f, 100 * pitch), (0.2f, 66 * pitch)], Loudness = [(0, 0.5f), (0.005f, 1), (0.2f, 0)] },
            new Noise { Volume = 0.9f, UpTo = [(0, 3400 * pitch), (0.1f, 600)], Loudness = [(0, 0.6f), (0.004f, 1), (0.04f, 0.5f), (0.16f, 0)] },
            // The edge goes through thick hair.
            new Noise
            {
                At = 0.008f, Volume = 0.5f, Grains = [(0, 9000), (0.15f, 2500)],
                Resonances = [new(2300 * pitch, 1.5f), new(4600 * pitch, 1.2f, 0.7f)],
                Loudness = [(0, 0.5f), (0.02f, 1), (0.09f, 0.55f), (0.2f, 0)],
            },
            new Struck
            {
                Pitch = 1730 * pitch, Volume = 0.07f, Loudness = [(0, 0), (0.004f, 1), (0.4f, 0)],
                Tones = [(1, 1, 0.4f), (1.83f, 0.8f, 0.3f), (2.76f, 0.6f, 0.25f)],
            },
        ],
    };
}
