/*
 * Runs one bow challenge at a time, from the accepted offer to the verdict. StartBowChallenge
 * claims the place, and Open sets up targets, camera and bow behind a black screen. EachFrame then
 * drives the challenge, which reports back through EndBowChallenge, and Judge shows how it went.
 * CloseChallenge drops the challenge before the way out is finished, so m_pCurrentChallenge can be
 * null while IsInChallenge is still true.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>Leads into a challenge of the bow, tells it of all hits, and leads out of it.</summary>
public sealed class BowChallengesManager : Manager<BowChallengesManager>
{
    /// <summary>
    /// To either side of where YsoldePos looks, so she can turn through 90 degrees in all until
    /// EndBowChallenge lifts the limit.
    /// </summary>
    const float DegreesToEachSide = 45;

    /// <summary>There is a manager, and it has a challenge.</summary>
    public static bool IsRunning => IfAny is { IsInChallenge: true };

    /// <summary>From the yes to the offer until the player is back in the world.</summary>
    public bool IsInChallenge
    {
        get;
        // Each write clears IsDecided too, so that no verdict is carried over into the next
        // challenge.
        set => (field, IsDecided) = (value, false);
    }

    /// <summary>It is won or lost, and not left yet.</summary>
    public bool IsDecided { get; private set; }
    public BowChallenge? m_pCurrentChallenge { get; private set; }

    public bool IsBowChallengeGameplayActive() => m_pCurrentChallenge is { GameplayActive: true };
    /// <summary>
    /// Goes as a message to the challenge's object, where BC_DestroyObjects counts it. Without a
    /// current challenge the hit is dropped.
    /// </summary>
    public void NotifyTargetHit(string strTargetName) => m_pCurrentChallenge?.Owner.Send(Messages.OnTargetHit, strTargetName);
    /// <summary>
    /// Leaves IsInChallenge as it is; the challenge clears that itself once the player is back.
    /// </summary>
    public void CloseChallenge() => m_pCurrentChallenge = null;

    public void StartBowChallenge(BowChallenge pChallenge)
    {
        // The flag is set right below and not in Open, so a second call is turned away even while
        // the screen still darkens.
        if (IsInChallenge) return;
        (m_pCurrentChallenge, IsInChallenge) = (pChallenge, true);
        GameManager.Instance.Start(Open(WorldGame.Instance, pChallenge));
    }

    public void EndBowChallenge(bool bCompleted, bool bQuitting)
    {
        var (hub, challenge) = (WorldGame.Instance, m_pCurrentChallenge.Needed());
        // Tells UIBowHUD that being enabled again is no new beginning, or it would show the
        // introduction once more.
        IsDecided = true;
        hub.BowHUD.Needed().OnEndBowChallenge();
        hub.Cam.DisableRotationLimitOnY();
        if (bCompleted) Deeds.Report(QuestStep.GenericTaskTypes.WinBowChallenge);
        challenge.Spawner?.IsActiveInBowChallenge = false;
        // One who gives up waits only 0.2 s; otherwise the last hit or miss stays in view for 1.25
        // s.
        Start(Judge(hub, challenge, bCompleted, delay: bQuitting ? 0.2f : 1.25f));
    }

    public void CheckAchievements(string name)
    {
        // These are names of challenge objects: "BowChallengeJars" adds a step to
        // "WinBowChallengeJars", and other names add nothing.
        if (name is "BowChallengeJars" or "BowChallengeBats" or "BowChallengeBarrels")
            AchievementsManager.Instance.AddStep("Win" + name, 1);
    }

    protected override void EachFrame()
    {
        // Between CloseChallenge and the end of the way out there is no challenge to update, hence
        // the null check.
        if (IsInChallenge) m_pCurrentChallenge?.UpdateChallenge();
    }

    static IEnumerator<Wait> Open(WorldGame hub, BowChallenge challenge)
    {
        GameAudioManager.Instance.FadeOutMusic(Stances.FadeTime);
        GameAudioManager.Instance.PlayMusicDelayed("Musics/music_hounds_battle", Stances.FadeTime, 0.68f);
        challenge.ChallengeIcon.SetActive(false);
        Cutaway.Begin();
        yield return Stances.Darken();

        hub.HUD.Owner.SetActive(true);
        challenge.ChallengeObjects.SetActive(true);
        foreach (var target in challenge.ChallengeObjects.Children) target.SetActive(true);
        challenge.Spawner?.IsActiveInBowChallenge = true;
        hub.StepUp(challenge.YsoldePos);
        hub.Cam.EnableRotationLimitOnY(challenge.YsoldePos.Forward, DegreesToEachSide);
        Stances.Brighten();
        hub.OpenBowSession();
        challenge.StartChallenge();
    }

    static IEnumerator<Wait> Judge(WorldGame hub, BowChallenge challenge, bool isWon, float delay)
    {
        yield return Wait.Seconds(delay);
        GameAudioManager.Instance.FadeOutMusic(Stances.FadeTime);
        yield return Stances.Darken();

        // Stays set through the reward scene, until the challenge's Close clears it behind the
        // next black screen.
        Ysolde.DontRotate = true;
        hub.Put(hub.YsoldeNPC.Needed().Owner, challenge.playerRewardTransform);
        challenge.ShowRewardCam(isWon);
        Stances.Brighten();
        yield return Wait.Seconds(Stances.FadeTime);

        if (isWon)
        {
            yield return Wait.Seconds(1);
            hub.RewardPopup.PushRewardDatas(new() { rewardType = RewardTypes.BowChallenge, dGoldWon = challenge.rewardCoinsPrize });
            GameAudioManager.Instance.PlaySound("bow_challenge_completed");
            while (UIRoot.Instance.IsOpen("RewardPage") || UIRoot.Instance.IsActive("RewardPage")) yield return Wait.Frame;
            // A win leads out from here. After a loss the player's tap calls the same method, and
            // the loop below only waits until that is done.
            hub.BowHUD.Needed().ContinueAfterReward();
        }
        else
        {
            GameAudioManager.Instance.PlaySound("bow_challenge_failed");
            while (IsRunning) yield return Wait.Frame;
        }
        GameAudioManager.Instance.PlayOpenWorldMusic();
    }
}
