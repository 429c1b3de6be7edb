/*
 * Describes an island to the world: its ground, light and sounds, what stands on it and what can
 * be found there. The spots are fixed first, and Place gathers them and names Build and Hide as
 * the methods that yield the objects. Static fields are filled from the top down, so Place must
 * stay below the spots that it reads. WayHome, which the Script of Place makes, passes the
 * island's three events on to KelmarThings.
 */
using Engine;
using Wyrmbinder;
using static Content.Kelmar.ShoreFinds;
using static Content.Nooks;
using static Content.Placing;

namespace Content.Kelmar;

/// <summary>A hill of giant flowers in the middle of the water. Only the Quillops know the way.</summary>
public static class QuillopIsland
{
    public static readonly Disc Shore = Shallows.At(60, 166).Disc(30);

    public static readonly Clearing Meadow = new(Shallows.At(50, 164, 0), 9);

    /// <summary>The foot of the hill; and where the Quillops wait.</summary>
    public static readonly Spot Hill = Shallows.At(70, 174), Mooring = Shallows.At(62, 131, 180), BeforeTheMooring = Mooring.Moved(0, -10);
    /// <summary>On the planks, looking over the deep.</summary>
    public static readonly Spot Jetty = Shallows.At(92, 176, 75).On(Floor.Level(0.85f));
    /// <summary>
    /// Hides the class of the same name inside this one, which is why Hide writes Content.CodeStone
    /// in full.
    /// </summary>
    public static readonly Spot CodeStone = Shallows.At(56, 184, 180);

    public static readonly Place Place = new("10_QuillopIsland")
    {
        Rooms = [Shallows.At(60, 166).Disc(36)],
        Heights = [new(50, 1.6f, 164), new(60, 1.4f, 150), new(72, 6, 174)],
        Clearings = [Meadow],
        Growth = 0.2f,
        Climate = new(Fog: 0xCCE8F0, Sky: new(0.5f, 0.5f, 0.5f), Sunlight: 0xFFF4DC, Shade: 0xB4C8DC),
        Sounds = PlaceSounds.Island,
        Gates = [("TP_QuillopIsland", BeforeTheMooring)],
        ComesBackTo = "TP_QuillopBeach",
        Script = static () => new WayHome(),
        WhenEntered = nameof(KelmarSpecificEvents.OnHeroOnIsland),
        WhenLeft = nameof(KelmarSpecificEvents.OnHeroOffIsland),
        WhenBeaten = nameof(KelmarSpecificEvents.OnDeathWhileOnIsland),
        Things = Build,
        Finds = Hide,
    };

    /// <summary>
    /// The flowers stand on a spiral: each goes 137 degrees further round, close to the golden
    /// angle, so that no rows form, and 0.72 further out, from 1 to 11.08. As i * 5 % 4 equals i %
    /// 4, the sizes repeat in four steps: flower 7 is blue and gets 0.8 + 3 * 0.2 = 1.4.
    /// </summary>
    static IEnumerable<SceneObject> Build() =>
    [
        .. from i in Enumerable.Range(0, 15)
           select Trunk(i % 3 == 0 ? Palms.GiantFlower : i % 3 == 1 ? Palms.BlueFlower : Palms.WhiteFlower, Hill.Around(i * 137, 1 + i * 0.72f).Turned(i * 70), 0.8f + i * 5 % 4 * 0.2f, 0.35f),
        Trunk(PirateThings.Lantern, BeforeTheMooring.Moved(-3, 2)),
    ];

    static IEnumerable<SceneObject> Hide() =>
    [
        FishingSpots.Deep("Kelmar_Deep", Jetty.OnGround(), Jetty.Yaw),
        Chest(Chests.Middle, "IslandHill", Hill.Moved(0.5f, 2.4f)),
        Chest(Chests.Small, "IslandWest", Shallows.At(37, 172, 100)),
        Buried(Chests.Middle, "IslandSand", Shallows.At(78, 154, 300)),
        Chest(Chests.Small, "IslandNorth", Shallows.At(64, 188, 190)),
        Content.CodeStone.For(Artifact.ArtifactTypes.AmuletOfTheExplorer, CodeStone.OnGround(), CodeStone.Yaw),
        Shelter("Kelmar_Island", Shallows.At(70, 152, 300)),
        .. Pots(Meadow.Edge(60, 3)),
        .. Crabs(Shallows.At(48, 146), Shallows.At(80, 164)),
        .. Gulls(Shallows.At(40, 152)),
        GullsOver(Hill, 14),
    ];

    /// <summary>The Quillops wait for him where he is: here, or at the coast, to which somebody carries him when he is beaten.</summary>
    sealed class WayHome : Component
    {
        /// <summary>
        /// These three bear the names that Place gives to WhenEntered, WhenLeft and WhenBeaten. The
        /// nameof there points at KelmarSpecificEvents, so the compiler will not notice if one is
        /// renamed only here.
        /// </summary>
        void OnHeroOnIsland() => Tell(nameof(KelmarSpecificEvents.OnHeroOnIsland));
        void OnHeroOffIsland() => Tell(nameof(KelmarSpecificEvents.OnHeroOffIsland));
        void OnDeathWhileOnIsland() => Tell(nameof(KelmarSpecificEvents.OnDeathWhileOnIsland));

        /// <summary>
        /// While there is no KelmarThings, the event is dropped silently.
        /// </summary>
        static void Tell(string what) => KelmarThings.IfAny?.Owner.SendNamed(what);
    }
}
