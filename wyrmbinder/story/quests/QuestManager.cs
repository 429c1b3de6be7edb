using Engine;

namespace Wyrmbinder;

/// <summary>
/// Has the quests of a world below it. It picks those that the player is at, tells them what happens, and moves on when a step
/// is done. The hero enables it whenever he is free to walk.
/// </summary>
// After the quests, which read their saves first.
[Order(10)]
public sealed partial class QuestManager : Manager<QuestManager>
{
    public static readonly Message<string> QUEST_MSG_EVENT = Messages.QuestMsgEvent;

    readonly List<WorldEntity> QuestEntities = [];

    /// <summary>The player has been in the world, so quests go on.</summary>
    public bool Started { get; private set; }
    /// <summary>The quests of the story.</summary>
    public List<Quest> NormalQuests => field ??= Owner.GetAllBelow<Quest>();
    /// <summary>Those that may be picked: the story's, and after it today's.</summary>
    public List<Quest> Quests => field ??= [.. NormalQuests];
    /// <summary>The quests that the player is at.</summary>
    public List<Quest> ActiveQuests { get; } = [];
    public int SelectedQuestIndex { get; private set; }

    static UIWorldHUD Page => WorldGame.Instance.HUD.Needed();

    /// <summary>Sends an event to the quests that the player is at, or to all. After the story only daily quests hear it.</summary>
    public void Notify<T>(Message<T> function, T data, bool allQuests)
    {
        var hearers = HasActiveDailyQuests() ? allQuests ? DailyQuests : CurrentDailyQuests : allQuests ? NormalQuests : ActiveQuests;
        for (var i = 0; i < hearers.Count; i++) hearers[i].Owner.Send(function, data);
    }

    public void StartAvailableQuests()
    {
        Started = true;
        if (HasCompletedAllNormalQuests() && ExistsAnyDailyQuest()) StartDailyQuests();
        else StartQuests(false);
    }

    /// <summary>Picks the quests that the player is at.</summary>
    /// <param name="bNewQ">The quest book opens even if none of them is new.</param>
    public void StartQuests(bool bNewQ)
    {
        Quest[] before = [.. ActiveQuests];
        var hasNews = Select(before);
        if (before.Length == 0 && CheckNullableQuests())
        {
            StartQuests(false);
            return;
        }
        SelectedQuestIndex = 0;
        UpdateQuestEntities();
        if (hasNews) Log.Info("new quests available !");
        if (ActiveQuests is [{ StepsBackup: [{ Type: QuestStep.StepType.FILLER }, ..] }])
        {
            Log.Info("filler dont show menu");
            return;
        }
        var isWelcome = before.Length == 0 && ActiveQuests.Count > 0 && !HasCompletedAllDailyQuests();
        if (hasNews || bNewQ || isWelcome) AnnounceQuests();
        if (ActiveQuests.Count > 0) PrintQuests(ActiveQuests);
        MasterCartographerIcon.RefreshMasterCartographerIcons();
        Page.CheckYsoldeIcon();
        // A step may have been done before its turn, as those of a quest that is skipped.
        SwitchToCompleted();
    }

    /// <summary>Hands the first step that is done to the world page, which pays for it.</summary>
    public void SwitchToCompleted()
    {
        var done = ActiveQuests.FindIndex(static quest => quest.GetCurrentStep() is { IsCompleted: true });
        if (done < 0) return;
        SelectedQuestIndex = done;
        UpdateHUDQuestInfo();
    }

    public void UpdateHUDQuestInfo() =>
        Page.ShowQuestInfo(GetCurrentActiveStep(), $"{SelectedQuestIndex + 1}/{ActiveQuests.Count}", bAnim: false);

    /// <summary>The present step has been paid for, and the next one follows.</summary>
    public void CollectReward()
    {
        if (GetCurrentActiveStep() is not { IsCompleted: true } step) return;
        Log.Info($"CollectReward {step.GetQuest().GetQuestId()} - GetCurrentStep= {step.StepID}");
        step.GiveReward();
        StartAvailableQuests();
    }

    /// <summary>Takes back what led to quests that must be done in one go. True if the player was at one.</summary>
    public bool CheckNullableQuests()
    {
        var broken = ActiveQuests.FindAll(static quest => quest.IsNullable);
        foreach (var quest in broken)
        {
            foreach (var earlier in quest.QuestRequirements) earlier?.AnnulQuest();
            quest.GetCurrentStep()?.Deactivate();
        }
        return broken.Count > 0;
    }

    public void AddQuestEntity(WorldEntity entity)
    {
        if (!QuestEntities.Contains(entity)) QuestEntities.Add(entity);
    }

    /// <summary>Lets all things look whether the story still has a place for them.</summary>
    public void UpdateQuestEntities()
    {
        // One of them may be the very fight that is on. They are asked again when the hero comes back from it.
        if (WorldGame.Instance.BattleHUD.IsShown()) return;
        for (var i = 0; i < QuestEntities.Count; i++) QuestEntities[i].OrNone()?.CheckActivation(true);
    }

    public void SaveActiveQuests()
    {
        foreach (var quest in ActiveQuests)
        {
            quest.SaveQuestData();
            foreach (var step in quest.StepsBackup) step.SaveStepData();
        }
    }

    public void DebugCompleteQuest() =>
        (HasActiveDailyQuests() ? CurrentDailyQuests : ActiveQuests).Find(static quest => !quest.IsCompleted)?.GetCurrentStep()?.Complete();

    public static void PrintQuests(IEnumerable<Quest> quests) =>
        Log.Info("======== Available Quests ========= \n" + string.Concat(quests.Select(static quest => quest.Owner.Name + ",")));

    /// <summary>Picks the quests as if the player had just come into the world.</summary>
    internal void StartAfresh()
    {
        ActiveQuests.Clear();
        StartAvailableQuests();
    }

    protected override void WhenCreated()
    {
        base.WhenCreated();
        foreach (var entity in Scenes.FindAll<WorldEntity>()) AddQuestEntity(entity);
        InitializeDailyQuests();
    }

    protected override void WhenEnabled() => World.Current.WhenQuestsGoOn?.Invoke();

    protected override void EachFrame() => UpdateDailyTimer();

    /// <returns>One of them is news to the player.</returns>
    bool Select(Quest[] before)
    {
        var chosen = Quests.FindAll(static quest => quest.Steps.Count > 0 && quest.IsAvailable());
        foreach (var left in before.Except(chosen)) left.GetCurrentStep()?.Deactivate();
        // All are in the list before any begins: a start hook may ask for it.
        ActiveQuests.Clear();
        ActiveQuests.AddRange(chosen);
        foreach (var quest in chosen)
        {
            if (quest.IsDailyQuest) Log.Info($"daily quest --> {quest.Owner.Name}");
            WriteTexts(quest);
            foreach (var later in quest.Steps.Skip(1)) later.Deactivate();
        }
        foreach (var quest in chosen) quest.GetCurrentStep()?.Activate();
        return chosen.Except(before).Any(static quest =>
            quest.GetCurrentStep() is { IsNew: true } && (quest.Steps.Count < 2 || quest.StepsCompleted <= 0));
    }
}
