using System.Numerics;

namespace Engine;

/// <summary>A rod with round ends that stands upright on its object and leans with it.</summary>
public sealed class CapsuleCollider : SimpleCollider
{
    public float Radius { get; set { field = value; Reshape(); } } = 0.5f;

    /// <summary>From end to end.</summary>
    public float Height { get; set { field = value; Reshape(); } } = 2;

    private protected override Piece Describe()
    {
        var scale = Vector3.Abs(Owner.Scale);
        var radius = Radius * MathF.Max(scale.X, scale.Z);
        var half = Owner.Up * MathF.Max(0, Height * scale.Y / 2 - radius);
        var middle = Owner.PointToWorld(Centre);
        return Piece.Rod(this, middle - half, middle + half, radius);
    }
}
