using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>
/// The soft shade around everything that stands on the ground: a map of the surroundings, seen from above, into which each
/// foot and each body puts a dim spot. The finish of a ground looks it up.
/// </summary>
static unsafe class GroundShade
{
    const float Reach = 24, Largest = 8;
    const int Size = 512, Most = 512, Float = 0x1406;

    // Red is the shade, green the shade times the height it lies at.
    const string Vertex = """
        #version 330
        layout(location = 0) in vec4 spot;
        layout(location = 1) in float shade;
        uniform vec3 area;
        out vec2 at, mark;

        void main()
        {
            // One triangle around a circle.
            at = gl_VertexID == 0 ? vec2(-1.7321, -1) : gl_VertexID == 1 ? vec2(1.7321, -1) : vec2(0, 2);
            mark = vec2(shade, shade * spot.y);
            gl_Position = vec4((spot.xz + at * spot.w - area.xy) * area.z, 0, 1);
        }
        """;

    const string Fragment = """
        #version 330
        in vec2 at, mark;
        out vec4 colour;

        void main()
        {
            float near = max(1.0 - dot(at, at), 0.0);
            colour = vec4(mark * near * near, 0, 1);
        }
        """;

    struct Spot
    {
        public Vector3 Centre;
        public float Radius, Shade;
    }

    static readonly Spot[] spots = new Spot[Most];
    static ShaderProgram? program;
    static uint buffer, map, array, instances;
    static int count;

    /// <summary>The middle of the map in the world, and what turns metres into shares of its half side.</summary>
    public static Vector3 Area { get; private set; }
    public static uint Map => map;

    public static void Open()
    {
        program = ShaderProgram.Compile("ground shade", Vertex, Fragment);
        map = Rlgl.LoadTexture(null, Size, Size, PixelFormat.UncompressedR16G16B16A16, 1);
        Rlgl.TextureParameters(map, Rlgl.TEXTURE_MAG_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(map, Rlgl.TEXTURE_MIN_FILTER, Rlgl.TEXTURE_FILTER_LINEAR);
        Rlgl.TextureParameters(map, Rlgl.TEXTURE_WRAP_S, Rlgl.TEXTURE_WRAP_CLAMP);
        Rlgl.TextureParameters(map, Rlgl.TEXTURE_WRAP_T, Rlgl.TEXTURE_WRAP_CLAMP);
        buffer = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(buffer, map, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        array = Rlgl.LoadVertexArray();
        Rlgl.EnableVertexArray(array);
        instances = Rlgl.LoadVertexBuffer(null, Most * sizeof(Spot), true);
        Rlgl.SetVertexAttribute(0, 4, Float, false, sizeof(Spot), 0);
        Rlgl.SetVertexAttribute(1, 1, Float, false, sizeof(Spot), sizeof(Vector4));
        for (var i = 0u; i < 2; i++)
        {
            Rlgl.EnableVertexAttribute(i);
            Rlgl.SetVertexAttributeDivisor(i, 1);
        }
        Rlgl.DisableVertexArray();
    }

    public static void Draw(in View view)
    {
        if (program == null) return;
        var pixel = 2 * Reach / Size;
        var ahead = view.Eye + view.Forward * (Reach * 0.7f);
        var (x, z) = (MathF.Round(ahead.X / pixel) * pixel, MathF.Round(ahead.Z / pixel) * pixel);
        Area = new(x, z, 1 / Reach);

        count = 0;
        foreach (var thing in ModelView.All)
            if (thing.CastsShadow && thing.Owner.IsIn(view.Layers)) Stand(thing);

        Rlgl.EnableFramebuffer(buffer);
        Rlgl.Viewport(0, 0, Size, Size);
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
        Rlgl.DisableDepthTest();
        Rlgl.DisableBackfaceCulling();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.AddColors);
        program.Use();
        program.Set("area", Area);
        Rlgl.EnableVertexArray(array);
        fixed (Spot* first = spots) Rlgl.UpdateVertexBuffer(instances, first, count * sizeof(Spot), 0);
        Rlgl.DrawVertexArrayInstanced(0, 3, count);
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.DisableVertexArray();
        Rlgl.DisableFramebuffer();
    }

    static void Stand(ModelView thing)
    {
        // A ground of many tiles is what others stand on.
        if (thing.Seen.Pieces is not [var piece] || piece.Radius > Largest || !IsOnMap(piece.Centre, piece.Radius)) return;
        var floor = thing.Owner.Position.Y;
        Add(piece.Centre with { Y = floor }, piece.Batch.Width * piece.Size * 1.3f, 0.4f);
        foreach (var foot in piece.Batch.Footprints)
        {
            var toWorld = thing.Pose is { } pose && foot.Bone >= 0 && foot.Bone < pose.Length ? pose[foot.Bone] * thing.Owner.ToWorld : thing.Owner.ToWorld;
            var centre = Vector3.Transform(foot.Centre, toWorld);
            // A lifted foot leaves the ground.
            var shade = 0.8f * Math.Clamp(1.2f - (centre.Y - floor) * 2, 0, 1);
            if (shade > 0) Add(centre with { Y = floor }, foot.Radius * piece.Size * 1.4f + 0.1f, shade);
        }
    }

    static void Add(Vector3 centre, float radius, float shade)
    {
        if (count < Most) spots[count++] = new() { Centre = centre, Radius = radius, Shade = shade };
    }

    static bool IsOnMap(Vector3 centre, float radius) =>
        MathF.Abs(centre.X - Area.X) < Reach + radius && MathF.Abs(centre.Z - Area.Y) < Reach + radius;

    public static void Close()
    {
        program?.Unload();
        Rlgl.UnloadFramebuffer(buffer);
        Rlgl.UnloadTexture(map);
        Rlgl.UnloadVertexArray(array);
        Rlgl.UnloadVertexBuffer(instances);
        program = null;
    }
}
