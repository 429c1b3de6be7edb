using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>Draws the sky and all models.</summary>
static class SolidDrawing
{
    static readonly Dictionary<(Finish, bool HasBones), ShaderProgram?> all = [];
    static readonly DrawList.Programs programs = Use;
    static ShaderProgram? sky;
    static Quality? quality;
    static uint nothing;
    static int pass;
    static View now;

    public static void Open()
    {
        sky = ShaderProgram.Compile("sky", SolidShaders.Head + SolidShaders.SkyVertex, SolidShaders.Head + SolidShaders.Air + SolidShaders.SkyFragment);
        nothing = Rlgl.LoadVertexArray();
        Shadows.Open();
    }

    /// <summary>What has to be done once a frame, before the cameras draw.</summary>
    public static void Prepare()
    {
        DrawList.Triangles = 0;
        if (quality != Quality.Current) Unload();
        quality = Quality.Current;
        foreach (var view in ModelView.All) view.Seen.Refresh(view);
        if (Sun.Current is { } sun && Camera.Main is { } camera) Shadows.Draw(camera.Look(), sun);
    }

    public static void Draw(in View view)
    {
        now = view;
        pass++;
        var pixel = 2 / (view.ToScreen.M22 * view.Height) * Quality.Current.Detail;
        var isFlat = view.Camera.FlatHalfHeight > 0;
        DrawList.Collect(new(view.WorldToClip, view.Eye, isFlat ? pixel : 0, isFlat ? 0 : pixel), view.Layers);
        Rlgl.EnableDepthTest();
        Rlgl.EnableDepthMask();
        Rlgl.DisableColorBlend();
        Rlgl.EnableBackfaceCulling();
        // Outsides run clockwise, which the graphics library takes for the back.
        Rlgl.SetCullFace(0);
        DrawList.Draw(programs);
        if (view.Camera.DrawsSky) DrawSky(view);
        DrawList.DrawSheer(programs);

        Rlgl.SetCullFace(1);
        Rlgl.EnableColorBlend();
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
    }

    // Last, where nothing hides it.
    static void DrawSky(in View view)
    {
        if (sky == null) return;
        var air = Air.Current;
        var half = 1 / view.ToScreen.M22;
        sky.Use();
        air.Apply(sky, view.Eye);
        sky.Set("skyAbove", air.SkyAbove.Rgb);
        sky.Set("right", view.Right * (half * view.Width / view.Height));
        sky.Set("up", view.Up * half);
        sky.Set("forward", view.Forward);
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableVertexArray(nothing);
        Rlgl.DrawVertexArray(0, 3);
        Rlgl.EnableBackfaceCulling();
    }

    static ShaderProgram? Use(Material material, bool hasBones)
    {
        if (!all.TryGetValue((material.Finish, hasBones), out var program))
            program = all[(material.Finish, hasBones)] = Compile(material.Finish, hasBones);
        if (program == null) return null;
        program.Use();
        if (program.Pass != pass) SetUp(program);
        program.Pass = pass;
        material.Apply(program);
        return program;
    }

    static ShaderProgram? Compile(Finish finish, bool hasBones)
    {
        var q = Quality.Current;
        var head = $"""
            {SolidShaders.Head}
            #define SHADOW_SIZE {q.ShadowSize}.0
            #define SHADOW_LIFT 0.05
            {(hasBones ? "#define SKINNED" : "")}
            {(q.HasSoftShadows ? "#define SOFT" : "")}
            {(q.LightsPixels ? "#define LIGHT_PIXELS" : "")}

            """;
        const string light = SolidShaders.Air + SolidShaders.Light;
        return q.LightsPixels
            ? ShaderProgram.Compile(finish.Name, head + SolidShaders.Place + SolidShaders.Vertex, head + light + SolidShaders.Shadow + finish.Code + SolidShaders.Fragment)
            : ShaderProgram.Compile(finish.Name, head + light + SolidShaders.Place + SolidShaders.Vertex, head + SolidShaders.Shadow + SolidShaders.Fragment);
    }

    static void SetUp(ShaderProgram program)
    {
        var (air, sun) = (Air.Current, Sun.Current);
        air.Apply(program, now.Eye);
        program.Set("toClip", now.WorldToClip);
        program.Set("sunLight", sun == null ? default : sun.Colour.Linear * sun.Strength);
        program.Set("skyLight", air.LightFromSky.AsLight);
        program.Set("groundLight", air.LightFromGround.AsLight);
        program.Set("fog", new Vector2(air.FogStart, air.HasFog ? 1 / Math.Max(0.01f, air.FogEnd - air.FogStart) : 0));
        program.Set("time", Time.Now);
        program.Set("toShadow", Shadows.ToMap);
        program.SetTexture("shadowMap", 1, Shadows.Map);
        Lamp.Apply(program, now.Eye);
    }

    static void Unload()
    {
        foreach (var program in all.Values) program?.Unload();
        all.Clear();
    }

    public static void Close()
    {
        Unload();
        MeshBuffer.UnloadAll();
        Shadows.Close();
        sky?.Unload();
        Rlgl.UnloadVertexArray(nothing);
        (sky, quality) = (null, null);
    }
}
