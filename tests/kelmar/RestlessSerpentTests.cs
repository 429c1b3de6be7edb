/*
 * Fumbles through four sea arenas with a fixed seed, and demands that a cutscene, the pause popup
 * and the arena's own mode were all seen.
 */
namespace Tests;

public class RestlessSerpentTests : RestlessHandsTest
{
    [Theory]
    [InlineData("Splash", "Pump"), InlineData("Voyage", "Fight"), InlineData("Kelmar", "Resist"), InlineData("DailyKelmar", "Resist")]
    public void BreakNothingAtSea(string meeting, string alsoSeen)
    {
        Assert.NotEmpty(Fumble("Arena" + meeting, seed: 7, minutes: 15, alsoSeen));
        Assert.Empty(((string[])["Cutscene", "PausePopup", alsoSeen]).Except(Seen));
    }
}
