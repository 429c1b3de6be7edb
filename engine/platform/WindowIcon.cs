using Raylib_cs;

namespace Engine;

/// <summary>Hands a sprite to the desktop as the window's icon.</summary>
static unsafe class WindowIcon
{
    public static void Show(Sprite? sprite)
    {
        // On macOS only a bundle has one.
        if (sprite == null || OperatingSystem.IsMacOS() || Pack.Read("sheets/" + sprite.Sheet.Name) is not { } sheet) return;
        using var written = new MemoryStream(sheet);
        var (width, height) = Picture.ReadSize(written);
        fixed (byte* pixels = &sheet[written.Position])
        {
            var whole = new Image { Data = pixels, Width = width, Height = height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8 };
            var area = sprite.Area;
            var icon = Raylib.ImageFromImage(whole, new(area.X, height - area.Y - area.Height, area.Width, area.Height));
            Raylib.SetWindowIcon(icon);
            Raylib.UnloadImage(icon);
        }
    }
}
