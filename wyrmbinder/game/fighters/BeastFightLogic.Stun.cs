using Engine;
using static Wyrmbinder.FightFeedback;

namespace Wyrmbinder;

// Evades and blocks wear the beast out, until it reels.
public sealed partial class BeastFightLogic
{
    const float StunSeconds = 4;
    /// <summary>How fast the world goes while it waits for the end of the blow that has worn the beast out.</summary>
    const float WaitingSpeed = 0.3f;

    float stunRequestTime = -1, stunEndTime = -1;
    bool justBrokenShield, stunDamageDone, rallentyStarted;
    /// <summary>The player has yet to be told that it reels.</summary>
    bool mustInviteHero;

    bool IsWornOut => stunRequestTime >= 0;

    public void NotifyJustBrokenShield() => justBrokenShield = true;

    /// <summary>Once in a blow, and not within a chain.</summary>
    void DamageStunEnergy(AttackMoveData evaded)
    {
        if (stunDamageDone || evaded.attackReturnAnim == "") return;
        stunDamageDone = true;
        Owner.Send(Messages.OnStunDamage, GameplaysManager.Instance.evadeStunDamage, required: true);
        HeroObject.Send(Messages.OnHasDoneStunDamage);
        if (IsWornOut) return;
        SlowDown(0.16f, 0.8f, 0.55f);
        SlowDown(0.5f, 0.55f, 1);
    }

    /// <summary>It is worn out. Everything slows down, so that the player sees it coming; it reels when its blow is over.</summary>
    void OnNotifyStun()
    {
        if (fighter.IsStunned) return;
        stunRequestTime = Now;
        fighter.WillBeStunned = true;
        mustInviteHero = !justBrokenShield;
        justBrokenShield = false;
        HeroObject.Send(Messages.OnPlayRallentySound);
        CameraManager.Instance.EndShakeImmediately();
        Owner.Send(Messages.ForceStopFreeze, required: true);
        if (rallentyStarted) return;
        rallentyStarted = true;
        SlowDown(0.16f, 0.8f, 0.1f);
        SlowDown(0.51f, 0.1f, 0.1f);
        SlowDown(0.16f, 0.1f, WaitingSpeed);
    }

    void EndSlowMotion(float seconds)
    {
        if (rallentyStarted) SlowDown(seconds, WaitingSpeed, 1);
        rallentyStarted = false;
    }

    void StartStun()
    {
        Owner.Send(Messages.OnStunned, 1.25f, required: true);
        (stunRequestTime, stunEndTime) = (-1, Now + StunSeconds);
    }

    /// <summary>As soon as he can follow that. Who draws back already has seen it himself.</summary>
    void InviteHero()
    {
        if (!mustInviteHero) return;
        var hero = HeroObject.Need<PlayerFightLogic>();
        if (hero.IsHoldingAttack) mustInviteHero = false;
        else if (hero.CanStrike) mustInviteHero = !TellPlayer("beast_stunned", bad: false);
    }

    /// <summary>Its last strength goes into a blow that lands.</summary>
    void CollapseInBlow()
    {
        animAttackReturnStartTime = -1;
        ReleaseCamera();
        StartStun();
        Owner.Send(Messages.OnStunned, 1.55f, required: true);
        Owner.Send(Messages.OnFreezeAnimation, 0.08f, required: true);
        Owner.Send(Messages.DisableHandTrail);
        SlowDown(0.5f, WaitingSpeed, 1);
        rallentyStarted = false;
    }

    void EndStun()
    {
        var isSpecial = body.IsSpecialStunned;
        schedule.HasReeled();
        // The blow that it was worn out in is done: otherwise who answers well would see that again and again.
        if (blockMoveData != null) ForceBlockSimple();
        Owner.Send(Messages.OnEndStunned, required: true);
        // A stun with a way out reports its end by itself.
        if (blockMoveData == null && !isSpecial) OnAttackReturnFinished();
    }

    static void SlowDown(float seconds, float from, float to) => InterpolatedTimeEffects.Instance.AddInterpEffect(seconds, from, to);
}
