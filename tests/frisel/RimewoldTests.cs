/*
 * Checks the land of Rimewold: its clearings and landmarks, the order of zones along the main
 * road, and the props that bar or open the ways. The lists of clearings feed the tests inherited
 * from LandTest, while the tests here begin a game of their own. BarTheWays puts the scene back to
 * the state before the story, and the tests then switch single props to see what each of them
 * opens or moves.
 */
using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

public class RimewoldTests() : LandTest("Frisel", Rimewold.Landscape, Roads.All, BaseCamp.Start)
{
    /// <summary>
    /// Used twice: as part of Fights, and to note which of these beasts the hero passes on the
    /// road.
    /// </summary>
    static readonly Clearing[] greatFights = [WolfDen.Lair, FrozenLake.Golem, UlgrotsCamp.Ring, FriselsHall.Lair];

    protected override Clearing[] Fights =>
    [
        .. greatFights,
        SnowTrail.Duel, SnowTrail.Meadow, WolfDen.Prowl, WolfDen.Thicket, OldWood.Dooryard, OldWood.Windfall, BellLedge.Landing, River.Toll, River.Bank,
        River.Stores, UlgrotsCamp.Butts, HighPass.Court, HighPass.Bend, FrozenLake.Shallows, StoneCircle.Circle, StoneCircle.Heath, MurkjawsHollow.Hollow,
    ];

    protected override Clearing[] Outlooks => [HighPass.Outlook, BellLedge.Ledge];

    [Fact]
    public void FromEachPlaceALandmarkOfTheNextIsSeenOverTheLand()
    {
        // One tower serves as landmark for two places, the snow trail and Ulgrot's camp.
        var tower = HighPass.Court.Edge(-90, 5.6f).OnGround(15);
        // Pairs the place one looks from with the point that must be in sight, at the height given
        // to OnGround.
        SeesLandmarks(
            (SnowTrail.Place, BaseCamp.Gate.Moved(7.4f, -3.4f).OnGround(9)), (SnowTrail.Place, tower),
            (BaseCamp.Place, WolfDen.Lair.Edge(14, 4.2f).OnGround(8)), (WolfDen.Place, OldWood.Glade.Middle.OnGround(22)),
            (OldWood.Place, BellLedge.Tower.OnGround(12)), (BellLedge.Place, River.Bridge.Moved(8, 13).OnGround(6)),
            (River.Place, UlgrotsCamp.Idol.OnGround(7)), (River.Place, FrozenLake.Lake.Edge(0, 1.6f).OnGround(11)),
            (UlgrotsCamp.Place, tower), (FrozenLake.Place, StoneCircle.Circle.Edge(280, 3.4f).OnGround(9)),
            (StoneCircle.Place, MurkjawsHollow.Jaws.OnGround(11)), (HighPass.Place, FriselsHall.Door.OnGround(14)));
    }

    [Fact]
    public void TheRoadLeadsThroughItsZonesAndPastTheBeastsInTheirOrder()
    {
        using var game = Begin();
        var (hero, cam) = (game.Find("Player"), WorldGame.Instance.Cam);
        var (met, zones, gates) = (new List<Clearing>(), new List<string>(), new List<string>());
        // The key stays held for the whole way, and the steering is done by turning the camera.
        game.Hold(Keyboard.W, () =>
        {
            // Points on the road are flat, so their Y is the world's Z. Those behind the camp's
            // start are left out, because the hero sets out from there.
            foreach (var point in Roads.Main.Line.Where(static p => p.Y > BaseCamp.Start.Z))
                game.Until(() =>
                {
                    // The condition also does the work: at each call it aims the camera at the
                    // next point and notes beasts, zone and gate before it says whether he is
                    // within 1.5 of the point.
                    var place = new Vector2(hero.Position.X, hero.Position.Z);
                    cam.SetLook(Spot.Facing(place, point - place).Yaw, 0);
                    met.AddRange(greatFights.Where(fight => Vector2.Distance(place, fight.Middle.Point) < 3));
                    zones.Add(HabitatsManager.Instance.CurrentHabitat!.Owner.Name);
                    gates.Add(GameData.LastGateName);
                    return Vector2.Distance(place, point) < 1.5f;
                }, within: 2, $"He comes to {point}.");
        });
        // Distinct keeps the order of first meeting. The golem of the frozen lake is not expected,
        // since the main road does not pass within 3 of him.
        Assert.Equal([WolfDen.Lair, UlgrotsCamp.Ring, FriselsHall.Lair], met.Distinct());
        Assert.Equal(["0_BaseCamp", "4_WolfDen", "5_OldWood", "1_FrostwindRiver", "7_UlgrotsCamp", "2_HighPass", "11_FriselsHall"], zones.Distinct());
        // Derives the gates from the zones: "4_WolfDen" becomes "TP_WolfDen", and anything from
        // "From" on is cut off a gate's name. The first zone is skipped as the starting place,
        // which leaves six, so the last six gates are compared.
        Assert.Equal(zones.Distinct().Skip(1).Select(static zone => $"TP_{zone.Split('_')[1]}"), gates.Distinct().TakeLast(6).Select(static gate => gate.Split("From")[0]));
    }

    [Fact]
    public void WhatBarsAWayOpensItsPlacesAndNoOthers()
    {
        using var game = Begin();
        var shut = BarTheWays();
        // The steps build on each other, and the first changes nothing, so its places must be
        // reachable with all ways shut. A place listed too early or too late fails.
        OpensInTurn(game,
            (() => { }, [SnowTrail.Duel, WolfDen.Lair, OldWood.Dooryard]),
            (() => shut.DeadTrunkBridge.SetActive(true), [BellLedge.Ledge]),
            (() => shut.GoblinBridge.SetActive(true), [River.Toll, FrozenLake.Golem]),
            (() => shut.GoblinFenceNormal.SetActive(false), [UlgrotsCamp.Ring, HighPass.Court, StoneCircle.Circle, MurkjawsHollow.Hollow]),
            (() => shut.Door.Get<BoxCollider>()!.Enabled = false, [FriselsHall.Lair]));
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
            // A point away from the model's origin is followed, so that a part which only turns on
            // the spot is seen to move as well.
            var before = part.PointToWorld(Vector3.One);
            game.Wait(3);
            Assert.True(Vector3.Distance(before, part.PointToWorld(Vector3.One)) > 1, later.Name);
        }
        // Switching on the new trunk and bridge must also have removed the blocker and the broken
        // bridge.
        Assert.False(props.DeadTrunkBlocker.IsActive || props.GoblinBridgeBroken.IsActive);
    }

    /// <summary>Puts what the story finds in the place of what it leaves.</summary>
    internal static StoryProps BarTheWays()
    {
        var shut = new StoryProps(areWaysOpen: false);
        // Single demands exactly one habitat with a prop of that name, so a missing or doubled
        // prop fails here. The old ones are destroyed first, so that a search by name finds the
        // new ones.
        foreach (var prop in shut.All) Scenes.FindAll<Habitat>().Select(zone => zone.Owner.Child(prop.Name)).OfType<SceneObject>().Single().DestroyNow();
        Scenes.Add(new("Props") { shut.All });
        return shut;
    }
}
