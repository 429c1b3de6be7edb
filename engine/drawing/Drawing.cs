using Raylib_cs;

namespace Engine;

/// <summary>Draws the scene into the open window.</summary>
static class Drawing
{
    static bool open;

    public static int Width => Math.Max(1, open ? Raylib.GetRenderWidth() : Game.Host?.Width ?? 1280);
    public static int Height => Math.Max(1, open ? Raylib.GetRenderHeight() : Game.Host?.Height ?? 720);

    /// <summary>Called once the window exists.</summary>
    public static void Open()
    {
        open = true;
        SolidDrawing.Open();
        FlatDrawing.Open();
    }

    /// <summary>Draws all cameras and shows the picture.</summary>
    public static void DrawFrame()
    {
        Raylib.BeginDrawing();
        SolidDrawing.Prepare();
        Rlgl.ClearColor(0, 0, 0, 255);
        Rlgl.ClearScreenBuffers();
        var isFirst = true;
        foreach (var camera in Camera.InOrder())
        {
            var view = camera.Look();
            if (!isFirst) ClearDepth();
            isFirst = false;
            Rlgl.Viewport((int)(camera.Frame.X * Width), (int)(camera.Frame.Y * Height), view.Width, view.Height);
            SolidDrawing.Draw(view);
            FlatDrawing.Draw(view);
            Rlgl.DrawRenderBatchActive();
        }
        Rlgl.Viewport(0, 0, Width, Height);
        Raylib.EndDrawing();
    }

    static void ClearDepth()
    {
        Rlgl.ColorMask(false, false, false, false);
        Rlgl.ClearScreenBuffers();
        Rlgl.ColorMask(true, true, true, true);
    }

    public static void Close()
    {
        FlatDrawing.Close();
        SolidDrawing.Close();
        open = false;
    }
}
