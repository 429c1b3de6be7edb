/*
 * Moves the mouse onto a button of the pause and off again, and checks the button's two looks and
 * the hand cursor.
 */
using System.Numerics;
using Wyrmbinder;

namespace Tests;

public class MouseOverTests : MenuTest
{
    [Fact]
    public void AButtonUnderTheMouseShowsItAndAVeilDoesNot()
    {
        Enter("Frisel");
        Manager.PushPopup("PausePopup");
        Seconds(0.5f);
        var button = Manager.FrontPopup!.Owner.GetBelow<UIMainButton>()!.Get<UIButton>()!;
        Host.Input.MoveMouse(Manager.UICamera!.ToScreen(button.Owner.Position).AsVector2());
        Frames(1);
        Expect.All((true, false, true), (button.onHover!.IsActive, button.normal!.IsActive, Host.Input.ShowsHand));
        // This corner is still covered by the popup's veil, which must not bring up the hand.
        Host.Input.MoveMouse(new(5, 5));
        Frames(1);
        Expect.All((false, true, false), (button.onHover.IsActive, button.normal.IsActive, Host.Input.ShowsHand));
    }
}
