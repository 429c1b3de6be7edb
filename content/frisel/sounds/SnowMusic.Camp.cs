using Workshop;

namespace Content.Frisel;

public static partial class SnowMusic
{
    /// <summary>By the fire the tune turns to major. A lute has it, plain and then adorned; a flute joins in, and somebody hums.</summary>
    public static readonly Tune Camp = new("music_frisel_camp")
    {
        BeatsPerMinute = 82,
        Beats = 3,
        Loops = true,
        Volume = 0.8f,
        Sway = 0.12f,
        Room = new(1.3f, 0.18f, Size: 0.6f, Softness: 3800),
        Staves =
        [
            new(new Lute { RingsOn = 0.35f }, """
                F4 - - G4 A4 - | C4 | E4 - - F4 G4 - | Bb3 | D4 - - E4 F4 - | C5 - Bb4 | Bb4 - - A4 F4 - | G4 |
                F4 - - G4 A4 - | C4 - - - F4 A4 | E4 - - F4 G4 - | Bb3 - - - D4 G4 | D4 - - E4 F4 - | G4 - - A4 Bb4 - | A4 G4 E4 | F4 |
                F4+A4 - - G4 F4 - | E4+G4 - E4 | D4+F4 - - E4 D4 - | C4+E4 - C4 | D4 - - C4 Bb3 - | C4 - A3 | Bb3 D4 G4 | E4+G4 - C5 |
                . | . . A4 G4 F4 C4 | . | . . G4 F4 D4 Bb3 | . | . . F4 A4 C5 . | . | . . E4 G4 C5 G4 |
                F4 C4 F4 G4 A4 F4 | C4 F4 A4 C5 A4 F4 | E4 C4 E4 F4 G4 E4 | Bb3 D4 G4 Bb4 G4 D4 | D4 Bb3 D4 E4 F4 D4 | G4 D4 G4 A4 Bb4 D5 | C5 Bb4 G4 F4 E4 G4 | F4+A4 |
                . | . . A4 | F4 | . . D4 | C4+F4 | . . A4 | G4 - F4 | E4 - C4 |
                """)
            { Volume = 1.2f, Pan = 0.4f, Loudness = [(0, 0.5f), (14, 0.56f), (23, 0.56f), (24, 0.4f), (32, 0.42f), (38, 0.48f), (41, 0.45f), (48, 0.48f)] },
            new(new Lute { RingsOn = 1 }, """
                F2 C3 A3 | A2 F3 A3 | C3 G3 C4 | G2 D3 G3 | Bb2 F3 Bb3 | A2 F3 C4 | G2 D3 Bb3 | C3 G3 E4 |
                F2 C3 F3 A3 F3 C3 | A2 C3 F3 A3 F3 C3 | C3 E3 G3 C4 G3 E3 | G2 D3 G3 Bb3 G3 D3 | Bb2 D3 F3 Bb3 F3 D3 | G2 D3 G3 Bb3 D4 Bb3 | C3 G3 C4 G3 Bb3 G3 | F2 C3 F3 A3 C4 A3 |
                F3 A3 C4 A3 C4 A3 | E3 G3 C4 G3 C4 G3 | D3 F3 A3 F3 A3 F3 | C3 E3 A3 E3 A3 E3 | Bb2 D3 F3 D3 F3 D3 | A2 C3 F3 C3 F3 C3 | G2 D3 G3 D3 G3 D3 | C3 E3 G3 C4 G3 E3 |
                F2 C3 F3 A3 F3 C3 | A2 C3 F3 A3 F3 C3 | C3 E3 G3 C4 G3 E3 | G2 D3 G3 Bb3 G3 D3 | Bb2 D3 F3 Bb3 F3 D3 | A2 C3 F3 A3 F3 C3 | G2 D3 G3 Bb3 G3 D3 | C3 E3 G3 C4 G3 E3 |
                F2 C3 A3 | A2 F3 A3 | C3 G3 C4 | G2 D3 G3 | Bb2 F3 Bb3 | G2 D3 Bb3 | C3 G3 Bb3 | F2 C3 F3 A3 C4 A3 |
                D3 A3 D4 | C3 A3 C4 | Bb2 F3 Bb3 | G2 D3 Bb3 | A2 F3 A3 | D3 A3 F4 | Bb2 G3 D4 | C3 G3 Bb3 |
                """)
            { Volume = 0.6f, IsWide = true, Loudness = 0.36f },
            new(new Flute(), """
                . | . | . | . | . | . | . | . |
                . | . | . | . | . | . | . | . |
                . | . | . | . | F4 | - - A4 | Bb4 - D5 | C5 - . |
                F5 - - G5 A5 - | C5 - . | E5 - - F5 G5 - | Bb4 - . | D5 - - E5 F5 - | A5 - G5 | G5 - - F5 D5 - | E5 - . |
                F5 - . | . | . | . | . | . | . | . |
                . | . | . | . | . | . | . | . |
                """)
            { Volume = 0.66f, Loudness = [(20, 0.26f), (24, 0.36f), (29, 0.4f), (33, 0.28f)] },
            new(new Choir(), """
                . | . | . | . | . | . | . | . |
                . | . | . | . | . | . | . | . |
                F3+A3 | E3+G3 | D3+F3 | C3+E3 | Bb2+F3 | A2+F3 | G2+D3 | C3+E3 |
                . | . | . | . | . | . | . | . |
                F3+A3 | - | E3+G3 | D3+G3 | D3+F3 | D3+G3 | C3+G3 | C3+F3 |
                D3+F3 | C3+E3 | Bb2+D3 | - | A2+C3 | D3+F3 | D3+G3 | C3+E3 |
                """)
            { Volume = 0.45f, IsWide = true, Loudness = 0.18f },
        ],
    };
}
