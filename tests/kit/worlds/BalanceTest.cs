using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>
/// Players of three skills fight the battles of a story many times, with keys and a finger. The hero is as a weak player brings
/// him there: the <see cref="JourneyTest"/> sees to it that he does.
/// </summary>
public abstract class BalanceTest : ArenaTest
{
    protected const int Fights = 60, FewFights = 12;
    const float TakesForEver = 600;
    const double Seldom = 1 / 3.0;

    protected readonly record struct Outcome(double Wins, double Seconds, double HealthLeft, double Potions);

    Func<IEnumerable<SceneObject>> arena = Arena.Build;

    /// <summary>Of the fights that were tried last.</summary>
    private protected List<FightDiary> Diaries { get; } = [];

    /// <summary>The share of those that the hero drew back for while the beast stood idle.</summary>
    double HeavyBlowsLanded => Diaries.Sum(static one => one.Landed) / (double)Math.Max(Diaries.Sum(static one => one.DrawnBack), 1);

    private protected static Meeting MeetingOf(string battle) => Arena.Meetings.SingleOrDefault(meeting => meeting.Name == battle)
        ?? throw new ArgumentException($"No fight is called {battle}, but {string.Join(", ", Arena.Meetings.Select(static meeting => meeting.Name))}.");

    protected override IEnumerable<SceneObject> Build()
    {
        SceneObject[] all = [.. arena()];
        // Nobody looks at the waves, and they would take most of the time.
        foreach (var sea in all.SelectMany(static thing => thing.GetAllBelow<Ocean>(inactiveToo: true))) (sea.width, sea.height) = (4, 4);
        return all;
    }

    internal static Condition Arrival(Meeting meeting) =>
        new(meeting.Gear, Health: 0.9f, Shield: 0.8f, Potions: meeting.Duel.Fighter.IsGreat ? 2 : 1);

    /// <summary>Who only strikes has drunk all but the potions of the last pay. But he may have slept, and his shield is as new.</summary>
    private protected static Condition Rested(Meeting meeting) => Arrival(meeting) with { Health = 1, Shield = 1 };

    /// <param name="least">Seconds that any of them needs on the average.</param>
    /// <param name="most">And no more than so many.</param>
    protected void EverybodyHasAChanceAndNobodyIsBored(string battle, (double Least, double Most) weakWins, double least = 23, double most = 92)
    {
        var weak = Try(battle, Skill.Weak, Arrival, Fights);
        var (average, good) = (Try(battle, Skill.Average, Arrival, FewFights), Try(battle, Skill.Good, Arrival, FewFights));
        Assert.InRange(weak.Wins, weakWins.Least, weakWins.Most);
        Assert.InRange(average.Wins, 0.9, 1);
        Assert.InRange(good.Wins, 0.95, 1);
        Assert.InRange(good.HealthLeft, 0.5, 0.97);
        Assert.All([weak, average, good], outcome => Assert.InRange(outcome.Seconds, least, most));
        WhoDrawsBackWinsLikeAGoodPlayer(battle);
    }

    /// <summary>About half of his blows and more land on a beast that stood idle when he drew back, and it raises no guard because of them.</summary>
    void WhoDrawsBackWinsLikeAGoodPlayer(string battle)
    {
        Assert.InRange(Try(battle, Skill.Heavy, Arrival, FewFights).Wins, 0.9, 1);
        Assert.InRange(HeavyBlowsLanded, 0.45, 1);
        Assert.Equal(0, Diaries.Sum(static one => one.Foreseen));
    }

    /// <summary>Against a great beast. That is also fewer than the weak player's half.</summary>
    protected void WhoNeverLooksSeldomWins(string battle) =>
        Assert.All(Skill.Careless, skill => Assert.InRange(Try(battle, skill, Rested, fights: 20).Wins, 0, Seldom));

    /// <summary>The means of many fights; seconds, health and what it took to win are of those that were won.</summary>
    private protected Outcome Try(string battle, Skill skill, Func<Meeting, Condition> arrives, int fights)
    {
        Diaries.Clear();
        var meeting = MeetingOf(battle);
        arena = () => Arena.For(meeting);
        var all = Enumerable.Range(1, fights).Select(seed => Fight(skill, arrives(meeting), seed)).ToArray();
        var won = all.Where(static one => one.Wins > 0).DefaultIfEmpty().ToArray();
        var mean = new Outcome(all.Average(static one => one.Wins), won.Average(static one => one.Seconds),
            won.Average(static one => one.HealthLeft), all.Average(static one => one.Potions));
        Terminal.Say($"{battle,-10} {skill.Name,-9} wins {mean.Wins,5:P0} in {mean.Seconds,2:F0} s "
            + $"with {mean.HealthLeft,4:P0} health left, {mean.Potions:F1} potions drunk; "
            + $"sees {Diaries.Average(static one => one.Shown),4:P0} of its moves, and strikes into them with {Diaries.Average(static one => one.Stolen),3:P0}"
            + (skill.AlwaysChargesTo == 0 ? "" : $"; {HeavyBlowsLanded:P0} of the heavy blows at an idle one land, "
                + $"and {Diaries.Sum(static one => one.Foreseen)} raise its guard"));
        return mean;
    }

    Outcome Fight(Skill skill, Condition arrival, int seed)
    {
        BeginFight(seed);
        var diary = new FightDiary();
        Beast.Owner.Add(diary);
        Diaries.Add(diary);
        var (hero, began) = (Hero, TimeManager.time);
        arrival.GiveTo(hero);
        Until(() => Rules.completedBattle || hero.IsDead, within: TakesForEver, meanwhile: new Duelist(hero, Beast, skill, new Fingers()).Play,
            what: $"the end of fight {seed} of the {skill.Name} player");
        Fingers.LetGo();
        var outcome = new Outcome(Rules.completedBattle ? 1 : 0, TimeManager.time - began, hero.Hp / (double)hero.HpMax, arrival.Potions - GameData.Potions);
        if (outcome.Wins > 0 && seed % 10 == 0)
            Until(static () => Rules.CurrentGameplayType == GameplaysManager.GameplayTypes.OpenWorld && TimeManager.Instance.MasterSource!.TimeMultiplier == 1);
        return outcome;
    }
}
