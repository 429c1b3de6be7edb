using System.Numerics;

namespace Engine;

/// <summary>A ball. On an object of uneven size it follows the longest side.</summary>
public sealed class SphereCollider : SimpleCollider
{
    public float Radius { get; set { field = value; Reshape(); } } = 0.5f;

    private protected override Piece Describe()
    {
        var scale = Vector3.Abs(Owner.Scale);
        return Piece.Ball(this, Owner.PointToWorld(Centre), Radius * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z)));
    }
}
