using System.Diagnostics.CodeAnalysis;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The end of a game that can't begin.</summary>
public static partial class Failure
{
    /// <summary>Says in one line what is wrong, and ends the process with 1.</summary>
    [DoesNotReturn]
    public static void GiveUp(string problem)
    {
        const uint StopSign = 0x10;
        Log.Error(problem);
        // There a game is started without a terminal.
        if (OperatingSystem.IsWindows()) MessageBoxW(0, problem, WindowHost.Title, StopSign);
        Environment.Exit(1);
    }

    [LibraryImport("user32", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBoxW(nint owner, string text, string title, uint kind);
}
