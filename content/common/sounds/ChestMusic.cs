using Workshop;

namespace Content;

/// <summary>What is heard in front of the chests that cost something.</summary>
public static class ChestMusic
{
    /// <summary>A lute on tiptoe, and a flute that wonders what is inside.</summary>
    public static readonly Tune Wondering = new("music_magic_chest")
    {
        BeatsPerMinute = 104,
        Loops = true,
        Volume = 0.5f,
        Room = new(1.8f, 0.22f, Size: 0.8f, Softness: 5500),
        Staves =
        [
            new(new Lute { RingsOn = 0.15f }, """
                D3 A3 F3 A3 | D3 A3 F3 A3 | Bb2 G3 D3 G3 | A2 G3 E3 G3 | D3 A3 F3 A3 | C3 A3 F3 A3 | Bb2 G3 E3 G3 | A2 E3 A3 . |
                G2 Bb3 D3 Bb3 | D3 A3 F3 A3 | C3 G3 E3 G3 | F2 A3 C3 A3 | Bb2 F3 D3 F3 | G2 G3 E3 G3 | A2 G3 E3 G3 | D3 A2 D3 . |
                """)
            { Volume = 0.7f, IsWide = true, Loudness = 0.45f },
            new(new Flute(), """
                D5 . F5 . A5 - G5 F5 | E5 F5 D5 . | G5 . Bb5 . A5 - G5 F5 | E5 - - . | D5 . F5 . A5 - Bb5 A5 | C6 - A5 . | G5 F5 E5 G5 | E5 - . . |
                Bb5 - A5 G5 | A5 . F5 . | G5 - F5 E5 | F5 . A5 . | D5 E5 F5 . F5 G5 A5 . | Bb5 - G5 . | A5 G5 E5 . | D5 - . . |
                """)
            { Volume = 0.6f, Loudness = 0.32f },
        ],
    };
}
