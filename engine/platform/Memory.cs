using System.Runtime;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Hands back to the system what the game no longer uses.</summary>
static unsafe class Memory
{
    const int LargestKept = -3, MostKeptAtTheEnd = -1;

    // The usual C library of Linux keeps all that was freed, unless it is asked. Others have no such calls, and need none.
    static readonly nint trim = Find("malloc_trim"), settings = Find("mallopt");

    static nint Find(string call) => NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), call, out var found) ? found : 0;

    /// <summary>Takes longer than a frame, so it is for moments in which nobody notices.</summary>
    public static void GiveBackAll()
    {
        GCSettings.LargeObjectHeapCompactionMode = GCLargeObjectHeapCompactionMode.CompactOnce;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        GiveBackDrivers();
    }

    /// <summary>
    /// Whether larger blocks come fresh from the system, where what is never written costs nothing, and go back there. That takes
    /// too long for what is needed anew in each frame.
    /// </summary>
    public static bool IsFresh
    {
        set
        {
            Set(LargestKept, value ? 32_000 : 2 << 20);
            Set(MostKeptAtTheEnd, 16 << 20);
        }
    }

    static void Set(int what, int bytes)
    {
        if (settings != 0) ((delegate* unmanaged<int, int, int>)settings)(what, bytes);
    }

    /// <summary>Only what the graphics driver has freed.</summary>
    public static void GiveBackDrivers()
    {
        if (trim != 0) ((delegate* unmanaged<nuint, int>)trim)(0);
    }
}
