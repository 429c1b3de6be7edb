/*
 * Shapes and colours a fixed ground from formulas in x and z. Height adds up slope, drifts, hills
 * and mountains; the Land takes it for its form, At for single points, and Cover for its colours.
 * A change to Height therefore moves all three.
 */
using System.Numerics;
using Engine;
using Workshop;
using static Content.Relief;

namespace Content.Frisel;

/// <summary>The ground of the snow world's title and its arenas: a slope between woods, with mountains behind it.</summary>
public static class FriselLand
{
    static readonly Colour snow = 0xE9F0F8, shadedSnow = 0xC9D8EA, rock = 0x59616F;

    public static readonly Land Ground = new("frisel-land", size: 240, tile: 24, step: 1, Height, Cover);

    /// <summary>A point on the ground.</summary>
    public static Vector3 At(float x, float z) => new(x, Height(x, z), z);

    public static float Height(float x, float z)
    {
        var away = MathF.Sqrt(x * x + z * z);
        var slope = z * 0.05f + x * 0.02f;
        var drifts = 0.16f * Wave(x * 0.33f + z * 0.12f, z * 0.41f) + 0.07f * Wave(x * 0.9f - z * 0.5f, z * 0.7f);
        var hills = Rise(away, 12, 46) * (3 + 2.8f * Wave(x * 0.085f + 1.2f, z * 0.07f) + 1.1f * Wave(x * 0.2f, z * 0.23f + 2));
        // The hills set in from 12 to 46 metres from the middle and the mountains from 42 to 100,
        // which leaves the middle to slope and drifts.
        return slope + drifts + hills + Rise(away, 42, 100) * Mountains(x, z);
    }

    static Colour Cover(float x, float z)
    {
        var steepness = new Vector2(Height(x + 0.5f, z) - Height(x - 0.5f, z), Height(x, z + 0.5f) - Height(x, z - 0.5f)).Length();
        // Positive where the ground around lies higher, as in a dip, and there the snow gets its
        // shade.
        var hollow = Height(x + 2, z) + Height(x - 2, z) + Height(x, z + 2) + Height(x, z - 2) - 4 * Height(x, z);
        // Rock begins at a steepness of 0.85 and has its full share at about 1.18.
        return Colour.Mix(Colour.Mix(snow, shadedSnow, hollow * 1.4f), rock, (steepness - 0.85f) * 3);
    }
}
