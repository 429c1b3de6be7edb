using System.Diagnostics;

namespace Engine;

/// <summary>Plays in a window of the desktop.</summary>
public sealed class WindowHost : Host
{
    readonly Stopwatch watch = Stopwatch.StartNew();

    public override double Now => watch.Elapsed.TotalSeconds;
    public override int Width => 1280;
    public override int Height => 720;
}
