using Workshop;

namespace Content.Frisel;

/// <summary>The snow world's ground.</summary>
public static class SnowSounds
{
    public static readonly SoundEffect[] Footsteps = [Step(0, 1, 1), Step(1, 0.78f, 0.8f), Step(2, 1.22f, 1.3f), Step(3, 0.88f, 0.6f), Step(4, 1.1f, 1.1f)];

    /// <param name="crust">How much of it breaks before the sole presses the snow together, in one go: who hears two steps for one hears a gallop.</param>
    static SoundEffect Step(int number, float pitch, float crust) => new("footstep_snow" + number)
    {
        Volume = 0.12f,
        Layers =
        [
            new Noise
            {
                Volume = 0.7f * crust, Strain = 0.8f, Grains = [(0, 14000), (0.07f, 5000)], Resonances = [new(1250 * pitch, 1.5f), new(2700 * pitch, 1.5f, 0.5f)],
                Loudness = [(0, 0.2f), (0.012f, 1), (0.04f, 0.6f), (0.08f, 0)],
            },
            new Noise
            {
                At = 0.01f, Strain = 0.8f, Grains = [(0, 15000), (0.17f, 4000)], Resonances = [new([(0, 1150 * pitch), (0.17f, 800 * pitch)], 1.8f), new(2100 * pitch, 2, 0.5f)],
                Loudness = [(0, 0), (0.035f, 1), (0.09f, 0.55f), (0.19f, 0)],
            },
            new Noise { Volume = 0.4f, From = 70, UpTo = 260, Loudness = [(0, 0), (0.02f, 1), (0.1f, 0)] },
        ],
    };
}
