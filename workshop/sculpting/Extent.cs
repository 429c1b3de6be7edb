using System.Numerics;

namespace Workshop;

/// <summary>A box along the axes that something fits into.</summary>
readonly record struct Extent(Vector3 Min, Vector3 Max)
{
    public static readonly Extent Nothing = new(new(float.MaxValue), new(float.MinValue));

    public Vector3 Size => Max - Min;
    public Extent With(Extent other) => new(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));

    /// <summary>How far a point is from the box, 0 inside: whatever is in there is no nearer.</summary>
    public float Distance(Vector3 point) => Vector3.MaxNative(Vector3.MaxNative(Min - point, point - Max), Vector3.Zero).Length();
}
