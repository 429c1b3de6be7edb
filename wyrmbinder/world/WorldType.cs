namespace Wyrmbinder;

/// <summary>The worlds of the game. Their names are part of saved keys.</summary>
public enum WorldType { FRISEL, KELMAR, VURNA, OSKUN, SKAE, DROSK }

static class WorldNames
{
    /// <summary>The scene of a world: "Frisel".</summary>
    public static string SceneName(this WorldType world) => $"{world}"[0] + $"{world}"[1..].ToLowerInvariant();
}
