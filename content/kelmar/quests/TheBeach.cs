using Engine;
using Wyrmbinder;
using static Content.Kelmar.BaseCamp;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.GameCenterAchievements.AchievementType;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;
using static Wyrmbinder.QuestStep;

namespace Content.Kelmar;

/// <summary>A door a yard above the water, a man under a boat, and somebody who comes to see who is splashing.</summary>
public sealed partial class TheBeach(SeaProps props, People people) : Chapter
{
    static Spot CampSeen => Shallows.At(-90, 55, 90);
    static Spot BeforeTheHouse => House.Moved(0, 4.4f);

    readonly KelmarSpecificEvents events = props.Events;
    readonly SceneObject inThePot = new("The stew", Fire.OnGround(1.36f), active: false) { Nuts(0.14f, 0.1f) };

    protected override void Write()
    {
        events.tobricToHide = people.Tobric;
        Prologue(AYardTooHigh());

        Quest("00_LookAroundTheBeach", "Somebody is knocking",
            Reach("Somebody is knocking on wood, a good way along the beach. Go and see whether he may come in.", CampSeen, within: 10),
            NobodyIsAtHome(),
            Pay(gold: 40, experience: 10),
            WhileAtIt(Hide(people.Tobric)));

        Quest("01_DefendTheBaseCamp", "Nobody's home",
            Beat("A fish in boots wants to get into an upturned boat. Ask him to leave.", PirateDuels.Beachcomber.Roaming("beachcomber", Beach, easy)),
            SomebodyIsAtHome(),
            Pay(gold: 100, experience: 15), Earns(DefendBaseCamp_ID),
            WhileAtIt(Hide(people.Tobric)),
            WhenDone(Call(events.DefendBaseCamp_GCA), Show(people.Tobric)));

        var dinner = Quest("02_GatherCoconuts", "What's for dinner",
            Gather("Tobric has a pot. Bring him four coconuts to put into it. They lie under the palms.", 4,
                Coconuts.Select(static spot => Pickups.Coconut("Coconut", spot.OnGround()))),
            Talk(
                Jory.Says("Four! One had a crab in it. He was ever so angry.", Happy),
                Ysolde.Says("Then it's a stew. The fire is beside the boat with the door in it.")),
            Pay(gold: 110, experience: 30));

        During(dinner, Coconuts.Select(static spot => TeachesToPick(spot)));

        Always(inThePot);
        var bowls = props.Things.Ysolde_BaseCampForMeal = new("Ysolde_BaseCampForMeal")
        {
            from i in Enumerable.Range(0, 3) select Placing.Thing(SeaFinds.CoconutBowl, Fire.Around(150 + i * 60, 1.5f)),
        };
        var meal = Quest("03_ShareAMeal", "Coconut, with coconut",
            Hear("The stew is ready. Sit down by Tobric's fire.", Fire.Moved(0, -2.6f), ThePotGoesRound()),
            Pay(gold: 40, experience: 10));
        During(meal, bowls);
        Restore(meal, Show(inThePot));

        Quest("04_FishWithTobric", "The one that got away",
            Catch("There is a jetty at the pond, and a rod on it. Catch two fish. Tobric doesn't mind which.", 2),
            At(Jetty),
            Hear("Show them to Tobric, at the fire.", Fire.Moved(0, -2.6f), HeHadALongerOne()),
            Pay(gold: 60, experience: 20),
            WhenDone(Call(events.MakePlayerGoIdle), Call(events.ReactivateAfterFishing)));

        Quest("05_ScareTheCrabs", "Guests",
            Do("The stew has brought company. Scare five crabs off the beach before the camp.", 5, GenericTaskTypes.ScareCrabs,
                from i in Enumerable.Range(0, 8) select Critters.Crab(Beach.Middle.Around(45 * i, 4 + i % 2 * 4).OnGround())),
            Talk(
                Ysolde.Says("Five. The sixth has stopped at the wreck. He's rather large.", Worried),
                Jory.Says("He's waving!", Happy)),
            Beat("One of them doesn't scare. He stands before the wreck, and waves.", CrabDuels.Shore.Roaming("shore crab", WreckBeach.Sands, easy)),
            Talk(
                Jory.Says("There's crab in my collar. And in my boots. And some of it's still going.", Worried),
                Ysolde.Says("You smell like the stew. Go and wash. The sea is the wet part."),
                Jory.Says("Tobric says nothing out there would mind.", Happy)),
            Pay(gold: 110, experience: 25), ReadyForABoss);

        events.KelmarFirstBattle = KelmarBeast.First(Surf);
        events.JoryPosAfterBubbles = new("JoryPosAfterBubbles", Surf.Moved(0, -2.4f).OnGround(), Surf.Yaw);
        Always(events.JoryPosAfterBubbles);
        var serpent = Quest("06_SurviveTheSerpent", "Who is splashing?",
            Reach("The water before the camp is warm. Go in, and wash the crab off.", Surf.Moved(0, -1), within: 6),
            TheWaterLiesStill(),
            Beat("Something has come to see who is splashing. Get out of this alive.", events.KelmarFirstBattle),
            HeHasSeenEnough(),
            Pay(gold: 120, experience: 45, gems: 1), Earns(SurviveKelmar_ID),
            WhileAtIt(Call(() => props.Storm.SetActive(Story["06_SurviveTheSerpent"].StepsCompleted > 0))),
            WhenDone(Hide(props.Storm), Call(events.StopRainImmediately), Call(events.RestorePlayer), Call(events.SurviveKelmar1_GCA)));
        serpent.Steps[0].ObjectToReach!.Add(new WadingWillDo());
        After(serpent, CrabDuels.LateGuest.Roaming("late guest", WreckBeach.Sands, easy));
    }

    static IEnumerable<Spot> Coconuts =>
    [
        Yard.Middle.Moved(-12.4f, -3), Yard.Middle.Moved(-13, -5.6f), Yard.Middle.Moved(12.2f, 3), Yard.Middle.Moved(13, 0.4f), Yard.Middle.Moved(-11.4f, 11), Yard.Middle.Moved(-12, 8.4f),
    ];

    Cutscene NobodyIsAtHome()
    {
        Mark here = CampSeen, house = House;
        var manner = FishPirate.Fighter.Manner;
        var pirate = Extra(FishPirate.Fighter.Body("A pirate who knocks", moves: PirateMoves.Kick), manner.Rest.Name, manner.Walk.Name);
        return Scene("00_Knocking",
            (0, pirate.Stands(House.Moved(0.95f, 2.9f, 180))),
            (0, Jory.Stands(CampSeen.Moved(0.7f, -0.4f))),
            (0, Ysolde.Stands(CampSeen.Moved(-0.8f, 0))),
            (0, Film(from: house[5.4f, 2.2f, 9], to: house[0, 1.2f, 1])),
            (0.5f, pirate.Does($"{PirateMoves.Kick}_attack")),
            (0.82f, Sound(ThingSounds.Wood.Name)),
            (0.82f, Shake(ShakeTypes.Random, 0.03f, seconds: 0.2f)),
            (1.8f, pirate.Rests()),
            (2.2f, Talk(
                Tobric.Says("Nobody's home!", Worried),
                Jory.Says("Oh. What a shame.", Sad).With(CloseUp(Jory, side: 20)),
                Ysolde.Says("Jory.").With(CloseUp(Ysolde, side: -20)),
                Jory.Says("What? ... Oh!"))),
            (2.3f, pirate.Vanishes()),
            (2.3f, End));
    }

    Cutscene SomebodyIsAtHome()
    {
        Mark house = House;
        return Scene("01_Tobric",
            (0, Tobric.Stands(House.Moved(0.3f, 3.6f))),
            (0, Jory.Stands(BeforeTheHouse.Moved(0.9f, 1.8f, 190))),
            (0, Ysolde.Stands(BeforeTheHouse.Moved(-0.9f, 2.1f, 170))),
            (0, Film(from: house[4, 1.8f, 8.4f], to: house[0.2f, 1.2f, 4])),
            (0.8f, Talk(
                Tobric.Says("Tobric. I'd shake hands, but this one has been inside a cod.", Happy).With(CloseUp(Tobric, side: 20)),
                Jory.Says("Why do you live under a boat?").With(CloseUp(Jory, side: -20)),
                Tobric.Says("Because it's no good on top of it. Somebody has walked off with the keel.", Sad).With(CloseUp(Tobric, side: 20)),
                Ysolde.Says("Walked?").With(CloseUp(Ysolde, side: 20)),
                Tobric.Says("Sideways. It's a long story. Bring four coconuts from under the palms, and you'll hear it.", Happy).With(CloseUp(Tobric, side: -15)))),
            (0.9f, Tobric.Stands(People.TobricsPlace)),
            (0.9f, End));
    }

    Cutscene ThePotGoesRound()
    {
        const float Drops = 1.5f, Sits = Drops + 1.5f;
        Mark fire = Fire;
        SceneObject brought = new("Four coconuts", active: false) { Nuts(0.13f, 0.12f) }, hers = Bowl("Ysolde's bowl"), his = Bowl("Jory's bowl");
        var splash = Spray.Burst(0.3f);
        var served = props.Things.Ysolde_BaseCampForMeal!;
        Always(brought, hers, his, new SceneObject("What drops into the pot", fire[0, 1.35f, 0]) { Spray.Place("Splash", splash) });
        return Scene("03_Meal",
            (0, Tobric.Stands(People.TobricsPlace)),
            (0, Hide(served)),
            (0, JoryPutsUpHisArms),
            (0, Jory.Stands(Fire.Moved(0.85f, -0.95f, -42))),
            (0, Ysolde.Stands(Fire.Moved(2.1f, -1.5f, -60))),
            (0, Jory.Cradles(brought)),
            (0, Film(from: fire[-2.3f, 1.6f, -1.9f], to: fire[0.5f, 1.15f, -0.6f])),
            (Drops, Jory.Does(Crafts.Fits.State)),
            (Drops + 0.4f, Hide(brought)),
            (Drops + 0.4f, Show(inThePot)),
            (Drops + 0.4f, Tell(splash.Owner, nameof(Particles.Play))),
            (Drops + 0.4f, Sound("water_hit0", 0.5f)),

            (Sits, Jory.Stands(OnABench(JorysBench))),
            (Sits, Jory.FreesHisHand()),
            (Sits, Jory.Holds(his)),
            (Sits, Jory.Does(Gestures.Sup.Name)),
            (Sits, Ysolde.Stands(OnABench(YsoldesBench))),
            (Sits, Ysolde.Holds(hers)),
            (Sits, Ysolde.Does(Gestures.Sup.Name)),
            // Across the fire, with the sea behind it. Past the pot one sees who tells the story.
            (Sits, Film(from: fire[0.4f, 1.8f, -5.8f], to: fire[-0.3f, 0.9f, 0.4f])),
            (Sits, Film(from: fire[-0.2f, 1.6f, -5], to: fire[-0.3f, 0.8f, 0.4f], seconds: 6)),
            (Sits + 1.4f, Talk(
                Tobric.Says("So I had him on the line, from here to the point. Eyes like dinner plates."),
                Tobric.Says("Or he had me. I let go first. That's manners.", Happy).With(CloseUp(Tobric, side: -20)),
                Ysolde.Says("How long was he?").With(CloseUp(Ysolde, side: 20)),
                Tobric.Says("I never saw where he stopped.", Worried).With(CloseUp(Tobric, side: -20, away: 1.9f)),
                Ysolde.Says("He isn't joking, Jory.", Worried).With(CloseUp(Ysolde, side: -20)),
                Tobric.Says("There's a rod on the jetty, at the pond. He isn't in there. I looked.", Happy).With(CloseUp(Tobric, side: -20)))
                .Then(Hide(his), Hide(hers), Show(served), Jory.Stands(Fire.Moved(0.9f, -1.8f, -20)), Ysolde.Stands(Fire.Moved(-1.2f, -1.7f, 30)))));
    }

    static SceneObject Bowl(string name) => new(name, active: false) { new ModelView(SeaFinds.CoconutBowl) };

    /// <summary>Whoever sits has his feet on the ground of a lower seat.</summary>
    static Mark OnABench(Spot bench)
    {
        Mark seat = bench.Moved(0, 0.05f);
        return new(seat[0, 0.17f, 0], seat.Yaw);
    }

    static IEnumerable<SceneObject> Nuts(float apart, float size) =>
        from i in Enumerable.Range(0, 4) select new SceneObject("Nut", PropKit.Around(i * 90 + 20, apart, i % 2 * 0.03f), yaw: i * 70, scale: new(size / 0.25f)) { new ModelView(SeaFinds.WholeCoconut) };

    Cutscene HeHadALongerOne()
    {
        Mark fire = Fire;
        var other = Extra(FishOnLegs.OnItsWay());
        var fish = Creel.Fish("A fish for Tobric", isActive: false);
        Always(fish);
        return Scene("04_Fish",
            (0, Tobric.Stands(People.TobricsPlace)),
            (0, Jory.FreesHisHand()),
            (0, Jory.Stands(Fire.Moved(0.9f, -1.8f, -20))),
            (0, Ysolde.Stands(Fire.Moved(-1.2f, -1.7f, 30))),
            (0, Jory.Holds(fish)),
            (0, Film(from: fire[3.6f, 1.5f, 0.4f], to: fire[0.1f, 1.1f, -1.7f])),
            (0.3f, Jory.Does(Gestures.HoldUp.Name)),
            (1.4f, Talk(
                Tobric.Says("A fine fish! Mine was longer.", Happy).With(CloseUp(Tobric, side: -20)),
                Ysolde.Says("Which one was yours?").With(CloseUp(Ysolde, side: -25)),
                Tobric.Says("The one that got away. It always is.", Sad).With(CloseUp(Tobric, side: -20)),
                Ysolde.IsHeard("The other one is walking off to the beach. There are crabs under it.", Worried).With(
                    other.Stands(Fire.Moved(-2.6f, -3.2f, -70)), other.Slides(Fire.Moved(-9, -1), seconds: 9),
                    Film(from: fire[-4, 0.7f, -6], to: fire[-3.8f, 0.4f, -2.8f]), Film(from: fire[-5, 0.7f, -5.8f], to: fire[-6.4f, 0.4f, -1.9f], seconds: 6)))
                .Then(Hide(fish), other.Vanishes())));
    }

    Cutscene TheWaterLiesStill()
    {
        Mark surf = Surf;
        var bubbles = Spray.Foam(1.2f, rate: 26);
        bubbles.Emits = false;
        var his = new SceneObject("His bubbles", surf[0, 0, -0.4f], active: false) { new Afloat(), Spray.Place("His bubbles", Spray.Foam(0.5f, rate: 14)) };
        Always(his, new SceneObject("Bubbles", surf[0.4f, 0, 7]) { new Afloat(), Spray.Place("Bubbles", bubbles) });
        return Scene("06_Bubbles",
            (0, Hide(props.Storm)),
            (0, Jory.Stands(Surf.Moved(0, -0.4f))),
            (0, Show(his)),
            (0, Ysolde.Stands(Surf.Moved(-2.4f, -7))),
            (0, Film(from: surf[2.8f, 1.1f, 3.8f], to: surf[0, 1, -1])),
            (0.4f, Jory.Does(Gestures.Stoop.Name)),
            (0.6f, Call(events.PlayKelmarSoundBubbles)),
            (1.8f, Talk(Jory.Says("It's lovely! There are bubbles!", VeryHappy))),
            (1.9f, Show(props.Storm)),
            (1.9f, Jory.Rests()),
            (1.9f, Tell(bubbles.Owner, nameof(Particles.Play))),
            (1.9f, Film(from: surf[-1.4f, 1.9f, -3.4f], to: surf[0.3f, 0.4f, 7])),
            (2.2f, Call(events.PlayKelmarSoundBubbles)),
            (2.2f, Shake(ShakeTypes.Random, 0.03f, seconds: 2, rise: 0.8f)),
            (4.4f, Jory.Stands(Surf.Moved(0, -0.6f, 180))),
            (4.4f, Talk(
                Ysolde.Says("Jory. Those bubbles aren't yours. Walk towards me.", Worried).With(CloseUp(Ysolde, side: 20)),
                // He is the only one who doesn't see what is behind him.
                Jory.Says("Whose are they, then?", Happy).With(Film(from: surf[1.5f, 1.8f, -4], to: surf[0.1f, 0.7f, 6])))),
            (4.5f, Hide(his)),
            (4.5f, Tell(bubbles.Owner, nameof(Particles.Stop))),
            (4.5f, Call(events.RestoreJoryPosAfterBubbles)),
            (4.5f, Call(events.ActivateFirstKelmarBattle)));
    }

    Cutscene HeHasSeenEnough()
    {
        var ashore = Surf.Moved(0, -7, 180);
        Mark here = ashore;
        return Scene("06_Ring",
            (0, Hide(props.Storm)),
            (0, Jory.Stands(ashore.Moved(0.6f, 0))),
            (0, Ysolde.Stands(ashore.Moved(-0.9f, 0.5f, 20))),
            (0, Tobric.Stands(ashore.Moved(0.3f, 7.4f, 180))),
            (0, Film(from: here[-1.6f, 1.5f, 4.6f], to: here[-0.1f, 1, 0])),
            (0.8f, Talk(
                Jory.Says("He only wanted to see who it was!", Worried),
                Ysolde.Says("Now he has. There was a ring on his head.", Worried).With(CloseUp(Ysolde, side: 20)))),
            (1, Tobric.Walks(ashore.Moved(0.1f, 2.6f, 180), seconds: 2.1f)),
            (1, Film(from: here[2, 1.6f, -2.2f], to: here[0, 1.1f, 2.6f])),
            (3.3f, Talk(
                Tobric.Says("That's Kelmar. He swims in circles to get tired. Hasn't slept for a year, poor fellow.", Sad).With(CloseUp(Tobric, side: 20)),
                Jory.Says("That's Mister Orvin's ring! We'll have to get it off. With a boat.").With(CloseUp(Jory, side: -20)),
                Tobric.Says("I've got half of one.", Happy).With(CloseUp(Tobric, side: 20)),
                Ysolde.Says("Which half?").With(CloseUp(Ysolde, side: 20)),
                Tobric.Says("The top. But somebody keeps posting me maps. Along the palms, in the east.", Happy).With(CloseUp(Tobric, side: -20)))),
            (3.4f, Tobric.Stands(People.TobricsPlace)),
            (3.4f, End));
    }
}
