namespace Engine;

/// <summary>The window, or what a headless game takes for one.</summary>
public static class Screen
{
    public static int Width => Game.Host?.Width ?? 0;
    public static int Height => Game.Host?.Height ?? 0;

    /// <summary>Dots per inch, or 0 if nobody knows.</summary>
    public static float Dpi => Game.Host?.Dpi ?? 0;

    /// <summary>What the window shows now; nothing if there is none.</summary>
    public static Picture? Photograph() => Game.Host is WindowHost ? Drawing.Look().ToPicture() : null;
}
