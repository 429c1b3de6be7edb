/*
 * Fumbles through five pirate arenas with a fixed seed; a run that never reaches the mode named
 * beside the arena fails.
 */
namespace Tests;

public class PirateHandsTests : RestlessHandsTest
{
    [Theory]
    [InlineData("Beachcomber", "Fight"), InlineData("Corsair", "Fight"), InlineData("TwoPirates", "KillQTE"), InlineData("SkullGuard", "KillQTE"), InlineData("Reefgrin", "KillQTE")]
    public void BreakNothingAmongPirates(string meeting, string alsoSeen)
    {
        Assert.NotEmpty(Fumble("Arena" + meeting, seed: 7, minutes: 15));
        Assert.Contains(alsoSeen, Seen);
    }
}
