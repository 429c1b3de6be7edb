/*
 * Answers questions about the body from its state, the progress of the current animation and, for
 * a strict evade, the clock. Nothing here changes anything, so the order of asking does not
 * matter. Several answers check with Shows first, because during a fade the progress is still that
 * of the movement before; without a move to compare, Shows is false.
 */
using static Wyrmbinder.CharacterAnimator.AnimState;

namespace Wyrmbinder;

// What the body is doing, for those who decide what it may do next.
public sealed partial class CharacterAnimator
{
    /// <summary>An evade that has only just begun does not help yet.</summary>
    const float EvadeTakesEffect = 0.083f;

    float evadeStartTime = -1;

    public bool IsIdle => fsm.State == Idle;
    public bool IsStunned => fsm.State == Stunned;
    public bool IsAttackChargeAnim => fsm.State == AttackCharge;
    public bool IsAttackAnim => fsm.State == Attack;
    public bool IsAttackReturnAnim => fsm.State == AttackReturn;
    public bool IsBlockingLoop => fsm.State == BlockLoop;
    public bool IsBeingBlockedAnim => fsm.State == BeingBlocked;
    public bool IsHitStart => fsm.State == HitStart;
    public bool IsEvadeAnimReady => fsm.State == EvadeLoop;

    public bool IsBlockingAnim =>
        fighter.CurrentDefenseMove != null && fsm.State is BlockStart or BlockLoop or BlockHitStart or BlockHitReturn;
    public bool IsBlockHitReturnFinished => fighter.CurrentDefenseMove != null && fsm.State == BlockHitReturn && Progress >= 0.69f;
    /// <summary>
    /// A BlockHitReturn is split at 0.69: at 0.5 the body still counts as hit, at 0.7 no longer,
    /// although the state goes on and reports its end only at 1.
    /// </summary>
    public bool IsBlockHitAnim => fsm.State == BlockHitStart || (fsm.State == BlockHitReturn && !IsBlockHitReturnFinished);

    public bool IsEvadeAnim =>
        fsm.State is EvadeStart or EvadeLoop || (fsm.State == EvadeReturn && Shows(Defense?.AnimEndInt) && Progress < 0.2f);
    public bool IsEvadeAnimAroundMax => fsm.State == EvadeLoop
        || (fsm.State == EvadeStart && Shows(Defense?.AnimStartInt) && Progress > 0.75f)
        || (fsm.State == EvadeReturn && Shows(Defense?.AnimEndInt) && Progress < 0.25f);
    /// <summary>
    /// Goes by game time and not by progress, so the animation's speed does not matter: an evade
    /// begun at 5.00 does not count at 5.05, but does at 5.09.
    /// </summary>
    public bool IsEvadingStrict =>
        fsm.State == EvadeLoop || (fsm.State == EvadeStart && TimeManager.time - evadeStartTime >= EvadeTakesEffect);

    public bool IsHitHeavy => IsHit && fighter.CurrentHitData?.hitType == PlayerFightLogic.HitTypes.Heavy;
    /// <summary>The hero was caught on his way to a side.</summary>
    public bool IsHitDuringEvading => IsHit && fighter.CurrentHitData?.name is "Pla_hit_leftleft" or "Pla_hit_rightright";

    public bool IsEndingBlock => fsm.State == BlockReturn && Shows(Defense?.AnimEndInt) && Progress > 0.7f;
    public bool IsEndingHit => fsm.State == HitReturn && Shows(fighter.CurrentHitData?.AnimEndInt) && Progress > 0.75f;
    public bool IsEndingAttack(float tolerance) =>
        fsm.State == AttackReturn && Shows(fighter.CurrentAttackMove?.AttackReturnAnimInt) && Progress >= tolerance;
    public bool IsJustAttacking => fsm.State == Attack && Progress <= 0.25f;

    /// <summary>
    /// The tolerance is for the evade alone; block and hit keep their own limits of 0.7 and 0.75.
    /// The way back from a blow does not count as near idle.
    /// </summary>
    public bool IsNearIdle(float toleranceForEvadingEnd) => IsIdle || IsEndingBlock || IsEndingHit
        || (fsm.State == EvadeReturn && Shows(Defense?.AnimEndInt) && Progress > toleranceForEvadingEnd);

    bool IsHit => fsm.State is HitStart or HitReturn;
    DefenseMoveData? Defense => fighter.CurrentDefenseMove;
}
