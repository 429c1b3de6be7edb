namespace Tests;

public class SerpentBalanceTests : BalanceTest
{
    [Fact, Long]
    public void AWeakPlayerMostlyGetsAwayFromHimTheFirstTime() => EverybodyHasAChanceAndNobodyIsBored("Splash", weakWins: (0.85, 1));

    [Fact, Long]
    public void AndOftenSendsHimToSleepTheLastTime() => EverybodyHasAChanceAndNobodyIsBored("Kelmar", weakWins: (0.5, 0.95));

    [Fact, Long]
    public void WhoOnlyStrikesIsEaten() => WhoOnlyStrikesSeldomWins("Kelmar");
}
