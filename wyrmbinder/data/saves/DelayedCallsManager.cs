using Engine;

namespace Wyrmbinder;

/// <summary>
/// Saves are asked for in the middle of everything and written together once a frame: a hundred coins cost the disk one visit.
/// </summary>
public sealed class DelayedCallsManager : Component
{
    static readonly Queue<Action> calls = [];

    static DelayedCallsManager() => Game.Forgotten += calls.Clear;

    public static void Call(Action call) => calls.Enqueue(call);
    public static void Call(Action<string, string> call, string key, string value) => Call(() => call(key, value));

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
        while (calls.TryDequeue(out var call))
        {
            try { call(); }
            catch (Exception e) { Log.Error($"Something could not be saved: {e}"); }
        }
    }

    // What a former world asked for after its last frame would write its state into this one's.
    protected override void WhenCreated() => calls.Clear();

    // Each frame and not each step: there are no steps while the game is paused, but shops are open then.
    protected override void EachFrameLast()
    {
        RunCalls();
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
