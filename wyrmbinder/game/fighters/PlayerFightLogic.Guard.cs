/*
 * Handles the shield and the side step, each from a remembered wish to its way back. Requests only
 * leave a stamp and a flag for the button; TryToBlock and TryToEvade then start the move when the
 * body allows it, or end it when its time is over. The loop stamps, set when the body enters the
 * held pose, decide how long that pose lasts. Starting an evade switches the shield's stamp off,
 * so the two do not end each other.
 */
using Engine;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.Character;

namespace Wyrmbinder;

// The hero raises his shield, or steps aside, for as long as the button is held.
public sealed partial class PlayerFightLogic
{
    /// <summary>How long the wish for either is remembered.</summary>
    const float BlockIsRemembered = 0.31f, EvadeIsRemembered = 0.36f;

    public MoveData playerBlockMoveData = null!, playerEvadeLeftMoveData = null!, playerEvadeRightMoveData = null!;

    float lastBlockRequestTime = -1, lastBlockInputTime = -1, blockLoopStartTime = -1, lastEvadeRequestTime = -1, evadeLoopStartTime = -1;
    bool blockReleased = true, isPressingEvadeLeft, isPressingEvadeRight;
    EvadeDirections requestEvadeDir, currentEvadeDir;

    /// <summary>
    /// A short tap is remembered for 0.31 seconds, a held button for as long as it is down.
    /// RaiseShield clears the stamp, so one press raises the shield once.
    /// </summary>
    bool WantsToBlock => lastBlockRequestTime >= 0 && (Now - lastBlockRequestTime < BlockIsRemembered || !blockReleased);
    bool CanBlock => !isHoldingAttack && !fighter.IsDead && (CanFollowOn(0.25f) || fighter.IsNearIdle(0.5f) || CanBreakOff);
    /// <summary>
    /// The shield stays up for at least 0.12 seconds, however short the tap, and is not lowered
    /// while it is taking a blow.
    /// </summary>
    bool MustLowerShield => blockLoopStartTime > 0 && blockReleased && !body.IsBlockHitAnim && Now - blockLoopStartTime >= 0.12f;

    bool WantsToEvade =>
        lastEvadeRequestTime >= 0 && (Now - lastEvadeRequestTime < EvadeIsRemembered || isPressingEvadeLeft || isPressingEvadeRight);
    bool CanEvade => !fighter.IsDead
        && (CanFollowOn(0.28f) || body.IsIdle || body.IsEndingBlock || body.IsEndingHit || CanBreakOff || body.IsBlockHitReturnFinished);

    /// <summary>A plain blow can be given up in its beginning, a charged one never.</summary>
    bool CanBreakOff => body.IsJustAttacking && fighter.PowerChargeLevel < 0;

    void OnBlockRequest()
    {
        if (!Enabled) return;
        // Two stamps for one press: RaiseShield clears the first, while the second remains for
        // TakeWithShield to measure a perfect block.
        lastBlockRequestTime = lastBlockInputTime = Now;
        blockReleased = false;
    }

    void OnBlockRelease()
    {
        if (!Enabled || fighter.IsDead) return;
        if (fighter.IsBlocking) ResetCamera(0.8f);
        blockReleased = true;
    }

    /// <returns>True if he raises his shield.</returns>
    bool TryToBlock()
    {
        if (WantsToBlock && CanBlock)
        {
            RaiseShield();
            return true;
        }
        // Reached when no shield is raised in this call, so a new wish goes before the lowering of
        // an old one.
        if (MustLowerShield) LowerShield();
        return false;
    }

    void RaiseShield()
    {
        lastBlockRequestTime = -1;
        fighter.Perform(playerBlockMoveData);
        Owner.Send(Messages.PlayRaiseShieldSound);
        MoveCamera(default, new(0, -0.1f, 0.3f), EasingTypes.EaseOutCubic, 1.4f);
    }

    void LowerShield()
    {
        blockLoopStartTime = -1;
        Owner.Send(Messages.OnStopBlockingChar, required: true);
    }

    void OnBlockLoopEntered()
    {
        if (Enabled) blockLoopStartTime = Now;
    }

    void OnBlockReturnFinished()
    {
        if (!Enabled) return;
        // Another move may have taken the block's place by now, and that one must not be wiped
        // out.
        if (fighter.CurrentMove is { moveType: MoveData.MoveTypes.Block }) fighter.CurrentMove = null;
        Owner.Send(Messages.OnIdle, required: true);
    }

    void OnEvadeRequest(EvadeDirections side)
    {
        (requestEvadeDir, lastEvadeRequestTime) = (side, Now);
        Press(side, true);
    }

    void OnEvadeRelease(EvadeDirections side) => Press(side, false);

    void Press(EvadeDirections side, bool isDown)
    {
        if (side == EvadeDirections.Left) isPressingEvadeLeft = isDown;
        if (side == EvadeDirections.Right) isPressingEvadeRight = isDown;
    }

    bool IsHeld(EvadeDirections side) => side switch
    {
        EvadeDirections.Left => isPressingEvadeLeft,
        EvadeDirections.Right => isPressingEvadeRight,
        _ => true,
    };

    void TryToEvade()
    {
        if (WantsToEvade && CanEvade)
        {
            StartEvade();
            return;
        }
        if (evadeLoopStartTime <= 0) return;
        // A held evade lasts up to 0.63 seconds and a released one 0.18, or 0.1 while IsRallenty
        // is true. Letting go after 0.3 seconds therefore ends it on the next call.
        var longest = IsHeld(currentEvadeDir) ? 0.63f : InterpolatedTimeEffects.IsRallenty() ? 0.1f : 0.18f;
        if (Now - evadeLoopStartTime > longest) StopEvade();
    }

    /// <summary>
    /// Takes the side from the last request. The move is set before OnStartNewMove is sent, because
    /// the message does not carry it.
    /// </summary>
    void StartEvade()
    {
        (currentEvadeDir, blockLoopStartTime) = (requestEvadeDir, -1);
        fighter.CurrentMove = currentEvadeDir == EvadeDirections.Right ? playerEvadeRightMoveData : playerEvadeLeftMoveData;
        // A button that stays down asks again as soon as this evade is over.
        if (!IsHeld(currentEvadeDir)) lastEvadeRequestTime = -1;

        // The camera follows an evade that counts, and only nods at others.
        var isInTime = Beast is { IsAttackingReady: true, CurrentAttackMove.correctEvade: var correct }
            && (correct == currentEvadeDir || correct == EvadeDirections.LeftOrRight);
        // The sign gives the side and the size tells whether it counts. Left in time gives 1 and
        // shifts the first offset by 0.42; right at the wrong moment gives -0.4 and shifts it by
        // -0.168.
        var way = (isInTime ? 1 : 0.4f) * (currentEvadeDir == EvadeDirections.Left ? 1 : -1);
        MoveCamera(new(0.42f * way, 0, 0), new(-0.36f * way, 0, 0.1f), EasingTypes.EaseInOutCubic, 0.4f);
        Owner.Send(Messages.OnStartNewMove, required: true);
        Owner.Send(Messages.PlayEvade);
    }

    /// <summary>
    /// Ends the held pose, either when its time is up or after a hit taken while evading. Both
    /// sides count as released from here on, even if a finger is still down.
    /// </summary>
    void StopEvade()
    {
        evadeLoopStartTime = -1;
        ResetCamera();
        Owner.Send(Messages.OnStopEvading, required: true);
        isPressingEvadeLeft = isPressingEvadeRight = false;
    }

    void OnEvadeLoopEntered() => evadeLoopStartTime = Now;

    void OnEvadeReturnFinished()
    {
        if (!Enabled) return;
        if (fighter.CurrentMove is { moveType: MoveData.MoveTypes.Evade }) fighter.CurrentMove = null;
        Owner.Send(Messages.OnIdle, required: true);
    }

    /// <summary>Buttons that are hidden under the finger are never released.</summary>
    void ForgetGuard()
    {
        lastBlockRequestTime = blockLoopStartTime = lastEvadeRequestTime = evadeLoopStartTime = -1;
        (blockReleased, isPressingEvadeLeft, isPressingEvadeRight) = (true, false, false);
    }
}
