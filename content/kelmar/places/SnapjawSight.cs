/*
 * Places a lookout on a rock by the sea, with a camera flight that shows the water. Place gathers
 * the terrain and names Build for the rock and Hide for the finds; Hide gives the viewpoint its
 * clip from OverTheSea. The rock, the finds and the flight are measured from Outlook, which must
 * stay above Place because static fields are filled in order.
 */
using Engine;
using static Content.Kelmar.ShoreFinds;
using static Content.Nooks;
using static Content.Placing;

namespace Content.Kelmar;

/// <summary>A rock like an open jaw over the sea. From its lip one sees the whole world of water.</summary>
public static class SnapjawSight
{
    public static readonly Disc Rock = Shallows.At(160, 34).Disc(28);
    /// <summary>
    /// The Level of 14 appears again in the first entry of Heights, at the same point; change both
    /// together.
    /// </summary>
    public static readonly Clearing Outlook = new(Shallows.At(166, 44, 90), 4) { Margin = 5, Level = 14 };

    public static readonly Place Place = new("4_SnapjawSight")
    {
        Rooms = [Outlook.Middle.Disc(11)],
        Heights = [new(166, 14, 44), new(172, 11, 52), new(172, 11, 36), new(177, 10, 44)],
        Clearings = [Outlook],
        Brinks = [(Outlook.Middle.Moved(0, 14).Disc(17), -12)],
        Growth = 0.1f,
        Climate = new(Fog: 0xC4E6F4, Sky: new(0.48f, 0.5f, 0.52f), Sunlight: 0xFFF0D4, Shade: 0xA8C0D8),
        Sounds = PlaceSounds.Snapjaw,
        Gates = [("TP_SnapjawSight", Shallows.At(157, 45, 90))],
        ComesBackTo = "TP_PalmCoast",
        Things = Build,
        Finds = Hide,
    };

    static IEnumerable<SceneObject> Build() =>
    [
        Solid(SeaWonders.Snapjaw, Outlook.Middle.Moved(0, -7.5f), above: -0.2f),
    ];

    /// <summary>
    /// The eggs lie at 130, 180 and 230 degrees, and the number in the name tells them apart.
    /// </summary>
    static IEnumerable<SceneObject> Hide() =>
    [
        Stony(Viewpoints.Over("SnapjawSight", Outlook.Middle.OnGround(), Outlook.Middle.Yaw, OverTheSea(), SeaRocks.Ring)),
        Chest(Chests.Small, "SnapjawLip", Nook(Outlook.Middle.Turned(-60), before: 2)),
        Chest(Chests.Middle, "SnapjawThroat", Nook(Outlook.Middle.Moved(2, -6, 90), before: 2)),
        .. from i in Enumerable.Range(0, 3) select Pickups.EmeraldEgg($"Persistent_EmeraldEgg{i}", Outlook.Edge(130 + i * 50, 1.5f).OnGround()),
        GullsOver(Outlook.Middle.Moved(0, 20).On(Floor.Level(6))),
    ];

    /// <summary>Out over the water, and round to the whirl that waits there.</summary>
    static ObjectClip OverTheSea()
    {
        var (here, whirl) = (Outlook.Middle, OpenSea.Eye.OnGround());
        // The height found by OnGround is replaced at once, so the camera looks at a fixed 12
        // however the ground lies there. The flight begins and ends on this point, and turns to
        // the whirl while it is 15 and 18 above the ground.
        var ahead = here.Moved(0, 40).OnGround() with { Y = 12 };
        return Viewpoints.Flight(
            (0, here.Moved(0, -4.5f).OnGround(1.7f), ahead),
            (2.6f, here.Moved(0, 3).OnGround(6), here.Moved(-40, 30).OnGround() with { Y = 8 }),
            (5.2f, here.Moved(-6, 2).OnGround(15), whirl),
            (8.4f, here.Moved(-12, 4).OnGround(18), whirl),
            (11, here.Moved(0, -5).OnGround(1.7f), ahead));
    }
}
