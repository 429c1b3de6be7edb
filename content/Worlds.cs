/*
 * Binds each scene's name to the method that builds it. The methods are handed over and not called
 * here, so Register builds no scene itself; it has to run before Game.Begin is given one of these
 * names.
 */
using Engine;

namespace Content;

/// <summary>All scenes of the game by their names.</summary>
public static class Worlds
{
    public const string First = "preloader";

    public static void Register()
    {
        Scenes.Register(First, Preloader.Build);
        Scenes.Register("loading", LoadingWorld.Build);
        Scenes.Register("Frisel", FriselWorld.Build);

        // For those who make the game.
        Scenes.Register("Interface", InterfaceGallery.Build);
        Scenes.Register("Arena", Arena.Build);
        Scenes.Register("ArenaGoblins", Arena.BuildForGoblins);
        Scenes.Register("ArenaGolem", Arena.BuildForGolem);
        Scenes.Register("ArenaFrisel", Arena.BuildForFrisel);
        Scenes.Register("Effects", EffectsGallery.Build);
        Scenes.Register("Entrance", EntranceStage.Build);
    }
}
