using Workshop;

namespace Content.Frisel;

/// <summary>The snow world's ground.</summary>
public static class SnowSounds
{
    public static readonly SoundEffect[] Footsteps = [Step(0, 1, 0.13f), Step(1, 0.93f, 0.15f), Step(2, 1.06f, 0.12f), Step(3, 0.97f, 0.14f), Step(4, 1.1f, 0.135f)];

    // First the heel breaks the crust, then the sole presses the snow together.
    static SoundEffect Step(int number, float pitch, float second) => new("footstep_snow" + number)
    {
        Volume = 0.3f,
        Layers =
        [
            new Noise
            {
                Strain = 1, Grains = [(0, 14000), (0.09f, 5000)], Resonances = [new(1300 * pitch, 1), new(3100 * pitch, 1.2f, 0.7f)],
                Loudness = [(0, 0.2f), (0.012f, 1), (0.045f, 0.6f), (0.1f, 0)],
            },
            new Noise
            {
                At = second - 0.05f, Volume = 0.8f, Strain = 1, Grains = [(0, 6000), (0.06f, 16000), (0.2f, 3000)],
                Resonances = [new([(0, 900 * pitch), (0.16f, 1400 * pitch)], 1.2f), new(2500 * pitch, 1.2f, 0.7f)],
                Loudness = [(0, 0), (0.05f, 1), (0.1f, 0.7f), (0.22f, 0)],
            },
            new Noise { Volume = 0.45f, From = 60, UpTo = 260, Loudness = [(0, 0), (0.02f, 1), (0.12f, 0)] },
        ],
    };
}
