/*
 * Counts hits on targets of one name, and wins or loses by that count and a clock. The manager
 * calls StartChallenge to set it up, the page calls StartGameplay after the player's tap, and
 * UpdateChallenge then checks both until End gives the verdict to the manager. ShowRewardCam keeps
 * that verdict in success, because Close needs it later for the achievement and for the wait
 * before the next offer.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>The challenge to hit so many things of one kind.</summary>
public sealed class BC_DestroyObjects : BowChallenge
{
    /// <summary>A hit counts if the name of its target contains this.</summary>
    public string ObjectToDestroy = "";
    public int DestroyCount, counterIcoId;

    int m_iDestroyedObjects;
    /// <summary>
    /// The time at which the clock started, not the time that has passed.
    /// </summary>
    float m_fCurrentTimer;
    bool success;

    static Ysolde Archer => WorldGame.Instance.YsoldeNPC.Needed();
    static UIBowHUD Page => WorldGame.Instance.BowHUD.Needed();

    public void Signal_OnAcceptChallenge() => BowChallengesManager.Instance.StartBowChallenge(this);

    public string Description => LocalizationsManager.GetLocaleString(ChallengeId + "_descr")
        .Replace("$1", $"{DestroyCount}").Replace("$2", $"{(int)AvailableTime}");

    public override void StartChallenge()
    {
        (m_iDestroyedObjects, m_fCurrentTimer) = (0, TimeManager.time);
        var title = LocalizationsManager.GetLocaleString(ChallengeId + "_title");
        Page.ShowChallengeInfo(title, Description, DestroyCount, AvailableTime, counterIcoId);
        // Must be set before OnStartChallenge, which makes the toggle read it. The choice hangs on
        // the object's name, as the achievement does in Close, so renaming the object changes
        // both.
        Ysolde.EquippedArrowType = Owner.Name == "BowChallengeBarrels" ? Arrow.ArrowTypes.Explosive : Arrow.ArrowTypes.Normal;
        Page.OnStartChallenge();
    }

    /// <summary>
    /// Sets the start time again, so that reading the introduction takes nothing from
    /// AvailableTime.
    /// </summary>
    public override void StartGameplay() => (GameplayActive, m_fCurrentTimer) = (true, TimeManager.time);

    public void OnTargetHit(string strTargetName)
    {
        // Upper and lower case matter: "Jar" would count "Jar_02" but not "jar_02".
        if (strTargetName.Contains(ObjectToDestroy)) m_iDestroyedObjects++;
    }

    public override void UpdateChallenge()
    {
        if (!GameplayActive) return;
        Page.UpdateChallengeInfo(m_fCurrentTimer, AvailableTime, m_iDestroyedObjects, DestroyCount);
        // The count is looked at before the clock, so a last hit in the very frame in which time
        // runs out still wins.
        if (m_iDestroyedObjects >= DestroyCount) CompleteChallenge();
        else if (TimeManager.time - m_fCurrentTimer > AvailableTime)
        {
            // Without the button no new shot can put off the end, and the last arrow lives 2 s at
            // most.
            Page.ShootButton.Owner.SetActive(false);
            // An arrow that is still in the air may win it.
            if (Archer.LastArrow.OrNone() is not { Used: false }) FailedChallenge(bQuitting: false);
        }
    }

    public override void CompleteChallenge() => End(isWon: true, isGivenUp: false);
    public override void FailedChallenge(bool bQuitting) => End(isWon: false, bQuitting);

    public override void ShowRewardCam(bool bCompleted)
    {
        success = bCompleted;
        Page.ShowChallengeReward(bCompleted);
        Archer.RewardBowChallenge(bCompleted);
        RewardCam.SetActive(true);
    }

    public override void EndRewardCam() => WorldGame.Instance.Start(Close(WorldGame.Instance));

    void End(bool isWon, bool isGivenUp)
    {
        // Cleared at once, so that UpdateChallenge can't end the challenge a second time while the
        // manager waits to judge it.
        GameplayActive = false;
        WorldGame.Instance.LockInput();
        BowChallengesManager.Instance.EndBowChallenge(isWon, isGivenUp);
    }

    IEnumerator<Wait> Close(WorldGame hub)
    {
        yield return Stances.Darken();
        if (Spawner is { } spawner)
        {
            foreach (var creature in spawner.Owner.Children) creature.Destroy(after: 0.25f);
            spawner.ResetSpawner();
        }
        ChallengeObjects.SetActive(false);
        RewardCam.SetActive(false);
        Ysolde.DontRotate = false;
        hub.StepDown(joryExitTransform, ysoldeExitTransform);

        if (success) BowChallengesManager.Instance.CheckAchievements(Owner.Name);
        // After a loss the icon is back at once, after a win only when RespawnTime has passed.
        hub.Start(OfferAgain(after: success ? RespawnTime : 0));
        Stances.Brighten();
        // Comes last, since IsRunning holds until then, and after a loss Judge waits for it to
        // end.
        BowChallengesManager.Instance.IsInChallenge = false;
    }

    IEnumerator<Wait> OfferAgain(float after)
    {
        if (after > 0) yield return Wait.Seconds(after);
        ChallengeIcon.SetActive(true);
    }
}
