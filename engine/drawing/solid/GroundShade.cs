using System.Numerics;
using System.Runtime.CompilerServices;
using Raylib_cs;

namespace Engine;

/// <summary>
/// The soft shade around everything that stands on the ground: a map of the surroundings, seen from above, into which each
/// foot, body and footprint puts a dim spot. It is fine where the hero is and ever coarser away from there. All floors look it up.
/// </summary>
static unsafe class GroundShade
{
    /// <summary>An oval on the ground, by its two half axes. The harder it is, the sooner it is at its darkest.</summary>
    public record struct Spot(Vector3 Centre, float Shade, Vector2 Across, Vector2 Along, float Hardness = 1);

    const float Reach = 40, Ahead = 5, Fine = 8;
    const int Size = 512, Most = 1024, Float = 0x1406;

    /// <summary>How a shader finds a place in the map.</summary>
    public static readonly string Shader = $$"""
        uniform vec3 groundMiddle;
        const float groundReach = {{Reach}}.0, groundFine = {{Fine}}.0, groundZoom = 1.0 + groundFine / groundReach;

        vec2 inGroundMap(vec2 away) { return away * groundZoom / (abs(away) + groundFine); }

        """;

    // Red is the shade, green the shade times the height it lies at.
    const string Vertex = """
        layout(location = 0) in vec4 spot;
        layout(location = 1) in vec4 axes;
        layout(location = 2) in float hardness;
        out vec2 at;
        flat out vec4 middle, toOval;
        flat out float hard;

        void main()
        {
            middle = spot - vec4(groundMiddle, 0);
            toOval = vec4(axes.xy / dot(axes.xy, axes.xy), axes.zw / dot(axes.zw, axes.zw));
            hard = hardness;
            int corner = gl_VertexID < 3 ? gl_VertexID : gl_VertexID - 2;
            at = inGroundMap(middle.xz + (vec2(corner & 1, corner >> 1) * 2.0 - 1.0) * sqrt(axes.xy * axes.xy + axes.zw * axes.zw));
            gl_Position = vec4(at, 0, 1);
        }
        """;

    const string Fragment = """
        in vec2 at;
        flat in vec4 middle, toOval;
        flat in float hard;
        out vec4 colour;

        void main()
        {
            vec2 away = at * groundFine / (groundZoom - abs(at)), from = away - middle.xz;
            vec2 oval = vec2(dot(from, toOval.xy), dot(from, toOval.zw));
            float near = clamp((1.0 - dot(oval, oval)) * hard, 0.0, 1.0);
            float rim = clamp((0.95 * groundReach - max(abs(away.x), abs(away.y))) * 0.1, 0.0, 1.0);
            colour = vec4(vec2(1, middle.y) * (middle.w * near * near * rim), 0, 1);
        }
        """;

    static readonly Spot[] spots = new Spot[Most];
    // Half the sides of the square around each.
    static readonly Vector2[] reaches = new Vector2[Most];
    static ShaderProgram? program;
    static uint map, buffer, array, instances;
    static int count;
    static bool isSoftware;
    static long drawnIn = -1;

    public static Vector3 Middle { get; private set; }
    /// <summary>What of the map is looked up.</summary>
    public static Offprint? Print { get; private set; }

    public static void Open()
    {
        isSoftware = Gl.IsSoftware;
        program = ShaderProgram.Compile("ground shade", "#version 330\n" + Shader + Vertex, "#version 330\n" + Shader + Fragment);
        map = MakeMap();
        Print = new(map, Size, MakeMap);
        buffer = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(buffer, map, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        instances = Rlgl.LoadVertexBuffer(null, Most * sizeof(Spot), true);
        for (var i = 0u; i < 3; i++)
        {
            Rlgl.SetVertexAttribute(i, i < 2 ? 4 : 1, Float, false, sizeof(Spot), (int)i * sizeof(Vector4));
            Rlgl.EnableVertexAttribute(i);
            Rlgl.SetVertexAttributeDivisor(i, 1);
        }
        Rlgl.DisableVertexArray();
    }

    static uint MakeMap()
    {
        var texture = Gl.Bind(Gl.Flat, 0);
        Gl.Fill(Gl.Flat, 0, Gl.RedGreenHalves, (Size, Size), null);
        Gl.Smooth(Gl.Flat, repeats: false);
        return texture;
    }

    public static void Draw(in View view, bool isCut)
    {
        // Nobody sees it if the faint shade of a lifted foot comes a frame late, and it spares the processor half of this.
        if (program == null || (isSoftware && drawnIn == Frame.Number - 1 && !isCut)) return;
        drawnIn = Frame.Number;
        (Middle, count) = (view.Eye + view.Forward * Ahead, 0);
        // Figures first: if there is no room for all, it is a stone that goes without.
        foreach (var thing in ModelView.Moving) Stand(thing, view.Layers);
        Tracks.Show();
        foreach (var thing in ModelView.All)
            if (!thing.Seen.Moves) Stand(thing, view.Layers);

        Rlgl.EnableFramebuffer(buffer);
        Rlgl.Viewport(0, 0, Size, Size);
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AddColors);
        program.Use();
        program.Set("groundMiddle", Middle);
        Rlgl.EnableVertexArray(array);
        fixed (Spot* first = spots) Rlgl.UpdateVertexBuffer(instances, first, count * sizeof(Spot), 0);
        Rlgl.DrawVertexArrayInstanced(0, 6, count);
        DrawList.Triangles += 2 * count;
        Print?.Add(new(0, 0, Size, Size));
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.DisableVertexArray();
        Rlgl.DisableFramebuffer();
    }

    public static void Add(in Spot spot)
    {
        if (count == Most || spot.Shade <= 0 || spot.Across == default || spot.Along == default) return;
        reaches[count] = Vector2.SquareRoot(spot.Across * spot.Across + spot.Along * spot.Along);
        spots[count++] = spot;
    }

    /// <summary>Whether something has left its mark on what lies in a box.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    public static bool FallsOn(Vector3 centre, Vector3 half)
    {
        for (var i = 0; i < count; i++)
        {
            var away = Vector3.Abs(spots[i].Centre - centre) - half;
            // The shader lets a mark end a metre above and below it.
            if (away.X < reaches[i].X && away.Z < reaches[i].Y && away.Y < 1) return true;
        }
        return false;
    }

    static void Stand(ModelView thing, uint layers)
    {
        if (!thing.CastsShadow || thing.Seen.Pieces is not [var piece]) return;
        var away = Vector3.Distance(piece.Centre, Middle);
        if (away > MathF.Min(Reach, piece.Radius * 50) || piece.Batch.IsFloor || !thing.Owner.IsIn(layers)) return;
        // What is carried does not stand.
        if (thing.Pose == null && thing.Seen.Moves && thing.Owner.GetAbove<OnBone>() != null) return;

        var (toWorld, feet, strength) = (thing.Owner.ToWorld, piece.Batch.Footprints, thing.Tint.A);
        var body = piece.Batch.Half * (thing.Pose == null ? 1.25f : 0.9f) + new Vector3(0.15f / piece.Size);
        Add(Oval(piece.Batch.Centre with { Y = 0 }, body.X, body.Z, toWorld) with { Shade = 0.3f * strength });
        if (thing.Pose is { } pose)
        {
            if (thing.Seen.Feet.Length != feet.Length) thing.Seen.Feet = new Tracks.Foot[feet.Length];
            for (var i = 0; i < feet.Length; i++)
                if (feet[i].Bone >= 0 && feet[i].Bone < pose.Length)
                    Step(feet[i], ref thing.Seen.Feet[i], pose[feet[i].Bone], toWorld, strength);
        }
        else if (feet is [var foot, ..])
        {
            var rim = 0.3f / piece.Size;
            Add(Oval(foot.Centre, foot.HalfWidth * 1.3f + rim, foot.HalfLength * 1.3f + rim, toWorld)
                with { Shade = 0.55f * strength, Hardness = 1.2f });
        }
    }

    static void Step(in Footprint foot, ref Tracks.Foot known, in Matrix4x4 posed, in Matrix4x4 toWorld, float strength)
    {
        var at = Vector3.Transform(foot.Centre, posed);
        var (width, length) = (MathF.Max(foot.HalfWidth, 0.03f), MathF.Max(foot.HalfLength, 0.03f));
        var lift = (at.Y - foot.Centre.Y) / (width + length);
        at.Y = foot.Centre.Y;
        // A lifted foot leaves the ground.
        Add(Oval(at, width * 2 + 0.08f, length * 1.6f + 0.08f, toWorld)
            with { Shade = 0.6f * strength * Math.Clamp(1.1f - lift * 0.3f, 0, 1) });
        Tracks.Tread(ref known, Oval(at, width * 1.5f, length * 1.4f, toWorld), lift * 0.7f);
    }

    static Spot Oval(Vector3 centre, float halfWidth, float halfLength, in Matrix4x4 toWorld) =>
        new(Vector3.Transform(centre, toWorld), 0, new Vector2(toWorld.M11, toWorld.M13) * halfWidth,
            new Vector2(toWorld.M31, toWorld.M33) * halfLength);

    public static void Close()
    {
        program?.Unload();
        Rlgl.UnloadFramebuffer(buffer);
        Rlgl.UnloadTexture(map);
        Print?.Unload();
        Rlgl.UnloadVertexArray(array);
        Rlgl.UnloadVertexBuffer(instances);
        program = null;
    }
}
