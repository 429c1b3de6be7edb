using System.Diagnostics;
using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Bench;

/// <summary>What the player sees on the ways of a world, there and back.</summary>
static class RoadCosts
{
    public static string Lowest(Tour tour) => Along(tour, Quality.Steps[0]);
    public static string Highest(Tour tour) => Along(tour, Quality.Steps[^1]);

    /// <summary>By somebody who has never played: how it begins, and what is found to keep the pace.</summary>
    public static string FirstSeconds(Tour tour) => AtThePace(tour, static found => $"{found}, after 10 s {Look(10)}");

    /// <summary>The same on all the ways.</summary>
    public static string Played(Tour tour) => AtThePace(tour, _ =>
    {
        Window.Rate(Game.NextFrame, seconds: 10);
        return $"{Along(tour, seconds: 1)}; at the end {Look()}";
    });

    static string AtThePace(Tour tour, Func<string, string> measure) => Window.Show(Quality.Steps[^1], withTitle: false, () =>
    {
        Game.Host!.FramesPerSecond = 60;
        Quieten();
        Tour.Stand(tour.Views.First());
        // Until now it was drawn in the highest quality.
        for (var frame = 0; frame < 10; frame++) Game.NextFrame();
        return measure(Look());
    }, withStory: tour.World == "Frisel", tour.World);

    static string Look(double after = 0)
    {
        Window.Rate(Game.NextFrame, after);
        return $"{Window.Rate(Game.NextFrame, seconds: 1):0} frames/s with {Sharpness.Now}";
    }

    // The story of the snow world has been played to its end. In the others a beast waits in every great place.
    static string Along(Tour tour, Quality quality) =>
        Window.Show(quality, withTitle: false, () => Along(tour, seconds: 1), withStory: tour.World == "Frisel", tour.World);

    /// <summary>When the road has been seen, and every world has been entered twice the way a player does.</summary>
    public static string Memory() => Window.Show(Quality.Steps[^1], withTitle: false, static () =>
    {
        // Without the photographs of the other tours, which nobody takes while he plays.
        Quieten();
        foreach (var view in Tour.Snow.Views)
        {
            Tour.Stand(view);
            Window.Rate(Game.NextFrame, seconds: 0.1);
        }
        var atTheEnd = Environment.WorkingSet;
        string[] worlds = [.. ((string[])["Frisel", "Kelmar", "Skae"]).Where(Scenes.Exists)];
        foreach (var world in worlds.Concat(worlds))
        {
            GameManager.LoadWorld(world);
            do Game.NextFrame();
            while (Scenes.Current != world);
            Game.Host!.FramesPerSecond = 0;
            Window.Rate(Game.NextFrame, seconds: 4);
        }
        return $"{Environment.WorkingSet >> 20} MB at the title; {atTheEnd >> 20} MB at the end of the road";
    });

    /// <summary>Past the first lamps and into the first blows, half a metre a frame.</summary>
    public static string LongestFrame() => Window.Show(Quality.Steps[0], withTitle: false, static () =>
    {
        var (longest, triangles, hub) = (TimeSpan.Zero, 0, WorldGame.Instance);
        var den = WolfDen.Prowl.Middle.Point;
        var turn = Roads.Main.Line.MinBy(point => Vector2.Distance(point, den));
        Vector2[] way = [.. Roads.Main.Line.TakeWhile(point => point != turn), turn, den];
        Stand(way[0], way[1]);
        Window.Rate(Game.NextFrame, seconds: 1);
        foreach (var (from, to) in way.Zip(way.Skip(1)))
            for (var gone = 0f; gone < Vector2.Distance(from, to) && Mode == GameplaysManager.GameplayTypes.OpenWorld; gone += 0.5f)
            {
                Stand(from + Vector2.Normalize(to - from) * gone, to);
                Timed();
            }
        for (var end = Time.Real + 30; Mode != GameplaysManager.GameplayTypes.Fight && Time.Real < end;) Timed();
        var hasFought = Mode == GameplaysManager.GameplayTypes.Fight;
        Window.Rate(Timed, seconds: 6);
        return !hasFought ? "no fight" : $"{longest.TotalMilliseconds:0} ms; {triangles:N0} triangles at most";

        void Timed()
        {
            var start = Stopwatch.GetTimestamp();
            if (Mode == GameplaysManager.GameplayTypes.Fight) hub.PlayerChar.Owner.Send(Messages.OnSwipeRequest, PlayerInputs.SwipeDirections.Left);
            Game.NextFrame();
            if (Stopwatch.GetElapsedTime(start) is var took && took > longest) longest = took;
            triangles = Math.Max(triangles, DrawList.Triangles);
        }
    });

    static GameplaysManager.GameplayTypes Mode => GameplaysManager.Instance.CurrentGameplayType;

    /// <summary>The four fights where they stand, each while the hero strikes.</summary>
    public static string Fights(Quality quality) => string.Join(", ", ((Clearing[])[WolfDen.Lair, FrozenLake.Golem, UlgrotsCamp.Ring, FriselsHall.Lair])
        .Select(lair => Window.Show(quality, withTitle: false, () => Fight(lair), withStory: false))) + " frames/s";

    static string Fight(Clearing lair)
    {
        var hero = WorldGame.Instance.PlayerChar;
        Tour.Stand(lair.Middle.Around(180, Battlefield.Reach - 1));
        for (var end = Time.Real + 30; Mode != GameplaysManager.GameplayTypes.Fight;)
        {
            if (Time.Real > end) return "no fight";
            UIManager.Instance.FrontPopup?.Get<UIFightBoostPopup>()?.Signal_OnBtContinueRelease();
            Game.NextFrame();
        }
        return $"{Window.Rate(Strike, seconds: 6):0}";

        void Strike()
        {
            hero.Owner.Send(Messages.OnSwipeRequest, PlayerInputs.SwipeDirections.Left);
            Game.NextFrame();
        }
    }

    static string Along(Tour tour, double seconds)
    {
        Quieten();
        return Window.AtEach([.. tour.Views], Tour.Stand, seconds);
    }

    static void Quieten()
    {
        foreach (var trigger in Scenes.FindAll<BattleTrigger>(inactiveToo: true)) trigger.Owner.SetActive(false);
        // They would fly off with the view.
        foreach (var viewpoint in Scenes.FindAll<Panorama>()) viewpoint.Owner.SetActive(false);
    }

    static void Stand(Vector2 at, Vector2 towards) => Tour.Stand(Spot.Facing(at, towards - at).On(Rimewold.Terrain));
}
