/*
 * Builds the cries of wolves and goblins from three voices. Their Shout gives layers, which an
 * effect takes alone or spreads together with others, shifted by a start time. Growl adds a
 * rolling tone and a snap.
 */
using Workshop;
using static Content.Voice;

namespace Content;

/// <summary>Wolves and goblins.</summary>
public static class MinionCries
{
    /// <summary>
    /// These must stay above the arrays: static fields are filled in the order of the text, and the
    /// arrays call Shout on them.
    /// </summary>
    static readonly Voice wolf = new(92, 0.55f, 0.85f), whelp = new(430, 0.2f, 1.1f), goblin = new(235, 0.5f, 1.18f);

    /// <summary>
    /// The second number is a pitch factor, the first only ends the name.
    /// </summary>
    public static readonly SoundEffect[] WolfGrowls = [Growl(0, 1), Growl(1, 0.87f), Growl(2, 1.15f)];

    /// <summary>
    /// The second yelp breaks in two, the latter part quieter.
    /// </summary>
    public static readonly SoundEffect[] WolfYelps =
    [
        new("wolf_yelp0") { Volume = 0.32f, Layers = whelp.Shout(E, O, 0.26f, 1.9f) },
        new("wolf_yelp1") { Volume = 0.32f, Layers = [.. whelp.Shout(E, E, 0.14f, 1.7f), .. whelp.Shout(U, O, 0.24f, 1.4f, at: 0.16f, volume: 0.7f)] },
    ];

    /// <summary>
    /// Different starts chain shouts into one cry.
    /// </summary>
    public static readonly SoundEffect[] GoblinShouts =
    [
        new("goblin_shout0") { Volume = 0.38f, Layers = [.. goblin.Shout(E, Ae, 0.2f, 1.3f), .. goblin.Shout(A, Ae, 0.34f, 1.6f, at: 0.17f)] },
        new("goblin_shout1") { Volume = 0.38f, Layers = goblin.Shout(Ae, E, 0.45f, 1.5f) },
        // It laughs.
        new("goblin_shout2")
        {
            Volume = 0.38f,
            Layers = [.. goblin.Shout(E, E, 0.11f, 1.5f), .. goblin.Shout(E, E, 0.11f, 1.4f, at: 0.13f), .. goblin.Shout(E, Ae, 0.12f, 1.3f, at: 0.26f), .. goblin.Shout(Ae, A, 0.26f, 1.15f, at: 0.4f)],
        },
    ];

    /// <summary>
    /// Both are single shouts, a little quieter than the battle cries.
    /// </summary>
    public static readonly SoundEffect[] GoblinCries =
    [
        new("goblin_pain0") { Volume = 0.34f, Layers = goblin.Shout(A, E, 0.3f, 2) },
        new("goblin_pain1") { Volume = 0.34f, Layers = goblin.Shout(O, U, 0.36f, 1.6f, breath: 0.4f) },
    ];

    // It rolls in the throat, and ends in a snap of the jaws.
    static SoundEffect Growl(int number, float pitch) => new("wolf_growl" + number)
    {
        Volume = 0.5f,
        Layers =
        [
            new Tone
            {
                // The factor moves the throat and the snap, not the resonances or the shout: at
                // 0.87 it climbs from 54 to 80. It fades until 0.74, while the shout begins at
                // 0.68, so no gap opens.
                Pitch = [(0, 62 * pitch), (0.4f, 78 * pitch), (0.7f, 92 * pitch)], Buzz = 1, Roughness = 0.75f, Strain = 1.2f, Flutter = [(0, 22), (0.7f, 31)],
                Resonances = [new([(0, 330), (0.7f, 520)], 3), new([(0, 1050), (0.7f, 1400)], 4, 0.6f), new(2500, 5, 0.35f)], UpTo = 4500,
                Loudness = [(0, 0), (0.15f, 0.7f), (0.6f, 1), (0.74f, 0)],
            },
            .. wolf.Shout(O, A, 0.17f, 1.7f, breath: 0.5f, at: 0.68f),
            new Struck { At = 0.86f, Volume = 0.3f, Pitch = 1900 * pitch, Loudness = [(0, 0.8f), (0.002f, 1), (0.06f, 0)], Tones = [(1, 1, 0.03f), (1.7f, 0.7f, 0.02f)] },
        ],
    };
}
