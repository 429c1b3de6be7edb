using Raylib_cs;

namespace Engine;

/// <summary>What the window showed at one moment.</summary>
sealed unsafe class Snapshot
{
    readonly Color[] pixels;

    /// <summary>Takes what was drawn so far, before it is shown.</summary>
    internal Snapshot()
    {
        var image = Raylib.LoadImageFromScreen();
        (Width, Height) = (image.Width, image.Height);
        pixels = new ReadOnlySpan<Color>(image.Data, Width * Height).ToArray();
        Raylib.UnloadImage(image);
    }

    public int Width { get; }
    public int Height { get; }

    /// <summary>The colour at a pixel, counted from the bottom left as everywhere in the game.</summary>
    public Colour At(float x, float y)
    {
        var pixel = pixels[(Height - 1 - Math.Clamp((int)y, 0, Height - 1)) * Width + Math.Clamp((int)x, 0, Width - 1)];
        return new(pixel.R / 255f, pixel.G / 255f, pixel.B / 255f);
    }

    public Picture ToPicture() => new(Width, Height, System.Runtime.InteropServices.MemoryMarshal.AsBytes(pixels.AsSpan()).ToArray());

    public bool Save(string path)
    {
        fixed (Color* first = pixels)
        {
            var image = new Image { Data = first, Width = Width, Height = Height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 };
            if (Raylib.ExportImage(image, path)) return true;
        }
        Log.Error($"The picture can't be saved as {path}.");
        return false;
    }
}
