namespace Engine;

/// <summary>The surfaces that every world may use.</summary>
public static class Finishes
{
    /// <summary>Fresh snow: soft waves of the wind, and grains that catch the sun.</summary>
    public static readonly Finish Snow = new("snow", """
        vec2 p = place.xz;
        float away = length(place - eye);
        vec3 wide = waves(p * 0.7), fine = waves(p * 4.0 + wide.yz);
        m.normal = normalize(m.normal - vec3(wide.y, 0, wide.z) * 0.10 - vec3(fine.y, 0, fine.z) * (0.08 * max(1.0 - away / 30.0, 0.0)));
        m.colour *= mix(vec3(0.86, 0.91, 0.98), vec3(1), wide.x * 0.6 + fine.x * 0.4);
        vec2 grain = place.xz * 55.0 + place.y * 31.0;
        float spark = chance(floor(grain)) ;
        vec2 off = fract(grain) - 0.5;
        float turn = fract(spark * 7.0 + dot(normalize(place - eye), vec3(9.0, 5.0, 7.0)));
        m.glow += step(0.985, spark) * max(1.0 - dot(off, off) * 6.0, 0.0) * smoothstep(0.75, 1.0, turn) * sunshine * 3.0 * max(1.0 - away / 14.0, 0.0);
        """, """
        float chance(vec2 p)
        {
            uvec2 q = uvec2(ivec2(p)) * uvec2(1597334673u, 3812015801u);
            uint h = (q.x ^ q.y) * 1597334673u;
            return float(h >> 8) / 16777216.0;
        }

        // Smooth noise, 0 to 1, and its slope.
        vec3 waves(vec2 p)
        {
            vec2 i = floor(p), f = p - i;
            vec2 s = f * f * (3.0 - 2.0 * f), d = 6.0 * f * (1.0 - f);
            float a = chance(i), b = chance(i + vec2(1, 0)), c = chance(i + vec2(0, 1)), e = chance(i + 1.0);
            float k = a - b - c + e;
            return vec3(a + (b - a) * s.x + (c - a) * s.y + k * s.x * s.y, d * (vec2(b - a, c - a) + k * s.yx));
        }
        """);
}
