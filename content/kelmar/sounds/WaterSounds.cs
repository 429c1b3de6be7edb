using Workshop;
using static Content.BodySounds;

namespace Content.Kelmar;

/// <summary>The sea, and what falls into it.</summary>
public static class WaterSounds
{
    /// <summary>Three waves, no two alike: each rumbles in, breaks, and hisses back over the sand.</summary>
    public static readonly SoundEffect Surf = new("ambient_surf")
    {
        Volume = 0.5f, Loops = true, IsWide = true,
        Layers =
        [
            new Noise { UpTo = 420, Loudness = [(0, 0.3f), (2.2f, 1), (5, 0.3f), (8.6f, 0.75f), (11, 0.3f), (15.4f, 0.9f), (18, 0.35f), (20, 0.3f)] },
            new Noise
            {
                Volume = 0.55f, From = 900, UpTo = 6000,
                Loudness = [(0, 0.08f), (2, 0.15f), (2.8f, 1), (6.5f, 0.1f), (8.4f, 0.12f), (9.2f, 0.7f), (13, 0.08f), (15.2f, 0.15f), (16, 0.9f), (20, 0.08f)],
            },
        ],
    };

    public static readonly SoundEffect[] Splashes = [.. Enumerable.Range(0, 8).Select(static i => Splash(i, 1 + 0.06f * (i * 3 % 8 - 4)))];

    /// <summary>Something as large as a boat falls into it, or a boat is struck.</summary>
    public static readonly SoundEffect[] Crashes = [Crash(0, 1), Crash(1, 0.86f), Crash(2, 1.14f)];

    /// <summary>A bubble closes, and its pitch rises.</summary>
    internal static Tone Bubble(float at, float volume, float pitch) =>
        new() { At = at, Volume = volume, Pitch = [(0, pitch), (0.08f, pitch * 2)], Loudness = [(0, 0), (0.01f, 1), (0.09f, 0)] };

    static SoundEffect Splash(int number, float pitch) => new("water_splash" + number)
    {
        Volume = 0.65f,
        Layers =
        [
            Thud(0, 0.6f, 210 * pitch, 85 * pitch, 0.12f),
            new Noise
            {
                Resonances = [new([(0, 800 * pitch), (0.08f, 2300 * pitch), (0.55f, 1200 * pitch)], 1.1f), new(4200 * pitch, 1.4f, 0.5f)],
                Flutter = [(0, 48), (0.55f, 20)], Loudness = [(0, 0.2f), (0.03f, 1), (0.18f, 0.5f), (0.6f, 0)],
            },
            Bubble(0.02f, 0.8f, 300 * pitch), Bubble(0.22f, 0.35f, 640 * pitch), Bubble(0.33f + 0.02f * number, 0.25f, 910 * pitch),
        ],
    };

    static SoundEffect Crash(int number, float pitch) => new("water_hit" + number)
    {
        Volume = 0.8f,
        Room = new(1.4f, 0.12f, Size: 1.2f, Softness: 4500),
        Layers =
        [
            Thud(0, 1, 130 * pitch, 42 * pitch, 0.4f),
            new Noise
            {
                Resonances = [new([(0, 420 * pitch), (0.12f, 1500 * pitch), (1.1f, 600 * pitch)], 0.9f), new(3600 * pitch, 1.3f, 0.45f)],
                Flutter = [(0, 40), (1.2f, 14)], Loudness = [(0, 0.3f), (0.05f, 1), (0.4f, 0.55f), (1.3f, 0)],
            },
            // What was thrown up comes down again.
            new Noise { At = 0.5f, Volume = 0.4f, Grains = [(0, 900), (0.5f, 2200), (1.1f, 300)], Resonances = [new(2300 * pitch, 1.2f)], Loudness = [(0, 0), (0.3f, 1), (1.1f, 0)] },
            Bubble(0.12f, 0.7f, 150 * pitch), Bubble(0.4f, 0.5f, 230 * pitch), Bubble(0.7f + 0.05f * number, 0.35f, 330 * pitch),
        ],
    };
}
