using Content;
using Wyrmbinder;

namespace Tests;

public class LongestComboTests : ArenaTest
{
    /// <summary>He stands on the ridge, and comes back.</summary>
    static Meeting Sentry => Arena.Meetings.Single(static meeting => meeting.Name == "Sentry");

    protected override IEnumerable<Engine.SceneObject> Build() => Arena.For(Sentry);

    [Fact]
    public void AGoodPlayerReachesItInOneOfThreeFights() => Assert.InRange(Enumerable.Range(1, 9).Count(Reaches), 3, 9);

    bool Reaches(int seed)
    {
        BeginFight(seed);
        BalanceTest.Arrival(Sentry).GiveTo(Hero);
        var (player, hits) = (new Duelist(Hero, Beast, Skill.Collector, new Fingers()), UIRoot.Instance.Owner.GetBelow<UICombos>(inactiveToo: true)!);
        bool IsReached() => hits.tfMaxComboLabel.Owner.IsActive;
        Until(() => IsReached() || Rules.completedBattle || Hero.IsDead, within: 300, meanwhile: player.Play);
        Fingers.LetGo();
        return IsReached();
    }
}
