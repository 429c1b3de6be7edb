using System.Diagnostics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>Plays in a window of the desktop.</summary>
public sealed class WindowHost : Host
{
    const int FramesPerSecond = 60;

    readonly Stopwatch watch = Stopwatch.StartNew();
    readonly List<PosixSignalRegistration> signals = [];
    volatile bool wantsToClose;

    /// <summary>Draws as fast as it can, to measure. The game itself is made for 60 frames a second.</summary>
    public bool IsUncapped { get; init; }

    public override double Now => watch.Elapsed.TotalSeconds;
    public override int Width => Raylib.GetScreenWidth();
    public override int Height => Raylib.GetScreenHeight();
    public override bool HasFocus => Raylib.IsWindowFocused();
    public override bool IsMinimised => Raylib.IsWindowMinimized();
    public override bool WantsToClose => wantsToClose;

    public override void Open()
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow | (IsUncapped ? 0 : ConfigFlags.VSyncHint));
        Raylib.InitWindow(1280, 720, "Wyrmbinder");
        Raylib.SetExitKey(KeyboardKey.Null);
        Raylib.SetTargetFPS(IsUncapped ? 0 : FramesPerSecond);
        foreach (var signal in (PosixSignal[])[PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP])
            signals.Add(PosixSignalRegistration.Create(signal, context => context.Cancel = wantsToClose = true));
        Drawing.Open();
        Speaker.Open();
    }

    public override void BeginFrame()
    {
        if (Raylib.WindowShouldClose()) wantsToClose = true;
    }

    public override void Draw() => Drawing.DrawFrame();

    public override void Hear(float seconds) => Speaker.Advance(seconds);

    public override void Close()
    {
        Speaker.Close();
        Drawing.Close();
        Raylib.CloseWindow();
        foreach (var signal in signals) signal.Dispose();
    }
}
