using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>Hangs its object on another when it starts, right at that one's place.</summary>
public sealed class ChildToTransform : Component
{
    public SceneObject NewParent = null!;

    protected override void WhenStarted()
    {
        Owner.SetParent(NewParent);
        (Owner.LocalPosition, Owner.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
    }
}
