/*
 * Scores the music for six shore places as text patterns, one Stave to an instrument, with bars
 * split by the upright stroke. OfAPlace turns the first group of staves into a looping Tune, and
 * Then hangs each later section on the result, so a field holds what the last Then returns. Staves
 * that sound together must agree in bars: in Coast the flute, first lute and choir each write out
 * 32, while the drum writes two and still has Loudness points up to bar 31. The fields are filled
 * when SeaMusic is initialized, so an exception in one pattern makes the whole class unusable,
 * battle tunes included.
 */
using Workshop;

namespace Content.Kelmar;

// The places by the water. In each the shanty is remembered in another way.
public static partial class SeaMusic
{
    // Eight bars of the island, which come back.
    const string Petals = "G5 . B5 D6 . B5 | E6 . D6 B5 . . | A5 . B5 D6 . A5 | G5 . . . . . | E5 . G5 B5 . G5 | D6 . B5 A5 . . | G5 . A5 B5 . A5 | G5 . . . . . |";
    /// <summary>
    /// Eight bars of lute, made to lie under the eight bars of Petals. Island's first section joins
    /// it as Swaying + Swaying + eight other bars + Swaying, which gives 32, the same as its chimes
    /// and flute; one bar more in here would make that 35 and push the lute out of step. It also
    /// stands alone in the next section, against eight bars of squeezebox. The closing stroke must
    /// stay: without it the last B3 and the G3 of the next copy would join into one word, B3G3. Bar
    /// seven changes chord halfway, from C3 G3 E4 to D3 A3 F#4.
    /// </summary>
    const string Swaying = "G3 D4 B3 G3 D4 B3 | C3 G3 E4 C3 G3 E4 | D3 A3 F#4 D3 A3 F#4 | G2 D3 B3 G2 D3 B3 | E3 B3 G4 E3 B3 G4 | B2 F#3 D4 B2 F#3 D4 | C3 G3 E4 D3 A3 F#4 | G2 D3 B3 G2 D3 B3 |";

    /// <summary>The whole shanty, with nothing to haul: for the long beach, and for wandering anywhere.</summary>
    public static readonly Tune Coast = OfAPlace("coast", beatsPerMinute: 108, beats: 3, new(2, 0.24f),
        new(new Flute(), """
            D5 - B4 G4 - A4 | B4 - - D5 - . | C5 - A4 F4 - G4 | A4 - - - - . | D5 - B4 G4 - A4 | B4 - D5 G5 - F5 | E5 - C5 A4 - F#4 | G4 - - - - . |
            G5 - - F5 - D5 | E5 - C5 D5 - . | F5 - - E5 - C5 | D5 - B4 G4 - . | G5 - A5 B5 - G5 | A5 - F5 D5 - F5 | E5 - D5 C5 - A4 | G4 - - - - . |
            . | . | . | . | . | . | . | . |
            D5 - G5 B5 - A5 | G5 - D5 E5 - . | C5 - F5 A5 - G5 | F5 - C5 D5 - . | B4 - D5 G5 - A5 | B5 - A5 G5 - E5 | F5 - D5 C5 - A4 | G4 - - - - . |
            """) { Volume = 0.66f, Loudness = [(0, 0.42f), (8, 0.5f), (15, 0.42f), (24, 0.5f), (32, 0.4f)] },
        new(new Lute { RingsOn = 0.4f }, """
            G2 D3+B3 . D3+B3 . D3 | G2 D3+B3 . D3+B3 . D3 | F2 C3+A3 . C3+A3 . C3 | D3 A3+F#4 . A3+F#4 . A3 | G2 D3+B3 . D3+B3 . D3 | G2 D3+B3 . F3+B3 . D3 | C3 G3+E4 . D3 A3+F#4 . | G2 D3+B3 . D3 G3 B3 |
            G2 D3+B3 . D3+B3 . D3 | C3 G3+E4 . G3+E4 . G3 | F2 C3+A3 . C3+A3 . C3 | G2 D3+B3 . D3+B3 . D3 | E3 B3+G4 . B3+G4 . B3 | D3 A3+F4 . A3+F4 . A3 | C3 G3+E4 . D3 A3+F#4 . | G2 D3+B3 . D3 G3 B3 |
            D4 - B3 G3 - A3 | B3 - - D4 - . | C4 - A3 F3 - G3 | A3 - - - - . | D4 - B3 G3 - A3 | B3 - D4 G4 - F4 | E4 - C4 A3 - F#3 | G3 - - D4 - . |
            G2 D3+B3 . D3+B3 . D3 | C3 G3+E4 . G3+E4 . G3 | F2 C3+A3 . C3+A3 . C3 | D3 A3+F4 . A3+F4 . A3 | G2 D3+B3 . D3+B3 . D3 | E3 B3+G4 . B3+G4 . B3 | C3 G3+E4 . D3 A3+F#4 . | G2 D3+B3 . D3 G3 B3 |
            """) { Volume = 0.78f, IsWide = true, Loudness = [(0, 0.42f), (16, 0.52f), (24, 0.44f)] },
        new(new Drum(), "D2 . . A2 . A2 | D2 . . A2 . .") { Volume = 0.3f, Loudness = [(0, 0.2f), (8, 0.36f), (16, 0.2f), (24, 0.4f), (31, 0.3f)] },
        new(new Choir(), """
            . | . | . | . | . | . | . | . | . | . | . | . | . | . | . | . |
            G3+B3+D4 | - | F3+A3+C4 | D3+F#3+A3 | G3+B3+D4 | - | C3+G3+E4 | G3+B3+D4 |
            G3+D4 | C3+G3 | F3+C4 | D3+A3 | G3+D4 | E3+B3 | C3+G3 | G3+D4 |
            """) { Volume = 0.4f, IsWide = true, Loudness = 0.24f })
        .Then(
            // Whoever walks this beach hums it by now, and a squeezebox keeps him company.
            new(new Squeezebox(), "G4 - - B4 D5 - | C5 - - B4 G4 - | A4 - - B4 C5 - | B4 - - D4 - . | E4 - - G4 B4 - | A4 - - F4 D4 - | E4 - G4 F#4 - A4 | G4 - - - - . |")
            { Volume = 0.8f, Loudness = 0.45f },
            new(new Lute { RingsOn = 0.4f }, "G2 D3 B3 D3 B3 D3 | C3 G3 E4 G3 E4 G3 | F2 C3 A3 C3 A3 C3 | G2 D3 B3 D3 B3 D3 | E3 B3 G4 B3 G4 B3 | D3 A3 F4 A3 F4 A3 | C3 G3 E4 D3 A3 F#4 | G2 D3 B3 D3 B3 D3 |")
            { Loudness = 0.42f })
        .Then(
            // Then there is only the beach, and a long way to go on it.
            new Stave(new Flute(), "E5 - - D5 B4 - | C5 - A4 | B4 - - A4 G4 - | E4 | C5 - - B4 A4 - | G4 - E4 | F#4 - - G4 A4 - | D4 - . |") { Volume = 0.66f, Loudness = 0.38f });

    /// <summary>What the tide has left of it on the beach with the wreck. The next tide brings the rest.</summary>
    public static readonly Tune Wreck = OfAPlace("wreck", beatsPerMinute: 76, beats: 3, new(3, 0.32f),
        new(new Flute(), """
            D5 - B4 G4 - A4 | B4 - . | . | C5 - A4 F4 - G4 | A4 - . | . | G5 - F5 D5 - - | E5 - C5 A4 - - |
            D5 - B4 G4 - A4 | F5 - - E5 - - | C5 - A4 F4 - - | G4 - . |
            """) { Volume = 0.6f, Loudness = 0.36f },
        new(new Lute { RingsOn = 1 }, ". | . | . | . | . | . | D3 A3 F4 | A2 E3 C4 | G2 D3 B3 | G2 E3 C4 | F2 C3 A3 | G2 D3 B3 |") { Loudness = 0.4f },
        new(new Chimes(), ". | . . B5 | D6 . G5 | . | . . A5 | C6 . F5 | . | . | . | . . C6 | . | . . D6 |") { Volume = 0.36f, Loudness = 0.5f })
        .Then(
            // Something in the hold still has air in it.
            new(new Squeezebox(), "G4 - - A4 Bb4 - | A4 - F4 | G4 - - F4 D4 - | - . . | Bb4 - - C5 D5 - | C5 - A4 | Bb4 - - A4 G4 - | D4 - . | Eb4 - G4 | F4 - A4 | G4 - - F#4 A4 - | G4 - . |")
            { Volume = 0.52f, Loudness = [(0, 0.34f), (5, 0.5f), (12, 0.36f)] },
            new(new Lute { RingsOn = 1 }, ". | . | . | G2 D3 Bb3 | Bb2 F3 D4 | F2 C3 A3 | G2 D3 Bb3 | D3 A3 F#4 | C3 G3 Eb4 | F2 C3 A3 | D3 A3 F#4 | G2 D3 B3 |") { Loudness = 0.4f })
        .Then(
            // For eight bars she floats.
            new(new Flute(), "D5 - B4 G4 - A4 | B4 - - D5 - . | C5 - A4 F4 - G4 | A4 - - - - . | D5 - B4 G4 - A4 | B4 - D5 G5 - F5 | E5 - C5 A4 - F#4 | G4 - - - - . |") { Volume = 0.6f, Loudness = [(0, 0.42f), (5.5f, 0.5f), (8, 0.38f)] },
            new(new Squeezebox(), "B3 - - D4 - - | D4 - - G4 - - | A3 - - C4 - - | F#4 - - D4 - - | B3 - - D4 - - | G4 - - D4 - - | E4 - - D4 - - | B3 - - - - . |") { Volume = 0.5f, Loudness = 0.4f },
            new(new Lute { RingsOn = 1 }, "G2 D3 G3 B3 G3 D3 | G2 D3 G3 D4 G3 D3 | F2 C3 F3 A3 F3 C3 | D3 A3 D4 F#4 D4 A3 | G2 D3 G3 B3 G3 D3 | G2 D3 F3 B3 F3 D3 | C3 E3 A3 D3 F#3 A3 | G2 D3 G3 B3 - - |") { Volume = 0.7f, IsWide = true, Loudness = 0.42f },
            new(new Choir(), "G3+B3+D4 | - | F3+A3+C4 | F#3+A3+D4 | G3+B3+D4 | F3+B3+D4 | E3+A3+C4 - - F#3+A3+D4 - - | G3+B3+D4 |") { Volume = 0.4f, IsWide = true, Loudness = 0.26f });

    /// <summary>By Tobric's fire. Nobody here has ever been in a hurry.</summary>
    public static readonly Tune Camp = OfAPlace("camp", beatsPerMinute: 88, beats: 4, new(1.2f, 0.16f, Size: 0.6f, Softness: 4200),
        new(new Lute { RingsOn = 0.3f }, """
            B4 . D5 B4 . G4 A4 . | B4 - . . . . D5 . | C5 . A4 F4 . G4 A4 . | A4 - . . . . . . | B4 . D5 B4 . G4 A4 . | B4 . D5 G5 . F5 E5 . | E5 . C5 A4 . F#4 D4 . | G4 - . . . . . . |
            E5 . - D5 . C5 B4 . | C5 . A4 D5 - . . . | D5 . - C5 . B4 A4 . | B4 . G4 E4 - . . . | C5 . E5 G5 . E5 C5 . | B4 . D5 G5 . D5 B4 . | A4 . C5 E5 . D5 F#4 . | G4 - . . . . . . |
            """) { Volume = 1.1f, Pan = 0.4f, Loudness = 0.46f },
        new(new Lute { RingsOn = 0.6f }, """
            G2 . B3+D4 . D3 . B3+D4 . | G2 . B3+D4 . D3 . B3+D4 . | F2 . A3+C4 . C3 . A3+C4 . | D3 . F#3+A3 . A2 . F#3+A3 . | G2 . B3+D4 . D3 . B3+D4 . | G2 . B3+D4 . F3 . B3+D4 . | C3 . E3+A3 . D3 . F#3+C4 . | G2 . B3+D4 . D3 . B3+D4 . |
            C3 . E4+G4 . G3 . E4+G4 . | A2 . C4+E4 . D3 . A3+D4 . | B2 . D4+F#4 . F#3 . D4+F#4 . | E3 . G3+B3 . B2 . G3+B3 . | C3 . E4+G4 . G3 . E4+G4 . | G2 . B3+D4 . D3 . B3+D4 . | A2 . C4+E4 . D3 . F#3+C4 . | G2 . B3+D4 . D3 . B3+D4 . |
            """) { Volume = 0.53f, IsWide = true, Loudness = 0.36f },
        new(new Flute(), """
            . | . | . | . | . | . | . | . | G4 | - A4 | B4 | - G4 | E5 | D5 | C5 - A4 - | G4 - - . |
            """) { Volume = 0.5f, Loudness = 0.3f })
        .Then(
            // When the fire is low somebody brings out the squeezebox.
            new(new Squeezebox(), """
                E4 - G4 - B4 - A4 G4 | A4 - - F#4 D4 - . . | C4 - E4 - G4 - F#4 E4 | D4 - - - - - . . | E4 - G4 - B4 - D5 B4 | C5 - - A4 E4 - . . | D4 - F#4 - A4 - C5 A4 | B4 - - - G4 - . . |
                """) { Volume = 0.7f, Loudness = 0.4f },
            new(new Lute { RingsOn = 0.6f }, """
                E3 . G3+B3 . B2 . G3+B3 . | D3 . F#3+A3 . A2 . F#3+A3 . | C3 . E3+G3 . G2 . E3+G3 . | G2 . B3+D4 . D3 . B3+D4 . |
                E3 . G3+B3 . B2 . G3+B3 . | A2 . C4+E4 . E3 . C4+E4 . | D3 . F#3+A3 . A2 . F#3+C4 . | G2 . B3+D4 . D3 . B3+D4 . |
                """) { Volume = 0.8f, Loudness = 0.38f })
        .Then(
            new Stave(new Lute { RingsOn = 0.6f }, "B3 . D4 B3 . G3 A3 . | B3 - . . . . . . | C4 . A3 F#3 . D3 A3 . | G3 - - - . . . . |") { Loudness = 0.34f });

    /// <summary>The old horn call from a rock that one can see ships from.</summary>
    public static readonly Tune Sight = OfAPlace("sight", beatsPerMinute: 84, beats: 3, new(3.6f, 0.36f, Size: 1.4f),
        new(new Horn(), """
            G3 - - A3 B3 - | D4 | C4 - A3 | G3 - . | . | . | . | . | G3 - - B3 D4 - | G4 | F4 - D4 | E4 - . | C4 - - B3 A3 - | G3 - . | . | . |
            """) { Volume = 0.6f, Loudness = 0.46f },
        new(new Flute(), """
            . | . | . | . | D5 - B4 G4 - A4 | B4 - D5 | C5 - A4 F4 - G4 | A4 - . | . | . | . | . | . | . | G5 - F5 D5 - E5 | D5 - . |
            """) { Volume = 0.5f, Loudness = 0.36f },
        new(new Lute { RingsOn = 1 }, """
            . | . | . | . | G2 D3 G3 B3 G3 D3 | E3 B3 E4 G4 E4 B3 | F2 C3 F3 A3 C4 A3 | D3 A3 D4 F#4 D4 A3 |
            G2 D3 G3 B3 G3 D3 | G2 D3 G3 B3 D4 B3 | F2 C3 F3 A3 F3 C3 | C3 G3 C4 E4 C4 G3 | G2 D3 G3 B3 G3 D3 | E3 B3 E4 G4 E4 B3 | F2 C3 F3 A3 C4 A3 | D3 A3 D4 F#4 D4 A3 |
            """) { Volume = 0.64f, IsWide = true, Loudness = 0.38f })
        .Then(
            new(new Squeezebox(), "E4 - - F#4 G4 - | B4 | A4 - - G4 F#4 - | D4 | C4 - - D4 E4 - | G4 - E4 | F4 - - E4 C4 - | D4 - . | E4 - G4 | C5 - B4 | A4 - - G4 F#4 - | G4 - . |")
            { Volume = 0.56f, Loudness = [(0, 0.36f), (9, 0.5f), (12, 0.34f)] },
            new(new Lute { RingsOn = 1 }, """
                E3 B3 E4 G4 E4 B3 | E3 B3 E4 G4 E4 B3 | D3 A3 D4 F#4 D4 A3 | D3 A3 D4 F#4 D4 A3 | C3 G3 C4 E4 C4 G3 | C3 G3 C4 E4 C4 G3 |
                F2 C3 F3 A3 F3 C3 | G2 D3 G3 B3 G3 D3 | C3 G3 C4 E4 C4 G3 | A2 E3 A3 C4 A3 E3 | D3 A3 D4 F#4 D4 A3 | G2 D3 G3 B3 G3 D3 |
                """) { Volume = 0.9f, Loudness = 0.38f })
        .Then(
            // A sail.
            new(new Horn(), "G3 - - A3 B3 - | D4 - G4 | F4 - C4 | E4 - . | G3 - - B3 D4 - | G4 - E4 | F4 - - E4 C4 - | D4 - . |") { Volume = 0.6f, Loudness = 0.54f },
            new(new Flute(), "D5 - B4 G4 - A4 | B4 - D5 | C5 - A4 F4 - G4 | G4 - C5 E5 - D5 | D5 - B4 G4 - A4 | C5 - E5 G5 - - | A5 - F5 C5 - E5 | F#5 - - D5 - . |") { Volume = 0.5f, Loudness = 0.46f },
            new(new Lute { RingsOn = 1 }, "G2 D3 G3 B3 G3 D3 | G2 D3 G3 D4 G3 D3 | F2 C3 F3 A3 F3 C3 | C3 G3 C4 E4 C4 G3 | G2 D3 G3 B3 G3 D3 | C3 G3 C4 E4 C4 G3 | F2 C3 F3 A3 C4 A3 | D3 A3 D4 F#4 D4 A3 |") { Volume = 0.64f, IsWide = true, Loudness = 0.42f },
            new(new Choir(), "G3+B3+D4 | - | F3+A3+C4 | G3+C4+E4 | G3+B3+D4 | G3+C4+E4 | F3+A3+C4 | F#3+A3+D4 |") { Volume = 0.4f, IsWide = true, Loudness = 0.28f });

    /// <summary>It goes sideways, stops, and pretends that it has not moved.</summary>
    public static readonly Tune Flats = OfAPlace("flats", beatsPerMinute: 112, beats: 4, new(1.4f, 0.2f),
        new(new Lute(), """
            G3 . Bb3 B3 . . D4 . | . . . . G3 . F#3 . | F3 . Ab3 A3 . . C4 . | . . . . F3 . E3 . | G3 . Bb3 B3 . D4 . F4 | E4 . Eb4 D4 . . B3 . | C4 . A3 F#3 . . D3 . | G3 . . . . . . . |
            . | . | . | . | . | . | . | . . . . . . D4 . |
            B3 . . Bb3 G3 . F#3 . | G3 . . . . . D3 . | A3 . . Ab3 F3 . E3 . | F3 . . . . . C3 . | E4 . . Eb4 C4 . B3 . | C4 . A3 . F#3 . Eb3 . | D3 . F#3 A3 . C4 . Eb4 | D4 . . . . . . . |
            """) { Volume = 1.1f, Pan = 0.4f, Loudness = 0.46f },
        new(new Lute(), """
            . | . | . | . | G2 . . D3 . . G2 . | C3 . . G2 . . . . | D3 . . A2 . . D3 . | G2 . . . D3 . . . |
            . | . . . . D3 . . . | . | . . . . C3 . . . | G2 . . . . . . . | C3 . . . . . . . | D3 . . A2 . . D3 . | G2 . . . D3 . . . |
            G2 . . D3 . . G2 . | G2 . . D3 . . . . | F2 . . C3 . . F2 . | F2 . . C3 . . . . | C3 . . G2 . . C3 . | A2 . . E3 . . . . | D3 . . A2 . . D3 . | D3 . . . A2 . . . |
            """) { Volume = 0.7f, IsWide = true, Loudness = 0.42f },
        // Then a smaller one does the same, on its toes.
        new(new Chimes(), """
            . | . | . | . | . | . . . B5 | . | . G5 . . |
            D6 . . B5 . . Bb5 . | . . . . G5 . F#5 . | C6 . . A5 . . Ab5 . | . . . . F5 . E5 . | D6 . . B5 . G5 . D5 | E5 . G5 Ab5 . . G5 . | F#5 . A5 C6 . . A5 . | G5 . . . . . . . |
            . | . . D6 . | . | . . C6 . | . | . | . . . C6 | . A5 . . |
            """) { Volume = 0.26f, Loudness = [(0, 0.36f), (8, 0.5f), (15, 0.5f), (16, 0.36f)] },
        new(new Drum(), """
            . | . | . | . | A2 . . A2 . A2 . . | . . A2 . . . A2 A2 | A2 . . A2 . A2 . . | . . A2 . . . A2 A2 |
            . | . | . | . | . | . | . | . . . . . . A2 A2 |
            A2 . . A2 . A2 . . | . . A2 . . . A2 A2 | A2 . . A2 . A2 . . | . . A2 . . . A2 A2 | A2 . . A2 . A2 . . | . . A2 . . . A2 A2 | A2 . . A2 . A2 . . | . . A2 . . . A2 A2 |
            """) { Volume = 0.34f, Loudness = 0.36f })
        .Then(
            // Now both look at whoever is watching.
            new(new Squeezebox(), "D4 . . C#4 D4 . . . | F4 . . E4 D4 . . . | C4 . . B3 C4 . . . | Eb4 . . D4 C4 . . . | B3 . D4 . F4 . D4 . | E4 . Eb4 . D4 . B3 . | C4 . A3 . F#3 . A3 . | G3 . . . . . . . |") { Volume = 0.6f, Loudness = 0.5f },
            new(new Lute(), "G2 . . D3 . . G2 . | G2 . . D3 . . . . | F2 . . C3 . . F2 . | F2 . . C3 . . . . | G2 . . D3 . . G2 . | C3 . . G2 . . . . | D3 . . A2 . . D3 . | G2 . . . D3 . . . |") { Volume = 0.7f, IsWide = true, Loudness = 0.46f },
            new(new Drum(), "A2 . . A2 . A2 . . | . . A2 . . . A2 A2 |") { Volume = 0.34f, Loudness = 0.42f });

    /// <summary>Flowers as large as tables, and somebody round who dances between them.</summary>
    public static readonly Tune Island = OfAPlace("island", beatsPerMinute: 116, beats: 3, new(1.8f, 0.22f),
        new(new Chimes(), Petals + Petals + "B5 . . . . . | G5 . . . . . | . . . C6 . . | A5 . . . . . | B5 . . . . . | E6 . . . . . | . . . C6 . . | A5 . F#5 . D5 . |" + Petals) { Volume = 0.36f, Loudness = 0.46f },
        new(new Lute { RingsOn = 0.3f },
            Swaying + Swaying + "E3 B3 G4 E3 B3 G4 | E3 B3 G4 E3 B3 G4 | C3 G3 E4 C3 G3 E4 | D3 A3 F#4 D3 A3 F#4 | E3 B3 G4 E3 B3 G4 | A2 E3 C4 A2 E3 C4 | A2 E3 C4 A2 E3 C4 | D3 A3 F#4 D3 A3 F#4 |" + Swaying)
        { Volume = 0.7f, IsWide = true, Loudness = 0.42f },
        new(new Flute(), """
            . | . | . | . | . | . | . | . | D5 - - E5 - G5 | E5 - D5 B4 - . | D5 - - A4 - B4 | D5 - - - - . | G5 - - E5 - D5 | B4 - D5 E5 - . | D5 - B4 A4 - B4 | G4 - - - - . |
            E5 - - G5 - - | B4 - - E5 - - | C5 - - E5 - G5 | D5 - - - - . | E5 - - G5 - B5 | A5 - G5 E5 - . | C5 - E5 A4 - C5 | D5 - - - - . |
            B5 - - - A5 G5 | G5 - E5 D5 - . | F#5 - - - E5 D5 | D5 - - - - . | G5 - - B5 - - | A5 - F#5 D5 - . | E5 - G5 F#5 - A5 | G5 - - - - . |
            """) { Volume = 0.55f, Loudness = 0.4f },
        new(new Drum(), "A2 . A2 . A2 A2 | A2 . . A2 . . |") { Volume = 0.28f, Loudness = 0.3f })
        .Then(
            new(new Squeezebox(), "B4 - - D5 - B4 | E5 - - G5 - E5 | D5 - - A4 - F#4 | G4 - - - - . | E4 - - G4 - B4 | D5 - - B4 - F#4 | E4 - G4 A4 - F#4 | G4 - - - - . |") { Volume = 0.6f, Loudness = 0.45f },
            new(new Lute { RingsOn = 0.3f }, Swaying) { Volume = 0.7f, IsWide = true, Loudness = 0.42f })
        .Then(
            // He is out of breath. The flowers are not.
            new Stave(new Chimes(), "B5 - - - - - | G5 - - D5 - - | E6 - - - - - | A5 - - F#5 - - | B5 - - - - - | E5 - - G5 - - | A5 - - - - - | D6 - - - . . |") { Volume = 0.36f, Loudness = 0.58f });

    /// <summary>
    /// Builds the first section of a place's tune and gives it the settings that the places share,
    /// so a new Volume or Sway here is heard in the inland tunes, from Valley to Lullaby, as well
    /// as in these. The battle tunes do not come through here; they set Volume 0.38 and Sway 0
    /// themselves. The name is put together from the prefix and the place, so "coast" gives
    /// "music_kelmar_coast", and two tunes with the same place would get the same name. Tempo
    /// counts beats, not bars: Coast's 32 bars of 3 beats are 96 beats, at 108 a minute about 53
    /// seconds.
    /// </summary>
    static Tune OfAPlace(string place, float beatsPerMinute, int beats, Room room, params Stave[] staves) =>
        new("music_kelmar_" + place) { BeatsPerMinute = beatsPerMinute, Beats = beats, Loops = true, Volume = 0.75f, Sway = 0.07f, Room = room, Staves = staves };
}
