namespace Tests;

public class PirateBalanceTests : BalanceTest
{
    [Theory, Long]
    [InlineData("Beachcomber"), InlineData("Corsair"), InlineData("TwoPirates"), InlineData("Islander"), InlineData("SkullGuard")]
    public void AWeakPlayerWinsMostLesserFights(string battle) => EverybodyHasAChanceAndNobodyIsBored(battle, weakWins: (0.85, 1));

    /// <summary>He has just been washed ashore.</summary>
    [Fact, Long]
    public void TheSalvagerSparesAHeroWithThirtyPointsOfHealth()
    {
        foreach (var (skill, least) in ((Skill, double)[])[(Skill.Weak, 0.85), (Skill.Average, 0.95)])
        {
            var outcome = Try("Salvager", skill, static meeting => new(meeting.Gear, Health: 30 / 180f, Shield: 0.5f, Potions: 0), FewFights);
            Assert.InRange(outcome.Wins, least, 1);
            Assert.InRange(outcome.Seconds, 23, 92);
        }
    }

    /// <summary>Nobody has to fight these.</summary>
    [Theory, Long]
    [InlineData("DailyFishPirate"), InlineData("DailyCorsair"), InlineData("DailyReefgrin")]
    public void ThoseOfTheDailyTasksAreAtTheirWorst(string battle) => EverybodyHasAChanceAndNobodyIsBored(battle, weakWins: (0.35, 1));

    [Fact, Long]
    public void AndHalfOfThoseAgainstReefgrin() => EverybodyHasAChanceAndNobodyIsBored("Reefgrin", weakWins: (0.5, 0.95));

    [Fact, Long]
    public void WhoOnlyStrikesSeldomBeatsReefgrin() => WhoOnlyStrikesSeldomWins("Reefgrin");

    [Theory, Long]
    [InlineData("Reefgrin"), InlineData("DailyReefgrin")]
    public void NorDoesWhoHidesBehindHisShield(string battle) => WhoOnlyHoldsTheShieldSeldomWins(battle);
}
