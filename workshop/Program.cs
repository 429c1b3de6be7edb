using System.Diagnostics;
using Workshop;

switch (args)
{
    case ["show", .. var names] when names.Length > 0:
        return Show(names);
    default:
        Console.WriteLine("dotnet run --project workshop -- show NAME...   draws models from all sides into pictures/");
        return 1;
}

// Builds the content first, so that what was just written is what is seen.
static int Show(string[] names)
{
    var root = AppContext.BaseDirectory;
    while (!File.Exists(Path.Combine(root, "Wyrmbinder.slnx"))) root = Path.GetDirectoryName(root) ?? throw new DirectoryNotFoundException("This is not started from the project.");
    var content = Path.Combine(root, "content");
    using (var build = Process.Start("dotnet", ["build", content, "-v", "q", "--nologo", "-p:MakePack=false"]))
    {
        build.WaitForExit();
        if (build.ExitCode != 0) return build.ExitCode;
    }
    var frame = Path.GetFileName(AppContext.BaseDirectory.TrimEnd(Path.DirectorySeparatorChar));
    var assembly = Descriptions.Load(Path.Combine(content, "bin", "Debug", frame, "Content.dll"));
    var pictures = Directory.CreateDirectory(Path.Combine(root, "pictures")).FullName;
    foreach (var sculpt in Descriptions.Find<Sculpt>(assembly))
    {
        if (!names.Contains(sculpt.Name) && !names.Contains("all")) continue;
        var watch = Stopwatch.StartNew();
        var model = ModelMaker.Make(sculpt);
        var time = watch.ElapsedMilliseconds;
        var path = Path.Combine(pictures, sculpt.Name + ".png");
        File.WriteAllBytes(path, ContactSheet.Of(model).ToPng());
        Console.WriteLine($"{path}: {string.Join(", ", model.Levels.Select(l => $"{l.Indices.Length / 3} triangles to {l.Error * 1000:F0} mm"))}, made in {time} ms");
    }
    return 0;
}
