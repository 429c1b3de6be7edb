using System.Diagnostics;

namespace Bench;

/// <summary>The game's own program, from its start until it has drawn the title.</summary>
static class StartCosts
{
    public static string ToTheTitle()
    {
        if (!Window.HasScreen) return "needs a screen";
        var folder = Directory.CreateTempSubdirectory("wyrmbinder-bench-").FullName;
        var first = Start(folder);
        var best = Enumerable.Range(0, 3).Min(_ => Start(folder));
        Directory.Delete(folder, recursive: true);
        return $"{best.TotalSeconds:0.00} s, the very first time {first.TotalSeconds:0.00} s";
    }

    static TimeSpan Start(string folder)
    {
        var watch = Stopwatch.StartNew();
        using var game = Process.Start(new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "wyrmbinder-game.dll")])
        {
            RedirectStandardOutput = true,
            Environment = { ["WYRMBINDER_DATA"] = folder, ["WYRMBINDER_LOG"] = "all" },
        })!;
        while (game.StandardOutput.ReadLine() is var line && line != "Frisel is ready to be seen.")
            if (line == null) throw new InvalidOperationException("The game ended before its title.");
        var taken = watch.Elapsed;
        // Asked, not killed: at its end it writes down what gives the next start a lead.
        if (!game.CloseMainWindow()) Process.Start("kill", [$"{game.Id}"]).WaitForExit();
        game.StandardOutput.ReadToEnd();
        return taken;
    }
}
