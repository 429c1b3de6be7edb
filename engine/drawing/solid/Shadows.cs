using System.Drawing;
using System.Numerics;
using System.Runtime.InteropServices;
using Raylib_cs;
using Rectangle = System.Drawing.Rectangle;

namespace Engine;

/// <summary>
/// The sun's shadows near the camera. What stands still has a wide map, of which only those parts are drawn again that have
/// changed or come into reach. What moves has a narrow and fine one, drawn in every frame.
/// </summary>
static partial class Shadows
{
    const float Reach = 32, Ahead = 22, Blur = 0.1f;
    // Of a picture's triangles, what each map may take; and how many times as wrong the wide one may be for a moment to keep to that.
    const float Share = 0.15f, Roughest = 4;
    const int Steps = 32, MostParts = 6, DepthBits = 0x100;

    static readonly DrawList.Programs programs = Use;
    // Parts that have to be drawn now, and parts that were drawn in a hurry and wait for a quiet frame.
    static readonly List<Rectangle> stale = [], rough = [];
    // What is in the narrow map: boxes, and where the sun sends their shadows.
    static readonly List<(Vector3 Centre, Vector3 Half)> casters = [];
    static Vector3 ray;

    static ShaderProgram? rigid, skinned;
    static ShadowMap? still, moving;
    static Matrix4x4 toClip;
    static Sight covered;
    static uint layers;

    /// <summary>No part of the wide map waits to be drawn.</summary>
    public static bool AreSettled => stale.Count + rough.Count == 0;

    /// <summary>Whether some of a ball lies within the wide map.</summary>
    public static bool FallOn(Vector3 centre, float radius) => still != null && Sun.Current != null && covered.Sees(centre, radius);

    /// <summary>Whether the shadow of something that moves may lie on what is in a box.</summary>
    public static bool OfMovingFallOn(Vector3 centre, Vector3 half)
    {
        foreach (ref readonly var caster in CollectionsMarshal.AsSpan(casters))
        {
            // The ray from its middle, and a box as much larger as it is wide. Where the ray runs along a side, 1 / 0 does the right thing.
            var (to, reach) = (centre - caster.Centre, half + caster.Half + new Vector3(Blur));
            var (a, b) = ((to - reach) / ray, (to + reach) / ray);
            var (enters, leaves) = (Vector3.Min(a, b), Vector3.Max(a, b));
            var leaving = MathF.Min(leaves.X, MathF.Min(leaves.Y, leaves.Z));
            if (leaving >= 0 && leaving >= MathF.Max(enters.X, MathF.Max(enters.Y, enters.Z))) return true;
        }
        return false;
    }

    /// <summary>Something that stands still has come or gone in a ball, so that its part of the map has to be drawn again.</summary>
    public static void Forget(Vector3 centre, float radius)
    {
        if (still == null || radius <= Error) return;
        Forget(still.PartOf(centre, radius));
    }

    static void Forget(Rectangle part)
    {
        part.Intersect(Whole);
        if (part.Width == 0 || part.Height == 0) return;
        if (stale.Count == MostParts || (stale.Count > 0 && stale[^1].Contains(part))) stale[^1] = Rectangle.Union(stale[^1], part);
        else stale.Add(part);
    }

    static Rectangle Whole => new(0, 0, still!.Size, still.Size);
    static float Error => Quality.Current.Detail * 0.16f;

    public static void Open()
    {
        const string head = "#version 330\n", vertex = SolidShaders.Place + SolidShaders.ShadowVertex,
            fragment = head + SolidShaders.ShadowFragment;
        rigid = ShaderProgram.Compile("shadow", head + vertex, fragment);
        skinned = ShaderProgram.Compile("figure's shadow", head + "#define SKINNED\n" + vertex, fragment);
    }

    /// <summary>Draws the shadows for a camera.</summary>
    public static void Draw(in View view, Sun? sun, Shot shot)
    {
        if (still?.Size != Quality.Current.ShadowSize || moving?.Size != Quality.Current.FigureShadowSize) MakeMaps();
        (shot.MovingShadows, shot.IsCut) = (0, false);
        casters.Clear();
        Rlgl.DisableFramebuffer();
        if (sun == null) return;
        Follow(still!.AimedAt(view, sun, Ahead, Reach, still.Size / Steps), view.Layers, shot);
        Rlgl.EnableDepthTest();
        Rlgl.EnableBackfaceCulling();
        // The sides away from the sun cast the shadow, so that no lit side shades itself.
        Rlgl.SetCullFace(1);
        DrawStill(shot);
        DrawMoving(view, sun, shot);
        Rlgl.DisableFramebuffer();
    }

    static void MakeMaps()
    {
        Unload();
        still = new(Quality.Current.ShadowSize, ShadowMap.Depth);
        // Steps of four centimetres would part a shadow from its foot.
        moving = new(Quality.Current.FigureShadowSize, ShadowMap.DepthAround);
        // The driver learns this now, and not at the first step.
        Shift(still.Size / Steps, 0);
    }

    static void DrawStill(Shot shot)
    {
        Begin(still!);
        Rlgl.EnableScissorTest();
        foreach (var part in stale) Renew(part, shot);
        if (stale.Count == 0 && rough.Count > 0 && shot.Room > 0) Mend(shot);
        stale.Clear();
        Rlgl.DisableScissorTest();
    }

    static void DrawMoving(in View view, Sun sun, Shot shot)
    {
        var (quality, before) = (Quality.Current, DrawList.Triangles);
        moving!.ToClip = moving.AimedAt(view, sun, quality.FigureShadowReach * 0.8f, quality.FigureShadowReach, step: 1);
        Begin(moving);
        Gl.ClearDepth();
        moving.Print.Clear();
        var error = quality.Detail * 0.0142f;
        var sight = new Sight(toClip, default, error, 0);
        NoteCasters(sight, sun);
        var planned = DrawList.CollectShadows(sight, layers, ofMoving: true);
        // In a frame in which a whole camp appears, all of it has moved.
        while (planned > quality.MostTriangles * Share && error < 1)
        {
            DrawList.Forget();
            planned = DrawList.CollectShadows(new(toClip, default, error *= 2, 0), layers, ofMoving: true);
        }
        DrawList.Draw(programs);
        shot.MovingShadows = DrawList.Triangles - before;
    }

    static void NoteCasters(in Sight sight, Sun sun)
    {
        ray = sun.Owner.Forward;
        foreach (var thing in ModelView.Moving)
        {
            if (!thing.CastsShadow || !thing.Owner.IsIn(layers)) continue;
            foreach (ref readonly var piece in thing.Seen.Pieces.AsSpan())
            {
                if (!sight.Sees(piece.Centre, piece.Radius)) continue;
                casters.Add((piece.Centre, piece.Half));
                moving!.Print.Add(moving.PartOf(piece.Centre, piece.Radius));
            }
        }
    }

    public static void Renew()
    {
        still?.Print.Renew();
        moving?.Print.Renew();
    }

    public static void Apply(ShaderProgram program)
    {
        if (still == null || moving == null) return;
        // Without a sun everything lies outside the maps.
        program.Set("toShadow", Sun.Current == null ? default : still.ToMap);
        program.Set("toMoving", Sun.Current == null ? default : moving.ToMap);
        program.Set("shadowPixel", new Vector3(1f / still.Size, 1f / moving.Size, 2 * Reach / still.Size));
        program.SetTexture("shadowMap", 1, still.Print.Texture);
        program.SetTexture("movingMap", 4, moving.Print.Texture);
    }

    /// <summary>Moves the wide map, and keeps what of it is still in reach.</summary>
    static void Follow(Matrix4x4 aim, uint seen, Shot shot)
    {
        var (was, size) = (still!.ToClip, still.Size);
        if (aim == was && seen == layers) return;
        var (x, y) = ((int)MathF.Round((aim.M41 - was.M41) * size / 2), (int)MathF.Round((aim.M42 - was.M42) * size / 2));
        var isSameLight = seen == layers && aim with { M41 = 0, M42 = 0 } == was with { M41 = 0, M42 = 0 };
        // As it does at a cut, the wide map has moved far.
        shot.IsCut = Math.Abs(x) + Math.Abs(y) > size / 8;
        if (isSameLight && Math.Abs(x) + Math.Abs(y) < size / 2)
        {
            var to = Shift(x, y);
            foreach (ref var part in CollectionsMarshal.AsSpan(stale)) part.Offset(x, y);
            foreach (ref var part in CollectionsMarshal.AsSpan(rough)) part.Offset(x, y);
            Forget(new(x > 0 ? 0 : to.Right, 0, Math.Abs(x), size));
            Forget(new(0, y > 0 ? 0 : to.Bottom, size, Math.Abs(y)));
        }
        else
        {
            stale.Clear();
            rough.Clear();
            Forget(Whole);
        }
        (still.ToClip, covered, layers) = (aim, new(aim, default, 0, 0), seen);
    }

    /// <summary>Tells what part of the map is still good.</summary>
    static Rectangle Shift(int x, int y)
    {
        Rlgl.EnableFramebuffer(still!.Buffer);
        still.Print.Add(Whole);
        var to = Rectangle.Intersect(Whole, Whole with { X = x, Y = y });
        // A copy must not lie over its own source. So it goes in strips as wide as the step, the foremost first.
        var (step, length) = x != 0 ? (x, to.Width) : (y, to.Height);
        for (var done = 0; step != 0 && done < length; done += Math.Abs(step))
        {
            var width = Math.Min(Math.Abs(step), length - done);
            var at = step > 0 ? length - done - width : done;
            var strip = x != 0 ? to with { X = to.X + at, Width = width } : to with { Y = to.Y + at, Height = width };
            Copy(strip.Left - x, strip.Top - y, strip.Right - x, strip.Bottom - y, strip.Left, strip.Top,
                strip.Right, strip.Bottom, DepthBits);
        }
        return to;
    }

    // While he walks, the picture is about as full as the last one, and in a thick wood that leaves little room.
    static bool IsTooMuch(int planned, Shot shot) => DrawList.Triangles + planned >
        (shot.IsCut ? Quality.Current.MostTriangles * Share : Math.Clamp(shot.Room, 0, Quality.Current.MostTriangles * Share));

    static void Renew(Rectangle part, Shot shot)
    {
        var error = Error;
        var planned = Collect(part, error);
        while (IsTooMuch(planned, shot) && error < Error * Roughest) planned = Collect(part, error *= 2);
        DrawCollected(part);
        if (error > Error && !rough.Contains(part)) rough.Add(part);
    }

    /// <summary>Draws as much of a rough part finely as a frame has room for.</summary>
    static void Mend(Shot shot)
    {
        var part = Rectangle.Intersect(rough[^1], Whole);
        rough.RemoveAt(rough.Count - 1);
        if (part.Width == 0 || part.Height == 0) return;
        var most = MathF.Min(Quality.Current.MostTriangles * Share, shot.Room);
        int planned;
        while ((planned = Collect(part, Error)) > most && Math.Max(part.Width, part.Height) > still!.Size / 16)
        {
            var whole = part;
            part = part.Width > part.Height ? part with { Width = part.Width / 2 } : part with { Height = part.Height / 2 };
            var (left, top) = part.Width < whole.Width ? (part.Right, whole.Top) : (whole.Left, part.Bottom);
            rough.Add(Rectangle.FromLTRB(left, top, whole.Right, whole.Bottom));
        }
        // In a picture that is full already they stay as they are, and another part has its turn.
        if (planned <= shot.Room) DrawCollected(part);
        else
        {
            DrawList.Forget();
            rough.Insert(0, part);
        }
    }

    /// <summary>Tells how many triangles that will be.</summary>
    static int Collect(Rectangle part, float error)
    {
        float size = still!.Size;
        var toPart = Matrix4x4.CreateTranslation(1 - (part.Left + part.Right) / size, 1 - (part.Top + part.Bottom) / size, 0)
            * Matrix4x4.CreateScale(size / part.Width, size / part.Height, 1);
        DrawList.Forget();
        return DrawList.CollectShadows(new(toClip * toPart, default, error, 0), layers, ofMoving: false);
    }

    static void DrawCollected(Rectangle part)
    {
        Rlgl.Scissor(part.X, part.Y, part.Width, part.Height);
        Gl.ClearDepth();
        DrawList.Draw(programs);
        still!.Print.Add(part);
    }

    static void Begin(ShadowMap map)
    {
        toClip = map.ToClip;
        Rlgl.EnableFramebuffer(map.Buffer);
        Rlgl.Viewport(0, 0, map.Size, map.Size);
    }

    static ShaderProgram? Use(Lot lot, bool hasBones)
    {
        var program = hasBones ? skinned : rigid;
        program?.Use();
        program?.Set("toClip", toClip);
        return program;
    }

    static void Unload()
    {
        still?.Unload();
        moving?.Unload();
        (still, moving) = (null, null);
        stale.Clear();
        rough.Clear();
    }

    public static void Close()
    {
        rigid?.Unload();
        skinned?.Unload();
        (rigid, skinned) = (null, null);
        Unload();
    }

    // The package declares this one without its parameters.
    [LibraryImport("raylib", EntryPoint = "rlBlitFramebuffer")]
    private static partial void Copy(int fromLeft, int fromBottom, int fromRight, int fromTop, int left,
        int bottom, int right, int top, int what);
}
