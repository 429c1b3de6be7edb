using Engine;

namespace Content;

/// <summary>All scenes of the game by their names.</summary>
public static class Worlds
{
    public const string First = "Frisel";

    public static void Register() => Scenes.Register("Frisel", FriselCorner.Build);
}
