/*
 * Holds the sounds of blades and shields as static fields, put together once when the class is
 * initialised. An effect is a stack of layers: noise, gliding tones and struck partials. Curves
 * pair a time with a value, and a triple in Tones gives a multiple of the pitch, a strength and a
 * ring in seconds. Swing, HitOnFur and HitOnHard turn a pitch factor and some lengths into a whole
 * effect, so variants differ only by their arguments. The two hit recipes add a number to a fixed
 * name, so it must not repeat within a recipe; their last argument adds layers only above zero.
 */
using Workshop;

namespace Content;

/// <summary>What blades and shields sound like.</summary>
public static class FightSounds
{
    /// <summary>
    /// A lower swing is also a longer one: 0.76 takes 0.2 seconds and 1.3 takes 0.12, so pitch
    /// times seconds stays near 0.15. Keep that bond when adding a variant, or a heavy blade will
    /// seem as quick as a light one. Swing takes the whole name, unlike the hit recipes, so the
    /// digit at its end has to be counted up by hand.
    /// </summary>
    public static readonly SoundEffect[] SwordSwings = [Swing("swish0", 1, 0.15f), Swing("swish1", 0.76f, 0.2f), Swing("swish2", 1.3f, 0.12f)];

    /// <summary>Claws, clubs and rusty blades: slower than the hero's, and lower.</summary>
    public static readonly SoundEffect[] FoesSwings = [Swing("foe_swish0", 0.62f, 0.22f), Swing("foe_swish1", 0.44f, 0.3f), Swing("foe_swish2", 0.84f, 0.18f)];

    /// <summary>The edge goes through fur, cloth and what is below.</summary>
    public static readonly SoundEffect[] SwordHitsOnFur =
    [
        HitOnFur(0, pitch: 1, cuts: 0.16f, rings: 0.3f), HitOnFur(1, pitch: 0.72f, cuts: 0.26f, rings: 0.12f), HitOnFur(2, pitch: 1.35f, cuts: 0.09f, rings: 0.42f),
        HitOnFur(3, pitch: 0.85f, cuts: 0.12f, rings: 0.2f, again: 0.09f), HitOnFur(4, pitch: 1.15f, cuts: 0.2f, rings: 0.16f, again: 0.13f),
    ];

    /// <summary>The edge finds no way into ice, shell or iron.</summary>
    public static readonly SoundEffect[] SwordHitsOnHard = [HitOnHard(0, 1, 0.34f), HitOnHard(1, 0.74f, 0.5f), HitOnHard(2, 1.3f, 0.2f), HitOnHard(3, 0.88f, 0.26f, slips: 0.08f)];

    /// <summary>A blow on a round wooden shield with an iron rim.</summary>
    public static readonly SoundEffect ShieldBlock = new("hit_shield")
    {
        Volume = 1,
        Room = new(0.5f, 0.12f, Size: 0.6f),
        Layers =
        [
            new Tone { Volume = 0.8f, Pitch = [(0, 210), (0.05f, 118), (0.2f, 96)], Loudness = [(0, 0.6f), (0.004f, 1), (0.22f, 0)] },
            new Noise { Volume = 0.5f, UpTo = [(0, 6000), (0.05f, 900)], Loudness = [(0, 1), (0.07f, 0)] },
            new Struck
            {
                Pitch = 236, Volume = 0.5f, Loudness = [(0, 1), (0.5f, 0.2f), (0.7f, 0)],
                Tones = [(1, 1, 0.25f), (1.7f, 0.7f, 0.2f), (2.45f, 0.5f, 0.15f)],
            },
            new Struck
            {
                Pitch = 872, Volume = 0.38f, Loudness = [(0, 0.8f), (0.003f, 1), (1.2f, 0)],
                Tones = [(1, 1, 0.9f), (1.52f, 0.8f, 0.8f), (2.31f, 0.7f, 0.55f), (3.12f, 0.5f, 0.4f), (4.27f, 0.35f, 0.3f), (5.6f, 0.2f, 0.2f)],
            },
        ],
    };

    /// <summary>The boards split, and the rim falls into the snow.</summary>
    public static readonly SoundEffect ShieldBreaks = new("broken_shield")
    {
        Volume = 0.9f,
        Room = new(0.8f, 0.12f, Size: 0.7f),
        Layers =
        [
            BodySounds.Thud(0, 0.8f, 240, 80, 0.25f),
            new Noise { Volume = 0.8f, UpTo = [(0, 9000), (0.06f, 2500)], Loudness = [(0, 1), (0.02f, 0.5f), (0.09f, 0)] },
            new Noise
            {
                Volume = 0.9f, Strain = 0.8f, Grains = [(0, 2600), (0.12f, 900), (0.45f, 90)], Resonances = [new(620, 5), new(1130, 6, 0.9f), new(1900, 6, 0.8f), new(3100, 5, 0.5f)],
                Loudness = [(0, 0.7f), (0.02f, 1), (0.15f, 0.7f), (0.5f, 0)],
            },
            new Struck
            {
                At = 0.3f, Pitch = 740, Volume = 0.35f, Loudness = [(0, 0.8f), (0.003f, 1), (0.8f, 0)],
                Tones = [(1, 1, 0.5f), (1.52f, 0.8f, 0.4f), (2.31f, 0.7f, 0.3f), (3.12f, 0.5f, 0.2f)],
            },
            BodySounds.Snow(0.3f, 0.2f, 0.3f, 1600),
        ],
    };

    /// <summary>A dagger springs off a shield and whirls away.</summary>
    public static readonly SoundEffect KnifeBounces = new("goblin_knife_bounce")
    {
        Volume = 0.75f,
        Room = new(0.6f, 0.1f, Size: 0.5f, Softness: 9000),
        Layers =
        [
            new Struck
            {
                // The multiples in Tones are not whole numbers, which makes this sound like metal
                // and not like a string: 2140 brings 3189, 5072 and 7276 with it. The higher ones
                // are weaker and die sooner, from 0.35 seconds down to 0.12. The whirl below
                // starts at 0.03 and fades out 0.48 later, at 0.51, so it just outlasts the ring,
                // which ends at 0.5.
                Pitch = 2140, Loudness = [(0, 0.8f), (0.002f, 1), (0.5f, 0)],
                Tones = [(1, 1, 0.35f), (1.49f, 0.8f, 0.28f), (2.37f, 0.6f, 0.2f), (3.4f, 0.4f, 0.12f)],
            },
            BodySounds.Thud(0, 0.4f, 300, 150, 0.08f),
            new Noise { At = 0.03f, Volume = 0.45f, Flutter = [(0, 26), (0.45f, 17)], Resonances = [new([(0, 2600), (0.45f, 1300)], 2.5f)], Loudness = [(0, 1), (0.2f, 0.7f), (0.48f, 0)] },
        ],
    };

    /// <summary>The player feels that this one went deep.</summary>
    public static readonly SoundEffect CriticalHit = new("critical_hit")
    {
        Volume = 0.75f,
        Room = new(1.1f, 0.18f, Size: 0.8f, Softness: 8000),
        Layers =
        [
            BodySounds.Thud(0, 0.8f, 200, 52, 0.35f),
            new Noise { Volume = 0.5f, Resonances = [new([(0, 7000), (0.18f, 1800)], 1.5f)], Loudness = [(0, 1), (0.2f, 0)] },
            new Struck
            {
                Pitch = 1568, Volume = 0.5f, Loudness = [(0, 0.6f), (0.003f, 1), (0.9f, 0)],
                Tones = [(1, 1, 0.8f), (1.5f, 0.9f, 0.7f), (2.52f, 0.6f, 0.5f), (3.76f, 0.4f, 0.3f)],
            },
        ],
    };

    // The air parts before the blade and closes behind it, so the pitch rises and falls with its speed.
    static SoundEffect Swing(string name, float pitch, float seconds) => new(name)
    {
        Volume = 0.5f,
        Layers =
        [
            new Noise
            {
                // Times are shares of the swing's length, so a change of seconds stretches the
                // whole curve. Pitch and loudness both peak at 0.45 of it, when the blade is
                // fastest; move one point and the other has to move too. With pitch 0.76 and 0.2
                // seconds the resonance climbs from 251 to 486 at 0.09 and sinks to 281. The thin
                // hiss of the second layer starts at 0.15 of the length, peaks 0.35 later, at
                // half, and is gone at 0.85, before the main rush ends.
                Resonances = [new([(0, 330 * pitch), (seconds * 0.45f, 640 * pitch), (seconds, 370 * pitch)], 9)],
                Loudness = [(0, 0), (seconds * 0.2f, 0.4f), (seconds * 0.45f, 1), (seconds * 0.7f, 0.5f), (seconds, 0)],
            },
            new Noise
            {
                At = seconds * 0.15f, Volume = 0.16f, Resonances = [new([(0, 1100 * pitch), (seconds * 0.35f, 1900 * pitch), (seconds * 0.7f, 1200 * pitch)], 6)],
                Loudness = [(0, 0), (seconds * 0.35f, 1), (seconds * 0.7f, 0)],
            },
        ],
    };

    /// <param name="cuts">Seconds that the edge takes.</param>
    /// <param name="rings">Seconds that the blade rings.</param>
    /// <param name="again">Seconds after which it meets something else, if it does.</param>
    static SoundEffect HitOnFur(int number, float pitch, float cuts, float rings, float again = 0) => new("sword_strikes" + number)
    {
        Volume = 1,
        Layers =
        [
            .. Bite(0, 1, pitch), .. again > 0 ? Bite(again, 0.75f, pitch * 1.3f) : [],
            new Noise
            {
                At = 0.01f, Volume = 0.7f, Strain = 1.2f, Grains = [(0, 16000), (cuts, 5000)], Resonances = [new([(0, 2900 * pitch), (cuts, 1300 * pitch)], 4), new(4600 * pitch, 4, 0.25f)],
                Loudness = [(0, 0.3f), (cuts * 0.3f, 1), (cuts * 0.6f, 0.6f), (cuts + 0.04f, 0)],
            },
            new Struck
            {
                Pitch = 1750 * pitch, Volume = 0.6f, Strain = 1.2f, Loudness = [(0, 0.3f), (0.01f, 1), (rings, 0)],
                Tones = [(1, 1, rings), (1.47f, 0.8f, rings * 0.8f), (2.09f, 0.5f, rings * 0.5f)],
            },
        ],
    };

    /// <summary>
    /// A dull knock and a burst of noise that share their start, returned as an array so that
    /// HitOnFur can spread them among its own layers. A second bite is weaker and higher: for
    /// number 3, with pitch 0.85 and again 0.09, it gets volume 0.75 and pitch 1.105, so its tone
    /// slides from 575 to 199. It starts before the first has faded at 0.13, and the two run
    /// together as one blow. Since zero means no second bite, one cannot be asked for at the very
    /// start.
    /// </summary>
    static Layer[] Bite(float at, float volume, float pitch) =>
    [
        new Tone { At = at, Volume = 0.9f * volume, Strain = 1.5f, Pitch = [(0, 520 * pitch), (0.03f, 260 * pitch), (0.13f, 180 * pitch)], Loudness = [(0, 0.5f), (0.004f, 1), (0.13f, 0)] },
        new Noise { At = at, Volume = 0.8f * volume, Strain = 1.2f, From = 250, Resonances = [new(720 * pitch, 2.5f), new(1700 * pitch, 3, 0.5f)], Loudness = [(0, 0.6f), (0.005f, 1), (0.035f, 0.5f), (0.11f, 0)] },
    ];

    /// <param name="slips">Seconds after which it scrapes along, if it does.</param>
    static SoundEffect HitOnHard(int number, float pitch, float rings, float slips = 0) => new("sword_clangs" + number)
    {
        Volume = 1,
        Layers =
        [
            new Tone { Volume = 0.8f, Strain = 1.5f, Pitch = [(0, 520 * pitch), (0.06f, 260 * pitch)], Loudness = [(0, 0.6f), (0.003f, 1), (0.07f, 0)] },
            new Noise { Volume = 0.5f, From = 700, UpTo = 5000, Loudness = [(0, 1), (0.015f, 0.5f), (0.05f, 0)] },
            new Struck
            {
                Pitch = 1270 * pitch, Volume = 1, Strain = 2.5f, Loudness = [(0, 0.7f), (0.002f, 1), (rings, 0)],
                Tones = [(1, 1, rings * 1.6f), (1.53f, 1, rings * 2), (2.31f, 0.6f, rings * 1.2f), (3.42f, 0.3f, rings * 0.6f)],
            },
            .. slips > 0 ? [new Noise { At = slips, Volume = 0.6f, Flutter = [(0, 70), (0.15f, 45)], Resonances = [new([(0, 2800 * pitch), (0.16f, 4600 * pitch)], 5)], Loudness = [(0, 0), (0.04f, 1), (0.17f, 0)] }] : (Layer[])[],
        ],
    };
}
