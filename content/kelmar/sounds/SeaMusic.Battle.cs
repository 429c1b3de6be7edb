/*
 * Writes out the looping battle music as four sections joined by Then, of 24, 12, 24 and 12 bars.
 * The long ones have the whole band; the short ones start thin and swell over their last four
 * bars. BeginsEvery is 36, which is the length of the first two sections and also of the last two,
 * so a change in bars should keep both halves equal. Within a section the melodic staves have the
 * same number of bars, while the two-bar drum patterns are repeated. At 168 beats a minute and 3
 * to a bar, one round takes about 77 seconds.
 */
using Workshop;
using static Content.FightBand;

namespace Content.Kelmar;

public static partial class SeaMusic
{
    /// <summary>Everybody hauls at once, until they are out of breath. Then they have it up.</summary>
    public static readonly Tune Battle = new Tune("music_kelmar_battle")
    {
        BeatsPerMinute = 168, Beats = 3, Loops = true, BeginsEvery = 36, Volume = 0.38f, Sway = 0, Room = new(1.5f, 0.2f, Softness: 7500),
        Staves =
        [
            Flutes([(0, 0.55f), (16, 0.6f)], """
                D5 - B4 G4 - A4 | B4 - - D5 - - | C5 - A4 F4 - G4 | A4 - - - - . | D5 - B4 G4 - A4 | B4 - D5 G5 - F5 | E5 - C5 A4 - F#4 | G4 - - - - . |
                G5 - - F5 - D5 | E5 - C5 D5 - - | F5 - - E5 - C5 | D5 - B4 G4 - - | G5 - A5 B5 - G5 | A5 - F5 D5 - F5 | E5 - D5 C5 - A4 | G4 - - - - . |
                . | . . . G5 F5 D5 | . | . . . A4 C5 D5 | . | . . . D5 G5 B5 | A5 G5 E5 F#5 E5 D5 | G5 - - - - . |
                """),
            Lutes([(0, 0.72f), (16, 0.9f)], Hauling + Turning + """
                G2+D4! - B3 G3 - A3 | G2+B3! - G3 D4! - G3 | F2+C4! - A3 F3 - G3 | D3+A3! D3 F#3 A3! F#3 D3 | G2+D4! - B3 G3 - A3 | G2+B3! - D4 G4! - F4 | C3+E4! - C4 D3+A3! - F#3 | G2+G3! D3 G3 B3! D4 . |
                """),
            // They answer the lutes.
            Voices(0.85f, """
                . | . | . | . | . | . | . | . | . | . | . | . | . | . | . | . |
                . | G3+D4! . . G3+D4! . . | . | D3+A3! . . D3+A3! . . | . | G3+D4! . . B3+D4! . . | C3+G3! . . D3+A3! . . | G3+D4! . . . . . |
                """),
            Bellows(0.55f, """
                . | . | . | . | . | . | . | . |
                . . . B3+D4 . B3+D4 | . . . C4+E4 . C4+E4 | . . . A3+C4 . A3+C4 | . . . B3+D4 . B3+D4 | . . . B3+E4 . B3+E4 | . . . A3+D4 . A3+D4 | . . . C4+E4 . A3+F#4 | B3+D4 - - . . . |
                . | . | . | . | . | . | . | . |
                """),
            GreatDrum(0.58f, "D2! . D2 . . D2 | D2! . . . . ."),
            SideDrum(0.6f, ". . . A2 . . | . . . A2 . A2"),
        ],
    }
    // Whoever has the squeezebox still has breath.
    .Then(
        Bellows([(0, 0.46f), (7, 0.5f), (12, 0.8f)], """
            D4 - - - B3 - | G3 - - - A3 - | B3 | D4 - - - - . | C4 - - - A3 - | F3 - - - G3 - | A3 | - - - - . . |
            B3 - - D4 - - | E4 - - G4 - - | G4 - - A4 - - | C5 - A4 F#4 A4 C5 |
            """),
        GreatDrum([(0, 0.42f), (8, 0.45f), (12, 0.8f)], """
            D2 . . . . . | . | D2 . . . . . | . . . . . D2 | D2 . . . . . | . | D2 . . . . . | . . . . . D2 |
            D2 . . D2 . . | D2 . . D2 . . | D2 . D2 D2 . D2 | D2 D2 D2 D2 D2 D2 |
            """),
        Lutes([(8, 0.3f), (12, 0.8f)], ". | . | . | . | . | . | . | . | G2 G2 G2 G2 G2 G2 | E3 E3 E3 E3 E3 E3 | C3 C3 C3 C3 C3 C3 | D3 D3 D3 D3 F#3 A3 |"),
        Voices([(8, 0.25f), (12, 0.85f)], ". | . | . | . | . | . | . | . | G3+D4 | G3+E4 | G3+C4+E4 | A3+D4+F#4 |"))
    .Then(
        Flutes([(0, 0.65f), (8, 0.75f)], """
            B5 G5 D5 B5 A5 G5 | B5 D6 B5 G5 A5 B5 | A5 F5 C5 A5 G5 F5 | F#5 A5 D6 A5 F#5 D5 | B5 G5 D5 B5 A5 G5 | B5 D6 B5 G5 F5 D5 | E5 G5 C6 A5 F#5 D5 | G5 - - - - . |
            E5 - G5 C6 - B5 | A5 - - F5 - A5 | G5 - E5 C5 - E5 | D5 - - - - . | E5 - A5 C6 - B5 | A5 - F5 A5 - C6 | D6 - C6 A5 - F#5 | G5 - - F5 - D5 |
            B5 - G5 D5 - E5 | D5 - - B5 - - | A5 - F5 C5 - D5 | C5 - - A5 - - | B5 - G5 D5 - E5 | D5 - G5 B5 - D6 | C6 - A5 F#5 - A5 | G5 - - D5 - . |
            """),
        Lutes(0.82f, Hauling + """
            C3! C3 G3 C3! E3 G3 | F2! F2 C3 F2! A2 C3 | E3! E3 C4 E3! G3 C4 | G2! G2 D3 G2! B2 D3 | A2! A2 E3 A2! C3 E3 | F2! F2 C3 F2! A2 C3 | D3! D3 A3 D3! F#3 A3 | G2! G2 D3 G2! B2 F3 |
            """ + Turning),
        Voices([(0, 0.6f), (8, 0.75f), (16, 1)], """
            G3+B3+D4 | - | F3+A3+C4 | D3+A3+F#4 | G3+B3+D4 | - | C3+G3+E4 | G3+B3+D4 |
            G3+C4+E4 | F3+A3+C4 | G3+C4+E4 | G3+B3+D4 | A3+C4+E4 | F3+A3+C4 | D3+A3+F#4 | G3+B3+F4 |
            D4 - B3 G3 - A3 | B3 - - D4 - - | C4 - A3 F3 - G3 | A3 - - - - - | D4 - B3 G3 - A3 | B3 - D4 G4 - F4 | E4 - C4 A3 - F#3 | G3 - - - - . |
            """),
        Bellows([(0, 0.55f), (16, 0.75f)], """
            . . . B3+D4 . B3+D4 | . . . B3+D4 . B3+D4 | . . . A3+C4 . A3+C4 | . . . A3+D4 . A3+D4 | . . . B3+D4 . B3+D4 | . . . B3+F4 . B3+F4 | . . . C4+E4 . A3+F#4 | B3+D4 - - . . . |
            . . . C4+E4 . C4+E4 | . . . C4+F4 . C4+F4 | . . . C4+E4 . C4+E4 | . . . B3+D4 . B3+D4 | . . . C4+E4 . C4+E4 | . . . C4+F4 . C4+F4 | . . . C4+F#4 . C4+F#4 | B3+F4 - - . . . |
            G4 - D4 B3 - C4 | B3 - - G4 - - | F4 - C4 A3 - B3 | A3 - - F#4 - - | G4 - D4 B3 - C4 | B3 - D4 G4 - B4 | A4 - F4 D4 - F#4 | G4 - - B3 - . |
            """),
        GreatDrum(0.72f, "D2! . D2 . . D2 | D2! . . . D2 ."),
        SideDrum(0.72f, ". . . A2 . . | . . . A2 . A2"))
    // The rope has slipped, and one hears the gulls. Again.
    .Then(
        Flutes([(0, 0.36f), (8, 0.5f), (12, 0.7f)], """
            E5 - - G5 - B5 | C6 - - B5 - G5 | A5 - - G5 - E5 | F#5 - D#5 B4 - . | E5 - - G5 - B5 | A5 - - F#5 - D5 | E5 - C5 G5 - E5 | F#5 - - - - . |
            B4 - D5 G5 - D5 | C5 - E5 A5 - E5 | D5 - F#5 A5 - F#5 | C6 - A5 F#5 - E5 |
            """),
        GreatDrum([(0, 0.28f), (8, 0.35f), (12, 0.65f)], """
            D2 . . . . . | . | D2 . . . . . | . | D2 . . . . . | . | D2 . . . . . | . |
            D2 . . D2 . . | D2 . . D2 . . | D2 . D2 D2 . D2 | D2 D2 D2 D2 D2 D2 |
            """),
        Lutes([(0, 0.26f), (8, 0.35f), (12, 0.75f)], """
            E3 B3 E4 - - - | C3 G3 C4 - - - | A2 E3 A3 - - - | B2 F#3 B3 - - - | E3 B3 E4 - - - | D3 A3 D4 - - - | C3 G3 C4 - - - | D3 A3 D4 - - - |
            G2 G2 G2 G2 G2 G2 | A2 A2 A2 A2 A2 A2 | D3 D3 D3 D3 D3 D3 | D3 D3 D3 D3 F#3 A3 |
            """));

    // Of the lutes: eight bars each.
    const string Hauling = "G2! G3 B3 D3! G3 B3 | G2! G3 B3 D3! G3 B3 | F2! F3 A3 C3! F3 A3 | D3! D3 A3 D3! F#3 A3 | "
        + "G2! G3 B3 D3! G3 B3 | G2! G3 B3 F3! G3 D4 | C3! E3 A3 D3! F#3 A3 | G2! D3 G3 B3! A3 F#3 |";
    /// <summary>
    /// Battle glues this and Hauling to further bars, so both must keep eight bars, six steps in
    /// each and the closing stroke. The first section plays Hauling, Turning and eight bars of its
    /// own; the third puts its own eight in the middle, and Turning comes under the flutes' last
    /// row. Accents fall on steps one and four throughout, which splits the bar in two halves. Both
    /// end with the same two bars, whose last F#3 leads back to G. They must stay constants: as
    /// static fields below Battle they would still be null when it is built.
    /// </summary>
    const string Turning = "G2! G3 D4 G2! G3 B3 | C3! C3 G3 C3! E3 G3 | F2! F3 C4 F2! F3 A3 | G2! G3 D4 G2! G3 B3 | "
        + "E3! E3 B3 E3! G3 B3 | D3! D3 A3 D3! F3 A3 | C3! E3 A3 D3! F#3 A3 | G2! D3 G3 B3! A3 F#3 |";
}
