using System.Collections.Concurrent;
using System.Diagnostics;
using System.Xml.Linq;

namespace Tests;

/// <summary>Runs batch after batch, each in a new process. On Linux it has a virtual screen of its own, so that no window covers another's.</summary>
static class Lane
{
    /// <param name="Complaint">What failed, and why.</param>
    public readonly record struct Result(Batch Batch, int Passed, int Failed, double Seconds, string Complaint);

    /// <summary>One for each core, or as many as WYRMBINDER_LANES says.</summary>
    public static int Most => int.TryParse(Environment.GetEnvironmentVariable("WYRMBINDER_LANES"), out var lanes) ? lanes : Environment.ProcessorCount;

    public static List<Result> Run(ConcurrentQueue<Batch> batches)
    {
        using var screen = OperatingSystem.IsLinux() ? Start("Xvfb", ["-displayfd", "1", "-noreset", "-nolisten", "tcp", "-screen", "0", "1280x720x24"]) : null;
        try
        {
            var display = screen == null ? null : ":" + (screen.StandardOutput.ReadLine() ?? throw new IOException("The virtual screen (Xvfb) does not start."));
            screen?.BeginErrorReadLine();
            var results = new List<Result>();
            while (batches.TryDequeue(out var batch)) results.Add(Run(batch, display));
            return results;
        }
        finally { screen?.Kill(); }
    }

    static Result Run(Batch batch, string? display)
    {
        var (clock, report) = (Stopwatch.StartNew(), Path.GetTempFileName());
        string[] options = ["-noColor", "-noLogo", "-failSkips", "-reporter", "quiet", "-result-xml", report];
        using var tests = Start(Environment.ProcessPath!, ["exec", typeof(Lane).Assembly.Location, .. options, .. batch.Filters], display);
        var errors = tests.StandardError.ReadToEndAsync();
        var output = tests.StandardOutput.ReadToEndAsync();
        if (!tests.WaitForExit(batch.Patience)) tests.Kill(entireProcessTree: true);
        tests.WaitForExit();
        var said = output.Result;

        var totals = new FileInfo(report).Length > 0 ? XDocument.Load(report).Descendants("assembly").FirstOrDefault() : null;
        File.Delete(report);
        int Count(string what) => (int?)totals?.Attribute(what) ?? 0;
        var failed = Count("failed") + Count("errors");
        if (failed == 0 && (tests.ExitCode != 0 || Count("passed") == 0)) (failed, said) = (1, $"{said}{batch.Name} [FAIL] hung or broke down ({tests.ExitCode}).\n");
        Console.Write(failed > 0 ? $"{batch.Name} failed. It says more at the end.\n" : said);
        return new(batch, Count("passed"), failed, clock.Elapsed.TotalSeconds, failed > 0 ? said + errors.Result : "");
    }

    static Process Start(string program, string[] arguments, string? display = null)
    {
        var start = new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true, RedirectStandardError = true };
        if (display != null) start.Environment["DISPLAY"] = display;
        return Process.Start(start)!;
    }
}
