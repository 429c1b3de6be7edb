/*
 * Lays out things to tap in two yards, one for snow and sea and one for fire. Row sets out what
 * can be made from a name and a place alone, centred on x = 0; things that need a turn, a content
 * or a partner are placed by hand between and beside the rows. Both methods make new objects at
 * each call.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>Every kind of thing that can be tapped, in rows, for those who make them. Ysolde has her bow for what wants an arrow.</summary>
public static class ThingsYard
{
    /// <summary>
    /// The shape a maker must have to stand in a Row. Optional parameters don't count when a method
    /// is turned into a delegate, so one that also takes a yaw has to be placed by hand. Pass the
    /// method itself and not a lambda, since Row takes the object's name from the method's.
    /// </summary>
    delegate SceneObject Thing(string name, Vector3 at);

    /// <summary>
    /// A row of five, 1.6 apart, runs from x = -3.2 to 3.2, and one of six from -4 to 4. The things
    /// at the sides begin at 12 to either side, or 13, to stay clear of them; check this when a row
    /// grows. The walled chest gets no place of its own, as it is handed to the wall.
    /// </summary>
    public static IEnumerable<SceneObject> OfSnowAndSea() => Yard.With(
    [
        .. Row(5, 1.6f, Pickups.ArcticHerb, Pickups.Frostberry, Pickups.BlueMushroom, Pickups.RedMushroom, Pickups.GreenMushroom),
        .. Row(12, 1.6f, Pickups.PineLog, Pickups.WoodenPlank, Pickups.Dynamite, Pickups.ZodiacStone, Satchels.Gold, Pickups.Coins),
        .. Row(19, 1.6f, Pickups.Coconut, Pickups.TropicalPlant, Pickups.BottleMap, Openers.Shell, Openers.Flower),
        .. Row(26, 1.6f, Pickups.CrabEgg, Pickups.EmeraldEgg, Pickups.PalmLog, Pickups.PirateSword, Pickups.TarBucket, Jars.Clay),
        Openers.OfTheSea(),
        Pickups.ArcticHerb("Persistent_YardHerb", new(0, 0, -6)),

        Chests.Small("Yard_SmallChest", new(13, 0, 6), 190), Chests.Middle("Yard_MiddleChest", new(15.5f, 0, 6), 180),
        Chests.Big("Yard_BigChest", new(18, 0, 6), 170),
        Chests.Buried(Chests.Small("Yard_BuriedChest", new(21, 0, 6), 180)),
        Tents.Rest("Tent", new(14, 0, 18), 170),
        Secrets.Hand(new(19, 0, 17), 180),
        Interactives.Glimmer("Glimmer", new(22, 0, 16), sound: ThingSounds.Collected),
        Secrets.Wall("Persistent_YardWall", new(15, 0, 30), 180, Chests.Big("Yard_WalledChest", default)),
        Secrets.Passage("Passage", new(22, 0, 30), 180),

        Levers.Puzzle("Puzzle", Levers.Gate("Yard_Gate", new(-15, 0, 12), 180),
            Levers.Lever("Lever1", new(-15, 0, 6), 180), Levers.Lever("Lever2", new(-17, 0, 6), 180),
            Levers.Sword("Lever3", new(-13, 0, 6), 180)),
        Breakables.DeadTrunk("Yard_Trunk", new(-15, 0, 22), 0),
        Viewpoints.Over("FrostwindRiver", new(0, 0, -16), 0),

        Critters.Rabbit(new(0, 0, 48)), Critters.Crab(new(-14, 0, 44)), Critters.HermitCrab(new(14, 0, 44)),
        Birds.Crow(new(-1, 0, 36)), Birds.Seagull(new(-7, 0, 37)), Birds.Eagle(new(0, 12, 50)), Birds.Gull(new(-20, 8, 40)),
    ]);

    /// <summary>
    /// The swarm's spawner and the single blue mosquito hang at the same height, two units to
    /// either side of the middle. The chest in the heap is handed over without a place, like the
    /// walled one.
    /// </summary>
    public static IEnumerable<SceneObject> OfFire() => ArcheryYard.With(
    [
        .. Row(5, 1.5f, Pickups.CrystalWeed, Pickups.Serpentvine, Pickups.Brimstone, Pickups.WoodenScrap, Pickups.MetalScrap, Openers.LavaFlower),
        Openers.OfTheFire(),
        Insects.Beetle(new(12, 0, 5)),
        Critters.FireToad(new(-14, 0, 8)),
        Jars.Target("Jar", new(14, 0, 6)),
        new("Swarm", at: new(-2, 2.2f, 16)) { new EnemySpawner { EnemyPrefab = Insects.Mosquito(default), MaxEnemies = 1 } },
        Insects.BlueMosquito("Persistent_YardMosquito", new(2, 2.2f, 16)),
        Breakables.Heap("Yard_Heap", new(12, 0, 18), 180, Chests.Small("Yard_HeapChest", default)),
        Breakables.Rocks("Yard_Rocks", new(0, 0, 30), 180, "YardRocksFell"),
    ]);

    /// <summary>Each is named after what makes it.</summary>
    static IEnumerable<SceneObject> Row(float z, float apart, params Thing[] things) =>
        things.Select((make, i) => make(make.Method.Name, new((i - (things.Length - 1) / 2f) * apart, 0, z)));
}
