/*
 * Composes the voices of knights, hunters and King from a few recipes. Sigh, Clatter, Groan and
 * Toll stack layers made by Air and Plate with tones and thuds, and the static fields hold the
 * finished variants. Voice, HuntersVoice and KingsVoice hand those fields on as sets. The pitch
 * given to a recipe multiplies frequencies and leaves times and volumes alone, so a higher variant
 * is no shorter.
 */
using Workshop;
using Wyrmbinder;

namespace Content.Skae;

/// <summary>
/// Empty armour has a voice as an empty jug has one: air that goes round in a helmet. When it is hit, everything rings.
/// </summary>
public static class KnightCries
{
    /// <summary>
    /// KnightManner.LiesDown plays the one at index 1, the lowest of the three, so their order
    /// matters. The same holds for Clatters.
    /// </summary>
    public static readonly SoundEffect[] Sighs = [Sigh("knight_sigh0", 1), Sigh("knight_sigh1", 0.88f), Sigh("knight_sigh2", 1.14f)];
    public static readonly SoundEffect[] Whispers = [Sigh("hunter_whisper0", 1.7f), Sigh("hunter_whisper1", 1.5f), Sigh("hunter_whisper2", 1.95f)];
    public static readonly SoundEffect[] Clatters = [Clatter("knight_clatter0", 1), Clatter("knight_clatter1", 0.87f), Clatter("knight_clatter2", 1.15f)];
    public static readonly SoundEffect[] Rattles = [Clatter("hunter_rattle0", 1.5f), Clatter("hunter_rattle1", 1.1f)];

    /// <summary>The King's helmet is as large as a barrel. The story asks for two of these by name.</summary>
    public static readonly SoundEffect[] Groans = [Groan("zombie_Growl08", 1), Groan("zombie_Growl02", 0.82f), Groan("king_groan", 1.15f)];
    /// <summary>
    /// Only the second, which is also the lowest, is answered by another plate, 0.24 seconds later
    /// at 890 * 0.63, about 561.
    /// </summary>
    public static readonly SoundEffect[] Tolls = [Toll("king_toll0", 1), Toll("king_toll1", 0.63f, again: 0.24f), Toll("king_toll2", 1.55f)];

    /// <summary>
    /// Knights and hunters share this one. The noise is gone after 0.03 seconds and gives only the
    /// crack of the hit; the plate rings on.
    /// </summary>
    public static readonly SoundEffect Shield = new("knight_block")
    {
        Volume = 0.85f, Room = new(0.9f, 0.14f, Size: 0.7f, Softness: 8000),
        Layers = [BodySounds.Thud(0, 0.8f, 200, 90, 0.16f), Plate(0, 1, 340, 0.8f), new Noise { Volume = 0.5f, From = 1200, Loudness = [(0, 1), (0.03f, 0)] }],
    };

    public static BeastSounds Voice() => Voices.Light(Sighs, Clatters, Shield, isHard: true);
    public static BeastSounds HuntersVoice() => Voices.Light(Whispers, Rattles, Shield, isHard: true);
    public static BeastSounds KingsVoice() => Voices.Heavy(Groans, Tolls, isHard: true);

    static SoundEffect Sigh(string name, float pitch) => new(name)
    {
        Volume = 0.42f, Room = new(1.1f, 0.22f, Size: 0.5f, Softness: 3500),
        Layers =
        [
            Air(0, 1, 0.85f, 240 * pitch, 420 * pitch),
            new Tone
            {
                Volume = 0.5f, Buzz = 0.35f, Roughness = 0.3f, Pitch = [(0, 96 * pitch), (0.3f, 142 * pitch), (0.8f, 84 * pitch)], Flutter = [(0, 9), (0.8f, 6)],
                Resonances = [new(420 * pitch, 5), new(980 * pitch, 6, 0.5f)], Loudness = [(0, 0), (0.25f, 1), (0.85f, 0)],
            },
            Plate(0.06f, 0.16f, 900 * pitch, 0.3f),
        ],
    };

    /// <summary>
    /// Four plates fall one after another, each quieter than the last, at pitches that go up and
    /// down, so that it sounds like loose pieces and not like a tune.
    /// </summary>
    static SoundEffect Clatter(string name, float pitch) => new(name)
    {
        Volume = 0.75f, Room = new(0.8f, 0.16f, Size: 0.6f, Softness: 7000),
        Layers =
        [
            BodySounds.Thud(0, 0.5f, 210 * pitch, 110 * pitch, 0.1f), Plate(0, 1, 520 * pitch, 0.5f), Plate(0.07f, 0.5f, 760 * pitch, 0.3f),
            Plate(0.13f, 0.35f, 610 * pitch, 0.3f), Plate(0.2f, 0.2f, 930 * pitch, 0.2f),
        ],
    };

    /// <summary>
    /// UpTo is not multiplied by pitch, so it stays at 2600 for each variant.
    /// </summary>
    static SoundEffect Groan(string name, float pitch) => new(name)
    {
        Volume = 0.62f, Room = new(2.4f, 0.28f, Size: 1.4f, Softness: 3000),
        Layers =
        [
            Air(0, 0.7f, 1.7f, 130 * pitch, 230 * pitch),
            new Tone
            {
                Buzz = 0.7f, Roughness = 0.35f, Pitch = [(0, 44 * pitch), (0.5f, 66 * pitch), (1.1f, 60 * pitch), (1.7f, 40 * pitch)], Flutter = [(0, 7), (1.7f, 4)],
                Resonances = [new([(0, 210 * pitch), (0.6f, 380 * pitch), (1.7f, 190 * pitch)], 4), new(760 * pitch, 6, 0.45f)], UpTo = 2600,
                Loudness = [(0, 0), (0.35f, 1), (1.1f, 0.8f), (1.75f, 0)],
            },
            Plate(0.1f, 0.25f, 180 * pitch, 1.2f),
        ],
    };

    // Like a bell with a crack in it.
    /// <param name="again">Seconds after which a second plate answers, if one does.</param>
    static SoundEffect Toll(string name, float pitch, float again = 0) => new(name)
    {
        Volume = 0.65f, Room = new(1.9f, 0.2f, Size: 1.2f, Softness: 5000),
        Layers =
        [
            BodySounds.Thud(0, 0.8f, 130 * pitch, 60 * pitch, 0.25f), Plate(0, 1, 165 * pitch, 1.5f), Plate(0.02f, 0.5f, 247 * pitch, 0.9f), Plate(0.16f, 0.3f, 480 * pitch, 0.4f),
            .. again > 0 ? [Plate(again, 0.9f, 890 * pitch, 0.7f)] : (Layer[])[],
        ],
    };

    /// <summary>
    /// The times are shares of seconds, which must be above 0 to keep them in order. With 0.85
    /// seconds, from 240 and to 420, the breath is loudest at 0.3, highest at 0.34, and ends silent
    /// at 216. A second, fainter resonance moves along at roughly 2.6 times that.
    /// </summary>
    static Noise Air(float at, float volume, float seconds, float from, float to) => new()
    {
        At = at, Volume = volume, Flutter = [(0, 5), (seconds, 8)],
        Resonances = [new([(0, from), (seconds * 0.4f, to), (seconds, from * 0.9f)], 9), new([(0, from * 2.7f), (seconds * 0.4f, to * 2.6f), (seconds, from * 2.5f)], 9, 0.4f)],
        Loudness = [(0, 0), (seconds * 0.35f, 1), (seconds, 0)],
    };

    /// <summary>
    /// The tones are no whole multiples of the first, which makes it metal and not a string. Higher
    /// ones are weaker and die sooner: with rings at 0.5 the highest gets 0.125, and the whole is
    /// silent at 0.6.
    /// </summary>
    static Struck Plate(float at, float volume, float pitch, float rings) => new()
    {
        At = at, Volume = volume, Pitch = pitch, Loudness = [(0, 0.8f), (0.002f, 1), (rings * 1.2f, 0)],
        Tones = [(1, 1, rings), (1.58f, 0.8f, rings * 0.8f), (2.24f, 0.6f, rings * 0.6f), (2.92f, 0.45f, rings * 0.4f), (4.1f, 0.3f, rings * 0.25f)],
    };
}
