using Engine;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.FightFeedback;

namespace Wyrmbinder;

/// <summary>The hero's side of a <see cref="FriselThrowLogic"/>: his shield against snow, his sword against ice, and what comes through.</summary>
public sealed class FriselPlayerThrowLogic : PlayerEncounterLogic
{
    const int HealthAfterTheStory = 70;

    public MoveData? playerBlockMoveData;
    public HitData? centerCenterHitData, blockHitData, heavyHitCenterData;
    /// <summary>What the balls meet. It is not the one for daggers, which must outlast the throw.</summary>
    public SceneObject? playerCollider;

    static bool IsOfTheStory => GameplaysManager.Instance.IsFakeCutscene;

    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        playerCollider?.SetActive(true);
        LowerShield();
    }

    protected override void WhenDisabled()
    {
        base.WhenDisabled();
        playerCollider.OrNone()?.SetActive(false);
        LowerShield();
    }

    void OnNextThrow() => LowerShield();

    void LowerShield()
    {
        if (GameManager.IfAny?.playerGO.OrNone()?.Get<Character>() is { IsBlocking: true } hero) hero.Owner.Send(Messages.OnIdle);
    }

    void OnBlockRequest()
    {
        if (Enabled) Fighter.Perform(playerBlockMoveData);
    }

    void OnBlockRelease()
    {
        if (Enabled) CameraManager.Instance.Get<FightCamera>()?.OnResetPlayerTargetSource(EasingTypes.EaseOutCubic, 0.8f);
    }

    protected override void Answer()
    {
        Battle.mainBeastGO?.Send(Messages.OnPlayerCorrectQte, required: true);
        Praise();
        Strike(Moves.MoveOf(Battle.CurrentQteRequest));
    }

    protected override void Land()
    {
        Shake(ShakeTypes.Random, 0.3f, 0.32f);
        Battle.mainBeastGO?.Send(Messages.OnCutTheIce, required: true);
        EffectsManager.Instance.OnCriticalFlash();
    }

    void OnProjectileHit(bool isIceBall)
    {
        Hero.Send(Messages.OnProjectileHitSound);
        // What lands on a fallen hero does not lift him up to fall again.
        if (Fighter.IsDead) return;
        if (Fighter.IsBlocking)
        {
            if (blockHitData != null) Hero.Send(Messages.OnHit, blockHitData, required: true);
            Shake(ShakeTypes.Random, 0.3f, 0.36f);
            return;
        }
        if (IsOfTheStory) KnockOut();
        else Hero.Send(Messages.OnHealthDamage, (int)(Battle.BeastSoftDamage * (isIceBall ? 3 : 1)), required: true);
        Shake(ShakeTypes.Random, 0.4f, 0.36f);
        if ((Fighter.IsDead ? heavyHitCenterData : centerCenterHitData) is { } reaction) Hero.Send(Messages.OnHit, reaction, required: true);
        Hero.Send(Messages.PlayHitSuffer);
    }

    void KnockOut()
    {
        GameData.LastGateName = "TP_BaseCamp";
        Hero.Send(Messages.OnResetShieldEnergy, GameplaysManager.Instance.MaxPlayerShieldBasedOnRank(), required: true);
        Fighter.OnForceHealthTo(HealthAfterTheStory);
    }

    protected override void OnHitStartFinished()
    {
        if (Enabled) hitUnfreezeTime = Now + (IsOfTheStory ? 1 : 0);
    }

    // More may be on their way.
    void OnBlockHitReturnFinished()
    {
        if (Enabled) Hero.Send(Messages.OnStartBlockLoop, required: true);
    }
}
