/*
 * Runs the hero's side of a tapping contest over a balance between 0 and 1. Enabling it sets the
 * balance to 0.5 and starts a coroutine; taps raise a target, time lowers it, and the balance
 * trails behind. Each frame the result goes to the hero, the beast, the camera and the tap
 * display. At either end the coroutine takes down the prompt, plays out the win or defeat, and
 * then starts the closing cut-scene of the current slice.
 */
using Engine;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.FightFeedback;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

/// <summary>
/// The hero holds his shield against the serpent: a tug of war from 0, lost, to 1, won. Three taps a second just hold it.
/// </summary>
/// <remarks>
/// It stands on the battle, in mode Resist, beside a <see cref="ResistCamera"/>; the beast has a <see cref="KelmarResistLogic"/>.
/// </remarks>
public sealed class PlayerKelmarResistLogic : PlayerTappingLogic
{
    /// <summary>
    /// The two cancel out at 0.12 / 0.045, about 2.7 taps a second; at three the target gains 0.015
    /// a second.
    /// </summary>
    const float resistIncrement = 0.045f, resistDecrement = 0.12f;

    /// <summary>A blend over the animator's number "Resist".</summary>
    public MoveData playerResistMoveData = null!;
    public MoveData playerResistSuccessData = null!;
    public HitData playerHeavyHitData = null!;
    /// <summary>One for each slice.</summary>
    public Cutscene[] finishSuccessCutscene = [], finishFailedCutscene = [];
    /// <summary>Sparks off his shield. It begins inactive.</summary>
    public Particles? resistFx;

    /// <summary>
    /// Taps and time move only the target; resistValue trails it and alone decides the end. The
    /// ForAnim pair is a jerky copy for the hero's body.
    /// </summary>
    float resistValue, resistValueTarget, resistValueForAnim, resistValueForAnimTarget;
    float nextBeastPushTime = -1, nextBasicShakeTime = -1, lastTouchTime = -1, lastBeastHissTime, lastEffortTime;
    bool success, hitStarted;

    SceneObject Beast => Battle.Beast;

    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        resistValue = resistValueTarget = resistValueForAnim = resistValueForAnimTarget = 0.5f;
        (lastBeastHissTime, lastEffortTime, nextBeastPushTime) = (Now, Now, Now + 0.5f);
        (lastTouchTime, nextBasicShakeTime, success, hitStarted) = (-1, -1, false, false);
        Fighter.CurrentMove = playerResistMoveData;
        Hero.Send(Messages.OnResist, required: true);
        Hero.Send(Messages.SetResistValue, resistValueForAnim, required: true);
        StartBasicShake();
        StrikeSparks();
        AskForTaps();
        Start(Resist());
    }

    protected override void WhenDisabled()
    {
        base.WhenDisabled();
        resistFx.OrNone()?.Owner.SetActive(false);
    }

    protected override void Tap()
    {
        if (resistValue <= 0) return;
        resistValueTarget = Math.Min(resistValueTarget + resistIncrement, 1);
        // Every tap counts, but the shake and flash wait until 0.15 seconds after the last heave.
        if (Now - lastTouchTime > 0.15f) Heave();
        // From here the win is certain, as the target no longer sinks. This must follow Heave,
        // which sets the time of the next shake again.
        if (resistValueTarget >= 1) (success, nextBasicShakeTime) = (true, -1);
    }

    IEnumerator<Wait> Resist()
    {
        while (resistValue is > 0 and < 1)
        {
            yield return Wait.Frame;
            UpdateResistValue(TimeManager.deltaTime);
        }
        StopAsking();
        success = resistValue >= 1;
        if (success) Win();
        else Lose();
        // The blow in Lose can kill him, so the cut-scene waits until he lives again.
        yield return success ? Wait.Frame : Wait.Seconds(0.9f);
        while (Fighter.IsDead) yield return Wait.Frame;
        // Slices count from 1, so both arrays need an entry for each.
        CutscenesManager.Instance.PlayCutscene((success ? finishSuccessCutscene : finishFailedCutscene)[Battle.CurrentSliceIdx - 1]);
    }

    void UpdateResistValue(float seconds)
    {
        if (nextBeastPushTime.IsDue()) BePushed();
        if (nextBasicShakeTime.IsDue()) StartBasicShake();
        if (!success) resistValueTarget -= resistDecrement * seconds;
        // From 0.5 a win takes at least 3.3 seconds, however fast he taps; without a tap he loses
        // after about 4.2.
        resistValue = Math.Max(resistValue.Towards(resistValueTarget, 0.15f * seconds), 0);
        // BePushed renews the goal every half second. The balance moves at most about 0.075 in
        // that time, which takes the body under 0.1 seconds, so it jerks and then holds still.
        resistValueForAnim = resistValueForAnim.Towards(resistValueForAnimTarget, 0.8f * seconds);
        Hero.Send(Messages.SetResistValue, resistValueForAnim, required: true);
        Beast.Send(Messages.OnUpdateResistValue, resistValue, required: true);
        Need<ResistCamera>().OnUpdateResistValue(resistValue);
        UIRoot.Instance.ShowTaps(resistValue);
    }

    // His body gives way, or gains, in jerks.
    void BePushed()
    {
        (resistValueForAnimTarget, nextBeastPushTime) = (resistValue, Now + 0.5f);
        if (Chance.Range(0, 2) == 0) Sounds.PlaySoundRange("water_splash", 8);
        if (Now - lastBeastHissTime <= 2) return;
        lastBeastHissTime = Now;
        Sounds.PlaySoundRange("kelmar_hit", 2);
    }

    void Heave()
    {
        (lastTouchTime, nextBasicShakeTime) = (Now, Now + 0.2f);
        Shake(ShakeTypes.Random, 0.05f, 0.1f, smoothEnd: 0);
        EffectsManager.Instance.OnCriticalFlash();
        if (Chance.Range(0, 2) != 0 || Now - lastEffortTime <= 0.6f) return;
        lastEffortTime = Now;
        Sounds.PlaySoundRange("human_effort", 10);
    }

    void Win()
    {
        Shake(ShakeTypes.MoreUp, 0.1f, 0.3f);
        Fighter.Perform(playerResistSuccessData);
        Praise();
        Sounds.PlaySound("kelmar_attack0");
        Sounds.PlaySound("ralenti");
        EffectsManager.Instance.OnCriticalFlash();
    }

    void Lose()
    {
        hitStarted = true;
        // The cast drops the fraction: a heavy damage of 25 costs him 37.
        Hero.Send(Messages.OnHealthDamage, (int)(1.5f * Battle.BeastHeavyDamage), required: true);
        Shake(ShakeTypes.Random, 0.4f, 0.36f);
        Suffer(playerHeavyHitData);
        Beast.Send(Messages.OnResistFailed, required: true);
        Need<ResistCamera>().OnMoveTargetAndSourcePlayer(new(0, -0.6f, -1), new(0, 1, -1), EasingTypes.EaseOutQuad, 0.2f);
        TellPlayer("too_late", bad: true);
    }

    // He gets to his feet while the closing cut-scene already runs.
    protected override void OnHitReturnFinished()
    {
        if (!hitStarted) return;
        Log.Info("HIT RETURN");
        hitStarted = false;
        Recover();
    }

    /// <summary>
    /// Only the change to a cut-scene keeps the mark; in another mode the end of a hit must not
    /// call Recover here.
    /// </summary>
    void OnGameplayChanged(GameplayTypes mode) => hitStarted &= mode == GameplayTypes.Cutscene;

    void StrikeSparks()
    {
        if (resistFx == null) return;
        resistFx.Owner.SetParent(WorldGame.IfWorld?.Player.Shield ?? Hero);
        // Comes after SetParent because it is measured from the new parent.
        resistFx.Owner.LocalPosition = default;
        resistFx.Owner.SetActive(true);
        resistFx.Emits = true;
    }

    static void StartBasicShake() => Shake(ShakeTypes.Random, 0.05f, 20);
}
