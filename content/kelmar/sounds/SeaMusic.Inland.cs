using Workshop;

namespace Content.Kelmar;

// The valley, the pirates, and the open sea.
public static partial class SeaMusic
{
    /// <summary>He thinks that they have drowned. It is the shanty, in minor, and nobody hauls.</summary>
    public static readonly Tune Valley = OfAPlace("valley", beatsPerMinute: 60, beats: 3, new(4.2f, 0.4f, Size: 1.6f, Softness: 5000),
        new(new Flute(), """
            . | . | . | . | D5 - Bb4 G4 - A4 | Bb4 - - - - . | C5 - A4 F4 - G4 | A4 - - - - . |
            D5 - Bb4 G4 - A4 | Bb4 - D5 G5 - - | F5 - Eb5 C5 - A4 | G4 - - - - . | . | . | . | . |
            G5 - - F5 D5 - | Eb5 - C5 | D5 - - C5 Bb4 - | A4 - . | G4 - A4 Bb4 - D5 | C5 - - A4 - F#4 | G4 | - . . |
            """) { Volume = 0.6f, Loudness = [(4, 0.34f), (10, 0.44f), (16, 0.3f), (19, 0.42f), (24, 0.28f)] },
        new(new Lute { RingsOn = 1 }, "G2 D3 Bb3 | G2 D3 Bb3 | F2 C3 A3 | D3 A3 F4 | G2 D3 Bb3 | Eb3 Bb3 G4 | C3 G3 Eb4 | D3 A3 F#4 |") { Volume = 0.9f, Loudness = 0.36f },
        new(new Choir(), "G3+Bb3 | - | F3+A3 | D3+A3 | G3+Bb3 | G3+Eb4 | C3+G3 | D3+A3 |") { Volume = 0.45f, IsWide = true, Loudness = 0.2f });

    /// <summary>One voice and the surf.</summary>
    public static readonly Tune Cove = OfAPlace("cove", beatsPerMinute: 58, beats: 4, new(3.8f, 0.38f, Size: 1.5f, Softness: 5500),
        new(new Flute(), "D5 - Bb4 - | G4 - - . | . | A4 - Bb4 - | C5 - A4 - | F4 - - . | . | . | G4 - Bb4 D5 | - - C5 - | A4 - - . | . | Bb4 - A4 - | G4 - - . | . | . |")
        {
            Volume = 0.6f, Loudness = 0.34f,
        },
        new(new Choir(), "G2+D3 | - | - | F2+C3 | - | - | Eb3+Bb3 | D3+A3 |") { Volume = 0.4f, IsWide = true, Loudness = 0.18f });

    /// <summary>A hornpipe, played by fish.</summary>
    public static readonly Tune Pirates = OfAPlace("pirates", beatsPerMinute: 116, beats: 4, new(1.3f, 0.17f),
        new(new Horn(), """
            G3 . Bb3 A3 G3 . D3 . | G3 A3 Bb3 C4 D4 . . . | F3 . A3 G3 F3 . C3 . | F3 G3 A3 Bb3 C4 . . . | G3 . Bb3 A3 G3 . D4 . | Eb4 D4 C4 Bb3 A3 . G3 . | F#3 . A3 C4 Bb3 . A3 . | G3 . . . G3 . . . |
            """) { Volume = 0.66f, Pan = -0.4f, Loudness = 0.5f },
        new(new Lute(), "G2 Bb3+D4 D3 Bb3+D4 | G2 Bb3+D4 D3 Bb3+D4 | F2 A3+C4 C3 A3+C4 | F2 A3+C4 C3 A3+C4 | G2 Bb3+D4 D3 Bb3+D4 | C3 Eb4+G4 G2 Eb4+G4 | D3 F#3+C4 A2 F#3+C4 | G2 Bb3+D4 D3 G2 |") { Volume = 0.64f, IsWide = true },
        new(new Flute(), """
            . | . | . | . | . | . | . | . |
            D5 . Bb4 . G4 Bb4 D5 . | C5 Bb4 A4 G4 A4 . . . | C5 . A4 . F4 A4 C5 . | Bb4 A4 G4 F4 G4 . . . | D5 . Bb4 . G4 Bb4 D5 G5 | F5 Eb5 D5 C5 Bb4 . . . | A4 . C5 Eb5 D5 . F#4 . | G4 . . . . . . . |
            """) { Volume = 0.55f, Loudness = 0.42f },
        new(new Drum(), "D2! . A2 . D2 D2 A2 . | D2! . A2 . D2 . A2 A2 |") { Volume = 0.5f, Loudness = 0.42f })
        .Then(
            // The squeezebox has waited for this.
            new(new Squeezebox(), """
                Bb4 . D5 . F5 . D5 . | Eb5 D5 C5 Bb4 A4 . F4 . | G4 . Bb4 . D5 . Bb4 . | C5 Bb4 A4 G4 F#4 . D4 . | Eb4 . G4 . Bb4 . G4 . | F4 . A4 . C5 . A4 . | D5 . C5 Bb4 A4 . F#4 . | G4 . Bb4 . G4 . . . |
                D5 . . D5 F5 . D5 . | C5 . . C5 Eb5 . C5 . | Bb4 . . Bb4 D5 . Bb4 . | A4 . . A4 C5 . A4 . | G4 A4 Bb4 C5 D5 . G4 . | F4 G4 A4 Bb4 C5 . F4 . | Eb4 G4 Bb4 D5 C5 . A4 . | G4 . D4 . G4 . . . |
                """) { Volume = 0.72f, Loudness = 0.55f },
            new(new Lute(), """
                Bb2 F3+D4 F2 F3+D4 | F2 A3+C4 C3 A3+C4 | G2 Bb3+D4 D3 Bb3+D4 | D3 F#3+C4 A2 F#3+C4 | Eb3 G3+Bb3 Bb2 G3+Bb3 | F2 A3+C4 C3 A3+C4 | D3 F#3+C4 A2 F#3+C4 | G2 Bb3+D4 D3 G2 |
                Bb2 F3+D4 F2 F3+D4 | C3 G3+Eb4 G2 G3+Eb4 | G2 Bb3+D4 D3 Bb3+D4 | F2 A3+C4 C3 A3+C4 | G2 Bb3+D4 D3 Bb3+D4 | F2 A3+C4 C3 A3+C4 | C3 G3+Eb4 D3 F#3+C4 | G2 Bb3+D4 D3 G2 |
                """) { Volume = 0.64f, IsWide = true },
            new(new Drum(), "D2! . A2 . D2 . A2 . | D2! . A2 . D2 D2 A2 A2 |") { Volume = 0.45f, Loudness = 0.42f })
        .Then(
            // Somebody has dropped a coin, and all of them look for it.
            new Stave(new Squeezebox(), "G4 . . . Bb4 . . . | A4 . G4 . F#4 . . . | . . . . D4 . . . | Eb4 . . . G4 . . . | F#4 . Eb4 . D4 . . . | . . . . . . D4 . |") { Volume = 0.72f, Loudness = 0.62f });

    /// <summary>Inside the skull it drips, and somebody counts the take.</summary>
    public static readonly Tune Skull = OfAPlace("skull", beatsPerMinute: 80, beats: 4, new(4, 0.42f, Size: 1.7f, Softness: 3800),
        new(new Choir(), "G2 | - | F#2 | - | F2+C3 | - | Eb3+Bb3 | D3+A3 | C3+G3 | - | Bb2+F3 | - | A2+E3 | - | Ab2+Eb3 | D3+A3 |") { Volume = 0.5f, IsWide = true, Loudness = 0.26f },
        new(new Lute(), """
            G3 . . . Bb3 . A3 . | . . G3 . . . . . | F#3 . . . A3 . G3 . | . . F#3 . . . . . | F3 . . . Ab3 . G3 . | . . F3 . . . . . | Eb3 . G3 . Bb3 . . . | D3 . F#3 . A3 . . . |
            . . Eb4 . . C4 . . | G3 . . . . . . . | . . D4 . . Bb3 . . | F3 . . . . . . . | . . C4 . . A3 . . | E3 . . G3 . . . . | Ab3 . C4 . Eb4 . . . | D4 . A3 . F#3 . . . |
            """) { Loudness = 0.42f },
        new(new Chimes(), ". . . D6 | . | . . A5 . | . | . C6 . . | . | . | . . . F#5 |") { Volume = 0.26f, Loudness = 0.32f },
        new(new Drum(), "D2 . . . | . . D2 . | D2 . . . | . . D2 D2 |") { Volume = 0.5f, Loudness = 0.32f })
        .Then(
            // He has counted too much, and begins again.
            new(new Squeezebox(), "D4 - - - | C#4 - Bb3 - | A3 - - - | G3 - . . | Bb3 - - - | A3 - F#3 - | G3 - Eb3 - | D3 - - . |") { Volume = 0.5f, Loudness = [(0, 0.4f), (5, 0.56f), (8, 0.4f)] },
            new(new Choir(), "G2+D3 | F#2+C#3 | F2+C3 | Eb3+Bb3 | G2+D3 | D3+A3 | C3+G3 | D3+A3 |") { Volume = 0.5f, IsWide = true, Loudness = [(0, 0.26f), (5, 0.42f), (8, 0.26f)] })
        .Then(
            new Stave(new Chimes(), ". . . D6 | . C6 . . | . . A5 . | F#5 . . . |") { Volume = 0.26f, Loudness = 0.75f });

    /// <summary>A music box that the sea has made of shells.</summary>
    public static readonly Tune Hidden = OfAPlace("hidden", beatsPerMinute: 82, beats: 3, new(4, 0.4f, Size: 1.5f, Softness: 6000),
        new(new Chimes(), """
            B5 - D6 B5 - G5 | A5 - - D5 - - | A5 - C6 A5 - F5 | G5 - - C5 - - | B5 - D6 G6 - F6 | E6 - C6 A5 - - | F#5 - A5 C6 - A5 | G5 |
            D6 - B5 G5 - B5 | C6 - A5 F5 - - | B5 - G5 E5 - G5 | A5 - F#5 D5 - - | G5 - B5 D6 - G6 | F6 - D6 B5 - - | E6 - C6 A5 - F#5 | G5 |
            . . . G5 - B5 | D6 | . . . F5 - A5 | C6 | . . . E5 - G5 | B5 - G5 E5 - - | F#5 - A5 C6 - D6 | B5 - - G5 - . |
            """) { Volume = 0.4f, Pan = 0.2f, Loudness = [(0, 0.4f), (16, 0.46f), (17, 0.34f)] },
        new(new Choir(), """
            . | . | . | . | . | . | . | . |
            G3+D4 | F3+C4 | E3+B3 | D3+A3 | G3+B3 | G3+D4 | A3+E4 | G3+B3 |
            G3+B3 | - | F3+A3 | - | E3+G3 | - | D3+A3 | G3+B3 |
            """) { Volume = 0.4f, IsWide = true, Loudness = 0.2f },
        // Somebody has heard it, and plays along under his breath.
        new(new Lute { RingsOn = 1 }, """
            . | . | . | . | . | . | . | . |
            G2 D3 B3 | F2 C3 A3 | E3 B3 G4 | D3 A3 F#4 | G2 D3 B3 | G2 D3 B3 | A2 E3 C4 | G2 D3 B3 |
            G2 D3 B3 | G2 D3 B3 | F2 C3 A3 | F2 C3 A3 | E3 B3 G4 | E3 B3 G4 | D3 A3 F#4 | G2 D3 B3 |
            """) { Volume = 0.8f, Loudness = 0.3f })
        .Then(
            new(new Squeezebox(), "G4 - - B4 - D5 | C5 - - A4 - . | B4 - - G4 - E4 | F#4 - - - - . | G4 - - A4 - B4 | C5 - - A4 - E4 | F#4 - A4 C5 - A4 | G4 - - - - . |") { Volume = 0.45f, Loudness = 0.46f },
            new(new Chimes(), "D6 . B5 G5 . . | C6 . A5 F5 . . | B5 . G5 E5 . . | A5 . F#5 D5 . . | D6 . B5 G5 . . | E6 . C6 A5 . . | F#5 . A5 C6 . A5 | G5 . . B5 . . |") { Volume = 0.4f, Pan = 0.2f, Loudness = 0.44f },
            new(new Choir(), "G3+B3+D4 | F3+A3+C4 | E3+G3+B3 | F#3+A3+D4 | G3+B3+D4 | A3+C4+E4 | F#3+A3+C4 | G3+B3+D4 |") { Volume = 0.4f, IsWide = true, Loudness = 0.26f },
            new(new Lute { RingsOn = 1 }, "G2 D3 B3 | F2 C3 A3 | E3 B3 G4 | D3 A3 F#4 | G2 D3 B3 | A2 E3 C4 | D3 A3 F#4 | G2 D3 B3 |") { Volume = 0.8f, Loudness = 0.42f });

    /// <summary>Long water, with something below it.</summary>
    public static readonly Tune OpenSea = OfAPlace("open_sea", beatsPerMinute: 92, beats: 3, new(3, 0.32f, Size: 1.4f),
        new(new Horn(), "G3 | - D4 | C4 | - - A3 | F3 | - C4 | D4 | - . . | G3 | - D4 | G4 | - F4 | Eb4 | C4 | D4 | - . . |") { Volume = 0.6f, Pan = 0.5f, Loudness = 0.46f },
        new(new Lute { RingsOn = 0.8f }, """
            G2 D3 G3 B3 G3 D3 | G2 D3 G3 D4 G3 D3 | F2 C3 F3 A3 F3 C3 | F2 C3 F3 C4 F3 C3 | F2 C3 F3 A3 F3 C3 | C3 G3 C4 E4 C4 G3 | D3 A3 D4 F4 D4 A3 | D3 A3 D4 F#4 D4 A3 |
            G2 D3 G3 B3 G3 D3 | G2 D3 G3 D4 G3 D3 | G2 D3 G3 Bb3 G3 D3 | F2 C3 F3 A3 F3 C3 | Eb3 Bb3 Eb4 G4 Eb4 Bb3 | C3 G3 C4 Eb4 C4 G3 | D3 A3 D4 F#4 D4 A3 | D3 A3 C4 F#4 C4 A3 |
            """) { Volume = 0.64f, IsWide = true, Loudness = 0.42f },
        new(new Drum(), "D2 . . | . . . | D2 . D2 | . . . |") { Volume = 0.5f, Loudness = 0.34f })
        .Then(
            new(new Squeezebox(), """
                B4 - - A4 G4 - | E4 - G4 | A4 - - G4 E4 - | D4 - . | G4 - - A4 B4 - | D5 - B4 | C5 - - B4 A4 - | A4 - . |
                E5 - - D5 B4 - | C5 - A4 | D5 - - C5 A4 - | B4 - G4 | C5 - - B4 A4 - | G4 - E4 | F4 - - E4 D4 - | G4 - . |
                """) { Volume = 0.6f, Pan = 0.4f, Loudness = [(0, 0.4f), (8, 0.55f), (16, 0.4f)] },
            new(new Lute { RingsOn = 0.8f }, """
                G2 D3 G3 B3 G3 D3 | E3 B3 E4 G4 E4 B3 | A2 E3 A3 C4 A3 E3 | D3 A3 D4 F#4 D4 A3 | G2 D3 G3 B3 G3 D3 | G2 D3 G3 D4 G3 D3 | A2 E3 A3 C4 A3 E3 | D3 A3 D4 F#4 D4 A3 |
                E3 B3 E4 G4 E4 B3 | A2 E3 A3 C4 A3 E3 | D3 A3 D4 F#4 D4 A3 | G2 D3 G3 B3 G3 D3 | C3 G3 C4 E4 C4 G3 | E3 B3 E4 G4 E4 B3 | F2 C3 F3 A3 F3 C3 | G2 D3 G3 B3 G3 D3 |
                """) { Volume = 0.64f, IsWide = true, Loudness = 0.4f })
        .Then(
            // Whatever it is below there, it has a voice.
            new Stave(new Horn(), "G2 | - - Bb2 | C3 | - - A2 | F2 - A2 | C3 | D3 | - . . |") { Volume = 0.6f, Pan = 0.5f, Loudness = 0.34f });

    /// <summary>Kelmar sleeps, coiled like a rope. The last note is the one that the shanty never had.</summary>
    public static readonly Tune Lullaby = OfAPlace("lullaby", beatsPerMinute: 66, beats: 3, new(4, 0.38f, Size: 1.6f, Softness: 5000),
        new(new Flute(), """
            D5 - B4 G4 - A4 | B4 - . | C5 - A4 F4 - G4 | A4 - . | D5 - B4 G4 - A4 | B4 - D5 | C5 - A4 F#4 - A4 | G4 |
            . | . | . | . | . | . | . | . . G4 |
            """) { Volume = 0.55f, Loudness = [(0, 0.34f), (8, 0.24f)] },
        new(new Chimes(), """
            . | . . G5 | . | . . D5 | . | . . B5 | . | . . D6 |
            B5 - D6 B5 - G5 | D5 - . | A5 - C6 A5 - F5 | C5 - . | G5 - B5 D6 - B5 | E5 - . | C6 - A5 F#5 - A5 | G5 |
            """) { Volume = 0.36f, Loudness = 0.34f },
        new(new Lute { RingsOn = 1 }, "G2 D3 B3 | G2 D3 B3 | F2 C3 A3 | F2 C3 A3 | G2 D3 B3 | E3 B3 G4 | C3 A3 E4 | G2 D3 B3 |") { Volume = 0.85f, Loudness = 0.32f },
        new(new Choir(), "G3+B3 | - | F3+A3 | - | G3+B3 | E3+G3 | D3+A3 | G3+B3 |") { Volume = 0.4f, IsWide = true, Loudness = 0.18f });
}
