using Workshop;

namespace Content.Frisel;

/// <summary>The golem has no throat: what is heard of him is ice under strain, and ice that gives way.</summary>
public static class GolemCries
{
    /// <summary>Blocks grind on each other as he draws back.</summary>
    public static readonly SoundEffect[] Groans = [Groan(0, 1), Groan(1, 0.84f), Groan(2, 1.18f)];

    /// <summary>A crack runs through him.</summary>
    public static readonly SoundEffect[] Cracks = [Crack(0, 1), Crack(1, 1.35f), Crack(2, 0.72f)];

    /// <summary>A stone is set down on ice.</summary>
    public static readonly SoundEffect[] Steps = [Step(0, 1), Step(1, 0.88f)];

    static SoundEffect Step(int number, float pitch) => new("golem_step" + number)
    {
        Volume = 0.7f,
        Room = new(1.2f, 0.16f, Size: 1.2f, Softness: 3000),
        Layers =
        [
            BodySounds.Thud(0, 1, 96 * pitch, 38 * pitch, 0.45f),
            new Struck { At = 0.07f, Volume = 0.3f, Pitch = 520 * pitch, Loudness = [(0, 1), (0.2f, 0)], Tones = [(1, 1, 0.07f), (1.6f, 0.8f, 0.05f)] },
            new Noise { Volume = 0.25f, Grains = [(0, 500), (0.35f, 40)], Resonances = [new(1500 * pitch, 4)], Loudness = [(0, 1), (0.4f, 0)] },
        ],
    };

    static SoundEffect Groan(int number, float pitch) => new("golem_groan" + number)
    {
        Volume = 0.95f,
        Room = new(1.3f, 0.2f, Size: 1.2f, Softness: 3500),
        Layers =
        [
            new Tone
            {
                Buzz = 0.9f, Roughness = 0.6f,
                Pitch = [(0, 38 * pitch), (0.6f, 74 * pitch), (0.95f, 50 * pitch)], Flutter = [(0, 16), (0.95f, 8)],
                Resonances = [new([(0, 170 * pitch), (0.6f, 340 * pitch), (0.95f, 200 * pitch)], 5), new(690 * pitch, 7, 0.5f)],
                Loudness = [(0, 0), (0.2f, 0.8f), (0.6f, 1), (0.95f, 0)],
            },
            new Noise { Volume = 0.2f, Grains = [(0, 60), (0.6f, 320), (0.9f, 40)], Resonances = [new(1900 * pitch, 6), new(3300 * pitch, 8, 0.6f)], Loudness = [(0, 0), (0.5f, 1), (0.9f, 0)] },
        ],
    };

    static SoundEffect Crack(int number, float pitch) => new("golem_crack" + number)
    {
        Volume = 0.85f,
        Room = new(0.9f, 0.18f, Size: 0.8f, Softness: 7000),
        Layers =
        [
            BodySounds.Thud(0, 0.6f, 190 * pitch, 80 * pitch, 0.14f),
            new Tone { Volume = 0.5f, Pitch = [(0, 2600 * pitch), (0.05f, 950 * pitch), (0.3f, 260 * pitch)], Loudness = [(0, 0), (0.005f, 1), (0.32f, 0)] },
            new Noise { At = 0.02f, Volume = 0.35f, Grains = [(0, 700), (0.35f, 50)], Resonances = [new(3600 * pitch, 9), new(5600 * pitch, 10, 0.7f)], Loudness = [(0, 1), (0.4f, 0)] },
        ],
    };
}
