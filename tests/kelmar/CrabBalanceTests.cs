namespace Tests;

public class CrabBalanceTests : BalanceTest
{
    [Theory, Long]
    [InlineData("ShoreCrab"), InlineData("LateGuest"), InlineData("FlatCrab"), InlineData("HighTide")]
    public void AWeakPlayerWinsMostFightsWithCrabs(string battle) => EverybodyHasAChanceAndNobodyIsBored(battle, weakWins: (0.85, 1));

    [Theory, Long]
    [InlineData("TitanCrab"), InlineData("DailyTitanCrab")]
    public void AndManyWithTheTitan(string battle) => EverybodyHasAChanceAndNobodyIsBored(battle, weakWins: (0.5, 0.85));

    [Theory, Long]
    [InlineData("TitanCrab"), InlineData("DailyTitanCrab")]
    public void AndSeldomGetsThroughTheTitans(string battle) => WhoNeverLooksSeldomWins(battle);
}
