using Engine;

namespace Content.Frisel;

/// <summary>What the ground, the rock and the ice of the valley show from near.</summary>
public static class ValleyFinishes
{
    /// <summary>Where the land is dark, the snow ends in a ragged edge: there is a trodden road, or rock if it is steep.</summary>
    public static readonly Material Ground = new("Valley ground", Finishes.Snow.Then("valley ground", """
        #ifdef LIGHT_PIXELS
        float bare = smoothstep(0.0, 0.09, 0.2 - m.colour.b + fine.x * 0.5);
        vec3 below = mix(vec3(0.1, 0.11, 0.15), vec3(0.23, 0.19, 0.18) * (0.5 + 0.8 * fine.x + 0.6 * grain), smoothstep(0.8, 0.92, m.normal.y));
        m.colour = mix(max(m.colour, vec3(0.62, 0.68, 0.78)), below, bare);
        m.glow *= 1.0 - bare;
        #endif
        """));

    /// <summary>Layers of stone, some warmer than others, in all that is darker than snow and ice. The snow lights up its shade.</summary>
    public static readonly Material Rock = new("Rock", new("rock", """
        float stone = 1.0 - smoothstep(0.3, 0.5, m.colour.b);
        m.glow += 0.085 * stone * (1.0 - max(dot(m.normal, toSun), 0.0));
        #ifdef LIGHT_PIXELS
        vec4 layers = noise(vec2((place.x + place.z * 0.7) * 0.017, place.y * 0.13 + (place.x - place.z) * 0.008));
        m.colour *= mix(vec3(1), mix(vec3(0.74, 0.78, 0.86), vec3(1.2, 1.12, 1.05), smoothstep(0.46, 0.52, layers.x)), stone);
        m.normal = normalize(m.normal + vec3(layers.y * 0.12, layers.z * 0.3, 0) * stone);
        #endif
        """));

    /// <summary>Old ice: clear and deep in places, blown over with snow in others, and cracked.</summary>
    public static readonly Material Ice = new("Ice", new("ice", """
        m.shine = 0.5;
        m.glow += 0.06;
        #ifdef LIGHT_PIXELS
        vec4 wide = noise(place.xz * 0.022), fine = noise(place.xz * 0.21);
        float drift = smoothstep(0.55, 0.8, wide.x * 0.85 + fine.x * 0.25);
        float crack = 1.0 - smoothstep(0.0, 0.012, abs(noise(place.xz * 0.035 + fine.yz * 0.004).x - 0.5));
        m.colour = mix(m.colour * (0.5 + 0.7 * wide.x), vec3(0.86, 0.92, 0.98), max(drift, crack * 0.6));
        m.shine *= 1.0 - drift;
        #endif
        """));
}
