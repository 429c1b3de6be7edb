/*
 * Paints small portraits and reads single pixels back through At, then lays portraits out on
 * sheets and checks that each sprite finds its own picture. Pictures count their rows from the top
 * and sprite areas from the bottom, so looking up a sprite on its sheet has to turn y round.
 */
using System.Numerics;
using Engine;
using Workshop;

namespace Tests;

public class PortraitTests
{
    static Portrait Ball(string name, uint colour, int width, int height) =>
        new(name, s => s.Ball("root", default, 1, colour)) { Pixels = (width, height), ShownAt = height / 2 };

    [Fact]
    public void ABallIsLitFromAboveLeftAndHasADarkLineAroundIt()
    {
        var portrait = Ball("ball", 0x808080, 256, 256);
        var picture = Painter.Paint(portrait, portrait.Describe());
        Assert.Equal(0, At(picture, 8, 8).W);
        Assert.Equal(1, At(picture, 128, 128).W);
        // The two points lie opposite each other, 40 across and 56 up or down from the centre, so
        // it is the light that tells them apart.
        Assert.True(At(picture, 88, 72).X > At(picture, 168, 184).X + 0.3f);
        Assert.True(At(picture, 8, 128) is { W: > 0.5f, X: < 0.2f });
    }

    [Fact]
    public void AFaceLooksOutOfARing()
    {
        var wall = new Portrait("wall", s => s.Box("root", default, new(9, 9, 1), 0, 0x808080)) { Pitch = 0, Yaw = 0, Height = 2, Middle = default(Vector3), Pixels = (64, 64), IsInRing = true };
        var picture = Painter.Paint(wall, wall.Describe());
        // The wall fills the whole picture. The ring cuts away its lower corners, while the upper
        // one stays.
        Expect.All((1, 1, 0, 0), (At(picture, 2, 2).W, At(picture, 32, 50).W, At(picture, 2, 61).W, At(picture, 61, 61).W));
    }

    [Fact]
    public void EachSpriteOfASheetShowsItsPortrait()
    {
        Portrait[] portraits = [Ball("red", 0xFF0000, 32, 32), Ball("green", 0x00FF00, 96, 48), Ball("blue", 0x0000FF, 16, 16)];
        var layout = SheetLayout.Of(portraits).Single();
        // The pictures have to come in the layout's own order, which need not be that of the
        // array.
        var sheet = layout.Assemble(layout.Portraits.Select(p => Painter.Paint(p, p.Describe()).Pixels));
        var seen = layout.Sprites.ToDictionary(s => s.Name, s => At(sheet, (int)s.Area.Centre.X, sheet.Height - 1 - (int)s.Area.Centre.Y));
        Assert.True(seen["red"].X > 2 * seen["red"].Y && seen["green"].Y > 2 * seen["green"].Z && seen["blue"].Z > 2 * seen["blue"].X);
        Assert.All(layout.Sprites, s => Assert.Equal(200, s.PixelsPerUnit));
    }

    [Fact]
    public void AFullSheetGoesOnInAnotherOne()
    {
        // A sheet of 2048 by 2048 has the area of 64 such pictures, and yet 60 are expected to
        // need a second one.
        var sheets = SheetLayout.Of(Enumerable.Range(0, 60).Select(i => Ball($"{i}", 0, 256, 256))).ToList();
        Assert.Equal(["interface", "interface-2"], sheets.Select(s => s.Sheet.Name));
        Assert.Equal(60, sheets.SelectMany(s => s.Sprites).DistinctBy(s => (s.Sheet, s.Area)).Count());
        Assert.All(sheets.SelectMany(s => s.Sprites), s => Assert.True(s.Area is { X: >= 0, Y: >= 0, Right: <= 2048, Top: <= 2048 }));
    }

    static Vector4 At(Picture picture, int x, int y)
    {
        // A pixel takes four bytes, row after row, and dividing by 255 brings them to between 0
        // and 1.
        var at = (y * picture.Width + x) * 4;
        return new Vector4(picture.Pixels[at], picture.Pixels[at + 1], picture.Pixels[at + 2], picture.Pixels[at + 3]) / 255;
    }
}
