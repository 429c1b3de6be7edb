/*
 * Steps a fighter through the strike: five states start the animation of his current blow and then
 * watch its progress frame by frame. A command sets the state, and each mark the animation passes
 * sends a message once, save the block check. Wind-up does not lead into blow, nor blow into way
 * back, by itself: whoever hears the report must give the next command. The current blow has to be
 * set before that.
 */
using Engine;
using static Wyrmbinder.CharacterAnimator.AnimState;
using static Wyrmbinder.GameplaysManager;
using static Wyrmbinder.MonsterSpawner;

namespace Wyrmbinder;

// How the body strikes: the wind-up, the blow, the way back; and how it staggers when the blow is blocked.
public sealed partial class CharacterAnimator
{
    /// <summary>The loop in which the hero holds a charged blow. His model has it under this name in every world.</summary>
    const string PowerAttackLoopAnim = "Pla_powerAttack_loop";
    static readonly int powerAttackLoopInt = MoveData.HashOf(PowerAttackLoopAnim);

    internal AttackMoveData Blow =>
        fighter.CurrentAttackMove ?? throw new InvalidOperationException($"{Owner.Name} strikes without a blow.");

    // In the hardest battles beasts are faster, but not their minions.
    float HellFactor(float factor, bool always = false) =>
        fighter is { IsBeast: true, IsMinion: false, CurrentBattleData: { Difficulty: SpawnDifficulty.hell } battle }
            && (always || battle.HellAccelerateAnim) ? factor : 1;

    void AddBlows()
    {
        Add(AttackCharge, static a => a.EnterAttackCharge(), static a => a.WhileAttackCharge());
        Add(Attack, static a => a.EnterAttack(), static a => a.WhileAttack());
        // The way back is 1.15 times faster in every hell battle, even when HellAccelerateAnim is
        // off. The wind-up and the blow get their factors only when it is on.
        Add(AttackReturn, static a => a.PlayAnew(a.Blow.AttackReturnAnimInt, a.Blow.returnSpeed * a.HellFactor(1.15f, always: true)),
            static a => a.WhileAttackReturn());
        Add(PowerAttackCharge, static a => a.EnterPowerAttackCharge(), static a => a.WhilePowerAttackCharge());
        Add(BeingBlocked, static a => a.EnterBeingBlocked(), static a => a.WhileBeingBlocked());
    }

    void EnterAttackCharge()
    {
        var speed = Blow.chargeSpeed * HellFactor(1.05f);
        // The golem comes from far: from one blow into the next it needs time.
        var isSlow = Blow.name.Contains("IceGolem_attack_doubleSecond") || Blow.name.Contains("IceGolem_attack_leftFast");
        if (Blow.crossFadeCharge) Blend(Blow.ChargeAnimInt, speed, isSlow ? 0.7f : 0.15f);
        else Play(Blow.ChargeAnimInt, speed);
    }

    void WhileAttackCharge()
    {
        // While the wind-up fades in, the movement before it is still the current one, and its
        // progress, perhaps already 1, would end the charge at once.
        if (!Shows(Blow.ChargeAnimInt)) return;
        if (Blow.callbackForCharge != "" && Reaches(Blow.callbackForChargeDelay, Moment.Callback)) Owner.SendNamed(Blow.callbackForCharge);
        if (Reaches(1, Moment.End)) Report(Messages.OnAttackChargeReady, toBattle: false);
    }

    void EnterAttack()
    {
        AttackNormalizedTime = 0;
        var speed = Blow.attackSpeed * HellFactor(1.15f);
        // In KillQTE the hero strikes at 0.88 of the blow's speed, and the combo flag is cleared
        // here so that the blow starts from 0, not 0.15.
        if (!fighter.IsBeast && IsInMode(GameplayTypes.KillQTE)) (speed, fighter.LastAttackIsCombo) = (Blow.attackSpeed * 0.88f, false);
        if (fighter.LastAttackIsCombo) Blend(Blow.AttackAnimInt, speed, 0.12f, from: 0.15f);
        else PlayAnew(Blow.AttackAnimInt, speed);
    }

    void WhileAttack()
    {
        if (!Shows(Blow.AttackAnimInt)) return;
        // Kept for the whole step, because a listener to one of these messages may change the
        // fighter's current move.
        var move = Blow;
        AttackNormalizedTime = Progress;
        if (move.effect >= 0 && Reaches(move.effectTime, Moment.Effect)) Owner.Send(Messages.OnBeastAttackEffect, move);
        if (Reaches(0.4f, Moment.Blade)) EffectsManager.Instance.OnPlayBladeEffect(fighter);
        if (move.throwTime >= 0 && Reaches(move.throwTime, Moment.Throw)) Ask(Messages.OnProjectileThrowRequest);
        // No Moment guards this: the battle's main beast is asked in each frame from 0.45 to 0.95
        // of the blow, not just once.
        if (!fighter.IsBeast && Progress is >= 0.45f and <= 0.95f) currentBattleData?.mainBeastGO.OrNone()?.Send(Messages.OnCheckBlock);
        // Whoever hears of a block or of the end may already begin something else.
        if (fsm.State == Attack && Reaches(1, Moment.End)) Report(Messages.OnAttackFinished);
    }

    void WhileAttackReturn()
    {
        if (fighter.CurrentAttackMove is { ammoReloadTime: >= 0 } move && Reaches(move.ammoReloadTime, Moment.Throw))
            Ask(Messages.OnProjectileReloadRequest);
        if (Reaches(0.9f, Moment.End)) Report(Messages.OnAttackReturnFinished, required: false);
    }

    /// <summary>
    /// Unlike Report, this tells the battle of a beast's projectile too, and it passes the fighter
    /// along to say whose it is.
    /// </summary>
    void Ask(Message<Character> forProjectile)
    {
        Owner.Send(forProjectile, fighter);
        Battle?.Send(forProjectile, fighter);
    }

    void EnterPowerAttackCharge()
    {
        if (Blow.crossFadeCharge) Blend(Blow.ChargeAnimInt, Blow.chargeSpeed, 0.15f);
        else Play(Blow.ChargeAnimInt, Blow.chargeSpeed);
    }

    /// <summary>
    /// Once the loop plays, Shows fails for the wind-up and this step falls silent, though the
    /// state stays PowerAttackCharge.
    /// </summary>
    void WhilePowerAttackCharge()
    {
        if (!Shows(Blow.ChargeAnimInt)) return;
        if (Reaches(0.25f, Moment.Entered)) Report(Messages.OnPowerAttackChargeEntered, toBattle: false, required: false);
        if (Reaches(0.39f, Moment.Ready)) Report(Messages.OnPowerAttackChargeReady, toBattle: false);
        // A listener to the reports above may have begun another state, and the loop must not play
        // over it.
        if (fsm.State == PowerAttackCharge && Reaches(1, Moment.End)) Play(powerAttackLoopInt, 1);
    }

    void EnterBeingBlocked()
    {
        if (fighter.IsBeast) Play(Blow.BeingBlockedAnimInt, Blow.beingBlockedSpeed);
        else if (fighter.beingBlockedData is { } recoil) Blend(recoil.AnimInt, recoil.animSpeed, 0.2f);
    }

    void WhileBeingBlocked()
    {
        if (!Shows(fighter.IsBeast ? Blow.BeingBlockedAnimInt : fighter.beingBlockedData?.AnimInt)) return;
        if (Blow.beingBlockedEffect >= 0 && Reaches(Blow.beingBlockedEffectTime, Moment.Effect))
            Owner.Send(Messages.OnBeastAttackbeingBlockedEffect, Blow);
        if (Reaches(0.9f, Moment.End)) Report(Messages.OnBeingBlockedFinished, toBattle: false);
    }
}
