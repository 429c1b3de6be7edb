/*
 * Sets the bounds for wins and lengths of the serpent's fights, and leaves the playing of them to
 * BalanceTest.
 */
namespace Tests;

public class SerpentBalanceTests : BalanceTest
{
    [Fact, Long]
    public void AWeakPlayerMostlyGetsAwayFromHimTheFirstTime() => EverybodyHasAChanceAndNobodyIsBored("Splash", weakWins: (0.85, 1));

    /// <summary>The longest fight of this world.</summary>
    [Fact, Long]
    public void AndOftenSendsHimToSleepTheLastTime()
    {
        // The range for a weak player ends at 0.85, where that of the first meeting begins, so
        // this fight may not be the easier one.
        EverybodyHasAChanceAndNobodyIsBored("Kelmar", weakWins: (0.5, 0.85), most: 130);
        Assert.InRange(Try("Kelmar", Skill.Average, Arrival, FewFights).Seconds, 60, 100);
    }

    /// <summary>Nobody has to fight him again.</summary>
    [Fact, Long]
    public void AfterABadDreamHeIsNoBetter() => EverybodyHasAChanceAndNobodyIsBored("DailyKelmar", weakWins: (0.5, 0.85), least: 20);

    [Theory, Long]
    [InlineData("Kelmar"), InlineData("DailyKelmar")]
    public void WhoOnlyStrikesIsEaten(string battle) => WhoNeverLooksSeldomWins(battle);
}
