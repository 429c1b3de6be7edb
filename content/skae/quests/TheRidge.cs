/*
 * Tells the way from Garrow's jars to the first meeting with Skae, and leaves Ysolde alone at its
 * end. Write declares four quests and a closing prompt, and hangs the passing remarks, the sword
 * on the anvil and the bird on the quests they belong to. SheSeesThem plays when they reach the
 * standard, HeMustStandInFrontOfIt when they report at the forge. Markers for the end of the fight
 * are handed over through props.Things.
 */
using Engine;
using Wyrmbinder;
using static Content.Skae.Ridge;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.GameCenterAchievements.AchievementType;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;
using static Wyrmbinder.QuestStep;

namespace Content.Skae;

/// <summary>From the ridge they see the bird, and the bird sees them.</summary>
public sealed class TheRidge(SkaeSpecificEvents events, FireProps props) : Chapter
{
    /// <summary>Beside the bent standard, looking over the land.</summary>
    static Spot Edge => Outlook.Middle;
    /// <summary>In the lava below it, looking up at them.</summary>
    static Spot Deep => Cinders.At(149.5f, 8).Towards(Edge).On(Floor.Level(LavaFields.Lava.Level));

    /// <summary>
    /// Sentry, sword and bird are made before the quests that use them, and tied to those quests
    /// afterwards, once there is something to tie them to.
    /// </summary>
    protected override void Write()
    {
        // One jar stands on each spot of OldJars, so there must be at least five. A second passes
        // between the last jar and the talk.
        Quest("03_BreakTheOldJars", "Forty years of pickles",
            Do("Garrow's old jars have begun to hum. Break five of them from a distance, with the bow.", 5, GenericTaskTypes.BrokeJar,
                ForgeCamp.OldJars.Select(static spot => Jars.Target("Old jar", spot.OnGround()))),
            Linger(seconds: 1),
            Talk(
                Garrow.Says("Splendid! That one was from the year of the great cabbage.", Happy),
                Jory.Says("I can smell the year."),
                Garrow.Says("If you want to know what you've walked into, the ridge is eighty paces on. One sees everything."),
                Garrow.Says("I ought to add that everything sees one.", Worried)),
            Pay(gold: 130, experience: 40));

        // Kept, because the fight and the remark in passing must both mean the same knight.
        var sentry = EternalKnight.Duel.Roaming("sentry", Watch, easy);
        // The scene comes after the walk to Edge, which is also the spot it is built around, so
        // they are already there when it begins.
        var view = Quest("04_ViewFromTheRidge", "Everything sees one",
            Beat("Somebody stands guard on the way to the ridge, in armour, with nobody in it.", sentry),
            Talk(
                Jory.Says("I said good evening! He had no face to say it back with.", Worried),
                Ysolde.Says("He's still on duty. Forty years, and nobody has relieved him.")),
            Reach("Go up to the bent standard, and look.", Edge),
            SheSeesThem(),
            Pay(gold: 90, experience: 50, gems: 1));
        // Said in passing within 13 of his watch, and tied to this quest. It is a hint for the
        // fight, so it has to reach them before he does.
        During(view, Passing("04_Sentry", Watch.Middle, within: 13, Talk(
            Jory.Says("Nothing gets past that shield. Should I knock?"),
            Ysolde.Says("Draw back. Then hit him.")), about: BeastOf(sentry, height: 1.8f)));

        // Gives back two things: Tip, which the blows turn, and Owner, the whole sword, which is
        // shown and hidden.
        var sword = BentSword.On(ForgeCamp.Anvil);
        Always(sword.Owner);
        // The scene sends Garrow off, and then the job at his anvil can begin. Jory stands 0.75
        // from it, turned round to face it. The sword appears with the job, and its tip alone is
        // turned by BentSword.Degrees, the measure of the bend, about the upright axis.
        // DestroyGarrowBsseCamp waits for the end of the quest, since the forge is needed until
        // then.
        var report = Quest("05_ReportToGarrowAfterView", "A bird with a ring on",
            Hear("Tell Garrow what you have seen. He is by his forge.", ForgeCamp.InEarshot, HeMustStandInFrontOfIt()),
            Work("Garrow has left the forge hot. Give your sword three good blows on his anvil, just in case.",
                new Job(Crafts.Forges, ForgeCamp.Anvil, Clicks: 3)
                {
                    Size = 1.4f, From = ForgeCamp.Anvil.Moved(0, 0.75f, 180), Moves = [(sword.Tip, default, Turned: new(0, BentSword.Degrees, 0))], With = [Show(sword.Owner)],
                }),
            Counts("Blows"),
            Talk(
                Jory.Says("Now it's the same length on both sides.", Happy),
                Ysolde.Says("Don't show her the sword first.")),
            Pay(gold: 60, experience: 35), ReadyForABoss,
            WhenDone(Call(events.DestroyGarrowBsseCamp)));
        // Always keeps the sword in the land, so without this it would go on lying on the anvil
        // after the job.
        ForGood(report, Hide(sword.Owner));

        // The fight, the marker, the goal and the remark share this middle, so they move together.
        var duel = SkaeBeast.OnTheRidge(Ridge.Duel.Middle.OnGround(), Ridge.Duel.Middle.Yaw);
        // He is taken from where the fight is set. The marker has no direction of its own, while
        // the one for Ysolde says which way she looks.
        props.Things.WhereItTakesHim = new("Where she takes him", Ridge.Duel.Middle.OnGround());
        props.Things.WhereSheIsLeft = new("Where Ysolde is left", LeftAlone.OnGround(), LeftAlone.Yaw);
        Always(props.Things.WhereItTakesHim, props.Things.WhereSheIsLeft);
        // This is not won by beating her, but by the word SkaeFirstBattleFinished, which must be
        // spelled as its sender spells it. Since no step is given the bird, she has to be put
        // there by During below.
        var first = Quest("06_FaceTheFlameBird", "Nicely",
            WaitFor("The bird has come down on the ridge. Ask her for the ring.", "SkaeFirstBattleFinished"),
            At(Ridge.Duel.Middle),
            Pay(gold: 100), Earns(SurviveSkaeFirstTime_ID));
        // The reach is 17 and the point looked at 2.4 high, against 13 and 1.8 for the sentry,
        // because she is larger.
        During(first, duel, Passing("06_Nicely", Ridge.Duel.Middle, within: 17, Talk(
            Jory.Says("Good evening, Miss! Might we have the ring? Please?"),
            Ysolde.Says("You showed her the sword first.")), about: BeastOf(duel, height: 2.4f)));

        // She is alone, for the first time since the story began.
        Prompt("07_YsoldeAfterSkaeBattle",
            Ysolde.Says("Jory?"),
            Ysolde.Says("Jory!", Worried),
            Ysolde.Says("South-east. Sixty paces, and falling.", Sad));
    }

    /// <summary>
    /// Walks them to the edge, shows the land, and then sends the bird up past them.
    /// </summary>
    Cutscene SheSeesThem()
    {
        // The mark in the lava faces them, so ahead means towards the ridge. The camera 13.5 ahead
        // of it looks back at her as she comes up.
        Mark edge = Edge, lava = Deep;
        // She is told how far they stand above the lava. With the edge at 20 and the lava at 5
        // that would be 15, so her rise follows when either is moved.
        var bird = SkaeRises.Create(lava.At, lava.Yaw, above: edge.At.Y - lava.At.Y);
        Always(bird);
        // The view of the land runs from 1.4 to 5.6, and the talk starts at 5.8. She appears at
        // 5.9, cries at 6.6, and from 11.2 is seen from behind the two. The scream at 14.2 comes
        // before the shaking at 14.4. She is hidden at 15.6, so a longer flight needs that time
        // moved, and what follows it too.
        return Scene("04_Ridge",
            (0, Jory.Stands(Edge.Moved(0.7f, -3.4f))),
            (0, Ysolde.Stands(Edge.Moved(-0.7f, -4))),
            (0, Jory.Walks(Edge.Moved(0.6f, -0.2f), seconds: 2.6f, "Pla_walk")),
            (0, Ysolde.Walks(Edge.Moved(-0.7f, -0.5f), seconds: 2.8f, "Ysolde_Walk")),
            (0, Film(from: edge[1.6f, 2.2f, -7], to: edge[0, 1.2f, 4])),
            (1.4f, Film(from: edge[0, 3, 1], to: LavaFields.Bridge.OnGround(4), seconds: 4.2f)),
            (5.8f, Talk(
                Ysolde.Says("A battlefield, a river of lava, and a tomb. Two hundred paces across."),
                Jory.Says("And a mountain with a nest on it.", Happy).With(Film(from: Eyrie.Lair.Edge(-150, -4).OnGround(3.4f), to: Eyrie.Nest.OnGround(6))))),
            // Out of the lava, and over their heads.
            (5.9f, Show(bird)),
            (5.9f, Film(from: lava[4.4f, 2.4f, 13.5f], to: lava[0, 5.2f, 0])),
            (6.6f, Call(events.ShakeCamAndSkaeCry)),
            (11.2f, Film(from: edge[1.5f, 1.2f, -4.4f], to: edge[0, 4.2f, 9])),
            (11.2f, Film(from: edge[1.4f, 1.1f, -4], to: edge[0, 8, 7], seconds: 3.8f)),
            (14.2f, Sound(SkaeCries.LongScream.Name)),
            (14.4f, Shake(CameraManager.ShakeTypes.Random, 0.12f, seconds: 1, rise: 0.2f, fade: 0.5f)),
            (15.6f, Hide(bird)),
            (15.6f, Ysolde.Faces(Eyrie.Nest)),
            (15.7f, Talk(
                Jory.Says("She's looking at us. Should I wave?", Worried).With(CloseUp(Jory, side: -25)),
                Ysolde.Says("You're waving.").With(Jory.Does("Pla_wave"), TwoShot(Jory, Ysolde)),
                Ysolde.Says("Back to Garrow. Walk. Don't run. Now run.", Worried))));
    }

    /// <summary>
    /// Lets them report and gets Garrow away from his forge, so that the anvil is theirs for the
    /// next step.
    /// </summary>
    Cutscene HeMustStandInFrontOfIt()
    {
        Mark forge = ForgeCamp.GarrowsPlace;
        // Garrow sets off at 1.6 and needs four seconds, but the second talk begins at 3.2, while
        // he is still walking. He vanishes only when that talk is over; any sooner, and he could
        // be seen to go.
        return Scene("05_Forge",
            (0, Garrow.Stands(ForgeCamp.GarrowsPlace)),
            (0, Jory.Stands(ForgeCamp.GarrowsPlace.Moved(-0.7f, 6, 180))),
            (0, Ysolde.Stands(ForgeCamp.GarrowsPlace.Moved(0.8f, 6.6f, 180))),
            (0, Jory.Walks(ForgeCamp.GarrowsPlace.Moved(-0.7f, 2, 170), seconds: 1.3f)),
            (0, Ysolde.Walks(ForgeCamp.GarrowsPlace.Moved(0.8f, 2.4f, 190), seconds: 1.5f)),
            (0, Film(from: forge[-3.6f, 1.8f, 4.4f], to: forge[0, 1.1f, 1])),
            (1.5f, Talk(
                Jory.Says("She's as big as a barn, and she's on fire, and there's a ring on her leg!", Worried).With(CloseUp(Jory, side: -25)),
                Garrow.Says("Gold? That would be since last autumn. Before that she slept like a log, and burned like one. Slowly.").With(
                    CloseUp(Garrow, side: 20)),
                Ysolde.Says("A year without sleep. I'd set fire to things too.").With(CloseUp(Ysolde, side: 25)),
                Garrow.Says("She is circling my catapult! I must go and stand in front of it. Good day.", Worried).With(CloseUp(Garrow, side: -20)))),
            (1.6f, Garrow.Walks(ForgeCamp.GarrowsPlace.Moved(5, 7), seconds: 4)),
            (1.6f, Film(from: forge[-1.8f, 1.7f, -1.4f], to: forge[0.8f, 1.2f, 3])),
            (3.2f, Talk(
                Jory.Says("We could ask her for the ring. Nicely.", Happy),
                Ysolde.Says("You could. I'll stand behind you with the bow.").With(TwoShot(Jory, Ysolde)),
                Ysolde.Says("And your sword is bent. Three good blows, on that anvil."))
                .Then(Garrow.Vanishes())));
    }
}
