using Engine;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

/// <summary>
/// The beast's side of a duel: it walks through the move sequences of its slice, strikes, and judges by itself whether the
/// blow reaches the hero.
/// </summary>
public sealed partial class BeastFightLogic : Logic
{
    /// <summary>How hard the hero has hit: a stunned beast, a charged blow.</summary>
    public readonly record struct MsgInfo(bool IsCritical, int PowerChargeLevel);

    /// <summary>How it is thrown when it is hit while it reels. A beast too large for that has none.</summary>
    public HitData? hitGoToLeftData, hitGoToRightData;
    /// <summary>Its guard after a stun, and against blows now and then.</summary>
    public MoveData? blockMoveData;
    /// <summary>The ground, if it feels heavy blows: a boat.</summary>
    public SceneObject? levelObj;

    // Times are stamps of the game's clock; below 0 they are off.
    float animAttackStartTime = -1, animAttackReturnStartTime = -1, blockEndTime = -1, hitUnfreezeTime = -1, evadeTutorialTime = -1;

    Character fighter = null!;
    CharacterAnimator body = null!;
    FightCamera? fightCamera;
    BattleData? currentBattleData;

    static float Now => TimeManager.time;
    static SceneObject? HeroObject => GameManager.Instance?.playerGO;
    static Character? Hero => HeroObject?.Get<Character>();
    static SceneObject? Rules => GameplaysManager.Instance?.Owner;
    SceneObject? Battle => currentBattleData.OrNone()?.Owner;
    SliceData? Slice => currentBattleData.OrNone()?.CurrentSliceData;

    protected override void WhenCreated()
    {
        characterGO = Owner;
        fighter = Get<Character>()!;
        body = Get<CharacterAnimator>()!;
        fightCamera = Scenes.FindTagged("MainCamera")?.Get<FightCamera>();
    }

    protected override void WhenEnabled()
    {
        animAttackStartTime = animAttackReturnStartTime = nextMoveExecutionTime = hitUnfreezeTime = evadeTutorialTime = stunEndTime = -1;
        hasJustFinishedStun = justBrokenShield = naturalComboException = tutorialHasLockedAttacks = unhittable = false;
        if (Slice != null) ResumeSchedule();
    }

    protected override void WhenDisabled()
    {
        Owner.Send("OnEndStunned");
        blockEndTime = stunEndTime = stunRequestTime = -1;
        Owner.Send("DisableHandTrail");
        // A slow motion that waited for the end of the blow will not get it any more.
        if (rallentyStarted) InterpolatedTimeEffects.Instance?.ReturnToNormal(0.1f);
        rallentyStarted = false;
    }

    protected override void EachFrame()
    {
        if (hitUnfreezeTime.IsDue()) Owner.Send("OnHitReturn", required: true);
        if (blockEndTime.IsDue())
        {
            Owner.Send("OnStopBlockingChar", required: true);
            Battle?.Send("OnNotifyStopBlocking");
        }
        if (!tutorialHasLockedAttacks && (naturalComboException || Hero?.IsDead != true) && nextMoveExecutionTime.IsDue()) StartMove();
        // The fight may have turned into something else.
        if (!Enabled) return;
        if (animAttackStartTime >= 0 && Now >= animAttackStartTime) OnStartAttack();
        if (animAttackReturnStartTime.IsDue()) ReturnFromAttack();
        if (body.IsAttackAnim) JudgeBlow();
        if (stunEndTime.IsDue()) EndStun();
        if (evadeTutorialTime.IsDue()) TutorialsManager.Instance?.ShowTutorial("UseShield_Tutorial");
    }

    void OnInitBattle(BattleData battle)
    {
        currentBattleData = battle;
        qteDone = justForcedSequence = false;
        hasUsedLastAttack = true;
    }

    void OnHitStartFinished() => hitUnfreezeTime = Now;

    void OnHitReturnFinished()
    {
        if (fighter.IsStunned) Owner.Send("OnStunned", 1f, required: true);
        else Owner.Send("OnIdle", required: true);
    }

    void OnRevive() => Owner.Send("OnStopBeastFlashEffect");
    void OnNotifyUnhittable(bool value) => unhittable = value;

    static void SlowDown(float seconds, float from, float to) => InterpolatedTimeEffects.Instance?.AddInterpEffect(seconds, from, to);
    static void TellPlayer(string text, bool bad) => UIRoot.Instance?.LaunchFightFeedbackFlyer(LocalizationsManager.GetLocaleString(text), bad);
    static void Count(QuestStep.GenericTaskTypes task) => QuestManager.Instance?.Notify("GenericTaskDone", task, allQuests: false);
    static void Shake(ShakeTypes type, float strength, float duration, float smoothStart, float smoothEnd, bool target = true) =>
        CameraManager.Instance?.StartShake(type, strength, duration, smoothStart, smoothEnd, true, target);
}
