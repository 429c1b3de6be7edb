/*
 * Moves the hero under a map camera that looks straight down, and checks where on the screen he
 * then appears.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

public class MinimapCameraTests
{
    [Fact]
    public void ItShowsTheHeroInTheMiddleOfItsCorner()
    {
        using var game = PlayedGame.Start("Yard", inWindow: false);
        var camera = new Camera();
        Scenes.Add(new("Map camera", at: new(0, 40, 0), angles: new(90, 0, 0)) { camera, new UIMinimap() });
        var hero = WorldGame.Instance.Player.Owner;
        hero.Position = new(12, 0, -7);
        game.Frames(3);

        var pixel = camera.ToScreen(hero.Position);
        // On a screen of 1280 by 720 this is (1210, 632.5), with half a pixel of tolerance.
        Assert.Equal(0, Vector2.Distance(new(Screen.Width - 70, Screen.Height - 87.5f), new(pixel.X, pixel.Y)), 0.5f);
        Assert.Equal(40, camera.Owner.Position.Y);
    }
}
