using Engine;

namespace Wyrmbinder;

// The beast guards itself.
public sealed partial class BeastFightLogic
{
    /// <summary>Raises its guard now, in place of the move that was to come.</summary>
    public void ForceBlockSimple() => schedule.Insert(blockMoveData, before: false);

    /// <summary>Now and then it sees the blow coming.</summary>
    void OnNotifyPlayerStartAttack()
    {
        if (Enabled && blockMoveData != null && Battle.CurrentSliceData is { randomBlocks: >= 1 } slice && fighter.IsNearIdle(0.72f)
            && Chance.Range(0, slice.randomBlocks + 2) == 0) schedule.Insert(blockMoveData, before: true);
    }

    void OnCheckBlock()
    {
        if (fighter.CurrentDefenseMove is not { } guard || !(guard.counterMoveData != null ? fighter.IsBlockingLoop : fighter.IsBlocking))
            return;
        HeroObject.Send(Messages.OnHeroBeingBlocked, required: true);
        if (guard.counterMoveData is { } counter)
        {
            blockEndTime = -1;
            fighter.Perform(counter);
        }
        else
        {
            schedule.HasBlocked();
            blockEndTime = Now + 0.22f;
            Owner.Send(Messages.OnPlayBeastBlockSound);
        }
    }

    void OnBlockReturnFinished() => OnAttackReturnFinished();
}
