using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>The first fight of the game, fought to its end again and again by players of different skill.</summary>
public class FirstFightTests : ArenaTest
{
    /// <summary>How a fight went: who won, after how many seconds, and with how much of his health left.</summary>
    readonly record struct Result(bool IsWon, float Seconds, float HealthLeft);

    Result Fight(int seed, float answers, float swipesPerSecond, bool waitsForOpenings)
    {
        BeginFight(seed);
        var (hero, beast, began) = (Hero, Beast, TimeManager.time);
        var player = new Duelist(hero, beast, answers, swipesPerSecond, waitsForOpenings);
        Until(() => Rules.completedBattle || hero.IsDead, within: 600, meanwhile: () =>
        {
            player.Play();
            Assert.InRange(hero.Hp, 0, hero.HpMax);
            Assert.InRange(beast.Hp, 0, beast.HpMax);
        });
        var result = new Result(Rules.completedBattle, TimeManager.time - began, hero.Hp / (float)hero.HpMax);
        if (result.IsWon) Until(() => Rules.CurrentGameplayType == GameplayTypes.OpenWorld);
        return result;
    }

    [Theory]
    [InlineData("weak", 0.35f, 1.2f, false, 0.7, 30, 60)]
    [InlineData("average", 0.65f, 2, false, 0.9, 20, 45)]
    [InlineData("good", 0.92f, 2.6f, true, 1, 20, 45)]
    public void EverybodyHasAChanceAndNobodyIsBored(string player, float answers, float swipesPerSecond, bool waitsForOpenings, double winsAtLeast, float shortest, float longest)
    {
        var results = Enumerable.Range(1, 12).Select(seed => Fight(seed, answers, swipesPerSecond, waitsForOpenings)).ToArray();
        var (wins, seconds) = (results.Average(static r => r.IsWon ? 1 : 0), results.Average(static r => r.Seconds));
        Console.WriteLine($"{player}: wins {wins:P0}, {seconds:F0} s, health left {results.Average(static r => r.HealthLeft):P0}");
        Assert.True(wins >= winsAtLeast, $"The {player} player wins only {wins:P0}.");
        Assert.InRange(seconds, shortest, longest);
    }

    [Fact]
    public void WhoDoesNothingFallsAndCanTryAgain()
    {
        BeginFight(seed: 5);
        Battle.tempCannotDie = false;
        Until(() => Hero.IsDead, within: 120);
        Assert.Equal(0, Hero.Hp);
        Rules.Owner.Send("OnRevivePlayer");
        Frames(120);
        Assert.Equal((false, Rules.MaxPlayerHealthBasedOnRank(), 1), (Hero.IsDead, Hero.Hp, Rules.NumDeaths));
        Until(() => Hero.IsIdle);
        Until(() => Beast.IsAttackingReady);

        Until(() => Hero.IsDead, within: 120);
        Rules.Owner.Send("OnSurrenderPlayerButton");
        Until(() => Rules.CurrentGameplayType == GameplayTypes.OpenWorld);
        Until(() => Hero is { IsDead: false, Hp: > 0 });
    }
}
