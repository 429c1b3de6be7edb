/*
 * Cuts a rolling land of 40 by 40 into four tiles and checks their names, borders, heights and
 * triangles at several levels of detail. The tiles are made once and shared by both tests, which
 * only read them.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Tests;

public class LandTests
{
    static float Height(float x, float z) => 2 * MathF.Sin(x * 0.3f) * MathF.Cos(z * 0.2f);

    static readonly Model[] tiles = [.. LandMaker.Of(new("hills", 40, 20, 1, Height, (x, _) => x < 0 ? Colour.White : Colour.Black)).Select(t => t.Make())];

    [Fact]
    public void TilesFollowTheGroundAndReachToTheirBorders()
    {
        Assert.Equal(["hills/0,0", "hills/1,0", "hills/0,1", "hills/1,1"], tiles.Select(t => t.Name));
        // The corners stand in the order of the names, x running first. Each level has to fill its
        // square of 20 by 20, or gaps would open between neighbours.
        foreach (var (tile, corner) in tiles.Zip([new Vector2(-20, -20), new(0, -20), new(-20, 0), new(0, 0)]))
            foreach (var level in tile.Levels)
            {
                var (min, max) = new Model("", null, [level]).Bounds;
                Assert.True(Vector2.Distance(new(min.X, min.Z), corner) < 0.01f && Vector2.Distance(new(max.X, max.Z), corner + new Vector2(20)) < 0.01f, $"{min} {max}");
            }
        Assert.All(tiles[0].Levels[0].Vertices, v =>
        {
            // A vertex may lie within 0.1 of the ground or more than 2 beneath it, as a border
            // that hangs down does; anything else fails.
            var below = Height(v.Position.X, v.Position.Z) - v.Position.Y;
            Assert.True(MathF.Abs(below) < 0.1f || below > 2, $"{below}");
        });
    }

    [Fact]
    public void GroundFacesUpAndGetsCoarserWhereItIsFlat()
    {
        var flat = LandMaker.Of(new("flat", 20, 20, 1, (_, _) => 0, (_, _) => 0xFFFFFF)).Single().Make();
        Assert.True(flat.Levels[0].Indices.Length / 3 < 40);
        var level = tiles[0].Levels[0];
        // A triangle looks up if the cross product of its edges has a positive Y, so this also
        // settles the order of its corners.
        Assert.Contains(level.Indices.Chunk(3), t =>
            Vector3.Cross(level.Vertices[t[1]].Position - level.Vertices[t[0]].Position, level.Vertices[t[2]].Position - level.Vertices[t[0]].Position).Y > 0.1f);
        Assert.True(tiles[0].Levels[3].Indices.Length < level.Indices.Length / 4);
    }
}
