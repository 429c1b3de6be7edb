using Workshop;

namespace Content.Frisel;

// From the lake to the hall, where the tune grows ever slower.
public static partial class SnowMusic
{
    /// <summary>The tune in splinters of ice.</summary>
    public static readonly Tune Lake = OfAPlace("lake", beatsPerMinute: 66, beats: 3, new(5, 0.45f, Softness: 8000),
        new(new Chimes(), """
            D6 . . E6 F6 . | A5 . E6 . A6 . | C6 . . D6 E6 . | G5 . D6 . G6 . | Bb5 . . C6 D6 . | A6 . F6 . C6 . | G6 . . F6 D6 . | E6 . A5 . E6 . |
            F6 A6 E6 A6 D6 A6 | C6 . A5 | Bb5 D6 G6 D6 Bb5 G5 | A5 . C#6 . E6 . |
            """) { Volume = 0.5f, Pan = 0 },
        new(new Choir(), ". | . | . | . | Bb2+F3+D4 | F3+A3+C4 | G3+Bb3+D4 | A2+E3+A3 | D3+A3+F4 | F3+A3+C4 | G3+Bb3+D4 | A2+E3+C#4 |")
        { Volume = 0.4f, IsWide = true, Loudness = 0.25f })
        .Then(
            // What is below the ice looks up.
            new(new Fiddle(), "A5 | - - G5 | F5 | - - E5 | D5 | - - F5 | E5 | - - . | Bb5 | - - A5 | G5 | E5 - . |") { Volume = 0.2f, Loudness = [(0, 0.3f), (4, 0.42f), (8.5f, 0.48f), (12, 0.25f)] },
            new(new Choir(), "F3+A3+C4 | - | Bb2+F3+D4 | - | G3+Bb3+D4 | - | A2+E3+C#4 | - | G3+Bb3+D4 | F3+A3+D4 | E3+G3+Bb3 | A2+E3+A3 |") { Volume = 0.4f, IsWide = true, Loudness = 0.26f },
            new(new Chimes(), ". . D6 | . | . A5 . | . | . . G5 | . | . E6 . | . . A6 | . . D6 | . | . Bb5 . | . . C#6 |") { Volume = 0.4f, Loudness = 0.4f });

    /// <summary>Voices in bare fifths, as old as the stones.</summary>
    public static readonly Tune Circle = OfAPlace("circle", beatsPerMinute: 60, beats: 3, new(4.5f, 0.42f),
        new(new Choir(), """
            D4+A4 - - E4+B4 F4+C5 - | A3+E4 | C4+G4 - - D4+A4 E4+B4 - | G3+D4 | F4+C5 - G4+D5 | A4+E5 | G4+D5 F4+C5 E4+B4 | D4+A4 | - . . | . | . | . |
            """) { Volume = 0.6f, IsWide = true, Loudness = 0.42f },
        new(new Flute(), ". | . | . | . | . | . | . | . . A5 | D6 - - C6 A5 - | B5 - G5 | A5 - - G5 E5 - | D5 - . |") { Volume = 0.45f, Loudness = 0.35f },
        new(new Lute { RingsOn = 1 }, "D2+D3 . A3 | . |"))
        .Then(
            new(new Fiddle(), "A4 - - B4 C5 - | B4 - G4 | A4 | - - . | E4 - - G4 A4 - | D5 - C5 | B4 - A4 | - - . |") { Volume = 0.3f, Loudness = [(0, 0.35f), (5, 0.5f), (8, 0.3f)] },
            new(new Choir(), ". | . | . | . | C3+G3 | - | D3+A3 | - |") { Volume = 0.5f, IsWide = true, Loudness = 0.3f },
            new(new Lute { RingsOn = 1 }, "D2+D3 . A3 | . | D2+D3 . A3 | . | C3 . G3 | . | D2+D3 . A3 | . |"));

    /// <summary>A heart beats, and a horn does not dare to go on.</summary>
    public static readonly Tune Hollow = OfAPlace("hollow", beatsPerMinute: 56, beats: 3, new(4, 0.4f, Softness: 2500),
        new(new Drum(), "D2! D2 . . . . . . . |") { Volume = 0.6f, Loudness = 0.42f },
        new(new Horn(), ". | . | D3 - - Eb3 F3 - | Ab2 | - . . | . | C3 - - Db3 Eb3 - | A2 | - . . | Bb2 - Ab2 |") { Volume = 0.65f },
        new(new Choir(), "D2 | - | - | D2+Ab2 | - | Eb2+Bb2 | - | D2+A2 | - | Eb2+Bb2 |") { Volume = 0.5f, IsWide = true, Loudness = 0.35f })
        .Then(
            new(new Drum(), "D2! D2 . . . . . . . |") { Volume = 0.6f, Loudness = 0.34f },
            new(new Fiddle(), "D4 | Eb4 | D4 | - . . | F4 | Eb4 | Db4 | C4 - . | Bb3 | A3 - . |") { Volume = 0.28f, Loudness = [(0, 0.3f), (5, 0.62f), (10, 0.25f)] },
            new(new Choir(), "D2 | - | Bb2+D3 | - | F2+C3 | - | Db3+F3 | C3+E3 | Bb2+D3 | A2+E3 |") { Volume = 0.5f, IsWide = true, Loudness = [(0, 0.3f), (5, 0.52f), (10, 0.3f)] });

    /// <summary>The tune was a lullaby all along. A music box plays it, and never comes to its last note.</summary>
    public static readonly Tune Hall = OfAPlace("hall", beatsPerMinute: 62, beats: 3, new(5.5f, 0.45f, Size: 1.9f),
        new(new Chimes(), """
            F5 - - G5 A5 - | C5 | E5 - - F5 G5 - | Bb4 | D5 - - E5 F5 - | C6 - Bb5 | A5 - - G5 F5 - | G5 |
            A5 - - G5 F5 - | D5 - F5 | G5 - E5 | . |
            """) { Volume = 0.55f, Pan = 0 },
        new(new Lute { RingsOn = 1 }, ". | . | . | . | Bb2 F3 D4 | A2 F3 C4 | D3 A3 F4 | C3 G3 E4 | D3 A3 F4 | Bb2 F3 D4 | C3 G3 Bb3 | . |")
        { Volume = 0.8f, Loudness = 0.32f })
        .Then(
            // Whoever wound the box up used to hum along.
            new(new Fiddle(), """
                C4 - - D4 F4 - | A4 - G4 | F4 - - D4 C4 - | D4 - . | F4 - - G4 A4 - | C5 - A4 | G4 - - F4 D4 - | C4 - . | Bb3 - - C4 D4 - | F4 - G4 | A4 - G4 | E4 - . |
                """) { Volume = 0.3f, Pan = 0.3f, Loudness = [(0, 0.32f), (5.5f, 0.5f), (12, 0.3f)] },
            new(new Lute { RingsOn = 1 }, "F2 C3 A3 | D3 A3 F4 | Bb2 F3 D4 | Bb2 F3 D4 | D3 A3 F4 | F2 C3 A3 | G2 D3 Bb3 | C3 G3 E4 | Bb2 F3 D4 | Bb2 F3 D4 | C3 G3 E4 | C3 G3 Bb3 |")
            { Volume = 0.8f, Loudness = 0.36f },
            new(new Choir(), "F3+A3 | F3+A3 | F3+Bb3 | D3+Bb3 | F3+A3 | F3+C4 | G3+Bb3 | E3+G3 | F3+Bb3 | D3+Bb3 | E3+C4 | E3+G3 |") { Volume = 0.4f, IsWide = true, Loudness = [(0, 0.2f), (5.5f, 0.36f), (12, 0.2f)] });
}
