using Raylib_cs;

namespace Engine;

/// <summary>A texture that is drawn on in place of the window: for a map, a mirror, a step of an effect.</summary>
public sealed class Canvas : Texture
{
    sealed class DepthOf(Canvas canvas) : Texture(canvas.Width, canvas.Height)
    {
        internal override uint Id => canvas.depth;
    }

    static readonly List<Canvas> open = [], spare = [];
    static Canvas? active;

    uint buffer, colours, depth;
    long usedIn;

    /// <param name="isExact">Holds any numbers, not only colours from black to white.</param>
    public Canvas(int width, int height, bool isExact = false) : base(Math.Max(1, width), Math.Max(1, height)) =>
        (IsExact, Depth) = (isExact, new DepthOf(this));

    /// <summary>What is drawn on now; none for the window.</summary>
    public static Canvas? Active
    {
        get => active;
        set
        {
            var before = active;
            active = value;
            Rlgl.EnableFramebuffer(value?.Open() ?? WorldBuffer.Target);
            if (value != null) Rlgl.Viewport(0, 0, value.Width, value.Height);
            if (before is { KeepsLevels: true, buffer: not 0 }) before.Shrink();
        }
    }

    public bool IsExact { get; }
    /// <summary>Smaller levels are made whenever one has done drawing on it.</summary>
    public bool KeepsLevels { get; set; }

    internal Texture Depth { get; }
    internal override uint Id => colours;

    /// <summary>One for a moment, with anything on it, to be given back.</summary>
    public static Canvas Borrow(int width, int height, bool isExact = false)
    {
        foreach (var canvas in spare)
            if (canvas.Width == width && canvas.Height == height && canvas.IsExact == isExact && spare.Remove(canvas)) return canvas;
        return new(width, height, isExact);
    }

    public void GiveBack()
    {
        usedIn = Frame.Number;
        spare.Add(this);
    }

    /// <summary>Makes it the active one, with nothing on it.</summary>
    public void Clear()
    {
        Active = this;
        Rlgl.ClearColor(0, 0, 0, 0);
        Gl.ClearAll();
    }

    /// <summary>What is on it, row by row from the bottom.</summary>
    public Colour[] ReadBack()
    {
        var before = Active;
        Active = this;
        var pixels = Gl.Read(Width, Height);
        Active = before;
        return pixels;
    }

    /// <summary>Gives its memory back; it is made again if it is drawn on once more.</summary>
    public void Close()
    {
        if (!open.Remove(this)) return;
        Rlgl.UnloadFramebuffer(buffer);
        Rlgl.UnloadTexture(colours);
        (buffer, colours, depth) = (0, 0, 0);
    }

    /// <summary>What nobody has borrowed for a while is of a size that the window no longer has.</summary>
    internal static void Tidy()
    {
        if (spare.Count == 0 || Frame.Number - spare[0].usedIn < 60) return;
        spare[0].Close();
        spare.RemoveAt(0);
    }

    internal static void CloseAll()
    {
        while (open.Count > 0) open[^1].Close();
        spare.Clear();
        active = null;
    }

    uint Open()
    {
        if (buffer != 0) return buffer;
        open.Add(this);
        colours = Gl.Bind(Gl.Flat, 0);
        Gl.Fill(Gl.Flat, 0, IsExact ? Gl.RgbaHalves : Gl.Rgba8, (Width, Height), new byte[Width * Height * 4]);
        Gl.Smooth(Gl.Flat, repeats: false);
        depth = Rlgl.LoadTextureDepth(Width, Height, false);
        buffer = Rlgl.LoadFramebuffer();
        Rlgl.FramebufferAttach(buffer, colours, FramebufferAttachType.ColorChannel0, FramebufferAttachTextureType.Texture2D, 0);
        Rlgl.FramebufferAttach(buffer, depth, FramebufferAttachType.Depth, FramebufferAttachTextureType.Texture2D, 0);
        return buffer;
    }

    unsafe void Shrink()
    {
        int made;
        Rlgl.GenTextureMipmaps(colours, Width, Height, PixelFormat.UncompressedR8G8B8A8, &made);
        Gl.Bind(Gl.Flat, colours);
        Gl.Smooth(Gl.Flat, repeats: false, hasLevels: true);
    }
}
