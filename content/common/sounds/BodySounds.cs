using Workshop;

namespace Content;

/// <summary>What the hero's body meets: claws on his mail, arrows, the snow.</summary>
public static class BodySounds
{
    /// <summary>A heavy paw on iron rings over leather.</summary>
    public static readonly SoundEffect[] HitsOnArmour = [OnArmour(0, 1), OnArmour(1, 0.72f), OnArmour(2, 1.42f), OnArmour(3, 0.85f)];

    /// <summary>An arrow or a dagger comes to rest in something.</summary>
    public static readonly SoundEffect[] HitsOfProjectiles = [OfProjectile(0, 1), OfProjectile(1, 1.2f)];

    /// <summary>A leap aside: a cloak in the wind, and breath.</summary>
    public static readonly SoundEffect[] Dodges = [Dodge(0, 1), Dodge(1, 1.3f), Dodge(2, 0.75f)];

    /// <summary>A boot slides in the snow.</summary>
    public static readonly SoundEffect[] Scuffs = [Scuff(0, 1), Scuff(1, 0.74f), Scuff(2, 1.3f), Scuff(3, 0.86f)];

    /// <summary>A man in mail falls on his back.</summary>
    public static readonly SoundEffect[] Falls = [Fall(0, 1), Fall(1, 0.9f)];

    static SoundEffect OnArmour(int number, float pitch) => new("player_hit" + number)
    {
        Volume = 0.95f,
        Layers =
        [
            Thud(0, 0.6f, 260 * pitch, 105 * pitch, 0.17f),
            new Noise { Volume = 0.6f, UpTo = [(0, 4200 * pitch), (0.08f, 700)], Loudness = [(0, 0.7f), (0.004f, 1), (0.13f, 0)] },
            // Hundreds of small rings strike each other.
            new Noise
            {
                At = 0.006f, Volume = 0.6f, Grains = [(0, 5000), (0.12f, 1400), (0.3f, 300)],
                Resonances = [new(3300 * pitch, 9), new(4750 * pitch, 11, 0.9f), new(6900 * pitch, 9, 0.7f)],
                Loudness = [(0, 0.8f), (0.01f, 1), (0.08f, 0.6f), (0.32f, 0)],
            },
            new Struck
            {
                Pitch = 1210 * pitch, Volume = 0.2f, Loudness = [(0, 0.6f), (0.003f, 1), (0.25f, 0)],
                Tones = [(1, 1, 0.16f), (1.61f, 0.8f, 0.12f), (2.73f, 0.6f, 0.1f)],
            },
        ],
    };

    static SoundEffect OfProjectile(int number, float pitch) => new("hit_by_projectile" + number)
    {
        Volume = 0.95f,
        Layers =
        [
            new Struck
            {
                Pitch = 310 * pitch, Volume = 0.7f, Loudness = [(0, 0.8f), (0.002f, 1), (0.3f, 0)],
                Tones = [(1, 1, 0.14f), (2.3f, 0.6f, 0.09f), (3.9f, 0.4f, 0.05f)],
            },
            new Noise { Volume = 0.6f, UpTo = [(0, 7000), (0.03f, 1200)], Loudness = [(0, 1), (0.05f, 0)] },
            // The shaft trembles.
            new Tone { At = 0.02f, Volume = 0.3f, Pitch = 210 * pitch, Buzz = 0.5f, Flutter = [(0, 34), (0.35f, 24)], UpTo = 1400, Loudness = [(0, 1), (0.38f, 0)] },
        ],
    };

    static SoundEffect Dodge(int number, float pitch) => new("human_dodge" + number)
    {
        Volume = 0.42f,
        Layers =
        [
            new Noise
            {
                Flutter = [(0, 18), (0.3f, 34)], Resonances = [new([(0, 300 * pitch), (0.14f, 820 * pitch), (0.34f, 340 * pitch)], 1.4f)],
                Loudness = [(0, 0), (0.07f, 0.8f), (0.15f, 1), (0.36f, 0)],
            },
            new Noise { Volume = 0.3f, Resonances = [new(1250 * pitch, 4), new(2500 * pitch, 5, 0.6f)], Loudness = [(0, 0), (0.05f, 1), (0.16f, 0)] },
        ],
    };

    static SoundEffect Scuff(int number, float pitch) => new("ground_movement" + number)
    {
        Volume = 0.26f,
        Layers =
        [
            new Noise
            {
                Strain = 0.8f, Grains = [(0, 9000), (0.1f, 15000), (0.26f, 4000)], Resonances = [new([(0, 1000 * pitch), (0.25f, 1900 * pitch)], 1), new(3300 * pitch, 1.3f, 0.6f)],
                Loudness = [(0, 0.2f), (0.05f, 1), (0.14f, 0.7f), (0.28f, 0)],
            },
            new Noise { Volume = 0.5f, From = 60, UpTo = 240, Loudness = [(0, 0), (0.03f, 1), (0.16f, 0)] },
        ],
    };

    static SoundEffect Fall(int number, float pitch) => new("player_fall" + number)
    {
        Volume = 0.85f,
        Layers =
        [
            Thud(0, 1, 120 * pitch, 44 * pitch, 0.36f), Thud(0.17f, 0.5f, 150 * pitch, 60 * pitch, 0.2f),
            Snow(0, 0.6f, 0.5f, 1200 * pitch), Snow(0.16f, 0.45f, 0.4f, 1500 * pitch),
            new Noise
            {
                At = 0.01f, Volume = 0.35f, Grains = [(0, 3000), (0.2f, 900), (0.5f, 150)], Resonances = [new(3500 * pitch, 10), new(5200 * pitch, 10, 0.8f)],
                Loudness = [(0, 1), (0.15f, 0.5f), (0.2f, 0.8f), (0.55f, 0)],
            },
        ],
    };

    /// <summary>The weight in a blow.</summary>
    public static Tone Thud(float at, float volume, float from, float to, float seconds) => new()
    {
        At = at, Volume = volume, Pitch = [(0, from), (seconds * 0.25f, to * 1.3f), (seconds, to)], Loudness = [(0, 0.5f), (0.005f, 1), (seconds, 0)],
    };

    /// <summary>Snow that is thrown up, and falls again.</summary>
    public static Noise Snow(float at, float volume, float seconds, float pitch) => new()
    {
        At = at, Volume = volume, Strain = 0.7f, Grains = [(0, 20000), (seconds * 0.3f, 9000), (seconds, 1500)],
        Resonances = [new([(0, pitch), (seconds, pitch * 1.8f)], 1), new(pitch * 2.6f, 1.2f, 0.6f)],
        Loudness = [(0, 0.5f), (0.02f, 1), (seconds * 0.35f, 0.55f), (seconds, 0)],
    };
}
