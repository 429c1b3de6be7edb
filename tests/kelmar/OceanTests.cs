/*
 * Checks the Ocean on a small sea of its own, without a game around it. The constructor fixes the
 * chance and puts the sea into a scene; Roll switches it on and lets thirty frames pass so that
 * waves build up. The tests then compare the drawn mesh with GetWaterHeightAtLocation, or look at
 * normals, tile borders, position and garbage. The test of coarse tiles needs no waves and goes
 * without Roll.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

public class OceanTests : GameTest
{
    /// <summary>
    /// The numbers in the tests rest on these: a tile is 64 wide in X and 48 in Z.
    /// </summary>
    readonly Ocean sea = new() { size = new(64, 1, 48), tiles_x = 4, tiles_y = 4, scale = 0.8f, choppy_scale = -2 };

    public OceanTests()
    {
        Chance.Seed(3);
        Scenes.Add(new("Ocean") { sea });
    }

    LiveMesh Mesh(int lod) => (LiveMesh)sea.Owner.Child($"WaterTile{lod}")!.Get<ModelView>()!.Model!;

    void Roll()
    {
        sea.Owner.SetActive(true);
        Frames(30);
    }

    [Fact]
    public void ItWaitsUnseenAndLevelUntilItIsSwitchedOn()
    {
        Frames(2);
        Expect.All((sea, false, 0f), (Ocean.Instance, sea.Owner.IsActive, sea.GetWaterHeightAtLocation(3, 4)));
        Roll();
        Assert.InRange(Mesh(0).Vertices.Max(static corner => MathF.Abs(corner.Y)), 0.1f, 0.8f);
        Assert.Equal(4, sea.Owner.Children.Count(static tile => tile.Name == "WaterTile0"));
    }

    [Fact]
    public void WhatFloatsLiesOnEveryTriangleThatIsDrawn()
    {
        Roll();
        var mesh = Mesh(0);
        // Every triangle is tried on its own tile and on one that lies two tiles back in X and one
        // on in Z, so the height must repeat from tile to tile.
        foreach (var corners in mesh.Triangles.Chunk(3))
            foreach (var tile in (Vector3[])[default, new(-128, 0, 48)])
            {
                // The weights add up to 1, so the point lies inside the triangle and not on a
                // corner, where a wrong choice of triangle could go unnoticed.
                var point = tile + mesh.Vertices[corners[0]] * 0.5f + mesh.Vertices[corners[1]] * 0.3f + mesh.Vertices[corners[2]] * 0.2f;
                Assert.Equal(point.Y, sea.GetWaterHeightAtLocation(point.X, point.Z), 0.001f);
            }
    }

    [Fact]
    public void WavesAreLitFromTheSideThatTheyFace()
    {
        Roll();
        var shape = new LiveMesh { Vertices = Mesh(0).Vertices, Triangles = Mesh(0).Triangles };
        shape.RecalculateNormals();
        // Multiplies the normals axis by axis and adds them up. A positive sum means that on this
        // axis they mostly point the same way as those worked out from the triangles.
        var agreement = shape.Normals.Zip(Mesh(0).Normals, static (a, b) => a * b).Aggregate(Vector3.Add);
        Assert.True(agreement is { X: > 0, Y: > 0, Z: > 0 }, $"{agreement}");
    }

    [Fact]
    public void ACoarseTileIsWholeAndFitsToAFineOne()
    {
        Assert.Equal(Border(Mesh(0)), Border(Mesh(1)));
        Assert.InRange(Mesh(1).Triangles.Length, 1, Mesh(0).Triangles.Length / 2);

        // The edges that no other triangle has the other way round.
        static IEnumerable<(int, int)> Border(LiveMesh mesh)
        {
            // Edges keep their direction. Triangles (0,1,2) and (2,1,3) share 1-2 once each way,
            // so it drops out and 0-1, 1-3, 3-2 and 2-0 remain.
            var edges = mesh.Triangles.Chunk(3).SelectMany(static t => ((int From, int To)[])[(t[0], t[1]), (t[1], t[2]), (t[2], t[0])]).ToHashSet();
            return edges.Where(edge => !edges.Contains((edge.To, edge.From))).Order();
        }
    }

    /// <summary>
    /// Half a tile goes to the even one: 32 / 64 = 0.5 gives 0, and 96 / 64 = 1.5 gives 2 tiles, or
    /// 128. -40 is nearest to -64.
    /// </summary>
    [Theory]
    [InlineData(32, 0)]
    [InlineData(96, 128)]
    [InlineData(-40, -64)]
    public void ItFollowsTheEyeByWholeTiles(float eye, float middle)
    {
        Scenes.Add(new("Eye", at: new(eye, 5, 0)) { new Camera() });
        Roll();
        Assert.Equal(new(middle, 0, 0), sea.Owner.Position);
    }

    [Fact]
    public void ItRollsWithoutGarbageAndStandsInAPause()
    {
        Roll();
        var before = Height();
        Assert.Equal(0, Garbage(() => Frames(1), times: 20));
        Assert.NotEqual(before, Height());

        TimeManager.Instance.MasterSource!.Pause();
        // Two frames go by before the height is read, so that only the standing sea is compared.
        Frames(2);
        before = Height();
        Frames(20);
        Assert.Equal(before, Height());

        float Height() => sea.GetWaterHeightAtLocation(5, 7);
    }
}
