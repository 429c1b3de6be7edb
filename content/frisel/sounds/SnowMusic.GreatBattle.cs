/*
 * Builds the fight music as one looping Tune: the first staves stand in the initializer, and four
 * more parts are chained on with Then. The parts are written 16, 8, 16, 8 and 16 bars long, 64
 * together, and the 24 and 48 in Rounds equal the bars before the third part and before the fifth,
 * so lengthening an early part upsets that match. Loudness is one number or a list of (bar, level)
 * marks, which start again from 0 in each part. The lutes' eight-bar patterns are constants below
 * the tune, joined in pairs to fill the parts of 16 bars.
 */
using Workshop;
using static Content.FightBand;

namespace Content.Frisel;

public static partial class SnowMusic
{
    /// <summary>
    /// Against Frisel himself, in bars that stamp three, three and two. It grows as he does: horns have the dark tune of the pass, then
    /// the voices, then everybody. In between one hears what he would rather hear, the music box of his hall.
    /// </summary>
    public static readonly Tune GreatBattle = new Tune("music_frisel_great_battle")
    {
        BeatsPerMinute = 148, Loops = true, Rounds = [24, 48], Volume = 0.4f, Sway = 0, Room = new(2.2f, 0.25f, Size: 1.4f, Softness: 7000),
        Staves =
        [
            Horns([(0, 0.6f), (7, 0.75f), (8, 0.95f), (16, 1)], """
                D3! . . D3 . . D3 . | Eb3! | D3! . . D3 . . D3 . | Eb3! - - - - - G3 - | D3+A3! . . D3+A3 . . D3+A3 . | Eb3+Bb3! | C3+G3! - - C3+G3 - - C3+G3 - | A2+E3+A3! - - . |
                D4 - - - - E4 F4 - | A3 - - . | C4 - - - - D4 Eb4 - | G3 - - . | Bb3 - - - - C4 Db4 - | F4 - - . | G4 - - F4 - - D4 - | E4 - - . |
                """),
            Flutes(0.6f, """
                . | . | . | . | . | . | . | . |
                . | . . . . D5 F5 A5 D6 | . | . . . . C5 Eb5 G5 C6 | . | . . . . Bb4 Db5 F5 Bb5 | . | . . A4 C#5 E5 A5 E5 C#5 |
                """),
            Lutes(0.68f, Circling + Sinking),
            GreatDrum(0.6f, "D2! . . D2! . . D2! . | D2! . . D2! . . D2 D2"),
            SideDrum([(0, 0.4f), (8, 0.55f)], Rolling),
        ],
    }
    // He sways. One voice, and a heart that is much too slow for this.
    .Then(
        Bells([(0, 0.75f), (6, 0.8f), (8, 0.5f)], "F5 - - G5 A5 - - - | C5 - - - - - - . | E5 - - F5 G5 - - - | Bb4 - - - - - - . | D5 - - E5 F5 - - - | C6 - - - Bb5 - - - | A5 - - G5 E5 - - - | C#5 |"),
        GreatDrum([(0, 0.45f), (5, 0.45f), (8, 0.85f)], "D2 D2 . . . . . . | . | D2 D2 . . . . . . | . | D2 D2 . . . . . . | D2 D2 . . D2 D2 . . | D2 . D2 . D2 . D2 . | D2 D2 D2 D2 D2 D2 D2 D2 |"),
        Horns([(5, 0.3f), (8, 0.85f)], ". | . | . | . | . | Bb2 | G2 | A2 - - - E3 - A3 - |"))
    // Now the whole pass sings, and he is angry.
    .Then(
        Voices([(0, 0.9f), (7, 0.95f), (8, 0.6f), (16, 0.75f)], """
            D4+D5 - - - - E4+E5 F4+F5 - | A3+A4 | C4+C5 - - - - D4+D5 Eb4+Eb5 - | G3+G4 | Bb3+Bb4 - - - - C4+C5 Db4+Db5 - | F4+F5 | G4+G5 - - F4+F5 - - D4+D5 - | E4+E5 |
            F3+A3+C4 | E3+G3+C4 | D3+F3+A3 | C3+E3+A3 | Bb2+F3+D4 | A2+F3+C4 | G2+D3+Bb3 | A2+E3+C#4 |
            """),
        Horns([(0, 0.6f), (8, 0.45f)], """
            D3 | F3 - - A3 - - D4 - | C3 | Eb3 - - G3 - - C4 - | Bb2 | Db3 - - F3 - - Bb3 - | G3 - - Bb3 - - D4 - | A3+C#4 - - . |
            F3 | C3 | D3 | A2 | Bb2 | F3 | G3 - - Bb3 - - D4 - | A3+E4 - - . |
            """),
        Flutes([(8, 0.85f), (16, 0.95f)], """
            . | . | . | . | . | . | . | . |
            A5 - - - - G5 F5 - | G5 - - E5 | F5 - - - - E5 D5 - | E5 - - C5 | D5 - - - - C5 Bb4 - | C5 - - A4 | Bb4 - - D5 - - G5 - | A5 - - . |
            """),
        Lutes(0.78f, Sinking + Rising),
        GreatDrum(0.7f, "D2! . . D2! . . D2! . | D2! . . D2! . . D2 D2"),
        SideDrum(0.62f, Rolling))
    // He has stopped, and so have they. The ice has not.
    .Then(
        Fiddles([(0, 0.5f), (4, 0.6f), (8, 1)], "D4 | Eb4 - - - D4 - - - | C4 | - - - - D4 - Eb4 - | F4 | Gb4 | G4 - - - A4 - - - | Bb4 - - - A4 - C#5 - |"),
        GreatDrum([(0, 0.35f), (4, 0.4f), (8, 0.9f)], "D2 . . . . . . . | D2 . . D2 . . . . | D2 . . . . . . . | D2 . . D2 . . . . | D2 . . D2 . . D2 . | D2 . . D2 . . D2 . | D2 . D2 D2 . D2 D2 . | D2 D2 D2 D2 D2 D2 D2 D2 |"),
        Voices([(4, 0.3f), (8, 0.95f)], ". | . | . | . | F3+C4 | Gb3+Db4 | G3+D4 | A3+E4 - - - A3+C#4+E4 - - - |"),
        Lutes([(4, 0.3f), (8, 0.8f)], ". | . | . | . | F2 F2 F2 F2 F2 F2 F2 F2 | Gb2 Gb2 Gb2 Gb2 Gb2 Gb2 Gb2 Gb2 | G2 G2 G2 G2 G2 G2 G2 G2 | A2 A2 A2 A2 A2 A2 C#3 E3 |"))
    // Everybody, and at last the whole tune: the dark half, and the one that the road has.
    .Then(
        Horns(1, """
            A3+A4 - - - - G4 F4 - | G3+G4 - - E4 | F3+F4 - - - - E4 D4 - | E3+E4 - - C4 | D3+D4 - - - - C4 Bb3 - | F3+C4 - - A3 | Bb3 - - D4 - - G4 - | A3+E4+A4 - - . |
            D4 - - - - E4 F4 - | A3 - - C4 | C4 - - - - D4 E4 - | G3 - - B3 | Bb3 - - - - C4 D4 - | A4 - - - - - G4 - | G4 - - F4 - - D4 - | E4 - - C#4 |
            """),
        Voices([(0, 0.8f), (8, 1)], """
            F3+C4+A4 | E3+C4+G4 | D3+A3+F4 | C3+A3+E4 | Bb2+F3+D4 | A2+F3+C4 | G2+D3+Bb3 | A2+E3+C#4 |
            D4+D5 - - - - E4+E5 F4+F5 - | A3+A4 | C4+C5 - - - - D4+D5 E4+E5 - | G3+G4 | Bb3+Bb4 - - - - C4+C5 D4+D5 - | A4+A5 - - - - - G4+G5 - | G4+G5 - - F4+F5 - - D4+D5 - | E4+E5 |
            """),
        Flutes([(0, 0.6f), (8, 0.75f)], """
            C6 A5 F5 C6 A5 F5 C6 A5 | C6 G5 E5 C6 G5 E5 C6 G5 | A5 F5 D5 A5 F5 D5 A5 F5 | A5 E5 C5 A5 E5 C5 A5 E5 | Bb5 F5 D5 Bb5 F5 D5 Bb5 F5 | A5 F5 C5 A5 F5 C5 A5 F5 | Bb5 G5 D5 Bb5 G5 D5 G5 Bb5 | A5 - - . |
            D6 A5 F5 D6 A5 F5 D6 A5 | C6 A5 E5 C6 A5 E5 C6 A5 | C6 G5 E5 C6 G5 E5 C6 G5 | B5 G5 D5 B5 G5 D5 B5 G5 | Bb5 F5 D5 Bb5 F5 D5 Bb5 F5 | C6 A5 F5 C6 A5 F5 C6 A5 | Bb5 G5 D5 Bb5 G5 D5 G5 Bb5 | A5 E5 C#5 A5 E5 C#5 A4 . |
            """),
        Lutes(0.85f, Rising + Stepping),
        GreatDrum(0.8f, "D2! . . D2! . . D2! . | D2! . . D2! . D2 D2 D2"),
        SideDrum(0.75f, Rolling));

    // Of the lutes, eight bars each.
    const string Circling = "D3! D3 A3 D3! D3 A3 D3! A3 | Eb3! Eb3 Bb3 Eb3! Eb3 Bb3 Eb3! Bb3 | D3! D3 A3 D3! D3 A3 D3! A3 | Eb3! Eb3 Bb3 Eb3! Eb3 Bb3 Eb3! Bb3 | "
        + "D3! D3 A3 D3! D3 A3 D3! A3 | Eb3! Eb3 Bb3 Eb3! Eb3 Bb3 Eb3! Bb3 | C3! C3 G3 C3! C3 G3 C3! G3 | A2! A2 E3 A2! A2 E3 A2! E3 |";
    /// <summary>
    /// Goes under the dark tune twice: bars 9 to 16 of the first part, where the horns have it, and
    /// bars 1 to 8 of the third, where the voices do. The low notes D, D, C, C, Bb, Bb, G, A are
    /// those of the low voices that open Pass. Only bare fifths are struck, so the tune itself
    /// makes C and Bb minor with its Eb and Db. It must stay const: a static readonly string down
    /// here would still be null when GreatBattle, higher up, is initialized.
    /// </summary>
    const string Sinking = "D3! D3 A3 D3! D3 A3 D3! A3 | D3! D3 A3 D3! D3 A3 D3! A3 | C3! C3 G3 C3! C3 G3 C3! G3 | C3! C3 G3 C3! C3 G3 C3! G3 | "
        + "Bb2! Bb2 F3 Bb2! Bb2 F3 Bb2! F3 | Bb2! Bb2 F3 Bb2! Bb2 F3 Bb2! F3 | G2! G2 D3 G2! G2 D3 G2! D3 | A2! A2 E3 A2! A2 E3 A2! E3 |";
    /// <summary>
    /// One chord to a bar, on F, C, D, A, Bb, F, G and A, to match the voices' chords in bars 9 to
    /// 16 of the third part and 1 to 8 of the fifth; a changed root here has to suit both. The
    /// closing bar line is needed because the patterns are joined without a space: in Rising +
    /// Stepping, the last E3 would otherwise run into the next D3! as one word. Accents fall on
    /// steps 1, 4 and 7 of eight, which gives the three, three and two of the great drum.
    /// </summary>
    const string Rising = "F3! F3 C4 F3! F3 C4 F3! C4 | C3! C3 G3 C3! C3 G3 C3! G3 | D3! D3 A3 D3! D3 A3 D3! A3 | A2! A2 E3 A2! A2 E3 A2! E3 | "
        + "Bb2! Bb2 F3 Bb2! Bb2 F3 Bb2! F3 | F3! F3 C4 F3! F3 C4 F3! C4 | G2! G2 D3 G2! G2 D3 G2! D3 | A2! A2 E3 A2! A2 E3 A2! E3 |";
    /// <summary>
    /// Ends the last part, under the horns' second line, with the bass that World's lute has in its
    /// first eight bars: D, C, C, B, Bb, A, G, A. To let it go down by step, the upper note is not
    /// always a fifth: over C in the second bar it is A, over B it is G. The tune has E and D
    /// natural here where the dark half has Eb and Db, so Sinking cannot stand in for it. In the
    /// last bar step 7 is C#3 instead of A2, a half step under the D3 that opens Circling.
    /// </summary>
    const string Stepping = "D3! D3 A3 D3! D3 A3 D3! A3 | C3! C3 A3 C3! C3 A3 C3! A3 | C3! C3 G3 C3! C3 G3 C3! G3 | B2! B2 G3 B2! B2 G3 B2! G3 | "
        + "Bb2! Bb2 F3 Bb2! Bb2 F3 Bb2! F3 | A2! A2 F3 A2! A2 F3 A2! F3 | G2! G2 D3 G2! G2 D3 G2! D3 | A2! A2 E3 A2! A2 E3 C#3! E3 |";

    // Of the side drum.
    const string Rolling = ". D2 D2 . D2 D2 . D2 | . D2 D2 . D2 D2 . . | . D2 D2 . D2 D2 . D2 | . A2 A2 . A2 D2 A2! D2";
}
