using System.Numerics;
using Engine;

namespace Wyrmbinder;

// What a desktop has beyond fingers: keys for the main button, and a mouse that points before it presses.
public sealed partial class UIManager
{
    UIButton? buttonUnderKey, buttonUnderMouse;

    /// <summary>Those that are shown, the latest last.</summary>
    internal List<UIMainButton> MainButtons { get; } = [];

    /// <summary>Where a finger would press a button, or nothing if another lies over it.</summary>
    internal Vector2? Reach(UIButton button)
    {
        if (UICamera is not { } camera) return null;
        var at = camera.ToScreen(button.Owner.Position).AsVector2();
        return GetButton(at) == button ? at : null;
    }

    void FollowKeys()
    {
        if (buttonUnderKey is not { IsOn: true, State: UIButton.StateType.Pressed } held)
        {
            buttonUnderKey = Keyboard.Enter.WentDown || Keyboard.Space.WentDown ? FrontMainButton() : null;
            if (buttonUnderKey == null) return;
            buttonUnderKey.touchFingerId = -1;
            buttonUnderKey.State = UIButton.StateType.Pressed;
            CloseGates();
        }
        else if (!Keyboard.Enter.IsDown && !Keyboard.Space.IsDown)
        {
            buttonUnderKey = null;
            Release(held, onIt: true);
            CloseGates();
        }
    }

    UIButton? FrontMainButton()
    {
        UIMainButton? front = null;
        foreach (var main in MainButtons)
            if (main.Button is { } button && IsInReach(button) && (front == null || Rank(main).CompareTo(Rank(front)) >= 0)) front = main;
        return front is { Button.State: UIButton.StateType.Normal } && front.Hears() ? front.Button : null;

        static (int, bool) Rank(UIMainButton main) => (main.Button!.inputLayer, !main.IsWayOut);
    }

    // A button as large as the screen has others on it, and its middle may lie under one of its own kin.
    bool IsInReach(UIButton button) => button.State != UIButton.StateType.Disabled && UICamera is { } camera
        && GetButton(camera.ToScreen(button.Owner.Position).AsVector2()) is { } top
        && (top.inputLayer <= button.inputLayer || top.Owner.Parent == button.Owner.Parent);

    void FollowMouse()
    {
        var under = !IsLocked && Mouse.Position is { } at ? GetButton(at) : null;
        // A veil takes touches too, but there is nothing in it to be pressed.
        if (under is { normal: null } && under.Get<UIMainButton>() == null) under = null;
        if (under != null) Mouse.ShowHand();
        if (under == buttonUnderMouse) return;
        buttonUnderMouse.OrNone()?.IsUnderMouse = false;
        under?.IsUnderMouse = true;
        buttonUnderMouse = under;
    }
}
