using System.Numerics;
using Engine;
using static Wyrmbinder.FightFeedback;
using static Wyrmbinder.PlayerFightLogic;
using static Wyrmbinder.PlayerInputs;

namespace Wyrmbinder;

/// <summary>
/// The hero's side of an <see cref="EncounterLogic"/>. It stands on the battle, hears his swipes, and leads his body while his
/// own fight logic is off. A wrong swipe costs nothing but time.
/// </summary>
public abstract class PlayerEncounterLogic : Logic
{
    // Times are stamps of the game's clock; below 0 they are off.
    protected float hitUnfreezeTime = -1, attackUnFreezeTime = -1;
    protected bool successQte, failedQte, qteStarted;
    bool hasStruck;

    protected static float Now => TimeManager.time;
    protected static GameAudioManager Sounds => GameAudioManager.Instance;
    protected SceneObject Hero => characterGO ??= GameManager.Instance.playerGO;
    protected Character Fighter => Hero.Need<Character>();
    protected PlayerFightLogic Moves => Hero.Need<PlayerFightLogic>();
    protected BattleData Battle => Need<BattleData>();

    protected virtual bool TakesSwipes => true;

    /// <summary>He has swiped as the arrow shows.</summary>
    protected virtual void Answer() { }

    /// <summary>The blow that was asked for is at its end: once, and never one that was under way before.</summary>
    protected virtual void Land() { }

    protected override void WhenEnabled()
    {
        hitUnfreezeTime = attackUnFreezeTime = -1;
        successQte = failedQte = qteStarted = hasStruck = false;
    }

    protected override void WhenDisabled() => StopRoutines();

    protected override void EachFrame()
    {
        if (!Fighter.IsDead && hitUnfreezeTime.IsDue())
            Hero.Send(Fighter.CurrentHitData is { hitDirection: HitDirections.BlockHit }
                ? Messages.OnBlockHitReturn : Messages.OnHitReturn, required: true);
        if (attackUnFreezeTime.IsDue()) Hero.Send(Messages.OnStartAttackReturnAnim, required: true);
    }

    void OnQteStarted() => (qteStarted, successQte, failedQte, hasStruck) = (true, false, false, false);
    void OnQteFinished() => qteStarted = false;

    void OnSwipeRequest(SwipeDirections swipe)
    {
        if (!Enabled || !TakesSwipes || !qteStarted || successQte || failedQte || UIManager.Instance.FrontPopup != null) return;
        if ((swipe == SwipeDirections.None ? PlayerAttackTypes.leftToRight : AttackOf(swipe)) == Battle.CurrentQteRequest) Answer();
    }

    protected void Strike(MoveData? blow)
    {
        (successQte, attackUnFreezeTime) = (true, -1);
        Hero.Send(Messages.PlaySwordSwish, true);
        Fighter.Perform(blow);
    }

    /// <summary>Who dies of it falls down, and lies there until he is revived.</summary>
    protected void Suffer(HitData? reaction)
    {
        if ((Fighter.IsDead ? Moves.heavyHitCenterData : reaction) is { } seen) Hero.Send(Messages.OnHit, seen, required: true);
        Hero.Send(Messages.PlayHitSuffer);
    }

    protected static void Praise() => TellPlayer("success", bad: false);

    void OnAttackFinished()
    {
        if (!Enabled || !successQte || hasStruck) return;
        (hasStruck, attackUnFreezeTime) = (true, Now + 0.15f);
        Land();
    }

    void OnHitStartNotify()
    {
        if (!Enabled) return;
        var effects = EffectsManager.Instance;
        Effects.AddCachedEffect(Hero.Position + Vector3.UnitY, effects.FX_Hit01, 2, true);
        effects.OnHitFlash();
    }

    protected virtual void OnHitStartFinished()
    {
        if (Enabled) hitUnfreezeTime = Now;
    }

    protected virtual void OnHitReturnFinished()
    {
        if (Enabled) Recover();
    }

    protected void Recover()
    {
        Fighter.CurrentHitData = null;
        Hero.Send(Messages.OnIdle, required: true);
    }

    protected virtual void OnSpecialOneFinished()
    {
        if (Enabled) Hero.Send(Messages.OnIdle, required: true);
    }

    void OnBlockHitStartFinished()
    {
        if (Enabled) Hero.Send(Messages.OnBlockHitReturn, required: true);
    }

    void OnBlockReturnFinished()
    {
        if (!Enabled) return;
        if (Fighter.CurrentMove is { moveType: MoveData.MoveTypes.Block }) Fighter.CurrentMove = null;
        Hero.Send(Messages.OnIdle, required: true);
    }
}
