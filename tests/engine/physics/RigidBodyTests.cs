/*
 * Drops, throws and stacks rigid bodies in a headless scene, steps it with Frames and checks where
 * they end up. Throw gives the shared body field to a new object named "Barrel", and each test
 * calls it at most once; Solids supplies the ground. The checks then read positions, velocities,
 * the contacts that an Ear noted and the Errors list. Expected heights come from free fall at
 * 9.81, with tolerances for the stepping.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class RigidBodyTests : GameTest
{
    readonly RigidBody body = new();

    SceneObject Throw(Collider collider, Vector3 at, Vector3 velocity = default)
    {
        body.Velocity = velocity;
        return Scenes.Add(new SceneObject("Barrel", at: at) { body, collider });
    }

    [Theory]
    [InlineData("box", "box")]
    [InlineData("capsule", "box")]
    [InlineData("ball", "mesh")]
    [InlineData("box", "mesh")]
    [InlineData("capsule", "mesh")]
    public void FallAndComeToRest(string shape, string ground)
    {
        // Either ground has its top at height 0: the box is centred at -1 and 2 high, and the land
        // is flat. Both reach under the barrel at (50, 50).
        if (ground == "box") Solids.Box(new(50, -1, 50), new(40, 2, 40));
        else Solids.Add(Solids.Land(200, (_, _) => 0));
        Collider collider = shape switch
        {
            "box" => new BoxCollider { Size = new(0.6f, 1, 0.6f), Centre = new(0, 0.5f, 0) },
            "ball" => new SphereCollider { Radius = 0.5f, Centre = new(0, 0.5f, 0) },
            _ => new CapsuleCollider { Radius = 0.3f, Height = 1, Centre = new(0, 0.5f, 0) },
        };
        var barrel = Throw(collider, new(50, 3, 50));
        // About half a second of free fall: 3 - 9.81 / 2 * 0.25 = 1.77, still above the ground.
        Frames(31);
        Assert.Equal(3 - 9.81f / 2 * 0.25f, barrel.Position.Y, 0.15f);
        Frames(240);
        Assert.Equal(0, collider.Outline.Min.Y, 0.02f); // it may have fallen over
        Assert.True(body.Velocity.Length() < 0.1f);
        Assert.Empty(Errors);
    }

    [Fact]
    public void DoNotPassThroughTheGroundHoweverSmallAndFast()
    {
        Solids.Add(Solids.Land(60, (x, z) => MathF.Sin(x) * 0.3f));
        var shards = new List<SceneObject>();
        // The last shard starts at 58 metres a second downwards, almost a metre in a sixtieth of a
        // second, though it is only 0.03 thick.
        for (var i = 0; i < 30; i++)
            shards.Add(Scenes.Add(new SceneObject("Shard", at: new(i * 0.8f - 12, 4, 0))
            {
                new RigidBody { Velocity = new(i % 5, -i * 2, i % 3) }, new BoxCollider { Size = new(0.1f, 0.03f, 0.07f) },
            }));
        Frames(300);
        // Height is measured from the sine wave at the shard's own place. The range leaves room
        // for the flat triangles that stand in for the curve and for shards lying askew.
        Assert.All(shards, s => Assert.InRange(s.Position.Y - MathF.Sin(s.Position.X) * 0.3f, -0.1f, 0.2f));
    }

    [Fact]
    public void ObeyWhoeverSetsThem()
    {
        var barrel = Throw(new SphereCollider(), new(0, 50, 0));
        // While kinematic the body ignores the push and gravity alike, so the position must stay
        // exactly the same.
        body.IsKinematic = true;
        body.Push(new(5, 0, 0));
        Frames(30);
        Assert.Equal(new(0, 50, 0), barrel.Position);

        (body.IsKinematic, body.HasGravity, body.Mass) = (false, false, 2);
        // The ignored push must not have been stored up for the moment when the body is free
        // again.
        Assert.Equal(default, body.Velocity);
        // A push of 4 on a mass of 2 gives 2 metres a second, hence x = 2 after a second.
        body.Push(new(4, 0, 0));
        body.Twist(new(0, 60, 0));
        Frames(61);
        Assert.Equal(2, barrel.Position.X, 0.1f);
        Assert.Equal(50, barrel.Position.Y, 1e-3f);
        Assert.InRange(body.Spin.Y, 5, 10);

        barrel.Position = new(0, 20, 0); // placed by hand: it flies on from there
        barrel.Rotation = Quaternion.Identity;
        (body.KeepsRotation, body.HasGravity) = (true, true);
        // Half a second later the kept 2 metres a second make x = 1, and gravity has taken off
        // 9.81 / 8 = 1.23.
        Frames(31);
        Assert.Equal(1, barrel.Position.X, 0.1f);
        Assert.Equal(20 - 9.81f / 8, barrel.Position.Y, 0.15f);
        Assert.Equal(0, Angles.Apart(barrel.Rotation, Quaternion.Identity), 0.1f);

        // Two frames at this speed cover about 0.07. If the ten inactive frames were caught up on
        // return, the distance would exceed 0.1.
        body.Velocity = Vector3.Normalize(body.Velocity) * 2.15f;
        barrel.SetActive(false);
        Frames(10);
        var left = barrel.Position;
        barrel.SetActive(true);
        Frames(2);
        Assert.InRange(Vector3.Distance(left, barrel.Position), 0.02f, 0.1f);
    }

    sealed class Ear : Component
    {
        /// <summary>
        /// Compared as a whole list, so a contact that was told again in each frame of lying would
        /// fail the test.
        /// </summary>
        public readonly List<string> Felt = [];
        protected internal override void WhenTouched(in Contact contact) => Felt.Add($"{contact.Other.Owner.Name} {contact.Normal.Y:0}");
    }

    [Fact]
    public void HitGroundOneAnotherAndNotTheWalkersWay()
    {
        Solids.Add(new BoxCollider { Size = new(20, 2, 20) }, new(0, -1, 0), name: "Ground");
        var (ear, below) = (new Ear(), new Ear());
        Scenes.Add(new SceneObject("Crate") { new RigidBody(), new BoxCollider { Centre = new(0, 0.5f, 0) }, below });
        var upper = Throw(new BoxCollider { Centre = new(0, 0.5f, 0) }, new(0.1f, 2, 0));
        upper.Add(ear);
        Frames(240);
        // The crate is 1 high and its origin is at its foot, so a barrel resting on it stands at
        // 1.
        Assert.Equal(1, upper.Position.Y, 0.05f);
        Assert.Equal(["Crate 1"], ear.Felt);
        Assert.Equal(["Ground 1", "Barrel -1"], below.Felt);

        // Sixty steps of 0.1 lead from -3 to 3, straight through the stack at 0. Arriving at 3
        // shows that the bodies do not hold the walker up.
        var mover = new Mover();
        Scenes.Add(new SceneObject("Player", at: new(-3, 0, 0)) { mover });
        for (var i = 0; i < 60; i++)
        {
            mover.Move(new(0.1f, -0.15f, 0));
            Frames(1);
        }
        Assert.Equal(3, mover.Owner.Position.X, 0.01f);
        Assert.True(upper.Position.Length() > 1.2f || upper.Position.Y < 0.9f); // kicked out of the way
    }

    [Fact]
    public void SurviveNonsense()
    {
        Solids.Add(Solids.Land(60, (_, _) => 0));
        // Empty, flat, negative, open and NaN shapes, each on a body without mass: none may raise
        // an error.
        Collider[] shapes =
        [
            new BoxCollider { Size = default }, new BoxCollider { Size = new(1, 0, 1) }, new SphereCollider { Radius = 0 },
            new CapsuleCollider { Radius = -1 }, new MeshCollider(Solids.Land(2, (_, _) => 0)), new SphereCollider { Centre = new(float.NaN, 0, 0) },
        ];
        foreach (var shape in shapes) Scenes.Add(new SceneObject("Odd", at: new(0, 2, 0)) { new RigidBody { Mass = 0 }, shape });
        var barrel = Throw(new SphereCollider(), new(5, 0.5f, 5), new(float.NaN, 0, 0));
        Frames(60);
        Assert.Empty(Errors);
        // A body that had a NaN velocity must be usable again once it gets sound values: ten
        // frames of fall take only about 0.14 off the 3.
        body.Velocity = default;
        barrel.Position = new(5, 3, 5);
        Frames(10);
        Assert.InRange(barrel.Position.Y, 2, 3);
    }

    [Fact]
    public void CostNoMemoryWhileTheyLie()
    {
        Solids.Add(Solids.Land(60, (_, _) => 0));
        for (var i = 0; i < 10; i++) Scenes.Add(new SceneObject("Shard", at: new(i, 1, 0)) { new RigidBody(), new BoxCollider() });
        // The boxes land and settle first, so that only the cost of lying still is measured.
        Frames(100);
        Assert.Equal(0, Garbage(() => Frames(1)));
    }
}
