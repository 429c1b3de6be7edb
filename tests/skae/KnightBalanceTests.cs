namespace Tests;

public class KnightBalanceTests : BalanceTest
{
    [Theory, Long]
    [InlineData("Sentry"), InlineData("Hunter"), InlineData("Watch")]
    public void AWeakPlayerWinsAgainstMostKnights(string battle) => EverybodyHasAChanceAndNobodyIsBored(battle, weakWins: (0.85, 1));

    [Fact, Long]
    public void AndHalfOfTheTimeAgainstTheirKing() => EverybodyHasAChanceAndNobodyIsBored("EternalKing", weakWins: (0.5, 0.95));

    [Fact, Long]
    public void WhoOnlyStrikesSeldomBeatsTheKing() => WhoOnlyStrikesSeldomWins("EternalKing");
}
