using Engine;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.FightFeedback;
using static Wyrmbinder.GameplaysManager;
using static Wyrmbinder.MonsterSpawner;
using static Wyrmbinder.PlayerFightLogic;

namespace Wyrmbinder;

/// <summary>
/// A minion that is to be finished. It leaps at the hero, the world slows down, and an arrow shows the one swipe that
/// saves him. The window is timed on the clock that slow motion does not slow.
/// </summary>
public sealed class MinionQteLogic : Logic
{
    public AttackMoveData? minionQteAttack;
    public SpecialMoveData? minionQteDeath;
    /// <summary>How it falls from a certain cut, if not as from all others.</summary>
    public Dictionary<PlayerAttackTypes, SpecialMoveData> deathsByCut = [];
    /// <summary>Seconds until the arrow shows, how long it does, and how fast the world goes meanwhile.</summary>
    public float miniGameStartDelay = 0.9f, miniGameDuration = 2, slowTimeFactor = 0.05f;

    /// <summary>Where it is filmed from: the leap, the kill, and the miss.</summary>
    public SceneObject? killCamTr, killCamFinishTr, killCamFailedTr;
    public EasingTypes easingType = EasingTypes.EaseInOutCubic, finishEasingType = EasingTypes.EaseOutCubic;
    public float easingDuration = 0.4f, finishEasingDuration = 0.3f;

    // The first is a stamp of the game's clock, the others of the one that is never slowed; below 0 they are off.
    float minigameStartTime = -1, minigameEndTime = -1, changeGameplayTime = -1;
    bool success;
    Character fighter = null!;

    static float Now => TimeManager.time;
    static float UnslowedNow => InterpolatedTimeEffects.Instance?.TimeSource.TotalTime ?? Now;
    static SceneObject? Rules => GameplaysManager.Instance?.Owner;
    SceneObject? BattleObject => Owner.Parent;
    BattleData? Battle => BattleObject?.Get<BattleData>();

    float WindowFactor => Battle?.Difficulty switch
    {
        SpawnDifficulty.medium => 0.98f,
        SpawnDifficulty.hard => 0.93f,
        SpawnDifficulty.nightmare => 0.88f,
        SpawnDifficulty.hell => 0.87f,
        _ => 1,
    };

    protected override void WhenCreated()
    {
        characterGO = Owner;
        fighter = Get<Character>()!;
    }

    protected override void WhenEnabled()
    {
        minigameStartTime = minigameEndTime = changeGameplayTime = -1;
        success = false;
        if (BattleObject?.Get<MinionFightDirector>()?.QteMinion != Owner || minionQteAttack == null)
        {
            Enabled = false;
            return;
        }
        fighter.IsDead = false;
        fighter.CurrentMove = minionQteAttack;
        Owner.Send("OnStartNewMove", required: true);
        Owner.Send<MoveData>("OnNotifyStartAttackCharge", minionQteAttack);
        minigameStartTime = Now + miniGameStartDelay;
        Film(killCamTr, easingType, easingDuration);
    }

    // Whatever ends the event, the world must not stay slow.
    protected override void WhenDisabled()
    {
        if (minigameEndTime < 0) return;
        minigameEndTime = -1;
        CloseWindow();
    }

    protected override void EachFrame()
    {
        if (minigameStartTime.IsDue()) OpenWindow();
        if (minigameEndTime >= 0 && UnslowedNow >= minigameEndTime) EndWindow();
        if (changeGameplayTime < 0 || UnslowedNow < changeGameplayTime || GameManager.Instance?.playerGO?.Get<Character>()?.IsDead == true) return;
        changeGameplayTime = -1;
        Rules?.Send("OnChangeGameplay", GameplayTypes.Fight, required: true);
        Enabled = false;
    }

    void OpenWindow()
    {
        minigameEndTime = UnslowedNow + miniGameDuration * WindowFactor;
        BattleObject?.Send("OnQteStarted", required: true);
        var isLesson = TutorialsManager.TutorialsEnabled && TutorialsManager.Instance?.HasWatched("Swipe_Tutorial") == false;
        var request = isLesson ? PlayerAttackTypes.rightToDown : GetRandomAttackDirection();
        if (Battle is { } battle) battle.CurrentQteRequest = request;
        UIRoot.Instance?.ShowSwipeArrow(request);
        if (isLesson) TutorialsManager.Instance?.ShowTutorial("Swipe_Tutorial");
        // Who learns it has all the time in the world.
        if (TimeManager.Instance?.MasterSource is { } clock) clock.TimeMultiplier = isLesson ? 0 : slowTimeFactor;
    }

    void EndWindow()
    {
        minigameEndTime = -1;
        CloseWindow();
        changeGameplayTime = UnslowedNow + (success ? 1.2f : 1.1f);
        if (success) return;
        TellPlayer("too_late", bad: true);
        BattleObject?.Send("OnKillQteFailed", required: true);
        Film(killCamFailedTr, EasingTypes.None, 1);
    }

    void CloseWindow()
    {
        // The battle may be going with its world.
        BattleObject?.Send("OnQteFinished");
        InterpolatedTimeEffects.Instance?.AddInterpEffect(0.1f, slowTimeFactor, 1);
        UIRoot.Instance?.HideSwipeArrow();
    }

    void OnPlayerSuccessQte()
    {
        success = true;
        TellTutorial("Swipe_Tutorial", "TutorialSwipeComplete");
        if (minigameEndTime >= 0) minigameEndTime = Math.Min(minigameEndTime, UnslowedNow + 0.1f);
    }

    /// <summary>The blow has struck. Time holds its breath, so that one sees it.</summary>
    void OnDieQte()
    {
        if (fighter.IsDead) return;
        if ((Battle is { } battle ? deathsByCut.GetValueOrDefault(battle.CurrentQteRequest) : null) is { } fall) fighter.CurrentMove = fall;
        else if (minionQteDeath != null) fighter.CurrentMove = minionQteDeath;
        Owner.Send("OnStartNewMove", required: true);
        fighter.IsDead = true;
        if (InterpolatedTimeEffects.Instance is { } time)
        {
            time.AddInterpEffect(0.1f, 1, 0.1f);
            time.AddInterpEffect(0.1f, 0.1f, 0.1f);
            time.AddInterpEffect(0.1f, 0.1f, 1);
        }
        Film(killCamFinishTr, finishEasingType, finishEasingDuration);
    }

    void Film(SceneObject? from, EasingTypes easing, float seconds)
    {
        if (BattleObject?.Get<KillQteCamera>() is not { } camera || from == null) return;
        camera.OnReset();
        camera.OnSetStartTransform(from, easing, seconds);
    }

    // Its fight logic hears these too, but does nothing while the event lasts.
    void OnAttackChargeReady()
    {
        if (Enabled) Owner.Send("OnStartAttackAnim", required: true);
    }

    void OnAttackFinished()
    {
        if (Enabled) Owner.Send("OnStartAttackReturnAnim", required: true);
    }

    void OnAttackReturnFinished()
    {
        if (Enabled) Owner.Send("OnIdle", required: true);
    }

    void OnSpecialOneFinished()
    {
        if (Enabled && !fighter.IsDead) Owner.Send("OnIdle", required: true);
    }
}
