/*
 * Builds short sets of footsteps, one for each kind of ground, from a soft sole noise and a harder
 * knock or thud. Several calls the recipe of a ground once per variant with another pitch factor,
 * and the recipe multiplies its pitches by it.
 */
using Workshop;

namespace Content;

/// <summary>Leather soles on hard ground. The heel comes down, and the sole rolls after it without a second knock.</summary>
public static class Footsteps
{
    /// <summary>Trodden earth.</summary>
    public static readonly SoundEffect[] OnEarth = Several("footstep_generic", 6, 0.19f, pitch =>
    [
        BodySounds.Thud(0, 0.7f, 190 * pitch, 105 * pitch, 0.08f), Sole(0.005f, 0.8f, 900 * pitch, 5000), Sole(0.05f, 0.3f, 1500 * pitch, 3000),
    ]);

    /// <summary>A bridge of planks, with air below.</summary>
    public static readonly SoundEffect[] OnWood = Several("footsteps_wood", 4, 0.17f, pitch =>
    [
        Plank(0, 1, 180 * pitch), Sole(0, 0.35f, 1700 * pitch, 3000), Sole(0.05f, 0.2f, 2400 * pitch, 2000),
    ]);

    /// <summary>Bare rock and ice: hard, with a little grit.</summary>
    public static readonly SoundEffect[] OnRock = Several("footstep_rock", 6, 0.21f, pitch =>
    [
        Heel(0, 1, 1150 * pitch), BodySounds.Thud(0, 0.5f, 230 * pitch, 130 * pitch, 0.05f), Sole(0.03f, 0.5f, 2600 * pitch, 2600),
    ]);

    /// <summary>
    /// The remainder scatters the factors, so neighbours differ clearly: 0.87, 1.13, 0.74, 1, 1.26.
    /// After five they repeat, so sound 5 has the pitch of sound 0.
    /// </summary>
    static SoundEffect[] Several(string name, int count, float volume, Func<float, Layer[]> step) =>
        [.. Enumerable.Range(0, count).Select(i => new SoundEffect(name + i) { Volume = volume, Layers = step(1 + 0.13f * ((i * 2 + 1) % 5 - 2)) })];

    /// <summary>
    /// Recipes lay a second, weaker one about 0.05 seconds in: that is the roll.
    /// </summary>
    static Noise Sole(float at, float volume, float pitch, float grains) => new()
    {
        At = at, Volume = volume, Strain = 0.6f, Grains = grains, Resonances = [new(pitch, 1.2f), new(pitch * 2.3f, 1.5f, 0.5f)], Loudness = [(0, 0.6f), (0.01f, 1), (0.08f, 0)],
    };

    /// <summary>
    /// Uneven multiples make it wood: 180 brings 329, 522 and 792.
    /// </summary>
    static Struck Plank(float at, float volume, float pitch) => new()
    {
        At = at, Volume = volume, Pitch = pitch, Loudness = [(0, 0.7f), (0.003f, 1), (0.22f, 0)], Tones = [(1, 1, 0.16f), (1.83f, 0.7f, 0.11f), (2.9f, 0.45f, 0.07f), (4.4f, 0.25f, 0.04f)],
    };

    /// <summary>
    /// Gone after 0.06 seconds, where a plank takes 0.22, so rock does not boom.
    /// </summary>
    static Struck Heel(float at, float volume, float pitch) => new()
    {
        At = at, Volume = volume, Pitch = pitch, Loudness = [(0, 0.8f), (0.001f, 1), (0.06f, 0)], Tones = [(1, 1, 0.03f), (1.6f, 0.8f, 0.025f), (2.7f, 0.5f, 0.015f)],
    };
}
