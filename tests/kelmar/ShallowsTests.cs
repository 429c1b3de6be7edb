/*
 * Names the clearings, outlooks and landings of the land for LandTest, and tests what the story
 * does there: ways that open, props that move, ferries, zones, levers and jetties. Tests that need
 * the running world start it with Begin or from a Bookmark, bring the hero to a place by teleport
 * or by setting his position, and mostly let the game run before they look. BarTheWays puts the
 * world into its shut state and must come after the start, because it replaces objects in the live
 * scene.
 */
using System.Numerics;
using Content;
using Content.Kelmar;
using Engine;
using Wyrmbinder;
using BaseCamp = Content.Kelmar.BaseCamp;

namespace Tests;

public class ShallowsTests() : LandTest("Kelmar", Shallows.Landscape, Paths.All, BaseCamp.Start)
{
    protected override Clearing[] Fights =>
    [
        WreckBeach.Sands, BaseCamp.Beach, PalmCoast.Toll, PalmCoast.TarPits, CrabFlats.Pools, CrabFlats.Reef, QuillopIsland.Meadow,
        StrandedCove.Strand, ValleyOfTears.Middle, PiratesTotem.Ring, SkullCave.Forecourt, SkullCave.Lair,
    ];

    protected override Clearing[] Outlooks => [SnapjawSight.Outlook, SkullCave.Top, HiddenCove.Grotto];
    protected override Spot[] Landings => [QuillopIsland.BeforeTheMooring, HiddenCove.Arrival];

    [Fact]
    public void FromEachPlaceALandmarkOfTheNextIsSeenOverTheLand()
    {
        var bay = Shallows.At(100, -92).On(Floor.Level(1)).OnGround();
        var (mast, snapjaw, skull) = (BaseCamp.Mast.OnGround(11), SnapjawSight.Outlook.Middle.OnGround(8), SkullCave.Mouth.OnGround(12));
        // Each pair is a place and a point that must be seen from it. Camp, coast and totem have
        // two such points, beach and cove one.
        SeesLandmarks(
            (WreckBeach.Place, mast), (BaseCamp.Place, WreckBeach.Wreck.OnGround(7)), (BaseCamp.Place, snapjaw), (PalmCoast.Place, mast), (PalmCoast.Place, snapjaw),
            (PiratesTotem.Place, skull), (PiratesTotem.Place, bay), (StrandedCove.Place, StrandedCove.LonePalm.OnGround(6)));
    }

    [Fact]
    public void WhatBarsAWayOpensItsPlacesAndNoOthers()
    {
        using var game = Begin();
        var shut = BarTheWays();
        // Each step pairs an act with the clearings expected to open through it. The first act
        // does nothing and so stands for what can be reached while the ways are barred. The order
        // matters, because the acts add up in the same world.
        OpensInTurn(game,
            (() => { }, [WreckBeach.Sands, BaseCamp.Beach, PalmCoast.Toll, PiratesTotem.Ring, SkullCave.Forecourt]),
            (() => shut.Events.OpenKelmarDoorPortal(), [CrabFlats.Pools, CrabFlats.Reef]),
            (() => shut.ValleyBarrier.SetActive(false), [ValleyOfTears.Middle, StrandedCove.Strand]),
            (() => shut.bigSkeletonHead.Get<Animator>()!.Play("OpenMouth"), [SkullCave.Lair]));
    }

    [Fact]
    public void WhatTheStoryChangesIsSeenToMove()
    {
        using var game = Begin();
        var props = BarTheWays();
        var chain = props.animatedChain.Child("Chain")!;
        var before = chain.Position;
        props.Events.ActivateAnimChain();
        game.Wait(2);
        // More than one unit of movement rules out a mere tremble, and the static chain must be
        // gone, or two chains would be seen.
        Assert.True(Vector3.Distance(before, chain.Position) > 1 && !props.staticChain.IsActive);

        // No time passes between this event and the check, so the totem has to change within the
        // call itself.
        props.Events.ActivateBeachTotem();
        Assert.True(props.Totem_Beach.Child("Totem_ON")!.IsActive && !props.Totem_Beach.Child("Totem_OFF")!.IsActive);
    }

    [Fact]
    public void AQuillopCarriesHimOverAndWaitsForHimThere()
    {
        using var game = Begin();
        var hero = game.Find("Player");
        hero.Position = PalmCoast.BeforeTheMooring.OnGround();
        // Over and back in one run: the second row starts where the first one ended, so their
        // order matters. A row holds the ferry taken, the ferry that must wait afterwards, and the
        // landing.
        foreach (var (ferry, back, landing) in ((string, string, Spot)[])
            [("FerryToTheIsland", "FerryToTheBeach", QuillopIsland.BeforeTheMooring), ("FerryToTheBeach", "FerryToTheIsland", PalmCoast.BeforeTheMooring)])
        {
            var spot = Scenes.FindAll<TravelSpot>().Single(spot => spot.Owner.Name == ferry);
            // Teleport and travel event are called directly, which passes over the question and
            // the payment that the next test goes through.
            Teleporter.Instance.Teleport(spot.TP_Destination, 0, 0, 0);
            spot.OnTravel.Invoke();
            game.Wait(1.5f);
            Assert.True(Vector3.Distance(hero.Position, landing.OnGround()) < 2);
            // Single also demands that one travel spot alone is found, so the ferry he came with
            // must be gone.
            Assert.Equal(back, Scenes.FindAll<TravelSpot>().Single().Owner.Name);
        }
    }

    [Fact]
    public void WhoHasPaidForTheFerryIsOverThereAlsoIfTheGameEndsOnTheWater()
    {
        using var game = new Bookmark("Kelmar", "17_StockUpForTheVoyage", "TP_QuillopBeach").Open();
        game.EnterTheWorld();
        var gold = GameData.Gold;
        Scenes.FindAll<TravelSpot>().Single().Ask();
        game.Wait(1);
        Scenes.FindFirst<UIConfirmPopup>()!.OnConfirmClick();
        // The game is killed two frames after he has agreed, so what is found after the restart
        // must have been stored on paying and not on arrival.
        game.Frames(2);

        game.StartAfterAKill();
        game.EnterTheWorld();
        Assert.InRange(Vector3.Distance(game.Find("Player").Position, QuillopIsland.BeforeTheMooring.OnGround()), 0, 2);
        // The fare of ten is gone exactly once, and the ferry that waits is the one leading back.
        Expect.All((gold - 10, "FerryToTheBeach"), (GameData.Gold, Scenes.FindAll<TravelSpot>().Single().Owner.Name));
    }

    /// <summary>
    /// The fare is the smaller of ten and the gold he has: 0 costs 0, 3 costs 3, and 200 costs 10.
    /// Somebody without gold can therefore still cross.
    /// </summary>
    [Theory, InlineData(0, 0), InlineData(3, 3), InlineData(200, 10)]
    public void TheQuillopsTakeNoMoreThanHeHas(int gold, int fare)
    {
        using var game = Begin();
        // Empties the purse first, so that he has exactly the amount of the row and nothing from
        // the start of the game.
        GameData.RemoveGold(GameData.Gold);
        GameData.AddGold(gold, countForAchievement: false, countForQuest: false);
        game.Frames(2);
        Assert.Equal(fare, Scenes.FindAll<TravelSpot>().Single().TravelSpotCost);
    }

    [Fact]
    public void AZoneTellsTheScriptWhoComesAndWhoFallsThere()
    {
        using var game = Begin();
        Visit("TP_SecretZone");
        Assert.True(AchievementsManager.Instance.GetWorldAchievements(WorldType.KELMAR)["DiscoverRNX"].GetCurrentStep().CanCollect);

        Visit("TP_QuillopIsland");
        Assert.Equal("FerryToTheBeach", Scenes.FindAll<TravelSpot>().Single().Owner.Name);
        // Safety for one on the island is the coast. The ferry has to change at once, while the
        // habitat is only looked at after a second.
        Teleporter.Instance.TeleportToSafety();
        Assert.Equal("FerryToTheIsland", Scenes.FindAll<TravelSpot>().Single().Owner.Name);
        game.Wait(1);
        Assert.Equal(PalmCoast.Place.Name, HabitatsManager.Instance.CurrentHabitat!.Owner.Name);

        // The second after the teleport gives the zone time to notice him.
        void Visit(string gate)
        {
            Teleporter.Instance.Teleport(gate, 0, 0, 0);
            game.Wait(1);
        }
    }

    [Fact]
    public void TheWhirlInTheGrottoLeadsBackToLeversThatCanBePulledAgain()
    {
        using var game = Begin();
        var levers = game.Find("RNXZoneSwitches").Get<SwitchGroup>()!;
        // Pulls every lever of the combination in its own order, which must bring him to the
        // hidden cove by itself.
        foreach (var lever in levers.Combination) levers.SwitchDown(lever);
        game.Until(static () => HabitatsManager.Instance.CurrentHabitat?.Owner.Name == HiddenCove.Place.Name, within: 5);
        game.Wait(2);
        game.Find("Player").Position = HiddenCove.WayOut.OnGround();
        game.Until(static () => HabitatsManager.Instance.CurrentHabitat?.Owner.Name == SkullCave.Place.Name, within: 5);
        // A lever still triggered here would keep him from pulling the combination a second time.
        Assert.DoesNotContain(levers.Combination, static lever => lever.Triggered);
    }

    [Fact]
    public void OneWalksOutOnEachJettyAndGetsBackOntoItFromTheWater()
    {
        using var game = Begin();
        var hero = game.Find("Player");
        // The jetties are found by their fishing spots, and places are reckoned along each spot's
        // own axes. He starts 1.5 further back than FishingSpots.Length, turned as the spot is,
        // and has to come within 1.8 of it.
        foreach (var spot in Scenes.FindAll<FishingSpot>().Select(static spot => spot.Owner))
        {
            (hero.Position, hero.Rotation) = (spot.PointToWorld(new(0, 0.3f, -FishingSpots.Length - 1.5f)), spot.Rotation);
            WorldGame.Instance.Cam.Restore(0, bInstantRestore: true);
            game.Wait(0.5f);
            game.Hold(Keyboard.W, () => game.Until(() => Vector3.Distance(hero.Position, spot.Position) < 1.8f, within: 5, spot.Name));
            foreach (var side in (float[])[-4.5f, 4.5f])
            {
                hero.Position = spot.PointToWorld(new(side, 0, -2));
                // Turns him towards the jetty: by -90 degrees from the side at 4.5, by 90 from the
                // side at -4.5.
                hero.Rotation = spot.Rotation * Angles.Turn(side > 0 ? -90 : 90);
                WorldGame.Instance.Cam.Restore(0, bInstantRestore: true);
                game.Wait(1);
                // He must be at least 0.4 below the spot first, or reaching its height afterwards
                // would prove nothing.
                Assert.True(hero.Position.Y < spot.Position.Y - 0.4f);
                game.Hold(Keyboard.W, () => game.Until(() => hero.Position.Y > spot.Position.Y - 0.05f, within: 3, spot.Name));
            }
        }
    }

    [Fact]
    public void WhoIsBroughtToTheCampComesBackThere()
    {
        using var game = Begin();
        Teleporter.Instance.Teleport("TP_SnapjawSight", 0, 0, 0);
        game.Wait(0.5f);
        // Set by hand to the gate where he stands, so that the change to TP_BaseCamp awaited below
        // can only come from the event.
        GameData.LastGateName = "TP_SnapjawSight";
        Scenes.FindFirst<KelmarSpecificEvents>()!.TeleportToBaseCampAfterView();
        game.Until(static () => GameData.LastGateName == "TP_BaseCamp", within: 4);
    }

    /// <summary>Puts what the story finds in the place of what it leaves.</summary>
    internal static SeaProps BarTheWays()
    {
        // The new props bring their own Things, which are given the camp and the sea battle that
        // already exist in the land.
        var (shut, land) = (new SeaProps(areWaysOpen: false), KelmarThings.Instance);
        (shut.Things.BaseCamp, shut.Things.SeaBattle) = (land.BaseCamp, land.SeaBattle);
        // Each open prop is found by the name of its shut counterpart beneath some habitat. Single
        // fails if there is none or more than one, so both sets must keep the same names.
        foreach (var prop in shut.All) Scenes.FindAll<Habitat>().Select(zone => zone.Owner.Child(prop.Name)).OfType<SceneObject>().Single().DestroyNow();
        Scenes.Find(shut.Script.Name)!.DestroyNow();
        // Added only after the old ones are destroyed, or two objects of the same name would be in
        // the scene.
        Scenes.Add(new("Props") { shut.All, shut.Script });
        return shut;
    }
}
