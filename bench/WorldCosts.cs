using System.Diagnostics;
using Content;
using Engine;
using Wyrmbinder;

namespace Bench;

static class WorldCosts
{
    /// <summary>From the wish to enter the snow world to its first frame. The first time includes all that is read and compiled.</summary>
    public static string Load()
    {
        var (first, best) = (0.0, double.MaxValue);
        for (var i = 0; i < 5; i++)
        {
            var watch = Stopwatch.StartNew();
            Begin(new());
            Game.NextFrame();
            best = Math.Min(best, watch.Elapsed.TotalNanoseconds);
            if (i == 0) first = best;
            Game.End();
        }
        return $"{Measure.Time(first)}, then {Measure.Time(best)}";
    }

    /// <summary>From a map that has faded until the world behind the door is seen. The first times include all that is compiled.</summary>
    public static string Doors() => Window.Show(Quality.Steps[^1], withTitle: false, static () =>
    {
        var times = new List<double>();
        foreach (var world in (string[])["Kelmar", "Skae", "Frisel", "Kelmar", "Skae", "Frisel"])
        {
            var watch = Stopwatch.StartNew();
            GameManager.LoadWorld(world);
            UIStartPage.ChangedScene = true;
            while (Scenes.Current != world) Game.NextFrame();
            Game.NextFrame();
            times.Add(watch.Elapsed.TotalNanoseconds);
        }
        return $"{Measure.Time(times.Max())} at worst, then {Measure.Time(times[3..].Max())}";
    });

    /// <summary>A frame without drawing, while the hero runs.</summary>
    public static string Run()
    {
        using var saved = new SavedGame(next: "22_PickFrostberries");
        var host = Begin(new() { Folder = saved.Folder });
        QuestManager.DontShowQuestMenu = true;
        foreach (var trigger in Scenes.FindAll<BattleTrigger>(inactiveToo: true)) trigger.Owner.SetActive(false);
        var frames = 0;
        var cost = Measure.Frames(() =>
        {
            if (frames++ % 120 == 0) WorldGame.IfWorld?.Cam.SetLook(frames % 7 * 50, 0);
            host.NextFrame();
            WorldGame.IfWorld?.Player.Run(false);
        }, 900);
        var mode = GameplaysManager.Instance.CurrentGameplayType;
        Game.End();
        return mode == GameplaysManager.GameplayTypes.OpenWorld ? cost : $"he was stopped by a {mode}";
    }

    static HeadlessHost Begin(HeadlessHost host)
    {
        Worlds.RegisterFor("Frisel");
        UIStartPage.ChangedScene = true; // no title
        Game.Begin(host, "Frisel");
        return host;
    }
}
