using Engine;
using Wyrmbinder;
using static Content.Skae.KingsTomb;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.GameCenterAchievements.AchievementType;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;
using static Wyrmbinder.QuestStep;

namespace Content.Skae;

/// <summary>Arrows that explode, four relics, and a king who only wants the light put out.</summary>
/// <param name="bed">Gets the king when he sleeps. The chapter that knows on which days he is up puts it into the world.</param>
public sealed class TheDead(SkaeSpecificEvents events, FireProps props, SceneObject bed) : Chapter
{
    const string RocksAreGone = "FragileRocks_Skae1";

    /// <summary>On the other side of the rocks.</summary>
    static Spot[] Barrels =>
    [
        .. from barrel in ((float X, float Z, float Side)[])[(167, -57, -2.4f), (164, -62, 2), (161, -66, -2.6f), (158, -70, 2.4f)]
           select CinderRoads.ToThePits.Near(Cinders.At(barrel.X, barrel.Z)).Moved(barrel.Side, 0),
    ];

    protected override void Write()
    {
        var stone = FizzingStone();
        Always(stone);
        var arrows = Quest("15_GatherFieryBrimstone", "An empty quiver",
            Gather("Ysolde has shot her last arrow. Bring her four of the stones that smoke beside the lava.", 4,
                LavaFields.Brimstone.Select(static spot => Pickups.Brimstone("Brimstone", spot.OnGround()))),
            OnHisBack(FireFinds.Brimstone, size: 0.6f),
            Talk(
                Jory.Says("They fizz when you shake them!", Happy).With(Jory.Holds(stone)),
                Ysolde.Says("Then stop shaking them.", Worried),
                Ysolde.Says("Tied to a stick, that will move more than a bat. Hold out your string.").With(Hide(stone)),
                Jory.Says("A constrictor knot. It never lets go. Well, until.", Happy).With(Jory.Does(Crafts.Ties.State))),
            Pay(gold: 140, experience: 160),
            WhileAtIt(Call(events.DisableYsoldeBowInCollectArrowsQuest), Call(events.DisableYsoldesBowWhenNoArrows)),
            WhenDone(Call(events.ReEnableYsoldeBowAfterCollectArrowsQuest), Call(events.EnableExplosiveArrows)));
        // The game may end in the very moment in which she ties the first one.
        Restore(arrows, Call(static () => Wyrmbinder.Ysolde.BowExplosiveDiscovered = true));

        // They are seen through the gap as soon as the rocks have fallen.
        SceneObject[] barrels = [.. Barrels.Select(static spot => Skae.Barrels.Target(spot.OnGround()))];
        Quest("16_BlastTheRocks", "It never lets go",
            WaitFor("Rocks close the way south. Put an arrow with a fuse into the crack that glows.", RocksAreGone),
            At(LavaFields.Rocks),
            Talk(
                Jory.Says("I felt that in my teeth!", VeryHappy),
                Ysolde.Says("You'd feel those, too. Powder, forty years old. From a distance, please.", Worried).Of(new(barrels[0]) { Height = 0.8f })),
            Do("Behind the rocks stood a store of old powder barrels. Clear three of them off the path, with the new arrows.", 3,
                GenericTaskTypes.BrokeBarrel),
            At(barrels),
            Talk(
                Jory.Says("They held! All three! I did say, until.", VeryHappy),
                Ysolde.Says("Somebody else has heard it. Two of them. They growl in different keys.", Worried)),
            Pay(gold: 140, experience: 145));

        var hounds = Quest("17_HuntTheHellHounds", "In different keys",
            Beat("The noise has woken a hell hound, in the lava fields. It is the deep one.",
                HoundDuels.Deep.Roaming("first hound", LavaFields.Field, medium)),
            Talk(
                Jory.Says("That was the deep one. He's singing higher now.", Happy),
                Ysolde.Says("He isn't singing at all, Jory. That's the other. And it isn't alone.", Worried)),
            Beat("The high one comes from the east of the fields, and has brought a friend.",
                HoundDuels.High.Roaming("second hound", LavaFields.Den, medium)),
            Talk(
                Jory.Says("They're only watchdogs. What are they watching?"),
                Ysolde.Says("That dome, to the east, with a light in it. Eighty paces, and somebody has swept the steps.")),
            Pay(gold: 220, experience: 110, gems: 1));
        Between(after: arrows, until: hounds, barrels);

        Quest("18_FindTheMausoleum", "Somebody has swept the steps",
            Beat("Two knights stand watch on the way to the dome. They won't be talked past.",
                EternalKnight.WithAFriend.Roaming("watch", Watch, hard)),
            Talk(
                Jory.Says("He said \"halt\". I'm sure he said \"halt\". From somewhere in the leg.", Worried)),
            Reach("Go up to the door of the tomb.", Court.Middle.Moved(0, 4)),
            TheDoorHasFourHoles(),
            Explore("Something is written below the two statues in the court, and beside the door. Read it.",
                Court.Edge(165, 0.4f), Court.Edge(-165, 0.4f), KingsTomb.Tomb.Moved(0, 10.4f)),
            Talk(
                Jory.Says("\"Sir Odo. He blew out the candles.\" \"Sir Bertram. He held the curtain.\""),
                Jory.Says("And by the door it says \"Quiet, please\".", Happy),
                Ysolde.Says("A king who couldn't sleep with a light on. And then came a bird who burns all night.", Sad)),
            Pay(gold: 220, experience: 110));

        Always(Relics.Select(static spot => Crystals.StoneOfRelic(spot.OnGround())));
        Quest("18b_CollectRelics", "Four holes",
            Gather("Four relics of the king's guard open the door. Three lie about his court.", 3,
                Relics.Take(4).Select(static (spot, i) => Crystals.Relic($"Skae_Relic{i}", spot.OnGround()))),
            OnHisBack(Crystals.AmuletModel, size: 0.5f),
            Talk(
                Ysolde.Says("Three. The fourth one is still on somebody's neck, or under him."),
                Jory.Says("There's something shining on the path we came by. I thought it was you.", Happy),
                Ysolde.Says("It has a hood on.", Worried)),
            Pay(gold: 220, experience: 100, potions: 1),
            WhenDone(ComeBackAt("TP_Mausoleum")));

        var king = EternalKing.InTheMausoleum(Court, events.Owner);
        var asleep = KingAtRest.Create(KingsTomb.Bed);
        asleep.SetActive(false);
        bed.Add(asleep);
        var locked = Enumerable.Range(0, 4).Select(static i => KingsTomb.InTheDoor(i)).ToArray();
        Always(locked);
        var last = Quest("19_LastRelicAndKillEternalKnight", "The light",
            Beat("The captain of the king's guard wears the last relic. He stands on the path you came by.",
                HunterDuels.Captain.Roaming("captain", Watch, hard)),
            Talk(
                Jory.Says("He gave it back! That is, it fell off.", Happy),
                Ysolde.Says("With what it hung on. Pick it up. Not the other thing.")),
            Pay(gold: 40), ReadyForABoss,
            Gather("Fetch the last relic from beside the path.", 1,
                Relics.Skip(4).Select(static (spot, i) => Crystals.Relic($"Skae_LastRelic{i}", spot.OnGround()))),
            ItBursts(king, locked),
            Beat("The Eternal King is up. He wants the light put out.", king),
            HeHasLainDown(asleep),
            Pay(gold: 580, experience: 360, gems: 3), Earns(DefeatEternalKing_ID),
            WhenDone(Call(events.StopTemporaryKingMusic)));
        props.Mausoleum.Get<Mausoleum>()!.BreaksAfter = last.Steps[1];
        Restore(last, Show(asleep));
        After(last, Prowlers.AtTheTomb());
    }

    static SceneObject FizzingStone() => new("A stone that fizzes", active: false)
    {
        new SceneObject("Stone", scale: new(0.36f)) { new ModelView(FireFinds.Brimstone) { IsLookedAt = true } },
        EffectKit.Motes(0xFFC83C, rate: 34, width: 0.16f, speed: 0.9f, size: 0.05f),
    };

    Cutscene TheDoorHasFourHoles()
    {
        Mark court = Court.Middle, door = KingsTomb.Tomb;
        return Scene("18_Tomb",
            (0, Jory.Stands(Court.Middle.Moved(0.8f, -1))),
            (0, Ysolde.Stands(Court.Middle.Moved(-0.9f, -1.6f))),
            (0, Film(from: court[5, 2.2f, -8], to: door[0, 5, 0])),
            (0, Film(from: court[2.6f, 1.7f, -4.6f], to: door[0, 3, 0], seconds: 4)),
            (3, Talk(
                Jory.Says("Here lies the Eternal King. There's a bit scratched out after \"lies\"."),
                Ysolde.Says("Four holes in the door, each the size of a fist. It's a lock.").With(
                    Film(from: door[1.5f, 2, 11.4f], to: door[0, 1.1f, 6]), Film(from: door[0.9f, 1.9f, 9.6f], to: door[0, 1.1f, 6], seconds: 4)),
                Jory.Says("Or it's for two people with very cold hands.", Happy).With(CloseUp(Jory, side: -20)),
                Ysolde.Says("A lock, Jory.").With(CloseUp(Ysolde, side: 20)))));
    }

    /// <summary>One relic after another goes into its hole.</summary>
    Cutscene ItBursts(SceneObject king, SceneObject[] locked)
    {
        const float Each = 0.8f, Fits = 4 * Each + 0.3f;
        Mark tomb = KingsTomb.Tomb;
        return Scene("19_Tomb",
        [
            (0, Hide(king)),
            (0, Jory.Stands(KingsTomb.Tomb.Moved(0.2f, 7, 180))),
            (0, JoryPutsUpHisArms),
            (0, Ysolde.Stands(KingsTomb.Tomb.Moved(-1.7f, 8.4f, 160))),
            (0, Film(from: tomb[2.6f, 2, 10.4f], to: tomb[0, 1.35f, 5.6f])),
            (0, Film(from: tomb[1.9f, 1.9f, 9.4f], to: tomb[0, 1.4f, 5.6f], seconds: Fits)),
            .. from i in Enumerable.Range(0, 4)
               from beat in ((float, Direction)[])
               [
                   (0.2f + i * Each, Jory.Does(Crafts.Fits.State)),
                   (0.2f + i * Each + Crafts.Fits.Lands, Show(locked[i])),
                   (0.2f + i * Each + Crafts.Fits.Lands, Sound("metal_clink")),
               ]
               select beat,
            (Fits, Talk(
                Jory.Says("That's the fourth. It fits! It's turning!", Happy).With(Jory.Rests(), Call(() => Array.ForEach(locked, static relic => relic.GetBelow<ClipPlayer>()!.Play()))),
                Ysolde.Says("It isn't turning. It's being turned.", Worried).With(CloseUp(Ysolde, side: 75)))),
            .. TheyDontWaitForIt(Fits - 1.4f, king, locked),
        ]);
    }

    (float, Direction)[] TheyDontWaitForIt(float later, SceneObject king, SceneObject[] locked)
    {
        Mark tomb = KingsTomb.Tomb;
        var woken = Extra(EternalKing.Fighter, "He who is up", EternalKing.Fighter.Manner.Rest, height: 4);
        (float At, Direction What)[] script =
        [
            (1.5f, Jory.Stands(KingsTomb.Tomb.Moved(0.8f, 12))),
            (1.5f, Ysolde.Stands(KingsTomb.Tomb.Moved(-1, 12.6f))),
            (1.5f, Jory.Walks(Court.Middle.Moved(0.8f, -5), seconds: 2.6f)),
            (1.5f, Ysolde.Walks(Court.Middle.Moved(-1.2f, -5.8f), seconds: 2.6f)),
            (1.5f, Film(from: tomb[0.8f, 1.3f, 24], to: tomb[0.2f, 3.2f, 0])),
            (1.6f, Film(from: tomb[0.2f, 1.9f, 31.5f], to: tomb[0.2f, 4.2f, 0], seconds: 3.2f)),
            (1.6f, Shake(CameraManager.ShakeTypes.Random, 0.06f, seconds: 1.9f, rise: 1.4f, fade: 0.2f)),
            (1.7f, Sound("rocks_small")),
            (3.6f, Call(() => Array.ForEach(locked, static relic => relic.SetActive(false)))),
            (3.6f, Call(props.Mausoleum.Get<Mausoleum>()!.Explode)),
            (5.2f, woken.Stands(KingsTomb.Tomb.Moved(0, 2))),
            (5.2f, woken.Walks(KingsTomb.Tomb.Moved(0, 13), seconds: 4.4f)),
            (7.4f, Talk(
                Jory.Says("We only wanted to knock.", Worried).With(CloseUp(Jory)),
                Ysolde.Says("Five paces tall, with the crown. He's been listening to that bird for a year. Be quick.", Worried).With(
                    Film(from: tomb[0.3f, 1.3f, 29.6f], to: tomb[0.2f, 2.4f, 13])))
                .Then(woken.Vanishes(), Show(king))),
        ];
        return [.. script.Select(line => (line.At + later, line.What))];
    }

    // Not a joke either.
    Cutscene HeHasLainDown(SceneObject asleep)
    {
        Mark bed = KingsTomb.Bed;
        return Scene("19_Asleep",
            (0, Call(events.StopTemporaryKingMusic)),
            (0, Call(static () => Remnant.Nearest(KnightManner.Sleeper)?.SetActive(false))),
            (0, Show(asleep)),
            // They stand at his feet, and all of him is seen.
            (0, Jory.Stands(KingsTomb.Bed.Moved(-2.1f, 2, 105))),
            (0, JoryPutsUpHisArms),
            (0, Ysolde.Stands(KingsTomb.Bed.Moved(-1.4f, 3.5f, 140))),
            (0, Film(from: bed[6.4f, 3, 3.4f], to: bed[-0.6f, 0.7f, 0.8f])),
            (0, Film(from: bed[5, 2.3f, 2.8f], to: bed[-0.6f, 0.7f, 0.8f], seconds: 4.5f)),
            (3.4f, Talk(
                Jory.Says("He thanked me. He lay down, and he thanked me.", Sad),
                Ysolde.Says("It was her light, on his face, all night, for a year. I'd have got up too.").With(CloseUp(Ysolde, side: 25)),
                Jory.Says("Then let's put it out.").With(CloseUp(Jory, side: -25)))));
    }
}
