using Engine;

namespace Wyrmbinder;

// The goal is met: the step is done, somebody says something, and the player is paid.
public sealed partial class QuestStep
{
    Routine? completing, filling;

    /// <summary>Its goal is met, and it only lets the player see what he has done.</summary>
    public bool IsCompleting => completing is { IsDone: false };

    /// <summary>Where routines run that have to outlive a step's turn.</summary>
    static Component Lasting => GameManager.Instance;

    static bool IsInDialog => Attention.IsOn(Sight.Talk);

    /// <summary>With the last fish he leaves the water.</summary>
    bool IsPackingUp => Type == StepType.FISH && WorldGame.Instance.CurrentFishingSpot.OrNone() is { Enabled: true };

    /// <summary>A fight with one enemy is seen to its end first.</summary>
    public bool IsSpecialCase() => Type == StepType.KILL && KillCount == 1 && Attention.IsOn(Sight.Fight);

    public void Complete()
    {
        if (IsCompleted || IsCompleting) return;
        if (WaitTimeBeforeComplete > 0) completing = Lasting.Start(CompleteLater());
        else CompleteNow();
    }

    /// <summary>The step has been paid for, and makes room for the next.</summary>
    public void GiveReward()
    {
        var quest = GetQuest();
        if (!quest.Steps.Contains(this)) return;
        quest.StepsCompleted++;
        quest.RemoveStep(this);
        if (!quest.IsCompleted && quest.Steps.Count == 0 && quest.CanComplete()) quest.Complete();
        else quest.SaveQuestData();
    }

    // Late, so that the deed and what it completes are saved together.
    protected override void EachFrameLate()
    {
        if (!IsCompleted && IsGoalMet && !IsSpecialCase()) Complete();
    }

    IEnumerator<Wait> CompleteLater()
    {
        Log.Info($"Wait additional time after complete ... {WaitTimeBeforeComplete} seconds");
        yield return Wait.Seconds(WaitTimeBeforeComplete);
        yield return Wait.Frame;
        CompleteNow();
    }

    void CompleteNow()
    {
        var manager = QuestManager.Instance;
        if (DialogAfterQuest != null || CutsceneAfterQuest != null) manager.Tell(WhatFollows());
        Log.Info($"[ ! ] completed step {StepName} of Quest {Owner.Name} type {Type}");
        IsCompleted = true;
        SaveStepData();
        // Before the next step begins, which may need the same things.
        Deactivate();
        manager.SwitchToCompleted();
        if (Type == StepType.FISH) WorldGame.Instance.CurrentFishingSpot.OrNone()?.QuitFishingSession();
    }

    // It waits where popups do, at the end of the frame, and has its turn there before the step's own reward.
    IEnumerator<Wait> WhatFollows()
    {
        while (Manners.WhatFollowsAStep.MustWait || IsPackingUp) yield return Wait.FrameEnd;
        if (DialogAfterQuest is { } talk)
        {
            while (IsInDialog) yield return Wait.FrameEnd;
            DialogsManager.Instance.ShowDialog(talk, null);
        }
        if (CutsceneAfterQuest is not { } scene) yield break;
        while (IsInDialog)
        {
            DialogsManager.Instance.LeadsToScene = true;
            yield return Wait.FrameEnd;
        }
        CutscenesManager.Instance.PlayCutscene(scene);
    }

    IEnumerator<Wait> Fill()
    {
        yield return Wait.Frame;
        while (WorldGame.Instance.RewardPopup.IsShown()) yield return Wait.Frame;
        if (!Enabled) yield break;
        ShowBowPage(false);
        Complete();
        while (IsCompleting) yield return Wait.Frame;
        GiveReward();
        yield return Wait.Frame;
        QuestManager.Instance.StartAfresh();
        yield return Wait.Frame;
        while (IsInDialog) yield return Wait.Frame;
        ShowBowPage(true);
    }

    static void ShowBowPage(bool visible)
    {
        if (Ysolde.BowEnabled) WorldGame.Instance.BowHUD?.Owner.SetActive(visible);
    }
}
