using Engine;

namespace Content;

/// <summary>All scenes of the game by their names.</summary>
public static class Worlds
{
    public const string First = "preloader";

    public static IReadOnlyDictionary<string, Func<IEnumerable<SceneObject>>> All { get; } = new Dictionary<string, Func<IEnumerable<SceneObject>>>
    {
        [First] = Preloader.Build,
        ["loading"] = LoadingWorld.Build,
        ["Frisel"] = FriselWorld.Build,

        // For those who make the game.
        ["Interface"] = InterfaceGallery.Build,
        ["Arena"] = Arena.Build,
        ["ArenaGoblins"] = Arena.BuildForGoblins,
        ["ArenaGolem"] = Arena.BuildForGolem,
        ["ArenaFrisel"] = Arena.BuildForFrisel,
        ["Effects"] = EffectsGallery.Build,
    };

    public static void Register()
    {
        foreach (var (name, build) in All) Scenes.Register(name, build);
    }
}
