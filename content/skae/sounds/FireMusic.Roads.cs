/*
 * Holds the looping music for places on the way, written as text and built once when the class is
 * initialised. Each tune is a set of staves played by different instruments, with bars divided by
 * upright strokes, and Then adds a further group of staves to the tune it is called on. Most go
 * through OfAPlace for their common settings, while Mystery sets its own because its name lacks
 * the shared prefix and its volume and sway differ. The first number in a loudness curve counts
 * bars, so a sixteen-bar stave ends its curve at 16; add or drop bars and those points must move
 * too. Staves that sound together have to agree on their harmony bar by bar.
 */
using Workshop;

namespace Content.Skae;

// From the ash road to the battlefield. The tune has five beats, and each place stumbles over them in its own way.
public static partial class FireMusic
{
    /// <summary>Ash falls, and something turns over below it.</summary>
    public static readonly Tune AshRoad = OfAPlace("ash_road", beatsPerMinute: 84, beats: 5, new(3, 0.32f, Softness: 5000),
        new(new Flute(), """
            E5 - F5 E5 B4 | E5 - - - . | . | . | G5 - F5 E5 D5 | F5 E5 - - . | . | . | E5 - F5 E5 B4 | C5 - D5 E5 - | D5 - C5 B4 A4 | B4 - - - . | . | . | . | . |
            """) { Volume = 0.6f, Loudness = 0.36f },
        new(new Lute { RingsOn = 1 }, """
            E3 . B3 . G4 | E3 . B3 . F4 | E3 . B3 . E4 | C3 . G3 . E4 | C3 . G3 . D4 | F3 . C4 . A3 | E3 . B3 . G3 | E3 . B3 . F#3 |
            E3 . B3 . G4 | A2 . E3 . C4 | F3 . C4 . A3 | B2 . F#3 . D#4 | C3 . G3 . D4 | F3 . C4 . A3 | E3 . B3 . G3 | E3 . B3 . F#3 |
            """) { Volume = 0.7f, IsWide = true, Loudness = 0.4f },
        new(new Choir(), ". | . | . | . | . | . | . | . | E2+B2 | A2+E3 | F2+C3 | B2+F#3 | C3+G3 | F2+C3 | E2+B2 | . |") { Volume = 0.5f, IsWide = true, Loudness = [(8, 0.24f), (11, 0.5f), (15, 0.2f)] },
        new(new HandDrum(), "E2 . . . A3 | . . B3 E2 . |") { Volume = 0.45f, Loudness = 0.4f })
        .Then(
            // It has found a better side to lie on.
            new(new Horn(), "E3 - F3 E3 - | B2 - - - . | D3 - - C3 - | B2 - - - . |") { Volume = 0.5f, Loudness = 0.38f },
            new(new Choir(), "E2+B2 | - | F2+C3 | E2+B2 |") { Volume = 0.5f, IsWide = true, Loudness = 0.2f });

    /// <summary>For the first steps, and for whatever nobody can explain yet.</summary>
    public static readonly Tune Mystery = new Tune("music_mystery")
    {
        BeatsPerMinute = 66, Beats = 5, Loops = true, Volume = 0.5f, Sway = 0.08f, Room = new(4, 0.4f, Size: 1.7f, Softness: 4200),
        Staves =
        [
            new(new Choir(), "E3+B3 | - | F3+C4 | E3+B3 | D3+A3 | - | F3+C4 | E3+B3") { Volume = 0.55f, IsWide = true, Loudness = [(0, 0.24f), (3, 0.4f), (5, 0.26f), (8, 0.24f)] },
            new(new Chimes(), "E6 . . . . | . . B5 . . | . . . . C6 | . | . D6 . . . | . . . A5 . | F5 . . . . | . . E5 . .") { Volume = 0.26f, Loudness = 0.34f },
            new(new Horn(), ". | . | . | . | E3 - F3 E3 B2 | D3 - - - . | . | .") { Volume = 0.45f, Loudness = 0.34f },
        ],
    }.Then(
            new(new Chimes(), "B5 . . . . | . . C6 . . | . . . . G5 | . | A5 . . . . | . . F5 . . | . . . D#6 . | .") { Volume = 0.26f, Loudness = 0.34f },
            new(new Choir(), "A2+E3 | - | C3+G3 | - | F2+C3 | D3+A3 | B2+F#3 | -") { Volume = 0.55f, IsWide = true, Loudness = [(0, 0.24f), (5, 0.4f), (8, 0.24f)] },
            new(new HandDrum(), "E2 . . . A3 | . | . . E2 . . | .") { Volume = 0.6f, Loudness = 0.36f });

    /// <summary>A forge keeps the time, and so for once there are four beats. Whoever has nothing to hammer plays along.</summary>
    public static readonly Tune Camp = OfAPlace("camp", beatsPerMinute: 86, beats: 4, new(1.2f, 0.17f, Size: 0.7f, Softness: 4000),
        new(new Lute { RingsOn = 0.4f }, """
            E4 . F4 . G4 . B4 . | A4 - . G4 E4 . . . | F4 . G4 . A4 . C5 . | B4 - . . . . . . | E5 . D5 . B4 . G4 . | A4 - . B4 C5 . . . | B4 . A4 . G4 . F#4 . | E4 - . . . . . . |
            G4 . B4 . D5 . B4 . | C5 - . B4 A4 . . . | F4 . A4 . C5 . A4 . | B4 - . A4 G4 . . . | E4 . G4 . B4 . D5 . | C5 - . A4 F4 . . . | E4 . F4 . D#4 . F#4 . | E4 - . . . . . . |
            """) { Volume = 1.1f, Pan = 0.4f, Loudness = [(0, 0.42f), (4, 0.42f), (8, 0.46f)] },
        new(new Lute { RingsOn = 0.8f }, ". | . | . | . | G3 . D4 . | F3 . C4 . | B2 . F#3 . | E3 . B3 . | E3 . B3 . | A2 . E3 . | F3 . C4 . | G3 . D4 . | E3 . B3 . | F3 . C4 . | B2 . F#3 . | E3 . B3 . |") { Volume = 0.57f, IsWide = true, Loudness = 0.4f },
        new(new Chimes(), "E5 . . . | . . B4 . | E5 . . . | . . B4 B4 |") { Volume = 0.22f, Loudness = 0.4f })
        .Then(
            new(new HandDrum(), "E2! . B3 A3 . B3 E2 . | E2! . B3 . E2 A3 B3 . |") { Volume = 0.3f, Loudness = 0.42f },
            new(new Flute(), "E5 - - - C5 - - - | B4 - - - G5 - - . | A5 - - - F5 - - - | D5 - - - B4 - - . | F5 - - - D5 - - - | E5 - - - G5 - - . | F#5 - - - D#5 - - - | E5 - - - - - . . |") { Volume = 0.6f, Loudness = 0.42f },
            new(new Choir(), "A3+C4+E4 | G3+B3+E4 | F3+A3+C4 | G3+B3+D4 | F3+A3+D4 | G3+B3+E4 | F#3+B3+D#4 | G3+B3+E4 |") { Volume = 0.4f, IsWide = true, Loudness = 0.28f },
            new(new Lute { RingsOn = 0.4f }, """
                C5 - B4 A4 G4 . A4 . | B4 - . . . . E4 . | A4 - G4 F4 E4 . F4 . | G4 - . . . . D4 . | F4 - E4 D4 C4 . D4 . | E4 . G4 . B4 . A4 . | G4 . F#4 . D#4 . F#4 . | E4 - . . . . . . |
                """) { Volume = 1.1f, Pan = 0.4f, Loudness = 0.5f },
            new(new Lute { RingsOn = 0.8f }, "A2 . E3 . | E3 . B3 . | F3 . C4 . | G3 . D4 . | D3 . A3 . | E3 . B3 . | B2 . F#3 . | E3 . B3 . |") { Volume = 0.57f, IsWide = true, Loudness = 0.46f })
        .Then(
            // The iron has gone cold, and has to lie in the fire for a while.
            new Stave(new Lute { RingsOn = 1 }, "B3 . G3 . E3 . G3 . | A3 - . . C4 . . . | B3 . G3 . F#3 . D#3 . | E3 - . . B3 . . . |") { Volume = 1.1f, Loudness = 0.46f });

    /// <summary>The road home branches off here. Play it straight.</summary>
    public static readonly Tune Ridge = OfAPlace("ridge", beatsPerMinute: 62, beats: 4, new(3.8f, 0.36f, Size: 1.5f, Softness: 5500),
        new(new Flute(), """
            E5 - - D5 | B4 - - . | C5 - - B4 | G4 - - . | A4 - B4 C5 | E5 - D5 B4 | A4 - G4 F4 | E4 - - . |
            G5 - - F#5 | D5 - - . | E5 - - D5 | B4 - - . | C5 - D5 E5 | G5 - F#5 D5 | E5 | - - - . |
            """) { Volume = 0.6f, Pan = 0.2f, Loudness = [(0, 0.34f), (8, 0.4f), (13, 0.46f), (16, 0.28f)] },
        new(new Lute { RingsOn = 1 }, """
            . | . | . | . | A2 E3 A3 C4 | G2 D3 G3 B3 | F3 C4 A3 C4 | E3 B3 E4 G4 |
            E3 B3 E4 G4 | G3 D4 G4 B4 | C3 G3 C4 E4 | E3 B3 E4 G4 | A2 E3 A3 C4 | G2 D3 G3 B3 | A2 E3 A3 C4 | E3 B3 E4 G4 |
            """) { Volume = 0.9f, Loudness = [(4, 0.34f), (8, 0.4f), (16, 0.36f)] },
        // Who takes it is greeted from the other side.
        new(new Horn(), """
            . | . | . | . | . | . | . | . |
            E3 | G3 - - . | C4 - - . | G3 - - . | A3 - - C4 | B3 - - G3 | A3 | B3 - - . |
            """) { Volume = 0.5f, Loudness = [(8, 0.34f), (13, 0.48f), (16, 0.34f)] },
        new(new Choir(), """
            . | . | . | . | A2+E3 | G2+D3 | F3+A3 | E3+B3 |
            E3+G3+B3 | G3+B3+D4 | G3+C4+E4 | E3+G3+B3 | E3+A3+C4 | D3+G3+B3 | E3+A3+C4 | E3+G3+B3 |
            """) { Volume = 0.4f, IsWide = true, Loudness = [(4, 0.18f), (8, 0.22f), (13, 0.34f), (16, 0.2f)] })
        .Then(
            // One could still turn round.
            new(new Lute { RingsOn = 1 }, "G2 D3 G3 B3 D4 B3 G3 D3 | D3 A3 D4 F#4 A4 F#4 D4 A3 | C3 G3 C4 E4 G4 E4 C4 G3 | B2 F#3 B3 D#4 F#4 - - . |") { Volume = 0.9f, Loudness = 0.38f },
            new(new Chimes(), "G5 - - B5 | A5 - F#5 - | E5 - - G5 | F#5 - - . |") { Volume = 0.24f, Loudness = 0.36f });

    /// <summary>On the tips of one's toes.</summary>
    public static readonly Tune Cave = OfAPlace("cave", beatsPerMinute: 76, beats: 5, new(4.2f, 0.42f, Size: 1.8f, Softness: 3600),
        new(new Lute(), "E3 . . B3 . | . . F3 . . | E3 . . C4 . | . . B3 . . | D3 . . A3 . | . . F3 . . | E3 . . G3 . | . . . . . |") { Loudness = 0.4f },
        new(new Choir(), "E2+B2 | - | F2+C3 | - | D3+A3 | - | E2+B2 | - |") { Volume = 0.5f, IsWide = true, Loudness = [(0, 0.18f), (8, 0.24f)] },
        new(new Chimes(), ". . . . B5 | . | . . . E6 . | . | . . A5 . . | . | . . . . F5 | . |") { Volume = 0.22f, Loudness = 0.3f })
        .Then(
            // There is another pair of feet. Neither of the two would call it running.
            new(new HandDrum(), "E2 . . A3 . | . . B3 . . | E2 . . A3 . | . B3 . . A3 | E2 . A3 . B3 | E2 . A3 . B3 | E2 A3 B3 E2 B3 | E2 . . . . |") { Volume = 0.3f, Loudness = [(0, 0.36f), (7, 0.42f)] },
            new(new Lute(), "E3 . F3 . G3 | . . E3 . . | A3 . G3 . F3 | . . E3 . . | C3 E3 G3 C4 G3 | F3 A3 C4 F4 C4 | D3 F3 A3 D4 F4 | B2 . . . . |") { Loudness = 0.4f },
            new(new Choir(), "A2+E3 | - | F2+C3 | - | G3+C4+E4 | F3+A3+C4 | F3+A3+D4 | F#3+B3+D#4 |") { Volume = 0.5f, IsWide = true, Loudness = [(0, 0.22f), (4, 0.24f), (7, 0.4f), (8, 0.26f)] });

    /// <summary>Ysolde counts planks. Two lutes march, a little faster than she would admit.</summary>
    public static readonly Tune SiegeYard = OfAPlace("siege_yard", beatsPerMinute: 104, beats: 4, new(1.6f, 0.2f),
        new(new Lute(), """
            E4 . E4 F4 G4 . E4 . | B4 . A4 G4 F#4 . D4 . | E4 . E4 F4 G4 . B4 . | A4 . G4 F4 E4 . . . | G4 . G4 A4 B4 . G4 . | D5 . C5 B4 A4 . F4 . | E4 . G4 . F#4 . D#4 . | E4 . . . . . . . |
            E4 . B4 . E4 . B4 . | G4 . E4 . D4 . . . | D4 . A4 . D4 . A4 . | G4 . E4 . B3 . . . | C4 . E4 . A4 . E4 . | G4 . E4 . B4 . . . | A4 . E4 . F#4 . D#4 . | B4 . . . . . . . |
            B4 . B4 C5 D5 . B4 . | G4 . A4 B4 E4 . . . | A4 . A4 B4 C5 . A4 . | F4 . G4 A4 D4 . . . | G4 . G4 A4 B4 . D5 . | E5 . D5 C5 B4 . A4 . | F#4 . A4 . F#4 . D#4 . | E4 . . . . . . . |
            """) { Volume = 1.1f, Pan = 0.4f, Loudness = [(0, 0.46f), (7, 0.46f), (8, 0.36f), (15, 0.36f), (16, 0.5f)] },
        new(new Lute(), """
            E3 B3 E3 B3 | D3 A3 D3 A3 | E3 B3 E3 B3 | F3 C4 E3 B3 | G3 D4 G3 D4 | F3 C4 D3 A3 | C3 G3 B2 F#3 | E3 B3 E3 . |
            E3 B3 E3 B3 | E3 B3 E3 B3 | D3 A3 D3 A3 | E3 B3 E3 B3 | A2 E3 A2 E3 | E3 B3 E3 B3 | A2 E3 B2 F#3 | B2 F#3 B2 D#3 |
            G3 D4 G3 D4 | E3 B3 E3 B3 | F3 C4 F3 C4 | D3 A3 D3 A3 | G3 D4 G3 D4 | C3 G3 C3 G3 | B2 F#3 B2 F#3 | E3 B3 E3 . |
            """) { Volume = 0.7f, IsWide = true, Loudness = 0.42f },
        // The gate thinks nothing of it.
        new(new Horn(), """
            . | . | . | . | . | . | . | . |
            E3 - - - - - G3 - | B3 - - - A3 - . . | A3 - - - F3 - D3 - | E3 - - - - - . . | A3 - - - - - C4 - | B3 - - - G3 - . . | C4 - - - B3 - A3 - | B3 - - - - - . . |
            . | . | . | . | . | . | . | . |
            """) { Volume = 0.5f, Loudness = 0.38f },
        new(new HandDrum(), "E2 . B3 . E2 E2 B3 . | E2 . B3 A3 E2 . B3 B3 |") { Volume = 0.6f, Loudness = 0.42f })
        .Then(
            // One is missing. She counts again.
            new Stave(new Lute(), "E4 . E4 . E4 . . . | F4 . G4 . E4 . . . | D4 . D4 . D4 . . . | E4 . F4 . D4 . . . | C4 . E4 . G4 . E4 . | A4 . G4 . E4 . . . | F#4 . D#4 . B3 . . . | E4 - - - . . . . |")
            { Pan = 0.4f, Loudness = 0.38f });

    /// <summary>Whoever fought here has forgotten why, but not the tune.</summary>
    public static readonly Tune Battlefield = OfAPlace("battlefield", beatsPerMinute: 74, beats: 5, new(3.4f, 0.35f, Size: 1.4f),
        new(new Horn(), "E3 - F3 E3 B2 | E3 - - - . | G3 - F3 E3 D3 | E3 - - - . | . | . | . | . | B3 - C4 B3 F#3 | G3 - - - . | A3 - G3 F3 E3 | B2 - - - . | . | . | . | . |") { Volume = 0.6f, Pan = 0.5f, Loudness = 0.42f },
        new(new Flute(), ". | . | . | . | E5 - F5 E5 B4 | C5 - D5 E5 - | D5 - C5 B4 A4 | B4 - - - . | . | . | . | . | G5 - F5 E5 - | D5 - C5 A4 - | C5 - A4 F#4 - | E4 - - - . |") { Volume = 0.5f, Pan = 0.6f, Loudness = 0.34f },
        new(new Lute { RingsOn = 1 }, """
            . | . | . | . | A2 . E3 C4 . | F3 . C4 A4 . | D3 . A3 F4 . | B2 . F#3 D#4 . |
            E3 . B3 E4 . | E3 . B3 G4 . | C3 . G3 E4 . | E3 . B3 E4 . | A2 . E3 C4 . | F3 . C4 A4 . | D3 . A3 F#4 . | E3 . B3 G4 . |
            """) { Volume = 0.64f, IsWide = true, Loudness = 0.42f },
        // Then all of them have it, for as long as it takes to remember what it was for.
        new(new Choir(), """
            . | . | . | . | . | . | . | . |
            E3+B3 | E3+G3+B3 | G3+C4+E4 | E3+B3+E4 | E3+A3+C4 | F3+A3+C4 | F#3+A3+D4 | E3+G3+B3 |
            """) { Volume = 0.5f, IsWide = true, Loudness = [(8, 0.3f), (11, 0.5f), (16, 0.24f)] },
        new(new Drum(), "E2 . . E2 . | . . . . . |") { Volume = 0.5f, Pan = 0.3f, Loudness = [(0, 0.3f), (8, 0.34f), (11, 0.5f), (16, 0.3f)] })
        .Then(
            // Something sings that has its nest in a helmet.
            new(new Flute(), "E5 G5 C6 - . | . . G5 A5 B5 | C6 - A5 F5 . | . . A5 F#5 - |") { Volume = 0.5f, Loudness = 0.36f },
            new(new Lute { RingsOn = 1 }, "C3 . G3 E4 . | E3 . B3 G4 . | F3 . C4 A4 . | B2 . F#3 D#4 . |") { Volume = 0.64f, IsWide = true, Loudness = 0.34f });

    /// <summary>
    /// Gives the places one name prefix, volume and sway, so that they differ only in tempo, beats,
    /// room and staves; a change here is heard in each tune built through it, from AshRoad to
    /// Lullaby, but not in Mystery, Battle or GreatBattle. The place becomes the end of the sound's
    /// name: "camp" gives music_skae_camp, so renaming it renames the sound. Balance between
    /// instruments belongs on the staves, as the volume here is for the whole tune. At 84 beats a
    /// minute and five beats to the bar, a bar of AshRoad lasts about 3.6 seconds and its sixteen
    /// bars about 57. The tune is returned so that callers can chain Then.
    /// </summary>
    static Tune OfAPlace(string place, float beatsPerMinute, int beats, Room room, params Stave[] staves) =>
        new("music_skae_" + place) { BeatsPerMinute = beatsPerMinute, Beats = beats, Loops = true, Volume = 0.75f, Sway = 0.07f, Room = room, Staves = staves };
}
