/*
 * Makes the sounds of the burning hound and of the cold specter from layered voices, tones and
 * noise. The static fields hold the finished effects; Voice and ColdVoice bundle them for a
 * Fighter, as HellHound does with Voice. GoesOut stands apart from both: Coals plays it by its
 * name when the fire begins to cool.
 */
using Workshop;
using Wyrmbinder;
using static Content.Voice;

namespace Content.Skae;

/// <summary>What is heard of hell hounds besides their growls: they yelp, and something in them hisses.</summary>
public static class HoundCries
{
    /// <summary>
    /// The hiss sets in 0.05 after the yelp begins, and its main resonance climbs from 2600 to 4940
    /// within half a second.
    /// </summary>
    public static readonly SoundEffect[] Yelps = new Voice(210, 0.6f, 0.85f).Pains("hell_hound_yelp", 0.36f, static () => [Quenched(0.05f, 2600)]);

    /// <summary>
    /// A higher voice and a higher hiss than in Yelps, from 4200 up to 7980.
    /// </summary>
    public static readonly SoundEffect[] ColdYelps = new Voice(330, 0.15f, 0.8f).Pains("specter_yelp", 0.36f, static () => [Quenched(0.05f, 4200)]);

    /// <summary>From the far end of a tunnel.</summary>
    public static readonly SoundEffect[] Wails = [Wail(0, 1), Wail(1, 0.76f), Wail(2, 1.32f)];

    /// <summary>A fire is over, and stones roll apart.</summary>
    public static readonly SoundEffect GoesOut = new("hell_hound_out")
    {
        Volume = 0.45f, Room = new(1.6f, 0.2f, Softness: 4000),
        Layers =
        [
            Quenched(0, 1900), Quenched(0.18f, 1300),
            .. Enumerable.Range(0, 6).Select(static i => new Struck
            {
                At = 0.3f + 0.11f * i + 0.04f * (i % 2), Volume = 0.8f - 0.11f * i, Pitch = 420 + 130 * (i * 3 % 5), Loudness = [(0, 0.8f), (0.002f, 1), (0.12f, 0)],
                Tones = [(1, 1, 0.05f), (1.7f, 0.7f, 0.03f), (2.9f, 0.4f, 0.02f)],
            }),
        ],
    };

    public static BeastSounds Voice() => Voices.Heavy(EmberSounds.HoundGrowls, Yelps);
    /// <summary>
    /// The wails take the place that the growls have in Voice.
    /// </summary>
    public static BeastSounds ColdVoice() => Voices.Heavy(Wails, ColdYelps);

    /// <summary>
    /// The number only keeps the names apart. The pitch scales both voices and the tone but no
    /// times, so all wails last equally long: at 0.76 the voices are at 114 and about 172. The
    /// second is about a fifth above the first, starts 0.15 later and takes the vowels in reverse.
    /// </summary>
    static SoundEffect Wail(int number, float pitch) => new("specter_wail" + number)
    {
        Volume = 0.45f, Room = new(3, 0.4f, Size: 1.5f, Softness: 4000),
        Layers =
        [
            .. new Voice(150 * pitch, 0.2f, 0.75f).Shout(U, O, 1.3f, 1.7f, breath: 0.9f),
            .. new Voice(226 * pitch, 0.1f, 0.75f).Shout(O, U, 1.1f, 1.45f, breath: 0.4f, at: 0.15f, volume: 0.5f),
            new Tone
            {
                Volume = 0.4f, Pitch = [(0, 50 * pitch), (0.4f, 74 * pitch), (1.3f, 40 * pitch)], Buzz = 1, Roughness = 0.8f, UpTo = 1400,
                Loudness = [(0, 0), (0.2f, 1), (1.3f, 0)],
            },
        ],
    };

    // As when a drop falls on a hot stone.
    static Noise Quenched(float at, float pitch) => new()
    {
        At = at, Volume = 0.5f, Flutter = [(0, 60), (0.5f, 24)], Resonances = [new([(0, pitch), (0.5f, pitch * 1.9f)], 1.4f), new(pitch * 2.6f, 1.5f, 0.5f)],
        Loudness = [(0, 0.2f), (0.04f, 1), (0.2f, 0.4f), (0.5f, 0)],
    };
}
