using Content;
using Content.Skae;
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>What sets the eternal knights apart from other fighters.</summary>
public class KnightWaysTests : ArenaTest
{
    Func<IEnumerable<SceneObject>> arena = null!;

    protected override IEnumerable<SceneObject> Build() => arena();

    static Reflexes Hands => new(Hero, Beast);

    [Theory]
    [InlineData("nothing", true)]
    [InlineData("shield", false)]
    [InlineData("step", false)]
    public void ASpearHurtsOnlyWhoStandsAndWaitsForIt(string answer, bool isHurt)
    {
        arena = static () => Arena.For(Arena.Meetings.Single(static meeting => meeting.Name == "Hunter"));
        BeginFight(EternalHunter.Duel.Moves.OfType<Blow>().First(static blow => blow.Throws != null));
        Until(static () => Beast.IsAttackingOnly);
        Frames(12);
        if (answer == "shield") Hands.Shield(true);
        if (answer == "step") Hands.StepAside(Character.EvadeDirections.Left);
        Frames(45);
        Assert.Equal(isHurt, Hero.Hp < Hero.HpMax);
    }

    [Fact]
    public void TheStoryFindsTheKingAndWakesHim()
    {
        var story = new SceneObject("Story") { new SkaeSpecificEvents(), new SkaeThings() };
        arena = () => [.. Rings.Ash.With(at => EternalKing.InTheMausoleum(at, 0, story), gear: 9), story];
        BeginFight();
        var king = SkaeThings.Instance.King!.Owner;
        Assert.InRange(king.LocalPosition.Length(), 0, 0.01f);
        story.Get<SkaeSpecificEvents>()!.MausoleumBossAnimStart();
        Frames(2);
        Assert.Equal("Eternal_boss_intro", king.Get<Animator>()!.Current.Name);
    }
}
