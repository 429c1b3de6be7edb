/*
 * Checks shadows, the dark patch under things and footprints by comparing the brightness of two
 * places on the pale floor. Each test sets up its scene with Show, changes one thing, draws, and
 * looks again. Where the work of drawing matters, the triangles of a frame are counted too. The
 * places to look at follow from the angle of the sun that Show sets up.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class ShadeTests : PictureTest
{
    /// <summary>
    /// The sun shines towards +x, 50 degrees down, so a block 3 above the floor throws its shadow
    /// about 2.5 to the right.
    /// </summary>
    static readonly Vector3 open = new(-3.5f, 0, 0), inShadow = new(2.4f, 0, 0);

    [Fact]
    public void AStillShadowGoesWithItsThingAndNothingElseIsDrawnAgainForThat()
    {
        Show([Block("Near", new(0, 3, 0)), Block("Far", new(0, 1, -90)), .. Enumerable.Range(0, 40).Select(i => Block("Other", new(i - 20, 1, 25)))]);
        Assert.True(IsShaded());
        // The look just before has already drawn the shadows, so this is the cost of a frame in
        // which nothing changed.
        var steady = Triangles();

        Played.Find("Far").SetActive(false);
        // This block is far behind the camera, so losing it must cost nothing.
        Assert.Equal(steady, Triangles());
        var near = Played.Find("Near");
        near.SetActive(false);
        // Drawing the forty other blocks again would add 480 triangles or more, far outside this
        // range.
        Assert.InRange(Triangles(), steady - 20, steady + 20);
        Assert.False(IsShaded());
        near.SetActive(true);
        Assert.True(IsShaded());

        // The map is shifted and only its new edge is drawn.
        Eye.Owner.Position += new Vector3(2.5f, 0, -3);
        Assert.True(IsShaded());

        static bool IsShaded() => Look() is var at && at(inShadow).R < at(open).R - 0.05f;
    }

    [Fact]
    public void ShadowsThatWereTooManyForOneFrameAreMendedInTheNext()
    {
        Show([Block("Near", new(0, 3, 0)), .. Enumerable.Range(0, 40).Select(i => Block("Other", new(i - 20, 1, 25)))]);
        // So low a limit leaves the first frame without the shadow, and the frames after it have
        // to catch up.
        Quality.Current = Quality.Steps[0] with { MostTriangles = 1500 };
        Assert.False(IsShaded());
        for (var frame = 0; frame < 30; frame++) Triangles();
        Assert.True(IsShaded());

        static bool IsShaded() => Look() is var at && at(inShadow).R < at(open).R - 0.05f;
    }

    /// <summary>Shadows are drawn from a coarser ground than the one that is seen, and may begin above it.</summary>
    [Fact]
    public void OneTileOfAGroundDrawsNoLineOnTheNext()
    {
        // With the tile's middle at -0.1 the seen top lies at 0 and the coarse one at 0.2.
        ModelLevel seen = Blocks.Box("", new(3, 0.1f, 3)).Levels[0], coarse = Blocks.Box("", new(3, 0.3f, 3)).Levels[0] with { Error = 0.25f };
        Show(new SceneObject("Tile", at: new(-3, -0.1f, 0)) { new ModelView(Models.Add(new("test-tile", null, [seen, coarse]))) { HidesWhatIsBehind = true } });
        // With the sun at 20 degrees, a step of 0.2 at the tile's edge, x 0, would darken the
        // floor for about 0.55. The place at 0.35 lies inside that strip and 2.4 well beyond it.
        Played.Find("Sun").Rotation = Angles.Rotation(new(20, 90, 0));
        Quality.Current = Quality.Steps[0];
        // A shadow that is still being made could hide the line, so it draws until they have
        // settled.
        for (var frame = 0; frame < 3 || !Shadows.AreSettled; frame++) Triangles();
        var at = Look();
        Assert.Equal(at(new(2.4f, 0, 0)).R, at(new(0.35f, 0, 0)).R, 0.02f);
    }

    [Fact]
    public void WithoutAnySunAThingStillStandsInADarkPatch()
    {
        Show(Block("Crate", new(0, 0.01f, 0)));
        Played.Find("Sun").SetActive(false);
        foreach (var quality in Quality.Steps)
        {
            Quality.Current = quality;
            var at = Look();
            // The crate's front is at z -0.5, so this is the floor just before it.
            Assert.True(at(new(0, 0, -0.6f)).R < at(open).R - 0.04f, quality.Name);
        }
    }

    [Theory, InlineData("Snow", true), InlineData("Rock", false)]
    public void AFootLeavesAPrintOnlyInSoftGroundAndThePrintFillsUp(string ground, bool isSoft)
    {
        var box = Blocks.Box("", new(0.1f, 0.1f, 0.15f)).Levels[0];
        // Raised by its half height, the box has its sole at 0, and the full weight lets Pose[0]
        // move all of it.
        Vertex[] sole = [.. box.Vertices.Select(v => v with { Position = v.Position + new Vector3(0, 0.1f, 0), Weight0 = 255 })];
        var foot = new ModelView(Models.Add(new("test-foot", new([new("foot", -1, default)]), [box with { Vertices = sole }]))) { Pose = new Matrix4x4[1] };
        Show(new SceneObject("Walker") { foot });
        Played.Find("Floor").Tag = ground;
        // Prints are left in the frames that are drawn.
        Played.FramesToAPicture = 4;
        // The foot comes down only at x 1; before and after it hangs 0.4 above the floor.
        foreach (var (x, lift) in ((float, float)[])[(0, 0.4f), (1, 0), (4, 0.4f)])
        {
            foot.Pose[0] = Matrix4x4.CreateTranslation(x, lift, 0);
            Played.Frames(4);
        }
        Assert.Equal(isSoft, IsMarked());
        Played.Frames(320, seconds: 0.08);
        Assert.False(IsMarked());

        static bool IsMarked() => Look() is var at && at(new(1, 0, 0)).R < at(open).R - 0.05f;
    }
}
