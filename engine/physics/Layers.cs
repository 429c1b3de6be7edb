namespace Engine;

/// <summary>
/// The layers that objects are on (<see cref="SceneObject.Layer"/>), and masks: sets of layers that a query or a camera is about.
/// </summary>
public static class Layers
{
    public const int Default = 0, Water = 4, Interface = 5, Player = 8, Npc = 9, ArrowHit = 11;

    /// <summary>Zones, gates and other volumes that no ray should stop at.</summary>
    public const int Volumes = 12;

    /// <summary>What is there to be touched by a finger.</summary>
    public const int Tappable = 14;

    public const uint Everything = uint.MaxValue;

    public static uint Mask(params ReadOnlySpan<int> layers)
    {
        var mask = 0u;
        foreach (var layer in layers) mask |= 1u << layer;
        return mask;
    }
}
