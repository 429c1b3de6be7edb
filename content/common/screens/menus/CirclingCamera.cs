using System.Numerics;
using Engine;

namespace Content;

/// <summary>Carries a camera slowly around a point, and keeps it turned there.</summary>
public sealed class CirclingCamera : Component
{
    public Vector3 Middle { get; set; }
    public float Distance { get; set; } = 9;
    public float Height { get; set; } = 1.6f;
    /// <summary>The direction it looks in. It goes on to the right of what it sees.</summary>
    public float Yaw { get; set; }
    public float SecondsForARound { get; set; } = 180;

    protected override void WhenStarted() => EachFrame();

    protected override void EachFrame()
    {
        Yaw -= 360 * Time.Delta / SecondsForARound;
        var back = Vector3.Transform(new(0, 0, -Distance), Angles.Turn(Yaw));
        Owner.Position = Middle + back with { Y = Height - Middle.Y };
        Owner.LookAt(Middle);
    }
}
