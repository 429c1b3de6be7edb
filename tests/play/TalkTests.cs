/*
 * Tests the dialog box in the Talk scene. One test walks into a talk, checks that the pause holds
 * it still, then goes through its 36 lines by key and tap, collecting the portrait of each. The
 * other hurries a line on while the box is still rising.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

public class TalkTests
{
    [Theory, Played]
    public void EveryLineShowsOneFaceAndGoesOnByKeyOrTapButNotUnderThePause(bool inWindow)
    {
        using var game = PlayedGame.Start("Talk", inWindow);
        var (talks, hub) = (DialogsManager.Instance, WorldGame.Instance);
        game.Wait(3);
        game.Hold(Keyboard.W, () => game.Until(() => talks.IsInDialog));
        game.Wait(0.3f);
        game.TakePicture("talk-puff");
        game.Wait(0.6f);
        game.TakePicture("talk-caption");
        game.Until(() => talks.DialogCount == 1);

        // Back opens the pause, the touch lands while it is open, and Back closes it again. The
        // count of lines must still be 1 afterwards.
        game.Press(Keyboard.Back);
        game.Touch(new(20, 20));
        game.Press(Keyboard.Back);
        game.Until(static () => UIManager.Instance.FrontPopup == null);
        Assert.Equal(1, talks.DialogCount);

        var faces = new HashSet<string>();
        // The limit of 36 ends the loop even if a line refuses to go on; its face would then
        // repeat and the count below would fall short.
        for (var i = 0; i < 36 && talks.LineOnScreen is { } line; i++)
        {
            game.Wait(0.5f);
            if ((int)line.DialogMood == (int)line.DialogPortraitType - 1) game.TakePicture($"talk-{line.DialogPortraitType}");
            if (i == 0) game.CheckLooks(talks.DialogCharGUI!, "talk-line");
            // Single fails if a line shows no portrait or two of them.
            faces.Add(Assert.Single(talks.DialogCharGUI!.GetAllBelow<SpriteView>(), static view => view.Sprite?.Sheet.Name.Contains("portraits") == true).Sprite!.Name);
            // As each line adds a new face, the count runs 1, 2, 3 and so on: odd ones go on by
            // touch, even ones by key.
            if (faces.Count % 2 == 0) game.Press(Keyboard.Space);
            else game.Touch(new(Screen.Width / 2, Screen.Height - 20));
        }
        Assert.Equal(36, faces.Count);
        game.Wait(0.4f);
        Assert.True(hub.HUD.IsShown() && hub.Cam.InputEnabled && !hub.OrvinNPC!.IsActive);
        game.TakePicture("talk-over");
        game.Hold(Keyboard.W, () =>
        {
            game.Wait(3);
            game.TakePicture("talk-running");
        });
    }

    [Fact]
    public void WhoeverTapsBeforeTheBoxHasRisenFindsTheNextLineInItsPlace()
    {
        using var game = PlayedGame.Start("Talk", inWindow: false);
        var talks = DialogsManager.Instance;
        game.Wait(1);
        talks.ShowDialog("Line 1", callerGO: null);
        game.Frames(4);
        Assert.False(IsThere());
        talks.NextDialog();
        game.Frames(4);
        Assert.True(IsThere());

        // A second talk must rise from the start again, so the hurry of the first one may not
        // linger.
        talks.EndAllDialog();
        game.Wait(1);
        talks.ShowDialog("Line 1", callerGO: null);
        game.Frames(4);
        Assert.False(IsThere());

        // In its place means that the box has no height left to travel and its words are fully
        // opaque.
        bool IsThere() => talks.DialogCharGUI!.Child("animation")!.LocalPosition.Y == 0 && ((IColoured)talks.DialogCharText!).Colour.A == 1;
    }
}
