using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>What every world has besides its places and people. The order is that in which they need each other.</summary>
public static class WorldManagers
{
    public static IEnumerable<SceneObject> Create()
    {
        var artifacts = new ArtifactsManager();
        var database = new WyrmbinderDBManager { ArtifactsManagerInstance = artifacts };
        return
        [
            new("GameManagers", tag: "GameManagers") { new GameManager() },
            new("Progress") { new AchievementsManager(), artifacts },
            new("WorldGame") { new WorldGame { WyrmbinderDB = database } },
            new("6___DataManager") { database },
        ];
    }
}
