/*
 * Builds small sculpts through Solid.Make and examines the triangles that come out: whether they
 * close, what volume they hold, how many there are, and their colours, normals and bone weights.
 * Most shapes are simple enough for the right answer to be worked out by hand. Level 0 is the
 * finest, and the last level is the coarse one seen from afar. A box is given by half its lengths,
 * so (1, 0.5, 0.4) is 2 by 1 by 0.8.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Tests;

public class ModelTests
{
    const uint Red = 0xC02020, Blue = 0x2020C0;

    /// <summary>
    /// The number is the exact volume. The hollowed box holds 8 and loses the half of a unit cube
    /// that reaches into it, which leaves 7.5. The thin board is 0.04 thick, less than the default
    /// cell of 0.05, and must keep its volume all the same.
    /// </summary>
    public static readonly TheoryData<string, Action<Sculptor>, float> Shapes = new()
    {
        { "ball", s => s.Ball("root", new(0, 1, 0), 1, Red), MathF.PI * 4 / 3 },
        { "squashed and turned ball", s => s.Ball("root", default, 1, Red).Squashed(0.5f, 1, 1).Turned(30, 40, 50), MathF.PI * 2 / 3 },
        { "box", s => s.Box("root", default, new(1, 0.5f, 0.4f), 0, Red), 1.6f },
        { "thin board", s => s.Box("root", default, new(1, 0.5f, 0.02f), 0, Red), 0.08f },
        { "ring", s => s.Ring("root", default, 1, 0.2f, Red), 2 * MathF.PI * MathF.PI * 0.04f },
        { "gem", s => s.Gem("root", default, 1, Red), 4f / 3 },
        { "hollowed box", s => { s.Box("root", default, new(1), 0, Red); s.Box("root", new(0, 1, 0), new(0.5f, 0.5f, 0.5f), 0, Red).Carving().Hard(); }, 7.5f },
        { "two lumps", s => { s.Ball("root", default, 0.5f, Red); s.Ball("root", new(2, 0, 0), 0.5f, Blue); }, MathF.PI / 3 },
    };

    [Theory]
    [MemberData(nameof(Shapes))]
    public void AModelIsClosedFacesOutwardAndKeepsItsVolume(string name, Action<Sculptor> describe, float volume)
    {
        var levels = Solid.Make(describe).Levels;
        Assert.All(levels, level => Assert.True(Solid.IsClosed(level), name));
        Assert.InRange(Solid.Volume(levels[0]), volume * 0.97f, volume * 1.03f);
        // The second level may stray by 7 percent instead of 3. Take(2).Last() falls back on the
        // first level if a shape has no other.
        Assert.InRange(Solid.Volume(levels.Take(2).Last()), volume * 0.93f, volume * 1.07f);
    }

    [Fact]
    public void LevelsKeepTheirBudgetAndStayAsNearToTheClayAsTheySay()
    {
        var levels = Solid.Make(s => s.Ball("root", default, 1, Red), triangles: 1000).Levels;
        Assert.InRange(levels[0].Indices.Length / 3, 900, 1000);
        Assert.InRange(levels[^1].Indices.Length / 3, 20, 100);
        foreach (var level in levels)
        {
            // The ball has radius 1, so the length of a position shows how far it is from the true
            // surface. That is held against the level's own claim, its Error.
            Assert.All(level.Vertices, v => Assert.InRange(v.Position.Length(), 1 - 2 * level.Error, 1 + 2 * level.Error));
            // The middle of a triangle sinks below a round surface even when its corners lie on
            // it, so it is checked too, with a wider margin.
            var middles = level.Indices.Chunk(3).Select(t => (level.Vertices[t[0]].Position + level.Vertices[t[1]].Position + level.Vertices[t[2]].Position) / 3);
            Assert.All(middles, m => Assert.InRange(m.Length(), 1 - 3 * level.Error, 1 + 3 * level.Error));
        }
        Assert.True(levels[0].Error < 0.01f);
    }

    [Fact]
    public void HoweverFewTrianglesItMayHaveARoofKeepsItsPosts()
    {
        // Three plain boxes would already take 36 triangles, so a budget of 20 presses hard on the
        // thin posts.
        var levels = Solid.Make(s =>
        {
            s.Box("root", new(0, 2, 0), new(1.2f, 0.15f, 0.6f), 0.05f, Red).Hard();
            s.BothSides((_, side) => s.Limb("root", new(side, 0, 0), new(side, 2, 0), 0.06f, 0.06f, Blue).Hard());
        }, triangles: 20).Levels;
        foreach (var level in levels)
            foreach (var side in (int[])[-1, 1])
            {
                // A post is 0.12 wide. Max and Min throw on an empty array, so a post that has
                // vanished fails here as well.
                var foot = level.Vertices.Where(v => v.Position.Y < 0.3f && v.Position.X * side > 0).Select(v => v.Position.X).ToArray();
                Assert.InRange(foot.Max() - foot.Min(), 0.08f, 0.3f);
            }
    }

    [Fact]
    public void FromAfarAPileOfStonesIsOnePillar()
    {
        var levels = Solid.Make(s =>
        {
            // The stones are 0.38 high and stand 0.4 apart, which leaves gaps of 0.02. Together
            // they hold 4.56; as one pillar without gaps they would hold 4.78.
            for (var i = 0; i < 12; i++) s.Box("root", new(0, i * 0.4f, 0), new(0.5f, 0.19f, 0.5f), 0.04f, i % 2 == 0 ? Red : Blue).Hard();
        }).Levels;
        Assert.InRange(levels[^1].Indices.Length / 3, 12, 60);
        Assert.InRange(Solid.Volume(levels[^1]), 4, 6.5f);
    }

    [Fact]
    public void TheSidesOfABoxAreLitAsFlatSides()
    {
        var level = Solid.Make(s => s.Box("root", default, new(1, 0.6f, 0.7f), 0, Red).Hard()).Levels[0];
        foreach (var triangle in level.Indices.Chunk(3))
        {
            var (a, b, c) = (level.Vertices[triangle[0]], level.Vertices[triangle[1]], level.Vertices[triangle[2]]);
            var normal = Vector3.Cross(b.Position - a.Position, c.Position - a.Position);
            // The cross product is as long as twice the area. For slivers its direction is not to
            // be relied on, so they are left out.
            if (normal.Length() < 0.001f) continue;
            foreach (var v in (ReadOnlySpan<Vertex>)[a, b, c])
                Assert.True(Angles.Apart(normal, new(v.NormalX, v.NormalY, v.NormalZ)) < 15, $"{normal} {v.NormalX} {v.NormalY} {v.NormalZ}");
        }
    }

    [Fact]
    public void ColoursMeltBetweenSoftShapesAndStayApartAtHardOnes()
    {
        // Pure red and pure blue have 32 in their weaker channel, so more than 50 in both comes
        // from blending.
        static int Mixed(Action<Shape> finish) => Solid.Make(s =>
        {
            s.Limb("root", new(-1, 0, 0), new(0, 0, 0), 0.3f, 0.3f, Red);
            finish(s.Limb("root", new(0, 0, 0), new(1, 0, 0), 0.35f, 0.35f, Blue));
        }).Levels[0].Vertices.Count(v => v.Red > 50 && v.Blue > 50);

        Assert.True(Mixed(s => s.Soft(0.2f)) > 10);
        Assert.Equal(0, Mixed(s => s.Hard()));
    }

    [Fact]
    public void PaintDoesNotRunOnFlatSides()
    {
        var levels = Solid.Make(s =>
        {
            s.Limb("root", default, new(0, 2, 0), 1, 0.1f, Red).Hard();
            // The painted band covers the heights from 0.7 to 1.1 of the cone.
            s.Box("root", new(0, 0.9f, 0), new(2, 0.2f, 2), 0, Blue).Painting().Hard();
        }, triangles: 600).Levels;
        foreach (var level in levels.Take(4))
            foreach (var corners in level.Indices.Chunk(3))
                for (var i = 0; i < 64; i++)
                {
                    // Goes over 8 by 8 points of the triangle. Both b and c reach at most 7/14, so
                    // the share of the first corner never falls below zero. Looking at the corners
                    // alone would miss paint that smears across a long triangle.
                    var (b, c) = (i % 8 / 14f, i / 8 / 14f);
                    var (height, blue) = (0f, 0f);
                    foreach (var (v, share) in corners.Select(corner => level.Vertices[corner]).Zip([1 - b - c, b, c]))
                        (height, blue) = (height + v.Position.Y * share, blue + (v.Blue - v.Red) * share);
                    // Within 0.1 of either edge of the band any colour will do. From 0.8 to 1.0
                    // blue must prevail, and below 0.6 or above 1.2 red.
                    if (MathF.Abs(MathF.Abs(height - 0.9f) - 0.2f) > 0.1f) Assert.Equal(MathF.Abs(height - 0.9f) < 0.2f, blue > 0);
                }
    }

    [Fact]
    public void SnowIsPaintedOnlyWhereTheSurfaceLooksUp()
    {
        var level = Solid.Make(s =>
        {
            s.Ball("root", default, 1, 0x000000);
            // This ball encloses the black one, so OnTop alone decides where the white goes.
            s.Ball("root", default, 2, 0xFFFFFF).Painting().OnTop();
        }).Levels[0];
        // What looks well up must be white, sides and undersides must be black, and the slopes
        // between may be either.
        Assert.All(level.Vertices, v => Assert.True(v.NormalY > 90 ? v.Red > 200 : v.NormalY > 30 || v.Red == 0));
    }

    [Fact]
    public void LimbsAreLetDownWithTheirBonesAndHangOnThem()
    {
        var model = Solid.Make(s =>
        {
            s.Bone("chest", null, new(0, 1, 0));
            s.Bone("arm", "chest", new(0.3f, 1, 0));
            s.Bone("hand", "arm", new(1.3f, 1, 0));
            s.AtEase("arm", 0, 0, -90);
            s.Ball("chest", new(0, 1, 0), 0.3f, Red);
            s.Limb("arm", new(0.3f, 1, 0), new(1.3f, 1, 0), 0.08f, 0.08f, Red);
            s.Ball("hand", new(1.4f, 1, 0), 0.1f, Blue).Hard();
        });
        // Bone 2 is the hand, third in the order described. It lay 1 sideways from the arm's joint
        // and now hangs 1 below it, at (0.3, 0, 0).
        var hand = model.Skeleton!.Bones[2].Head;
        Assert.True(Vector3.Distance(hand, new(0.3f, 0, 0)) < 0.001f, $"{hand}");
        // The centre of the hand's ball hangs 1.1 below the joint, at -0.1, and its radius of 0.1
        // reaches down to -0.2.
        Assert.InRange(model.Bounds.Min.Y, -0.21f, -0.19f);
        Assert.All(model.Levels.SelectMany(l => l.Vertices), v =>
        {
            Assert.Equal(255, v.Weight0 + v.Weight1 + v.Weight2 + v.Weight3);
            if (v.Blue > v.Red) Assert.Equal((2, 255), (v.Bone0, v.Weight0));
        });
        // Some vertices must be shared between bones, while those of the hard hand above hang on
        // one alone.
        Assert.Contains(model.Levels[0].Vertices, v => v.Weight0 is > 60 and < 200);
    }

    [Fact]
    public void ADetailIsNeitherCarvedNorPaintedWithTheRest()
    {
        var level = Solid.Make(s =>
        {
            s.Ball("root", default, 1, Red);
            s.Detail(0.02f, () => s.Ball("root", new(0, 0, 1), 0.1f, 0x20C020));
            // Both this paint and the hollow after it enclose the small ball entirely, so it would
            // lose its colour and its clay if it were an ordinary shape.
            s.Ball("root", new(0, 0, 1), 0.3f, Blue).Painting();
            s.Ball("root", new(0, 0, 1.2f), 0.4f, Red).Carving();
        }).Levels[0];
        // The tip of the detail, which reaches 1.1, must still be there and green, while the cap
        // of the big ball, which reached 1, must be gone around it.
        Assert.Contains(level.Vertices, v => v.Position.Z > 1.05f && v.Green > 100);
        Assert.DoesNotContain(level.Vertices, v => v.Position.Z > 0.95f && v.Green < 100 && new Vector2(v.Position.X, v.Position.Y).Length() < 0.2f);
    }

    [Fact]
    public void ARayFindsTheSurface()
    {
        var touched = Vector3.Zero;
        Solid.Make(s =>
        {
            s.Ball("root", new(0, 1, 0), 0.5f, Red);
            // The ray passes 0.3 beside the centre of a ball of radius 0.5, so it meets the
            // surface at z = sqrt(0.25 - 0.09) = 0.4.
            touched = s.Touch(new(0.3f, 1, 5), -Vector3.UnitZ);
        });
        Assert.True(Vector3.Distance(touched, new(0.3f, 1, 0.4f)) < 0.002f, $"{touched}");
    }
}
