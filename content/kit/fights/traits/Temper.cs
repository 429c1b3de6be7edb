using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>
/// How he guards himself, and what comes after that. He pays a blow back from each side in turn, and then strikes himself before another
/// one can meet his guard. Who has reeled only covers himself, and goes on: otherwise those who answer him well would see the same blow
/// again and again.
/// </summary>
public sealed class Temper : Component
{
    const float Soon = 0.1f;

    public required DefenseMoveData[] Guards;
    public required DefenseMoveData Cover;

    BeastFightLogic logic = null!;
    Character beast = null!;
    bool paysBack;
    int raised;

    public static Temper Of(Guard guard) => new() { Guards = [.. guard.Each], Cover = guard with { Counter = null } };

    protected override void WhenCreated() => (logic, beast) = (Get<BeastFightLogic>()!, Get<Character>()!);

    void OnStartNewMove()
    {
        paysBack = beast.CurrentMove is AttackMoveData blow && blow == beast.CurrentDefenseMove?.counterMoveData;
        if (beast.CurrentMove is DefenseMoveData) logic.blockMoveData = Guards[++raised % Guards.Length];
    }

    void OnAttackReturnFinished()
    {
        if (paysBack) Owner.Send(Messages.OnAnticipateNextAttack, TimeManager.time + Soon, required: true);
    }

    void OnBeingBlockedFinished() => OnAttackReturnFinished();

    void OnStunned() => logic.blockMoveData = Cover;
    void OnEndStunned() => logic.MoveOn();
}
