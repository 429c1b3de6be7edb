using Engine;
using Wyrmbinder;
using static Content.Nooks;
using static Content.Placing;
using static Content.Skae.AshFinds;

namespace Content.Skae;

/// <summary>Garrow's camp around a forge, which he has set up in the helmet of a giant.</summary>
public static class ForgeCamp
{
    public static readonly Clearing Yard = new(Cinders.At(105, 136, 95), 15);

    /// <summary>Where the army shot at straw.</summary>
    public static readonly Clearing Butts = new(Cinders.At(111, 166, 5), 14) { Level = 0.2f };

    public static readonly Spot Start = Here(0, -9), Forge = Here(-7.5f, 7, 150), Anvil = Forge.Moved(1.9f, 4.6f, 30);
    /// <summary>For Garrow, for the wizard, and for the two chests that cost something.</summary>
    public static readonly Spot GarrowsPlace = Here(-3.6f, 4.2f, 150), Wizard = Here(4.5f, 3, 230), WizardsChest = Here(10, 5, 250), AncientChest = Here(10, -5, 290);

    /// <summary>Of Garrow, for whoever comes along the road.</summary>
    public static readonly Spot InEarshot = GarrowsPlace.Moved(-3.4f, 2.2f);

    /// <summary>Old jars, for a bow.</summary>
    public static readonly Spot[] OldJars =
        [Here(-11, -2), Here(-12, 0.5f), Here(-10.5f, -5), Here(12.5f, 0.5f), Here(13, -1.5f), Here(9, 11), Here(10.4f, 9.6f), Here(-6, -12.4f)];

    public static readonly Place Place = new("0_BaseCamp")
    {
        Rooms = [Yard.Middle.Disc(19), Butts.Middle.Disc(16.5f)],
        Clearings = [Yard, Butts],
        Bare = [(Forge.Moved(0, 3).Disc(4), Soils.Trodden), (Here(0, 0).Disc(4), Soils.Trodden)],
        Climate = new(Fog: 0x64363A, Sky: new(0.52f, 0.5f, 0.48f), Sunlight: 0xFFC8A4, Shade: 0x746A90),
        Sounds = PlaceSounds.Camp,
        Gates = [("TP_BaseCamp", Start)],
        Things = Build,
        Finds = Hide,
    };

    static IEnumerable<SceneObject> Build() =>
    [
        Forging(),
        new("Glow", Forge.Moved(0, 3.6f).OnGround(1.6f)) { new Lamp { Colour = Fires.Warm, Strength = 2.4f, Reach = 12 } },
        Fires.Smoke(Forge.Moved(-0.9f, -1).OnGround(8.4f), 1.4f),
        Fires.Brazier(Here(5, 8)), Fires.Brazier(Here(-4, -9)),
        Trunk(WarThings.Standard, Here(-13, 8, 100), radius: 0.15f), Trunk(WarThings.Standard, Here(7, 13, 200), radius: 0.15f),
        Trunk(ForgeThings.Anvil, Anvil, radius: 0.45f), Trunk(ForgeThings.Stores, Here(12, 9, 40), radius: 1),
    ];

    static IEnumerable<SceneObject> Hide() =>
    [
        Chest(Chests.Small, "CampBehindForge", Nook(Yard, -75)),
        Chest(Chests.Small, "CampButts", Nook(Butts, 40)),
        .. Beetles(Yard.Edge(60, 1), Yard.Edge(-120, 1), Butts.Edge(60, 1)),
        BowPlaces.JarChallenge(Butts.Edge(180, -1).OnGround(), Butts.Middle.Yaw),
    ];

    static SceneObject Forging()
    {
        var forge = Thing(GreatThings.Helmet, Forge);
        forge.Add(new CapsuleCollider { Radius = 3.3f, Height = 10, Centre = PropKit.Up(3) });
        return Hiding(forge);
    }

    /// <summary>What is there when the bats are gone.</summary>
    /// <param name="isFound">Not yet: its handler shows it when the first quest is done.</param>
    internal static SceneObject Pitched(bool isFound)
    {
        var camp = new SceneObject("Camp")
        {
            Tents.Rest("Tent_ForgeCamp", Here(8, -9, 320).OnGround(), Here(8, -9, 320).Yaw),
            Firm(Thing(ForgeThings.Awning, Here(-3, 11.4f, 175))), Firm(Thing(ForgeThings.Awning, Here(-11.6f, -7, 70))),
            Trunk(ForgeThings.Stores, Here(1.6f, 12.4f, 60), radius: 1), Fires.Brazier(Here(2.4f, 1.6f)),
        };
        var stuff = new SceneObject("BaseCampStuff") { camp };
        if (isFound) stuff.Add(new SkaeBaseCampHandler { Camp = camp });
        return stuff;
    }

    static Spot Here(float right, float ahead, float yaw = 0) => Yard.Middle.Moved(right, ahead, yaw);
}
