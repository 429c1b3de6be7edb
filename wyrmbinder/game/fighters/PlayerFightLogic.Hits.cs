/*
 * Receives the blows of beasts and decides on damage, reaction and camera. OnNotifyHit first
 * breaks off what the hero was doing, then picks one of three ways: evading, shield or
 * unprotected. Each returns the HitData to play, and the first two also change the damage. Hurt
 * then applies it, and a death replaces the reaction with the heavy fall. The handlers below bring
 * the body back to idle, to the raised shield or out of the evade.
 */
using System.Numerics;
using Engine;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.Character;
using static Wyrmbinder.FightFeedback;
using static Wyrmbinder.GameplaysManager;
using static Wyrmbinder.MonsterSpawner;

namespace Wyrmbinder;

// A blow reaches the hero. What he is doing at that moment decides what it costs him.
public sealed partial class PlayerFightLogic
{
    const float PerfectBlock = 0.1488f, PerfectBlocksInRow = 0.24f;

    public HitData centerCenterHitData = null!, centerLeftHitData = null!, centerRightHitData = null!, leftLeftHitData = null!,
        rightRightHitData = null!, blockHitData = null!, heavyHitCenterData = null!;

    /// <summary>
    /// customShakeStrenght serves for one blow only: OnNotifyHit uses it if it is 0 or more and
    /// then sets it back to -1.
    /// </summary>
    float hitUnfreezeTime = -1, lastPerfectBlockTime = -1, customShakeStrenght = -1;
    bool hitWhileEvading;

    public bool HitWhileEvading => hitWhileEvading;

    void OnSetCustomShakeStrenght(float strength) => customShakeStrenght = strength;
    void OnCancelFreezeTime() => hitUnfreezeTime = -1;

    void OnNotifyHit(HitByBeastData hit)
    {
        if (fighter.IsDead) return;
        var blow = hit.hitByMove;
        var isHeavy = blow.hitType == HitTypes.Heavy;
        // With the stamp off, TryToEvade cannot end the evade in the middle of the reaction.
        // OnHitReturnFinished does that afterwards.
        evadeLoopStartTime = -1;
        DropCharge();

        Shake(GetShakeForHitDir(blow.hitDirection), customShakeStrenght >= 0 ? customShakeStrenght : isHeavy ? 0.6f : 0.5f, 0.36f);
        customShakeStrenght = -1;
        var damage = IsInTutorial ? 0 : isHeavy ? Battle.BeastHeavyDamage : Battle.BeastNormalDamage;

        // Kept in a field because OnHitReturnFinished needs to know it when the reaction is over,
        // long after this call.
        hitWhileEvading = fighter.IsEvadingStrict;
        HitData reaction;
        if (hitWhileEvading) reaction = TakeWhileEvading(blow, ref damage);
        else if (fighter.IsBlocking) reaction = TakeWithShield(hit, ref damage);
        else reaction = TakeInFull(hit);

        // A blow that the shield stops whole never gets to Hurt, so it cannot poison either.
        if (damage > 0) Hurt(damage, hit.characterComp);
        // Has to come after Hurt, since it asks whether this very blow was deadly.
        if (fighter.IsDead)
        {
            reaction = heavyHitCenterData;
            FallDown(isHeard: !isHeavy);
        }
        Owner.Send(Messages.OnHit, reaction, required: true);
    }

    HitData TakeWhileEvading(AttackMoveData blow, ref float damage)
    {
        var isHopeless = blow.correctEvade == EvadeDirections.None;
        TellPlayer(isHopeless ? "cannot_evade" : "wrong_evade", bad: true);
        // A wrong side costs a fifth more, 60 instead of 50. Where no evade would have helped, the
        // damage stays as it is.
        if (!isHopeless) damage *= 1.2f;
        MoveCamera(default, new(0, 0, -0.4f), EasingTypes.Lerp, 0.4f);
        Suffer();
        return fighter.EvadingDir == EvadeDirections.Left ? leftLeftHitData : rightRightHitData;
    }

    HitData TakeInFull(HitByBeastData hit)
    {
        var blow = hit.hitByMove;
        Rules.Send(Messages.StopComboCounter, required: true);
        if (blow.hitType == HitTypes.Heavy)
        {
            MoveCamera(default, blow.sourceOffsetHeavyHit, EasingTypes.Lerp, 0.4f);
            Owner.Send(Messages.PlayerFalls);
        }
        else CountKick(blow);
        hit.beastGO.OrNone()?.Send(Messages.OnHasHitPlayer, required: true);
        Suffer();
        // The order of the cases decides. Heavy goes before the sides, and right before left: a
        // blow with Left first and Right second gives centerRightHitData.
        return blow switch
        {
            { hitType: HitTypes.Heavy } => heavyHitCenterData,
            { firstHitZone: EvadeDirections.Right } or { secondHitZone: EvadeDirections.Right } => centerRightHitData,
            { firstHitZone: EvadeDirections.Left } or { secondHitZone: EvadeDirections.Left } => centerLeftHitData,
            _ => centerCenterHitData,
        };
    }

    void Suffer()
    {
        Owner.Send(Messages.PlayHitSuffer);
        Rules.Send(Messages.OnPlayerBeingHit, required: true);
    }

    void Hurt(float damage, Character? attacker)
    {
        // A minion's blow does not poison, while an attacker of null is treated like a beast. This
        // comes before the armour, so even a blow that loses all its damage there can still
        // poison.
        if (attacker is not { IsMinion: true } && GameplaysManager.Instance.CurrentPlayerStatus == PlayerStatusChanges.normal
            && Battle is { statusAbility: PlayerStatusChanges.poisoned } battle && Chance.Range(0f, 100f) >= battle.statusTriggerChance)
            Rules.Send(Messages.OnPlayerStatusChange, PlayerStatusChanges.poisoned, required: true);
        // Armour takes away from a blow, but never heals.
        damage = Math.Max(damage - AmuletOfIron.value1, 0);
        // The fraction is cut off and not rounded: 12.9 becomes 12.
        Owner.Send(Messages.OnHealthDamage, (int)damage, required: true);
    }

    void FallDown(bool isHeard)
    {
        MoveCamera(new(0, -0.2f, 0), new(0, -0.55f, -0.75f), EasingTypes.Lerp, 0.4f);
        if (isHeard) Owner.Send(Messages.PlayerFalls);
        ForgetGuard();
    }

    /// <summary>
    /// Death without a blow, so OnNotifyHit is not involved and its steps are repeated here: the
    /// charge is dropped, the guard forgotten and the heavy fall played.
    /// </summary>
    void OnStatusKillPlayer()
    {
        fightCamera.UnlockTargetAndSourceMovements();
        DropCharge();
        FallDown(isHeard: true);
        Owner.Send(Messages.OnHit, heavyHitCenterData, required: true);
    }

    void OnHitStartNotify()
    {
        if (!Enabled) return;
        EffectsManager.Instance.OnPlayerHitEffect(fighter);
        EffectsManager.Instance.OnHitFlash();
    }

    void OnHitStartFinished()
    {
        if (Enabled) hitUnfreezeTime = Now + body.Hit.freezeTime;
    }

    void OnBlockHitStartFinished() => OnHitStartFinished();

    void OnHitReturnFinished()
    {
        if (!Enabled) return;
        ResetCamera();
        // StopEvade sends OnStopEvading in place of OnIdle, so the interrupted evade goes through
        // its own ending.
        if (hitWhileEvading) StopEvade();
        else Owner.Send(Messages.OnIdle, required: true);
        fighter.CurrentHitData = null;
    }

    void OnBlockHitReturnFinished()
    {
        // If the button is still down, the shield goes back to its held pose instead of dropping.
        if (Enabled) Owner.Send(blockReleased ? Messages.OnIdle : Messages.OnStartBlockLoop, required: true);
    }
}
