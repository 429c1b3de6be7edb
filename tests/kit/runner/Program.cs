using System.Collections.Concurrent;
using System.Diagnostics;
using Xunit.Runner.InProc.SystemConsole;

namespace Tests;

/// <summary>There is one game in a process, so tests that are to run side by side are dealt out to several.</summary>
static class Program
{
    static async Task<int> Main(string[] args)
    {
        // Options are for the test framework: this is one of the processes, or somebody who knows what he wants.
        if (args.Any(static one => one.StartsWith('-'))) return await ConsoleRunner.Run(args);

        if (args is ["by-hand", var scene, .. var from])
        {
            ByHand.Play(scene, from);
            return 0;
        }
        if (args is ["duel", .. var battles])
        {
            Sparring.Play(battles);
            return 0;
        }

        // Among others that pass, nobody would notice a misspelt name.
        if (Batch.Unknown(args) is { Length: > 0 } unknown)
        {
            Console.WriteLine($"No test is called {string.Join(" or ", unknown)}.");
            return 1;
        }

        var (clock, batches) = (Stopwatch.StartNew(), new ConcurrentQueue<Batch>(Batch.For(args)));
        var lanes = Enumerable.Range(0, Math.Min(batches.Count, Lane.Most)).Select(_ => Task.Factory.StartNew(() => Lane.Run(batches), TaskCreationOptions.LongRunning));
        var results = (await Task.WhenAll(lanes)).SelectMany(static lane => lane).ToArray();

        var (passed, failed) = (results.Sum(static one => one.Passed), results.Sum(static one => one.Failed));
        var slowest = results.OrderByDescending(static one => one.Seconds).Take(5).Select(static one => $"{one.Batch.Name} {one.Seconds:F0} s");
        // The end is what everybody reads, and all that some keep.
        foreach (var one in results) Console.Write(one.Complaint);
        Console.WriteLine($"It took {clock.Elapsed.TotalSeconds:F0} s; the longest: {string.Join(", ", slowest)}.");
        Console.WriteLine($"{passed} passed, {failed} failed");
        return passed > 0 && failed == 0 ? 0 : 1;
    }
}
