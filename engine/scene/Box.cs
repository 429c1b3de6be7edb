using System.Numerics;

namespace Engine;

/// <summary>A box along the axes, by its centre and half its size.</summary>
public readonly record struct Box(Vector3 Centre, Vector3 Extents)
{
    public Vector3 Min => Centre - Extents;
    public Vector3 Max => Centre + Extents;

    public static Box Between(Vector3 min, Vector3 max) => new((min + max) / 2, (max - min) / 2);

    /// <summary>The smallest box that holds both.</summary>
    public Box With(Box other) => Between(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));
}
