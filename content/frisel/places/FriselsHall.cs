using System.Numerics;
using Engine;
using static Content.Placing;
using static Content.Relief;

namespace Content.Frisel;

/// <summary>Under a vault of ice stand all the beds that Frisel has made for himself. None has helped.</summary>
public static class FriselsHall
{
    public static readonly Clearing Lair = new(Rimewold.At(20, 205), 14);

    /// <summary>Looking into the hall.</summary>
    public static readonly Spot Door = Lair.Middle.Moved(0, -33);
    /// <summary>Of firs, of snow, of tents and of stones, each looking at the middle.</summary>
    public static readonly Spot FirBed = Lair.Edge(-112, 5), SnowBed = Lair.Edge(-38, 5), TentBed = Lair.Edge(112, 5), StoneBed = Lair.Edge(42, 5);

    public static readonly Place Place = new("11_FriselsHall")
    {
        Rooms = [Lair.Middle.Disc(25)],
        Clearings = [Lair, new(Lair.Middle, 20), new(Door, 4)],
        Brinks = [(Lair.Middle.Disc(36), 14)],
        Vault = new("frisel-hall", Lair.Middle.Disc(33), Eaves: 10.5f, Crown: 19, Ice, Grounds.GlowingIce),
        // He has walked a ring into the floor.
        Bare = [(new Trail(3, [.. from i in Enumerable.Range(0, 15) let at = Lair.Middle.Around(i * 30, 9) select new Vector3(at.X, 0, at.Z)]), Soils.Ice)],
        Tint = 0xDCECFF,
        Growth = 0,
        Climate = new(Fog: 0x6FA6D8, Sky: new(0.3f, 0.4f, 0.5f), Sunlight: 0x8CA4C4, Shade: 0x9CBCEC) { Mist = 0.04f, View = 200, IsSheltered = true },
        Sounds = PlaceSounds.Hall,
        Gates = [("TP_FriselBattle", Lair.Edge(180, 7))],
        ComesBackTo = "TP_FriselBattle",
        Things = Build,
    };

    static Colour Ice(float x, float z) => Colour.Mix(0x2E6CB4, 0x9FE4F8, 0.4f + 0.55f * Wave(x * 0.35f, z * 0.4f));

    static IEnumerable<SceneObject> Build() =>
    [
        Wall(Beds.OfFirs, FirBed.Turned(90), 5, 8),
        Wall(Beds.OfSnow, SnowBed.Turned(-90), 5.4f, 8),
        Wall(Beds.OfTents, TentBed.Turned(-90), 5, 8),
        Stony(Wall(Beds.OfStones, StoneBed.Turned(90), 5, 8)),
        Stony(Wall(Beds.Tally, Lair.Edge(0, 8), 7, 1.6f)),
        .. from degrees in (float[])[-148, -74, -14, 15, 78, 148] select Round(Beds.IcePillar, Lair.Edge(degrees, 6.5f).Turned(degrees * 4), 1.5f),
        // He has stolen lanterns, too: for a night-light.
        .. from bed in (Spot[])[FirBed, SnowBed, TentBed, StoneBed] select NightLight(bed.Moved(-5, 3.4f, 90)),
    ];

    static SceneObject NightLight(Spot spot)
    {
        var lantern = Trunk(CampThings.Lantern, spot, 1.2f);
        lantern.Add(new SceneObject("Light", at: new(0.6f, 2, 0)) { new Lamp { Colour = 0xFFB868, Strength = 2.6f, Reach = 11 } });
        return lantern;
    }
}
