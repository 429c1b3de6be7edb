using Engine;

namespace Wyrmbinder;

/// <summary>The saved game as a world sees it: the hero here, what all worlds share, and the rows of everything else by key.</summary>
public sealed partial class WyrmbinderDBManager : DBManager
{
    PlayerData? playerData;
    GlobalData? globalData;
    bool isInitialized;

    public ArtifactsManager ArtifactsManagerInstance { get; set; } = null!;

    protected override void WhenCreated()
    {
        SafeInit();
        Owner.Add<SaveNotice>();
    }

    /// <summary>Reads what belongs to this world, once. Whoever asks for anything earlier sets it off.</summary>
    public void SafeInit()
    {
        if (isInitialized) return;
        isInitialized = true;
        SaveFile.BeginWorld();
        EncryptedGenericData.DeleteAll();
        ArtifactsManagerInstance.Initialize();
        playerData = InsertOnce(SavedGame.HeroOf(World.Current.Scene));
        globalData = Load<GlobalData>(GlobalData.TheID);
        AchievementsManager.Instance.LoadAllAchievements();
        ArtifactsManagerInstance.LoadArtifacts();
    }

    public PlayerData? GetPlayerData() => playerData;
    public PlayerData? GetPlayerDataOfWorld(string world) => Load<PlayerData>(world);
    public GlobalData? GetGlobalData() => globalData;

    public void SavePlayerData()
    {
        if (!GameData.Loaded || GetPlayerData() is not { } row) return;
        // Before the hero was placed in the world he has no health yet.
        if (WorldGame.IfAny?.PlayerChar is { HpMax: > 0 } hero)
            (GameData.CurrentHP, GameData.CurrentShieldEnergy) = (hero.Hp, hero.ShieldEnergy);
        GameData.SavePlayerDataInternal(row);
        Save(row);
    }

    public void SaveGlobalData()
    {
        if (!GameData.Loaded || GetGlobalData() is not { } row) return;
        GameData.SaveGlobalDataInternal(row);
        Save(row);
    }

    public QuestData GetQuestData(QuestData otherwise) => InsertOnce(otherwise);

    /// <summary>Of the story of any world. Those of the days after it don't count.</summary>
    public static int CountCompletedQuests(string scene) => SaveFile.Reader.Table<QuestData>().ToList().Count(quest =>
        quest.IsCompleted && quest.QuestID.StartsWith($"{scene}_", StringComparison.Ordinal) && !quest.QuestID.Contains("_Daily_"));

    /// <param name="first">The step was never saved before.</param>
    public QuestStepData GetQuestStepData(QuestStepData otherwise, out bool first)
    {
        var saved = InsertOnce(otherwise);
        first = saved == otherwise;
        return saved;
    }

    public AchievementData? GetAchievementData(string id) => Load<AchievementData>(id);

    public void SetQuestData(QuestData row) => SaveOrNote(row);
    public void SetQuestStepData(QuestStepData row) => SaveOrNote(row);
    public void SetArtifactData(ArtifactData row) => SaveOrNote(row);
    public void SaveAchievementData(AchievementData row) => Save(row);

    // Such rows are there since they were first asked for. One that is not is worth a note in the log.
    void SaveOrNote<T>(T row) where T : class
    {
        if (Save(row)) return;
        GameUtils.PrintProperties(row);
        Insert(row);
    }

    public bool HasGenericData(string key) => Load<GenericData>(key) != null;

    /// <summary>The text under a key. A new key keeps the text that is given.</summary>
    public string GetGenericData(string key, string otherwise) =>
        InsertOnce(new GenericData { GenericDataID = key, GenericDataValue = otherwise }).GenericDataValue ?? "";

    public void SetGenericData(string key, string value) => SaveOrInsert(new GenericData { GenericDataID = key, GenericDataValue = value });
    public void DeleteGenericData(string key) => SaveFile.Write(file => file.Delete<GenericData>(key));

    /// <summary>Throws the whole game away and begins anew in the first world.</summary>
    public void ClearData()
    {
        ClearDatabase();
        GameManager.LoadWorld(World.First.Scene);
    }
}
