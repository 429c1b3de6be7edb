using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>How the valley is laid out: what can be reached, and what is met on the way.</summary>
public class ValleyTests
{
    const float Step = 0.5f;

    static readonly Clearing[] fights = [ValleyMap.Wolf, ValleyMap.Golem, ValleyMap.Goblins, ValleyMap.Frisel];

    /// <summary>The valley without its beasts.</summary>
    static PlayedGame Begin()
    {
        UIStartPage.ChangedScene = true; // no title
        var game = PlayedGame.Start("Frisel", inWindow: false);
        game.Until(() => WorldGame.Instance is { Player.Enabled: true });
        game.Wait(0.5f);
        foreach (var spawner in Scenes.FindAll<MonsterSpawner>()) spawner.Owner.SetActive(false);
        return game;
    }

    [Fact]
    public void NoRaySlipsBetweenTwoTilesOfTheGround()
    {
        var (land, ground) = (FriselValley.Ground, new Triangles(Models.Pieces(FriselValley.Ground)));
        for (var border = land.Tile - land.Size / 2; border < land.Size / 2; border += land.Tile)
            for (var along = -100f; along < 100; along += 0.37f)
                foreach (var from in (Vector3[])[new(along, 200, border), new(border, 200, along)])
                {
                    var length = 300f;
                    Assert.True(ground.Ray(from, -Vector3.UnitY, ref length, out _), $"{from}");
                }
    }

    [Fact]
    public void TheRoadLeadsThroughAllZonesAndPastTheBeastsInTheirOrder()
    {
        using var game = Begin();
        var (hero, cam) = (game.Find("Player"), WorldGame.Instance!.Cam!);
        var (met, zones, gates) = (new List<Clearing>(), new List<string>(), new List<string>());
        game.Hold(Keyboard.W, () =>
        {
            foreach (var point in FriselValley.Road.Where(static p => p.Y > ValleyMap.Start.Z))
                game.Until(() =>
                {
                    var place = new Vector2(hero.Position.X, hero.Position.Z);
                    cam.SetLook(Spot.Facing(place, point - place).Yaw, 0);
                    met.AddRange(fights.Where(fight => Vector2.Distance(place, fight.Middle.Point) < 3));
                    zones.Add(HabitatsManager.Instance!.CurrentHabitat!.Owner.Name);
                    gates.Add(GameData.LastGateName);
                    return Vector2.Distance(place, point) < 1.5f;
                }, within: 2, $"He comes to {point}.");
        });
        Assert.Equal([ValleyMap.Wolf, ValleyMap.Goblins, ValleyMap.Frisel], met.Distinct());
        Assert.Equal(["0_BaseCamp", "1_FrostwindRiver", "2_HighPass"], zones.Distinct());
        Assert.Equal(["TP_BaseCampGate", "TP_BridgeForcedGate", "TP_HighPass"], gates.Distinct().TakeLast(3));
    }

    [Fact]
    public void FightsHaveLevelGroundAndNothingInTheWay()
    {
        using var game = Begin();
        foreach (var fight in fights)
        {
            var middle = fight.Middle.OnGround();
            for (var degrees = 0; degrees < 360; degrees += 3)
            {
                var edge = fight.Edge(degrees, 0);
                Assert.Equal(middle.Y, edge.OnGround().Y, tolerance: 0.05f);
                Assert.False(Physics.IsBlocked(middle + Vector3.UnitY / 3, edge.OnGround(0.33f), ~Layers.Mask(Layers.Volumes)), $"Something stands before {edge}.");
            }
            foreach (var place in Teleporter.Instance!.Owner.Children) Assert.True(fight.Away(place.Position.X, place.Position.Z) > 0, place.Name);
        }
    }

    [Fact]
    public void CliffsCloseItAllAroundAndGatesCannotBeWalkedAround()
    {
        using var game = Begin();
        var all = Reachable(static _ => true);
        foreach (var place in fights.Append(ValleyMap.Outlook).Select(static c => c.Middle.OnGround()).Concat(Teleporter.Instance!.Owner.Children.Select(static c => c.Position)))
            Assert.Contains(Cell(place.X, place.Z), all);

        foreach (var gate in Scenes.FindAll<HabitatGateTrigger>())
        {
            var half = gate.Owner.Get<BoxCollider>()!.Size / 2;
            var before = Reachable(place => Vector3.Abs(place - gate.Owner.Position) is var away && Vector3.Min(away, half) != away);
            Assert.DoesNotContain(Cell(ValleyMap.Frisel.Middle.X, ValleyMap.Frisel.Middle.Z), before);
        }
    }

    static (int X, int Z) Cell(float x, float z) => ((int)MathF.Round(x / Step), (int)MathF.Round(z / Step));

    /// <summary>Where somebody comes from the start who is thinner than the hero and climbs every slope.</summary>
    static HashSet<(int X, int Z)> Reachable(Func<Vector3, bool> isAllowed)
    {
        var solid = ~Layers.Mask(Layers.Volumes, WorldGame.Instance!.Player!.Owner.Layer);
        var reached = new HashSet<(int X, int Z)> { Cell(ValleyMap.Start.X, ValleyMap.Start.Z) };
        var next = new Queue<(int X, int Z)>(reached);
        while (next.TryDequeue(out var at))
        {
            var from = FriselValley.At(at.X * Step, at.Z * Step, above: 1);
            Assert.True(FriselValley.FromCliffs(from.X, from.Z) > -0.5f, $"There is a way out at {from}.");
            foreach (var near in ((int X, int Z)[])[(at.X + 1, at.Z), (at.X - 1, at.Z), (at.X, at.Z + 1), (at.X, at.Z - 1)])
            {
                if (reached.Contains(near)) continue;
                var to = FriselValley.At(near.X * Step, near.Z * Step, above: 1);
                if (isAllowed(to) && !Physics.IsBlocked(from, to, solid) && !Physics.IsBlocked(to, from, solid) && reached.Add(near)) next.Enqueue(near);
            }
        }
        return reached;
    }
}
