/*
 * Scripts the six quests from the broken bridge to Ulgrot's defeat. Write builds them in story
 * order and sets the barriers, scenery and lasting changes that hang on them; some steps use what
 * an earlier quest gathered, so those quests are kept in variables. Three cutscene methods show
 * the mended bridge, the blown fence and the broken seal. Ulgrot's duel is shared between
 * ItBlowsUp, which hides it behind an extra and shows it again, and the last quest, which fights
 * it.
 */
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.GameCenterAchievements.AchievementType;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;
using static Wyrmbinder.QuestStep;

namespace Content.Frisel;

/// <summary>Over the bridge, past the marauders and through the fence, to Ulgrot, who wears a seal of Frisel's door on his belt.</summary>
public sealed class TheRiver(SpecificEvents events, StoryProps props) : Chapter
{
    static Spot Bridge => River.Bridge;
    static Spot Fence => UlgrotsCamp.Fence;
    /// <summary>
    /// Stands 4 before the bridge but takes its height from the floor 10 before it, on the bank.
    /// That way the height doesn't depend on what lies under the unfinished end.
    /// </summary>
    static Spot BridgesEnd => Bridge.Moved(0, -4).On(Floor.Above(Bridge.Moved(0, -10), 0.5f));
    /// <summary>
    /// On the far side, since the distance is positive where the bank's are negative. ItIsMended
    /// aims its camera here.
    /// </summary>
    static Spot TollSigns => Bridge.Moved(2.5f, 10.2f, 190);

    protected override void Write()
    {
        // The jobs all have the same spot, so they are done in turn, and each leaves one more
        // plank in the bridge. The bars go with the first plank only, which is what the test for i
        // == 0 is for; clearing them again later would have no purpose.
        var bridge = Quest("13_MendTheGoblinBridge", "Mind the gap",
            WorkInTurn("Carry the planks to the broken bridge, north of the wood, and lash them down.",
                [.. props.BridgePlanks.Select((plank, i) => new Job(Crafts.Ties, BridgesEnd) { Size = 1.4f, Leaves = [plank], Clears = i == 0 ? [props.BridgeBars] : [] })]),
            Counts("Planks"), Uses(Story["12_GatherPlanks"]),
            ItIsMended(),
            Pay(gold: 90, experience: 65), Earns(RepairBridge_ID));
        // Ties the mended bridge to the finished quest itself. In the cutscene the change is made
        // by an event instead, so both must lead to the same bridge.
        Restore(bridge, Show(props.GoblinBridge));
        After(bridge, Placing.Trunk(TollSign.Model, TollSigns, radius: 0.15f));
        // Stands on the bank until the planks are gathered. BridgesEnd, where they are tied, lies
        // beyond it, so the work couldn't be reached while it was up.
        Until(Story["12_GatherPlanks"], Barrier("13_HalfABridge", Bridge.Moved(0, -10), width: 9,
            Ysolde.Says("Half a bridge. The other half wants planks.")));

        // Looked up through a lambda, because this goblin is left over from the fight and doesn't
        // exist when the quest is built.
        var inADrift = new Actor("The goblin in the drift", static () => Remnant.Nearest(GoblinInADrift.Name)) { Height = 1 };
        Quest("14_DriveOffTheMarauders", "The toll",
            Beat("Two marauders want paying for your bridge. Settle up with both.",
                Marauder.Duel.Ending(Endings.HeadFirst).Roaming("toll keeper", River.Toll, medium),
                Marauder.WithAFriend.Ending(Endings.HeadFirst).Roaming("bank", River.Bank, medium)),
            Talk(
                Jory.Says("He says the road is shut, by order of Ulgrot. He said it from inside a snowdrift.").Of(inADrift),
                Ysolde.Says("Ulgrot knows already. Those crows tell him everything. Four of them, in the field to the west.", Angry)),
            Pay(gold: 130, experience: 80));

        Quest("15_ScareTheCrows", "Tell-tales",
            Do("The goblins' crows watch from the scarecrow's field. Run at four of them.", 4, GenericTaskTypes.ScareCrow,
                Tellers.Create()),
            Talk(
                Jory.Says("I'm better at it than the scarecrow. Is that a trade?", Happy),
                Ysolde.Says("Ulgrot has a fence. He also has a shed marked BANG, a hundred paces east. He isn't a planner.")),
            Pay(gold: 100, experience: 70, gems: 1),
            Skippable(gems: 3));

        // Three bundles lie just inside the edge of the stores and two are needed. The cast gives
        // the bracketed list a type, without which the query couldn't run over it. The quest is
        // kept because the fence uses its dynamite and the barrier waits for it.
        var dynamite = Quest("16_FindTheDynamite", "Handle with care",
            Beat("A ranger guards the goblins' stores, east along the bank. Relieve him.", Ranger.Duel.Roaming("storekeeper", River.Stores, medium)),
            Talk(Ysolde.Says("Two bundles will do. The red ones. Don't tidy the strings.", Worried)),
            Gather("Take two bundles of dynamite from the stores.", 2,
                from degrees in (float[])[8, 32, 58] select Pickups.Dynamite("Dynamite", River.Stores.Edge(degrees, -1.8f).OnGround())),
            OnHisBack(SnowFinds.Dynamite, GoblinFence.BundleSize),
            Talk(
                Jory.Says("These strings are very badly made. They're all powdery."),
                Ysolde.Says("Walk ahead of me. Further. The fence is fifty paces north, across the road.", Worried)),
            Pay(gold: 150, experience: 90));

        // One duel for two quests: ItBlowsUp brings it into view and quest 18 is won by beating
        // it.
        var chief = Ulgrot.Duel.Once("ulgrot", UlgrotsCamp.Ring, hard);
        var charge = GoblinFence.Charge();
        // The charge hangs under the unbroken fence, so it disappears along with it when the fence
        // is hidden. The job below leaves it there once the work is done.
        props.GoblinFenceNormal.Add(charge);
        var fence = Quest("17_BlowUpTheFence", "Knocking",
            Work("Put the dynamite against the goblins' fence.",
                new Job(Crafts.Lifts, Fence.Moved(0, -0.9f)) { On = props.GoblinFenceNormal, From = Fence.Moved(0, -1.7f), Leaves = charge }),
            Uses(dynamite),
            ItBlowsUp(chief),
            Pay(gold: 150, experience: 80), ReadyForABoss, Earns(BlowupFence_ID));
        // The two fences are shown in exchange, never one without the other's change, or there
        // would be two fences or none.
        Restore(fence, Show(props.GoblinFenceAnim), Hide(props.GoblinFenceNormal));
        After(fence, Roamers.AtTheRiver());
        ForGood(dynamite, Show(props.ScarecrowRests));
        // At 3.5 before the fence this stands in front of both places the job uses, 1.7 and 0.9.
        // It goes when the dynamite is found, so the way is free by the time the charge is to be
        // laid.
        Until(dynamite, Barrier("17_NobodyOpens", Fence.Moved(0, -3.5f), width: 10,
            Jory.Says("I've knocked. They say they're not at home."),
            Ysolde.Says("Then we'll knock louder. Later.")));

        var ulgrot = Quest("18_DefeatUlgrot", "A very fine buckle",
            Beat("Ulgrot wears a seal of Frisel's door on his belt. He won't hand it over.", chief),
            TheSealBreaks(),
            Pay(gold: 200, experience: 130, gems: 2), Earns(KillUlgrot_ID));
        Restore(ulgrot, Show(props.goblin_light));
    }

    Cutscene ItIsMended()
    {
        // All the scene's camera measures start 11 before the bridge. The sign at 10.2 beyond the
        // bridge is therefore at 21.2 here, which is the number the shot of it uses; move
        // TollSigns and that shot has to follow.
        Mark bank = Bridge.Moved(0, -11);
        // Jory hauls from 0.2, the bridge is restored at 1 and the shake at 1.3 follows it as the
        // weight settles. The camera move takes three seconds and ends as the talk begins.
        return Scene("13_Bridge",
            (0, Jory.Stands(BridgesEnd.Moved(0.5f, 0.2f))),
            (0, Ysolde.Stands(BridgesEnd.Moved(-1, -2))),
            (0, Film(from: bank[7, 3, 1], to: bank[0, 1.4f, 8])),
            (0, Film(from: bank[5, 2.6f, 3], to: bank[0.2f, 1.3f, 8.4f], seconds: 3)),
            (0.2f, Jory.Does(Crafts.Hauls.State)),
            (1, Call(events.RestoreGoblinBridge)),
            (1.3f, Shake(ShakeTypes.MoreDown, 0.06f, seconds: 0.2f, fade: 0.15f)),
            (1.5f, Jory.Rests()),
            (3, Talk(
                Jory.Says("Square lashings, all twenty. That's the best thing I have ever made.", VeryHappy).With(CloseUp(Jory, side: 0)),
                Ysolde.Says("The goblins think so too. They've put up a sign. It's ten gold to cross.", Angry).With(
                    Film(from: bank[0.2f, 2.4f, 15], to: bank[2.9f, 1.4f, 21.2f])),
                Jory.Says("But it's my bridge!", Angry).With(CloseUp(Jory, side: 0)))));
    }

    Cutscene ItBlowsUp(SceneObject duel)
    {
        Mark gate = Fence, ring = UlgrotsCamp.Ring.Middle;
        // Turned towards the fence, so that Ulgrot looks at the gap through which the camera comes
        // in.
        var place = UlgrotsCamp.Ring.Middle.Towards(Fence);
        // His belt is what the picture is about.
        var ulgrot = Extra(Ulgrot.Fighter, "Ulgrot at home", Ulgrot.Fighter.Manner.Rest, height: 0.95f);
        // Jory runs from 2 to 8.6 before the fence in 1.4 seconds, so he is well away when it goes
        // up at 2.1, in the middle of his sentence. The blast's effects are added by lambdas, each
        // at its own delay after 2.1, so they appear when their moment comes. The duel is hidden
        // at 4.6, just as the camera turns to the ring, and returns after the talk when the extra
        // has vanished.
        return Scene("17_Fence",
        [
            (0, Jory.Stands(Fence.Moved(0.8f, -2, 180))),
            (0, Ysolde.Stands(Fence.Moved(-1, -9))),
            (0, Jory.Walks(Fence.Moved(0.7f, -8.6f), seconds: 1.4f)),
            (0, Film(from: gate[0.2f, 1.2f, -15], to: gate[0, -0.3f, 0])),
            (2, Talk(Jory.Says("I told you that string was no good. Shall I go and have a look at..."))),
            (2.1f, Call(events.GoblinFenceExplosion)),
            .. from part in GoblinFence.Blast
               select (2.1f + part.After, Call(() => Effects.AddCachedEffect(gate[0, 0.3f, -1.8f], part.What, 3.5f, cache: false))),
            (2.2f, Jory.Does(Defence.Fall.Name)),
            (3.8f, Jory.Does(Defence.Fall.Name + "_return")),
            (4.6f, Jory.Rests()),
            (4.6f, Hide(duel)),
            (4.6f, ulgrot.Stands(place)),
            (4.6f, Film(from: gate[0, 2.2f, 4], to: ring[0, 1, 0])),
            (4.6f, Film(from: ring[0.5f, 1.6f, -6], to: ring[0, 0.9f, 0], seconds: 2.4f)),
            (7, Talk(
                Ysolde.Says("That's Ulgrot. Look at his belt. It has Frisel's horns on it.").With(CloseUp(ulgrot, side: 10, away: 3.4f)),
                Jory.Says("That's no buckle, it's a seal. For a door. A big one.", Worried).With(CloseUp(Jory)),
                Ysolde.Says("He'll hide behind the other two. Have a look at your sword before you go in.").With(CloseUp(Ysolde)))
                .Then(ulgrot.Vanishes(), Show(duel))),
        ]);
    }

    Cutscene TheSealBreaks()
    {
        // With var the types come from the values, so the cast is what makes door a Mark that
        // takes camera measures. The ring stays a Spot, because the actors' places are moved from
        // it.
        var (ring, door) = (UlgrotsCamp.Ring.Middle, (Mark)FriselsHall.Door);
        // Starts inactive, so no second buckle lies in the ring before the scene puts it into
        // Jory's hand.
        SceneObject buckle = new("Ulgrot's buckle", ring.OnGround(0.2f), active: false) { new ModelView(HeightsThings.Buckle) { IsLookedAt = true } };
        var goblin = BrokenSeal.LightOver(props.goblin_light);
        Always(buckle, goblin);
        // The hand is freed before it takes the buckle. The seal breaks from 1.1, the picture is
        // at the door from 3.1, and the light comes home at 3.7, once there is something to see it
        // on. The teleport runs at 6.7 and the camera cuts to the bridge only at 7.4, when Ysolde
        // is stood there as well; her last line at 9 needs both.
        return Scene("18_Seal",
        [
            (0, Call(events.FadeOutMusicFast)),
            (0, Jory.FreesHisHand()),
            (0, Jory.Stands(ring.Moved(0.6f, -2))),
            (0, Jory.Holds(buckle)),
            (0.2f, Jory.Does(Gestures.HoldUp.Name)),
            (0, Ysolde.Stands(ring.Moved(-1, -1.4f, 60))),
            (0, CloseUp(Jory, away: 3)),
            (1, Talk(Jory.Says("Here's the buckle. It's humming. Is it meant to have this crack in it?", Worried))),
            .. BrokenSeal.Breaks(buckle, 1.1f, Jory),
            (3.1f, Film(from: door[0, 2, -19], to: door[0, 4.5f, 0])),
            (3.1f, Film(from: door[-2, 2.6f, -13], to: door[-2, 4.2f, 0], seconds: 3.4f)),
            .. BrokenSeal.ComesHome(goblin, 3.7f, events.BreakUlgrotSeal),
            (6.6f, TwoShot(Jory, Ysolde)),
            (6.6f, Talk(
                Orvin.IsHeard("WHO DARES TO BREAK THE... is this on? Can you hear me? That was my seal.", Angry),
                Orvin.IsHeard("Stand quite still. I shall fetch you to your camp by the ancient art of, of the thing."),
                Ysolde.Says("We'd rather walk.", Worried))),
            (6.7f, Sound("orvin")),
            (6.7f, Call(events.TeleportToBaseCampAfterUlgrotBattle)),
            (7.4f, Ysolde.Stands(Bridge.Moved(-1.3f, -13.4f, 40))),
            (7.4f, Film(from: Bridge.Moved(2, -8.6f).OnGround(2), to: Bridge.Moved(-0.5f, -13).OnGround(0.9f))),
            (9, Talk(Ysolde.Says("This is the bridge. He has missed by a hundred and fifty paces. We'll walk after all.", Angry))),
        ]);
    }
}
