namespace Engine;

/// <summary>
/// The programs that draw models. Light is reckoned in one function, which runs for each pixel or, at a lower quality, for
/// each corner. Light is linear; squares and roots stand for the screen's curve. Sky and fog are colours of the screen.
/// </summary>
static class SolidShaders
{
    public const string Head = """
        #version 330
        #extension GL_ARB_texture_gather : enable

        """;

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
        uniform int lamps;
        uniform vec4 lampPlace[4];
        uniform vec3 lampLight[4];
        uniform float time;

        vec3 film(vec3 c)
        {
            return sqrt(c * (2.51 * c + 0.03) / (c * (2.43 * c + 0.59) + 0.14));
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
            for (int i = 0; i < lamps; i++)
            {
                vec3 to = lampPlace[i].xyz - place;
                float near = max(1.0 - dot(to, to) * lampPlace[i].w, 0.0);
                light += lampLight[i] * (near * near * max(dot(normalize(to), m.normal) * 0.7 + 0.3, 0.0));
            }
            vec3 c = m.colour * (light + m.glow * 2.0);
            c += edge * (0.4 + m.colour) * (0.35 * skyLight + sunLight * (0.5 * against * sunshine * max(sun + 0.5, 0.0)));
            float glint = max(dot(m.normal, normalize(toSun - ray)), 0.0);
            c += sunLight * (m.shine * sunshine * pow(glint, 12.0 + 80.0 * m.shine));
            return mix(film(c), haze(ray), clamp((away - fog.x) * fog.y, 0.0, 1.0));
        }

        """;

    public const string Shadow = """
        uniform sampler2D shadowMap;
        uniform mat4 toShadow;

        vec4 four(vec2 corner)
        {
        #ifdef GL_ARB_texture_gather
            return textureGather(shadowMap, corner / SHADOW_SIZE);
        #else
            ivec2 i = ivec2(corner) - 1;
            return vec4(texelFetch(shadowMap, i + ivec2(0, 1), 0).r, texelFetch(shadowMap, i + ivec2(1, 1), 0).r,
                texelFetch(shadowMap, i + ivec2(1, 0), 0).r, texelFetch(shadowMap, i, 0).r);
        #endif
        }

        // How much of the sun reaches a place of the map, 0 to 1; all of it outside.
        float sunshineAt(vec3 p)
        {
            vec2 at = p.xy * SHADOW_SIZE - 0.5;
            vec2 corner = floor(at), f = at - corner;
        #ifdef SOFT
            // Sixteen pixels under a bell curve, so that no step is seen.
            vec2 g = 1.0 - f;
            vec2 a = g * g * g / 6.0, d = f * f * f / 6.0;
            vec2 b = 2.0 / 3.0 - f * f * (1.0 - f * 0.5), c = 1.0 - a - b - d;
            vec4 s = step(vec4(p.z), four(corner)), t = step(vec4(p.z), four(corner + vec2(2, 0)));
            vec4 u = step(vec4(p.z), four(corner + vec2(0, 2))), v = step(vec4(p.z), four(corner + 2.0));
            vec4 x = vec4(a.x, b.x, c.x, d.x);
            float lit = dot(vec4(dot(vec4(s.wz, t.wz), x), dot(vec4(s.xy, t.xy), x), dot(vec4(u.wz, v.wz), x), dot(vec4(u.xy, v.xy), x)),
                vec4(a.y, b.y, c.y, d.y));
        #else
            vec4 s = step(vec4(p.z), four(corner + 1.0));
            vec2 m = mix(s.wx, s.zy, f.x);
            float lit = mix(m.x, m.y, f.y);
        #endif
            vec2 side = abs(p.xy * 2.0 - 1.0);
            return max(lit, smoothstep(0.85, 1.0, max(side.x, side.y)));
        }

        """;

    // Only what stands still is drawn many times at once; a figure has its bones, which are already in the world.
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
        #else
        uniform mat4 toShadow;
        out vec3 inMap, dark, bright;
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
            dark = seen(p.xyz, m, 0.0);
            bright = seen(p.xyz, m, 1.0);
            inMap = (toShadow * vec4(p.xyz + n * SHADOW_LIFT, 1)).xyz;
        #endif
            gl_Position = toClip * p;
        }
        """;

    public const string Fragment = """
        #ifdef LIGHT_PIXELS
        in vec3 place;
        in vec4 facing, albedo;
        #else
        in vec3 inMap, dark, bright;
        #endif
        flat in float alpha;
        out vec4 colour;

        void main()
        {
        #ifdef LIGHT_PIXELS
            Matter m = Matter(albedo.rgb, normalize(facing.xyz), facing.w, albedo.a);
            float sunshine = sunshineAt((toShadow * vec4(place + m.normal * SHADOW_LIFT, 1)).xyz);
            surface(m, place, sunshine);
            colour = vec4(seen(place, m, sunshine), alpha);
        #else
            colour = vec4(mix(dark, bright, sunshineAt(inMap)), alpha);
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

    public const string SkyVertex = """
        uniform vec3 right, up, forward;
        out vec3 ray;
        void main()
        {
            vec2 p = vec2(gl_VertexID == 1 ? 3 : -1, gl_VertexID == 2 ? 3 : -1);
            ray = forward + right * p.x + up * p.y;
            gl_Position = vec4(p, 1, 1);
        }
        """;

    public const string SkyFragment = """
        uniform vec3 skyAbove;
        in vec3 ray;
        out vec4 colour;

        void main()
        {
            vec3 r = normalize(ray);
            float height = clamp(r.y * 1.6, 0.0, 1.0), sun = max(dot(r, toSun), 0.0);
            vec3 c = mix(haze(r), skyAbove, height * (2.0 - height) * (1.0 - 0.6 * sun * sun * sun));
            c += (1.0 - c) * fogGlow * min(pow(sun, 3000.0) * 3.0 + pow(sun, 40.0) * 0.4, 1.0);
            colour = vec4(c, 1);
        }
        """;
}
