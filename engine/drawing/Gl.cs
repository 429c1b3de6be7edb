using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The few things asked of the graphics driver itself, because the graphics library has no call for them.</summary>
static partial class Gl
{
    const string Driver = "libGL.so.1";
    const int DepthBits = 0x100, StencilBits = 0x400, ColourBits = 0x4000;

    /// <summary>Lets the driver begin on what it has been told so far, while more is being prepared.</summary>
    [LibraryImport(Driver, EntryPoint = "glFlush")]
    public static partial void Flush();

    // The stencil shares its memory with the depth, and sparing it would cost more than clearing it.
    public static void ClearAll() => Clear(ColourBits | DepthBits | StencilBits);
    public static void ClearDepth() => Clear(DepthBits | StencilBits);

    [LibraryImport(Driver, EntryPoint = "glClear")]
    private static partial void Clear(int what);
}
