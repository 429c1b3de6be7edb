/*
 * Takes orders to strike, carries them out in time and answers the hero's blows. OnMinionAttack
 * draws a move and notes its time; EachFrame then starts the move, the strike and the return as
 * their stamps fall due, and lets JudgeBlow watch while the attack animation plays. StartMove may
 * hold the camera, which is released when the return begins, or at the end of the wind-up if the
 * hero is dead by then.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>
/// A minion's side of the fight. When to strike is the <see cref="MinionFightDirector"/>'s business; how, and whether the
/// blow reaches the hero, is decided here.
/// </summary>
public sealed class MinionFightLogic : EnemyFightLogic
{
    public AttackMoveData[] minionAttacks = [];
    public GenericAnimData? minionIdleData;

    AttackMoveData? ordered;
    SceneObject? levelGO;

    protected override void WhenCreated()
    {
        base.WhenCreated();
        levelGO = Scenes.FindTagged("Level");
        fighter.CurrentIdleData = minionIdleData ?? fighter.CurrentIdleData;
    }

    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        // A cut-scene came between its blow and this logic. Nobody else would ever end it.
        if (fighter.IsAttackingReady) Owner.Send(Messages.OnIdle, required: true);
    }

    protected override void EachFrame()
    {
        if (hitUnfreezeTime.IsDue()) Owner.Send(Messages.OnHitReturn, required: true);
        // An order that comes too early waits until the last blow is over.
        if (!Hero.IsDead && !fighter.IsAttacking && nextMoveExecutionTime.IsDue()) StartMove();
        if (animAttackStartTime.IsDue()) OnStartAttack();
        if (animAttackReturnStartTime.IsDue())
        {
            ReleaseCamera();
            Owner.Send(Messages.OnStartAttackReturnAnim, required: true);
        }
        if (body.IsAttackAnim) JudgeBlow();
    }

    void OnMinionAttack(float at)
    {
        // Without moves the order is dropped, for there is nothing to draw from.
        if (minionAttacks.Length == 0) return;
        // Only one order is kept: a later one that comes before the start replaces both the move
        // and its time.
        ordered = minionAttacks[Chance.Range(0, minionAttacks.Length)];
        nextMoveExecutionTime = at;
    }

    void OnNotifyPlayerRevive()
    {
        // Below 0 no time is set, and it must stay so; an order for 40 moves to 42.5.
        if (nextMoveExecutionTime >= 0) nextMoveExecutionTime += 2.5f;
    }

    void StartMove()
    {
        if (ordered is not { } blow) return;
        fighter.CurrentMove = blow;
        AnnounceBlow(blow);
        if (blow.lockCamera) HoldCamera();
        Owner.Send(Messages.OnNotifyStartAttackCharge, blow);
        Owner.Send(Messages.OnStartNewMove, required: true);
    }

    void OnAttackChargeReady()
    {
        if (Hero.IsDead)
        {
            ReleaseCamera();
            Owner.Send(Messages.OnIdle, required: true);
        }
        else if (fighter.CurrentAttackMove is { } blow) AwaitStrike(blow);
    }

    void JudgeBlow()
    {
        if (fighter.IsStunned || fighter.CurrentAttackMove is not { } blow) return;
        var hero = Hero;
        var window = TakeWindow(blow, hero);
        if (window == Window.None) return;
        // An evasion earns its reward in the first window alone; in the second the blow can only
        // hit or miss.
        if (Reaches(blow, window, hero, hasLeftMiddle: hero.IsEvading)) HitHero(blow);
        else if (window == Window.First && EvadesRightly(hero, blow)) CountEvade(blow, EffectsManager.Instance.Fx_Ground_Smash);
    }

    protected override void TellGround() => levelGO.OrNone()?.Broadcast(Messages.OnBeastGroundHit);

    void OnBeingBlocked()
    {
        if (fighter.CurrentAttackMove is { } blow) Recoil(blow);
    }

    /// <summary>The hero strikes at it.</summary>
    void OnNotifyHit(AttackMoveData blow)
    {
        var rules = GameplaysManager.Instance;
        // Read once, before the damage goes out, so that damage, sound and reaction agree even if
        // a receiver ends the stun.
        var isStunned = fighter.IsStunned;
        // The cast drops the fraction: 12.9 is sent as 12.
        Owner.Send(Messages.OnHealthDamage, (int)(isStunned ? rules.PlayerCriticalDamage : rules.PlayerDamage), required: true);
        Owner.Send(Messages.PlayBeastSufferSound, isStunned);
        if (isStunned) Stagger(blow);
        else Flinch(blow);
    }
}
