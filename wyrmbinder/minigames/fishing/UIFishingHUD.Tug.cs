/*
 * Runs the fight from the hook to its end. StartFishing picks the fish and resets the marker,
 * timers and input; while IsFishing holds, EachFrame calls Tug, which counts the fish's time down
 * and moves the marker by the fish's pull plus the held arrow. Time running out starts RewardFish,
 * and a marker at a limit starts LostFish. Both come to EndFishing, which returns the page to
 * waiting.
 */
using System.Numerics;
using Engine;
using static Wyrmbinder.WorldPlayer;

namespace Wyrmbinder;

// The tug of war: the fish pulls the marker to and fro, and the player keeps it between the limits.
public sealed partial class UIFishingHUD
{
    public enum FishMarkerDirection { NONE, LEFT, RIGHT, RETRIEVED }

    const float INPUT_STRENGHT = 2.5f, SecondsUntilItFlees = 1.55f;

    /// <summary>The marker begins in the middle of what it lies on. The limits are on the green bar, and move with its width.</summary>
    public SceneObject FishMarker = null!, GreenBar = null!, Limit_L = null!, Limit_R = null!;
    public UIBar FishTimeBar = null!;

    FishMarkerDirection m_eCurrentDirection, forcedTimeOutDirection;
    /// <summary>
    /// m_fDirTimer holds the time of the last turn. m_fCurrentFishTimer counts down, m_fIdleTimer
    /// counts up.
    /// </summary>
    float m_fDirTimer, m_fNextChangeDir, m_fCurrentFishTimer, m_fIdleTimer, m_fInputAmount;
    bool noInputLeft = true, noInputRight = true;

    static WorldPlayer Hero => WorldGame.Instance.Player;
    static FishMarkerDirection EitherSide => Chance.Range(0, 2) == 0 ? FishMarkerDirection.LEFT : FishMarkerDirection.RIGHT;

    public FishMarkerDirection GetFishDir() => m_eCurrentDirection;

    public void OnArrowLeft(UIButton pButton) => Pull(-INPUT_STRENGHT, States.FISHING_LEFT, ref noInputLeft);
    public void OnArrowRight(UIButton pButton) => Pull(INPUT_STRENGHT, States.FISHING_RIGHT, ref noInputRight);
    public void OnArrowReleaseLeft(UIButton pButton) => ReleaseLeft();
    public void OnArrowReleaseRight(UIButton pButton) => ReleaseRight();

    /// <summary>
    /// If the other arrow is still held, its pull takes over: letting go of left with right held
    /// gives 2.5, otherwise 0.
    /// </summary>
    void ReleaseLeft() => (noInputLeft, m_fIdleTimer, m_fInputAmount) = (true, 0, noInputRight ? 0 : INPUT_STRENGHT);
    void ReleaseRight() => (noInputRight, m_fIdleTimer, m_fInputAmount) = (true, 0, noInputLeft ? 0 : -INPUT_STRENGHT);

    void Pull(float amount, States pose, ref bool noInput)
    {
        if (!IsFishing || IsRewarding) return;
        GameAudioManager.Instance.PlaySoundRange("fishing_rod_random", 4);
        (m_fInputAmount, Hero.State, noInput, m_fIdleTimer) = (amount, pose, false, 0);
    }

    void StartFishing()
    {
        Hero.State = States.FISHING_HURRY;
        FishMarker.LocalPosition = FishMarker.LocalPosition with { X = 0 };
        (m_fDirTimer, m_fNextChangeDir, forcedTimeOutDirection) = (TimeManager.time, Chance.Range(0.3f, 0.5f), EitherSide);
        (m_fIdleTimer, m_fInputAmount, noInputLeft, noInputRight, animStartTime) = (0, 0, true, true, -1);

        var fish = CurrentFish = Spot.GetFish();
        (IsFishing, m_fCurrentFishTimer) = (true, fish.FishMaxTime);
        Spot.GetFishingBobber().Settle();
        Spot.AddFish(fish);
        Spot.SetActiveCam();
        ShowControls(waiting: false, pulling: true);
        FishTimeBar.Init(fish.FishMaxTime, fish.FishMaxTime);
    }

    void Tug()
    {
        if (IsRewarding || CurrentFish is not { } fish) return;
        // Idle time grows only with both arrows up. Past 1.55 seconds the side is forced again
        // each frame, so a random turn in MoveMarker lasts one frame.
        if (noInputLeft && noInputRight && (m_fIdleTimer += TimeManager.deltaTime) > SecondsUntilItFlees)
            m_eCurrentDirection = forcedTimeOutDirection;
        FishTimeBar.SetValue(m_fCurrentFishTimer -= TimeManager.deltaTime, fish.FishMaxTime);
        // Checked before the marker moves, so a fish whose time is up is won even if this frame
        // would have carried the marker over a limit.
        if (m_fCurrentFishTimer <= 0)
        {
            Start(RewardFish(fish));
            return;
        }

        MoveMarker(fish);
        // World positions are compared because the limits shift with the bar's width, 1.5 on an
        // easy spot and 1 on an impossible one. Touching a limit already loses the fish.
        if (FishMarker.Position.X >= Limit_R.Position.X || FishMarker.Position.X <= Limit_L.Position.X) Start(LostFish());
        else ReleaseLiftedFingers();
    }

    void MoveMarker(FishData fish)
    {
        if (TimeManager.time - m_fDirTimer > m_fNextChangeDir)
            (m_fDirTimer, m_fNextChangeDir, m_eCurrentDirection) = (TimeManager.time, Chance.Range(0.3f, 0.8f), EitherSide);
        else if (m_eCurrentDirection == FishMarkerDirection.NONE) m_eCurrentDirection = EitherSide;
        // The strength is rolled each frame. A fish of strength 2 pulls left at 1 to 2 per second,
        // so holding right moves the marker right by 0.5 to 1.5.
        var pull = Chance.Range(0.5f, 1) * fish.FishStrength * (m_eCurrentDirection == FishMarkerDirection.LEFT ? -1 : 1);
        FishMarker.LocalPosition += Vector3.UnitX * ((pull + m_fInputAmount) * TimeManager.deltaTime);
    }

    // A finger may have slid off its button.
    void ReleaseLiftedFingers()
    {
        for (var i = 0; i < Touches.All.Count; i++)
        {
            if (Touches.All[i] is not { Phase: TouchPhase.Ended or TouchPhase.Cancelled } touch) continue;
            // The half of the screen decides, not the button; a touch exactly in the middle counts
            // as left.
            if (touch.Position.X > Screen.Width / 2) ReleaseRight();
            else ReleaseLeft();
        }
    }

    IEnumerator<Wait> LostFish()
    {
        GameAudioManager.Instance.PlaySound("fish_lost");
        // Ends the fight before the first wait, so Tug is not called again to lose the same fish.
        // It also unlocks the button and clears the remarks, so the lock and the text must follow
        // it.
        EndFishing();
        yield return Wait.FrameEnd;
        Start(LockBobButton());
        yield return Wait.Seconds(0.15f);
        Tell(LostFishText);
    }

    /// <summary>
    /// NONE makes MoveMarker choose a side for the next fish, and WaitForBob destroys the present
    /// one.
    /// </summary>
    void EndFishing()
    {
        (m_eCurrentDirection, IsFishing) = (FishMarkerDirection.NONE, false);
        Spot.SetIdleCam();
        Hero.State = States.FISHING_IDLE;
        WaitForBob();
    }
}
