using System.Numerics;

namespace Engine;

/// <summary>
/// A shape that can be touched. It goes where its object goes, in the object's size, and is on the object's layer.
/// As a trigger it stops nobody and only reports who is inside: a <see cref="Mover"/> or what belongs to a <see cref="RigidBody"/>.
/// </summary>
public abstract class Collider : Component
{
    internal readonly Outline Outline;

    private protected Collider() => Outline = new(this);

    public bool IsTrigger { get; set { field = value; Reshape(); } }

    /// <summary>The middle of the shape, as seen from its object.</summary>
    public Vector3 Centre { get; set { field = value; Reshape(); } }

    /// <summary>Who takes it through the world, if anybody does.</summary>
    internal ICarrier? Carrier => Owner.GetAbove<ICarrier>();

    /// <summary>Finds out where the shape is in the world and returns the box around it.</summary>
    internal abstract (Vector3 Min, Vector3 Max) Place();

    /// <summary>Adds the pieces of the shape that reach into a box.</summary>
    internal abstract void Gather(Vector3 min, Vector3 max, List<Piece> into);

    /// <summary>Where a ray first meets the shape from outside, within the length, which becomes the way to there.</summary>
    internal abstract bool Ray(Vector3 from, Vector3 direction, ref float length, out Vector3 normal);

    protected internal override void WhenEnabled() => Physics.Join(this);
    protected internal override void WhenDisabled() => Physics.Leave(this);

    private protected void Reshape()
    {
        if (!IsOn) return;
        Physics.NoteMoved(Owner);
        (Carrier as RigidBody)?.Reshape();
    }
}

/// <summary>A collider of one convex piece.</summary>
public abstract class SimpleCollider : Collider
{
    private protected Piece Piece;

    private protected SimpleCollider() { }

    internal ref readonly Piece Solid => ref Piece;

    private protected abstract Piece Describe();

    internal sealed override (Vector3 Min, Vector3 Max) Place()
    {
        Piece = Describe();
        return Piece.Bounds;
    }

    internal sealed override void Gather(Vector3 min, Vector3 max, List<Piece> into) => into.Add(Piece);

    internal sealed override bool Ray(Vector3 from, Vector3 direction, ref float length, out Vector3 normal) =>
        Piece.Ray(from, direction, ref length, out normal);
}
