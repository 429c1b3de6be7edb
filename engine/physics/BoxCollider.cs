using System.Numerics;

namespace Engine;

/// <summary>A box that turns with its object.</summary>
public sealed class BoxCollider : SimpleCollider
{
    /// <summary>Its whole width, height and depth.</summary>
    public Vector3 Size { get; set { field = value; Reshape(); } } = Vector3.One;

    private protected override Piece Describe()
    {
        var (place, half) = (Owner.ToWorld, Size / 2);
        return Piece.Box(this, Vector3.Transform(Centre, place),
            Vector3.TransformNormal(new(half.X, 0, 0), place), Vector3.TransformNormal(new(0, half.Y, 0), place),
            Vector3.TransformNormal(new(0, 0, half.Z), place));
    }
}
