using Engine;

namespace Wyrmbinder;

/// <summary>
/// The specter strikes from nowhere: it vanishes, comes up at the hero's side with a blow, and is gone again. As long as that
/// lasts nobody can hit it.
/// </summary>
public sealed class SpecterLogic : Logic
{
    const float AlmostStill = 0.01f;

    public AttackMoveData spectralLeftAttack = null!, spectralrightAttack = null!;
    /// <summary>Where it stands.</summary>
    public SceneObject spectralLeftTr = null!, spectralCenterTr = null!, spectralRightTr = null!;
    /// <summary>Effects that are shown by switching them off and on, and where they are.</summary>
    public SceneObject vanishFX = null!, reapperFX = null!;
    public SceneObject reappearFxLeftTr = null!, reapperFxRightTr = null!, reapperFxCenterTr = null!,
        disappearFxLeftPos = null!, disappearFxRightPos = null!;

    Character fighter = null!;
    BattleData battle = null!;
    Routine? attack;
    bool useLeft;

    SceneObject Body => fighter.rootTr.Needed();

    protected override void WhenCreated() => (fighter, battle) = (Need<Character>(), Owner.Parent.Needed().Need<BattleData>());

    protected override void WhenEnabled()
    {
        attack = null;
        useLeft = Chance.Range(0, 2) == 0;
    }

    protected override void WhenDisabled()
    {
        if (attack is not { IsDone: false }) return;
        attack.Stop();
        Appear();
    }

    /// <summary>A moment of its wind-up says when.</summary>
    public void OnSpectralAttack()
    {
        if (!Enabled || fighter.IsDead || attack is { IsDone: false }) return;
        var side = Chance.Range(0, 2) == 0;
        // The same side again comes one time in three.
        if (side == useLeft && Chance.Range(0, 3) == 0) side = !side;
        useLeft = side;
        attack = Start(Strike());
    }

    IEnumerator<Wait> Strike()
    {
        Owner.Send(Messages.OnForceAnimSpeed, AlmostStill, required: true);
        Owner.Send(Messages.OnNotifyUnhittable, true, required: true);
        Show(vanishFX, null, "helldog_disappear");
        Body.SetActive(false);
        yield return Wait.Seconds(0.5f);
        Show(reapperFX, useLeft ? reappearFxLeftTr : reapperFxRightTr, "helldog_appear");
        yield return Wait.Seconds(0.3f);

        fighter.CurrentMove = useLeft ? spectralLeftAttack : spectralrightAttack;
        StandAt(useLeft ? spectralLeftTr : spectralRightTr);
        Body.SetActive(true);
        GameAudioManager.Instance.PlaySound("beast_swish0", 1f);
        GameAudioManager.Instance.PlaySoundRange("helldog_growl0", 7);
        Owner.Send(Messages.OnStartAttack, required: true);
        while (!fighter.IsAttackingReturn && !fighter.IsBeingBlocked && !fighter.IsStunned) yield return Wait.Frame;
        if (fighter.IsStunned)
        {
            // It has no strength left to hide, and reels where the hero can reach it.
            Show(reapperFX, reapperFxCenterTr, "helldog_appear");
            Appear();
            yield break;
        }

        var wasBlocked = fighter.IsBeingBlocked;
        yield return Wait.Seconds((useLeft ? 0.2f : 0.3f) + (wasBlocked ? 0.2f : 0));
        // A blocked specter is thrown to the other side.
        Show(reapperFX, useLeft != wasBlocked ? disappearFxLeftPos : disappearFxRightPos, "helldog_disappear");
        yield return Wait.Seconds(0.1f);
        Owner.Send(Messages.OnForceAnimSpeed, AlmostStill, required: true);
        Body.SetActive(false);
        yield return Wait.Seconds(0.3f);
        Show(reapperFX, reapperFxCenterTr, "helldog_appear");
        yield return Wait.Seconds(0.4f);

        Appear();
        Owner.Send(Messages.OnAttackReturnFinished, required: true);
        Owner.Send(Messages.OnIstantIdle, required: true);
    }

    void Appear()
    {
        StandAt(spectralCenterTr);
        // Its object may just be going.
        Owner.Send(Messages.OnNotifyUnhittable, false);
        Body.SetActive(true);
    }

    void StandAt(SceneObject place)
    {
        if (battle.CurrentSliceData is { } slice) slice.beastPosTr = place;
        (Owner.Position, Owner.Rotation) = (place.Position, place.Rotation);
    }

    static void Show(SceneObject effect, SceneObject? at, string sound)
    {
        GameAudioManager.Instance.PlaySound(sound, 1f);
        if (at != null) effect.Position = at.Position;
        effect.Restart();
    }
}
