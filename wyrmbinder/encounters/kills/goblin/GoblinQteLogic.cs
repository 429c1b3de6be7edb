using System.Numerics;
using Engine;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.FightFeedback;

namespace Wyrmbinder;

/// <summary>A goblin throws his last dagger. A tap lets it bounce off the shield, and a swipe strikes it back to him.</summary>
public sealed class GoblinQteLogic : KillQteLogic
{
    const float SecondSlowTimeFactor = 0.1f;
    /// <summary>A dagger that has not found him after so long has missed.</summary>
    const float LongestWayBack = 3;

    /// <summary>Between these times the dagger must be in the air.</summary>
    public float miniGameMinStartDelay = 0.75f, miniGameMaxStartDelay = 0.95f;
    public float miniGameTwoDuration = 1.4f;
    /// <summary>How high above his feet it comes back.</summary>
    public float aimHeight = 1.5f;

    // Until he has let go of it, it is where he is.
    SceneObject Dagger => Need<MinionProjectilesManager>().Thrown?.Owner ?? Owner;

    protected override IEnumerable<Wait> Event()
    {
        Attack();
        CameraManager.Instance.EndShakeImmediately();
        yield return Wait.Seconds(Chance.Range(miniGameMinStartDelay, miniGameMaxStartDelay));

        CameraManager.Instance.EndShakeImmediately();
        Hero.Owner.Send(Messages.OnSetCustomShakeStrenght, 0.12f);
        Log.Info("START MINIGAME ONE");
        SlowDown(slowTimeFactor);
        AskForTap(Dagger.Position + Dagger.Forward * 0.1f);
        yield return Window(miniGameDuration * Share(1.01f, 0.96f, 0.925f, 0.89f, 0.86f));
        HidePrompts();
        Log.Info("end mini game one");
        SpeedUp(from: slowTimeFactor);
        if (!success)
        {
            TooLate();
            yield return Unslowed.Seconds(1.5f);
            yield break;
        }
        yield return Unslowed.Seconds(1.3f);

        success = false;
        Log.Info("START MINIGAME TWO");
        yield return SwipeWindow(miniGameTwoDuration * UsualShare, SecondSlowTimeFactor);
        HidePrompts();
        Log.Info("END MINIGAME TWO");
        SpeedUp(from: SecondSlowTimeFactor);
        if (!success)
        {
            TooLate();
            Tell(Messages.OnKillQteFailed);
            yield return Unslowed.Seconds(1.1f);
            yield break;
        }
        TellPlayer("success", bad: false);
        var missedAt = Unslowed.Now + LongestWayBack;
        yield return Wait.Until(() => fighter.IsDead || Unslowed.Now >= missedAt);
        if (fighter.IsDead) yield return Unslowed.Seconds(1.3f);
    }

    void Signal_OnSnowballButtonPressed()
    {
        if (!IsWindowOpen) return;
        Log.Info("SUCCESS BUTTON");
        success = true;
        Tell(Messages.OnBlockRequest);
        EndWindowIn(0.05f);
    }

    protected override void OnPlayerSuccessQte()
    {
        base.OnPlayerSuccessQte();
        Log.Info("player success" + WindowEndTime);
    }

    void OnThrowBackDagger()
    {
        var (dagger, target) = (Need<MinionProjectilesManager>().Thrown.Needed(), Owner.Position + Vector3.UnitY * aimHeight);
        dagger.Owner.LookAt(target, Vector3.UnitY);
        dagger.Throw(dagger.Owner, target, customAcc: 10);
        Sounds.PlaySound("goblin_knife_bounce");
        FilmTheKill();
    }

    protected override void Die()
    {
        base.Die();
        Sounds.PlaySoundRange("goblin_whining", 4);
        Sounds.PlaySoundRange("sword_strikes", 3);
        Shake(ShakeTypes.Random, 0.1f, 0.25f, smoothEnd: 0, target: false);
    }
}
