namespace Wyrmbinder;

/// <summary>The worlds of the game. Their names are part of saved keys.</summary>
public enum WorldType { FRISEL, KELMAR, VURNA, OSKUN, SKAE, DROSK }

public static class WorldNames
{
    /// <summary>The scene of a world, which begins with a capital.</summary>
    public static string SceneName(this WorldType world) => $"{world}"[0] + $"{world}"[1..].ToLowerInvariant();
}
