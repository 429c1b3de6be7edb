using System.Numerics;

namespace Engine;

/// <summary>Looks along its object's forward axis.</summary>
[Order(1000)]
public sealed class Camera : Component
{
    /// <summary>From top to bottom, in degrees.</summary>
    public float FieldOfView { get; set; } = 45;
    public float Near { get; set; } = 0.1f;
    public float Far { get; set; } = 300;
    /// <summary>Half the height of what a flat camera sees; 0 for one with perspective.</summary>
    public float FlatHalfHeight { get; set; }
    /// <summary>Cameras draw in this order, each over the one before.</summary>
    public int Depth { get; set; }
    /// <summary>A bit for each layer it sees.</summary>
    public uint Layers { get; set; } = uint.MaxValue;
    /// <summary>Whether it starts with a fresh sky, or draws over the picture so far.</summary>
    public bool DrawsSky { get; set; } = true;
}
