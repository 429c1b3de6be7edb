using Workshop;

namespace Content.Frisel;

public static partial class SnowMusic
{
    /// <summary>On the pass each step of the tune sinks into a darker key. High voices have it over bare fifths, then a far horn; drums come nearer.</summary>
    public static readonly Tune Pass = new("music_frisel_pass")
    {
        BeatsPerMinute = 58,
        Beats = 3,
        Loops = true,
        Volume = 0.8f,
        Sway = 0.08f,
        Room = new(5.5f, 0.5f, Size: 1.9f, Softness: 8000),
        Staves =
        [
            new(new Choir(), """
                D5 - - E5 F5 - | A4 | C5 - - D5 Eb5 - | G4 | Bb4 - - C5 Db5 - | F5 | G5 - - F5 D5 - | E5 - - - - . |
                . | . | . | . | A4 | Bb4 | G4 | A4 - . |
                F4+A4 | - | Eb4+G4 | - | F4+Bb4 | F4+Db5 | G4+D5 | A4+C#5 |
                A5 - - G5 F5 - | G5 - Eb5 | F5 - - Eb5 D5 - | Eb5 - C5 | D5 - - C5 Bb4 - | Bb4 D5 G5 | E5 | - . . |
                """)
            { Volume = 0.7f, IsWide = true, Loudness = [(0, 0.45f), (6, 0.6f), (8, 0.4f), (15, 0.4f), (16, 0.2f), (23, 0.28f), (24, 0.7f), (29, 0.6f), (32, 0.4f)] },
            new(new Choir(), """
                D3+A3 | - | C3+G3 | - | Bb2+F3 | - | G2+D3 | A2+E3 |
                D2+D3+A3 | - | Eb2+Eb3+Bb3 | - | D2+D3+A3 | Eb2+Eb3+Bb3 | C3+G3 | A2+E3 |
                D2+A2 | - | C2+G2 | - | Bb2+F3 | - | G2+D3 | A2+E3 |
                D3+A3+F4 | Eb3+Bb3+G4 | Bb2+F3+D4 | C3+G3+Eb4 | G2+D3+Bb3 | - | A2+E3+D4 | A2+E3+C#4 |
                """)
            { Volume = 0.4f, IsWide = true, Loudness = [(0, 0.3f), (8, 0.42f), (16, 0.36f), (25, 0.45f), (32, 0.3f)] },
            new(new Horn(), """
                . | . | . | . | . | . | . | . |
                . | . | . | . | . | . | . | . . A2 |
                D3 - - E3 F3 - | A2 - . | C3 - - D3 Eb3 - | G2 - . | Bb2 - - C3 Db3 - | F3 - . | G3 - - F3 D3 - | E3 - . |
                . | . | . | . | . | . | . | . |
                """)
            { Volume = 0.72f, Loudness = [(16, 0.55f), (22, 0.7f)] },
            new(new Chimes(), """
                . | . . . A6 . D6 | . | . . . G6 . C6 | . | . . . F6 . Bb5 | . | . . A5 E6 A6 . |
                D6 . . E6 F6 . | A5 . . | Eb6 . . F6 G6 . | Bb5 . . | D6 . A6 . F6 . | Eb6 . Bb6 . G6 . | Eb6 . C6 . G5 . | A5 . E6 |
                . | . . . D6 . A6 | . | . . . C6 . G6 | . | . . . Bb5 . F6 | . | . |
                . | . | . | . | . | . | . . A6 | E6 . C#6 . A5 . |
                """)
            { Volume = 0.33f, Loudness = [(7, 0.4f), (8, 0.65f), (15, 0.65f), (17, 0.4f)] },
            new(new Drum(), """
                D2 D2 . . . . | . | C2 C2 . . . . | . | Bb1 Bb1 . . . . | . | G1 G1 . . . . | A1 . . . A1 A1 |
                D2! D2 . . . . | . . . . . D2 | Eb2! Eb2 . . . . | . . . . . Eb2 | D2! D2 . . . . | Eb2! Eb2 . . . . | C2! C2 . . . . | A1 . A1 . A1 A1 |
                D2! D2 . . . . | D2 D2 . . . D2 | C2! C2 . . . . | C2 C2 . . . C2 | Bb1! Bb1 . . . . | Bb1 Bb1 . . . Bb1 | G1! G1 . . G1 . | A1! A1 A1 A1 A1 A1 |
                D2! D2 . . D2 . | Eb2! Eb2 . . Eb2 . | Bb1! Bb1 . . Bb1 . | C2! C2 . . C2 . | G1! G1 . . . . | G1 G1 . . . . | A1 A1 . . . . | . |
                """)
            { Volume = 0.62f, Loudness = [(0, 0.42f), (16, 0.42f), (24, 0.52f), (31, 0.4f)] },
        ],
    };
}
