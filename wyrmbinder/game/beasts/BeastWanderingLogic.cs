using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// What a beast does while nobody fights it: it strolls from point to point of its spawner's area, or keeps its place and
/// watches the hero.
/// </summary>
public sealed class BeastWanderingLogic : Logic
{
    const float BesideItself = 1.5f, BehindItself = 100;

    /// <summary>Metres per second.</summary>
    public float wanderMoveSpeed = 5;
    /// <summary>Seconds that it stays where it has come to.</summary>
    public float stopDuration = 10;
    public float rotationSpeed = 2.5f;
    public MoveData? wanderMove;
    /// <summary>Now and then it does this when it has arrived.</summary>
    public MoveData? stopMove;
    public GenericAnimData? idleMove;
    /// <summary>What it looks at if it keeps its place and does not care for the hero.</summary>
    public SceneObject? lookAtTarget;

    Character fighter = null!;
    CharacterScriptedMovement movement = null!;
    SceneObject? wanderArea;
    Vector3 startPosition, targetPos;
    float nextMoveTime = -1;
    bool lockPosition, lookAtPlayer, rotCompleted = true, willDoSpecialAnim;

    static float Now => TimeManager.time;
    float SecondsToTarget => Vector3.Distance(targetPos, Owner.Position) / wanderMoveSpeed;

    protected override void WhenCreated()
    {
        fighter = Need<Character>();
        movement = Need<CharacterScriptedMovement>();
        if (Owner.GetAbove<MonsterSpawner>() is { } spawner)
        {
            (lockPosition, lookAtPlayer) = (spawner.lockBeast, spawner.lookAtPlayer);
            if (spawner.wanderArea.OrNone() is { } area)
            {
                if (lockPosition) area.Destroy();
                else wanderArea = area;
                area.Get<ModelView>()?.Destroy();
            }
            if (lockPosition) TakePlace(spawner);
        }
        targetPos = startPosition = Owner.Position;
    }

    /// <summary>It waits where it will fight.</summary>
    void TakePlace(MonsterSpawner spawner)
    {
        var battle = spawner.battlePrefab.OrNone();
        if (battle != null)
        {
            battle.SetParent(spawner.Owner, keepWorldPlace: false);
            (battle.LocalPosition, battle.LocalRotation) = (default, Quaternion.Identity);
        }
        if ((battle ?? Owner.Parent.Needed()).Need<BattleData>().firstBeastPos is { } place) Owner.Position = place.Position;
    }

    protected override void WhenEnabled()
    {
        if (!fighter.IsDead) BeginToStroll();
    }

    void BeginToStroll()
    {
        fighter.CurrentIdleData = idleMove ?? fighter.CurrentIdleData;
        (willDoSpecialAnim, nextMoveTime) = (false, Now + 0.5f);
    }

    protected override void WhenDisabled()
    {
        nextMoveTime = -1;
        if (fighter.IsDead) return;
        Owner.Send(Messages.OnIstantIdle);
        Owner.Send(Messages.OnStopImmediately);
    }

    protected override void EachFrame()
    {
        if (fighter.IsDead) return;
        if (lockPosition) KeepPlace();
        else
        {
            if (nextMoveTime > 0 && Now > nextMoveTime) StartNewMove();
            if (!rotCompleted) UpdateRotation();
        }
    }

    void KeepPlace()
    {
        Owner.Position = startPosition;
        if (lookAtPlayer) Owner.LookAt(GameManager.Instance.playerGO.Position with { Y = startPosition.Y });
        else if (lookAtTarget != null) Owner.LookAt(lookAtTarget.Position);
    }

    void StartNewMove()
    {
        if (willDoSpecialAnim)
        {
            (willDoSpecialAnim, nextMoveTime) = (false, Now + stopDuration);
            fighter.Perform(stopMove);
            return;
        }
        if (wanderArea.OrNone() is not { } area) return;
        targetPos = PointIn(area);
        // A point beside it or behind it looks clumsy. The second one is taken as it comes.
        if (Angles.Apart(Owner.Forward, targetPos - Owner.Position) > BehindItself
            || Vector3.Distance(targetPos, Owner.Position) < BesideItself)
            targetPos = PointIn(area);

        willDoSpecialAnim = stopMove != null && Chance.Range(0, 3) == 0;
        nextMoveTime = Now + SecondsToTarget + (willDoSpecialAnim ? 0 : stopDuration + Chance.Range(0f, 3f));
        rotCompleted = false;
        OnAdvanceAnim();
        Walk(turnsByItself: true);
    }

    // A clip may say when the legs begin, and when the body follows.
    public void OnAdvanceAnim() => fighter.Perform(wanderMove);
    public void OnAdvance() => Walk(turnsByItself: false);

    void Walk(bool turnsByItself) => movement.OnSetScriptedMovement(
        targetPos, Owner.Rotation, CameraManager.EasingTypes.EaseOutQuad, SecondsToTarget,
        rotateAtBeginning: turnsByItself, idleAtFinish: true, idleAtTime: 0.92f, handleRotation: !turnsByItself);

    Vector3 PointIn(SceneObject area) =>
        area.PointToWorld(new(Chance.Range(-0.5f, 0.5f), 0, Chance.Range(-0.5f, 0.5f))) with { Y = Owner.Position.Y };

    void UpdateRotation()
    {
        var way = (targetPos - Owner.Position) with { Y = 0 };
        if (way.LengthSquared() < 0.01f) return;
        var goal = Angles.Look(way);
        Owner.Rotation = Quaternion.Lerp(Owner.Rotation, goal, Math.Min(1, TimeManager.deltaTime * rotationSpeed));
        rotCompleted = Angles.Apart(Owner.Rotation, goal) < 0.5f;
    }

    void OnRespawnBattle()
    {
        Enabled = true;
        Owner.Position = startPosition;
        BeginToStroll();
    }
}
