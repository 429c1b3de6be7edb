using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>Draws with the passes of a <see cref="Filter"/> on the active <see cref="Canvas"/>.</summary>
public static class Passes
{
    const string Vertex = """
        #version 330
        uniform vec4 covered, told;
        uniform float toldDepth;
        out vec3 at;
        out vec2 here;

        void main()
        {
            int corner = gl_VertexID < 3 ? gl_VertexID : gl_VertexID - 2;
            vec2 share = vec2(corner & 1, corner >> 1);
            at = vec3(told.xy + told.zw * share, toldDepth);
            here = covered.xy + covered.zw * share;
            gl_Position = vec4(here * 2.0 - 1.0, 0, 1);
        }
        """;

    const string Head = """
        #version 330
        uniform sampler2D mainTexture, depthMap, normalMap;
        uniform vec2 pixel;
        uniform float nearShare;
        in vec3 at;
        in vec2 here;
        out vec4 colour;

        float depthAt(vec2 p)
        {
            float kept = texture(depthMap, p).r;
            return nearShare < 0.0 ? kept : nearShare / (1.0 - kept * (1.0 - nearShare));
        }

        vec3 normalAt(vec2 p) { return texture(normalMap, p).xyz * 2.0 - 1.0; }

        """;

    static readonly Material copy = new("Copy", new Filter("copy", "", "return texture(mainTexture, at.xy);"));
    static readonly Dictionary<(Filter, int), ShaderProgram?> programs = [];
    static (Material? Material, int Pass) chosen;
    static uint nothing;

    /// <summary>Covers all of one picture with another; without a material, as it is.</summary>
    public static void Draw(Texture source, Canvas destination, Material? material = null, int pass = 0)
    {
        Canvas.Active = destination;
        Show(source, material, pass);
    }

    /// <summary>What <see cref="Cover"/> draws with from now on.</summary>
    public static void Choose(Material material, int pass) => chosen = (material, pass);

    /// <param name="part">In shares of the picture, from the bottom left.</param>
    /// <param name="told">What <c>at</c> runs through over that part, with <paramref name="depth"/> as its third number.</param>
    public static void Cover(Area part, Area told, float depth = 0)
    {
        if (chosen.Material is not { Finish: Filter filter } material || ProgramOf(filter, chosen.Pass) is not { } program) return;
        program.Use();
        material.Apply(program);
        program.Set("covered", new Vector4(part.X, part.Y, part.Width, part.Height));
        program.Set("told", new Vector4(told.X, told.Y, told.Width, told.Height));
        program.Set("toldDepth", depth);
        if (material.Texture is { } texture) program.Set("pixel", new Vector2(1f / texture.Width, 1f / texture.Height));

        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        Gl.Blend((int)filter.Blend.New, (int)filter.Blend.Old);
        Rlgl.ColorMask(filter.Writes.Contains('R'), filter.Writes.Contains('G'), filter.Writes.Contains('B'), filter.Writes.Contains('A'));
        if (nothing == 0) nothing = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(nothing);
        Rlgl.DrawVertexArray(0, 6);

        Rlgl.DisableVertexArray();
        Rlgl.ColorMask(true, true, true, true);
        Gl.Blend((int)Filter.Share.SrcAlpha, (int)Filter.Share.OneMinusSrcAlpha);
        Rlgl.EnableBackfaceCulling();
    }

    internal static void Show(Texture source, Material? material = null, int pass = 0)
    {
        material ??= copy;
        material.Texture = source;
        Choose(material, pass);
        Cover(new(0, 0, 1, 1), new(0, 0, 1, 1));
    }

    internal static ShaderProgram? ProgramOf(Filter filter, int pass) => programs.TryGetValue((filter, pass), out var known) ? known
        : programs[(filter, pass)] = ShaderProgram.Compile(filter.Name, Vertex,
            Head + filter.TextOf(pass) + "void main() { colour = filtered(); }");

    internal static void Close()
    {
        foreach (var program in programs.Values) program?.Unload();
        programs.Clear();
        if (nothing != 0) Rlgl.UnloadVertexArray(nothing);
        nothing = 0;
    }
}
