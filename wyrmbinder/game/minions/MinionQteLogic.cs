using Engine;
using static Wyrmbinder.PlayerFightLogic;

namespace Wyrmbinder;

/// <summary>The plainest way to be finished: the minion leaps at the hero, and an arrow shows the one swipe that saves him.</summary>
public sealed class MinionQteLogic : KillQteLogic
{
    /// <summary>How it falls from a certain cut, if not as from all others.</summary>
    public Dictionary<PlayerAttackTypes, SpecialMoveData> deathsByCut = [];

    public MinionQteLogic() => miniGameDuration = 2;

    protected override SpecialMoveData? Death => deathsByCut.GetValueOrDefault(Battle.CurrentQteRequest) ?? minionQteDeath;

    protected override IEnumerable<Wait> Event()
    {
        Attack();
        yield return Wait.Seconds(miniGameStartDelay);

        yield return SwipeWindow(miniGameDuration * Share(1, 0.98f, 0.93f, 0.88f, 0.87f), slowTimeFactor);
        HidePrompts();
        if (success) SpeedUp(from: slowTimeFactor);
        else Miss();
        yield return Unslowed.Seconds(success ? 1.2f : 1.1f);
    }

    protected override void Die()
    {
        base.Die();
        Unslowed.Dip(to: 0.1f, seconds: 0.1f);
        FilmTheKill();
    }
}
