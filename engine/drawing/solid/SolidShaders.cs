namespace Engine;

/// <summary>
/// The programs that draw models. Light is reckoned in one function, which runs for each pixel or, at a lower quality, for
/// each corner. So it is with shadows, whose map is the dearest thing to look into. Sky and fog are colours as the screen shows them.
/// </summary>
static class SolidShaders
{
    public const string Air = """
        uniform vec3 eye, toSun;
        uniform vec3 fogColour, fogGlow;

        vec3 haze(vec3 ray)
        {
            float s = max(dot(ray, toSun), 0.0);
            s *= s;
            return mix(fogColour, fogGlow, s * s);
        }

        """;

    public const string Light = """
        uniform vec3 sunLight, skyLight, groundLight;
        uniform vec2 fog;
        #ifdef LAMPS
        uniform int lamps;
        uniform vec4 lampPlace[4];
        uniform vec3 lampLight[4];
        #endif
        uniform float time;

        // From light to the screen: bright things fade to white instead of being cut off.
        vec3 film(vec3 c)
        {
            vec3 d = 1.13 * c;
            return c * (d + 3.24) / (c * (d + 3.18) + 0.59);
        }

        struct Matter { vec3 colour; vec3 normal; float shine; float glow; };

        vec3 seen(vec3 place, Matter m, float sunshine)
        {
            vec3 ray = place - eye;
            float away = length(ray);
            ray /= away;
            float sun = dot(m.normal, toSun);
            float edge = 1.0 - max(-dot(m.normal, ray), 0.0);
            edge *= edge * edge;
            float against = max(dot(ray, toSun), 0.0);

            vec3 sky = mix(groundLight, skyLight, m.normal.y * 0.5 + 0.5);
            vec3 light = sky + sunLight * (max(sun, 0.0) * 0.75 * sunshine + max(sun + 0.35, 0.0) * 0.185 * mix(0.35, 1.0, sunshine));
        #ifdef LAMPS
            for (int i = 0; i < lamps; i++)
            {
                vec3 to = lampPlace[i].xyz - place;
                float near = max(1.0 - dot(to, to) * lampPlace[i].w, 0.0);
                light += lampLight[i] * (near * near * max(dot(normalize(to), m.normal) * 0.7 + 0.3, 0.0));
            }
        #endif
            vec3 c = m.colour * (light + m.glow * 2.0);
            c += edge * (0.4 + m.colour) * (0.35 * skyLight + sunLight * (0.5 * against * sunshine * max(sun + 0.5, 0.0)));
            float glint = max(dot(m.normal, normalize(toSun - ray)), 0.0);
            glint *= glint;
            glint *= glint;
            glint *= glint;
            glint *= glint;
            c += sunLight * (m.shine * sunshine * glint * glint);
            return mix(film(c), haze(ray), clamp((away - fog.x) * fog.y, 0.0, 1.0));
        }

        """;

    // What the code of a finish may use.
    public const string Finish = """
        uniform sampler2D noiseMap, groundMap;
        uniform vec3 groundArea;

        // Soft waves: their height from 0 to 1, their slope from -1 to 1, and pure chance from 0 to 1.
        vec4 noise(vec2 p)
        {
            return texture(noiseMap, p) * vec4(1, 2, 2, 1) - vec4(0, 1, 1, 0);
        }

        // How much a place of the ground is shaded by what stands on it, 0 to 1.
        float shadeOfThings(vec3 place)
        {
            vec2 shade = textureLod(groundMap, (place.xz - groundArea.xy) * (groundArea.z * 0.5) + 0.5, 0.0).rg;
            float above = abs(place.y - shade.g / max(shade.r, 0.001));
            return min(shade.r, 1.0) * max(1.0 - above, 0.0);
        }

        """;

    public const string Shadow = """
        uniform sampler2D shadowMap;
        uniform mat4 toShadow;

        // Shade sets in over some depth, the more the coarser the map is, so that the borders of a ground's tiles cast no lines.
        float open(vec2 pixel, float depth)
        {
            return clamp((textureLod(shadowMap, pixel / SHADOW_SIZE, 0.0).r - depth) * (150.0 / (0.1 + 2.0 * SHADOW_PIXEL)) + 1.0, 0.0, 1.0);
        }

        // A little above the surface, which must not shade itself.
        vec3 placeInMap(vec3 place, vec3 normal)
        {
            return (toShadow * vec4(place + normal * (0.03 + 0.7 * SHADOW_PIXEL), 1)).xyz;
        }

        // How much of the sun reaches a place of the map, 0 to 1; all of it outside.
        float sunshineAt(vec3 p)
        {
            vec2 at = p.xy * SHADOW_SIZE;
            p.z = min(p.z, 1.0);
        #ifdef SOFT
            // Nine pixels under a round curve, so that no step is seen.
            vec2 m = floor(at) + 0.5, f = at - m + 0.5, g = 1.0 - f;
            vec3 x = vec3(g.x * g.x, 1.0 + 2.0 * f.x * g.x, f.x * f.x), y = vec3(g.y * g.y, 1.0 + 2.0 * f.y * g.y, f.y * f.y);
            float lit = 0.25 * dot(y, vec3(
                dot(x, vec3(open(m + vec2(-1, -1), p.z), open(m + vec2(0, -1), p.z), open(m + vec2(1, -1), p.z))),
                dot(x, vec3(open(m + vec2(-1, 0), p.z), open(m, p.z), open(m + vec2(1, 0), p.z))),
                dot(x, vec3(open(m + vec2(-1, 1), p.z), open(m + vec2(0, 1), p.z), open(m + vec2(1, 1), p.z)))));
        #else
            vec2 m = floor(at - 0.5) + 0.5, f = at - m;
            float lit = mix(mix(open(m, p.z), open(m + vec2(1, 0), p.z), f.x), mix(open(m + vec2(0, 1), p.z), open(m + vec2(1, 1), p.z), f.x), f.y);
        #endif
            vec2 side = abs(p.xy * 2.0 - 1.0);
            return max(lit, smoothstep(0.85, 1.0, max(side.x, side.y)));
        }

        """;

    // Equal things are drawn all at once, each with the rows of its own place. A figure has its bones, which lead into the
    // world already.
    public const string Place = """
        layout(location = 0) in vec3 corner;
        #ifdef SKINNED
        layout(location = 4) in vec4 bone;
        layout(location = 5) in vec4 weight;
        uniform vec4 bones[192];
        #else
        layout(location = 6) in vec4 rowX;
        layout(location = 7) in vec4 rowY;
        layout(location = 8) in vec4 rowZ;
        #endif
        uniform mat4 toClip;

        void rows(out vec4 x, out vec4 y, out vec4 z)
        {
        #ifdef SKINNED
            ivec4 b = ivec4(bone) * 3;
            x = bones[b.x] * weight.x + bones[b.y] * weight.y + bones[b.z] * weight.z + bones[b.w] * weight.w;
            y = bones[b.x + 1] * weight.x + bones[b.y + 1] * weight.y + bones[b.z + 1] * weight.z + bones[b.w + 1] * weight.w;
            z = bones[b.x + 2] * weight.x + bones[b.y + 2] * weight.y + bones[b.z + 2] * weight.z + bones[b.w + 2] * weight.w;
        #else
            x = rowX;
            y = rowY;
            z = rowZ;
        #endif
        }

        """;

    public const string Vertex = """
        layout(location = 1) in vec3 normal;
        layout(location = 2) in float shine;
        layout(location = 3) in vec4 colour;
        #ifdef SKINNED
        uniform vec4 tint;
        #else
        layout(location = 9) in vec4 tint;
        #endif
        #ifdef LIGHT_PIXELS
        out vec3 place;
        out vec4 facing, albedo;
        #elif defined SHADE_PIXELS
        out vec3 inMap, dark, bright;
        #else
        out vec3 shown;
        #endif
        flat out float alpha;

        void main()
        {
            vec4 x, y, z;
            rows(x, y, z);
            vec4 p = vec4(corner, 1);
            p = vec4(dot(x, p), dot(y, p), dot(z, p), 1);
            vec3 n = normalize(vec3(dot(x.xyz, normal), dot(y.xyz, normal), dot(z.xyz, normal)));
            vec3 c = colour.rgb * tint.rgb;
            alpha = tint.a;
        #ifdef LIGHT_PIXELS
            place = p.xyz;
            facing = vec4(n, shine);
            albedo = vec4(c * c, colour.a);
        #else
            Matter m = Matter(c * c, n, shine, colour.a);
            float sunshine = 1.0;
            surface(m, p.xyz, sunshine);
        #ifdef SHADE_PIXELS
            dark = seen(p.xyz, m, 0.0);
            bright = seen(p.xyz, m, sunshine);
            inMap = placeInMap(p.xyz, n);
        #else
            shown = seen(p.xyz, m, sunshine * sunshineAt(placeInMap(p.xyz, n)));
        #endif
        #endif
            gl_Position = toClip * p;
        }
        """;

    public const string Fragment = """
        #ifdef LIGHT_PIXELS
        in vec3 place;
        in vec4 facing, albedo;
        #elif defined SHADE_PIXELS
        in vec3 inMap, dark, bright;
        #else
        in vec3 shown;
        #endif
        flat in float alpha;
        out vec4 colour;

        void main()
        {
        #ifdef LIGHT_PIXELS
            Matter m = Matter(albedo.rgb, normalize(facing.xyz), facing.w, albedo.a);
            float sunshine = 1.0;
        #ifdef SHADE_PIXELS
            sunshine = sunshineAt(placeInMap(place, m.normal));
            // To the eye a shadow is half gone where a small part of the light is there.
            sunshine *= sunshine;
        #endif
            surface(m, place, sunshine);
            colour = vec4(seen(place, m, sunshine), alpha);
        #elif defined SHADE_PIXELS
            colour = vec4(mix(dark, bright, sunshineAt(inMap)), alpha);
        #else
            colour = vec4(shown, alpha);
        #endif
        }
        """;

    public const string ShadowVertex = """
        void main()
        {
            vec4 x, y, z;
            rows(x, y, z);
            vec4 p = vec4(corner, 1);
            gl_Position = toClip * vec4(dot(x, p), dot(y, p), dot(z, p), 1);
        }
        """;

    public const string ShadowFragment = "void main() { }";
}
