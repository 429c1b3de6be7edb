using Content;
using Content.Skae;
using Engine;
using Wyrmbinder;
using static Wyrmbinder.Character;

namespace Tests;

public class HoundRulesTests : ArenaTest
{
    Func<System.Numerics.Vector3, SceneObject> fight = static at => HellHound.Duel.Roaming("hound", at);

    protected override IEnumerable<SceneObject> Build() => Rings.Ash.With(fight, gear: 6);

    [Theory]
    [InlineData(EvadeDirections.None, false, false)]
    [InlineData(EvadeDirections.Left, true, false)]
    [InlineData(EvadeDirections.Right, false, true)]
    public void AYoungHoundsFireMeetsOnlyWhoStepsIntoIt(EvadeDirections goes, bool burnsOnTheLeft, bool burnsOnTheRight)
    {
        fight = static at => (HellHound.WithAFriend with { Band = (2, 2) }).Roaming("pack", at);
        BeginFight();
        Battle.Get<MinionFightDirector>()!.attackSequence = null;
        Beast.Owner.Send(Messages.OnStopBeastAttacking);
        Frames(30);
        Assert.Equal((burnsOnTheLeft, burnsOnTheRight), (Burns(Battle.minionLeft!, goes), Burns(Battle.minionRight!, goes)));
    }

    bool Burns(SceneObject hound, EvadeDirections goes)
    {
        Until(static () => Hero.IsIdle);
        var health = Hero.Hp;
        hound.Send(Messages.OnMinionAttack, TimeManager.time);
        Until(() => hound.Get<Character>()!.IsAttackingOnly);
        if (goes != EvadeDirections.None) Hero.Owner.Send(Messages.OnEvadeRequest, goes);
        Frames(45);
        Hero.Owner.Send(Messages.OnEvadeRelease, goes);
        Until(static () => SkaeEffects.Instance.HellHoundFireballs.All(static ball => !ball.IsActive));
        return Hero.Hp < health;
    }

    [Fact]
    public void ASwordReachesAHoundThatHasSprungBack()
    {
        BeginFight(FireBlows.Spit);
        Until(static () => Beast.IsAttackingCharge);
        // By then he draws his breath.
        Frames(45);
        var health = Beast.Hp;
        Hero.Owner.Send(Messages.OnSwipeRequest, PlayerInputs.SwipeDirections.Left);
        Until(() => Beast.Hp < health);
        var (sword, skin) = (Hero.Owner.PointToWorld(default), Beast.Get<BeastEffects>()!.beastTr!.Position);
        Assert.InRange(System.Numerics.Vector3.Distance(sword, skin), 1, 4.4f);
    }

    [Fact]
    public void TheSpecterIsSeenWhereverItComesFrom()
    {
        fight = static at => Specter.Duel.Roaming("specter", at);
        BeginFight(new Vanish().Data);
        Hero.SetHp(10_000, 10_000);
        var stands = new HashSet<SceneObject?>();
        for (var bite = 0; bite < 8; bite++)
        {
            Until(static () => !Beast.rootTr!.IsActive);
            Until(static () => Beast.IsAttackingOnly);
            Frames(8);
            stands.Add(Battle.CurrentSliceData!.beastPosTr);
            var (head, hero) = (Seen(Beast.Get<Warnings>()!.Lit!), Seen(Hero.Owner));
            Assert.True(head.X is > 0.05f and < 0.95f && MathF.Abs(head.X - hero.X) > 0.06f, $"Its head is at {head}, and the hero at {hero}.");
            Until(static () => Beast.IsIdle);
        }
        Assert.Equal(2, stands.Count);
    }

    static System.Numerics.Vector3 Seen(SceneObject thing) => Camera.Main!.ToViewport(thing.Position);
}
