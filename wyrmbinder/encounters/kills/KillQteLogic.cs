using Engine;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.FightFeedback;
using static Wyrmbinder.GameplaysManager;
using static Wyrmbinder.PlayerFightLogic;

namespace Wyrmbinder;

/// <summary>
/// A minion that is to be finished. The world slows down, a prompt shows what saves the hero, and afterwards the fight goes on,
/// with the minion or without. Each kind has its own way through that.
/// </summary>
public abstract class KillQteLogic : EncounterLogic
{
    const string Lesson = "Swipe_Tutorial";

    public AttackMoveData? minionQteAttack;
    public SpecialMoveData? minionQteDeath;
    /// <summary>Seconds until the window opens, how long it is open, and how fast the world goes meanwhile.</summary>
    public float miniGameStartDelay = 0.9f, miniGameDuration = 1.5f, slowTimeFactor = 0.05f;

    /// <summary>Where it is filmed from: the attack, the kill, and the miss.</summary>
    public SceneObject? killCamTr, killCamFinishTr, killCamFailedTr;
    public EasingTypes easingType = EasingTypes.EaseInOutCubic, finishEasingType = EasingTypes.EaseOutCubic;
    public float easingDuration = 0.4f, finishEasingDuration = 0.3f;

    protected bool success;

    protected bool IsLeft => fighter.IsLeftMinion;
    protected override bool TakesPart => Battle.Need<MinionFightDirector>().QteMinion == Owner;

    /// <summary>All that happens until the fight may go on.</summary>
    protected abstract IEnumerable<Wait> Event();

    protected sealed override IEnumerator<Wait> Play()
    {
        (success, fighter.IsDead) = (false, false);
        foreach (var wait in Event()) yield return wait;
        while (Hero.IsDead) yield return Wait.Frame;
        GameplaysManager.Instance.OnChangeGameplay(GameplayTypes.Fight);
        // The dead hear of no change.
        Enabled = false;
    }

    protected void Attack()
    {
        Log.Info("QTE!!!" + Owner.Name);
        fighter.Perform(minionQteAttack);
        if (minionQteAttack != null) Owner.Send(Messages.OnNotifyStartAttackCharge, minionQteAttack);
        Film(killCamTr, easingType, easingDuration);
    }

    /// <summary>Of a window's time so much is left at the battle's difficulty, from easy to hell.</summary>
    protected float Share(params ReadOnlySpan<float> shares) =>
        (uint)Battle.Difficulty < shares.Length ? shares[(int)Battle.Difficulty] : 1;

    protected float UsualShare => Share(1.05f, 1, 0.95f, 0.9f, 0.89f);

    /// <summary>Any swipe but the one straight up. Who is asked for his first has all the time in the world.</summary>
    protected Wait SwipeWindow(float seconds, float speed)
    {
        var isLesson = TutorialsManager.TutorialsEnabled && TutorialsManager.IfAny?.HasWatched(Lesson) == false;
        AskForSwipe(isLesson ? PlayerAttackTypes.rightToDown : GetRandomAttackDirection());
        if (isLesson) TutorialsManager.Instance.ShowTutorial(Lesson);
        SlowDown(isLesson ? 0 : speed);
        return Window(isLesson ? float.PositiveInfinity : seconds);
    }

    protected static void EndLesson() => TellTutorial(Lesson, Messages.TutorialSwipeComplete);

    protected virtual void OnPlayerSuccessQte()
    {
        success = true;
        EndLesson();
        EndWindowWithin(0.1f);
    }

    /// <summary>Where one tap decides it all.</summary>
    protected void TapSucceeds()
    {
        if (!IsWindowOpen || success) return;
        TellPlayer("success", bad: false);
        Tell(Messages.OnPlayerCorrectQte);
        Tell(Messages.OnKillQteSuccess);
    }

    /// <summary>The window has closed, and its blow lands.</summary>
    protected void Miss()
    {
        SpeedUp(from: slowTimeFactor);
        TooLate();
        HitHero();
    }

    protected static void TooLate() => TellPlayer("too_late", bad: true);

    protected void HitHero()
    {
        Tell(Messages.OnKillQteFailed);
        Film(killCamFailedTr, EasingTypes.None, 1);
    }

    void OnDieQte()
    {
        if (!fighter.IsDead) Die();
    }

    protected virtual SpecialMoveData? Death => minionQteDeath;

    protected virtual void Die()
    {
        fighter.Perform(Death);
        fighter.IsDead = true;
    }

    protected void FilmTheKill() => Film(killCamFinishTr, finishEasingType, finishEasingDuration);

    protected void Film(SceneObject? from, EasingTypes easing, float seconds)
    {
        if (from == null) return;
        var camera = Battle.Need<KillQteCamera>();
        camera.OnReset();
        camera.OnSetStartTransform(from, easing, seconds);
    }
}
