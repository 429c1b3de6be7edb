/*
 * Adds three quests to the story, in which Jory wakes on the beach, finds a bag in the surf and
 * sits down on a bench. Write builds the quests and the things bound to them, and the scene
 * methods return timed lists of steps for it to put in place. Two of the scenes are steps of their
 * quest, while the waking scene is set off by place, beside the quest. What a scene needs in
 * Jory's hand is registered with Always while the scene is being built, before it can play.
 */
using Engine;
using Wyrmbinder;
using static Content.Kelmar.StrandedCove;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Content.Kelmar;

/// <summary>Jory has tied the line himself, and there is nobody at its other end. He walks back alone. Nobody makes a joke here.</summary>
public sealed class TheCoast(SeaProps props, People people) : Chapter
{
    /// <summary>
    /// Added to the times of the bench scene from the talk about the pond onwards, so that all of
    /// it comes one second later than its constant says. Silence is 16, for example, and that talk
    /// begins at 17.
    /// </summary>
    const float Hears = 1;

    static Spot Bench => ValleyOfTears.Bench;
    /// <summary>
    /// Only the yaw of Awakening is replaced. The waking scene plays here and ends by standing Jory
    /// at Awakening itself, which gives him the other yaw back.
    /// </summary>
    static Spot Surf => Shallows.IntoTheSea(Awakening with { Yaw = 275 }, depth: 0.06f);

    readonly KelmarSpecificEvents events = props.Events;

    protected override void Write()
    {
        // One step, shared by the three quests below, so that the others are gone during each of
        // them.
        var alone = WhileAtIt(Call(people.AreGone));

        // The hero wakes with next to nothing left, whatever was open before.
        var recover = Quest("21_RecoverHealth", "Alone",
            Gather("You are ashore. Three coconuts lie on the beach. Eat something.", 3, Coconuts.Select(static spot => Pickups.Coconut("Coconut", spot.OnGround()))),
            Talk(
                Jory.Says("Ysolde always cuts them in half. Exactly in half.", Sad)),
            // For the voyage too: nobody counts coins in the surf.
            Pay(gold: 320, experience: 200),
            alone);
        // The scene is not a step of the quest. It is bound to a circle of 6 round Awakening while
        // the quest runs, so gathering and talking don't wait for it.
        During(recover, Passing("21_Awake", Awakening, within: 6, TheSeaLetsHimGo()));

        // Made ahead of its quest, so that the bag can be added to the fight before Beat takes it.
        var salvager = PirateDuels.Salvager.Roaming("salvager", Strand, easy);
        salvager.Add(new SceneObject("The bag he is at", at: new(0, 0.58f, -0.75f)) { new ModelView(WreckThings.PostBag) });
        Quest("22_FollowTheCoast", "What the sea has left",
            Beat("A pirate goes through what has been washed up. One of the bags is Ysolde's.", salvager),
            HeFindsHerBag(),
            Reach("The way home goes east, up from the beach, to where you can hear water falling.", Paths.Valley.Near(Shallows.At(-140, -45))),
            Pay(gold: 360, experience: 110),
            alone);

        var valley = Quest("23_ReachValleyOfTears", "The Valley of Tears",
            Reach("There is a bench between the waterfalls. Sit down for a moment.", Bench.Moved(0.7f, -0.1f), within: 2.4f),
            SomebodySitsDownBesideHim(),
            Pay(gold: 360, experience: 100),
            alone,
            WhenDone(Call(events.DestroyReachValleyOfTears)));
        // The quest is found by its id, which has to match the one it was written under. The
        // barrier hangs on that quest and not on those above.
        Until(Story["20_TakeTheBoatToSeaFixed"], Barrier("23_HalfACliff", ValleyOfTears.Barrier.Moved(0, -4), width: 14,
            Ysolde.Says("Half a cliff has come down here. There's no way past it from this side.")));
        ForGood(valley, Hide(props.ValleyBarrier), Hide(props.DriftwayBarrier));
        // Steps[0] is the Reach step. Put another step before it, and this hands on that step's
        // object instead.
        props.Things.ReachValleyOfTears = valley.Steps[0].ObjectToReach;
    }

    /// <summary>
    /// Five spots for a quest that asks for three, so two may be left lying.
    /// </summary>
    static IEnumerable<Spot> Coconuts => [Awakening.Moved(3, 3), Awakening.Moved(-3, 8), LonePalm.Moved(2.4f, 1.6f), LonePalm.Moved(1, 4), Strand.Edge(-40, 1)];

    Cutscene TheSeaLetsHimGo()
    {
        // Stands comes to 5.9, so the talk is set at 6.2 and the clearing up at 6.3.
        const float Stirs = 2.4f, Stands = Stirs + 3.5f;
        Mark here = Surf;
        var line = new SceneObject("The end of the line", active: false) { new ModelView(WreckThings.TornLine) };
        Always(line);
        // The gear comes off at 0 and has to go back on in the last group, before End. The line is
        // hidden in that group too, or he would carry it into the quest.
        return Scene("21_Awake",
            (0, HasGear(false)),
            (0, Jory.Stands(Surf)),
            (0, Jory.Does(Swimming.WashedUp.Name)),
            (0, Film(from: here[1.4f, 2.3f, -2.6f], to: here[0, 0.1f, -0.6f])),
            (0, Film(from: here[1.2f, 1.3f, -4], to: here[0, 0.8f, 0], seconds: Stands)),
            (0.6f, Sound("water_hit2", 0.3f)),
            (Stirs, Jory.Does(Swimming.ComesRound.Name)),
            (Stands, Jory.Does(Gestures.Grieve.Name)),
            (Stands + 0.3f, Talk(
                Jory.Says("Ysolde? ... Tobric?", Worried),
                Jory.Says("The line's still on my belt. There's nothing on it.", Sad).With(Jory.Holds(line), Film(from: here[1.3f, 1.25f, 2.7f], to: here[0, 0.72f, 0])))),
            (Stands + 0.4f, Hide(line)),
            (Stands + 0.4f, Jory.Stands(Awakening)),
            (Stands + 0.4f, HasGear(true)),
            (Stands + 0.4f, End));
    }

    Cutscene HeFindsHerBag()
    {
        Mark here = Strand.Middle;
        // A second bag with the salvager's model. It starts inactive and comes into Jory's hand
        // 0.7 seconds after he begins to stoop.
        var bag = new SceneObject("Ysolde's post bag", active: false) { new ModelView(WreckThings.PostBag) };
        Always(bag);
        return Scene("22_Bag",
            (0, Jory.Stands(Strand.Middle)),
            (0, JoryPutsUpHisArms),
            (0, Jory.FreesHisHand()),
            (0, Film(from: here[1.9f, 1.4f, 3.9f], to: here[0, 0.7f, 0])),
            (0, Film(from: here[1.5f, 1.3f, 3.2f], to: here[0, 0.7f, 0], seconds: 3)),
            (0.4f, Jory.Does(Gestures.Stoop.Name)),
            (1.1f, Jory.Holds(bag)),
            (1.9f, Jory.Does(Gestures.Grieve.Name)),
            (2.4f, Talk(
                Jory.Says("It's her post bag. The letters are all wet.", Sad),
                Jory.Says("I'll dry them. She'll want them in order.", Sad))),
            (2.5f, Hide(bag)),
            (2.5f, End));
    }

    Cutscene SomebodySitsDownBesideHim()
    {
        // Each time is built on the one before: Alone 6.4, Comes 7.4, Asks 11, Silence 16, Leaves
        // 17.4. Lengthen one gap and the rest moves along. The long look at the water starts at
        // 12.1 and lasts Silence - Asks - 1.1, or 3.9 seconds, so it ends just as the next view
        // begins.
        const float Alone = 6.4f, Comes = Alone + 1, Asks = Comes + 3.6f, Silence = Asks + 5, Leaves = Silence + 1.4f;
        Mark bench = Bench, seat = Bench.Moved(0.15f, -0.02f);
        var line = new SceneObject("What is left of the line", active: false) { new ModelView(WreckThings.TornLine) };
        Always(line);
        // Orvin is spawned before he is told to rest, both at Comes, and the list keeps that
        // order. The last group undoes the scene: Orvin goes, the line is hidden and Jory is moved
        // off the seat. Its view travels from 18.4 to 20, and End follows at 20.1.
        return Scene("23_Valley",
            (0, Event(CutsceneFlowEventTypes.fadeOutMusic)),
            (0, Jory.Stands(seat)),
            (0, Jory.FreesHisHand()),
            (0, Jory.Holds(line)),
            (0, Jory.Does(Gestures.Mourn.Name)),
            (0, Film(from: bench[3.2f, 2.6f, 9], to: bench[0.5f, 1.8f, 0])),
            (0, Film(from: bench[1.2f, 1.1f, 3.6f], to: bench[0.3f, 0.75f, 0], seconds: Alone)),
            (Alone, Talk(
                Jory.Says("I tied it. I tied it properly.", Sad).With(Film(from: bench[-0.9f, 0.9f, 1.9f], to: bench[0.2f, 0.68f, 0])))),

            // For once he faces the right way.
            (Comes, Film(from: bench[0.4f, 1.6f, 5.2f], to: bench[0.8f, 1, 0])),
            (Comes, Call(events.SpawnOrvin_MeetupValleyOfTears)),
            (Comes, Orvin.Rests()),
            (Asks - 1.6f, Talk(
                Orvin.Says("May I?"))),
            (Asks - 1.5f, Orvin.Stands(Bench.Moved(1.25f, 0.02f))),
            (Asks - 1.5f, Orvin.Does(OrvinMoves.Seat)),
            (Asks - 1.5f, Film(from: bench[0.7f, 1.2f, 3.8f], to: bench[0.7f, 0.8f, 0])),
            (Asks + 1, Talk(
                Jory.Says("They called me. And then they didn't.", Sad),
                Orvin.Says("Yes."))),

            // They look at the water for a while.
            (Asks + 1.1f, Film(from: bench[0.5f, 1.7f, -3.4f], to: bench[0.6f, 2.2f, 8])),
            (Asks + 1.1f, Film(from: bench[0.6f, 2.3f, -5.4f], to: bench[0.6f, 2.6f, 8], seconds: Silence - Asks - 1.1f)),
            (Silence, Film(from: bench[0.7f, 1.2f, 3.8f], to: bench[0.7f, 0.8f, 0])),
            (Silence + Hears, Talk(
                Orvin.Says("I came by the pond. Somebody there was counting waves. Rather loudly."),
                Jory.Says("Counting?", Sad).With(Film(from: bench[-0.7f, 1, 1.9f], to: bench[0.2f, 0.78f, 0])),
                Orvin.Says("She had got to four thousand.").With(Film(from: bench[0.7f, 1.2f, 3.8f], to: bench[0.7f, 0.8f, 0])))),
            (Leaves + Hears, Call(events.DisappearOrvin_MeetupValleyOfTears)),
            (Leaves + Hears, Hide(line)),
            (Leaves + Hears, Jory.Stands(Bench.Moved(0.15f, 0.8f))),
            (Leaves + Hears, Film(from: bench[2.4f, 1.7f, 5], to: bench[0.4f, 1.2f, 0], seconds: 1.6f)),
            (Leaves + Hears + 1.7f, End));
    }
}
