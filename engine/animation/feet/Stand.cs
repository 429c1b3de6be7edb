using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// A foot that stays on the ground from one moment to another. While a clip plays on the spot, the ground may pass below it.
/// </summary>
/// <param name="Lands">How high it was drawn when it comes there.</param>
/// <param name="Rises">The same when it goes.</param>
[StructLayout(LayoutKind.Sequential, Pack = 1)]
readonly record struct Stand(float From, float To, Vector3 Begins, Vector3 Ends, float Lands, float Rises)
{
    /// <summary>It goes on with a step, and not as it was drawn.</summary>
    public bool Steps { get; init; }
    /// <summary>It is where it was drawn: in the air, where a clip begins or ends, or lying.</summary>
    public bool IsFree { get; init; }
    /// <inheritdoc cref="Key.Floats"/>
    public bool Floats { get; init; }

    public Vector3 At(float time) => Vector3.Lerp(Begins, Ends, To > From ? (time - From) / (To - From) : 0);
}
