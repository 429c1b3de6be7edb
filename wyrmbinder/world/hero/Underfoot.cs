using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Ground that is not the same everywhere: it says what a step meets at a point, in place of its tag.</summary>
public sealed class Underfoot : Component
{
    /// <summary>Also says where the step is seen, as water lies higher than its bed.</summary>
    public required Func<Vector3, (string Ground, Vector3 Point)> At { get; init; }
}
