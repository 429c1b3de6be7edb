using Workshop;

namespace Content;

/// <summary>A mouth that shouts. Sounds are told apart by where it sounds loudest, so a vowel is three pitches.</summary>
public sealed record Voice(float Pitch, float Roughness = 0.15f, float Mouth = 1)
{
    public readonly record struct Vowel(float First, float Second, float Third);

    public static readonly Vowel A = new(760, 1250, 2600), E = new(520, 1820, 2550), O = new(500, 880, 2450), U = new(360, 760, 2350), Ae = new(690, 1650, 2500);

    /// <summary>Five ways to be hurt: a yell, a groan, a cry that breaks, and two short grunts.</summary>
    public SoundEffect[] Pains(string name, float volume, Func<Layer[]>? with = null)
    {
        Layer[][] cries =
        [
            Shout(E, O, 0.28f, 2), Shout(O, U, 0.55f, 1.45f, breath: 0.5f), [.. Shout(Ae, E, 0.1f, 1.8f), .. Shout(U, O, 0.2f, 1.3f, at: 0.11f, volume: 0.7f)],
            Shout(U, U, 0.15f, 1.05f, breath: 0.8f), Shout(A, Ae, 0.16f, 1.3f, breath: 0.4f),
        ];
        return [.. cries.Select((layers, i) => new SoundEffect(name + i) { Volume = volume, Layers = [.. layers, .. with?.Invoke() ?? []] })];
    }

    /// <param name="rise">How far the voice jumps up before it falls: 1.3 is a third.</param>
    /// <param name="breath">How much air comes with it.</param>
    public Layer[] Shout(Vowel from, Vowel to, float seconds, float rise = 1.3f, float breath = 0.25f, float at = 0, float volume = 1)
    {
        Resonance[] mouth =
        [
            new([(0, from.First * Mouth), (seconds, to.First * Mouth)], 5),
            new([(0, from.Second * Mouth), (seconds, to.Second * Mouth)], 6, 0.9f),
            new([(0, from.Third * Mouth), (seconds, to.Third * Mouth)], 6, 0.9f),
            new(3700 * Mouth, 5, 0.6f),
        ];
        return
        [
            new Tone
            {
                At = at, Volume = volume, Buzz = 1, Roughness = Roughness, Strain = 0.8f, Resonances = mouth, UpTo = 7000,
                Pitch = [(0, Pitch * 0.9f), (seconds * 0.25f, Pitch * rise), (seconds * 0.6f, Pitch * rise * 0.93f), (seconds, Pitch * 0.75f)],
                Loudness = [(0, 0), (0.015f, 0.7f), (seconds * 0.3f, 1), (seconds * 0.7f, 0.75f), (seconds, 0)],
            },
            // Air before the voice, and what is left of it afterwards.
            new Noise
            {
                At = at, Volume = volume * breath, Resonances = mouth, From = 500,
                Loudness = [(0, 0.9f), (0.03f, 0.6f), (seconds * 0.5f, 0.4f), (seconds * 0.9f, 0.7f), (seconds + 0.12f, 0)],
            },
        ];
    }
}
