/*
 * Declares seven linked quests, 13 to 19, that take the player from a chained-off slip to a
 * finished boat. Write builds the scene objects, quests and cutscenes in one pass, then ties
 * objects to stretches of the story through calls such as During, After, Between and Restore. The
 * quest variables chain, logs, tar, provisions and repair are the handles for that wiring, so a
 * quest must be declared before a line that names its variable. The cutscene methods return
 * timelines that are built during Write and play later, and they reach the shared scenery through
 * props and events. The spot lists at the end supply the places for things to gather or touch.
 */
using Engine;
using Wyrmbinder;
using static Content.Kelmar.BaseCamp;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.GameCenterAchievements.AchievementType;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;
using static Wyrmbinder.QuestStep;

namespace Content.Kelmar;

/// <summary>A boat needs a keel, logs, tar, something to eat, and somewhere to go.</summary>
public sealed class TheBoat(SeaProps props) : Chapter
{
    /// <summary>The end of the chain is made fast to an old anchor on the beach.</summary>
    static Spot ChainsEnd => Slip.Moved(5.6f, 1.4f, 60);

    readonly KelmarSpecificEvents events = props.Events;

    /// <summary>
    /// Order matters here: objects that a quest line shows, points at or fights are created above
    /// that quest, and wiring that needs a quest's handle comes below it.
    /// </summary>
    protected override void Write()
    {
        // The anchor stands at the same ChainsEnd spot as the job of undoing the knots, so moving
        // that property moves both, together with Jory and Ysolde in the chain scene.
        Always(Placing.Firm(Placing.Trunk(WreckThings.Anchor, ChainsEnd, 0.9f, 0.5f)));
        // The work takes three clicks, and the job also moves the static chain by -0.5 in height.
        // TheChainFalls() runs while the quest is being declared, so it may only use what exists
        // by then.
        var chain = Quest("13_LowerTheChain", "No thoroughfare",
            Work("The pirates have hung a chain before Tobric's slip. Its end is made fast to an anchor on the beach. Undo it.",
                new Job(Crafts.Ties, ChainsEnd, Clicks: 3) { Size = 1.6f, Moves = [(props.staticChain, By: new(0, -0.5f, 0), default)] }),
            Counts("Knots"),
            TheChainFalls(),
            Pay(gold: 100, experience: 60));
        // AfterTheScene holds this back until the chain scene has played. Run sooner, it would cut
        // into the animated chain, which that scene starts at 0.6 seconds.
        ForGood(chain, AfterTheScene(Call(events.DeactivateAllChains)));
        After(chain, CrabDuels.HighTide.Roaming("high tide", CrabFlats.Pools, nightmare));

        // One instance serves the whole chapter: the logs are put down through it, its Jobs make
        // up the repair, and its Pieces are hidden once the boat is whole. A second instance would
        // have pieces of its own that the scenes don't touch.
        var boat = new BoatInTheMaking(Tobric);
        // Five logs are asked for and Logs offers eight spots, so three can be left lying.
        // UsesThem stands after the work at the slip, so the logs are still in hand when that step
        // begins.
        var logs = Quest("14_CutPalmLogs", "Long and thin",
            Gather("Tobric has a keel, and nothing around it. Bring him five palm logs from the coast in the east.", 5,
                Logs.Select(static spot => Pickups.PalmLog("PalmLog", spot.OnGround()))),
            OnHisBack(SeaFinds.PalmLog),
            Talk(
                Jory.Says("These are full of string! You could make rope of them."),
                Ysolde.Says("We're making a boat of them.")),
            Work("Put them down beside the keel, on Tobric's slip.", boat.PutsDownLogs),
            UsesThem,
            Talk(
                Jory.Says("A boat is only rope that has been talked out of it."),
                Ysolde.Says("Then talk it into being tight. Or we get tar. It's under the cliff. Follow your nose.")),
            Pay(gold: 170, experience: 90));

        // Created ahead of the quest because three parts of one step share it: the talk shows the
        // boots, their wearer is built around them, and Then hides them again.
        var boots = BootsOnTheLine.Create();
        Always(boots);
        var kitchen = new TarKitchen();
        // The two pirates are step zero, so the kitchen's own buckets show while StepsCompleted is
        // 0 and go once the fight is won, when the pickups are to be gathered. The lambda looks
        // the quest up by its name because tar can't be used inside its own initializer. If the
        // name changes, both strings must change.
        var tar = Quest("15_FindStickyTar", "It sticks",
            Beat("Two pirates boil tar on the palm coast. They are two more than one needs for that.", kitchen.Fight),
            Gather("Take four buckets of tar from their camp.", 4, TarKitchen.Filled.Select(static spot => Pickups.TarBucket("TarBucket", spot.OnGround()))),
            OnHisBack(SeaFinds.TarBucket),
            Talk(
                Jory.Says("Ysolde? I've put it down, and it's come along.", Worried),
                Ysolde.Says("Don't touch your hair. ... You've touched your hair.", Worried),
                Ysolde.Says("Two Quillops wait at the east end of the beach. They carry people for ten gold. Even you.")),
            Pay(gold: 140, experience: 80),
            WhileAtIt(Call(() => kitchen.Buckets.SetActive(Story["15_FindStickyTar"].StepsCompleted == 0))),
            Catch("Quillops don't swim hungry. Catch them two fish. The jetty on the way costs gold, Tobric's pond doesn't.", 2),
            At(PalmCoast.Jetty, Jetty),
            Talk(
                Jory.Says("There's a third one! He's heavy! And he's... wearing boots?", VeryHappy).With(Show(boots)),
                Ysolde.Says("Throw him back. ... He doesn't want to go back.", Worried)).About(BootsOnTheLine.Wearer(boots)).Then(Hide(boots)),
            Beat("You have fished up a pirate in his bath. He's at the jetty on the palm coast, and would like a word.", AfterTheTalk(PirateDuels.Bather.Roaming("bather", PalmCoast.Landing, medium))),
            Pay(gold: 40, experience: 30));

        During(tar, kitchen.Buckets);
        Always(AlreadyThere.With(kitchen.Friend, kitchen.Fight));

        // He is fought in quest 17 but created here, because the last talk of quest 16 already
        // turns the view to him through BeastOf.
        var islander = CorsairDuels.Islander.Roaming("islander", QuillopIsland.Meadow, hard);
        // The exclamation mark only quiets the compiler. The ferry must carry a TravelSpot, or
        // setting Voyage on the next line throws.
        var ferry = props.FerryToTheIsland.Get<TravelSpot>()!;
        ferry.Voyage = TheyRide(ferry);
        // Kept in a variable because four steps in quests 16 and 17 use it. It comes straight
        // after the step it belongs to.
        var over = Via(props.FerryToTheIsland);
        // The flower step wants five of the eight flowers. Select passes the index along with the
        // spot, which gives the names Flower0 to Flower7 and keeps them distinct.
        Quest("16_CrossToTheIsland", "Two spiny gentlemen",
            Reach("Provisions grow on the island in the north. The Quillops at the end of the palm coast carry those who pay.", QuillopIsland.BeforeTheMooring.Moved(0, -9)),
            over,
            Talk(
                Jory.Says("He hummed all the way! I think he knows a shanty.", VeryHappy),
                Ysolde.Says("Fifty-eight paces of deep water. I hummed too.")),
            Do("Giant flowers keep their nectar to themselves. Touch five of the small ones, and see what they have for you.", 5, GenericTaskTypes.OpenFlowers,
                Flowers.Select(static (spot, number) => Openers.Flower($"Flower{number}", spot.OnGround()))),
            over,
            Talk(
                Jory.Says("That one sneezed on me! It was delicious.", VeryHappy),
                Ysolde.Says("Somebody minds. He has a sword for a nose, and he lies in the sun with one eye open.", Worried).Of(BeastOf(islander, height: 0.8f))),
            Pay(gold: 140, experience: 100, gems: 1));

        // It is given no model or collider, only a name and a place 5 above the ground at the
        // viewpoint. The last talk of quest 17 needs an object to direct the view at.
        var jaw = new SceneObject("The rock like an open jaw", SnapjawSight.Outlook.Middle.OnGround(5));
        Always(jaw);
        // Between the flowers one sees nothing but stalks.
        var overTheWater = Shallows.At(67.5f, 142).Towards(SnapjawSight.Outlook.Middle);
        // The handle is used twice below: it ends the time of the kitchen's fire and starts that
        // of the next shift at the tar pits.
        var provisions = Quest("17_StockUpForTheVoyage", "Provisions",
            Beat("A corsair has had the island to himself until now. He doesn't like company.", islander),
            over,
            Gather("Pick four of the plants that grow here. Whoever is at sea for long should eat something green.", 4,
                Plants.Select(static spot => Pickups.TropicalPlant("TropicalPlant", spot.OnGround()))),
            over,
            Talk(
                Ysolde.Says("Four plants, a coconut and a biscuit. That's three days, or one Jory."),
                Jory.Says("I heard that. I was eating, but I heard it."),
                Ysolde.Says("See the rock like an open jaw, across the water? From up there we'll know where he swims.").Of(new(jaw)).With(Jory.Stands(overTheWater), Ysolde.Stands(overTheWater.Moved(1.3f, 0.1f)))),
            Pay(gold: 160, experience: 130));

        // The next shift needs the room.
        Between(logs, provisions, kitchen.Fire);
        After(provisions, FishPirate.WithTwoFriends.Roaming("next shift", PalmCoast.TarPits, medium));

        Quest("18_ViewFromTheRock", "Where he goes round",
            Reach("From the rock like an open jaw, east of the palms, one sees all of the sea. Look where Kelmar swims.", SnapjawSight.Outlook.Middle, within: 5),
            Via(props.FerryToTheBeach),
            TheyLookAtTheSea(),
            Pay(gold: 350, experience: 80));

        // Uses(tar) reaches back to what quest 15 gathered. The logs need no such line, since
        // quest 14 has used them up itself.
        var repair = Quest("19_RepairTheBoat", "Shipshape",
            WorkInTurn("Keel, logs, tar and eggs. Put Tobric's boat together.", boat.Jobs),
            Uses(tar),
            Counts("Pieces of boat"),
            ItIsABoat(boat),
            WhileAtIt(Tobric.Stands(BoatInTheMaking.Helper)),
            Pay(gold: 480, experience: 110), ReadyForABoss, Earns(RepairBoat_ID),
            WhenDone(Call(events.RepairBoat_GCA)));
        // Sets the same three things as the start of ItIsABoat, for when the quest is done and the
        // scene doesn't play. Whatever that scene changes for good must be repeated here, or the
        // slip will look different afterwards.
        Restore(repair, Hide(boat.Pieces), Hide(props.BoatBroken), Show(props.BoatMended));
        // Comes first in the story but last in the method, because it needs both the chain handle
        // and boat.Pieces. The keel is dragged from the end of quest 12 until quest 13 is done.
        Drags("The keel", after: Story["12_DefeatTheTitanCrab"], until: chain, Placing.Thing(TitanCrab.Keel, Slip, TitanCrab.KeelSize), length: 4.6f, to: Slip, boat.Pieces);
    }

    static IEnumerable<Spot> Logs =>
    [
        Shallows.At(24, 52, 30), Shallows.At(40, 64, 70), Shallows.At(50, 58, 110), Shallows.At(64, 66, 10), Shallows.At(17, 53, 50), Shallows.At(2, 64, 140), Shallows.At(-4, 55, 90), Shallows.At(10, 62, 60),
    ];

    /// <summary>
    /// For i from 0 to 7 the first number runs 20, 65, 110 up to 335, and the second switches
    /// between -0.4 for even and 1.2 for odd i. So the flowers go once round the meadow in a zigzag
    /// and not in a neat ring.
    /// </summary>
    static IEnumerable<Spot> Flowers => from i in Enumerable.Range(0, 8) select QuillopIsland.Meadow.Edge(i * 45 + 20, i % 2 * 1.6f - 0.4f);

    /// <summary>
    /// Six spots for a step that wants four, so two plants can be missed.
    /// </summary>
    static IEnumerable<Spot> Plants =>
    [
        Shallows.At(46, 155), Shallows.At(56, 150), Shallows.At(72, 160), Shallows.At(60, 176), Shallows.At(46, 176), Shallows.At(82, 168),
    ];

    /// <summary>
    /// The first number of an entry is its time in seconds. Entries a tenth after a Talk are meant
    /// to follow it, as at 2.6 and 2.7 here, so keep that gap and order when retiming.
    /// </summary>
    Cutscene TheChainFalls()
    {
        // Camera places are written as offsets from this mark, so the shot goes along if the chain
        // is moved.
        Mark chain = Chain.On(Floor.Level(0.4f));
        return Scene("13_Chain",
            (0, Jory.Stands(ChainsEnd.Moved(-1.4f, -1.6f))),
            (0, Ysolde.Stands(ChainsEnd.Moved(-3, -2))),
            (0, Tobric.Stands(NearTheBoat.Moved(0, -1.6f, 130))),
            (0, Film(from: chain[7, 1.6f, -7], to: chain[-1, 0, 0])),
            (0.6f, Call(events.ActivateAnimChain)),
            (0.6f, Sound(ThingSounds.Metal.Name)),
            (1.9f, Sound("water_hit1", 0.7f)),
            (2.6f, Talk(
                Jory.Says("It was only a slip knot. In iron! Who ties a slip knot in iron?", Happy).With(CloseUp(Jory, side: 20)),
                Tobric.Says("Somebody with fins, lad.").With(CloseUp(Tobric, side: 20)),
                Tobric.Says("So that's her back. Now she wants ribs. Palm logs, all along the coast in the east.", Happy))),
            (2.7f, Tobric.Stands(People.TobricsPlace)),
            // Free of the boat, and on the way to the palms.
            (2.7f, Jory.Stands(Slip.Moved(9, -5, 90))),
            (2.7f, Ysolde.Stands(Slip.Moved(8.6f, -3.6f, 90))),
            (2.7f, End));
    }

    /// <summary>
    /// Plays as the ferry's Voyage. The fourth number in ride[...] is a moment of the crossing: a
    /// shot that goes from moment 0 to moment Looks in Looks seconds keeps pace with the vessel.
    /// Lerp matters for that, since an eased camera would drift against it.
    /// </summary>
    Cutscene TheyRide(TravelSpot ferry)
    {
        // The second shot lasts End - Looks, 4 seconds, and Arrive is called at 7.0, while the
        // vessel is still shown. End stays below the 9 seconds of the crossing, so the ride is
        // never seen to stop.
        const float Looks = 3.6f, End = 7.6f;
        // The same spot that the first step of quest 16 asks the player to reach. Change the two
        // together.
        var island = QuillopIsland.BeforeTheMooring.Moved(0, -9);
        // The riders are figures of their own, so the acting Jory and Ysolde can already stand on
        // the island while these two are filmed.
        var ride = new Crossing("Two Quillops", PalmCoast.Mooring.Towards(QuillopIsland.Mooring).Moved(0, 14), metres: 40, seconds: 9, high: 0,
            Ridden(Content.Jory.AtPeace("Jory, riding", begins: Carried.Clings.Name), aside: -1.9f), Ridden(Content.Ysolde.Create("Ysolde, riding", begins: YsoldeMoves.Rides.Name), aside: 1.9f));
        Always(ride.Vessel);
        return Scene("16_Ride",
            (0, Show(ride.Vessel)),
            // Those who act stand behind the camera.
            (0, Jory.Stands(island.Moved(0.7f, 0))),
            (0, Ysolde.Stands(island.Moved(-1.1f, -0.2f))),
            (0, Film(from: ride[2.8f, 2.2f, 7, 0], to: ride[0, 1.4f, 0, 0])),
            (0, Film(from: ride[2.8f, 2.2f, 7, Looks], to: ride[0, 1.4f, 0, Looks], seconds: Looks, CameraManager.EasingTypes.Lerp)),
            (0.6f, Sound("water_hit1", 0.5f)),
            (3, Sound("water_hit2", 0.4f)),
            (Looks, Film(from: ride[-5.2f, 2, 2.4f, Looks], to: ride[-1.2f, 1.6f, -0.3f, Looks])),
            (Looks, Film(from: ride[-5.2f, 2, 2.4f, End], to: ride[-1.2f, 1.6f, -0.3f, End], seconds: End - Looks, CameraManager.EasingTypes.Lerp)),
            (End - 0.6f, Call(ferry.Arrive)),
            (End, Hide(ride.Vessel)));
    }

    /// <summary>
    /// Puts the rider on a Quillop as its child and overwrites the rider's local position, so the
    /// two move as one. With aside at -1.9 and 1.9 the depth becomes -0.76 and 0.76, which sets one
    /// animal 1.52 ahead of the other.
    /// </summary>
    static SceneObject Ridden(SceneObject rider, float aside)
    {
        rider.LocalPosition = new(0, 1.15f, 0.35f);
        return new("Quillop", new(aside, 0, aside * 0.4f)) { new ModelView(Quillops.Model), rider };
    }

    /// <summary>
    /// The viewpoint's effect is switched off at the start and on again at 6.6, well after the
    /// teleport at 4.3. The two calls are a pair: without the second the effect would stay off.
    /// </summary>
    Cutscene TheyLookAtTheSea()
    {
        var edge = SnapjawSight.Outlook.Middle.Moved(0, 2.4f);
        // Turned towards the viewpoint, so the offsets for the whirl are measured along the line
        // of sight. The long shot sinks from 17 to 8 in height and closes from 44 to 29.
        Mark here = edge, whirl = OpenSea.Eye.Towards(SnapjawSight.Outlook.Middle);
        var kelmar = KelmarBeast.GoingRound(OpenSea.Eye.OnGround(), radius: 13);
        Always(kelmar);
        return Scene("18_View",
            (0, ShowTheEagle(false)),
            (0, Jory.Stands(edge.Moved(0.8f, 0))),
            (0, Ysolde.Stands(edge.Moved(-0.9f, -0.4f))),
            (0, Show(kelmar)),
            (0, Film(from: here[-2.4f, 1.8f, 4.2f], to: here[0, 1.6f, 0])),
            (0.4f, Jory.Does(Gestures.LookUp.Name)),
            (1.8f, Film(from: whirl[12, 17, 44], to: whirl[0, 0, 4])),
            (1.8f, Film(from: whirl[-8, 8, 29], to: whirl[0, 1, 0], seconds: 9)),
            (4, Talk(
                Ysolde.Says("There. Round and round. Twenty-six seconds a turn. I've counted.", Worried),
                Jory.Says("I do that. When I can't sleep. Only with sheep, and in bed.", Sad).With(CloseUp(Jory)))),
            (4.1f, Jory.Rests()),
            (4.2f, Talk(
                Ysolde.Says("That's what wrecks the boats. He doesn't even notice them.").With(CloseUp(Ysolde, side: -20)),
                Jory.Says("Then he won't notice ours until we're there.", Happy).With(CloseUp(Jory, side: 20)),
                Ysolde.Says("Let's go and put it together before I think about that.").With(TwoShot(Jory, Ysolde)))),
            (4.3f, Hide(kelmar)),
            (4.3f, Call(events.TeleportToBaseCampAfterView)),
            (6.6f, ShowTheEagle(true)));
    }

    /// <summary>Over the viewpoint, which is behind their heads.</summary>
    static Direction ShowTheEagle(bool isThere) => Call(() => Scenes.Find("SnapjawSight", inactiveToo: true)?.Child("panorama_fx")?.SetActive(isThere));

    /// <summary>
    /// The swap from loose pieces and wreck to mended boat is made at time 0, before the first
    /// shot. Two Film entries with the same time work as a pair: the first sets the opening view,
    /// and the second glides on from there over its seconds.
    /// </summary>
    Cutscene ItIsABoat(BoatInTheMaking pieces)
    {
        Mark boat = Slip;
        return Scene("19_Boat",
            (0, Hide(pieces.Pieces)),
            (0, Hide(props.BoatBroken)),
            (0, Show(props.BoatMended)),
            (0, Jory.Stands(Slip.Moved(1.7f, -5.4f, 25))),
            (0, Ysolde.Stands(Slip.Moved(1, -6.6f, 30))),
            (0, Tobric.Stands(Slip.Moved(2.6f, -3.4f, 205))),
            (0, Film(from: boat[7.2f, 2.2f, -9.6f], to: boat[-0.2f, 1.9f, -2.2f])),
            (0, Film(from: boat[5.7f, 1.7f, -8.3f], to: boat[-0.2f, 1.8f, -2.4f], seconds: 4)),
            (1.6f, Talk(
                Tobric.Says("There she is. Don't lean on her.", VeryHappy),
                Jory.Says("Does she have a name?").With(CloseUp(Jory, side: -20)),
                Tobric.Says("\"Half a Chance\". She was called \"Chance\", but that was before.", Happy).With(CloseUp(Tobric, side: -20)),
                Ysolde.Says("Wonderful.", Worried).With(Jory.Stands(Slip.Moved(3.6f, -4.4f, 215)), CloseUp(Ysolde, side: 40)))),
            (1.7f, Tobric.Stands(People.TobricsPlace)),
            // The next scene begins beside the boat.
            (1.7f, Jory.Stands(Slip.Moved(-4.6f, -13.6f, 15))),
            (1.7f, End));
    }
}
