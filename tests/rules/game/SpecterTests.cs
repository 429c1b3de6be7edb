using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

public class SpecterTests : ArenaTest
{
    [Fact]
    public void ItStrikesFromTheSideAndCannotBeHitMeanwhile()
    {
        BeginFight(WolfFights.Bite);
        var (beast, centre) = (Beast, Battle.CurrentSliceData!.beastPosTr!);
        var (left, right) = (new SceneObject("left", at: new(-2, 0, 2), yaw: 135), new SceneObject("right", at: new(2, 0, 2), yaw: 225));
        beast.rootTr = beast.Owner.Child("wolf");
        var specter = new SpecterLogic
        {
            spectralLeftAttack = WolfFights.SweepL, spectralrightAttack = WolfFights.SweepR, spectralLeftTr = left, spectralRightTr = right, spectralCenterTr = centre,
        };
        beast.Owner.Add(specter);
        Until(() => beast.IsAttackingCharge);
        specter.OnSpectralAttack();
        Assert.False(beast.rootTr!.IsActive);

        Until(() => beast.IsAttackingOnly, within: 1);
        Assert.Contains(beast.Owner.Position, new[] { left.Position, right.Position });
        var health = beast.Hp;
        beast.Owner.Send("OnNotifyHit", new AttackMoveData("cut"));
        Assert.Equal(health, beast.Hp);

        Until(() => beast.IsIdle && beast.rootTr.IsActive);
        Assert.Equal(centre.Position, beast.Owner.Position);
        beast.Owner.Send("OnNotifyHit", new AttackMoveData("cut"));
        Assert.True(beast.Hp < health);
        Until(() => beast.IsAttackingReady);
    }
}
