using Workshop;
using static Content.FightBand;

namespace Content.Skae;

public static partial class FireMusic
{
    /// <summary>Five beats, so that nobody ever finds his feet.</summary>
    public static readonly Tune Battle = new Tune("music_skae_battle")
    {
        BeatsPerMinute = 172, Beats = 5, Loops = true, BeginsEvery = 24, Volume = 0.38f, Sway = 0, Room = new(2, 0.34f, Softness: 7000),
        Staves =
        [
            Flutes([(0, 0.55f), (8, 0.6f)], """
                E5 - F5 E5 B4 | E5 - - - . | G5 - F5 E5 D5 | F5 E5 - - . | E5 - F5 E5 B4 | C5 - D5 E5 - | D5 - C5 B4 A4 | B4 - - - . |
                B5 - A5 G5 - | F5 - E5 - . | A5 - G5 F5 - | E5 - D5 - . | C5 D5 E5 F5 - | G5 - F5 E5 D5 | F5 - E5 D#5 - | E5 - - - . |
                """),
            Lutes(0.75f, Glowing),
            GreatDrum(0.6f, "E2! . . E2! . | E2! . . E2! E2"),
            HandDrums(0.5f, Running),
        ],
    }
    // Something in the smoke has the tune too.
    .Then(
        Horns([(0, 0.66f), (5, 0.72f), (8, 1)], "E3 - F3 E3 B2 | E3 - - - . | G3 - F3 E3 D3 | F3 - - - . | E3 - F3 E3 B2 | C3 - D3 E3 - | F3 - G3 A3 - | B3 - - D#4 - |"),
        HandDrums([(0, 0.3f), (5, 0.36f), (8, 0.65f)], "E2 . . A3 . | E2 . . . B3 | E2 . . A3 . | E2 . . . B3 | E2 . . A3 . | E2 . B3 A3 . | E2 A3 B3 E2 B3 | E2 A3 B3 E2 B3 E2 A3 B3 E2 B3 |"),
        Lutes([(5, 0.3f), (8, 0.85f)], ". | . | . | . | . | A2 A2 A2 A2 A2 | F2 F2 F2 F2 F2 | B2 B2 B2 D#3 F#3 |"))
    // It comes out, and is larger than one would think.
    .Then(
        Flutes([(0, 0.78f), (8, 0.82f)], """
            E5! F5 E5 B4 . | E5! F5 G5 E5 . | G5! A5 G5 D5 . | F5! G5 F5 C5 . | E5! F5 E5 B4 . | C5 D5 E5 F5 G5 | A5 G5 F5 E5 D5 | D#5 - F#5 - B5 |
            G5 - A5 G5 E5 | D5 - E5 D5 B4 | C5 - D5 E5 G5 | A5 - - - . | G5 - A5 G5 C6 | B5 - A5 F5 D5 | A5 - G5 F5 E5 | D#5 - F#5 - B5 |
            """),
        Horns([(0, 0.95f), (8, 0.7f)], """
            E2+E3! . . E3! . | E2+E3! . . E3! . | G2+G3! . . G3! . | F2+F3! . . F3! . | E2+E3! . . E3! . | C3! . . E3! . | F3 | B2 |
            C3+C4 | B2+B3 | A2+A3 | F2+F3 | C3+C4 | D3+D4 | F2+F3 | B2+B3 |
            """),
        // The ash glows through, and for the first time there are voices in it.
        Voices(0.8f, """
            . | . | . | . | . | . | . | . |
            G3+C4+E4 | G3+B3+D4 | A3+C4+E4 | F3+A3+C4 | G3+C4+E4 | F3+A3+D4 | F3+A3+C4 | F#3+B3+D#4 |
            """),
        Lutes(0.85f, """
            E3! F3 E3 B2! E3 | E3! F3 G3 E3! B2 | G3! A3 G3 D3! G2 | F3! G3 F3 C3! F2 | E3! F3 E3 B2! E3 | C3! D3 E3 F3! G3 | A3! G3 F3 E3! D3 | D#3! F#3 B3 D#4! B3 |
            C3! G3 C3 G3! E3 | B2! G3 D3 G3! B2 | A2! E3 A3 C4! E3 | F3! C4 F3 C4! A3 | C3! G3 E3 G3! C3 | D3! A3 D3 A3! F3 | F2! C3 F3 A3! C3 | B2! F#3 B3 D#4! B3 |
            """),
        GreatDrum(0.8f, "E2! . . E2! . | E2! . . E2! E2"),
        HandDrums(0.7f, Running))
    // The wind turns.
    .Then(
        Flutes([(0, 0.5f), (5, 0.55f), (8, 0.7f)], ". | . . B4 C5 D5 | . | . . C5 A4 F4 | . | . . C5 D5 E5 | C6 - B5 A5 G5 | F#5 - D#5 - B4 |"),
        Lutes([(0, 0.44f), (5, 0.5f), (8, 0.75f)], Glowing),
        HandDrums([(0, 0.3f), (5, 0.35f), (8, 0.5f)], "E2 . . A3 . | E2 . B3 . A3"));

    // Of the lutes, eight bars.
    const string Glowing = "E3! B3 E3 B3! E3 | E3! B3 E3 C4! B3 | C3! G3 C3 G3! C3 | F3! C4 F3 C4! A3 | "
        + "E3! B3 E3 B3! E3 | A2! E3 A3 C4! E3 | F3! C4 A3 F3! C4 | B2! F#3 B3 D#4! B3 |";

    // Of the hand drums.
    const string Running = "E2! A3 B3 E2 B3 | E2! A3 B3 E2 B3 A3 | E2! . B3 E2 A3 | E2! B3 B3 E2! A3 B3 A3";
}
