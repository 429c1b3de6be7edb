/*
 * Builds the sounds Kelmar makes out of layered tones and noises, with no recordings. Call and
 * Hiss are recipes that each make a set of three variants, which KelmarBeast hands to its voice as
 * attacks and pains; Yawn stands apart and is made from two sung voices. In each recipe the layers
 * start together and fade at different times, so a change to one curve has to be weighed against
 * the others.
 */
using Workshop;
using static Content.Voice;

namespace Content.Kelmar;

/// <summary>The voice of the sea: it begins as a whale's, and ends as a kettle's.</summary>
public static class KelmarCries
{
    /// <summary>He attacks, and he is held off.</summary>
    public static readonly SoundEffect[] Attacks = [Call("kelmar_attack0", 1, 1), Call("kelmar_attack1", 1.22f, 0.72f), Call("kelmar_attack2", 0.86f, 1.25f)];
    /// <summary>
    /// These vary in pitch only: Hiss has no factor for time, so a blow is answered equally fast by
    /// all three.
    /// </summary>
    public static readonly SoundEffect[] Pains = [Hiss("kelmar_hit0", 1), Hiss("kelmar_hit1", 1.2f), Hiss("kelmar_hit2", 0.85f)];

    /// <summary>A year's worth of it.</summary>
    public static readonly SoundEffect Yawn = new("kelmar_yawn")
    {
        Volume = 0.55f,
        Room = new(2.2f, 0.25f, Size: 1.4f, Softness: 3000),
        Layers = [.. new Voice(96, 0.18f, 0.75f).Shout(A, U, 2.6f, rise: 1.9f, breath: 0.8f), .. new Voice(191, 0.1f, 0.7f).Shout(O, U, 2.2f, rise: 1.7f, breath: 0.2f, at: 0.2f, volume: 0.4f)],
    };

    /// <param name="t">How long it takes, beside the first one.</param>
    static SoundEffect Call(string name, float pitch, float t) => new(name)
    {
        Volume = 0.5f,
        Room = new(2, 0.2f, Size: 1.4f, Softness: 4000),
        Layers =
        [
            new Tone
            {
                // Every time is multiplied by t and every pitch by pitch, but the resonances keep
                // their heights, so the throat stays the same size whatever note it sings. With
                // 0.86 and 1.25 the peak is 330 * 0.86 = 284 after 0.19, and the tone is silent at
                // 1.3 * 1.25 = 1.63.
                Pitch = [(0, 130 * pitch), (0.15f * t, 330 * pitch), (0.5f * t, 250 * pitch), (1.2f * t, 92 * pitch)], Buzz = 0.9f, Roughness = 0.18f, Strain = 1.4f,
                Resonances = [new([(0, 420), (0.2f * t, 980), (1.2f * t, 380)], 3), new([(0, 1100), (0.2f * t, 1900), (1.2f * t, 900)], 4, 0.7f), new(3100, 4, 0.35f)],
                UpTo = 6000, Loudness = [(0, 0), (0.05f * t, 0.8f), (0.35f * t, 1), (0.8f * t, 0.7f), (1.3f * t, 0)],
            },
            new Tone
            {
                Volume = 0.6f, Pitch = [(0, 49 * pitch), (0.3f * t, 71 * pitch), (1.2f * t, 38 * pitch)], Buzz = 1, Roughness = 0.6f,
                Resonances = [new(260, 1.5f), new(640, 2.5f, 0.5f)], UpTo = 2200, Loudness = [(0, 0), (0.1f * t, 1), (1.3f * t, 0)],
            },
            new Noise
            {
                Volume = 0.4f, Flutter = [(0, 34), (1.2f * t, 18)], Resonances = [new([(0, 1800), (0.4f * t, 3400), (1.3f * t, 1500)], 1.6f)],
                Loudness = [(0, 0.5f), (0.2f * t, 1), (0.9f * t, 0.6f), (1.4f * t, 0)],
            },
        ],
    };

    static SoundEffect Hiss(string name, float pitch) => new(name)
    {
        Volume = 0.42f,
        Room = new(1.4f, 0.14f, Size: 1.2f, Softness: 4500),
        Layers =
        [
            new Noise
            {
                // Noise has no note of its own, so here pitch moves the resonances instead: at 1.2
                // they slide from 3120 to 1560. It lasts until 0.75, a little longer than the tone
                // below, and so the cry ends in breath.
                Strain = 0.8f, Flutter = [(0, 60), (0.7f, 26)], Resonances = [new([(0, 2600 * pitch), (0.7f, 1300 * pitch)], 1.8f), new(5200 * pitch, 2, 0.5f)],
                Loudness = [(0, 0.4f), (0.03f, 1), (0.35f, 0.7f), (0.75f, 0)],
            },
            new Tone
            {
                Volume = 0.7f, Pitch = [(0, 240 * pitch), (0.06f, 420 * pitch), (0.6f, 140 * pitch)], Buzz = 1, Roughness = 0.35f, Strain = 1.5f,
                Resonances = [new([(0, 600), (0.08f, 1100), (0.6f, 450)], 3), new(2300, 4, 0.5f)], UpTo = 5000, Loudness = [(0, 0), (0.02f, 1), (0.3f, 0.6f), (0.62f, 0)],
            },
        ],
    };
}
