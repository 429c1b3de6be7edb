using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// Starts the fight of the spawner above it when the hero walks in. A foe who strolls up to somebody who talks lets him finish.
/// </summary>
public sealed class BattleTrigger : Component
{
    const float FarAway = 8;

    bool isWaiting;

    static bool IsTalk => Attention.IsOn(Sight.Talk);

    public void ActivateBattle() => Owner.Parent.Needed().Send(Messages.OnBattleTriggered);

    protected override void WhenEntered(Collider other)
    {
        if (!other.Owner.IsHero) return;
        if (!IsTalk) Meet();
        else if (!isWaiting) Start(MeetAfterTheTalk(other.Owner));
    }

    protected override void WhenDisabled() => isWaiting = false;

    void Meet()
    {
        if (!WorldGame.Instance.PlayerChar.IsDead) ActivateBattle();
    }

    IEnumerator<Wait> MeetAfterTheTalk(SceneObject hero)
    {
        var place = hero.Position;
        isWaiting = true;
        while (IsTalk) yield return Wait.Frame;
        isWaiting = false;
        // He may have run on while they talked, but some talks take him elsewhere.
        if (hero.IsAlive() && Vector3.Distance(hero.Position, place) < FarAway) Meet();
    }
}
