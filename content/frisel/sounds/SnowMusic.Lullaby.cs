using Workshop;

namespace Content.Frisel;

public static partial class SnowMusic
{
    /// <summary>Frisel sleeps. The music box of the hall comes to its last note after all; then a flute sings the tune down to rest.</summary>
    public static readonly Tune Lullaby = OfAPlace("lullaby", beatsPerMinute: 72, beats: 3, new(4, 0.38f, Size: 1.6f, Softness: 5000),
        new(new Chimes(), """
            F5 - - G5 A5 - | C5 | E5 - - F5 G5 - | Bb4 | D5 - - E5 F5 - | A5 - - G5 F5 - | G5 - E5 | F5 |
            . | . . C6 | . | . . Bb5 | . | . | . | . A5 F5 |
            """) { Volume = 0.5f },
        new(new Flute(), """
            . | . | . | . | . | . | . | . . C5 |
            A4 - - Bb4 C5 - | F4 - . | G4 - - A4 Bb4 - | D4 - . | D4 - - E4 F4 - | A4 - - G4 F4 - | G4 - E4 | F4 - . |
            """) { Volume = 0.6f, Loudness = [(7, 0.3f), (10, 0.38f), (16, 0.24f)] },
        new(new Lute { RingsOn = 1 }, """
            F2 C3 A3 | A2 F3 C4 | C3 G3 E4 | G2 D3 Bb3 | Bb2 F3 D4 | C3 A3 F4 | C3 G3 Bb3 | F2 C3 A3 |
            F2 C3 A3 | D3 A3 F3 | C3 G3 E3 | G2 D3 Bb3 | Bb2 F3 Bb3 | C3 F3 A3 | C3 G3 Bb3 | F2+C3+A3 |
            """) { Volume = 0.85f, Loudness = 0.34f },
        new(new Choir(), """
            . | . | . | . | Bb2+F3 | C3+A3 | C3+G3 | F3+A3 |
            - | D3+A3 | E3+G3 | D3+G3 | D3+F3 | C3+F3 | C3+G3 | C3+F3 |
            """) { Volume = 0.45f, IsWide = true, Loudness = [(4, 0.14f), (7, 0.26f), (16, 0.14f)] });
}
