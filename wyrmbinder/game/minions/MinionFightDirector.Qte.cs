using Engine;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

// The beast is nearly beaten: one minion after the other is finished by a single, well-aimed swipe.
public sealed partial class MinionFightDirector
{
    /// <summary>The beast must be weaker than this for it: half its health, and so many blows of the hero.</summary>
    const int BlowsLeft = 13;

    /// <summary>Waits also until the minions have drawn back their last blow.</summary>
    public bool checkAlsoAttackReturnForQte;

    bool mustKillQte;
    float nextCheckQteTime = -1;
    SceneObject? qteMinion;

    /// <summary>The minion that is to be finished.</summary>
    public SceneObject? QteMinion => qteMinion.OrNone();
    internal SceneObject Chosen => qteMinion.Needed();
    public bool IsLeftQteMinion => qteMinion != null && qteMinion == battle.minionLeft;

    public void OnCheckHealthChange(float newHealth, float maxHealth)
    {
        if (mustKillQte || !(IsThere(Left) || IsThere(Right)) || GameplaysManager.Instance.PlayerDamage is not (> 0 and var blow)) return;
        mustKillQte = newHealth < maxHealth / 2 && (int)(newHealth / blow) < BlowsLeft;
        if (mustKillQte) nextCheckQteTime = Now;
    }

    void CheckQte()
    {
        if (!(Beast.IsIdle || Beast.IsBeingBlocked) || IsBusy(Left) || IsBusy(Right)) return;
        var (left, right) = (IsWaiting(Left), IsWaiting(Right));
        if (!left && !right) return;
        qteMinion = (left && (!right || Chance.Range(0, 2) == 0) ? Left : Right)!.Owner;
        Beast.Owner.Send(Messages.OnNotifyQte, required: true);
        GameplaysManager.Instance.Owner.Send(Messages.OnChangeGameplay, GameplayTypes.KillQTE, required: true);
    }

    bool IsBusy(Character? minion) => IsThere(minion) && (checkAlsoAttackReturnForQte ? minion!.IsAttacking : minion!.IsAttackingReady);
    static bool IsWaiting(Character? minion) => IsThere(minion) && minion!.IsIdle;

    // What the hero does comes to the battle; it is meant for the minion before him.
    void OnPlayerCorrectQte() => Chosen.Send(Messages.OnPlayerSuccessQte, required: true);
    void OnPlayerCorrectQteTwo() => Chosen.Send(Messages.OnPlayerSuccessQteTwo, required: true);
    void OnKillQteBeast() => Chosen.Send(Messages.OnDieQte, required: true);
}
