/*
 * Lists the viewpoints from which the inherited test takes pictures of the Frisel world. Views
 * shows the places as they normally stand, and Bar first changes the scene and then gives
 * viewpoints on the shut ways. The spots are derived from the landscape's own clearings and roads,
 * so they move along when a place is moved.
 */
using Content;

namespace Tests;

public class PlacePictureTests() : PlacePictureTest("Frisel")
{
    /// <summary>
    /// A spot is found from a place and then shifted or turned, and Towards aims it at a second
    /// place.
    /// </summary>
    protected override (string Name, Spot From)[] Views =>
    [
        ("trail", SnowTrail.Start.Turned(-20)),
        ("trail-arch", SnowTrail.Bend.Moved(0, -6)),
        ("meadow", SnowTrail.Meadow.Edge(200, 8)),
        ("camp", BaseCamp.Start),
        ("den", WolfDen.Lair.Edge(190, 6).Turned(10)),
        ("wood", OldWood.Dooryard.Edge(190, -3)),
        ("ravine", BellLedge.Crossing.Moved(0, -11)),
        ("bell", BellLedge.Ledge.Edge(178, 0).Turned(-4)),
        ("bell-view", BellLedge.View.Turned(25)),
        ("bridge", River.Bridge.Moved(0, -12)),
        ("river", River.Bridge.Turned(75)),
        ("bank", River.Toll.Edge(220, 6)),
        ("fence", UlgrotsCamp.Fence.Moved(0, -11)),
        ("ulgrot", UlgrotsCamp.Ring.Edge(185, -5).Turned(20)),
        ("pass", Roads.Main.Near(Rimewold.At(66, 134)).Towards(HighPass.Gateway)),
        ("outlook", HighPass.Outlook.Middle),
        ("lake", FrozenLake.Lake.Edge(180, -10)),
        ("circle", StoneCircle.Circle.Edge(165, 5).Turned(-15)),
        ("hollow", MurkjawsHollow.Hollow.Edge(180, 2)),
        ("door", Roads.Main.Near(FriselsHall.Door.Moved(-4, -20)).Towards(FriselsHall.Door)),
        ("hall", FriselsHall.Lair.Edge(180, 2)),
        ("beds", FriselsHall.TentBed.Moved(4, 12).Towards(FriselsHall.TentBed).Turned(-15)),
    ];

    protected override (string Name, Spot From)[] Bar()
    {
        // Has to run before the pictures are taken, since it swaps the open props in the scene for
        // the shut ones.
        RimewoldTests.BarTheWays();
        // The prefix keeps these names apart from those in Views, where "bridge", "fence" and
        // "door" are already used.
        return
        [
            ("barred-trunk", BellLedge.Crossing.Moved(0, -27)),
            ("barred-bridge", River.Bridge.Moved(0.8f, -7)),
            ("barred-fence", UlgrotsCamp.Fence.Moved(1.5f, -9)),
            ("barred-rockfall", Roads.Woodcutters.Near(Rimewold.At(23, -138)).Turned(180)),
            ("barred-door", FriselsHall.Door.Moved(0, -15)),
        ];
    }
}
