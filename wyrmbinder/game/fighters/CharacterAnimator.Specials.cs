/*
 * Fills the state machine, blows and defence included, and runs idle, special moves and stuns. A
 * special plays its first animation, and SpecialOne may add an effect, a shake and a second
 * animation before it is over. A stun with an intro is a sequence of intro, loop and outro within
 * one state, steered by two flags. A special move must be set before its command, since Special
 * throws without it; idle and stun play nothing when their data are missing.
 */
using Engine;
using static Wyrmbinder.CharacterAnimator.AnimState;

namespace Wyrmbinder;

// How the body idles, reels, and does what belongs to no exchange of blows.
public sealed partial class CharacterAnimator
{
    /// <summary>
    /// The first is the wish to end the stun, set by OnEndStunned and taken up in the next frame
    /// step; the second says that the outro is running.
    /// </summary>
    bool mustEndSpecialStun, isStunEnding;

    SpecialMoveData Special =>
        fighter.CurrentSpecialMove ?? throw new InvalidOperationException($"{Owner.Name} is asked for a special move and has none.");

    void AddStates()
    {
        Add(AnimState.Void, null);
        Add(Idle, static a => a.EnterIdle());
        AddBlows();
        AddDefence();
        Add(SpecialOne, static a => a.EnterSpecialOne(), static a => a.WhileSpecialOne());
        Add(SpecialTwo, static a => a.BeginSpecial(), static a => a.WhileOtherSpecial(Messages.OnSpecialTwoFinished));
        Add(SpecialThree, static a => a.BeginSpecial(), static a => a.WhileOtherSpecial(Messages.OnSpecialThreeFinished));
        // Leaving the stun in any way clears the flag; otherwise a later OnEndStunned would wait
        // for an outro that no frame step plays.
        Add(Stunned, static a => a.EnterStunned(), static a => a.WhileStunned(), static a => a.IsSpecialStunned = false);
        Add(Resist, static a => a.Blend(a.Special.FirstAnimInt, 1, 0.2f));
        Add(PumpIdle, static a =>
        {
            Log.Info($"pump idle enter {a.Special}");
            // CrossFade called directly keeps the animator's present speed, where Blend would set
            // one.
            a.animatorComp.CrossFade(a.Special.FirstAnimInt, 0.2f);
        });
        Add(Pump, static a => a.animatorComp.CrossFade(a.Special.FirstAnimInt, 0.2f));
        Add(SpecialLayerOne, static a => a.EnterSpecialLayerOne());
    }

    void EnterIdle()
    {
        if (fighter.CurrentIdleData is { } idle)
        {
            if (isIdleInstant)
            {
                Play(idle.AnimInt, idle.animSpeed);
                animatorComp.Evaluate();
            }
            else Blend(idle.AnimInt, idle.animSpeed, 0.2f);
        }
        isIdleInstant = false;
    }

    void BeginSpecial()
    {
        if (Special.crossFadeFirst) Blend(Special.FirstAnimInt, Special.firstAnimSpeed, Special.crossFadeFirstTime);
        else PlayAnew(Special.FirstAnimInt, Special.firstAnimSpeed);
    }

    void EnterSpecialOne()
    {
        BeginSpecial();
        // A time of 0 or less means at once. The frame step takes only times above 0, so effect
        // and shake come once each, here or there.
        if (Special.FxPrefab != null && Special.FxAtNormTime <= 0) ShowEffect();
        if (Special.shakeType != CameraManager.ShakeTypes.None && Special.shakeNormTime <= 0) ShakeCamera();
    }

    void WhileSpecialOne()
    {
        if (!Shows(Special.FirstAnimInt)) return;
        if (Special.FxPrefab != null && Special.FxAtNormTime > 0 && Reaches(Special.FxAtNormTime, Moment.Effect)) ShowEffect();
        if (Special.shakeType != CameraManager.ShakeTypes.None && Special.shakeNormTime > 0 && Reaches(Special.shakeNormTime, Moment.Shake))
            ShakeCamera();

        var hasSecond = Special.secondAnimName != "";
        // A looping animation has no end here and runs until a command. A first one with a second
        // behind it plays out to 1, a lone one ends at 0.9. The end of the second is not reported,
        // as Shows then fails above.
        if (animatorComp.Current.Loops || !Reaches(hasSecond ? 1 : 0.9f, Moment.End)) return;
        if (!hasSecond) EndSpecial(Messages.OnSpecialOneFinished, toBattle: true);
        else if (Special.crossFadeSecond) Blend(Special.SecondAnimInt, Special.secondAnimSpeed, Special.crossFadeSecondTime);
        else PlayAnew(Special.SecondAnimInt, Special.secondAnimSpeed);
    }

    void WhileOtherSpecial(Message report)
    {
        if (Shows(Special.FirstAnimInt) && !animatorComp.Current.Loops && Reaches(0.9f, Moment.End)) EndSpecial(report, toBattle: false);
    }

    void EndSpecial(Message report, bool toBattle)
    {
        // A move that finishes to idle sends no report, so nobody should wait for one.
        if (Special.finishToIdle) OnIdle();
        else Report(report, toBattle);
    }

    void ShowEffect() => Effects.AddCachedEffect(Owner.PointToWorld(Special.fxLocalOffset), Special.FxPrefab!, 5, true);

    void ShakeCamera() =>
        FightFeedback.Shake(Special.shakeType, Special.shakeIntensity, Special.shakeDuration,
            Special.shakeSmoothStart, Special.shakeSmoothEnd);

    void EnterStunned()
    {
        (mustEndSpecialStun, isStunEnding) = (false, false);
        if (fighter.stunAnimData is not { } stun) return;
        IsSpecialStunned = stun.introAnimName != "";
        if (IsSpecialStunned) Blend(stun.AnimIntroInt, stun.introSpeed, stunCrossSpeed);
        else Blend(stun.AnimInt, stun.animSpeed, stunCrossSpeed);
    }

    void WhileStunned()
    {
        if (!IsSpecialStunned || fighter.stunAnimData is not { } stun) return;
        // Asked first, so a stun that is ended during its intro goes straight to the outro and
        // skips the loop.
        if (mustEndSpecialStun)
        {
            (mustEndSpecialStun, isStunEnding) = (false, true);
            Blend(stun.AnimOutroInt, stun.outroAnimSpeed, 0.2f);
        }
        else if (isStunEnding)
        {
            // The intro is marked as Entered so that End is still free for the outro: marks are
            // wiped only when a state is entered.
            if (!Shows(stun.AnimOutroInt) || !Reaches(0.9f, Moment.End)) return;
            isStunEnding = false;
            Report(Messages.OnAttackReturnFinished, toBattle: false, required: false);
        }
        else if (Shows(stun.AnimIntroInt) && Reaches(1, Moment.Entered)) Play(stun.AnimInt, stun.animSpeed);
    }

    // The body swims on while its jaws hold their last pose until they are faded in.
    void EnterSpecialLayerOne()
    {
        animatorComp.CrossFade(Special.FirstAnimInt, 0.2f);
        if (fighter.CurrentLayerOneSpecialMove is { } upper) animatorComp.Overlay.Play(upper.FirstAnimInt, 1);
        animatorComp.Overlay.Weight = 0;
    }
}
