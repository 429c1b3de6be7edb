using System.Numerics;
using Engine;
using Workshop;

namespace Content;

/// <summary>
/// How the lava of a land lights ground and rock from below, as a picture over the whole land: red is how near it is, green how
/// high it lies, blue and alpha are the way to it.
/// </summary>
sealed class LavaLight(Terrain terrain, Area area)
{
    const float Reach = 15, Lowest = -64, Highest = 64;

    readonly Lazy<Water[]> lava = new(() => Array.FindAll(terrain.Of.Waters, water => water.Glows));

    /// <summary>How near the lava is, and how warm its light.</summary>
    public static readonly string Broad = $$"""
        vec4 near = textureLod(lavaLight, (place.xz - lavaLie.xy) * lavaLie.z, 0.0);
        float above = max(place.y - mix({{Lowest:0.0}}, {{Highest:0.0}}, near.g), 0.0);
        vec3 toLava = normalize(vec3(near.b * 2.0 - 1.0, -0.45, near.a * 2.0 - 1.0));
        float warm = near.r * near.r * max(1.0 - above / 17.0, 0.0) * (0.35 + 0.65 * clamp(dot(m.normal, toLava) + 0.5, 0.0, 1.0));
        broad.xy = vec2(near.r, warm * (0.92 + 0.08 * sin(time * 1.3 + place.x * 0.2)));
        """;
    public const string Code = """
        m.colour *= mix(vec3(1), vec3(2.1, 0.62, 0.26), broad.y);
        m.glow += 0.6 * broad.y;
        """;
    public const string Values = "uniform sampler2D lavaLight; uniform vec4 lavaLie;";

    public Pattern Pattern(string name) => new(name, size: 512, At) { Repeats = false };

    Colour At(PatternPlace place)
    {
        var (x, z) = (area.X + place.U * area.Width, area.Y + place.V * area.Height);
        var (least, nearest) = (Reach, default(Water));
        foreach (var water in lava.Value)
            if (water.Away(x, z, least) is var away && away < least) (least, nearest) = (away, water);
        if (nearest == null) return new(0, 0.5f, 0.5f, 0.5f);
        var way = new Vector2(nearest.Away(x - 0.5f, z) - nearest.Away(x + 0.5f, z), nearest.Away(x, z - 0.5f) - nearest.Away(x, z + 0.5f));
        way = (Vector2.Clamp(way, -Vector2.One, Vector2.One) + Vector2.One) / 2;
        return new(1 - MathF.Max(least, 0) / Reach, (nearest.Level - Lowest) / (Highest - Lowest), way.X, way.Y);
    }
}
