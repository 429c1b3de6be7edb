using Engine;
using Wyrmbinder;

namespace Content.Frisel;

/// <summary>As long as a thrower takes aim, whoever he throws for waits. A blow and a dagger at the same moment would ask for two answers.</summary>
public sealed class Courtesy : Component
{
    /// <summary>Between the throw and the next wind-up.</summary>
    const float Pause = 0.1f;

    /// <summary>What a guard becomes meanwhile. Its counter has to ask for the shield, as the daggers do.</summary>
    public DefenseMoveData? Cover;

    BattleData battle = null!;

    protected override void WhenCreated() => battle = Get<BattleData>()!;

    protected override void EachFrame()
    {
        if (!TakesAim(battle.minionLeft) && !TakesAim(battle.minionRight) || battle.mainBeastGO?.Get<Character>() is not { } chief) return;
        if (chief.CurrentMove is AttackMoveData) chief.Owner.Send(Messages.OnDelayNextAttack, TimeManager.time + Pause, required: true);
        else if (chief.IsBlocking && Cover != null) chief.CurrentMove = Cover;
    }

    static bool TakesAim(SceneObject? thrower) => thrower.OrNone() is { IsActive: true } one && one.Get<Character>() is { IsDead: false, IsAttackingReady: true };
}
