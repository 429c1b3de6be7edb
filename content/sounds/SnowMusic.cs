using Workshop;

namespace Content;

/// <summary>The tune of the snow world: for the title, for walking and for fighting.</summary>
public static class SnowMusic
{
    /// <summary>The voices have the tune, far away, over a single lute.</summary>
    public static readonly Tune Title = new("music_offgame")
    {
        BeatsPerMinute = 72,
        Beats = 3,
        Loops = true,
        Volume = 0.75f,
        Sway = 0.1f,
        Room = new(3.6f, 0.38f, Size: 1.5f, Softness: 6000),
        Staves =
        [
            new(new Choir(), """
                D4 - - E4 F4 - | A3 - - - - - | C4 - - D4 E4 - | G3 - - - - - | Bb3 - - C4 D4 - | A4 - - - G4 - | G4 - - F4 D4 - | E4 - - - - . |
                A4 - - G4 F4 - | G4 - - - E4 - | F4 - - E4 D4 - | E4 - - - C4 - | D4 - - C4 Bb3 - | C4 - - - A3 - | F4 - E4 - C#4 - | D4 - - - - . |
                """)
            { Volume = 0.75f, IsWide = true, Loudness = [(0, 0.5f), (5.5f, 0.75f), (8, 0.55f), (13, 0.8f), (16, 0.5f)] },
            new(new Choir(), """
                D3+A3 - - | C3+A3 - - | C3+G3 - - | B2+G3 - - | Bb2+F3 - - | A2+F3 - - | G2+D3 - - | A2+E3 - - |
                F3+A3 - - | E3+G3 - - | D3+A3 - - | C3+A3 - - | Bb2+F3 - - | A2+F3 - - | A2+E3 - - | D3+F3 - - |
                """)
            { Volume = 0.4f, IsWide = true, Loudness = [(0, 0.35f), (12, 0.5f), (16, 0.35f)] },
            new(new Lute(), """
                D3 A3 D4 F4 A4 F4 | C3 A3 C4 E4 A4 E4 | C3 G3 C4 E4 G4 E4 | B2 G3 B3 D4 G4 D4 | Bb2 F3 Bb3 D4 F4 D4 | A2 F3 A3 C4 F4 C4 | G2 D3 G3 Bb3 D4 Bb3 | A2 E3 A3 C#4 E4 A4 |
                F3 C4 F4 A4 C5 A4 | E3 C4 E4 G4 C5 G4 | D3 A3 D4 F4 A4 F4 | C3 A3 C4 E4 A4 E4 | Bb2 F3 Bb3 D4 F4 D4 | A2 F3 A3 C4 F4 C4 | A2 E3 A3 C#4 E4 A4 | D3 A3 D4 F4 A4 D5 |
                """)
            { Volume = 1.1f, Pan = -0.2f, Loudness = [(0, 0.42f), (7, 0.5f), (8, 0.42f), (13, 0.55f), (16, 0.4f)] },
            new(new Flute(), """
                . | . | . | . | . | . | . | . . . . . A5 |
                C6 - - A5 - - | G5 - - - - . | A5 - - F5 - - | E5 - - - - . | F5 - - E5 D5 - | C5 - - - F5 - | E5 - - - A5 - | F5 - - D5 - . |
                """)
            { Volume = 0.4f, Pan = 0.25f, Loudness = [(0, 0.35f), (12, 0.5f), (16, 0.35f)] },
        ],
    };

    /// <summary>The tune falls and rises in long, short, even steps over a bass that goes down.</summary>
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
                """)
            { Volume = 0.7f, Pan = 0.15f, Loudness = [(0, 0.45f), (5.5f, 0.6f), (8, 0.45f), (13, 0.6f), (16, 0.45f), (20, 0.55f), (23.3f, 0.66f), (24.5f, 0.4f), (29, 0.6f), (32, 0.4f)] },
            new(new Lute(), """
                D3 . A3 . D4 . | C3 . A3 . E4 . | C3 . G3 . E4 . | B2 . G3 . D4 . | Bb2 . F3 . D4 . | A2 . F3 . C4 . | G2 . D3 . Bb3 . | A2 . E3 . A3 C#4 |
                D3 A3 D4 F4 D4 A3 | C3 A3 C4 E4 C4 A3 | C3 G3 C4 E4 C4 G3 | B2 G3 B3 D4 B3 G3 | Bb2 F3 Bb3 D4 Bb3 F3 | C3 G3 C4 E4 G4 E4 | A2 D4 C#4 E4 C#4 A3 | D3 A3 D4 F4 A4 F4 |
                F3 C4 F4 A4 F4 C4 | E3 C4 E4 G4 E4 C4 | D3 A3 D4 F4 D4 A3 | C3 A3 C4 E4 C4 A3 | Bb2 F3 Bb3 D4 Bb3 F3 | A2 F3 A3 C4 A3 F3 | G2 D3 G3 Bb3 D4 G4 | A2 E3 A3 C#4 E4 A4 |
                D3+D5 - - E5 F5 - | C3+A4 - - - - - | C3+C5 - - D5 E5 - | B2+G4 - - - - - | Bb2 F3 Bb3 D4 Bb3 F3 | A2 F3 A3 C4 A3 F3 | G2 D3 G3 Bb3 D4 Bb3 | A2 E3 A3 D4 C#4 A3 |
                """)
            { Volume = 1.25f, Pan = -0.25f, Loudness = [(0, 0.4f), (8, 0.42f), (16, 0.45f), (23, 0.5f), (28, 0.5f), (29, 0.42f), (32, 0.4f)] },
            new(new Choir(), """
                D3+A3+F4 - - | C3+A3+E4 - - | C3+G3+E4 - - | B2+G3+D4 - - | Bb2+F3+D4 - - | A2+F3+C4 - - | G2+D3+Bb3 - - | A2+E3+D4 - A2+E3+C#4 |
                D3+A3+F4 - - | C3+A3+E4 - - | C3+G3+E4 - - | B2+G3+D4 - - | Bb2+F3+D4 - - | C3+G3+E4 - - | A2+F3+D4 A2+E3+C#4 - | D3+F3+D4 - - |
                F3+A3+C4 - - | E3+G3+C4 - - | D3+A3+F4 - - | C3+A3+E4 - - | Bb2+F3+D4 - - | A2+F3+C4 - - | G2+D3+Bb3 - - | A2+E3+C#4 - - |
                D3+A3+F4 - - | C3+A3+E4 - - | C3+G3+E4 - - | B2+G3+D4 - - | Bb2+F3+D4 - - | A2+F3+C4 - - | G2+D3+Bb3 - - | A2+E3+D4 - A2+E3+C#4 |
                """)
            { Volume = 0.5f, IsWide = true, Loudness = [(0, 0.3f), (7, 0.4f), (8, 0.3f), (16, 0.36f), (23.5f, 0.5f), (25, 0.3f), (32, 0.3f)] },
            new(new Drum(), """
                . . . | . . . | . . . | . . . | . . . | . . . | . . . | . . . |
                D2 . . | . . . | D2 . . | . . D2 | D2 . . | . . . | D2 . . | . D2 D2 |
                D2 . D2 | D2 . . | D2 . D2 | D2 . . | D2 . D2 | D2 . . | D2 . D2 | D2 D2 D2 |
                D2 . . | . . . | D2 . . | . . . | D2 . . | . . . | D2 . . | . . . |
                """)
            { Volume = 0.55f, Loudness = [(8, 0.4f), (16, 0.45f), (23.7f, 0.5f), (25, 0.35f), (32, 0.3f)] },
        ],
    };

    /// <summary>The same tune twice as fast, over drums that never rest.</summary>
    public static readonly Tune Battle = new("music_frisel_battle")
    {
        BeatsPerMinute = 176,
        Beats = 3,
        Loops = true,
        Volume = 0.8f,
        Sway = 0,
        Room = new(1.6f, 0.2f, Softness: 7500),
        Staves =
        [
            new(new Flute(), """
                D5 - - E5 F5 - | A4 - - - - . | C5 - - D5 E5 - | G4 - - - - . | Bb4 - - C5 D5 - | A5 - - - G5 - | G5 - - F5 D5 - | E5 - - - - . |
                A5 F5 D5 A5 F5 D5 | E5 C5 A4 E5 C5 A4 | G5 E5 C5 G5 E5 C5 | D5 B4 G4 D5 B4 G4 | F5 D5 Bb4 F5 D5 Bb4 | G5 E5 C5 G5 A5 Bb5 | A5 G5 F5 E5 D5 C#5 | D5 - - - . . |
                A5 - - G5 F5 - | G5 - - - E5 - | F5 - - E5 D5 - | E5 - - - C5 - | D5 - - C5 Bb4 - | C5 - - - A4 - | Bb4 - D5 - G5 - | A5 - - - - . |
                . . . . . . | . . . A4 C5 E5 | . . . . . . | . . . G4 B4 D5 | . . . . . . | . . . F5 G5 A5 | Bb5 - A5 G5 F5 D5 | E5 - - - C#5 E5 |
                """)
            { Volume = 0.75f, Pan = 0.15f, Loudness = [(0, 0.75f), (8, 0.6f), (14, 0.8f), (17, 0.85f), (24, 0.95f), (25, 0.6f), (31, 0.9f)] },
            new(new Lute(), """
                D3! D3 A3 D3! F3 A3 | C3! C3 A3 C3! E3 A3 | C3! C3 G3 C3! E3 G3 | B2! B2 G3 B2! D3 G3 | Bb2! Bb2 F3 Bb2! D3 F3 | A2! A2 F3 A2! C3 F3 | G2! G2 D3 G2! Bb2 D3 | A2! A2 E3 A2! C#3 E3 |
                D3! D3 A3 D3! F3 A3 | C3! C3 A3 C3! E3 A3 | C3! C3 G3 C3! E3 G3 | B2! B2 G3 B2! D3 G3 | Bb2! Bb2 F3 Bb2! D3 F3 | C3! C3 G3 C3! E3 G3 | A2! A2 D3 A2! C#3 E3 | D3! D3 A3 D3! F3 A3 |
                F3! F3 C4 F3! A3 C4 | E3! E3 C4 E3! G3 C4 | D3! D3 A3 D3! F3 A3 | C3! C3 A3 C3! E3 A3 | Bb2! Bb2 F3 Bb2! D3 F3 | A2! A2 F3 A2! C3 F3 | G2! G2 D3 G2! Bb2 D3 | A2! A2 E3 A2! C#3 E3 |
                D3! D3 A3 D3! F3 A3 | C3! C3 A3 C3! E3 A3 | C3! C3 G3 C3! E3 G3 | B2! B2 G3 B2! D3 G3 | Bb2! Bb2 F3 Bb2! D3 F3 | A2! A2 F3 A2! C3 F3 | G2! G2 D3 G2! Bb2 D3 | A2! A2 E3 A2! C#3 E3 |
                """)
            { Volume = 0.5f, Pan = -0.2f, Loudness = 0.75f },
            // The tune comes to the voices when the flute leaves it.
            new(new Choir(), """
                D3+A3 - | C3+A3 - | C3+G3 - | B2+G3 - | Bb2+F3 - | A2+F3 - | G2+D3 - | A2+E3 - |
                D4 - - E4 F4 - | A3 - - - - - | C4 - - D4 E4 - | G3 - - - - - | Bb3 - - C4 D4 - | E4 - - F4 G4 - | F4 - E4 - C#4 - | D4 - - - - - |
                F3+A3+C4 - | E3+G3+C4 - | D3+A3+F4 - | C3+A3+E4 - | Bb2+F3+D4 - | A2+F3+C4 - | G2+D3+Bb3 - | A2+E3+C#4 - |
                D3+A3+D4! . . D3+A3+D4 . . | C3+A3+C4! - . . . . | C3+G3+C4! . . C3+G3+C4 . . | B2+G3+B3! - . . . . | Bb2+F3+Bb3! . . Bb2+F3+Bb3 . . | A2+F3+A3! - . . . . | G2+D3+Bb3 - - - - - | A2+E3+C#4 - - - - - |
                """)
            { Volume = 0.55f, IsWide = true, Loudness = [(0, 0.6f), (8, 0.9f), (16, 0.7f), (24, 0.95f), (30, 0.8f), (32, 1)] },
            new(new Drum(), "D2! . D2 D2 . D2 | D2! . D2 D2! D2 D2 | D2! . D2 D2 . D2 | D2! D2 . D2! D2 D2") { Volume = 0.36f, Loudness = 0.6f },
            new(new Drum(), ". A2 . . A2 A2 | . A2 . . A2 . ") { Volume = 0.22f, Pan = 0.4f, Loudness = 0.55f },
        ],
    };
}
