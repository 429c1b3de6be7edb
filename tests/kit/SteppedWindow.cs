using Engine;

namespace Tests;

/// <summary>A real window whose clock is moved by hand. To be quick it draws simply, and not every frame.</summary>
sealed class SteppedWindow(string folder, Func<int>? framesToAPicture = null) : WindowHost
{
    public const int UsualFramesToAPicture = 15;

    readonly Quality before = Quality.Current;
    double now;

    public override double Now => now;
    public override string DataFolder => folder;
    /// <summary>Another window on the same screen must not pause the game.</summary>
    public override bool HasFocus => true;

    public void Pass(double seconds) => now += seconds;

    public override void Open()
    {
        (Quality.Current, FramesPerSecond) = (Quality.Steps[0], 0);
        base.Open();
    }

    public override void Draw()
    {
        if (Frame.Number % (framesToAPicture?.Invoke() ?? UsualFramesToAPicture) == 0) Drawing.DrawFrame();
    }

    public override void BeginFrame()
    {
        // Whatever rate the game asks for, nobody waits for a test.
        FramesPerSecond = 0;
        base.BeginFrame();
    }

    public override void Close()
    {
        base.Close();
        Quality.Current = before;
    }
}
