using Engine;

namespace Tests;

/// <summary>A headless game for one test, with an empty scene and a log that can be read.</summary>
public abstract class GameTest : IDisposable
{
    readonly TestGame game = new();

    protected readonly HeadlessHost Host = new();

    protected GameTest()
    {
        Scenes.Register("Empty", () => []);
        game.Begin(Host, "Empty");
    }

    protected List<string> Errors => game.Errors;

    public void Dispose()
    {
        Game.End();
        End();
        GC.SuppressFinalize(this);
        game.Dispose();
    }

    /// <summary>Puts back what a test has changed beyond its game.</summary>
    protected virtual void End() { }

    protected void Frames(int count, double seconds = TestGame.FrameTime) => game.Frames(count, seconds);

    /// <summary>
    /// Bytes that an action allocates again and again. The best of some rounds counts: the compiler at work, or something
    /// that chance brings for the first time, is no steady cost.
    /// </summary>
    public static long Garbage(Action action, int times = 100)
    {
        for (var i = 0; i < 50; i++) action();
        var least = long.MaxValue;
        for (var round = 0; round < 5 && least > 0; round++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            for (var i = 0; i < times; i++) action();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        return least;
    }
}
