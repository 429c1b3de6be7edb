using Bench;

// Without an argument everything is measured; with one, only what has it in its name.
var chosen = args.FirstOrDefault() ?? "";
foreach (var (name, goal, measure) in Figures.All)
    if (name.Contains(chosen, StringComparison.OrdinalIgnoreCase))
        Console.WriteLine($"{name,-54} {measure(),-54} goal {goal}");
