using System.Numerics;
using Engine;
using static Wyrmbinder.PlayerFightLogic;

namespace Wyrmbinder;

/// <summary>
/// An enemy's side of a part of a battle that is not the duel. It is one routine, which lives as long as its mode: however that
/// ends, no prompt stays on the screen and the world does not stay slow.
/// </summary>
public abstract class EncounterLogic : Logic
{
    /// <summary>What a tapped flying button calls.</summary>
    protected const string Tapped = "Signal_OnSnowballButtonPressed";

    protected Character fighter = null!;

    float windowEndTime = -1;
    bool isRunning, hasSlowed;

    protected static Character Hero => GameManager.Instance.playerGO.Need<Character>();
    protected static GameAudioManager Sounds => GameAudioManager.Instance;
    protected BattleData Battle => fighter.CurrentBattleData.Needed();

    protected float WindowEndTime => windowEndTime;
    protected bool IsWindowOpen => windowEndTime >= 0;
    protected virtual bool TakesPart => true;

    protected abstract IEnumerator<Wait> Play();

    /// <summary>Puts away what only this encounter has brought out.</summary>
    protected virtual void TidyUp() { }

    protected override void WhenCreated() => (characterGO, fighter) = (Owner, Need<Character>());

    protected sealed override void WhenEnabled()
    {
        isRunning = TakesPart;
        if (isRunning) Start(Play());
        else Enabled = false;
    }

    protected sealed override void WhenDisabled()
    {
        if (!isRunning) return;
        StopRoutines();
        HidePrompts();
        if (hasSlowed) InterpolatedTimeEffects.IfAny?.ReturnToNormal(0.1f);
        (isRunning, hasSlowed, windowEndTime) = (false, false, -1);
        TidyUp();
    }

    /// <summary>The time that the player has to answer, however slow the world is.</summary>
    protected Wait Window(float seconds)
    {
        EndWindowIn(seconds);
        return Wait.Until(() =>
        {
            if (Unslowed.Now >= windowEndTime) windowEndTime = -1;
            return !IsWindowOpen;
        });
    }

    protected void EndWindowIn(float seconds) => windowEndTime = Unslowed.Now + seconds;
    protected void EndWindowWithin(float seconds) => windowEndTime = Math.Min(windowEndTime, Unslowed.Now + seconds);

    protected void SlowDown(float factor)
    {
        hasSlowed = true;
        Unslowed.SetSpeed(factor);
    }

    protected void SlowDown(float seconds, float from, float to)
    {
        hasSlowed = true;
        Unslowed.Ramp(seconds, from, to);
    }

    protected void SpeedUp(float from, float seconds = 0.1f)
    {
        hasSlowed = false;
        Unslowed.Ramp(seconds, from, 1);
    }

    protected void AskForTap(Vector3 over, float lifeTime = 2, string callback = Tapped) =>
        UIRoot.Instance.SpawnFlyingButton(over, Owner, callback, lifeTime);

    protected void AskForSwipe(PlayerAttackTypes way)
    {
        Battle.CurrentQteRequest = way;
        UIRoot.Instance.ShowSwipeArrow(way);
        Tell(Messages.OnQteStarted);
    }

    /// <summary>A button that was tapped is seen to leave; the others go at once.</summary>
    protected void HidePrompts()
    {
        UIRoot.IfAny?.HideSwipeArrow();
        UIRoot.IfAny?.HideAllFlyingButtons();
        // The battle may be going with its world.
        fighter.CurrentBattleData.OrNone()?.Owner.Send(Messages.OnQteFinished);
    }

    /// <summary>The hero's side stands on the battle.</summary>
    protected void Tell(Message message) => Battle.Owner.Send(message, required: true);

    protected static void PlayCutscene(Cutscene? cutscene) => CutscenesManager.Instance.PlayCutscene(cutscene);

    // Its fight logic hears these too, but leads the body no further while the encounter lasts.
    void OnAttackChargeReady() => Answer(Messages.OnStartAttackAnim);
    void OnAttackFinished() => Answer(Messages.OnStartAttackReturnAnim);
    void OnAttackReturnFinished() => Answer(Messages.OnIdle);

    protected virtual void OnSpecialOneFinished()
    {
        if (!fighter.IsDead) Answer(Messages.OnIdle);
    }

    void Answer(Message command)
    {
        if (Enabled) Owner.Send(command, required: true);
    }
}
