/*
 * Checks that components of the game cope when a clip, font, veil, template or manager they could
 * use is absent. The constructor adds a root with one popup that has no clips; the tests add other
 * incomplete objects and run a few frames. Some check a value or the logged errors, and some steps
 * only have to run through.
 */
using Engine;
using Wyrmbinder;

namespace Tests;

/// <summary>What a scene may leave out is not missed by what it has.</summary>
public class AbsentPartTests : ToolkitTest
{
    readonly UIRoot root = new();

    public AbsentPartTests() => Root.Add(new SceneObject("UI", tag: "UI")
    {
        root, new SceneObject("PlainPopup") { new UIPopup { pausesGame = false }, new UIAnimatedPopup() },
    });

    /// <summary>
    /// With no clip whose end could be awaited, opening and closing must still finish by
    /// themselves, and the popup must leave the manager's stack too.
    /// </summary>
    [Fact]
    public void APopupWithoutClipsOpensAndCloses()
    {
        root.OpenPopup("PlainPopup");
        Frames(5);
        Assert.True(root.IsOpen("PlainPopup"));
        root.ClosePopup("PlainPopup");
        Frames(5);
        Assert.False(root.ThereAreActivePopups());
        Assert.Null(Manager.FrontPopup);
    }

    [Fact]
    public void ANumberWithoutAFontIsNotSeen()
    {
        var number = new UIBitmapTextField { text = "12" };
        Root.Add(new SceneObject("Number") { number });
        Frames(2);
        // Changed after the first frames, so that both the first text and a later change are
        // handled without a font.
        number.text = "13";
        Frames(2);
        Assert.Equal(0, number.GetTextBounds().Width);
    }

    [Fact]
    public void AFaderWithoutAVeilLeavesThePictureAlone()
    {
        var fader = new UIFader();
        Root.Add(new SceneObject("Fader") { fader });
        root.FadeToBlack(0.1f);
        // 20 frames are well beyond the 0.1 s of the fade, so a fader without a veil must not
        // remain in its closing state.
        Frames(20);
        Assert.False(fader.IsClosing);
        root.FadeToTransparent(0.1f);
        Frames(20);
    }

    [Fact]
    public void APromptWithoutATemplateIsNamedAndLeftOut()
    {
        root.LaunchBlinkFlyer(default, 1, 1, 1, 1, 1, 1);
        // A single error that names the empty field is expected, and the request for many taps
        // must not be left on without a prompt to show it.
        Assert.Contains("BlinkFlyerPrefab", Assert.Single(Errors));
        Assert.False(root.AsksForManyTaps);
    }

    [Fact]
    public void APageMayEndWhileItIsLeft()
    {
        // The callback looks the page up by name, since the variable is not assigned yet while its
        // own initializer runs. The page is destroyed in the middle of the change, which must
        // still arrive at New.
        var page = new UIPage { onExit = { { Listen("", _ => Manager.GetPage("Old")!.Owner.Destroy()), "Left" } } };
        Root.Add(new SceneObject("Old") { page });
        Root.Add(new SceneObject("New") { new UIPage() });
        Manager.GoToPage("Old");
        Manager.GoToPage("New");
        Assert.Equal("New", Manager.ActivePageName);
    }

    /// <summary>
    /// Enumerating a pool gives what is in use, so a new one has to yield nothing rather than fail.
    /// </summary>
    [Fact]
    public void APoolThatWasNeverFilledHasNothingInUse() => Assert.Empty(new PoolCollection<UIFlyer>());

    [Fact]
    public void APieceOfTrackAndAModelStandWithoutTheirManagers()
    {
        var token = new Token { lengthOrRadius = 10, width = 4 };
        Scenes.Add(new SceneObject("Piece") { token, new BoxCollider() });
        var model = new ModelView();
        Scenes.Add(new SceneObject("Model") { model, new CullingFix() });
        Frames(2);
        Assert.True(model.Enabled);

        // The manager comes later, and the traveller has no track to count from.
        Scenes.Add(new SceneObject("Manager") { new TokensManager { tokensMask = Layers.Everything } });
        // Switching the token off and on repeats its enabling, this time with a manager in the
        // scene.
        token.Enabled = false;
        token.Enabled = true;
        new TrackBranch().PushBackToken(token);
        var traveller = new TrackData();
        Scenes.Add(new SceneObject("Traveller", at: new(0, 0, 4)) { traveller });
        Frames(2);
        // With no track to measure along, the position equals the traveller's z of 4.
        Assert.Equal(4, traveller.TrackPosition, 0.001f);
    }
}
