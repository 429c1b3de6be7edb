using Engine;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.FightFeedback;

namespace Wyrmbinder;

/// <summary>
/// What beasts and minions do alike: they wind up, strike, see by themselves whether that reaches the hero, and take his blows.
/// </summary>
public abstract partial class EnemyFightLogic : FightLogic
{
    /// <summary>How it is thrown when it is hit while it reels. Who is too large for that has none.</summary>
    public HitData? hitGoToLeftData, hitGoToRightData;

    protected float nextMoveExecutionTime = -1, animAttackStartTime = -1, animAttackReturnStartTime = -1, hitUnfreezeTime = -1;
    bool holdsCamera;

    protected static SceneObject HeroObject => GameManager.Instance.playerGO;
    protected static Character Hero => HeroObject.Need<Character>();

    protected override void WhenEnabled() => nextMoveExecutionTime = animAttackStartTime = animAttackReturnStartTime = hitUnfreezeTime = -1;

    protected override void WhenDisabled() => ReleaseCamera();

    protected void HoldCamera()
    {
        if (!holdsCamera) fightCamera.LockTargetAndSourceMovements();
        holdsCamera = true;
    }

    protected void ReleaseCamera()
    {
        if (holdsCamera) fightCamera.UnlockTargetAndSourceMovements();
        holdsCamera = false;
    }

    protected virtual void OnAttackReturnFinished() => Owner.Send(Messages.OnIdle, required: true);

    void OnBeingBlockedFinished() => OnAttackReturnFinished();

    void OnSpecialOneFinished()
    {
        if (Enabled) OnAttackReturnFinished();
    }

    /// <summary>It is thrown the way that the hero's blow goes.</summary>
    protected void Stagger(AttackMoveData blow)
    {
        Shake(GetShakeForHitDir(blow.hitDirection), 0.7f, 0.145f, 0.05f, 0.05f, target: false);
        var reaction = blow.hitDirection == PlayerFightLogic.HitDirections.CenterRight
            ? hitGoToRightData ?? hitGoToLeftData : hitGoToLeftData;
        if (reaction != null) Owner.Send(Messages.OnHit, reaction, required: true);
    }

    /// <summary>A plain blow is only felt.</summary>
    protected static void Flinch(AttackMoveData blow) => Shake(GetShakeForHitDir(blow.hitDirection), 0.13f, 0.1f, 0.05f, 0);

    void OnHitStartFinished() => hitUnfreezeTime = Now;

    void OnHitReturnFinished()
    {
        if (fighter.IsStunned) Owner.Send(Messages.OnStunned, 1f, required: true);
        else Owner.Send(Messages.OnIdle, required: true);
    }
}
