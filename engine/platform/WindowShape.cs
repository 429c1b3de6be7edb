using Raylib_cs;

namespace Engine;

/// <summary>How large the window is: as the player likes it, or all of the screen, but never so narrow that the pages overlap.</summary>
sealed class WindowShape
{
    const int LeastWidth = 800, LeastHeight = 600;
    /// <summary>Seconds after which the player is taken to have let go of the window's edge.</summary>
    const double Settles = 0.5;

    const string FullScreen = "FullScreen";

    double? resizedAt;

    public WindowShape()
    {
        Raylib.SetWindowMinSize(LeastWidth, LeastHeight);
        FitScreen();
        if (Preferences.Get(FullScreen, 0) == 1) Raylib.ToggleBorderlessWindowed();
    }

    public void Follow(double now)
    {
        if (Keyboard.F11.WentDown)
        {
            Raylib.ToggleBorderlessWindowed();
            Preferences.Set(FullScreen, Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode) ? 1 : 0);
        }
        if (Raylib.IsWindowResized()) resizedAt = now;
        if (!(now - resizedAt > Settles)) return;
        resizedAt = null;
        var width = Raylib.GetScreenWidth();
        var tallest = width * LeastHeight / LeastWidth;
        if (Raylib.GetScreenHeight() > tallest && !Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode))
            Raylib.SetWindowSize(width, tallest);
    }

    /// <summary>On a small screen the window would stand out of it, and with it the buttons at the edges.</summary>
    internal static (int Width, int Height) Fit((int Width, int Height) window, (int Width, int Height) screen) =>
        screen is { Width: > 0, Height: > 0 } ? (Math.Min(window.Width, screen.Width), Math.Min(window.Height, screen.Height)) : window;

    static void FitScreen()
    {
        var monitor = Raylib.GetCurrentMonitor();
        var screen = (Width: Raylib.GetMonitorWidth(monitor), Height: Raylib.GetMonitorHeight(monitor));
        var window = (Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
        var (width, height) = Fit(window, screen);
        if ((width, height) == window) return;
        Raylib.SetWindowSize(width, height);
        Raylib.SetWindowPosition((screen.Width - width) / 2, (screen.Height - height) / 2);
    }
}
