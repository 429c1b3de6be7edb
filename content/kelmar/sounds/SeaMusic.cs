using Workshop;

namespace Content.Kelmar;

/// <summary>The tune of the sea world, a shanty that forgets to end: for the title, for each zone and for fighting.</summary>
public static partial class SeaMusic
{
    /// <summary>Everybody hauls at once.</summary>
    public static readonly Tune Battle = new("music_kelmar_battle")
    {
        BeatsPerMinute = 168, Beats = 3, Loops = true, Volume = 0.5f, Sway = 0, Room = new(1.5f, 0.2f, Softness: 7500),
        Staves =
        [
            new(new Flute(), """
                D5 - B4 G4 - A4 | B4 - - D5 - - | C5 - A4 F4 - G4 | A4 - - - - . | D5 - B4 G4 - A4 | B4 - D5 G5 - F5 | E5 - C5 A4 - F#4 | G4 - - - - . |
                G5 - - F5 - D5 | E5 - C5 D5 - - | F5 - - E5 - C5 | D5 - B4 G4 - - | G5 - A5 B5 - G5 | A5 - F5 D5 - F5 | E5 - D5 C5 - A4 | G4 - - - - . |
                """)
            { Volume = 0.75f, Pan = 0.15f },
            new(new Lute(), """
                G2! G3 B3 D3! G3 B3 | G2! G3 B3 D3! G3 B3 | F2! F3 A3 C3! F3 A3 | D3! D3 A3 D3! F#3 A3 | G2! G3 B3 D3! G3 B3 | G2! G3 B3 F3! G3 D4 | C3! E3 A3 D3! F#3 A3 | G2! D3 G3 B3! A3 F#3 |
                G2! G3 D4 G2! G3 B3 | C3! C3 G3 C3! E3 G3 | F2! F3 C4 F2! F3 A3 | G2! G3 D4 G2! G3 B3 | E3! E3 B3 E3! G3 B3 | D3! D3 A3 D3! F3 A3 | C3! E3 A3 D3! F#3 A3 | G2! D3 G3 B3! A3 F#3 |
                """)
            { Volume = 0.5f, Pan = -0.2f, Loudness = 0.75f },
            new(new Drum(), "D2! . D2 A2 . D2 | D2! . . A2 . A2") { Volume = 0.34f, Loudness = 0.6f },
        ],
    };

    /// <summary>The same at twice the weight: the voices have it, and something very large moves below them.</summary>
    public static readonly Tune GreatBattle = new("music_kelmar_great_battle")
    {
        BeatsPerMinute = 150, Beats = 3, Loops = true, Volume = 0.5f, Sway = 0, Room = new(2.2f, 0.25f, Softness: 6500),
        Staves =
        [
            new(new Choir(), """
                G3+D4+G4 - - F4 - D4 | C3+G3+E4 - - - - - | F3+C4+F4 - - E4 - C4 | G3+D4 - - - - - | G3+D4+G4 - A4 Bb4 - G4 | F3+C4+A4 - F4 D4 - - | Eb3+Bb3+G4 - - F4 - Eb4 | D3+A3+D4 - - - - - |
                """)
            { Volume = 0.6f, IsWide = true, Loudness = 0.8f },
            new(new Horn(), "G2 | C3 | F2 | G2 | G2 | F2 | Eb2 | D2") { Volume = 0.5f, Pan = -0.2f },
            new(new Lute(), """
                G2! G2 D3 G2! Bb2 D3 | C3! C3 G3 C3! E3 G3 | F2! F2 C3 F2! A2 C3 | G2! G2 D3 G2! B2 D3 | G2! G2 D3 G2! Bb2 D3 | F2! F2 C3 F2! A2 C3 | Eb2! Eb2 Bb2 Eb2! G2 Bb2 | D2! D3 A2 D3! F#3 A3 |
                """)
            { Volume = 0.5f, Pan = 0.2f, Loudness = 0.8f },
            new(new Drum(), "D2! D2 . D2! . D2 | D2! . D2 D2! D2 D2") { Volume = 0.4f, Loudness = 0.7f },
        ],
    };
}
