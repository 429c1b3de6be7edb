/*
 * Carries a body's state into the physics solver before a step and back out after it. Begin makes
 * or rebuilds the solver's body when needed and hands over pose, velocity and settings; once the
 * world has stepped, End writes the result to the owner. The solver places a body by the middle of
 * its colliders, the scene by the owner's position, so both ways convert through Middle.
 */
using System.Numerics;
using Jitter2;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Engine;

/// <summary>A body in the hands of the solver, for as long as it tumbles.</summary>
sealed class Tumbler(RigidBody body)
{
    Jitter2.Dynamics.RigidBody? rigid;
    Vector3 middle; // of all its colliders: what it turns about
    Vector3 before;
    /// <summary>
    /// The owner's PlaceVersion when End last wrote its pose, or -1 for a newly formed body. A
    /// different version in Begin means that the solver's pose is out of date.
    /// </summary>
    int place;

    public readonly RigidBody Body = body;

    public bool Begin(World world)
    {
        if (Body.IsKinematic || !float.IsFinite(Middle.LengthSquared()))
        {
            Stop();
            return false;
        }
        if (rigid == null || Body.IsReshaped) rigid = Form(world);
        var owner = Body.Owner;
        if (owner.PlaceVersion != place) (rigid.Position, rigid.Orientation) = (Middle, owner.Rotation);
        before = rigid.Position;
        rigid.Velocity = Body.Velocity;
        rigid.AngularVelocity = Body.Spin;
        rigid.AffectedByGravity = Body.HasGravity;
        rigid.AllowedMotion = Body.KeepsRotation ? MotionAxes.Linear : MotionAxes.All;
        return true;
    }

    public void End()
    {
        if (rigid == null) return;
        // What is small and fast would be behind the ground before it has touched it.
        if (Tumbling.IsStopped(before, rigid.Position, out var at)) rigid.Position = at;
        var owner = Body.Owner;
        owner.Rotation = rigid.Orientation;
        // The rotation has to be set first, because Middle turns with the owner. The difference is
        // then just how far the owner must shift to bring its middle onto the solver's.
        owner.Position += (Vector3)rigid.Position - Middle;
        place = owner.PlaceVersion;
        (Body.Velocity, Body.Spin) = (rigid.Velocity, rigid.AngularVelocity);
    }

    public void Stop()
    {
        if (rigid != null) rigid.World.Remove(rigid);
        rigid = null;
    }

    Vector3 Middle => Body.Owner.Position + Body.Owner.DirectionToWorld(middle);

    Jitter2.Dynamics.RigidBody Form(World world)
    {
        Stop();
        Body.IsReshaped = false;
        var (owner, pieces) = (Body.Owner, new List<Piece>());
        Collect(owner, pieces);
        // Without pieces both corners are zero, so the middle falls on the owner's position.
        var (min, max) = pieces.Count == 0 ? default : (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var piece in pieces)
        {
            var (low, high) = piece.SeenFrom(owner.Position, owner.Rotation).Bounds;
            (min, max) = (Vector3.Min(min, low), Vector3.Max(max, high));
        }
        middle = (min + max) / 2;
        var made = world.CreateRigidBody();
        // Middle already uses the new offset here. Preserve keeps shapes from changing the mass,
        // which is set below.
        foreach (var piece in pieces) made.AddShape(new BodyShape(piece.SeenFrom(Middle, owner.Rotation)), MassInertiaUpdateMode.Preserve);
        // It turns as a box of its size does, and never like a needle.
        var square = Vector3.Max(max - min, new(0.1f));
        square *= square;
        // For a box, mass / 12 times the sum of the other two sides squared: sides 2, 1, 1 and
        // mass 12 give 2, 5, 5.
        var inertia = new JSymmetricMatrix(square.Y + square.Z, 0, 0, square.Z + square.X, 0, square.X + square.Y);
        made.SetMassInertia(inertia * (Body.Mass / 12), Body.Mass);
        (made.Friction, made.Damping) = (0.5f, (0.002f, 0.01f));
        place = -1;
        return made;
    }

    void Collect(SceneObject at, List<Piece> into)
    {
        foreach (var component in at.Components)
        {
            // Colliders of a child that another body carries are left out.
            if (component is not Collider { IsOn: true, IsTrigger: false } collider || collider.Carrier != Body) continue;
            if (collider is not SimpleCollider simple)
                Log.Warn($"{collider} can't tumble. Give the body a box, a sphere or a capsule instead.");
            else if (float.IsFinite(simple.Solid.Bounds.Max.LengthSquared())) into.Add(simple.Solid);
        }
        foreach (var child in at.Children) Collect(child, into);
    }
}
