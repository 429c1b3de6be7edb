using Engine;
using Wyrmbinder;
using static Content.Skae.AshRoad;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.Character;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;
using static Wyrmbinder.QuestStep;

namespace Content.Skae;

/// <summary>Two strangers without a sword between them come down an ash road, and find a gentleman up a pole.</summary>
public sealed class TheAshRoad(SkaeSpecificEvents events, FireProps props) : Chapter
{
    /// <summary>Somebody lies beside the road who no longer needs what he has on.</summary>
    static Spot Fallen => Start.Moved(2.6f, 7, 200);
    static Spot OnTheWay => Start.Moved(0.6f, 4);
    /// <summary>Where Orvin's door opens.</summary>
    static Spot Sill => Start.Moved(0, -3.6f);
    /// <summary>Where the second hound has his nose on the road. From the pole one sees his light.</summary>
    static Spot Track => CinderRoads.Main.Near(Cinders.At(33, 150)).Towards(Pole);
    /// <summary>Over the lava, looking at the volcano behind it.</summary>
    static Spot Lake => Cinders.At(128, 63).Towards(Eyrie.Nest).On(Floor.Level(LavaFields.Lava.Level));

    protected override void Write()
    {
        Prologue(TheWarmDoor());

        SceneObject bats = Bats.Swarm("BatsGarrow", Pole.OnGround(5.4f), count: 4), there = Trigger(HeIsPolite());
        var rescue = Quest("00_InvestigateArea", "A cry for help, with manners",
            Beat("Something with embers in its throat has smelled you. Drive it off the ash road.",
                HoundDuels.First.Roaming("ember", AshRoad.Embers, easy)),
            Talk(
                Jory.Says("It was hot all the way through. Like a pie.", Worried),
                Ysolde.Says("Listen."),
                Garrow.IsHeard("I say! When it is quite convenient! Up here!", Worried),
                Ysolde.Says("South of the road, twenty-six paces. I don't like the \"up\".")),
            Shoot("A gentleman sits on a pole among bats. Borrow his bow, and shoot five of them off him.", 5, ID.VampireBat, bats, there),
            At(Rescue),
            Pay(gold: 70, experience: 30),
            WhenDone(Call(events.QuitBowAndPlayCutscene)));
        props.Camp.Get<SkaeBaseCampHandler>()?.FirstQuest = rescue;
        // Who leaves while Garrow climbs down has not been given it yet.
        Restore(rescue, Call(static () => Wyrmbinder.Ysolde.BowDiscovered = true));
        var things = props.Things;
        (things.BatsGarrow, things.GarrowIsSaved) = (bats, HeClimbsDown());
        things.Garrow_WithBats = new("Garrow_WithBats") { Content.Garrow.Perched(Pole.OnGround(SiegeTowers.Seat), Pole.Yaw, "Garrow") };
        things.Garrow_BaseCamp = new("Garrow_BaseCamp") { Content.Garrow.Create(ForgeCamp.GarrowsPlace.OnGround(), ForgeCamp.GarrowsPlace.Yaw) };
        things.BatRescueMarker = new("BatRescueMarker", Rescue.OnGround(), Rescue.Yaw);
        things.bowCam = new("bowCam", Rescue.Moved(0.8f, -1.6f).OnGround(1.7f), Rescue.Yaw);
        Always(
            // He is hard to see against the smoke.
            Fires.Brazier(Pole.Moved(1.7f, 1.1f)), Fires.Brazier(Pole.Moved(-2.4f, 1.3f)),
            things.Garrow_WithBats, things.BatRescueMarker, things.bowCam, new("NPCs") { Content.Orvin.Create(), things.Garrow_BaseCamp });

        Quest("01_TalkToGarrow", "Siege, retired",
            Hear("Garrow has gone ahead to his camp, down the road to the east. Hear what he has to say.",
                ForgeCamp.InEarshot, TheSiegeIsOver()),
            Pay(gold: 70, experience: 25));

        var second = HoundDuels.Second.Roaming("second ember", Track.OnGround(), Track.Yaw, easy);
        Quest("02_CollectLostArrows", "Twenty-three short",
            Gather("Ysolde has eyes for every arrow. Pick up five that lie about the pole on the ash road.", 5,
                AshRoad.Arrows.Select(static spot => Pickups.Arrow("Arrow", spot.OnGround()))),
            Talk(
                Ysolde.Says("Five. I shot twenty-eight."),
                Jory.Says("You counted them?"),
                Ysolde.Says("You didn't?"),
                Jory.Says("Twenty-three short. Is that one, over there? With the light on?", Worried).Of(BeastOf(second, height: 1))),
            Beat("It isn't an arrow. Another of those hot dogs has come along the ash road.", second),
            Talk(
                Jory.Says("I think he was only looking for the first one.", Sad),
                Ysolde.Says("He has found him. Come along. Garrow wanted something broken.")),
            Pay(gold: 90, experience: 30));
    }

    /// <summary>Who comes along the road or straight to the pole begins the scene. It is there as long as the step that it is handed to.</summary>
    SceneObject Trigger(Cutscene scene) => Passing("00_UnderThePole", Rescue.Moved(0, 8), within: 10, scene);

    Cutscene TheWarmDoor()
    {
        Mark road = OnTheWay, sill = Sill, lake = Lake, fallen = Fallen, volcano = OnTheWay.Towards(Eyrie.Nest);
        Always(FallenKnight.Sitting(Fallen, out var gear));
        // Jory has it on from then on.
        gear.SetActive(false);
        var (door, bird) = (DoorInTheAir.Create(sill), SkaePasses.Create(volcano[0, 15, 40], volcano.Yaw));
        Always(door, bird);
        return Scene("00_Ash",
            (0, Event(CutscenesManager.CutsceneFlowEventTypes.lockCutscene)),
            (0, Call(events.InitialFaderSkae)),
            (0, HasGear(false)),
            (0, Show(gear)),
            (0, Call(events.PlayPrologueMusic)),
            (0, ComeBackAt("TP_AshRoad")),
            // Nobody sees them before they step out of its light.
            (0, Jory.Stands(Sill.Moved(0, -0.7f))),
            (0, Ysolde.Stands(Sill.Moved(-0.1f, -1.2f))),
            (0, Film(from: lake[2, 22, -12], to: Eyrie.Nest.OnGround(-56))),
            (0, Film(from: lake[0, 11, 1], to: Eyrie.Nest.OnGround(-22), seconds: 6)),
            (1.4f, Talk(Caption("The Cinders. Nobody has put them out."))),

            (1.5f, Show(door)),
            (1.5f, Film(from: sill[1.8f, 0.7f, 5.2f], to: sill[0, 1.2f, 0])),
            (1.6f, Call(() => EffectsManager.IfAny?.AddLightPofEffect(sill[0, 1, 0.3f]))),
            (1.6f, Sound("orvin")),
            (2.65f, Call(() => EffectsManager.IfAny?.AddLightPofEffect(sill[0, 1, 0.5f]))),
            // On the threshold, and not half way through the light.
            (2.7f, Jory.Stands(Sill.Moved(0, 0.45f))),
            (2.8f, Jory.Walks(OnTheWay.Moved(0.7f, 0), seconds: 4.4f, "Pla_walk")),
            (3.9f, Ysolde.Stands(Sill.Moved(-0.1f, 0.45f))),
            (4, Ysolde.Walks(OnTheWay.Moved(-0.8f, -0.7f), seconds: 4, "Ysolde_Walk")),
            (4, Film(from: road[-2, 1.5f, 4.6f], to: road[0, 1, -1], seconds: 4)),
            (7.8f, Talk(
                Jory.Says("Mister Orvin said this was the warm door.", Happy).With(CloseUp(Jory)),
                Ysolde.Says("It's snowing."),
                Jory.Says("That isn't snow.", Worried).With(Jory.Does(Gestures.LookUp.Name)),
                Ysolde.Says("No. And where is your sword?").With(CloseUp(Ysolde)),
                Jory.Says("The door doesn't like iron. It's all on the other side. In a heap. I heard it.", Sad).With(
                    CloseUp(Jory, side: -25), Call(() => door.Get<Animator>()?.Play("Shuts")), Sound(ThingSounds.Wood.Name)))),
            (7.9f, Hide(door)),
            (7.9f, Show(bird)),
            (7.9f, Call(events.ShakeCamAndSkaeCry)),
            (7.9f, Film(from: volcano[0.4f, 1.9f, -5.4f], to: Eyrie.Nest.OnGround(10))),
            (9.5f, Ysolde.Does(Gestures.LookUp.Name)),
            (11.2f, Hide(bird)),
            (11.2f, TwoShot(Jory, Ysolde)),
            (11.2f, Talk(
                Jory.Says("Was that a goose?", Worried),
                Ysolde.Says("Twenty-two paces from wing to wing. No."))),
            (11.3f, Jory.Stands(Fallen.Moved(0.5f, 1.9f, 180))),
            (11.3f, Ysolde.Stands(Fallen.Moved(1.3f, 2.6f, 190))),
            (11.3f, Film(from: fallen[-3.2f, 1.5f, 2.2f], to: fallen[0.4f, 0.7f, 1.2f])),
            (12, Talk(
                Jory.Says("Excuse me, sir. Are you using that shield?"),
                Ysolde.Says("He says no.").With(CloseUp(Ysolde, side: -35)),
                Jory.Says("Thank you. I'll bring it back. What knots, though! Who ties a boot like that?", Happy).With(Jory.Does(Gestures.Stoop.Name))
                .With(Film(from: fallen[1.9f, 0.85f, 0], to: fallen[0.5f, 1.05f, 1.9f])))
                // He goes on with the road before him.
                .Then(Hide(gear), HasGear(true), Jory.Stands(OnTheWay.Towards(Rescue)),
                    Ysolde.Stands(OnTheWay.Moved(-1.6f, -0.6f)), Call(events.SkaePrologueEnd))));
    }

    Cutscene HeIsPolite()
    {
        Mark pole = Pole, here = Rescue;
        return Scene("00_Pole",
            (0, Jory.Stands(Rescue.Moved(1.6f, -0.6f))),
            (0, Ysolde.Stands(Rescue)),
            (0, Film(from: here[1.8f, 1.2f, -3.6f], to: pole[0, 3.6f, 0])),
            (0, Film(from: pole[2.2f, 2.4f, 7.5f], to: pole[0, 3.5f, 0], seconds: 3.4f)),
            (3, Talk(
                Garrow.Says("Good evening. Forgive me if I don't get up.", Worried),
                Jory.Says("Are those your bats?").With(CloseUp(Jory, side: 30)),
                Garrow.Says("They are rather of the opinion that I am theirs.", Worried).With(
                    Film(from: pole[1.9f, 4.6f, 2.9f], to: pole[0, 4.9f, 0])),
                Garrow.Says("There is a bow at the foot of the pole. I would be no end obliged."),
                Ysolde.Says("Has anybody counted them? No. Of course not. Give me that.", Angry).With(CloseUp(Ysolde, side: 28)))
                .Then(Call(events.PlayTempMusic), Call(static () => Scenes.FindFirst<YsoldesBowManager>()?.EnableBowsBack()), Call(events.EnableYsoldeBow))));
    }

    Cutscene HeClimbsDown()
    {
        Mark pole = Pole;
        var foot = Pole.Moved(0.2f, 1.6f);
        return Scene("cutscene_garrow_saved",
            (0, Jory.Stands(foot.Moved(0.9f, 2.2f, 180))),
            (0, Ysolde.Stands(foot.Moved(-0.7f, 2.4f, 180))),
            (0, Garrow.Stands(foot)),
            (0, Film(from: pole[3.4f, 1.7f, 5.6f], to: pole[0, 1.1f, 2.4f])),
            (0.8f, Talk(
                Garrow.Says("Not a scratch on me! Well. None that is new.", VeryHappy),
                Jory.Says("Ysolde! You never said you could shoot!", VeryHappy).With(CloseUp(Jory, side: -34)),
                Ysolde.Says("You never asked. Wind from the left, one bat in three turns right. It's only counting.").With(CloseUp(Ysolde, side: -20)),
                Garrow.Says("My camp is forty paces east. There is a forge, and there was a biscuit.", Happy).With(CloseUp(Garrow)))
                .Then(Garrow.Stands(ForgeCamp.GarrowsPlace), Call(events.ReEnableStuffAfterGarrow))));
    }

    Cutscene TheSiegeIsOver()
    {
        Mark forge = ForgeCamp.GarrowsPlace;
        return Scene("01_Forge",
            (0, Garrow.Stands(ForgeCamp.GarrowsPlace)),
            (0, Jory.Stands(ForgeCamp.GarrowsPlace.Moved(0.8f, 2.2f, 190))),
            (0, Ysolde.Stands(ForgeCamp.GarrowsPlace.Moved(-0.8f, 2.5f, 170))),
            (0, Film(from: forge[4.6f, 2.6f, 6.4f], to: forge[0, 1.8f, 0])),
            (0, Film(from: forge[3.6f, 1.7f, 3.6f], to: forge[0, 1.1f, 1], seconds: 2.6f)),
            (1.6f, Talk(
                Garrow.Says("Garrow. Siege engines. The siege is over, I'm told, but nobody has sent me a note.", Happy),
                Jory.Says("Who was it against?").With(CloseUp(Jory, side: 25)),
                Garrow.Says("That is exactly what I've been asking for forty years.").With(CloseUp(Garrow, side: -20)),
                Garrow.Says("Lately there is a bird. She has set fire to the field, and woken those who lay there.", Worried),
                Ysolde.Says("You may have your bow back.").With(CloseUp(Ysolde, side: -25)),
                Garrow.Says("My dear lady, I have missed with it for thirty years. You have missed for one evening. Keep it.", Happy).With(
                    CloseUp(Garrow, side: 20)))));
    }
}
