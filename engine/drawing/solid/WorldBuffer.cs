using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>
/// What the world is drawn on before it comes to the window, when its edges are smoothed or it is smaller than the window.
/// The interface is drawn over it afterwards, sharp.
/// </summary>
static class WorldBuffer
{
    const string Vertex = """
        #version 330
        out vec2 at;

        void main()
        {
            at = vec2(gl_VertexID == 1 ? 2 : 0, gl_VertexID == 2 ? 2 : 0);
            gl_Position = vec4(at * 2.0 - 1.0, 0, 1);
        }
        """;

    // An edge shows in the four corners around a pixel. Blurring along it hides the steps and keeps it sharp.
    // Where the processor draws, each further look at the picture costs as much as a tenth of its pixels. So what is stretched
    // for its sake is only kept crisp, by looking nearer to the middles of its pixels.
    const string Fragment = """
        #version 330
        uniform sampler2D picture;
        uniform vec2 pixel;
        in vec2 at;
        out vec4 colour;

        float light(vec2 p) { return dot(texture(picture, p).rgb, vec3(0.3, 0.5, 0.2)); }

        void main()
        {
        #ifdef SMOOTH
            vec2 h = pixel * 0.5;
            float a = light(at - h), b = light(at + vec2(h.x, -h.y)), c = light(at + vec2(-h.x, h.y)), d = light(at + h);
            vec2 along = vec2(c + d - a - b, a + c - b - d);
            float least = min(abs(along.x), abs(along.y)) + 0.03;
            along = clamp(along / least, -3.0, 3.0) * pixel;
            vec4 sides = texture(picture, at + along * 0.42) + texture(picture, at - along * 0.42);
            colour = vec4(texture(picture, at).rgb * 0.25 + sides.rgb * 0.375, 1);
        #else
            vec2 off = fract(at / pixel - 0.5);
            colour = texture(picture, at + (off * off * (3.0 - 2.0 * off) - off) * 0.6 * pixel);
        #endif
        }
        """;

    static RenderTexture2D target;
    static ShaderProgram? program;
    static bool? smooths;
    static uint nothing;
    static bool isInUse;

    /// <summary>How many of its pixels are drawn, where drawing them all takes too long.</summary>
    public static float Share { get; set; } = 1;

    /// <summary>Also in a quality that doesn't ask for it.</summary>
    public static bool SmoothsEdges { get; set; }

    static bool Smooths => SmoothsEdges || Quality.Current.SmoothsEdges;

    static ShaderProgram? Program
    {
        get
        {
            if (smooths == Smooths) return program;
            program?.Unload();
            smooths = Smooths;
            return program = ShaderProgram.Compile("whole picture", Vertex,
                smooths == true ? Fragment.Replace("330\n", "330\n#define SMOOTH\n") : Fragment);
        }
    }

    /// <summary>What stands for the window now.</summary>
    public static uint Target => isInUse ? target.Id : 0;

    public static void Open() => nothing = Rlgl.LoadVertexArray();

    /// <summary>How large the world is drawn for a window.</summary>
    public static (int Width, int Height) SizeIn(int width, int height)
    {
        var scale = MathF.Sqrt(Share * MathF.Min(1, Quality.Current.MostPixels / ((float)width * height)));
        return Program != null ? ((int)(width * scale), (int)(height * scale)) : (width, height);
    }

    /// <summary>Draws into it from now on, if the quality asks for that. Otherwise everything goes straight to the window.</summary>
    public static (int Width, int Height) Begin(int width, int height)
    {
        var (wide, high) = SizeIn(width, height);
        isInUse = Program != null && (Smooths || wide < width);
        if (!isInUse) return (width, height);
        if (target.Texture.Width != wide || target.Texture.Height != high)
        {
            if (target.Id != 0) Raylib.UnloadRenderTexture(target);
            target = Raylib.LoadRenderTexture(wide, high);
            Raylib.SetTextureFilter(target.Texture, TextureFilter.Bilinear);
            Raylib.SetTextureWrap(target.Texture, TextureWrap.Clamp);
        }
        Rlgl.EnableFramebuffer(target.Id);
        return (wide, high);
    }

    /// <summary>Brings it to the window, if there is something to bring.</summary>
    public static bool End(int width, int height)
    {
        if (!isInUse) return false;
        isInUse = false;
        Rlgl.DisableFramebuffer();
        Rlgl.Viewport(0, 0, width, height);
        Rlgl.DisableDepthTest();
        Rlgl.DisableColorBlend();
        program!.Use();
        program.Set("pixel", Vector2.One / new Vector2(target.Texture.Width, target.Texture.Height));
        program.SetTexture("picture", 0, target.Texture.Id);
        Rlgl.EnableVertexArray(nothing);
        Rlgl.DrawVertexArray(0, 3);
        Rlgl.DisableVertexArray();
        Rlgl.EnableColorBlend();
        Rlgl.EnableDepthTest();
        return true;
    }

    public static void Close()
    {
        program?.Unload();
        Rlgl.UnloadVertexArray(nothing);
        if (target.Id != 0) Raylib.UnloadRenderTexture(target);
        (program, smooths, target, Share, SmoothsEdges) = (null, null, default, 1, false);
    }
}
