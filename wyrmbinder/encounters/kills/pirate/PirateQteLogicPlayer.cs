using Engine;
using static Wyrmbinder.CameraManager;

namespace Wyrmbinder;

/// <summary>The hero's side of a <see cref="PirateQteLogic"/>: the run, the leap, and one of two landings.</summary>
public sealed class PirateQteLogicPlayer : PlayerKillQteLogic
{
    /// <summary>Where his run begins.</summary>
    public SceneObject? leftPosOnlyRot, rightPosOnlyRot;
    public MoveData jumpAttackData = null!, jumpAttackLoop = null!, jumpSuccessData = null!, jumpFailedData = null!;

    protected override void Begin() => Start(Leap());

    IEnumerator<Wait> Leap()
    {
        // The pirate hears of the event after him.
        do yield return Wait.Frame;
        while (!Fighter.IsNearIdle(0.7f) && !Fighter.IsAttackingReturn && !Fighter.IsBlockingLoop);

        attackUnFreezeTime = -1;
        if ((IsLeft ? leftPosOnlyRot : rightPosOnlyRot) is { } start) (Hero.Position, Hero.Rotation) = (start.Position, start.Rotation);
        StepTo(Place, seconds: 1);
        Director.Chosen.Send(Messages.OnNotifyPlayerReadyQte, required: true);
        for (var step = 0; step < 4; step++) Sounds.PlaySoundDelayed($"footstep_sand{Chance.Range(0, 6)}", 0.3f, 0.1f + 0.2f * step);
        yield return Wait.Seconds(0.1f);

        Fighter.Perform(jumpAttackData);
        CameraManager.Instance.StartShake(ShakeTypes.Horizontal, 0.01f, 1.4f, 0.1f, 0.1f, shakeSource: false);
    }

    void OnPirateJumpLoop() => Fighter.Perform(jumpAttackLoop);

    protected override void Succeed() => Start(Slash());

    IEnumerator<Wait> Slash()
    {
        qteStarted = false;
        Hero.Send(Messages.OnForceAnimSpeed, 1.1f, required: true);
        yield return Unslowed.Seconds(0.5f);

        StepTo(Place, seconds: 0.4f, beyond: 1);
        Strike(jumpSuccessData);
        Sounds.PlaySoundDelayed("sword_strikes0", 1.8f, 0.25f);
        Sounds.PlaySoundDelayed("hard_strike", 0.3f);
        yield return Unslowed.Seconds(0.05f);
        Director.Chosen.Send(Messages.OnSlashFx, required: true);
        yield return Unslowed.Seconds(0.1f);
        Kill();
    }

    // The kick comes a moment later.
    protected override void Fail() { }

    void OnPlayerHitByQteMove()
    {
        TakeDamage();
        StepTo(Place, seconds: 0.4f, beyond: -1);
        if (!Fighter.IsDead) Fighter.Perform(jumpFailedData);
        Suffer(reaction: null);
    }

    // One move runs into the next; he does not stand at ease in the air.
    protected override void OnSpecialOneFinished() { }
}
