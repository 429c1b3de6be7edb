using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>Players of three skills fight each battle many times, with three potions and the gear of its place in the story. The table is printed.</summary>
public class BalanceTests : ArenaTest
{
    const int Fights = 200;
    const float TakesForEver = 600;

    readonly record struct Outcome(double Wins, double Seconds, double HealthLeft, double Potions);

    Func<IEnumerable<SceneObject>> arena = Arena.Build;

    protected override IEnumerable<SceneObject> Build() => arena();

    [Theory, Long]
    [InlineData("HungryWolf", 0.85, 0.98)]
    [InlineData("RunicWolf", 0.85, 1)]
    [InlineData("Marauder", 0.85, 1)]
    [InlineData("Ranger", 0.85, 1)]
    [InlineData("IceGolem", 0.6, 0.88)]
    [InlineData("Ulgrot", 0.54, 0.84)]
    [InlineData("Murkjaw", 0.5, 0.8)]
    [InlineData("Satchel", 0.5, 0.75)]
    [InlineData("Frisel", 0.5, 0.65)]
    public void EverybodyHasAChanceAndNobodyIsBored(string battle, double weakWinsLeast, double weakWinsMost)
    {
        var (weak, average, good) = (Try(battle, Skill.Weak), Try(battle, Skill.Average, Fights / 4), Try(battle, Skill.Good, Fights / 4));
        Assert.InRange(weak.Wins, weakWinsLeast, weakWinsMost);
        Assert.InRange(average.Wins, weak.Wins, 1);
        Assert.InRange(good.Wins, 0.95, 1);
        Assert.InRange(good.HealthLeft, 0.5, 0.97);
        Assert.All([weak, average, good], static outcome => Assert.InRange(outcome.Seconds, 23, 92));
    }

    [Theory, Long]
    [InlineData("Ulgrot")]
    [InlineData("Murkjaw")]
    [InlineData("Satchel")]
    [InlineData("Frisel")]
    public void WhoOnlyStrikesSeldomBeatsABossAtAnyPace(string battle) =>
        Assert.All([Blind(1.2f), Blind(1.6f), Blind(4), Charging(1), Charging(3)], skill => Assert.InRange(Try(battle, skill, fights: 24).Wins, 0, 0.25));

    [Fact]
    public void AGoodPlayerWhoStopsLookingPaysForItWithHisPotions() =>
        Assert.InRange(Try("Frisel", Blind(Skill.Good.SwipesPerSecond), fights: 50).Potions, 1.8, 3);

    static Skill Blind(float swipesPerSecond) => Skill.Weak with { Name = $"blind {swipesPerSecond}", Answers = 0, SwipesPerSecond = swipesPerSecond };

    static Skill Charging(int level) => Blind(1) with { Name = $"charges {level}", AlwaysChargesTo = level };

    /// <summary>The means of many fights; seconds and health are of those that were won.</summary>
    Outcome Try(string battle, Skill skill, int fights = Fights)
    {
        arena = () => Arena.For(SnowFighters.All.Single(meeting => meeting.Name == battle));
        var all = Enumerable.Range(1, fights).Select(seed => Fight(skill, seed)).ToArray();
        var won = all.Where(static one => one.Wins > 0).DefaultIfEmpty().ToArray();
        var mean = new Outcome(all.Average(static one => one.Wins), won.Average(static one => one.Seconds), won.Average(static one => one.HealthLeft), all.Average(static one => one.Potions));
        Terminal.Say($"{battle,-10} {skill.Name,-9} wins {mean.Wins,5:P0} in {mean.Seconds,2:F0} s with {mean.HealthLeft,4:P0} health left, {mean.Potions:F1} potions drunk");
        return mean;
    }

    Outcome Fight(Skill skill, int seed)
    {
        BeginFight(seed);
        var (hero, began, potions) = (Hero, TimeManager.time, GameData.Potions);
        Until(() => Rules.completedBattle || hero.IsDead, within: TakesForEver, meanwhile: new Duelist(hero, Beast, skill).Play, what: $"the end of fight {seed} of the {skill.Name} player");
        var outcome = new Outcome(Rules.completedBattle ? 1 : 0, TimeManager.time - began, hero.Hp / (double)hero.HpMax, potions - GameData.Potions);
        if (outcome.Wins > 0 && seed % 10 == 0)
            Until(static () => Rules.CurrentGameplayType == GameplaysManager.GameplayTypes.OpenWorld && TimeManager.Instance!.MasterSource!.TimeMultiplier == 1);
        return outcome;
    }
}
