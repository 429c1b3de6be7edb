/*
 * Plays Skae's battles through helpers inherited from BalanceTest and RestlessHandsTest, and
 * supplies only the battle or arena names, the win ranges, the seeds and the popups to expect.
 */
namespace Tests;

public class BirdBalanceTests : BalanceTest
{
    [Fact, Long]
    public void AWeakPlayerWinsTheFirstMeeting() => EverybodyHasAChanceAndNobodyIsBored("Ridge", weakWins: (0.85, 1));

    [Theory, Long]
    [InlineData("Bracelet"), InlineData("Skae")]
    public void AndHalfOfTheOthers(string battle) => EverybodyHasAChanceAndNobodyIsBored(battle, weakWins: (0.5, 0.95));

    [Theory, Long]
    [InlineData("Bracelet"), InlineData("Skae")]
    public void WhoOnlyStrikesGetsBurnt(string battle) => WhoNeverLooksSeldomWins(battle);
}

public class BirdRestlessHandsTests : RestlessHandsTest
{
    [Theory]
    [InlineData("ArenaRidge", 1, "SaveMePopup")]
    [InlineData("ArenaBracelet", 2, "SaveMePopup")]
    [InlineData("ArenaSkae", 3, "FightBoostPopup", "SpamBubbles", "SaveMePopup")]
    [InlineData("ArenaFlameBird", 4, "SaveMePopup")]
    public void BreakNothingInAQuarterOfAnHour(string arena, int seed, params string[] alsoSeen)
    {
        Assert.NotEmpty(Fumble(arena, seed, minutes: 15, alsoSeen));
        // Except leaves the names that were expected but did not turn up in Seen, so each listed
        // page must have appeared at least once.
        Assert.Empty(((string[])["Cutscene", "PausePopup", .. alsoSeen]).Except(Seen));
    }
}
