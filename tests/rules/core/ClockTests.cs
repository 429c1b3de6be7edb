/*
 * Checks the game's clocks: the master, whose speed and pauses govern the engine, and others with
 * slow motion of their own. The tests change a clock, run a number of frames and compare times and
 * speeds. Frames last a sixtieth of a second unless a length is given, so the expected values can
 * be worked out from the frame count.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

public class ClockTests : GameTest
{
    sealed class Listener : Component
    {
        public int Paused, Resumed;
        /// <summary>
        /// Pauses again on the first call only. The counter rises before Pause is called, so a call
        /// that came back in here would not pause once more.
        /// </summary>
        void OnPause() { if (Paused++ == 0) TimeManager.Instance.MasterSource!.Pause(); }
        void OnResume() => Resumed++;
    }

    static TimeSource Master => TimeManager.Instance.MasterSource!;

    [Fact]
    public void TheFirstClockMakesTheManagerWhoseMasterTicksFirst()
    {
        var clock = Scenes.Add(new SceneObject("Clock")).Add<TimeSource>();
        Assert.True(Master.IsMaster);
        Assert.NotSame(clock, Master);
        Assert.Equal("TimeManager", Master.Owner.Name);
        Scenes.Load("Empty");
        Frames(2);
        Assert.True(Master.IsAlive());
    }

    [Fact]
    public void PausesNestAndStopTheEngine()
    {
        var listener = new Listener();
        var target = Scenes.Add(new SceneObject("Listener") { listener });
        TimeManager.Instance.onGamePaused.AddTarget(target, "OnPause");
        TimeManager.Instance.onGameResumed.AddTarget(target, "OnResume");
        Frames(10);
        var before = TimeManager.time;
        Master.Pause(); // the listener pauses once more
        Master.TimeMultiplier = 0.5f;
        Frames(30);
        Expect.All((before, 0f, 0f, 0f), (TimeManager.time, TimeManager.deltaTime, Master.TimeMultiplier, Time.Scale));
        // Two pauses are open, the test's and the listener's, so the first Resume must leave the
        // clock stopped.
        Master.Resume();
        Assert.True(Master.IsPaused);
        Master.Resume();
        // The speed set during the pause read as 0 until now; it was kept and takes effect with
        // the last Resume.
        Expect.All((1, 1, 0.5f), (listener.Paused, listener.Resumed, Time.Scale));
        Frames(1);
        Assert.Equal(before + 0.5f / 60, TimeManager.time, 4);
    }

    [Theory]
    [InlineData(0.25f, 0.25f)]
    [InlineData(-1, 0)]
    public void TheMastersSpeedIsTheEngines(float asked, float given)
    {
        Frames(1);
        Master.TimeMultiplier = asked;
        Assert.Equal((given, 0.02f * given), (Time.Scale, Time.Step));
        var before = TimeManager.time;
        // A frame of half a second counts as only a twelfth. At a speed of 0.25 the time moves on
        // by 0.25 / 12, about 0.021 seconds; a negative speed counts as 0.
        Frames(1, 0.5);
        Assert.Equal(before + given / 12, TimeManager.time, 4);
    }

    [Fact]
    public void AppPauseAndFocusEachCountOnce()
    {
        Assert.False(Master.IsPaused);
        (Host.Minimised, Host.Focus) = (true, false);
        Frames(2);
        Host.Minimised = false;
        Frames(2);
        // Being minimised and losing focus each hold a pause, so coming back without focus is not
        // enough.
        Assert.True(Master.IsPaused);
        Host.Focus = true;
        Frames(1);
        Assert.False(Master.IsPaused);
    }

    [Fact]
    public void SlowMotionRampsFollowEachOther()
    {
        var slow = Scenes.Add(new SceneObject("Slow")).Add<InterpolatedTimeEffects>();
        Frames(1);
        // The three ramps run one after another for 0.1 seconds each: down to 0.1, held there, and
        // back to 1.
        slow.AddInterpEffect(0.1f, 1, 0.1f);
        slow.AddInterpEffect(0.1f, 0.1f, 0.1f);
        slow.AddInterpEffect(0.1f, 0.1f, 1);
        Frames(9); // 0.15 s
        Assert.Equal(0.1f, Master.TimeMultiplier, 3);
        Assert.True(InterpolatedTimeEffects.IsRallenty());
        Master.Pause();
        // The ramps stand still during a pause. Without the pause 9 + 14 frames have passed, about
        // 0.38 seconds, which is beyond the 0.3 they take together.
        Frames(60);
        Master.Resume();
        Assert.Equal(0.1f, Master.TimeMultiplier, 3);
        Frames(14);
        Assert.Equal(1, Master.TimeMultiplier);

        slow.AddInterpEffect(5, 0, 0);
        Frames(2);
        Assert.Equal(0, Time.Scale);
        // Destroying the effect partway through its five seconds must give the engine its speed
        // back, or the game would stay frozen.
        slow.Owner.DestroyNow();
        Assert.Equal(1, Time.Scale);
    }

    [Fact]
    public void AWorldThatBeginsInAPausePausesLater()
    {
        Master.Pause();
        // This clock is created while the master is already paused. It must start with the Resume
        // and still obey the next Pause.
        var clock = Scenes.Add(new SceneObject("Slow")).Add<InterpolatedTimeEffects>().TimeSource;
        Frames(1);
        Master.Resume();
        Frames(5);
        Master.Pause();
        var before = clock.TotalTime;
        Assert.True(before > 0);
        Frames(30);
        Assert.Equal(before, clock.TotalTime);
    }

    [Fact]
    public void AClockHasSlowMotionOfItsOwn()
    {
        var clock = Scenes.Add(new SceneObject("Clock")).Add<TimeSource>();
        Frames(1);
        clock.QueueSloMo(1, 0.5f, 0.1f, RNXEasing.EaseNone);
        clock.QueueSloMo(0.2f, 0.1f);
        // 7 frames are about 0.12 seconds: the first ramp to 0.5 has ended and the second, towards
        // 0.2, has begun. After 14 frames both are over.
        Frames(7);
        Assert.InRange(clock.TimeMultiplier, 0.3f, 0.5f);
        Frames(7);
        Assert.Equal((0.2f, false), (clock.TimeMultiplier, clock.IsPlayingSloMo));
        clock.PlaySloMo(0.9f, 1);
        Frames(3);
        // Stopping early returns the clock to the 0.2 it had before, and the engine's own speed is
        // never touched.
        clock.StopSloMo();
        Assert.Equal(0.2f, clock.TimeMultiplier);
        Assert.Equal(1, Time.Scale);
    }
}
