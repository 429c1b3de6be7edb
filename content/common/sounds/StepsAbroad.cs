/*
 * Builds sets of footsteps for sand, water, grass, dirt and caverns, out of thuds, crackles, drops
 * and stone. Several runs a ground's recipe once per variant and hands it a pitch factor: 0.7, 1,
 * 1.3, 0.9, 1.2, 0.8, then 1.1. An eighth variant would repeat the first. Several, Crackle and
 * Drop are public, so a change to them may be heard beyond these steps.
 */
using Workshop;
using static Content.BodySounds;

namespace Content;

/// <summary>Steps on grounds that the valley in the snow lacks.</summary>
public static class StepsAbroad
{
    // Steps on sand and grass are played at a quarter of their loudness, so they are made loud.
    public static readonly SoundEffect[] OnSand = Several("footstep_sand", 6, 0.35f, pitch =>
    [
        Crackle(0, 1, 0.19f, 1500 * pitch, 26000), Crackle(0.03f, 0.5f, 0.2f, 2300 * pitch, 34000), Thud(0, 0.25f, 110 * pitch, 70 * pitch, 0.08f),
    ]);

    /// <summary>
    /// The drops start higher one after another and grow quieter; the last ends at 0.36, just
    /// inside the splash.
    /// </summary>
    public static readonly SoundEffect[] InWater = Several("footstep_water", 6, 0.18f, pitch =>
    [
        new Noise
        {
            // The splash brightens until 0.07 and then darkens, while its flutter slows from 45 to
            // 22.
            Resonances = [new([(0, 700 * pitch), (0.07f, 1900 * pitch), (0.35f, 900 * pitch)], 1.2f), new(3600 * pitch, 1.5f, 0.4f)], Flutter = [(0, 45), (0.35f, 22)],
            Loudness = [(0, 0.3f), (0.03f, 1), (0.12f, 0.6f), (0.38f, 0)],
        },
        Drop(0.09f, 0.5f, 420 * pitch), Drop(0.17f, 0.4f, 690 * pitch), Drop(0.28f, 0.25f, 940 * pitch), Thud(0, 0.5f, 170 * pitch, 80 * pitch, 0.1f),
    ]);

    /// <summary>
    /// The weight comes only at 0.08, after the rustle has begun.
    /// </summary>
    public static readonly SoundEffect[] OnGrass = Several("footstep_grass", 6, 0.42f, pitch =>
    [
        // Blades brush along the boot before it is down.
        new Noise
        {
            // Loudness has two peaks, at 0.06 and 0.18. The dip between them leaves room for the
            // thud.
            From = 1800, Flutter = [(0, 38), (0.26f, 60)], Resonances = [new([(0, 3400 * pitch), (0.26f, 5600 * pitch)], 1.3f)],
            Loudness = [(0, 0), (0.06f, 1), (0.13f, 0.4f), (0.18f, 0.8f), (0.28f, 0)],
        },
        Crackle(0.07f, 0.5f, 0.12f, 4200 * pitch, 1500), Thud(0.08f, 0.4f, 120 * pitch, 75 * pitch, 0.08f),
    ]);

    /// <summary>
    /// The second crackle is higher and weaker, like crumbs that roll on.
    /// </summary>
    public static readonly SoundEffect[] OnDirt = Several("footstep_dirt", 6, 0.21f, pitch =>
    [
        Thud(0, 0.7f, 170 * pitch, 95 * pitch, 0.1f), Crackle(0, 0.8f, 0.09f, 620 * pitch, 6000), Crackle(0.05f, 0.35f, 0.1f, 950 * pitch, 4000),
    ]);

    /// <summary>
    /// The one set here that passes a room; the others leave it null. Its four variants use the
    /// factors 0.7 to 1.3.
    /// </summary>
    public static readonly SoundEffect[] InCaverns = Several("footsteps_cavern", 4, 0.15f, pitch =>
    [
        Stone(0, 1, 980 * pitch), Thud(0, 0.6f, 210 * pitch, 120 * pitch, 0.07f), Crackle(0.04f, 0.4f, 0.08f, 2600 * pitch, 1800),
    ], new(1.2f, 0.16f, Size: 1.3f, Softness: 4500));

    /// <summary>The same at different pitches, so that it tires nobody.</summary>
    public static SoundEffect[] Several(string name, int count, float volume, Func<float, Layer[]> layers, Room? room = null) =>
        [.. Enumerable.Range(0, count).Select(i => new SoundEffect(name + i) { Volume = volume, Room = room, Layers = layers(1 + 0.1f * (i * 3 % 7 - 3)) })];

    /// <summary>Many small grains: grit, sand or embers.</summary>
    public static Noise Crackle(float at, float volume, float seconds, float pitch, float grains) => new()
    {
        At = at, Volume = volume, Strain = 0.5f, Grains = grains, Resonances = [new(pitch, 1.1f), new(pitch * 2.1f, 1.4f, 0.4f)], Loudness = [(0, 0.3f), (seconds * 0.2f, 1), (seconds, 0)],
    };

    /// <summary>A bubble closes, and its pitch rises.</summary>
    public static Tone Drop(float at, float volume, float pitch) => new() { At = at, Volume = volume, Pitch = [(0, pitch), (0.07f, pitch * 1.9f)], Loudness = [(0, 0), (0.01f, 1), (0.08f, 0)] };

    /// <summary>
    /// Dry by itself, silent after 0.07 seconds: the length of a step in a cavern comes from the
    /// room. A pitch of 980 brings 1666 and 2842 with it.
    /// </summary>
    static Struck Stone(float at, float volume, float pitch) => new()
    {
        At = at, Volume = volume, Pitch = pitch, Loudness = [(0, 0.8f), (0.001f, 1), (0.07f, 0)], Tones = [(1, 1, 0.035f), (1.7f, 0.7f, 0.025f), (2.9f, 0.4f, 0.015f)],
    };
}
