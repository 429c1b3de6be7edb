using Workshop;

namespace Content;

/// <summary>Leather soles on all that is not snow: first the heel, then the ball of the foot.</summary>
public static class Footsteps
{
    /// <summary>Trodden earth.</summary>
    public static readonly SoundEffect[] OnEarth = Several("footstep_generic", 6, pitch =>
    [
        BodySounds.Thud(0, 0.8f, 150 * pitch, 80 * pitch, 0.09f), Sole(0.005f, 0.7f, 900 * pitch, 5000),
        BodySounds.Thud(0.11f, 0.4f, 170 * pitch, 95 * pitch, 0.07f), Sole(0.1f, 0.6f, 1300 * pitch, 7000),
    ]);

    /// <summary>A bridge of planks, with air below.</summary>
    public static readonly SoundEffect[] OnWood = Several("footsteps_wood", 4, pitch =>
    [
        Plank(0, 1, 165 * pitch), Sole(0, 0.35f, 1700 * pitch, 3000),
        Plank(0.12f, 0.5f, 210 * pitch), Sole(0.12f, 0.3f, 2200 * pitch, 4000),
    ]);

    /// <summary>Bare rock and ice: hard, with a little grit.</summary>
    public static readonly SoundEffect[] OnRock = Several("footstep_rock", 6, pitch =>
    [
        Heel(0, 1, 1250 * pitch), BodySounds.Thud(0, 0.5f, 210 * pitch, 120 * pitch, 0.05f),
        Heel(0.11f, 0.45f, 1600 * pitch), Sole(0.08f, 0.55f, 3100 * pitch, 2600),
    ], volume: 0.75f);

    static SoundEffect[] Several(string name, int count, Func<float, Layer[]> step, float volume = 0.5f) =>
        [.. Enumerable.Range(0, count).Select(i => new SoundEffect(name + i) { Volume = volume, Layers = step(1 + 0.07f * ((i * 2 + 1) % 5 - 2)) })];

    static Noise Sole(float at, float volume, float pitch, float grains) => new()
    {
        At = at, Volume = volume, Strain = 0.6f, Grains = grains, Resonances = [new(pitch, 1.2f), new(pitch * 2.3f, 1.5f, 0.5f)], Loudness = [(0, 0.6f), (0.01f, 1), (0.08f, 0)],
    };

    static Struck Plank(float at, float volume, float pitch) => new()
    {
        At = at, Volume = volume, Pitch = pitch, Loudness = [(0, 0.7f), (0.003f, 1), (0.22f, 0)], Tones = [(1, 1, 0.16f), (1.83f, 0.7f, 0.11f), (2.9f, 0.45f, 0.07f), (4.4f, 0.25f, 0.04f)],
    };

    static Struck Heel(float at, float volume, float pitch) => new()
    {
        At = at, Volume = volume, Pitch = pitch, Loudness = [(0, 0.8f), (0.001f, 1), (0.06f, 0)], Tones = [(1, 1, 0.03f), (1.6f, 0.8f, 0.025f), (2.7f, 0.5f, 0.015f)],
    };
}
