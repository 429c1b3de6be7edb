using System.Drawing;
using System.Numerics;
using Raylib_cs;
using Rectangle = System.Drawing.Rectangle;

namespace Engine;

/// <summary>How deep the sun's light gets, for a square that lies across it around a point ahead of the camera.</summary>
sealed class ShadowMap
{
    /// <summary>
    /// How many metres along the light a map holds: that of what stands still all of the world, as its parts are kept while the
    /// camera goes on; that of what moves only what is around the camera, and so in fine steps.
    /// </summary>
    public const float Depth = 2400, DepthAround = 300;
    const float Diagonal = 0.7071f;

    readonly float depth;

    public ShadowMap(int size, float depth)
    {
        (Size, this.depth) = (size, depth);
        var texture = Make(size);
        Print = new(texture, size, () => Make(size));
        Buffer = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(Buffer, texture, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
    }

    public int Size { get; }
    public uint Buffer { get; }
    /// <summary>What of it is looked up.</summary>
    public Offprint Print { get; }
    public Matrix4x4 ToClip { get; set; }

    static uint Make(int size)
    {
        var texture = Gl.Bind(Gl.Flat, 0);
        Gl.FillDepth(size, size);
        Gl.Smooth(Gl.Flat, repeats: false);
        Gl.Compare();
        return texture;
    }

    /// <summary>Where on the map a ball's shadow begins.</summary>
    public Rectangle PartOf(Vector3 centre, float radius)
    {
        var (m, half) = (ToClip, Size / 2f);
        var at = (Vector3.Transform(centre, m) + Vector3.One) * half;
        var reach = radius * half * new Vector3(m.M11, m.M21, m.M31).Length() + 2;
        return Rectangle.Round(new RectangleF(at.X - reach, at.Y - reach, 2 * reach, 2 * reach));
    }

    /// <summary>From the world to the map, each axis from 0 to 1.</summary>
    public Matrix4x4 ToMap => ToClip * Matrix4x4.CreateScale(0.5f) * Matrix4x4.CreateTranslation(0.5f, 0.5f, 0.5f);

    // The circle that it covers on the ground is flat when seen from a low sun, so the map is pressed the same way. It is
    // turned, too: most edges are those of upright things, and along the map's own rows and columns they would show steps.
    /// <param name="step">It moves by so many pixels at once, and never by a part of one: a shadow's edge must not swim.</param>
    public Matrix4x4 AimedAt(in View view, Sun sun, float ahead, float reach, int step)
    {
        var (right, up) = (sun.Owner.Right / reach, sun.Owner.Up / (reach * MathF.Min(1, MathF.Abs(sun.Owner.Forward.Y) + 0.25f)));
        (right, up) = ((right + up) * Diagonal, (up - right) * Diagonal);
        var light = sun.Owner.Forward * (2 / depth);
        var level = view.Forward with { Y = 0 };
        var centre = view.Eye + (level.LengthSquared() < 1e-4f ? default : Vector3.Normalize(level) * ahead) - Vector3.UnitY * 1.5f;
        var grid = step * 2f / Size;
        return new(
            right.X, up.X, light.X, 0,
            right.Y, up.Y, light.Y, 0,
            right.Z, up.Z, light.Z, 0,
            -MathF.Round(Vector3.Dot(centre, right) / grid) * grid, -MathF.Round(Vector3.Dot(centre, up) / grid) * grid,
            depth < Depth ? -Vector3.Dot(centre, light) : 0, 1);
    }

    /// <summary>The graphics library frees the depth with its buffer.</summary>
    public void Unload()
    {
        Print.Unload();
        Rlgl.UnloadFramebuffer(Buffer);
    }
}
