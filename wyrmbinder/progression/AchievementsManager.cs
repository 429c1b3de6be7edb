using Engine;

namespace Wyrmbinder;

/// <summary>Counts what the player does towards the achievements of the world he is in.</summary>
public sealed class AchievementsManager : Manager<AchievementsManager>
{
    readonly Dictionary<(WorldType World, string Id), Achievement> achievements = [];

    public static AchievementsManager? Instance => Get();

    public void AddAchievement(string id, WorldType world, params AchievementData[] steps)
    {
        var achievement = new Achievement(steps);
        foreach (var step in steps) step.RelatedAchi = achievement;
        achievements.Add((world, id), achievement);
    }

    /// <summary>Takes the progress in all worlds from the saved game.</summary>
    public void LoadAllAchievements()
    {
        if (DataManager.Database is not { } database) return;
        foreach (var achievement in achievements.Values)
            foreach (var step in achievement.Steps)
            {
                var saved = database.InsertOnce(step);
                (step.CanCollect, step.IsCompleted, step.CurrentStep, step.CarryOver) = (saved.CanCollect, saved.IsCompleted, saved.CurrentStep, saved.CarryOver);
            }
    }

    /// <summary>Whether a reward waits in that world.</summary>
    public bool HasSomethingToCollect(WorldType world)
    {
        foreach (var (key, achievement) in achievements)
            if (key.World == world && achievement.GetCurrentStep().CanCollect) return true;
        return false;
    }

    /// <summary>Everyone reports what happens; what this world does not count is of no interest. A reward that waits holds up the count.</summary>
    public void AddStep(string id, int steps)
    {
        if (WorldGame.Instance is not { } hub || !achievements.TryGetValue((hub.CurrentWorld, id), out var achievement)) return;
        var step = achievement.GetCurrentStep();
        if (step.CanCollect) return;
        step.CurrentStep += steps;
        if (step.CurrentStep >= step.TotalSteps && !step.IsCompleted) step.CanCollect = true;
        step.Save();
    }
}
