/*
 * Runs a puzzle of three turning platforms that is solved when each group stands at index 0.
 * StartMinigame locks the input, opens the page and hands itself to it; the page then calls back
 * through the OnSwitchHit methods, CheckIfComplete and EndMinigame. Solving it sets a saved flag,
 * by which WhenStarted puts the groups straight into their final pose on later visits.
 */
using Engine;

namespace Wyrmbinder;

/// <summary>Three platforms that turn, each at its own switch. When all stand at their first stop, they stay so for good.</summary>
public sealed class SkaeMinigame_Platforms : Component, IGoal
{
    /// <summary>What is saved, and what the quests are told.</summary>
    public const string Completed = "SkaePlatformsCompleted";

    /// <summary>From where it is seen.</summary>
    public SceneObject? CamTarget;
    public PlatformsGroup Platforms1 = null!, Platforms2 = null!, Platforms3 = null!;

    bool IGoal.IsOver => IsSolved;
    static bool IsSolved => DataManager.GetFlag(Completed);
    /// <summary>
    /// OfType drops nulls, so a group that was not assigned is passed over.
    /// </summary>
    PlatformsGroup[] Groups => [.. new[] { Platforms1, Platforms2, Platforms3 }.OfType<PlatformsGroup>()];

    public void StartMinigame()
    {
        // In both cases there would be no way out.
        if (IsSolved || UIRoot.Instance.IsAnyPopupOpen()) return;
        Cutaway.Begin();
        UIManager.Instance.GoToPage(UISkaeMinigamePlatformsHUD.Name);
        // Must be set before a button is pressed, because the page's click handlers need this
        // reference.
        UIManager.Instance.ActivePage.Needed().Need<UISkaeMinigamePlatformsHUD>().SkaeMinigame = this;
        if (CamTarget != null) WorldGame.Instance.Cam.StartCamAnim(CamTarget, 5, 1.5f, bPersist: true);
    }

    public void OnSwitchHit_1() => Platforms1.CyclePos(CamTarget);
    public void OnSwitchHit_2() => Platforms2.CyclePos(CamTarget);
    public void OnSwitchHit_3() => Platforms3.CyclePos(CamTarget);

    public bool CheckIfComplete()
    {
        // The index is already the new one while a group still turns, so ask this only at rest, as
        // the page does.
        if (Groups.Any(static group => group.GetCurrentIndex() != 0)) return false;
        // CompleteMinigame sets the flag, so a second call returns true without telling the quests
        // or counting the achievement again.
        if (!IsSolved) CompleteMinigame();
        return true;
    }

    public void EndMinigame(bool bCompleted) => Start(End(bCompleted));

    protected override void WhenStarted()
    {
        if (!IsSolved) return;
        foreach (var group in Groups) group.GotoFinalPos();
    }

    void CompleteMinigame()
    {
        QuestManager.DontShowQuestMenu = true;
        QuestManager.Instance.Notify(QuestManager.QUEST_MSG_EVENT, Completed, false);
        QuestManager.Instance.SaveActiveQuests();
        DataManager.SetGenericData(Completed, true);
        EndMinigame(bCompleted: true);
        GameCenterAchievements.IfAny?.AchievementEvent(GameCenterAchievements.AchievementType.PlatformPuzzleSolved_ID, 1);
    }

    IEnumerator<Wait> End(bool isSolved)
    {
        // The solved puzzle stays in view for a second and then fades for another, so the camera
        // is released behind the black. Leaving it unsolved skips both waits.
        if (isSolved)
        {
            UIManager.Instance.ActivePage?.Owner.SetActive(false);
            yield return Cutaway.Hold(1);
            UIRoot.Instance.FadeToBlack(1);
            yield return Cutaway.Hold(1);
        }
        WorldGame.Instance.Cam.StopCamAnim();
        Cutaway.End();
        if (!isSolved) yield break;
        DialogsManager.Instance.ShowDialog("14b_ActivatedMecanismSuccess0", Owner);
        UIRoot.Instance.FadeToTransparent(1);
    }
}
