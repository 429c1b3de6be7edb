/*
 * Checks image-based lighting against skies simple enough to work out by hand. Sky paints a 32
 * pixel cubemap from a function of direction, and the tests send it through convolution, spherical
 * harmonics and prefiltering, then compare the result with a closed form. The tolerances leave
 * room for coarse pixels and a limited number of samples.
 */
using System.Numerics;
using Engine;
using RNX.IBL;

namespace Tests;

public class SkyLightTests
{
    static Cubemap Sky(Func<Vector3, Colour> colour)
    {
        var sky = new Cubemap(32);
        CubemapSampling.Paint(sky, 0, colour);
        return sky;
    }

    [Fact]
    public void ADirectionLeadsBackToItsPixel()
    {
        foreach (var face in Enum.GetValues<CubeFace>())
        {
            // Pixel (1, 6) of 8 stands for its centre, hence 1.5 / 8 and 6.5 / 8 below. Tripling
            // the direction shows that its length must not matter.
            CubemapSampling.GetDirection(face, 1, 6, 8, out var direction);
            CubemapSampling.GetCoords(direction * 3, out var u, out var v, out var found);
            Expect.All((face, 1.5f / 8, 6.5f / 8), (found, u, v));
        }
        CubemapSampling.GetCoords(new(0, 1, 1), out _, out _, out var tie);
        Assert.Equal(CubeFace.PositiveY, tie);
    }

    [Fact]
    public void FourSamplesCoverTheSquareEvenly()
    {
        var sample = new ImportanceSample.HammersleySample();
        sample.Reset(4);
        // Next runs before x and y are read, and its false on the fourth point still comes with a
        // valid point. x mirrors the bits of the index (1 gives 1/2, 2 gives 1/4), y is (i + 0.5)
        // / 4.
        Assert.Equal([(true, 0, 0.125f), (true, 0.5f, 0.375f), (true, 0.25f, 0.625f), (false, 0.75f, 0.875f)],
            Enumerable.Range(0, 4).Select(_ => (sample.Next(), sample.x, sample.y)).ToArray());
    }

    [Fact]
    public void AnEvenSkyLightsAllSidesAlikeHoweverRoughTheyAre()
    {
        // In linear light 0.8 becomes 0.8^2.2 = 0.612, so level 0 should hold 0.306 and level 1
        // half of that, 0.153.
        var (sky, half) = (Sky(_ => new(0.8f, 0.8f, 0.8f)), MathF.Pow(0.8f, 2.2f) / 2);
        var irradiance = Convolution.Cosine(sky, null);
        for (var face = 0; face < 6; face++)
        {
            Assert.All(irradiance.Read(face), pixel => Assert.Equal(half, pixel.R, 0.012f));
            Assert.All(irradiance.Read(face, level: 1), pixel => Assert.Equal(half / 2, pixel.R, 0.012f));
        }
        Assert.All((float[])[0, 0.4f, 1], roughness => Assert.Equal(half, Preprocessing.Prefilter(sky, roughness, Vector3.UnitZ).R, 0.002f));
    }

    [Fact]
    public void UnderASkyThatIsBrightAboveAWallGetsHalfOfWhatTheFloorDoes()
    {
        var sky = Sky(way => way.Y > 0 ? Colour.White : Colour.Black);
        Texture[] faces = [.. Enumerable.Range(0, 6).Select(_ => new Texture(32, 32) { Repeats = false })];
        for (var face = 0; face < 6; face++) faces[face].Write(sky.Read(face));
        // Straight up sees only white and gives 0.5, the same halving as above; a wall sees white
        // in half its view, so 0.25.
        foreach (var sh in (Vector4[][])[Convolution.ConvoluteSH(sky), Convolution.ConvoluteSH(faces)])
            foreach (var (way, light) in ((Vector3, float)[])[(Vector3.UnitY, 0.5f), (Vector3.UnitX, 0.25f), (-Vector3.UnitY, 0)])
                Assert.Equal(light, Convolution.SampleSH(way, sh).R, 0.02f);

        // Just under the horizon a mirror sees pure black, while a rough surface gathers some of
        // the white above it.
        var justBelow = Vector3.Normalize(new(1, -0.2f, 0));
        Assert.Equal(0, Preprocessing.Prefilter(faces, 0, justBelow).R);
        Assert.InRange(Preprocessing.Prefilter(faces, 0.8f, justBelow).R, 0.1f, 0.25f);
    }

    [Fact]
    public void ALightIsAddedToTheFirstLevelAloneOnTheSideThatFacesIt()
    {
        var sun = new SceneObject("Sun", angles: new(90, 0, 0)) { new Sun { Colour = Colour.White, Strength = 1 } };
        var map = Convolution.Cosine(Sky(_ => Colour.Black), sun.Get<Sun>());
        Assert.Equal(0.36f, map.Pixel(16, 16, (int)CubeFace.PositiveY).R, 0.02f);
        Assert.True(map.Pixel(16, 16, (int)CubeFace.NegativeY).R < 0.04f && map.Pixel(8, 8, (int)CubeFace.PositiveY, level: 1).R == 0);
    }

    [Fact]
    public void NoSurfaceMirrorsMoreThanItGetsAndAPolishedOneAllOfIt()
    {
        var table = Preprocessing.CreateBRDF();
        Assert.All(table.Read(), pixel => Assert.InRange(pixel.R + pixel.G, 0.25f, 1.06f));
        Assert.Equal((1, 0), (table.Pixel(127, 0).R, table.Pixel(127, 0).G));
        // Column 31 lies about a quarter of the way to a head-on view, so G is (1 - 0.25)^5 =
        // 0.237.
        Assert.Equal(MathF.Pow(0.75f, 5), table.Pixel(31, 0).G, 0.01f);
        // The roughest, seen from straight above.
        Assert.Equal(1 - MathF.Log(2), table.Pixel(127, 127).R, 0.02f);
    }
}
