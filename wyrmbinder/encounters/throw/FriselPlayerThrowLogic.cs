/*
 * Turns the player's answers during a throw into moves of the hero, and a ball that reaches him
 * into a block or a wound. Against snow, OnBlockRequest starts the block that OnProjectileHit
 * later looks for. Against ice, Answer tells the beast and starts the stroke, and Land has the
 * ball cut. The shield is lowered on enabling, on disabling and before a further throw, so that no
 * earlier block meets the next ball.
 */
using Engine;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.FightFeedback;

namespace Wyrmbinder;

/// <summary>
/// The hero's side of a <see cref="FriselThrowLogic"/>: his shield against snow, his sword against ice, and what comes through.
/// </summary>
public sealed class FriselPlayerThrowLogic : PlayerEncounterLogic
{
    const int HealthAfterTheStory = 70;

    public MoveData playerBlockMoveData = null!;
    public HitData centerCenterHitData = null!, blockHitData = null!, heavyHitCenterData = null!;
    /// <summary>What the balls meet. It is not the one for daggers, which must outlast the throw.</summary>
    public SceneObject playerCollider = null!;

    static bool IsOfTheStory => GameplaysManager.Instance.IsFakeCutscene;

    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        playerCollider.SetActive(true);
        LowerShield();
    }

    protected override void WhenDisabled()
    {
        base.WhenDisabled();
        playerCollider.SetActive(false);
        LowerShield();
    }

    void OnNextThrow() => LowerShield();

    void LowerShield()
    {
        // Manager and hero may be gone when this runs on disabling, hence IfAny and OrNone. Idle
        // is sent only to a hero who is blocking, so that no other move is broken off.
        if (GameManager.IfAny?.playerGO.OrNone()?.Need<Character>() is { IsBlocking: true } hero) hero.Owner.Send(Messages.OnIdle);
    }

    void OnBlockRequest()
    {
        if (Enabled) Fighter.Perform(playerBlockMoveData);
    }

    void OnBlockRelease()
    {
        if (Enabled) CameraManager.Instance.Need<FightCamera>().OnResetPlayerTargetSource(EasingTypes.EaseOutCubic, 0.8f);
    }

    protected override void Answer()
    {
        // Comes before the stroke: the beast's side notes the success and switches off the ball's
        // collider, so that the ice cannot hit him while he swings.
        Battle.Beast.Send(Messages.OnPlayerCorrectQte, required: true);
        Praise();
        Strike(Moves.MoveOf(Battle.CurrentQteRequest));
    }

    protected override void Land()
    {
        Shake(ShakeTypes.Random, 0.3f, 0.32f);
        Battle.Beast.Send(Messages.OnCutTheIce, required: true);
        EffectsManager.Instance.OnCriticalFlash();
    }

    void OnProjectileHit(bool isIceBall)
    {
        Hero.Send(Messages.OnProjectileHitSound);
        // What lands on a fallen hero does not lift him up to fall again.
        if (Fighter.IsDead) return;
        if (Fighter.IsBlocking)
        {
            Hero.Send(Messages.OnHit, blockHitData, required: true);
            Shake(ShakeTypes.Random, 0.3f, 0.36f);
            return;
        }
        // Ice hurts three times as much: a soft damage of 10 costs 10 health for snow and 30 for
        // ice. The story's ball sets his health outright instead.
        if (IsOfTheStory) KnockOut();
        else Hero.Send(Messages.OnHealthDamage, (int)(Battle.BeastSoftDamage * (isIceBall ? 3 : 1)), required: true);
        Shake(ShakeTypes.Random, 0.4f, 0.36f);
        // Asks for IsDead anew, because the damage just sent may have killed him; then the heavy
        // hit is played.
        Hero.Send(Messages.OnHit, Fighter.IsDead ? heavyHitCenterData : centerCenterHitData, required: true);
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
