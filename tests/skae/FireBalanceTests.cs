namespace Tests;

public class FireBalanceTests : BalanceTest
{
    [Theory, Long]
    [InlineData("Ember"), InlineData("SecondEmber"), InlineData("DeepHound"), InlineData("Hounds"), InlineData("PitHound"), InlineData("LastHounds")]
    [InlineData("Sentry"), InlineData("Hunter"), InlineData("Watch"), InlineData("Captain"), InlineData("LastHunter")]
    public void AWeakPlayerWinsMostLesserFights(string battle) => EverybodyHasAChanceAndNobodyIsBored(battle, weakWins: (0.85, 1));

    [Theory, Long]
    [InlineData("Specter"), InlineData("EternalKing")]
    public void AndHalfOfThoseAgainstABoss(string battle) => EverybodyHasAChanceAndNobodyIsBored(battle, weakWins: (0.5, 0.85));

    [Theory, Long]
    [InlineData("Specter"), InlineData("EternalKing")]
    public void WhoNeverLooksSeldomBeatsABossAtAnyPace(string battle) => WhoNeverLooksSeldomWins(battle);

    [Theory, Long]
    [InlineData("FlameBird"), InlineData("DailySpecter"), InlineData("DailyKing")]
    public void TheGreatBeastsOfADayCanBeBeaten(string battle) => EverybodyHasAChanceAndNobodyIsBored(battle, weakWins: (0.5, 0.85));

    [Theory, Long]
    [InlineData("FlameBird"), InlineData("DailySpecter"), InlineData("DailyKing")]
    public void ButNotBlindly(string battle) => WhoNeverLooksSeldomWins(battle);
}
