using Engine;

namespace RNX.IBL;

/// <summary>Surfaces that are lit by what <see cref="IBLSettings"/> tells of the sky. Its cubemaps hold half of the light.</summary>
public static class IBLFinishes
{
    const string Sky = """
        uniform samplerCube _IrrMap, _EnvMap;
        uniform sampler2D _BRDFLUT;
        uniform float _IBLExposure, _IBLLMExposure, _IBLOoGamma;

        """;

    /// <summary>Mirrors the sky. Its material has "roughness" and "metal", each from 0 to 1.</summary>
    public static readonly Finish Glossy = new("glossy", """
        vec3 toEye = normalize(eye - place);
        vec2 term = texture(_BRDFLUT, vec2(max(dot(m.normal, toEye), 0.0), roughness)).rg;
        vec3 mirrored = textureLod(_EnvMap, reflect(-toEye, m.normal), roughness * 8.0).rgb;
        vec3 light = m.colour * (1.0 - metal) * textureLod(_IrrMap, m.normal, 0.0).rgb
            + mirrored * (mix(vec3(0.04), m.colour, metal) * term.x + term.y);
        m.colour = pow(2.0 * light * _IBLExposure, vec3(_IBLOoGamma));
        """, Sky + "uniform float roughness, metal;") { LightsItself = true };

    /// <summary>Dull, and shaded by the two atlases of <see cref="ShadowsBaker"/>, given to it as "lightmap0" and "lightmap1".</summary>
    public static readonly Finish Lightmapped = new("lightmapped", """
        vec2 at = lightmapUv * lightmapPlace.xy + lightmapPlace.zw;
        vec3 low = texture(lightmap0, at).rgb * 1.6 - 0.8, high = texture(lightmap1, at).rgb * 1.6 - 0.8, s = toSun;
        float open = clamp(low.x / 0.3989423, 0.0, 1.0);
        float towardsSun = open + 6.2832 * (0.6909883 * (low.y * s.z + low.z * (2.0 * s.y - 1.0) - high.x * s.x)
            + 1.5450968 * (0.5 * high.z * (s.x * s.x - s.z * s.z) - high.y * s.x * s.z));
        vec3 sky = 4.0 * textureLod(_IrrMap, m.normal, 1.0).rgb, sun = max(2.0 * textureLod(_IrrMap, m.normal, 0.0).rgb - sky, 0.0);
        // What hides the sky gives some light back.
        m.colour = pow(m.colour * (sky * mix(0.2, 1.0, open) + sun * smoothstep(0.3, 1.0, towardsSun)) * _IBLLMExposure, vec3(_IBLOoGamma));
        """, Sky + "uniform sampler2D lightmap0, lightmap1; uniform vec4 lightmapPlace;") { LightsItself = true };
}
