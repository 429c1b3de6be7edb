/*
 * Compares the pose of two figures with a copy taken half a second earlier. The copy is needed
 * because an array changed in place would equal itself.
 */
using System.Numerics;
using Engine;

namespace Tests;

public class FriselTests
{
    [Theory, Played]
    public void EveryoneBreathes(bool inWindow)
    {
        using var game = PlayedGame.Start("Frisel", inWindow);
        foreach (var name in (string[])["Jory", "Frisel beast"])
        {
            var figure = game.Find(name).GetBelow<ModelView>()!;
            Matrix4x4[] before = [.. figure.Pose!];
            game.Wait(0.5f);
            Assert.NotEqual(before, figure.Pose);
        }
        game.TakePicture("frisel");
    }
}
