using System.Collections.Concurrent;

namespace Engine;

/// <summary>The one way from another thread into the game: actions run in order at the start of the next frame.</summary>
public static class MainThread
{
    static readonly ConcurrentQueue<Action> queued = new();

    public static void Run(Action action) => queued.Enqueue(action);

    internal static void RunQueued()
    {
        for (var left = queued.Count; left > 0 && queued.TryDequeue(out var action); left--)
        {
            try { action(); }
            catch (Exception e) { Log.Error(e.ToString()); }
        }
    }

    internal static void Reset() => queued.Clear();
}
