/*
 * Holds the GLSL sources of two programs: one for lit solid things, one for the sky behind them.
 * Both fragment sources put Air after the version line, which must come first, and so share the
 * haze colour and the film curve that brings linear light back to the screen. Their in variables
 * must match the out variables of their vertex source by name and type.
 */
namespace Engine;

/// <summary>The programs of the solid drawing.</summary>
static class Shaders
{
    // Light is reckoned in linear colour; squares and roots stand for the screen's curve.
    const string Air = """
        uniform vec3 eye, toSun, skyAbove, skyBelow, glow;
        uniform vec4 fog;
        vec3 far(vec3 ray) { return mix(skyBelow, glow, pow(max(dot(ray, toSun), 0.0), 4.0)); }
        vec4 film(vec3 c) { c = c * (2.51 * c + 0.03) / (c * (2.43 * c + 0.59) + 0.14); return vec4(pow(c, vec3(0.4545)), 1); }

        """;

    /// <summary>
    /// A bone takes three vec4 rows of its matrix, so 192 rows hold 64 bones, and bone 2 reads rows
    /// 6 to 8. The four weights should add up to 1, or the point is scaled. Squaring makes the
    /// colour linear: 0.5 becomes 0.25. The colour's alpha isn't opacity but goes on as gloss.y,
    /// the surface's own glow.
    /// </summary>
    public const string SolidVertex = """
        #version 330
        layout(location = 0) in vec3 position;
        layout(location = 1) in vec3 normal;
        layout(location = 2) in float shine;
        layout(location = 3) in vec4 colour;
        layout(location = 4) in vec4 bone;
        layout(location = 5) in vec4 weight;
        uniform mat4 toWorld, toClip;
        uniform float skinned;
        uniform vec4 tint;
        uniform vec4 bones[192];
        out vec3 place, facing, albedo;
        out vec2 gloss;

        void main()
        {
            vec4 p = vec4(position, 1);
            vec3 n = normal;
            if (skinned > 0.5)
            {
                ivec4 b = ivec4(bone) * 3;
                vec4 x = bones[b.x] * weight.x + bones[b.y] * weight.y + bones[b.z] * weight.z + bones[b.w] * weight.w;
                vec4 y = bones[b.x + 1] * weight.x + bones[b.y + 1] * weight.y + bones[b.z + 1] * weight.z + bones[b.w + 1] * weight.w;
                vec4 z = bones[b.x + 2] * weight.x + bones[b.y + 2] * weight.y + bones[b.z + 2] * weight.z + bones[b.w + 2] * weight.w;
                p = vec4(dot(x, p), dot(y, p), dot(z, p), 1);
                n = vec3(dot(x.xyz, n), dot(y.xyz, n), dot(z.xyz, n));
            }
            p = toWorld * p;
            place = p.xyz;
            facing = mat3(toWorld) * n;
            vec3 c = colour.rgb * tint.rgb;
            albedo = c * c;
            gloss = vec2(shine, colour.a);
            gl_Position = toClip * p;
        }
        """;

    /// <summary>
    /// A quarter of the sunlight wraps round the edge and ends where the dot product is -0.35; at 0
    /// it still gives about 0.06. toSun must have length 1, as it is never normalized here. Haze
    /// starts at fog.x metres and grows by fog.y a metre: with 100 and 0.01 it is full at 200.
    /// </summary>
    public const string SolidFragment = "#version 330\n" + Air + """
        in vec3 place, facing, albedo;
        in vec2 gloss;
        uniform vec3 sunLight, skyLight, groundLight;
        out vec4 colour;

        void main()
        {
            vec3 n = normalize(facing);
            vec3 ray = place - eye;
            float away = length(ray);
            ray /= away;
            float sun = dot(n, toSun);
            float lit = max(sun, 0.0) * 0.75 + max((sun + 0.35) / 1.35, 0.0) * 0.25;
            vec3 light = mix(groundLight, skyLight, n.y * 0.5 + 0.5) + lit * sunLight;
            vec3 c = albedo * (light + gloss.y * 2.0);
            c += pow(1.0 - max(dot(n, -ray), 0.0), 3.0) * 0.35 * skyLight * (0.4 + albedo);
            c += pow(max(dot(n, normalize(toSun - ray)), 0.0), 48.0) * max(sun, 0.0) * gloss.x * sunLight;
            float mist = clamp((away - fog.x) * fog.y, 0.0, 1.0);
            colour = film(mix(c, far(ray), mist));
        }
        """;

    /// <summary>
    /// Needs no vertex buffer: vertices 0 to 2 become (-1, -1), (3, -1) and (-1, 3), one triangle
    /// that covers the screen, at the far plane. The screen's right edge gets forward + right, so
    /// the lengths of right and up set the angle of view.
    /// </summary>
    public const string SkyVertex = """
        #version 330
        uniform vec3 right, up, forward;
        out vec3 ray;
        void main()
        {
            vec2 p = vec2(gl_VertexID == 1 ? 3 : -1, gl_VertexID == 2 ? 3 : -1);
            ray = forward + right * p.x + up * p.y;
            gl_Position = vec4(p, 1, 1);
        }
        """;

    /// <summary>
    /// At the horizon and below, height is 0 and the first two mixes give the same colour as far in
    /// Air, so hazy ground runs into the sky. The upper colour is reached in full where r.y is
    /// 0.625.
    /// </summary>
    public const string SkyFragment = "#version 330\n" + Air + """
        in vec3 ray;
        out vec4 colour;
        void main()
        {
            vec3 r = normalize(ray);
            float height = clamp(r.y * 1.6, 0.0, 1.0);
            float sun = max(dot(r, toSun), 0.0);
            vec3 c = mix(skyBelow, skyAbove, sqrt(height));
            c = mix(c, glow, pow(sun, 4.0) * (1.0 - height));
            c += pow(sun, 900.0) * 4.0 + pow(sun, 24.0) * 0.25 * glow;
            colour = film(c);
        }
        """;
}
