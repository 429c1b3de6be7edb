/*
 * Checks the questions one can ask of Physics: Ray, RayAll, Sphere, Near and IsBlocked. Single
 * shapes are compared with heights worked out by hand, while random rays and balls over a hilly
 * land are checked by sampling points along their way. Other tests move, switch, copy or destroy
 * colliders and ask again at once, without running a frame, so the answers must follow such
 * changes by themselves.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class QueryTests : GameTest
{
    static readonly Vector3 down = -Vector3.UnitY;

    static float Hills(float x, float z) => MathF.Sin(x * 0.7f) * 2 + MathF.Cos(z * 0.9f);

    // Each on an object of double size at (100, 1, -50): how high its surface is above a point next to the middle.
    [Theory]
    [InlineData("box", 0, 0.9f, 3)]
    [InlineData("box", 45, 0, 3.8284f)]
    [InlineData("ball", 0, 0, 4)]
    [InlineData("ball", 45, 1, 3.8284f)]
    [InlineData("capsule", 0, 0, 5)]
    [InlineData("capsule", 0, 0.3f, 4.9f)]
    [InlineData("capsule", 90, 0.3f, 1.4f)]
    [InlineData("mesh", 0, 0.3f, 3)]
    [InlineData("model", 0, 0.3f, 3)]
    public void MeetShapesWhereTheyAre(string shape, float roll, float beside, float top)
    {
        Collider collider = shape switch
        {
            "box" => new BoxCollider { Size = new(2, 2, 2) },
            "ball" => new SphereCollider { Radius = 1.5f },
            "capsule" => new CapsuleCollider { Radius = 0.25f, Height = 4 },
            "mesh" => new MeshCollider(Solids.Land(4, (_, _) => 1)),
            _ => new MeshCollider(Plate()),
        };
        Solids.Add(collider, new(100, 1, -50), yaw: 30, roll: roll).Owner.LocalScale = new(2, 2, 2);
        // The offset beside the middle turns with the object but is not doubled. For the ball that
        // gives √(3² - 1²) + 1 = 3.8284, for the box rolled by 45 degrees 2 * √2 + 1, also 3.8284,
        // and for the upright capsule, whose round end is centred 3.5 up, 3.5 + √(0.5² - 0.3²) + 1
        // = 4.9.
        var from = new Vector3(100, 11, -50) + collider.Owner.DirectionToWorld(new(0, 0, beside));

        // The direction is three long on purpose: the distance must still come out in metres and
        // not in multiples of it.
        var hit = Physics.Ray(from, down * 3, 20, 1)!.Value;
        Assert.Same(collider, hit.Collider);
        Assert.Equal(top, hit.Point.Y, 2e-3f);
        Assert.Equal(11 - top, hit.Distance, 2e-3f);
        Assert.Equal(1, hit.Normal.Length(), 1e-4f);
        Assert.True(hit.Normal.Y > 0.5f);
        // One centimetre short of the surface there is no hit; nor is there one upwards or 40
        // metres aside.
        Assert.Null(Physics.Ray(from, down, 11 - top - 0.01f, 1));
        Assert.Null(Physics.Ray(from, -down, 20, 1));
        Assert.Null(Physics.Ray(from + new Vector3(40, 0, 0), down, 20, 1));
        if (collider is not MeshCollider) Assert.Null(Physics.Ray(new(100, 1, -50), down, 20, 1)); // not from within
    }

    static ModelName Plate()
    {
        Vertex[] corners = [At(-1, -1), At(-1, 1), At(1, -1), At(1, 1)];
        // Two triangles make a level square at height 1. Both are wound so that the cross product
        // of their edges points up.
        Models.Add(new("test plate", null, [new(corners, [0, 1, 2, 1, 3, 2], 0)]));
        return new("test plate");

        static Vertex At(float x, float z) => new() { Position = new(x, 1, z) };
    }

    [Fact]
    public void MeetTheRightTriangleOfThousands()
    {
        Solids.Add(Solids.Land(100, Hills));
        var random = new Random(7);
        for (var i = 0; i < 500; i++)
        {
            // Hills stays between -3 and 3, so a start at height 5 is above the land everywhere.
            var from = new Vector3(random.Next(-40, 40) + 0.4f, 5, random.Next(-40, 40) + 0.2f);
            var direction = Vector3.Normalize(new(random.NextSingle() - 0.5f, -0.3f, random.NextSingle() - 0.5f));
            var hit = Physics.Ray(from, direction, 200, 1)!.Value;
            // On a surface, from above, and nothing on the way to there.
            Assert.Equal(Hills(hit.Point.X, hit.Point.Z), hit.Point.Y, 0.25f);
            Assert.True(Vector3.Dot(hit.Normal, direction) < 0);
            // The samples end 2 before the hit, because a shallow ray is close to the ground there
            // anyway.
            for (var way = 0f; way < hit.Distance - 2; way += 0.2f)
            {
                var on = from + direction * way;
                Assert.True(on.Y > Hills(on.X, on.Z) - 0.25f, $"ray {i} went through the hill at {on}");
            }
        }
    }

    [Fact]
    public void OfABallGoAsFarAsItFits()
    {
        Solids.Add(Solids.Land(60, Hills));
        var random = new Random(9);
        for (var i = 0; i < 60; i++)
        {
            var kind = random.Next(3);
            // The type argument is needed: the three arms have different types, and only Collider
            // fits them all.
            Solids.Add<Collider>(kind == 0 ? new BoxCollider { Size = new(1, 3, 2) } : kind == 1 ? new SphereCollider { Radius = 1 } : new CapsuleCollider(),
                new(random.Next(-25, 25), random.Next(0, 5), random.Next(-25, 25)), yaw: i * 20, roll: i * 35);
        }
        var near = new List<Collider>();
        var hits = 0;
        for (var i = 0; i < 300; i++)
        {
            var from = new Vector3(random.Next(-20, 20), 8, random.Next(-20, 20));
            var direction = Vector3.Normalize(new(random.NextSingle() - 0.5f, -0.5f, random.NextSingle() - 0.5f));
            var radius = 0.1f + random.NextSingle();
            var hit = Physics.Sphere(from, radius, direction, 15, 1);
            if (hit != null) hits++;
            // No hit means that the whole 15 metres are free, and they are sampled too.
            var free = hit?.Distance ?? 15;
            for (var way = 0f; way <= free; way += 0.25f)
            {
                // The stop is tested from both sides. A ball 2 mm smaller must touch nothing on
                // the way there, and one 2 mm larger must touch the collider that was reported, so
                // the distance is neither too long nor too short.
                Physics.Near(from + direction * way, radius - 0.002f, 1, near);
                Assert.Empty(near);
            }
            if (hit is not { } met) continue;
            Physics.Near(from + direction * free, radius + 0.002f, 1, near);
            Assert.Contains(met.Collider, near);
            // The reported point lies on the surface of the ball where it stopped.
            Assert.Equal(radius, Vector3.Distance(met.Point, from + direction * free), 2e-3f);
        }
        // Without enough hits the checks after the stop would prove little.
        Assert.True(hits > 150);
    }

    [Fact]
    public void ListAllThatIsOnTheWayTheNearestFirst()
    {
        foreach (var x in new[] { 7, 3, 9, 5, 1 }) Solids.Add(new SphereCollider { IsTrigger = x == 5 }, new(x, 0, 0), layer: x, name: $"{x}");
        // The list starts with an entry in it, which RayAll has to remove and not merely add to.
        var hits = new List<RayHit> { default };
        Physics.RayAll(default, Vector3.UnitX, 8, Layers.Everything, hits);
        // The balls have radius 0.5 and were added out of order. The one at 9 begins at 8.5,
        // beyond the range of 8.
        Assert.Equal(["1", "3", "5", "7"], hits.Select(h => h.Collider.Owner.Name));
        Assert.Equal([0.5f, 2.5f, 4.5f, 6.5f], hits.Select(h => MathF.Round(h.Distance, 3)));

        // A trigger stops a ray as everything does: if its layer is asked for.
        Assert.Equal("5", Physics.Ray(default, Vector3.UnitX, 10, Layers.Mask(5, 7))?.Collider.Owner.Name);
        Assert.Equal("7", Physics.Ray(default, Vector3.UnitX, 10, ~Layers.Mask(1, 3, 5))?.Collider.Owner.Name);
        Assert.Null(Physics.Ray(default, Vector3.UnitX, 10, 0));
        // The second argument is the end point, not a direction: the ball's near side is at 2.5,
        // so it blocks the way to 4 but not to 2.
        Assert.True(Physics.IsBlocked(default, new(4, 0, 0), Layers.Mask(3)));
        Assert.False(Physics.IsBlocked(default, new(2, 0, 0), Layers.Mask(3)));
    }

    [Fact]
    public void SeeWhatChangedAMomentAgo()
    {
        var parent = Scenes.Add(new SceneObject("Parent"));
        var ball = new SphereCollider();
        var child = new SceneObject("Child", at: new(0, 0, 5)) { ball };
        parent.Add(child);
        Assert.True(Seen(0, 5));
        for (var i = 1; i < 50; i++)
        {
            parent.Position = new(i * 0.3f, 0, 0); // small moves and, below, great ones
            Assert.True(Seen(i * 0.3f, 5));
        }
        parent.Position = default;
        parent.LocalRotation = Angles.Turn(90);
        // The quarter turn carries the child from (0, 5) to (5, 0) in x and z.
        Assert.Equal((true, false), (Seen(5, 0), Seen(0, 5)));
        // The centre adds 10 to the child's own 5 in the parent's turned direction, hence x = 15.
        ball.Centre = new(0, 0, 10);
        Assert.Equal((true, false), (Seen(15, 0), Seen(5, 0)));
        foreach (var change in new Action<bool>[] { on => ball.Enabled = on, child.SetActive, parent.SetActive })
        {
            change(false);
            Assert.False(Seen(15, 0));
            // Moving there and back while it is off must neither bring the collider back nor keep
            // it from being found later.
            parent.Position += Vector3.UnitY;
            parent.Position -= Vector3.UnitY;
            change(true);
            Assert.True(Seen(15, 0));
        }
        child.SetParent(null);
        child.Position = new(-20, 0, -10);
        // The child keeps its quarter turn without the parent, so the centre lies 10 along x from
        // -20. The copy gets no rotation, and its centre lies 10 along z from 30.
        Assert.True(Seen(-10, -10));
        var copy = child.Copy(new(30, 0, 30), Quaternion.Identity);
        Assert.Equal((true, true), (Seen(-10, -10), Seen(30, 40)));
        copy.DestroyNow();
        Assert.False(Seen(30, 40));

        static bool Seen(float x, float z) => Physics.Ray(new(x, 10, z), down, 20, 1) != null;
    }

    [Fact]
    public void SurviveNonsense()
    {
        var ball = Solids.Add(new SphereCollider(), default);
        // These neighbours stay in place. They must all be found while the ball has an impossible
        // position, and again after it was switched off and on there.
        for (var x = 5; x < 60; x++) Solids.Add(new SphereCollider(), new(x, 0, 0));
        Solids.Add(new MeshCollider(new Triangles([], [])), default);
        foreach (var nonsense in new[] { float.NaN, float.PositiveInfinity, 1e30f })
        {
            ball.Owner.Position = new(nonsense, 0, 0);
            for (var x = 5; x < 60; x++) Assert.NotNull(Physics.Ray(new(x, 10, 0), down, 20, 1));
            ball.Enabled = false;
            ball.Enabled = true;
            for (var x = 5; x < 60; x++) Assert.NotNull(Physics.Ray(new(x, 10, 0), down, 20, 1));
            // Nonsense in the ray itself gives no hit and no exception.
            Assert.Null(Physics.Ray(new(5, nonsense, 0), new(nonsense, 1, 0), 20, 1));
            Frames(2);
        }
        // Back at a sensible place, the ball must be found again.
        ball.Owner.Position = default;
        Assert.NotNull(Physics.Ray(new(0, 10, 0), down, 20, 1));
        Assert.Empty(Errors);
    }

    [Fact]
    public void CostNoMemory()
    {
        Solids.Add(Solids.Land(60, Hills));
        var ball = Solids.Add(new SphereCollider(), new(0, 3, 0));
        var hits = new List<RayHit>();
        var near = new List<Collider>();
        Assert.Equal(0, Garbage(() =>
        {
            // Moving the ball first means that the cost of following a change is measured along
            // with the queries. The two lists are made outside and used again.
            ball.Owner.Position += new Vector3(0.01f, 0, 0);
            Physics.Ray(new(0, 9, 0), down, 20, 1);
            Physics.RayAll(new(0, 9, 0), down, 20, 1, hits);
            Physics.Sphere(new(0, 9, 0), 0.5f, new(1, -1, 0), 20, 1);
            Physics.Near(new(0, 1, 0), 2, 1, near);
        }));
    }
}
