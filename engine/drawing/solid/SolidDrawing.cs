using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>Draws the sky and all models.</summary>
static class SolidDrawing
{
    const int MostBones = 64;

    static readonly Dictionary<Model, MeshBuffer[]> buffers = [];
    static readonly Vector4[] bones = new Vector4[MostBones * 3];
    static readonly Air clearAir = new();
    static ShaderProgram? solid, sky;
    static uint emptyArray;

    public static void Open()
    {
        solid = ShaderProgram.Compile("solid", Shaders.SolidVertex, Shaders.SolidFragment);
        sky = ShaderProgram.Compile("sky", Shaders.SkyVertex, Shaders.SkyFragment);
        emptyArray = Rlgl.LoadVertexArray();
    }

    public static void Draw(in View view)
    {
        if (solid == null || sky == null) return;
        var air = Scenes.FindFirst<Air>() ?? clearAir;
        var sun = Scenes.FindFirst<Sun>();
        if (view.Camera.DrawsSky) DrawSky(view, air, sun);

        solid.Use();
        SetAir(solid, view, air, sun);
        solid.Set("toClip", view.WorldToClip);
        solid.Set("sunLight", sun == null ? default : Linear(sun.Colour) * sun.Strength);
        solid.Set("skyLight", Linear(air.LightFromSky) * 0.75f);
        solid.Set("groundLight", Linear(air.LightFromGround) * 0.45f);
        Rlgl.EnableDepthTest();
        Rlgl.EnableBackfaceCulling();
        Rlgl.SetCullFace(0);
        foreach (var model in ModelView.All)
            if ((view.Layers >> model.Owner.Layer & 1) != 0) Draw(model);
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
        Rlgl.SetCullFace(1);
    }

    static void Draw(ModelView thing)
    {
        if (thing.Model == null || Models.Get(thing.Model) is not { } model) return;
        if (!buffers.TryGetValue(model, out var levels))
            buffers[model] = levels = [.. model.Levels.Select(level => new MeshBuffer(level))];
        solid!.Set("toWorld", thing.Owner.ToWorld);
        solid.Set("tint", thing.Tint);
        solid.Set("skinned", thing.Pose == null ? 0 : 1f);
        if (thing.Pose is { } pose)
        {
            var count = Math.Min(pose.Length, MostBones);
            for (var i = 0; i < count; i++)
            {
                ref var m = ref pose[i];
                bones[i * 3] = new(m.M11, m.M21, m.M31, m.M41);
                bones[i * 3 + 1] = new(m.M12, m.M22, m.M32, m.M42);
                bones[i * 3 + 2] = new(m.M13, m.M23, m.M33, m.M43);
            }
            solid.Set("bones", bones.AsSpan(0, count * 3));
        }
        levels[0].Draw();
    }

    static void DrawSky(in View view, Air air, Sun? sun)
    {
        sky!.Use();
        SetAir(sky, view, air, sun);
        var half = MathF.Tan(view.Camera.FieldOfView * MathF.PI / 360);
        sky.Set("right", view.Right * (half * view.Width / view.Height));
        sky.Set("up", view.Up * half);
        sky.Set("forward", view.Forward);
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableVertexArray(emptyArray);
        Rlgl.DrawVertexArray(0, 3);
    }

    static void SetAir(ShaderProgram program, in View view, Air air, Sun? sun)
    {
        program.Set("eye", view.Eye);
        program.Set("toSun", sun == null ? Vector3.UnitY : -sun.Owner.Forward);
        program.Set("skyAbove", Linear(air.SkyAbove));
        program.Set("skyBelow", Linear(air.SkyBelow));
        program.Set("glow", Linear(air.Glow));
        program.Set("fog", new Vector4(air.FogStart, air.HasFog ? 1 / Math.Max(0.01f, air.FogEnd - air.FogStart) : 0, 0, 0));
    }

    static Vector3 Linear(Colour c) => new(MathF.Pow(c.R, 2.2f), MathF.Pow(c.G, 2.2f), MathF.Pow(c.B, 2.2f));

    public static void Close()
    {
        foreach (var levels in buffers.Values)
            foreach (var level in levels) level.Unload();
        buffers.Clear();
        solid?.Unload();
        sky?.Unload();
        (solid, sky) = (null, null);
    }
}
