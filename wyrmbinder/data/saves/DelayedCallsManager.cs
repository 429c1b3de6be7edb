using Engine;

namespace Wyrmbinder;

/// <summary>
/// Saves are asked for in the middle of everything and written together once a frame: a hundred coins cost the disk one visit.
/// </summary>
public sealed class DelayedCallsManager : Component
{
    static readonly Queue<Action> calls = [];
    static readonly List<Action> unhurried = [];

    static DelayedCallsManager() => Game.Forgotten += Forget;

    public static void Call(Action call) => calls.Enqueue(call);
    public static void Call(Action<string, string> call, string key, string value) => Call(() => call(key, value));

    /// <summary>For what changes all the time and is no great loss. It goes with the next save, or when the game rests.</summary>
    public static void CallWithNext(Action call)
    {
        if (!unhurried.Contains(call)) unhurried.Add(call);
    }

    /// <summary>Writes all that was asked for. It is on the disk when this returns.</summary>
    public void FlushCalls() => Flush();

    internal static void Flush()
    {
        RunCalls();
        SaveFile.Commit();
    }

    // Includes what is asked for meanwhile. A save that fails holds up no other.
    static void RunCalls()
    {
        foreach (var call in unhurried) calls.Enqueue(call);
        unhurried.Clear();
        while (calls.TryDequeue(out var call))
        {
            try { call(); }
            catch (Exception e) { Log.Error($"Something could not be saved: {e}"); }
        }
    }

    static void Forget()
    {
        calls.Clear();
        unhurried.Clear();
    }

    // What a former world asked for after its last frame would write its state into this one's.
    protected override void WhenCreated() => Forget();

    // Each frame and not each step: there are no steps while the game is paused, but shops are open then.
    protected override void EachFrameLast()
    {
        if (calls.Count > 0) RunCalls();
        SaveFile.CommitMeanwhile();
    }

    protected override void WhenPaused(bool paused)
    {
        if (!paused) return;
        Log.Info("### On Application Pause");
        FlushCalls();
    }

    protected override void WhenQuit() => FlushCalls();
    protected override void WhenDisabled() => FlushCalls();
}
