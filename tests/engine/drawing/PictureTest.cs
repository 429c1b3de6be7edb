/*
 * Gives tests a small lit scene, drawn in a real window, and ways to measure what comes out. A
 * test calls Show first, since the game and the main camera exist only after it. Look then tells
 * colours by place in the world, and Triangles tells what a frame costs.
 */
using System.Numerics;
using Engine;

namespace Tests;

/// <summary>A pale floor in a window, seen from the south, to put things on and look at them.</summary>
public abstract class PictureTest : IDisposable
{
    PlayedGame? game;

    protected PlayedGame Played => game!;
    protected static Camera Eye => Camera.Main!;

    /// <summary>
    /// The model reaches 0.5 from its middle, so a half of 0.3 becomes a scale of 0.6 and reaches
    /// 0.3.
    /// </summary>
    protected static SceneObject Block(string name, Vector3 at, float half = 0.5f) =>
        new(name, at, scale: new(2 * half)) { new ModelView(new("test-box")) };

    protected void Show(params SceneObject[] things)
    {
        Assert.SkipWhen(PlayedAttribute.NoScreen != null, PlayedAttribute.NoScreen ?? "");
        Models.Add(Blocks.Box("test-box", new(0.5f)));
        Models.Add(Blocks.Box("test-floor", new(40, 0.1f, 40)));
        Scenes.Register("Picture", () =>
        [
            new("Camera", at: new(0, 5, -7), angles: new(35, 0, 0)) { new Camera() },
            new("Air") { new Air { HasFog = false } },
            new("Sun", angles: new(50, 90, 0)) { new Sun { Strength = 1.2f } },
            new("Floor", at: new(0, -0.1f, 0), tag: "Snow") { new ModelView(new("test-floor")), new BoxCollider { Size = new(80, 0.2f, 80) } },
            .. things,
        ]);
        game = PlayedGame.Start("Picture", inWindow: true);
    }

    /// <summary>Draws a picture, and tells its colour at any point of the world.</summary>
    protected static Func<Vector3, Colour> Look()
    {
        var picture = Drawing.Look();
        // The picture stays as taken, but the camera is asked at each call, so read the colours
        // before moving it.
        return place => picture.At(Eye.ToScreen(place).X, Eye.ToScreen(place).Y);
    }

    protected static int Triangles()
    {
        Drawing.DrawFrame();
        return DrawList.Triangles;
    }

    public void Dispose()
    {
        // There is no game if Show skipped the test.
        game?.Dispose();
        GC.SuppressFinalize(this);
    }
}
