/*
 * Checks routines, the iterators that a component starts and that go on when the Wait they yielded
 * is over. Host_ holds the scripts and a log of their steps; the tests start them, run frames and
 * compare the log. Time.Scale is changed on the way to tell waits on game time from waits on
 * frames.
 */
using Engine;

namespace Tests;

public class RoutineTests : GameTest
{
    sealed class Host_ : Component
    {
        public readonly List<string> Log = [];

        public IEnumerator<Wait> Script()
        {
            Log.Add("begins");
            yield return Wait.Frame;
            Log.Add("next frame");
            yield return Wait.Seconds(0.5f);
            Log.Add("half a second later");
            yield return Wait.Until(() => Log.Contains("go"));
            // Start gives back the running routine, and waiting for it holds this script until
            // Short has ended.
            yield return Wait.Until(Start(Short()));
            Log.Add("ends");
        }

        public IEnumerator<Wait> Short()
        {
            Log.Add("short");
            yield return Wait.Seconds(0);
            Log.Add("short ends");
        }

        public IEnumerator<Wait> Count()
        {
            for (var i = 0; i < 20; i++)
            {
                Log.Add("tick");
                yield return Wait.Seconds(0.02f);
            }
        }

        public IEnumerator<Wait> EveryFrameEnd()
        {
            while (true)
            {
                yield return Wait.FrameEnd;
                Log.Add("end");
            }
        }

        public IEnumerator<Wait> Suicide()
        {
            yield return Wait.Frame;
            Owner.SetActive(false);
            Log.Add("still finished this step");
            yield return Wait.Frame;
            Log.Add("never");
        }
    }

    readonly Host_ host = new();

    /// <summary>
    /// The base constructor has begun the game by now, so the host comes into play at once.
    /// </summary>
    public RoutineTests() => Scenes.Add(new SceneObject("Host") { host });

    [Fact]
    public void TakeTheirTime()
    {
        var script = host.Start("Script")!;
        // A routine runs to its first yield inside Start, before any frame.
        Assert.Equal(["begins"], host.Log);
        Frames(1);
        Assert.Equal("next frame", host.Log[^1]);
        Time.Scale = 0;
        Frames(60);
        Time.Scale = 0.5f;
        // At half speed 0.5 s takes 60 frames, and the 60 frames at scale 0 count for nothing.
        // After 58 the wait is still on, after 62 it is over.
        Frames(58);
        Assert.Equal("next frame", host.Log[^1]);
        Frames(4);
        Assert.Equal("half a second later", host.Log[^1]);
        Time.Scale = 1;
        host.Log.Add("go");
        Frames(1);
        Assert.Equal("short", host.Log[^1]);
        Frames(1);
        Frames(1);
        Assert.True(script.IsDone);
        Assert.Equal(["short ends", "ends"], host.Log[^2..]);
    }

    [Fact]
    public void DoNotAddUpLateness()
    {
        host.Start(host.Count());
        Frames(26); // 0.43 s
        // The last tick is due after 19 waits, at 0.38 s. If each wait were rounded up to two
        // whole frames, it would take 38 frames instead of 26.
        Assert.Equal(20, host.Log.Count);
    }

    IEnumerator<Wait> WaitForLongAfterShortWaits()
    {
        // Each wait of zero still takes a frame. That lateness must not be credited to the long
        // wait, so the end comes near frame 90, between the checks at 85 and 91.
        for (var i = 0; i < 60; i++) yield return Wait.Seconds(0);
        yield return Wait.Seconds(0.5f);
    }

    [Fact]
    public void DoNotMakeUpForTimeThatNobodyAskedFor()
    {
        var routine = host.Start(WaitForLongAfterShortWaits());
        Frames(85);
        Assert.False(routine.IsDone);
        Frames(6);
        Assert.True(routine.IsDone);
    }

    [Fact]
    public void EndWithTheirObjectByNameOrAllTogether()
    {
        host.Start(host.Suicide());
        Frames(3);
        // Switching the object off ends the routine, but the step in hand runs on to its next
        // yield.
        Assert.Equal(["still finished this step"], host.Log);
        host.Owner.SetActive(true);
        host.Log.Clear();

        host.Start(host.EveryFrameEnd());
        var count = host.Start(host.Count());
        Time.Scale = 0;
        Frames(2);
        // With time stopped Count stays at its first tick, while waits for the end of a frame go
        // on.
        Assert.Equal(["tick", "end", "end"], host.Log);
        host.StopRoutine("EveryFrameEnd");
        Frames(2);
        Assert.Equal(3, host.Log.Count);
        Time.Scale = 1;
        host.Enabled = false; // a disabled component's routines go on
        Frames(3);
        Assert.True(host.Log.Count > 3);
        host.StopRoutines();
        Assert.True(count.IsDone);
    }

    IEnumerator<Wait> Borrow()
    {
        try { yield return Wait.Seconds(100); }
        finally { host.Log.Add("given back"); }
    }

    [Fact]
    public void TidyUpWhenTheyAreStopped()
    {
        // Stopping runs the finally block, just as the end of the game does for the second
        // routine.
        host.Start(Borrow()).Stop();
        host.Start(Borrow());
        Frames(1);
        Assert.Equal(["given back"], host.Log);
        Game.End();
        Assert.Equal(["given back", "given back"], host.Log);
    }

    IEnumerator<Wait> Forever()
    {
        while (true) yield return Wait.Seconds(0.01f);
    }

    [Fact]
    public void CostNoMemoryWhileTheyRun()
    {
        for (var i = 0; i < 10; i++) host.Start(Forever());
        // The waits are shorter than a frame, so all ten routines wake in every measured frame.
        Assert.Equal(0, Garbage(() => Frames(1)));
    }
}
