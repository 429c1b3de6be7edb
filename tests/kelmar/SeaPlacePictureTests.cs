/*
 * Gives the picture test its named viewpoints in Kelmar. Nearly all are taken from the places' own
 * spots and clearings, so they follow when a place is moved; those written with Shallows.At hold
 * fixed coordinates and do not. Views shows the land as it stands, while Bar first closes the ways
 * and then names the spots from which the barriers are seen.
 */
using Content;
using Content.Kelmar;
using BaseCamp = Content.Kelmar.BaseCamp;

namespace Tests;

public class SeaPlacePictureTests() : PlacePictureTest("Kelmar")
{
    protected override (string Name, Spot From)[] Views =>
    [
        ("beach", WreckBeach.Start.Towards(WreckBeach.Wreck)),
        ("camp", BaseCamp.Start),
        ("pond", BaseCamp.Jetty.Moved(-3, -12).On(Shallows.Terrain)),
        ("slip", BaseCamp.BeforeTheBoat),
        ("palms", Shallows.At(24, 58, 80)),
        ("mooring", PalmCoast.BeforeTheMooring),
        ("climb", Shallows.At(124, 52, 95)),
        ("snapjaw", SnapjawSight.Outlook.Middle),
        ("stones", CrabFlats.Stones.Moved(0, -16)),
        ("flats", CrabFlats.Arch.Moved(0, -9)),
        ("reef", CrabFlats.Reef.Edge(190, 3).Turned(20)),
        ("crossroad", PiratesTotem.Crossroad.Moved(0, 6, 180)),
        ("totem", PiratesTotem.Ring.Edge(180, 4)),
        ("skull", SkullCave.Mouth.Moved(2, -22)),
        ("lair", SkullCave.Lair.Edge(0, 0)),
        ("cave-top", SkullCave.Top.Edge(180, 0)),
        ("valley", Shallows.At(-76, -47, 275)),
        ("bench", ValleyOfTears.Bench.Moved(0, -5)),
        ("cove", StrandedCove.Awakening),
        ("palm", StrandedCove.Strand.Middle.Towards(StrandedCove.LonePalm)),
        ("grotto", HiddenCove.Arrival),
        ("island", QuillopIsland.BeforeTheMooring.Turned(180)),
    ];

    protected override (string Name, Spot From)[] Bar()
    {
        // This changes the live scene, destroying the open props and adding the shut ones, so the
        // world must be loaded by now.
        ShallowsTests.BarTheWays();
        return
        [
            ("barred-stones", CrabFlats.Stones.Moved(0, -14)),
            ("barred-skull", SkullCave.Mouth.Moved(1, -16)),
            ("barred-slip", BaseCamp.BeforeTheBoat.Moved(5, -3, -20)),
            ("barred-valley", ValleyOfTears.Barrier.Moved(0, -12)),
        ];
    }
}
