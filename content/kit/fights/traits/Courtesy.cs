using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>
/// As long as somebody at the side of a fight strikes, or what he has thrown is still on its way, his chief waits. Two signs at the same
/// moment would ask for two answers.
/// </summary>
public sealed class Courtesy : Component
{
    /// <summary>A wind-up may begin so many seconds before that is over: its own sign comes later.</summary>
    const float MayBegin = 0.25f;
    const float Pause = 0.1f;

    BattleData battle = null!;

    protected override void WhenCreated() => battle = Get<BattleData>()!;

    protected override void EachFrame()
    {
        if ((IsBusy(battle.minionLeft) || IsBusy(battle.minionRight)) && battle.mainBeastGO?.Get<Character>() is { CurrentMove: AttackMoveData } chief)
            chief.Owner.Send(Messages.OnDelayNextAttack, TimeManager.time + Pause, required: true);
    }

    static bool IsBusy(SceneObject? sidekick) => sidekick.OrNone() is { IsActive: true } one && one.Get<Character>() is { IsDead: false } fighter
        && (fighter.IsAttackingCharge || fighter.rootTr?.Get<Warnings>() is { ComesIn: > MayBegin });
}
