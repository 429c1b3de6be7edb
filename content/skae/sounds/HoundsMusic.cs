using Workshop;
using static Content.FightBand;

namespace Content.Skae;

/// <summary>Something is after somebody: for the hell hounds, and for the clock of a bow challenge.</summary>
public static class HoundsMusic
{
    public static readonly Tune Battle = new Tune("music_hounds_battle")
    {
        BeatsPerMinute = 148, Loops = true, BeginsEvery = 24, Volume = 0.38f, Sway = 0, Room = new(1.8f, 0.3f, Softness: 7000),
        Staves =
        [
            Flutes(0.62f, """
                E5 - - B4 E5 F5 G5 - | F5 - E5 - B4 - - . | D5 - - A4 D5 E5 F5 - | E5 - - - - - . . |
                E5 - - B4 E5 F5 G5 - | A5 - G5 - E5 - - . | F5 - A5 - G5 F5 D5 - | E5 - - - - - . . |
                . | . . . . A4 C5 E5 - | . | . . . . G4 B4 E5 - |
                A5 - - F5 C5 - F5 - | B5 - - G5 D5 - G5 - | C6 - B5 - A5 - F5 - | B5 - A5 G5 F#5 - D#5 - |
                """),
            Horns(0.62f, ". | . | . | . | E3 | C4 | D4 | B3 | A3 - - C4 | E4 | G3 - - B3 | E4 | F4 | G4 | A4 | F#4 |"),
            Lutes(0.72f, """
                E2! E3 B2 E2! E3 B2 F3! E3 | E2! E3 B2 E2! E3 B2 F3! E3 | D2! D3 A2 D2! D3 A2 F3! D3 | E2! E3 B2 E2! E3 B2 F3! E3 |
                E2! E3 B2 E2! E3 B2 F3! E3 | A2! A3 E3 A2! A3 E3 C3! E3 | D2! D3 A2 D2! D3 A2 F3! D3 | E2! E3 B2 E2! E3 B2 G3! E3 |
                A2! A3 E3 A2! A3 E3 C3! E3 | A2! A3 E3 A2! A3 E3 C3! E3 | E2! E3 B2 E2! E3 B2 G3! E3 | E2! E3 B2 E2! E3 B2 G3! E3 |
                F2! F3 C3 F2! F3 C3 A3! F3 | G2! G3 D3 G2! G3 D3 B3! G3 | F2! F3 C3 F2! F3 C3 A3! F3 | B2! B3 F#3 B2! B3 F#3 D#3! F#3 |
                """),
            GreatDrum(0.62f, "E2! . . E2! . . E2! . | E2! . . E2! . E2 E2! E2"),
            HandDrums(0.46f, "E2 A3 B3 E2 A3 B3 E2 B3"),
        ],
    }
    // For a moment it has lost the track, and comes closer on soft feet.
    .Then(
        Horns([(0, 0.62f), (4, 0.66f), (8, 1)], "E3 - - - - - F3 - | E3 | D3 - - - - - E3 - | C3 | E3 - - - - - F3 - | A3 | F3 - - - A3 - - - | B3 - - - D#4 - - - |"),
        HandDrums([(0, 0.28f), (5, 0.34f), (8, 0.7f)], "E2 . . . A3 . . . | E2 . . . A3 . B3 . | E2 . . . A3 . . . | E2 . . . A3 . B3 . | E2 . . . A3 . B3 . | E2 . A3 . E2 . B3 . | E2 . A3 B3 E2 . A3 B3 | E2 A3 B3 A3 E2 A3 B3 A3 |"),
        Lutes([(4, 0.28f), (8, 0.85f)], ". | . | . | . | E2 E2 E2 E2 E2 E2 E2 E2 | A2 A2 A2 A2 A2 A2 A2 A2 | F2 F2 F2 F2 F2 F2 F2 F2 | B2 B2 B2 B2 B2 B2 D#3 F#3 |"))
    // There.
    .Then(
        Flutes([(0, 0.78f), (8, 0.65f), (16, 0.85f)], """
            B5 - - G5 E5 - G5 - | A5 - F5 - D5 - - . | C6 - - A5 F5 - A5 - | B5 - F#5 - D#5 - - . | B5 G5 E5 B5 G5 E5 B5 G5 | A5 F5 D5 A5 F5 D5 A5 F5 | C6 A5 F5 C6 A5 F5 C6 A5 | B5 - A5 - F#5 - D#5 - |
            . | . . . . B4 E5 G5 - | . | . . . . C5 E5 G5 - | . | . . . . D5 G5 B5 - | . . . . A5 - G5 F#5 | D#5 - - - F#5 - B5 - |
            E5 - - B4 E5 F5 G5 - | F5 - E5 - B4 - - . | D5 - - A4 D5 E5 F5 - | G5 - E5 - C5 - - . | E5 - - B4 E5 F5 G5 - | A5 - G5 - E5 - C6 - | C6 - A5 - G5 F5 D5 - | D#5 - - - F#5 - - . |
            """),
        // Whoever leads them blows the hunt.
        Horns([(0, 0.7f), (8, 1)], """
            E4 - - - B3 - - - | D4 - - - A3 - - - | F4 - - - C4 - - - | B3 - - - F#4 - - - | E3 - - - B3 - - - | D3 - - - A3 - - - | F3 - - - C4 - - - | B3 - - - D#4 - - - |
            E3 . E3 E3 B3 . B3 . | E4 - - - B3 - - - | E3 . E3 E3 C4 . C4 . | E4 - - - C4 - - - | D3 . D3 D3 B3 . B3 . | G4 - - - D4 - - - | A3 . A3 A3 E4 . E4 . | F#4 - - - D#4 - - - |
            E3 | E4 - - - B3 - - - | D3 | C4 - - - G3 - - - | E3 | A3 - - - E4 - - - | F4 | F#4 - - - D#4 - - - |
            """),
        Voices([(8, 0.6f), (16, 0.85f), (24, 0.95f)], """
            . | . | . | . | . | . | . | . |
            E3+B3 | - | E3+C4 | - | D3+B3 | - | E3+C4 | F#3+B3+D#4 |
            G3+B3+E4 | - | F3+A3+D4 | E3+G3+C4 | G3+B3+E4 | A3+C4+E4 | F3+A3+D4 | F#3+B3+D#4 |
            """),
        Lutes(0.82f, """
            E2! E3 B2 E2! E3 B2 G3! E3 | D2! D3 A2 D2! D3 A2 F3! D3 | F2! F3 C3 F2! F3 C3 A3! F3 | B2! B3 F#3 B2! B3 F#3 D#3! F#3 | E2! E3 B2 E2! E3 B2 G3! E3 | D2! D3 A2 D2! D3 A2 F3! D3 | F2! F3 C3 F2! F3 C3 A3! F3 | B2! B3 F#3 B2! B3 F#3 D#3! F#3 |
            E2! E3 B2 E2! E3 B2 G3! E3 | E2! E3 B2 E2! E3 B2 G3! E3 | C3! C3 G3 C3! C3 G3 E3! G3 | C3! C3 G3 C3! C3 G3 E3! G3 | G2! G3 D3 G2! G3 D3 B3! G3 | G2! G3 D3 G2! G3 D3 B3! G3 | A2! A3 E3 A2! A3 E3 C3! E3 | B2! B3 F#3 B2! B3 F#3 D#3! F#3 |
            E2! E3 B2 E2! E3 B2 F3! E3 | E2! E3 B2 E2! E3 B2 F3! E3 | D2! D3 A2 D2! D3 A2 F3! D3 | C3! C3 G3 C3! C3 G3 E3! G3 | E2! E3 B2 E2! E3 B2 F3! E3 | A2! A3 E3 A2! A3 E3 C3! E3 | D2! D3 A2 D2! D3 A2 F3! D3 | B2! B3 F#3 B2! B3 F#3 D#3! F#3 |
            """),
        GreatDrum([(0, 0.72f), (24, 0.85f)], "E2! . . E2! . . E2! . | E2! . . E2! . E2 E2! E2"),
        HandDrums(0.66f, "E2 A3 B3 E2 A3 B3 E2 B3"));
}
