using System.Numerics;

namespace Engine;

/// <summary>
/// The body of somebody who walks: an upright capsule that slides along walls, climbs steps and slopes and stands still on
/// them. It moves only when it is told to; placing its object elsewhere takes it there at once. Debris does not stop it.
/// </summary>
public sealed partial class Mover : SimpleCollider, ICarrier
{
    readonly List<Contact> touched = [];
    float fall;
    Vector3 left; // where the last move ended

    public Mover() => Centre = new(0, 0.9f, 0);

    public float Radius { get; set { field = value; Reshape(); } } = 0.3f;

    /// <summary>From the feet to the top of the head. With the usual centre it stands on its object's position.</summary>
    public float Height { get; set { field = value; Reshape(); } } = 1.8f;

    /// <summary>The highest step it can take.</summary>
    public float StepHeight { get; set; } = 0.3f;

    /// <summary>The steepest ground it can stand on, in degrees. It slides down what is steeper.</summary>
    public float Steepest { get; set; } = 46;

    /// <summary>Other walkers pass through it, and it through them: for a companion, who must never be in the way.</summary>
    public bool MakesWay { get; set; }

    /// <summary>True if its last move ended on the ground.</summary>
    public bool IsOnGround { get; private set; }

    /// <summary>
    /// Goes as far as the world allows. Include some way down: nothing else keeps it on the ground. Before this returns, its
    /// object hears of everything it touched, the ground first.
    /// </summary>
    public void Move(Vector3 by)
    {
        if (!IsOn || !float.IsFinite(by.LengthSquared())) return;
        touched.Clear();
        if (Owner.Position != left) IsOnGround = false; // somebody placed it elsewhere
        var (from, stood) = (Measure(), IsOnGround);
        var at = from;
        // In parts shorter than its radius, so that its middle never gets behind a wall.
        var parts = Math.Clamp((int)MathF.Ceiling(by.Length() / (radius * 0.75f)), 1, 1000);
        for (var i = 0; i < parts; i++) at = Go(at, by / parts);

        var way = at - from;
        if (MathF.Abs(way.Y) < 1e-4f) way.Y = 0; // who stands, stands still
        // Nobody who stood is thrown back by going on: in tight places he would tremble.
        if (stood && way.X * by.X + way.Z * by.Z < 0 && IsFree(from)) (way, IsOnGround) = (default, true);
        if (way != default) Owner.Position += way;
        left = Owner.Position;
        for (var i = touched.Count - 1; i >= 0 && i < touched.Count; i--) touched[i].Tell(Owner, ContactKind.Touched);
    }

    /// <summary>Walks for the length of this frame and falls by itself. Only the level part of the velocity counts.</summary>
    public void Walk(Vector3 velocity)
    {
        fall = IsOnGround ? 0 : fall + Physics.Gravity * Time.Delta;
        // On the ground it keeps to it, also downhill.
        var down = IsOnGround ? StepHeight / 2 : fall * Time.Delta;
        Move(new(velocity.X * Time.Delta, -down, velocity.Z * Time.Delta));
    }

    private protected override Piece Describe()
    {
        var low = Measure();
        return Piece.Rod(this, low, low + new Vector3(0, rise, 0), radius);
    }
}
