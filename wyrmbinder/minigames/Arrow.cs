using Engine;

namespace Wyrmbinder;

/// <summary>What the companion shoots.</summary>
public sealed class Arrow : Component
{
    public enum ArrowTypes { Normal, Explosive }

    public ArrowTypes ArrowType;

    /// <summary>It has hit something, and hits nothing else.</summary>
    public bool Used { get; private set; }

    public void OnImpact(SceneObject kTarget)
    {
        Used = true;
        Get<RigidBody>()?.IsKinematic = true;
        Owner.SetParent(kTarget);
        Owner.Destroy(after: 3);
    }
}
