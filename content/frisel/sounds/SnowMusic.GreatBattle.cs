using Workshop;

namespace Content.Frisel;

public static partial class SnowMusic
{
    const string Sinking = "D3! D3 A3 D3! D3 A3 D3! A3 | D3! D3 A3 D3! D3 A3 D3! A3 | C3! C3 G3 C3! C3 G3 C3! G3 | C3! C3 G3 C3! C3 G3 C3! G3 | "
        + "Bb2! Bb2 F3 Bb2! Bb2 F3 Bb2! F3 | Bb2! Bb2 F3 Bb2! Bb2 F3 Bb2! F3 | G2! G2 D3 G2! G2 D3 G2! D3 | A2! A2 E3 A2! A2 E3 A2! E3 |";
    const string Circling = "D3! D3 A3 D3! D3 A3 D3! A3 | Eb3! Eb3 Bb3 Eb3! Eb3 Bb3 Eb3! Bb3 | D3! D3 A3 D3! D3 A3 D3! A3 | Eb3! Eb3 Bb3 Eb3! Eb3 Bb3 Eb3! Bb3 | "
        + "D3! D3 A3 D3! D3 A3 D3! A3 | Eb3! Eb3 Bb3 Eb3! Eb3 Bb3 Eb3! Bb3 | C3! C3 G3 C3! C3 G3 C3! G3 | A2! A2 E3 A2! A2 E3 A2! E3 |";
    const string Rising = "F3! F3 C4 F3! F3 C4 F3! C4 | C3! C3 G3 C3! C3 G3 C3! G3 | D3! D3 A3 D3! D3 A3 D3! A3 | A2! A2 E3 A2! A2 E3 A2! E3 | "
        + "Bb2! Bb2 F3 Bb2! Bb2 F3 Bb2! F3 | F3! F3 C4 F3! F3 C4 F3! C4 | G2! G2 D3 G2! G2 D3 G2! D3 | A2! A2 E3 A2! A2 E3 A2! E3 |";

    /// <summary>Against Frisel himself: horns and full voices have the dark tune of the pass, in bars that stamp three, three and two.</summary>
    public static readonly Tune GreatBattle = new("music_frisel_great_battle")
    {
        BeatsPerMinute = 148,
        Loops = true,
        BeginsEvery = 8,
        Volume = 0.42f,
        Sway = 0,
        Room = new(2.2f, 0.25f, Size: 1.4f, Softness: 7000),
        Staves =
        [
            new(new Horn(), """
                D3! . . D3 . . D3 . | Eb3! | D3! . . D3 . . D3 . | Eb3! - - - - - G3 - | D3+A3! . . D3+A3 . . D3+A3 . | Eb3+Bb3! | C3+G3! - - C3+G3 - - C3+G3 - | A2+E3+A3! - - . |
                D4 - - - - E4 F4 - | A3 - - . | C4 - - - - D4 Eb4 - | G3 - - . | Bb3 - - - - C4 Db4 - | F4 - - . | G4 - - F4 - - D4 - | E4 - - . |
                D3 | F3 - - A3 - - D4 - | C3 | Eb3 - - G3 - - C4 - | Bb2 | Db3 - - F3 - - Bb3 - | G3 - - Bb3 - - D4 - | A3+C#4 - - . |
                . | . | . | . | . | . | G3 - - Bb3 - - D4 - | A3+E4 - - . |
                A3+A4 - - - - G4 F4 - | G3+G4 - - E4 | F3+F4 - - - - E4 D4 - | E3+E4 - - C4 | D3+D4 - - - - C4 Bb3 - | F3+C4 - - A3 | Bb3 - - D4 - - G4 - | A3+E4+A4 - - . |
                """)
            { Volume = 0.6f, IsWide = true, Loudness = [(0, 0.42f), (7, 0.55f), (8, 0.9f), (15.5f, 0.95f), (16, 0.55f), (30, 0.6f), (33, 0.72f), (40, 0.7f)] },
            new(new Choir(), """
                D3+A3 | Eb3+Bb3 | D3+A3 | Eb3+Bb3 | D3+A3+D4 | Eb3+Bb3+G4 | C3+G3+Eb4 | A2+E3+C#4 |
                D3+F3+A3 | - | C3+Eb3+G3 | - | Bb2+Db3+F3 | - | G2+D3+Bb3 | A2+E3+C#4 |
                D4+D5 - - - - E4+E5 F4+F5 - | A3+A4 | C4+C5 - - - - D4+D5 Eb4+Eb5 - | G3+G4 | Bb3+Bb4 - - - - C4+C5 Db4+Db5 - | F4+F5 | G4+G5 - - F4+F5 - - D4+D5 - | E4+E5 |
                F3+A3+C4 | E3+G3+C4 | D3+F3+A3 | C3+E3+A3 | Bb2+F3+D4 | A2+F3+C4 | G2+D3+Bb3 | A2+E3+C#4 |
                F3+C4+A4 | E3+C4+G4 | D3+A3+F4 | C3+A3+E4 | Bb2+F3+D4 | A2+F3+C4 | G2+D3+Bb3 | A2+E3+C#4 |
                """)
            { Volume = 0.55f, IsWide = true, Loudness = [(0, 0.55f), (15, 0.5f), (16, 0.95f), (23, 1), (24, 0.5f), (31, 0.6f), (33, 0.7f)] },
            new(new Flute(), """
                . | . | . | . | . | . | . | . |
                . | . . . . D5 F5 A5 D6 | . | . . . . C5 Eb5 G5 C6 | . | . . . . Bb4 Db5 F5 Bb5 | . | . . A4 C#5 E5 A5 E5 C#5 |
                . | . | . | . | . | . | . | . |
                A5 - - - - G5 F5 - | G5 - - E5 | F5 - - - - E5 D5 - | E5 - - C5 | D5 - - - - C5 Bb4 - | C5 - - A4 | Bb4 - - D5 - - G5 - | A5 - - . |
                C6 A5 F5 C6 A5 F5 C6 A5 | C6 G5 E5 C6 G5 E5 C6 G5 | A5 F5 D5 A5 F5 D5 A5 F5 | A5 E5 C5 A5 E5 C5 A5 E5 | Bb5 F5 D5 Bb5 F5 D5 Bb5 F5 | A5 F5 C5 A5 F5 C5 A5 F5 | Bb5 G5 D5 Bb5 G5 D5 G5 Bb5 | A5 - - . |
                """)
            { Volume = 0.6f, Pan = 0.25f, Loudness = [(8, 0.6f), (24, 0.8f), (31, 0.85f), (32, 0.55f)] },
            new(new Lute(), Circling + Sinking + Sinking + Rising + Rising) { Volume = 0.38f, IsWide = true, Loudness = [(0, 0.75f), (23.9f, 0.75f), (24, 0.3f), (31, 0.45f), (32, 0.8f)] },
            new(new Drum(), "A1! . . A1! . . A1! . | A1! . . A1! . . A1 A1") { Volume = 0.42f, Loudness = [(0, 0.62f), (23.9f, 0.62f), (24, 0.2f), (31, 0.4f), (32, 0.7f)] },
            new(new Drum(), ". D2 D2 . D2 D2 . D2 | . D2 D2 . D2 D2 . . | . D2 D2 . D2 D2 . D2 | . A2 A2 . A2 D2 A2! D2") { Volume = 0.34f, Pan = 0.55f, Loudness = [(0, 0.6f), (23.9f, 0.6f), (24, 0.12f), (31, 0.3f), (32, 0.65f)] },
        ],
    };
}
