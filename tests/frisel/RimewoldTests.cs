using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>How the snow world is laid out: what can be reached, and what is met on the way.</summary>
public class RimewoldTests
{
    const float Step = 0.6f, Hips = 0.75f;

    static readonly Clearing[] fights = [WolfDen.Lair, FrozenLake.Golem, UlgrotsCamp.Ring, FriselsHall.Lair];

    static readonly Clearing[] roamed =
    [
        SnowTrail.Duel, SnowTrail.Meadow, WolfDen.Prowl, WolfDen.Thicket, OldWood.Dooryard, OldWood.Windfall, BellLedge.Landing, River.Toll, River.Bank,
        River.Stores, UlgrotsCamp.Butts, HighPass.Court, HighPass.Bend, FrozenLake.Shallows, StoneCircle.Circle, StoneCircle.Heath, MurkjawsHollow.Hollow,
    ];

    static Terrain Terrain => Rimewold.Terrain;

    /// <summary>The world without its beasts.</summary>
    static PlayedGame Begin()
    {
        UIStartPage.ChangedScene = true; // no title
        var game = PlayedGame.Start("Frisel", inWindow: false, withStory: false);
        game.Until(() => WorldGame.Instance is { Player.Enabled: true });
        game.Wait(0.5f);
        foreach (var spawner in Scenes.FindAll<MonsterSpawner>()) spawner.Owner.SetActive(false);
        return game;
    }

    [Fact]
    public void NoRaySlipsBetweenTwoTilesOfTheGround()
    {
        var (land, ground) = (Rimewold.Landscape.Ground, new Triangles(Models.Pieces(Rimewold.Landscape.Ground)));
        for (var border = land.Tile - land.Size / 2; border < land.Size / 2; border += land.Tile)
            for (var along = -100f; along < 100; along += 0.37f)
                foreach (var from in (Vector3[])[new(along, 200, border + land.Middle.Y), new(border + land.Middle.X, 200, along)])
                {
                    var length = 300f;
                    Assert.True(ground.Ray(from, -Vector3.UnitY, ref length, out _), $"{from}");
                }
    }

    [Fact]
    public void FromEachPlaceALandmarkOfTheNextIsSeenOverTheLand()
    {
        var tower = HighPass.Court.Edge(-90, 5.6f).OnGround(15);
        (Content.Place From, Vector3 Landmark)[] views =
        [
            (SnowTrail.Place, BaseCamp.Gate.Moved(7.4f, -3.4f).OnGround(9)), (SnowTrail.Place, tower),
            (BaseCamp.Place, WolfDen.Lair.Edge(14, 4.2f).OnGround(8)), (WolfDen.Place, OldWood.Glade.Middle.OnGround(22)),
            (OldWood.Place, BellLedge.Tower.OnGround(12)), (BellLedge.Place, River.Bridge.Moved(8, 13).OnGround(6)),
            (River.Place, UlgrotsCamp.Idol.OnGround(7)), (River.Place, FrozenLake.Lake.Edge(0, 1.6f).OnGround(11)),
            (UlgrotsCamp.Place, tower), (FrozenLake.Place, StoneCircle.Circle.Edge(280, 3.4f).OnGround(9)),
            (StoneCircle.Place, MurkjawsHollow.Jaws.OnGround(11)), (HighPass.Place, FriselsHall.Door.OnGround(14)),
        ];
        Spot[] steps = [.. Roads.All.SelectMany(static way => way.Every(4))];
        Assert.All(views, view =>
        {
            var eyes = steps.Where(step => Terrain.PlaceAt(step.X, step.Z) == view.From).Select(static step => step.OnGround(1.7f)).ToList();
            Assert.InRange(eyes.Count(eye => Sees(eye, view.Landmark)), eyes.Count / 4, eyes.Count);
        });

        static bool Sees(Vector3 eye, Vector3 thing) =>
            Enumerable.Range(1, 199).Select(i => Vector3.Lerp(eye, thing, i / 200f)).All(static at => Terrain.Ground(at.X, at.Z) + 0.5f < at.Y);
    }

    [Fact]
    public void TheRoadLeadsThroughItsZonesAndPastTheBeastsInTheirOrder()
    {
        using var game = Begin();
        var (hero, cam) = (game.Find("Player"), WorldGame.Instance!.Cam!);
        var (met, zones, gates) = (new List<Clearing>(), new List<string>(), new List<string>());
        game.Hold(Keyboard.W, () =>
        {
            foreach (var point in Roads.Main.Line.Where(static p => p.Y > BaseCamp.Start.Z))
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
        Assert.Equal([WolfDen.Lair, UlgrotsCamp.Ring, FriselsHall.Lair], met.Distinct());
        Assert.Equal(["0_BaseCamp", "4_WolfDen", "5_OldWood", "1_FrostwindRiver", "7_UlgrotsCamp", "2_HighPass", "11_FriselsHall"], zones.Distinct());
        Assert.Equal(zones.Distinct().Skip(1).Select(static zone => $"TP_{zone.Split('_')[1]}"), gates.Distinct().TakeLast(6).Select(static gate => gate.Split("From")[0]));
    }

    [Fact]
    public void EveryWayCanBeRun()
    {
        using var game = Begin();
        var (hero, cam) = (game.Find("Player"), WorldGame.Instance!.Cam!);
        foreach (var way in Roads.All.Skip(1))
        {
            hero.Position = way.Every(1).First().OnGround();
            game.Hold(Keyboard.W, () =>
            {
                foreach (var spot in way.Every(3))
                    game.Until(() =>
                    {
                        var place = new Vector2(hero.Position.X, hero.Position.Z);
                        cam.SetLook(Spot.Facing(place, spot.Point - place).Yaw, 0);
                        return Vector2.Distance(place, spot.Point) < 1.5f;
                    }, within: 2, $"He comes to {spot.Point}.");
            });
        }
    }

    [Fact]
    public void FightsHaveLevelGroundAndNothingInTheWay()
    {
        using var game = Begin();
        Assert.All(fights.Concat(roamed), static fight =>
        {
            var middle = fight.Middle.OnGround();
            for (var degrees = 0; degrees < 360; degrees += 3)
            {
                var edge = fight.Edge(degrees, 0);
                Assert.True(MathF.Abs(middle.Y - edge.OnGround().Y) < 0.05f, $"It is not level at {edge}.");
                Assert.False(Physics.IsBlocked(middle + Vector3.UnitY / 3, edge.OnGround(0.33f), Solid), $"Something stands before {edge}.");
            }
            foreach (var place in Teleporter.Instance!.Owner.Children) Assert.True(fight.Away(place.Position.X, place.Position.Z) > 0, place.Name);
        });
    }

    [Fact]
    public void CliffsCloseItAllAroundAndGatesCannotBeWalkedAround()
    {
        using var game = Begin();
        var gates = Scenes.FindAll<HabitatGateTrigger>().ConvertAll(static gate => gate.Get<BoxCollider>()!);
        var all = Reachable(crossing: (from, to) =>
        {
            if (Terrain.PlaceAt(from.X, from.Z) == Terrain.PlaceAt(to.X, to.Z)) return;
            Assert.True(gates.Exists(gate => IsNear(gate, to)), $"At {to} one comes into {Terrain.PlaceAt(to.X, to.Z)} without a gate.");
        });
        Clearing[] clearings = [.. fights, .. roamed, HighPass.Outlook, BellLedge.Ledge];
        Assert.All(clearings, clearing => Assert.Contains(Cell(clearing.Middle.X, clearing.Middle.Z), all));
        Assert.All(Teleporter.Instance!.Owner.Children, gate => Assert.Contains(Cell(gate.Position.X, gate.Position.Z), all));

        static bool IsNear(BoxCollider gate, Vector3 place) =>
            Vector3.Abs(gate.Owner.PointToLocal(place) - gate.Centre) is var away && away.X < gate.Size.X / 2 && away.Z < 7;
    }

    [Fact]
    public void WhatBarsAWayOpensItsPlacesAndNoOthers()
    {
        using var game = Begin();
        var shut = BarTheWays();
        (Action Opening, Clearing[] Opened)[] story =
        [
            (() => { }, [SnowTrail.Duel, WolfDen.Lair, OldWood.Dooryard]),
            (() => shut.DeadTrunkBridge.SetActive(true), [BellLedge.Ledge]),
            (() => shut.GoblinBridge.SetActive(true), [River.Toll, FrozenLake.Golem]),
            (() => shut.GoblinFenceNormal.SetActive(false), [UlgrotsCamp.Ring, HighPass.Court, StoneCircle.Circle, MurkjawsHollow.Hollow]),
            (() => shut.Door.Get<BoxCollider>()!.Enabled = false, [FriselsHall.Lair]),
        ];
        foreach (var (act, (opening, _)) in story.Index())
        {
            opening();
            game.Wait(0.1f);
            var all = Reachable();
            Assert.Equal(
                story[..(act + 1)].SelectMany(step => step.Opened).Select(Name),
                story.SelectMany(step => step.Opened).Where(place => all.Contains(Cell(place.Middle.X, place.Middle.Z))).Select(Name));
        }

        static string Name(Clearing clearing) => Terrain.PlaceAt(clearing.Middle.X, clearing.Middle.Z).Name;
    }

    [Fact]
    public void WhatTheStoryChangesIsSeenToMove()
    {
        using var game = Begin();
        var props = BarTheWays();
        foreach (var later in (SceneObject[])[props.DeadTrunkBridge, props.GoblinBridge, props.GoblinFenceAnim, props.animatedBell])
        {
            later.SetActive(true);
            var part = later.GetBelow<ModelView>()!.Owner;
            var before = part.PointToWorld(Vector3.One);
            game.Wait(3);
            Assert.True(Vector3.Distance(before, part.PointToWorld(Vector3.One)) > 1, later.Name);
        }
        Assert.False(props.DeadTrunkBlocker.IsActive || props.GoblinBridgeBroken.IsActive);
    }

    [Fact]
    public void ThereAreAsManyChestsAsTheConfigurationSaysAndEachCanBeWalkedUpTo()
    {
        using var game = Begin();
        var (chests, all) = (Scenes.FindAll<TreasureChest>(inactiveToo: true).ConvertAll(static chest => chest.Owner), Reachable());
        Assert.Equal(WyrmbinderDataLoader.Instance.WorldsDataDictionary["world_frisel"].treasuresCount, chests.Count);
        Assert.Distinct(chests.Select(static chest => chest.Name));
        Assert.All(chests, chest =>
        {
            // One is walled up.
            var before = chest.Position + chest.Forward * (chest.IsActive ? 1.5f : 3);
            Assert.True(all.Contains(Cell(before.X, before.Z)), $"Nobody gets to {chest.Name} at {chest.Position}.");
            Assert.True(!chest.IsActive || all.Contains(Cell(chest.Position.X, chest.Position.Z)), $"{chest.Name} at {chest.Position} is in something.");
        });
    }

    [Fact]
    public void NoWayIsRunForTenSecondsWithoutSomethingToTap()
    {
        using var game = Begin();
        var things = Scenes.FindAll<Collider>(inactiveToo: true).Where(static c => c.Owner.Layer is Layers.Tappable or Layers.ArrowHit)
            .Select(static c => new Vector2(c.Owner.Position.X, c.Owner.Position.Z)).ToList();
        Assert.All(Roads.All, way =>
        {
            var seconds = 0;
            foreach (var spot in way.Every(6))
            {
                seconds = things.Exists(thing => Vector2.Distance(thing, spot.Point) < 9) ? 0 : seconds + 1;
                Assert.True(seconds < 10, $"There is nothing before {spot.Point}.");
            }
        });
    }

    /// <summary>Puts what the story finds in the place of what it leaves.</summary>
    internal static StoryProps BarTheWays()
    {
        var shut = new StoryProps(areWaysOpen: false);
        foreach (var prop in shut.All) Scenes.FindAll<Habitat>().Select(zone => zone.Owner.Child(prop.Name)).OfType<SceneObject>().Single().DestroyNow();
        Scenes.Add(new("Props") { shut.All });
        return shut;
    }

    static uint Solid => Layers.Mask(Layers.Default, WorldCamera.GroundLayer);

    static (int X, int Z) Cell(float x, float z) => ((int)MathF.Round(x / Step), (int)MathF.Round(z / Step));

    /// <summary>Where somebody comes from the start who is thinner than the hero and climbs every slope.</summary>
    static HashSet<(int X, int Z)> Reachable(Action<Vector3, Vector3>? crossing = null)
    {
        var reached = new HashSet<(int X, int Z)> { Cell(BaseCamp.Start.X, BaseCamp.Start.Z) };
        var next = new Queue<Vector3>([BaseCamp.Start.OnGround(Hips)]);
        while (next.TryDequeue(out var from))
        {
            var at = Cell(from.X, from.Z);
            foreach (var near in ((int X, int Z)[])[(at.X + 1, at.Z), (at.X - 1, at.Z), (at.X, at.Z + 1), (at.X, at.Z - 1)])
            {
                if (reached.Contains(near)) continue;
                var to = new Vector3(near.X * Step, from.Y, near.Z * Step);
                var fromRim = Terrain.FromRim(to.X, to.Z);
                // On a bridge he keeps his height.
                if (fromRim > 0) to.Y = Terrain.Height(to.X, to.Z) + Hips;
                // A little farther, or a step that ends right in a wall would get through it.
                var past = Vector3.Lerp(from, to, 1.05f);
                if (Physics.IsBlocked(from, past, Solid) || Physics.IsBlocked(past, from, Solid)) continue;
                if (fromRim < -0.5f && Terrain.FromWays(to.X, to.Z) > 0.3f) Assert.Fail($"There is a way out at {to}.");
                crossing?.Invoke(from, to);
                reached.Add(near);
                next.Enqueue(to);
            }
        }
        return reached;
    }
}
