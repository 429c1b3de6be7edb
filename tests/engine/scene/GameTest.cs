using Engine;

namespace Tests;

/// <summary>A headless game for one test, with an empty scene and a log that can be read.</summary>
public abstract class GameTest : IDisposable
{
    protected readonly HeadlessHost Host = new();
    protected readonly List<string> Errors = [];

    protected GameTest()
    {
        Log.Written += Note;
        Scenes.Register("Empty", () => []);
        Game.Begin(Host, "Empty");
    }

    public void Dispose()
    {
        Game.End();
        End();
        Log.Written -= Note;
        GC.SuppressFinalize(this);
    }

    /// <summary>Puts back what a test has changed beyond its game.</summary>
    protected virtual void End() { }

    void Note(LogLevel level, string text)
    {
        if (level == LogLevel.Error) Errors.Add(text);
    }

    protected void Frames(int count, double seconds = 1 / 60.0)
    {
        for (var i = 0; i < count; i++)
        {
            Host.Pass(seconds);
            Game.NextFrame();
        }
    }

    /// <summary>Bytes that an action allocates once everything is warm.</summary>
    protected static long Garbage(Action action, int times = 100)
    {
        for (var i = 0; i < 50; i++) action();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < times; i++) action();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }
}
