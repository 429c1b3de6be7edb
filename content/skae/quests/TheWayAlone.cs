/*
 * Writes two quests for Ysolde on her own: to the fork in the road, then through the knights' cave
 * into the siege yard. Write lists the steps in the order they are played and calls the scene
 * methods on the spot, so the scenes are built while the chapter is being written, and the props
 * they look up must exist by then. Two knights made in Write are shared with the scenes: one is
 * swapped in for a moment, the other is left standing by its scene and cleared away after the
 * second quest.
 */
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.QuestStep;

namespace Content.Skae;

/// <summary>
/// Skae has carried Jory off. Ysolde, who only ever wanted to go home, stands where the road home branches off, and takes the other.
/// </summary>
public sealed class TheWayAlone(SkaeSpecificEvents events, FireProps props) : Chapter
{
    /// <summary>In the middle of the hall, and the next that she comes past.</summary>
    const int LightSleeper = 6;

    static Spot Fork => Ridge.Fork;
    /// <summary>On the road that doesn't lead home.</summary>
    static Spot Other => CinderRoads.ToTheCave.Near(Cinders.At(180, 101));
    /// <summary>
    /// Takes the place on the cave road near column x, then shifts it sideways; a negative value
    /// goes to the other side. The calls below use -2.4, 2.6 and -2.4, so her way weaves between
    /// the sleepers instead of following the middle of the road.
    /// </summary>
    static Mark Beside(float x, float right) => CinderRoads.ToTheCave.Near(Cinders.At(x, 122)).Moved(right, 0);
    /// <summary>Nearly through the cave.</summary>
    static Spot HalfOut => CinderRoads.ToTheCave.Near(Cinders.At(244, 123));
    /// <summary>Looking into the siege yard, from where she comes out of the cave.</summary>
    static Spot Arrival => CinderRoads.ToTheCave.Near(SiegeYard.Yard.Middle.Moved(0, -16));

    protected override void Write()
    {
        // The same hide and show stand again in the WhileAtIt of the next quest. Whoever changes
        // how the barricade looks after the fire has to change both places.
        Restore(Story["06_FaceTheFlameBird"], Hide(props.Barricade), Show(props.BarricadeBurnt));

        Until(Story["06_FaceTheFlameBird"], Barrier("07_Barred", KnightsCave.Barred.Moved(0, -3.5f), width: 12,
            Ysolde.Says("It's barred from this side. So it's there to keep something in.", Worried)));

        Quest("07_FollowTheFlameBird", "Two roads",
            YsoldeAlone,
            Reach("The road home branches off where the ridge begins. So does the other one.", Fork),
            WhereTheRoadForks(),
            Pay(gold: 60),
            WhileAtIt(Hide(props.Barricade), Show(props.BarricadeBurnt)));

        var peeping = SleepingKnights.Peeping(KnightsCave.Sleepers[LightSleeper]);
        Always(peeping);
        var eleventh = SleepingKnights.Create(HalfOut.Moved(1.4f, -2.2f));
        // Switched off at once, since nobody may see an eleventh knight before SomebodyIsUp shows
        // him.
        eleventh.SetActive(false);
        // The order carries the joke: she passes three marks, then the scene reveals one knight
        // too many, and after that she has to reach the exit. The quest is kept in a variable
        // because the clean-up and the two scenes in passing below are tied to it.
        var sneak = Quest("08_SneakPastTheKnights", "Ten sleepers",
            YsoldeAlone,
            Explore("The way east leads through a cave full of sleeping knights. Count them as you pass, in case one gets up.",
                Beside(214, -2.4f), Beside(229, 2.6f), Beside(241, -2.4f)),
            SomebodyIsUp(eleventh),
            Reach("Leave the cave, at the speed of somebody who isn't there.", KnightsCave.End),
            GarrowIsThereAlready(),
            Pay(gold: 90),
            WhileAtIt(Call(events.OnEnableKnightsInCave)));
        // Undoes what the quest leaves behind: the knights enabled by its WhileAtIt, and the
        // eleventh, whom SomebodyIsUp shows and does not hide again.
        ForGood(sneak, Call(events.OnDisableKnightsInCave), Hide(eleventh));
        Always(eleventh);
        // The assignment is itself the argument: the same pair of encounters is stored in
        // props.Things and handed to During. Both play when she comes within 4 of their spot,
        // beside the quest's own list of steps.
        During(sneak, props.Things.OnlyForTheStory =
        [
            Passing("08_AtTheMouth", KnightsCave.Mouth, within: 4, Play(SheCountsThem())),
            Passing("08_HalfWay", KnightsCave.Hall.Middle, within: 4, Play(OneOpensAnEye(peeping))),
        ]);
    }

    // Not a joke.
    Cutscene WhereTheRoadForks()
    {
        // Turned into marks because the camera needs points with a height, which the three numbers
        // in brackets give relative to the mark.
        Mark fork = Fork, home = Ridge.HomesEnd, other = Other;
        // The number before a step is its time in seconds. She walks 2.6 forward in 2.6 seconds,
        // so the grieving at 2.7 begins just after she has come to a halt; a longer walk needs
        // later times below it. In the last talk she is set down on the other road before she
        // walks, so the way between is skipped.
        return Scene("07_Fork",
            (0, Ysolde.Stands(Fork.Moved(0.4f, -2.6f))),
            (0, Ysolde.Walks(Fork.Moved(0.3f, 0), seconds: 2.6f, Gestures.Trudge.Name)),
            (0, Film(from: fork[3.4f, 2.4f, 5.4f], to: fork[0, 1.2f, -0.6f])),
            (0, Film(from: fork[2.2f, 1.7f, 4], to: fork[0.1f, 1.35f, 0], seconds: 4.5f)),
            (2.7f, Ysolde.Does(Gestures.Grieve.Name)),
            (3.4f, Talk(
                Ysolde.Says("Eleven hundred paces to the door. Then the road. Then my street.").With(
                    Film(from: home[-1.2f, 2.6f, -9], to: home[0, 1.5f, 6]), Film(from: home[0, 2.2f, 1.6f], to: home[0, 1.6f, 7], seconds: 9)),
                Ysolde.Says("I could be home before dark.", Sad).With(CloseUp(Ysolde, side: 25)))),
            (3.5f, Film(from: fork[-1.4f, 1.5f, 2.6f], to: fork[0.3f, 1.45f, 0], seconds: 4)),
            (5.6f, Ysolde.Faces(KnightsCave.Mouth)),
            (6.6f, Talk(
                Ysolde.Says("He would have gone already. He wouldn't even have counted.", Sad).With(CloseUp(Ysolde, side: -25)),
                Ysolde.Says("Two hundred and thirty-six, then.").With(
                    Ysolde.Stands(Other), Ysolde.Walks(Other.Moved(0, 9), seconds: 6, "Ysolde_Walk"),
                    Film(from: other[-1, 1.9f, -4.4f], to: other[0.3f, 1.3f, 9])))));
    }

    Cutscene SheCountsThem()
    {
        Mark first = KnightsCave.Sleepers[1];
        // Between the two shots the camera moves from -3.6 to 0.4 along the first axis and its aim
        // from 5 to 9. Both shift by 4, so the view glides along the row of sleepers with hardly a
        // turn.
        return Scene("08_Sleepers",
            (0, Ysolde.Stands(KnightsCave.Mouth.Moved(0, 0.5f))),
            (0, Film(from: first[-3.6f, 1.7f, 2.8f], to: first[5, 0.8f, 1])),
            (0, Film(from: first[0.4f, 1.9f, 3.4f], to: first[9, 0.8f, 0.6f], seconds: 7)),
            (2, Talk(
                Ysolde.Says("Ten. All breathing, and not a lung between them."),
                Ysolde.Says("Toes first. Then heels. Post riders know how to come home late.").With(CloseUp(Ysolde, side: 25)))));
    }

    Cutscene OneOpensAnEye(SceneObject peeping)
    {
        Mark face = KnightsCave.Sleepers[LightSleeper];
        // LightSleeper picks the knight here and his place in Sleepers, so both lists must keep
        // the same order. He must have a child called Armour: the exclamation mark quiets the
        // compiler but checks nothing. Hiding the child alone leaves the knight's own object
        // active for the swap back at 2.5.
        var asleep = props.CaveKnights[LightSleeper].Child("Armour")!;
        return Scene("08_HalfWay",
            (0, Ysolde.Stands(KnightsCave.Hall.Middle.Towards(KnightsCave.Sleepers[LightSleeper]))),
            (0, Film(from: face[-0.1f, 1.6f, 2.5f], to: face[0, 1.1f, 0.3f])),
            (0, Film(from: face[-0.2f, 1.55f, 1.7f], to: face[0, 1.1f, 0.3f], seconds: 2.6f)),
            (0, Hide(asleep)),
            (0, Show(peeping)),
            (0.8f, Sound(KnightCries.Clatters[1].Name, 0.3f)),
            (2.4f, Talk(
                Ysolde.Says("That one has opened an eye. In the wrong helmet. Keep going.", Worried))),
            (2.5f, Hide(peeping)),
            (2.5f, Show(asleep)));
    }

    Cutscene SomebodyIsUp(SceneObject eleventh)
    {
        Mark here = HalfOut;
        // An extra does the walking, and the eleventh made in Write does the standing. The walk
        // ends at 3.4 on HalfOut moved by 1.4 and -2.2, exactly where the eleventh was created, so
        // the exchange at 3.5 shows no jump. Move one and the other must follow. The range [..6]
        // in the first step takes knights 0 to 5; the light sleeper, number 6, stays visible.
        var knight = Extra(EternalKnight.Fighter, "He who walks in his sleep", EternalKnight.Fighter.Manner.Rest);
        return Scene("08_Eleven",
            // Those at the far end would be specks in the dark. The next step shows them all again.
            (0, Call(() => Array.ForEach(props.CaveKnights[..6], static far => far.SetActive(false)))),
            (0, Ysolde.Stands(HalfOut)),
            (0, knight.Stands(HalfOut.Moved(1.6f, -6))),
            (0, knight.Walks(HalfOut.Moved(1.4f, -2.2f), seconds: 3.4f)),
            (0, Film(from: here[-0.7f, 1.5f, 2.9f], to: here[0.4f, 1.35f, 0])),
            (0, Film(from: here[-0.4f, 1.5f, 2.3f], to: here[0.4f, 1.35f, 0], seconds: 4)),
            (1, Sound(KnightCries.Clatters[1].Name, 0.4f)),
            (3.4f, Talk(
                Ysolde.Says("Eleven."),
                Ysolde.Says("There were ten at the door. Don't run. Don't look round.", Worried))),
            (3.5f, knight.Vanishes()),
            (3.5f, Show(eleventh)));
    }

    Cutscene GarrowIsThereAlready()
    {
        Mark yard = Arrival, engine = SiegeYard.Catapult;
        // Ysolde is placed twice: at the mouth of the yard first, then at 2.4 beside Garrow. The
        // second has to come before the talk at 3, whose close-ups need them standing together.
        return Scene("08_SiegeYard",
            (0, Ysolde.Stands(Arrival.Moved(0, -1))),
            (0, Garrow.Stands(SiegeYard.GarrowsPlace)),
            (0, Film(from: yard[-1.6f, 3, -4.4f], to: engine[0, 2.6f, 0])),
            (0, Film(from: engine[6, 2.4f, -7], to: engine[-1, 1.9f, -1], seconds: 4)),
            (2.4f, Ysolde.Stands(SiegeYard.GarrowsPlace.Moved(1.3f, 2.2f, 190))),
            (3, Talk(
                Garrow.Says("She did not touch the catapult! I stood in front of it and looked stern.", Happy).With(CloseUp(Garrow)),
                Ysolde.Says("She has Jory. She flew over that gate.", Sad).With(CloseUp(Ysolde, side: 20)),
                Garrow.Says("Oh, my dear. Then the gate must go.", Sad).With(CloseUp(Garrow, side: -20)),
                Garrow.Says("I have waited forty years for somebody to say that. I could have wished for a happier reason."),
                Ysolde.Says("What do you need?", Worried).With(CloseUp(Ysolde, side: -20)),
                Garrow.Says("A barrel. Five pieces of wood, four of iron, and a great deal of confidence.", Happy).With(
                    Film(from: engine[-3, 4, -9], to: SiegeYard.Dump.Middle.OnGround(0.5f))))));
    }
}
