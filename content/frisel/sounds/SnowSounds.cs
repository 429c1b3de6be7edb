using Workshop;

namespace Content.Frisel;

/// <summary>The snow world's ground and air.</summary>
public static class SnowSounds
{
    public static readonly SoundEffect[] Footsteps = [Step(0, 1, 0.13f), Step(1, 0.93f, 0.15f), Step(2, 1.06f, 0.12f), Step(3, 0.97f, 0.14f), Step(4, 1.1f, 0.135f)];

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
