/*
 * Checks that leaving out the world behind solid parts of the interface cannot be seen in the
 * picture. The same scene is drawn twice, with an opaque interface and with one that is barely
 * see-through, and both pictures are compared point by point. A plain disc, a masked one and a
 * stretched panel cover a block, all made from one soft-edged sprite.
 */
using System.Numerics;
using Engine;

namespace Tests;

/// <summary>The world is left out where the interface hides it.</summary>
public class CoverTests : PictureTest
{
    const int Layer = 5, Side = 200;

    [Fact]
    public void NobodySeesThatSomethingIsMissing()
    {
        var sprite = new Sprite("disc", new("disc", Disc()), new(0, 0, Side, Side), new(Side / 2f, Side / 2f), pixelsPerUnit: 50);
        // The mask is a circle of radius 1 within a disc of radius 2, so the world must still
        // appear where the sprite is solid but cut away.
        var mask = new Mask { Area = new(-1, -1, 2, 2), IsRound = true };
        var (disc, cut, panel) = (new SpriteView(sprite), new SpriteView(sprite) { Mask = mask },
            new NineSliceView(sprite) { Core = new(90, 90, 20, 20), Width = 7, Height = 3 });
        Show(Block("Block", default), new("Interface", at: new(0, 0, -10), layer: Layer)
        {
            new Camera { FlatHalfHeight = 5, Depth = 1, DrawsSky = false, Layers = 1 << Layer },
        },
        new("Disc", at: new(-5, 2, 0), layer: Layer) { disc }, new("Cut", at: new(5, 2, 0), layer: Layer) { mask, cut },
        new("Panel", at: new(-3, -4, 0), layer: Layer) { panel });
        // Keeps the world's camera from drawing the interface too, which the second camera lays
        // over its picture.
        Eye.Layers = ~(1u << Layer);
        Played.Wait(0.1f);

        var covered = Drawing.Look();
        // This much shines through, and so nothing may be left out.
        disc.Colour = cut.Colour = panel.Colour = new(1, 1, 1, 0.999f);
        var whole = Drawing.Look();
        for (var y = 2; y < Drawing.Height; y += 3)
            for (var x = 2; x < Drawing.Width; x += 3)
                Assert.True(Vector3.Distance(covered.At(x, y).Rgb, whole.At(x, y).Rgb) < 0.015f, $"{covered.At(x, y)} in place of {whole.At(x, y)} at {x}, {y}");
        // The sprite is 200 / 50 = 4 units wide, so its area is 16. The opaque part of the disc
        // has a radius of 88 / 50 = 1.76, and the largest square within it an area of 2 · 1.76² =
        // 6.2, about 0.39 of the whole.
        Assert.InRange(sprite.Solid!.Value.Width * sprite.Solid.Value.Height, 0.3 * 16, 0.5 * 16);
    }

    /// <summary>With a soft edge, as a button has.</summary>
    static Picture Disc()
    {
        var pixels = new byte[Side * Side * 4];
        for (var i = 0; i < Side * Side; i++)
        {
            // Measured from the middle of the pixel to the middle of the picture. Alpha is full up
            // to 88 pixels away and falls to 0 at 100; at 94 it is half, 127.
            var away = new Vector2(i % Side + 0.5f - Side / 2f, i / Side + 0.5f - Side / 2f).Length();
            (pixels[i * 4], pixels[i * 4 + 2], pixels[i * 4 + 3]) = (255, 90, (byte)(255 * Math.Clamp((Side / 2f - away) / 12, 0, 1)));
        }
        return new(Side, Side, pixels);
    }
}
