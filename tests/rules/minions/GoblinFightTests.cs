using Content;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>The chief and his throwers, fought to the end by players of all kinds.</summary>
public class GoblinFightTests : GoblinStage
{
    const int Seeds = 10;

    readonly record struct Result(bool IsWon, float Seconds, float HealthLeft, int Asked, int Finished);

    Result Fight(int seed, float answers, float swipesPerSecond, bool waitsForOpenings)
    {
        BeginFight(seed);
        var (hero, began) = (Hero, TimeManager.time);
        var player = new GoblinFighter(hero, Battle, answers, swipesPerSecond, waitsForOpenings);
        Until(() => Rules.completedBattle || hero.IsDead, within: 600, meanwhile: player.Play);
        var result = new Result(Rules.completedBattle, TimeManager.time - began, hero.Hp / (float)hero.HpMax, player.Asked, player.Finished);
        if (result.IsWon) Until(static () => Rules.CurrentGameplayType == GameplayTypes.OpenWorld && GameSpeed == 1);
        return result;
    }

    [Fact]
    public void TheFightIsSound() => Assert.Empty(BattleCheck.ProblemsWith(GoblinFight.Create().GetBelow<BattleData>(inactiveToo: true)!));

    /// <summary>Who is bad at it has a chance, who is good at it has no trouble, and nobody has to wait.</summary>
    [Theory]
    [InlineData(0.35f, 1.2f, false, 0.3f)]
    [InlineData(0.65f, 2, false, 0.9f)]
    [InlineData(0.92f, 2.6f, true, 1)]
    public void EveryoneGetsAFairFight(float answers, float swipesPerSecond, bool waitsForOpenings, float fewestWins)
    {
        var fights = Enumerable.Range(0, Seeds).Select(seed => Fight(seed, answers, swipesPerSecond, waitsForOpenings)).ToArray();
        TestContext.Current.SendDiagnosticMessage($"{answers}: wins {fights.Count(f => f.IsWon)} of {Seeds}, {fights.Min(f => f.Seconds):F0} to {fights.Max(f => f.Seconds):F0} s, on average {fights.Average(f => f.Seconds):F0}, "
            + $"health left {fights.Average(f => f.HealthLeft):P0}, minions finished {fights.Average(f => f.Finished):F1} of {fights.Average(f => f.Asked):F1}");
        Assert.True(fights.Count(static f => f.IsWon) >= fewestWins * Seeds);
        Assert.All(fights, static f => Assert.InRange(f.Seconds, 15, 90));
    }
}
