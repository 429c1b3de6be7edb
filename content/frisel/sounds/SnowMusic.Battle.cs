using Workshop;

namespace Content.Frisel;

public static partial class SnowMusic
{
    /// <summary>The same tune twice as fast, over drums that never rest.</summary>
    public static readonly Tune Battle = new("music_frisel_battle")
    {
        BeatsPerMinute = 176,
        Beats = 3,
        Loops = true,
        BeginsEvery = 8,
        Volume = 0.38f,
        Sway = 0,
        Room = new(1.6f, 0.2f, Softness: 7500),
        Staves =
        [
            new(new Flute(), """
                D5 - - E5 F5 - | A4 - - - - . | C5 - - D5 E5 - | G4 - - - - . | Bb4 - - C5 D5 - | A5 - - - G5 - | G5 - - F5 D5 - | E5 - - - - . |
                A5 F5 D5 A5 F5 D5 | E5 C5 A4 E5 C5 A4 | G5 E5 C5 G5 E5 C5 | D5 B4 G4 D5 B4 G4 | F5 D5 Bb4 F5 D5 Bb4 | G5 E5 C5 G5 A5 Bb5 | A5 G5 F5 E5 D5 C#5 | D5 - - - . . |
                A5 - - G5 F5 - | G5 - - - E5 - | F5 - - E5 D5 - | E5 - - - C5 - | D5 - - C5 Bb4 - | C5 - - - A4 - | Bb4 - D5 - G5 - | A5 - - - - . |
                . . . . . . | . . . A4 C5 E5 | . . . . . . | . . . G4 B4 D5 | . . . . . . | . . . F5 G5 A5 | Bb5 - A5 G5 F5 D5 | E5 - - - C#5 E5 |
                . | . | . | . | . | . | . | . |
                D5 - - F5 Bb5 - | A5 - - - F5 - | G5 - - E5 C5 - | D5 - - - - . | Bb4 - - D5 G5 - | F5 - - - D5 - | E5 - - F5 G5 - | A5 G5 F5 E5 D5 C#5 |
                """)
            { Volume = 0.75f, Pan = 0.35f, Loudness = [(0, 0.75f), (8, 0.6f), (14, 0.8f), (17, 0.85f), (24, 0.95f), (25, 0.6f), (31, 0.9f), (40, 0.75f), (47, 0.9f)] },
            new(new Lute(), """
                D3! D3 A3 D3! F3 A3 | C3! C3 A3 C3! E3 A3 | C3! C3 G3 C3! E3 G3 | B2! B2 G3 B2! D3 G3 | Bb2! Bb2 F3 Bb2! D3 F3 | A2! A2 F3 A2! C3 F3 | G2! G2 D3 G2! Bb2 D3 | A2! A2 E3 A2! C#3 E3 |
                D3! D3 A3 D3! F3 A3 | C3! C3 A3 C3! E3 A3 | C3! C3 G3 C3! E3 G3 | B2! B2 G3 B2! D3 G3 | Bb2! Bb2 F3 Bb2! D3 F3 | C3! C3 G3 C3! E3 G3 | A2! A2 D3 A2! C#3 E3 | D3! D3 A3 D3! F3 A3 |
                F3! F3 C4 F3! A3 C4 | E3! E3 C4 E3! G3 C4 | D3! D3 A3 D3! F3 A3 | C3! C3 A3 C3! E3 A3 | Bb2! Bb2 F3 Bb2! D3 F3 | A2! A2 F3 A2! C3 F3 | G2! G2 D3 G2! Bb2 D3 | A2! A2 E3 A2! C#3 E3 |
                D3! D3 A3 D3! F3 A3 | C3! C3 A3 C3! E3 A3 | C3! C3 G3 C3! E3 G3 | B2! B2 G3 B2! D3 G3 | Bb2! Bb2 F3 Bb2! D3 F3 | A2! A2 F3 A2! C3 F3 | G2! G2 D3 G2! Bb2 D3 | A2! A2 E3 A2! C#3 E3 |
                D3+D4! . . E4 F4! . | A2+A3! A2 A2 A2+A3! A2 A2 | C3+C4! . . D4 E4! . | G2+G3! G2 G2 G2+G3! G2 G2 | Bb2+Bb3! . . C4 D4! . | G2+G3! G2 G2 G2+G3! G2 G2 | A2+A3! A2 A2 A2+A3! A2 A2 | A2! C#3 E3 A3! C#4 E4 |
                Bb2! Bb2 F3 Bb2! D3 F3 | A2! A2 F3 A2! C3 F3 | C3! C3 G3 C3! E3 G3 | D3! D3 A3 D3! F3 A3 | G2! G2 D3 G2! Bb2 D3 | Bb2! Bb2 F3 Bb2! D3 F3 | C3! C3 G3 C3! E3 G3 | A2! A2 E3 A2! C#3 E3 |
                """)
            { Volume = 0.38f, IsWide = true, Loudness = [(0, 0.75f), (23.9f, 0.75f), (24, 0.3f), (31, 0.4f), (32, 0.8f), (40, 0.75f)] },
            // Where the flute has no breath left, a fiddle comes in from the side.
            new(new Fiddle(), """
                . | . | . | . | . | . | . | . |
                . | . | . | . | . | . | . | . |
                F4 | E4 | D4 | C4 | D4 | F4 | G4 | E4 |
                . | . | . | . | . | . | . | . |
                A4 - - - G4 F4 | E4 - - - C4 - | G4 - - - F4 E4 | D4 - - - B3 - | D4 - F4 - Bb4 - | A4 - G4 - F4 - | E4 - F4 - G4 - | A4 - - - C#5 - |
                F4 - - D4 - - | C4 - - F4 - - | E4 - - G4 - - | F4 - - A4 - - | G4 - - Bb4 - - | F4 - - D4 - - | G4 - - E4 - - | E4 - - A4 - - |
                """)
            { Volume = 0.3f, Pan = -0.6f, Loudness = [(16, 0.5f), (32, 0.85f), (39, 0.95f), (40, 0.6f)] },
            // The tune comes to the voices when the flute leaves it.
            new(new Choir(), """
                D3+A3 - | C3+A3 - | C3+G3 - | B2+G3 - | Bb2+F3 - | A2+F3 - | G2+D3 - | A2+E3 - |
                D4 - - E4 F4 - | A3 - - - - - | C4 - - D4 E4 - | G3 - - - - - | Bb3 - - C4 D4 - | E4 - - F4 G4 - | F4 - E4 - C#4 - | D4 - - - - - |
                F3+A3+C4 - | E3+G3+C4 - | D3+A3+F4 - | C3+A3+E4 - | Bb2+F3+D4 - | A2+F3+C4 - | G2+D3+Bb3 - | A2+E3+C#4 - |
                D3+A3+D4! . . D3+A3+D4 . . | C3+A3+C4! - . . . . | C3+G3+C4! . . C3+G3+C4 . . | B2+G3+B3! - . . . . | Bb2+F3+Bb3! . . Bb2+F3+Bb3 . . | A2+F3+A3! - . . . . | G2+D3+Bb3 - - - - - | A2+E3+C#4 - - - - - |
                D3+A3 | . | . | . | . | . | A2+E3 | A2+E3+A3 |
                Bb2+F3+D4 | A2+F3+C4 | C3+G3+E4 | D3+A3+F4 | G2+D3+Bb3 | Bb2+F3+D4 | C3+G3+E4 | A2+E3+C#4 |
                """)
            { Volume = 0.55f, IsWide = true, Loudness = [(0, 0.6f), (8, 0.9f), (16, 0.7f), (23.9f, 0.7f), (24, 0.45f), (30, 0.5f), (32, 1), (33, 0.6f), (48, 0.8f)] },
            new(new Drum(), "D2! . D2 D2 . D2 | D2! . D2 D2! D2 D2 | D2! . D2 D2 . D2 | D2! D2 . D2! D2 D2") { Volume = 0.36f, Loudness = [(0, 0.6f), (23.9f, 0.6f), (24, 0.2f), (30, 0.3f), (32, 0.7f), (40, 0.6f)] },
            new(new Drum(), ". A2 . . A2 A2 | . A2 . . A2 . ") { Volume = 0.26f, Pan = 0.6f, Loudness = [(0, 0.55f), (23.9f, 0.55f), (24, 0.1f), (31, 0.2f), (32, 0.6f)] },
        ],
    };
}
