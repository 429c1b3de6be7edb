/*
 * Drives two player controllers through simulated keys and looks only at where the bodies end up.
 * Hold presses a key for some frames and releases it, and the physics runs inside Frames.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

public class TryingControllerTests : GameTest
{
    void Hold(Keyboard key, int frames)
    {
        Host.Input.Key(key).Begin();
        Frames(frames);
        Host.Input.Key(key).End();
        // One more frame lets the controller see the release, so a second Hold of the same key is
        // a new press.
        Frames(1);
    }

    [Fact]
    public void TheCartStopsAtTheEdgeAndSlidesAlongIt()
    {
        var cart = Scenes.Add(new SceneObject("Cart") { new charactercontroller() });
        Hold(Keyboard.W, 200);
        Hold(Keyboard.Left, 15);
        Hold(Keyboard.Up, 60);
        // z stays at the edge of 50 while x goes on to -15.
        Assert.InRange(Vector3.Distance(new(-15, 0, 50), cart.Position), 0, 0.1f);
    }

    [Fact]
    public void SpaceJumpsOnlyFromTheGroundAndUpAlsoInTheAir()
    {
        var body = new RigidBody { KeepsRotation = true };
        Scenes.Add(new SceneObject("Ground", at: new(0, -1, 0)) { new BoxCollider { Size = new(6, 2, 6) } });
        Scenes.Add(new SceneObject("Jumper", at: new(0, 0.5f, 0)) { body, new BoxCollider(), new charactercontroller_sidescroller() });
        foreach (var (key, jumpsTwice) in ((Keyboard, bool)[])[(Keyboard.Space, false), (Keyboard.Up, true), (Keyboard.Space, false)])
        {
            Frames(200);
            Hold(key, 3);
            Frames(25);
            // Still airborne here, so the second press tests the jump in the air.
            Assert.InRange(body.Owner.Position.Y, 5, 10);
            Hold(key, 3);
            Assert.Equal(jumpsTwice, body.Velocity.Y > 15);
        }

        Frames(200);
        Host.Input.Key(Keyboard.D).Begin();
        // Walking off the ground, which ends at x = 3, must bring the body back high up; the limit
        // of 200 keeps a failure from hanging.
        for (var i = 0; i < 200 && body.Owner.Position.Y < 15; i++) Frames(1);
        Assert.InRange(body.Owner.Position.Y, 18, 20);
    }
}
