/*
 * Writes four quests, from felling a dead trunk across a ravine to fetching planks from a store.
 * Each quest lists its steps, and ItFalls and ItRings supply the scenes that stand among them.
 * Those scenes change the world for good, so Write pairs their quests with a Restore that names
 * the same outcome. All places are reckoned from a few spots at the top, which the jobs, actors,
 * effects and cameras share.
 */
using Engine;
using Wyrmbinder;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.CutsceneScript;
using static Wyrmbinder.CutscenesManager;
using static Wyrmbinder.MonsterSpawner.SpawnDifficulty;

namespace Content.Frisel;

/// <summary>Over the ravine and up to the bell of the old watch, from where they see the whole valley, and a store of planks.</summary>
public sealed class TheBell(SpecificEvents events, StoryProps props) : Chapter
{
    /// <summary>
    /// The knocking, the actors, the snow and the cameras of ItFalls are all reckoned from here, so
    /// moving it moves the whole scene. It lies 9.6 before the crossing, and the snow 19 beyond it,
    /// which is 9.4 past the crossing.
    /// </summary>
    static Spot Root => BellLedge.Crossing.Moved(0, -9.6f);
    static Spot Tower => BellLedge.Tower;
    static Spot Store => BellLedge.Store;
    static Spot WhereItStops => StoryProps.BelowTheWatch.Moved(2.6f, 1.5f);

    protected override void Write()
    {
        var trunk = Quest("09_FellTheDeadTrunk", "Timber",
            Work("A dead tree leans over the ravine at the west end of the wood. Give it three good knocks.",
                new Job(Crafts.Knocks, Root, Clicks: 3) { Size = 2.2f, Moves = [DeadTrunk.LeansFurther(props.DeadTrunkBlocker)], With = [Sound("rocks_small", 0.4f)] }),
            Counts("Knocks"),
            ItFalls(),
            Pay(gold: 60, experience: 40));
        // The scene fells the trunk by an event. This names the lasting result, the bridge that is
        // to be there once the quest is done.
        Restore(trunk, Show(props.DeadTrunkBridge));

        Quest("10_ClimbToTheBell", "Halfway up",
            Beat("Something has its den on the way up to the bell. Get past it.", RunicWolf.InHisDen.Roaming("landing", BellLedge.Landing, medium)),
            Talk(
                Jory.Says("If the watch has gone, who rings the bell?"),
                Ysolde.Says("You do. It's eighty paces, all of them up. Then we'll know whether Frisel is at home.")),
            Pay(gold: 90, experience: 50, gems: 1));

        // Made once and given to both ItRings and Restore, so the bell that rolls in the scene is
        // the one that lies there afterwards.
        var fallen = OldBell.AtRest(WhereItStops);
        var bell = Quest("11_RingTheOldBell", "Is anybody home?",
            Work("Climb to the ledge and pull the rope of the old bell.",
                new Job(Crafts.Hauls, Tower) { Size = 1.6f, With = [Call(events.ActivateAnimBell), Sound(Toll, 0.6f)] }),
            ItRings(fallen),
            Pay(gold: 70, experience: 50));
        // Has to agree with how ItRings ends: the bells off, the rockfall hidden, the fallen bell
        // shown. Whoever changes one must change the other.
        Restore(bell, Call(events.DeactivateAllBells), Hide(props.WatchmensRockfall), Show(fallen));

        // Eight planks lie in an arc from -75 to 72, at 4.5, 6.7 and 8.9 by turns. The number to
        // take comes from GoblinBridge.PlankCount, but the task and Jory both say five in words,
        // so these must change together.
        Quest("12_GatherPlanks", "Government property",
            Gather("Take five planks from around the watch's store.", GoblinBridge.PlankCount,
                from i in Enumerable.Range(0, 8) select Pickups.WoodenPlank("WoodenPlank", Store.Around(-75 + 21 * i, 4.5f + i % 3 * 2.2f).OnGround())),
            OnHisBack(WatchThings.Carried, size: 0.5f),
            Talk(
                Jory.Says("Five planks and a carrying hitch. I could do this all day.", Happy),
                Ysolde.Says("Good, because the bridge is two hundred paces off. Down, through the wood, and left.")),
            Pay(gold: 80, experience: 55),
            Skippable(gems: 3));
    }

    Cutscene ItFalls()
    {
        Mark root = Root;
        SceneObject snow = new("Snow under the trunk", Root.Moved(0, 19).OnGround(), active: false)
        {
            EffectKit.Puff(0xEEF4FF, size: 4, count: 30, speed: 7, seconds: 2),
        };
        // The snow has to be in the world before the scene can show it. It begins inactive, so
        // nothing is seen of it until 2.8.
        Always(snow);
        // The event at 1 sets the trunk falling, and snow, thud and shake come together at 2.8 as
        // it lands. The camera's move from 1 takes 1.9 seconds and so ends at 2.9, just after the
        // blow. If the fall gets longer or shorter, all of these have to move with it.
        return Scene("09_Timber",
            (0, Jory.Stands(Root.Moved(0.9f, -3.4f))),
            (0, Ysolde.Stands(Root.Moved(-0.8f, -4))),
            (0, Film(from: root[-5, 1.6f, -9], to: root[0.5f, 5.5f, 3])),
            (0.5f, Sound("rocks_small")),
            (1, Call(events.DeadTrunkFallen)),
            (1, Film(from: root[-2.2f, 3.6f, -7], to: root[0, 0, 9], seconds: 1.9f)),
            (2.8f, Show(snow)),
            (2.8f, Sound(BeastBlows.Landing.Name)),
            (2.8f, Shake(ShakeTypes.MoreDown, 0.25f, seconds: 0.4f, fade: 0.3f)),
            (4, Talk(
                Jory.Says("I meant it to do that.", VeryHappy).With(CloseUp(Jory, side: 40, away: 2.1f)),
                Ysolde.Says("Seventeen paces long and one wide. Don't look down. It's six.").With(Film(from: root[0, 3, -7.5f], to: root[0, -1, 6])))));
    }

    /// <summary>
    /// Goes from the tolling, by a look over the valley from 3.2, to the fall of the bell from 8.5
    /// on. The crag is hidden at 3.2 because the camera has to stand there, and is back at 7.8,
    /// when the camera returns to the tower.
    /// </summary>
    Cutscene ItRings(SceneObject fallen)
    {
        Mark tower = Tower, view = BellLedge.View;
        // It stands where the camera has to.
        Always(events.CliffToUnHide = Placing.Solid(Rocks.Crag, BellLedge.View.Moved(-9, -2), 0.8f, above: -0.2f));
        // The falling bell and the fallen one are two objects. The first is hidden when its fall
        // is over, the camera cuts 0.05 seconds later, and the second is shown 0.15 after that, so
        // the change is not seen.
        var (falling, dust, splash) = (OldBell.Falling(Tower), SnowBurst.Cloud(), SnowBurst.Wave());
        dust.LocalScale = new(0.8f, 0.5f, 0.8f);
        var (rockfall, after) = ((Mark)StoryProps.BelowTheWatch, Tower.Moved(0, 4.5f).Towards(Store));
        // HitsTheTower and HitsTheGround count from 8.5, when the fall begins, but HitsTheRocks
        // and StopsRolling count from Rolls. The 8.5 is written out again in the scene, and times
        // such as 10.4 and 14.8 are fixed, so a new start or a longer fall means going through
        // them all.
        const float Rolls = 8.5f + OldBell.Seconds + 0.2f, Strikes = Rolls + OldBell.HitsTheRocks;
        Always(falling, fallen, new SceneObject("Dust of the bell", rockfall.At, rockfall.Yaw) { dust, splash });
        // The four rocks come from Rockslide.Tumbles. The first lies at -1.3 and slides to -2.34,
        // 12 ahead, in 0.8 + 12 * 0.12 = 2.24 seconds. They are gone at 14.75, just before the
        // last talk, so the bell must strike early enough for the slowest, which needs 2.84.
        return Scene("11_Bell",
        [
            (0, Jory.Stands(Tower.Around(-12, 3.6f))),
            (0, Ysolde.Stands(Tower.Around(14, 4.2f))),
            (0, Film(from: tower[2, WatchThings.Yoke - 2, 11], to: tower[0, WatchThings.Yoke - 1.5f, 0])),
            (0.6f, Call(events.ActivateAnimBell)),
            (0.7f, Sound(Toll)), (1.7f, Sound(Toll)), (2.7f, Sound(Toll, 0.8f)), (3.7f, Sound(Toll, 0.6f)),

            (3.2f, Hide(events.CliffToUnHide)),
            (3.2f, Film(from: view[-8, 7, 2], to: Rimewold.At(-80, 30).OnGround())),
            (3.2f, Film(from: view[0, 7, 4], to: FriselsHall.Door.OnGround(-10), seconds: 4.5f)),
            (6, Sound(BeastCries.Roar.Name, 0.35f)),
            (6.2f, Shake(ShakeTypes.Random, 0.05f, seconds: 1.2f, rise: 0.3f, fade: 0.4f)),
            (7.7f, Talk(
                Ysolde.Says("He's at home. Under the two horns, three hundred paces as the crow flies. We aren't crows."),
                Jory.Says("He doesn't sound angry. He sounds like my little sister at bedtime.", Sad).With(CloseUp(Jory, side: 0, away: 2.1f)))),

            // The last knot gives, before their eyes.
            (7.8f, Call(events.ReactivateCliff)),
            (7.8f, Film(from: tower[1, 2.4f, 17.5f], to: tower[2, 5.6f, 0])),
            (8.5f, Call(events.DeactivateAllBells)),
            (8.5f, Show(falling)),
            (8.5f + OldBell.HitsTheTower, Sound(Toll)),
            (8.5f + OldBell.HitsTheTower, Shake(ShakeTypes.MoreDown, 0.1f, seconds: 0.3f, fade: 0.2f)),
            (9.6f, Film(from: tower[2.6f, 1.8f, 15], to: tower[4.6f, 2.4f, 1], seconds: 1.6f)),
            (8.5f + OldBell.HitsTheGround, Sound(Toll, 0.8f)), (8.5f + OldBell.HitsTheGround, Sound(BeastBlows.Landing.Name)),
            (8.5f + OldBell.HitsTheGround, Shake(ShakeTypes.MoreDown, 0.22f, seconds: 0.4f, fade: 0.3f)),
            (10.4f, Jory.Faces(Tower.Moved(12, 8))), (10.6f, Ysolde.Faces(Tower.Moved(12, 8))),
            (8.5f + OldBell.Seconds, Hide(falling)),

            // It finds the short way down.
            (Rolls - 0.15f, Film(from: rockfall[-1.5f, 3.4f, -11], to: rockfall[0.6f, 0.8f, 0])),
            (Rolls, Show(fallen)),
            (Strikes, Sound(Toll, 0.7f)), (Strikes, Sound("rocks_big")),
            (Strikes, Tell(dust, nameof(Particles.Play))), (Strikes, Tell(splash, nameof(Particles.Play))),
            (Strikes, Shake(ShakeTypes.Random, 0.1f, seconds: 0.7f, fade: 0.5f)),
            (Strikes + 0.05f, Hide(props.WatchmensRockfall)),
            .. from rock in ((float Right, float Ahead)[])[(-1.3f, 12), (-0.4f, 17), (0.5f, 14), (1.3f, 11)]
               from tumble in Rockslide.Tumbles(Extra(HeightsThings.RollingBoulder()), StoryProps.BelowTheWatch, Strikes + 0.05f, rock.Right, rock.Ahead, until: 14.75f)
               select tumble,
            (Rolls + OldBell.StopsRolling, Sound(Toll, 0.25f)),
            (14.8f, Talk(
                Jory.Says("That was a granny knot. Who hangs a bell on a granny knot?", Angry).With(CloseUp(Jory, side: -20)),
                Ysolde.Says("It has cleared the short way down. Now the planks, from that shed.").With(
                    Jory.Stands(after), Ysolde.Stands(after.Moved(-1.4f, -0.3f)), Film(from: Store.Moved(3, 12).OnGround(2.6f), to: Store.OnGround(0.2f))))),
        ]);
    }

    static string Toll => SnowWorldSounds.OldBell.Name;
}
