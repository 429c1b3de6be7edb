/*
 * Describes the sounds of the bow, its arrows, the bats and barrels, and the two tunes that end a
 * challenge. An effect is a stack of layers, most of them made by helpers whose first number says
 * when the layer starts, in seconds. Where a sound has variants, a small range builds them and
 * shifts the pitch. All gathers the lot by name.
 */
using Engine;
using Workshop;
using static Content.BodySounds;
using static Content.Skae.SoundParts;

namespace Content.Skae;

/// <summary>The bow, and all that its arrows meet.</summary>
public static class ArcherySounds
{
    /// <summary>
    /// Lower is Raise turned round: the creak comes first, and the pitches fall where they rose. In
    /// BarrelBursts six staves clatter 0.11 seconds apart. The multiplication by 3 and the
    /// remainder by 5 scatter their pitches without chance: 240, 420, 300, 480, 360, 240, while the
    /// loudness sinks from 0.9 to 0.25.
    /// </summary>
    public static readonly SoundEffect
        Raise = new("ysolde_bow_equip")
        {
            Volume = 0.5f, Layers = [Whoosh(0, 0.6f, 0.22f, 700, 1900), Knock(0.2f, 620, 0.6f), Creak(0.3f, 0.6f, 0.3f, 40, 95)],
        },
        Lower = new("ysolde_bow_unequip")
        {
            Volume = 0.45f, Layers = [Creak(0, 0.5f, 0.18f, 85, 40), Whoosh(0.1f, 0.6f, 0.22f, 1700, 650), Knock(0.3f, 430, 0.6f)],
        },
        Shot = new("launch_arrow")
        {
            Volume = 0.6f, Layers = [Twang(0, 1, 150, 0.3f), Knock(0, 520, 0.4f), Whoosh(0.01f, 0.7f, 0.24f, 4200, 1500)],
        },
        OnRock = new("arrow_rock")
        {
            Volume = 0.8f, Room = Near, Layers = [Knock(0, 1750), Chime(0, 3100, 0.3f), Rubble(0, 0.5f, 0.15f, 2600), Knock(0.24f, 1200, 0.3f)],
        },
        InGrass = new("arrow_paper") { Volume = 0.9f, Layers = [Whoosh(0, 1, 0.16f, 5200, 2600), Thud(0.02f, 0.6f, 190, 90, 0.09f)] },
        InWood = new("arrow_wood")
        {
            Volume = 0.7f, Room = Near, Layers = [Knock(0, 380), Thud(0, 0.8f, 240, 120, 0.09f), Twang(0.02f, 0.45f, 48, 0.4f)],
        },
        InGround = new("arrow_ground")
        {
            Volume = 0.65f, Layers = [Thud(0, 1, 220, 75, 0.13f), Knock(0, 640, 0.45f), Rubble(0, 0.5f, 0.16f, 1100)],
        },
        BatLands = new("bat_ground") { Volume = 0.6f, Layers = [Thud(0, 1, 160, 65, 0.16f), Whoosh(0, 0.4f, 0.25f, 1300, 500)] },
        BarrelBursts = new("barrel_break")
        {
            Volume = 0.75f, Room = Near,
            Layers =
            [
                Thud(0, 1, 190, 60, 0.25f), Rubble(0, 0.8f, 0.4f, 1300),
                .. Enumerable.Range(0, 6).Select(i => Knock(0.11f * i, 240 + i * 3 % 5 * 60, 0.9f - 0.13f * i)),
            ],
        };

    /// <summary>
    /// Three beats of the wings at 0, 0.13 and 0.26 seconds, with strengths of 1, 0.8 and 0.6.
    /// </summary>
    public static readonly SoundEffect BatWings = new("bat_wings")
    {
        Volume = 0.4f, Layers = [.. Enumerable.Range(0, 3).Select(i => Whoosh(0.13f * i, 1 - 0.2f * i, 0.1f, 950, 380))],
    };

    public static readonly SoundEffect[] BatSqueaks =
    [
        .. Enumerable.Range(0, 2).Select(i => new SoundEffect($"bat_death{i}")
        {
            Volume = 0.55f, Room = Near,
            Layers =
            [
                new Tone
                {
                    // The first squeak leaps from 1900 to 3000, the second from 2200 to 3300; both
                    // drop to 1100 as they fade.
                    Buzz = 0.3f, Flutter = 34, Pitch = [(0, 1900 + 300 * i), (0.06f, 3000 + 300 * i), (0.36f, 1100)],
                    Loudness = [(0, 0), (0.015f, 1), (0.2f, 0.5f), (0.38f, 0)],
                },
            ],
        }),
    ];

    /// <summary>
    /// The two differ in the pitch of the thud, 150 or 175, and of the rubble, 1500 or 1900. The
    /// noise is the same in both: its upper limit sinks from 8000 to 220, so the blast starts
    /// bright and ends as a rumble.
    /// </summary>
    public static readonly SoundEffect[] Blasts =
    [
        .. Enumerable.Range(0, 2).Select(i => new SoundEffect($"explosive_arrow{i}")
        {
            Volume = 0.85f, Room = Wide,
            Layers =
            [
                Thud(0, 1, 150 + 25 * i, 34, 0.6f), Rubble(0.12f, 0.35f, 0.8f, 1500 + 400 * i),
                new Noise { Strain = 1.4f, UpTo = [(0, 8000), (0.08f, 2200), (0.7f, 220)], Loudness = [(0, 1), (0.1f, 0.7f), (0.8f, 0)] },
            ],
        }),
    ];

    /// <summary>
    /// At 150 beats a minute a beat lasts 0.4 seconds, so the closing chord falls after 1.6.
    /// </summary>
    public static readonly Tune Won = new("bow_challenge_completed")
    {
        BeatsPerMinute = 150, Beats = 4, Volume = 0.65f, Room = Wide,
        Staves = [new(new Horn(), "E4 G#4 B4 E5 - B4 C#5 D#5 | E5"), new(new Lute(), "E3+B3 . A3+E4 B3+F#4 | E3+B3+G#4")],
    };

    /// <summary>
    /// Both voices sink by semitones, the flute from B to G sharp and the lute from G to E, three
    /// beats and a last note.
    /// </summary>
    public static readonly Tune Lost = new("bow_challenge_failed")
    {
        BeatsPerMinute = 132, Beats = 3, Volume = 0.5f, Room = Wide,
        Staves = [new(new Flute(), "B4 A#4 A4 | G#4"), new(new Lute(), "G3 F#3 F3 | E3")],
    };

    /// <summary>
    /// Has to name every sound above, so a new one must be added here by hand; the two arrays are
    /// spread into their single effects.
    /// </summary>
    internal static SoundName[] All =>
        [Raise, Lower, Shot, OnRock, InGrass, InWood, InGround, BatLands, BarrelBursts, BatWings, .. BatSqueaks, .. Blasts, Won, Lost];
}
