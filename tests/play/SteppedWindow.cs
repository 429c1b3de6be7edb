using Engine;

namespace Tests;

/// <summary>A real window whose clock is moved by hand and whose saves are thrown away. It draws simply, to be quick.</summary>
sealed class SteppedWindow : WindowHost
{
    readonly string folder = Directory.CreateTempSubdirectory("wyrmbinder-").FullName;
    readonly Quality before = Quality.Current;
    double now;

    public SteppedWindow() => FramesPerSecond = 0;

    public override double Now => now;
    public override string DataFolder => folder;

    public void Pass(double seconds) => now += seconds;

    public override void Open()
    {
        Quality.Current = Quality.Steps[0];
        base.Open();
    }

    public override void Close()
    {
        base.Close();
        Quality.Current = before;
        Directory.Delete(folder, recursive: true);
    }
}
