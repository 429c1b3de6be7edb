using Workshop;

namespace Content.Kelmar;

/// <summary>The tune of the sea world, a shanty that forgets to end: for the title, for each zone and for fighting.</summary>
public static partial class SeaMusic
{
    /// <summary>It plays over the title, and while a scene looks far. Each world has its own.</summary>
    public static readonly Tune Title = new("music_kelmar_title")
    {
        BeatsPerMinute = 78, Beats = 3, Loops = true, Volume = 0.75f, Sway = 0.1f, Room = new(3.4f, 0.36f, Size: 1.5f, Softness: 6000),
        Staves =
        [
            new(new Choir(), """
                D4 - B3 G3 - A3 | B3 - - - - - | C4 - A3 F3 - G3 | A3 - - - - - | D4 - B3 G3 - A3 | B3 - D4 G4 - F4 | E4 - C4 A3 - F#3 | G3 - - - - . |
                G4 - - F4 - D4 | E4 - C4 D4 - - | F4 - - E4 - C4 | D4 - B3 G3 - - | G4 - A4 B4 - G4 | A4 - F4 D4 - F4 | E4 - D4 C4 - A3 | G3 - - - - . |
                """) { Volume = 0.75f, IsWide = true, Loudness = [(0, 0.5f), (5.5f, 0.72f), (8, 0.55f), (13, 0.8f), (16, 0.5f)] },
            new(new Choir(), "G2+D3 | - | F2+C3 | D3+A3 | G2+D3 | G2+D3 | C3+G3 | G2+D3 | G2+D3 | C3+G3 | F2+C3 | G2+D3 | E3+B3 | D3+A3 | C3+G3 | G2+D3") { Volume = 0.4f, IsWide = true, Loudness = 0.4f },
            new(new Lute(), """
                G2 D3 G3 B3 D4 B3 | G2 D3 G3 B3 D4 B3 | F2 C3 F3 A3 C4 A3 | D3 A3 D4 F#4 A4 F#4 | G2 D3 G3 B3 D4 B3 | G2 D3 G3 B3 F4 B3 | C3 G3 C4 D3 A3 F#4 | G2 D3 G3 B3 D4 B3 |
                G2 D3 G3 B3 D4 B3 | C3 G3 C4 E4 G4 E4 | F2 C3 F3 A3 C4 A3 | G2 D3 G3 B3 D4 B3 | E3 B3 E4 G4 B4 G4 | D3 A3 D4 F4 A4 F4 | C3 G3 C4 D3 A3 F#4 | G2 D3 G3 B3 D4 G4 |
                """) { Volume = 1.1f, Loudness = 0.46f },
            new(new Flute(), ". | . | . | . | . | . | . | . . . . . D5 | G5 - - D5 - - | E5 - - - - . | F5 - - C5 - - | D5 - - - - . | B5 - - G5 - - | A5 - - - - . | G5 - - F#5 - - | G5 - - - - .") { Volume = 0.4f, Loudness = 0.4f },
        ],
    };
}
