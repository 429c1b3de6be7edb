using System.Diagnostics;
using Content;
using Engine;
using Wyrmbinder;

namespace Bench;

/// <summary>The snow world in a real window of 1280 × 720 with the frame cap off. It needs a screen, and its saves are thrown away.</summary>
sealed class Window : WindowHost
{
    public override string DataFolder { get; } = Directory.CreateTempSubdirectory("wyrmbinder-").FullName;

    public static string Show(Quality quality, bool withTitle, Func<string> measure)
    {
        if (Environment.GetEnvironmentVariable("DISPLAY") is null or "") return "needs a screen";
        Worlds.Register(withStory: false);
        (Quality.Current, UIStartPage.ChangedScene) = (quality, !withTitle);
        var window = new Window { FramesPerSecond = 0 };
        Game.Begin(window, "Frisel");
        window.FramesPerSecond = 0; // the world has asked for 60
        Rate(Game.NextFrame, seconds: 4); // shaders and compiler warm up
        var result = measure();
        Game.End();
        Directory.Delete(window.DataFolder, recursive: true);
        return result;
    }

    /// <summary>The slowest and the middle one of several views, and the most triangles in any.</summary>
    public static string AtEach<T>(IEnumerable<T> views, Action<T> goTo)
    {
        var (rates, triangles) = (new List<double>(), 0);
        foreach (var view in views)
        {
            goTo(view);
            Rate(Game.NextFrame, seconds: 0.3); // the shadows of the new place are drawn
            rates.Add(Rate(Game.NextFrame, seconds: 0.8));
            triangles = Math.Max(triangles, DrawList.Triangles);
        }
        rates.Sort();
        return $"{rates[0]:0} frames/s at worst, mostly {rates[rates.Count / 2]:0}; {triangles:N0} triangles";
    }

    public static double Rate(Action frame, double seconds)
    {
        var watch = Stopwatch.StartNew();
        var frames = 0;
        for (; watch.Elapsed.TotalSeconds < seconds; frames++) frame();
        return frames / watch.Elapsed.TotalSeconds;
    }
}
