/*
 * Checks the measures of sprites: their bounds in the world, parts of them, the table they are
 * stored in, and panels that stretch. Pixels turn into units through the sprite's pixels per unit,
 * mostly 10 here, and the pivot says which pixel lies on the owner's place.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class SpriteTests : FlatTest
{
    [Fact]
    public void BoundsFollowPivotScaleAndTurn()
    {
        var view = Show(new SpriteView(Picture()), at: new(1, 2, 3));
        // 4 x 2 units around (1, 2).
        Near((new(-1, 1, 3), new(3, 3, 3)), view.Bounds);

        view.Sprite = new("corner", Sheet, new(0, 0, 40, 20), pivot: default, 10);
        view.Owner.LocalScale = new(-0.5f, 2, 1);
        // Held at its corner, the sprite goes 4 x -0.5 = -2 along x and 2 x 2 = 4 up. The negative
        // scale turns it over, yet Min must stay the smaller.
        Near((new(-1, 2, 3), new(1, 6, 3)), view.Bounds);

        view.Owner.LocalRotation = Angles.Rotation(0, 0, 90);
        // A quarter turn makes x of -y and y of x: the 4 upwards now lead left, from 1 to -3.
        Near((new(-3, 0, 3), new(1, 2, 3)), view.Bounds);

        view.Sprite = new("trimmed", Sheet, new(0, 0, 10, 10), new(20, 20), 10, offset: new(30, 20));
        (view.Owner.LocalRotation, view.Owner.LocalScale) = (Quaternion.Identity, Vector3.One);
        // The offset less the pivot is (10, 0) pixels, so the trimmed piece begins one unit to the
        // right of its owner.
        Near((new(2, 2, 3), new(3, 3, 3)), view.Bounds);
    }

    [Fact]
    public void PartsLieInTheSameSheet()
    {
        var part = Picture().Part("part", new(10, 5, 20, 10));
        Assert.Equal((Sheet, new Area(110, 205, 20, 10)), (part.Sheet, part.Area));
        // A part doesn't keep the pivot of the whole, but is held at its own lower left corner.
        Assert.Equal(new Area(0, 0, 2, 1), part.Bounds);
    }

    [Fact]
    public void TheTableOfThePackKeepsEverything()
    {
        var written = new MemoryStream();
        var sprite = new Sprite("sword", Sheet, new(1, 2, 3, 4), new(5, 6), 7, new(8, 9));
        Sprites.Write(new(written), [Picture(), sprite]);
        written.Position = 0;
        var read = Sprites.Read(new(written));
        // Sprites of one sheet must share the object again after reading, not just its name.
        Assert.Same(read["sword"].Sheet, read["picture"].Sheet);
        Expect.All(("test", sprite.Area, sprite.Pivot, sprite.PixelsPerUnit, sprite.Offset),
            (read["sword"].Sheet.Name, read["sword"].Area, read["sword"].Pivot, read["sword"].PixelsPerUnit, read["sword"].Offset));
    }

    [Theory]
    [InlineData(4, 2, 3, 1)] // as large as the sprite: nothing stretches
    [InlineData(10, 6, 9, 5)]
    [InlineData(1, 2, 0, 1)] // too narrow: the right edge lies over the left one
    public void PanelsStretchBetweenTheirBorders(float width, float height, float right, float top)
    {
        // The core leaves 10 pixels on each side, so borders of 1 unit, and has no height. The
        // right border therefore begins at the width less 1: at 9 for a width of 10, and at 0 for
        // a width of 1.
        Show(new NineSliceView(Picture()) { Core = new(10, 10, 20, 0), Width = width, Height = height, Pivot = new(1, 1) });
        // Adding the pivot back makes the panel's lower left corner the origin.
        var places = Paint().Corners.ToArray().Select(c => (c.Position + new Vector3(1, 1, 0), c.At)).ToHashSet();
        Assert.Contains((new(0, 0, 0), new(100, 200)), places);
        Assert.Contains((new(1, 1, 0), new(110, 210)), places);
        Assert.Contains((new(right, top, 0), new(130, 210)), places);
        Assert.Contains((new(width, height, 0), new(140, 220)), places);
    }
}
