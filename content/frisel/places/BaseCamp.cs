/*
 * Lays out the hunters' camp: spots measured from the middle of one clearing, a Place that gathers
 * rooms, ground, climate, sounds and arrival point, and two methods that make the objects. Place
 * holds Build and Hide as methods, so its set-up makes no scene objects; each call of them makes a
 * new set. Static fields are set from top to bottom, so Yard must stay before the spots, which
 * read it through Here, and the spots before Place.
 */
using Engine;
using static Content.Frisel.CampThings;
using static Content.Frisel.Finds;
using static Content.Nooks;
using static Content.Placing;

namespace Content.Frisel;

/// <summary>Where the hunters live: tents around a fire in a bay of the cliffs, behind a wall of trunks, below a tower.</summary>
public static class BaseCamp
{
    public static readonly Clearing Yard = new(Rimewold.At(95, -152), 17);

    public static readonly Spot Start = Here(-0.6f, -4.5f, 4), Fire = Here(2.3f, 1.2f), Gate = Here(0, 15), TrailGate = Here(-19, -7, 270);
    /// <summary>Before the gate, where the firs stood that are its palisade now.</summary>
    public static readonly Spot Woodyard = Here(-6, 27);
    /// <summary>Free for the wizard, and for his chest.</summary>
    public static readonly Spot Wizard = Here(-2.8f, -2, 110), WizardsChest = Here(-4.6f, 11.8f, 150);

    /// <summary>
    /// The two room discs, 20 and 14 wide in radius, have their middles about 25 apart and so
    /// overlap. Gate, 15 ahead of the yard's middle, lies in both; shrinking or moving either disc
    /// can cut the way out to the Woodyard.
    /// </summary>
    public static readonly Place Place = new("0_BaseCamp")
    {
        Rooms = [Here(0, 0).Disc(20), Woodyard.Moved(4, -2).Disc(14)],
        Clearings = [Yard, new(Woodyard, 4)],
        // Low cliffs let the sun in.
        Brinks = [(Here(-18, -10).Disc(18), 3.6f)],
        Bare = [(Fire.Disc(4), Soils.Trodden), (Here(-5, 2.5f).Disc(2), Soils.Trodden), (Woodyard.Disc(3), Soils.Sawdust)],
        Growth = 0.15f,
        Climate = new(Fog: 0xEBCFC4, Sky: new(0.62f, 0.52f, 0.47f), Sunlight: 0xF5BE7E, Shade: 0xA0AAD4),
        Sounds = PlaceSounds.Camp,
        Gates = [("TP_BaseCamp", Start)],
        Things = Build,
        Finds = Hide,
    };

    /// <summary>
    /// The stumps look scattered but come out the same on each call: i * 5 % 6 runs 0, 5, 4, 3, 2,
    /// 1, so i = 1 stands at 177 degrees, 7 from the Woodyard's middle, in size 1.1. Whatever is
    /// added here has to leave Wizard and WizardsChest free.
    /// </summary>
    static IEnumerable<SceneObject> Build() =>
    [
        Barrier(SlopeThings.FallenLog, Fire.Around(25, 3.3f), 2.9f, 0.5f, 0.8f), Barrier(SlopeThings.FallenLog, Fire.Around(140, 2.6f), 2.9f, 0.5f, 0.8f),

        Round(Pavilion, Here(-7.6f, 5.4f, 140), radius: 2.4f),
        Wall(Tent, Here(8.4f, 5.6f, 228), 3.6f, 3.5f), Wall(BlueTent, Here(10.5f, -1.5f, 275), 3.6f, 3.5f),
        Wall(Tent, Here(-11.5f, -1, 95), 3.6f, 3.5f), Wall(BlueTent, Here(-6, -13, 20), 3.6f, 3.5f), Wall(Tent, Here(6.5f, -9.5f, 325), 3.6f, 3.5f),
        Firm(Boxed(Watchtower, Here(7.4f, 11.6f, 250), 3.6f, 3.6f)),

        .. Stores(Here(-8.6f, 10.6f, 20)), .. Stores(Here(12, 2.6f, 100)), .. Stores(Nook(Here(0.6f, -10, 180), before: 1.3f)),
        Trunk(Lantern, Here(-3.6f, 1.6f, 0)),
        Trunk(Firs.Tall, Here(-16.5f, 2), 1.25f, 0.6f), Trunk(Firs.Broad, Here(-15.5f, 9), 1.1f, 0.7f),
        Trunk(Firs.Tall, Here(13, -8), 1.3f, 0.6f), Trunk(Firs.Young, Here(-12, -12), 1.2f, 0.4f),

        Firm(Trunk(Wonders.Snowman, TrailGate.Moved(4, 3.5f, -20), radius: 0.5f)), Firm(Trunk(Wonders.Snowman, Gate.Moved(4.4f, 4, -40), 0.9f, 0.5f)),
        .. Gateway(Gate), .. Gateway(TrailGate),
        Barrier(WoodThings.Woodpile, Woodyard.Moved(-3.5f, 1, 70), 3, 1.4f),
        .. from i in Enumerable.Range(0, 9) select Trunk(SlopeThings.Stump, Woodyard.Around(150 + i * 27, 2 + i * 5 % 6), 0.9f + i % 3 * 0.2f, 0.35f),
    ];

    static IEnumerable<SceneObject> Hide() =>
    [
        Chest(Chests.Small, "CampBehindTents", Nook(Yard, 150)),
        Chest(Chests.Small, "CampWoodyard", Nook(Woodyard.Turned(-50))),
        .. Pots(Here(13.6f, -4.6f), Here(-2.9f, -14)),
    ];

    static Spot Here(float right, float ahead, float yaw = 0) => Yard.Middle.Moved(right, ahead, yaw);

    /// <summary>
    /// The smaller crate rides on the first, raised 0.86 and turned 35 degrees. The barrel is about
    /// 1.02 away while the two radii add up to 1.05, so no gap opens between them.
    /// </summary>
    static SceneObject[] Stores(Spot spot) =>
    [
        Trunk(Crate, spot, radius: 0.6f), Thing(Crate, spot.Turned(35), 0.7f, above: 0.86f), Trunk(Barrel, spot.Moved(1, -0.2f), radius: 0.45f),
    ];

    // With a palisade to the cliffs on both sides.
    static IEnumerable<SceneObject> Gateway(Spot spot)
    {
        // The class name is needed: plain Gate would be this class's own spot.
        var gate = Thing(CampThings.Gate, spot);
        gate.Add(new SceneObject("Light", at: new(0, 2.9f, -0.8f)) { new Lamp { Colour = 0xFFC070, Strength = 2.2f, Reach = 7 } });
        // The gate is handed out before its side colliders are added, and they come only as the
        // caller reads on. Build spreads the whole sequence; a caller that took just the first
        // item would get a gate without them.
        yield return gate;
        foreach (var side in (float[])[-1, 1])
        {
            // Each post fills 2.23 to 2.87 from the middle, which leaves an opening of 4.46 and
            // reaches past 2.75, where the palisade starts.
            gate.Add(new CapsuleCollider { Radius = 0.32f, Height = 5, Centre = new(side * 2.55f, 2, 0) });
            foreach (var piece in UpToTheRim(Palisade, spot.Moved(side * 2.75f, 0), side, length: 4, depth: 0.6f)) yield return Hiding(piece);
        }
    }
}
