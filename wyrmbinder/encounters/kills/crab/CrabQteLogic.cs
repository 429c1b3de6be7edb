using Engine;

namespace Wyrmbinder;

/// <summary>A crab digs its way to the hero and comes up before him. One tap, and the right one gets his boot.</summary>
public sealed class CrabQteLogic : KillQteLogic
{
    protected override IEnumerable<Wait> Event()
    {
        Attack();
        yield return Wait.Seconds(miniGameStartDelay);

        SlowDown(slowTimeFactor);
        AskForTap((fighter.rootTr.OrNone() ?? Owner)
            .PointToWorld(new(IsLeft ? Chance.Range(-1, 1.1f) : Chance.Range(-0.6f, 1.6f), Chance.Range(-0.2f, 1.1f), 0)));
        yield return Window(miniGameDuration * UsualShare);
        HidePrompts();
        Log.Info("END MINIGAME");
        if (!success) Miss();
        yield return Unslowed.Seconds(success ? 1.2f : 1.1f);
    }

    void Signal_OnSnowballButtonPressed() => TapSucceeds();

    protected override void OnPlayerSuccessQte()
    {
        base.OnPlayerSuccessQte();
        FilmTheKill();
        Owner.Send(Messages.OnForceAnimSpeed, 0.8f, required: true);
    }

    protected override void Die()
    {
        base.Die();
        if (!IsLeft) AchievementsManager.Instance.AddStep("KickingDay", 1);
    }
}
