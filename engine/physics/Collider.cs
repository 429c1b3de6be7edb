using System.Numerics;

namespace Engine;

/// <summary>A shape that can be touched. As a trigger it only reports who is inside.</summary>
public abstract class Collider : Component
{
    public bool IsTrigger { get; set; }
    public Vector3 Centre { get; set; }
}

/// <summary>A mover or body has touched something solid.</summary>
public readonly record struct Contact(Collider Other, Vector3 Point, Vector3 Normal);
