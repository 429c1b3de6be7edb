/*
 * Picks the three quests of a day, keeps them in the save and retires them when the day is over.
 * InitializeDailyQuests gathers the pools and restores the saved picks; StartDailyQuests, reached
 * once the story is done, draws new ones if there are none and makes them the quests that may be
 * picked. When the time runs out, UpdateDailyTimer calls NewDailyQuests, which closes the old day
 * before it draws the next. CurrentDailyQuests holds today's picks, and m_kRecentDailyQuests those
 * that the next draw should avoid.
 */
using Engine;

namespace Wyrmbinder;

// After the story there are three quests a day, one from each pool below the object "DailyQuests".
public sealed partial class QuestManager
{
    const int Slots = 3;
    const string NoQuest = "none";

    /// <summary>
    /// Which pool fills which slot: [2, 0, 1] puts a quest of Pool_3 first. The order [0, 1, 2] has
    /// two of the seven entries.
    /// </summary>
    static readonly int[][] poolOrders = [[0, 1, 2], [0, 2, 1], [1, 0, 2], [1, 2, 0], [2, 0, 1], [2, 1, 0], [0, 1, 2]];

    readonly List<Quest> m_kRecentDailyQuests = [];
    List<Quest>[] pools = [];
    /// <summary>
    /// How many of today's were done at the last StartDailyQuests. A changed count opens the book.
    /// </summary>
    int m_iOldCompleted;

    public SceneObject? DailyQuestsObject { get; private set; }
    /// <summary>Those of all pools.</summary>
    public List<Quest> DailyQuests { get; } = [];
    /// <summary>Today's.</summary>
    public List<Quest> CurrentDailyQuests { get; } = [];

    // The story has only just ended with the first of these.
    static string[] GreatDailies => World.Current.GreatDailies;

    /// <summary>
    /// True only if each pool has a quest, since a draw takes one from each. The null check matters
    /// because TrueForAll is also true of an empty array.
    /// </summary>
    public bool ExistsAnyDailyQuest() => DailyQuestsObject != null && Array.TrueForAll(pools, static pool => pool.Count > 0);
    public bool HasActiveDailyQuests() => DailyQuestsObject != null && CurrentDailyQuests.Count == Slots;
    /// <summary>
    /// Without the first test, a day with no picks would count as done, as 0 equals 0.
    /// </summary>
    public bool HasCompletedAllDailyQuests() => CurrentDailyQuests.Count > 0 && GetDailyQuestsCompletedCount() == CurrentDailyQuests.Count;
    public int GetDailyQuestsCompletedCount() => CurrentDailyQuests.Count(static quest => quest.IsCompleted);
    public bool HasCollectedDailyReward() => DataManager.GetFlag(Scenes.Current + "DailyRewardCollected");
    public bool IsRecentDaily(Quest quest) => m_kRecentDailyQuests.Contains(quest);
    public Quest? GetDailyQuestFromID(string name) => DailyQuests.Find(quest => quest.Owner.Name == name);

    public static int DailyPrize => Setting.Whole("Daily_Gems_Prize");

    public void InitializeDailyQuests()
    {
        DailyQuests.Clear();
        if ((DailyQuestsObject = Scenes.Find("DailyQuests")) is not { } home) return;
        // A pool that is not there becomes an empty list, so that ExistsAnyDailyQuest answers no.
        pools = [.. Enumerable.Range(1, Slots).Select(number => home.Child($"Pool_{number}")?.GetAllBelow<Quest>() ?? [])];
        DailyQuests.AddRange(pools.SelectMany(static pool => pool));
        LoadDailyQuests();
    }

    /// <summary>
    /// A saved name that no pool knows any more is dropped, so fewer than three may come back;
    /// HasActiveDailyQuests is then false.
    /// </summary>
    public void LoadDailyQuests()
    {
        LoadDay();
        string[] names = [.. Enumerable.Range(1, Slots).Select(static slot => Saved($"DailyQuest_{slot}", NoQuest))];
        CurrentDailyQuests.Clear();
        CurrentDailyQuests.AddRange(names.Select(GetDailyQuestFromID).OfType<Quest>());
        m_kRecentDailyQuests.Clear();
        // With nothing saved, all three names read "none". GreatDailies then count as recent,
        // which keeps the first draw off them where it can.
        var isFirstDay = names.All(static name => name == NoQuest);
        m_kRecentDailyQuests.AddRange(isFirstDay ? GreatDailies.Select(GetDailyQuestFromID).OfType<Quest>() : CurrentDailyQuests);
    }

    public void StartDailyQuests()
    {
        // If one quest was done since the last call, 0 becomes 1 and the book opens even without a
        // new quest.
        var completedBefore = m_iOldCompleted;
        m_iOldCompleted = GetDailyQuestsCompletedCount();
        if (CurrentDailyQuests.Count == 0) GenerateDailyQuests();
        Quests.Clear();
        Quests.AddRange(CurrentDailyQuests);
        // The book shows those that are done as well.
        foreach (var quest in CurrentDailyQuests) WriteTexts(quest);
        StartQuests(bNewQ: m_iOldCompleted != completedBefore);
    }

    /// <summary>
    /// Needs a quest in each pool. Today's list is emptied before the draw, but the recent ones are
    /// replaced only after it, because IsFresh must still see yesterday's.
    /// </summary>
    public void GenerateDailyQuests()
    {
        BeginDay();
        Save("DailyRewardCollected", false);
        CurrentDailyQuests.Clear();
        foreach (var pool in poolOrders[Chance.Range(0, poolOrders.Length)]) CurrentDailyQuests.Add(GetDailyFromPool(pools[pool]));
        foreach (var (place, quest) in CurrentDailyQuests.Index())
        {
            // The slot is the full key that LoadDailyQuests reads: place 0 is saved under
            // "DailyQuest_1".
            quest.DailySlot = $"{Scenes.Current}DailyQuest_{place + 1}";
            DataManager.SetGenericData(quest.DailySlot, quest.Owner.Name);
            Save($"RecentDailyQuest_{place + 1}", quest.Owner.Name);
        }
        m_kRecentDailyQuests.Clear();
        m_kRecentDailyQuests.AddRange(CurrentDailyQuests);
    }

    /// <summary>None comes twice before all have come, and none two days in a row unless its pool has no other.</summary>
    public Quest GetDailyFromPool(List<Quest> pool)
    {
        if (!pool.Exists(IsFresh))
        {
            Log.Info("=====  GLOBAL RESET OF DAILY QUESTS =====");
            RefreshDailyQuests(pool);
        }
        // Asked again after the refresh. A pool whose only quest was yesterday's still has nothing
        // fresh, so the whole pool is drawn from.
        var candidates = pool.Exists(IsFresh) ? pool.FindAll(IsFresh) : pool;
        return candidates[Chance.Range(0, candidates.Count)];

        bool IsFresh(Quest quest) => !quest.IsCompleted && !CurrentDailyQuests.Contains(quest) && !IsRecentDaily(quest);
    }

    public static void RefreshDailyQuests(List<Quest> pool)
    {
        foreach (var quest in pool) quest.AnnulQuest();
    }

    /// <summary>The day is over, whatever was left undone.</summary>
    public void NewDailyQuests()
    {
        CloseBook();
        // Has to come before the draw, which empties the list of those to be retired.
        FakeCompleteRemainingDailyQuests();
        GenerateDailyQuests();
        StartAvailableQuests();
        // What he has felled stands again.
        foreach (var trunk in Scenes.FindAll<CrumbleObject>(inactiveToo: true))
            if (trunk.Fallen) trunk.Restore();
    }

    public void FakeCompleteRemainingDailyQuests()
    {
        foreach (var quest in CurrentDailyQuests)
        {
            quest.GetCurrentStep()?.Deactivate();
            // Set directly, not through the steps, so this pays nothing. IsFresh then passes the
            // quest over until its pool is refreshed.
            quest.IsCompleted = true;
            quest.SaveQuestData();
            ActiveQuests.Remove(quest);
        }
    }

    /// <summary>Pays the prize for all three, once a day.</summary>
    public void CompletedDailyQuests()
    {
        if (!HasCompletedAllDailyQuests() || HasCollectedDailyReward()) return;
        // The flag is set before the gems are given, and GenerateDailyQuests clears it for the
        // next day.
        Save("DailyRewardCollected", true);
        GameData.AddGems(DailyPrize, countForAchievement: true);
        GameAudioManager.Instance.PlaySound("open_chest", 1);
        GameAudioManager.Instance.PlaySound("boost_equip", 1);
    }

    public void DebugNewDailyQuests() => Start(SkipDay());

    IEnumerator<Wait> SkipDay()
    {
        Save("DailyRewardCollected", false);
        // The button stays disabled through both waits, seven seconds in all, until the new quests
        // are there.
        Page.questButton.State = UIButton.StateType.Disabled;
        yield return Wait.Seconds(2);
        CloseBook();
        yield return Wait.Seconds(5);
        NewDailyQuests();
        Page.questButton.State = UIButton.StateType.Normal;
    }

    // Each world has its own day.
    static string Saved(string key, object otherwise) => DataManager.GetGenericData(Scenes.Current + key, otherwise);
    static void Save(string key, object value) => DataManager.SetGenericData(Scenes.Current + key, value);
}
