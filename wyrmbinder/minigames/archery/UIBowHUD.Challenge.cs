/*
 * Shows a bow challenge on the page, from the introduction to a failure. Introduce asks for a
 * first tap, and BeginChallenge then swaps the introduction for clock and count and starts the
 * gameplay. While that runs, the challenge calls UpdateChallengeInfo; at the end
 * ShowChallengeReward clears the page and, after a failure, asks for a second tap, which leads to
 * ContinueAfterReward. Both taps come from one button, and introChallenge tells them apart.
 */
using Engine;

namespace Wyrmbinder;

// What it shows of a challenge: the task, the clock and the count, and a failure.
public sealed partial class UIBowHUD
{
    const float DeafAfterPrompt = 0.5f;

    public SceneObject ChallengeIntro = null!, ChallengeRewardFailObj = null!, ChallengeInfoObj = null!;
    public SceneObject ChallengeCounterIco1 = null!, ChallengeCounterIco2 = null!, ChallengeCounterIco3 = null!;
    public UITextField ChallengeInfoTitle = null!, ChallengeInfoDesc = null!;
    public UIBitmapTextField challengeTimeTxt = null!, counterTxt = null!;
    public SceneObject TapTo = null!;
    public UITextField TapToText = null!;
    public UIButton TapToBtn = null!;

    bool introChallenge;
    /// <summary>
    /// The time at which the last prompt appeared, not a countdown.
    /// </summary>
    float tapToBtnActivationTimer = -1;
    (int Seconds, int Count) shown;

    static BowChallenge? Challenge => BowChallengesManager.IfAny?.m_pCurrentChallenge;

    public void OnContinueAfterChallengeClick(UIButton button)
    {
        // A tap meant for what was on the screen before must not answer the prompt: one asked at
        // 10.0 s ignores taps until 10.5 s.
        if (TimeManager.time - tapToBtnActivationTimer < DeafAfterPrompt) return;
        AskForTap(null);
        if (introChallenge) WorldGame.Instance.Start(BeginChallenge());
        else ContinueAfterReward();
    }

    public void ContinueAfterReward()
    {
        // EndRewardCam has to come first, because CloseChallenge sets to null what Challenge
        // reads.
        Challenge.Needed().EndRewardCam();
        BowChallengesManager.Instance.CloseChallenge();
    }

    /// <summary>
    /// Refresh takes over the equipped arrows, so the challenge must have chosen them before this
    /// call.
    /// </summary>
    public void OnStartChallenge() => ArrowsToggleGo.Need<ArrowsToggle>().Refresh();

    /// <param name="counterIcoId">From 1 to 3.</param>
    public void ShowChallengeInfo(string challengeTitle, string challengeDescr, int counterTotValue, float time, int counterIcoId)
    {
        Show(counterIcoId == 1, ChallengeCounterIco1);
        Show(counterIcoId == 2, ChallengeCounterIco2);
        Show(counterIcoId == 3, ChallengeCounterIco3);
        ChallengeInfoTitle.Show(challengeTitle);
        ChallengeInfoDesc.Show(challengeDescr);
        // Written without a comparison, since shown may still hold the numbers of an earlier
        // challenge.
        Write(time, 0, counterTotValue);
    }

    /// <param name="fTime">When it began.</param>
    public void UpdateChallengeInfo(float fTime, float fTotTime, int destroyedCount, int counterTotValue)
    {
        var left = fTotTime - (TimeManager.time - fTime);
        // The texts are built anew only when the whole second or the count changes. With 30 s in
        // all, 12.4 s after the start, 17.6 s are left and count as 17 until less than 17 remain.
        if (((int)left, destroyedCount) != shown) Write(left, destroyedCount, counterTotValue);
    }

    public void HideChallengeInfo() => Show(false, ChallengeInfoObj);
    public void OnEndBowChallenge() => Show(false, ShootButton.Owner, CloseBowSessionButton.Owner, YsoldeStuffWhenControlled);

    public void ShowChallengeReward(bool bCompleted)
    {
        OnEndBowChallenge();
        HideChallengeInfo();
        Show(false, ArrowsToggleGo);
        // After a win no tap is wanted: BowChallengesManager shows the reward and calls
        // ContinueAfterReward itself.
        if (bCompleted) return;
        Show(true, ChallengeRewardFailObj);
        AskForTap("tap_to_continue");
    }

    void Introduce()
    {
        ChallengeIntro.Need<ClipPlayer>().Replay("BowChallengeInfoText@");
        // The title of a failure is filled in now, while its object is hidden, so that
        // ShowChallengeReward need only switch it on.
        ChallengeRewardFailObj.Child("Title/tfTitle").Needed().Need<UITextField>()
            .Show(LocalizationsManager.GetLocaleString("bowchallenge_failed"));
        AskForTap("tap_to_start");
    }

    IEnumerator<Wait> BeginChallenge()
    {
        introChallenge = false;
        ChallengeIntro.Need<ClipPlayer>().Replay("BowChallengeInfoTextExit@");
        yield return Wait.Seconds(0.5f);
        Show(false, ChallengeIntro);
        Show(true, ChallengeInfoObj);
        yield return Wait.Seconds(0.95f);
        WorldGame.Instance.UnlockInput();
        // The clock starts here, so the 1.45 s of waiting since the tap cost the player nothing.
        Challenge.Needed().StartGameplay();
        Show(true, ShootButton.Owner, CloseBowSessionButton.Owner);
    }

    /// <param name="words">The key of the prompt. Without one, no tap is wanted any more.</param>
    void AskForTap(string? words)
    {
        Show(words != null, TapTo, TapToBtn.Owner);
        TapToBtn.State = words != null ? UIButton.StateType.Normal : UIButton.StateType.Disabled;
        if (words == null) return;
        TapToText.Show(LocalizationsManager.GetLocaleString(words));
        tapToBtnActivationTimer = TimeManager.time;
    }

    void Write(float seconds, int count, int total)
    {
        shown = ((int)seconds, count);
        challengeTimeTxt.text = StringUtils.MillisecondsToTime(seconds, false);
        counterTxt.text = $"{count}/{total}";
    }
}
