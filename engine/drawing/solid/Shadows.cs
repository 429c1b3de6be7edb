using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>
/// The sun's shadows near the camera. What stands still is drawn into a map of its own, anew only when the camera has gone
/// some way or something changed; each frame starts from a copy of it and adds what moves.
/// </summary>
static unsafe partial class Shadows
{
    // How far to the sides shadows reach around a point ahead of the camera, how far that point is, and in which steps it moves.
    const float Reach = 32, Ahead = 22, Step = 4, Diagonal = 0.7071f;
    // Towards the sun, mountains far away may still cast a shadow here; away from it, nothing does.
    const float Depth = 120, Middle = (Depth - Reach) / (Depth + Reach);
    const int Read = 0x8CA8, Write = 0x8CA9, DepthBits = 0x100;

    static readonly DrawList.Programs programs = Use;

    static ShaderProgram? rigid, skinned;
    static (uint Buffer, uint Map) still, all;
    static int size, pass;
    static bool isStale;
    static Matrix4x4 toClip;
    static Sight covered;

    /// <summary>From the world to the map, each axis from 0 to 1.</summary>
    public static Matrix4x4 ToMap { get; private set; }
    public static uint Map => all.Map;
    /// <summary>The size of the map's pixels in metres.</summary>
    public static float Pixel => 2 * Reach / Quality.Current.ShadowSize;

    /// <summary>Something that stood still changed, so that its shadow has to be drawn again.</summary>
    public static void Forget() => isStale = true;

    /// <summary>Whether some of a ball lies within the map.</summary>
    public static bool FallOn(Vector3 centre, float radius) => covered.Sees(centre, radius);

    public static void Open()
    {
        const string head = "#version 330\n", vertex = SolidShaders.Place + SolidShaders.ShadowVertex, fragment = head + SolidShaders.ShadowFragment;
        rigid = ShaderProgram.Compile("shadow", head + vertex, fragment);
        skinned = ShaderProgram.Compile("figure's shadow", head + "#define SKINNED\n" + vertex, fragment);
    }

    /// <summary>Draws the shadows for a camera.</summary>
    public static void Draw(in View view, Sun sun)
    {
        if (size != Quality.Current.ShadowSize) Resize(Quality.Current.ShadowSize);
        Aim(view, sun);
        Rlgl.Viewport(0, 0, size, size);
        Rlgl.EnableDepthTest();
        Rlgl.EnableBackfaceCulling();
        // The sides away from the sun cast the shadow, so that no lit side shades itself.
        Rlgl.SetCullFace(1);
        if (isStale)
        {
            isStale = false;
            Rlgl.EnableFramebuffer(still.Buffer);
            Gl.ClearDepth();
            DrawList.CollectShadows(new(toClip, default, 3.3f * Pixel, 0), view.Layers, ofMoving: false);
            DrawList.Draw(programs);
        }
        Rlgl.BindFramebuffer(Read, still.Buffer);
        Rlgl.BindFramebuffer(Write, all.Buffer);
        Copy(0, 0, size, size, 0, 0, size, size, DepthBits);
        Rlgl.EnableFramebuffer(all.Buffer);
        DrawList.CollectShadows(new(toClip, default, MathF.Max(0.02f, 0.45f * Pixel), 0), view.Layers, ofMoving: true);
        DrawList.Draw(programs);
        Rlgl.DisableFramebuffer();
    }

    static ShaderProgram? Use(Lot lot, bool hasBones)
    {
        var program = hasBones ? skinned : rigid;
        if (program == null) return null;
        program.Use();
        if (program.Pass != pass) program.Set("toClip", toClip);
        program.Pass = pass;
        return program;
    }

    // The map lies across the light. The circle that it covers on the ground is flat when seen from a low sun, so the map is
    // pressed the same way. It is turned, too: most edges are those of upright things, and along the map's own rows and
    // columns they would show steps.
    static void Aim(in View view, Sun sun)
    {
        var (right, up, light) = (sun.Owner.Right / Reach, sun.Owner.Up / (Reach * MathF.Min(1, MathF.Abs(sun.Owner.Forward.Y) + 0.25f)), sun.Owner.Forward / ((Depth + Reach) / 2));
        (right, up) = ((right + up) * Diagonal, (up - right) * Diagonal);
        var ahead = view.Forward with { Y = 0 };
        var centre = view.Eye + (ahead.LengthSquared() < 1e-4f ? default : Vector3.Normalize(ahead) * Ahead);
        // Whole pixels only: a shadow's edge must not swim when the camera moves.
        var step = MathF.Round(Step / Reach * size / 2) * 2 / size;
        var now = new Matrix4x4(
            right.X, up.X, light.X, 0,
            right.Y, up.Y, light.Y, 0,
            right.Z, up.Z, light.Z, 0,
            -Snap(Vector3.Dot(centre, right), step), -Snap(Vector3.Dot(centre, up), step), Middle - Snap(Vector3.Dot(centre, light), step), 1);
        if (now == toClip) return;
        (toClip, covered) = (now, new(now, default, 0, 0));
        ToMap = now * Matrix4x4.CreateScale(0.5f) * Matrix4x4.CreateTranslation(0.5f, 0.5f, 0.5f);
        isStale = true;
        pass++;
    }

    static float Snap(float at, float step) => MathF.Round(at / step) * step;

    static void Resize(int to)
    {
        Unload(ref still);
        Unload(ref all);
        size = to;
        isStale = true;
        if (size > 0) (still, all) = (Load(), Load());
    }

    static (uint, uint) Load()
    {
        var map = Rlgl.LoadTextureDepth(size, size, false);
        var buffer = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(buffer, map, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        return (buffer, map);
    }

    static void Unload(ref (uint Buffer, uint Map) target)
    {
        if (target.Buffer == 0) return;
        Rlgl.UnloadFramebuffer(target.Buffer);
        target = default;
    }

    public static void Close()
    {
        rigid?.Unload();
        skinned?.Unload();
        (rigid, skinned, toClip, covered) = (null, null, default, default);
        Resize(0);
    }

    // The package declares this one without its parameters.
    [LibraryImport("raylib", EntryPoint = "rlBlitFramebuffer")]
    private static partial void Copy(int fromX, int fromY, int fromWidth, int fromHeight, int toX, int toY, int toWidth, int toHeight, int what);
}
