/*
 * Checks the order, the cutting and the cost of flat drawing through the corners and calls that
 * Paint returns, without looking at pixels. A sprite that isn't cut gives four corners, so their
 * number tells whether it was drawn. The camera of FlatTest sees 20 x 10 units, and Picture is 4 x
 * 2 units held in the middle. Most tests change a view and paint again, as a Brush tells only of
 * the moment it was painted.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class FlatDrawingTests : FlatTest
{
    [Fact]
    public void LayerThenOrderThenDepthDecideWhatLiesOver()
    {
        // The alpha serves as a name: it can be read back from the corners, whatever order they
        // come in.
        SpriteView Add(int layer, int order, float z, float alpha) =>
            Show(new SpriteView(Picture()) { SortingLayer = layer, SortingOrder = order, Colour = new(1, 1, 1, alpha) }, at: new(0, 0, z));
        Add(1, -5, 9, 0.5f);
        Add(0, 2, 9, 0.4f);
        Add(0, 1, 1, 0.3f);
        Add(0, 1, 5, 0.2f);
        Add(0, -1, 0, 0.1f);
        Add(0, 1, 1, 0.35f); // of equals, the younger one
        // The top byte is the alpha, so 0.1 gives 26. Distinct makes one number of a sprite's four
        // corners and keeps their order. Of equal layer and order, the one at z 5 comes before
        // those at z 1, since it is farther from the camera.
        Assert.Equal([26, 51, 77, 89, 102, 128], Paint().Corners.ToArray().Select(c => (int)(c.Colour >> 24)).Distinct());
    }

    [Fact]
    public void AGroupKeepsItsPlaceAndItsEdgesLieBelow()
    {
        var group = Show(new SpriteGroup { Area = new(0, 0, 1, 1) });
        Show(new SpriteView(Picture()) { Colour = new(1, 1, 1, 0.2f) });
        foreach (var digit in "47")
        {
            var letter = new SpriteView(new LetterSprite(Font.Bold, digit) { Edge = 0.1f, EdgeColour = new(0, 0, 0, 0.4f) });
            group.Owner.Add(new SceneObject("Letter") { letter });
            group.Sprites.Add(letter);
        }
        // Both edges (102) come before both letters (255), so no edge covers a neighbour. The
        // picture (51) was added after the group and comes after all of it.
        Assert.Equal([102, 102, 255, 255, 51], Paint().Corners.ToArray().Chunk(4).Select(c => (int)(c[0].Colour >> 24)));
    }

    [Fact]
    public void CamerasSeeTheirLayersAndWhatIsInFront()
    {
        var view = Show(new SpriteView(Picture()));
        Assert.Equal(4, Paint().Corners.Length);
        view.Owner.Layer = 5;
        Camera.Layers = ~(1u << 5);
        Assert.Equal(0, Paint().Corners.Length);
        Camera.Layers = 1u << 5;
        Assert.Equal(4, Paint().Corners.Length);
        // The view ends at x 10 and the sprite reaches 2 to each side: at 12.1 it begins at 10.1,
        // just outside, and at 11.9 at 9.9, just inside.
        view.Owner.Position = new(12.1f, 0, 0);
        Assert.Equal(0, Paint().Corners.Length);
        view.Owner.Position = new(11.9f, 0, 0);
        Assert.Equal(4, Paint().Corners.Length);
        view.Enabled = false;
        Assert.Equal(0, Paint().Corners.Length);
    }

    [Fact]
    public void AScreenTakesFewCallsAndNoMemory()
    {
        for (var i = 0; i < 300; i++)
        {
            // 20 columns and 15 rows, 1 and 0.6 apart. Scaled to 0.8 x 0.4, the pictures don't
            // touch, so they may share calls although texts come between them in the order.
            var at = new Vector3(i % 20 - 9.5f, i / 20 * 0.6f - 4.2f, 0);
            Show(new SpriteView(Picture()) { SortingOrder = 2 * i }, at).Owner.LocalScale = new(0.2f);
            if (i % 15 < 2) Show(new TextView("Gold " + i) { Size = 0.2f, SortingOrder = 2 * i + 1, Anchor = TextAnchor.MiddleCentre }, at);
        }
        Show(Weather.Snowfall());
        Assert.InRange(Paint().Calls.Length, 3, 6);
        // The screen has been painted once before this, so what is set up on the first paint
        // doesn't count.
        Assert.Equal(0, Garbage(() =>
        {
            Frames(1);
            Paint();
        }));
    }

    [Fact]
    public void ThingsThatOverlapKeepTheirOrderAcrossSheets()
    {
        var other = new Sheet("other");
        for (var i = 0; i < 3; i++)
        {
            Show(new SpriteView(Picture()) { SortingOrder = 2 * i }, at: new(i * 0.5f, 0, 0));
            Show(new SpriteView(Picture(other)) { SortingOrder = 2 * i + 1 }, at: new(i * 0.5f, 0, 0));
        }
        // It covers x -9 to -5 and the others -2 to 3, so it can join an earlier call of its
        // sheet, and no seventh call is needed.
        Show(new SpriteView(Picture()) { SortingOrder = 99 }, at: new(-7, 0, 0)); // touches none of them
        Assert.Equal(["test", "other", "test", "other", "test", "other"], Paint().Calls.ToArray().Select(c => c.Sheet!.Name));
    }

    [Fact]
    public void ASheetIsWholeOnceAllItsPixelsCount()
    {
        var sheet = new Sheet("signs");
        Show(new SpriteView(Picture(sheet))).Owner.LocalScale = new(0.05f); // two of its pixels in one of the screen's
        Paint();
        Assert.False(sheet.IsWhole);
        // Twice the size gives 200 screen pixels to a unit, as many as the scaled sprite has of
        // its own.
        Host.Size = (4000, 2000);
        Paint();
        Assert.True(sheet.IsWhole);
    }

    [Fact]
    public void MasksCutOffWhatLiesOutside()
    {
        var mask = new Mask { Area = new(0, -1, 4, 2) };
        Scenes.Add(new SceneObject("List", at: new(1, 0, 5), yaw: 0) { mask });
        var row = Show(new SpriteView(Picture()) { Mask = mask }, at: new(2, 0.5f, 0));
        // The row covers x 0 to 4 and y -0.5 to 1.5; the mask x 1 to 5 and y -1 to 1.
        var corners = Paint().Corners.ToArray();
        Assert.Equal((new(1, -0.5f, 0), new(4, 1, 0)), (Least(corners), Most(corners)));
        // The cut moves the place in the sheet along: one unit off the left is 10 pixels, from 100
        // to 110, and half a unit off the top is 5, from 220 to 215.
        Assert.Equal((new(110, 200), new(140, 215)), (corners.Select(c => c.At).Aggregate(Vector2.Min), corners.Select(c => c.At).Aggregate(Vector2.Max)));

        row.Owner.Position = new(3, 0, 0);
        // Here the row covers just what the mask does, so nothing is cut.
        Assert.Equal(4, Paint().Corners.Length);
        row.Owner.LocalRotation = Angles.Rotation(0, 0, 45);
        // Uncut, the turned row would reach about 2.1 up and down.
        Assert.All(Paint().Corners.ToArray(), c => Assert.InRange(c.Position.Y, -1.001f, 1.001f));
        row.Owner.Position = new(3, 4, 0);
        Assert.Equal(0, Paint().Corners.Length);
    }

    static Vector3 Least(Corner[] corners) => corners.Select(c => c.Position).Aggregate(Vector3.Min);
    static Vector3 Most(Corner[] corners) => corners.Select(c => c.Position).Aggregate(Vector3.Max);
}
