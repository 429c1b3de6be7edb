using Engine;
using static Content.Frisel.Finds;
using static Content.Nooks;
using static Content.Placing;
using static Content.Relief;

namespace Content.Frisel;

/// <summary>Under a vault of ice stand all the beds that Frisel has made for himself. None has helped.</summary>
public static class FriselsHall
{
    const float BedSize = 1.4f;

    public static readonly Clearing Lair = new(Rimewold.At(20, 205), 14);

    /// <summary>Looking into the hall.</summary>
    public static readonly Spot Door = Lair.Middle.Moved(0, -33);
    /// <summary>Of firs, of snow, of tents and of stones, each looking at the middle.</summary>
    public static readonly Spot FirBed = Lair.Edge(-102, 5.4f), SnowBed = Lair.Edge(-38, 5.4f), TentBed = Lair.Edge(102, 5.4f),
        StoneBed = Lair.Edge(40, 5.4f);

    /// <summary>He has paced the floor until it is polished.</summary>
    public static readonly Water Ice = new("frisel-hall-floor", Lair.Middle.Disc(15), Level: 34.9f, Grounds.Ice)
    {
        Depth = 0.7f,
        IsFrozen = true,
        Shallow = 0xC4DCF0,
        Deep = 0x94BCE0,
        Within = Lair.Middle.Disc(24),
    };

    public static readonly Place Place = new("11_FriselsHall")
    {
        Rooms = [Lair.Middle.Disc(25)],
        Clearings = [Lair, new(Lair.Middle, 20), new(Door, 4)],
        Brinks = [(Lair.Middle.Disc(36), 14)],
        Vault = new("frisel-hall", Lair.Middle.Disc(33), Eaves: 10.5f, Crown: 19, Ceiling, Grounds.GlowingIce),
        Bare = [(Lair.Edge(180, 9).Disc(11), Soils.Flags)],
        Tint = 0xE8F0FF,
        Growth = 0,
        // Dark enough for his night-lights.
        Climate = new(Fog: 0x4A7EBC, Sky: new(0.3f, 0.4f, 0.5f), Sunlight: 0x6C80A4, Shade: 0x7288BC) { Mist = 0.04f, View = 200,
            IsSheltered = true },
        Sounds = PlaceSounds.Hall,
        Gates = [("TP_FriselBattle", Lair.Edge(180, 7))],
        ComesBackTo = "TP_FriselBattle",
        Things = Build,
        Finds = Hide,
    };

    static Colour Ceiling(float x, float z) => Colour.Mix(0x2E6CB4, 0x9FE4F8, 0.4f + 0.55f * Wave(x * 0.35f, z * 0.4f));

    static IEnumerable<SceneObject> Build() =>
    [
        Wall(Beds.OfFirs, FirBed.Turned(90), 5, 8, BedSize),
        Stony(Wall(Beds.OfSnow, SnowBed.Turned(-90), 5.4f, 8, BedSize)),
        Wall(Beds.OfTents, TentBed.Turned(-90), 5, 8, BedSize),
        Stony(Wall(Beds.OfStones, StoneBed.Turned(90), 5, 8, BedSize)),
        Stony(LookedAt(Wall(Beds.Tally, Lair.Edge(0, 6), 7, 1.6f, 1.2f))),
        // The day falls in where the vault is thinnest.
        new("Light", Lair.Middle.Moved(0, -6).OnGround(8)) { new Lamp { Colour = 0xFFE0B0, Strength = 1.5f, Reach = 20 } },
        .. from degrees in (float[])[-142, -70, 71, 142]
           select Clear(Round(Beds.IcePillar, Lair.Edge(degrees, 6.5f).Turned(degrees * 4), 1.5f)),
        .. from i in Enumerable.Range(0, 10)
           select Clear(Thing(Beds.Icicles, Lair.Edge(i * 36 + 12, 2 + i % 3 * 3), 0.8f + i % 4 * 0.15f, above: 15 - i % 3 * 1.1f)),
        // He has stolen lanterns, too: for a night-light.
        .. from bed in (Spot[])[FirBed, SnowBed, TentBed, StoneBed] select NightLight(bed.Moved(-6.6f, 4.6f, 90)),
    ];

    static IEnumerable<SceneObject> Hide() =>
    [
        Chest(Chests.Middle, "HallFirs", Nook(Lair, -128)),
        Chest(Chests.Big, "HallTally", Nook(Lair, 16)),
        .. Pots(Lair.Edge(128, 5), Lair.Edge(-160, 6)),
    ];

    /// <summary>The light goes through it.</summary>
    static SceneObject Clear(SceneObject ice)
    {
        ice.Get<ModelView>()!.CastsShadow = false;
        return Stony(ice);
    }

    static SceneObject NightLight(Spot spot)
    {
        var lantern = Trunk(CampThings.Lantern, spot, 1.2f);
        lantern.Add(new SceneObject("Light", at: new(0.6f, 2, 0)) { new Lamp { Colour = 0xFFB060, Strength = 5, Reach = 13 } });
        return lantern;
    }
}
