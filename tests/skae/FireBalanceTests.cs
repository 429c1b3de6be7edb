namespace Tests;

public class FireBalanceTests : BalanceTest
{
    [Theory, Long]
    [InlineData("Ember"), InlineData("Hounds"), InlineData("PitHound")]
    public void AWeakPlayerWinsMostFightsWithHounds(string battle) => EverybodyHasAChanceAndNobodyIsBored(battle, weakWins: (0.85, 1));

    [Fact, Long]
    public void AndHalfOfThoseWithTheSpecter() => EverybodyHasAChanceAndNobodyIsBored("Specter", weakWins: (0.5, 0.95));

    [Fact, Long]
    public void WhoOnlyStrikesSeldomBeatsTheSpecterAtAnyPace() => WhoOnlyStrikesSeldomWins("Specter");
}
