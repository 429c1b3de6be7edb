/*
 * Holds the looping music for fishing as written-out notes. Flute, lute and chimes run side by
 * side for 24 bars, and a flute alone follows for four more. The lute's part is put together from
 * the chord constants at the bottom, one bar for each name, so its three rows of eight names match
 * the three rows of the flute.
 */
using Workshop;

namespace Content.Kelmar;

/// <summary>What is heard on a jetty.</summary>
public static class FishingMusic
{
    /// <summary>A lute that rocks like a moored boat, and a flute with all the time in the world.</summary>
    public static readonly Tune Dangling = new Tune("music_fishing")
    {
        BeatsPerMinute = 96,
        Loops = true,
        Volume = 0.7f,
        Sway = 0.08f,
        Room = new(1.6f, 0.2f, Size: 0.8f, Softness: 5000),
        Staves =
        [
            new(new Flute(), """
                . | . . . . . . B4 C5 | D5 - - B4 - - G4 - | A4 - B4 - - - . . | C5 - - E5 - - G5 - | F#5 - E5 - D5 - . . | B4 - - D5 - - B4 - | A4 - - - - . B4 C5 |
                D5 - - B4 - - G4 - | E5 - G5 - - - . . | A5 - - G5 - - E5 - | D5 - B4 - - - . . | C5 - - E5 - - C5 - | B4 - - A4 - - F#4 - | G4 | . |
                E5 - - - G5 - E5 - | D5 - - - B4 - . . | C5 - - - E5 - C5 - | B4 - - - G4 - . . | E5 - - - G5 - B5 - | A5 - - G5 - - E5 - | F#5 - - E5 - - C5 - | A4 - - - - - . . |
                """)
            { Volume = 0.6f, Loudness = 0.38f },
            new(new Lute { RingsOn = 0.3f }, $"""
                {G} {G} {G} {Em} {C} {D} {G} {D}
                {G} {Em} {C} {G} {Am} {D} {G} {G}
                {C} {G} {Am} {Em} {C} {Am} {D} {D}
                """)
            { Volume = 0.7f, IsWide = true, Loudness = 0.42f },
            new(new Chimes(), """
                . | . | . | . . . G6 | . | . | . | . . . D6 |
                . | . . . B5 | . | . . . D6 | . | . | . . B5 D6 | G6 |
                . | . . . G6 | . | . . . E6 | . | . | . | . . F#6 D6 |
                """)
            { Volume = 0.25f, Loudness = 0.3f },
        ],
    }
    // Nothing bites.
    .Then(new Stave(new Flute(), "D5 - - B4 - - G4 - | E4 - - - - . . . | A4 - - F#4 - - D4 - | G4 - - - - . . . |") { Volume = 0.6f, Loudness = 0.3f });

    // A bar of each chord.
    const string G = "G2 . B3+D4 D3 . B3+D4 D3 G3+B3 |", Em = "E2 . G3+B3 B2 . G3+E4 B2 G3+B3 |", C = "C3 . G3+E4 G2 . C4+E4 G2 G3+C4 |";
    /// <summary>
    /// Being constants, the chords can stand below the tune that uses them; static fields down here
    /// would still be null when Dangling is built. Each is one bar of eight steps and brings its
    /// own closing stroke. The C4 at the end of D makes it a seventh chord, which pulls towards the
    /// G that follows it in the first two rows.
    /// </summary>
    const string D = "D3 . A3+F#4 A2 . A3+D4 A2 F#3+C4 |", Am = "A2 . A3+C4 E3 . C4+E4 E3 A3+C4 |";
}
