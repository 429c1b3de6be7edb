using Workshop;

namespace Content.Skae;

/// <summary>Something is after somebody: for the hell hounds, and for the clock of a bow challenge.</summary>
public static class HoundsMusic
{
    public static readonly Tune Battle = new("music_hounds_battle")
    {
        BeatsPerMinute = 148, Beats = 4, Loops = true, BeginsEvery = 8, Volume = 0.38f, Sway = 0, Room = new(1.5f, 0.18f, Softness: 7000),
        Staves =
        [
            new(new Flute(), """
                E5 - - B4 E5 F5 G5 - | F5 - E5 - B4 - - . | D5 - - A4 D5 E5 F5 - | E5 - - - - - . . |
                E5 - - B4 E5 F5 G5 - | A5 - G5 - E5 - - . | F5 - A5 - G5 F5 D5 - | E5 - - - - - . . |
                . | . . . . A4 C5 E5 - | . | . . . . G4 B4 E5 - |
                A5 - - F5 C5 - F5 - | B5 - - G5 D5 - G5 - | C6 - B5 - A5 - F5 - | B5 - A5 G5 F#5 - D#5 - |
                . | . . . . B4 . B4 . | . | . . . . C5 . C5 . | . | . . . . C5 . E5 . | F5 - - - E5 - C5 - | D#5 - - - - - . . |
                B5 - - G5 E5 - G5 - | A5 - F5 - D5 - - . | C6 - - A5 F5 - A5 - | B5 - F#5 - D#5 - - . | B5 G5 E5 B5 G5 E5 B5 G5 | A5 F5 D5 A5 F5 D5 A5 F5 | C6 A5 F5 C6 A5 F5 C6 A5 | B5 - A5 - F#5 - D#5 - |
                """)
            { Volume = 0.9f, Pan = 0.35f, Loudness = [(0, 0.55f), (8, 0.5f), (24, 0.65f)] },
            // For a moment it has lost the track, and comes closer on soft feet.
            new(new Horn(), """
                . | . | . | . | E3 | C4 | D4 | B3 | A3 - - C4 | E4 | G3 - - B3 | E4 | F4 | G4 | A4 | F#4 |
                E3 - - - - - F3 - | E3 | D3 - - - - - E3 - | C3 | E3 - - - - - F3 - | A3 | F3 - - - A3 - - - | B3 |
                E3 - - - G3 - - - | F3 | A3 - - - C4 - - - | B3 | E4 - - - B3 - - - | D4 - - - A3 - - - | F4 - - - C4 - - - | B3 - - - F#4 - - - |
                """)
            { Volume = 0.8f, Pan = -0.45f },
            new(new Lute(), """
                E2! E3 B2 E2! E3 B2 F3! E3 | E2! E3 B2 E2! E3 B2 F3! E3 | D2! D3 A2 D2! D3 A2 F3! D3 | E2! E3 B2 E2! E3 B2 F3! E3 |
                E2! E3 B2 E2! E3 B2 F3! E3 | A2! A3 E3 A2! A3 E3 C3! E3 | D2! D3 A2 D2! D3 A2 F3! D3 | E2! E3 B2 E2! E3 B2 G3! E3 |
                A2! A3 E3 A2! A3 E3 C3! E3 | A2! A3 E3 A2! A3 E3 C3! E3 | E2! E3 B2 E2! E3 B2 G3! E3 | E2! E3 B2 E2! E3 B2 G3! E3 |
                F2! F3 C3 F2! F3 C3 A3! F3 | G2! G3 D3 G2! G3 D3 B3! G3 | F2! F3 C3 F2! F3 C3 A3! F3 | B2! B3 F#3 B2! B3 F#3 D#3! F#3 |
                E2! . E3 . E2! . E3 F3 | E2! . E3 . E2! B2 E3 . | D2! . D3 . D2! . D3 E3 | C3! . G2 . C3! G2 C3 . | E2! . E3 . E2! . E3 F3 | A2! . E3 . A2! E3 A3 . | F2! F3 C3 F2! F3 C3 A3! F3 | B2! B3 F#3 B2! B3 F#3 D#3! F#3 |
                E2! E3 B2 E2! E3 B2 G3! E3 | D2! D3 A2 D2! D3 A2 F3! D3 | F2! F3 C3 F2! F3 C3 A3! F3 | B2! B3 F#3 B2! B3 F#3 D#3! F#3 |
                E2! E3 B2 E2! E3 B2 G3! E3 | D2! D3 A2 D2! D3 A2 F3! D3 | F2! F3 C3 F2! F3 C3 A3! F3 | B2! B3 F#3 B2! B3 F#3 D#3! F#3 |
                """) { Volume = 0.5f, IsWide = true, Loudness = [(0, 0.55f), (15.9f, 0.55f), (16, 0.25f), (23, 0.4f), (24, 0.6f)] },
            new(new Drum(), "E2! . . E2! . . E2! . | E2! . . E2! . E2 E2! E2") { Volume = 0.34f, Loudness = [(0, 0.6f), (15.5f, 0.6f), (16, 0.35f), (23, 0.5f), (24, 0.7f)] },
            new(new HandDrum(), "E2 A3 B3 E2 A3 B3 E2 B3") { Volume = 0.7f, IsWide = true, Loudness = [(0, 0.5f), (15.9f, 0.5f), (16, 0.25f), (24, 0.65f)] },
        ],
    };
}
