using Engine;

namespace Tests;

/// <summary>A real window whose clock is moved by hand and whose saves are thrown away.</summary>
sealed class SteppedWindow : WindowHost
{
    readonly string folder = Directory.CreateTempSubdirectory("wyrmbinder-").FullName;
    double now;

    public SteppedWindow() => FramesPerSecond = 0;

    public override double Now => now;
    public override string DataFolder => folder;

    public void Pass(double seconds) => now += seconds;

    public override void Close()
    {
        base.Close();
        Directory.Delete(folder, recursive: true);
    }
}
