/*
 * Draws one scene at each quality step and judges it by the colours at known places in the world.
 * Camera.ToScreen turns such a place into a point of the picture. Each round first checks the
 * boxes and the floor, then moves the red box away and looks again at where its shadow fell. The
 * last part, after the loop, looks through a half-clear box at the quality step the loop ended
 * with.
 */
using System.Numerics;
using Engine;

namespace Tests;

/// <summary>Looks at real pictures, so these need a window.</summary>
public class PictureTests
{
    static readonly Vector3 left = new(-1.5f, 1, 0), right = new(1.5f, 1, 0);

    [Fact]
    public void ShowTheWorldAsItIs()
    {
        Assert.SkipWhen(PlayedAttribute.NoScreen != null, PlayedAttribute.NoScreen ?? "");
        Models.Add(Blocks.Box("test-box", new(0.5f)));
        Models.Add(Blocks.Box("test-floor", new(40, 0.1f, 40)));
        Scenes.Register("Boxes", () =>
        [
            new("Camera", at: new(0, 3, -8)) { new Camera() },
            new("Sun") { LocalAngles = new(50, 60, 0) },
            new("Floor") { new ModelView(new("test-floor")) },
            new("Red", at: left) { new ModelView(new("test-box")) { Tint = 0xFF2010 } },
            new("Green", at: right) { new ModelView(new("test-box")) { Tint = 0x10C020 } },
            new("Unseen", at: new(0, 1, -3), layer: 5) { new ModelView(new("test-box")) { Tint = 0x000000 } },
        ]);
        var before = Quality.Current;
        using var game = PlayedGame.Start("Boxes", inWindow: true);
        game.Find("Sun").Add(new Sun());
        var camera = Camera.Main!;
        camera.Layers = ~(1u << 5);
        camera.Owner.LookAt(new(0, 1, 0));
        foreach (var quality in Quality.Steps)
        {
            Quality.Current = quality;
            var red = game.Find("Red");
            // The round before left the red box at z 12, so it has to come back before its colour
            // and shadow are checked.
            red.Position = left;
            game.Wait(0.1f);
            var picture = Drawing.Look();
            // It reads the variable, so once a new picture is put there the same call tells of the
            // new one.
            Colour At(Vector3 place) => picture.At(camera.ToScreen(place).X, camera.ToScreen(place).Y);

            Assert.True(At(left) is { R: > 0.5f, G: < 0.5f }, $"{quality.Name}: red is {At(left)}");
            Assert.True(At(right) is { G: > 0.5f, R: < 0.5f }, $"{quality.Name}: green is {At(right)}");
            Assert.True(At(new(0, 1, 0)).R > 0.5f, $"{quality.Name}: what is on another layer hides the floor");

            // The sun shines from the left, down to the right.
            var shadow = new Vector3(-0.75f, 0.1f, 0.4f);
            // The light comes down at 50 degrees, turned 60 to the right. While it falls 0.9 from
            // the red box's middle to the floor's top at 0.1, it goes about 0.65 right and 0.38
            // back, which ends close to this place.
            var shaded = At(shadow).R;
            red.Position = left with { Z = 12 };
            game.Wait(0.1f);
            picture = Drawing.Look();
            Assert.True(At(shadow).R > shaded + 0.05f, $"{quality.Name}: the floor is {shaded} in the shadow and {At(shadow).R} without it");
        }

        // Through a pane one sees what is behind it.
        var pane = game.Find("Green").Get<ModelView>()!;
        // One and a half times as far along the line from the eye through the green box, at (2.25,
        // 0, 4), so the one covers the other.
        game.Find("Red").Position = camera.Owner.Position + (right - camera.Owner.Position) * 1.5f;
        pane.Tint = pane.Tint.WithAlpha(0.3f);
        game.Wait(0.1f);
        var through = Drawing.Look().At(camera.ToScreen(right).X, camera.ToScreen(right).Y);
        // The pane's own tint has hardly any red, so this much must come from behind it.
        Assert.True(through.R > 0.45f, $"behind the pane is {through}");
        Quality.Current = before;
    }
}
