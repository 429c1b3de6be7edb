using System.Numerics;
using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>A collider in the tree of all colliders, with the box around it.</summary>
sealed class Outline(Collider collider) : IDynamicTreeProxy
{
    Vector3 low, high; // what the tree knows

    public readonly Collider Collider = collider;

    public Vector3 Min { get; private set; }
    public Vector3 Max { get; private set; }

    /// <summary>Noted for the next step, which finds out whom it has met or left.</summary>
    public bool IsNews;

    /// <summary>Rises each time the collider is switched on, so that it can enter again where it was before.</summary>
    public int Life;

    /// <summary>Its middle at the last step.</summary>
    public Vector3? Before;

    public int NodePtr { get; set; }
    public int SetIndex { get; set; } = -1;
    public JVector Velocity => default;
    public JBoundingBox WorldBoundingBox => new(low, high);

    /// <summary>Follows the collider. False if the tree need not change.</summary>
    public bool Follow(bool isNew)
    {
        (Min, Max) = Collider.Place();
        if (!isNew && Vector3.Min(low, Min) == low && Vector3.Max(high, Max) == high) return false;
        // What has moved once will go on: some room spares the tree the next changes.
        var room = new Vector3(isNew ? 0 : 0.3f);
        (low, high) = (Min - room, Max + room);
        return true;
    }
}
