using Engine;
using Wyrmbinder;

namespace Tests;

public class ManagerTests : GameTest
{
    [Fact]
    public void WhoCantDoWithoutAManagerHearsThatTheSceneLacksItAndWhoAsksForOneDoesNot()
    {
        Needs.StandIn = null;
        Assert.Null(Teleporter.IfAny);
        var said = Assert.Throws<InvalidOperationException>(static () => Teleporter.Instance).Message;
        Assert.Equal("The Teleporter of the scene \"Empty\" is missing.", said);

        var gates = Scenes.Add(new("Gates") { new Teleporter() });
        Assert.Same(Teleporter.IfAny, Teleporter.Instance);
        gates.DestroyNow();
        Assert.Null(Teleporter.IfAny);
    }

    [Fact]
    public void InHalfASceneOneStandsInForIt()
    {
        Assert.Same(Teleporter.Instance, Teleporter.Instance);
        Assert.Null(Teleporter.IfAny);
    }
}
