namespace Tests;

public class CrabHandsTests : RestlessHandsTest
{
    [Theory]
    [InlineData("ArenaShoreCrab", "Fight")]
    [InlineData("ArenaFlatCrab", "KillQTE")]
    [InlineData("ArenaTitanCrab", "SaveMePopup")]
    [InlineData("ArenaDailyTitanCrab", "Fight")]
    public void BreakNothingAmongCrabs(string arena, string alsoSeen)
    {
        Assert.NotEmpty(Fumble(arena, seed: 6, minutes: 15));
        Assert.Contains(alsoSeen, Seen);
    }
}
