/*
 * Probes the landscapes at known spots and checks which ground is felt there. Steps sets each spot
 * on the ground, asks the landscape and joins the answers with spaces, so that one string shows
 * them in the order of the spots.
 */
using Content;
using Content.Frisel;
using Content.Kelmar;
using Content.Skae;

namespace Tests;

public class FootingTests
{
    [Fact]
    public void StepsAreThoseOfTheGroundThatOneSees()
    {
        Assert.Equal("Snow Dirt Grass Rock Cavern", Steps(Rimewold.Landscape,
            Roads.Main.Near(OldWood.Dooryard.Middle), UlgrotsCamp.Ring.Middle, StoneCircle.Circle.Middle, BellLedge.Tower.Moved(3, 0), FriselsHall.FirBed));
        Assert.Equal("Sand Grass Cavern Water", Steps(Shallows.Landscape,
            WreckBeach.Place.Gates[0].Spot, ValleyOfTears.Middle.Middle, SkullCave.Lair.Middle, HiddenCove.Grotto.Edge(-60, 3.6f)));
        Assert.Equal("Dirt Ash Rock Cavern", Steps(Cinders.Landscape,
            AshRoad.Start, AshRoad.Embers.Middle, KingsTomb.Court.Middle, KnightsCave.Hall.Middle));
    }

    [Fact]
    public void WhoWadesSplashesAtTheTopOfTheSea()
    {
        var bed = Shallows.IntoTheSea(WreckBeach.Start.Turned(180), depth: 0.4f).OnGround();
        // The spot lies on the sea bed, but the place that is felt keeps only its X and Z: its Y
        // is 0, the top of the water.
        Assert.Equal(("Water", bed with { Y = 0 }), Shallows.Landscape.Feel(bed));
    }

    static string Steps(Landscape land, params Spot[] spots) => string.Join(" ", spots.Select(spot => land.Feel(spot.OnGround()).Ground));
}
