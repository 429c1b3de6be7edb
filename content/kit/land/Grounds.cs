using Engine;

namespace Content;

/// <summary>What rock, ice and water show from near.</summary>
public static class Grounds
{
    /// <summary>Thin seams in all that is darker than snow and ice. The ground lights up its shade.</summary>
    public static readonly Material Rock = new("Rock", new("rock", """
        float stone = 1.0 - smoothstep(0.3, 0.5, m.colour.b);
        m.glow += 0.085 * stone * (1.0 - max(dot(m.normal, toSun), 0.0));
        #ifdef LIGHT_PIXELS
        vec4 layers = noise(vec2((place.x + place.z * 0.7) * 0.017, place.y * 0.13 + (place.x - place.z) * 0.008));
        m.colour *= mix(vec3(1), mix(vec3(0.86, 0.88, 0.92), vec3(1.1, 1.06, 1.02), smoothstep(0.44, 0.54, layers.x)), stone);
        m.normal = normalize(m.normal + vec3(layers.y * 0.1, layers.z * 0.22, 0) * stone);
        #endif
        """));

    public static readonly Material Ice = new("Ice", new("ice", "m.shine = 0.5;"));
    public static readonly Material Water = Ice, GlowingIce = Ice;
}
