/*
 * Builds the content project, loads the assembly that comes of it, and renders the sculpts asked
 * for by name, or "all", to PNG files in the root's pictures folder. Show hands back the exit code
 * of a failed build before it loads anything. It ends with 0 even if no sculpt bears a given name.
 */
using System.Diagnostics;

namespace Workshop;

/// <summary>Draws models for those who make them.</summary>
static class Gallery
{
    public static int Show(string[] names)
    {
        var root = AppContext.BaseDirectory;
        // Climbs one folder at a time; GetDirectoryName gives null at the root of the drive, which
        // ends the search.
        while (!File.Exists(Path.Combine(root, "Wyrmbinder.slnx")))
            root = Path.GetDirectoryName(root) ?? throw new InvalidDataException("Start this from the project.");

        // What was just written is what is to be seen.
        var content = Path.Combine(root, "content");
        using (var build = Process.Start("dotnet", ["build", content, "-v", "q", "--nologo", "-clp:ErrorsOnly", "-p:MakePack=false"]))
        {
            build.WaitForExit();
            if (build.ExitCode != 0) return build.ExitCode;
        }
        var folder = AppContext.BaseDirectory.Replace("workshop", "content");
        var assembly = Descriptions.Load(Path.Combine(folder, "Content.dll"), Directory.GetFiles(folder, "*.dll"));
        var pictures = Directory.CreateDirectory(Path.Combine(root, "pictures")).FullName;
        foreach (var sculpt in Descriptions.Find<Sculpt>(assembly))
        {
            if (!names.Contains(sculpt.Name) && !names.Contains("all")) continue;
            var watch = Stopwatch.StartNew();
            var model = ModelMaker.Make(sculpt, sculpt.Describe());
            // Read before the picture is drawn, so it times only the description and the model.
            var time = watch.ElapsedMilliseconds;
            var path = Path.Combine(pictures, sculpt.Name + ".png");
            File.WriteAllBytes(path, Png.Write(ContactSheet.Of(model)));
            Console.WriteLine($"{path}: {string.Join(", ", model.Levels.Select(l => $"{l.Indices.Length / 3} triangles to {l.Error * 1000:F0} mm"))}, made in {time} ms");
        }
        return 0;
    }
}
