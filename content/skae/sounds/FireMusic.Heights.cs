using Workshop;

namespace Content.Skae;

// From the lava to the eyrie.
public static partial class FireMusic
{
    /// <summary>The land itself keeps the time, and is in no hurry.</summary>
    public static readonly Tune LavaFields = OfAPlace("lava_fields", beatsPerMinute: 92, beats: 5, new(2.6f, 0.28f),
        new(new Flute(), """
            E5 - F5 E5 B4 | E5 - - - . | G5 - F5 E5 D5 | F5 E5 - - . | E5 - F5 E5 B4 | C5 - D5 E5 - | D5 - C5 B4 A4 | B4 - - - . |
            . | . | . | . | . | . | . | . |
            B5 - A5 G5 - | F5 - E5 - . | A5 - G5 F5 - | E5 - D5 - . | C5 D5 E5 F5 - | G5 - F5 E5 D5 | F5 - E5 D#5 - | E5 - - - . |
            """) { Volume = 0.62f, Loudness = [(0, 0.4f), (16, 0.48f), (24, 0.38f)] },
        new(new Lute { RingsOn = 0.5f }, """
            E3 B3 E4 B3 E4 | E3 B3 E4 B3 F4 | C3 G3 E4 G3 E4 | F3 C4 A4 C4 E4 | E3 B3 E4 B3 E4 | A2 E3 C4 E3 C4 | F3 C4 A3 C4 F3 | B2 F#3 D#4 F#3 B3 |
            E4 - F4 E4 B3 | E4 - - - . | G4 - F4 E4 D4 | F4 E4 - - . | E4 - F4 E4 B3 | C4 - D4 E4 - | D4 - C4 B3 A3 | B3 - - - . |
            G3 D4 B4 D4 G4 | F3 C4 A4 C4 F4 | F3 C4 A4 C4 F4 | E3 B3 G4 B3 E4 | A2 E3 C4 E3 A3 | E3 B3 G4 B3 E4 | F3 C4 B2 F#3 D#4 | E3 B3 E4 B3 E4 |
            """) { Volume = 1, Pan = -0.2f, Loudness = [(0, 0.42f), (8, 0.5f), (16, 0.44f)] },
        new(new Choir(), """
            E2+B2 | - | C3+G3 | F2+C3 | E2+B2 | A2+E3 | F2+C3 | B2+F#3 |
            . | . | . | . | E2+B2 | A2+E3 | F2+C3 | B2+F#3 |
            G3+B3 | F3+A3 | F3+C4 | E3+B3 | A2+E3 | E3+B3 | F3+C4 - F#3+B3 - - | E3+B3 |
            """) { Volume = 0.45f, IsWide = true, Loudness = [(0, 0.24f), (16, 0.34f), (24, 0.24f)] },
        new(new HandDrum(), "E2! . B3 E2 A3 | E2 B3 E2 . B3 |") { Volume = 0.55f, Loudness = 0.42f });

    /// <summary>Behind the crack of light somebody sings for those who lie outside.</summary>
    public static readonly Tune Mausoleum = OfAPlace("mausoleum", beatsPerMinute: 64, beats: 5, new(4.4f, 0.44f, Size: 1.9f, Softness: 4200),
        new(new Choir(), "E4 - F4 E4 B3 | E4 - - - - | G4 - F4 E4 D4 | E4 - - - - | C4 - D4 E4 - | D4 - C4 B3 - | A3 - B3 C4 - | B3 - - - . |") { Volume = 0.85f, Loudness = [(0, 0.26f), (3, 0.4f), (8, 0.24f)] },
        new(new Choir(), ". | . | . | . | A2+E3 | G2+D3 | F2+C3 | B2+F#3 |") { Volume = 0.45f, IsWide = true, Loudness = 0.24f },
        new(new Chimes(), "E5 . . . . | . | . | . . . B4 . | . | . | . . A4 . . | . |") { Volume = 0.3f, Loudness = 0.3f })
        .Then(
            new(new Flute(), "B4 - - A4 G4 | A4 - - - . | C5 - - B4 A4 | B4 - - - . | E5 - D5 C5 - | B4 - A4 G4 - | F4 - G4 A4 - | F#4 - - - . |") { Volume = 0.5f, Loudness = [(0, 0.28f), (5, 0.42f), (8, 0.26f)] },
            new(new Choir(), "G2+D3 | F2+C3 | A2+E3 | E3+B3 | C3+G3 | G2+D3 | F2+C3 | B2+F#3 |") { Volume = 0.45f, IsWide = true, Loudness = 0.26f },
            new(new HandDrum(), "E2 . . . . | . . . A3 . |") { Volume = 0.65f, Loudness = 0.34f });

    /// <summary>Cold fire sounds like glass.</summary>
    public static readonly Tune Pits = OfAPlace("pits", beatsPerMinute: 88, beats: 5, new(3.2f, 0.34f, Softness: 6500),
        new(new Chimes(), """
            E6 . B5 . F5 | . . E5 . . | D6 . A5 . F5 | . . E5 . . | C6 . G5 . E5 | . . B4 . . | C6 . F5 . A5 | B5 . . D#5 . |
            B5 . . E6 . | . . C6 . . | A5 . . D6 . | . . B5 . . | G5 . . C6 . | . . A5 . . | F5 . A5 C6 . | D#6 . B5 . . |
            """) { Volume = 0.34f, Loudness = 0.4f },
        new(new Lute(), """
            E3 . E3 . F3 | E3 . . B2 . | D3 . D3 . F3 | D3 . . A2 . | C3 . C3 . E3 | C3 . . G2 . | F3 . F3 . A3 | B2 . . F#3 . |
            E3 . G3 . B3 | A2 . . E3 . | D3 . F3 . A3 | G2 . . D3 . | C3 . E3 . G3 | F3 . . C3 . | F3 . A3 . C4 | B2 . . F#3 . |
            """) { Volume = 0.7f, IsWide = true, Loudness = 0.42f },
        new(new Horn(), """
            . | . | . | . | E3 - F3 E3 B2 | C3 - - - . | A2 - C3 F3 - | D#3 - - - . |
            B3 - - - . | A3 - - C4 - | A3 - F3 - . | G3 - - B3 - | G3 - - E3 - | F3 - - - . | A3 - C4 - . | B3 - - - . |
            """) { Volume = 0.5f, Pan = -0.3f, Loudness = 0.36f },
        new(new Drum(), "E2 . . . E2 | . . E2 . . |") { Volume = 0.45f, Pan = 0.3f, Loudness = 0.34f })
        .Then(
            // From further down somebody answers.
            new Stave(new Horn(), "E3 - F3 E3 B2 | C3 - - - . | A2 - B2 C3 - | B2 - - - . |") { Volume = 0.5f, Pan = -0.3f, Loudness = 0.34f });

    /// <summary>So high that only the flute comes along.</summary>
    public static readonly Tune Eyrie = OfAPlace("eyrie", beatsPerMinute: 80, beats: 5, new(3.8f, 0.38f, Size: 1.6f, Softness: 6500),
        new(new Flute(), """
            B5 - C6 B5 F#5 | B5 - - - . | D6 - C6 B5 A5 | B5 - - - . | G5 - A5 B5 - | A5 - G5 F5 - | E5 - F5 G5 - | F#5 - - - . |
            E5 - F5 E5 B4 | E5 - - - . | G5 - F5 E5 D5 | E5 - - - . | C5 - D5 E5 - | D5 - C5 B4 - | A4 - B4 D#5 - | E5 - - - . |
            """) { Volume = 0.55f, Loudness = [(0, 0.34f), (4, 0.4f), (12, 0.46f), (16, 0.36f)] },
        new(new Lute { RingsOn = 1 }, """
            . | . | . | . | C3 G3 E4 G3 . | F3 C4 A4 C4 . | A2 E3 C4 E3 . | B2 F#3 D#4 F#3 . |
            E3 B3 G4 B3 . | E3 B3 F4 B3 . | G3 D4 B4 D4 . | E3 B3 G4 B3 . | C3 G3 E4 G3 . | G3 D4 B4 D4 . | B2 F#3 D#4 F#3 . | E3 B3 G4 B3 . |
            """) { Volume = 0.9f, Loudness = 0.38f },
        new(new Choir(), """
            . | . | . | . | C3+G3 | F3+C4 | A2+E3 | B2+F#3 |
            E3+B3 | - | G3+D4 | E3+B3 | C3+G3 | G3+D4 | B2+F#3 | E3+B3 |
            """) { Volume = 0.45f, IsWide = true, Loudness = [(4, 0.24f), (8, 0.28f), (14, 0.38f), (16, 0.26f)] })
        .Then(
            // A feather comes down.
            new Stave(new Chimes(), "B5 . . G5 . | . . E5 . . | C6 . . A5 . | . F#5 . . . |") { Volume = 0.3f, Loudness = 0.85f });

    /// <summary>She has gone out like a candle. The glowing note comes down at last, and it is major.</summary>
    public static readonly Tune Lullaby = OfAPlace("lullaby", beatsPerMinute: 68, beats: 3, new(4, 0.38f, Size: 1.6f, Softness: 5000),
        new(new Flute(), """
            B4 - C5 B4 - G#4 | B4 - . | D5 - C5 B4 - A4 | B4 - . | G#4 - A4 B4 - E5 | C#5 - B4 | A4 - - G#4 F#4 - | E4 - . |
            . | . | . | . | . | . | . | . |
            """) { Volume = 0.55f, Loudness = 0.32f },
        new(new Chimes(), """
            . | . . E5 | . | . . G#5 | . | . . A5 | . | . . B5 |
            B5 - C6 B5 - G#5 | E5 - . | D6 - C6 B5 - A5 | G#5 - . | E5 - F#5 G#5 - B5 | A5 - E5 | F#5 - - G#5 D#5 - | E5 |
            """) { Volume = 0.34f, Loudness = 0.34f },
        new(new Lute { RingsOn = 1 }, "E3 B3 G#4 | E3 B3 G#4 | A2 E3 C4 | E3 B3 G#4 | C#3 G#3 E4 | A2 E3 C#4 | B2 F#3 D#4 | E3 B3 G#4 |") { Volume = 0.85f, Loudness = 0.32f },
        new(new Choir(), "E3+G#3 | - | A2+E3 | E3+G#3 | C#3+G#3 | A2+E3 | B2+F#3 | E3+G#3 |") { Volume = 0.4f, IsWide = true, Loudness = 0.18f });
}
