using Workshop;

namespace Content;

/// <summary>What is heard under the world.</summary>
public static class WyrmSounds
{
    /// <summary>Air that has not been anywhere for a long time.</summary>
    public static readonly SoundEffect Air = Airs.Loop("wyrm_air", Airs.Wind(90, 150, 1.4f), Airs.Whistle(260, 330, 0.08f));

    /// <summary>Half asleep, as one who listens for the stairs.</summary>
    public static readonly Tune HalfAsleep = new Tune("music_wyrm_half_asleep")
    {
        BeatsPerMinute = 60, Beats = 4, Loops = true, Volume = 0.7f, Sway = 0.08f, Room = new(4.2f, 0.42f, Size: 1.8f, Softness: 3600),
        Staves =
        [
            new(new Choir(), "D3+A3 | - | D3+Bb3 | - | C3+A3 | - | D3+G#3 | D3+A3") { Volume = 0.5f, IsWide = true, Loudness = [(0, 0.22f), (3, 0.36f), (6, 0.3f), (8, 0.22f)] },
            new(new Drum(), "D2 D2 . . | . . . . |") { Volume = 0.6f, Loudness = 0.34f },
            new(new Chimes(), ". . . A5 | . | . | Bb5 . . . | . | . . E5 . | . | . |") { Volume = 0.22f, Loudness = 0.3f },
        ],
    }.Then(
            new(new Fiddle(), "D4 | - - F4 - | G4 | - - E4 - | F4 | - - D4 - | E4 | - - . .") { Volume = 0.26f, Loudness = [(0, 0.28f), (4, 0.45f), (8, 0.25f)] },
            new(new Choir(), "Bb2+F3 | - | G2+D3 | C3+G3 | F2+C3 | Bb2+F3 | A2+E3 | -") { Volume = 0.5f, IsWide = true, Loudness = 0.28f },
            new(new Drum(), "D2 D2 . . | . . . . |") { Volume = 0.6f, Loudness = 0.3f });

    /// <summary>The tune of the first title, which has found its way home to major.</summary>
    public static readonly Tune Lullaby = new("music_wyrm_lullaby")
    {
        BeatsPerMinute = 69, Beats = 3, Loops = true, Volume = 0.75f, Sway = 0.1f, Room = new(3.6f, 0.38f, Size: 1.5f, Softness: 6000),
        Staves =
        [
            new(new Flute(), """
                D5 - - E5 F#5 - | A4 - - - - - | B4 - - A4 F#4 - | E4 - - - - . | G4 - - F#4 E4 - | F#4 - - - D4 - | E4 - - D4 C#4 - | D4 - - - - . |
                A4 - - G4 F#4 - | B4 - - - A4 - | G4 - - F#4 E4 - | A4 - - - - . | B4 - - C#5 D5 - | A4 - - F#4 D4 - | E4 - - F#4 E4 - | D4 - - - - . |
                """) { Volume = 0.6f, Loudness = [(0, 0.34f), (8, 0.42f), (13, 0.48f), (16, 0.32f)] },
            new(new Lute { RingsOn = 1 }, """
                D3 A3 D4 F#4 A4 F#4 | D3 A3 D4 F#4 A4 F#4 | G2 D3 G3 B3 D4 B3 | A2 E3 A3 C#4 E4 C#4 | G2 D3 G3 B3 D4 B3 | D3 A3 D4 F#4 A4 F#4 | A2 E3 A3 C#4 E4 A4 | D3 A3 D4 F#4 A4 D5 |
                F#3 A3 D4 F#4 A4 F#4 | G2 D3 G3 B3 D4 B3 | E3 B3 E4 G4 B4 G4 | A2 E3 A3 C#4 E4 A4 | G2 D3 G3 B3 D4 G4 | D3 A3 D4 F#4 A4 F#4 | A2 E3 A3 C#4 E4 A4 | D3 A3 D4 F#4 A4 D5 |
                """) { Volume = 1, Loudness = 0.38f },
            new(new Choir(), """
                D3+A3 | - | G3+B3 | A3+C#4 | G3+B3 | F#3+A3 | A3+C#4 | F#3+D4 |
                F#3+D4 | G3+D4 | G3+E4 | A3+C#4 | G3+B3 | F#3+A3 | A3+C#4 | F#3+D4 |
                """) { Volume = 0.4f, IsWide = true, Loudness = [(0, 0.16f), (8, 0.26f), (13, 0.36f), (16, 0.18f)] },
            new(new Chimes(), ". . F#5 | . | . . D6 | . | . . B5 | . | . . E5 | D6 . . |") { Volume = 0.24f, Loudness = 0.3f },
        ],
    };

    /// <summary>Rope is pulled tight around gold, and for once nothing gives.</summary>
    public static readonly SoundEffect KnotHolds = new("wyrm_knot_holds")
    {
        Volume = 0.6f, IsTuned = true,
        Room = new(2.8f, 0.35f, Size: 1.5f, Softness: 7000),
        Layers =
        [
            new Noise { Volume = 0.5f, Grains = [(0, 200), (0.3f, 900), (0.55f, 100)], Resonances = [new([(0, 500), (0.5f, 1100)], 6), new([(0, 1300), (0.5f, 2400)], 6, 0.5f)], Loudness = [(0, 0), (0.35f, 1), (0.6f, 0)] },
            .. Enumerable.Range(0, 4).Select(static i => new Struck
            {
                At = 0.55f + 0.16f * i, Volume = 0.5f, Pitch = new[] { 293.66f, 440, 587.33f, 739.99f }[i], Tones = [(1, 1, 2.6f), (1.002f, 0.4f, 2.2f), (2.76f, 0.2f, 0.7f)],
            }),
        ],
    };
}
