using Workshop;
using static Content.FightBand;

namespace Content.Kelmar;

public static partial class SeaMusic
{
    /// <summary>For the road through their lair, and for fighting there: their hornpipe with the rum taken away. Somebody finds it again.</summary>
    public static readonly Tune PiratesBattle = new Tune("music_pirates_battle")
    {
        BeatsPerMinute = 164, Loops = true, BeginsEvery = 28, Volume = 0.38f, Sway = 0, Room = new(1.5f, 0.2f, Softness: 7000),
        Staves =
        [
            Flutes([(0, 0.8f), (8, 0.75f)], """
                G5 . Bb5 A5 G5 . D5 . | G5 A5 Bb5 A5 G5 . D5 . | F5 . A5 G5 F5 . C5 . | F5 G5 A5 G5 F5 . C5 . | Eb5 . G5 F5 Eb5 . Bb4 . | D5 . F5 Eb5 D5 . A4 . | C5 D5 Eb5 C5 D5 Eb5 F5 D5 | Eb5 F5 G5 Eb5 F#5 . A5 . |
                Bb5 - - A5 G5 - D5 - | Eb5 - - D5 C5 - . . | A5 - - G5 F5 - C5 - | D5 - - C5 Bb4 - . . | G4 Bb4 D5 G5 Bb5 . A5 . | G5 F5 Eb5 D5 C5 . Eb5 . | D5 C5 Bb4 A4 F#4 . A4 . | G4 . G5 . G4 . . . |
                """),
            Horns(0.6f, "G3! . G3 G3 | G3! . D3 . | F3! . F3 F3 | F3! . C3 . | Eb3! . Eb3 Eb3 | D3! . D3 D3 | C3! . D3 . | Eb3! . D3 . |"),
            Bellows([(0, 0.5f), (8, 0.65f)], """
                . G3+Bb3 . G3+Bb3 | . G3+Bb3 . G3+Bb3 | . F3+A3 . F3+A3 | . F3+A3 . F3+A3 | . G3+Bb3 . G3+Bb3 | . F3+A3 . F3+A3 | . G3+Eb4 . A3+D4 | . G3+Eb4 . F#3+D4 |
                D5 - - C5 Bb4 - G4 - | G4 - - F4 Eb4 - . . | C5 - - Bb4 A4 - F4 - | F4 - - Eb4 D4 - . . | Bb3 D4 G4 Bb4 D5 . C5 . | Bb4 A4 G4 F4 Eb4 . G4 . | F#4 - A4 - C5 - D5 - | Bb4 - - - G4 . . . |
                """),
            Lutes(0.72f, """
                G2! G3 D3 G3 G2! G3 D3 G3 | G2! Bb3 D3 Bb3 G2! Bb3 D3 Bb3 | F2! F3 C3 F3 F2! F3 C3 F3 | F2! A3 C3 A3 F2! A3 C3 A3 |
                Eb3! G3 Bb2 G3 Eb3! G3 Bb2 G3 | D3! F3 A2 F3 D3! F3 A2 F3 | C3! Eb3 G2 Eb3 D3! F3 A2 F3 | Eb3! G3 Bb2 G3 D3! F#3 A2 C4 |
                """),
            GreatDrum(0.58f, "D2! . . D2 D2! . . . | D2! D2 . D2 D2! . . . "),
            SideDrum(0.6f, ". . A2 . . . A2 A2 | . . A2 . . . A2 ."),
        ],
    }
    // Here it is. Only the cook still plays, and not quite that.
    .Then(
        Bellows([(0, 0.52f), (7, 0.56f), (12, 0.85f)], """
            G4 - - - Bb4 - A4 - | G4 - - - D4 - - . | F4 - - - A4 - G4 - | F4 - - - C4 - - . | Eb4 - - - G4 - F#4 - | G4 - - - D4 - - . | C4 - Eb4 - D4 - F#4 - | G4 - - - - - . . |
            G4 - - Bb4 - - Eb5 - | A4 - - C5 - - F5 - | A4 - - C5 - - D5 - | F#5 D5 A4 F#5 D5 A4 C5 D5 |
            """),
        GreatDrum([(0, 0.45f), (8, 0.5f), (12, 0.85f)], """
            D2 . . . . . . . | D2 . . . D2 . . . | D2 . . . . . . . | D2 . . . D2 . . . | D2 . . . . . . . | D2 . . . D2 . . . | D2 . . . . . . . | D2 . . . D2 . D2 . |
            D2 . . D2 . . D2 . | D2 . . D2 . . D2 . | D2 . D2 D2 . D2 D2 . | D2 D2 D2 D2 D2 D2 D2 D2 |
            """),
        Lutes([(8, 0.3f), (12, 0.85f)], ". | . | . | . | . | . | . | . | Eb3 Eb3 Eb3 Eb3 Eb3 Eb3 Eb3 Eb3 | F2 F2 F2 F2 F2 F2 F2 F2 | D3 D3 D3 D3 D3 D3 D3 D3 | D3 D3 D3 D3 F#3 F#3 A3 C4 |"),
        Horns([(8, 0.35f), (12, 0.95f)], ". | . | . | . | . | . | . | . | Eb3 | F3 | F#3 | D3 - - - F#3 - A3 - |"))
    // The captain puts a stop to it, with the whole hornpipe.
    .Then(
        Horns([(0, 1), (8, 0.9f)], """
            G3! . Bb3 A3 G3 . D3 . | G3 A3 Bb3 C4 D4! . . . | F3! . A3 G3 F3 . C3 . | F3 G3 A3 Bb3 C4! . . . | G3! . Bb3 A3 G3 . D4 . | Eb4 D4 C4 Bb3 A3 . G3 . | F#3 . A3 C4 Bb3 . A3 . | G3 . . . G3! . . . |
            Bb3 . D4 Bb3 F4 . D4 . | Eb4 D4 C4 Bb3 C4 . F3 . | Bb3 . D4 Bb3 G4 . F4 . | Eb4 . D4 . C4 . . . | D4 . F4 D4 Bb4 . A4 . | G4 F4 Eb4 D4 Eb4 . G4 . | F4 . Eb4 . D4 . C4 . | F#4 . A4 . D4 . . . |
            """),
        Flutes([(0, 0.55f), (8, 0.8f)], """
            . . . . D5 . D5 . | . . . . D5 F5 G5 . | . . . . C5 . C5 . | . . . . C5 Eb5 F5 . | . . . . D5 . D5 . | . . . . C5 Eb5 G5 . | A5 . F#5 . D5 . C5 . | Bb4 . G4 . . D5 Eb5 F5 |
            Bb5 - - - D6 - - - | C6 - - - A5 - - - | Bb5 - - - D6 - Bb5 - | A5 - - - C6 - . . | Bb5 - - - D6 - - - | Bb5 - G5 - Eb5 - G5 - | A5 - C6 - A5 - F5 - | F#5 - A5 - D6 - C6 - |
            """),
        // All who are left in their hammocks.
        Voices([(0, 0.5f), (8, 0.9f)], """
            . | . | . | . | G3+Bb3+D4 | G3+C4+Eb4 | A3+C4+D4 | G3+Bb3+D4 |
            Bb3+D4+F4! . Bb3+D4+F4 . | A3+C4+F4! - - . | Bb3+D4+G4! . Bb3+D4+G4 . | A3+C4+F4! - - . | Bb3+D4+F4! . Bb3+D4+F4 . | Bb3+Eb4+G4! - - . | A3+C4+F4 | A3+D4+F#4 |
            """),
        Lutes(0.82f, """
            G2! G3 D3 Bb3 G2! G3 D3 Bb3 | G2! G3 D3 Bb3 G2! G3 D3 Bb3 | F2! F3 C3 A3 F2! F3 C3 A3 | F2! F3 C3 A3 F2! F3 C3 A3 | G2! G3 D3 Bb3 G2! G3 D3 Bb3 | C3! Eb3 G2 Eb3 C3! Eb3 G2 Eb3 | D3! F#3 A2 F#3 D3! F#3 A2 C4 | G2! G3 D3 G3 G2! D3 G3 Bb3 |
            Bb2! D3 F2 D3 Bb2! D3 F2 D3 | F2! A2 C3 A2 F2! A2 C3 A2 | G2! Bb2 D3 Bb2 G2! Bb2 D3 Bb2 | F2! A2 C3 Eb3 F2! A2 C3 Eb3 | Bb2! D3 F2 D3 Bb2! D3 F2 D3 | Eb3! G3 Bb2 G3 Eb3! G3 Bb2 G3 | F2! A2 C3 Eb3 F2! A2 C3 Eb3 | D3! F#3 A2 F#3 D3! F#3 A2 C4 |
            """),
        GreatDrum(0.72f, "D2! . . D2 D2! . . . | D2! D2 . D2 D2! . . . "),
        SideDrum(0.7f, ". . A2 . . . A2 A2 | . . A2 . . . A2 ."))
    .Then(
        Flutes([(0, 0.8f), (8, 0.6f), (12, 0.75f)], """
            G5 . Eb5 . C5 . Eb5 . | G5 Ab5 G5 F5 Eb5 . . . | F5 . D5 . Bb4 . D5 . | F5 G5 F5 Eb5 D5 . . . | Eb5 . C5 . Ab4 . C5 . | D5 . Bb4 . G4 . Bb4 . | C5 D5 Eb5 F5 G5 . Ab5 . | F#5 . A5 . D6 . . . |
            . . . . D5 . D5 . | . . . . D5 F5 G5 . | . . . . D5 . D5 . | A5 . F#5 . D5 F#5 A5 C6 |
            """),
        Horns(0.7f, "C3! . C3 C3 | C3! . G3 . | Bb2! . Bb2 Bb2 | Bb2! . F3 . | Ab2! . Ab2 Ab2 | G2 . G2 G2 | Ab2! . Ab2 . | D3! . D3 . | . | . | . | . |"),
        Bellows(0.6f, """
            . C4+Eb4 . C4+Eb4 | . C4+Eb4 . C4+Eb4 | . Bb3+D4 . Bb3+D4 | . Bb3+D4 . Bb3+D4 | . Ab3+C4 . Ab3+C4 | . G3+Bb3 . G3+Bb3 | . Ab3+C4 . Ab3+Eb4 | A3+C4+F#4 - - . |
            . | . | . | . |
            """),
        Lutes([(0, 0.8f), (7.9f, 0.8f), (8, 0.3f), (12, 0.75f)], """
            C3! Eb3 G2 Eb3 C3! Eb3 G2 Eb3 | C3! Eb3 G2 Eb3 C3! Eb3 G2 Eb3 | Bb2! D3 F2 D3 Bb2! D3 F2 D3 | Bb2! D3 F2 D3 Bb2! D3 F2 D3 | Ab2! C3 Eb3 C3 Ab2! C3 Eb3 C3 | G2! Bb2 D3 Bb2 G2! Bb2 D3 Bb2 | Ab2! C3 Eb3 C3 Ab2! C3 Eb3 C3 | D3! F#3 A2 F#3 D3! F#3 A3 C4 |
            G2 . . . G2 . . . | G2 . . . G2 . . . | D3 D3 D3 D3 D3 D3 D3 D3 | D3 D3 D3 D3 F#3 F#3 A3 C4 |
            """),
        GreatDrum([(0, 0.68f), (7.9f, 0.68f), (8, 0.3f), (12, 0.7f)], "D2! . . D2 D2! . . . | D2! D2 . D2 D2! . . . "));
}
