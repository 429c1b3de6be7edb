/*
 * Tells the stretch from the reunion at the pond to the opening of the skull: four quests, and the
 * three cutscenes that go with them. Write builds them and publishes the later quests and the last
 * cutscene through the shared events and SkullEvents objects. The scenes at the pond and at the
 * slots are steps of their quests, while the yawning skull is stored for the script to play. The
 * scenes are put together while Write runs, so the props they name must exist by then, except
 * where a lambda looks them up later.
 */
using Engine;
using Wyrmbinder;
using static Content.Kelmar.PiratesTotem;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.GameCenterAchievements.AchievementType;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Content.Kelmar;

/// <summary>The others are at the pond. The only boat that can stand the whirl is Reefgrin's, and his door wants three swords.</summary>
public sealed class TheSwords(SeaProps props, People people) : Chapter
{
    /// <summary>
    /// Three out from the levers, on the side where TheyFit puts its camera and both actors, so the
    /// scene opens where the player has just arrived.
    /// </summary>
    static Spot BeforeTheLevers => PiratesTotem.Levers.Moved(0, 3);

    /// <summary>
    /// Read once, at construction, so props.Events must be set before the chapter is made.
    /// </summary>
    readonly KelmarSpecificEvents events = props.Events;

    protected override void Write()
    {
        // Two pairs of calls frame this quest: AreGone and ActivateYsoldeAtPond while it runs,
        // AreBack and DeactivateYsoldeAtPond when it is done. Change one side and the other has to
        // follow.
        Quest("24_TalkAtThePond", "Four thousand and twelve",
            Hear("Somebody is counting waves at Tobric's pond. Run.", People.BeforeThePond, TheKnotHasHeld()),
            Pay(gold: 380, experience: 90, gems: 1),
            WhileAtIt(Call(people.AreGone), Call(events.ActivateYsoldeAtPond)),
            WhenDone(Call(events.DeactivateYsoldeAtPond), Call(people.AreBack),
                AfterTheScene(Tobric.Walks(BaseCamp.Fire.Moved(-0.4f, 2.9f, 200), seconds: 14))));

        // The tilt and the scale sit on the inner Sword, which leaves the outer object plain for
        // Jory.Wields. The cheese is a child of the sword and shares both: its offset of 0.3 comes
        // out as 0.3 x 0.75 = 0.225.
        var found = new SceneObject("A sword with cheese on it", active: false)
        {
            new SceneObject("Sword", at: new(0, 0, 0.8f), angles: new(-90, 0, 0), scale: new(0.75f))
            {
                new ModelView(SeaFinds.PirateSword), new SceneObject("Cheese", at: new(0.02f, 0.3f, 0)) { new ModelView(PirateThings.Cheese) },
            },
        };
        Always(found);
        // Four swords are laid out and two are asked for, so the player may miss any two. The
        // third comes from the duel, after the talk in which Jory holds up the one with the
        // cheese.
        events.FindSwordSwitchesQuest = Quest("25_FindThePirateSwords", "Cutlery",
            Gather("Reefgrin's door opens with three swords. Pirates lose things: find two along the way inland.", 2,
                Swords.Select(static spot => Pickups.PirateSword("PirateSword", spot.OnGround()))),
            Talk(
                Jory.Says("This one has cheese on it.").With(Jory.Wields(found)),
                Ysolde.Says("Two. The third has a pirate on it.", Worried))
                .Then(Hide(found)),
            Beat("A pirate at the red sail picks his teeth with the third. Borrow it.", PirateDuels.ToothPicker.Once("tooth picker", Ring, hard)),
            Pay(gold: 440, experience: 160));

        events.SwordSwitchesQuestCutscene = Quest("26_PlaceTheSwords", "Three slots",
            Reach("Near the red sail there are three slots. Guess what goes in.", BeforeTheLevers),
            TheyFit(),
            Pay(gold: 400, experience: 90));

        // The order of the swords is not checked here: the quest waits for the message
        // SwordLeversSolved, and that name must match what is sent when the levers are right.
        var levers = events.SwordSwitchesQuest = Quest("27_SolveTheSwordLevers", "A door with table manners",
            WaitFor("Pull the swords in the right order: both ends first, from the left.", "SwordLeversSolved"),
            At(PiratesTotem.Levers),
            Pay(gold: 420, experience: 130), Earns(OpenPiratesLair_ID),
            WhileAtIt(Call(events.ActivateSwitchSwords)));
        // With SwordSwitchesQuest above, three fields now hold the same quest object, so questions
        // about the levers and about the skull get one answer.
        events.SkullHeadQuest = props.SkullEvents.SkullHeadQuest = levers;
        events.PiratesPortalOpenCutscene = TheSkullYawns();
        // WhileAtIt makes the same call during the quest. Here it is tied to the time after it, so
        // that the swords in the slots do not depend on the quest still running.
        ForGood(levers, Call(events.ActivateSwitchSwords));
        // For a game resumed after this quest: the skull has to stand open without its cutscene,
        // which makes the same call at second 2.
        Restore(levers, Call(props.SkullEvents.OpenSkullHeadIfQuestCompleted));
    }

    /// <summary>
    /// Worked out anew at each use. The three points taken from the inland path are pushed 2.6 or
    /// 2.8 sideways, so those swords lie beside it and not on it; OnGround in Write settles the
    /// heights. Keep at least two spots, or the Gather cannot be finished.
    /// </summary>
    static IEnumerable<Spot> Swords =>
        [Paths.Inland.Near(Shallows.At(-11, -6)).Moved(2.6f, 0), Paths.Inland.Near(Shallows.At(8, -50)).Moved(-2.6f, 0), Crossroad.Moved(5, 6), Paths.Inland.Near(Shallows.At(-3, -80)).Moved(2.8f, 3)];

    Cutscene TheKnotHasHeld()
    {
        // Camera points are written as here[x, y, z], relative to this spot, so the shots move
        // along when the spot is moved.
        Mark here = People.BeforeThePond;
        // Mind the capitals: ysolde and tobric are the two who wait at the pond, and the camera
        // looks at them, while the lines belong to Ysolde and Tobric. The last step swaps them:
        // the waiting pair vanishes and the other two take their places, which leaves one of each.
        Actor ysolde = new(people.YsoldeAtThePond), tobric = new(people.TobricAtThePond);
        // Jory starts 4 back and has 3.6 to walk in 1.6 seconds. The talk begins at 1.6, just as
        // he arrives.
        return Scene("24_Pond",
            (0, Jory.Stands(People.BeforeThePond.Moved(0.4f, -4))),
            (0, Jory.Walks(People.BeforeThePond.Moved(0.4f, -0.4f), seconds: 1.6f)),
            (0, Film(from: here[4.2f, 1.8f, -2], to: here[0, 1.1f, 1.4f])),
            (1.6f, Talk(
                Ysolde.Says("Four thousand and eleven. Four thousand and... you're late.").With(CloseUp(ysolde, side: 20)),
                Jory.Says("You're not drowned!", VeryHappy).With(CloseUp(Jory, side: -20)),
                Ysolde.Says("We had the mast. It floats. The rope broke in the middle. Your knot never gave.").With(CloseUp(ysolde, side: -25)),
                Jory.Says("It held?", Sad).With(CloseUp(Jory, side: 20)),
                Ysolde.Says("It held, Jory. You did it properly.", Happy).With(TwoShot(Jory, ysolde)))),
            (2.6f, Film(from: here[-2.6f, 1.8f, -2.6f], to: here[-0.4f, 1.2f, 2])),
            (3, Talk(
                Tobric.Says("She went down smiling, my boat. Half of her.", Sad).With(CloseUp(tobric, side: 20)),
                Tobric.Says("There's only one that can stand the whirl. It belongs to Captain Reefgrin."),
                Jory.Says("Does he lend it?").With(CloseUp(Jory, side: -20)),
                Ysolde.Says("He lives in a skull, past the red sail. The door wants three swords. I've asked.").With(CloseUp(ysolde, side: 20)))
                // Those who have waited come along.
                .Then(ysolde.Vanishes(), tobric.Vanishes(), Ysolde.Stands(People.YsoldesPlaceAtThePond), Tobric.Stands(People.TobricsPlaceAtThePond))));
    }

    /// <summary>
    /// Three rounds of walking, gesture and sword, one for each slot, and then the talk about the
    /// order. The rounds are spread into the list slot by slot, so its times are not sorted: the
    /// second slot's Hide at 0 stands after the first slot's steps at 0.4 and later.
    /// </summary>
    Cutscene TheyFit()
    {
        // Each is the time from one slot to the next. It also sets the camera's glide (3 x 2 = 6
        // seconds) and the start of the talk (0.6 + 6 = 6.6), so a new value keeps them together.
        const float Each = 2, Walks = 0.7f;
        Mark levers = PiratesTotem.Levers;
        // Relies on three children, in the order in which Jory visits them, and on an anim/sword
        // below each of them.
        var fitted = props.PiratesSwordsSwitches.Children.Index().SelectMany(slot =>
        {
            // Slot 0 begins at 0.4 and stands at +1.9, slot 1 at 2.4 in the middle, slot 2 at 4.4
            // and -1.9.
            var (begins, before) = (0.4f + slot.Index * Each, PiratesTotem.Levers.Moved(1.9f * (1 - slot.Index), 1.15f, 180));
            // The sword has to appear and clang when the hand gets there, not when he sets out.
            // For the first slot that is 0.4 + 0.7 = 1.1, plus Lands.
            var fits = begins + Walks + Crafts.Fits.Lands;
            return ((float, Direction)[])
            [
                (0, Hide(slot.Item.Child("anim/sword")!)),
                (begins, Jory.Walks(before, Walks)),
                (begins + Walks + 0.05f, Jory.Does(Crafts.Fits.State)),
                (fits, Show(slot.Item.Child("anim/sword")!)),
                (fits, Sound(ThingSounds.Metal.Name)),
            ];
        });
        return Scene("26_Slots",
        [
            (0, Jory.Stands(PiratesTotem.Levers.Moved(3.2f, 2, 220))),
            (0, JoryPutsUpHisArms),
            (0, Ysolde.Stands(PiratesTotem.Levers.Moved(-2.6f, 3, 150))),
            (0, Film(from: levers[3.6f, 2, 5], to: levers[1.2f, 0.8f, 0.4f])),
            (0.4f, Film(from: levers[0.6f, 1.9f, 5], to: levers[-0.6f, 0.8f, 0.4f], seconds: 3 * Each)),
            .. fitted,
            (0.6f + 3 * Each, Talk(
                Jory.Says("They fit! All three! Now which one first?", Happy).With(Jory.Stands(PiratesTotem.Levers.Moved(0.6f, 2.4f, -70)), CloseUp(Jory, side: 25)),
                Ysolde.Says("Somebody has scratched it into the post. They kept forgetting.").With(CloseUp(Ysolde, side: 65)),
                Ysolde.Says("\"Left. Right. Then the middle. NOT the soup.\"").With(Film(from: levers[3, 2.2f, 5.6f], to: levers[-0.3f, 0.8f, 0])))
                // From there one sees all three past him.
                .Then(Jory.Stands(PiratesTotem.Levers.Moved(3.6f, 3.4f, 190)), Ysolde.Stands(PiratesTotem.Levers.Moved(5, 3, 200)))),
        ]);
    }

    /// <summary>The script plays it when the levers are right.</summary>
    Cutscene TheSkullYawns()
    {
        Mark mouth = SkullCave.Mouth;
        Mark him = SkullCave.Forecourt.Middle.Towards(SkullCave.Mouth);
        // The head is shut at 0.05 so that it can open in view at 2, together with the stone and
        // the shaking. The camera moves in from 2.2 to 5.2, and the talk waits until 5.8. If the
        // head has no Animator, the shutting is skipped and the rest goes on.
        return Scene("27_Skull",
            (0, Call(events.SkullMouthOpenStopMusic)),
            (0, Film(from: mouth[-4, 2.4f, -25], to: mouth[0, 6.6f, 4])),
            // The script has opened it in the dark. It is worth seeing.
            (0.05f, Call(() => props.bigSkeletonHead.Get<Animator>()?.Play("ClosedMouth"))),
            (2, Call(props.SkullEvents.OpenSkullHeadIfQuestCompleted)),
            (2, Sound(ThingSounds.Stone.Name)),
            (2, Shake(CameraManager.ShakeTypes.Random, 0.05f, seconds: 2.2f, rise: 0.2f, fade: 0.4f)),
            (2.2f, Film(from: mouth[-2.6f, 1.9f, -20], to: mouth[0, 6, 4], seconds: 3)),
            (2.6f, Call(events.SkullMouthOpenMusic)),
            (5.8f, Talk(
                Jory.Says("It yawned! Even the house is tired."),
                Ysolde.Says("Ninety paces. And somebody is standing in front of it.", Worried).With(Film(from: him[-1.6f, 1.5f, -5.4f], to: him[0.4f, 1.1f, 0])))));
    }
}
