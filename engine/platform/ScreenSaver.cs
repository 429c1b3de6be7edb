using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Keeps the screen from going to sleep while the player only watches.</summary>
sealed partial class ScreenSaver
{
    const int Seconds = 25;

    double putOffAt;

    /// <summary>To be called in each frame in which the screen is to stay on. It costs something only now and then.</summary>
    public void PutOff(double now)
    {
        const uint DisplayRequired = 2;
        if (now - putOffAt < Seconds) return;
        putOffAt = now;
        if (OperatingSystem.IsWindows()) SetThreadExecutionState(DisplayRequired);
        else if (OperatingSystem.IsMacOS()) Caffeinate();
        else if (XOpenDisplay(0) is not 0 and var display)
        {
            XResetScreenSaver(display);
            XCloseDisplay(display);
        }
    }

    static void Caffeinate()
    {
        try { Process.Start("/usr/bin/caffeinate", ["-d", "-t", $"{2 * Seconds}"]).Dispose(); }
        catch (Win32Exception e) { Log.Info($"The screen may go to sleep ({e.Message})."); }
    }

    [LibraryImport("kernel32")] private static partial uint SetThreadExecutionState(uint what);
    [LibraryImport("libX11.so.6")] private static partial nint XOpenDisplay(nint name);
    [LibraryImport("libX11.so.6")] private static partial int XResetScreenSaver(nint display);
    [LibraryImport("libX11.so.6")] private static partial int XCloseDisplay(nint display);
}
