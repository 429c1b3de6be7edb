using System.Numerics;
using Engine;

namespace Content;

/// <summary>What ground, rock, ice and water show from near.</summary>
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

    /// <summary>Old ice: cracked on top and far below, blown over with snow in places, and a mirror where one looks along it.</summary>
    public static readonly Material Ice = new("Ice", new("ice", """
        vec3 ray = normalize(place - eye);
        vec4 top = pattern(place.xz), below = pattern(place.zx * 0.7 + ray.zx * (0.25 / (ray.y - 0.1)));
        float frost = smoothstep(0.56, 0.66, top.b), along = 1.0 - abs(ray.y);
        along *= along;
        along *= along;
        m.colour *= 0.36 + 0.3 * top.a + 0.3 * below.r + 0.3 * below.b;
        m.colour = mix(m.colour, vec3(0.45, 0.62, 0.85), along * along * 0.55);
        m.colour = mix(m.colour, vec3(0.8, 0.88, 0.96), max(frost, max(top.r * 0.9, top.g * 0.4)));
        m.shine = 0.9 - frost * 0.9;
        m.glow += 0.04;
        """) { IsFine = true })
    { Texture = Grains.Ice, TextureScale = new(1 / 17f) };

    /// <summary>Ice that the day shines through.</summary>
    public static readonly Material GlowingIce = new("Glowing ice", new("glowing ice", """
        vec4 cracks = pattern(place.xz);
        m.colour = m.colour * (0.55 + 0.7 * cracks.a) + cracks.r * 0.3 + cracks.g * 0.1;
        m.glow += 0.3;
        """) { IsFine = true })
    { Texture = Grains.Ice, TextureScale = new(1 / 24f) };

    /// <summary>It runs to the east, and foams where it is pale.</summary>
    public static readonly Material Water = new("Water", new("water", """
        vec4 fast = pattern((place.xz - vec2(time * 2.2, 0)) * vec2(0.55, 1)), slow = pattern(place.xz * 0.6 - vec2(time * 0.7, time * 0.1));
        float foam = smoothstep(0.55, 0.68, fast.r * 0.75 + slow.g * 0.3 + m.colour.r * 2.2);
        m.colour = mix(m.colour * (0.5 + 0.5 * fast.g + 0.5 * slow.r), vec3(0.8, 0.9, 0.96), foam * 0.85);
        m.normal = normalize(m.normal + vec3(fast.g - 0.5, 0, slow.g - 0.5) * 0.6);
        m.shine = 0.7;
        m.glow += 0.08;
        """) { IsFine = true })
    { Texture = Grains.Water, TextureScale = new(1 / 7f) };

    /// <summary>The land under its cover: ways with a frayed edge, ruts and stones; ripples; and rock where it is steep.</summary>
    static readonly Finish land = new("land", """
        vec4 soil = textureLod(soils, (place.xz - soilsLie.xy) * soilsLie.z, 0.0), grain = pattern(place.xz);
        float steep = 1.0 - distance(m.colour, stone.rgb) / distance(cover.rgb, stone.rgb);
        vec3 covered = mix(m.colour, cover.rgb * 0.9, smoothstep(0.3, 0.42, steep)), rock = stone.rgb * (0.7 + steep * 0.6);
        #ifdef LIGHT_PIXELS
        vec4 wide = noise(place.xz * 0.05), crags = noise(vec2((place.x + place.z) * 0.006, place.y * 0.017));
        steep += (crags.x - 0.5) * 0.7 * min(steep * 3.0, 1.0);
        rock *= 0.6 + crags.x;
        m.normal = normalize(m.normal - vec3(wide.y, 0, wide.z) * 0.16);
        #endif
        covered *= mix(hollows.rgb, vec3(1.04), min(grain.a * 1.6, 1.0));

        float inside = soil.a * 3.2 - 1.0, frayed = inside + (grain.r - 0.5) * 1.3;
        float bare = smoothstep(0.0, 0.05, frayed), rut = smoothstep(0.2, 0.07, abs(inside - 1.05 + (grain.r - 0.5) * 0.25));
        vec3 earth = soil.rgb * soil.rgb * grain.g * grain.g * (4.0 - 1.5 * rut);
        // Some cover stays on a way, most of it between the ruts; and its edge casts a little shade.
        earth = mix(earth, covered * 0.9, smoothstep(0.56, 0.68, grain.b + max(inside - 1.3, 0.0) * 0.5 - rut * 0.3) * 0.75);
        earth *= 0.62 + 0.38 * smoothstep(0.03, 0.22, frayed);
        covered *= mix(vec3(1), hollows.rgb, smoothstep(-0.3, 0.0, frayed) * 0.8);
        m.colour = mix(mix(covered, rock, smoothstep(0.46, 0.54, steep)), earth, bare);
        #ifdef LIGHT_PIXELS
        m.glow += max(noise(place.xz * 0.6).w * noise(place.xz * 0.45 + eye.xz * 0.01).w - 0.8, 0.0) * 20.0 * sunshine * (1.0 - bare);
        #endif
        """, "uniform sampler2D soils; uniform vec4 soilsLie, cover, stone, hollows;") { IsFine = true };

    /// <param name="soils">A <see cref="SoilMap"/> of the area.</param>
    internal static Material OfLand(Texture soils, Area area, Cliffs cliffs, Colour hollows)
    {
        var material = new Material("Land", land) { Texture = Grains.Ground, TextureScale = new(1 / 8f) };
        material.Set("soils", soils);
        material.Set("soilsLie", new Vector4(area.X, area.Y, 1 / area.Width, 0));
        material.Set("cover", cliffs.Cover * cliffs.Cover);
        material.Set("stone", cliffs.Stone * cliffs.Stone);
        material.Set("hollows", hollows * hollows);
        return material;
    }
}
