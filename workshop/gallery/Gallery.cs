/*
 * Draws or records the named things into the folder "pictures" and notes which names were found.
 * Show goes through the descriptions in the content first, then through the figures and scenes of
 * the studio, and last through the scenes to be heard; one name may be met more than once. Find
 * hands out functions instead of finished files, so that only what was asked for is drawn.
 */
using System.Reflection;
using Engine;

namespace Workshop;

/// <summary>Draws models and sounds for those who make them.</summary>
static class Gallery
{
    public static int Show(string[] names)
    {
        var content = Descriptions.Load(Directory.GetFiles(Folders.Game, "Content.*.dll"), []);
        var pictures = Directory.CreateDirectory("pictures").FullName;
        // "all" counts as shown from the start, or it would be reported as unknown.
        var shown = new HashSet<string> { "all" };
        foreach (var (name, draw) in content.SelectMany(Find))
        {
            // "all" is honoured only here: figures, scenes and recordings must be named.
            if (!names.Contains(name) && !names.Contains("all")) continue;
            foreach (var (ending, bytes) in draw())
            {
                var path = Path.Combine(pictures, name + ending);
                File.WriteAllBytes(path, bytes);
                Tell(name, path);
            }
        }
        // This loop has to run before SceneOf is asked, because Studio.Find registers the
        // content's scenes on its way.
        foreach (var (name, photograph) in Studio.Find(content))
            if (names.Contains(name))
                foreach (var path in photograph(pictures)) Tell(name, path);
        foreach (var name in names)
            if (Studio.SceneOf(name) is { } scene)
            {
                var hearing = new Hearing(scene, new(content), seconds: 60);
                var path = Path.Combine(pictures, name);
                File.WriteAllBytes(path, hearing.ToWav());
                File.WriteAllText(path + ".txt", hearing.ToString());
                Tell(name, path);
            }
        // One unknown name makes the result 1, even when others were drawn.
        string[] unknown = [.. names.Except(shown)];
        if (unknown.Length > 0) Console.Error.WriteLine($"Nothing is called {string.Join(" or ", unknown)}.");
        return unknown.Length > 0 ? 1 : 0;

        void Tell(string name, string path)
        {
            Console.WriteLine(path);
            shown.Add(name);
        }
    }

    static IEnumerable<(string Name, Func<IEnumerable<(string Ending, byte[] Bytes)>> Draw)> Find(Assembly content)
    {
        foreach (var sculpt in Descriptions.Find<Sculpt>(content)) yield return (sculpt.Name, () => Sheets([ModelMaker.Make(sculpt, sculpt.Describe())]));
        // The tiles are made in parallel but keep their order, so the same one always comes first
        // and decides the number of levels.
        foreach (var land in Descriptions.Find<Land>(content)) yield return (land.Name, () => Sheets([.. LandMaker.Of(land).AsParallel().AsOrdered().Select(t => t.Make())]));
        foreach (var portrait in Descriptions.Find<Portrait>(content)) yield return (portrait.Name, () => [(".png", Png.Write(Painter.Paint(portrait, portrait.Describe())))]);
        foreach (var chart in Descriptions.Find<Chart>(content)) yield return (chart.Name, () => [(".png", Png.Write(new ChartMaker(chart).Make()))]);
        foreach (var pattern in Descriptions.Find<Pattern>(content))
            yield return (pattern.Name, () => [(".png", Png.Write(new(pattern.Width, pattern.Height, pattern.Paint())))]);
        foreach (var sound in Descriptions.Find<SoundRecipe>(content)) yield return (sound.Name, () => Sheets(sound.Finish()));
    }

    static IEnumerable<(string, byte[])> Sheets(Model[] parts)
    {
        // Triangles are added up over all parts, while the error is that of the worst part.
        for (var level = 0; level < parts[0].Levels.Length; level++)
            Console.WriteLine($"{parts.Sum(p => p.Levels[level].Indices.Length / 3)} triangles, wrong by {parts.Max(p => p.Levels[level].Error) * 1000:F0} mm");
        yield return (".png", Png.Write(ContactSheet.OfSides(parts)));
        yield return (".levels.png", Png.Write(ContactSheet.OfLevels(parts)));
    }

    static IEnumerable<(string, byte[])> Sheets(Wave wave) => [(".png", Png.Write(SoundSheet.Of(wave.Channels))), (".wav", Wav.Write(wave))];
}
