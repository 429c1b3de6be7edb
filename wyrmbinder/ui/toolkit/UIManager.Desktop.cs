using System.Numerics;
using Engine;

namespace Wyrmbinder;

// What a desktop has beyond fingers: keys for the main button, and a mouse that points before it presses.
public sealed partial class UIManager
{
    UIButton? buttonUnderKey, buttonUnderMouse;

    /// <summary>Shows what a key would press.</summary>
    public UIChoice? Choice;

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
        // Something that opened over the button takes the key from it.
        if (buttonUnderKey is { IsOn: true, State: UIButton.StateType.Pressed } covered && !IsInReach(covered))
            covered.State = UIButton.StateType.Normal;
        if (buttonUnderKey is not { IsOn: true, State: UIButton.StateType.Pressed } held)
        {
            buttonUnderKey = null;
            if (!Keyboard.Enter.WentDown && !Keyboard.Space.WentDown) return;
            if (ButtonForKey() is not { } button || !IsMeant(button, keys)) return;
            NotePress(button, keys);
            buttonUnderKey = button;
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

    UIButton? ButtonForKey() => chosen ?? FrontMainButton();

    UIButton? FrontMainButton() => FindMainButton() is { Button: { State: UIButton.StateType.Normal } button } ? button : null;

    /// <summary>The latest of those in front. In a list it is the topmost that is seen.</summary>
    UIMainButton? FindMainButton()
    {
        UIMainButton? front = null;
        foreach (var main in MainButtons)
            if (IsInReach(main.Button) && (front == null || Rank(main).CompareTo(Rank(front)) >= 0)) front = main;
        return front;

        static (int, bool, float) Rank(UIMainButton main) =>
            (main.Button.inputLayer, !main.IsWayOut, ListOf(main.Button) == null ? 0 : main.Owner.Position.Y);
    }

    // A button as large as the screen has others on it, and its middle may lie under one of its own kin.
    bool IsInReach(UIButton button) => button.State != UIButton.StateType.Disabled
        && ListOf(button)?.Shows(button.Owner.Position) != false
        && ButtonAt(button.Owner.Position) is { } top
        && (top.inputLayer <= button.inputLayer || top.Owner.Parent == button.Owner.Parent);

    UIButton? ButtonAt(Vector3 place) => UICamera is { } camera ? GetButton(camera.ToScreen(place).AsVector2()) : null;

    static UIScroller? ListOf(UIButton button) => button.Owner.GetComponentInParents<UIScroller>();

    void FollowMouse()
    {
        var isChoosing = isOnKeys && menu != null;
        var under = isChoosing ? buttonUnderKey.OrNone() ?? ButtonForKey() : ButtonUnderMouse();
        Choice?.Surround(isChoosing && under?.normal != null ? under : null);
        if (under == buttonUnderMouse) return;
        buttonUnderMouse.OrNone()?.IsUnderMouse = false;
        under?.IsUnderMouse = true;
        buttonUnderMouse = under;
    }

    UIButton? ButtonUnderMouse()
    {
        var under = !IsLocked && Mouse.Position is { } at ? GetButton(at) : null;
        // A veil takes touches too, but there is nothing in it to be pressed.
        if (under is { normal: null } && under.Get<UIMainButton>() == null) under = null;
        if (under != null) Mouse.ShowHand();
        return under;
    }
}
