using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A marker that the path of a <see cref="ParallelTransportFrame"/> goes through.</summary>
public sealed class PTFPoint : Component
{
    /// <summary>Where it was in the world when it was created.</summary>
    public Vector3 position;
    public Quaternion rotation;

    protected override void WhenCreated() => (position, rotation) = (Owner.Position, Owner.Rotation);
}
