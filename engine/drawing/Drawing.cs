namespace Engine;

/// <summary>Draws the scene into the open window.</summary>
static class Drawing
{
    /// <summary>Called once the window exists.</summary>
    public static void Open() { }

    /// <summary>Draws all cameras and shows the picture.</summary>
    public static void DrawFrame() { }

    public static void Close() { }
}
