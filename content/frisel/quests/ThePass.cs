/*
 * Scripts three quests on the way up to the ruined court: the jars and the rear guard, the
 * frostberries used as bait, and the fight for Jory's satchel. Write makes Frisel's duel first,
 * hangs the satchel on it and passes it both to SomethingSniffs, which hides it while an extra
 * lies under the snow, and to the last quest, where it is fought. ItIsBack then plays with a
 * satchel of its own and points the way to the stone circle. Most places in both scenes are
 * counted from Court.
 */
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.GameCenterAchievements.AchievementType;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;
using static Wyrmbinder.QuestStep;

namespace Content.Frisel;

/// <summary>Up to the ruins on the pass, where Frisel lies under the snow with Jory's satchel on his horn.</summary>
public sealed class ThePass(SpecificEvents events) : Chapter
{
    static Spot Court => HighPass.Court.Middle;

    protected override void Write()
    {
        // Made before the quests because two of them use it. Ground position and yaw are passed
        // separately, both from Court, so the fight takes place where the scenes are set.
        var duel = FriselBeast.ForTheSatchel(Court.OnGround(), Court.Yaw);
        // The satchel is fixed to the object with the duel's Animator, which is looked for among
        // inactive ones too. It would throw here if there were none.
        JorysSatchel.OnTheHornOf(duel.GetBelow<Animator>(inactiveToo: true)!.Owner).SetActive(true);

        // Kept in a variable because the same stains serve twice: as what the camera looks at
        // during Jory's line, and as the scenery handled at the end of Write.
        var spilt = BerryStains.Around(HighPass.Bend.Middle);
        var stains = new Actor("The blue stains", () => spilt) { Height = 0.2f };
        // Six jars stand around the camp and four must be broken. They are 58 degrees apart, from
        // 25 to 315, at distance 5 for even numbers and 7.5 for odd ones, which makes the ring
        // uneven and keeps them clear of each other.
        Quest("21_ClimbTheHighPass", "The last of the toll",
            Do("The way to the pass leads through Ulgrot's camp. Break four of the jars with his tolls in them.", 4, GenericTaskTypes.BrokeJar,
                from i in Enumerable.Range(0, 6) select Jars.Clay("Jar", UlgrotsCamp.Ring.Middle.Around(25 + 58 * i, 5 + i % 2 * 2.5f).OnGround())),
            Talk(
                Jory.Says("It's not stealing. It was my bridge."),
                Ysolde.Says("One goblin hasn't heard the news. Up the road, in the first bend, sixty paces.")),
            Beat("Ulgrot's rear guard still holds the first bend of the pass. Send him home.",
                Ranger.LeftBehind.Roaming("rear guard", HighPass.Bend, hard)),
            Talk(
                Jory.Says("Nobody had told him it was over. I said he'd guarded it very nicely."),
                Ysolde.Says("No footprints from here on. Frisel has dug himself in, and it's all the same white.", Worried),
                Jory.Says("There are blue stains on everything. He eats like my sister, too.").Of(stains),
                Ysolde.Says("Frostberries. Pick five on the way up, and he'll come to us.", Happy)),
            Pay(gold: 170, experience: 110));

        // Eight bushes for five berries, so three can be overlooked. Each is drawn to the nearest
        // point of the main road and set 2.3 to the side that Side gives.
        Quest("22_PickFrostberries", "Bait",
            Gather("Pick five frostberries beside the road to the top of the pass.", 5,
                from bush in ((float X, float Z, float Side)[])
                    [(74, 132, -1), (66, 134, 1), (56, 131, -1), (38, 124, 1), (31, 120, -1), (22, 119, 1), (12, 124, -1), (8, 131, 1)]
                select Pickups.Frostberry("Frostberry", Roads.Main.Near(Rimewold.At(bush.X, bush.Z)).Moved(2.3f * bush.Side, 0).OnGround())),
            Linger(seconds: 1),
            SomethingSniffs(duel),
            Pay(gold: 220, experience: 100), ReadyForABoss,
            Skippable(gems: 3));

        var satchel = Quest("23_RecoverTheSatchel", "Lost property",
            Beat("Frisel lies under the snow of the old court, with your satchel. Go and ask for it.", duel),
            ItIsBack(),
            Pay(gold: 260, experience: 160, gems: 2), Earns(RecoverSatchel_ID));
        // The stains lie from the end of quest 20 until the satchel is back. This comes last
        // because it needs the finished quest 23.
        Between(Story["20_OpenTheWizardsChest"], satchel, spilt);
    }

    Cutscene SomethingSniffs(SceneObject duel)
    {
        Mark court = Court;
        var frisel = Extra(FriselBeast.Fighter, "Frisel under the snow", FriselMoves.Buried);
        var trickle = SnowBurst.Trickle();
        // The trickle hangs under an object at the court's ground, so it plays exactly where the
        // extra lies. It is started by name in the scene, and nameof keeps that name right if the
        // method is renamed.
        Always(new SceneObject("Where he lies", Court.OnGround()) { trickle });
        // Jory arrives at 3 and stoops at 3.2. The camera then closes in from 4.9 to 7.3 while the
        // breath, the snow and the shake give Frisel away, and Ysolde speaks as it comes to rest.
        // The duel stays hidden until the extra has vanished, since both have their place in the
        // court.
        return Scene("22_Bait",
            (0, Hide(duel)),
            (0, frisel.Stands(Court.Turned(180))),
            (0, Jory.Stands(Court.Moved(0.6f, -15))),
            (0, Ysolde.Stands(Court.Moved(-1, -15.6f))),
            (0, Jory.Walks(Court.Moved(0.6f, -10.5f), seconds: 3, "Pla_walk")),
            (0, Ysolde.Walks(Court.Moved(-0.9f, -11.2f), seconds: 3.1f, "Ysolde_Walk")),
            (0, Film(from: court[-5, 7, -21], to: court[0, 2, 0])),
            (0, Film(from: court[-3.4f, 1.7f, -15], to: court[0, 0.8f, -4], seconds: 3.6f)),
            (3.2f, Jory.Does(Gestures.Stoop.Name)),
            (4.8f, Talk(Jory.Says("Here, Frisel! Supper! ...There's nobody here. Only that nice bit of ice."))),
            (4.9f, Film(from: court[2.6f, 1, -5.5f], to: court[0, 0.7f, 0])),
            (4.9f, Film(from: court[1.9f, 0.9f, -4.2f], to: court[0, 0.7f, 0], seconds: 2.4f)),
            (5.2f, Sound(BeastCries.Breathing.Name)),
            (5.6f, Tell(trickle, nameof(Particles.Play))),
            (5.6f, Shake(ShakeTypes.Random, 0.03f, seconds: 1.2f, rise: 0.4f, fade: 0.4f)),
            (7.3f, Talk(
                Ysolde.Says("The ice is sniffing.", Worried),
                Ysolde.Says("He's wide awake this time. Two blows, then wait. He pays back the third.").With(CloseUp(Ysolde)))
                .Then(frisel.Vanishes(), Show(duel))));
    }

    Cutscene ItIsBack()
    {
        Mark court = Court;
        // A separate satchel for the scene, lying a little ahead of the spot Jory walks to. The
        // one on the horn belongs to the duel.
        var satchel = JorysSatchel.Lying(Court.Moved(0, 0.6f));
        Always(satchel);
        // Jory's hand is freed first because he carries the satchel from 2 on. It is hidden with
        // Ysolde's line, when his pose ends too. Orvin is put in place only by the third line of
        // the Talk at 4, so the entries that turn the others to him and let him cast must stay
        // after it, and he vanishes at 5.3, before the last talk.
        return Scene("23_Satchel",
            (0, Show(satchel)),
            (0, Jory.FreesHisHand()),
            (0, Jory.Stands(Court.Moved(0.2f, -3.4f))),
            (0, Ysolde.Stands(Court.Moved(-2.5f, -1.4f, 45))),
            (0, Jory.Walks(Court.Moved(0.2f, 0), seconds: 1.1f)),
            (0, Film(from: court[1.5f, 0.5f, 2.8f], to: court[0, 0.6f, 0])),
            (1.3f, Jory.Does(Gestures.Stoop.Name)),
            (2, Jory.Carries(satchel)),
            (2, Call(events.RecoverSatchel_GCA)),
            (2, Film(from: court[0.8f, 1.5f, 3.4f], to: court[-0.4f, 1.2f, -0.3f], seconds: 1.2f)),
            (2.6f, Jory.Does(Gestures.HoldUp.Name)),
            (4, Talk(
                Jory.Says("The note's all right! A bit flat. I think he's been using it as a pillow.", Happy),
                Ysolde.Says("He had the ring on the other horn. He'll have gone home, and we're one seal short.").With(
                    Hide(satchel), Jory.Rests(), CloseUp(Ysolde, side: -20)),
                Orvin.Says("The old stones know where everything is. I often ask them about my... the flat things. Slippers.").With(
                    Orvin.Stands(Court.Moved(1.9f, 1.6f, 200)), Film(from: court[-1.6f, 1.6f, 5.6f], to: court[0.4f, 0.9f, 0])))),
            // As he came, and before their eyes.
            (4.1f, Jory.Faces(Orvin)), (4.1f, Ysolde.Faces(Orvin)),
            (4.3f, Orvin.Does("Orvin_Cast")),
            (5.2f, Sound("orvin", 0.8f)),
            (5.3f, Orvin.Vanishes()),
            (6.6f, Talk(
                Ysolde.Says("A stone circle. West along the ridge, a hundred and sixty paces, downhill.").With(
                    Film(from: StoneCircle.Circle.Middle.Moved(24, 6).OnGround(11), to: StoneCircle.Circle.Middle.OnGround(1))))));
    }
}
