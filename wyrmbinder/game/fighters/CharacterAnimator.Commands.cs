using static Wyrmbinder.CharacterAnimator.AnimState;

namespace Wyrmbinder;

// What others tell the body to do. Every command begins its state anew, except going idle.
public sealed partial class CharacterAnimator
{
    float speedBeforeFreeze = 1, freezeEndTime = -1, stunCrossSpeed;
    bool isIdleInstant;

    /// <summary>The stun has a way into it, and so a way out that must be waited for.</summary>
    public bool IsSpecialStunned { get; private set; }

    void OnIdle()
    {
        if (fsm.State != Idle) fsm.State = Idle;
    }

    void OnIstantIdle()
    {
        isIdleInstant = true;
        fsm.State = Idle;
    }

    void OnStartChargeAnim() => fsm.State = AttackCharge;
    void OnStartAttackAnim() => fsm.State = Attack;
    void OnStartAttackReturnAnim() => fsm.State = AttackReturn;
    public void StartPowerAttackChargeAnim() => fsm.State = PowerAttackCharge;
    void OnStartBlockAnim() => fsm.State = BlockStart;
    void OnStartBlockLoop() => fsm.State = BlockLoop;
    void OnStartBlockReturnAnim() => fsm.State = BlockReturn;
    void OnBlockHitStart() => fsm.State = BlockHitStart;
    void OnBlockHitReturn() => fsm.State = BlockHitReturn;
    void OnStartEvadeAnim() => fsm.State = EvadeStart;
    void OnStartEvadeReturnAnim() => fsm.State = EvadeReturn;
    void OnHitStart() => fsm.State = HitStart;
    void OnHitReturn() => fsm.State = HitReturn;
    void OnSpecialTwo() => fsm.State = SpecialTwo;
    void OnSpecialThree() => fsm.State = SpecialThree;
    void OnBeingBlockedAnim() => fsm.State = BeingBlocked;
    void OnResist() => fsm.State = Resist;
    void OnPumpIdle() => fsm.State = PumpIdle;
    void OnPump() => fsm.State = Pump;
    void OnSpecialLayerOne() => fsm.State = SpecialLayerOne;

    void OnSpecialOne()
    {
        if (fighter.CurrentSpecialMove is not { firstAnimName: "specialReturn" }) fsm.State = SpecialOne;
        else if (fighter.CurrentAttackMove == null) OnIdle();
        else
        {
            // The hero stays in his last blow for a moment, and then draws it back.
            fsm.State = AttackReturn;
            OnFreezeAnimation(0.5f);
        }
    }

    void OnStunned(float crossSpeed)
    {
        stunCrossSpeed = crossSpeed;
        fsm.State = Stunned;
    }

    void OnEndStunned()
    {
        if (fsm.State == BeingBlocked) return;
        if (IsSpecialStunned) mustEndSpecialStun = true;
        else fsm.State = Idle;
    }

    void OnForceAnimSpeed(float speed) => animatorComp.Speed = speed;

    /// <summary>Nothing moves for a moment: that gives a blow its weight.</summary>
    void OnFreezeAnimation(float freezeDuration)
    {
        if (freezeEndTime < 0) speedBeforeFreeze = animatorComp.Speed;
        animatorComp.Speed = 0;
        freezeEndTime = TimeManager.time + freezeDuration;
    }

    void ForceStopFreeze() => freezeEndTime = TimeManager.time + 0.05f;

    void EndFreeze()
    {
        if (freezeEndTime.IsDue()) animatorComp.Speed = speedBeforeFreeze;
    }

    void SetResistValue(float value) => animatorComp.Set("Resist", value);

    void OnSetLayerOneWeight(float weight) => animatorComp.Overlay.Weight = weight;
}
