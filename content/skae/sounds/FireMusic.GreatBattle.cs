using Workshop;
using static Content.FightBand;

namespace Content.Skae;

public static partial class FireMusic
{
    /// <summary>
    /// Those who lay under the field sing while they are fought. Once they fall silent, and one hears a very small bird. Then they
    /// remember who taught them, and there are more of them than before.
    /// </summary>
    public static readonly Tune GreatBattle = new Tune("skae_combat_music")
    {
        BeatsPerMinute = 160, Beats = 5, Loops = true, Rounds = [32], Volume = 0.38f, Sway = 0, Room = new(2.4f, 0.26f, Softness: 6000),
        Staves =
        [
            Voices([(0, 0.75f), (8, 0.45f), (16, 0.6f)], """
                E3+B3+E4 - F4 E4 B3 | E3+B3+E4 - - - - | C3+G3+G4 - F4 E4 D4 | F3+C4+F4 - E4 - - | E3+B3+E4 - F4 E4 B3 | A2+E3+C4 - D4 E4 - | F3+C4+A3 - - - - | B2+F#3+D#4 - - - - |
                G3+B3+E4 | A3+C4+E4 | G3+C4+E4 | A3+C4+F4 | G3+B3+E4 | A3+C4+E4 | A3+C4+F4 | B3+D#4+F#4 |
                """),
            Horns([(0, 0.45f), (8, 0.8f), (16, 0.9f)], """
                E2 | E2 | C3 | F2 | E2 | A2 | F2 | B2 |
                B3 - A3 G3 - | F3 - E3 - . | A3 - G3 F3 - | E3 - D3 - . | C3 D3 E3 F3 - | G3 - F3 E3 D3 | F3 - E3 D#3 - | F#3 - - B3 . |
                """),
            Bells(0.5f, """
                . | . | . | . | . | . | . | . |
                E6 . . F6 . | . . B5 . . | E6 . . F6 . | . . C6 . . | B5 . C6 B5 F#5 | G5 . A5 B5 . | C6 . B5 A5 . | F#5 . . D#6 . |
                """),
            Lutes(0.75f, Burning + """
                E3! E3 B3 G3! B3 | F3! F3 C4 A3! C4 | C3! C3 G3 E3! G3 | F3! F3 C4 A3! C4 | E3! E3 B3 G3! B3 | A2! A2 E3 C3! E3 | F3! F3 C4 A3! C4 | B2! B2 F#3 D#3! F#3 |
                """),
            GreatDrum(0.66f, "E2! E2 . E2! E2 | E2! . E2 E2! E2"),
            HandDrums(0.45f, "E2! A3 B3 E2! A3 | E2! B3 A3 E2! B3"),
        ],
    }
    .Then(
        Flutes([(0, 0.42f), (5, 0.5f), (8, 0.6f)], "B5 - C6 B5 G5 | B5 - - - . | D6 - C6 B5 A5 | B5 - - - . | G5 - A5 B5 - | E5 - F5 G5 - | F5 - G5 A5 - | B5 - - - . |"),
        HandDrums(0.26f, "E2 . . . . | . . . A3 . |"))
    .Then(
        Horns([(0, 0.65f), (8, 1)], "E2+E3! . . F2+F3 - | E2+E3 - - - . | E2+E3! . . F2+F3 - | E2+E3 - - - . | E3 - F3 E3 B2 | C3 - D3 E3 - | F3 - G3 A3 - | B3 - - - - |"),
        Voices([(4, 0.35f), (8, 1)], ". | . | . | . | E2+B2 | A2+E3 | F2+C3+A3 | B2+F#3+D#4 |"),
        Lutes([(0, 0.5f), (8, 0.85f)], """
            E3! . . F3! . | E3! . B2 E3 . | E3! . . F3! . | E3! . B2 E3 C3 | E3! E3 B2 E3! F3 | C3! C3 G3 C3! E3 | F3! F3 C4 F3! A3 | B2! B2 F#3 D#3! F#3 |
            """),
        GreatDrum([(0, 0.5f), (5, 0.65f), (8, 0.95f)], "E2! . . E2 . | E2! . . . . | E2! . . E2 . | E2! . . . E2 | E2! . . E2 . | E2! . E2 E2 . | E2! E2 E2 E2 E2 | E2 E2 E2 E2 E2 E2 E2 E2 E2 E2 |"))
    .Then(
        Voices(1, """
            E4+E5 - F4+F5 E4+E5 B3+B4 | E4+E5 - - - - | G4+G5 - F4+F5 E4+E5 D4+D5 | F4+F5 - E4+E5 - - | B4+B5 - A4+A5 G4+G5 - | F4+F5 - E4+E5 - - | C4+C5 D4+D5 E4+E5 F4+F5 - | B3+F#4+B4 - - D#4+B4 - |
            A3+A4 - B3+B4 A3+A4 E3+E4 | A3+A4 - - - - | C4+C5 - B3+B4 A3+A4 G3+G4 | G3+G4 - - - - | F4+F5 - E4+E5 D4+D5 A3+A4 | E4+E5 - D4+D5 C4+C5 - | A3+A4 - B3+B4 C4+C5 - | B3+F#4+B4 - - D#4+B4 - |
            """),
        Horns([(0, 0.75f), (8, 0.9f)], """
            E2+E3 | E2+E3 | C3 | F2+F3 | G2+G3 | F2+F3 | A2+A3 | B2+B3 |
            A2+A3 | C3+C4 | F2+F3 | C3+C4 | D3+D4 | C3+C4 | F2+F3 - G3 A3 - | B2+B3 |
            """),
        Flutes([(8, 0.7f), (16, 0.8f)], """
            . | . | . | . | . | . | . | . |
            E5 C5 A4 E5 C5 | A5 E5 C5 A5 E5 | A5 F5 C5 A5 F5 | G5 E5 C5 G5 E5 | A5 F5 D5 A5 F5 | C6 A5 E5 C6 A5 | C6 A5 F5 C6 A5 | B5 F#5 D#5 B5 . |
            """),
        Lutes(0.88f, """
            E3! E3 B3 E3! F3 | E3! E3 B3 E3! C4 | C3! C3 G3 C3! E3 | F3! F3 C4 F3! A3 | G2! G3 D3 G2! B2 | F2! F3 C3 F2! A2 | A2! A3 E3 A2! C3 | B2! B3 F#3 B2! D#3 |
            A2! A2 E3 A2! C3 | C3! C3 A3 C3! E3 | F2! F2 C3 F2! A2 | C3! C3 G3 C3! E3 | D3! D3 A3 D3! F3 | C3! C3 A3 C3! E3 | F2! F3 C3 F2! A2 | B2! B3 F#3 B2! D#3 |
            """),
        GreatDrum(0.88f, "E2! E2 . E2! E2 | E2! . E2 E2! E2"),
        HandDrums(0.78f, "E2! A3 B3 E2! A3 | E2! B3 A3 E2! B3"));

    // Of the lutes, eight bars.
    const string Burning = "E3! E3 B3 E3! F3 | E3! E3 B3 E3! C4 | C3! C3 G3 C3! E3 | F3! F3 C4 F3! A3 | "
        + "E3! E3 B3 E3! F3 | A2! A2 E3 A2! C3 | F2! F2 C3 F2! A2 | B2! B2 F#3 B2! D#3 |";
}
