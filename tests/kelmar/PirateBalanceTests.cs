/*
 * Has simulated players of different skill fight the pirates and holds their share of wins, and
 * for the Salvager the length of the fight, within bounds. Most of the work lies in the shared
 * balance test; the ranges here say how hard each fight is meant to be.
 */
using Content;

namespace Tests;

public class PirateBalanceTests : BalanceTest
{
    /// <summary>
    /// Reefgrin and the daily fights are not listed, because they have looser or lower ranges of
    /// their own below.
    /// </summary>
    public static TheoryData<string> Lesser => ["Beachcomber", "Corsair", "TwoPirates", "Bather", "Islander", "ToothPicker", "SkullGuard", "Cook"];

    [Theory, Long, MemberData(nameof(Lesser))]
    public void AWeakPlayerWinsMostLesserFights(string battle) => EverybodyHasAChanceAndNobodyIsBored(battle, weakWins: (0.85, 1));

    /// <summary>He has just been washed ashore.</summary>
    [Fact, Long]
    public void TheSalvagerSparesAHeroWithThirtyPointsOfHealth()
    {
        foreach (var (skill, least) in ((Skill, double)[])[(Skill.Weak, 0.85), (Skill.Average, 0.95)])
        {
            var outcome = Try("Salvager", skill, WashedAshore, FewFights);
            Assert.InRange(outcome.Wins, least, 1);
            Assert.InRange(outcome.Seconds, 23, 92);
        }
        // The same weakened hero must still lose at least three fights in four if he is played
        // blind, so the mercy has a limit.
        Assert.InRange(Try("Salvager", Skill.Blind(1.6f), WashedAshore, FewFights).Wins, 0, 0.25);

        // 30 of 180 points, about 0.17. The f matters: divided as integers it would be 0.
        static Condition WashedAshore(Meeting meeting) => new(meeting.Gear, Health: 30 / 180f, Shield: 0.5f, Potions: 0);
    }

    /// <summary>A task of the day asks for that.</summary>
    [Fact, Long]
    public void TheOneAtTheTotemIsBeatenWithoutAStepAside() => Assert.InRange(Try("Kicker", Skill.BehindTheShield, Arrival, FewFights).Wins, 0.9, 1);

    /// <summary>Nobody has to fight these.</summary>
    [Theory, Long]
    [InlineData("DailyFishPirate"), InlineData("DailyCorsair")]
    public void ThoseOfTheDailyTasksAreAtTheirWorst(string battle) => EverybodyHasAChanceAndNobodyIsBored(battle, weakWins: (0.35, 1));

    [Theory, Long]
    [InlineData("Reefgrin"), InlineData("DailyReefgrin")]
    public void AndHalfOfThoseAgainstReefgrin(string battle) => EverybodyHasAChanceAndNobodyIsBored(battle, weakWins: (0.5, 0.85));

    [Fact, Long]
    public void AndSeldomBeatsTheirCaptain() => WhoNeverLooksSeldomWins("Reefgrin");
}
