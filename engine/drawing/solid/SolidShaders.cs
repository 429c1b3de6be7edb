namespace Engine;

/// <summary>
/// The programs that draw models. Light is reckoned for each pixel (LIGHT_PIXELS) or, at a lower quality, for each corner;
/// a fine finish then still colours each pixel (PAINT_PIXELS). Shadows, whose maps are the dearest thing to look into, are
/// found for each pixel (SHADE_PIXELS) only where corners lie too far apart.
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

    // What the code of a finish may use.
    public const string Finish = """
        uniform sampler2D noiseMap, mainTexture;
        uniform vec4 mainPlace;
        uniform float time;
        vec3 own;
        vec4 broad;
        vec2 uv, lightmapUv;

        // Soft waves: their height from 0 to 1, their slope from -1 to 1, and pure chance from 0 to 1.
        vec4 noise(vec2 p) { return texture(noiseMap, p) * vec4(1, 2, 2, 1) - vec4(0, 1, 1, 0); }

        vec4 pattern(vec2 p) { return texture(mainTexture, p * mainPlace.xy + mainPlace.zw); }

        """;

    // What corners hand to pixels. Whatever of it no pixel asks for costs nothing.
    public const string Passed = """
        passed vec3 atPlace, atOwn, atStill, atMoving, atDark, atBright, atGleam;
        passed vec4 atUv, atFacing, atAlbedo, atMist, atBroad;
        passed float atAlpha;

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
        layout(location = 10) in vec4 coordinates;

        void main()
        {
            vec4 x, y, z;
            rows(x, y, z);
            vec4 p = vec4(corner, 1);
            p = vec4(dot(x, p), dot(y, p), dot(z, p), 1);
            vec3 n = normalize(vec3(dot(x.xyz, normal), dot(y.xyz, normal), dot(z.xyz, normal)));
            vec3 c = colour.rgb * tint.rgb;
            Matter m = Matter(c * c, n, shine, colour.a, tint.a);
            gl_Position = toClip * p;
            atPlace = p.xyz;
            atOwn = corner;
            atUv = coordinates;
            atStill = inStillMap(p.xyz, n);
            atMoving = inMovingMap(p.xyz, n);
            atMist = fogAt(p.xyz);
            own = corner;
            uv = coordinates.xy;
            lightmapUv = coordinates.zw;
            broad = vec4(0);
            reckon(m, p.xyz);
            atBroad = broad;

            float sunshine = 1.0;
        #ifndef LIGHT_PIXELS
        #ifndef SHADE_PIXELS
            sunshine = sunshineIn(shadowMap, atStill, shadowPixel.x);
        #endif
        #ifdef PAINT_PIXELS
            Lighting l = lightOn(p.xyz, m);
            atDark = l.light;
            atBright = l.sun * sunshine;
            atGleam = l.gleam + l.glint * (0.5 * sunshine);
        #else
            surface(m, p.xyz, sunshine);
            Lighting l = lightOn(p.xyz, m);
            atDark = seen(m, l, 0.0, atMist);
            atBright = seen(m, l, sunshine, atMist);
        #endif
        #endif
            atFacing = vec4(m.normal, m.shine);
            atAlbedo = vec4(m.colour, m.glow);
            atAlpha = m.alpha;
        }
        """;

    public const string Fragment = """
        out vec4 colour;

        void main()
        {
        #ifdef SHADE_PIXELS
            vec2 shade = shadeAt(atPlace, atStill, atMoving);
        #elif defined OUTSHINES
            vec2 shade = vec2(0);
        #else
            vec2 shade = vec2(1, 0);
        #endif
        #if defined LIGHT_PIXELS || defined PAINT_PIXELS
            own = atOwn;
            uv = atUv.xy;
            lightmapUv = atUv.zw;
            broad = atBroad;
            Matter m = Matter(atAlbedo.rgb, normalize(atFacing.xyz), atFacing.w, atAlbedo.a, atAlpha);
            // To the eye a shadow is half gone where a small part of the light is there.
            float sunshine = shade.x * shade.x;
            surface(m, atPlace, sunshine);
        #ifdef LIGHTS_ITSELF
            colour = vec4(m.colour, m.alpha);
        #elif defined LIGHT_PIXELS
            colour = vec4(dimmed(seen(m, lightOn(atPlace, m), sunshine, atMist), shade.y), m.alpha);
        #else
            colour = vec4(dimmed(seen(m, Lighting(atDark, atGleam, atBright, vec3(0)), sunshine, atMist), shade.y), m.alpha);
        #endif
        #else
            colour = vec4(dimmed(mix(atDark, atBright, shade.x), shade.y), atAlpha);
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
