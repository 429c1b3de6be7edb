using Engine;
using Wyrmbinder;
using static Content.Kelmar.BaseCamp;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;
using static Wyrmbinder.QuestStep;

namespace Content.Kelmar;

/// <summary>A door a yard above the water, a man under a boat, and somebody who comes to see who is splashing.</summary>
public sealed class TheBeach(SeaProps props, People people) : Chapter
{
    static Spot CampSeen => WreckBeach.Totem.Moved(0.5f, 6, 100);
    static Spot BeforeTheHouse => House.Moved(0, 4.4f);

    readonly KelmarSpecificEvents events = props.Events;

    protected override void Write()
    {
        events.tobricToHide = people.Tobric;
        Prologue(AYardTooHigh());

        Quest("00_LookAroundTheBeach", "Somebody is knocking",
            Reach("Somebody is knocking on wood, a good way along the beach. Go and see whether he may come in.", CampSeen),
            NobodyIsAtHome(),
            Pay(gold: 40, experience: 25),
            WhileAtIt(Hide(people.Tobric)));

        Quest("01_DefendTheBaseCamp", "Nobody's home",
            Beat("A fish in boots wants to get into an upturned boat. Ask him to leave.", FishPirate.Duel.Roaming("beachcomber", Beach, easy)),
            SomebodyIsAtHome(),
            Pay(gold: 50, experience: 35),
            WhileAtIt(Hide(people.Tobric)),
            WhenDone(Call(events.DefendBaseCamp_GCA), Show(people.Tobric)));

        Quest("02_GatherCoconuts", "What's for dinner",
            Gather("Tobric has a pot. Bring him four coconuts to put into it. They lie under the palms.", 4,
                Coconuts.Select(static spot => Pickups.Coconut("Coconut", spot.OnGround()))),
            Talk(
                Jory.Says("Four! One had a crab in it. He was ever so angry.", Happy),
                Tobric.Says("Then it's a stew. Sit down.", Happy)),
            Pay(gold: 50, experience: 30));

        var meal = Quest("03_ShareAMeal", "Coconut, with coconut",
            Hear("The stew is ready. Sit down by Tobric's fire.", Fire.Moved(0, -2.6f), ThePotGoesRound()),
            Pay(gold: 40, experience: 25));
        During(meal, new SceneObject("Ysolde_BaseCampForMeal") { from i in Enumerable.Range(0, 3) select Placing.Thing(ShoreThings.Shell, Fire.Around(150 + i * 60, 1.5f), 1.1f) });

        Quest("04_FishWithTobric", "The one that got away",
            Catch("There is a jetty at the pond, and a rod on it. Catch two fish. Tobric doesn't mind which.", 2),
            At(Jetty),
            Hear("Show them to Tobric, at the fire.", Fire.Moved(0, -2.6f), Talk(
                Tobric.Says("Fine fish! Mine was longer.", Happy),
                Ysolde.Says("Which one was yours?"),
                Tobric.Says("The one that got away. It always is."))),
            Pay(gold: 60, experience: 45),
            WhenDone(Call(events.MakePlayerGoIdle), Call(events.ReactivateAfterFishing)));

        Quest("05_ScareTheCrabs", "Guests",
            Do("The stew has brought company. Scare five crabs off the beach before the camp.", 5, GenericTaskTypes.ScareCrabs,
                from i in Enumerable.Range(0, 8) select Critters.Crab(Beach.Middle.Around(45 * i, 4 + i % 2 * 4).OnGround())),
            Talk(
                Ysolde.Says("Five. And that one isn't running.", Worried),
                Jory.Says("Maybe he hasn't seen me.")),
            Beat("One of them doesn't scare. He has seen you.", Crab.Duel.Roaming("shore crab", WreckBeach.Sands, easy)),
            Talk(
                Jory.Says("There's crab in my collar. And in my boots. And some of it's still going.", Worried),
                Tobric.Says("Have a splash, lad. Nothing out there would mind.")),
            Pay(gold: 70, experience: 60));

        events.KelmarFirstBattle = KelmarBeast.First(Surf);
        events.JoryPosAfterBubbles = new("JoryPosAfterBubbles", Surf.Moved(0, -2.4f).OnGround(), Surf.Yaw);
        Always(events.JoryPosAfterBubbles);
        Quest("06_SurviveTheSerpent", "Who is splashing?",
            Reach("The water before the camp is warm. Go in, and wash the crab off.", Surf.Moved(0, -3.4f), within: 3),
            TheWaterLiesStill(),
            Beat("Something has come to see who is splashing. Get out of this alive.", events.KelmarFirstBattle),
            Talk(
                Jory.Says("He only wanted to see who it was!", Worried),
                Ysolde.Says("Now he has. There was a ring on his head.", Worried),
                Tobric.Says("That's Kelmar. He swims in circles to get tired. Hasn't slept for a year, poor fellow."),
                Jory.Says("That's Mister Orvin's ring! We'll have to get it off. With a boat."),
                Tobric.Says("I've got half of one.", Happy)),
            Pay(gold: 120, experience: 90, gems: 1),
            WhileAtIt(Call(() => props.Storm.SetActive(Story["06_SurviveTheSerpent"].StepsCompleted > 0))),
            WhenDone(Hide(props.Storm), Call(events.StopRainImmediately), Call(events.RestorePlayer), Call(events.SurviveKelmar1_GCA)));
    }

    static IEnumerable<Spot> Coconuts =>
    [
        Yard.Middle.Moved(-12.4f, -3), Yard.Middle.Moved(12.2f, 3), Yard.Middle.Moved(-11.4f, 11), Shallows.At(-54, 60), Shallows.At(-12, 62), Shallows.At(4, 62), Shallows.At(-80, 60),
    ];

    Cutscene AYardTooHigh()
    {
        Mark door = WreckBeach.Door.On(Floor.Level(1.6f)), shore = WreckBeach.Start, gear = WreckBeach.Gear;
        var light = new SceneObject("Door to the sea", door.At, door.Yaw, active: false) { Glimmers.Halo("Light", radius: 1.5f), EffectKit.Motes(0x8FE6FF, rate: 30, width: 1.6f, speed: 0.6f, size: 0.2f) };
        var (first, second) = (Spray.Burst(2), Spray.Burst(2.2f));
        Always(light, new SceneObject("Two splashes", door[0, -1.6f, 0]) { Spray.Place("First", first, x: 0.5f), Spray.Place("Second", second, x: -0.6f, z: 0.8f) });
        return Scene("00_Door",
            (0, ComeBackAt("TP_WreckBeach")),
            (0, Call(static () => ShowGear(false))),
            (0, Jory.Stands(WreckBeach.Start.Moved(0.7f, -3.4f))),
            (0, Ysolde.Stands(WreckBeach.Start.Moved(-0.8f, -4))),
            (0, Film(from: door[5, 0.4f, 9], to: door[0, 0.1f, 0])),
            // Not before he has left it: the game may have begun there.
            (0.4f, Call(events.KelmarPrologueStart)),
            (0.4f, Call(events.KelmarPrologueHide)),
            (1.2f, Show(light)),
            (1.2f, Film(from: door[2.6f, 0, 6], to: door[0, 0, 0], seconds: 4)),
            (2.2f, Talk(Orvin.Says("Your door! It opens a hand's breadth above the beach. Or a yard. Or above the...", Happy))),
            (2.5f, Tell(first.Owner, nameof(Particles.Play))),
            (2.5f, Sound("water_hit1")),
            (3.3f, Tell(second.Owner, nameof(Particles.Play))),
            (3.3f, Sound("water_hit0", 0.8f)),
            (4.6f, Hide(light)),
            (5.2f, Film(from: shore[-2.6f, 1.3f, 5], to: shore[0, 1.1f, -2])),
            (5.2f, Jory.Walks(WreckBeach.Start.Moved(0.7f, 0), seconds: 2.4f, "Pla_walk")),
            (5.2f, Ysolde.Walks(WreckBeach.Start.Moved(-0.8f, -0.4f), seconds: 2.6f, "Ysolde_Walk")),
            (7.9f, Talk(
                Ysolde.Says("A yard. Above the water.", Angry).With(CloseUp(Ysolde, side: 20)),
                Jory.Says("It was a lovely soft landing. I drank some of it.", VeryHappy).With(CloseUp(Jory, side: -20)),
                Ysolde.Says("Where is your sword?").With(TwoShot(Jory, Ysolde)),
                Jory.Says("Stuck in the door. It doesn't like iron. It made a noise like my uncle.", Worried))),
            (8, Jory.Stands(WreckBeach.Gear.Moved(0.3f, 1.6f, 180))),
            (8, Ysolde.Stands(WreckBeach.Gear.Moved(-1.2f, 2.2f, 170))),
            (8, Film(from: gear[3.2f, 1.6f, 4.4f], to: gear[0.6f, 0.8f, 0])),
            (8.8f, Talk(
                Jory.Says("Look, a ship! Somebody left it lying about. With a sword in the barrel, and a lid with a handle."),
                Ysolde.Says("That's a shield.").With(CloseUp(Ysolde, side: -20)),
                Jory.Says("Even better!", VeryHappy).With(Jory.Does(Gestures.Stoop.Name)))
                .Then(Call(static () => ShowGear(true)), Call(ShowTheCamp), Call(events.KelmarPrologueEnd))));
    }

    void ShowTheCamp()
    {
        // All but Tobric, who is not at home.
        foreach (var thing in (SceneObject?[])[events.fishingSpotToHide, events.boatToHide, Scenes.Find("Ysolde_BaseCampForMeal", inactiveToo: true)]) thing?.SetActive(true);
    }

    static void ShowGear(bool isThere)
    {
        foreach (var part in (SceneObject?[])[WorldGame.Instance?.Player?.Sword, WorldGame.Instance?.Player?.Shield]) part?.SetActive(isThere);
    }

    Cutscene NobodyIsAtHome()
    {
        Mark here = CampSeen, house = House;
        var pirate = Extra(FishPirate.Fighter, "A pirate who knocks", FishPirate.Fighter.Manner.Rest);
        return Scene("00_Knocking",
            (0, pirate.Stands(House.Moved(0.4f, 3.4f, 180))),
            (0, Jory.Stands(CampSeen.Moved(0.7f, -0.4f))),
            (0, Ysolde.Stands(CampSeen.Moved(-0.8f, 0))),
            (0, Film(from: house[5.4f, 2.2f, 9], to: house[0, 1.2f, 1])),
            (0.4f, Sound(ThingSounds.Wood.Name)),
            (0.8f, Sound(ThingSounds.Wood.Name)),
            (1.2f, Sound(ThingSounds.Wood.Name)),
            (1.6f, Talk(
                Tobric.Says("Nobody's home!", Worried),
                Jory.Says("Oh. What a shame.", Sad).With(CloseUp(Jory, side: 20)),
                Ysolde.Says("Jory.").With(CloseUp(Ysolde, side: -20)),
                Jory.Says("What? ... Oh!"))),
            (1.7f, pirate.Vanishes()),
            (1.7f, End));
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
                Tobric.Says("Because it's no good on top of it. Somebody has walked off with the keel.", Sad),
                Ysolde.Says("Walked?").With(CloseUp(Ysolde, side: 20)),
                Tobric.Says("Sideways. It's a long story, and there's a fish in it. You're wet. Are you hungry?", Happy).With(CloseUp(Tobric, side: -15)))),
            (0.9f, Tobric.Stands(People.TobricsPlace)),
            (0.9f, End));
    }

    Cutscene ThePotGoesRound()
    {
        Mark fire = Fire;
        return Scene("03_Meal",
            (0, Tobric.Stands(People.TobricsPlace)),
            (0, Jory.Stands(Fire.Moved(0.9f, -1.8f, -20))),
            (0, Ysolde.Stands(Fire.Moved(-1.2f, -1.7f, 30))),
            (0, Film(from: fire[4.4f, 1.9f, -2.6f], to: fire[-0.2f, 0.9f, 0])),
            (0, Film(from: fire[3.4f, 1.6f, -3.2f], to: fire[-0.2f, 1, 0], seconds: 6)),
            (1, Talk(
                Tobric.Says("So I had him on the line, from here to the point. Eyes like dinner plates."),
                Jory.Says("What did you do?", Worried).With(CloseUp(Jory, side: 20)),
                Tobric.Says("Well, he had me, you see. I let go first. That's manners.", Happy).With(CloseUp(Tobric, side: -20)),
                Ysolde.Says("How long was he?").With(CloseUp(Ysolde, side: 20)),
                Tobric.Says("I never saw where he stopped.", Worried).With(CloseUp(Tobric, side: 15)),
                Ysolde.Says("He isn't joking, Jory. Look at his hands.", Worried).With(TwoShot(Jory, Ysolde)))));
    }

    Cutscene TheWaterLiesStill()
    {
        Mark surf = Surf;
        var bubbles = Spray.Foam(1.2f, rate: 26);
        bubbles.Emits = false;
        Always(new SceneObject("Bubbles", surf[0.4f, 0.3f, 7]) { Spray.Place("Bubbles", bubbles) });
        return Scene("06_Bubbles",
            (0, Jory.Stands(Surf.Moved(0, -0.6f))),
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
            (3.6f, Talk(
                Ysolde.Says("Jory. Those aren't yours. Walk backwards.", Worried).With(CloseUp(Ysolde, side: 20)),
                Jory.Says("Whose are they, then?", Worried).With(CloseUp(Jory, side: -20)))),
            (3.7f, Call(events.RestoreJoryPosAfterBubbles)),
            (3.7f, Call(events.ActivateFirstKelmarBattle)));
    }
}
