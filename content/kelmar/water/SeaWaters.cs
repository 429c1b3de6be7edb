using Engine;
using Workshop;
using Wyrmbinder;
using static Content.Relief;

namespace Content.Kelmar;

/// <summary>What warm water looks like: the sea, what flows into it, and the sand under both.</summary>
public static class SeaWaters
{
    /// <summary>Red and green are the slope of small waves, blue is the lace of foam, alpha where the sun may flash.</summary>
    public static readonly Pattern Ripples = new("sea-ripples", size: 256, p =>
    {
        var slope = p.Slope(static q => q.Clouds(7, octaves: 2, seed: 2)) / 22;
        var bent = p.Moved(0.06f * p.Clouds(6, seed: 1), 0.06f * p.Clouds(6, seed: 4));
        var lace = 0.65f * Rise(bent.Cells(9).Edge, 0.2f, 0) + 0.35f * p.Clouds(8, seed: 6);
        return new(0.5f + slope.X, 0.5f + slope.Y, lace, p.Waves(56, 9));
    });

    /// <summary>
    /// Clear over sand and dark over the deep, unless a storm has stirred up the mud. Lines of surf run up the beach, and steep crests break.
    /// </summary>
    internal static readonly Finish Open = new("OceanReflectionRefraction", """
        // Blended here: where a card does it, it may know only 256 steps, and foam on a flat beach would show them.
        ivec2 last = textureSize(depths, 0) - 2;
        vec2 cell = clamp((place.xz - depthsLie.xy) * depthsLie.z * vec2(last + 2) - 0.5, vec2(0), vec2(last) + 0.99), between = fract(cell);
        ivec2 at = ivec2(cell);
        vec2 below = mix(
            mix(texelFetch(depths, at, 0).rg, texelFetch(depths, at + ivec2(1, 0), 0).rg, between.x),
            mix(texelFetch(depths, at + ivec2(0, 1), 0).rg, texelFetch(depths, at + ivec2(1, 1), 0).rg, between.x), between.y);
        float depth = mix(below.g * 1.6 - 0.4, below.r * depthsLie.w - 1.0, smoothstep(0.35, 0.49, abs(below.g - 0.5))) + uv.y;
        vec4 fine = pattern(place.xz + time * vec2(0.3, -0.22)), wide = pattern(place.zx * 0.41 + time * vec2(0.1, 0.13));
        vec3 ray = normalize(place - eye);
        vec2 ripple = fine.rg + wide.rg - 1.0;
        vec3 facing = normalize(m.normal * vec3(1.8, 1, 1.8) + vec3(ripple.x, 0, ripple.y) * 0.3);
        float mirror = 1.0 - max(-dot(ray, facing), 0.0), deep = smoothstep(0.4, 6.5, depth);
        mirror *= mirror * mirror;
        mirror *= mirror;
        m.colour = mix(_SurfaceColor.rgb * _SurfaceColor.rgb, _WaterColor.rgb * _WaterColor.rgb, deep);
        m.colour *= 1.0 + uv.y * 0.7 + (ripple.x + ripple.y) * 0.7;
        m.colour = mix(m.colour, vec3(0.015, 0.13, 0.32), mirror * 0.5);

        float surf = fract(depth * 0.9 + time * 0.16 + wide.r * 0.2);
        surf = smoothstep(0.0, 0.05, surf) * smoothstep(0.5, 0.05, surf) * smoothstep(1.9, 0.4, depth);
        float froth = max(max(smoothstep(0.3, 0.03, depth), surf * 0.8), min((uv.x + uv.y) * 0.75, 0.62));
        // Arms of foam run round the middle of the whirl, and into it.
        vec2 around = place.xz - whirl.xy;
        float away = length(around) / max(whirl.z, 0.01);
        if (away < whirl.w)
        {
            float arm = fract(atan(around.x, around.y) * 0.6366 + log(away + 0.03) * 1.7 - time * 0.17);
            arm = smoothstep(0.0, 0.1, arm) * smoothstep(0.5, 0.1, arm);
            froth = max(froth, smoothstep(whirl.w, whirl.w * 0.7, away) * max(arm, smoothstep(0.16, 0.06, away)) * mix(0.58, 0.95, smoothstep(12.0, 70.0, distance(place, eye))));
            m.colour *= 0.65 + 0.35 * smoothstep(0.0, 0.8, away);
        }
        // Nowhere is it a plain sheet.
        float foam = smoothstep(0.86, 0.98, min(froth, 0.83) + fine.b * 0.62);
        float sunward = max(-dot(reflect(ray, facing), _SunDir.xyz), 0.0);
        float flash = smoothstep(0.8, 0.88, fine.a * wide.a + sunward * sunward * 0.22);
        m.colour = mix(m.colour, vec3(0.9, 0.96, 1) * (0.35 + 0.6 * fine.b + 0.4 * wide.b), max(foam, flash));
        m.glow += flash;
        m.normal = normalize(facing - ray * 0.45);
        m.shine = 0.02;
        m.alpha = max(max(foam, flash), min(0.3 + depth * 0.3 + mirror * 0.5 + mud * smoothstep(0.4, 0.9, depth), 1.0)) * smoothstep(-0.02, 0.04, depth);
        // Nobody sits in a boat that is full of it. Where there is no boat, all four are 0.
        vec4 aboard = inside * vec4(place, 1);
        m.alpha *= smoothstep(0.94, 1.0, length(aboard.xyz) + 1.0 - aboard.w);
        """, "uniform sampler2D depths; uniform vec4 depthsLie, _SurfaceColor, _WaterColor, _SunDir, whirl; uniform mat4 inside; uniform float mud;") { IsFine = true, IsSheer = true };

    /// <summary>A pond or a river in the colours of its model, flowing along z.</summary>
    public static readonly Material River = new("River", new("river", """
        vec4 fine = pattern(place.xz), wide = pattern(place.xz * vec2(-0.6, 2.3) + 3.0);
        vec2 ripple = fine.rg + wide.rg - 1.0;
        float mirror = 1.0 - abs(normalize(place - eye).y + ripple.y * 0.2);
        mirror *= mirror * mirror;
        m.colour = mix(m.colour * (1.0 + ripple.x * 0.5 + fine.b * 0.3), vec3(0.03, 0.18, 0.32), mirror * mirror * 0.6);
        m.normal = normalize(m.normal + vec3(ripple.x, 0, ripple.y) * 0.25);
        m.alpha = 0.66 + mirror * 0.3;
        """) { IsFine = true, IsSheer = true })
    { Texture = Ripples, TextureScale = new(1 / 16f) };

    /// <summary>Lies a little above such water. The whiter its model is, the thicker the foam.</summary>
    public static readonly Material Foam = new("Foam", new("foam", """
        m.alpha = 0.85 * smoothstep(0.86, 1.0, m.colour.r + pattern(place.xz).b * 0.7);
        m.colour = vec3(0.9, 0.96, 1);
        """) { IsFine = true, IsSheer = true })
    { Texture = Ripples, TextureScale = new(1 / 5f) };

    /// <summary>All foam at its foot. What wears it also has to scroll it.</summary>
    public static readonly Material Fall = new("Waterfall", new("waterfall", """
        vec4 fine = pattern(vec2(own.x * 2.6 + own.z, own.y * 0.16)), wide = pattern(vec2(own.x * 1.1 + 4.0, own.y * 0.09));
        float foam = smoothstep(0.25, 0.85, fine.r * 0.7 + wide.b * 0.35 + smoothstep(3.5, 0.0, own.y) * 0.5 + smoothstep(10.5, 12.5, own.y) * 0.3);
        m.colour = mix(vec3(0.12, 0.48, 0.58) * (0.75 + wide.r * 0.5), vec3(0.86, 0.95, 1), foam);
        m.glow += 0.12;
        // It frays at its sides, and trickles away between the stones at its foot.
        float ragged = (fine.r - 0.5) * 1.6 + (wide.b - 0.5) * 0.5, beside = mix(3.0, 2.1, clamp(own.y / 12.0, 0.0, 1.0)) - abs(own.x);
        float spread = length(vec2(own.x / 3.4, (own.z - 0.3) / 2.1));
        m.alpha = (0.75 + 0.25 * foam) * mix(smoothstep(1.0, 0.72, spread), smoothstep(0.0, 0.9, beside + ragged * 0.5), smoothstep(0.3, 1.1, own.y));
        """) { IsFine = true, IsSheer = true })
    { Texture = Ripples, TextureScale = new(1 / 6f) };

    /// <summary>For a ring of 7 m, upright in its model.</summary>
    public static readonly Material Rainbow = new("Rainbow", new("rainbow", """
        float across = clamp((length(own.xy) - 6.4) / 1.2, 0.0, 1.0);
        m.colour = clamp(abs(fract(0.8 - across * 0.8 + vec3(0.0, 0.667, 0.333)) * 6.0 - 3.0) - 1.0, 0.0, 1.0);
        m.alpha = 0.17 * smoothstep(0.0, 0.3, across) * smoothstep(1.0, 0.7, across) * smoothstep(0.0, 3.0, own.y);
        """) { IsFine = true, IsSheer = true, LightsItself = true });

    /// <summary>Rippled by the wind, dark where the waves reach, and with the sun's net dancing on it under the sea.</summary>
    public static readonly Material Sand = new("Sand", new("sand", """
        vec4 grain = pattern(place.xz);
        m.colour *= 0.2 + 1.0 * grain.a + 0.6 * grain.g;
        m.colour *= mix(vec3(1), vec3(0.66, 0.64, 0.6), smoothstep(0.46, 0.38, abs(place.y + grain.r * 0.1 - 0.05)));
        float net = texture(ripples, place.xz * 0.11 + time * 0.02 + sin(place.zx * 1.1 + time) * 0.012).b;
        m.glow += smoothstep(0.45, 0.85, net) * smoothstep(-0.1, -0.5, place.y) * 0.9;
        """, "uniform sampler2D ripples;") { IsFine = true })
    { Texture = Grains.Ground, TextureScale = new(1 / 8f) };

    static SeaWaters() => Sand.Set("ripples", Ripples);

    /// <summary>As fast as they flow while nobody fishes.</summary>
    public static TexShiftManager Currents() => new() { texShiftDescs = [new(River, 0.165f, new(0, 0.1f)), new(Foam, 0.39f, new(0, -0.08f))] };
}
