using Engine;
using static Wyrmbinder.FightFeedback;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

/// <summary>
/// Stands beside the battle and decides when its minions join in. They take turns, and their chief waits for them, so that
/// blows don't pile up. Once the beast is weak, it offers one of them to the hero's sword.
/// </summary>
public sealed partial class MinionFightDirector : Component
{
    public MinionAttacksSequence? attackSequence;
    /// <summary>How long the beast waits after a minion's turn, and how long it is until the next one: one time or the other.</summary>
    public float mainBeastDelay = 0.9f, minInterventionTime = 3, maxInterventionTime = 6;
    /// <summary>Two at once can't be evaded.</summary>
    public bool doubleMustBlock = true;
    public SpecialMoveData? escapeMove, minionLeftEntrance, minionRightEntrance;

    // Times are stamps of the game's clock; below 0 they are off.
    float nextInterventionTime = -1;
    int sequenceAttackIdx, consecutiveLeft, consecutiveRight;
    bool firstIntervention = true;
    BattleData battle = null!;

    static float Now => TimeManager.time;
    static Character Hero => GameManager.Instance.playerGO.Need<Character>();
    Character Beast => battle.Beast.Need<Character>();
    Character? Left => battle.minionLeft.OrNone()?.Need<Character>();
    Character? Right => battle.minionRight.OrNone()?.Need<Character>();

    // A dead one lies there for a while, but takes no part any more.
    static bool IsThere(Character? minion) => minion is { IsDead: false, Owner.IsActive: true };
    static bool IsFree(Character? minion) => IsThere(minion) && !minion!.IsAttacking && !minion.IsBeingBlocked;

    protected override void WhenCreated() => battle = Need<BattleData>();

    protected override void EachFrame()
    {
        if (GameplaysManager.Instance.CurrentGameplayType != GameplayTypes.Fight || Hero.IsDead || !(IsThere(Left) || IsThere(Right)))
            return;
        if (nextInterventionTime > 0 && Now > nextInterventionTime) PrepareNextIntervention();
        if (nextCheckQteTime > 0 && Now >= nextCheckQteTime) CheckQte();
    }

    void OnInitBattle()
    {
        nextInterventionTime = nextCheckQteTime = -1;
        sequenceAttackIdx = consecutiveLeft = consecutiveRight = 0;
        firstIntervention = true;
        mustKillQte = false;
        qteMinion = null;
    }

    void OnGameplayChanged(GameplayTypes mode)
    {
        if (IsThere(Left)) Left!.Owner.Send(Messages.OnGameplayChanged, mode);
        if (IsThere(Right)) Right!.Owner.Send(Messages.OnGameplayChanged, mode);
        if (mode != GameplayTypes.Fight || !firstIntervention) return;
        firstIntervention = false;
        nextInterventionTime = Now + (Chance.Range(0, 2) == 0 ? 0 : 2);
    }

    void OnNotifyPlayerRevive()
    {
        if (nextInterventionTime > 0) nextInterventionTime = Now + 5;
        if (nextCheckQteTime > 0) nextCheckQteTime = Now + 3;
        if (IsThere(Left)) Left!.Owner.Send(Messages.OnNotifyPlayerRevive);
        if (IsThere(Right)) Right!.Owner.Send(Messages.OnNotifyPlayerRevive);
    }

    /// <summary>Plays the next turn as soon as the beast and the minions are ready for it.</summary>
    void PrepareNextIntervention()
    {
        if (mustKillQte || attackSequence is not { attacks: { Length: > 0 } attacks }) return;
        var (beast, areBothFree) = (Beast, IsFree(Left) && IsFree(Right));
        var turn = attacks[sequenceAttackIdx];
        if (turn == MinionAttackTypes.DoubleCompanion && !areBothFree) turn = MinionAttackTypes.SingleCompanion;
        if (!IsTimeFor(turn, beast, areBothFree)) return;
        sequenceAttackIdx = (sequenceAttackIdx + 1) % attacks.Length;
        nextInterventionTime = Now + (Chance.Range(0, 2) == 0 ? minInterventionTime : maxInterventionTime);
        Play(turn, beast, areBothFree);
    }

    /// <summary>Those who strike together with their chief wait for his wind-up, the others for the end of his blow.</summary>
    static bool IsTimeFor(MinionAttackTypes turn, Character beast, bool areBothFree) => turn switch
    {
        MinionAttackTypes.Triple => areBothFree && beast.IsAttackingCharge,
        MinionAttackTypes.Double => beast.IsAttackingCharge,
        MinionAttackTypes.SingleCompanion or MinionAttackTypes.DoubleCompanion => !beast.IsAttackingReady,
        _ => true,
    };

    void Play(MinionAttackTypes turn, Character beast, bool areBothFree)
    {
        switch (turn)
        {
            case MinionAttackTypes.Triple:
                Order(Left, Now);
                Order(Right, Now);
                TellPlayer("prepare_to_block", bad: false);
                break;
            case MinionAttackTypes.Double:
                Order(Left, Now + 0.1f);
                break;
            case MinionAttackTypes.SingleCompanion when IsFree(Left) || IsFree(Right):
                OrderOne(areBothFree ? Chance.Range(0, 2) == 0 : IsFree(Left));
                beast.Owner.Send(Messages.OnDelayNextAttack, Now + mainBeastDelay, required: true);
                Owner.Send(Messages.OnNotifySingleCompanionAttack);
                break;
            case MinionAttackTypes.DoubleCompanion:
                Order(Left, Now);
                Order(Right, Now);
                if (doubleMustBlock) TellPlayer("prepare_to_block", bad: false);
                beast.Owner.Send(Messages.OnDelayNextAttack, Now + mainBeastDelay + 0.15f, required: true);
                Owner.Send(Messages.OnNotifyDoubleAttack);
                break;
        }
    }

    /// <summary>One side attacks at most twice in a row, as long as there is another. Who has lost his fellow stays back.</summary>
    void OrderOne(bool isLeft)
    {
        if (Left is not { IsDead: false } left || Right is not { IsDead: false } right) return;
        if (isLeft && consecutiveLeft >= 2 && IsThere(right)) isLeft = false;
        else if (!isLeft && consecutiveRight >= 2 && IsThere(left)) isLeft = true;
        (consecutiveLeft, consecutiveRight) = isLeft ? (consecutiveLeft + 1, 0) : (0, consecutiveRight + 1);
        Order(isLeft ? left : right, Now);
    }

    static void Order(Character? minion, float at)
    {
        if (IsThere(minion)) minion!.Owner.Send(Messages.OnMinionAttack, at, required: true);
    }
}
