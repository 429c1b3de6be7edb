/*
 * Guards the balance of this battle: even weak players win sometimes, good ones nearly always, and
 * fights average 20 to 90 seconds.
 */
using Content;
using Engine;

namespace Tests;

public class GolemBattleTests : FoughtTest
{
    protected override IEnumerable<SceneObject> Build() => Arena.BuildForGolem();

    [Theory]
    [InlineData("weak", 0.05, 0.7)]
    [InlineData("average", 0.5, 1)]
    [InlineData("good", 0.9, 1)]
    public void WhoWatchesItsArmsWins(string player, double least, double most)
    {
        var (wins, seconds) = Try(player);
        Assert.InRange(wins, least, most);
        Assert.InRange(seconds, 20, 90);
    }
}
