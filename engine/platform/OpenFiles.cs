using System.Runtime.InteropServices;

namespace Engine;

/// <summary>How many files the system lets the game have open at once.</summary>
public static unsafe partial class OpenFiles
{
    const int Needed = 256;

    /// <summary>Why they are too few, or nothing. The runtime would break off in the middle of the game.</summary>
    public static string? Problem
    {
        get
        {
            const int Kind = 7;
            var limits = stackalloc nuint[2];
            return OperatingSystem.IsLinux() && GetLimits(Kind, limits) == 0 && *limits < Needed
                ? $"The system lets the game open only {*limits} files at once, and it needs {Needed}. Raise that with: ulimit -n {Needed}"
                : null;
        }
    }

    [LibraryImport("libc", EntryPoint = "getrlimit")]
    private static partial int GetLimits(int kind, nuint* limits);
}
