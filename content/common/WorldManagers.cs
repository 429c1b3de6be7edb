using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>What every world has besides its places and people. The order is that in which they need each other.</summary>
public static class WorldManagers
{
    public static IEnumerable<SceneObject> Create() => WithRules();

    /// <summary>The same for a world that is played in: its rules lie beside the manager of the game.</summary>
    public static SceneObject[] WithRules(params ReadOnlySpan<Component> rules)
    {
        var game = new SceneObject("GameManagers", tag: "GameManagers") { new GameManager() };
        foreach (var rule in rules) game.Add(rule);
        game.Add(new CheatsManager());
        var artifacts = new ArtifactsManager();
        var database = new WyrmbinderDBManager { ArtifactsManagerInstance = artifacts };
        return
        [
            game,
            new("Progress") { new AchievementsManager(), artifacts },
            new("WorldGame") { new WorldGame { WyrmbinderDB = database, arrowsMask = Layers.Mask(Layers.Default, Layers.ArrowHit, WorldCamera.GroundLayer) } },
            new("6___DataManager") { database },
        ];
    }
}
