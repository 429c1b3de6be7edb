/*
 * Arranges the ruins of the pass along the main road, between a bend, a court, an outlook and the
 * door of Frisel's hall. Positions come from three sources: own clearings, the nearest point of
 * Roads.Main, and FriselsHall.Door, so changes to the road or the hall shift things here too.
 * Build makes the ruins through three small helpers, Column, Spires and Masonry, that fix each
 * kind's footprint; Hide adds chests, a shelter, a viewpoint and an eagle.
 */
using Engine;
using static Content.Frisel.RoadThings;
using static Content.Frisel.RuinThings;
using static Content.Frisel.Finds;
using static Content.Nooks;
using static Content.Placing;

namespace Content.Frisel;

/// <summary>The ruins on the pass: pillars along the climb, a tower that shines, and an outlook from which the whole world is seen.</summary>
public static class HighPass
{
    /// <summary>What is left of the old court. Frisel is met here for the satchel.</summary>
    public static readonly Clearing Court = new(Rimewold.At(-14, 136, 275), 12);
    /// <summary>
    /// Its height of 30.4 is typed separately into Place.Heights at nearly the same x and z, as is
    /// Bend's 15.6. Move a clearing and its entry has to follow.
    /// </summary>
    public static readonly Clearing Outlook = new(Rimewold.At(10, 109, 175), 2.5f) { Raised = 1.6f, Margin = 6 };
    /// <summary>In the bend of the climb, where something roams.</summary>
    public static readonly Clearing Bend = new(Rimewold.At(98, 132, 50), 9);

    /// <summary>
    /// Taken from the road rather than given outright, so that the arch stands on the road itself.
    /// Build keeps the climb's columns away from this spot.
    /// </summary>
    public static readonly Spot Gateway = Roads.Main.Near(Rimewold.At(46, 128));

    /// <summary>
    /// The falling ground before the outlook is a polygon in the outlook's own directions: it
    /// begins 6 behind the middle and widens to 70 ahead. The last two rooms belong to the hall's
    /// doorstep but are declared here, on the pass's side of the door.
    /// </summary>
    public static readonly Place Place = new("2_HighPass")
    {
        Rooms =
        [
            Court.Middle.Disc(21),
            Outlook.Middle.Moved(0, -10).Disc(14),
            Bend.Middle.Moved(0, -4).Disc(16),
            Gateway.Disc(11),
            FriselsHall.Door.Moved(0, -14).Disc(12),
            FriselsHall.Door.Disc(5),
        ],
        Heights = [new(10, 30.4f, 111), new(98, 15.6f, 132)],
        Clearings = [Court, Outlook, Bend],
        Brinks = [(Outlook.Middle.Outline((-34, -6), (26, -6), (60, 70), (-14, 70)), -7), (Rimewold.At(56, 112).Disc(12), -2)],
        Bare =
        [
            (Court.Middle.Disc(9), Soils.Flags),
            (Outlook.Middle.Disc(3), Soils.Flags),
            (FriselsHall.Door.Moved(0, -4).Disc(6), Soils.Flags),
        ],
        Growth = 0.06f,
        Climate = new(Fog: 0xDCECFA, Sky: new(0.36f, 0.52f, 0.58f), Sunlight: 0xE6D0B0, Shade: 0xA6BEE2) { IsWindy = true },
        Sounds = PlaceSounds.Pass,
        Gates = [("TP_HighPass", Roads.Main.Near(Rimewold.At(22, 119)))],
        ComesBackTo = "TP_HighPass",
        Things = Build,
        Finds = Hide,
    };

    /// <summary>
    /// A column of the climb is kept only where the road's z is between 104 and 156, more than 5
    /// from the clearings and more than 7 from Gateway; otherwise it would stand in the court or in
    /// the arch. Sizes come from the position, so they vary but stay the same on each call: z = 110
    /// gives 110 % 3 = 2 and a size of 1.1. Door looks into the hall, so its frame is turned by 180
    /// to face the pass.
    /// </summary>
    static IEnumerable<SceneObject> Build() =>
    [
        Solid(HallDoor.Frame, FriselsHall.Door.Turned(180)),
        Solid(Arch, Gateway, 1.1f),
        SnowDrift.Gusts(Gateway),
        Masonry(Gateway.Moved(-8.4f, 0)),
        Masonry(Gateway.Moved(8.4f, 0, 180)),
        .. from spot in Roads.Main.Every(14)
           where spot.Z > 104 && spot.Z < 156 && Rimewold.Terrain.FromClearings(spot.X, spot.Z) > 5 && spot.Disc(7).Away(Gateway.X, Gateway.Z) > 0
           select Column(spot.Moved(3.8f, 0, spot.X * 9), 0.8f + spot.Z % 3 * 0.15f),
        Column(Outlook.Middle.Moved(-5.5f, 0.5f), 0.8f),
        Column(Outlook.Middle.Moved(5.5f, 0.5f, 70), 0.9f),

        new("Floor", Court.Middle.OnGround()) { new ModelView(Flagstones) { CastsShadow = false, SharedMaterial = Grounds.Rock } },
        Stony(Wall(Tower, Court.Edge(-90, 5.6f), 5.8f, 5.8f, 1.5f)),
        Masonry(Court.Edge(-48, 2.4f).Turned(180), 1.2f),
        Masonry(Court.Edge(70, 2.4f), 1.2f),
        .. from degrees in (float[])[-128, -20, 36, 100, 124, 148]
           select Column(Court.Edge(degrees, 1.4f).Turned(degrees * 3), 1 + MathF.Abs(degrees) % 5 * 0.12f),
        Spires(Court.Edge(50, 5), 1.4f),
        Spires(Bend.Edge(10, 2.6f), 1.2f),
        .. from side in (int[])[-1, 1] select Spires(FriselsHall.Door.Moved(side * 8.5f, -12, side * 70), 1.1f),
    ];

    /// <summary>
    /// The eagle gets a fixed level of 26 instead of the ground's, because the ground drops away
    /// there. That is below the outlook's 30.4, so it is seen from above.
    /// </summary>
    static IEnumerable<SceneObject> Hide() =>
    [
        Chest(Chests.Small, "PassBend", Nook(Bend, 50)),
        Chest(Chests.Middle, "PassTower", Nook(Court, -116)),
        Chest(Chests.Small, "PassCourt", Nook(Court, 86)),
        Chest(Chests.Small, "PassDoor", Nook(FriselsHall.Door.Moved(3, -16, 100))),
        Chest(Chests.Small, "PassClimb", Nook(Gateway.Moved(2, -5, 90))),
        .. Pots(Roads.Main.Near(Rimewold.At(11, 146)).Moved(-3.4f, 0), Gateway.Moved(-4, 5)),
        Shelter("Pass", Court.Edge(207, 5)),
        Viewpoint("AllOfRimewold", Outlook.Middle),
        Eagle(Outlook.Middle.Moved(0, 22).On(Floor.Level(26))),
    ];

    /// <summary>
    /// Size alters the model only as far as Round makes it; the radius passed is 0.75 for each
    /// column, big or small.
    /// </summary>
    static SceneObject Column(Spot spot, float size) => Stony(Round(Pillar, spot, 0.75f, size));

    static SceneObject Spires(Spot spot, float size) => Stony(Round(IceSpires, spot, 1.5f, size));

    /// <summary>
    /// The footprint of 7 by 1.3 is the one BellLedge gives the same wall, there written out in
    /// full.
    /// </summary>
    static SceneObject Masonry(Spot spot, float size = 1) => Stony(Wall(BrokenWall, spot, 7, 1.3f, size));
}
