/*
 * Describes two sounds as data. The bell is a single struck layer with seven tones over one pitch.
 * The bridge repair joins the layers of two planks and five nails into one list; Plank and Nail
 * each take the moment at which their blow falls, so the rhythm is set by those numbers alone.
 */
using Workshop;

namespace Content.Frisel;

/// <summary>Things of the snow world.</summary>
public static class SnowWorldSounds
{
    /// <summary>The bell of the old watch, which has a crack.</summary>
    public static readonly SoundEffect OldBell = new("old_bell")
    {
        Volume = 0.7f, IsTuned = true,
        Room = new(2.4f, 0.25f, Size: 1, Softness: 3500),
        Layers =
        [
            new Struck
            {
                // Two tones lie close together, at 1 and 1.012 times the pitch: 294 and about
                // 297.5, which makes them beat some 3.5 times a second.
                Pitch = 294, Loudness = [(0, 0.6f), (0.003f, 1), (3.2f, 0)],
                Tones = [(0.5f, 0.5f, 3), (1, 1, 2.2f), (1.012f, 0.4f, 2), (1.19f, 0.7f, 1.6f), (1.5f, 0.3f, 1.2f), (2, 0.6f, 1), (3, 0.25f, 0.4f)],
            },
        ],
    };

    /// <summary>Planks and a hammer.</summary>
    public static readonly SoundEffect BridgeRepair = new("bridge_repair")
    {
        Volume = 0.7f,
        Room = new(0.9f, 0.15f, Size: 0.8f, Softness: 3500),
        Layers = [.. Plank(0, 190), .. Nail(0.35f, 0.7f), .. Nail(0.6f, 0.85f), .. Nail(0.85f, 1), .. Plank(1.2f, 165), .. Nail(1.5f, 0.8f), .. Nail(1.74f, 1)],
    };

    /// <summary>
    /// Both layers start at the same moment, so that they are heard as one blow.
    /// </summary>
    static Layer[] Plank(float at, float pitch) =>
    [
        BodySounds.Thud(at, 0.7f, pitch, pitch * 0.6f, 0.2f),
        new Struck { At = at, Volume = 0.8f, Pitch = pitch * 1.7f, Loudness = [(0, 0.8f), (0.002f, 1), (0.35f, 0)], Tones = [(1, 1, 0.22f), (1.9f, 0.7f, 0.15f), (3.1f, 0.5f, 0.08f)] },
    ];

    static Layer[] Nail(float at, float volume) =>
    [
        new Struck { At = at, Volume = volume * 0.6f, Pitch = 2150, Loudness = [(0, 0.8f), (0.001f, 1), (0.2f, 0)], Tones = [(1, 1, 0.09f), (1.58f, 0.7f, 0.07f), (2.6f, 0.5f, 0.04f)] },
        new Struck { At = at, Volume = volume, Pitch = 410, Loudness = [(0, 0.8f), (0.002f, 1), (0.2f, 0)], Tones = [(1, 1, 0.08f), (2.1f, 0.6f, 0.05f)] },
    ];
}
