using System.Numerics;
using Engine;
using static Wyrmbinder.CameraManager;

namespace Wyrmbinder;

/// <summary>
/// The hero's side of a duel: it turns swipes and buttons into blows, blocks and evades as soon as his body can follow, and
/// says what becomes of each blow that reaches him.
/// </summary>
public sealed partial class PlayerFightLogic : Logic
{
    /// <summary>What flying daggers aim at.</summary>
    public SceneObject? projectile_target_anchor;

    // Times are stamps of the game's clock; below 0 they are off.
    Character fighter = null!;
    CharacterAnimator body = null!;
    FightCamera? fightCamera;
    Camera? mainCamera;
    BattleData? currentBattleData;

    static float Now => TimeManager.time;
    static SceneObject? Rules => GameplaysManager.Instance?.Owner;
    SceneObject? BeastObject => currentBattleData.OrNone()?.mainBeastGO.OrNone();

    protected override void WhenCreated()
    {
        characterGO = Owner;
        fighter = Get<Character>()!;
        body = Get<CharacterAnimator>()!;
        var film = Scenes.FindTagged("MainCamera");
        (fightCamera, mainCamera) = (film?.Get<FightCamera>(), film?.Get<Camera>());
        fighter.CurrentMove = playerBlockMoveData;
    }

    protected override void WhenEnabled()
    {
        ForgetAttack();
        blockLoopStartTime = hitUnfreezeTime = -1;
        blockReleased = true;
        Owner.Send("OnIdle");
        // Fights are filmed over his shoulder; that must not fill the picture.
        if (mainCamera != null) mainCamera.Near = 0.88f;
    }

    protected override void WhenDisabled()
    {
        if (isHoldingAttack)
        {
            ForgetAttack();
            Owner.Send("OnIdle");
        }
        Owner.Send("DisableSwordChargeFX");
    }

    protected override void EachFrame()
    {
        if (!fighter.IsDead && hitUnfreezeTime.IsDue())
            Owner.Send(fighter.CurrentHitData?.hitDirection == HitDirections.BlockHit ? "OnBlockHitReturn" : "OnHitReturn", required: true);
        if (!TryToBlock()) TryToEvade();
        TryToAttack();
        if (powerReadyStartTime > 0) ChargeOn();
    }

    void OnInitBattle(BattleData battle) => currentBattleData = battle;

    void OnSliceChanged()
    {
        fighter.CurrentIdleData = currentBattleData.OrNone()?.CurrentSliceData?.playerIdleData ?? fighter.CurrentIdleData;
        Owner.Send("OnIdle", required: true);
    }

    void OnSpecialOneFinished()
    {
        if (Enabled) Owner.Send("OnIdle", required: true);
    }

    void OnRevive()
    {
        lastEvadeRequestTime = lastBlockRequestTime = -1;
        isPressingEvadeLeft = isPressingEvadeRight = hitWhileEvading = false;
    }

    void MoveCamera(Vector3 target, Vector3 source, EasingTypes ease, float seconds) => fightCamera?.OnMoveTargetAndSourcePlayer(target, source, ease, seconds);
    void ResetCamera(float seconds = 0.85f) => fightCamera?.OnResetPlayerTargetSource(EasingTypes.EaseOutCubic, seconds);
    static void Shake(ShakeTypes type, float strength, float duration) => CameraManager.Instance?.StartShake(type, strength, duration, 0, 0.1f, true, true);
    static void TellPlayer(string text, bool bad) => UIRoot.Instance?.LaunchFightFeedbackFlyer(LocalizationsManager.GetLocaleString(text), bad);
    static void Count(QuestStep.GenericTaskTypes task) => QuestManager.Instance?.Notify("GenericTaskDone", task, allQuests: false);
    static void TellTutorial(string tutorial, string message) => TutorialsManager.Instance?.NotifyTutorial(tutorial, message);
    static bool IsInTutorial => TutorialsManager.Instance?.InTutorial == true;
}
