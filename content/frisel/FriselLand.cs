/*
 * Gives the ground its height and colour from x and z alone, so the same place has the same answer
 * each time. Height adds a slope, drifts, hills and mountains, the last two growing with the
 * distance from the middle. Cover asks Height about nearby points, so the colours follow a change
 * of shape, as does whatever is placed with At.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Content;

/// <summary>The ground of the snow world's first corner: a slope between woods, with mountains behind it.</summary>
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
        // Nothing is added within 12 metres, which leaves the middle a gentle slope with drifts of
        // 0.23 at most.
        var hills = Rise(away, 12, 46) * (3 + 2.8f * Wave(x * 0.085f + 1.2f, z * 0.07f) + 1.1f * Wave(x * 0.2f, z * 0.23f + 2));
        return slope + drifts + hills + Rise(away, 42, 100) * Mountains(x, z);
    }

    // Crests where waves of several lengths break.
    static float Mountains(float x, float z)
    {
        var (height, size, length) = (0f, 30f, 0.026f);
        for (var i = 0; i < 3; i++)
        {
            // Highest where the wave crosses zero, and squaring narrows it to a ridge. The three
            // sizes are 30, 12.6 and 5.3.
            var crest = 1 - MathF.Abs(Wave(x * length + i * 1.7f, z * length + i * 2.3f + 0.4f));
            height += size * crest * crest;
            (x, z) = (x * 0.8f + z * 0.6f, z * 0.8f - x * 0.6f);
            (size, length) = (size * 0.42f, length * 2.1f);
        }
        return height;
    }

    static Colour Cover(float x, float z)
    {
        var steepness = new Vector2(Height(x + 0.5f, z) - Height(x - 0.5f, z), Height(x, z + 0.5f) - Height(x, z - 0.5f)).Length();
        // Positive in a dip, negative on a crest: a point 0.1 below its four neighbours gives 0.4.
        var hollow = Height(x + 2, z) + Height(x - 2, z) + Height(x, z + 2) + Height(x, z - 2) - 4 * Height(x, z);
        // Rock starts at a steepness of 0.85 and its share reaches 1 near 1.18.
        return Colour.Mix(Colour.Mix(snow, shadedSnow, hollow * 1.4f), rock, (steepness - 0.85f) * 3);
    }

    static float Wave(float x, float z) => MathF.Sin(x + 0.6f * MathF.Sin(z * 0.7f)) * MathF.Cos(z + 0.5f * MathF.Sin(x * 0.8f));

    static float Rise(float value, float from, float to)
    {
        // Needs from and to to differ. A share of 0.25 becomes 0.16 and 0.5 stays 0.5, so both
        // ends are smooth.
        var share = Math.Clamp((value - from) / (to - from), 0, 1);
        return share * share * (3 - 2 * share);
    }
}
