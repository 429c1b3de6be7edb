/*
 * Ends Skae's story in two quests: red crystals and a last hunter first, then the last fight, the
 * ring, and the way to her nest. Write makes the birds, the ring and the morning up front and
 * hands the same objects to the steps, the two cutscenes, Remember and Restore. SheIsVerySmall
 * follows the fight and leaves bird and ring on the ground. TheSkyClears puts the sleeper in the
 * nest and stops the ash. What the scenes change for good is set again by Restore or Remember, so
 * those must be kept in step with them.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Content.Skae.Eyrie;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;
using static Wyrmbinder.GameCenterAchievements.AchievementType;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Content.Skae;

/// <summary>Jory's sword and Ysolde's last arrow. Skae goes out like a candle.</summary>
/// <param name="nest">Gets the sleeper. The chapter that knows on which days she is up puts it into the world.</param>
public sealed class TheEyrie(SkaeSpecificEvents events, SceneObject nest) : Chapter
{
    /// <summary>Enough for either of the other doors.</summary>
    const int GemsForADoor = 30;

    /// <summary>Where she lies, looking at who comes.</summary>
    static Spot Bed => Lair.Middle.Turned(180);
    /// <summary>Looking into it.</summary>
    static Spot BesideTheNest => Nest.Moved(0, 10.5f, 180);
    /// <summary>The middle of her nest, seen from where one can look in.</summary>
    static Vector3 Bowl => Nest.OnGround(1);
    /// <summary>
    /// Measured from Bed, so the loose ring, the job that picks it up and the camera mark in
    /// SheIsVerySmall stay together when she is moved.
    /// </summary>
    static Spot RingsPlace => Bed.Moved(1.2f, 1.7f);

    /// <summary>
    /// Objects come before quests, because the steps take them as arguments. The calls with end
    /// come last, because they need the finished quest.
    /// </summary>
    protected override void Write()
    {
        // Two birds, not one that moves: the scenes hide one and show another. A third is made in
        // TheSkyClears for Jory's hands.
        SceneObject sleeper = SmallBird.Create("Skae in her nest", Bowl, BesideTheNest.Yaw + 155),
            fallen = SmallBird.Create("Skae on the ground", Bed.OnGround(-0.02f), Bed.Yaw), morning = Morning.Create();
        // Both wait unseen. SheIsVerySmall or Remember shows the one on the ground, TheSkyClears
        // or Restore the one in the nest. The morning is not in this list, so its first state is
        // the one Morning.Create gives it.
        foreach (var later in (SceneObject[])[sleeper, fallen]) later.SetActive(false);
        // She hangs under the nest that was handed in, which is why she is not in the Always call
        // below with the other two.
        nest.Add(sleeper);
        // Else she would be lost in it.
        sleeper.Add(new SceneObject("Light", PropKit.Up(0.9f)) { new Lamp { Colour = 0xFFE0C0, Strength = 1.5f, Reach = 4.5f } });

        // One crystal grows on each spot of RedCrystals, and four broken ones are enough, so there
        // must be at least four spots. The four in the sentence and the 4 beside it are separate;
        // change both.
        Quest("25_ShatterRedCrystals", "Fever",
            Win("Where she has wept on her way up, red crystals have grown. Break four of them.", 4, Item.ItemID.RedCrystal,
                RedCrystals.Select(static spot => ByHand.Make(Crystals.Red(spot.OnGround()), Crafts.Hammers))),
            Talk(
                Jory.Says("They're warm. They're what she cries.", Sad),
                Ysolde.Says("Then there's less of it now. Mind the hood, on the ledge half way up.", Worried)),
            Beat("One last hunter keeps the path to the eyrie.", HunterDuels.Last.Roaming("last hunter", Ledge, hard)),
            Pay(gold: 320, experience: 140), ReadyForABoss);

        // The same ring serves the scene, the picking up and Remember. A second one made for any
        // of them would be left lying.
        var ring = WyrmRing.Loose(RingsPlace);
        // The light is a child of the ring, so hiding the ring puts it out too.
        ring.Add(new SceneObject("Light", at: new(0, 0.7f, 0)) { new Lamp { Colour = 0xFFD080, Strength = 1.1f, Reach = 6 } });
        Always(ring, fallen, morning);
        // She fights on the same middle that Bed is turned round from, so the small bird lies
        // where the fight was set. The object is kept, because its trigger is changed below and
        // the scene later searches it for what the fight left behind.
        var duel = SkaeBeast.Last(Lair.Middle.OnGround(), Lair.Middle.Yaw);
        // Nobody runs past her tail.
        duel.Need<MonsterSpawner>().battleTrigger.Need<SphereCollider>().Radius = 9;
        // The step numbers used further on fit a count of Beat, Work and Hear, without the scene
        // and the talk. After Beat it is 1, and ring and bird lie on the ground. After Work it is
        // 2, and the bird is carried. Another counted step in between would shift both Remember
        // and the Step of BirdOnHisScarf.
        var end = Quest("26_KillSkae3", "Lights out",
            Beat("Skae is by her nest, and can't put herself out. Help her.", duel),
            SheIsVerySmall(duel, fallen, ring),
            Work("The ring lies beside her. Pick it up.", new Job(Crafts.Picks, RingsPlace) { Size = 0.8f }),
            Talk(
                Jory.Says("It has stopped humming. I'll take her as well. She can't lie here.").With(Hide(ring), Hide(fallen)),
                Ysolde.Says("Her nest is behind you. Eleven paces. Don't trip.")),
            Hear("Put Skae to bed. Her nest is open on this side.", BesideTheNest, TheSkyClears(sleeper, morning)),
            Pay(gold: 500, experience: 300, gems: GemsForADoor), Earns(CompleteSkae_ID),
            WhileAtIt(Call(() => Remember(fallen, ring))));
        // Step 2 is the walk to the nest: the ring is picked up, the bird on the ground is hidden,
        // and the sleeper is not yet shown.
        Always(new SceneObject("Skae is carried") { new BirdOnHisScarf { Quest = end, Step = 2 } });
        // Sets up what the two scenes leave behind, for a world in which they are not played
        // again: sleeper, lullaby, morning, and no more ash. A lasting change added to a scene
        // needs its twin here.
        Restore(end, Show(sleeper), Call(KeepLullaby), Show(morning), Call(Morning.StopTheAsh));
        // The prowlers change over on the same quest: two groups are tied to its end with After,
        // and one stays until then.
        After(end, Prowlers.BelowTheEyrie());
        Until(end, Prowlers.Elsewhere());
        After(end, Prowlers.WithCompany());
    }

    /// <summary>
    /// Puts a half-finished quest back in order from its step count alone. With 0 steps done, bird
    /// and ring are hidden and the lullaby is left alone; with 1, both lie there and it plays; with
    /// 2, both are gone and it still plays.
    /// </summary>
    void Remember(SceneObject fallen, SceneObject ring)
    {
        // The quest is looked up by its name, which must stay the same as the one given in Write.
        var steps = Story["26_KillSkae3"].StepsCompleted;
        // Exactly 1, not at least 1: from 2 on Jory has taken both, and they would lie there a
        // second time.
        fallen.SetActive(steps == 1);
        ring.SetActive(steps == 1);
        if (steps > 0) KeepLullaby();
    }

    /// <summary>It is the music of the eyrie from now on.</summary>
    static void KeepLullaby() => KeepLullaby(Eyrie.Place, FireMusic.Lullaby);

    // Nobody makes a joke until she sleeps.
    Cutscene SheIsVerySmall(SceneObject duel, SceneObject fallen, SceneObject ring)
    {
        // A Mark is asked with three numbers, sideways, up and ahead, where Spot.Moved takes two
        // along the ground. So cameras are set from Marks and people from Spots.
        Mark bed = Bed, there = RingsPlace;
        // What the fight left is hidden at 0, the same moment the small bird and the ring appear,
        // so two bodies never lie there together. Two Films at one moment work as a pair: the
        // first sets the camera, the second, with seconds, lets it glide on. The talk begins at
        // 3.6, just before that glide ends at 4.
        return Scene("26_Candle",
            (0, Call(KeepLullaby)),
            (0, Call(static () => GameAudioManager.Instance.PlayMusic(FireMusic.Lullaby.Name, 0.55f))),
            // The fight has left her where it ended.
            (0, Call(() => duel.GetAllBelow<LeftBehind>(inactiveToo: true).ForEach(static left => left.Figure.SetActive(false)))),
            (0, Show(fallen)),
            (0, Show(ring)),
            (0, Jory.Stands(Bed.Moved(0.5f, 3.4f, 180))),
            (0, Ysolde.Stands(Bed.Moved(-1, 4.4f, 175))),
            (0, Ysolde.Does(Gestures.Grieve.Name)),
            (0, Film(from: bed[1.6f, 0.8f, 1.9f], to: bed[0, 0.25f, 0])),
            (0, Film(from: bed[0.8f, 0.6f, 1.4f], to: bed[0, 0.25f, 0], seconds: 4)),
            (3.6f, Talk(
                Jory.Says("She's so small.", Sad).With(CloseUp(Jory, side: -20)),
                Ysolde.Says("Nineteen inches. I had her down for twenty-two paces.").With(CloseUp(Ysolde, side: 20)),
                Jory.Says("All the rest was being awake.").With(Film(from: there[1.1f, 0.7f, 0.9f], to: there[0, 0.1f, 0])),
                Ysolde.Says("Shh.").With(Film(from: bed[4.6f, 5.4f, 8], to: bed[0, 0.4f, 0]), Ysolde.Rests()))));
    }

    /// <summary>
    /// Plays in two places, first beside the nest and then at the edge of the lair. TheyLookOut
    /// holds the second half and counts from its own start, so the first half can grow without its
    /// times being touched.
    /// </summary>
    Cutscene TheSkyClears(SceneObject sleeper, SceneObject morning)
    {
        // The bird is laid down at 3.2, the cut to the edge comes at 3.2 + 4.5 = 7.7, and the roar
        // at 7.7 + 3 = 10.7. The last entries are at 10.7 + 9.7 = 20.4. The entries fit a clock
        // that waits while people talk, so the scene lasts longer than that.
        const float Lies = 3.2f, Turns = 3;
        // People, gems, bone and the camera mark here are measured from this spot, so the second
        // half moves as one.
        var edge = Lair.Edge(180, -3).Turned(180);
        // The bowl lies in the nest but takes its direction from where they look in. A negative
        // third number therefore puts the camera on their side of it.
        Mark before = BesideTheNest, bowl = new(Bowl, BesideTheNest.Yaw), here = edge;
        // Two rings, because one is in Jory's hand and one in Orvin's: handing it over hides the
        // first and lets Orvin hold the second.
        SceneObject ringInHand = WyrmRing.InHand(), taken = WyrmRing.InHand(), gemInHand = Crystals.GemInHand(),
            birdInHands = new("Skae in his hands", active: false, scale: new(0.46f))
            {
                SmallBird.Create("Bird"), new SceneObject("Light", new(0, 0.8f, 0.9f)) { new Lamp { Colour = 0xFFE0C0, Strength = 2, Reach = 5 } },
            };
        // Twelve gems in a widening spiral. The first lies at 0 degrees and 0.25 out, the second
        // at 137 and 0.33, the last at 1507, which is 67, and 1.13 out. They wait under a hidden
        // parent, so one Show brings them all.
        var gems = new SceneObject("What Orvin pays", active: false)
        {
            from i in Enumerable.Range(0, 12)
            select Crystals.LooseGem(edge.Moved(-0.2f, 1.5f).Around(i * 137, 0.25f + i * 0.08f).OnGround(), size: 0.5f, waits: true),
        };
        // Orvin stands on it.
        var bone = Placing.Thing(CinderThings.Bones, edge.Moved(0.2f, 2.5f), 1);
        Always(ringInHand, taken, gemInHand, birdInHands, gems, bone);
        // Bird and sleeper change places at one moment, under a cut of the camera. Orvin's staff
        // is shared and not made here, so it must be shown again before he vanishes, or it would
        // stay hidden. The gems are drawn in one second before they are hidden. TheWorldIsWon
        // comes last, after the gem in Jory's hand is put away.
        return Scene("26_Sky",
        [
            (0, JoryPutsUpHisArms),
            (0, Jory.FreesHisHand()),
            (0, Jory.Stands(BesideTheNest.Moved(0.6f, 0))),
            (0, Jory.Cradles(birdInHands)),
            // So that her face is beside the bird, and not behind it.
            (0, Ysolde.Stands(BesideTheNest.Moved(-1.5f, 0.2f, 35))),
            (0, Film(from: before[1.1f, 1.4f, 3.4f], to: before[-0.2f, 1.4f, 0])),
            (0, Film(from: before[0.8f, 1.4f, 2.6f], to: before[-0.2f, 1.45f, 0], seconds: Lies)),

            // A small grey bird in a very large nest.
            (Lies, Hide(birdInHands)),
            (Lies, Show(sleeper)),
            (Lies, Film(from: bowl[1.2f, 5.4f, -6.6f], to: bowl[0, 0.5f, 0.9f])),
            (Lies, Film(from: bowl[0.8f, 3.6f, -4.6f], to: bowl[0, 0.4f, 0.5f], seconds: 2.6f)),
            (Lies + 2.6f, Film(from: bowl[0.7f, 1.3f, -2.6f], to: bowl[0, 0.25f, 0])),
            (Lies + 2.6f, Film(from: bowl[0.5f, 1, -1.9f], to: bowl[0, 0.25f, 0], seconds: 3)),
            (Lies + 4.4f, Talk(
                Jory.Says("It's a bit big for her."),
                Ysolde.IsHeard("She'll fill it by tomorrow night.", Happy))),

            (Lies + 4.5f, Jory.Stands(edge.Moved(0.7f, -2.4f))),
            (Lies + 4.5f, Ysolde.Stands(edge.Moved(-0.8f, -2.8f))),
            (Lies + 4.5f, Jory.Walks(edge.Moved(0.7f, 0), seconds: 2.4f, "Pla_walk")),
            (Lies + 4.5f, Ysolde.Walks(edge.Moved(-0.8f, 0), seconds: 2.6f, "Ysolde_Walk")),
            (Lies + 4.5f, Film(from: here[1.8f, 1.6f, 5], to: here[0, 1.4f, -2])),
            (Lies + 4.5f, Show(morning)),
            (Lies + 4.5f, Call(Morning.StopTheAsh)),
            (Lies + 4.7f, Call(events.FadeOutMusicFast)),
            .. TheyLookOut(Lies + 4.5f + Turns),
        ]);

        (float, Direction)[] TheyLookOut(float turns) =>
        [
            (turns, Call(events.PlayRoarSkaeFinalCutscene)),
            (turns + 1.6f, Talk(
                Jory.Says("She snores!", VeryHappy).With(CloseUp(Jory, side: 20)),
                Ysolde.Says("It's the best snore I've ever heard. Look.", Happy).With(CloseUp(Ysolde, side: -20)))),
            (turns + 1.7f, Film(from: here[-1, 7, 6], to: OldBattlefield.Tower.OnGround(6))),
            (turns + 1.7f, Film(from: here[0, 13, 17], to: Ridge.Standard.OnGround(8), seconds: 6)),
            (turns + 4.7f, Talk(
                Jory.Says("The ash has stopped. You can see the way home from here.", Happy),
                Ysolde.IsHeard("Fifteen hundred and sixty paces. I know exactly where it is.", Happy))),
            (turns + 4.9f, Film(from: here[3.8f, 1.7f, 4.4f], to: here[0, 1.1f, 1])),
            (turns + 4.9f, Jory.FreesHisHand()),
            (turns + 4.9f, Jory.Holds(ringInHand)),
            (turns + 5.1f, Orvin.Stands(edge.Moved(0, 2.6f))),
            (turns + 5.9f, Talk(
                Orvin.Says("Stand back! I, Orvin, shall face the monster alone! Where... where is the monster?"),
                Jory.Says("Shh. Behind you.").With(Orvin.Faces(Jory)),
                Orvin.Says("Ah. Has she always been a wren?", Worried).With(Film(from: bowl[0.6f, 1.2f, -2.3f], to: bowl[0, 0.25f, 0])),
                Ysolde.Says("She'll be up tomorrow. This is your ring, and you're standing on a bone.").With(
                    Jory.Does(Gestures.HoldUp.Name), Film(from: here[2.5f, 1.7f, 5.3f], to: here[0, 0.45f, 2.1f])),
                Orvin.Says("So I am. Take these gems. They open doors, and they're heavy, and I have stairs.", Happy).With(
                    Hide(ringInHand), Jory.Rests(), Call(static () => Content.Orvin.StaffInHand?.SetActive(false)), Orvin.Holds(taken), Orvin.Does(Gestures.HoldUp.Name),
                    Show(gems), Film(from: here[3.3f, 1.9f, 4], to: here[-0.3f, 0.75f, 1.1f])))),
            (turns + 6, Call(() => gems.GetAllBelow<Gem>().ForEach(static gem => gem.Magnet = true))),
            (turns + 7, Hide(gems)),
            (turns + 7, Hide(taken)),
            (turns + 7, Call(static () => Content.Orvin.StaffInHand?.SetActive(true))),
            (turns + 7, Orvin.Vanishes()),
            // One of them is worth a look.
            (turns + 7, Jory.Holds(gemInHand)),
            (turns + 7, Jory.Does(Gestures.HoldUp.Name)),
            (turns + 7, Film(from: here[0.3f, 1.2f, 3.3f], to: here[0.1f, 1.4f, 0])),
            (turns + 7, Call(events.CompleteSkae_GCA)),
            (turns + 9.7f, AfterTheScene(Hide(gemInHand))),
            (turns + 9.7f, TheWorldIsWon),
        ];
    }
}
