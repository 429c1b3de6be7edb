/*
 * Writes the quests that lead from the bottle maps to the Titan Crab, by way of the toll, the
 * three totems, the magic stones and the pools. LetThemShine works on the finished totem quest and
 * gives each of its zones a post that plays a waking scene when lit. That scene calls the light
 * itself and ends by starting CountAloud, which has Ysolde count the posts. The stones and the
 * keel have scenes of their own, which run as steps of their quests.
 */
using Engine;
using Wyrmbinder;
using static Content.Kelmar.CrabFlats;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.GameCenterAchievements.AchievementType;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Content.Kelmar;

/// <summary>Three totems open the magic stones. Behind them somebody wears Tobric's keel.</summary>
public sealed class TheStones(SeaProps props) : Chapter
{
    readonly KelmarSpecificEvents events = props.Events;

    protected override void Write()
    {
        Quest("07_FindTheBottleMaps", "Sea mail",
            Gather("Somebody knows where Tobric's keel is, and has written. Find three bottles along the palm coast.", 3,
                Bottles.Select(static spot => Pickups.BottleMap("BottleMap", spot.OnGround()))),
            Talk(
                Ysolde.Says("A letter in a bottle. No stamp, no street, no name. And people complain about me.", Angry),
                Jory.Says("What does it say?"),
                Ysolde.Says("Three posts by the sea will show you two stones. The crab with your keel lives behind those."),
                Ysolde.Says("And on the way there, mind the toll.", Worried)),
            Pay(gold: 170, experience: 45));

        Quest("08_PayTheToll", "Exact change",
            Beat("On the palm coast a swordfish takes toll. He takes all of it.", CorsairDuels.Toll.Once("toll", PalmCoast.Toll, medium)),
            Talk(
                Jory.Says("I'd have paid! He just never said how much.", Worried),
                Ysolde.Says("He did. He said everything."),
                Ysolde.Says("Now the posts. One at the wreck, one beside the stones, one where the red sail is.")),
            Pay(gold: 140, experience: 70));

        // The order of these spots matters: LetThemShine pairs them one by one with its own list
        // of totems.
        var totems = Quest("09_LightTheTotems", "Three posts",
            Explore("Stand before the three carved posts: at the wreck, near the stones in the east, and at the red sail.",
                WreckBeach.Totem.Moved(0, 2.6f), CrabFlats.Totem.Moved(2, 2.6f), PiratesTotem.Totem.Moved(0, 2.6f)),
            Talk(
                Jory.Says("It winked at me. I bowed, and it winked."),
                Ysolde.Says("Three. They're all looking at two stones now. East, a hundred and forty paces from the camp.")),
            Pay(gold: 150, experience: 60));
        // Has to follow the quest, since it reads the zones out of the first step.
        LetThemShine(totems);
        // CountAloud asks for this as 09_One0, with a 0 behind the id, and for the next as
        // 09_Two0. Rename one here and it has to be renamed there.
        Prompt("09_One", Ysolde.Says("One. It's awake, and it looks right past us."));
        Prompt("09_Two", Ysolde.Says("Two. This one looks past us too. At what?"));

        // Three marks in a row over the stones, the middle one higher: for i = 0, 1, 2 they stand
        // at -1.1, 0 and 1.1 sideways and 2.5, 3 and 2.5 above.
        var answers = new SceneObject("Answers") { from i in Enumerable.Range(0, 3) select Placing.Thing(Content.Stones.Mark, CrabFlats.Stones.Moved(i * 1.1f - 1.1f, -0.78f), 1.7f, above: 2.5f + i % 2 * 0.5f) };
        // Three clicks and three Leaves, the children of answers. JorySaysPlease then hides the
        // parent, and the marks go together.
        var stones = Quest("10_OpenTheMagicStones", "The magic word",
            Work("The posts look at two stones in the east, past the palms. Knock three times.",
                new Job(Crafts.Knocks, CrabFlats.Stones.Moved(0, -1.6f).On(Floor.Level(2.2f)), Clicks: 3) { Size = 2, Leaves = [.. answers.Children] }),
            Counts("Knocks"),
            JorySaysPlease(answers),
            Pay(gold: 120, experience: 45));
        // Both event objects are given the same quest, and it has to be set before the Restore
        // below can lead to a call that asks whether it is completed.
        events.MagicStonesQuest = props.StonesEvents.MagicStonesQuest = stones;
        Until(stones, answers);
        Until(totems, Barrier("10_NoDoorbell", CrabFlats.Stones.Moved(0, -4), width: 12,
            Jory.Says("Two stones, and no way between them."),
            Ysolde.Says("Somebody must know how they open. Somebody always writes it down.")));
        // During play the scene opens the way. This ties the opened stones to the quest itself, so
        // that they don't depend on the scene being played again.
        Restore(stones, Call(props.StonesEvents.OpenMagicStonesIfQuestCompleted));

        // Made before both quests that use it: in the first Jory points at the beast while they
        // talk, and in the second they fight the same one.
        var reef = TitanCrab.Duel.Once("titan crab", CrabFlats.Reef, hard);
        Quest("11_CrossTheFlats", "Low tide",
            Beat("Crabs dig in the pools behind the stones. They don't share.", CrabDuels.Pools.Roaming("pools", Pools, medium)),
            Talk(
                Ysolde.Says("One above the sand, and the rest below it. I don't count what I can't see.", Worried),
                Jory.Says("They've left their eggs! Tobric says nothing glues a plank like a crab egg.")),
            Gather("Collect three crab eggs between the pools. Nobody sits on them.", 3, Eggs.Select(static spot => Pickups.CrabEgg("CrabEgg", spot.OnGround()))),
            Talk(
                Jory.Says("That reef over there has a boat on it. Half of one.").Of(BeastOf(reef, height: 2.6f)),
                Ysolde.Says("That reef has legs. Wait until its claw falls. Then the shield, and not a blink before.", Worried)),
            Pay(gold: 130, experience: 80), ReadyForABoss);

        // The keel scene stands after the fight and before the pay, so the crab is beaten by the
        // time the keel lies there.
        var titan = Quest("12_DefeatTheTitanCrab", "Somebody's wearing it",
            Beat("The Titan Crab wears Tobric's keel. Catch his claw with the shield, and ask for the keel back.", reef),
            TheyTakeItAlong(),
            Pay(gold: 200, experience: 150, gems: 2), Earns(DefeatTitanCrab_ID),
            WhenDone(Call(events.DefeatTitanCrab_GCA)));
        ForGood(titan, Hide(props.CrabWalkBarrier));
    }

    /// <summary>
    /// Five bottles for a quest that needs three, so a player may walk past two.
    /// </summary>
    static IEnumerable<Spot> Bottles => [Shallows.At(36, 71), Shallows.At(62, 74), Shallows.At(78, 74), Shallows.At(96, 73), Shallows.At(112, 70)];

    /// <summary>
    /// Three lie round the edge of the pools and two at fixed points. As with the bottles, three of
    /// the five will do.
    /// </summary>
    static IEnumerable<Spot> Eggs => [Pools.Edge(20, 2.5f), Pools.Edge(110, 3), Pools.Edge(-70, 2.5f), Shallows.At(142, -44), Shallows.At(134, -48)];

    // They lie below one object, which is cleared away after the story.
    void LetThemShine(Quest quest)
    {
        // Steps[0] has to stay the Explore step, because its ZonesToExplore are what the loop
        // below goes through.
        var (step, all) = (quest.Steps[0], new SceneObject("ActivateTotems(Explore)"));
        Always(props.Things.ActivateTotems = all);
        (SceneObject Totem, Spot At, Action Light)[] totems =
        [
            (props.Totem_Beach, WreckBeach.Totem, events.ActivateBeachTotem), (props.Totem_Crabs, CrabFlats.Totem, events.ActivateCrabsTotem),
            (props.Totem_Pirates, PiratesTotem.Totem, events.ActivatePiratesTotem),
        ];
        // Zip pairs by position and stops at the shorter list, so a fourth spot without a fourth
        // totem would get no post, and nothing would complain.
        foreach (var (place, (totem, at, light)) in step.ZonesToExplore.Zip(totems))
        {
            // The scene's name comes from the totem's own name, so the three objects need
            // different ones.
            var scene = ItWakes($"09_{totem.Name}", at, light);
            place.SetParent(all);
            // The light is called inside the scene and not here. With no CutscenesManager there is
            // no scene, and so no light either.
            place.Add(new KeepsShining(totem, isLit: () => CutscenesManager.IfAny?.PlayCutscene(scene)));
            // Puts a finished quest's totems into their lit look without the scene. Both children
            // are found by name, so a model has to have Totem_ON and Totem_OFF.
            Restore(quest, Show(totem.Child("Totem_ON")!), Hide(totem.Child("Totem_OFF")!));
        }
    }

    Cutscene ItWakes(string name, Spot totem, Action light)
    {
        // Opens is 1.4 and Turning 2.3, and the end follows the length of the turn. The shaking
        // starts at 1.8 and lasts 0.4 less than the turn, so it stops with the turn, 1.1 seconds
        // before End.
        const float Opens = 1.4f, Turning = Opens + 0.9f, End = Opens + Totems.SecondsToTurn + 1.1f;
        // The same place with two directions: post faces as the totem was set, and gaze faces the
        // stones, so that the last views are taken from the side it turns to.
        Mark post = totem, gaze = totem.Towards(CrabFlats.Stones);
        // CountAloud is started at End as a routine of its own, because it has to outlast the
        // scene: it waits until no cutscene is on.
        return Scene(name,
            (0, Jory.Stands(totem.Moved(0.9f, 3.2f, 180))),
            (0, Ysolde.Stands(totem.Moved(-1.1f, 3.5f, 180))),
            (0, Film(from: post[2.4f, 1.7f, 9.4f], to: post[0, 2.6f, 0])),
            (0, Film(from: post[1.6f, 1.9f, 8.4f], to: post[0, 2.7f, 0], seconds: Turning)),
            (Opens, Call(light)),
            (Opens + 0.4f, Sound(ThingSounds.Stone.Name, 0.5f)),
            (Opens + 0.4f, Shake(ShakeTypes.Random, 0.02f, seconds: Totems.SecondsToTurn - 0.4f, rise: 0.3f)),
            // It turns its back on them, and its eyes on this.
            (Turning, Film(from: gaze[1.3f, 1.5f, 6.6f], to: gaze[0, 2.9f, 0])),
            (Turning, Film(from: gaze[0.8f, 1.7f, 5.6f], to: gaze[0, 3, 0], seconds: End - Turning)),
            (End, Call(static () => GameManager.IfAny?.Start(CountAloud()))));
    }

    // The third comes with the talk about all of them.
    static IEnumerator<Wait> CountAloud()
    {
        while (Attention.IsOn(Sight.Cutscene)) yield return Wait.Frame;
        // Counted only after the wait, so that the post just lit is in the number. Posts on
        // inactive objects count too.
        var lit = Scenes.FindAll<KeepsShining>(inactiveToo: true).Count(static post => post.IsLit);
        // With one lit the first line is shown, with two the second, and with three none. If a
        // talk is already on, the line is dropped and not tried again.
        if (lit < 3 && !Attention.IsOn(Sight.Talk)) DialogsManager.IfAny?.ShowDialog(lit == 1 ? "09_One0" : "09_Two0", null);
    }

    Cutscene JorySaysPlease(SceneObject answers)
    {
        Mark stones = CrabFlats.Stones;
        // The last long view runs from 1.2 for 3.4 seconds and so ends at 4.6, where the next talk
        // is set. The portal is opened at 1.5, well before the teleport at 4.7, and the scene
        // holds on for another 1.5 seconds after that.
        return Scene("10_Stones",
            (0, Jory.Stands(CrabFlats.Stones.Moved(0.8f, -6))),
            (0, Ysolde.Stands(CrabFlats.Stones.Moved(-0.9f, -6.6f))),
            (0, Film(from: stones[3.4f, 1.5f, -12], to: stones[0, 3, 0])),
            (1, Talk(
                Ysolde.Says("No handle. No hinge. No bell."),
                Jory.Says("I've knocked. ... Please?").With(CloseUp(Jory, side: 20)))),
            (1.1f, Film(from: stones[2.6f, 1.5f, -12.4f], to: stones[0, 3.2f, 0])),
            (1.2f, Film(from: stones[2.2f, 1.4f, -11], to: stones[0, 3.4f, 0], seconds: 3.4f)),
            (1.5f, Hide(answers)),
            (1.5f, Call(events.OpenKelmarDoorPortal)),
            (4.6f, Talk(
                Ysolde.Says("You said please to a stone.").With(CloseUp(Ysolde, side: -20)),
                Jory.Says("Two stones.", Happy).With(TwoShot(Jory, Ysolde)),
                Ysolde.Says("Now say it to whatever is clicking in there.", Worried))),
            (4.7f, Call(events.TeleportToKelmarDoor)),
            (6.2f, End));
    }

    Cutscene TheyTakeItAlong()
    {
        var keel = Placing.Thing(TitanCrab.Keel, CrabFlats.Reef.Middle.Turned(90), TitanCrab.KeelSize);
        // Inactive until the scene shows it, or the keel would lie on the reef before the crab is
        // beaten.
        keel.SetActive(false);
        Always(keel);
        Mark reef = CrabFlats.Reef.Middle;
        // The two stand at either end, 4.4 and 4.6 from the middle, and their yaws of 90 and -90
        // turn them towards each other. The keel is hidden again before End, as they have taken it
        // along.
        return Scene("12_Keel",
            (0, Show(keel)),
            (0, Jory.Stands(CrabFlats.Reef.Middle.Moved(-4.4f, 0, 90))),
            (0, Ysolde.Stands(CrabFlats.Reef.Middle.Moved(4.6f, 0, -90))),
            (0, Film(from: reef[-1.2f, 1.5f, 8], to: reef[0, 1, 0])),
            (0.8f, Talk(
                Jory.Says("He let go of it! He only wanted a hat.", Happy),
                Ysolde.Says("Nineteen feet of oak. You take the heavy end."),
                Jory.Says("Which one is that?").With(CloseUp(Jory, side: 20)),
                Ysolde.Says("The one you're holding.", Happy).With(CloseUp(Ysolde, side: -20)),
                Ysolde.Says("To the slip, behind the camp. The crabs have left a short way, in the west."))),
            (0.9f, Hide(keel)),
            (0.9f, End));
    }
}
