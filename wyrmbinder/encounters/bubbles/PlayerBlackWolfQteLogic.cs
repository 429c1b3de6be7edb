namespace Wyrmbinder;

/// <summary>The hero's side of a <see cref="BlackWolfQteLogic"/>: a quick blow for each bubble.</summary>
public sealed class PlayerBlackWolfQteLogic : PlayerBubblesLogic
{
    public MoveData playerWeakAttack = null!;

    protected override void OnWeakAttack()
    {
        base.OnWeakAttack();
        Fighter.Perform(playerWeakAttack);
    }
}
