using System.Numerics;

namespace Engine;

/// <summary>The programs that draw materials, each made when it is first needed.</summary>
static class SolidPrograms
{
    readonly record struct Kind(Finish Finish, bool HasBones, bool HasLamps, bool ShadesPixels);

    static readonly Dictionary<Kind, ShaderProgram?> all = [];
    static View view;
    static int pass;

    /// <summary>What is used from now on is seen by this camera.</summary>
    public static void Begin(in View by) => (view, pass) = (by, pass + 1);

    public static ShaderProgram? Use(Lot lot, bool hasBones)
    {
        var kind = new Kind(lot.Material.Finish, hasBones, Lamp.AreOn, lot.ShadesPixels);
        if (!all.TryGetValue(kind, out var program)) program = all[kind] = Compile(kind);
        if (program == null) return null;
        program.Use();
        if (program.Pass != pass) SetUp(program);
        program.Pass = pass;
        lot.Material.Apply(program);
        return program;
    }

    static ShaderProgram? Compile(Kind kind)
    {
        var quality = Quality.Current;
        var head = $"""
            #version 330
            #define SHADOW_SIZE {quality.ShadowSize}.0
            #define SHADOW_PIXEL {Shadows.Pixel:F4}
            {(kind.HasBones ? "#define SKINNED" : "")}
            {(kind.HasLamps ? "#define LAMPS" : "")}
            {(kind.ShadesPixels ? "#define SHADE_PIXELS" : "")}
            {(kind.ShadesPixels && quality.HasSoftShadows ? "#define SOFT" : "")}
            {(quality.LightsPixels ? "#define LIGHT_PIXELS" : "")}

            """;
        var (vertex, fragment) = (SolidShaders.Place + SolidShaders.Shadow + SolidShaders.Vertex, SolidShaders.Shadow + SolidShaders.Fragment);
        var light = SolidShaders.Air + SolidShaders.Light + SolidShaders.Finish + kind.Finish.Code;
        return quality.LightsPixels
            ? ShaderProgram.Compile(kind.Finish.Name, head + vertex, head + light + fragment)
            : ShaderProgram.Compile(kind.Finish.Name, head + light + vertex, head + fragment);
    }

    static void SetUp(ShaderProgram program)
    {
        var (air, sun) = (Air.Current, Sun.Current);
        air.Apply(program, view.Eye);
        program.Set("toClip", view.WorldToClip);
        program.Set("sunLight", sun == null ? default : sun.Colour.Linear * sun.Strength);
        program.Set("skyLight", air.LightFromSky.AsLight);
        program.Set("groundLight", air.LightFromGround.AsLight);
        program.Set("fog", new Vector2(air.FogStart, air.HasFog ? 1 / Math.Max(0.01f, air.FogEnd - air.FogStart) : 0));
        program.Set("time", Time.Now);
        program.Set("toShadow", Shadows.ToMap);
        program.SetTexture("shadowMap", 1, Shadows.Map);
        program.SetTexture("noiseMap", 2, Grain.Texture);
        program.SetTexture("groundMap", 3, GroundShade.Map);
        program.Set("groundArea", GroundShade.Area);
        if (Lamp.AreOn) Lamp.Apply(program, view.Eye);
    }

    public static void Unload()
    {
        foreach (var program in all.Values) program?.Unload();
        all.Clear();
    }
}
