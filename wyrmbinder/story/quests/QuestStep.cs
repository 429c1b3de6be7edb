using Engine;

namespace Wyrmbinder;

/// <summary>One step of a quest: what it asks for, how far the player is, and what it pays. It is enabled while he is at it.</summary>
public sealed partial class QuestStep : Component
{
    /// <summary>The title of its quest and its own words. What the scene says is shown where there is no translation.</summary>
    public string StepName = "", StepDescription = "";
    public StepType Type;

    // What it asks for. Each kind reads its own line.
    public Dialog? QuestDialog;
    public string ObjectToInteract = "", AccumulateWhenDisabledName = "";
    public int InteractTimes;
    /// <summary>What the uses are, in a word or two. Without it they are counted under the quest's title.</summary>
    public string Counted = "";
    public bool AccumulateWhenDisabled, ShowStepNotification = true;
    public Item.ItemID ItemToCollect;
    public GenericTaskTypes GenericStepType;
    public int ItemToCollectCount;
    public Character.ID CharID;
    /// <summary>The key of his name, if he shares his id with another.</summary>
    public string CharNameKey = "";
    public int KillCount;
    public FishData.FishTypes FishTypeToCatch;
    public int FishToCatchCount;
    public List<SceneObject> ZonesToExplore = [];
    public string WaitMsgEventString = "";

    /// <summary>These are in the world only while the player is at this step, whatever its kind.</summary>
    public SceneObject? ObjectToReach, ObjectToInteractObj;
    /// <summary>If too few pick-ups are left below <see cref="FixItemsTransform"/>, they all come back.</summary>
    public bool FixQuestItems;
    public SceneObject? FixItemsTransform;

    // What follows.
    public float WaitTimeBeforeComplete;
    public Dialog? DialogAfterQuest;
    public Cutscene? CutsceneAfterQuest;
    public bool HasRewards;
    public int ExpReward, GoldReward, GemsReward, PotionsReward;

    /// <summary>A number that the scene may keep with the step.</summary>
    public int RandomValue;

    QuestStepData? QuestStepSavedData;
    SceneObject[] allZones = [];
    bool m_bFixed;

    public QuestStep() => Enabled = false;

    public string StepID { get; private set; } = "";
    public bool IsCompleted { get; set; }
    /// <summary>The player has not seen it in the quest book yet.</summary>
    public bool IsNew { get; set; } = true;
    public int ItemsCollected { get; set; }
    public int CurrentKills { get; set; }
    public int InteractedCount { get; set; }
    public int FishesCatched { get; set; }

    /// <summary>Which of its quest's steps it is, from 0.</summary>
    public int Place => GetQuest().StepsBackup.TakeWhile(step => step != this).Count();

    public Quest GetQuest() => Get<Quest>() ?? throw new InvalidOperationException($"{this} belongs to no quest.");

    /// <summary>The player is at this step now, or still.</summary>
    public void Activate()
    {
        var quest = GetQuest();
        Enabled = true;
        if (quest.YsoldeOnlyQuest && !WorldGame.IsCompanionPlayed) WorldGame.Instance.YsoldeNPC.OrNone()?.ForceYsoldePlayer();
        quest.TellOfStart();
        ShowTargets(true);
        if (FixQuestItems && quest.SaveSingleSteps && !m_bFixed) BringItemsBack();
        if (Type == StepType.FILLER && filling is not { IsDone: false }) filling = Lasting.Start(Fill());
    }

    public void Deactivate()
    {
        Enabled = false;
        ShowTargets(false);
    }

    public void DestroyItems()
    {
        ObjectToReach?.Destroy();
        if (Type != StepType.EXPLORE) return;
        Log.Info($"{ZonesToExplore.Count}");
        foreach (var zone in ZonesToExplore) zone.Destroy();
    }

    public void LoadStepData()
    {
        // Another step may have hidden it already.
        if (ObjectToInteract != "") ObjectToInteractObj ??= Scenes.Find(ObjectToInteract, inactiveToo: true);
        allZones = [.. ZonesToExplore];
        StepID = $"q={Owner.Name}_step={Place}_type={Type}";
        var row = QuestStepSavedData = new();
        row.Load(StepID);
        (IsCompleted, IsNew) = (row.IsCompleted, row.IsNew);
        (ItemsCollected, CurrentKills) = (row.ItemsCollected, row.CurrentKills);
        (InteractedCount, FishesCatched) = (row.InteractedCount, row.FishesCatched);
        // What was used often enough may be gone, and can't be used once more.
        hasHappened = Type == StepType.INTERACT && InteractedCount > 0 && InteractedCount >= InteractTimes;
        Deactivate();
    }

    public void SaveStepData()
    {
        if (GetQuest().SaveSingleSteps) WriteRow();
    }

    /// <summary>Forgets all that was done for it. Nobody is told, and nothing appears.</summary>
    public void ResetStepData()
    {
        if (QuestStepSavedData == null) LoadStepData();
        completing?.Stop();
        (IsCompleted, IsNew, hasHappened, m_bFixed) = (false, true, false, false);
        ItemsCollected = CurrentKills = InteractedCount = FishesCatched = 0;
        ZonesToExplore = [.. allZones];
        Deactivate();
        WriteRow();
    }

    void WriteRow()
    {
        if (QuestStepSavedData is not { } row) return;
        (row.IsCompleted, row.IsNew, row.RandomValue) = (IsCompleted, IsNew, RandomValue);
        (row.ItemsCollected, row.CurrentKills) = (ItemsCollected, CurrentKills);
        (row.InteractedCount, row.FishesCatched) = (InteractedCount, FishesCatched);
        row.Save();
    }

    void ShowTargets(bool visible)
    {
        ObjectToInteractObj?.SetActive(visible);
        ObjectToReach?.SetActive(visible);
        if (Type != StepType.EXPLORE) return;
        foreach (var zone in ZonesToExplore) zone.SetActive(visible);
    }

    void BringItemsBack()
    {
        m_bFixed = true;
        if (FixItemsTransform == null)
        {
            Log.Error($"Missing fix items transform in {Owner.Name}");
            return;
        }
        var items = FixItemsTransform.GetAllBelow<Item>(inactiveToo: true);
        if (items.Count(static item => item.Owner.IsActiveSelf) >= ItemToCollectCount - ItemsCollected) return;
        foreach (var gone in items.Where(static item => !item.Owner.IsActiveSelf))
        {
            gone.Owner.SetActive(true);
            GameUtils.SavePersistentStatus(gone.Owner);
        }
    }
}
