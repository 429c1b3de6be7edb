/*
 * Leads the knight's attack through one window that can be answered twice. OnPlayerSuccessQte
 * notes the first right swipe in firstSuccess and moves the window's end; OnPlayerSuccessQteTwo
 * sets success. When the window is over Event reads both: success ends it, firstSuccess alone
 * sends the hero back unhurt, and with neither the blow hits him.
 */
using Engine;
using static Wyrmbinder.CameraManager;
using static Wyrmbinder.PlayerFightLogic;
using static Wyrmbinder.PlayerFightLogic.PlayerAttackTypes;

namespace Wyrmbinder;

/// <summary>
/// A knight takes two swipes: one to duck under his sword, and one from the other side to end him. Only a missed first one hurts.
/// </summary>
public sealed class EternalQteLogic : KillQteLogic
{
    static readonly PlayerAttackTypes[]
        atTheLeft = [rightToDown, rightToLeft, rightToUp, UpDown],
        atTheRight = [leftToDown, leftToRight, leftToUp, UpDown];

    /// <summary>Where the second swipe is filmed from.</summary>
    public SceneObject? killCamSecondTr;
    public EasingTypes secondEasingType = EasingTypes.EaseOutQuad;
    public float secondEasingDuration = 0.3f;

    bool firstSuccess;

    protected override IEnumerable<Wait> Event()
    {
        firstSuccess = false;
        Attack();
        // The sound starts half a second before time slows. With a start delay of 0.3 the
        // difference would be -0.2, so Max makes it 0.
        Sounds.PlaySoundDelayed("ralenti", Math.Max(miniGameStartDelay - 0.5f, 0));
        yield return Wait.Seconds(miniGameStartDelay);

        SlowDown(slowTimeFactor);
        AskForSwipe((IsLeft ? atTheLeft : atTheRight)[Chance.Range(0, 4)]);
        yield return Window(miniGameDuration * Share(1, 0.98f, 0.93f, 0.88f, 0.87f));
        HidePrompts();
        SpeedUp(from: slowTimeFactor);
        if (success)
        {
            yield return Unslowed.Seconds(1);
            yield break;
        }
        TooLate();
        if (firstSuccess)
        {
            Tell(Messages.OnKillQteFailedPartTwo);
            yield return Unslowed.Seconds(0.8f);
            yield break;
        }
        yield return Unslowed.Seconds(0.2f);
        HitHero();
        yield return Unslowed.Seconds(0.95f);
    }

    protected override void OnPlayerSuccessQte()
    {
        // Here success stays false, so a first swipe without a second still counts as too late in
        // Event.
        firstSuccess = true;
        EndLesson();
        // The second arrow appears only half a second into the duck, so the window must stay open
        // well beyond that.
        EndWindowIn(1.6f);
        Film(killCamSecondTr, secondEasingType, secondEasingDuration);
    }

    void OnPlayerSuccessQteTwo()
    {
        success = true;
        EndWindowIn(IsLeft ? 1 : 0.95f);
        FilmTheKill();
    }

    protected override void Die()
    {
        base.Die();
        if (IsLeft) Unslowed.Dip(to: 0.1f, seconds: 0.1f);
    }
}
