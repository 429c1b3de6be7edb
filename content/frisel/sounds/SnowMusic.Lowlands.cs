/*
 * Builds five looping tunes for places, each a static field that OfAPlace makes from a tempo, a
 * beat count, a room and the first staves; Then adds later parts, which bring only staves. Staves
 * of one part sound together, so their bars must line up: a shorter stave has 1, 2, 4 or 8 bars,
 * which divides the longest, as Den's lute with 4 and drum with 2 go under a flute with 16. Bars
 * hold 1, 3 or 6 steps at three beats, and 1, 4 or 8 at four. Loudness marks count bars from the
 * start of their own part.
 */
using Workshop;

namespace Content.Frisel;

// South of the river, and among the goblins: each place takes the tune its own way.
public static partial class SnowMusic
{
    /// <summary>A flute looks for the tune, and a lute trudges after it. When they have found it, it is a road.</summary>
    public static readonly Tune Trail = OfAPlace("trail", beatsPerMinute: 76, beats: 3, new(3, 0.32f),
        new(new Flute(), """
            D5 - - E5 F5 - | A4 - . | . | C5 - - D5 E5 - | G4 - . | . | Bb4 - - C5 D5 - | E5 - . |
            F5 - - E5 D5 - | A5 - G5 | F5 - - E5 C5 - | D5 - A4 | Bb4 - - C5 D5 - | F5 - E5 | D5 | - . . |
            """) { Volume = 0.6f, Loudness = 0.42f },
        new(new Lute { RingsOn = 1 }, """
            . | . | D3 A3 D4 | . | . | C3 G3 C4 | Bb2 F3 D4 | A2 E3 C#4 |
            D3 A3 F4 | F3 C4 A4 | C3 G3 E4 | D3 A3 F4 | G2 D3 Bb3 | A2 E3 C#4 | D3 A3 F4 | D3 A3 E4 |
            """) { Loudness = 0.42f })
        .Then(
            // Somebody else has been here before, and left a brighter tune.
            new(new Fiddle(), """
                F4 - - G4 A4 - | Bb4 - A4 | G4 - - A4 Bb4 - | C5 | D5 - - C5 Bb4 - | A4 - F4 | G4 - - A4 G4 - | E4 - . |
                """) { Volume = 0.3f, Loudness = [(0, 0.4f), (4.5f, 0.55f), (8, 0.45f)] },
            new(new Lute { RingsOn = 1 }, "F2 C3 A3 | Bb2 F3 D4 | G2 D3 Bb3 | A2 E3 C4 | Bb2 F3 D4 | F2 C3 A3 | C3 G3 E4 | A2 E3 C#4 |") { Loudness = 0.42f })
        .Then(
            new(new Flute(), "D5 - - E5 F5 - | A4 - C5 | C5 - - D5 E5 - | G4 - Bb4 | Bb4 - - C5 D5 - | A5 - - - G5 - | G5 - - F5 D5 - | E5 - . |") { Volume = 0.6f, Loudness = [(0, 0.4f), (5.5f, 0.5f), (8, 0.4f)] },
            new(new Fiddle(), "F4 - - G4 A4 - | F4 - A4 | E4 - - F4 G4 - | D4 - G4 | D4 - - E4 F4 - | F4 - - - E4 - | D4 - - D4 Bb3 - | C#4 - . |") { Volume = 0.3f, Loudness = 0.42f },
            new(new Lute { RingsOn = 1 }, "D3 A3 F4 | F2 C3 A3 | C3 G3 E4 | G2 D3 Bb3 | Bb2 F3 D4 | A2 F3 C4 | G2 D3 Bb3 | A2 E3 C#4 |") { Loudness = 0.42f },
            new(new Choir(), "D3+A3+F4 | F3+A3+C4 | E3+G3+C4 | D3+G3+Bb3 | F3+Bb3+D4 | F3+A3+C4 | D3+G3+Bb3 | E3+A3+C#4 |") { Volume = 0.4f, IsWide = true, Loudness = [(0, 0.2f), (6, 0.3f), (8, 0.2f)] });

    /// <summary>Something pads along beside the road.</summary>
    public static readonly Tune Den = OfAPlace("den", beatsPerMinute: 96, beats: 4, new(2, 0.25f),
        new(new Lute(), "D3 . A3 D3 . F3 E3 . | D3 . A3 D3 . Bb3 A3 . | C3 . G3 C3 . Eb3 D3 . | A2 . E3 A2 . Bb2 C#3 . |"),
        new(new Flute(), """
            . | . | . | . | D5 - E5 F5 | A4 - - . | C5 - D5 Eb5 | C#5 - - . |
            . | . | . | . | A4 D5 F5 A5 | Bb5 - A5 - | G5 - Eb5 - | E5 - - . |
            """) { Volume = 0.5f, Loudness = 0.36f },
        new(new Drum(), "D2 . . D2 . . . . | D2 . . D2 . . D2 . |") { Volume = 0.45f, Loudness = 0.36f })
        .Then(
            // It has stopped. One of them lifts his head.
            new(new Fiddle(), "D4 - - - | F4 - E4 - | D4 - - - | Bb3 - A3 - | F4 - - - | A4 - G4 - | Eb4 - D4 - | C#4 - - . |") { Volume = 0.3f, Loudness = [(0, 0.35f), (5, 0.6f), (8, 0.35f)] },
            new(new Lute { RingsOn = 0.8f }, "D3 . . . A2 . . . | F3 . . . C3 . . . | Bb2 . . . F3 . . . | G2 . . . D3 . . . | D3 . . . A2 . . . | F3 . . . C3 . . . | Eb3 . . . Bb2 . . . | A2 . . . E3 . . . |") { Loudness = 0.4f })
        .Then(
            // It goes on, and nearer.
            new Stave(new Flute(), "A4 - - - | G4 - F4 - | E4 - C#4 - | D4 - - . |") { Volume = 0.5f, Loudness = 0.38f });

    /// <summary>Two lutes in a round, under humming boughs.</summary>
    public static readonly Tune Wood = OfAPlace("wood", beatsPerMinute: 84, beats: 3, new(2.6f, 0.3f, Softness: 3500),
        new(new Lute { RingsOn = 0.6f }, """
            D4 - - E4 F4 - | A4 - G4 | B4 - - A4 G4 - | A4 | C5 - - B4 A4 - | G4 - E4 | F4 - - G4 E4 - | D4 |
            A4 D5 E5 F5 E5 D5 | C5 - A4 | B4 G4 B4 D5 C5 B4 | A4 | F4 A4 C5 A4 F4 A4 | G4 - C5 | B4 - G4 - E4 - | D4 |
            """) { Volume = 1.1f, Pan = 0.4f },
        new(new Lute { RingsOn = 1 }, "D3 A3 D4 | D3 - - E3 F3 - | G3 D3 B3 | D3 A3 F3 | F3 C4 A3 | C3 G3 E3 | G2 D3 G3 | D3 A3 D4 |") { Loudness = 0.4f },
        new(new Choir(), "D3+A3 | - | D3+B3 | D3+A3 | F3+A3 | E3+G3 | D3+G3 | D3+F3 |") { Volume = 0.4f, IsWide = true, Loudness = 0.2f })
        .Then(
            new(new Fiddle(), """
                A4 - - B4 C5 - | B4 - G4 | A4 - - G4 E4 - | F4 | G4 - - A4 B4 - | C5 - A4 | B4 - - A4 G4 - | A4 - . |
                D5 - - C5 B4 - | C5 - A4 | B4 - - A4 G4 - | A4 - F4 | G4 - - F4 E4 - | F4 - D4 | E4 - - F4 E4 - | D4 - . |
                """) { Volume = 0.3f, Loudness = [(0, 0.4f), (8, 0.55f), (16, 0.35f)] },
            new(new Lute { RingsOn = 1 }, """
                F2 C3 A3 | G2 D3 B3 | A2 E3 C4 | D3 A3 F4 | G2 D3 B3 | F2 C3 A3 | G2 D3 B3 | D3 A3 F4 |
                G2 D3 B3 | F2 C3 A3 | G2 D3 B3 | D3 A3 F4 | C3 G3 E4 | D3 A3 F4 | A2 E3 C4 | D3 A3 F4 |
                """) { Loudness = 0.42f })
        .Then(
            // One of the two has stopped, to listen.
            new Stave(new Lute { RingsOn = 1 }, "A3 - - B3 C4 - | B3 - G3 | A3 - - G3 E3 - | D3 | F3 - - G3 A3 - | G3 - E3 | A3 | . |") { Loudness = 0.38f });

    /// <summary>One bell, then all of them, and the watch's horn.</summary>
    public static readonly Tune Bell = OfAPlace("bell", beatsPerMinute: 88, beats: 3, new(3.6f, 0.35f),
        new(new Chimes(), """
            F6 . . | C6 . . | E6 . . | G5 . . | D6 Bb5 F5 | C6 A5 F5 | D6 Bb5 G5 | E6 C6 G5 |
            F6 C6 A5 | F6 C6 A5 | E6 C6 G5 | D6 Bb5 G5 | D6 Bb5 F5 | C6 A5 F5 | D6 Bb5 G5 | E6 C6 G5 |
            """) { Volume = 0.36f, Loudness = [(0, 0.75f), (3, 0.75f), (4, 0.5f)] },
        new(new Horn(), """
            . | . | . | . | . | . | . | . . C3 |
            F3 - - G3 A3 - | C3 - . | E3 - - F3 G3 - | Bb2 - . | D3 - - E3 F3 - | C4 - A3 | Bb3 - - A3 F3 - | G3 - . |
            """) { Volume = 0.65f, Loudness = 0.56f },
        new(new Lute { RingsOn = 1 }, """
            . | . | . | . | Bb2 F3 D4 | A2 F3 C4 | G2 D3 Bb3 | C3 G3 C4 |
            F2 C3 A3 | A2 F3 C4 | C3 G3 E4 | G2 D3 Bb3 | Bb2 F3 D4 | A2 F3 C4 | G2 D3 Bb3 | C3 G3 C4 |
            """) { Volume = 0.7f, IsWide = true, Loudness = 0.42f },
        new(new Choir(), """
            . | . | . | . | . | . | . | . |
            A3+C4+F4 | - | G3+C4+E4 | G3+Bb3+D4 | F3+Bb3+D4 | A3+C4+F4 | G3+Bb3+D4 | G3+C4+E4 |
            """) { Volume = 0.4f, IsWide = true, Loudness = 0.34f })
        .Then(
            // The bell is silent, and the road below it remembers why.
            new(new Fiddle(), """
                D4 - - E4 F4 - | A4 - F4 | G4 - - F4 E4 - | C4 - . | Bb3 - - C4 D4 - | F4 - D4 | E4 - - F4 G4 - | A4 - . |
                D5 - - C5 A4 - | Bb4 - G4 | C5 - - Bb4 G4 - | A4 - F4 | Bb4 - - A4 G4 - | F4 - D4 | G4 - - A4 G4 - | C4 - . |
                """) { Volume = 0.3f, Loudness = [(0, 0.38f), (8, 0.5f), (16, 0.4f)] },
            new(new Lute { RingsOn = 1 }, """
                D3 . . | . . . | C3 . . | . . . | Bb2 . . | . . . | C3 G3 E4 | A2 E3 C4 |
                D3 A3 F4 | G2 D3 Bb3 | C3 G3 E4 | F2 C3 A3 | G2 D3 Bb3 | Bb2 F3 D4 | C3 G3 E4 | C3 G3 E4 |
                """) { Loudness = 0.4f });

    /// <summary>The goblins have heard the tune once, and march to what they remember.</summary>
    public static readonly Tune Goblins = OfAPlace("goblins", beatsPerMinute: 108, beats: 4, new(1.2f, 0.15f),
        new(new Horn(), """
            . | . | . | . | D3 . D3 E3 F3 . Ab2 . | A2 . . . A2 . . . | C3 . C3 D3 Eb3 . F#2 . | G2 . . . A2 . C#3 . |
            D3 . F3 . Ab3 - A3 . | F3 . D3 . A2 . . . | Eb3 . G3 . Bb3 - A3 . | Ab3 G3 F3 Eb3 D3 . . . | . | . | . | . |
            """) { Volume = 0.7f, Pan = 0.5f },
        new(new Lute(), "D3 A3+D4 A2 A3+D4 | D3 A3+D4 A2 Ab3+D4 | C3 G3+Eb4 G2 G3+Eb4 | G2 Bb3+Eb4 A2 A3+C#4 |") { Volume = 0.64f, IsWide = true },
        new(new Drum(), "D2! . A2 A2 D2 . A2 . | D2! . A2 A2 D2 A2 A2 A2 |") { Volume = 0.55f, Pan = 0.3f, Loudness = 0.42f })
        .Then(
            // Then they dance, which is worse.
            new(new Fiddle(), """
                D5 . A4 . F4 . A4 . | D5 E5 F5 E5 D5 . A4 . | C5 . G4 . Eb4 . G4 . | C5 D5 Eb5 D5 C5 . G4 . | Bb4 . G4 . D4 . G4 . | A4 . F4 . D4 . F4 . |
                G4 Ab4 G4 F#4 Eb4 . C4 . | C#4 . E4 . A4 . . . | D5 . A4 . F4 . A4 . | Ab4 . F4 . D4 . . . | Eb4 G4 Bb4 G4 A4 . C#5 . | D5 . . . D4 . . . |
                """) { Volume = 0.34f, Loudness = 0.5f },
            new(new Lute(), """
                D3 A3+D4 A2 A3+D4 | D3 A3+D4 A2 A3+D4 | C3 G3+Eb4 G2 G3+Eb4 | C3 G3+Eb4 G2 G3+Eb4 | G2 G3+Bb3 D3 G3+Bb3 | D3 F3+A3 A2 F3+A3 |
                C3 G3+Eb4 G2 G3+Eb4 | A2 E3+C#4 E3 E3+C#4 | D3 A3+D4 A2 A3+D4 | D3 Ab3+D4 A2 Ab3+D4 | C3 G3+Eb4 A2 E3+C#4 | D3 A3+D4 D3 . |
                """) { Volume = 0.64f, IsWide = true },
            new(new Drum(), "D2! . A2 . D2 . A2 A2 |") { Volume = 0.5f, Pan = 0.3f, Loudness = 0.4f })
        .Then(
            // One of them has lost the others.
            new Stave(new Horn(), "D3 . D3 E3 F3 . . . | . . . . Ab2 . A2 . | . . . . . . A2 . | C3 . C3 D3 Eb3 . . . | . . . . F#2 . G2 . | A2 . . . C#3 . . . |") { Volume = 0.7f, Pan = 0.5f, Loudness = 0.6f });

    /// <summary>
    /// Puts the place behind a common prefix, so "trail" gives music_frisel_trail, and fixes
    /// looping, volume and sway for the tunes built through it. Lake, Circle, Hollow, Hall and
    /// Lullaby use it too, so a new volume here changes them as well, but not World and Pass, which
    /// set their own. It reads no static field, and must not start to: the tunes call it while the
    /// class is still being initialized. A call with just one stave has to say new Stave(...),
    /// because a lone new(...) would be taken for the whole Stave[] and not compile.
    /// </summary>
    static Tune OfAPlace(string place, float beatsPerMinute, int beats, Room room, params Stave[] staves) =>
        new("music_frisel_" + place) { BeatsPerMinute = beatsPerMinute, Beats = beats, Loops = true, Volume = 0.75f, Sway = 0.07f, Room = room, Staves = staves };
}
