using System.Drawing;
using System.Runtime.InteropServices;
using System.Runtime.Loader;

namespace Engine;

/// <summary>The few things asked of the graphics driver itself, because the graphics library has no call for them.</summary>
static unsafe partial class Gl
{
    // Kinds of textures, and how their pixels are kept.
    public const int Flat = 0x0DE1, Cube = 0x8513, FirstFace = 0x8515;
    public const int Rgb8 = 0x8051, Rgba8 = 0x8058, SmallRgb = 0x84ED, SmallRgba = 0x84EE, RedGreenHalves = 0x822F, RgbaHalves = 0x881A;

    const string Driver = "graphics-driver";
    const int DepthBits = 0x100, StencilBits = 0x400, ColourBits = 0x4000;
    const int Rgba = 0x1908, Depth = 0x1902, Depth16 = 0x81A5, Bytes = 0x1401, Words = 0x1405, Floats = 0x1406;
    const int WhenDone = 0x9117, Renderer = 0x1F01;
    const ulong Second = 1_000_000_000;
    const int WhenLarger = 0x2800, WhenSmaller = 0x2801, Linear = 0x2601, NearestLevel = 0x2701, MixedLevels = 0x2703;
    const int WrapU = 0x2802, WrapV = 0x2803, Repeat = 0x2901, ClampToEdge = 0x812F, CompareMode = 0x884C, CompareToTexture = 0x884E;

    // The ends of the last things that the driver was told, each at a place of its own until it has done them.
    static readonly nint[] marks = new nint[5];
    static uint marked;

    // Windows hands out by name only what the very first OpenGL had.
    static readonly string driverFile = OperatingSystem.IsWindows() ? "opengl32.dll"
        : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL" : "libGL.so.1";

    static Gl() => AssemblyLoadContext.GetLoadContext(typeof(Gl).Assembly)!.ResolvingUnmanagedDll +=
        static (_, name) => name == Driver ? NativeLibrary.Load(driverFile) : 0;

    /// <summary>
    /// Lets the driver begin on what it has been told so far, while more is being prepared; but not for ever more. A software
    /// renderer never gives back the memory for all that once waited in it, and five portions are enough to keep it busy.
    /// </summary>
    public static void Flush()
    {
        FlushAll();
        // The calls below can't be had there by name.
        if (OperatingSystem.IsWindows()) return;
        ref var mark = ref marks[marked++ % marks.Length];
        if (mark != 0)
        {
            Wait(mark, 0, Second);
            Forget(mark);
        }
        mark = Mark(WhenDone, 0);
    }

    /// <summary>Waits until all is done that the driver was told. False if that takes more than so many seconds.</summary>
    public static bool Finish(double within)
    {
        const int TimedOut = 0x911B;
        // Where the calls below can't be had, the driver waits by itself.
        if (double.IsPositiveInfinity(within) || OperatingSystem.IsWindows()) return true;
        if (!(within > 0)) return false;
        var mark = Mark(WhenDone, 0);
        FlushAll();
        var isDone = Wait(mark, 0, (ulong)(within * Second)) != TimedOut;
        Forget(mark);
        return isDone;
    }

    /// <summary>For the end of a window.</summary>
    public static void ForgetMarks() => Array.Clear(marks);

    /// <summary>Frees what the driver needs only to compile programs. For the next one it is made anew.</summary>
    public static void ReleaseCompiler()
    {
        if (!OperatingSystem.IsWindows()) ReleaseShaderCompiler();
    }

    // The stencil shares its memory with the depth, and sparing it would cost more than clearing it.
    public static void ClearAll() => Clear(ColourBits | DepthBits | StencilBits);
    public static void ClearDepth() => Clear(DepthBits | StencilBits);

    /// <summary>Whether the processor draws, for want of a graphics card.</summary>
    public static bool IsSoftware => !OperatingSystem.IsWindows() && Card.Contains("llvmpipe");

    /// <summary>What the driver calls the graphics card, or itself if there is none.</summary>
    public static string Card => Marshal.PtrToStringUTF8(Text(Renderer)) ?? "";

    /// <summary>Copies a part of a texture to the same place in another of the same kind.</summary>
    public static void Copy(uint from, uint to, Rectangle part) =>
        CopyImage(from, Flat, 0, part.X, part.Y, 0, to, Flat, 0, part.X, part.Y, 0, part.Width, part.Height, 1);

    /// <summary>Makes a texture the one that the calls below are about; for 0, a new one.</summary>
    public static uint Bind(int kind, uint texture)
    {
        if (texture == 0) NewTextures(1, &texture);
        BindTexture(kind, texture);
        return texture;
    }

    public static void Fill(int kind, int level, int format, (int Width, int Height) size, byte[]? rgba)
    {
        fixed (byte* first = rgba) Image(kind, level, format, size.Width, size.Height, 0, Rgba, Bytes, first);
    }

    public static void FillDepth(int width, int height) => Image(Flat, 0, Depth16, width, height, 0, Depth, Words, null);

    public static void Smooth(int kind, bool repeats, bool hasLevels = false, bool mixesLevels = false)
    {
        Parameter(kind, WhenLarger, Linear);
        Parameter(kind, WhenSmaller, !hasLevels ? Linear : mixesLevels ? MixedLevels : NearestLevel);
        Parameter(kind, WrapU, repeats ? Repeat : ClampToEdge);
        Parameter(kind, WrapV, repeats ? Repeat : ClampToEdge);
    }

    /// <summary>Whoever looks into this depth is told how much of it lies behind his own.</summary>
    public static void Compare() => Parameter(Flat, CompareMode, CompareToTexture);

    /// <summary>What is being drawn on, row by row from the bottom.</summary>
    public static Colour[] Read(int width, int height)
    {
        var pixels = new Colour[width * height];
        fixed (Colour* first = pixels) ReadPixels(0, 0, width, height, Rgba, Floats, first);
        return pixels;
    }

    [LibraryImport(Driver, EntryPoint = "glBlendFunc")]
    public static partial void Blend(int ofNew, int ofOld);

    /// <summary>What is drawn from now on lies between these, 0 right before the eye and 1 farthest away.</summary>
    [LibraryImport(Driver, EntryPoint = "glDepthRange")]
    public static partial void DepthBetween(double near, double far);

    [LibraryImport(Driver, EntryPoint = "glFlush")]
    private static partial void FlushAll();

    [LibraryImport(Driver, EntryPoint = "glFenceSync")]
    private static partial nint Mark(int when, int flags);

    [LibraryImport(Driver, EntryPoint = "glClientWaitSync")]
    private static partial int Wait(nint mark, int flags, ulong nanoseconds);

    [LibraryImport(Driver, EntryPoint = "glDeleteSync")]
    private static partial void Forget(nint mark);

    [LibraryImport(Driver, EntryPoint = "glReleaseShaderCompiler")]
    private static partial void ReleaseShaderCompiler();

    [LibraryImport(Driver, EntryPoint = "glReadPixels")]
    private static partial void ReadPixels(int x, int y, int width, int height, int parts, int type, void* pixels);

    [LibraryImport(Driver, EntryPoint = "glGenTextures")]
    private static partial void NewTextures(int count, uint* textures);

    [LibraryImport(Driver, EntryPoint = "glBindTexture")]
    private static partial void BindTexture(int kind, uint texture);

    [LibraryImport(Driver, EntryPoint = "glTexImage2D")]
    private static partial void Image(int kind, int level, int format, int width, int height, int border,
        int parts, int type, void* pixels);

    [LibraryImport(Driver, EntryPoint = "glTexParameteri")]
    private static partial void Parameter(int kind, int which, int value);

    [LibraryImport(Driver, EntryPoint = "glGetString")]
    private static partial nint Text(int what);

    [LibraryImport(Driver, EntryPoint = "glCopyImageSubData")]
    private static partial void CopyImage(uint from, int kind, int level, int x, int y, int z,
        uint to, int toKind, int toLevel, int toX, int toY, int toZ, int width, int height, int depth);

    [LibraryImport(Driver, EntryPoint = "glClear")]
    private static partial void Clear(int what);
}
