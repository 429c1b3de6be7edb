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
        (Quality.Current, UIStartPage.ChangedScene) = (quality, !withTitle);
        var window = new Window(saved.Folder) { FramesPerSecond = 0 };
        Game.Begin(window, world);
        window.FramesPerSecond = 0; // the world has asked for 60
        QuestManager.DontShowQuestMenu = true;
        Rate(Game.NextFrame, seconds: 4); // shaders and compiler warm up
        var result = measure();
        Game.End();
        return result;
    }

    /// <summary>
    /// The slowest and the middle one of several views, the most triangles in any, and the work of a picture on all processors:
    /// that says more than its time where others use the machine too. The dearest views are named, and photographed into pictures/.
    /// </summary>
    public static string AtEach<T>(IReadOnlyList<T> views, Action<T> goTo, double seconds = 1)
    {
        var (costs, triangles) = (new List<(T View, double Rate, double Work)>(), 0);
        // Once around first, or the compiler would still be at work while the first ones are measured.
        foreach (var view in views) See(view, seconds * 0.1);
        foreach (var view in views)
        {
            See(view, seconds * 0.25); // the shadows of the new place are drawn
            var (before, watch) = (Environment.CpuUsage.TotalTime, Stopwatch.StartNew());
            var rate = Rate(Frame, seconds * 0.75);
            costs.Add((view, rate, (Environment.CpuUsage.TotalTime - before).TotalMilliseconds / (rate * watch.Elapsed.TotalSeconds)));
        }
        costs.Sort(static (a, b) => b.Work.CompareTo(a.Work));
        Directory.CreateDirectory("pictures");
        foreach (var (place, (view, _, work)) in costs.Take(5).Index())
        {
            See(view, seconds * 0.25);
            Drawing.Save($"pictures/dearest-{place + 1}.png");
            Console.Error.WriteLine($"{work:0} ms of work, {DrawList.Triangles:N0} triangles: {view}");
        }
        double[] rates = [.. costs.Select(static cost => cost.Rate).Order()];
        return $"{rates[0]:0} frames/s at worst, mostly {rates[rates.Length / 2]:0}; {triangles:N0} triangles; "
            + $"{costs[0].Work:0} ms of work at worst, mostly {costs[costs.Count / 2].Work:0}";

        void See(T view, double time)
        {
            goTo(view);
            Rate(Frame, time);
        }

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
