using Engine;

namespace Wyrmbinder;

/// <summary>Counts what the player does towards the achievements of the world he is in.</summary>
public sealed class AchievementsManager : Manager<AchievementsManager>
{
    readonly OrderedDictionary<WorldType, OrderedDictionary<string, Achievement>> m_kWorldAchievements = [];
    bool isWarned;

    // At once, for whoever first asks the saved game for anything has it fill the tables.
    public AchievementsManager() => CreateAchievements();

    public void AddAchievement(string strGeneralID, WorldType eWorld, params AchievementData[] aSteps)
    {
        var achievement = new Achievement(aSteps);
        foreach (var step in aSteps) step.RelatedAchi = achievement;
        m_kWorldAchievements[eWorld].Add(strGeneralID, achievement);
    }

    /// <summary>By their general ids, in the order of the menu.</summary>
    public OrderedDictionary<string, Achievement> GetWorldAchievements(WorldType eWorld) =>
        m_kWorldAchievements.GetValueOrDefault(eWorld) ?? [];

    /// <summary>The world map shows how far all worlds are, whichever is played.</summary>
    public void LoadAllAchievements()
    {
        foreach (var world in m_kWorldAchievements.Keys) LoadAchievements(world);
    }

    public void LoadAchievements(WorldType eWorld)
    {
        if (DataManager.Database is not { } database) return;
        foreach (var step in Tiers(eWorld))
        {
            var saved = database.InsertOnce(step);
            (step.CanCollect, step.IsCompleted) = (saved.CanCollect, saved.IsCompleted);
            (step.CurrentStep, step.CarryOver) = (saved.CurrentStep, saved.CarryOver);
        }
    }

    /// <summary>Everyone reports what happens, whether this world counts it or not. A reward that waits holds up the count.</summary>
    public void AddStep(string strID, int iStepCount)
    {
        var hub = WorldGame.Instance;
        if (GetWorldAchievements(hub.CurrentWorld) is not { Count: > 0 } table)
        {
            // Once is enough: a world may have none.
            if (!isWarned) Log.Warn($"Achievement List not present for world [{hub.CurrentWorld}]");
            isWarned = true;
            return;
        }
        if (!table.TryGetValue(strID, out var achievement) || achievement.GetCurrentStep() is not { CanCollect: false } step) return;
        step.CurrentStep += iStepCount;
        step.Save();
        if (step.CurrentStep < step.TotalSteps || step.IsCompleted) return;
        Log.Info($"Completed achievement [ {strID} ]");
        step.CanCollect = true;
        WorldGame.IfWorld?.GenericHUD.ShowAchievementNotice(step);
    }

    /// <summary>All achievements weigh the same, and a tier counts once its reward is taken.</summary>
    public int GetCompletedAchievementsPercent(WorldType eWorld)
    {
        var table = GetWorldAchievements(eWorld);
        // The hundredth keeps rounding from leaving a full world at 99.
        var (third, sum) = (100f / table.Count / 3 + 0.01f, 0f);
        foreach (var achievement in table.Values) sum += third * achievement.Collected * (achievement.Steps.Count == 1 ? 3 : 1);
        return (int)MathF.Min(sum, 100);
    }

    /// <summary>Whether a reward waits in that world. The menu will open on the first.</summary>
    public bool HasSomethingToCollect(WorldType eWorld)
    {
        foreach (var (_, achievement) in GetWorldAchievements(eWorld))
        {
            if (!achievement.GetCurrentStep().CanCollect) continue;
            UIAchievementsMenu.AchiToSnap = achievement;
            return true;
        }
        return false;
    }

    /// <summary>For those who make the game: a reward waits everywhere in this world.</summary>
    public void UnlockAll()
    {
        var hub = WorldGame.Instance;
        foreach (var achievement in GetWorldAchievements(hub.CurrentWorld).Values)
            if (!achievement.IsCompleted()) achievement.GetCurrentStep().CanCollect = true;
        Log.Info("Unlocked all Achievements!");
    }

    /// <summary>Writes all tiers of this world without waiting for the end of the frame.</summary>
    public void SaveInternal()
    {
        var hub = WorldGame.Instance;
        foreach (var step in Tiers(hub.CurrentWorld)) DataManager.Database?.SaveAchievementData(step);
    }

    internal void AddTable(WorldType world, params ReadOnlySpan<(string Id, AchievementData[] Tiers)> achievements)
    {
        m_kWorldAchievements[world] = [];
        foreach (var (id, tiers) in achievements) AddAchievement(id, world, tiers);
    }

    void CreateAchievements()
    {
        foreach (var world in World.All) world.Achievements?.Invoke(this);
    }

    IEnumerable<AchievementData> Tiers(WorldType world) => GetWorldAchievements(world).Values.SelectMany(static one => one.Steps);
}
