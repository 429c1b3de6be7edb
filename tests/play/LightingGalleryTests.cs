/*
 * Compares two spots of the Lighting scene as drawn in a window, then lets the scene run on for a
 * second picture.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class LightingGalleryTests
{
    [Fact]
    public void TheCourtIsDarkerUnderItsRoof()
    {
        Assert.SkipWhen(PlayedAttribute.NoScreen != null, PlayedAttribute.NoScreen ?? "");
        using var game = PlayedGame.Start("Lighting", inWindow: true);
        Quality.Current = Quality.Steps[^1];
        game.Frames(8, seconds: 0.08);
        game.TakePicture("lighting-at-rest");
        var picture = Drawing.Look();
        // Green stands for brightness here: the first spot must be darker than the second by more
        // than 0.15.
        float At(Vector3 place) => picture.At(Camera.Main!.ToScreen(place).X, Camera.Main.ToScreen(place).Y).G;
        Assert.True(At(new(3, 0, 5)) < At(new(0, 0, -2.5f)) - 0.15f);

        // 35 steps of 0.08 and one of 0.04 make 2.84 seconds after the first picture.
        game.Frames(35, seconds: 0.08);
        game.Frames(1, seconds: 0.04);
        game.TakePicture("lighting-swinging");
    }
}
