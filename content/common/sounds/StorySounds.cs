/*
 * Builds sounds for the stories out of layers of noise, struck tones, hums and voice. A layer's
 * curves are lists of time and value, and its At shifts when it comes in, so a sound is composed
 * by overlapping them: PortalOpens draws in air, starts four hums 0.15 apart and puts a thud at
 * 0.85, where the air is loudest. Orvin computes its seven notes as semitone steps, 1174.66 times
 * 2 to the power n/12, so the last step, 19, gives about 3520. The effects are static fields made
 * once, while ysolde and Hum below are helpers that run whenever an initialiser asks for them.
 */
using Workshop;
using static Content.Voice;

namespace Content;

/// <summary>What the stories of all worlds have: the two who come along, magic, wind and a blast.</summary>
public static class StorySounds
{
    /// <summary>A ball of snow meets something, and is no more.</summary>
    public static readonly SoundEffect Snowball = new("snowball_tap")
    {
        Volume = 0.5f,
        Layers = [BodySounds.Thud(0, 0.5f, 260, 120, 0.07f), BodySounds.Snow(0, 1, 0.22f, 1700)],
    };

    /// <summary>The gate of a fort is blown to pieces.</summary>
    public static readonly SoundEffect DoorExplodes = new("explosion_door")
    {
        Volume = 0.95f,
        Room = new(2.4f, 0.22f, Size: 1.4f, Softness: 3000),
        Layers =
        [
            BodySounds.Thud(0, 1, 130, 27, 1),
            new Noise { Volume = 1, Strain = 1.5f, UpTo = [(0, 9000), (0.1f, 2500), (0.5f, 600), (1.3f, 150)], Loudness = [(0, 1), (0.12f, 0.8f), (0.5f, 0.4f), (1.4f, 0)] },
            new Noise
            {
                At = 0.15f, Volume = 0.5f, Strain = 0.7f, Grains = [(0, 900), (0.5f, 300), (1.6f, 25)],
                Resonances = [new(520, 5), new(980, 6, 0.9f), new(1800, 6, 0.7f)], Loudness = [(0, 0.6f), (0.2f, 1), (0.8f, 0.6f), (1.7f, 0)],
            },
        ],
    };

    /// <summary>Far below, the Wyrm turns over.</summary>
    public static readonly SoundEffect TurnsOver = new("wyrm_turns_over")
    {
        Volume = 0.9f,
        Room = new(2.6f, 0.25f, Size: 1.6f, Softness: 1800),
        Layers =
        [
            new Noise { Volume = 1, Strain = 1.2f, UpTo = [(0, 90), (0.9f, 260), (2.4f, 70)], Flutter = [(0, 9), (1, 14), (2.4f, 6)], Loudness = [(0, 0), (0.7f, 1), (1.5f, 0.7f), (2.6f, 0)] },
            BodySounds.Thud(0.75f, 0.9f, 70, 26, 1.1f),
            // Pebbles come down.
            new Noise { At = 0.9f, Volume = 0.35f, Grains = [(0, 160), (0.8f, 60), (2, 8)], Resonances = [new(700, 4), new(1700, 5, 0.6f)], Loudness = [(0, 0.5f), (0.2f, 1), (2, 0)] },
        ],
    };

    /// <summary>A door of light: air is drawn in, and a chord stays.</summary>
    public static readonly SoundEffect PortalOpens = new("open_portal")
    {
        Volume = 0.7f, IsTuned = true,
        Room = new(2.8f, 0.35f, Size: 1.4f, Softness: 7000),
        Layers =
        [
            new Noise { Volume = 0.6f, Resonances = [new([(0, 250), (0.9f, 2600), (1.8f, 900)], 2.5f)], Loudness = [(0, 0), (0.85f, 1), (1.8f, 0)] },
            Hum(0.3f, 146.83f, 0.8f), Hum(0.45f, 220, 0.7f), Hum(0.6f, 293.66f, 0.6f), Hum(0.75f, 440, 0.4f),
            BodySounds.Thud(0.85f, 0.8f, 95, 40, 0.7f),
        ],
    };

    /// <summary>The wizard is here, or was.</summary>
    public static readonly SoundEffect Orvin = new("orvin")
    {
        Volume = 0.6f, IsTuned = true,
        Room = new(2, 0.3f, Softness: 8000),
        Layers =
        [
            new Noise { Volume = 0.5f, Resonances = [new([(0, 900), (0.16f, 4200), (0.5f, 1500)], 2)], Loudness = [(0, 0), (0.14f, 1), (0.5f, 0)] },
            .. Enumerable.Range(0, 7).Select(i => new Struck
            {
                At = 0.1f + 0.055f * i, Volume = 0.55f - 0.04f * i, Pitch = 1174.66f * MathF.Pow(2, new[] { 0, 3, 7, 10, 12, 15, 19 }[i] / 12f),
                Loudness = [(0, 0), (0.004f, 1), (1, 0)], Tones = [(1, 1, 0.9f), (2.76f, 0.25f, 0.3f)],
            }),
            BodySounds.Thud(0.12f, 0.5f, 160, 70, 0.2f),
        ],
    };

    /// <summary>Ysolde laughs softly.</summary>
    public static readonly SoundEffect YsoldesSmile = new("ysolde_smile")
    {
        Volume = 0.4f,
        Layers =
        [
            .. ysolde.Shout(E, E, 0.1f, 1.15f, breath: 0.6f, volume: 0.7f), .. ysolde.Shout(A, E, 0.12f, 1.25f, breath: 0.5f, at: 0.15f),
            .. ysolde.Shout(A, A, 0.12f, 1.1f, breath: 0.5f, at: 0.3f, volume: 0.8f), .. ysolde.Shout(A, U, 0.2f, 1, breath: 0.7f, at: 0.45f, volume: 0.5f),
        ],
    };

    /// <summary>Wind over an open slope, with gusts and drifting crystals.</summary>
    public static readonly SoundEffect Wind = new("ambient_wind")
    {
        Volume = 0.5f,
        Loops = true,
        IsWide = true,
        Layers =
        [
            new Noise
            {
                // The sound loops, so a curve must end on the value it began with or the seam
                // would be heard: here 210 at 0 and again at 22, and loudness 0.75 at both ends.
                // The three layers below keep the same rule and the same length of 22. Their
                // loudness peaks at 13.5, close to the peak at 13 here, so that the layers swell
                // together as one gust. Move a peak in one layer and the others should move with
                // it.
                Resonances = [new([(0, 210), (5, 330), (9, 240), (14, 390), (18, 250), (22, 210)], 1.1f)],
                Loudness = [(0, 0.75f), (4, 0.9f), (7, 0.7f), (13, 1), (17, 0.8f), (22, 0.75f)],
            },
            // Gusts within the gusts.
            new Noise
            {
                Volume = 0.55f, Flutter = [(0, 0.5f), (13, 1.1f), (22, 0.5f)], Resonances = [new([(0, 480), (6, 700), (12, 450), (17, 820), (22, 480)], 2)],
                Loudness = [(0, 0.7f), (5, 0.95f), (8, 0.6f), (13.5f, 1), (18, 0.7f), (22, 0.7f)],
            },
            // It whistles a little where it meets an edge.
            new Noise
            {
                Volume = 0.2f, Flutter = 0.35f, Resonances = [new([(0, 640), (5, 830), (10, 690), (14, 980), (19, 720), (22, 640)], 16)],
                Loudness = [(0, 0.5f), (4.5f, 0.9f), (8, 0.4f), (13.5f, 1), (18, 0.45f), (22, 0.5f)],
            },
            new Noise { Volume = 0.06f, From = 3500, UpTo = 9000, Loudness = [(0, 0.6f), (5, 0.9f), (8, 0.5f), (13.5f, 1), (18, 0.6f), (22, 0.6f)] },
        ],
    };

    /// <summary>
    /// A property and not a field, because static fields are set in the order they are written and
    /// YsoldesSmile, further up, already needs it. As a field down here it would still hold its
    /// default value at that moment. Each read makes a new Voice with the same settings, four of
    /// them for the smile.
    /// </summary>
    static Voice ysolde => new(295, 0.05f, 1.16f);

    /// <summary>
    /// One note of the portal's chord. It slides up from 2 percent below its pitch in the first
    /// 0.3, so 146.83 begins near 143.9, and swells until 0.5 before it dies away at 1.5. The
    /// callers stagger the start from 0.3 to 0.75 and lower the volume from 0.8 to 0.4 as the pitch
    /// rises, so the high notes come last and softest.
    /// </summary>
    static Tone Hum(float at, float pitch, float volume) => new()
    {
        At = at, Volume = volume, Pitch = [(0, pitch * 0.98f), (0.3f, pitch)], Buzz = 0.35f, UpTo = 2200, Flutter = 5, Loudness = [(0, 0), (0.5f, 1), (1.5f, 0)],
    };
}
