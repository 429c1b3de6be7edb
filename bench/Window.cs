using System.Diagnostics;
using Content;
using Engine;
using Wyrmbinder;

namespace Bench;

/// <summary>A world in a real window of 1280 × 720 with the frame cap off. It needs a screen, and its saves are thrown away.</summary>
sealed class Window(string folder) : WindowHost
{
    public override string DataFolder => folder;

    public static bool HasScreen => !OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable("DISPLAY") is not (null or "");

    /// <param name="withStory">With it the story has been played to its end; without it every great beast waits in his place.</param>
    public static string Show(Quality quality, bool withTitle, Func<string> measure, bool withStory = true, string world = "Frisel")
    {
        if (!HasScreen) return "needs a screen";
        using var saved = new SavedGame();
        if (withStory) Worlds.RegisterFor("Frisel");
        else Worlds.Register(withStory: false);
        QuestManager.DontShowQuestMenu = true;
        (Quality.Current, UIStartPage.ChangedScene) = (quality, !withTitle);
        var window = new Window(saved.Folder) { FramesPerSecond = 0 };
        Game.Begin(window, world);
        window.FramesPerSecond = 0; // the world has asked for 60
        Rate(Game.NextFrame, seconds: 4); // shaders and compiler warm up
        var result = measure();
        Game.End();
        return result;
    }

    /// <summary>
    /// The slowest and the middle one of several views, the most triangles in any, and the work of a picture on all processors:
    /// that says more than its time where others use the machine too.
    /// </summary>
    public static string AtEach<T>(IEnumerable<T> views, Action<T> goTo, double seconds = 1)
    {
        var (rates, work, triangles) = (new List<double>(), new List<double>(), 0);
        foreach (var view in views)
        {
            goTo(view);
            Rate(Frame, seconds * 0.25); // the shadows of the new place are drawn
            var (before, watch) = (Environment.CpuUsage.TotalTime, Stopwatch.StartNew());
            rates.Add(Rate(Frame, seconds * 0.75));
            work.Add((Environment.CpuUsage.TotalTime - before).TotalMilliseconds / (rates[^1] * watch.Elapsed.TotalSeconds));
        }
        rates.Sort();
        work.Sort();
        return $"{rates[0]:0} frames/s at worst, mostly {rates[rates.Count / 2]:0}; {triangles:N0} triangles; "
            + $"{work[^1]:0} ms of work at worst, mostly {work[work.Count / 2]:0}";

        void Frame()
        {
            Game.NextFrame();
            triangles = Math.Max(triangles, DrawList.Triangles);
        }
    }

    public static double Rate(Action frame, double seconds)
    {
        var watch = Stopwatch.StartNew();
        var frames = 0;
        for (; watch.Elapsed.TotalSeconds < seconds; frames++) frame();
        return frames / watch.Elapsed.TotalSeconds;
    }
}
