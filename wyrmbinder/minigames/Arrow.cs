using Engine;

namespace Wyrmbinder;

/// <summary>What the companion shoots.</summary>
public sealed class Arrow : Component
{
    public enum ArrowTypes { Normal, Explosive }
}
