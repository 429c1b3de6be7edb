/*
 * Holds the sounds of buttons, popups, coins and potions, built once as static fields. Most are
 * put together from small helpers that return one layer each, placed by their start time, while
 * Parchment and Buckles return whole effects in an opening and a closing form. The single-layer
 * helpers take the pitch before the volume, unlike BodySounds.Thud; both are plain floats, so the
 * compiler will not notice a swap.
 */
using Workshop;

namespace Content;

/// <summary>Buttons, and what the player gets.</summary>
public static class InterfaceSounds
{
    /// <summary>A fingertip on a small wooden box.</summary>
    public static readonly SoundEffect Click = new("click")
    {
        Volume = 0.55f,
        Layers =
        [
            new Struck { Pitch = 980, Loudness = [(0, 0.5f), (0.0015f, 1), (0.09f, 0)], Tones = [(1, 1, 0.05f), (2.42f, 0.45f, 0.03f), (4.1f, 0.2f, 0.015f)] },
            new Tone { Volume = 0.5f, Pitch = [(0, 420), (0.02f, 300)], Loudness = [(0, 0.5f), (0.002f, 1), (0.05f, 0)] },
            new Noise { Volume = 0.15f, From = 2000, UpTo = 7000, Loudness = [(0, 1), (0.008f, 0)] },
        ],
    };

    /// <summary>Two of them, lower: the game stands still.</summary>
    public static readonly SoundEffect Pause = new("click_pause") { Volume = 0.45f, Layers = [Knock(0, 720, 1), Knock(0.075f, 540, 0.8f)] };

    /// <summary>An empty purse is put down.</summary>
    public static readonly SoundEffect Refused = new("refused") { Volume = 0.5f, Layers = [Knock(0, 260, 1), Knock(0.11f, 196, 0.9f)] };

    /// <summary>Parchment is unrolled, and rolled up again.</summary>
    public static readonly SoundEffect QuestsOpen = Parchment("open_quest_popup", 900, 2600), QuestsClose = Parchment("close_quest_popup", 2400, 800);

    /// <summary>The lid and the buckles of a travelling chest.</summary>
    public static readonly SoundEffect EquipmentOpens = Buckles("open_equipment_popup", 1, 1.25f), EquipmentCloses = Buckles("close_equipment_popup", 1.2f, 0.85f);

    /// <summary>Somebody has something to say.</summary>
    public static readonly SoundEffect Dialogue = new("popup_dialogue") { Volume = 0.35f, Layers = [Knock(0, 500, 0.8f), Knock(0.06f, 760, 1)] };

    /// <summary>A gold coin falls on another one.</summary>
    public static readonly SoundEffect Coin = new("cash")
    {
        Volume = 0.45f,
        Room = new(0.6f, 0.1f, Size: 0.3f, Softness: 9000),
        Layers = [Clink(0, 1, 1), Clink(0.075f, 1.12f, 0.8f), Clink(0.135f, 1.005f, 0.35f), Clink(0.172f, 1.125f, 0.2f)],
    };

    /// <summary>Three gulps, and warmth that spreads.</summary>
    public static readonly SoundEffect Potion = new("potion")
    {
        Volume = 0.42f, IsTuned = true,
        Room = new(1.4f, 0.25f, Size: 0.7f, Softness: 7000),
        Layers =
        [
            Gulp(0, 1), Gulp(0.17f, 1.1f), Gulp(0.33f, 1.24f),
            Glimmer(0.5f, 587.33f, 0.5f), Glimmer(0.6f, 880, 0.5f), Glimmer(0.7f, 1174.66f, 0.45f), Glimmer(0.82f, 1479.98f, 0.4f), Glimmer(0.96f, 1760, 0.4f),
            new Noise { At = 0.45f, Volume = 0.05f, From = 5000, Resonances = [new([(0, 5000), (0.8f, 9000)], 2)], Loudness = [(0, 0), (0.4f, 1), (1, 0)] },
        ],
    };

    /// <summary>
    /// The pitch is that of the lowest partial; 260 brings 629 and 1066 with it. Callers give
    /// meaning by the order of two knocks: Pause falls from 720 to 540 and Refused from 260 to 196,
    /// while Dialogue rises from 500 to 760.
    /// </summary>
    static Struck Knock(float at, float pitch, float volume) => new()
    {
        At = at, Volume = volume, Pitch = pitch, Loudness = [(0, 0.5f), (0.002f, 1), (0.12f, 0)], Tones = [(1, 1, 0.07f), (2.42f, 0.45f, 0.04f), (4.1f, 0.2f, 0.02f)],
    };

    /// <summary>
    /// Opening and closing differ only in direction: from 900 up to 2600, or from 2400 down to 800.
    /// The knock at 0.27 falls into the last fading of the rustle, as the roll comes to rest.
    /// </summary>
    static SoundEffect Parchment(string name, float from, float to) => new(name)
    {
        Volume = 0.4f,
        Layers =
        [
            new Noise
            {
                // The second resonance keeps 2.4 times the pitch of the first all the way, so 900
                // to 2600 is joined by 2160 to 6240. The glide ends at 0.28, shortly before
                // silence at 0.32.
                Grains = [(0, 6000), (0.1f, 14000), (0.3f, 2500)], Flutter = [(0, 28), (0.3f, 46)],
                Resonances = [new([(0, from), (0.28f, to)], 1.5f), new([(0, from * 2.4f), (0.28f, to * 2.4f)], 1.5f, 0.7f)],
                Loudness = [(0, 0), (0.06f, 0.8f), (0.2f, 1), (0.32f, 0)],
            },
            Knock(0.27f, 310, 0.5f),
        ],
    };

    /// <summary>
    /// Both numbers are factors: first tunes the lid and the first buckle, second the other buckle
    /// and the last knock. Opening takes the buckles from 2600 up to 3250, closing from 3120 down
    /// to 2210.
    /// </summary>
    static SoundEffect Buckles(string name, float first, float second) => new(name)
    {
        Volume = 0.45f,
        Layers =
        [
            Knock(0, 260 * first, 0.9f),
            new Noise { Volume = 0.35f, Resonances = [new([(0, 420), (0.25f, 700)], 3)], Flutter = [(0, 40), (0.25f, 70)], Loudness = [(0, 0), (0.1f, 1), (0.26f, 0)] },
            new Struck { At = 0.05f, Volume = 0.4f, Pitch = 2600 * first, Loudness = [(0, 0.8f), (0.002f, 1), (0.2f, 0)], Tones = [(1, 1, 0.12f), (1.6f, 0.8f, 0.1f), (2.7f, 0.5f, 0.06f)] },
            new Struck { At = 0.16f, Volume = 0.5f, Pitch = 2600 * second, Loudness = [(0, 0.8f), (0.002f, 1), (0.2f, 0)], Tones = [(1, 1, 0.12f), (1.6f, 0.8f, 0.1f), (2.7f, 0.5f, 0.06f)] },
            Knock(0.2f, 230 * second, 0.8f),
        ],
    };

    /// <summary>
    /// Here pitch is a factor of 3140, not a pitch itself as in Knock. The second partial is the
    /// strongest, so the ear catches 5275 first. Coin alternates between factors near 1 and near
    /// 1.12, two coins in turn, with gaps that shrink from 0.075 to 0.037 seconds as they settle.
    /// </summary>
    static Struck Clink(float at, float pitch, float volume) => new()
    {
        At = at,
        Volume = volume,
        Pitch = 3140 * pitch,
        Loudness = [(0, 0.8f), (0.001f, 1), (0.7f, 0.3f), (0.9f, 0)],
        Tones = [(1, 0.5f, 0.5f), (1.68f, 1, 0.6f), (2.39f, 0.6f, 0.35f), (3.1f, 0.5f, 0.25f), (3.97f, 0.25f, 0.15f)],
    };

    // A bubble sounds higher the smaller it gets.
    static Tone Gulp(float at, float pitch) => new()
    {
        At = at,
        Volume = 0.55f,
        Pitch = [(0, 190 * pitch), (0.05f, 260 * pitch), (0.11f, 620 * pitch)],
        Loudness = [(0, 0), (0.02f, 1), (0.07f, 0.6f), (0.12f, 0)],
    };

    /// <summary>
    /// Swells for 0.012 seconds instead of striking, so no knock is heard. The multiples lie just
    /// beside whole numbers: the second partial of 880 is 1763.5, which beats slowly against the
    /// later note at 1760 and makes it shimmer.
    /// </summary>
    static Struck Glimmer(float at, float pitch, float volume) => new()
    {
        At = at,
        Volume = volume,
        Pitch = pitch,
        Loudness = [(0, 0), (0.012f, 1), (1.1f, 0)],
        Tones = [(1, 1, 1.4f), (2.004f, 0.3f, 0.9f), (3.01f, 0.12f, 0.5f)],
    };
}
