using Engine;
using Wyrmbinder;

namespace Content;

/// <summary>The clearing with the goblins in it: round after round against the chief and his throwers.</summary>
public static class ArenaGoblins
{
    public static IEnumerable<SceneObject> Build()
    {
        var scene = Arena.Around(static at => GoblinFight.Create(at)).ToArray();
        var effects = scene.Select(static thing => thing.GetBelow<FriselEffects>(inactiveToo: true)).First(static found => found != null)!;
        return [.. scene, .. GoblinBand.Create(effects)];
    }
}
