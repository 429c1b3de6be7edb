using System.Numerics;

namespace Engine;

/// <summary>A foot as it is drawn at a moment of a clip, on the scale of its <see cref="Leg"/>.</summary>
/// <param name="Place">How far to the side and ahead it is, and how far its toes are turned there.</param>
readonly record struct Tread(float At, Vector3 Hip, Vector3 Place, float Height)
{
    /// <summary>Who lies, floats, or is in the water, stands on nothing.</summary>
    public bool IsUpright { get; init; }
    /// <inheritdoc cref="Key.Floats"/>
    public bool Floats { get; init; }
    public bool Stands { get; init; }
    /// <summary>Without it he would be in the air.</summary>
    public bool IsLast { get; init; }

    /// <summary>How fast it has come here.</summary>
    public Vector3 Since(Tread before) => (Place - before.Place) / (At - before.At);
}
