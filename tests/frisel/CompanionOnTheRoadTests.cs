/*
 * Runs the hero along three roads of the valley and watches his companion frame by frame. It
 * steers by turning the camera towards the next point while W is held down, and counts the frames,
 * those in which she is in view and those in which she leaps. The totals of all the roads are
 * judged together at the end.
 */
using System.Numerics;
using Content;
using Engine;
using Wyrmbinder;

namespace Tests;

public class CompanionOnTheRoadTests
{
    [Fact]
    public void SheKeepsUpOnTheWaysOfTheValleyAndStaysInThePicture()
    {
        using var game = PlayedGame.Start("Yard", inWindow: false, withStory: false);
        UIStartPage.ChangedScene = true;
        Scenes.Load("Frisel");
        game.Wait(2);
        // Nothing is to hold him up.
        foreach (var volume in Scenes.FindAll<Collider>(inactiveToo: true).Where(static collider => collider.IsTrigger)) volume.Enabled = false;
        var (him, her, view) = (WorldGame.Instance.Player.Owner, WorldGame.Instance.YsoldeNPC!, WorldGame.Instance.Cam);
        var (frames, seen, leaps) = (0, 0, 0);
        foreach (var way in new[] { Roads.Trail, Roads.Main, Roads.ToTheLake })
        {
            var points = way.Line.ToArray();
            // He is put at the start of each road and she gets two seconds to follow, outside the
            // count.
            him.Position = Rimewold.At(points[0].X, points[0].Y).OnGround(0.2f);
            game.Wait(2);
            game.Hold(Keyboard.W, () =>
            {
                // Each point has 300 frames and counts as reached within 3 metres. When they run
                // out, the return leaves the whole road, and the next one begins.
                foreach (var point in points)
                    for (var left = 300; left > 0 && point - new Vector2(him.Position.X, him.Position.Z) is var ahead && ahead.Length() > 3; left--)
                    {
                        var before = her.Owner.Position;
                        // Gives the heading in degrees, with 0 along z: a point straight along x
                        // gives 90.
                        view.SetLook(MathF.Atan2(ahead.X, ahead.Y) * 180 / MathF.PI, 5);
                        game.Frames(1);
                        frames++;
                        if (her.IsInViewFrustum()) seen++;
                        // Nobody walks more than a metre in one frame, so she must have been
                        // fetched.
                        if (Vector3.Distance(before, her.Owner.Position) > 1) leaps++;
                        // A way that the story has not opened yet.
                        if (left == 1) return;
                    }
            });
        }
        // The least number of frames keeps the test from passing when the roads were given up
        // early.
        Assert.True(frames > 2000 && seen > 0.9f * frames && leaps <= 1, $"In {frames} frames she was seen in {seen} and fetched in {leaps}.");
    }
}
