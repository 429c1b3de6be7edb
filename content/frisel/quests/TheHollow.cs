/*
 * Scripts three quests: the stars go back into the stone circle, the trail of fur is followed to
 * Murkjaw, and his defeat opens Frisel's door. Write builds the quests in that order and ties
 * scenery to them, and each quest holds one cutscene made by a method below. Murkjaw's duel is a
 * single object shared by two quests: HeComesOut hides it, plays its scene with an extra wolf and
 * shows it again, and the next quest then fights it. The finished last quest is also handed to the
 * door itself, which is why its result is kept.
 */
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.GameCenterAchievements.AchievementType;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Content.Frisel;

/// <summary>The circle wakes and shows where the second seal went: to Murkjaw, the black wolf. With it Frisel's door opens.</summary>
public sealed class TheHollow(SpecificEvents events, StoryProps props) : Chapter
{
    static Spot Circle => StoneCircle.Circle.Middle;
    static Spot Hollow => MurkjawsHollow.Hollow.Middle;

    /// <summary>
    /// A new array is made at each reading, but with the same spots in the same order. Write
    /// depends on that order when it pairs Tufts[i] with the fur at index i. The last tuft lies on
    /// the same bearing, 180, as the brink where HeComesOut puts the pair, so the trail ends near
    /// the scene.
    /// </summary>
    static Spot[] Tufts => [OnTheRidge(-134, 132, side: 1), OnTheRidge(-114, 143, side: -1), MurkjawsHollow.Hollow.Edge(180, 7)];

    protected override void Write()
    {
        var (stars, hollows) = (HeightsThings.StarsInTheirStones(), HeightsThings.EmptySigns());
        // Job i takes away the empty sign i and leaves star i, so both lists must follow the order
        // of SignStones and be no shorter, or the indexing fails. The stars come from quest 25 in
        // TheLake: three are gathered there and quest 26 adds the fourth, which makes one for each
        // of the four stones.
        var circle = Quest("27_WakeTheStoneCircle", "Ask again",
            Work("Climb back to the circle and put a star into each of its four signed stones.",
                [.. StoneCircle.SignStones.Select((stone, i) => new Job(Crafts.Fits, stone.Moved(0, 0.6f)) { On = hollows[i], Clears = [hollows[i]], Leaves = [stars[i]] })]),
            Counts("Stars"), Uses(Story["25_FindZodiacStones"]),
            ItAnswers(),
            Pay(gold: 220, experience: 150));
        During(circle, new SceneObject("The signs that wait") { hollows });

        // Spread into an array so that each tuft is made once. The jobs clear these objects and
        // the During below places them; a bare Select would make fresh ones whenever it was run
        // through, and the jobs would clear tufts that nobody sees.
        SceneObject[] furs = [.. Tufts.Select(static tuft => Placing.Thing(HeightsThings.Fur, tuft))];
        // Built ahead of both quests because they need the same object: HeComesOut hides and shows
        // it, and the Beat of quest 29 is won by beating it.
        var duel = Murkjaw.Duel.Ending(Endings.StaysDown).Once("murkjaw", MurkjawsHollow.Hollow, nightmare);
        var tracks = Quest("28_TrackTheBlackWolf", "Black fur",
            Beat("The light has been noticed. One of Murkjaw's pack waits on the heath, east of the circle.",
                RunicWolf.Scout.Roaming("scout", StoneCircle.Heath, hard)),
            Talk(Ysolde.Says("That was the small one. There's black fur on the thorns, up the ridge. Follow it.")),
            Work("Find three tufts of black fur on the way up the ridge.",
                [.. furs.Select(static (fur, i) => new Job(Crafts.Picks, Tufts[i]) { Size = 1.5f, Clears = [fur] })]),
            Counts("Tufts"),
            HeComesOut(duel),
            Pay(gold: 320, experience: 160, gems: 1), ReadyForABoss);
        // Thorns and fur share the same spots. No job clears the thorns, so they stay when the fur
        // has been picked.
        During(tracks, Tufts.Select(static tuft => Placing.Thing(HeightsThings.Thorns, tuft)).Concat(furs));

        // TheHall looks this quest up by its id to lift the barrier at the door, so the id can't
        // be changed here alone.
        var murkjaw = Quest("29_DefeatMurkjaw", "The second seal",
            Beat("Murkjaw wears the second seal at his throat. Go down into his hollow.", duel),
            TheDoorOpens(),
            Pay(gold: 380, experience: 220, gems: 3), Earns(KillMurkjaw_ID));
        Restore(murkjaw, Show(props.wolf_light));
        // The component needs the finished quest object, so this has to come after the quest is
        // built.
        props.Door.Add(new OpenIfCompleted { MurkjawQuest = murkjaw });

        After(murkjaw, Roamers.OnTheHeights());
    }

    /// <summary>
    /// Finds the road's nearest point to a rough place and steps 2 to one side of it. With side -1
    /// that is Moved(-2, 0), so the sign alone decides which edge of the road is used.
    /// </summary>
    static Spot OnTheRidge(float x, float z, float side) => Roads.OverTheHeights.Near(Rimewold.At(x, z)).Moved(2 * side, 0);

    Cutscene ItAnswers()
    {
        // Turned towards the hollow, so that positive distances run the way the pointer will go.
        // The pair and the first cameras stand at negative ones and look past the circle in that
        // direction. The Mark takes the camera's bracketed measures, and middle is the same place
        // as a Spot for the actors.
        Mark circle = Circle.Towards(Hollow), jaws = MurkjawsHollow.Jaws;
        var middle = Circle.Towards(Hollow);
        // Rays, sign and pointer all meet at the same point, 7 above the middle. The sign gets the
        // circle's yaw plus 180, which turns it back towards the pair; if one height changes, the
        // others must follow.
        var (rays, sign) = (HeightsThings.RaysTo(circle[0, 7, 0]), HeightsThings.WolfInTheAir(circle[0, 7, 0], circle.Yaw + 180));
        var pointer = HeightsThings.Ray(from: circle[0, 7, 0], to: jaws[0, 9, 2], width: 2.2f);
        // Switched off by hand, so that the beam doesn't give the answer away before its Show at
        // 4.7.
        pointer.SetActive(false);
        Always(rays, sign, pointer);
        return Scene("27_Answer",
            (0, Jory.Stands(middle.Moved(0.8f, -5))),
            (0, Ysolde.Stands(middle.Moved(-0.8f, -5.4f))),
            (0, Film(from: circle[0, 11, -24], to: circle[0, 3, 0])),
            (0, Film(from: circle[1.6f, 1.3f, -13.2f], to: circle[0, 3.5f, 0], seconds: 4)),
            (1, Sound("enigma_unlocked")),
            (1.9f, Show(rays)),
            (1.9f, Sound("orvin")),
            (2.1f, Jory.Does(Gestures.LookUp.Name)),
            (2.3f, Ysolde.Does(Gestures.LookUp.Name)),
            (3, Show(sign)),
            (3, Shake(ShakeTypes.Random, 0.06f, seconds: 0.6f, fade: 0.4f)),
            (3.2f, Sound(PlaceAir.Howls[0].Name)),
            (4.6f, Talk(Jory.Says("It's a rabbit! With a long nose.", Happy), Ysolde.Says("It isn't a rabbit.", Worried))),
            (4.7f, Show(pointer)),
            (4.7f, Sound("open_portal", 0.7f)),
            (4.7f, Film(from: circle[5, 21, -16], to: jaws[0, 0, 0])),
            (5, Film(from: jaws[3, 8, 24], to: jaws[0, 6, 0], seconds: 3.2f)),
            (8.2f, Talk(
                Ysolde.Says("Murkjaw. We walked right past his door. Ninety paces, back up the ridge."),
                Jory.Says("And there were no slippers at all. Poor Mister Orvin.", Sad).With(
                    Hide(rays), Hide(sign), Hide(pointer), Jory.Rests(), Ysolde.Rests(), CloseUp(Jory)))));
    }

    Cutscene HeComesOut(SceneObject duel)
    {
        Mark hollow = Hollow;
        var brink = MurkjawsHollow.Hollow.Edge(180, 3);
        var wolf = Extra(Murkjaw.Fighter, "Murkjaw at his door", Hounds.Manner.Rest, height: 1.9f);
        // The extra wolf and the duel must not be seen together, so the duel is hidden at 0 and
        // shown only after the wolf vanishes. He comes from 13 to 5 in 4.2 seconds, and the roar
        // at 4.4 waits until he has stopped.
        return Scene("28_Murkjaw",
            (0, Jory.Stands(brink.Moved(0.7f, 0))),
            (0, Ysolde.Stands(brink.Moved(-0.9f, -0.6f))),
            (0, Hide(duel)),
            (0, wolf.Stands(Hollow.Moved(0, 13, 180))),
            (0, wolf.Walks(Hollow.Moved(0, 5, 180), seconds: 4.2f)),
            (0, Film(from: hollow[2, 3.4f, -20], to: hollow[0, 3, 14])),
            (0.6f, Sound(WolfCries.DeepGrowls[0].Name)),
            (2, Film(from: hollow[1.6f, 0.7f, -0.5f], to: hollow[0, 2.2f, 9])),
            (2, Film(from: hollow[1.3f, 0.9f, -0.8f], to: hollow[0, 1.7f, 5], seconds: 2.4f)),
            (4.4f, wolf.Does(Hounds.Manner.Roar.Name)),
            (4.7f, Sound(PlaceAir.Howls[0].Name)),
            (4.7f, Shake(ShakeTypes.Random, 0.05f, seconds: 1.2f, fade: 0.4f)),
            (6.4f, Talk(
                Jory.Says("That's a horse. Please say it's a horse.", Worried).With(wolf.Rests()),
                Ysolde.Says("Seventeen hands, and the seal round his neck. He bites in threes and fours. Count them.").With(CloseUp(Ysolde)))
                .Then(wolf.Vanishes(), Show(duel))));
    }

    Cutscene TheDoorOpens()
    {
        // Broken is when the seal breaks and There, 6.3, is when the picture moves to the door.
        // The wolf sets off at 5.3 for six seconds and vanishes at 11.1, shortly before he would
        // arrive; by then the camera has long been at the door, so nobody sees him go.
        const float Broken = 3.3f, There = Broken + 3;
        // Looking away from his cave.
        var place = Hollow.Turned(180);
        Mark door = FriselsHall.Door, hollow = place;
        var (seal, light) = (HeightsThings.Seal(place.Moved(0, 0.6f)), BrokenSeal.LightOver(props.wolf_light));
        Always(seal, light);
        var wolf = Extra(MurkjawFreed.Fighter, "Murkjaw, beaten", MurkjawFreed.Lies);
        // The beaten wolf left by the fight is looked up when the scene plays and hidden, because
        // the extra takes his place; if there is none, the ?. skips the step. The two spreads put
        // the shared seal timings between the entries written out here.
        return Scene("29_Door",
        [
            (0, Call(static () => Remnant.Nearest(MurkjawFreed.Beaten)?.SetActive(false))),
            (0, wolf.Stands(place.Moved(2.3f, -2.4f, 115))),
            (0, Show(seal)),
            (0, Jory.FreesHisHand()),
            (0, Jory.Stands(place.Moved(0.2f, 0))),
            (0, Ysolde.Stands(place.Moved(-1.5f, -0.8f, 40))),
            (0, Film(from: hollow[0.4f, 1.5f, 4.8f], to: hollow[0.2f, 1, 0])),
            (0.8f, Jory.Does(Gestures.Stoop.Name)),
            (1.5f, Jory.Holds(seal)),
            (2.1f, Jory.Does(Gestures.HoldUp.Name)),
            (3.2f, Talk(Jory.Says("It was on a slip knot. A whole year, and tighter every day. No wonder he bit.", Sad))),
            .. BrokenSeal.Breaks(seal, Broken, Jory),
            // Without it he is only a wolf who wants to go home.
            (Broken + 0.2f, wolf.Does(MurkjawFreed.GetsUp.Name)),
            (There - 1, wolf.Walks(place.Moved(0.5f, -13), seconds: 6)),
            (There, Film(from: door[3, 2.4f, -13], to: door[3, 4.2f, 0])),
            .. BrokenSeal.ComesHome(light, There + 0.3f, events.BreakMurkjawSeal),
            (There + 1.3f, Film(from: door[0, 2, -19], to: door[0, 5, 0], seconds: 3.2f)),
            (There + 1.5f, Shake(ShakeTypes.Random, 0.05f, seconds: 2.6f, rise: 0.4f, fade: 0.6f)),
            (There + 4.8f, wolf.Vanishes()),
            (There + 4.9f, Talk(
                Ysolde.Says("That was the door. A hundred and fifty paces, back along the ridge."),
                Jory.Says("I'm ready. Which of you two is Ysolde?", Happy).With(TwoShot(Jory, Ysolde)),
                Ysolde.Says("Blue mushrooms first. Four. They grow beside the path, and they taste worse than boot.", Worried))),
        ]);
    }
}
