using Raylib_cs;

namespace Engine;

/// <summary>A picture that a camera draws instead of the window: for a map, a mirror, water.</summary>
public sealed class Canvas(int width, int height)
{
    RenderTexture2D target;

    public int Width { get; } = width;
    public int Height { get; } = height;

    /// <summary>The picture on the graphics card, or 0 before it was first drawn.</summary>
    internal uint Texture => target.Texture.Id;

    internal void Begin()
    {
        if (target.Id == 0) target = Raylib.LoadRenderTexture(Width, Height);
        Rlgl.EnableFramebuffer(target.Id);
        Rlgl.ClearColor(0, 0, 0, 0);
        Rlgl.ClearScreenBuffers();
    }

    internal void End() => Rlgl.DisableFramebuffer();

    /// <summary>Gives its memory back; it is made again if a camera draws it once more.</summary>
    public void Close()
    {
        if (target.Id != 0) Raylib.UnloadRenderTexture(target);
        target = default;
    }
}
