using Workshop;

namespace Content.Kelmar;

/// <summary>The tune of the sea world, a shanty that forgets to end: for the title, for each zone and for fighting.</summary>
public static partial class SeaMusic
{
    // Of the lute in a fight: eight bars each.
    const string Hauling = "G2! G3 B3 D3! G3 B3 | G2! G3 B3 D3! G3 B3 | F2! F3 A3 C3! F3 A3 | D3! D3 A3 D3! F#3 A3 | "
        + "G2! G3 B3 D3! G3 B3 | G2! G3 B3 F3! G3 D4 | C3! E3 A3 D3! F#3 A3 | G2! D3 G3 B3! A3 F#3 |";
    const string Turning = "G2! G3 D4 G2! G3 B3 | C3! C3 G3 C3! E3 G3 | F2! F3 C4 F2! F3 A3 | G2! G3 D4 G2! G3 B3 | "
        + "E3! E3 B3 E3! G3 B3 | D3! D3 A3 D3! F3 A3 | C3! E3 A3 D3! F#3 A3 | G2! D3 G3 B3! A3 F#3 |";
    const string Leaning = "E3! B3 E4 E3! G3 B3 | C3! G3 C4 C3! E3 G3 | A2! E3 A3 A2! C3 E3 | B2! F#3 B3 B2! D#3 F#3 | "
        + "E3! B3 E4 E3! G3 B3 | D3! A3 D4 D3! F#3 A3 | C3! G3 C4 C3! E3 G3 | D3! A3 D4 D3! F#3 A3 |";
    const string Drowning = "G2! G2 D3 G2! Bb2 D3 | G2! G2 D3 G2! Bb2 D3 | F2! F2 C3 F2! A2 C3 | D3! D3 A2 D3! F#3 A3 | "
        + "G2! G2 D3 G2! Bb2 D3 | Bb2! Bb2 F3 Bb2! D3 F3 | C3! C3 G3 D3! F#3 A3 | G2! G2 D3 G2! Bb2 D3 |";

    /// <summary>Everybody hauls at once.</summary>
    public static readonly Tune Battle = new("music_kelmar_battle")
    {
        BeatsPerMinute = 168, Beats = 3, Loops = true, BeginsEvery = 8, Volume = 0.38f, Sway = 0, Room = new(1.5f, 0.2f, Softness: 7500),
        Staves =
        [
            new(new Flute(), """
                D5 - B4 G4 - A4 | B4 - - D5 - - | C5 - A4 F4 - G4 | A4 - - - - . | D5 - B4 G4 - A4 | B4 - D5 G5 - F5 | E5 - C5 A4 - F#4 | G4 - - - - . |
                G5 - - F5 - D5 | E5 - C5 D5 - - | F5 - - E5 - C5 | D5 - B4 G4 - - | G5 - A5 B5 - G5 | A5 - F5 D5 - F5 | E5 - D5 C5 - A4 | G4 - - - - . |
                . | . . . G5 F5 D5 | . | . . . A4 C5 D5 | . | . . . D5 G5 B5 | A5 G5 E5 F#5 E5 D5 | G5 - - - - . |
                B5 G5 D5 B5 A5 G5 | B5 D6 B5 G5 A5 B5 | A5 F5 C5 A5 G5 F5 | F#5 A5 D6 A5 F#5 D5 | B5 G5 D5 B5 A5 G5 | B5 D6 B5 G5 F5 D5 | E5 G5 C6 A5 F#5 D5 | G5 - - - - . |
                E5 - - G5 - B5 | C6 - - B5 - G5 | A5 - - G5 - E5 | F#5 - D#5 B4 - . | E5 - - G5 - B5 | A5 - - F#5 - D5 | E5 - C5 G5 - E5 | F#5 - A5 D6 - C6 |
                B5 - G5 D5 - E5 | D5 - - B5 - - | A5 - F5 C5 - D5 | C5 - - A5 - - | B5 - G5 D5 - E5 | D5 - G5 B5 - D6 | C6 - A5 F#5 - A5 | G5 - - D5 - . |
                """)
            { Volume = 0.75f, Pan = -0.35f, Loudness = [(0, 0.5f), (16, 0.55f), (24, 0.6f), (32, 0.46f), (40, 0.62f)] },
            new(new Lute(), Hauling + Turning + """
                G2+D4! - B3 G3 - A3 | G2+B3! - G3 D4! - G3 | F2+C4! - A3 F3 - G3 | D3+A3! D3 F#3 A3! F#3 D3 | G2+D4! - B3 G3 - A3 | G2+B3! - D4 G4! - F4 | C3+E4! - C4 D3+A3! - F#3 | G2+G3! D3 G3 B3! D4 . |
                """ + Hauling + Leaning + Turning)
            { Volume = 0.38f, IsWide = true, Loudness = [(0, 0.75f), (16, 0.95f), (24, 0.75f), (31.9f, 0.75f), (32, 0.3f), (39, 0.45f), (40, 0.8f)] },
            // They answer the lute, and at the end they have the tune.
            new(new Choir(), """
                . | . | . | . | . | . | . | . | . | . | . | . | . | . | . | . |
                . | G3+D4! . . G3+D4! . . | . | D3+A3! . . D3+A3! . . | . | G3+D4! . . B3+D4! . . | C3+G3! . . D3+A3! . . | G3+D4! . . . . . |
                . | . | . | . | . | . | . | . |
                E3+B3 | C3+G3+E4 | A2+E3+C4 | B2+F#3+D#4 | E3+B3+G4 | D3+A3+F#4 | C3+G3+E4 | D3+A3+F#4 |
                D4 - B3 G3 - A3 | B3 - - D4 - - | C4 - A3 F3 - G3 | A3 - - - - - | D4 - B3 G3 - A3 | B3 - D4 G4 - F4 | E4 - C4 A3 - F#3 | G3 - - - - . |
                """)
            { Volume = 0.5f, IsWide = true, Loudness = [(16, 0.9f), (31, 0.9f), (32, 0.5f), (39, 0.7f), (40, 0.95f)] },
            new(new Drum(), "D2! . D2 A2 . D2 | D2! . . A2 . A2") { Volume = 0.34f, Loudness = [(0, 0.6f), (31.9f, 0.6f), (32, 0.15f), (38, 0.3f), (40, 0.7f)] },
            // Whoever has a hand free leans on the squeezebox.
            new(new Squeezebox(), """
                . | . | . | . | . | . | . | . |
                . . . B3+D4 . B3+D4 | . . . C4+E4 . C4+E4 | . . . A3+C4 . A3+C4 | . . . B3+D4 . B3+D4 | . . . B3+E4 . B3+E4 | . . . A3+D4 . A3+D4 | . . . C4+E4 . A3+F#4 | B3+D4 - - . . . |
                . | . | . | . | . | . | . | . |
                . . . B3+D4 . B3+D4 | . . . B3+D4 . B3+D4 | . . . A3+C4 . A3+C4 | . . . A3+D4 . A3+D4 | . . . B3+D4 . B3+D4 | . . . B3+F4 . B3+F4 | . . . C4+E4 . A3+F#4 | B3+D4 - - . . . |
                . | . | . | . | . | . | . | . |
                G4 - D4 B3 - C4 | B3 - - G4 - - | F4 - C4 A3 - B3 | A3 - - F#4 - - | G4 - D4 B3 - C4 | B3 - D4 G4 - B4 | A4 - F4 D4 - F#4 | G4 - - B3 - . |
                """)
            { Volume = 0.7f, Pan = 0.6f, Loudness = 0.6f },
        ],
    };

    /// <summary>
    /// The same at twice the weight: the voices have it, and something very large moves below them. It turns over once, and for
    /// eight bars one can see the coast.
    /// </summary>
    public static readonly Tune GreatBattle = new("music_kelmar_great_battle")
    {
        BeatsPerMinute = 150, Beats = 3, Loops = true, BeginsEvery = 8, Volume = 0.38f, Sway = 0, Room = new(2.2f, 0.25f, Softness: 6500),
        Staves =
        [
            new(new Choir(), """
                G3+D4+G4 - - F4 - D4 | C3+G3+E4 | F3+C4+F4 - - E4 - C4 | G3+D4 | G3+D4+G4 - A4 Bb4 - G4 | F3+C4+A4 - F4 D4 - - | Eb3+Bb3+G4 - - F4 - Eb4 | D3+A3+D4 |
                G3+Bb3+D4 | - | F3+A3+C4 | D3+F#3+A3 | G3+Bb3+D4 | Bb3+D4+F4 | C3+Eb4+G4 - - D3+F#4+A4 - - | G3+Bb3+D4+G4 |
                . | . | . | . | Bb3+F4 | Db4+F4 | C4+Eb4+G4 | Ab3+Eb4+C5 |
                F4 - D4 Bb3 - C4 | D4 - - F4 - - | Eb4 - C4 Ab3 - Bb3 | C4 | F4 - D4 Bb3 - C4 | D4 - F4 Bb4 - A4 | G4 - Eb4 C4 - A3 | Bb3 - - - - . |
                G3+Bb3+D4 | A3+C4+F4 | Bb3+D4+F4 | C4+E4+G4 | D4+F4+A4 | Eb4+G4+Bb4 | C4+Eb4+G4 | D4+F#4+A4 |
                D4+D5 - Bb3+Bb4 G3+G4 - A3+A4 | Bb3+Bb4 - - D4+D5 - - | C4+C5 - A3+A4 F3+F4 - G3+G4 | A3+A4 | D4+D5 - Bb3+Bb4 G3+G4 - A3+A4 | Bb3+Bb4 - D4+D5 G4+G5 - F4+F5 | Eb4+Eb5 - C4+C5 A3+A4 - F#3+F#4 | D3+A3+D4+F#4 |
                """)
            { Volume = 0.6f, IsWide = true, Loudness = [(0, 0.8f), (8, 0.5f), (15, 0.6f), (20, 0.4f), (23.5f, 0.8f), (24, 0.62f), (31, 0.7f), (32, 0.5f), (39, 0.95f), (48, 0.95f)] },
            new(new Horn(), """
                G2 | C3 | F2 | G2 | G2 | F2 | Eb2 | D2 |
                D4 - Bb3 G3 - A3 | Bb3 - - D4 - - | C4 - A3 F3 - G3 | A3 - - - - . | D4 - Bb3 G3 - A3 | Bb3 - D4 G4 - F4 | Eb4 - C4 A3 - F#3 | G3 - - - - . |
                G2! - - Ab2 - - | G2 - - . . . | G2! - - Ab2 - - | G2 - - . . . | Bb2! - - C3 - - | Db3 | C3! - - Bb2 - - | Ab2 |
                Bb2 | - | Ab2 | F2 | Bb2 | - | Eb3 - - F2 - - | Bb2 - - - - . |
                G3 - - - - A3 | A3 - - - - Bb3 | Bb3 - - - - C4 | C4 - - - - D4 | D4 - - - - Eb4 | Eb4 - - D4 - - | C4 - - Eb4 - - | D4 - - - - . |
                G2+G3 | - | F2+F3 | D3 | G2+G3 | Bb2+Bb3 | C3 - - D3 - - | D2+D3 |
                """)
            { Volume = 0.8f, Pan = -0.45f, Loudness = [(0, 0.5f), (8, 0.85f), (16, 0.8f), (23, 0.85f), (24, 0.3f), (32, 0.6f), (39, 0.9f), (40, 0.6f)] },
            new(new Flute(), """
                . | . | . | . | . | . | . | . | . | . | . | . | . | . | . | . | . | . | . | . | . | . | . | . |
                F5 - D5 Bb4 - C5 | D5 - - F5 - - | Eb5 - C5 Ab4 - Bb4 | C5 - - - - . | F5 - D5 Bb4 - C5 | D5 - F5 Bb5 - A5 | G5 - Eb5 C5 - A4 | Bb4 - - - - . |
                G5 D5 Bb4 G5 D5 Bb4 | A5 F5 C5 A5 F5 C5 | Bb5 F5 D5 Bb5 F5 D5 | C6 G5 E5 C6 G5 E5 | D6 A5 F5 D6 A5 F5 | Eb6 Bb5 G5 Eb6 Bb5 G5 | Eb6 C6 G5 Eb5 G5 C6 | D6 - - - - . |
                . | . | . | . | . | . | . | . |
                """)
            { Volume = 0.8f, Pan = 0.4f, Loudness = [(24, 0.55f), (32, 0.5f), (39, 0.8f)] },
            new(new Lute(), """
                G2! G2 D3 G2! Bb2 D3 | C3! C3 G3 C3! E3 G3 | F2! F2 C3 F2! A2 C3 | G2! G2 D3 G2! B2 D3 | G2! G2 D3 G2! Bb2 D3 | F2! F2 C3 F2! A2 C3 | Eb2! Eb2 Bb2 Eb2! G2 Bb2 | D2! D3 A2 D3! F#3 A3 |
                """ + Drowning + """
                G2! G2 G2 Ab2! Ab2 Ab2 | G2! . D3 G2! . D3 | G2! G2 G2 Ab2! Ab2 Ab2 | G2! . D3 G2! Bb2 D3 | Bb2! Bb2 F3 C3! C3 G3 | Db3! Db3 Ab3 Db3! F3 Ab3 | C3! C3 G3 Bb2! Bb2 F3 | Ab2! Ab2 Eb3 Ab2! C3 Eb3 |
                Bb2! F3 Bb3 D3! F3 Bb3 | Bb2! F3 Bb3 D3! F3 Bb3 | Ab2! Eb3 Ab3 C3! Eb3 Ab3 | F2! C3 F3 A2! C3 F3 | Bb2! F3 Bb3 D3! F3 Bb3 | Bb2! F3 Bb3 D3! F3 Bb3 | Eb3! G3 Bb3 F3! A3 C4 | Bb2! F3 Bb3 D3! F3 Bb3 |
                G2! G2 D3 G2! Bb2 D3 | A2! A2 F3 A2! C3 F3 | Bb2! Bb2 F3 Bb2! D3 F3 | C3! C3 G3 C3! E3 G3 | D3! D3 A3 D3! F3 A3 | Eb3! Eb3 Bb3 Eb3! G3 Bb3 | C3! C3 G3 C3! Eb3 G3 | D3! D3 A3 D3! F#3 A3 |
                """ + Drowning)
            { Volume = 0.32f, IsWide = true, Loudness = [(0, 0.8f), (23.9f, 0.8f), (24, 0.3f), (31, 0.4f), (32, 0.8f)] },
            new(new Drum(), "D2! D2 . D2! . D2 | D2! . D2 D2! D2 D2") { Volume = 0.29f, Loudness = [(0, 0.7f), (15, 0.7f), (16, 0.95f), (23, 0.95f), (24, 0.2f), (31, 0.3f), (32, 0.55f), (40, 0.85f)] },
        ],
    };
}
