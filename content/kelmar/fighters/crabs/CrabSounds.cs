/*
 * Builds the noises of crabs from layers of tones, thuds and noise, each with its own start in
 * seconds. Clack makes the knock of a claw, and other effects spread its layers among their own.
 * Digger plays Dig, Bursts and Flies by their Name when a crab goes under, comes up or flies off.
 */
using Workshop;
using Wyrmbinder;
using static Content.BodySounds;

namespace Content.Kelmar;

/// <summary>Crabs have no throat. They clack, they creak, they blow bubbles; and one hears them dig.</summary>
public static class CrabSounds
{
    /// <summary>Six legs throw sand behind them.</summary>
    public static readonly SoundEffect Dig = new("crab_dig")
    {
        Volume = 0.6f,
        Layers =
        [
            .. Enumerable.Range(0, 9).Select(static i => Snow(0.075f * i, 0.8f - 0.05f * i, 0.14f, 900 + 260 * (i % 3))),
            .. Enumerable.Range(0, 9).Select(static i => Thud(0.075f * i, 0.3f, 150 + 20 * (i % 2), 80, 0.07f)),
        ],
    };

    /// <summary>Something runs along below, and comes nearer.</summary>
    public static readonly SoundEffect Tunnel = new("crab_tunnel")
    {
        Volume = 0.75f,
        Layers =
        [
            new Tone { Pitch = [(0, 46), (0.7f, 92)], Buzz = 0.8f, Roughness = 0.8f, Flutter = [(0, 17), (0.7f, 30)], UpTo = 700, Loudness = [(0, 0.1f), (0.55f, 1), (0.74f, 0)] },
            new Noise { Volume = 0.7f, Grains = [(0, 3000), (0.7f, 14000)], Resonances = [new([(0, 500), (0.7f, 1500)], 1.2f)], Loudness = [(0, 0.1f), (0.6f, 1), (0.76f, 0)] },
        ],
    };

    /// <summary>
    /// Thud and sand start together at 0; the claws at 0.1 and a second, quieter shower at 0.12
    /// come after the blow.
    /// </summary>
    public static readonly SoundEffect Bursts = new("crab_bursts_out")
    {
        Volume = 0.7f,
        Layers = [Thud(0, 1, 170, 55, 0.28f), Snow(0, 1, 0.55f, 1100), Snow(0.12f, 0.6f, 0.5f, 1900), .. Clack(0.1f, 1, 1)],
    };

    /// <summary>The boot meets the shell.</summary>
    public static readonly SoundEffect Flies = new("crab_flies_off")
    {
        Volume = 0.5f,
        Layers =
        [
            new Tone { Pitch = [(0, 620), (0.25f, 1350), (1.1f, 380)], Flutter = [(0, 14), (1.1f, 9)], Buzz = 0.2f, Loudness = [(0, 0), (0.05f, 0.7f), (0.5f, 0.5f), (1.15f, 0)] },
            .. Clack(0.12f, 0.5f, 1.2f), .. Clack(0.3f, 0.4f, 1.3f), .. Clack(0.48f, 0.3f, 1.35f),
        ],
    };

    /// <summary>
    /// A struck tone with a short noise at its front. Both take the same start and the same factor
    /// for pitch, so they stay one knock: 1.2 makes 768 of 640, and 1440 of 1200.
    /// </summary>
    internal static Layer[] Clack(float at, float volume, float pitch) =>
    [
        new Struck
        {
            // These times count from the clack's own start: with at = 0.48 it is loudest at 0.482
            // and gone at 0.64.
            At = at, Volume = volume, Pitch = 640 * pitch, Loudness = [(0, 0.8f), (0.002f, 1), (0.16f, 0)],
            Tones = [(1, 1, 0.06f), (1.58f, 0.8f, 0.05f), (2.62f, 0.6f, 0.035f), (4.3f, 0.35f, 0.02f)],
        },
        new Noise { At = at, Volume = volume * 0.6f, From = 1200 * pitch, Loudness = [(0, 1), (0.018f, 0.3f), (0.05f, 0)] },
    ];
}
