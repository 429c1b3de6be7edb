using Workshop;
using static Content.BodySounds;
using static Content.Kelmar.WaterSounds;

namespace Content.Kelmar;

/// <summary>The posts that the first fishermen carved.</summary>
public static class TotemSounds
{
    /// <summary>Old wood gives a start, light runs up its faces, and it hums a note of the shanty.</summary>
    public static readonly SoundEffect Wakes = new("kelmar_totem_activated")
    {
        Volume = 0.75f, IsTuned = true, Room = new(2.4f, 0.3f, Size: 1.3f, Softness: 7000),
        Layers =
        [
            Thud(0, 0.9f, 130, 58, 0.35f),
            new Noise { Volume = 0.4f, Grains = 60, Strain = 0.3f, Resonances = [new(310, 9), new(620, 9, 0.6f)], Loudness = [(0, 1), (0.3f, 0)] },
            .. ((float[])[196, 293.66f, 392, 587.33f, 783.99f]).Select(static (pitch, i) => new Struck
            {
                At = 0.12f + 0.11f * i, Volume = 0.6f - 0.05f * i, Pitch = pitch, Loudness = [(0, 0), (0.006f, 1), (1.6f, 0)], Tones = [(1, 1, 1.3f), (3.9f, 0.22f, 0.3f)],
            }),
            new Tone { At = 0.3f, Volume = 0.35f, Pitch = 98, Buzz = 0.3f, Resonances = [new(400, 4)], Loudness = [(0, 0), (0.5f, 1), (1.7f, 0)] },
            Bubble(0.5f, 0.3f, 420), Bubble(0.72f, 0.25f, 560),
        ],
    };
}
