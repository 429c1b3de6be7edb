/*
 * Declares the messages of a fight, each as one static field whose type fixes what is sent along.
 * The sender names the field and the receiver needs only a method called the same, so neither has
 * to know the other's class. Such methods are often private and seem to have no caller, like
 * OnNextThrow in FriselPlayerThrowLogic. Renaming a field therefore means renaming the methods
 * that answer to it, and changing its type means changing the parameters of those that take one.
 */
using Engine;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

/// <summary>
/// All that objects tell each other, and what comes with it.
/// Whoever answers has a method of that name, which takes exactly that, or nothing.
/// </summary>
public static partial class Messages
{
    // A battle begins, goes on and ends.
    public static readonly Message
        OnBattleTriggered = new(), OnChangeSlice = new(), OnSliceChanged = new(), OnStartCutscene = new(), OnRestart = new(),
        OnBoosterSkip = new(), OnForceChangeGameplay = new(), OnSliceEnd = new(), OnBattleSuccess = new(), OnPlayerDead = new(),
        OnRevivePlayer = new(), OnSurrenderPlayerButton = new(), OnSurrenderPlayer = new(), OnPlayerSurrendered = new(),
        OnRespawnBattle = new(), OnNotifyPlayerRevive = new(), OnMinionCall = new(), OnMinionEscape = new(), TutorialForcedSequence = new(),
        OnShuffleMoveSequence = new(), OnStopBeastAttacking = new(), OnRestartBeastAttacking = new(),
        OnCheckActivationCurrentHabitat = new(), OnRewardCollected = new(), TouchInput = new();
    public static readonly Message<int> SetMinionsCount = new();
    /// <summary>
    /// Uses the spawner's own scale of difficulty, the same by which FriselThrowLogic chooses how
    /// long the snowballs may be tapped.
    /// </summary>
    public static readonly Message<MonsterSpawner.SpawnDifficulty> SetDifficulty = new();
    /// <summary>
    /// The object sent must carry a BattleData: GameManager takes it from there at once and passes
    /// it on with OnInitBattle.
    /// </summary>
    public static readonly Message<SceneObject> OnSetupNewBattle = new();
    /// <summary>
    /// Goes to the battle's own object first, before the fight page opens, and then to hero, beast,
    /// camera and manager, of whom an answer is required. Effects, pages and habitats are told as
    /// well, but need not answer.
    /// </summary>
    public static readonly Message<BattleData> OnInitBattle = new();
    /// <summary>
    /// The cut-scene that ended comes along because GameManager reads from it what follows: the
    /// next mode, a change of slice, a quest to unlock and a closing dialog.
    /// </summary>
    public static readonly Message<Cutscene> OnPlayCutscene = new(), OnCutSceneEnded = new();
    /// <summary>
    /// GameManager also calls OnChangeGameplay directly on the GameplaysManager, so a search for
    /// this field does not show every change of mode.
    /// </summary>
    public static readonly Message<GameplayTypes> OnChangeGameplay = new(), OnGameplayChanged = new();
    public static readonly Message<MoveSequence[]> OnForceSliceMoveSequence = new();
    public static readonly Message<WorldEntity> OnCheckActivationCurrentHabitatException = new();

    // What the player does.
    public static readonly Message
        OnSwordRequest = new(), OnSwordRelease = new(), OnBlockRequest = new(), OnBlockRelease = new(), OnPotionUsed = new();
    public static readonly Message<PlayerInputs.SwipeDirections> OnSwipeRequest = new();
    public static readonly Message<Character.EvadeDirections> OnEvadeRequest = new(), OnEvadeRelease = new();

    // Blows are exchanged.
    public static readonly Message
        OnNotifyPlayerStartAttack = new(), OnCheckBlock = new(), OnHasHitPlayer = new(), OnHasDoneStunDamage = new(), OnNotifyStun = new(),
        OnStartAttack = new(), OnNotifyQte = new(), OnNotifyStopBlocking = new(), OnBeastGroundHit = new(), OnHideMinionWeapon = new(),
        OnShowMinionWeapon = new(), OnComboEvade = new(), OnPlayerBeingHit = new(), StopComboCounter = new(), OnStatusKillPlayer = new(),
        OnCancelFreezeTime = new(), OnActivateArmorBooster = new(), OnActivateShieldBooster = new(), OnActivateSwordBooster = new();
    public static readonly Message<bool>
        OnBeingBlocked = new(), OnNotifyUnhittable = new(), OnComboBlock = new(), OnPlayerHasBlocked = new();
    public static readonly Message<float>
        OnDelayNextAttack = new(), OnAnticipateNextAttack = new(), OnMinionAttack = new(), OnSetCustomShakeStrenght = new();
    public static readonly Message<MoveData> OnNotifyStartAttackCharge = new(), OnNotifyBeastNewMove = new();
    /// <summary>
    /// OnNotifyHit brings the beast the move that struck. The hero's method of the same name gets
    /// HitByBeastData by way of OnNotifyHeroHit, so the field must fit the receiver.
    /// </summary>
    public static readonly Message<AttackMoveData> OnNotifyHit = new(), OnNotifyChargeReady = new();
    public static readonly Message<PlayerFightLogic.HitDirections> OnPlayerHit = new();
    public static readonly Message<Character> OnProjectileThrowRequest = new(), OnProjectileReloadRequest = new();
    public static readonly Message<PlayerStatusChanges> OnPlayerStatusChange = new();

    // The hero answers to the same names, but is told something else.
    public static readonly Message<HitByBeastData> OnNotifyHeroHit = new(nameof(OnNotifyHit));
    /// <summary>
    /// Given a name of its own, since two fields cannot share one; the receiver's method is still
    /// called OnBeingBlocked. This one brings no value, while the field OnBeingBlocked brings a
    /// bool. Through nameof the text follows when that field is renamed.
    /// </summary>
    public static readonly Message OnHeroBeingBlocked = new(nameof(OnBeingBlocked));

    // The right swipe at the right moment finishes a minion.
    public static readonly Message
        OnQteStarted = new(), OnPlayerCorrectQte = new(), OnPlayerCorrectQteTwo = new(), OnPlayerSuccessQte = new(),
        OnPlayerSuccessQteTwo = new(), OnKillQteSuccess = new(), OnKillQteBeast = new(), OnDieQte = new(), OnKillQteFailed = new(),
        OnQteFinished = new(), OnThrowBackDagger = new(), OnStartPlayerAnim = new(), OnKillQteFailedPartTwo = new(),
        OnNotifyPlayerReadyQte = new(), OnPirateJumpLoop = new(), OnSlashFx = new(), OnPlayerHitByQteMove = new();

    // Great beasts throw, and are finished among bubbles.
    public static readonly Message OnNextThrow = new(), OnCutTheIce = new(), OnWeakAttack = new();
    /// <summary>
    /// True for ice. BeastProjectile finds it out by whether the ball has a left half, and sends it
    /// to the battle's object; FriselPlayerThrowLogic then triples the damage.
    /// </summary>
    public static readonly Message<bool> OnProjectileHit = new();
    public static readonly Message<int> OnFailed = new();

    // How a fighter is.
    public static readonly Message
        OnStartNewMove = new(), OnStopBlockingChar = new(), OnStopEvading = new(), OnRestoreHealth = new(), OnEndStunned = new(),
        UpdateShieldUI = new();
    /// <summary>
    /// Tells only how the blow is to look, not what it costs; the loss goes out separately as
    /// OnHealthDamage. In a throw the damage is sent first, because whether the hero survives
    /// decides which HitData follows.
    /// </summary>
    public static readonly Message<HitData> OnHit = new();
    /// <summary>
    /// Whole points only. A sender that reckons in fractions must cut them off itself, as
    /// FriselPlayerThrowLogic does with its cast to int.
    /// </summary>
    public static readonly Message<int>
        OnHealthDamage = new(), OnHeal = new(), OnResetHealth = new(), OnResetHealthOnlyMax = new(), OnResetShieldEnergy = new(),
        OnResetShieldEnergyOnlyMax = new(), OnHealShield = new(), OnShieldDamage = new(), OnAddPlayerDamage = new(),
        OnAddShieldDamage = new();
    /// <summary>
    /// Stun is measured in fractions, unlike health and shield, so these amounts need no cast.
    /// </summary>
    public static readonly Message<float> OnResetStunEnergy = new(), OnStunDamage = new(), OnStunRestore = new(), OnStunned = new();
    public static readonly Message<bool> OnRevive = new();
    public static readonly Message<Character> UpdateHealthBars = new();

    // What a fighter's body is told to do.
    public static readonly Message
        OnIdle = new(), OnIstantIdle = new(), OnStartChargeAnim = new(), OnStartAttackAnim = new(), OnStartAttackReturnAnim = new(),
        OnStartBlockAnim = new(), OnStartBlockReturnAnim = new(), OnStartBlockLoop = new(), OnStartEvadeAnim = new(),
        OnStartEvadeReturnAnim = new(), OnHitStart = new(), OnHitReturn = new(), OnBlockHitStart = new(), OnBlockHitReturn = new(),
        OnSpecialOne = new(), OnSpecialTwo = new(), OnSpecialThree = new(), OnBeingBlockedAnim = new(), OnResist = new(),
        OnPumpIdle = new(), OnPump = new(), OnSpecialLayerOne = new(), ForceStopFreeze = new();
    public static readonly Message<float>
        OnForceAnimSpeed = new(), OnFreezeAnimation = new(), SetResistValue = new(), OnSetLayerOneWeight = new();

    // What the body reports.
    public static readonly Message
        OnAttackChargeReady = new(), OnAttackFinished = new(), OnAttackReturnFinished = new(), OnPowerAttackChargeEntered = new(),
        OnPowerAttackChargeReady = new(), OnBlockLoopEntered = new(), OnBlockReturnFinished = new(), OnBlockHitStartFinished = new(),
        OnBlockHitReturnFinished = new(), OnEvadeLoopEntered = new(), OnEvadeReturnFinished = new(), OnHitStartNotify = new(),
        OnHitStartFinished = new(), OnHitReturnFinished = new(), OnSpecialOneFinished = new(), OnSpecialTwoFinished = new(),
        OnSpecialThreeFinished = new(), OnBeingBlockedFinished = new();
    public static readonly Message<AttackMoveData> OnBeastAttackEffect = new(), OnBeastAttackbeingBlockedEffect = new();

    // What is seen and heard of it.
    public static readonly Message
        OnResetFov = new(), OnResetSmoothdamp = new(), EndShakeImmediately = new(), OnStopCutsceneCamera = new(), OnStopImmediately = new(),
        PlayHitEnemySound = new(), PlayHitSuffer = new(), PlayerFalls = new(), PlayHasBlocked = new(), PlayBrokenShield = new(),
        PlayRaiseShieldSound = new(), PlayEvade = new(), OnPlayRallentySound = new(), OnPlayPotionSound = new(), PlayBeastGroundHit = new(),
        OnPlayBeastBlockSound = new(), SwordChargeLv1 = new(), SwordChargeLv2 = new(), SwordChargeLv3 = new(), DisableSwordChargeFX = new(),
        DisableHandTrail = new(), OnStartBeastFlashEffect = new(), OnStopBeastFlashEffect = new(), OnDeactivateAllBoostersGfx = new();
    /// <summary>
    /// One message serves both ways: FriselThrowLogic sends SetHUDVisibility with false to the open
    /// page when the story's throw begins.
    /// </summary>
    public static readonly Message<bool>
        SetHUDVisibility = new(), SetFightButtonsVisibility = new(), PlaySwordSwish = new(), PlayBeastSufferSound = new(),
        OnActivateArmorBoosterGfx = new(), OnActivateShieldBoosterGfx = new(), OnActivateSwordBoosterGfx = new();
    /// <summary>
    /// FriselThrowLogic sends it twice for a single ball, once when the beast takes it up and once
    /// when he lets it go.
    /// </summary>
    public static readonly Message<float> PlayBeastGroarSound = new();
    public static readonly Message<Character> EnableHandTrail = new();
    public static readonly Message<BeastFightLogic.MsgInfo> OnBeastHit = new();
}
