using Content;
using Engine;
using Wyrmbinder;

namespace Bench;

/// <summary>A folder in which the snow world's story has been played up to some quest. It is thrown away afterwards.</summary>
sealed class SavedGame : IDisposable
{
    public string Folder { get; } = Directory.CreateTempSubdirectory("wyrmbinder-bench-").FullName;

    /// <param name="next">The first quest that is not done; none for the days after the story, when all ways are open.</param>
    public SavedGame(string? next = null)
    {
        Worlds.RegisterFor("Frisel");
        Game.Begin(new HeadlessHost { Folder = Folder }, "Frisel");
        Game.NextFrame();
        foreach (var quest in QuestManager.Instance.Owner.GetAllBelow<Quest>().TakeWhile(quest => quest.Owner.Name != next))
        {
            (quest.IsCompleted, quest.StepsCompleted) = (true, quest.TotalSteps);
            quest.SaveQuestData();
        }
        (GameData.FriselStarted, GameData.LastGateName) = (true, "TP_BaseCamp");
        DataManager.SavePlayerData();
        DataManager.SaveGlobalData();
        Game.NextFrame();
        Game.End();
    }

    public void Dispose() => Directory.Delete(Folder, recursive: true);
}
