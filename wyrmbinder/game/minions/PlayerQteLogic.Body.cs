/*
 * Answers the hero's notifications during a finishing game: a hit, a block or a special has begun
 * or ended, and he is moved on to his next state by a required message. Every handler first checks
 * Enabled and does nothing without it.
 */
using System.Numerics;
using Engine;

namespace Wyrmbinder;

// What the hero's body reports while a minion is being finished.
public sealed partial class PlayerQteLogic
{
    void OnHitStartNotify()
    {
        if (!Enabled || EffectsManager.Instance is not { } effects) return;
        Effects.AddCachedEffect(Hero.Position + Vector3.UnitY, effects.FX_Hit01, 2, true);
        effects.OnHitFlash();
    }

    void OnHitStartFinished()
    {
        if (Enabled) hitUnfreezeTime = Now;
    }

    void OnHitReturnFinished()
    {
        if (!Enabled) return;
        Fighter.CurrentHitData = null;
        Hero.Send("OnIdle", required: true);
    }

    void OnSpecialOneFinished()
    {
        if (Enabled) Hero.Send("OnIdle", required: true);
    }

    void OnBlockHitStartFinished()
    {
        if (Enabled) Hero.Send("OnBlockHitReturn", required: true);
    }

    void OnBlockReturnFinished()
    {
        if (!Enabled) return;
        // Only a block is cleared, so a move of another type that has become current in the
        // meantime is kept.
        if (Fighter.CurrentMove?.moveType == MoveData.MoveTypes.Block) Fighter.CurrentMove = null;
        Hero.Send("OnIdle", required: true);
    }

    void OnBlockLoopEntered() => OnStopBlocking();
    void OnBlockHitReturnFinished() => OnStopBlocking();

    /// <summary>
    /// Shared end of two ways out of a block: entering its loop, and finishing the return from a
    /// blocked hit.
    /// </summary>
    void OnStopBlocking()
    {
        if (!Enabled) return;
        stopBlockTime = -1;
        Hero.Send("OnStopBlockingChar", required: true);
    }
}
