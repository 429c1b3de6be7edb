using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>For trying out a scene: the keys push its body left and right. Space jumps from the ground, Up from anywhere.</summary>
public sealed class charactercontroller_sidescroller : Component
{
    const float JumpForce = 1500, Weight = 50, Fastest = 5, Abyss = -10, Sky = 20;

    bool itsGrounded = true, wantsToJump;

    /// <summary>The force of a push.</summary>
    public float itsVelocity = 200;

    // A frame may have no step, or several.
    protected override void EachFrame() => wantsToJump |= Keyboard.Up.WentDown;

    protected override void EachStep()
    {
        var body = Need<RigidBody>();
        var jumps = wantsToJump || (Keyboard.Space.IsDown && itsGrounded);
        if (jumps) (wantsToJump, itsGrounded) = (false, false);
        if (MathF.Abs(body.Velocity.X) > Fastest) body.Velocity = new(MathF.CopySign(Fastest, body.Velocity.X), body.Velocity.Y, 0);
        body.Push(new Vector3(charactercontroller.Side * itsVelocity, (jumps ? JumpForce : 0) - Weight, 0) * Time.Step);
        if (Owner.Position.Y < Abyss) Owner.Position = new(Owner.Position.X, Sky, 0);
    }

    protected override void WhenTouched(in Contact contact) => itsGrounded = true;
}
