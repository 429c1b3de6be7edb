using Raylib_cs;

namespace Engine;

/// <summary>Draws the scene into the open window.</summary>
static class Drawing
{
    static bool open, isUnseen;

    public static bool IsOpen => open;
    public static int Width => Math.Max(1, open ? Raylib.GetRenderWidth() : Game.Host?.Width ?? 1280);
    public static int Height => Math.Max(1, open ? Raylib.GetRenderHeight() : Game.Host?.Height ?? 720);

    /// <summary>Called once the window exists.</summary>
    public static void Open()
    {
        open = true;
        SolidDrawing.Open();
        WorldBuffer.Open();
        FlatDrawing.Open();
    }

    /// <summary>
    /// Draws all cameras. The picture is on the screen after <see cref="Show"/>, or else when the next one needs its place.
    /// </summary>
    public static void DrawFrame()
    {
        Draw();
        isUnseen = true;
    }

    /// <summary>Shows the last picture, and waits until it is full and the screen takes it.</summary>
    public static void Show()
    {
        if (!isUnseen) return;
        isUnseen = false;
        Raylib.SwapScreenBuffer();
    }

    /// <summary>Saves what the window shows now as a PNG file.</summary>
    public static bool Save(string path) => Look().Save(path);

    /// <summary>What the window shows now. Once shown, a picture belongs to the system: so it is drawn once more.</summary>
    public static Snapshot Look()
    {
        Draw();
        return new();
    }

    static void Draw()
    {
        SolidDrawing.Prepare();
        Canvas.Tidy();
        Sheet.Tidy();
        var cameras = Camera.InOrder();
        DrawCanvases(cameras);
        // All that can be done while the last picture still stands where the next one will.
        var first = cameras.Find(static camera => camera.Canvas == null);
        if (first != null && !ImageEffect.AreOn(first)) SolidDrawing.LookAhead(LookThrough(first, WorldBuffer.SizeIn(Width, Height)));
        Show();
        SolidDrawing.RenewShadows();
        DrawWindow(cameras, showsWorld: first is { FlatHalfHeight: 0 });
        Rehearsal.TidyUp();
    }

    static void DrawCanvases(List<Camera> cameras)
    {
        foreach (var camera in cameras)
        {
            if (camera.Canvas is not { } canvas) continue;
            canvas.Clear();
            Draw(camera, canvas.Width, canvas.Height, isFirst: true);
            Canvas.Active = null;
        }
    }

    /// <summary>The world as large as the quality has it, and the interface over it pixel for pixel.</summary>
    static void DrawWindow(List<Camera> cameras, bool showsWorld)
    {
        var (width, height) = WorldBuffer.Begin(Width, Height);
        Rlgl.ClearColor(0, 0, 0, 255);
        Gl.ClearAll();
        if (showsWorld)
            foreach (var camera in cameras)
                if (camera is { Canvas: null, FlatHalfHeight: > 0 }) Cover(camera, width, height);
        var isFirst = true;
        foreach (var camera in cameras)
        {
            if (camera.Canvas != null) continue;
            if (camera.FlatHalfHeight > 0 && WorldBuffer.End(Width, Height)) (width, height, isFirst) = (Width, Height, false);
            Draw(camera, width, height, isFirst);
            isFirst = false;
        }
        WorldBuffer.End(Width, Height);
        Rlgl.Viewport(0, 0, Width, Height);
    }

    static void Draw(Camera camera, int width, int height, bool isFirst)
    {
        var view = LookThrough(camera, (width, height));
        var target = Canvas.Active;
        var changed = ImageEffect.AreOn(camera) ? ImageEffect.Draw(camera, view.Width, view.Height) : null;
        if (changed != null) Canvas.Active = target;
        Rlgl.Viewport((int)(camera.Frame.X * width), (int)(camera.Frame.Y * height), view.Width, view.Height);
        if (changed == null) Draw(view, isFirst);
        else Passes.Show(changed);
        changed?.GiveBack();
    }

    /// <summary>Nobody sees what lies behind an interface.</summary>
    static void Cover(Camera camera, int width, int height)
    {
        var view = LookThrough(camera, (width, height));
        Rlgl.Viewport((int)(camera.Frame.X * width), (int)(camera.Frame.Y * height), view.Width, view.Height);
        FlatDrawing.Cover(view);
    }

    static View LookThrough(Camera camera, (int Width, int Height) picture)
    {
        var (x, right) = ((int)(camera.Frame.X * picture.Width), (int)(camera.Frame.Right * picture.Width));
        var (y, top) = ((int)(camera.Frame.Y * picture.Height), (int)(camera.Frame.Top * picture.Height));
        return camera.Look() with { Width = Math.Max(1, right - x), Height = Math.Max(1, top - y) };
    }

    /// <summary>Fills a canvas with what a camera sees, without its effects.</summary>
    public static void Draw(Camera camera, Canvas canvas)
    {
        var before = Canvas.Active;
        canvas.Clear();
        Draw(camera.Look((float)canvas.Width / canvas.Height) with { Width = canvas.Width, Height = canvas.Height }, isFirst: true);
        Canvas.Active = before;
    }

    static void Draw(in View view, bool isFirst)
    {
        var canBeHidden = SolidDrawing.Draw(view, isFirst);
        if (view.Camera.Replacement == null) FlatDrawing.Draw(view, canBeHidden);
    }

    public static void Close()
    {
        FlatDrawing.Close();
        SolidDrawing.Close();
        WorldBuffer.Close();
        Canvas.CloseAll();
        Passes.Close();
        Gl.ForgetMarks();
        (open, isUnseen) = (false, false);
    }
}
