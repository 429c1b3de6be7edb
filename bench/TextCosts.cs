using System.Diagnostics;
using Content;
using Engine;
using Wyrmbinder;

namespace Bench;

static class TextCosts
{
    public static string Setting() => InFrisel(static () =>
        Measure.Best(static () => WyrmbinderDataLoader.Instance.GetConfigValue("Start_Health"), 1_000_000));

    public static string Text() => InFrisel(static () =>
        Measure.Best(static () => LocalizationsManager.GetLocaleString("loading"), 1_000_000));

    /// <summary>Those of all worlds, though a player needs one world's at a time.</summary>
    public static string AllTexts() => InFrisel(static () => Measure.Best(static () =>
    {
        var (texts, loader) = (LocalizationsManager.Instance, WyrmbinderDataLoader.Instance);
        texts.ParseLocalizations();
        texts.ParseLocalizationXML(loader.localizationsKelmar);
        texts.ParseLocalizationXML(loader.localizationsSkae);
    }, 5));

    /// <summary>From the start of the game to its title, in the world that was played last. A new game comes first, and with it all that is compiled.</summary>
    public static string Boot()
    {
        var folder = Directory.CreateTempSubdirectory("wyrmbinder-bench-").FullName;
        var first = BootOnce(folder);
        var best = Enumerable.Range(0, 5).Min(_ => BootOnce(folder));
        Directory.Delete(folder, recursive: true);
        return $"{Measure.Time(best)}, a new one {Measure.Time(first)}";
    }

    static double BootOnce(string folder)
    {
        Worlds.RegisterFor(Worlds.First);
        var host = new HeadlessHost { Folder = folder };
        var watch = Stopwatch.StartNew();
        Game.Begin(host, Worlds.First);
        while (!GameData.Loaded || UIManager.Get()?.ActivePageName != "StartPage") host.NextFrame();
        var nanoseconds = watch.Elapsed.TotalNanoseconds;
        Game.End();
        return nanoseconds;
    }

    static string InFrisel(Func<string> measure)
    {
        Worlds.Introduce();
        Scenes.Register("Frisel", () => []);
        Game.Begin(new HeadlessHost(), "Frisel");
        var cost = measure();
        Game.End();
        return cost;
    }
}
