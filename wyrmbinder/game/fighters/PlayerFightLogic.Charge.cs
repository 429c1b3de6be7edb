/*
 * Builds up the heavy blow while the sword button stays down. TryToAttack calls StartCharge once
 * MustCharge holds, OnPowerAttackChargeReady starts the count, ChargeOn raises the level with
 * time, and a release leads to StartPowerAttack. A hit ends all this early through DropCharge. The
 * level lives in fighter.PowerChargeLevel and outlasts the flags.
 */
using Engine;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.FightFeedback;

namespace Wyrmbinder;

// Who holds the sword button draws back for a heavy blow, in three levels.
public sealed partial class PlayerFightLogic
{
    /// <summary>Nobody can hold a heavy blow longer than this.</summary>
    const float LongestCharge = 2.3f;

    static readonly string[] efforts = [.. Enumerable.Range(0, 10).Select(static digit => $"human_effort{digit}")];

    public MoveData powerAttackMove = null!;

    bool isHoldingAttack, powerAttackReleaseRequest, powerAttackChargeReady;
    float powerChargeValue, powerReadyStartTime = -1;

    public bool IsHoldingAttack => isHoldingAttack;

    /// <summary>
    /// A press of up to 0.22 seconds remains a tap. After that the body must also be free, so a
    /// hold that began with a plain cut waits for that cut's way back.
    /// </summary>
    bool MustCharge => lastSwordPressTime > 0 && Now - lastSwordPressTime > 0.22f && !isHoldingAttack
        && (body.IsBlockingAnim || body.IsNearIdle(0.75f) || body.IsAttackReturnAnim);

    void StartCharge()
    {
        fighter.CurrentMove = powerAttackMove;
        body.StartPowerAttackChargeAnim();
        isHoldingAttack = true;
        lastSwordPressTime = -1;
        MoveCamera(default, new(0, -0.1f, -0.85f), EasingTypes.EaseInOutQuad, 0.95f);
    }

    void OnPowerAttackChargeReady()
    {
        (powerChargeValue, powerAttackChargeReady, powerReadyStartTime) = (0, true, Now);
        fighter.PowerChargeLevel = 0;
    }

    /// <summary>
    /// Must run only while the charge is ready, as it adds the frame's time without checking. If a
    /// slow frame takes the value from 0.2 to 1.1, the loop still passes through level 1 before
    /// level 2, so neither effect is skipped.
    /// </summary>
    void ChargeOn()
    {
        powerChargeValue += TimeManager.deltaTime;
        var level = powerChargeValue switch { >= 1.915f => 3, >= 1.04f => 2, >= 0.24f => 1, _ => 0 };
        while (fighter.PowerChargeLevel < level) ReachLevel(fighter.PowerChargeLevel + 1);
        // Acts as if the button had been let go, so the blow starts by the usual way in
        // TryToAttack.
        if (powerChargeValue > LongestCharge) OnSwordRelease();
    }

    void ReachLevel(int level)
    {
        fighter.PowerChargeLevel = level;
        var (strength, duration) = level switch { 1 => (0.17f, 0.22f), 2 => (0.19f, 0.22f), _ => (0.23f, 0.35f) };
        Shake(ShakeTypes.Random, strength, duration);
        Owner.Send(level switch { 1 => Messages.SwordChargeLv1, 2 => Messages.SwordChargeLv2, _ => Messages.SwordChargeLv3 });
    }

    void DropCharge()
    {
        ForgetAttack();
        Owner.Send(Messages.DisableSwordChargeFX);
    }

    void StartPowerAttack()
    {
        if (fighter.PowerChargeLevel > 0)
        {
            var sounds = GameAudioManager.Instance;
            sounds.PlaySound(Chance.Range(0, 2) == 0 ? "beast_swish0" : "beast_swish5");
            // The second argument grows with the level, from 0.5 at level 1 to 0.7 at level 3.
            sounds.PlaySound("hard_strike", 0.4f + 0.1f * fighter.PowerChargeLevel);
            if (Chance.Range(0, 2) == 0) sounds.PlaySound(efforts[Chance.Range(0, efforts.Length)]);
        }
        ForgetAttack();
        MoveCamera(default, new(0, 0, 0.15f), EasingTypes.EaseInOutQuad, 0.2f);
        Owner.Send(Messages.OnStartAttackAnim, required: true);
    }
}
