namespace Tests;

public class FireHandsTests : RestlessHandsTest
{
    [Theory]
    [InlineData("Ember", "Fight"), InlineData("Hounds", "KillQTE"), InlineData("PitHound", "SaveMePopup"), InlineData("Specter", "SaveMePopup"), InlineData("DailyHound", "Fight")]
    [InlineData("Sentry", "Fight"), InlineData("Hunter", "Fight"), InlineData("Watch", "KillQTE"), InlineData("EternalKing", "SaveMePopup"), InlineData("DailyKing", "SaveMePopup")]
    public void BreakNothingInTheCinders(string meeting, string alsoSeen)
    {
        Assert.NotEmpty(Fumble("Arena" + meeting, seed: 7, minutes: 15));
        Assert.Contains(alsoSeen, Seen);
    }
}
