using Engine;

namespace Wyrmbinder;

/// <summary>Takes its object out of the world after some seconds.</summary>
public sealed class DestroyAfterTimeout : Component
{
    public float timeout;

    protected override void WhenStarted() => Owner.Destroy(after: timeout);
}
