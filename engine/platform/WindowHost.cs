using System.Diagnostics;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>Plays in a window of the desktop.</summary>
public class WindowHost : Host
{
    internal const string Title = "Wyrmbinder";

    /// <summary>Milliseconds that the game has to hear that it is to end.</summary>
    const int Patience = 20_000;

    readonly Stopwatch watch = Stopwatch.StartNew();
    readonly List<PosixSignalRegistration> signals = [];
    readonly ScreenSaver screenSaver = new();
    volatile bool wantsToClose;
    bool wasMinimised;
    double next, woke;
    WindowInput? hands;
    WindowShape? shape;
    Timer? lastResort;
    WindowPace? pace;

    /// <summary>What stands for the game in the desktop's lists of windows.</summary>
    public SpriteName? Icon { get; init; }

    public override double Now => watch.Elapsed.TotalSeconds;
    public override int Width => Raylib.GetRenderWidth();
    public override int Height => Raylib.GetRenderHeight();
    public override float Dpi
    {
        get
        {
            var monitor = Raylib.GetCurrentMonitor();
            return Raylib.GetMonitorPhysicalWidth(monitor) is > 0 and var millimetres
                ? Raylib.GetMonitorWidth(monitor) * 25.4f / millimetres : 0;
        }
    }
    public override bool HasFocus => Raylib.IsWindowFocused();
    public override bool IsMinimised => Raylib.IsWindowMinimized();
    public override bool WantsToClose
    {
        get
        {
            // Whoever asks does not hang. A busy machine may then take its time to save and close.
            if (wantsToClose) lastResort?.Dispose();
            return wantsToClose;
        }
    }

    public override void Open()
    {
        if (OperatingSystem.IsLinux() && string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY"))) GiveUp("DISPLAY is not set");
        WindowLog.Listen();
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.AlwaysRunWindow
            | (FramesPerSecond > 0 ? ConfigFlags.VSyncHint : 0));
        Raylib.InitWindow(1280, 720, Title);
        Raylib.SetExitKey(KeyboardKey.Null);
        (hands, shape) = (new(Input), new());
        // Windows asks a window to close instead.
        if (!OperatingSystem.IsWindows()) HearSignals();
        Drawing.Open();
        Speaker.Open();
        if (Icon != null) WindowIcon.Show(Icon);
    }

    // Whoever ends the game from outside gets the same end as by closing the window, so that everything is saved.
    void HearSignals()
    {
        foreach (var signal in (PosixSignal[])[PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP])
            signals.Add(PosixSignalRegistration.Create(signal, context =>
            {
                // For a game that hangs, and never looks whether it is to close. It may be drawing, so the driver is not taken apart.
                lastResort ??= new(static _ => Process.GetCurrentProcess().Kill(), null, Patience, Timeout.Infinite);
                context.Cancel = wantsToClose = true;
            }));
    }

    public override void BeginFrame()
    {
        Raylib.PollInputEvents();
        wantsToClose |= Raylib.WindowShouldClose();

        // Once it has heard of the pause, a minimised game stands still, like one in the background of a phone.
        if (wasMinimised && IsMinimised) WaitInBackground();
        wasMinimised = IsMinimised;
        hands?.Read();
        shape?.Follow(Now);
        if (KeepsScreenOn && HasFocus) screenSaver.PutOff(Now);
    }

    void WaitInBackground()
    {
        Speaker.Pause();
        while (IsMinimised && !wantsToClose)
        {
            Thread.Sleep(20);
            Raylib.PollInputEvents();
            wantsToClose |= Raylib.WindowShouldClose();
        }
        Speaker.Resume();
    }

    public override void Draw()
    {
        // Who is late does not hurry afterwards: that would only jerk.
        next = FramesPerSecond > 0 ? Math.Max(next + 1.0 / FramesPerSecond, Now) : Now;
        Drawing.DrawFrame();
        // Whoever can't wait for a picture prepares the next one in the meantime: where the processor fills in the pixels, that takes
        // longer than telling it what to draw.
        var isFull = Gl.Finish(within: next - Now);
        var worked = Now - woke;
        if (isFull) Drawing.Show();
        var took = Now - woke;
        if (next > Now) Raylib.WaitTime(next - Now);
        woke = Now;
        if (FramesPerSecond == 0) return;
        // Before the first frame the game may have chosen another quality for the machine.
        pace ??= new() { Card = (Gl.Card, Gl.IsSoftware), ScreenRate = Raylib.GetMonitorRefreshRate(Raylib.GetCurrentMonitor()) };
        pace.Note(this, took, worked);
    }

    public override void Show() => Drawing.Show();

    public override void Close()
    {
        Speaker.Close();
        Drawing.Close();
        hands?.Dispose();
        Raylib.CloseWindow();
        foreach (var signal in signals) signal.Dispose();
    }

    internal static void GiveUp(string reason) => Failure.GiveUp($"The game gets no window ({reason}). " + (OperatingSystem.IsLinux()
        ? "Start it with ./play, which installs what is missing and makes a virtual screen where there is none."
        : "It needs a graphics driver with OpenGL 3.3."));
}
