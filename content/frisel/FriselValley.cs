using System.Numerics;
using Engine;
using Workshop;
using static Content.Relief;

namespace Content;

/// <summary>
/// The ground of the snow world: a camp in the south, a valley with a frozen river, and a pass in the north from which all of
/// it can be seen. Cliffs stand where the way ends.
/// </summary>
public static class FriselValley
{
    const float IceHeight = -0.9f;
    static readonly Colour snow = 0xE9F0F8, shadedSnow = 0xC3D3E8, trodden = 0x8084A4, rock = 0x5B6372, darkRock = 0x434A5A;

    static readonly Trail river = new(new(-150, 26), new(-112, 16), new(-80, 9), new(-48, -5), new(-18, -5), new(6, 0), new(34, 4), new(62, -5), new(92, 1), new(150, -8));

    static readonly Trail[] paths =
    [
        new(new(0, -84), new(0, -62), new(1, -50), new(8, -38), new(-3, -26), new(5, -14), new(6, -8)),
        new(new(6, 8), new(8, 14), new(18, 22), new(31, 30), new(33, 42), new(18, 50), new(-4, 51), new(-22, 57), new(-25, 69), new(-14, 80), new(-10, 92)),
        new(new(8, -38), new(24, -41), new(40, -36), new(54, -38)),
    ];

    /// <summary>From the fire of the camp over the bridge to the old gate, in x and z.</summary>
    public static IEnumerable<Vector2> Road => paths[0].Line.Concat(paths[1].Line);

    /// <summary>The open places: from one point to another, and how wide.</summary>
    static readonly (Vector2 From, Vector2 To, float Width)[] open =
    [
        (new(0, -74), new(0, -70), 22),
        (new(-6, -44), new(2, -26), 27),
        (new(18, -38), new(54, -38), 13), (new(54, -38), new(58, -38), 17),
        (new(-80, 8), new(80, -2), 17),
        (new(10, 16), new(32, 34), 18), (new(32, 42), new(-18, 54), 13),
        (new(-24, 58), new(-16, 84), 13),
    ];

    public static readonly Land Ground = new("frisel-valley", size: 312, tile: 24, step: 1, Height, Cover);

    /// <summary>The river under the snow's edge: flat, and nowhere else above the ground.</summary>
    public static readonly Land River = new("frisel-river", size: 312, tile: 52, step: 4, static (_, _) => IceHeight, static (_, _) => 0x8FC4E4);

    /// <summary>Old ice: clear and deep in places, blown over with snow in others, and cracked.</summary>
    public static readonly Material Ice = new("Ice", new("ice", """
        vec4 wide = noise(place.xz * 0.035), fine = noise(place.xz * 0.21);
        float drift = smoothstep(0.45, 0.75, wide.x * 0.75 + fine.x * 0.35);
        m.colour = mix(m.colour * vec3(0.62, 0.8, 0.95), vec3(0.86, 0.92, 0.98), drift);
        m.shine = 0.75 * (1.0 - drift);
        m.glow += 0.06 * (1.0 - drift);
        #ifdef LIGHT_PIXELS
        float crack = abs(noise(place.xz * 0.075 + fine.yz * 0.05).x - 0.5);
        m.colour = mix(vec3(0.92, 0.97, 1.0), m.colour, smoothstep(0.0, 0.02, crack) * (1.0 - 0.3 * drift) + 0.3 * drift);
        #endif
        """));

    /// <summary>A point on the ground, or on the ice.</summary>
    public static Vector3 At(float x, float z, float above = 0) => new(x, MathF.Max(Height(x, z), IceHeight) + above, z);

    /// <summary>How far a place is from everything that should stay clear: paths and the river.</summary>
    public static float FromWays(float x, float z) => MathF.Min(FromPath(x, z).Away, river.Nearest(x, z, 30).Away - 8);

    /// <summary>Metres to the cliffs; negative behind them.</summary>
    public static float FromCliffs(float x, float z) => -Outside(x, z);

    public static float Steepness(float x, float z) =>
        new Vector2(Height(x + 0.5f, z) - Height(x - 0.5f, z), Height(x, z + 0.5f) - Height(x, z - 0.5f)).Length();

    public static float Height(float x, float z)
    {
        var outside = Outside(x, z);
        var hills = 1.1f * Wave(x * 0.07f + 1.2f, z * 0.09f) + 0.45f * Wave(x * 0.19f, z * 0.17f + 2);
        var drifts = 0.14f * Wave(x * 0.35f + z * 0.12f, z * 0.42f) + 0.05f * Wave(x * 0.9f - z * 0.5f, z * 0.7f);
        var height = Slope(z) + Summit(x, z) + hills + drifts;

        // Camps and paths are levelled.
        height = float.Lerp(Slope(-72), height, Rise(new Vector2(x, z + 73).Length(), 17, 27));
        var (point, away) = FromPath(x, z);
        if (away < 8) height = float.Lerp(PathHeight(point), height, Rise(away, 1.4f, 8));
        height = float.Lerp(-2, height, Rise(river.Nearest(x, z, 16).Away, 3, 9));

        if (outside < -3) return height;
        height += (9.5f + 3 * Wave(x * 0.05f, z * 0.06f + 1)) * Rise(outside, -0.5f, 2.6f);
        return height + Rise(outside, 5, 85) * Mountains(x, z) * 1.25f;
    }

    /// <summary>How the land climbs from the river to both sides.</summary>
    static float Slope(float z) => 1.2f + 4.5f * Rise(-z, 14, 52) + 6 * Rise(z, 12, 38) + 15 * Rise(z, 44, 82);

    /// <summary>The old gate stands on a hill, to be seen from the valley and to see over it.</summary>
    static float Summit(float x, float z) => 5.5f * (1 - Rise(new Vector2(x + 11, z - 88).Length(), 4, 21));

    /// <summary>Both ends of the bridge are as high.</summary>
    static float PathHeight(Vector2 point) => Slope(point.Y) + 0.6f * Wave(point.X * 0.07f + 1.2f, point.Y * 0.09f) * Rise(MathF.Abs(point.Y), 11, 30) + Summit(point.X, point.Y) - 0.12f;

    static (Vector2 Point, float Away) FromPath(float x, float z)
    {
        var nearest = paths[0].Nearest(x, z, 12);
        foreach (var path in paths)
            if (path.Nearest(x, z, nearest.Away) is var other && other.Away < nearest.Away) nearest = other;
        return nearest;
    }

    // Places melt into each other, and their edges are never straight.
    static float Outside(float x, float z)
    {
        var place = new Vector2(x, z);
        var outside = 200f;
        foreach (var (from, to, width) in open)
        {
            var way = to - from;
            var along = Math.Clamp(Vector2.Dot(place - from, way) / way.LengthSquared(), 0, 1);
            var away = Vector2.Distance(place, from + way * along) - width;
            var near = Math.Max(6 - MathF.Abs(outside - away), 0) / 6;
            outside = MathF.Min(outside, away) - near * near * 1.5f;
        }
        return outside + 2.6f * Wave(x * 0.13f, z * 0.14f + 3) + 0.8f * Wave(x * 0.4f + 2, z * 0.37f);
    }

    static Colour Cover(float x, float z)
    {
        var steepness = Steepness(x, z);
        var hollow = Height(x + 2, z) + Height(x - 2, z) + Height(x, z + 2) + Height(x, z - 2) - 4 * Height(x, z);
        var ground = Colour.Mix(snow, shadedSnow, hollow * 0.9f);
        var path = 1 - Rise(FromPath(x, z).Away + 0.4f * Wave(x * 0.8f, z * 0.7f), 0.7f, 2);
        ground = Colour.Mix(ground, trodden, path * (0.8f + 0.2f * Wave(x * 1.7f, z * 1.9f)));
        // Layers of stone show in the cliffs.
        var stone = Colour.Mix(rock, darkRock, 0.5f + 0.5f * MathF.Sin(Height(x, z) * 1.9f + Wave(x * 0.1f, z * 0.1f) * 2));
        return Colour.Mix(ground, stone, (steepness - 0.95f) * 2.4f);
    }
}
