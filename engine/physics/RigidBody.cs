using System.Numerics;

namespace Engine;

/// <summary>
/// Makes an object and the colliders on and below it one thing that can fall, tumble and be thrown, or that is moved by code
/// while it is kinematic. Triggers notice it, also when it flies right through them between two steps.
/// </summary>
public sealed class RigidBody : Component, ICarrier
{
    // Small shards would become a blur.
    const float FastestSpin = 10;

    Tumbler? tumbler;

    /// <summary>Stays where it is put, and nothing pushes it.</summary>
    public bool IsKinematic
    {
        get;
        set
        {
            field = value;
            if (value) (Velocity, Spin) = (default, default);
        }
    }

    public bool HasGravity { get; set; } = true;

    /// <summary>Slides and falls without turning.</summary>
    public bool KeepsRotation { get; set; }

    public float Mass { get; set => field = MathF.Max(value, 0.01f); } = 1;

    /// <summary>Metres per second.</summary>
    public Vector3 Velocity { get; set => field = IsKinematic || !float.IsFinite(value.LengthSquared()) ? default : value; }

    /// <summary>The axis it turns about, as long as it is fast: radians per second.</summary>
    public Vector3 Spin
    {
        get;
        set => field = value.Length() > FastestSpin ? Vector3.Normalize(value) * FastestSpin : value;
    }

    /// <summary>Changes the velocity at once, the less the heavier it is.</summary>
    public void Push(Vector3 impulse) => Velocity += impulse / Mass;

    /// <summary>Changes the spin at once.</summary>
    public void Twist(Vector3 impulse) => Spin += impulse / Mass;

    /// <summary>Its colliders have changed since the last step.</summary>
    internal bool IsReshaped;

    internal Tumbler Tumbler => tumbler ??= new(this);

    internal void Reshape() => IsReshaped = true;

    protected internal override void WhenEnabled() => Tumbling.Join(this);
    protected internal override void WhenDisabled() => Tumbling.Leave(this);
}
