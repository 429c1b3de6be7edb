/*
 * Checks how materials, finishes, cubemaps, changing meshes and lamps come out on the screen. Each
 * test puts one of them into the scene of PictureTest and reads the colours at places where the
 * right answer is plain red or green. The limits are loose, as light and quality change the exact
 * shade.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class SurfaceTests : PictureTest
{
    static readonly Colour red = 0xFF0000, green = 0x00FF00;

    [Fact]
    public void ATextureShowsAtEveryQualityAndMovesWithItsOffset()
    {
        var stripes = new Texture(2, 1);
        stripes.Write([red, green]);
        // A scale of 0.25 repeats the two pixels every 4 units: x 1 falls at 0.25, the middle of
        // the red one, and x 3 at 0.75, the middle of the green.
        var material = new Material("stripes", new("stripes", "m.colour = pattern(place.xz).rgb * bright;", "uniform float bright;") { IsFine = true })
        {
            Texture = stripes, TextureScale = new(0.25f),
        };
        material.Set("bright", 0.8f);
        Show();
        Played.Find("Floor").Get<ModelView>()!.SharedMaterial = material;
        foreach (var quality in (Quality[])[Quality.Steps[0], Quality.Steps[^1]])
        {
            (Quality.Current, material.TextureOffset) = (quality, default);
            var at = Look();
            Assert.True(at(new(1, 0, 0)) is { R: > 0.6f, G: < 0.4f } && at(new(3, 0, 0)) is { R: < 0.4f, G: > 0.6f }, $"{at(new(1, 0, 0))}");
            // Half a texture further on, x 1 falls at 0.75 and turns green.
            material.TextureOffset = new(0.5f, 0);
            Assert.True(Look()(new(1, 0, 0)).G > 0.6f);
        }
    }

    [Fact]
    public void ACubemapIsLookedIntoByDirection()
    {
        var around = new Cubemap(1);
        for (var face = 0; face < 6; face++) around.Write([face == (int)CubeFace.PositiveY ? red : green], face);
        // The normal picks the face, so the box's top must be red and its front green. It lights
        // itself, so the sun and shadows can't pull the colours below 0.9.
        var mirror = new Finish("mirror", "m.colour = texture(around, m.normal).rgb;", "uniform samplerCube around;") { LightsItself = true };
        Show(new SceneObject("Box", at: new(0, 0.5f, 0)) { new ModelView(new("test-box")) { SharedMaterial = new("mirror", mirror) } });
        Material.Everywhere.Set("around", around);
        var at = Look();
        Assert.True(at(new(0, 1, 0)).R > 0.9f && at(new(0, 0.5f, -0.5f)).G > 0.9f);
    }

    [Fact]
    public void AMeshThatChangesIsDrawnAsItIsNowWhereverThatIs()
    {
        var mesh = new LiveMesh();
        Show(new SceneObject("Mesh") { new ModelView(mesh) { Tint = red } });
        // The mesh is still empty here, so the pale floor shows through.
        Assert.True(Look()(new(2, 1, 0)).G > 0.5f);
        var box = Blocks.Box("", new(0.5f)).Levels[0];
        // The second round moves the mesh across, so a picture of its old corners, or its old
        // bounds, would fail.
        foreach (var x in (int[])[2, -2])
        {
            mesh.Vertices = [.. box.Vertices.Select(v => v.Position + new Vector3(x, 1, 0))];
            mesh.Triangles = [.. box.Indices];
            mesh.RecalculateNormals();
            mesh.Changed();
            var at = Look();
            Assert.True(at(new(x, 1, 0)).G < 0.4f && at(new(-x, 1, 0)).G > 0.5f);
        }
    }

    [Fact]
    public void TenLampsInOnePlaceAllShine()
    {
        // Two rows of five, 2 apart: number 7 stands at x 0, z 2.
        Vector3[] places = [.. Enumerable.Range(0, 10).Select(i => new Vector3(i % 5 * 2 - 4, 0, i / 5 * 2))];
        Show([.. places.Select(place => new SceneObject("Lamp", place with { Y = 0.3f }) { new Lamp { Colour = red, Strength = 8, Reach = 0.9f } })]);
        Quality.Current = Quality.Steps[^1];
        var at = Look();
        // One unit to the side is about 1.04 from the lamps on both sides, beyond their reach of
        // 0.9, so each must light its own place.
        Assert.All(places, place => Assert.True(at(place).R > at(place + Vector3.UnitX).R + 0.05f));
    }
}
