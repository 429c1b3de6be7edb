using Engine;

namespace Wyrmbinder;

/// <summary>
/// The beast's side of a duel: it walks through the move sequences of its slice, strikes, and judges by itself whether the
/// blow reaches the hero.
/// </summary>
public sealed partial class BeastFightLogic : EnemyFightLogic
{
    /// <summary>How hard the hero has hit: a stunned beast, a charged blow.</summary>
    public readonly record struct MsgInfo(bool IsCritical, int PowerChargeLevel);

    /// <summary>Its guard after a stun, and against blows now and then.</summary>
    public MoveData? blockMoveData;
    /// <summary>The ground, if it feels heavy blows: a boat.</summary>
    public SceneObject? levelObj;

    float blockEndTime = -1, evadeTutorialTime = -1;
    BattleData? currentBattleData;

    /// <summary>That in which it fights.</summary>
    BattleData Battle => currentBattleData.Needed();
    /// <summary>None as long as nobody has met it.</summary>
    SliceData? Slice => currentBattleData.OrNone()?.CurrentSliceData;

    protected override void WhenEnabled()
    {
        base.WhenEnabled();
        evadeTutorialTime = stunEndTime = -1;
        hasJustFinishedStun = justBrokenShield = naturalComboException = tutorialHasLockedAttacks = unhittable = false;
        if (Slice != null) ResumeSchedule();
    }

    protected override void WhenDisabled()
    {
        base.WhenDisabled();
        Owner.Send(Messages.OnEndStunned);
        blockEndTime = stunEndTime = stunRequestTime = -1;
        Owner.Send(Messages.DisableHandTrail);
        // A slow motion that waited for the end of the blow will not get it any more.
        if (rallentyStarted) InterpolatedTimeEffects.IfAny?.ReturnToNormal(0.1f);
        rallentyStarted = false;
    }

    protected override void EachFrame()
    {
        if (hitUnfreezeTime.IsDue()) Owner.Send(Messages.OnHitReturn, required: true);
        if (blockEndTime.IsDue())
        {
            Owner.Send(Messages.OnStopBlockingChar, required: true);
            Battle.Owner.Send(Messages.OnNotifyStopBlocking);
        }
        if (!tutorialHasLockedAttacks && (naturalComboException || !Hero.IsDead) && nextMoveExecutionTime.IsDue()) StartMove();
        // The fight may have turned into something else.
        if (!Enabled) return;
        if (animAttackStartTime.IsDue()) OnStartAttack();
        if (animAttackReturnStartTime.IsDue()) ReturnFromAttack();
        if (body.IsAttackAnim) JudgeBlow();
        if (stunEndTime.IsDue()) EndStun();
        if (evadeTutorialTime.IsDue()) TutorialsManager.IfAny?.ShowTutorial("UseShield_Tutorial");
    }

    void OnInitBattle(BattleData battle)
    {
        currentBattleData = battle;
        qteDone = justForcedSequence = false;
        hasUsedLastAttack = true;
    }

    void OnRevive() => Owner.Send(Messages.OnStopBeastFlashEffect);
    void OnNotifyUnhittable(bool value) => unhittable = value;
}
