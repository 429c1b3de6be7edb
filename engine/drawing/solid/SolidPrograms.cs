/*
 * Chooses, compiles and sets up the shader program for each lot that is drawn. Begin starts a pass
 * for one camera; then Use looks up the program for a lot's finish, bones and shade, compiling it
 * at the first request, and sends only what has changed since the lot before. What holds for the
 * whole pass is sent once per program by SetUp. Interrupt has to follow any drawing with other
 * programs, or Use would trust a state that is gone.
 */
using System.Numerics;

namespace Engine;

/// <summary>The programs that draw materials, each made when it is first needed.</summary>
static class SolidPrograms
{
    /// <summary>
    /// The key of a program. The two properties are worked out when a key is made and count in its
    /// equality, so the same finish can have different keys under different qualities.
    /// </summary>
    readonly record struct Kind(Finish Finish, bool HasBones, Shade Shade)
    {
        // All that a program knows of the quality, so that most of them outlast a change of it.
        public bool IsSoft { get; } = Shade != Shade.None && Quality.Current.HasSoftShadows;
        public bool LightsPixels { get; } = Finish.LightsItself || Quality.Current.LightsPixels;
    }

    /// <summary>
    /// A null stays in here too, so that a program which could not be made isn't compiled again for
    /// every lot.
    /// </summary>
    static readonly Dictionary<Kind, ShaderProgram?> all = [];
    static View view;
    /// <summary>
    /// Grows with each Begin. A program whose Pass differs has not yet been given this camera's
    /// values.
    /// </summary>
    static int pass;
    // What is ready on the graphics card. Most lots follow one that is drawn in the same way.
    static (ShaderProgram? Program, Material? Material, bool IsFloor, uint Lamps) last;

    /// <summary>What is used from now on is seen by this camera.</summary>
    public static void Begin(in View by) => (view, pass, last) = (by, pass + 1, default);

    /// <summary>Others have drawn with programs of their own.</summary>
    public static void Interrupt() => last = default;

    public static ShaderProgram? Use(Lot lot, bool hasBones)
    {
        if (Get(new(view.Camera.Replacement ?? lot.Material.Finish, hasBones, lot.Shade)) is not { } program) return null;
        var now = (program, lot.Material, lot.IsFloor, lot.Lamps);
        // After Interrupt this can't match, so program, lamps and material are sent again, but
        // SetUp is not, as the pass is still the same.
        if (now == last) return program;
        last = now;
        program.Use();
        if (program.Pass != pass) SetUp(program);
        program.Pass = pass;
        program.Set("isFloor", lot.IsFloor ? 1 : 0);
        Lamp.Apply(program, lot.Lamps);
        lot.Material.Apply(program);
        return program;
    }

    /// <summary>
    /// Compiles the plain kind, without bones or shade, if it isn't there yet, and keeps it for
    /// later use.
    /// </summary>
    public static bool CanRun(Finish finish) => Get(new(finish, false, Shade.None)) != null;

    static ShaderProgram? Get(Kind kind) => all.TryGetValue(kind, out var program) ? program : all[kind] = Compile(kind);

    static ShaderProgram? Compile(Kind kind)
    {
        var finish = kind.Finish;
        var head = $"""
            #version 330
            #define SHADOW_DEPTH {ShadowMap.Depth}.0
            {(kind.HasBones ? "#define SKINNED" : "")}
            {(kind.Shade != Shade.None ? "#define SHADE_PIXELS" : "")}
            {(kind.Shade == Shade.All ? "#define SHADE_ALL" : "")}
            {(kind.IsSoft ? "#define SOFT" : "")}
            {(kind.LightsPixels ? "#define LIGHT_PIXELS" : finish.IsFine ? "#define PAINT_PIXELS" : "")}
            {(finish.LightsItself ? "#define LIGHTS_ITSELF" : "")}
            {(finish.Outshines ? "#define OUTSHINES" : "")}

            """;
        var both = head + SolidShaders.Air + LightShaders.Light + GroundShade.Shader + LightShaders.Shadow + SolidShaders.Finish
            + finish.Values;
        // Must agree with LIGHT_PIXELS and PAINT_PIXELS above: the finish's code goes into the one
        // stage that calls surface.
        var isByPixel = kind.LightsPixels || finish.IsFine;
        return ShaderProgram.Compile(finish.Name,
            both + finish.AtCorners + (isByPixel ? "" : finish.Code) + SolidShaders.Place + SolidShaders.Passed.Replace("passed", "out")
                + SolidShaders.Vertex,
            both + (isByPixel ? finish.Code : "") + SolidShaders.Passed.Replace("passed", "in") + SolidShaders.Fragment);
    }

    static void SetUp(ShaderProgram program)
    {
        var (air, sun) = (Air.Current, Sun.Current);
        air.Apply(program, view.Eye);
        program.Set("toClip", view.WorldToClip);
        program.Set("sunLight", sun == null ? default : sun.Colour.Linear * sun.Strength);
        program.Set("skyLight", air.LightFromSky.AsLight);
        program.Set("groundLight", air.LightFromGround.AsLight);
        // Start and slope: fog from 20 to 120 gives (20, 0.01). Without fog the slope is 0, and
        // the floor of 0.01 avoids dividing by zero when both ends meet.
        program.Set("fog", new Vector2(air.FogStart, air.HasFog ? 1 / Math.Max(0.01f, air.FogEnd - air.FogStart) : 0));
        program.Set("time", Time.Now);
        Shadows.Apply(program);
        program.SetTexture("noiseMap", 2, Grain.Texture);
        program.SetTexture("groundMap", 3, GroundShade.Print!.Texture);
        program.Set("groundMiddle", GroundShade.Middle);
    }

    /// <summary>
    /// Makes each key anew under the current quality and drops those that come out different. A
    /// finish that lights itself, without shade, always stays.
    /// </summary>
    public static void KeepThoseOfThisQuality() => Unload(static kind => kind != new Kind(kind.Finish, kind.HasBones, kind.Shade));

    public static void KeepOnly(HashSet<Finish> finishes) => Unload(kind => !finishes.Contains(kind.Finish));

    public static void Unload()
    {
        Unload(static _ => true);
        view = default;
    }

    static void Unload(Func<Kind, bool> goes)
    {
        // The keys are copied first, since the filter is lazy and would otherwise walk the
        // dictionary while entries leave it.
        foreach (var kind in all.Keys.Where(goes).ToArray())
            if (all.Remove(kind, out var program)) program?.Unload();
    }
}
