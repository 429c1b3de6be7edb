using Engine;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.Character;
using static Wyrmbinder.GameplaysManager;

namespace Wyrmbinder;

/// <summary>
/// A minion's side of the fight. When to strike is the <see cref="MinionFightDirector"/>'s business; how, and whether the
/// blow reaches the hero, is decided here.
/// </summary>
public sealed partial class MinionFightLogic : Logic
{
    public AttackMoveData[] minionAttacks = [];
    /// <summary>How it is thrown when it is hit while it reels.</summary>
    public HitData? hitGoToLeftData, hitGoToRightData;
    public GenericAnimData? minionIdleData;

    // Times are stamps of the game's clock; below 0 they are off.
    float nextMoveExecutionTime = -1, animAttackStartTime = -1, animAttackReturnStartTime = -1, hitUnfreezeTime = -1;
    AttackMoveData? ordered;
    bool holdsCamera;

    Character fighter = null!;
    CharacterAnimator body = null!;

    static float Now => TimeManager.time;
    static SceneObject? HeroObject => GameManager.Instance?.playerGO;
    static Character? Hero => HeroObject?.Get<Character>();
    static SceneObject? Rules => GameplaysManager.Instance?.Owner;
    static SceneObject? Ground => Scenes.FindTagged("Level");
    static FightCamera? Film => GameManager.Instance?.cameraGO?.Get<FightCamera>();

    protected override void WhenCreated()
    {
        characterGO = Owner;
        fighter = Get<Character>()!;
        body = Get<CharacterAnimator>()!;
        fighter.CurrentIdleData = minionIdleData ?? fighter.CurrentIdleData;
    }

    protected override void WhenEnabled()
    {
        nextMoveExecutionTime = animAttackStartTime = animAttackReturnStartTime = -1;
        // A cut-scene came between its blow and this logic. Nobody else would ever end it.
        if (fighter.IsAttackingReady) Owner.Send("OnIdle", required: true);
    }

    protected override void WhenDisabled() => ReleaseCamera();

    protected override void EachFrame()
    {
        if (hitUnfreezeTime.IsDue()) Owner.Send("OnHitReturn", required: true);
        // An order that comes too early waits until the last blow is over.
        if (Hero?.IsDead != true && !fighter.IsAttacking && nextMoveExecutionTime.IsDue()) StartMove();
        if (animAttackStartTime >= 0 && Now >= animAttackStartTime) OnStartAttack();
        if (animAttackReturnStartTime.IsDue())
        {
            ReleaseCamera();
            Owner.Send("OnStartAttackReturnAnim", required: true);
        }
        if (body.IsAttackAnim) JudgeBlow();
    }

    void OnMinionAttack(float at)
    {
        if (minionAttacks.Length == 0) return;
        ordered = minionAttacks[Chance.Range(0, minionAttacks.Length)];
        nextMoveExecutionTime = at;
    }

    void StartMove()
    {
        if (ordered is not { } blow) return;
        fighter.CurrentMove = blow;
        Film?.OnMoveTargetAndSource(blow.targetOffset, blow.sourceOffset, EasingTypes.EaseInOutCubic, blow.interpDuration);
        if (blow.lockCamera && Film is { } film)
        {
            film.LockTargetAndSourceMovements();
            holdsCamera = true;
        }
        Owner.Send("PlayBeastGroarSound", 1f);
        Owner.Send<MoveData>("OnNotifyStartAttackCharge", blow);
        Owner.Send("OnStartNewMove", required: true);
    }

    void ReleaseCamera()
    {
        if (holdsCamera) Film?.UnlockTargetAndSourceMovements();
        holdsCamera = false;
    }

    void OnNotifyPlayerRevive()
    {
        if (nextMoveExecutionTime >= 0) nextMoveExecutionTime += 2.5f;
    }

    void OnAttackReturnFinished() => Owner.Send("OnIdle", required: true);
    void OnBeingBlockedFinished() => Owner.Send("OnIdle", required: true);

    void OnSpecialOneFinished()
    {
        if (Enabled) Owner.Send("OnIdle", required: true);
    }

    void OnHitStartFinished() => hitUnfreezeTime = Now;

    void OnHitReturnFinished()
    {
        if (fighter.IsStunned) Owner.Send("OnStunned", 1f, required: true);
        else Owner.Send("OnIdle", required: true);
    }

    /// <summary>The hero strikes at it.</summary>
    void OnNotifyHit(AttackMoveData blow)
    {
        if (GameplaysManager.Instance is not { } rules) return;
        var isStunned = fighter.IsStunned;
        Owner.Send("OnHealthDamage", isStunned ? rules.PlayerCriticalDamage : rules.PlayerDamage, required: true);
        Owner.Send<bool>("PlayBeastSufferSound", isStunned);
        if (!isStunned)
        {
            CameraManager.Instance?.StartShake(GetShakeForHitDir(blow.hitDirection), 0.13f, 0.1f, 0.05f, 0, true, true);
            return;
        }
        CameraManager.Instance?.StartShake(GetShakeForHitDir(blow.hitDirection), 0.7f, 0.145f, 0.05f, 0.05f, true, false);
        if ((blow.hitDirection == PlayerFightLogic.HitDirections.CenterRight ? hitGoToRightData : hitGoToLeftData) is { } reaction) Owner.Send("OnHit", reaction, required: true);
    }
}
