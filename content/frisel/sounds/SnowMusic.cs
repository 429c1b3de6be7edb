using Workshop;

namespace Content.Frisel;

/// <summary>The tune of the snow world: for the title, for each zone and for fighting.</summary>
/// <remarks>A battle plays its music at full volume, so the two for fighting are made soft enough to leave room for the blows.</remarks>
public static partial class SnowMusic
{
    /// <summary>The voices have the tune, far away, over a single lute.</summary>
    public static readonly Tune Title = new("music_offgame")
    {
        BeatsPerMinute = 72,
        Beats = 3,
        Loops = true,
        Volume = 0.75f,
        Sway = 0.1f,
        Room = new(3.6f, 0.38f, Size: 1.5f, Softness: 6000),
        Staves =
        [
            new(new Choir(), """
                D4 - - E4 F4 - | A3 - - - - - | C4 - - D4 E4 - | G3 - - - - - | Bb3 - - C4 D4 - | A4 - - - G4 - | G4 - - F4 D4 - | E4 - - - - . |
                A4 - - G4 F4 - | G4 - - - E4 - | F4 - - E4 D4 - | E4 - - - C4 - | D4 - - C4 Bb3 - | C4 - - - A3 - | F4 - E4 - C#4 - | D4 - - - - . |
                """)
            { Volume = 0.75f, IsWide = true, Loudness = [(0, 0.5f), (5.5f, 0.75f), (8, 0.55f), (13, 0.8f), (16, 0.5f)] },
            new(new Choir(), """
                D3+A3 - - | C3+A3 - - | C3+G3 - - | B2+G3 - - | Bb2+F3 - - | A2+F3 - - | G2+D3 - - | A2+E3 - - |
                F3+A3 - - | E3+G3 - - | D3+A3 - - | C3+A3 - - | Bb2+F3 - - | A2+F3 - - | A2+E3 - - | D3+F3 - - |
                """)
            { Volume = 0.4f, IsWide = true, Loudness = [(0, 0.35f), (12, 0.5f), (16, 0.35f)] },
            new(new Lute(), """
                D3 A3 D4 F4 A4 F4 | C3 A3 C4 E4 A4 E4 | C3 G3 C4 E4 G4 E4 | B2 G3 B3 D4 G4 D4 | Bb2 F3 Bb3 D4 F4 D4 | A2 F3 A3 C4 F4 C4 | G2 D3 G3 Bb3 D4 Bb3 | A2 E3 A3 C#4 E4 A4 |
                F3 C4 F4 A4 C5 A4 | E3 C4 E4 G4 C5 G4 | D3 A3 D4 F4 A4 F4 | C3 A3 C4 E4 A4 E4 | Bb2 F3 Bb3 D4 F4 D4 | A2 F3 A3 C4 F4 C4 | A2 E3 A3 C#4 E4 A4 | D3 A3 D4 F4 A4 D5 |
                """)
            { Volume = 1.1f, Loudness = [(0, 0.42f), (7, 0.5f), (8, 0.42f), (13, 0.55f), (16, 0.4f)] },
            new(new Flute(), """
                . | . | . | . | . | . | . | . . . . . A5 |
                C6 - - A5 - - | G5 - - - - . | A5 - - F5 - - | E5 - - - - . | F5 - - E5 D5 - | C5 - - - F5 - | E5 - - - A5 - | F5 - - D5 - . |
                """)
            { Volume = 0.4f, Loudness = [(0, 0.35f), (12, 0.5f), (16, 0.35f)] },
        ],
    };
}
