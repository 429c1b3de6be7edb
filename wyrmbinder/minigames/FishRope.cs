using Engine;

namespace Wyrmbinder;

/// <summary>The line of a fishing rod.</summary>
public sealed class FishRope : Component
{
    public LineView? Line;
}
