using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>Each place of a world as the player comes into it. It leaves the pictures to be looked at, and counts what they cost.</summary>
public abstract class PlacePictureTest(string world)
{
    readonly List<(string Name, int Lowest, int Highest)> costs = [];

    protected abstract (string Name, Spot From)[] Views { get; }

    /// <summary>Bars the ways as the story finds them, and names the views that then are others.</summary>
    protected virtual (string Name, Spot From)[] Bar() => [];

    [Fact, Long]
    public void NoViewCostsMoreThanItMay()
    {
        Assert.SkipWhen(PlayedAttribute.NoScreen != null, PlayedAttribute.NoScreen ?? "");
        UIStartPage.ChangedScene = true;
        using var game = PlayedGame.Start(world, inWindow: true, withStory: false);
        game.Until(static () => WorldGame.IfWorld is { Player.Enabled: true });
        foreach (var trigger in Scenes.FindAll<BattleTrigger>()) trigger.Owner.SetActive(false);
        // They would fly off with the view.
        foreach (var viewpoint in Scenes.FindAll<Panorama>()) viewpoint.Owner.SetActive(false);
        foreach (var (name, from) in Views) Look(game, name, from);
        foreach (var (name, from) in Bar()) Look(game, name, from);
        Assert.DoesNotContain(costs, static cost => cost.Lowest > 45_000 || cost.Highest > 150_000);
    }

    void Look(PlayedGame game, string name, Spot from)
    {
        var hub = WorldGame.Instance;
        var floor = Physics.Ray(from.OnGround(6), -Vector3.UnitY, 7, hub.Cam.groundLayer);
        (hub.Player.Owner.Position, hub.Player.Owner.Rotation) = (floor!.Value.Point, Angles.Turn(from.Yaw));
        hub.Cam.Restore(0, bInstantRestore: true);
        game.Wait(2.2f);
        var highest = Cost(Quality.Steps[^1]);
        costs.Add((name, Cost(Quality.Steps[0]), highest));

        int Cost(Quality quality)
        {
            Quality.Current = quality;
            // The first picture also draws the shadows that stand still.
            Drawing.Look();
            game.TakePicture($"{world.ToLowerInvariant()}-places/{name}-{quality.Name.ToLowerInvariant()}");
            return DrawList.Triangles;
        }
    }
}
