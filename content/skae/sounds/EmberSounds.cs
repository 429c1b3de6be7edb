/*
 * Builds the sound effects of a fiery hound and of a splash in lava as static data, with no
 * recordings named. Each effect layers tones, noises, thuds and crackles, and Flames supplies the
 * rush of fire for those that need one. In the curves the first number of a pair is a time in
 * seconds and the second the value reached then. No field reads another, so their order is free.
 */
using Workshop;
using static Content.BodySounds;
using static Content.StepsAbroad;

namespace Content.Skae;

/// <summary>Hounds of embers and smoke, and lava.</summary>
public static class EmberSounds
{
    /// <summary>A hound as large as a horse, with embers in its throat.</summary>
    public static readonly SoundEffect[] HoundGrowls = Several("helldog_growl0", 7, 0.55f, pitch =>
    [
        new Tone
        {
            // The voice opens and shuts on shared times: tone and lower resonances peak at 0.35 s
            // and sink by 0.9 s, so move these points together. At the peak the resonances take
            // the factor squared, their ends not at all. With pitch 1.1 the tone peaks at 92.4 but
            // the first resonance at 677.6, so the variants differ in the shape of the throat and
            // not just in height.
            Pitch = [(0, 56 * pitch), (0.35f, 84 * pitch), (0.9f, 50 * pitch)], Buzz = 1, Roughness = 0.5f, Strain = 1.4f, Flutter = [(0, 17 * pitch), (0.9f, 27 * pitch)],
            Resonances = [new([(0, 260), (0.35f, 560 * pitch * pitch), (0.9f, 280)], 4), new([(0, 760), (0.35f, 1200 * pitch * pitch), (0.9f, 700)], 5, 0.5f), new(2500, 5, 0.15f)],
            UpTo = 3500, Loudness = [(0, 0), (0.32f, 1), (0.6f, 0.7f), (0.95f, 0)],
        },
        new Noise { Volume = 0.2f, Strain = 1, Flutter = [(0, 52), (0.9f, 30)], Resonances = [new(700 * pitch, 2), new(2100 * pitch, 3, 0.6f)], Loudness = [(0, 0), (0.12f, 1), (1, 0)] },
        Crackle(0.1f, 0.15f, 0.9f, 3000 * pitch, 90),
    ], new(1.4f, 0.15f, Softness: 3500));

    /// <summary>Flames draw together into a body.</summary>
    public static readonly SoundEffect HoundAppears = new("helldog_appear")
    {
        Volume = 0.75f, Room = new(1.6f, 0.2f, Softness: 4500),
        Layers = [Flames(0, 1, 0.5f, 300, 2600, peak: 0.38f), Thud(0.38f, 0.9f, 140, 42, 0.4f), Crackle(0.38f, 0.4f, 0.5f, 2400, 400)],
    };

    /// <summary>The body goes up in smoke.</summary>
    public static readonly SoundEffect HoundDisappears = new("helldog_disappear")
    {
        Volume = 0.7f, Room = new(1.8f, 0.25f, Softness: 4500),
        Layers = [Thud(0, 0.6f, 170, 60, 0.2f), Flames(0, 1, 0.7f, 2800, 260, peak: 0.04f), Crackle(0.1f, 0.3f, 0.6f, 3200, 160)],
    };

    /// <summary>
    /// The low noise under 380 gives the burst its body, and its loudness ends at 1.1 s like that
    /// of the flames; change both lengths together, or one layer outlasts the other. The flames
    /// peak after only 0.07 s and sink from 1700 to 420, which makes a blast thrown outwards, where
    /// HoundAppears swells slowly and rises.
    /// </summary>
    public static readonly SoundEffect HoundSpitsFire = new("helldog_fire_ball")
    {
        Volume = 0.8f, Room = new(1.5f, 0.15f, Softness: 4000),
        Layers =
        [
            Thud(0, 1, 180, 48, 0.35f), Flames(0, 0.9f, 1.1f, 1700, 420, peak: 0.07f), Crackle(0.05f, 0.35f, 0.9f, 2200, 300),
            new Noise { Volume = 0.6f, UpTo = 380, Flutter = [(0, 30), (1.1f, 14)], Loudness = [(0, 0), (0.1f, 1), (1.1f, 0)] },
        ],
    };

    /// <summary>Something as large as a house comes up through lava, which falls back in lumps.</summary>
    public static readonly SoundEffect LavaSplash = new("big_splash_magma")
    {
        Volume = 0.95f, Room = new(2.8f, 0.22f, Size: 1.4f, Softness: 2800),
        Layers =
        [
            Thud(0, 1, 95, 28, 1.2f), Flames(0, 0.9f, 2.2f, 900, 240, peak: 0.2f), Crackle(0.3f, 0.3f, 2, 1800, 220),
            .. Enumerable.Range(0, 7).SelectMany(i => (Layer[])
            [
                Thud(0.7f + 0.21f * i + 0.06f * (i % 3), 0.6f - 0.06f * i, 150 + 25 * (i * 3 % 5), 48, 0.22f), Drop(0.75f + 0.21f * i + 0.06f * (i % 3), 0.35f - 0.04f * i, 110 + 30 * (i * 2 % 5)),
            ]),
        ],
    };

    /// <summary>
    /// The direction of the sweep comes from the caller: from below to rises, from above to falls.
    /// A second, weaker resonance runs 2.2 times higher, so 300 to 2600 brings 660 to 5720 with it.
    /// Keep peak between 0 and seconds, since the loudness points are written in order of time.
    /// </summary>
    static Noise Flames(float at, float volume, float seconds, float from, float to, float peak) => new()
    {
        At = at, Volume = volume, Strain = 0.6f, Flutter = [(0, 22), (seconds, 35)], Resonances = [new([(0, from), (seconds, to)], 1.2f), new([(0, from * 2.2f), (seconds, to * 2.2f)], 1.5f, 0.4f)],
        Loudness = [(0, 0), (peak, 1), (seconds, 0)],
    };
}
