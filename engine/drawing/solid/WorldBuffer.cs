using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>
/// What the world is drawn on before it comes to the window, when it is smaller than the window or has several samples a
/// pixel. The interface is drawn over it afterwards, sharp.
/// </summary>
static unsafe partial class WorldBuffer
{
    const int Renderbuffer = 0x8D41, Framebuffer = 0x8D40, Read = 0x8CA8, Write = 0x8CA9;
    const int Colour = 0x8CE0, Depth = 0x8D00, ColourFormat = 0x8058, DepthFormat = 0x81A6, ColourBits = 0x4000, Smoothly = 0x2601;

    static uint buffer, colour, depth;
    static (int Width, int Height, int Samples) size;
    static bool isInUse, isMissing;

    /// <summary>Draws into it from now on, if the quality asks for that. Otherwise everything goes straight to the window.</summary>
    public static (int Width, int Height) Begin(int width, int height)
    {
        var quality = Quality.Current;
        if (isMissing || quality is { Scale: 1, Samples: 1 }) return (width, height);
        var wanted = ((int)(width * quality.Scale), (int)(height * quality.Scale), quality.Scale < 1 ? 1 : quality.Samples);
        if (size != wanted && !Make(wanted)) return (width, height);
        Rlgl.EnableFramebuffer(buffer);
        isInUse = true;
        return (size.Width, size.Height);
    }

    /// <summary>Brings it to the window, if there was something to bring.</summary>
    public static bool End(int width, int height)
    {
        if (!isInUse) return false;
        isInUse = false;
        Rlgl.BindFramebuffer(Read, buffer);
        Rlgl.BindFramebuffer(Write, 0);
        glBlitFramebuffer(0, 0, size.Width, size.Height, 0, 0, width, height, ColourBits, Smoothly);
        Rlgl.DisableFramebuffer();
        return true;
    }

    static bool Make((int Width, int Height, int Samples) wanted)
    {
        Close();
        try
        {
            size = wanted;
            buffer = Rlgl.LoadFramebuffer();
            Rlgl.EnableFramebuffer(buffer);
            colour = Attach(Colour, ColourFormat);
            depth = Attach(Depth, DepthFormat);
            isMissing = !Rlgl.FramebufferComplete(buffer);
        }
        catch (Exception e) when (e is DllNotFoundException or EntryPointNotFoundException) { isMissing = true; }
        Rlgl.DisableFramebuffer();
        if (isMissing) Log.Warn("The graphics driver can't smooth edges or scale the picture: it is drawn as it is.");
        return !isMissing;
    }

    static uint Attach(int what, int format)
    {
        uint made;
        glGenRenderbuffers(1, &made);
        glBindRenderbuffer(Renderbuffer, made);
        glRenderbufferStorageMultisample(Renderbuffer, size.Samples > 1 ? size.Samples : 0, format, size.Width, size.Height);
        glFramebufferRenderbuffer(Framebuffer, what, Renderbuffer, made);
        return made;
    }

    public static void Close()
    {
        if (buffer == 0) return;
        Rlgl.UnloadFramebuffer(buffer);
        fixed (uint* both = (uint[])[colour, depth]) glDeleteRenderbuffers(2, both);
        (buffer, size) = (0, default);
    }

    // Raylib has no words for these.
    [LibraryImport("libGL.so.1")] private static partial void glGenRenderbuffers(int count, uint* made);
    [LibraryImport("libGL.so.1")] private static partial void glBindRenderbuffer(int what, uint renderbuffer);
    [LibraryImport("libGL.so.1")] private static partial void glRenderbufferStorageMultisample(int what, int samples, int format, int width, int height);
    [LibraryImport("libGL.so.1")] private static partial void glFramebufferRenderbuffer(int target, int part, int what, uint renderbuffer);
    [LibraryImport("libGL.so.1")] private static partial void glDeleteRenderbuffers(int count, uint* them);
    [LibraryImport("libGL.so.1")] private static partial void glBlitFramebuffer(int x0, int y0, int x1, int y1, int toX0, int toY0, int toX1, int toY1, int what, int how);
}
