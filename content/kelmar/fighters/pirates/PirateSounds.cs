/*
 * Puts together the noises of a fight with pirates from tones, noise and voices, without
 * recordings. The effects are static fields made once, and the small methods below them return
 * either a whole effect or a single layer. Times inside a layer count from its own At, so a layer
 * can be moved without touching its curves.
 */
using Workshop;
using static Content.BodySounds;
using static Content.Voice;

namespace Content.Kelmar;

/// <summary>Steel on steel, bombs, and what pirates say when they get what they asked for.</summary>
public static class PirateSounds
{
    /// <summary>Two blades, and a long ring.</summary>
    public static readonly SoundEffect Parries = new("pirate_parry")
    {
        Volume = 0.8f, Room = new(0.8f, 0.14f, Size: 0.6f, Softness: 9000),
        Layers =
        [
            Ringing(0, 1480, 1), Ringing(0.05f, 2090, 0.6f), Thud(0, 0.4f, 260, 120, 0.07f),
            new Noise { Volume = 0.4f, Resonances = [new([(0, 5200), (0.18f, 3000)], 3)], Loudness = [(0, 1), (0.2f, 0)] },
        ],
    };

    /// <summary>One for each bomb, since both may be in the air.</summary>
    public static readonly SoundEffect Fuse = Fizzing("fuse", 1), RightFuse = Fizzing("fuse_right", 1.12f);

    /// <summary>
    /// Three things overlap: a thud, a blast whose upper limit falls from 9000 to 240, and the
    /// sand. The sand starts at 0.35 and is loudest at 0.5, when the blast has faded by half, and
    /// ends at 1.25, just after it.
    /// </summary>
    public static readonly SoundEffect Explosion = new("explosion")
    {
        Volume = 1, Room = new(2.4f, 0.22f, Size: 1.3f, Softness: 3500),
        Layers =
        [
            Thud(0, 1, 150, 34, 0.7f),
            new Noise { Volume = 1, Strain = 1, UpTo = [(0, 9000), (0.08f, 2600), (1.1f, 240)], Loudness = [(0, 0.9f), (0.01f, 1), (0.25f, 0.5f), (1.2f, 0)] },
            // Sand comes down again.
            new Noise
            {
                At = 0.35f, Volume = 0.4f, Grains = [(0, 6000), (0.9f, 400)], Resonances = [new(3200, 1.2f), new(5600, 1.4f, 0.6f)],
                Loudness = [(0, 0), (0.15f, 1), (0.9f, 0)],
            },
        ],
    };

    public static readonly SoundEffect[] Hits = [Gulp(0, 190), Gulp(1, 225), Gulp(2, 165)];

    /// <summary>The last word of one who always wanted to have it.</summary>
    public static readonly SoundEffect Dies = new("pirate_death1")
    {
        Volume = 0.45f,
        Layers = [.. new Voice(190, 0.5f, 1.02f).Shout(A, U, 0.9f, 1.7f, breath: 0.3f), Bubble(0.5f, 300), Bubble(0.62f, 420), Bubble(0.76f, 350), Bubble(0.92f, 520)],
    };

    static SoundEffect Fizzing(string name, float pitch) => new(name)
    {
        Volume = 0.4f,
        Layers =
        [
            new Noise
            {
                // Grains and flutter grow denser towards 2.2, so one hears the time running out.
                // Only the resonances follow the pitch: at 1.12 they climb from 4032 to 6944
                // instead of from 3600 to 6200, which tells the two fuses apart.
                Grains = [(0, 3000), (2.2f, 9000)], Flutter = [(0, 17), (2.2f, 38)], Resonances = [new([(0, 3600 * pitch), (2.2f, 6200 * pitch)], 1.5f)],
                Loudness = [(0, 0.4f), (0.1f, 0.8f), (2, 1), (2.2f, 0)],
            },
        ],
    };

    static SoundEffect Gulp(int number, float pitch) => new("pirate_hit" + number)
    {
        Volume = 0.42f, Layers = [.. new Voice(pitch, 0.5f, 1.02f).Shout(O, U, 0.4f, 2.1f, breath: 0.3f), Bubble(0.3f, 380), Bubble(0.4f, 520)],
    };

    /// <summary>
    /// Rises by an octave in 0.07 seconds, 380 to 760 for instance, and that makes it a bubble and
    /// not a beep.
    /// </summary>
    static Tone Bubble(float at, float pitch) => new() { At = at, Volume = 0.5f, Pitch = [(0, pitch), (0.07f, pitch * 2)], Loudness = [(0, 0), (0.01f, 1), (0.08f, 0)] };

    /// <summary>
    /// The first number of each tone multiplies the pitch: 1480 also gives about 2235, 3463 and
    /// 5328. These are no whole multiples, which is why it sounds like metal and not like a string.
    /// </summary>
    static Struck Ringing(float at, float pitch, float volume) => new()
    {
        At = at, Volume = volume * 0.6f, Pitch = pitch, Loudness = [(0, 0.8f), (0.002f, 1), (0.9f, 0)],
        Tones = [(1, 1, 0.7f), (1.51f, 0.8f, 0.5f), (2.34f, 0.6f, 0.35f), (3.6f, 0.4f, 0.2f)],
    };
}
