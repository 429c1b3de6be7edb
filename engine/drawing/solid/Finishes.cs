namespace Engine;

/// <summary>The finishes that every world may use.</summary>
public static class Finishes
{
    /// <summary>Fresh snow: soft waves of the wind, and grains that catch the sun.</summary>
    public static readonly Finish Snow = new("snow", """
        #ifdef LIGHT_PIXELS
        vec4 wide = noise(place.xz * 0.05), fine = noise(place.xz * 0.31);
        vec2 slope = wide.yz * 0.16 + fine.yz * 0.10;
        m.normal = normalize(m.normal - vec3(slope.x, 0, slope.y));
        m.colour *= mix(vec3(0.88, 0.92, 0.98), vec3(1), clamp(wide.x * 0.8 + fine.x * 0.6 - 0.2, 0.0, 1.0));
        float grain = noise(place.xz * 0.6).w * noise(place.xz * 0.45 + eye.xz * 0.01).w;
        m.glow += max(grain - 0.8, 0.0) * 20.0 * sunshine;
        #endif
        """);

    /// <summary>A warm bright edge, by which what is to be aimed at stands out from everything behind it.</summary>
    public static readonly Finish Outline = new("outline", """
        float edge = smoothstep(0.45, 0.3, dot(m.normal, normalize(eye - place)));
        m.colour = mix(m.colour, vec3(1, 0.8, 0.3), edge);
        m.glow += edge;
        """) { IsFine = true };
}
