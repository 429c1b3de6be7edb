/*
 * Checks how a Mover carries a character over ground, slopes and stairs and along obstacles. Most
 * tests build a landscape with Solids, set the mover down with Place and then call Walk, which
 * moves it directly, without running frames, and returns the path to compare with the geometry.
 * PressOn and the Walker component drive it through frames instead, by Press and Mover.Walk. Place
 * has to come before Walk or PressOn, because its first call puts the mover into the scene.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class MoverTests : GameTest
{
    const float Pull = 0.15f; // what the game adds to every move, each frame

    readonly Mover mover = new();

    Vector3 At => mover.Owner.Position;

    void Place(float x, float y, float z)
    {
        // The mover joins the scene at the first call; later calls only put it elsewhere.
        if (!mover.IsOn) Scenes.Add(new SceneObject("Player", layer: Layers.Player) { mover });
        mover.Owner.Position = new(x, y, z);
        // Twenty moves of 0.15 let him sink up to 3 metres, so a start may be given that far above
        // the ground.
        for (var i = 0; i < 20; i++) mover.Move(new(0, -Pull, 0));
    }

    /// <summary>Walks as the game does and returns the path.</summary>
    List<Vector3> Walk(float x, float z, float speed = 6, float seconds = 2)
    {
        var path = new List<Vector3>();
        // x and z give only the direction, as they are normalized before the speed is applied.
        // They must not both be zero, which would give NaN; to stand still, pass speed 0. The pull
        // is added afterwards and does not slow the walk.
        var way = Vector3.Normalize(new(x, 0, z)) * speed / 60 - new Vector3(0, Pull, 0);
        for (var i = 0; i < seconds * 60; i++)
        {
            mover.Move(way);
            path.Add(At);
        }
        return path;
    }

    /// <summary>As the hero runs whom a player steers straight ahead.</summary>
    float PressOn(float seconds = 2)
    {
        var from = At;
        for (var i = 0; i < seconds * 60; i++)
        {
            Frames(1);
            // A tenth of a metre forward per frame makes 12 metres in two seconds if nothing is in
            // the way.
            mover.Press(new(0, -Pull, 6 / 60f));
        }
        return At.Z - from.Z;
    }

    [Theory]
    [InlineData(0.45f, 1)]
    [InlineData(0.6f, 1.4f)]
    public void WhoRunsBetweenTwoTrunksThatStandTooCloseGoesAroundOne(float radius, float apart)
    {
        // The gaps are 0.1 and 0.2 wide, too narrow for a body that keeps 0.3 from walls on either
        // side. Of 18 possible metres at least 9 must be made, far beyond the trunks at z = 3, so
        // he cannot have stayed stuck in front of them.
        Solids.Add(Solids.Land(60, static (_, _) => 0));
        foreach (var side in (float[])[-0.5f, 0.5f])
            Solids.Add(new CapsuleCollider { Radius = radius, Height = 6 }, new(side * apart, 1, 3));
        Place(0, 1, 0);
        Assert.InRange(PressOn(seconds: 3), 9, 18);
    }

    [Fact]
    public void WhoRunsStraightAgainstSomethingSlidesPastItUnlessItIsAWall()
    {
        Solids.Add(Solids.Land(60, static (_, _) => 0));
        // A barrel, and the corner between a crate and a barrel.
        Solids.Add(new CapsuleCollider { Radius = 0.55f, Height = 3 }, new(0, 1, 3));
        // This one ends at x = 10.1 and the next begins at 10.05, so they overlap and the hero,
        // who starts at 10.05, runs into the notch between them.
        Solids.Add(new CapsuleCollider { Radius = 0.6f, Height = 3 }, new(9.5f, 1, 3));
        Solids.Add(new CapsuleCollider { Radius = 0.45f, Height = 3 }, new(10.5f, 1, 3));
        Solids.Box(new(-10, 1, 3), new(8, 3, 1));
        Place(0, 1, 0);
        Assert.InRange(PressOn(), 8, 12);
        Place(10.05f, 1, 0);
        Assert.InRange(PressOn(), 7, 12);
        Place(-10, 1, 0);
        // The wall's face is at z = 2.5, so he stops after about 2.2 metres, and the next line
        // checks that he did not creep sideways.
        Assert.InRange(PressOn(), 1, 3);
        Assert.Equal(-10, At.X, 0.1f);
    }

    /// <summary>
    /// Distance as seen from above, without the difference in height.
    /// </summary>
    static float Level(Vector3 a, Vector3 b) => Vector2.Distance(new(a.X, a.Z), new(b.X, b.Z));

    [Theory]
    [InlineData(0)]
    [InlineData(30)]
    [InlineData(44)]
    public void KeepsItsSpeedOnSlopesAndStandsStillOnThem(float slope)
    {
        var steep = MathF.Tan(slope * MathF.PI / 180);
        Solids.Add(Solids.Land(60, (x, _) => x * steep));
        foreach (var way in new[] { 1, -1 })
        {
            Place(0.3f, 1, 0.2f);
            var stood = At;
            // Two seconds of nothing but pull. The comparison is exact, so even the slightest
            // creeping downhill fails.
            Walk(0, 1, 0);
            Assert.Equal(stood, At);
            Assert.True(mover.IsOnGround);
            var path = Walk(way, 0.3f);
            // Six a second for two seconds, measured level: neither climbing nor descending
            // changes the pace.
            Assert.Equal(12, Level(path[^1], stood), 0.02f);
            // A round foot touches a slope beside its lowest point, which therefore hangs a little
            // above the ground. For radius 0.3 at 44 degrees that is 0.3 * (1 / cos 44° - 1) =
            // 0.117, hence the limit of 0.14.
            Assert.All(path, p => Assert.InRange(p.Y - p.X * steep, -1e-3f, 0.14f));
        }
    }

    [Fact]
    public void SlidesDownWhatIsTooSteepAndDoesNotClimbIt()
    {
        // Flat for negative x, then rising at 60 degrees, whose tangent is 1.732.
        Solids.Add(Solids.Land(60, (x, _) => MathF.Max(0, x * 1.732f)));
        Place(-2, 0, 0);
        var path = Walk(1, 0.5f);
        Assert.True(path.Max(p => p.Y) < 0.02f, $"climbed to {path.Max(p => p.Y)}");
        // The share of z in the normalized direction (1, 0.5) is 0.5 / 1.118 = 0.447. What the
        // slope takes from x must not cost him anything along z.
        Assert.Equal(6 * 2 * 0.447f, At.Z, 0.1f); // but goes on along it
        Place(8, 16, 0);
        Assert.False(mover.IsOnGround);
        Walk(0, 1, 0);
        Assert.InRange(At.X, -0.3f, 0);
        Assert.True(mover.IsOnGround);
    }

    [Fact]
    public void CannotWalkAlongACliff()
    {
        // A rise of 1.2 per metre is about 50 degrees, too steep to stand on. At x = 3.8 it is
        // 4.56 high, just under the terrace, so he steps from firm ground onto the cliff and has
        // to slide down.
        Solids.Add(Solids.Land(60, (x, _) => x * 1.2f));
        Solids.Box(new(0, 4, -10), new(10, 2, 20)); // a terrace at 5, which ends at z = 0
        Place(3.8f, 5, -1);
        Assert.True(mover.IsOnGround);
        Walk(0.3f, 1);
        Assert.True(At.Y < 1, $"{At}");

        Place(3.8f, 5, -1);
        // Set directly, without the settling moves of Place, so that he begins on the cliff
        // itself, whose surface is at 12 here.
        mover.Owner.Position = new(10, 12.3f, 5);
        Walk(0.3f, 1);
        Assert.True(At.Y < 6, $"{At}");
    }

    [Theory]
    [InlineData(1.5f)]
    [InlineData(1)]
    [InlineData(0.5f)]
    public void GoesAlongABankThatGetsTooSteep(float along)
    {
        // The bank's slope is 0.3 * x and reaches 45 degrees at x = 3.33; small waves make it
        // uneven. He should be held near that line while he goes on along z.
        Solids.Add(Solids.Land(100, (x, z) => MathF.Pow(MathF.Max(0, x), 2) * 0.15f + MathF.Sin(x * 2) * MathF.Sin(z * 1.3f) * 0.05f, 0.5f));
        Place(2, 2, -15);
        // This second brings him to the steep part and is not measured.
        Walk(1, along, 6, 1);
        var path = Walk(1, along);
        // For along = 1 that is 12 / 1.414 = 8.49, the full z share of his speed although the bank
        // blocks x.
        Assert.Equal(12 * along / MathF.Sqrt(1 + along * along), At.Z - path[0].Z, 0.5f);
        Assert.All(path, p => Assert.InRange(p.X, 2.5f, 3.7f));
        Assert.True(path.Zip(path.Skip(1)).Count(p => p.Second.X < p.First.X - 0.05f) < 3); // he hardly ever slips
    }

    [Theory]
    [InlineData(0.25f, 0.3f, 6)]
    [InlineData(0.25f, 0.3f, 1)]
    [InlineData(0.29f, 0.32f, 12)]
    [InlineData(0.1f, 0.2f, 6)]
    public void ClimbsStairsSmoothlyAndGoesDownAgain(float rise, float tread, float speed)
    {
        Solids.Box(new(0, -1, 0), new(100, 2, 100));
        // Each block is 20 wide and centred 10 beyond its edge, so step i begins at x = i * tread
        // with its top at i * rise.
        for (var i = 1; i <= 10; i++) Solids.Box(new(i * tread + 10, i * rise - 5, 0), new(20, 10, 4));
        Place(-1.5f, 0, 0.3f);
        // The way from 1.5 before the origin to 1.5 beyond the edge of the last step. Walk makes
        // whole moves only, so the checks on x allow one move more.
        var seconds = (3 + 10 * tread) / speed;
        var up = Walk(1, 0, speed, seconds);
        Assert.Equal(speed * seconds, At.X + 1.5f, speed / 60 + 0.01f);
        Assert.Equal(10 * rise, At.Y, 1e-3f);
        // No single move may lift him by more than 0.3, nor let him sink on the way up.
        Assert.All(up.Zip(up.Skip(1)), p => Assert.InRange(p.Second.Y - p.First.Y, -1e-3f, 0.3f));
        Walk(-1, 0, speed, seconds);
        Assert.Equal(0, At.Y, 1e-3f);
        Assert.Equal(-1.5f, At.X, speed / 60 + 0.01f);
    }

    [Theory]
    [InlineData(0.4f)]
    [InlineData(0.55f)]
    [InlineData(1.2f)]
    [InlineData(5)]
    public void StopsAtWhatIsHigherThanAStep(float height)
    {
        Solids.Box(new(0, -1, 0), new(100, 2, 100));
        Solids.Box(new(3, height / 2, 0), new(2, height, 40));
        Place(0, 0, 0);
        var path = Walk(1, 1, 12, 1);
        // The block's face is at x = 2, and he stops 0.3 before it.
        Assert.InRange(path.Max(p => p.X), 1.69f, 1.701f);
        Assert.InRange(path.Max(p => p.Y), -1e-3f, 1e-3f);
        Assert.Equal(12 * 0.7071f, At.Z, 0.01f); // slides on at its own pace
    }

    [Theory]
    [InlineData(90)]
    [InlineData(140)]
    [InlineData(35)]
    public void RestsInCornersWithoutTrembling(float angle)
    {
        Solids.Box(new(0, -1, 0), new(100, 2, 100));
        // Two walls that meet at the origin, seen from the side where z is negative.
        foreach (var side in new[] { -1, 1 })
        {
            var turn = side * angle / 2;
            var along = Vector3.Transform(-Vector3.UnitZ, Angles.Turn(turn));
            var away = Vector3.Transform(new(-side, 0, 0), Angles.Turn(turn));
            // The wall is centred 10 along its direction and is 24 long, so it runs 2 past the
            // origin and closes the corner. Half its thickness outwards puts the inner face on the
            // line through the origin.
            Solids.Box(along * 10 + away * 0.5f + new Vector3(0, 1, 0), new(1, 4, 24), yaw: turn);
        }
        Place(0, 0, -6);
        // Three seconds to get into the corner; only the two after them are checked for trembling.
        Walk(0.1f, 1, 6, 3);
        var last = Walk(0.1f, 1, 6, 2);
        Assert.All(last, p => Assert.True(Vector3.Distance(p, last[^1]) < 2e-3f, $"{p} {last[^1]}"));
        // In the widest corner, 140 degrees, a radius of 0.3 fits up to 0.3 / sin 70° = 0.32
        // before the origin. Coming nearer would mean being inside a wall.
        Assert.True(At.Z < -0.3f, $"{At}");
        Assert.True(mover.IsOnGround);
    }

    [Fact]
    public void NeverFallsThroughRoughGroundNorGetsStuck()
    {
        static float Height(float x, float z) => MathF.Sin(x * 0.7f) * 0.8f + MathF.Cos(z * 0.9f + x * 0.2f) * 0.7f;
        Solids.Add(Solids.Land(200, Height, 0.5f));
        // The fixed seed repeats the same runs every time.
        var random = new Random(3);
        for (var run = 0; run < 60; run++)
        {
            Place(random.Next(-20, 20), 2, random.Next(-20, 20));
            // Seven is a little more than a full turn in radians, so he may head anywhere.
            var angle = random.NextSingle() * 7;
            var path = Walk(MathF.Cos(angle), MathF.Sin(angle), 12);
            Assert.All(path, p => Assert.InRange(p.Y - Height(p.X, p.Z), -0.15f, 0.35f));
            Assert.Equal(24, Level(path[0], path[^1]), 0.8f);
        }
    }

    [Theory]
    [InlineData(0, 0.12f, 0.15f)]
    [InlineData(0.05f, 0.05f, 0.15f)]
    [InlineData(0.12f, 0, 0.2f)]
    public void DoesNotClimbARoughWall(float lean, float rough, float row)
    {
        Solids.Box(new(0, -1, 0), new(100, 2, 100));
        var random = new Random(5);
        for (var i = 0; i < 20; i++) // of stones that stick out a little
            for (var j = -4; j < 12; j++)
                Solids.Box(new(2 + i * lean + random.NextSingle() * rough, (i + 0.5f) * row, j * 0.5f), new(1, row, 0.5f));
        Place(0, 0, 0);
        var path = Walk(1, 0.2f, 6, 3);
        // Two rows of 0.15 are 0.3 high, so he may get onto the lowest stones but no farther.
        Assert.True(path.Max(p => p.Y) < 0.31f, $"climbed to {path.Max(p => p.Y)}");
    }

    [Fact]
    public void GoesOverLedgesAndUnderBeams()
    {
        Solids.Box(new(0, -1, 0), new(4, 2, 40)); // a terrace at 0, with ground two metres below
        Solids.Box(new(0, -3, 0), new(100, 2, 100));
        Place(0, 0, 0);
        var path = Walk(1, 0, 3, 2);
        Assert.Equal(6, At.X, 0.01f);
        Assert.Equal(-2, At.Y, 1e-3f);
        // Beyond the edge he falls by the pull of each move and is not snapped down to the ground
        // two metres below.
        Assert.All(path.Zip(path.Skip(1)), p => Assert.InRange(p.Second.Y - p.First.Y, -Pull - 1e-3f, 1e-3f));

        // The undersides of the beams are 1.9 and 1.7 above the ground. He passes under the first
        // and is stopped by the second, whose face is at x = 13.5, about 0.3 before it.
        Solids.Box(new(10, -2 + 1.9f + 0.5f, 0), new(1, 1, 40));
        Solids.Box(new(14, -2 + 1.7f + 0.5f, 0), new(1, 1, 40));
        Walk(1, 0, 6, 4);
        Assert.InRange(At.X, 13.1f, 13.4f);
        Assert.Equal(-2, At.Y, 1e-3f);
    }

    [Fact]
    public void NeitherTremblesNorSinksInWhereItIsTight()
    {
        var random = new Random(5);
        Solids.Add(Solids.Land(60, (x, z) => MathF.Sin(x * 0.5f) * 0.6f + MathF.Cos(z * 0.6f) * 0.5f, 0.5f));
        for (var i = 0; i < 80; i++)
        {
            Collider thing = (i % 6) switch
            {
                0 => new SphereCollider { Radius = 0.2f + random.NextSingle() },
                1 => new CapsuleCollider { Radius = 0.2f + random.NextSingle() * 0.3f },
                _ => new BoxCollider { Size = new(0.3f + random.NextSingle() * 3, 0.2f + random.NextSingle() * 2, 0.3f + random.NextSingle() * 2) },
            };
            Solids.Add(thing, new(random.Next(-120, 120) * 0.1f, random.NextSingle(), random.Next(-120, 120) * 0.1f), random.Next(360), i % 3 == 0 ? random.Next(-60, 60) : 0);
        }
        var near = new List<Collider>();
        for (var run = 0; run < 100; run++)
        {
            Place(random.Next(-10, 10), 5, random.Next(-10, 10));
            // Place lets him sink 3 metres from a height of 5; these moves allow 6 more, so he has
            // landed before the walk begins.
            for (var i = 0; i < 40; i++) mover.Move(new(0, -Pull, 0));
            var angle = random.NextSingle() * 7;
            var path = Walk(MathF.Cos(angle), MathF.Sin(angle), 12);
            foreach (var place in path)
                for (var height = 0.3f; height <= 1.5f; height += 0.4f)
                {
                    // A ball a hair thinner than he is, tried at several heights along his body,
                    // must touch nothing, or he has sunk in by more than a centimetre. The mask
                    // leaves out his own layer, where his collider would be found.
                    Physics.Near(place + new Vector3(0, height, 0), 0.29f, ~Layers.Mask(Layers.Player), near);
                    Assert.Empty(near);
                }
            var turns = 0;
            // The first second is left out. After it, a negative product of two successive moves
            // means that he turned back; fewer than three of those are allowed per run.
            for (var i = 60; i < path.Count - 2; i++)
                if (Vector3.Dot(path[i + 1] - path[i], path[i + 2] - path[i + 1]) < -1e-5f) turns++;
            Assert.True(turns < 3, $"run {run} trembles at {At}");
        }
    }

    [Fact]
    public void RidesOnWhatRises()
    {
        var platform = Solids.Box(new(0, -1, 0), new(4, 2, 4));
        Place(0, 0, 0);
        for (var i = 0; i < 60; i++)
        {
            // The platform rises 0.05 into him before each move, while the move itself pulls 0.15
            // down. He must end exactly on its top, one above its centre.
            platform.Owner.Position += new Vector3(0, 0.05f, 0);
            mover.Move(new(0, -Pull, 0));
            Assert.Equal(platform.Owner.Position.Y + 1, At.Y, 1e-3f);
        }
    }

    sealed class Feet : Component
    {
        public readonly List<string> Felt = [];
        public Vector3 Point;
        protected internal override void WhenTouched(in Contact contact)
        {
            Felt.Add(contact.Other.Owner.Name);
            // Only the ground's point is kept, so that contact with the ball cannot overwrite it.
            if (contact.Other.Owner.Name == "Ground") Point = contact.Point;
        }
    }

    [Fact]
    public void FeelsWhatItTouchesAndNothingWhenItIsOff()
    {
        Solids.Add(new BoxCollider { Size = new(20, 2, 20) }, new(0, -1, 0), name: "Ground");
        Solids.Add(new SphereCollider { Radius = 1 }, new(2, 1, 0), name: "Ball");
        Solids.Add(new BoxCollider { Size = new(20, 20, 20), IsTrigger = true }, default, name: "Zone");
        var feet = new Feet { Enabled = false };
        Place(0, 0, 0);
        // Added after Place, so the contacts of the settling moves are not in the list and a
        // single move yields a single name. The component is disabled and must feel them all the
        // same.
        mover.Owner.Add(feet);
        mover.Move(new(0, -Pull, 0));
        Assert.Equal(["Ground"], feet.Felt);
        Assert.True(Vector3.Distance(feet.Point, default) < 1e-3f);
        Walk(1, 0, 6, 1);
        Assert.Contains("Ball", feet.Felt);
        Assert.DoesNotContain("Zone", feet.Felt);

        feet.Felt.Clear();
        mover.Enabled = false;
        var before = At;
        Walk(-1, 0);
        Assert.Equal(before, At);
        mover.Enabled = true;
        // Even a millimetre must be carried out, whereas the NaN after it must leave him where he
        // is.
        mover.Move(new(0, 0, 0.001f));
        Assert.Equal(0.001f, At.Z - before.Z, 1e-5f);
        mover.Move(new(float.NaN, 0, 0));
        Assert.Equal(0.001f, At.Z - before.Z, 1e-5f);
    }

    sealed class Walker : Component
    {
        public Vector3 Velocity;
        protected internal override void EachFrame() => Get<Mover>()!.Walk(Velocity);
    }

    [Fact]
    public void FallsByItselfWhenItWalks()
    {
        Solids.Add(Solids.Land(60, (x, _) => -x * 0.5f));
        // The upward 7 in the velocity must have no effect: he falls as if it were 0.
        Scenes.Add(new SceneObject("Walker", at: new(0, 5, 0)) { mover, new Walker { Velocity = new(3, 7, 0) } });
        Frames(31);
        // Free fall after 31 frames: the time squared is (31 / 60)² = 0.27. Meanwhile x has grown
        // by 3 * 31 / 60 = 1.55.
        Assert.Equal(5 - 9.81f / 2 * 0.27f, At.Y, 0.1f);
        Assert.Equal(1.55f, At.X, 0.01f);
        Frames(60);
        for (var i = 0; i < 60; i++)
        {
            // Going downhill he must stay on the ground in every frame and not hop from one short
            // fall to the next.
            Frames(1);
            Assert.True(mover.IsOnGround);
        }
    }

    [Fact]
    public void CostsNoMemory()
    {
        Solids.Add(Solids.Land(60, (x, z) => MathF.Sin(x + z) * 0.3f));
        Place(0, 1, 0);
        var way = 0.1f;
        Assert.Equal(0, Garbage(() => mover.Move(new(way = -way, -Pull, 0.02f))));
    }
}
