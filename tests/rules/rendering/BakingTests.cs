/*
 * Checks the baking of light from the single pixel up to a whole place: what position the shading
 * callback is given, how painted pixels spread into empty ones, and how a roof darkens a floor in
 * the finished atlas. Square supplies floors whose lightmap spans the full 0 to 1, so a share of
 * the side is also a share of the lightmap.
 */
using System.Numerics;
using Engine;
using RNX.IBL;

namespace Tests;

public class BakingTests : GameTest
{
    static LiveMesh Square(float side)
    {
        Vector2[] corners = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)];
        var mesh = new LiveMesh { Vertices = [.. corners.Select(c => new Vector3(c.X, 0, c.Y) * side)], LightmapUvs = corners, Triangles = [0, 1, 2, 0, 2, 3] };
        mesh.Changed();
        return mesh;
    }

    [Fact]
    public void EachPixelIsToldWhereItsLowerCornerIs()
    {
        var mesh = Square(1);
        MeshBaker.PreBakeMesh(mesh, Vector3.One, out var area, out var uvSize);
        var baked = MeshBaker.BakeMesh(new("Floor"), mesh, area, uvSize, 32, 1, (_, at, normal, to) => to[0] = new(at.X, normal.Y, at.Z), out var size)[0];
        Assert.Equal((32, 32), (size, baked.Height));
        // The callback wrote its position as a colour. Pixel 8 of 32 gives 8 / 32 = 0.25 and 16
        // gives 0.5; pixel centres would lie 0.016 further on and miss the tolerance.
        Assert.True(Vector4.Distance(new(0.25f, 1, 0.5f, 1), baked.Pixel(8, 16)) < 0.005f);
        Assert.All(baked.Read(), pixel => Assert.Equal(1, pixel.A));
    }

    [Fact]
    public void EdgesGrowByOnePixelFromTheRowBeforeFirstAndFromTheLeftFirst()
    {
        Colour red = 0xFF0000, blue = 0x0000FF, none = Colour.Clear;
        var map = new Texture(3, 4);
        map.Write([red, none, blue, none, none, none, blue, none, none, none, none, none]);
        MeshBaker.Relax(map);
        // The second pixel lies between red on its left and blue on its right and turns red. The
        // one below the corner has red in the row before and blue in the row after, and turns red
        // too. The middle of the second row stays empty, since pixels filled in this pass do not
        // spread further.
        Assert.Equal([red, red, blue, red, none, blue, blue, blue, none, blue, none, none], map.Read());
    }

    [Theory, InlineData(256), InlineData(16)]
    public void ALoneRoofShadesTheFloorUnderIt(int largestAtlas)
    {
        var floor = new SceneObject("Floor", layer: 3) { new ModelView(Square(16)) };
        var roof = new SceneObject("Roof", at: new(4, 0.6f, 4)) { new ModelView(Content.BakedBlock.Of(new(4, 0.2f, 4))) };
        var atlases = new List<Texture>();
        ShadowsBaker.Bake(Scenes.Add(new("Place") { floor, roof }), 1, 0, largestAtlas, (_, atlas) => atlases.Add(atlas));

        var place = floor.Get<ModelView>()!.LightmapPlace;
        // X and Y of the place scale the share, Z and W shift it to the floor's part of the atlas.
        int Openness(float share) => (int)MathF.Round(255 * atlases[0].Between(share * place.X + place.Z, share * place.Y + place.W).R);
        // On a side of 16, 0.9 is 14.4, far from the roof at 4, while 0.28 is 4.48, beneath it.
        Assert.InRange(Openness(0.9f), 190, 191);
        Assert.InRange(Openness(0.28f), 127, 155);
        // Beyond the edge there is no black seam.
        Assert.InRange(Openness(1.01f), 190, 191);
        Frames(1);
        Expect.All((2, 3, null), (atlases.Count, floor.Layer, floor.Get<MeshCollider>()));
    }
}
