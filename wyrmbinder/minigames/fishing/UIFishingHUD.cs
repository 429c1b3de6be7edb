using Engine;
using static Wyrmbinder.FishingSpot;
using static Wyrmbinder.LocalizationsManager;

namespace Wyrmbinder;

/// <summary>The page on which one fishes: wait for a bite, hook it in time, and hold against the fish until it is tired.</summary>
public sealed partial class UIFishingHUD : Component
{
    const float EASY_SPOT = 1.5f, HARD_SPOT = 1.25f, IMPOSSIBLE_SPOT = 1;
    const float SecondsUntilEarly = 5, SecondsLocked = 1.5f;

    public UITextField tfInstructions = null!, tfPullNow = null!, tfWrongTime = null!, tfFishLost = null!;
    /// <summary>What is shown while he waits, and what while he pulls.</summary>
    public SceneObject BobStuff = null!, FishInfo = null!;
    /// <summary>Each is shown afresh by being switched off and on.</summary>
    public SceneObject WrongTiming = null!, LostFishText = null!, PullNowText = null!, InstructionsText = null!;
    public UIButton CloseButton = null!, BobButton = null!, ArrowLeftButton = null!, ArrowRightButton = null!;

    float m_fBobberSplashTimer, m_fBobberSplashNextTime;
    float animStartTime = -1;

    static UIFishingHUD() => Scenes.Ended += static () => (CurrentFish, IsFishing) = (null, false);

    public static FishData? CurrentFish { get; private set; }
    /// <summary>From the hook until the fish is lost or paid for.</summary>
    public static bool IsFishing { get; private set; }

    static FishingSpot Spot => WorldGame.Instance.CurrentFishingSpot.Needed();
    static bool IsRewardShown => WorldGame.Instance.RewardPopup.IsShown();

    /// <summary>A fish bites now.</summary>
    public void Bite()
    {
        animStartTime = TimeManager.time;
        Tell(PullNowText);
    }

    public void OnBobberButtonClick(UIButton pButton)
    {
        if (IsFishing || IsRewardShown) return;
        var elapsed = animStartTime < 0 ? float.PositiveInfinity : TimeManager.time - animStartTime;
        if (elapsed < Spot.FishHookTimeWindow)
        {
            StartFishing();
            return;
        }
        Tell(WrongTiming);
        tfWrongTime.Show(elapsed < SecondsUntilEarly ? GetLocaleString("too_late_fishing") : GetLocaleString("too_early"));
        Start(LockBobButton());
        // What was nibbling has fled. The next one bites when he can pull again.
        Spot.GetFishingBobber().Settle();
        Lure();
    }

    /// <summary>Hooks a fish without a bite.</summary>
    public void OnBeginFishing(UIButton pButton)
    {
        if (!IsFishing && !IsRewardShown) StartFishing();
    }

    public void OnExitFishingSpot(UIButton pButton) => Spot.DisableSpot();

    void OnBackButtonAction()
    {
        if (CloseButton.IsReady()) OnExitFishingSpot(CloseButton);
        else WorldGame.Instance.PushPausePopupIngame();
    }

    protected override void WhenStarted()
    {
        tfInstructions.Show(GetLocaleString("fishing_instruction"));
        tfPullNow.Show(GetLocaleString("fishing_pull_now"));
        tfFishLost.Show(GetLocaleString("fishing_fish_lost"));
        BobButton.onReleaseEvent.AddTarget(Owner, nameof(OnBobberButtonClick));
    }

    protected override void WhenEnabled()
    {
        if (WorldGame.Instance.CurrentFishingSpot is { Enabled: true }) WaitForBob();
    }

    protected override void WhenDisabled()
    {
        // Who turns the page as soon as a fish is counted must not leave the player in the dark.
        if (IsRewarding) UIRoot.IfAny?.FadeToTransparent(Fade);
        (IsFishing, IsRewarding, m_eCurrentDirection) = (false, false, FishMarkerDirection.NONE);
    }

    protected override void EachFrame()
    {
        if (IsFishing) Tug();
        else if (IsRewardShown) Tell(null);
        else if (TimeManager.time - m_fBobberSplashTimer > m_fBobberSplashNextTime) Lure();
        // One thing at a time: "Wait" is no help while something else is cried out.
        BobStuff.SetActive(BobButton.Owner.IsActiveSelf && !IsHeard(PullNowText) && !IsHeard(WrongTiming));
    }

    /// <summary>It shrinks to nothing at its end.</summary>
    static bool IsHeard(SceneObject remark) => remark is { IsActive: true, LocalScale.X: > 0 };

    void WaitForBob()
    {
        var width = Spot.FishingSpotDifficulty switch
        {
            FishingSpotDifficulties.EASY => EASY_SPOT,
            FishingSpotDifficulties.HARD => HARD_SPOT,
            _ => IMPOSSIBLE_SPOT,
        };
        GreenBar.LocalScale = GreenBar.LocalScale with { X = width };
        Spot.RemoveFish();
        ShowControls(waiting: true, pulling: false);
        (BobButton.State, animStartTime) = (UIButton.StateType.Normal, -1);
        Lure();
    }

    void Lure()
    {
        (m_fBobberSplashTimer, m_fBobberSplashNextTime) = (TimeManager.time, Chance.Range(3f, 6f));
        Spot.GetFishingBobber().Splash();
    }

    void ShowControls(bool waiting, bool pulling)
    {
        BobStuff.SetActive(waiting);
        BobButton.Owner.SetActive(waiting);
        CloseButton.Owner.SetActive(waiting);
        FishInfo.SetActive(pulling);
        InstructionsText.SetActive(pulling);
        foreach (var arrow in (ReadOnlySpan<UIButton>)[ArrowLeftButton, ArrowRightButton])
        {
            (arrow.shouldDisablePressSignal, arrow.shouldDisableReleaseSignal) = (false, false);
            arrow.Owner.SetActive(pulling);
        }
        Tell(null);
    }

    /// <summary>Shows one of the three remarks, or none.</summary>
    void Tell(SceneObject? remark)
    {
        PullNowText.SetActive(false);
        WrongTiming.SetActive(false);
        LostFishText.SetActive(false);
        remark?.SetActive(true);
    }

    IEnumerator<Wait> LockBobButton()
    {
        BobButton.State = UIButton.StateType.Disabled;
        yield return Wait.Seconds(SecondsLocked);
        BobButton.State = UIButton.StateType.Normal;
    }
}
