using System.Runtime.InteropServices;
using System.Runtime.Loader;

namespace Engine;

/// <summary>The few things asked of the graphics driver itself, because the graphics library has no call for them.</summary>
static partial class Gl
{
    const string Driver = "graphics-driver";
    const int DepthBits = 0x100, StencilBits = 0x400, ColourBits = 0x4000;

    // Windows hands out by name only what the very first OpenGL had.
    static readonly string driverFile = OperatingSystem.IsWindows() ? "opengl32.dll"
        : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL" : "libGL.so.1";

    static Gl() => AssemblyLoadContext.GetLoadContext(typeof(Gl).Assembly)!.ResolvingUnmanagedDll +=
        static (_, name) => name == Driver ? NativeLibrary.Load(driverFile) : 0;

    /// <summary>Lets the driver begin on what it has been told so far, while more is being prepared.</summary>
    [LibraryImport(Driver, EntryPoint = "glFlush")]
    public static partial void Flush();

    // The stencil shares its memory with the depth, and sparing it would cost more than clearing it.
    public static void ClearAll() => Clear(ColourBits | DepthBits | StencilBits);
    public static void ClearDepth() => Clear(DepthBits | StencilBits);

    [LibraryImport(Driver, EntryPoint = "glClear")]
    private static partial void Clear(int what);
}
