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

    internal int Index;

    protected internal override void WhenEnabled() => FlatDrawing.Add(this);
    protected internal override void WhenDisabled() => FlatDrawing.Remove(this);
}

/// <summary>The plane of an object, in which flat things lie: its x and y axes with their scale.</summary>
readonly struct Surface
{
    readonly Vector3 origin, x, y;

    public Surface(SceneObject owner)
    {
        var place = owner.ToWorld;
        (origin, x, y) = (place.Translation, new(place.M11, place.M12, place.M13), new(place.M21, place.M22, place.M23));
    }

    public Vector3 At(float right, float up) => origin + x * right + y * up;

    public (Vector3 Min, Vector3 Max) BoundsOf(Area area)
    {
        var (a, b, c, d) = (At(area.X, area.Y), At(area.Right, area.Y), At(area.Right, area.Top), At(area.X, area.Top));
        return (Vector3.Min(Vector3.Min(a, b), Vector3.Min(c, d)), Vector3.Max(Vector3.Max(a, b), Vector3.Max(c, d)));
    }
}
