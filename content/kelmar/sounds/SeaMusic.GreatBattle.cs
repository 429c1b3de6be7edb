using Workshop;
using static Content.FightBand;

namespace Content.Kelmar;

public static partial class SeaMusic
{
    /// <summary>
    /// The same at twice the weight. Something very large moves below the boat; then horns have the shanty, then the voices, then
    /// everybody. Twice it dives. The first time one can see the coast, the second time one had better look at the water.
    /// </summary>
    public static readonly Tune GreatBattle = new Tune("music_kelmar_great_battle")
    {
        BeatsPerMinute = 150, Beats = 3, Loops = true, Rounds = [32, 48], Volume = 0.38f, Sway = 0, Room = new(2.2f, 0.25f, Softness: 6500),
        Staves =
        [
            Horns([(0, 0.7f), (8, 0.9f)], """
                G2! - - Ab2 - - | G2 - - . . . | G2! - - Ab2 - - | G2 - - . . . | Bb2! - - C3 - - | Db3 | C3! - - Bb2 - - | D3 |
                D4 - Bb3 G3 - A3 | Bb3 - - D4 - - | C4 - A3 F3 - G3 | A3 - - - - . | D4 - Bb3 G3 - A3 | Bb3 - D4 G4 - F4 | Eb4 - C4 A3 - F#3 | G3 - - - - . |
                """),
            Lutes(0.7f, """
                G2! G2 G2 Ab2! Ab2 Ab2 | G2! . D3 G2! . D3 | G2! G2 G2 Ab2! Ab2 Ab2 | G2! . D3 G2! Bb2 D3 | Bb2! Bb2 F3 C3! C3 G3 | Db3! Db3 Ab3 Db3! F3 Ab3 | C3! C3 G3 Bb2! Bb2 F3 | D3! D3 A3 D3! F#3 A3 |
                """ + Drowning),
            Voices([(0, 0.35f), (8, 0.5f)], """
                . | . | . | . | Bb3+F4 | Db4+F4 | C4+Eb4 | A3+D4 |
                G3+Bb3+D4 | - | F3+A3+C4 | D3+F#3+A3 | G3+Bb3+D4 | Bb3+D4+F4 | C3+Eb4+G4 - - D3+F#4+A4 - - | G3+Bb3+D4 |
                """),
            GreatDrum(0.68f, "D2! D2 . D2! . D2 | D2! . D2 D2! . ."),
        ],
    }
    // There is the coast. It looks quite near.
    .Then(
        Flutes([(0, 0.46f), (8, 0.55f)], "F5 - D5 Bb4 - C5 | D5 - - F5 - - | Eb5 - C5 Ab4 - Bb4 | C5 - - - - . | F5 - D5 Bb4 - C5 | D5 - F5 Bb5 - A5 | G5 - Eb5 C5 - A4 | Bb4 - - - - . |"),
        GreatDrum(0.42f, "D2 . . . . . | . . . D2 . ."))
    // Wave upon wave, and on top of the last one somebody sings.
    .Then(
        Horns([(0, 0.5f), (7, 0.95f), (8, 0.6f)], """
            G3 - - - - A3 | A3 - - - - Bb3 | Bb3 - - - - C4 | C4 - - - - D4 | D4 - - - - Eb4 | Eb4 - - D4 - - | C4 - - Eb4 - - | D4 - - - - . |
            G2 | C3 | F2 | G2 | G2 | F2 | Eb2 | D2 |
            """),
        Flutes([(0, 0.35f), (7, 0.8f)], """
            G5 D5 Bb4 G5 D5 Bb4 | A5 F5 C5 A5 F5 C5 | Bb5 F5 D5 Bb5 F5 D5 | C6 G5 E5 C6 G5 E5 | D6 A5 F5 D6 A5 F5 | Eb6 Bb5 G5 Eb6 Bb5 G5 | Eb6 C6 G5 Eb5 G5 C6 | D6 - - - - . |
            . | . | . | . | . | . | . | . |
            """),
        Voices([(0, 0.4f), (7, 0.85f), (8, 0.95f)], """
            G3+Bb3+D4 | A3+C4+F4 | Bb3+D4+F4 | C4+E4+G4 | D4+F4+A4 | Eb4+G4+Bb4 | C4+Eb4+G4 | D4+F#4+A4 |
            G3+D4+G4 - - F4 - D4 | C3+G3+E4 | F3+C4+F4 - - E4 - C4 | G3+D4 | G3+D4+G4 - A4 Bb4 - G4 | F3+C4+A4 - F4 D4 - - | Eb3+Bb3+G4 - - F4 - Eb4 | D3+A3+D4 |
            """),
        Lutes([(0, 0.45f), (7, 0.85f)], """
            G2! G2 D3 G2! Bb2 D3 | A2! A2 F3 A2! C3 F3 | Bb2! Bb2 F3 Bb2! D3 F3 | C3! C3 G3 C3! E3 G3 | D3! D3 A3 D3! F3 A3 | Eb3! Eb3 Bb3 Eb3! G3 Bb3 | C3! C3 G3 C3! Eb3 G3 | D3! D3 A3 D3! F#3 A3 |
            G2! G2 D3 G2! Bb2 D3 | C3! C3 G3 C3! E3 G3 | F2! F2 C3 F2! A2 C3 | G2! G2 D3 G2! B2 D3 | G2! G2 D3 G2! Bb2 D3 | F2! F2 C3 F2! A2 C3 | Eb2! Eb2 Bb2 Eb2! G2 Bb2 | D2! D3 A2 D3! F#3 A3 |
            """),
        GreatDrum([(0, 0.4f), (7, 0.85f), (8, 0.78f)], "D2! D2 . D2! . D2 | D2! . D2 D2! D2 D2"))
    // It has dived again. A bell swings on its buoy.
    .Then(
        Bells([(0, 0.95f), (8, 0.8f)], "D6 . Bb5 G5 . . | Bb5 . . D6 . . | C6 . A5 F5 . . | A5 . . . . . | D6 . Bb5 G5 . . | Bb5 . . G6 . . | Eb6 . C6 A5 . F#5 | D6 . . A5 . F#5 |"),
        GreatDrum([(0, 0.42f), (4, 0.45f), (8, 0.9f)], "D2 . . . . . | . | D2 . . . . . | . | D2 . . D2 . . | D2 . . D2 . . | D2 . D2 D2 . D2 | D2 D2 D2 D2 D2 D2 |"),
        Horns([(4, 0.3f), (8, 1)], ". | . | . | . | G2 | Bb2 | C3 | D3 - - F#3 - A3 |"),
        Lutes([(4, 0.25f), (8, 0.85f)], ". | . | . | . | G2 G2 G2 G2 G2 G2 | Bb2 Bb2 Bb2 Bb2 Bb2 Bb2 | C3 C3 C3 C3 C3 C3 | D3 D3 D3 D3 F#3 A3 |"))
    .Then(
        Voices(1, """
            D4+D5 - Bb3+Bb4 G3+G4 - A3+A4 | Bb3+Bb4 - - D4+D5 - - | C4+C5 - A3+A4 F3+F4 - G3+G4 | A3+A4 | D4+D5 - Bb3+Bb4 G3+G4 - A3+A4 | Bb3+Bb4 - D4+D5 G4+G5 - F4+F5 | Eb4+Eb5 - C4+C5 A3+A4 - F#3+F#4 | G3+D4+G4 |
            G4+G5 - Eb4+Eb5 C4+C5 - D4+D5 | Eb4+Eb5 - - G4+G5 - - | F4+F5 - D4+D5 Bb3+Bb4 - C4+C5 | D4+D5 | G4+G5 - Eb4+Eb5 C4+C5 - D4+D5 | Eb4+Eb5 - G4+G5 Bb4+Bb5 - G4+G5 | Ab4+Ab5 - Eb4+Eb5 C4+C5 - Eb4+Eb5 | D4+F#4+A4+D5 |
            """),
        Horns([(0, 0.7f), (8, 0.85f)], """
            G2+G3 | - | F2+F3 | D3 | G2+G3 | Bb2+Bb3 | C3 - - D3 - - | G2+G3 |
            C3+C4 | Eb3 | Bb2+Bb3 | G2+G3 | C3+C4 | Eb3+Eb4 | Ab2+Ab3 | D3 - - F#3 - A3 |
            """),
        Flutes([(0, 0.6f), (8, 0.7f)], """
            G5 D5 Bb4 G5 D5 Bb4 | G5 D5 Bb4 G5 D5 Bb4 | F5 C5 A4 F5 C5 A4 | F#5 D5 A4 F#5 D5 A4 | G5 D5 Bb4 G5 D5 Bb4 | Bb5 F5 D5 Bb5 F5 D5 | C6 G5 Eb5 A5 F#5 D5 | G5 - - D5 - . |
            C6 G5 Eb5 C6 G5 Eb5 | C6 G5 Eb5 C6 G5 Eb5 | Bb5 F5 D5 Bb5 F5 D5 | Bb5 G5 D5 Bb5 G5 D5 | C6 G5 Eb5 C6 G5 Eb5 | Bb5 G5 Eb5 Bb5 G5 Eb5 | C6 Ab5 Eb5 C6 Ab5 Eb5 | D6 A5 F#5 D5 A4 . |
            """),
        Lutes(0.88f, Drowning + """
            C3! C3 G3 C3! Eb3 G3 | C3! C3 G3 C3! Eb3 G3 | Bb2! Bb2 F3 Bb2! D3 F3 | G2! G2 D3 G2! Bb2 D3 | C3! C3 G3 C3! Eb3 G3 | Eb3! Eb3 Bb3 Eb3! G3 Bb3 | Ab2! Ab2 Eb3 Ab2! C3 Eb3 | D3! D3 A3 D3! F#3 A3 |
            """),
        GreatDrum(0.85f, "D2! D2 . D2! . D2 | D2! . D2 D2! D2 D2"),
        SideDrum(0.7f, ". A2 A2 . A2 A2 | . A2 A2 . A2 ."));

    // Of the lutes.
    const string Drowning = "G2! G2 D3 G2! Bb2 D3 | G2! G2 D3 G2! Bb2 D3 | F2! F2 C3 F2! A2 C3 | D3! D3 A2 D3! F#3 A3 | "
        + "G2! G2 D3 G2! Bb2 D3 | Bb2! Bb2 F3 Bb2! D3 F3 | C3! C3 G3 D3! F#3 A3 | G2! G2 D3 G2! Bb2 D3 |";
}
