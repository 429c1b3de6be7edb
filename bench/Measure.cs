using System.Diagnostics;

namespace Bench;

static class Measure
{
    /// <summary>The best of several rounds, and the garbage of the last: others use the machine too.</summary>
    public static string Best(Action action, int times)
    {
        for (var i = 0; i < times; i++) action();
        Thread.Sleep(200); // lets the compiler finish its second, better version
        var (best, bytes) = (double.MaxValue, 0L);
        for (var round = 0; round < 12; round++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            var watch = Stopwatch.StartNew();
            for (var i = 0; i < times; i++) action();
            best = Math.Min(best, watch.Elapsed.TotalNanoseconds / times);
            bytes = (GC.GetAllocatedBytesForCurrentThread() - before) / times;
        }
        return $"{Time(best)}, {bytes} bytes";
    }

    /// <summary>Garbage is left by the few frames that write a new text, enter a zone or save something, so those are counted too.</summary>
    public static string Frames(Action frame, int times)
    {
        var (cost, tidy) = (Best(frame, times), 0);
        for (var i = 0; i < times; i++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            frame();
            if (GC.GetAllocatedBytesForCurrentThread() == before) tidy++;
        }
        return $"{cost}; none in {tidy} of {times} frames";
    }

    public static string Time(double nanoseconds) => nanoseconds switch
    {
        < 1_000 => $"{nanoseconds:0.0} ns",
        < 1_000_000 => $"{nanoseconds / 1_000:0.00} µs",
        _ => $"{nanoseconds / 1_000_000:0.00} ms",
    };
}
