using System.Collections.Concurrent;

namespace Engine;

/// <summary>The way from other threads into the game: what is put in is done in the next frame, in its order.</summary>
public sealed class MainThreadDispatcher : Component
{
    readonly ConcurrentQueue<Action> waiting = [];

    public void Enqueue(Action action) => waiting.Enqueue(action);

    protected internal override void EachFrame()
    {
        // What comes meanwhile waits, so that nobody can hold the frame up for ever.
        for (var left = waiting.Count; left > 0 && waiting.TryDequeue(out var action); left--) action();
    }
}
