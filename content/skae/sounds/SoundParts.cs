using Workshop;

namespace Content.Skae;

/// <summary>What the sounds of the fire world's things are put together from.</summary>
static class SoundParts
{
    public static readonly Room Near = new(0.9f, 0.14f, Size: 0.6f, Softness: 7000), Wide = new(2.2f, 0.22f, Size: 1.3f, Softness: 3200);

    public static Struck Knock(float at, float pitch, float volume = 1) => new()
    {
        At = at, Volume = volume, Pitch = pitch, Loudness = [(0, 0.8f), (0.002f, 1), (0.2f, 0)],
        Tones = [(1, 1, 0.11f), (2.1f, 0.6f, 0.07f), (3.4f, 0.35f, 0.04f)],
    };

    public static Struck Chime(float at, float pitch, float volume = 1) => new()
    {
        At = at, Volume = volume, Pitch = pitch, Loudness = [(0, 0.7f), (0.001f, 1), (0.7f, 0)],
        Tones = [(1, 1, 0.6f), (2.32f, 0.45f, 0.3f), (4.25f, 0.2f, 0.15f)],
    };

    /// <summary>Air that is cut, from one pitch to another.</summary>
    public static Noise Whoosh(float at, float volume, float seconds, float from, float to) => new()
    {
        At = at, Volume = volume, Resonances = [new([(0, from), (seconds, to)], 2.2f)], Loudness = [(0, 0), (seconds * 0.2f, 1), (seconds, 0)],
    };

    public static Noise Rubble(float at, float volume, float seconds, float pitch) => new()
    {
        At = at, Volume = volume, Strain = 1, Grains = [(0, 1100), (seconds, 70)], Resonances = [new(pitch, 2.5f), new(pitch * 2.2f, 4, 0.6f)],
        Loudness = [(0, 1), (seconds, 0)],
    };

    /// <summary>A string or a shaft that quivers.</summary>
    public static Tone Twang(float at, float volume, float pitch, float seconds) => new()
    {
        At = at, Volume = volume, Buzz = 0.7f, Pitch = [(0, pitch * 1.35f), (0.03f, pitch), (seconds, pitch * 0.94f)],
        UpTo = [(0, 4200), (seconds, 450)], Loudness = [(0, 0), (0.003f, 1), (seconds * 0.3f, 0.3f), (seconds, 0)],
    };

    public static Tone Creak(float at, float volume, float seconds, float from, float to) => new()
    {
        At = at, Volume = volume, Buzz = 1, Roughness = 0.5f, Pitch = [(0, from), (seconds, to)], Resonances = [new(720, 7), new(1500, 8, 0.6f)],
        Loudness = [(0, 0), (seconds * 0.6f, 1), (seconds, 0)],
    };
}
