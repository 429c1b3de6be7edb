/*
 * Fills the pixels that no model covered with haze, the glow of the sun and drifting clouds, all
 * reckoned in the shader from the ray through each pixel. Open makes the program and an empty
 * vertex array, Draw sends one triangle without any vertex data, and Close frees both. The
 * triangle lies at the greatest depth, so Draw has to come after the solid models, with their
 * depths still in place. It leaves its own program in use, so whoever draws models next must call
 * SolidPrograms.Interrupt first.
 */
using Raylib_cs;

namespace Engine;

/// <summary>Draws the sky where nothing hides it.</summary>
static class Sky
{
    /// <summary>
    /// The corners are (-1, lowest), (3, lowest) and (-1, lowest + 4). The slanting edge crosses x
    /// = 1 at lowest + 2, which reaches the top of the picture for any lowest from -1 up, so one
    /// triangle is enough.
    /// </summary>
    const string Vertex = """
        #version 330
        uniform vec3 right, up, forward;
        uniform float lowest;
        out vec3 ray;

        void main()
        {
            vec2 p = vec2(gl_VertexID == 1 ? 3 : -1, gl_VertexID == 2 ? lowest + 4 : lowest);
            ray = forward + right * p.x + up * p.y;
            gl_Position = vec4(p, 1, 1);
        }
        """;

    /// <summary>
    /// Air goes in right after the version, as it declares toSun, the fog colours and haze. The
    /// squarings raise sun to the 24th power for the halo and to the 1536th for the core.
    /// </summary>
    const string Fragment = "#version 330\n" + SolidShaders.Air + """
        uniform vec3 skyAbove, cloudLight;
        uniform sampler2D noiseMap;
        uniform float clouds, time;
        in vec3 ray;
        out vec4 colour;

        // Heaps on a low dome: bright on top and towards the sun, and bluish below.
        vec3 clouded(vec3 sky, vec3 r, float sun)
        {
            vec2 p = r.xz / (max(r.y, 0.0) + 0.3) * 0.2 + time * vec2(0.0011, 0.0004);
            vec4 heap = textureLod(noiseMap, p, 0.0), curl = textureLod(noiseMap, p * 3.7 + time * 0.0007, 0.0);
            float thick = heap.x * 0.72 + curl.x * 0.28 - 0.72 + clouds * 0.42;
            vec2 slope = heap.yz * 0.75 + curl.yz * 0.25 - 0.5;
            float lit = clamp(0.8 + dot(slope, r.xz * 1.5 - toSun.xz * 0.7) - thick * 2.2, 0.0, 1.0);
            vec3 cloud = mix(mix(fogColour, skyAbove, 0.42), mix(cloudLight, fogGlow, 0.25 + 0.6 * sun), lit);
            return mix(sky, cloud, smoothstep(0.0, 0.06, thick) * smoothstep(0.02, 0.16, r.y) * 0.9);
        }

        void main()
        {
            vec3 r = normalize(ray);
            float height = clamp(r.y * 1.6, 0.0, 1.0), sun = max(dot(r, toSun), 0.0);
            vec3 c = mix(haze(r), skyAbove, height * (2.0 - height) * (1.0 - 0.6 * sun * sun * sun));
            if (clouds > 0.0) c = clouded(c, r, sun);
            // A wide halo and a soft core, by squaring again and again.
            float halo = sun * sun * sun;
            halo *= halo;
            halo *= halo;
            halo *= halo;
            float core = halo * halo;
            core *= core;
            core *= core;
            core *= core;
            core *= core;
            core *= core;
            c += (1.0 - c) * fogGlow * (core * 0.75 + halo * 0.25);
            colour = vec4(c, 1);
        }
        """;

    static ShaderProgram? program;
    /// <summary>
    /// Holds no attributes, but a core profile draws nothing unless some vertex array is bound.
    /// </summary>
    static uint nothing;

    public static void Open()
    {
        program = ShaderProgram.Compile("sky", Vertex, Fragment);
        nothing = Rlgl.LoadVertexArray();
    }

    /// <param name="lowest">What lies below this is hidden, from -1 at the bottom of the picture to 1 at its top.</param>
    public static void Draw(in View view, float lowest = -1)
    {
        if (program == null || lowest >= 1) return;
        // How far a ray rises at the picture's edge per unit forward: if M22 is 2 this is 0.5, and
        // at 1600 x 900 the sideways reach is 0.89.
        var half = 1 / view.ToScreen.M22;
        program.Use();
        Air.Current.Apply(program, view.Eye);
        program.Set("skyAbove", Air.Current.SkyAbove.Rgb);
        program.Set("cloudLight", Air.Current.CloudLight.Rgb);
        program.Set("clouds", Air.Current.Clouds);
        program.Set("time", Time.Now);
        program.SetTexture("noiseMap", 2, Grain.Texture);
        program.Set("right", view.Right * (half * view.Width / view.Height));
        program.Set("up", view.Up * half);
        program.Set("forward", view.Forward);
        program.Set("lowest", lowest);
        // SolidDrawing culls counter-clockwise faces, and this triangle is one.
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableVertexArray(nothing);
        Rlgl.DrawVertexArray(0, 3);
        Rlgl.EnableBackfaceCulling();
    }

    public static void Close()
    {
        program?.Unload();
        Rlgl.UnloadVertexArray(nothing);
        program = null;
    }
}
