using Engine;
using Wyrmbinder;
using static Wyrmbinder.GameplaysManager;

namespace Content;

/// <summary>
/// Who has reeled, or has done something else in the middle of a fight, goes on with what comes next. Otherwise those who answer him
/// well would see the same blow again and again.
/// </summary>
public sealed class MovesOn : Component
{
    const float Soon = 0.1f;

    Character beast = null!;
    MoveData? lastBlow;

    // The rules have just chosen it once more.
    bool ComesAgain => lastBlow != null && beast.CurrentMove == lastBlow && TutorialsManager.IfAny?.InTutorial != true;

    protected override void WhenCreated() => beast = Get<Character>()!;

    void OnStartNewMove()
    {
        if (beast.CurrentMove is AttackMoveData blow && blow != beast.CurrentDefenseMove?.counterMoveData) lastBlow = blow;
    }

    void OnBlockReturnFinished()
    {
        if (!ComesAgain) return;
        Owner.Send(Messages.OnRestartBeastAttacking, required: true);
        Owner.Send(Messages.OnAnticipateNextAttack, TimeManager.time + Soon, required: true);
    }

    void OnGameplayChanged(GameplayTypes mode)
    {
        if (mode == GameplayTypes.Fight && ComesAgain) Owner.Send(Messages.OnRestartBeastAttacking, required: true);
    }
}
