namespace Tests;

public class SerpentBalanceTests : BalanceTest
{
    [Fact, Long]
    public void AWeakPlayerMostlyGetsAwayFromHimTheFirstTime() => EverybodyHasAChanceAndNobodyIsBored("Splash", weakWins: (0.85, 1));

    [Fact, Long]
    public void AndOftenSendsHimToSleepTheLastTime() => EverybodyHasAChanceAndNobodyIsBored("Kelmar", weakWins: (0.5, 0.95));

    /// <summary>Nobody has to fight him again.</summary>
    [Fact, Long]
    public void AfterABadDreamHeIsNoBetter() => EverybodyHasAChanceAndNobodyIsBored("DailyKelmar", weakWins: (0.35, 1), least: 20);

    [Theory, Long]
    [InlineData("Splash"), InlineData("Kelmar"), InlineData("DailyKelmar")]
    public void WhoOnlyStrikesIsEaten(string battle) => WhoOnlyStrikesSeldomWins(battle);

    [Theory, Long]
    [InlineData("Splash"), InlineData("Kelmar"), InlineData("DailyKelmar")]
    public void WhoHidesBehindHisShieldToo(string battle) => WhoOnlyHoldsTheShieldSeldomWins(battle);
}
