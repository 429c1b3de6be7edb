/*
 * Guards the balance of this battle: twelve seeded fights per skill must keep wins within bounds
 * and last 15 to 110 seconds on average.
 */
using Content;
using Engine;

namespace Tests;

public class FriselBattleTests : FoughtTest
{
    protected override IEnumerable<SceneObject> Build() => Arena.BuildForFrisel();

    [Theory]
    [InlineData("weak", 0, 0.4)]
    [InlineData("average", 0.25, 0.8)]
    [InlineData("good", 0.8, 1)]
    public void TheBeastHasToBeLearned(string player, double least, double most)
    {
        var (wins, seconds) = Try(player);
        Assert.InRange(wins, least, most);
        Assert.InRange(seconds, 15, 110);
    }
}
