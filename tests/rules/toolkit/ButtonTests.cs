/*
 * Buttons are driven by simulated fingers and keys and judged by their state and by the messages
 * they send. News returns what was heard since its last call, so a bare News() throws away the
 * messages of the setup. Press, Slide, Lift and Tap take places in world units, while Pixel turns
 * such a place into the screen point that Host.Input wants. Input begun directly on the host takes
 * effect only when Frames runs.
 */
using System.Numerics;
using Engine;
using Wyrmbinder;

namespace Tests;

public class ButtonTests : ToolkitTest
{
    [Fact]
    public void ATapPressesAndReleases()
    {
        var button = Button();
        Assert.Equal("enabled", News());
        Press(0.4f);
        Assert.Equal((UIButton.StateType.Pressed, "pressed"), (button.State, News()));
        Lift();
        // A release over the button sends two messages, first "released" and then "out".
        Assert.Equal((UIButton.StateType.Normal, "released, out"), (button.State, News()));
    }

    /// <summary>
    /// The finger leaves the button in both cases, and only the place where it is lifted counts:
    /// back at 0 it is a full release, at 2 it is "released outside".
    /// </summary>
    [Theory]
    [InlineData(0, "pressed, released, out")]
    [InlineData(2, "pressed, released outside")]
    public void AFingerThatSlidesOffKeepsItsButtonUntilItIsLifted(float end, string expected)
    {
        var button = Button();
        News();
        Press(0);
        Slide(2);
        Assert.Equal(UIButton.StateType.Pressed, button.State);
        Slide(end);
        Lift();
        Assert.Equal((UIButton.StateType.Normal, expected), (button.State, News()));
    }

    [Fact]
    public void AButtonShowsTheLookOfItsState()
    {
        // Normal and hover share one object, so exactly one child should be active in each state,
        // whether or not the finger hovers.
        SceneObject plain = new("plain"), sunk = new("sunk", active: false), grey = new("grey", active: false);
        var button = new UIButton { normal = plain, onHover = plain, onPressed = sunk, disabled = grey };
        Root.Add(new SceneObject("Button", layer: Layers.Interface) { new FlatCollider(), button, plain, sunk, grey });
        string Shown() => string.Join(", ", button.Owner.Children.Where(c => c.IsActive));

        Assert.Equal("plain", Shown());
        Press(0);
        Assert.Equal("sunk", Shown());
        Lift();
        Assert.Equal("plain", Shown());
        button.State = UIButton.StateType.Disabled;
        Assert.Equal("grey", Shown());
        Tap(0);
        Assert.Equal("grey", Shown());
    }

    /// <summary>
    /// By default the first signal in a frame silences the same signal of later buttons. The second
    /// button therefore changes its state without saying "pressed" or "released", though its "out"
    /// still comes. The third has both flags off and is heard in the same frame.
    /// </summary>
    [Fact]
    public void TwoFingersAtOnceSignalOneButtonUnlessItIsMadeForSeveral()
    {
        UIButton first = Button("first", new(-1, 0, 0)), second = Button("second", new(1, 0, 0)), third = Button("third", new(0, 2, 0));
        third.shouldDisablePressSignal = third.shouldDisableReleaseSignal = false;
        News();
        Host.Input.Finger(0).Begin(Pixel(-1));
        Host.Input.Finger(1).Begin(Pixel(1));
        Host.Input.Finger(2).Begin(Pixel(0, 2));
        Frames(1);
        Assert.Equal("first pressed, third pressed", News());
        Assert.Equal(UIButton.StateType.Pressed, second.State);
        // The three fingers end before one shared frame, so that the releases compete as the
        // presses did.
        for (var finger = 0; finger < 3; finger++) Host.Input.Finger(finger).End();
        Frames(1);
        Assert.Equal("first released, first out, second out, third released, third out", News());
    }

    /// <summary>
    /// The layer is compared before the depth. "near" beats "far" at equal layer 1 because its z is
    /// 0 and not 2, and "over all" later wins from z 3 because its layer is 2.
    /// </summary>
    [Fact]
    public void OfTwoButtonsTheHigherLayerIsPressedAndOfEqualOnesTheNearer()
    {
        Button("far", new(0, 0, 2), layer: 1);
        Button("near", layer: 1);
        Button("behind");
        News();
        Tap(0);
        Assert.Equal("near pressed, near released, near out", News());
        Button("over all", new(0, 0, 3), layer: 2);
        Frames(30);
        Press(0);
        // The new button's "enabled" is still in the news, as nothing has read it since the button
        // was made.
        Assert.Equal("over all enabled, over all pressed", News());
    }

    /// <summary>
    /// A tap at 0.55 just misses and one at 0.45 hits. The miss must not start a delay that would
    /// swallow the second tap ten frames later.
    /// </summary>
    [Fact]
    public void WhoHasMissedAButtonByAHairMayTryAgainAtOnce()
    {
        Button();
        Frames(60);
        News();
        Tap(0.55f);
        Frames(10);
        Tap(0.45f);
        Assert.Equal("pressed, released, out", News());
    }

    [Fact]
    public void AButtonThatAppearsOverAHeldOneTakesTheFinger()
    {
        Button("old");
        Press(0.3f);
        Button("new", layer: 1);
        // This drops the messages up to here, so that the next frame alone shows the finger
        // changing hands without being lifted.
        News();
        Frames(1);
        Assert.Equal("old released outside, new pressed", News());
        Lift();
        Assert.Equal("new released, new out", News());
    }

    /// <summary>
    /// Disabling from within a message cuts off what would have followed: after "pressed" there is
    /// no release, and after "released" there is no "out".
    /// </summary>
    [Theory]
    [InlineData("pressed", "pressed, disabled")]
    [InlineData("released", "pressed, released, disabled")]
    public void AListenerMayDisableTheButton(string when, string expected)
    {
        // The variable must exist before the lambda that captures it, and it is used only once the
        // awaited message comes.
        UIButton? button = null;
        button = Button(does: what => { if (what == when) button!.State = UIButton.StateType.Disabled; });
        News();
        Tap(0);
        Assert.Equal((UIButton.StateType.Disabled, expected), (button.State, News()));
        Tap(0);
        Assert.Equal("", News());
    }

    /// <summary>
    /// Setting the same state again inside its own message must neither recurse nor send "disabled"
    /// twice.
    /// </summary>
    [Fact]
    public void AListenerMaySetTheStateThatIsComingAnyway()
    {
        UIButton? button = null;
        button = Button(does: what => { if (what == "disabled") button!.State = UIButton.StateType.Disabled; });
        News();
        button.State = UIButton.StateType.Disabled;
        Assert.Equal("disabled", News());
    }

    /// <summary>
    /// While hidden the button stays silent, even when the finger is lifted. The "released outside"
    /// it owes is heard only after it is shown again, before the messages of the next tap.
    /// </summary>
    [Fact]
    public void AHiddenButtonIsTakenFromItsFinger()
    {
        var button = Button();
        Press(0);
        button.Owner.SetActive(false);
        News();
        Lift();
        Assert.Equal("", News());
        button.Owner.SetActive(true);
        Assert.Equal(UIButton.StateType.Normal, button.State);
        Frames(30);
        Tap(0);
        Assert.Equal("released outside, pressed, released, out", News());
    }

    /// <summary>
    /// Disabled inputs freeze the button as it was: neither the lift nor the whole tap is noticed.
    /// In the first frame after they return, the missing finger is found and the button lets go
    /// with "released outside", so no click is counted.
    /// </summary>
    [Fact]
    public void AFingerLiftedWhileInputsAreDisabledLetsGoLater()
    {
        var button = Button();
        News();
        Press(0);
        Manager.disableInputs = true;
        Lift();
        Tap(0);
        Assert.Equal((UIButton.StateType.Pressed, "pressed"), (button.State, News()));
        Manager.disableInputs = false;
        Frames(1);
        Assert.Equal((UIButton.StateType.Normal, "released outside"), (button.State, News()));
        Tap(0);
        Assert.Equal("pressed, released, out", News());
    }

    [Fact]
    public void WhenTheWindowLosesTheFocusNothingStaysPressed()
    {
        Button();
        Press(0);
        News();
        Host.Focus = false;
        Frames(1);
        Assert.Equal("released outside", News());
    }

    /// <summary>
    /// The scroll area reaches from -1 to 1. The point at -1.1 lies on the lower button but outside
    /// the area, while 0.9 lies on the upper button and inside it.
    /// </summary>
    [Fact]
    public void WhatAListHidesCannotBePressed()
    {
        var list = new SceneObject("List", layer: Layers.Interface) { new UIScroller { ScrollArea = new(-1, -1, 2, 2) } };
        Root.Add(list);
        Button("seen", new(0, 0.8f, 0), under: list);
        Button("hidden", new(0, -1.3f, 0), under: list);
        News();
        Assert.False(Manager.IsButtonUnder(Pixel(0, -1.1f)));
        Assert.True(Manager.IsButtonUnder(Pixel(0, 0.9f)));
    }

    [Fact]
    public void AKeyHoldsAButtonLikeAFinger()
    {
        var button = Button("shield", new(2, 0, 0));
        News();
        // The key is tied to a place and not to a button, so whatever lies at that point is held.
        Keyboard.Space.HoldsButton(() => Pixel(2));
        Host.Input.Key(Keyboard.Space).Begin();
        Frames(2);
        Assert.Equal((UIButton.StateType.Pressed, "shield pressed"), (button.State, News()));
        Host.Input.Key(Keyboard.Space).End();
        Frames(2);
        Assert.Equal("shield released, shield out", News());
    }

    /// <summary>
    /// The colour component sits beside the button and reaches the text in a child object; each
    /// change must show at once, without further frames.
    /// </summary>
    [Fact]
    public void TheTextInAButtonTakesTheColourOfItsState()
    {
        var text = new UITextField();
        var button = new UIButton();
        Root.Add(new SceneObject("Button", layer: Layers.Interface)
        {
            new FlatCollider(), button, new UIButtonTextColor { normal = 0x111111, onPressed = 0x222222, disabled = 0x333333 },
            new SceneObject("Text") { text },
        });
        Assert.Equal((Colour)0x111111, text.color);
        Press(0);
        Assert.Equal((Colour)0x222222, text.color);
        Lift();
        Assert.Equal((Colour)0x111111, text.color);
        button.State = UIButton.StateType.Disabled;
        Assert.Equal((Colour)0x333333, text.color);
    }
}
