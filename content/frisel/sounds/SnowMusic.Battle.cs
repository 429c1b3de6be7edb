using Workshop;
using static Content.FightBand;

namespace Content.Frisel;

public static partial class SnowMusic
{
    /// <summary>The same tune twice as fast, over drums that never rest. Once there is only a fiddle left, who has it as slowly as on the road.</summary>
    public static readonly Tune Battle = new Tune("music_frisel_battle")
    {
        BeatsPerMinute = 176, Beats = 3, Loops = true, BeginsEvery = 40, Volume = 0.38f, Sway = 0, Room = new(1.6f, 0.2f, Softness: 7500),
        Staves =
        [
            Flutes([(0, 0.7f), (8, 0.55f), (14, 0.75f), (17, 0.8f), (24, 0.85f)], """
                D5 - - E5 F5 - | A4 - - - - . | C5 - - D5 E5 - | G4 - - - - . | Bb4 - - C5 D5 - | A5 - - - G5 - | G5 - - F5 D5 - | E5 - - - - . |
                A5 F5 D5 A5 F5 D5 | E5 C5 A4 E5 C5 A4 | G5 E5 C5 G5 E5 C5 | D5 B4 G4 D5 B4 G4 | F5 D5 Bb4 F5 D5 Bb4 | G5 E5 C5 G5 A5 Bb5 | A5 G5 F5 E5 D5 C#5 | D5 - - - . . |
                A5 - - G5 F5 - | G5 - - - E5 - | F5 - - E5 D5 - | E5 - - - C5 - | D5 - - C5 Bb4 - | C5 - - - A4 - | Bb4 - D5 - G5 - | A5 - - - - . |
                """),
            Fiddles(0.55f, """
                . | . | . | . | . | . | . | . | . | . | . | . | . | . | . | . |
                F4 | E4 | D4 | C4 | D4 | F4 | G4 | E4 |
                """),
            Voices([(0, 0.55f), (8, 0.85f), (16, 0.65f)], """
                D3+A3 | C3+A3 | C3+G3 | B2+G3 | Bb2+F3 | A2+F3 | G2+D3 | A2+E3 |
                D4 - - E4 F4 - | A3 - - - - - | C4 - - D4 E4 - | G3 - - - - - | Bb3 - - C4 D4 - | E4 - - F4 G4 - | F4 - E4 - C#4 - | D4 - - - - - |
                F3+A3+C4 | E3+G3+C4 | D3+A3+F4 | C3+A3+E4 | Bb2+F3+D4 | A2+F3+C4 | G2+D3+Bb3 | A2+E3+C#4 |
                """),
            Lutes(0.72f, Falling + """
                D3! D3 A3 D3! F3 A3 | C3! C3 A3 C3! E3 A3 | C3! C3 G3 C3! E3 G3 | B2! B2 G3 B2! D3 G3 | Bb2! Bb2 F3 Bb2! D3 F3 | C3! C3 G3 C3! E3 G3 | A2! A2 D3 A2! C#3 E3 | D3! D3 A3 D3! F3 A3 |
                F3! F3 C4 F3! A3 C4 | E3! E3 C4 E3! G3 C4 | D3! D3 A3 D3! F3 A3 | C3! C3 A3 C3! E3 A3 | Bb2! Bb2 F3 Bb2! D3 F3 | A2! A2 F3 A2! C3 F3 | G2! G2 D3 G2! Bb2 D3 | A2! A2 E3 A2! C#3 E3 |
                """),
            GreatDrum(0.58f, "D2! . D2 D2 . D2 | D2! . D2 D2! D2 D2 | D2! . D2 D2 . D2 | D2! D2 . D2! D2 D2"),
            SideDrum(0.55f, ". A2 . . A2 A2 | . A2 . . A2 . "),
        ],
    }
    // Snow begins to fall, and for a moment nobody sees anybody.
    .Then(
        Fiddles([(0, 0.62f), (10, 0.72f), (12, 0.75f), (16, 1)], """
            D4 | - - E4 - F4 - | A3 | - | C4 | - - D4 - E4 - | G3 | - | Bb3 | - - C4 - D4 - | F4 | - - - - E4 - |
            D4 - - E4 F4 - | G4 - - F4 G4 - | A4 - - G4 A4 - | Bb4 - A4 - C#5 E5 |
            """),
        GreatDrum([(0, 0.42f), (11, 0.42f), (16, 0.8f)], """
            D2 . . . . . | . | D2 . . . . . | . . . . D2 D2 | D2 . . . . . | . | D2 . . . . . | . . . . D2 D2 | D2 . . . . . | . | D2 . . . . . | . . . . D2 D2 |
            D2 . . D2 . . | D2 . . D2 . . | D2 . D2 . D2 . | D2 D2 D2 D2 D2 D2 |
            """),
        Lutes([(12, 0.25f), (16, 0.75f)], """
            . | . | . | . | . | . | . | . | . | . | . | . |
            Bb2 Bb2 Bb2 Bb2 Bb2 Bb2 | G2 G2 G2 G2 G2 G2 | A2 A2 A2 A2 A2 A2 | A2 A2 A2 A2 C#3 E3 |
            """),
        Voices([(12, 0.2f), (16, 0.85f)], ". | . | . | . | . | . | . | . | . | . | . | . | Bb2+F3+D4 | G2+D3+Bb3 | A2+E3+A3 | A2+E3+C#4 |"))
    .Then(
        Fiddles([(0, 0.9f), (7, 1), (8, 0.7f)], """
            A4 - - - G4 F4 | E4 - - - C4 - | G4 - - - F4 E4 | D4 - - - B3 - | D4 - F4 - Bb4 - | A4 - G4 - F4 - | E4 - F4 - G4 - | A4 - - - C#5 - |
            F4 - - D4 - - | C4 - - F4 - - | E4 - - G4 - - | F4 - - A4 - - | G4 - - Bb4 - - | F4 - - D4 - - | G4 - - E4 - - | E4 - - G4 - - |
            """),
        Flutes([(8, 0.85f), (16, 0.95f)], """
            . | . | . | . | . | . | . | . . . A4 C#5 E5 |
            D5 - - F5 Bb5 - | A5 - - - F5 - | G5 - - E5 C5 - | D5 - - - - . | Bb4 - - D5 G5 - | F5 - - - D5 - | E5 - - F5 G5 - | Bb5 A5 G5 E5 D5 C5 |
            """),
        Voices([(0, 0.95f), (1, 0.65f), (8, 0.75f), (16, 0.9f)], """
            D3+A3+D4 | A2+E3+A3 | C3+G3+C4 | G2+D3+G3 | Bb2+F3+Bb3 | G2+D3+G3 | A2+E3 | A2+E3+A3 |
            Bb2+F3+D4 | A2+F3+C4 | C3+G3+E4 | D3+A3+F4 | G2+D3+Bb3 | Bb2+F3+D4 | C3+G3+E4 | C3+G3+E4 |
            """),
        Lutes(0.85f, """
            D3+D4! . . E4 F4! . | A2+A3! A2 A2 A2+A3! A2 A2 | C3+C4! . . D4 E4! . | G2+G3! G2 G2 G2+G3! G2 G2 | Bb2+Bb3! . . C4 D4! . | G2+G3! G2 G2 G2+G3! G2 G2 | A2+A3! A2 A2 A2+A3! A2 A2 | A2! C#3 E3 A3! C#4 E4 |
            Bb2! Bb2 F3 Bb2! D3 F3 | A2! A2 F3 A2! C3 F3 | C3! C3 G3 C3! E3 G3 | D3! D3 A3 D3! F3 A3 | G2! G2 D3 G2! Bb2 D3 | Bb2! Bb2 F3 Bb2! D3 F3 | C3! C3 G3 C3! E3 G3 | C3! C3 G3 C3! E3 G3 |
            """),
        GreatDrum(0.72f, "D2! . D2 D2 . D2 | D2! . D2 D2! D2 D2 | D2! . D2 D2 . D2 | D2! D2 . D2! D2 D2"),
        SideDrum(0.65f, ". A2 . . A2 A2 | . A2 . . A2 . "))
    // The sky tears open, and a horn has seen the way home.
    .Then(
        Horns([(0, 0.85f), (8, 1)], """
            A3 - - Bb3 C4 - | G4 - - - E4 - | F4 - - E4 D4 - | D4 - - - - . | C4 - - D4 F4 - | Bb4 - - A4 G4 - | F4 - - G4 D4 - | E4 - - - - . |
            A3 - - Bb3 C4 - | G4 - - - E4 - | A4 - - G4 F4 - | Bb4 - - - F4 - | G4 - - A4 Bb4 - | A4 - - F4 D4 - | G4 - - F4 E4 - | C#4 - - E4 A4 - |
            """),
        Flutes([(0, 0.45f), (8, 0.85f)], """
            . | . . . C5 E5 G5 | . | . . . Bb4 D5 F5 | . | . . . G4 Bb4 D5 | . | . . . G5 E5 C5 |
            F5 - - - C5 - | E5 - - - G5 - | F5 - - - A5 - | D5 - - - Bb5 - | Bb5 - - A5 G5 - | F5 - - - A5 - | Bb5 - - A5 G5 - | A5 G5 F5 E5 D5 C#5 |
            """),
        Voices([(0, 0.6f), (8, 0.85f)], """
            F3+A3+C4 | E3+G3+C4 | D3+F3+A3 | Bb2+F3+D4 | A2+F3+C4 | G2+D3+Bb3 | Bb2+F3+D4 | C3+G3+E4 |
            F3+A3+C4 | E3+G3+C4 | D3+A3+F4 | Bb2+F3+D4 | G2+D3+Bb3 | F2+D3+A3 | E3+G3+D4 | A2+E3+C#4 |
            """),
        Lutes(0.8f, """
            F3! F3 C4 F3! A3 C4 | E3! E3 C4 E3! G3 C4 | D3! D3 A3 D3! F3 A3 | Bb2! Bb2 F3 Bb2! D3 F3 | A2! A2 F3 A2! C3 F3 | G2! G2 D3 G2! Bb2 D3 | Bb2! Bb2 F3 Bb2! D3 F3 | C3! C3 G3 C3! E3 G3 |
            F3! F3 C4 F3! A3 C4 | E3! E3 C4 E3! G3 C4 | D3! D3 A3 D3! F3 A3 | Bb2! Bb2 F3 Bb2! D3 F3 | G2! G2 D3 G2! Bb2 D3 | F2! F2 D3 F2! A2 D3 | E2! E2 D3 E2! G2 D3 | A2! A2 E3 A2! C#3 E3 |
            """),
        GreatDrum(0.7f, "D2! . . D2 . D2 | D2! . . D2! . D2"),
        SideDrum(0.62f, ". A2 A2 . A2 A2 | . A2 A2 A2 . A2"))
    // It closes again. He is still there.
    .Then(
        Flutes([(0, 0.6f), (8, 0.75f)], """
            . | . . . A4 C5 E5 | . | . . . G4 B4 D5 | . | . . . F5 G5 A5 | Bb5 - A5 G5 F5 D5 | E5 - - - C#5 E5 |
            """),
        Lutes([(0, 0.36f), (5, 0.45f), (8, 0.75f)], Falling),
        GreatDrum([(0, 0.32f), (5, 0.4f), (8, 0.6f)], "D2 . . . . . | . . . D2 D2 D2"));

    // Of the lutes: the bass that goes down.
    const string Falling = "D3! D3 A3 D3! F3 A3 | C3! C3 A3 C3! E3 A3 | C3! C3 G3 C3! E3 G3 | B2! B2 G3 B2! D3 G3 | "
        + "Bb2! Bb2 F3 Bb2! D3 F3 | A2! A2 F3 A2! C3 F3 | G2! G2 D3 G2! Bb2 D3 | A2! A2 E3 A2! C#3 E3 |";
}
