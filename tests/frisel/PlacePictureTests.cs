using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>Each place as the player comes into it. It leaves the pictures to be looked at, and counts what they cost.</summary>
public class PlacePictureTests
{
    static (string Name, Spot From)[] Views =>
    [
        ("trail", SnowTrail.Start.Turned(-20)),
        ("trail-arch", SnowTrail.Bend.Moved(0, -6)),
        ("meadow", SnowTrail.Meadow.Edge(200, 8)),
        ("camp", BaseCamp.Start),
        ("den", WolfDen.Lair.Edge(190, 6).Turned(10)),
        ("wood", OldWood.Dooryard.Edge(190, -3)),
        ("ravine", BellLedge.Crossing.Moved(0, -11)),
        ("bell", BellLedge.Ledge.Edge(178, 0).Turned(-4)),
        ("bell-view", BellLedge.View.Turned(25)),
        ("bridge", River.Bridge.Moved(0, -12)),
        ("river", River.Bridge.Turned(75)),
        ("bank", River.Toll.Edge(220, 6)),
        ("fence", UlgrotsCamp.Fence.Moved(0, -11)),
        ("ulgrot", UlgrotsCamp.Ring.Edge(185, -5).Turned(20)),
        ("pass", Roads.Main.Near(Rimewold.At(66, 134)).Towards(HighPass.Gateway)),
        ("outlook", HighPass.Outlook.Middle),
        ("lake", FrozenLake.Lake.Edge(180, -10)),
        ("circle", StoneCircle.Circle.Edge(165, 5).Turned(-15)),
        ("hollow", MurkjawsHollow.Hollow.Edge(180, 2)),
        ("door", Roads.Main.Near(FriselsHall.Door.Moved(-4, -20)).Towards(FriselsHall.Door)),
        ("hall", FriselsHall.Lair.Edge(180, 2)),
        ("beds", FriselsHall.TentBed.Moved(4, 12).Towards(FriselsHall.TentBed).Turned(-15)),
    ];

    static (string Name, Spot From)[] Barred =>
    [
        ("barred-trunk", BellLedge.Crossing.Moved(0, -27)),
        ("barred-bridge", River.Bridge.Moved(0.8f, -7)),
        ("barred-fence", UlgrotsCamp.Fence.Moved(1.5f, -9)),
        ("barred-rockfall", Roads.Woodcutters.Near(Rimewold.At(23, -138)).Turned(180)),
        ("barred-door", FriselsHall.Door.Moved(0, -15)),
    ];

    [Fact, Long]
    public void NoViewCostsMoreThanItMay()
    {
        Assert.SkipWhen(PlayedAttribute.NoScreen != null, PlayedAttribute.NoScreen ?? "");
        UIStartPage.ChangedScene = true;
        using var game = PlayedGame.Start("Frisel", inWindow: true, withStory: false);
        game.Until(static () => WorldGame.Instance is { Player.Enabled: true });
        foreach (var trigger in Scenes.FindAll<BattleTrigger>()) trigger.Owner.SetActive(false);
        var (hub, costs) = (WorldGame.Instance!, new List<(string Name, int Lowest, int Highest)>());
        // They would fly off with the view.
        foreach (var viewpoint in Scenes.FindAll<Panorama>()) viewpoint.Owner.SetActive(false);
        foreach (var (name, from) in Views) Look(name, from);
        RimewoldTests.BarTheWays();
        foreach (var (name, from) in Barred) Look(name, from);
        Assert.DoesNotContain(costs, static cost => cost.Lowest > 45_000 || cost.Highest > 150_000);

        void Look(string name, Spot from)
        {
            var floor = Physics.Ray(from.OnGround(6), -Vector3.UnitY, 7, hub.Cam!.groundLayer);
            (hub.Player!.Owner.Position, hub.Player.Owner.Rotation) = (floor!.Value.Point, Angles.Turn(from.Yaw));
            hub.Cam.Restore(0, bInstantRestore: true);
            game.Wait(2.2f);
            var highest = Cost(name, Quality.Steps[^1]);
            costs.Add((name, Cost(name, Quality.Steps[0]), highest));
        }

        int Cost(string name, Quality quality)
        {
            Quality.Current = quality;
            // The first picture also draws the shadows that stand still.
            Drawing.Look();
            game.TakePicture($"place-{name}-{quality.Name.ToLowerInvariant()}");
            return DrawList.Triangles;
        }
    }
}
