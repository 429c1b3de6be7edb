/*
 * Scripts three quests: the climb to the empty stone circle and the rockfall on the way down, the
 * three stars on the frozen lake, and the ice golem who holds the fourth. Write builds the quests
 * and connects them, while the private methods return the cutscenes and the jobs for the loose
 * rocks. The golem's duel is made once and shared, so TheCairnHasKnees can hide it behind an extra
 * and show it again for the next quest. The last quest adds its star to the count of the one
 * before, from which TheHollow later draws.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.GameCenterAchievements.AchievementType;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Content.Frisel;

/// <summary>The stone circle has lost its four stars. They have rolled down to the frozen lake, and one has been built into a cairn.</summary>
public sealed class TheLake(StoryProps props) : Chapter
{
    static Spot Circle => StoneCircle.Circle.Middle;
    /// <summary>
    /// The golem's ring and not the lake's middle; the scene in which he wakes is measured from
    /// here.
    /// </summary>
    static Spot Cairn => FrozenLake.Golem.Middle;
    /// <summary>Looking down to the lake.</summary>
    static Spot Rockfall => StoryProps.OnTheHeights.Turned(180);

    /// <summary>They lie before the others, and hold them.</summary>
    SceneObject[] LooseRocks { get; } =
    [
        .. from rock in ((float Right, float Ahead, float Size)[])[(-1.9f, -2.5f, 1.25f), (-0.65f, -2.9f, 1.5f), (0.7f, -2.6f, 1.35f), (1.95f, -2.8f, 1.2f)]
           select Placing.Stony(Placing.Thing(Rocks.Stone, Rockfall.Moved(rock.Right, rock.Ahead), rock.Size, above: 0.3f)),
    ];

    protected override void Write()
    {
        // Select hands RollAside each rock together with its index, and that index decides where
        // the rock ends up. ItSlides comes after the four jobs because the big rockfall goes only
        // when the loose rocks that hold it have been moved.
        var way = Quest("24_AskTheStoneCircle", "Ask a stone",
            Reach("Follow the ridge west, past the dark hollow, to the stone circle.", Circle, within: 7),
            TheStonesAreDumb(),
            Work("The stars have rolled down to the lake. Knock the rockfall out of the path.", [.. LooseRocks.Select(RollAside)]),
            Counts("Rocks"),
            ItSlides(),
            Pay(gold: 190, experience: 130));
        Restore(way, Hide(props.HeightsRockfall));
        // LooseRocks is filled once, when the chapter is created, so these are the same four
        // objects that the jobs above roll aside. Written with an arrow it would make new rocks at
        // each reading, and the jobs would move the wrong ones.
        Always(LooseRocks);

        var duel = IceGolem.Duel.Once("golem", FrozenLake.Golem, nightmare);
        // The star goes onto the object that carries the duel's Animator. The search includes
        // inactive objects, since the duel may be switched off while the story is being built.
        // Without an Animator this line would throw.
        StarInTheCairn.BuildInto(duel.GetBelow<Animator>(inactiveToo: true)!.Owner);
        // Given as a lambda because the sack is left behind by the marauder's end and isn't there
        // yet when the story is built.
        var sack = new Actor("The burst sack", static () => Remnant.Nearest(BurstSack.Name)) { Height = 0.3f };
        // Five stones lie on the ice and three are enough. Their places are counted from the
        // lake's middle, and OnGround sets each at the right height.
        var stars = Quest("25_FindZodiacStones", "Fallen stars",
            Beat("A marauder has found the stars first, on the far side of the frozen lake. Talk him out of them.",
                Marauder.StarSeller.Ending(Endings.SackBursts).Roaming("star seller", FrozenLake.Shallows, hard)),
            Talk(
                Jory.Says("He was going to sell them as stars. I said they are stars. He hadn't known.", Happy),
                Ysolde.Says("His sack has burst, and ice is slippery. They're all over the lake.").Of(sack)),
            Gather("Gather three of the star stones that have slid over the ice.", 3,
                from stone in ((float Right, float Ahead)[])[(20, -7), (13, -13), (9, -4), (2, -15), (-1, -6)]
                select Pickups.ZodiacStone("ZodiacStone", FrozenLake.Lake.Middle.Moved(stone.Right, stone.Ahead).OnGround())),
            OnHisBack(SnowFinds.ZodiacStone, size: 0.36f),
            Linger(seconds: 1),
            TheCairnHasKnees(duel),
            Pay(gold: 260, experience: 120),
            Skippable(gems: 3));

        // Jory holds this loose star while he speaks, and it is hidden after the talk. It is
        // separate from the one built into the golem.
        var fourth = StarInTheCairn.Loose();
        Always(fourth);
        // AddsTo puts the fourth star with the three of quest 25. TheHollow uses only quest 25 for
        // its four stones, so without this it would be one short.
        Quest("26_BreakTheIceGolem", "A cairn with knees",
            Beat("The fourth star is inside the ice golem, below the frozen fall. Take him apart.", duel),
            Talk(
                Jory.Says("Got it. He was only stacked, you know. Not a lashing on him anywhere.", Happy).With(Jory.Holds(fourth)),
                Ysolde.Says("That's four. Back up to the circle. A hundred paces, and I felt every one coming down."))
                .Then(Hide(fourth)),
            AddsTo(stars),
            Pay(gold: 280, experience: 160, gems: 2), Earns(KillIceGolem_ID));

        Always(Nooks.Shelter("Circle", StoneCircle.Circle.Edge(-32, 5.5f)));
    }

    Cutscene TheStonesAreDumb()
    {
        Mark circle = Circle, stone = StoneCircle.SignStones[1];
        // A place 2.6 in front of the second sign stone, turned round to face it. From here minus
        // 5 is further away from the stone, so Jory starts 7.6 off and walks up to 2.6.
        var before = StoneCircle.SignStones[1].Moved(0, 2.6f, 180);
        return Scene("24_Circle",
            (0, Jory.Stands(before.Moved(0.7f, -5))),
            (0, Ysolde.Stands(before.Moved(-1.1f, -6))),
            (0, Jory.Walks(before.Moved(0.7f, 0, -15), seconds: 3.6f, "Pla_walk")),
            (0, Ysolde.Walks(before.Moved(-1.1f, -0.6f, 20), seconds: 3.9f, "Ysolde_Walk")),
            (0, Film(from: circle[16, 12, -6], to: circle[-6, 3, 2])),
            (0, Film(from: circle[7, 3, 7], to: stone[0, 1.6f, 2], seconds: 4.2f)),
            (4.2f, Talk(
                Jory.Says("Excuse me. Have you seen a seal? For a door?", Happy).With(Film(from: stone[-3.4f, 1.4f, 6.6f], to: stone[0, 1.2f, 1])),
                Ysolde.Says("Four stones with an empty ring. There was a star in each, until somebody started pacing.").With(CloseUp(Ysolde, away: 1.9f)),
                Jory.Says("Where would a star go?").With(CloseUp(Jory, side: -30, away: 1.9f)),
                Ysolde.Says("Downhill, like everything. The lake. A hundred paces, and one rockfall.").With(
                    Film(from: Circle.Moved(8, -22).OnGround(12), to: FrozenLake.Lake.Middle.OnGround())))));
    }

    /// <summary>The two on the left go to the left.</summary>
    static Job RollAside(SceneObject rock, int number)
    {
        var (side, there) = (number < 2 ? -1 : 1, Rockfall.Moved(0, -4));
        var goal = there.Moved(side * (3.1f + number % 2 * 0.9f), number % 3 * 0.6f).OnGround(0.3f);
        var home = new Mark(rock.LocalPosition);
        // The job's spot is lowered by the same 0.3 by which the rocks were raised, which puts it
        // on the ground. The way to the goal is turned back by the rockfall's yaw, so the move is
        // given in the rockfall's own directions: rock 0 goes from (-1.9, -2.5) to (-3.1, -4),
        // which is 1.2 left and 1.5 back. The roll takes its sign from side, so left and right
        // rocks turn opposite ways.
        return new(Crafts.Heaves, home.At - new Vector3(0, 0.3f, 0))
        {
            On = rock, Moves = [(rock, Vector3.Transform(goal - home.At, Angles.Turn(-Rockfall.Yaw)), new(0, 0, -side * 200))], With = [Sound("rocks_small", 0.6f)],
        };
    }

    Cutscene ItSlides()
    {
        Mark fall = Rockfall;
        SceneObject[] clouds = [SnowBurst.Cloud(), SnowBurst.Cloud()];
        // The index gives -5 and 5, one cloud on each side. These are local places, so they count
        // from the dust object that takes both clouds in on the next line.
        foreach (var (i, cloud) in clouds.Index()) (cloud.LocalPosition, cloud.LocalScale) = (new(i * 10 - 5, 0.4f, 1.5f), new(0.9f, 0.6f, 0.9f));
        Always(new SceneObject("Dust of the rockfall", fall.At, fall.Yaw) { clouds });
        // The rockfall is hidden at 1.7, the moment the first boulder starts, with the dust
        // already up to cover the change. The five boulders start between 1.7 and 2.15 and run
        // until 4.55, just before the talk at 4.6. Restore in Write hides the same rockfall, so
        // scene and lasting state agree.
        return Scene("24_Rockfall",
        [
            (0, Jory.Stands(Rockfall.Moved(0.5f, -3))),
            (0, Ysolde.Stands(Rockfall.Moved(-1.1f, -4.2f))),
            (0, Film(from: fall[1.5f, 5.5f, -9], to: fall[0, 0, 2])),
            (0.5f, Jory.Does(Gestures.Stoop.Name)),
            (0.9f, Sound("rocks_small")),
            (1.2f, Tell(clouds[0], nameof(Particles.Play))), (1.2f, Tell(clouds[1], nameof(Particles.Play))),
            (1.5f, Sound("rocks_big")),
            (1.5f, Shake(ShakeTypes.Random, 0.14f, seconds: 1.8f, fade: 0.8f)),
            (1.7f, Hide(props.HeightsRockfall)),
            .. Tumbles(at: 1.7f, right: -2.6f, ahead: 15), .. Tumbles(at: 1.75f, right: 0.2f, ahead: 22),
            .. Tumbles(at: 1.85f, right: 2.7f, ahead: 17), .. Tumbles(at: 2, right: -1.2f, ahead: 18), .. Tumbles(at: 2.15f, right: 1.4f, ahead: 12),
            (1.7f, Film(from: fall[1, 4.5f, -6.5f], to: fall[0, -2, 14], seconds: 2.4f)),
            (4.6f, Talk(
                Jory.Says("There's always one that holds all the others. It's the same with a tangle.", Happy).With(CloseUp(Jory)),
                Ysolde.Says("And beyond the lake is the bridge, a hundred and forty paces off. The short way home.", Happy).With(CloseUp(Ysolde)))),
        ]);
    }

    (float, Direction)[] Tumbles(float at, float right, float ahead) =>
        Rockslide.Tumbles(Extra(HeightsThings.RollingBoulder()), Rockfall, at, right, ahead, until: 4.55f, slope: 2);

    Cutscene TheCairnHasKnees(SceneObject duel)
    {
        Mark cairn = Cairn;
        // The extra's body is made first, so that the star can be built into it as it was into the
        // duel's. Otherwise Jory would point at a cairn with no star in it.
        var cairnsBody = IceGolem.Fighter.Body("The cairn");
        StarInTheCairn.BuildInto(cairnsBody);
        var golem = Extra(cairnsBody, GolemMoves.Manner.Rest.Name, GolemMoves.Manner.Walk.Name, height: 3);
        // The extra stands where the duel will be, turned towards the pair at minus 11. It
        // vanishes after the last line in the same step that shows the duel, so there are never
        // two golems in view.
        return Scene("25_Cairn",
            (0, Hide(duel)),
            (0, golem.Stands(Cairn.Turned(180))),
            (0, Jory.Stands(Cairn.Moved(0.8f, -11))),
            (0, Ysolde.Stands(Cairn.Moved(-0.9f, -11.5f))),
            (0, Film(from: cairn[4.2f, 1.5f, -15.5f], to: cairn[-0.6f, 1.1f, -5])),
            (1.2f, Talk(
                Ysolde.Says("Three. The rest of these are spares, and the wrong size."),
                Jory.Says("There's the fourth! Somebody has built it into that cairn.", Happy)
                    .With(Film(from: cairn[2.4f, 1.5f, -13], to: cairn[0.3f, 1.2f, 0])))),
            (1.3f, Film(from: cairn[1.5f, 1, -8], to: cairn[0, 1.6f, 0])),
            (1.6f, golem.Faces(Jory)),
            (1.6f, Sound("rocks_small")),
            (2.1f, golem.Does(GolemMoves.Manner.Roar.Name)),
            (2.5f, Sound(GolemCries.Groans[0].Name)),
            (2.5f, Shake(ShakeTypes.Random, 0.06f, seconds: 1, fade: 0.4f)),
            (4.2f, Talk(
                Ysolde.Says("Cairns don't have knees.", Worried).With(golem.Rests()),
                Ysolde.Says("Two tons, at a guess. When he topples, get behind your shield. It won't thank you.").With(CloseUp(Ysolde)))
                .Then(golem.Vanishes(), Show(duel))));
    }
}
