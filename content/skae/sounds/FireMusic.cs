using Workshop;

namespace Content.Skae;

/// <summary>The tune of the fire world, which turns around one glowing note: for the title, for each zone and for fighting.</summary>
public static partial class FireMusic
{
    // Of the lute in a fight: eight bars each.
    const string Glowing = "E3! B3 E3 B3! E3 | E3! B3 E3 C4! B3 | C3! G3 C3 G3! C3 | F3! C4 F3 C4! A3 | "
        + "E3! B3 E3 B3! E3 | A2! E3 A3 C4! E3 | F3! C4 A3 F3! C4 | B2! F#3 B3 D#4! B3 |";
    const string Burning = "E3! E3 B3 E3! F3 | E3! E3 B3 E3! C4 | C3! C3 G3 C3! E3 | F3! F3 C4 F3! A3 | "
        + "E3! E3 B3 E3! F3 | A2! A2 E3 A2! C3 | F2! F2 C3 F2! A2 | B2! B2 F#3 B2! D#3 |";

    /// <summary>Five beats, so that nobody ever finds his feet.</summary>
    public static readonly Tune Battle = new("music_skae_battle")
    {
        BeatsPerMinute = 172, Beats = 5, Loops = true, BeginsEvery = 8, Volume = 0.38f, Sway = 0, Room = new(1.6f, 0.2f, Softness: 7000),
        Staves =
        [
            new(new Flute(), """
                E5 - F5 E5 B4 | E5 - - - . | G5 - F5 E5 D5 | F5 E5 - - . | E5 - F5 E5 B4 | C5 - D5 E5 - | D5 - C5 B4 A4 | B4 - - - . |
                B5 - A5 G5 - | F5 - E5 - . | A5 - G5 F5 - | E5 - D5 - . | C5 D5 E5 F5 - | G5 - F5 E5 D5 | F5 - E5 D#5 - | E5 - - - . |
                . | . . B4 C5 D5 | . | . . C5 A4 F4 | . | . . C5 D5 E5 | . | . . F#5 D#5 B4 |
                E5 E5 F5 - E5 | G5 G5 A5 - G5 | B5 - A5 G5 F5 | E5 - - - . | C6 - B5 A5 G5 | A5 - G5 F5 E5 | F5 G5 A5 G5 F5 | D#5 - F#5 B4 . |
                E5! F5 E5 B4 . | E5! F5 G5 E5 . | G5! A5 G5 D5 . | F5! G5 F5 C5 . | E5! F5 E5 B4 . | C5 D5 E5 F5 G5 | A5 G5 F5 E5 D5 | D#5 - B4 - . |
                """)
            { Volume = 0.7f, Pan = 0.35f, Loudness = [(0, 0.5f), (24, 0.6f), (32, 0.7f)] },
            // Where the flute rests, something else has the tune.
            new(new Horn(), """
                . | . | . | . | . | . | . | . | . | . | . | . | . | . | . | . |
                E3 - F3 E3 B2 | E3 - - - . | G3 - F3 E3 D3 | F3 - - - . | E3 - F3 E3 B2 | C3 - D3 E3 - | F3 - G3 A3 - | B3 - - - . |
                E3 | G3 | E3 | - - - - . | A3 | D3 | F3 | B2 - - - . |
                E2+E3! . . E3! . | E2+E3! . . E3! . | G2+G3! . . G3! . | F2+F3! . . F3! . | E2+E3! . . E3! . | C3! . . E3! . | F3 | B2 |
                """)
            { Volume = 0.45f, Pan = -0.45f, Loudness = [(16, 0.8f), (24, 0.5f), (32, 0.8f)] },
            new(new Lute(), Glowing + Glowing + Glowing + """
                E3! B3 E4 E3! B3 | G2! D3 G3 G2! D3 | E3! B3 G3 E3! B3 | E3! B3 E4 C4! B3 | A2! E3 A3 A2! E3 | D3! A3 D4 D3! A3 | F3! C4 A3 F3! C4 | B2! F#3 B3 D#4! B3 |
                E3! F3 E3 B2! E3 | E3! F3 G3 E3! B2 | G3! A3 G3 D3! G2 | F3! G3 F3 C3! F2 | E3! F3 E3 B2! E3 | C3! D3 E3 F3! G3 | A3! G3 F3 E3! D3 | D#3! F#3 B3 D#4! B3 |
                """)
            { Volume = 0.38f, IsWide = true, Loudness = [(0, 0.75f), (15.9f, 0.75f), (16, 0.3f), (23, 0.45f), (24, 0.8f)] },
            new(new Drum(), "E2! . . E2! . | E2! . . E2! E2") { Volume = 0.3f, Loudness = [(0, 0.6f), (15.9f, 0.6f), (16, 0.2f), (23, 0.4f), (24, 0.6f), (32, 0.85f)] },
            new(new HandDrum(), "E2! A3 B3 E2 B3 | E2! A3 B3 E2 B3 A3 | E2! . B3 E2 A3 | E2! B3 B3 E2! A3 B3 A3") { Volume = 0.75f, IsWide = true, Loudness = [(0, 0.5f), (15.9f, 0.5f), (16, 0.3f), (24, 0.6f), (32, 0.7f)] },
        ],
    };

    /// <summary>Those who lay under the field sing while they are fought. Once they fall silent, and one hears who taught them.</summary>
    public static readonly Tune GreatBattle = new("skae_combat_music")
    {
        BeatsPerMinute = 160, Beats = 5, Loops = true, BeginsEvery = 8, Volume = 0.38f, Sway = 0, Room = new(2.4f, 0.26f, Softness: 6000),
        Staves =
        [
            new(new Choir(), """
                E3+B3+E4 - F4 E4 B3 | E3+B3+E4 - - - - | C3+G3+G4 - F4 E4 D4 | F3+C4+F4 - E4 - - | E3+B3+E4 - F4 E4 B3 | A2+E3+C4 - D4 E4 - | F3+C4+A3 - - - - | B2+F#3+D#4 - - - - |
                G3+B3+E4 | A3+C4+E4 | G3+C4+E4 | A3+C4+F4 | G3+B3+E4 | A3+C4+E4 | A3+C4+F4 | B3+D#4+F#4 |
                . | . | . | . | E2+B2 | F2+C3 | - | B2+F#3 |
                E4+E5 - F4+F5 E4+E5 B3+B4 | E4+E5 - - - - | G4+G5 - F4+F5 E4+E5 D4+D5 | F4+F5 - E4+E5 - - | B4+B5 - A4+A5 G4+G5 - | F4+F5 - E4+E5 - - | C4+C5 D4+D5 E4+E5 F4+F5 - | B3+F#4+B4 - - D#4+B4 - |
                """)
            { Volume = 0.6f, IsWide = true, Loudness = [(0, 0.85f), (8, 0.5f), (15, 0.65f), (20, 0.25f), (23.5f, 0.7f), (24, 0.95f)] },
            new(new Horn(), """
                E2 | E2 | C3 | F2 | E2 | A2 | F2 | B2 |
                B3 - A3 G3 - | F3 - E3 - . | A3 - G3 F3 - | E3 - D3 - . | C3 D3 E3 F3 - | G3 - F3 E3 D3 | F3 - E3 D#3 - | F#3 - - B3 . |
                E2! . . F2 - | E2 - - - . | E2! . . F2 - | E2 - - - . | E3 - F3 E3 B2 | C3 - D3 E3 - | F3 - G3 A3 - | B3 - - - - |
                E2+E3 | E2+E3 | C3 | F2+F3 | G2+G3 | F2+F3 | A2+A3 | B2+B3 |
                """)
            { Volume = 0.55f, Pan = -0.45f, Loudness = [(0, 0.5f), (8, 0.75f), (16, 0.85f), (23, 0.95f), (24, 0.6f)] },
            new(new Chimes(), """
                . | . | . | . | . | . | . | . | . | . | . | . | . | . | . | . |
                E6 . . F6 . | . . B5 . . | E6 . . F6 . | . . C6 . . | B5 . C6 B5 F#5 | G5 . A5 B5 . | C6 . B5 A5 . | F#5 . . D#6 . |
                . | . | . | . | . | . | . | . |
                """)
            { Volume = 0.3f, Pan = 0.35f, Loudness = 0.5f },
            new(new Lute(), Burning + """
                E3! E3 B3 G3! B3 | F3! F3 C4 A3! C4 | F3! F3 C4 A3! C4 | E3! E3 B3 D3! A3 | A2! A2 E3 C3! E3 | E3! E3 B3 G3! B3 | F3! F3 C4 A3! C4 | B2! B2 F#3 D#3! F#3 |
                E3! . . F3! . | E3! . B2 E3 . | E3! . . F3! . | E3! . B2 E3 C3 | E3! E3 B2 E3! F3 | C3! C3 G3 C3! E3 | F3! F3 C4 F3! A3 | B2! B2 F#3 D#3! F#3 |
                E3! E3 B3 E3! F3 | E3! E3 B3 E3! C4 | C3! C3 G3 C3! E3 | F3! F3 C4 F3! A3 | G2! G3 D3 G2! B2 | F2! F3 C3 F2! A2 | A2! A3 E3 A2! C3 | B2! B3 F#3 B2! D#3 |
                """)
            { Volume = 0.38f, IsWide = true, Loudness = [(0, 0.8f), (15.9f, 0.8f), (16, 0.35f), (23, 0.5f), (24, 0.85f)] },
            new(new Drum(), "E2! E2 . E2! E2 | E2! . E2 E2! E2") { Volume = 0.34f, Loudness = [(0, 0.7f), (15, 0.75f), (16, 0.25f), (20, 0.4f), (23.5f, 0.95f), (24, 0.9f)] },
            new(new HandDrum(), "E2! A3 B3 E2! A3 | E2! B3 A3 E2! B3") { Volume = 0.75f, IsWide = true, Loudness = [(0, 0.5f), (15.9f, 0.6f), (16, 0.35f), (23.5f, 0.8f)] },
        ],
    };
}
