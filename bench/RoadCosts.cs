using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Bench;

/// <summary>What the player sees on the road from the camp to the great beast, and on his way back.</summary>
static class RoadCosts
{
    const float Apart = 20;

    public static string Lowest() => Along(Quality.Steps[0]);
    public static string Highest() => Along(Quality.Steps[^1]);

    static string Along(Quality quality) => Window.Show(quality, withTitle: false, static window =>
    {
        foreach (var trigger in Scenes.FindAll<BattleTrigger>(inactiveToo: true)) trigger.Owner.SetActive(false);
        return window.AtEach(Viewpoints(), Stand);
    });

    /// <summary>A place every few steps, looking ahead and looking back.</summary>
    public static IEnumerable<(Vector2 At, Vector2 Ahead)> Viewpoints()
    {
        var walked = Apart;
        foreach (var (from, to) in FriselValley.Road.Zip(FriselValley.Road.Skip(1)))
        {
            if ((walked += Vector2.Distance(from, to)) < Apart) continue;
            walked = 0;
            yield return (from, to - from);
            yield return (from, from - to);
        }
    }

    public static void Stand((Vector2 At, Vector2 Ahead) view)
    {
        var hub = WorldGame.Instance!;
        // From above, so that he stands on the bridge and not below it.
        var above = FriselValley.At(view.At.X, view.At.Y, above: 4);
        hub.Player!.Owner.Position = Physics.Ray(above, -Vector3.UnitY, 5, Layers.Mask(Layers.Default, WorldCamera.GroundLayer))?.Point ?? above;
        hub.Player.Owner.Rotation = Angles.Look(new(view.Ahead.X, 0, view.Ahead.Y));
        hub.Cam!.Restore(0, true);
    }
}
