using System.Numerics;

namespace Engine;

/// <summary>Looks along its object's forward axis.</summary>
[Order(1000)]
public sealed class Camera : Component
{
    static readonly List<Camera> all = [];

    /// <summary>The player's eye in the world: the camera on an object tagged "MainCamera", or else the first with perspective.</summary>
    public static Camera? Main
    {
        get
        {
            Camera? first = null;
            foreach (var camera in all)
            {
                if (camera.Owner.Tag == "MainCamera") return camera;
                if (first == null && camera.FlatHalfHeight <= 0) first = camera;
            }
            return first;
        }
    }

    /// <summary>From top to bottom, in degrees.</summary>
    public float FieldOfView { get; set; } = 45;
    public float Near { get; set; } = 0.1f;
    public float Far { get; set; } = 300;
    /// <summary>Half the height of what a flat camera sees; 0 for one with perspective.</summary>
    public float FlatHalfHeight { get; set; }
    /// <summary>Cameras draw in this order, each over the one before.</summary>
    public int Depth { get; set; }
    /// <summary>A bit for each layer it sees.</summary>
    public uint Layers { get; set; } = uint.MaxValue;
    /// <summary>Whether it starts with a fresh sky, or draws over the picture so far.</summary>
    public bool DrawsSky { get; set; } = true;
    /// <summary>The part of the picture it fills, in shares of it, from the bottom left.</summary>
    public Area Frame { get; set; } = new(0, 0, 1, 1);
    /// <summary>What it draws on instead of the window.</summary>
    public Canvas? Canvas { get; set; }
    /// <summary>Draws all that can't be seen through with this finish in place of its own, and no other model.</summary>
    public Finish? Replacement { get; set; }
    public Kept Keeps { get; set; }

    public int PixelWidth => Math.Max(1, (int)MathF.Round(Frame.Width * (Canvas?.Width ?? Drawing.Width)));
    public int PixelHeight => Math.Max(1, (int)MathF.Round(Frame.Height * (Canvas?.Height ?? Drawing.Height)));
    public float Aspect => (float)PixelWidth / PixelHeight;

    /// <summary>
    /// From the world to the corners of what it sees, each axis from -1 to 1, in the order that System.Numerics multiplies.
    /// </summary>
    public Matrix4x4 WorldToClip => Look().WorldToClip;

    /// <summary>From the space of its lens, which looks along -z, to the world.</summary>
    public Matrix4x4 EyeToWorld => Matrix4x4.Invert(Look().ToEye, out var back) ? back : Matrix4x4.Identity;

    /// <summary>Draws what it sees at once, also if it is switched off. This needs a window.</summary>
    public void DrawOn(Canvas canvas) => Drawing.Draw(this, canvas);

    /// <summary>Where a point is in the camera's frame: 0 to 1 from the left and from the bottom, and how many metres ahead.</summary>
    public Vector3 ToViewport(Vector3 point)
    {
        var view = Look();
        var clip = Vector4.Transform(point, view.WorldToClip);
        var ahead = Vector3.Dot(point - view.Eye, view.Forward);
        return clip.W == 0 ? new(0.5f, 0.5f, ahead) : new(clip.X / clip.W / 2 + 0.5f, clip.Y / clip.W / 2 + 0.5f, ahead);
    }

    /// <summary>The point that many metres ahead which is seen at a place of the camera's frame.</summary>
    public Vector3 FromViewport(Vector3 place)
    {
        var view = Look();
        var half = FlatHalfHeight > 0 ? FlatHalfHeight : place.Z * MathF.Tan(FieldOfView * MathF.PI / 360);
        return view.Eye + view.Forward * place.Z
            + view.Right * ((place.X * 2 - 1) * half * Aspect) + view.Up * ((place.Y * 2 - 1) * half);
    }

    /// <summary>In pixels from the bottom left of the picture, and metres ahead.</summary>
    public Vector3 ToScreen(Vector3 point)
    {
        var place = ToViewport(point);
        return new((Frame.X + place.X * Frame.Width) * Drawing.Width, (Frame.Y + place.Y * Frame.Height) * Drawing.Height, place.Z);
    }

    /// <summary>The point that many metres ahead which is seen at a pixel.</summary>
    public Vector3 FromScreen(Vector3 pixel) => FromViewport(new(
        (pixel.X / Drawing.Width - Frame.X) / Frame.Width, (pixel.Y / Drawing.Height - Frame.Y) / Frame.Height, pixel.Z));

    /// <summary>The ray that runs from the camera through a pixel, counted from the bottom left.</summary>
    public (Vector3 From, Vector3 Direction) RayThrough(Vector2 pixel)
    {
        var from = FromScreen(new(pixel, Near));
        return (from, FlatHalfHeight > 0 ? Owner.Forward : Vector3.Normalize(from - Owner.Position));
    }

    /// <summary>All cameras that are on, in the order they draw.</summary>
    internal static List<Camera> InOrder()
    {
        // Few and nearly always sorted already: sorting in place keeps those of equal depth in order of age.
        for (var i = 1; i < all.Count; i++)
            for (var j = i; j > 0 && all[j - 1].Depth > all[j].Depth; j--) (all[j - 1], all[j]) = (all[j], all[j - 1]);
        return all;
    }

    internal View Look(float? aspect = null)
    {
        var (eye, right, up, forward) = (Owner.Position, Owner.Right, Owner.Up, Owner.Forward);
        // The graphics library looks along -z: here the game's space is turned into its own, and nowhere else.
        var toEye = new Matrix4x4(
            right.X, up.X, -forward.X, 0,
            right.Y, up.Y, -forward.Y, 0,
            right.Z, up.Z, -forward.Z, 0,
            -Vector3.Dot(right, eye), -Vector3.Dot(up, eye), Vector3.Dot(forward, eye), 1);
        return new(this, eye, right, up, forward, toEye, Lens(aspect ?? Aspect), Layers, PixelWidth, PixelHeight);
    }

    Matrix4x4 Lens(float aspect)
    {
        var depth = Far - Near;
        if (FlatHalfHeight > 0)
            return new(
                1 / (FlatHalfHeight * aspect), 0, 0, 0,
                0, 1 / FlatHalfHeight, 0, 0,
                0, 0, -2 / depth, 0,
                0, 0, -(Far + Near) / depth, 1);
        var zoom = 1 / MathF.Tan(FieldOfView * MathF.PI / 360);
        return new(
            zoom / aspect, 0, 0, 0,
            0, zoom, 0, 0,
            0, 0, -(Far + Near) / depth, -1,
            0, 0, -2 * Far * Near / depth, 0);
    }

    protected internal override void WhenEnabled() => all.Add(this);
    protected internal override void WhenDisabled() => all.Remove(this);
}
