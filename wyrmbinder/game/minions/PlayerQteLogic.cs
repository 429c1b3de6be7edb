using Engine;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.FightFeedback;
using static Wyrmbinder.PlayerInputs;

namespace Wyrmbinder;

/// <summary>
/// The hero's side of finishing a minion. It stands on the battle, steps before the minion with him, and lets him strike
/// when the swipe is the one that is asked for. A wrong one costs nothing but time.
/// </summary>
public sealed partial class PlayerQteLogic : Logic
{
    /// <summary>What a missed chance does to him.</summary>
    public HitData? hitData;
    /// <summary>Where he stands to finish the one minion or the other.</summary>
    public SceneObject? leftPos, rightPos;

    // Times are stamps of the game's clock; below 0 they are off.
    float hitUnfreezeTime = -1, attackUnFreezeTime = -1, stopBlockTime = -1;
    bool successQte, failedQte, qteStarted, hasStruck;

    static float Now => TimeManager.time;
    SceneObject Hero => characterGO ??= GameManager.Instance!.playerGO!;
    Character Fighter => Hero.Get<Character>()!;
    PlayerFightLogic Moves => Hero.Get<PlayerFightLogic>()!;
    BattleData? Battle => Get<BattleData>();

    protected override void WhenEnabled()
    {
        hitUnfreezeTime = attackUnFreezeTime = stopBlockTime = -1;
        successQte = failedQte = qteStarted = hasStruck = false;
        if (Get<MinionFightDirector>() is not { QteMinion: not null } director) return;
        if ((director.IsLeftQteMinion ? leftPos : rightPos) is { } place)
            Hero.Get<CharacterScriptedMovement>()?.OnSetScriptedMovement(place.Position, place.Rotation, EasingTypes.Lerp, 0.2f, true, 0, false, 0, true);
        EndWhatHeDoes();
    }

    // His own fight logic is off until the minion is dealt with; whatever he was at must come to its end here.
    void EndWhatHeDoes()
    {
        if (Fighter.IsAttackingOnly) attackUnFreezeTime = Now + 0.5f;
        if (Fighter.IsBlocking) stopBlockTime = Now + (Fighter.IsBlockingLoop ? 0.2f : 0.39f);
        if (Fighter.IsEvading) Hero.Send("OnStopEvading", required: true);
        Hero.Send("ForceStopFreeze", required: true);
        if (Fighter.IsHitStart) hitUnfreezeTime = Now;
    }

    protected override void EachFrame()
    {
        if (!Fighter.IsDead && hitUnfreezeTime.IsDue()) Hero.Send(Fighter.CurrentHitData?.hitDirection == PlayerFightLogic.HitDirections.BlockHit ? "OnBlockHitReturn" : "OnHitReturn", required: true);
        if (attackUnFreezeTime.IsDue()) Hero.Send("OnStartAttackReturnAnim", required: true);
        if (stopBlockTime.IsDue()) OnStopBlocking();
    }

    void OnQteStarted() => qteStarted = true;
    void OnQteFinished() => qteStarted = false;

    void OnSwipeRequest(SwipeDirections swipe)
    {
        if (!Enabled || !qteStarted || successQte || failedQte || Battle is not { } battle) return;
        var cut = swipe == SwipeDirections.None ? PlayerFightLogic.PlayerAttackTypes.leftToRight : PlayerFightLogic.AttackOf(swipe);
        if (cut != battle.CurrentQteRequest) return;
        Owner.Send("OnPlayerCorrectQte", required: true);
        TellPlayer("success", bad: false);
        OnKillQteSuccess();
    }

    void OnKillQteSuccess()
    {
        if (!Enabled || Battle is not { } battle) return;
        successQte = true;
        attackUnFreezeTime = stopBlockTime = -1;
        if (Moves.MoveOf(battle.CurrentQteRequest) is { } cut) Fighter.CurrentMove = cut;
        Hero.Send<bool>("PlaySwordSwish", true);
        GameAudioManager.Instance?.PlaySoundDelayed("sword_strikes0", 1.8f, 0.25f);
        GameAudioManager.Instance?.PlaySoundDelayed("hard_strike", 0.3f);
        Hero.Send("OnStartNewMove", required: true);
    }

    /// <summary>Only the blow that was asked for kills, not one that was under way before.</summary>
    void OnAttackFinished()
    {
        if (!Enabled || !successQte || hasStruck) return;
        hasStruck = true;
        attackUnFreezeTime = Now + 0.15f;
        Owner.Send("OnKillQteBeast", required: true);
        EffectsManager.Instance?.OnCriticalFlash();
    }

    void OnKillQteFailed()
    {
        if (!Enabled || Battle is not { } battle) return;
        failedQte = true;
        Hero.Send("OnHealthDamage", (int)battle.BeastNormalDamage, required: true);
        Shake(ShakeTypes.Random, 0.2f, 0.36f);
        // Who dies of it falls down.
        if ((Fighter.IsDead ? Moves.heavyHitCenterData ?? hitData : hitData) is { } reaction) Hero.Send("OnHit", reaction, required: true);
        Hero.Send("PlayHitSuffer");
    }
}
