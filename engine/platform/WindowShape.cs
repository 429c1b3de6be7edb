using Raylib_cs;

namespace Engine;

/// <summary>How large the window is: as the player likes it, or all of the screen, but never so narrow that the pages overlap.</summary>
sealed class WindowShape
{
    const int LeastWidth = 800, LeastHeight = 600;
    /// <summary>Seconds after which the player is taken to have let go of the window's edge.</summary>
    const double Settles = 0.5;

    double? resizedAt;

    public WindowShape() => Raylib.SetWindowMinSize(LeastWidth, LeastHeight);

    public void Follow(double now)
    {
        if (Keyboard.F11.WentDown) Raylib.ToggleBorderlessWindowed();
        if (Raylib.IsWindowResized()) resizedAt = now;
        if (!(now - resizedAt > Settles)) return;
        resizedAt = null;
        var width = Raylib.GetScreenWidth();
        var tallest = width * LeastHeight / LeastWidth;
        if (Raylib.GetScreenHeight() > tallest && !Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode)) Raylib.SetWindowSize(width, tallest);
    }
}
