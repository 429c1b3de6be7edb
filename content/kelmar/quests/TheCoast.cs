using Engine;
using Wyrmbinder;
using static Content.Kelmar.StrandedCove;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Content.Kelmar;

/// <summary>Jory has tied the line himself, and there is nobody at its other end. He walks back alone. Nobody makes a joke here.</summary>
/// <inheritdoc cref="TheVoyage"/>
public sealed class TheCoast(SeaProps props, People people, SceneObject zones) : Chapter
{
    const float Hears = 1.5f;

    static Spot Bench => ValleyOfTears.Bench;

    readonly KelmarSpecificEvents events = props.Events;

    protected override void Write()
    {
        var alone = WhileAtIt(Call(people.AreGone));

        // The hero wakes with next to nothing left, whatever was open before.
        var recover = Quest("21_RecoverHealth", "Alone",
            Gather("You are ashore. Three coconuts lie on the beach. Eat something.", 3, Coconuts.Select(static spot => Pickups.Coconut("Coconut", spot.OnGround()))),
            Talk(
                Jory.Says("Ysolde always cuts them in half. Exactly in half.", Sad)),
            Pay(gold: 60, experience: 70),
            alone);
        During(recover, Passing("21_Awake", Awakening, within: 6, Talk(
            Jory.Says("Ysolde? ... Tobric?", Worried),
            Jory.Says("The line's still on my belt. There's nothing on it.", Sad))));

        Quest("22_FollowTheCoast", "What the sea has left",
            Beat("A pirate goes through what has been washed up. One of the bags is Ysolde's.", FishPirate.Gentle.Roaming("salvager", Strand, easy)),
            Talk(
                Jory.Says("It's her post bag. The letters are all wet.", Sad),
                Jory.Says("I'll dry them. She'll want them in order.", Sad)),
            Reach("The way home goes east, up from the beach, to where you can hear water falling.", Paths.Valley.Near(Shallows.At(-140, -45))),
            Pay(gold: 100, experience: 110),
            alone);

        var valley = Quest("23_ReachValleyOfTears", "The Valley of Tears",
            Reach("There is a bench between the waterfalls. Sit down for a moment.", Bench.Moved(0.7f, 1.6f), within: 2.6f),
            SomebodySitsDownBesideHim(),
            Pay(gold: 100, experience: 100, potions: 1),
            alone,
            WhenDone(Call(events.DestroyReachValleyOfTears), Hide(props.ValleyBarrier), Hide(props.DriftwayBarrier)));
        Restore(valley, Hide(props.ValleyBarrier), Hide(props.DriftwayBarrier));
        KeepItsName(valley.Steps[0]);
    }

    static IEnumerable<Spot> Coconuts => [Awakening.Moved(3, 3), Awakening.Moved(-3, 8), LonePalm.Moved(2.4f, 1.6f), LonePalm.Moved(1, 4), Strand.Edge(-40, 1)];

    // The script clears it away by this name.
    void KeepItsName(QuestStep step)
    {
        step.ObjectToReach!.Name = "ReachValleyOfTears";
        step.ObjectToReach.SetParent(zones);
    }

    Cutscene SomebodySitsDownBesideHim()
    {
        Mark bench = Bench;
        return Scene("23_Valley",
            (0, Jory.Stands(Bench.Moved(0, 0.7f))),
            (0, Jory.Does(Gestures.Grieve.Name)),
            (0, Film(from: bench[3.4f, 2.2f, 9], to: bench[0.6f, 1.8f, 0])),
            (0, Film(from: bench[2.4f, 1.6f, 5], to: bench[0.6f, 1.1f, 0], seconds: 6)),
            (4.6f, Talk(
                Jory.Says("I tied it. I tied it properly.", Sad).With(CloseUp(Jory, side: 25)))),
            (5.4f, Call(events.SpawnOrvin_MeetupValleyOfTears)),
            (5.4f, Film(from: bench[1, 1.8f, 5.4f], to: bench[0.7f, 1.1f, 0])),
            (7, Talk(
                Orvin.Says("May I?"),
                Jory.Says("They called me. And then they didn't.", Sad).With(CloseUp(Jory, side: 25)),
                Orvin.Says("Yes.").With(Film(from: bench[0.4f, 2.6f, -5.6f], to: bench[0.6f, 2.4f, 8])))),
            (7 + 2 * Hears, Film(from: bench[0.9f, 1.7f, 4.2f], to: bench[0.7f, 1.2f, 0])),
            (7 + 3 * Hears, Talk(
                Orvin.Says("I came by the pond. Somebody there was counting waves. Rather loudly."),
                Jory.Says("Counting?", Sad).With(CloseUp(Jory, side: 25)),
                Orvin.Says("She had got to four thousand."))),
            (7.1f + 3 * Hears, Call(events.DisappearOrvin_MeetupValleyOfTears)),
            (7.1f + 3 * Hears, Jory.Rests()),
            (7.1f + 3 * Hears, Film(from: bench[2.4f, 1.7f, 5], to: bench[0.4f, 1.2f, 0], seconds: 1.6f)),
            (8.8f + 3 * Hears, End));
    }
}
