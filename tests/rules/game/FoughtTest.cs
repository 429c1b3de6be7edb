using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Tests;

/// <summary>Lets players of different skill fight a battle to its end, again and again.</summary>
public abstract class FoughtTest : ArenaTest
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
            if (Rules.CurrentGameplayType == GameplayTypes.Fight) player.Play();
            Assert.InRange(hero.Hp, 0, hero.HpMax);
            Assert.InRange(beast.Hp, 0, beast.HpMax);
        });
        var result = new Result(Rules.completedBattle, TimeManager.time - began, hero.Hp / (float)hero.HpMax);
        if (result.IsWon) Until(() => Rules.CurrentGameplayType == GameplayTypes.OpenWorld);
        return result;
    }

    /// <summary>The share of fights that a player wins, and their seconds.</summary>
    protected (double Wins, float Seconds) Try(string player, int fights = 12)
    {
        var (answers, swipesPerSecond, waitsForOpenings) = player switch
        {
            "weak" => (0.35f, 1.2f, false),
            "average" => (0.65f, 2, false),
            _ => (0.92f, 2.6f, true),
        };
        var results = Enumerable.Range(1, fights).Select(seed => Fight(seed, answers, swipesPerSecond, waitsForOpenings)).ToArray();
        var (wins, seconds) = (results.Average(static r => r.IsWon ? 1 : 0), results.Average(static r => r.Seconds));
        Console.WriteLine($"{player}: wins {wins:P0}, {seconds:F0} s, health left {results.Average(static r => r.HealthLeft):P0}");
        return (wins, seconds);
    }
}
