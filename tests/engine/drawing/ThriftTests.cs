/*
 * Checks what is left out of a picture to save work: things behind a ridge, and far things when
 * there are too many. The ridge is asked directly, without a window. The other tests fill the
 * scene with crowds of small blocks, then count triangles or look for red things that must still
 * be there.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Tests;

public class ThriftTests : PictureTest
{
    [Theory]
    [InlineData(0, 2, 60, 3, true)]
    [InlineData(0, 2, 60, 25, false)] // looks over the ridge
    [InlineData(0, 2, 15, 3, false)] // before it
    [InlineData(0, 30, 60, 3, false)] // seen from above
    [InlineData(0, -5, 60, 3, false)] // seen from a cave
    [InlineData(-50, 2, 60, 3, false)] // seen past its end
    public void ARidgeHidesWhatIsWhollyBehindIt(float x, float eyeHeight, float z, float top, bool isHidden)
    {
        // The crest is 10 high at z 30 and ends at x -20. From an eye at 2, the line over it is 18
        // high at z 60, so a top of 3 is hidden and one of 25 is not. The line to x -50 crosses z
        // 30 at x -25, past the end.
        var land = new Land("ridge", 160, 40, 2, (x, z) => x > -20 ? 10 * MathF.Exp(-(z - 30) * (z - 30) / 80) : 0, (_, _) => 0xFFFFFF);
        var hills = new Hills(LandMaker.Of(land).Select(tile => tile.Make()), Matrix4x4.Identity);
        hills.LookFrom(new(0, eyeHeight, 0));
        Assert.Equal(isHidden, hills.Hide(new(x, 0, z), 2, top));
    }

    [Fact]
    public void WhereThereIsTooMuchToSeeFarThingsGoAndNearOnesStay()
    {
        // 80 rows of 80 blocks come to at least 76,800 triangles.
        Show([Block("Near", new(0, 0.5f, 0)), .. Enumerable.Range(0, 6400).Select(i => Block("Crowd", new(i % 80 * 0.5f - 20, 0.3f, 20 + i / 80 * 0.6f), 0.3f))]);
        Played.Find("Near").Get<ModelView>()!.Tint = 0xFF0000;
        Eye.Owner.LookAt(new(0, 0, 12));
        Triangles();
        Assert.InRange(Triangles(), 15_000, Quality.Current.MostTriangles);
        Assert.True(Look()(new(0, 1, 0.3f)).G < 0.4f);
    }

    [Fact]
    public void AfterACutAllIsThereAtOnce()
    {
        var pebbles = Enumerable.Range(-4, 9).Select(static i => Block("Pebble", new(i, 0.12f, -62), 0.12f)).ToArray();
        Show([.. pebbles, .. Enumerable.Range(0, 14_400).Select(i => Block("Crowd", new(i % 120 * 0.4f - 24, 0.3f, 20 + i / 120 * 0.5f), 0.3f))]);
        Quality.Current = Quality.Steps[0];
        foreach (var pebble in pebbles) pebble.Get<ModelView>()!.Tint = 0xFF0000;
        Eye.Owner.LookAt(new(0, 0, 12));
        // Lets the drawing get used to a scene that is too full, with the pebbles behind the
        // camera.
        for (var frame = 0; frame < 30; frame++) Triangles();
        Eye.Owner.Position = new(0, 5, -40);
        Eye.Owner.LookAt(new(0, 0, -62));
        // This is the first picture after the jump, so pebbles that came back a frame later would
        // be missed.
        var picture = Look();
        Assert.All(pebbles, pebble => Assert.True(picture(pebble.Position) is var seen && seen.R > seen.G * 1.5f));
    }
}
