using Engine;

namespace Wyrmbinder;

/// <summary>What has to be there before it is worth opening a window.</summary>
public static class Preconditions
{
    /// <summary>The first thing that keeps the game from starting in a scene, as a line for the player; or nothing.</summary>
    public static string? ProblemOf(string scene) => Scenes.ProblemOf(scene) ?? SaveKeys.Problem ?? BuiltInTexts.Problem ?? Folders.Problem;
}
