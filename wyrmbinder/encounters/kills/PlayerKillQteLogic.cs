using Engine;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.FightFeedback;

namespace Wyrmbinder;

/// <summary>The hero's side of finishing a minion: he steps before it, and strikes or is struck.</summary>
public abstract class PlayerKillQteLogic : PlayerEncounterLogic
{
    /// <summary>What a missed chance does to him.</summary>
    public HitData? hitData;
    /// <summary>Where he stands to finish the one minion or the other. Without it he stays where he is.</summary>
    public SceneObject? leftPos, rightPos;

    protected float stopBlockTime = -1;

    protected MinionFightDirector Director => Need<MinionFightDirector>();
    protected bool IsLeft => Director.IsLeftQteMinion;
    protected SceneObject? Place => IsLeft ? leftPos : rightPos;

    /// <summary>How long a shield that is on its way up may take.</summary>
    protected virtual float ShieldRises => 0.35f;

    protected sealed override void WhenEnabled()
    {
        base.WhenEnabled();
        stopBlockTime = -1;
        if (Director.QteMinion == null) return;
        Begin();
        EndWhatHeDoes();
    }

    protected virtual void Begin() => StepTo(Place, seconds: 0.2f);

    // His own fight logic is off until the minion is dealt with; whatever he was at must come to its end here.
    void EndWhatHeDoes()
    {
        if (Fighter.IsAttackingOnly) attackUnFreezeTime = Now + 0.5f;
        if (Fighter.IsBlocking) stopBlockTime = Now + (Fighter.IsBlockingLoop ? 0.2f : ShieldRises);
        if (Fighter.IsEvading) Hero.Send(Messages.OnStopEvading, required: true);
        Hero.Send(Messages.ForceStopFreeze, required: true);
        if (Fighter.IsHitStart) hitUnfreezeTime = Now;
    }

    protected override void EachFrame()
    {
        base.EachFrame();
        if (stopBlockTime.IsDue()) OnStopBlocking();
    }

    /// <param name="beyond">Metres ahead of the place.</param>
    protected void StepTo(SceneObject? place, float seconds, float beyond = 0)
    {
        if (place == null) return;
        Hero.Need<CharacterScriptedMovement>().OnSetScriptedMovement(
            place.Position + Hero.Forward * beyond, place.Rotation, EasingTypes.Lerp, seconds);
    }

    protected override void Answer()
    {
        Owner.Send(Messages.OnPlayerCorrectQte, required: true);
        Praise();
        Succeed();
    }

    void OnKillQteSuccess()
    {
        if (Enabled) Succeed();
    }

    protected abstract void Succeed();

    protected override void Land() => Kill();

    /// <summary>Whether his blow ends first or its time comes first, the minion dies once.</summary>
    protected void Kill()
    {
        if (Director.Chosen.Need<Character>().IsDead) return;
        Owner.Send(Messages.OnKillQteBeast, required: true);
        EffectsManager.Instance.OnCriticalFlash();
    }

    /// <summary>For blows whose moment is not their end. The sparks fly a step ahead of him.</summary>
    protected IEnumerator<Wait> KillAfter(float seconds, float up, float right = 0)
    {
        yield return Unslowed.Seconds(seconds);
        Kill();
        Effects.AddCachedEffect(Hero.Position + Hero.Up * up + Hero.Forward + Hero.Right * right,
            EffectsManager.Instance.FX_Hit01, 2, true);
        Shake(ShakeTypes.Random, 0.2f, 0.3f);
    }

    void OnKillQteFailed()
    {
        if (!Enabled) return;
        failedQte = true;
        Fail();
    }

    protected virtual void Fail()
    {
        TakeDamage();
        Suffer(hitData);
    }

    protected void TakeDamage()
    {
        Hero.Send(Messages.OnHealthDamage, (int)Battle.BeastNormalDamage, required: true);
        Shake(ShakeTypes.Random, 0.2f, 0.36f);
    }

    void OnBlockLoopEntered() => OnStopBlocking();
    void OnBlockHitReturnFinished() => OnStopBlocking();

    void OnStopBlocking()
    {
        if (!Enabled) return;
        stopBlockTime = -1;
        if (Fighter.IsBlocking) Hero.Send(Messages.OnStopBlockingChar, required: true);
    }
}
