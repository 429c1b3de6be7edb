/*
 * States for each battle what share of fights a weak player should win, and hands the battle to
 * the checks of the base class. Bosses and the beasts of a day are also tried with a player who
 * never looks, so that they can be beaten, but not blindly.
 */
namespace Tests;

public class BalanceTests : BalanceTest
{
    [Theory, Long]
    [InlineData("HungryWolf"), InlineData("Gnawer"), InlineData("Lurker"), InlineData("RunicWolf"), InlineData("Landing")]
    [InlineData("Marauder"), InlineData("Ambush"), InlineData("Ranger"), InlineData("RearGuard"), InlineData("StarSeller"), InlineData("IceGolem")]
    public void AWeakPlayerWinsMostLesserFights(string battle) => EverybodyHasAChanceAndNobodyIsBored(battle, weakWins: (0.85, 1));

    /// <summary>Murkjaw's scout is only the taste of him.</summary>
    [Fact, Long]
    public void TheScoutIsSoonBeaten() => EverybodyHasAChanceAndNobodyIsBored("Scout", weakWins: (0.85, 1), least: 15);

    /// <summary>
    /// The upper bound counts as much as the lower one: a boss whom the weak player beats in more
    /// than 85 of 100 fights fails too.
    /// </summary>
    [Theory, Long]
    [InlineData("Ulgrot"), InlineData("Satchel"), InlineData("Murkjaw"), InlineData("Frisel")]
    public void AndHalfOfThoseAgainstABoss(string battle) => EverybodyHasAChanceAndNobodyIsBored(battle, weakWins: (0.5, 0.85));

    [Theory, Long]
    [InlineData("Ulgrot"), InlineData("Satchel"), InlineData("Murkjaw"), InlineData("Frisel")]
    public void WhoNeverLooksSeldomBeatsABossAtAnyPace(string battle) => WhoNeverLooksSeldomWins(battle);

    [Theory, Long]
    [InlineData("DailyFrisel"), InlineData("Vilemaw"), InlineData("DailyUlgrot")]
    public void TheGreatBeastsOfADayCanBeBeaten(string battle) => EverybodyHasAChanceAndNobodyIsBored(battle, weakWins: (0.5, 0.9));

    [Theory, Long]
    [InlineData("DailyFrisel"), InlineData("Vilemaw"), InlineData("DailyUlgrot")]
    public void ButNotBlindly(string battle) => WhoNeverLooksSeldomWins(battle);

    /// <summary>
    /// Apart from the name only Answers differs from the good player, so the potions show what not
    /// answering costs. Too low a price fails as well as too high a one.
    /// </summary>
    [Fact]
    public void AGoodPlayerWhoStopsLookingPaysForItWithHisPotions() =>
        Assert.InRange(Try("Frisel", Skill.Good with { Name = "careless", Answers = 0 }, Rested, FewFights).Potions, 1.2, 2);
}
