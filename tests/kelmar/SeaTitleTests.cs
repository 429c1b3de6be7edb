/*
 * Compares the poses of two title figures half a second apart, so a figure that stands still
 * fails.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class SeaTitleTests
{
    [Theory, Played]
    public void TheTwoOfTheTitleBreathe(bool inWindow)
    {
        using var game = PlayedGame.Start("Kelmar", inWindow);
        foreach (var name in (string[])["Jory", "Kelmar beast"])
        {
            var figure = game.Find(name).GetBelow<ModelView>()!;
            // The spread copies the matrices, so a pose updated in place cannot alter the earlier
            // one.
            Matrix4x4[] before = [.. figure.Pose!];
            game.Wait(0.5f);
            Assert.NotEqual(before, figure.Pose);
        }
        game.TakePicture("kelmar-title");
    }
}
