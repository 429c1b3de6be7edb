/*
 * Builds the great bird's sounds out of tones and noises, whose pitch, resonance and loudness run
 * along curves of time and value. Cry, Squawk and Beat are recipes that turn a name or number and
 * a pitch into a finished sound, while GoesOut and Peep are written out whole. All of them are
 * made once, as static fields, and Voice gathers the screams and pains that the fighter in
 * SkaeBeast is given.
 */
using Workshop;
using Wyrmbinder;
using static Content.Skae.SoundParts;

namespace Content.Skae;

/// <summary>The voice of the flame bird: a scream as high as the sky, over a fire that draws. The story knows some of these by name.</summary>
public static class SkaeCries
{
    /// <summary>
    /// The second number is the pitch, the third the length in seconds: the long scream is both
    /// lower and slower.
    /// </summary>
    public static readonly SoundEffect Scream = Cry("skae_growl04", 1, 1.35f), LongScream = Cry("skae_growl08", 0.84f, 1.9f);
    public static readonly SoundEffect[] Calls = [Cry("skae_growl01", 1.16f, 0.75f), Cry("skae_growl02", 1.05f, 0.9f)];
    public static readonly SoundEffect[] Pains = [Squawk("skae_hit01", 1), Squawk("skae_hit02", 1.18f), Squawk("skae_hit03", 0.78f)];

    /// <summary>Two sails full of wind.</summary>
    public static readonly SoundEffect[] WingBeats = [Beat(0, 1), Beat(1, 0.88f), Beat(2, 1.12f)];

    /// <summary>She takes a breath, and the fire goes out.</summary>
    public static readonly SoundEffect GoesOut = new("skae_goes_out")
    {
        Volume = 0.7f, Room = Wide,
        Layers =
        [
            Whoosh(0, 1, 0.9f, 300, 2600),
            new Noise
            {
                At = 0.85f, Volume = 0.8f, Resonances = [new([(0, 5200), (1.6f, 1400)], 1.2f)],
                Flutter = [(0, 40), (1.6f, 9)], Loudness = [(0, 0), (0.03f, 1), (0.4f, 0.4f), (1.7f, 0)],
            },
        ],
    };

    /// <summary>What is left of her voice.</summary>
    public static readonly SoundEffect Peep = new("skae_peep")
    {
        Volume = 0.28f, Room = Near,
        Layers = [new Tone { Pitch = [(0, 2300), (0.06f, 2900), (0.22f, 1900)], Loudness = [(0, 0), (0.02f, 1), (0.24f, 0)] }],
    };

    /// <summary>
    /// The fighter gets three cries, Scream and the two Calls, and three pains. LongScream, the
    /// wing beats, GoesOut and Peep aren't among them and have to be played by their own fields.
    /// </summary>
    public static BeastSounds Voice() => Voices.Heavy([Scream, .. Calls], Pains);

    /// <summary>
    /// Pitch moves the two tones, but neither the resonances nor the noise, so a higher cry still
    /// comes from the same throat.
    /// </summary>
    static SoundEffect Cry(string name, float pitch, float seconds)
    {
        // Times are shares of the length, so a cry stretches as a whole: at 1.35 seconds the
        // breath is fullest after 0.34, at 1.9 after 0.48. All three layers share this curve, and
        // so swell and fade together.
        Curve breath = [(0, 0), (0.05f * seconds, 0.8f), (0.25f * seconds, 1), (0.7f * seconds, 0.75f), (seconds, 0)];
        Resonance[] beak = [new([(0, 1250), (0.25f * seconds, 2150), (seconds, 1100)], 3.5f),
            new([(0, 2700), (0.3f * seconds, 3500), (seconds, 2500)], 4, 0.8f), new(900, 2, 0.4f)];
        return new(name)
        {
            Volume = 0.5f, Room = new(2.2f, 0.24f, Size: 1.3f, Softness: 5500),
            Layers =
            [
                new Tone
                {
                    // The peak comes early, at 12 percent of the length. LongScream reaches 880 *
                    // 0.84, about 739, after 0.23 seconds.
                    Pitch = [(0, 430 * pitch), (0.12f * seconds, 880 * pitch), (0.5f * seconds, 760 * pitch), (seconds, 330 * pitch)],
                    Buzz = 1, Roughness = 0.35f, Strain = 1.4f, Resonances = beak, UpTo = 7500, Loudness = breath,
                },
                // Below it the chest of something four metres tall.
                new Tone
                {
                    Volume = 0.6f, Pitch = [(0, 84 * pitch), (0.2f * seconds, 146 * pitch), (seconds, 62 * pitch)], Buzz = 1, Roughness = 0.65f,
                    Strain = 1.5f,
                    Resonances = [new([(0, 330), (0.3f * seconds, 640), (seconds, 300)], 2), new(1200, 3, 0.5f)], UpTo = 3000, Loudness = breath,
                },
                new Noise { Volume = 0.45f, Flutter = [(0, 60), (seconds, 24)], Resonances = [new(2400, 1.5f), new(5200, 2, 0.5f)], Loudness = breath },
            ],
        };
    }

    /// <summary>
    /// Unlike in Cry the times are fixed: each squawk has faded by 0.47 seconds, whatever its
    /// pitch.
    /// </summary>
    static SoundEffect Squawk(string name, float pitch) => new(name)
    {
        Volume = 0.42f, Room = new(1.2f, 0.14f, Size: 1.1f, Softness: 5000),
        Layers =
        [
            new Tone
            {
                Pitch = [(0, 520 * pitch), (0.05f, 980 * pitch), (0.2f, 700 * pitch), (0.45f, 300 * pitch)], Buzz = 1, Roughness = 0.5f, Strain = 1.8f,
                Resonances = [new([(0, 1300), (0.08f, 2300), (0.45f, 1000)], 3.5f), new(3300, 4, 0.7f)], UpTo = 7000,
                Loudness = [(0, 0), (0.015f, 1), (0.2f, 0.7f), (0.47f, 0)],
            },
            new Tone
            {
                Volume = 0.5f, Pitch = [(0, 95 * pitch), (0.08f, 150 * pitch), (0.45f, 60 * pitch)], Buzz = 1, Roughness = 0.8f,
                Resonances = [new(500, 1.5f), new(1300, 2.5f, 0.5f)], UpTo = 2600, Loudness = [(0, 0), (0.04f, 1), (0.47f, 0)],
            },
        ],
    };

    /// <summary>
    /// The number goes only into the name, skae_wings0 to skae_wings2. Pitch shifts the bands of
    /// the noise, not its timing, so the beats differ in colour but last equally long.
    /// </summary>
    static SoundEffect Beat(int number, float pitch) => new("skae_wings" + number)
    {
        Volume = 0.5f,
        Layers =
        [
            new Noise
            {
                Resonances = [new([(0, 130 * pitch), (0.14f, 480 * pitch), (0.42f, 110 * pitch)], 1.3f)],
                Loudness = [(0, 0), (0.12f, 1), (0.2f, 0.6f), (0.45f, 0)],
            },
            new Noise
            {
                At = 0.05f, Volume = 0.35f, Flutter = [(0, 34), (0.3f, 20)],
                Resonances = [new([(0, 900 * pitch), (0.3f, 420 * pitch)], 1.4f)], Loudness = [(0, 0), (0.1f, 1), (0.32f, 0)],
            },
        ],
    };
}
