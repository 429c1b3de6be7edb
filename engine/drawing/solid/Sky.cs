using Raylib_cs;

namespace Engine;

/// <summary>Draws the sky where nothing hides it.</summary>
static class Sky
{
    const string Vertex = """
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

    const string Fragment = "#version 330\n" + SolidShaders.Air + """
        uniform vec3 skyAbove;
        in vec3 ray;
        out vec4 colour;

        void main()
        {
            vec3 r = normalize(ray);
            float height = clamp(r.y * 1.6, 0.0, 1.0), sun = max(dot(r, toSun), 0.0);
            vec3 c = mix(haze(r), skyAbove, height * (2.0 - height) * (1.0 - 0.6 * sun * sun * sun));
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
    static uint nothing;

    public static void Open()
    {
        program = ShaderProgram.Compile("sky", Vertex, Fragment);
        nothing = Rlgl.LoadVertexArray();
    }

    public static void Draw(in View view)
    {
        if (program == null) return;
        var half = 1 / view.ToScreen.M22;
        program.Use();
        Air.Current.Apply(program, view.Eye);
        program.Set("skyAbove", Air.Current.SkyAbove.Rgb);
        program.Set("right", view.Right * (half * view.Width / view.Height));
        program.Set("up", view.Up * half);
        program.Set("forward", view.Forward);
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
