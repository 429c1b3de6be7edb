using Workshop;

namespace Content.Skae;

/// <summary>The tune of the fire world, which turns around one glowing note: for the title, for each zone and for fighting.</summary>
public static partial class FireMusic
{
    /// <summary>It plays over the title, and while a scene looks far. Each world has its own.</summary>
    public static readonly Tune Title = new("music_skae_title")
    {
        BeatsPerMinute = 80, Beats = 5, Loops = true, Volume = 0.75f, Sway = 0.08f, Room = new(3.6f, 0.38f, Size: 1.6f, Softness: 5500),
        Staves =
        [
            new(new Choir(), """
                E4 - F4 E4 B3 | E4 - - - - | G4 - F4 E4 D4 | F4 E4 - - - | E4 - F4 E4 B3 | C4 - D4 E4 - | D4 - C4 B3 A3 | B3 - - - . |
                B4 - A4 G4 - | F4 - E4 - - | A4 - G4 F4 - | E4 - D4 - - | C4 D4 E4 F4 - | G4 - F4 E4 D4 | F4 - E4 D#4 - | E4 - - - . |
                """) { Volume = 0.7f, IsWide = true, Loudness = [(0, 0.5f), (8, 0.6f), (13, 0.8f), (16, 0.5f)] },
            new(new Choir(), "E3+B3 | - | C3+G3 | F3+C4 | E3+B3 | A2+E3 | F3+C4 | B2+F#3 | G3+D4 | F3+C4 | F3+C4 | E3+B3 | A2+E3 | E3+B3 | F2+C3 - B2+F#3 - - | E3+B3") { Volume = 0.4f, IsWide = true, Loudness = 0.38f },
            new(new Lute(), """
                E3 B3 E4 G4 B3 | E3 B3 E4 F4 B3 | C3 G3 C4 E4 G3 | F3 C4 A4 E4 C4 | E3 B3 E4 G4 B3 | A2 E3 A3 C4 E3 | F3 C4 A3 C4 F3 | B2 F#3 B3 D#4 F#3 |
                G3 D4 G4 B4 D4 | F3 C4 F4 A4 C4 | F3 C4 F4 A4 C4 | E3 B3 E4 G4 B3 | A2 E3 A3 C4 E3 | E3 B3 E4 G4 B3 | F3 C4 B2 F#3 D#4 | E3 B3 E4 G4 B3 |
                """) { Volume = 1.1f, Loudness = 0.44f },
            new(new Drum(), "E2 . . . . | . | E2 . . E2 . | . |") { Volume = 0.5f, Loudness = 0.34f },
        ],
    };
}
