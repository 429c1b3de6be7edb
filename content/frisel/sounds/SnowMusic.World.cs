using Workshop;

namespace Content.Frisel;

public static partial class SnowMusic
{
    /// <summary>The valley. The flute has the tune, over a bass that goes down; later it rests, climbs a new way, and leaves the tune to voices and lute.</summary>
    public static readonly Tune World = new("music_frisel_world")
    {
        BeatsPerMinute = 94,
        Beats = 3,
        Loops = true,
        Volume = 0.8f,
        Sway = 0.06f,
        Room = new(2.8f, 0.3f, Size: 1.3f, Softness: 7000),
        Staves =
        [
            new(new Flute(), """
                D5 - - E5 F5 - | A4 - - - - - | C5 - - D5 E5 - | G4 - - - - - | Bb4 - - C5 D5 - | A5 - - - G5 - | G5 - - F5 D5 - | E5 - - - - . |
                D5 - - E5 F5 - | A4 - - - . . | C5 - - D5 E5 - | G4 - - - . . | Bb4 - - C5 D5 - | E5 - - F5 G5 - | F5 - E5 - C#5 - | D5 - - - - . |
                A5 - - G5 F5 - | G5 - - - E5 - | F5 - - E5 D5 - | E5 - - - C5 - | D5 - - C5 Bb4 - | C5 - - - A4 - | Bb4 - D5 - G5 - | A5 - - - - . |
                . . . . . . | . . E5 F5 E5 C5 | . . . . . . | . . D5 E5 D5 B4 | D5 - - E5 F5 - | A5 - - - F5 - | G5 - - F5 D5 - | E5 - - - - . |
                . | . | . | . | . | . | . | . |
                D5 - - F5 Bb5 - | A5 - - - F5 - | G5 - - E5 C5 - | D5 - - - - . | Bb4 - - D5 G5 - | F5 - - - D5 - | E5 - - F5 G5 - | A5 - - - - . |
                . | . . A5 - C6 - | G5 - - - - . | . . G5 - B5 - | F5 - - - - . | . . C5 - F5 - | D5 - - - Bb4 - | C#5 - - - - . |
                . | . | . | . | . | . | . | . . . . . A4 |
                """)
            { Volume = 0.7f, Loudness = [(0, 0.45f), (5.5f, 0.6f), (8, 0.45f), (13, 0.6f), (16, 0.45f), (20, 0.55f), (23.3f, 0.66f), (24.5f, 0.4f), (29, 0.6f), (32, 0.4f), (40, 0.48f), (47, 0.64f), (49, 0.34f), (56, 0.4f)] },
            new(new Lute { RingsOn = 0.45f }, """
                D3 . A3 . D4 . | C3 . A3 . E4 . | C3 . G3 . E4 . | B2 . G3 . D4 . | Bb2 . F3 . D4 . | A2 . F3 . C4 . | G2 . D3 . Bb3 . | A2 . E3 . A3 C#4 |
                D3 A3 D4 F4 D4 A3 | C3 A3 C4 E4 C4 A3 | C3 G3 C4 E4 C4 G3 | B2 G3 B3 D4 B3 G3 | Bb2 F3 Bb3 D4 Bb3 F3 | C3 G3 C4 E4 G4 E4 | A2 D4 C#4 E4 C#4 A3 | D3 A3 D4 F4 A4 F4 |
                F3 C4 F4 A4 F4 C4 | E3 C4 E4 G4 E4 C4 | D3 A3 D4 F4 D4 A3 | C3 A3 C4 E4 C4 A3 | Bb2 F3 Bb3 D4 Bb3 F3 | A2 F3 A3 C4 A3 F3 | G2 D3 G3 Bb3 D4 G4 | A2 E3 A3 C#4 E4 A4 |
                D3+D5 - - E5 F5 - | C3+A4 - - - - - | C3+C5 - - D5 E5 - | B2+G4 - - - - - | Bb2 F3 Bb3 D4 Bb3 F3 | A2 F3 A3 C4 A3 F3 | G2 D3 G3 Bb3 D4 Bb3 | A2 E3 A3 D4 C#4 A3 |
                D3 . A3 E4 F4 . | D3 . A3 . A4 . | Bb2 . F3 C4 D4 . | Bb2 . F3 . F4 . | G2 . D3 A3 Bb3 . | G2 . D3 . D4 . | C3 . G3 D4 E4 . | A2 . E3 A3 C4 E4 |
                Bb2 F3 Bb3 D4 F4 D4 | F2 C3 F3 A3 C4 A3 | C3 G3 C4 E4 G4 E4 | D3 A3 D4 F4 A4 F4 | G2 D3 G3 Bb3 D4 Bb3 | Bb2 F3 Bb3 D4 F4 D4 | C3 G3 C4 E4 G4 E4 | A2 E3 A3 C#4 E4 A4 |
                D3 A3 F4 A4 F4 A3 | C3 A3 E4 A4 E4 A3 | C3 G3 E4 G4 E4 G3 | B2 G3 D4 G4 D4 G3 | Bb2 F3 D4 F4 D4 F3 | A2 F3 C4 F4 C4 F3 | G2 D3 Bb3 D4 Bb3 D3 | A2 E3 A3 C#4 E4 C#4 |
                D3+D4 - - E4 F4 - | A2+A3 - - - - - | C3+C4 - - D4 E4 - | G2+G3 - - - - - | Bb2+Bb3 - - C4 D4 - | G2+D4 - - - Bb3 - | A2+D4 - E3 - A3 - | A2+C#4 - - - . . |
                """)
            { Volume = 1.25f, Loudness = [(0, 0.4f), (8, 0.42f), (16, 0.45f), (23, 0.5f), (28, 0.5f), (29, 0.42f), (31, 0.42f), (32, 0.34f), (38, 0.34f), (40, 0.45f), (47, 0.5f), (48, 0.32f), (55, 0.32f), (56, 0.42f), (64, 0.36f)] },
            // Up on the ridge stands somebody with a fiddle.
            new(new Fiddle(), """
                . | . | . | . | . | . | . | . | . | . | . | . | . | . | . | . |
                . | . | . | . | . | . | . | . | . | . | . | . | . | . | . | . |
                D5 - - - C5 - | A4 - - - - . | D5 - - - F5 - | Bb4 - - - - . | G4 - - - A4 - | Bb4 - - - - . | C5 - - - G4 - | A4 - - C5 E5 - |
                F5 - - - . . | . | . | . | . | . | . | . |
                . | . | . | . | . | . | . | . |
                F4 - - G4 A4 - | E4 - - - - - | G4 - - F4 E4 - | D4 - - - - - | D4 - - E4 F4 - | G4 - - - F4 - | E4 - - F4 G4 - | E4 - - - - . |
                """)
            { Volume = 0.32f, Loudness = [(32, 0.36f), (39, 0.6f), (41, 0.3f), (56, 0.3f), (61, 0.42f), (64, 0.28f)] },
            new(new Choir(), """
                . | . | . | . | . | . | . | . |
                D3+A3+F4 - - | C3+A3+E4 - - | C3+G3+E4 - - | B2+G3+D4 - - | Bb2+F3+D4 - - | C3+G3+E4 - - | A2+F3+D4 A2+E3+C#4 - | D3+F3+D4 - - |
                F3+A3+C4 - - | E3+G3+C4 - - | D3+A3+F4 - - | C3+A3+E4 - - | Bb2+F3+D4 - - | A2+F3+C4 - - | G2+D3+Bb3 - - | A2+E3+C#4 - - |
                D3+A3+F4 - - | C3+A3+E4 - - | C3+G3+E4 - - | B2+G3+D4 - - | Bb2+F3+D4 - - | A2+F3+C4 - - | G2+D3+Bb3 - - | A2+E3+D4 - A2+E3+C#4 |
                . | . | . | . | . | . | C3+G3 | A2+E3 |
                Bb2+F3+D4 | A2+F3+C4 | C3+G3+E4 | D3+A3+F4 | G2+D3+Bb3 | Bb2+F3+D4 | C3+G3+E4 | A2+E3+C#4 |
                D4! - - E4! F4! - | A3! | C4! - - D4! E4! - | G3! | Bb3! - - C4! D4! - | A4! - G4! | G4! - - F4! D4! - | E4! |
                D3+F3 | . | . | . | . | . | . | A2+E3 |
                """)
            { Volume = 0.5f, IsWide = true, Loudness = [(8, 0.3f), (16, 0.36f), (23.5f, 0.5f), (25, 0.3f), (39, 0.3f), (47, 0.45f), (48, 0.72f), (55, 0.72f), (56, 0.3f)] },
            new(new Drum(), """
                . . . | . . . | . . . | . . . | . . . | . . . | . . . | . . . |
                D2 . . | . . . | D2 . . | . . D2 | D2 . . | . . . | D2 . . | . D2 D2 |
                D2 . D2 | D2 . . | D2 . D2 | D2 . . | D2 . D2 | D2 . . | D2 . D2 | D2 D2 D2 |
                D2 . . | . . . | D2 . . | . . . | D2 . . | . . . | D2 . . | . . . |
                . | . | . | . | . | . | . | . |
                D2 . . | . . D2 | D2 . . | . . D2 | D2 . . | D2 . D2 | D2 . D2 | D2 D2 D2 |
                D2 . D2 | D2 . . | D2 . D2 | D2 . . | D2 . D2 | D2 . . | D2 . . | D2 . . |
                . | . | . | . | . | . | . | . |
                """)
            { Volume = 0.55f, Loudness = [(8, 0.4f), (16, 0.45f), (23.7f, 0.5f), (25, 0.35f), (32, 0.3f), (47.7f, 0.5f), (56, 0.3f)] },
        ],
    };
}
