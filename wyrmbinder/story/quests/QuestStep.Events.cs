/*
 * Turns what the player does into progress of a step. Each handler checks with AsksFor whether the
 * deed is for this step, then raises a counter or sets hasHappened, and mostly shows and saves the
 * count through Report. No handler completes the step: EachFrameLate reads IsGoalMet and calls
 * Complete.
 */
using Engine;
using static Wyrmbinder.Item;

namespace Wyrmbinder;

// How a step counts. All steps of a quest hear what the manager tells it, and the one that is asked for acts.
public sealed partial class QuestStep
{
    const float SecondsToSeeTheCount = 0.6f;

    // The goal of the kinds that have no number of their own.
    bool hasHappened;

    /// <summary>It has looked what the player did before he was asked to.</summary>
    public bool HasChecked { get; private set; }

    /// <summary>
    /// Going past the number also meets the goal. Kinds without a case here, INTERACT among them,
    /// rely on hasHappened.
    /// </summary>
    bool IsGoalMet => Type switch
    {
        StepType.COLLECT_ITEM or StepType.GENERIC_TASK => ItemsCollected >= ItemToCollectCount,
        StepType.KILL => CurrentKills >= KillCount,
        StepType.FISH => FishesCatched >= FishToCatchCount,
        _ => hasHappened,
    };

    /// <summary>
    /// Kept under the owner's name, so it outlasts the step's turn and is shared by steps on the
    /// same owner.
    /// </summary>
    int EarlierUses
    {
        get => DataManager.GetNumber(Owner.Name + "TempCollectedTreasures");
        set => DataManager.SetGenericData(Owner.Name + "TempCollectedTreasures", value);
    }

    /// <summary>Counts, once, the things that the player used before this step was his.</summary>
    public void CheckIfCompleted()
    {
        if (HasChecked) return;
        HasChecked = true;
        if (Type != StepType.INTERACT || !AccumulateWhenDisabled || ObjectToInteract != AccumulateWhenDisabledName) return;
        // Replaces the count instead of adding to it, as EarlierUses also grows during the step's
        // turn. With two uses before and one since, it is 3 and InteractedCount 1; a sum would
        // give 4.
        InteractedCount = EarlierUses;
        SaveStepData();
        Log.Info($"has collected befoore ----------------- {InteractedCount} {InteractTimes}");
        // Runs on Lasting, so it does not depend on the step staying enabled. The banner comes
        // first, and the goal is met 0.6 seconds later.
        if (InteractedCount >= InteractTimes) Lasting.Start(MeetGoalLater());
        if (InteractedCount != 0) ShowBanner(isDone: InteractedCount >= InteractTimes);
    }

    IEnumerator<Wait> MeetGoalLater()
    {
        yield return Wait.Seconds(SecondsToSeeTheCount);
        hasHappened = true;
    }

    /// <summary>
    /// Later steps of the quest hear the same events, but only the current one of an available
    /// quest may count them.
    /// </summary>
    bool AsksFor(StepType kind) =>
        Type == kind && !IsCompleted && GetQuest() is var quest && quest.GetCurrentStep() == this && quest.IsAvailable();

    void CollectGold(int amount)
    {
        if (!AsksFor(StepType.COLLECT_ITEM) || ItemToCollect != ItemID.Gold) return;
        // Gold comes in amounts, so the count stops at the goal: 90 of 100 and 25 more gives 100.
        ItemsCollected = Math.Min(ItemToCollectCount, ItemsCollected + amount);
        Report(isDone: ItemsCollected >= ItemToCollectCount);
    }

    void CollectItem(ItemID item)
    {
        if (AsksFor(StepType.COLLECT_ITEM) && item == ItemToCollect) Report(isDone: ++ItemsCollected >= ShownGoal);
    }

    void KilledEnemy(Character.ID id)
    {
        if (!AsksFor(StepType.KILL) || id != CharID) return;
        CurrentKills++;
        // The great beast is only tired out, and its own scene says so.
        if (World.Current is { BeastTask: null, Beast: var beast } && id == beast) SaveStepData();
        else Report(isDone: CurrentKills >= KillCount);
    }

    void InteractWithObject(string name)
    {
        if (IsCompleted || Type != StepType.INTERACT) return;
        // Counted before AsksFor, so that uses before the step's turn are kept for
        // CheckIfCompleted.
        if (AccumulateWhenDisabled && name.Contains(AccumulateWhenDisabledName)) EarlierUses++;
        // Part of the name is enough: "Chest (2)" counts for "Chest".
        if (!AsksFor(StepType.INTERACT) || !name.Trim().Contains(ObjectToInteract.Trim())) return;
        hasHappened |= ++InteractedCount >= InteractTimes;
        if (ShowStepNotification) ShowBanner(isDone: hasHappened);
        SaveStepData();
    }

    void Reach(SceneObject place)
    {
        if (IsCompleted || Type != StepType.REACH) return;
        if (ObjectToReach == null) Log.Warn($"Object to reach not assigned in quest {Owner.Name}");
        else if (AsksFor(StepType.REACH)) hasHappened |= place == ObjectToReach;
    }

    void CompleteDialog(Dialog? dialog)
    {
        if (IsCompleted || Type != StepType.DIALOGUE) return;
        // A null dialog must not reach the comparison, where it would equal a QuestDialog that is
        // null too.
        if (dialog == null) Log.Warn($"Dialog not assigned in quest {Owner.Name}");
        else if (AsksFor(StepType.DIALOGUE)) hasHappened |= dialog == QuestDialog;
    }

    void CatchFish(FishData.FishTypes kind)
    {
        if (!AsksFor(StepType.FISH) || (kind != FishTypeToCatch && FishTypeToCatch != FishData.FishTypes.AnyFish)) return;
        Report(isDone: ++FishesCatched >= FishToCatchCount);
    }

    void Explore(SceneObject place)
    {
        // Remove is both test and count: a zone that was visited before, or is not asked for,
        // changes nothing. The last one leaves the list empty and meets the goal.
        if (!AsksFor(StepType.EXPLORE) || !ZonesToExplore.Remove(place)) return;
        Log.Info($"EXPLORED place {place.Name}");
        place.SetActive(false);
        hasHappened = ZonesToExplore.Count == 0;
    }

    void GenericTaskDone(GenericTaskTypes task)
    {
        // Shares ItemsCollected and its goal with COLLECT_ITEM, as IsGoalMet does.
        if (AsksFor(StepType.GENERIC_TASK) && task == GenericStepType) Report(isDone: ++ItemsCollected >= ItemToCollectCount);
    }

    void QuestMsgEvent(string text)
    {
        // Once the text has matched, a different one later does not undo it.
        if (AsksFor(StepType.WAIT_MSG_EVENT)) Report(isDone: hasHappened |= text == WaitMsgEventString);
    }

    /// <summary>
    /// Callers raise their counter while working out isDone, so the banner and the save both have
    /// the new number.
    /// </summary>
    void Report(bool isDone)
    {
        ShowBanner(isDone);
        SaveStepData();
    }

    void ShowBanner(bool isDone) =>
        WorldGame.Instance.GenericHUD.ShowQuestStep(isDone ? $"{GetStatus()}\n{Text("quest_step_completed")}" : GetStatus());
}
