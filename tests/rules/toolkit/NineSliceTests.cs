/*
 * A nine-slice panel cuts a sprite into a core and eight border pieces and draws them through a
 * NineSliceView on the same object. The tests check the cutting, then how changes to the panel
 * reach the view: size with the next frame, colour through ApplyParameters or a running clip. The
 * shared sprite lies at (100, 200) on its sheet, so slice rectangles are in sheet pixels while
 * coreRect counts from the sprite's corner.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

public class NineSliceTests : ToolkitTest
{
    // 40 by 30 pixels, of which the core takes 20 by 14: the border is 10, 10, 6 and 10 wide.
    static readonly Sprite frame = new("frame", new("sheet"), new(100, 200, 40, 30), default, 10);

    /// <summary>
    /// Pieces are numbered row by row. Columns begin at 100, 110 and 130, rows at 200, 206 and 220.
    /// </summary>
    [Fact]
    public void ThePiecesAreCutAroundTheCore()
    {
        var panel = new UINineSlice { sprite = frame, coreRect = new(10, 6, 20, 14) };
        Root.Add(new SceneObject("Panel") { panel });
        Assert.Equal(
            [
                new(100, 200, 10, 6), new(110, 200, 20, 6), new(130, 200, 10, 6),
                new(100, 206, 10, 14), new(110, 206, 20, 14), new(130, 206, 10, 14),
                new(100, 220, 10, 10), new(110, 220, 20, 10), new(130, 220, 10, 10),
            ],
            Enumerable.Range(0, 9).Select(panel.GetSliceRect));
    }

    /// <summary>
    /// The corner is brought into the sprite and the size cut to what is left: from x 30 only 40 -
    /// 30 = 10 remain of the 40 asked for, and from beyond the edge nothing.
    /// </summary>
    [Theory]
    [InlineData(-5, -5, 100, 100, 0, 0, 40, 30)]
    [InlineData(30, 20, 40, 40, 30, 20, 10, 10)]
    [InlineData(60, 60, 10, 10, 40, 30, 0, 0)]
    public void TheCoreStaysWithinTheSprite(float x, float y, float width, float height, float toX, float toY, float toWidth, float toHeight)
    {
        var panel = new UINineSlice { sprite = frame, coreRect = new(x, y, width, height) };
        Root.Add(new SceneObject("Panel") { panel });
        Assert.Equal(new(toX, toY, toWidth, toHeight), panel.coreRect);
    }

    [Fact]
    public void ANewSizeShowsInTheNextFrameAndANewColourWhenApplied()
    {
        var panel = new UINineSlice { sprite = frame, coreRect = new(10, 6, 20, 14), width = 3, pivot = new(1, 0) };
        Root.Add(new SceneObject("Panel", at: new(1, 0, 0), angles: new(0, 0, 90)) { panel });
        var view = panel.Get<NineSliceView>()!;
        panel.width = 5;
        Assert.Equal((false, 3), (panel.SizeHasNotChanged(), view.Width));
        Frames(1);
        Assert.Equal((true, 5), (panel.SizeHasNotChanged(), view.Width));
        Assert.True(Vector3.Distance(view.Bounds.Max, panel.GetBounds().Max) < 1e-5f);
        // The pivot lies one unit in from the left end, so a width of 5 reaches from -1 to 4 along
        // the panel's own x axis. Turned by 90 degrees, that becomes its height, hence the 4.
        Assert.True(Vector3.Distance(new(1, 4, 0), panel.GetBounds().Max) < 1e-5f);

        panel.color = Colour.Black;
        Frames(1);
        Assert.Equal(Colour.White, view.Colour);
        panel.ApplyParameters();
        Assert.Equal(Colour.Black, view.Colour);
    }

    [Fact]
    public void AClipFurtherUpPaintsThePanelInEveryFrame()
    {
        var panel = new UINineSlice { sprite = frame, coreRect = new(10, 6, 20, 14) };
        var fade = new ObjectClip("Fade", 1)
        {
            ["Panel"] = { Fields = { new FieldTrack<UINineSlice, Colour>(p => p.color) { { 0, Colour.White }, { 1, Colour.Clear, Ease.Linear } } } },
        };
        Root.Add(new SceneObject("Menu") { new ClipPlayer(fade) { StartsByItself = true }, new SceneObject("Panel") { panel } });
        // Thirty frames are about half of the one-second fade, so alpha is near 0.5, and no one
        // calls ApplyParameters.
        Frames(30);
        Assert.InRange(panel.Get<NineSliceView>()!.Colour.A, 0.4f, 0.6f);
    }

    [Fact]
    public void ACopyOfAPanelIsAPanel()
    {
        var panel = new UINineSlice { sprite = frame, coreRect = new(10, 6, 20, 14), width = 4 };
        Root.Add(new SceneObject("Panel") { panel });
        var copy = panel.Owner.Copy(default, Quaternion.Identity);
        // The exact list shows that the copy has one view and not a second one made on top of the
        // copied one.
        Assert.Equal([typeof(UINineSlice), typeof(NineSliceView)], copy.Components.Select(c => c.GetType()));
        panel.Enabled = false;
        Expect.All((false, true, 4), (panel.Get<NineSliceView>()!.Enabled, copy.Get<NineSliceView>()!.Enabled, copy.Get<NineSliceView>()!.Width));
    }
}
