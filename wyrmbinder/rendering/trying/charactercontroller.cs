using System.Numerics;
using Engine;

namespace Wyrmbinder;

#pragma warning disable CS8981 // Scenes know it by this name.

/// <summary>For trying out a scene: the keys drive its object like a cart, within a square of a hundred metres.</summary>
public sealed class charactercontroller : Component
{
    const float Edge = 50, DegreesToAMetre = 4;

    public float itsVelocity = 30;

    /// <summary>-1 for left, which wins, and 1 for right.</summary>
    internal static int Side => Keyboard.Left.IsDown || Keyboard.A.IsDown ? -1 : Keyboard.Right.IsDown || Keyboard.D.IsDown ? 1 : 0;

    protected override void EachFrame()
    {
        var way = itsVelocity * Time.Delta;
        Owner.Turn(Vector3.UnitY, Side * DegreesToAMetre * way);
        var ahead = (Keyboard.Up.IsDown || Keyboard.W.IsDown ? 1 : 0) - (Keyboard.Down.IsDown || Keyboard.S.IsDown ? 1 : 0);
        var to = Owner.Position + Owner.Forward * ahead * way;
        Owner.Position = new(Math.Clamp(to.X, -Edge, Edge), to.Y, Math.Clamp(to.Z, -Edge, Edge));
    }
}
