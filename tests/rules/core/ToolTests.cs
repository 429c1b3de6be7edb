using System.Runtime.CompilerServices;
using Wyrmbinder;

namespace Tests;

public class ToolTests
{
    [Theory]
    [InlineData(75.5f, "01:15", "01:15:50", "00:01")]
    [InlineData(-3, "00:00", "00:00:00", "00:00")]
    [InlineData(6000, "100:00", "100:00:00", "01:40")]
    [InlineData(3725, "62:05", "62:05:00", "01:02")]
    public void TimesReadWell(float time, string minutes, string hundredths, string hours) =>
        Expect.All((minutes, hundredths, hours),
            (StringUtils.MillisecondsToTime(time, false), StringUtils.MillisecondsToTime(time, true), StringUtils.MillisecondsToHours(time, false)));

    [Fact]
    public void NumbersReadWell() =>
        Expect.All(("1.234.567", "-1,000", "999"), (StringUtils.FormatGroupSeparator(1234567, "."), StringUtils.FormatGroupSeparator(-1000), StringUtils.FormatGroupSeparator(999)));

    [Fact]
    public void ChanceGathersAroundItsMean()
    {
        RNG.seed = 0;
        Assert.Equal(-3, RNG.Get(0f, 1f));
        RNG.seed = 12345;
        var first = RNG.Get(10f, 2f);
        RNG.seed = 12345;
        Assert.Equal(first, RNG.Get(10f, 2f));
        Assert.Equal(10, Enumerable.Range(0, 20_000).Average(_ => RNG.Get(10f, 2f)), 0.1);
    }

    sealed class Counting() : ThreadTask(1)
    {
        public int Rounds, Started, Ended;
        protected override void UpdateTask() => Rounds++;
        protected internal override void OnTaskStarted() => Started++;
        protected internal override void OnTaskAbort() => Ended++;
    }

    [Fact]
    public void ThreadsWorkUntilTheyAreStopped()
    {
        var task = new Counting();
        var thread = new RNX_Thread(task, RNX_Thread.Priorities.HIGH);
        thread.AbortThread();
        Assert.Equal(0, task.Ended);
        thread.StartThread();
        Assert.True(SpinWait.SpinUntil(() => task.Rounds > 2, 5000));
        thread.AbortThread();
        var rounds = task.Rounds;
        Thread.Sleep(20);
        Expect.All((rounds, 1, 1), (task.Rounds, task.Started, task.Ended));
    }

    [Fact]
    public void AForgottenThreadEndsItsTask()
    {
        var task = new Counting();
        Forget();
        GC.Collect();
        GC.WaitForPendingFinalizers();
        Assert.Equal(1, task.Ended);

        [MethodImpl(MethodImplOptions.NoInlining)]
        void Forget() => new RNX_Thread(task).StartThread();
    }
}
