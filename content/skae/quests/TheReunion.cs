/*
 * Brings Ysolde to Jory, has the two collect the lost post, and ends at the winch that makes the
 * bridge. Write declares the three quests and ties gate, barrier, bundles and chains to them.
 * WithNest builds Jory twice, once as the figure waving in the land and once for the cutscene.
 * HeHasANest swaps the first for the second, opens the gate, and at its end makes Jory the player
 * again.
 */
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;
using static Wyrmbinder.GameCenterAchievements.AchievementType;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Content.Skae;

/// <summary>Ysolde finds Jory, who has been sat on. Together they turn three stones into a bridge.</summary>
public sealed class TheReunion(SkaeSpecificEvents events, FireProps props) : Chapter
{
    /// <summary>
    /// The waving figure, the goal, the marker, the brazier and the whole scene are measured from
    /// here. It is the nest on the battlefield, not the one at the eyrie.
    /// </summary>
    static Spot Nest => OldBattlefield.Nest.Middle;
    /// <summary>She flew in from the gate.</summary>
    static Spot[] Bundles => [OldBattlefield.Range.Edge(150, -5), OldBattlefield.Tower.Moved(3, 7), OldBattlefield.View.Moved(0, -3)];
    /// <summary>
    /// A little short of the bridge, so the walk south ends before the lava and not in it.
    /// </summary>
    static Spot BridgeHead => LavaFields.Bridge.Moved(0, -2.4f);

    /// <summary>
    /// The bundles are made before their quest, because its jobs need them. YsoldeAlone comes first
    /// in the first quest, since Jory is still a figure in the land.
    /// </summary>
    protected override void Write()
    {
        // He looks towards the gate, where she comes from. The straw is not asked for, because
        // this figure is hidden as a whole when the scene starts.
        var waiting = WithNest("Jory, waving", Nest.Towards(SiegeYard.Gate), out _);
        // The type is written with its namespace, because plain Jory is the one who speaks in the
        // talks. The body must have an Animator.
        waiting.Add(new Wyrmbinder.Jory { Anim = waiting.Get<Animator>()!, State = Wyrmbinder.Jory.States.IDLE });
        // The goal lies 5.4 from the nest and counts within 6, so the scene can start before she
        // stands beside him.
        var found = Quest("13_FindJory", "Sat on",
            YsoldeAlone,
            Reach("Behind the gate lies the battlefield. Something on it is waving.", Nest.Moved(0, 5.4f), within: 6),
            HeHasANest(waiting),
            Pay(gold: 150, experience: 210, gems: 1));
        // He belongs to this quest. The scene hides him at its start and sets its own Jory in his
        // place.
        During(found, waiting);
        // Handed over with its direction as well as its place, and kept with Always, so it does
        // not depend on the quest.
        props.Things.WhereSheFindsHim = new("Where Jory is found", Nest.OnGround(), Nest.Yaw);
        Always(props.Things.WhereSheFindsHim);
        Always(Fires.Brazier(Nest.Moved(-2.8f, -0.6f)));
        // The scene opens the gate at 0, and this does the same where the scene is not played
        // again. Gate and open gate must change together, or both stand there.
        Restore(found, Hide(props.RampGate), Show(props.RampGateOpen));
        // The barrier stays as long as Jory is not found, and the scene that opens the gate is
        // what finds him. So it is not in the way of an open gate for long.
        Until(found, Barrier("13_FromBelow", Ridge.RampGate.Moved(0, -3), width: 12,
            Ysolde.Says("This gate opens from below. The other way is longer. Of course it is.")));
        After(found, Prowlers.OnTheOldRoad());

        // The bundles hang under one parent in the order of Bundles, which the pairing below
        // relies on.
        var post = new SceneObject("Lost post") { Bundles.Select(static spot => Placing.Thing(LostPost.Bundle, spot)) };
        // Zip pairs the first spot with the first bundle, and so on, and stops at the shorter
        // list. A bundle without a spot would lie there and never be asked for. Each job clears
        // the very bundle it is done on.
        var mechanism = Quest("14_FindTheMechanism", "Somebody with a hood",
            Beat("A hooded knight keeps everybody off the battlefield, from a distance. Get close to him.",
                HunterDuels.First.Roaming("hunter", OldBattlefield.Hunt, medium)),
            Talk(
                Jory.Says("He kept throwing spears at me! Very politely, but still.", Worried),
                Ysolde.Says("I counted them. He didn't. That's how one runs out."),
                Ysolde.Says("Where is my bag, Jory?"),
                Jory.Says("She shook me a bit. It's... the bag is here.", Worried)),
            Work("The bird has shaken Ysolde's post out over the battlefield. Find the three bundles.",
                [.. Bundles.Zip(post.Children, static (spot, bundle) => new Job(Crafts.Picks, spot) { On = bundle, Clears = [bundle] })]),
            Counts("Bundles"),
            Talk(
                Jory.Says("This one has no street on it. Only \"To O., wherever he is now\"."),
                Ysolde.Says("He moves. That one alone has cost me three days.", Angry),
                Ysolde.Says("Forty-one. All there, and only the top one singed. South, now.", Happy)),
            Reach("The nest is on the far side of the lava. Go south, to where three stones stand in it.", BridgeHead),
            Talk(
                Jory.Says("It was a bridge once. Somebody has left it open."),
                Ysolde.Says("There's a winch. Blue, yellow, green.")),
            Pay(gold: 170, experience: 190));

        During(mechanism, post);

        // No step here counts the stones; the quest waits for the word that the minigame sends
        // when it is done. The winch must be a child of props.Platforms under just that name, and
        // its place is read once, while the chapter is written.
        var bridge = Quest("14b_ActivateTheMechanism", "Somebody left it open",
            WaitFor("Turn the three stones at the winch, until they are a bridge.", SkaeMinigame_Platforms.Completed),
            At(props.Platforms.Child("Winch")!.Position),
            Pay(gold: 150, experience: 170, potions: 1), Earns(PlatformPuzzleSolved_ID));
        ForGood(bridge, Hide(props.PlatformChains));
    }

    /// <summary>He himself is not there until Ysolde hands over to him.</summary>
    static SceneObject WithNest(string name, Spot at, out SceneObject straw)
    {
        // Sword, shield and scabbard are put away and the plain arms shown. Each of the four paths
        // must exist in the body, for the exclamation mark does not check it.
        var body = Content.Jory.Create(name, at.OnGround(), at.Yaw);
        // He waves with an empty hand.
        foreach (var (arms, areSeen) in ((string, bool)[])[("handR/Sword", false), ("foreL/Shield", false), ("chest/Scabbard", false), ("chest/Arms", true)])
            body.Child(arms)!.SetActive(areSeen);
        // The straw is set on the head, so it moves with it, and is also handed out, so the scene
        // can take it off by itself.
        body.Place("head", new(0, 0.37f, -0.03f)).Add(straw = new SceneObject("Nest", scale: new(1.45f)) { new ModelView(StrawNest.Model) });
        return body;
    }

    /// <summary>
    /// Plays the meeting with a second Jory, who can act, while the waving one is put away.
    /// </summary>
    Cutscene HeHasANest(SceneObject waiting)
    {
        Mark nest = Nest;
        // He stands where the waving figure stood, and the change is made at 0. His straw is kept,
        // because it has to go in the middle of the talk.
        var jory = Extra(WithNest("Jory with a nest on his head", Nest, out var straw), "Pla_idle_simple");
        // At 2.5 Ysolde jumps from 6.4 to 4.6 away, which the cut in the same moment covers, and
        // then walks on to 2.1. The end has a fixed order: the extra vanishes and the camera goes
        // to Ysolde at 4.5, Jory becomes the player at 4.8, and End comes at 5.2. Put the player
        // in earlier, and there are two of him.
        return Scene("13_Nest",
            (0, Hide(props.RampGate)),
            (0, Show(props.RampGateOpen)),
            (0, Hide(waiting)),
            (0, Show(straw)),
            (0, jory.Stands(Nest)),
            (0, Ysolde.Stands(Nest.Moved(-0.4f, 6.4f, 180))),
            // He waves, and she who never does waves back.
            (0, jory.Does("Pla_wave")),
            (0, Film(from: nest[2.6f, 1.5f, -3.4f], to: nest[-0.2f, 1.3f, 3])),
            (0.9f, Ysolde.Does("Ysolde_Wave")),
            (0.9f, Film(from: nest[-1.3f, 1.7f, 3.4f], to: nest[-0.5f, 1.15f, 6.4f])),
            (2.5f, Ysolde.Stands(Nest.Moved(-0.4f, 4.6f, 180))),
            (2.5f, Ysolde.Walks(Nest.Moved(-0.4f, 2.1f, 180), seconds: 1.6f)),
            (2.5f, Film(from: nest[3.9f, 1.5f, 1.2f], to: nest[0, 1.2f, 1.5f])),
            (4.4f, Talk(
                Jory.Says("Ysolde! She put me in her nest and sat on me! It was ever so warm!", VeryHappy).With(CloseUp(jory, side: 20)),
                Ysolde.Says("You have some of it on your head.").With(CloseUp(Ysolde, side: -20)),
                Jory.Says("She was trying to sleep. She'd just nod off, and then the ring would sort of hum. And she'd cry.", Sad).With(
                    // He has been told of it.
                    Hide(straw), CloseUp(jory, side: -25)),
                Ysolde.Says("I nearly went home, Jory.", Sad).With(CloseUp(Ysolde, side: 20)),
                Jory.Says("Without me? Who would have carried your bag?").With(CloseUp(jory, side: 20)),
                Ysolde.Says("Exactly.", Happy).With(TwoShot(jory, Ysolde)))),
            (4.5f, jory.Vanishes()),
            (4.5f, Event(CutsceneFlowEventTypes.lockCutscene)),
            (4.5f, Call(events.CamToYsolde)),
            (4.8f, Call(events.SetJoryPlayer)),
            (5.2f, End));
    }
}
