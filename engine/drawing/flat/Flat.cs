using System.Numerics;

namespace Engine;

/// <summary>
/// Something without thickness: a sprite, a text, a cloud of particles. Cameras draw these over the solid things, ordered
/// by sorting layer, then by sorting order, then from far to near.
/// </summary>
public abstract class Flat : Component
{
    public int SortingLayer { get; set; }
    public int SortingOrder { get; set; }

    /// <summary>Cuts off what lies outside it, as a list does with the rows that scroll out of sight.</summary>
    public Mask? Mask { get; set; }

    /// <summary>The box in the world around it. It is right at once after any change, with or without a window.</summary>
    public abstract (Vector3 Min, Vector3 Max) Bounds { get; }

    internal abstract void Draw(Brush brush);

    /// <summary>What of it nothing shines through, or less, in units around its object.</summary>
    internal virtual Area? Solid => null;

    internal int Index;

    protected internal override void WhenEnabled() => FlatDrawing.Add(this);
    protected internal override void WhenDisabled() => FlatDrawing.Remove(this);
}
