using System.Numerics;
using Engine;
using static Wyrmbinder.CameraManager;

namespace Wyrmbinder;

/// <summary>
/// The hero's side of a duel: it turns swipes and buttons into blows, blocks and evades as soon as his body can follow, and
/// says what becomes of each blow that reaches him.
/// </summary>
public sealed partial class PlayerFightLogic : FightLogic
{
    /// <summary>What flying daggers aim at.</summary>
    public SceneObject projectile_target_anchor = null!;

    Camera mainCamera = null!;
    BattleData? currentBattleData;

    BattleData Battle => currentBattleData.Needed();
    // His blow may end when the beast has fallen, and its battle is over.
    SceneObject? BeastObject => currentBattleData.OrNone()?.mainBeastGO.OrNone();
    Character? Beast => BeastObject?.Need<Character>();

    protected override void WhenCreated()
    {
        base.WhenCreated();
        mainCamera = fightCamera.Need<Camera>();
        fighter.CurrentMove = playerBlockMoveData;
    }

    protected override void WhenEnabled()
    {
        ForgetAttack();
        ForgetGuard();
        // Who has fallen in a cut-scene lies there until he is revived.
        hitUnfreezeTime = fighter.IsDead ? Now : -1;
        if (!fighter.IsDead) Owner.Send(Messages.OnIdle);
        // Fights are filmed over his shoulder; that must not fill the picture.
        mainCamera.Near = 0.88f;
    }

    protected override void WhenDisabled()
    {
        if (isHoldingAttack)
        {
            ForgetAttack();
            Owner.Send(Messages.OnIdle);
        }
        Owner.Send(Messages.DisableSwordChargeFX);
    }

    protected override void EachFrame()
    {
        if (!fighter.IsDead && hitUnfreezeTime.IsDue())
            Owner.Send(fighter.CurrentHitData is { hitDirection: HitDirections.BlockHit }
                ? Messages.OnBlockHitReturn : Messages.OnHitReturn, required: true);
        if (!TryToBlock()) TryToEvade();
        TryToAttack();
        if (powerReadyStartTime > 0) ChargeOn();
    }

    void OnInitBattle(BattleData battle) => currentBattleData = battle;

    void OnSliceChanged()
    {
        fighter.CurrentIdleData = Battle.CurrentSliceData.Needed().playerIdleData ?? fighter.CurrentIdleData;
        if (!fighter.IsDead) Owner.Send(Messages.OnIdle, required: true);
    }

    void OnSpecialOneFinished()
    {
        if (Enabled) Owner.Send(Messages.OnIdle, required: true);
    }

    void OnRevive()
    {
        ForgetGuard();
        hitWhileEvading = false;
    }

    void MoveCamera(Vector3 target, Vector3 source, EasingTypes ease, float seconds) =>
        fightCamera.OnMoveTargetAndSourcePlayer(target, source, ease, seconds);
    void ResetCamera(float seconds = 0.85f) => fightCamera.OnResetPlayerTargetSource(EasingTypes.EaseOutCubic, seconds);
    static bool IsInTutorial => Attention.IsOn(Sight.Teaching);
}
