using System.Diagnostics;
using Bench;

// Who is measured knows the game.
Wyrmbinder.TutorialsManager.TutorialsEnabled = false;

// Without an argument everything is measured; with one, only what has it in its name.
var chosen = Figures.All.Where(figure => figure.Name.Contains(args.FirstOrDefault() ?? "", StringComparison.OrdinalIgnoreCase)).ToArray();
if (chosen is [var (name, goal, measure)]) Console.WriteLine($"{name,-54} {measure(),-54} goal {goal}");
else
    // Each in a process of its own, so that none finds memory taken or code warmed up by another.
    foreach (var figure in chosen)
    {
        using var alone = Process.Start(new ProcessStartInfo("dotnet", [typeof(Figures).Assembly.Location, figure.Name]) { RedirectStandardOutput = true })!;
        Console.WriteLine(alone.StandardOutput.ReadToEnd().Split('\n').LastOrDefault(line => line.StartsWith(figure.Name)) ?? $"{figure.Name} could not be measured.");
    }
