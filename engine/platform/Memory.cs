using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Hands back to the system what the game no longer uses.</summary>
static unsafe class Memory
{
    // The usual C library of Linux keeps all that was freed, unless it is asked. Others have no such call, and need none.
    static readonly nint trim = NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "malloc_trim", out var found) ? found : 0;

    /// <summary>Takes longer than a frame, so it is for moments in which nobody notices.</summary>
    public static void GiveBackAll()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        GiveBackDrivers();
    }

    /// <summary>Only what the graphics driver has freed.</summary>
    public static void GiveBackDrivers()
    {
        if (trim != 0) ((delegate* unmanaged<nuint, int>)trim)(0);
    }
}
