using Workshop;

namespace Content.Skae;

/// <summary>The tune of the fire world, which turns around one glowing note: for the title, for each zone and for fighting.</summary>
public static partial class FireMusic
{
    /// <summary>Five beats, so that nobody ever finds his feet.</summary>
    public static readonly Tune Battle = new("music_skae_battle")
    {
        BeatsPerMinute = 172, Beats = 5, Loops = true, Volume = 0.5f, Sway = 0, Room = new(1.6f, 0.2f, Softness: 7000),
        Staves =
        [
            new(new Flute(), """
                E5 - F5 E5 B4 | E5 - - - . | G5 - F5 E5 D5 | F5 E5 - - . | E5 - F5 E5 B4 | C5 - D5 E5 - | D5 - C5 B4 A4 | B4 - - - . |
                B5 - A5 G5 - | F5 - E5 - . | A5 - G5 F5 - | E5 - D5 - . | C5 D5 E5 F5 - | G5 - F5 E5 D5 | F5 - E5 D#5 - | E5 - - - . |
                """)
            { Volume = 0.7f, Pan = 0.15f },
            new(new Lute(), """
                E3! B3 E3 B3! E3 | E3! B3 E3 C4! B3 | C3! G3 C3 G3! C3 | F3! C4 F3 C4! A3 | E3! B3 E3 B3! E3 | A2! E3 A3 C4! E3 | F3! C4 A3 F3! C4 | B2! F#3 B3 D#4! B3 |
                """)
            { Volume = 0.5f, Pan = -0.2f, Loudness = 0.75f },
            new(new Drum(), "E2! . E2 E2! . | E2! . E2 E2! E2") { Volume = 0.36f, Loudness = 0.6f },
        ],
    };

    /// <summary>Those who lay under the field sing while they are fought.</summary>
    public static readonly Tune GreatBattle = new("skae_combat_music")
    {
        BeatsPerMinute = 160, Beats = 5, Loops = true, Volume = 0.5f, Sway = 0, Room = new(2.4f, 0.26f, Softness: 6000),
        Staves =
        [
            new(new Choir(), """
                E3+B3+E4 - F4 E4 B3 | E3+B3+E4 - - - - | C3+G3+G4 - F4 E4 D4 | F3+C4+F4 - E4 - - | E3+B3+E4 - F4 E4 B3 | A2+E3+C4 - D4 E4 - | F3+C4+A3 - - - - | B2+F#3+D#4 - - - - |
                """)
            { Volume = 0.6f, IsWide = true, Loudness = 0.85f },
            new(new Horn(), "E2 | E2 | C3 | F2 | E2 | A2 | F2 | B2") { Volume = 0.5f, Pan = -0.2f },
            new(new Lute(), "E3! E3 B3 E3! F3 | E3! E3 B3 E3! C4 | C3! C3 G3 C3! E3 | F3! F3 C4 F3! A3 | E3! E3 B3 E3! F3 | A2! A2 E3 A2! C3 | F2! F2 C3 F2! A2 | B2! B2 F#3 B2! D#3")
            {
                Volume = 0.5f, Pan = 0.2f, Loudness = 0.8f,
            },
            new(new Drum(), "E2! E2 . E2! E2 | E2! . E2 E2! E2") { Volume = 0.4f, Loudness = 0.7f },
        ],
    };
}
