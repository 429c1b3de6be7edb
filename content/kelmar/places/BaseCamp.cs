using Engine;
using Wyrmbinder;
using static Content.Kelmar.ShoreFinds;
using static Content.Nooks;
using static Content.Placing;

namespace Content.Kelmar;

/// <summary>Tobric lives under his old boat, beside a mast with a lantern, between a pond and the sea.</summary>
public static class BaseCamp
{
    internal const float PondLevel = 1.6f;

    public static readonly Clearing Yard = new(Shallows.At(-36, 40), 15);
    /// <summary>On the beach before the camp, for crabs and worse.</summary>
    public static readonly Clearing Beach = new(Shallows.At(-66, 52, 20), 9);

    /// <summary>Up to the shins in the water, looking out to sea. From here it is deep for 40 m ahead.</summary>
    public static Spot Surf => Shallows.IntoTheSea(Shallows.At(-62, 62), depth: 0.35f);

    public static readonly Spot Start = Here(-1, -8, 2), Fire = Here(3, 1), House = Here(-6, 9.5f, 165), Mast = Here(6, 9);
    /// <summary>On both sides of the fire, looking into it.</summary>
    public static readonly Spot YsoldesBench = Fire.Around(275, 2.6f), JorysBench = Fire.Around(100, 2.6f);
    /// <summary>Free for the wizard, and for his chest.</summary>
    public static readonly Spot Wizard = Here(-4, -3, 110), WizardsChest = Here(-10, -3, 80);

    /// <summary>Its water falls in from the rocks in the south, and runs out to the sea.</summary>
    public static readonly Disc PondShore = Shallows.At(0, 32).Disc(10);
    /// <summary>On the end of the planks, looking over the water.</summary>
    public static readonly Spot Jetty = PondShore.Middle.Moved(-4.6f, 0, 90).On(Floor.Level(PondLevel + 0.45f));

    /// <summary>The boat looks out to sea; the chain hangs across the water before it.</summary>
    public static readonly Spot Slip = Shallows.At(-34, 69), Chain = Slip.Moved(0, 10);
    /// <summary>Whoever wants to sail stands here.</summary>
    public static readonly Spot BeforeTheBoat = Slip.Moved(-3.4f, -6.4f, 30), NearTheBoat = Slip.Moved(3.4f, -5, 190);

    public static readonly Water Pond = new("shallows-pond", PondShore, PondLevel, SeaWaters.River)
    {
        Depth = 1.1f, Shallow = 0x24907C, Deep = 0x0A5460, Shelf = 5, Within = PondShore.Middle.Disc(20),
    };

    public static readonly Place Place = new("0_BaseCamp")
    {
        Rooms = [Here(0, 0).Disc(20), PondShore.Middle.Moved(0, 2).Disc(16), new Polygon(new(-89, 40), new(-66, 36), new(-40, 40), new(-10, 40), new(14, 46), new(14, 94), new(-89, 94))],
        Heights = [new(0, 2, 32), new(-34, 1.4f, 62), new(-66, 1.6f, 58)],
        Clearings = [Yard, Beach],
        Growth = 0.2f,
        Climate = new(Fog: 0xD4E8EC, Sky: new(0.52f, 0.5f, 0.48f), Sunlight: 0xFFE8C0, Shade: 0xB0C0D4),
        Sounds = PlaceSounds.Camp,
        Gates = [("TP_BaseCamp", Start)],
        Things = Build,
        Finds = Hide,
    };

    static IEnumerable<SceneObject> Build() =>
    [
        Wall(TobricsThings.House, House, 8, 3.4f),
        Trunk(TobricsThings.Mast, Mast, radius: 0.4f),
        new("Lantern", Mast.OnGround(10.6f)) { new Lamp { Colour = 0xFFC060, Strength = 2, Reach = 14 } },
        Boxed(TobricsThings.FishRack, Here(-13.5f, -0.5f, 12), 3, 0.4f), Boxed(TobricsThings.FishRack, Here(11, -4, 100), 3, 0.4f),
        Barrier(TobricsThings.Bench, YsoldesBench, 2.4f, 0.5f), Barrier(TobricsThings.Bench, JorysBench, 2.4f, 0.5f),
        Trunk(WreckThings.Barrel, House.Moved(3.2f, 2.3f), radius: 0.45f), Trunk(WreckThings.Barrel, House.Moved(4, 2.1f), radius: 0.45f), Trunk(WreckThings.Crate, House.Moved(-3.6f, 2.2f, 20), radius: 0.6f),
        Thing(TobricsThings.Pot, Fire),
        Thing(HarbourChain.Posts, Chain.On(Floor.Level(0))),
        Trunk(Palms.Tall, Here(-14, -4, 40), 1.2f, 0.4f), Trunk(Palms.Slanting, Here(14, 2, 20), 1.1f, 0.4f), Trunk(Palms.Tall, Here(-13, 10), 1.1f, 0.4f),
        Fall(PondShore.Edge(180, 1.6f)),
        .. from i in Enumerable.Range(0, 14) select Thing(i % 3 == 0 ? Palms.Fern : ShoreThings.Weed, PondShore.Edge(110 + i * 31 % 200, i % 3 * 0.5f - 0.7f).Turned(i * 50), 0.9f + i % 4 * 0.15f),
        .. from i in Enumerable.Range(0, 13) select Thing(i % 3 == 1 ? ShoreThings.Weed : ShoreThings.Pebbles, PondShore.Edge(i * 14 - 62, i % 3 * 0.3f - 0.5f).Turned(i * 70), 1 + i % 4 * 0.2f),
    ];

    static IEnumerable<SceneObject> Hide() =>
    [
        Home(),
        Chest(Chests.Small, "CampBehindTheHouse", Nook(Yard, 215)),
        Chest(Chests.Middle, "CampPond", Nook(PondShore.Middle.Moved(2, 0, 91))),
        Buried(Chests.Small, "CampBeach", Shallows.At(-58, 66, 190)),
        Shelter("Kelmar_Camp", Here(-4, -13, 20)),
        .. Pots(Here(13, -8), House.Moved(5.4f, 1.2f)),
        .. Crabs(Beach.Edge(20, 3), Beach.Edge(-30, 4), Shallows.At(-20, 64)),
        .. Gulls(Shallows.At(-24, 62), Slip.Moved(5, -3)),
        GullsOver(Slip),
    ];

    /// <summary>Who is brought to the camp, and did not walk, comes back here too.</summary>
    static SceneObject Home()
    {
        var home = new SceneObject("TP_BaseCamp", Start.OnGround(), Start.Yaw, layer: Layers.Volumes) { PropKit.Touchable(3) };
        home.Add(new GateForcer { forcedTr = home });
        return home;
    }

    static Spot Here(float right, float ahead, float yaw = 0) => Yard.Middle.Moved(right, ahead, yaw);

    static SceneObject Fall(Spot spot) => SeaRocks.Fall(spot, size: 0.42f, above: -0.4f);
}
