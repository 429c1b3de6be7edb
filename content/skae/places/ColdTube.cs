/*
 * Describes the roofed part of the short way between the pits and the ash road as a Place. The
 * room, the vault and the brink run along the same CinderRoads.Covered points, so moving those
 * moves all three. Build and Hide are handed over as functions and make their objects only when
 * called, setting them beside the way through On.
 */
using Engine;
using static Content.Nooks;
using static Content.Placing;
using static Content.Relief;
using static Content.Skae.AshFinds;

namespace Content.Skae;

/// <summary>The lava has run out of it and left its roof. Nearly cold, and dark but for what still glows in the cracks.</summary>
public static class ColdTube
{
    /// <summary>
    /// Like skylight, it must be declared before Place, whose initialiser reads it.
    /// </summary>
    static readonly Trail tube = new(width: 5, CinderRoads.Covered);

    static readonly Colour day = 0xFFB890;

    /// <summary>Half way the roof has come down, and the day looks in.</summary>
    static readonly Spot skylight = On(71, -18);

    /// <summary>
    /// It has no gate of its own: ComesBackTo names one that belongs elsewhere and must be spelt
    /// the same there.
    /// </summary>
    public static readonly Place Place = new("10_ColdTube")
    {
        Rooms = [tube],
        Brinks = [(new Trail(width: 26, CinderRoads.Covered), 8)],
        Vault = new("cold-tube", new Trail(width: 19, CinderRoads.Covered), Eaves: 5.4f, Crown: 7.2f, Ceiling, Grounds.CoolingRock)
        {
            Hole = skylight.Disc(3.6f), HasLintels = true,
        },
        Growth = 0,
        Climate = new(Fog: 0x2C1A22, Sky: new(0.46f, 0.4f, 0.42f), Sunlight: 0x54444A, Shade: 0x9A7C8C) { View = 260, IsSheltered = true },
        Sounds = PlaceSounds.Tube,
        ComesBackTo = "TP_LavaPitsCamp",
        Things = Build,
        Finds = Hide,
    };

    /// <summary>
    /// Wave is moved from around 0 to around 0.5, so where it is 0 the two colours mix evenly.
    /// </summary>
    static Colour Ceiling(float x, float z) => Colour.Mix(0x2C2226, 0x5C4440, 0.5f + 0.5f * Wave(x * 0.35f, z * 0.4f));

    /// <summary>
    /// Takes a rough point and gives the spot on the way near it, so that Moved then shifts to the
    /// right of the way, or to the left if negative.
    /// </summary>
    static Spot On(float x, float z) => CinderRoads.ColdTube.Near(Cinders.At(x, z));

    /// <summary>
    /// The stalactites hang at 7 because the vault's Crown is 7.2; change them together. The two
    /// mouths lie just past the first and last Covered points, and the fallen rocks lie inside the
    /// skylight's disc of 3.6, the boulder about 3.5 from its middle.
    /// </summary>
    static IEnumerable<SceneObject> Build() =>
    [
        .. from vent in ((float X, float Z, float Side)[])[(91, -61, -4.2f), (80, -39, 4.2f), (63, 2, -4.2f), (56, 21, -4.2f), (50, 40, 4.2f)]
           select LavaThings.Smoking(On(vent.X, vent.Z).Moved(vent.Side, 0)),
        new("Day", skylight.OnGround(5)) { new Lamp { Colour = day, Strength = 3.6f, Reach = 11 } },
        .. from mouth in (Spot[])[On(105, -77), On(45, 57)] select LightsEnd(mouth),
        Basalt.Solid(Basalt.Boulder, skylight.Moved(-3.4f, 1), 0.7f, above: -0.2f), Basalt.Solid(Basalt.Stone, skylight.Moved(-2.4f, -1.4f), 1.3f),
        .. from hanging in ((float X, float Z, float Side)[])[(86, -52, 2), (76, -30, -2.4f), (66, -6, 1.8f), (59, 13, -2), (52, 33, -2.2f)]
           select Basalt.Stony(Thing(CaveThings.Stalactites, On(hanging.X, hanging.Z).Moved(hanging.Side, 0), 0.7f, above: 7)),
        .. Waymarks.ColdFlames(CinderRoads.ColdTube, apart: 13),
    ];

    /// <summary>What comes in where it is open, through the dust.</summary>
    static SceneObject LightsEnd(Spot mouth) => new("Light's end", mouth.OnGround(3))
    {
        new Lamp { Colour = day, Strength = 5, Reach = 19 },
        new Particles
        {
            Rate = 1.6f, From = Source.Ball(2), Speed = (0, 0.2f), Life = (5, 7), Size = (6, 9), Colour = new(1, 0.62f, 0.4f, 0.16f), Glow = 0.7f,
            FadeIn = 0.4f, FadeOut = 0.6f, StartsFull = true,
        },
    };

    /// <summary>
    /// The second from flattens the pots of each place into one list. The last place, at z 80, is
    /// already out in the open, as the roof ends at z 46.
    /// </summary>
    static IEnumerable<SceneObject> Hide() =>
    [
        Chest(Chests.Middle, "RoadTube", Nook(skylight.Turned(90))),
        .. from place in ((float X, float Z)[])[(84, -50), (66, -8), (51, 36), (40, 80)] from thing in Pots(Jars.Target, On(place.X, place.Z).Moved(1.9f, 0)) select thing,
    ];
}
