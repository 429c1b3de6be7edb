/*
 * Turns swipes and presses of the sword button into cuts and carries each one from the wish to the
 * end of its way back. OnSwipeRequest and OnSwordRequest choose a cut, and OnAttackRequest stamps
 * it and calls TryToAttack, which starts it or leaves the stamp for a later call. TryToAttack also
 * begins the charge, lets the charged blow go and draws the blade back, so its order of checks
 * matters. The stamps and the three flags of the charge are shared with the heavy blow, and
 * ForgetAttack clears them together.
 */
using System.Numerics;
using Engine;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.FightFeedback;
using static Wyrmbinder.PlayerInputs;

namespace Wyrmbinder;

// The hero strikes. What the player asks for waits for a moment until the body can follow, and is then forgotten.
public sealed partial class PlayerFightLogic
{
    /// <summary>How long a wish to strike is remembered.</summary>
    const float AttackIsRemembered = 0.4f;

    public MoveData attackLeftToRightData = null!, attackDownToRightData = null!, attackLeftToDownData = null!, attackDownToUpData = null!;
    public MoveData attackRightToLeftData = null!, attackDownToleftData = null!, attackRightToDownData = null!, attackUpToDownData = null!;

    float lastAttackRequestTime = -1, attackUnFreezeTime = -1, lastSwordPressTime = -1, lastSwordReleaseTime = -1;
    PlayerAttackTypes lastAttackRequestType;

    void OnSwipeRequest(SwipeDirections swipe)
    {
        // In the tutorial a swipe starts nothing here, while the sword button has no such check.
        if (Enabled && !IsInTutorial) OnAttackRequest(AttackOf(swipe));
    }

    /// <summary>The cut that follows the finger.</summary>
    public static PlayerAttackTypes AttackOf(SwipeDirections swipe) => swipe switch
    {
        SwipeDirections.Right => PlayerAttackTypes.leftToRight,
        SwipeDirections.Up => PlayerAttackTypes.downUp,
        SwipeDirections.Down => PlayerAttackTypes.UpDown,
        SwipeDirections.ToUpRight => PlayerAttackTypes.leftToUp,
        SwipeDirections.ToUpLeft => PlayerAttackTypes.rightToUp,
        SwipeDirections.ToDownRight => PlayerAttackTypes.leftToDown,
        SwipeDirections.ToDownLeft => PlayerAttackTypes.rightToDown,
        _ => PlayerAttackTypes.rightToLeft,
    };

    /// <summary>
    /// Goes by the cut and not by the names of the fields, which differ for two of them: leftToUp
    /// uses attackDownToRightData, and rightToUp uses attackDownToleftData. A value outside the
    /// eight cuts throws.
    /// </summary>
    public MoveData MoveOf(PlayerAttackTypes attack) => attack switch
    {
        PlayerAttackTypes.leftToRight => attackLeftToRightData,
        PlayerAttackTypes.leftToUp => attackDownToRightData,
        PlayerAttackTypes.leftToDown => attackLeftToDownData,
        PlayerAttackTypes.downUp => attackDownToUpData,
        PlayerAttackTypes.UpDown => attackUpToDownData,
        PlayerAttackTypes.rightToLeft => attackRightToLeftData,
        PlayerAttackTypes.rightToUp => attackDownToleftData,
        PlayerAttackTypes.rightToDown => attackRightToDownData,
        _ => throw new ArgumentOutOfRangeException(nameof(attack), attack, "He has no such cut."),
    };

    /// <summary>A cut for the sword button. The one from below is not among them.</summary>
    public static PlayerAttackTypes GetRandomAttackDirection() => Chance.Range(0, 7) switch
    {
        0 => PlayerAttackTypes.leftToRight,
        1 => PlayerAttackTypes.leftToUp,
        2 => PlayerAttackTypes.leftToDown,
        3 => PlayerAttackTypes.rightToLeft,
        4 => PlayerAttackTypes.UpDown,
        5 => PlayerAttackTypes.rightToUp,
        _ => PlayerAttackTypes.rightToDown,
    };

    /// <summary>The cut that begins where another one ends.</summary>
    public static PlayerAttackTypes GetNaturalAttackDirection(PlayerAttackTypes prevAttack) => prevAttack switch
    {
        PlayerAttackTypes.leftToRight => PlayerAttackTypes.rightToLeft,
        PlayerAttackTypes.leftToUp => PlayerAttackTypes.rightToDown,
        PlayerAttackTypes.leftToDown => PlayerAttackTypes.rightToUp,
        PlayerAttackTypes.downUp => PlayerAttackTypes.UpDown,
        PlayerAttackTypes.UpDown => PlayerAttackTypes.downUp,
        PlayerAttackTypes.rightToUp => PlayerAttackTypes.leftToDown,
        PlayerAttackTypes.rightToDown => PlayerAttackTypes.leftToUp,
        _ => PlayerAttackTypes.leftToRight,
    };

    void OnSwordRequest()
    {
        // A second finger must not make him forget that his blow is ready: he would hold it for ever.
        if (isHoldingAttack && powerAttackChargeReady) return;
        var attack = GetRandomAttackDirection();
        // The same cut is not asked for twice running: if leftToRight is drawn after leftToRight,
        // rightToLeft takes its place. This is also how the button can reach downUp, when UpDown
        // is drawn twice.
        if (attack == lastAttackRequestType) attack = GetNaturalAttackDirection(attack);
        (lastSwordReleaseTime, lastSwordPressTime) = (-1, Now);
        // A release left over from an earlier press would otherwise let the next charged blow go
        // as soon as it is ready.
        powerAttackReleaseRequest = powerAttackChargeReady = false;
        // The press asks for a plain cut at once. Its stamp in lastSwordPressTime stays, so a
        // button that is still down later can turn into a charge.
        OnAttackRequest(attack);
    }

    void OnSwordRelease()
    {
        (lastSwordPressTime, lastSwordReleaseTime) = (-1, Now);
        // Letting go only counts once the charge has begun. After a short tap the plain cut is all
        // there is.
        powerAttackReleaseRequest |= isHoldingAttack;
    }

    void OnAttackRequest(PlayerAttackTypes attack)
    {
        (lastAttackRequestTime, lastAttackRequestType) = (Now, attack);
        TryToAttack();
    }

    /// <summary>
    /// Works through the waiting steps in order: draw the blade back, begin a charge, release a
    /// charged blow, and only then start a plain cut. It can be called again and again, as each
    /// step checks its own stamp or flag.
    /// </summary>
    void TryToAttack()
    {
        if (!Enabled || fighter.IsDead) return;
        if (attackUnFreezeTime.IsDue()) Owner.Send(Messages.OnStartAttackReturnAnim, required: true);
        if (MustCharge) StartCharge();
        // Both flags are needed. If the button is released before the charge is ready, the request
        // stays set and the blow starts on the first call after OnPowerAttackChargeReady.
        if (powerAttackReleaseRequest && powerAttackChargeReady) StartPowerAttack();

        // A charged blow that has just started has cleared the request through ForgetAttack, so no
        // plain cut can follow it in the same call.
        if (lastAttackRequestTime <= 0 || isHoldingAttack) return;
        // A wish stamped at 10.0 is still tried at 10.3 and dropped at 10.5. Without this, an old
        // press would set off a cut long after the player has given up on it.
        if (Now - lastAttackRequestTime > AttackIsRemembered) lastAttackRequestTime = -1;
        else if (CanStrike) StartAttack();
    }

    /// <summary>A blow that is asked for now begins at once.</summary>
    public bool CanStrike => !fighter.IsDead && (CanFollowOn(0.15f) || body.IsBlockingAnim || body.IsNearIdle(0.75f));

    /// <summary>The last blow is being drawn back. A charged one is heavier, and takes some of that way first.</summary>
    bool CanFollowOn(float afterCharged) => fighter.PowerChargeLevel < 0 ? body.IsAttackReturnAnim : body.IsEndingAttack(afterCharged);

    /// <summary>
    /// Needs lastAttackRequestType to be set. The move and the charge level are written before
    /// OnStartNewMove goes out, since that message carries neither.
    /// </summary>
    void StartAttack()
    {
        fighter.LastAttackIsCombo = false;
        fighter.CurrentMove = MoveOf(lastAttackRequestType);
        // Below 0 means a plain blow, which CanFollowOn and CanBreakOff rely on. A charged one has
        // 0 to 3.
        fighter.PowerChargeLevel = -1;
        // The wish is used up here, or it would start the cut again. Clearing blockLoopStartTime
        // keeps MustLowerShield from breaking into the cut.
        lastAttackRequestTime = attackUnFreezeTime = blockLoopStartTime = -1;
        if (body.IsEndingHit) ResetCamera();
        Owner.Send(Messages.PlaySwordSwish, true);
        BeastObject?.Send(Messages.OnNotifyPlayerStartAttack, required: true);
        Owner.Send(Messages.OnStartNewMove, required: true);
    }

    /// <summary>
    /// The forward part of the cut is done, and here the beast learns of it. The way back waits for
    /// 0.1 seconds, until TryToAttack finds attackUnFreezeTime due.
    /// </summary>
    void OnAttackFinished()
    {
        // A blow released at level 0 does not count as charged for the lesson.
        if (fighter.PowerChargeLevel > 0) TellTutorial("ChargedAttack_Tutorial", Messages.ChargedAttackedInTutorial);
        attackUnFreezeTime = Now + 0.1f;
        if (fighter.CurrentAttackMove is { } blow) BeastObject?.Send(Messages.OnNotifyHit, blow, required: true);
        Owner.Send(Messages.PlayHitEnemySound);
        TellTutorial("Attack_Tutorial", Messages.AttackedInTutorial);
    }

    void OnAttackReturnFinished()
    {
        Owner.Send(Messages.OnIdle, required: true);
        ResetCamera();
    }

    /// <summary>The beast has caught the blow.</summary>
    void OnBeingBlocked()
    {
        Shake(ShakeTypes.Random, 0.5f, 0.38f);
        Owner.Send(Messages.DisableSwordChargeFX);
        Owner.Send(Messages.OnBeingBlockedAnim, required: true);
    }

    void OnBeingBlockedFinished() => Owner.Send(Messages.OnIdle, required: true);

    /// <summary>
    /// Leaves fighter.PowerChargeLevel alone on purpose: StartPowerAttack calls this before the
    /// blow lands, and OnAttackFinished still has to read the level.
    /// </summary>
    void ForgetAttack()
    {
        lastAttackRequestTime = attackUnFreezeTime = lastSwordPressTime = lastSwordReleaseTime = powerReadyStartTime = -1;
        isHoldingAttack = powerAttackReleaseRequest = powerAttackChargeReady = false;
    }
}
