using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Bench;

/// <summary>What the player sees on the road from the camp to the great beast, and on his way back.</summary>
static class RoadCosts
{
    const float Apart = 20;

    public static string Lowest() => Window.Show(Quality.Steps[0], withTitle: false, Along);
    public static string Highest() => Window.Show(Quality.Steps[^1], withTitle: false, Along);

    /// <summary>When all of it has been seen.</summary>
    public static string Memory() => Window.Show(Quality.Steps[^1], withTitle: false, static () =>
    {
        Along();
        return $"{Environment.WorkingSet >> 20} MB";
    });

    /// <summary>The four fights where they stand, each while the hero strikes.</summary>
    public static string Fights(Quality quality) => string.Join(", ", ((Clearing[])[WolfDen.Lair, FrozenLake.Golem, UlgrotsCamp.Ring, FriselsHall.Lair])
        .Select(lair => Window.Show(quality, withTitle: false, () => Fight(lair)))) + " frames/s";

    static string Fight(Clearing lair)
    {
        var (hero, edge) = (WorldGame.Instance!.PlayerChar!, lair.Middle.Around(180, Battlefield.Reach - 1).Point);
        Stand((edge, lair.Middle.Point - edge));
        for (var end = Time.Real + 30; GameplaysManager.Instance!.CurrentGameplayType != GameplaysManager.GameplayTypes.Fight;)
        {
            if (Time.Real > end) return "no fight";
            UIManager.Instance!.FrontPopup?.Get<UIFightBoostPopup>()?.Signal_OnBtContinueRelease();
            Game.NextFrame();
        }
        return $"{Window.Rate(Strike, seconds: 6):0}";

        void Strike()
        {
            hero.Owner.Send("OnSwipeRequest", PlayerInputs.SwipeDirections.Left);
            Game.NextFrame();
        }
    }

    static string Along()
    {
        foreach (var trigger in Scenes.FindAll<BattleTrigger>(inactiveToo: true)) trigger.Owner.SetActive(false);
        return Window.AtEach(Viewpoints(), Stand);
    }

    /// <summary>The view over the valley, and a place every few steps, looking ahead and looking back.</summary>
    static IEnumerable<(Vector2 At, Vector2 Ahead)> Viewpoints()
    {
        yield return (HighPass.Outlook.Middle.Point, BaseCamp.Yard.Middle.Point - HighPass.Outlook.Middle.Point);
        var walked = Apart;
        foreach (var (from, to) in Roads.Main.Line.Zip(Roads.Main.Line.Skip(1)))
        {
            if ((walked += Vector2.Distance(from, to)) < Apart) continue;
            walked = 0;
            yield return (from, to - from);
            yield return (from, from - to);
        }
    }

    static void Stand((Vector2 At, Vector2 Ahead) view)
    {
        var hub = WorldGame.Instance!;
        // From above, so that he stands on the bridge and not below it.
        var above = Rimewold.At(view.At.X, view.At.Y).OnGround(above: Rimewold.Terrain.FromRim(view.At.X, view.At.Y) < 0 ? 7 : 4);
        hub.Player!.Owner.Position = Physics.Ray(above, -Vector3.UnitY, 5, Layers.Mask(Layers.Default, WorldCamera.GroundLayer))?.Point ?? above;
        hub.Player.Owner.Rotation = Angles.Look(new(view.Ahead.X, 0, view.Ahead.Y));
        hub.Cam!.Restore(0, true);
    }
}
