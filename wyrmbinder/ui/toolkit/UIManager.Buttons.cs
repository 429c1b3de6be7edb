using System.Numerics;
using Engine;

namespace Wyrmbinder;

// Which finger holds which button.
public sealed partial class UIManager
{
    const int Fingers = 4;

    readonly FlatCollider[] buttonsBuffer = new FlatCollider[16];
    readonly UIButton?[] buttonUnderFinger = new UIButton?[Fingers];
    // What fingers did while nobody listened to them.
    readonly bool[] wasMissed = new bool[Fingers];

    /// <summary>The button that a finger at a place of the screen would press.</summary>
    public UIButton? GetButton(Vector2 screenPos)
    {
        // A page that gives way to a talk waits above the screen, with all its keys.
        if (screenPos.X < 0 || screenPos.Y < 0 || screenPos.X > Screen.Width || screenPos.Y > Screen.Height) return null;
        var point = ScreenToWorld(new(screenPos, 0));
        var count = FlatCollider.At(new(point.X, point.Y), uiLayers, buttonsBuffer);
        UIButton? top = null;
        for (var i = 0; i < count; i++)
            if (buttonsBuffer[i].Get<UIButton>() is { IsOn: true } button && (top == null || button.inputLayer > top.inputLayer)
                && (button.Owner.GetComponentInParents<UIScroller>()?.Shows(point) ?? true))
                top = button;
        return top;
    }

    public UIButton? GetFirstButtonUnder(Vector2 screenPos) => GetButton(screenPos);
    public bool IsButtonUnder(Vector2 screenPos) => GetButton(screenPos) != null;

    public void UpdateButtons()
    {
        var touches = Touches.All;
        if (IsLocked)
        {
            for (var i = 0; i < touches.Count; i++)
                wasMissed[touches[i].Finger] |= touches[i].Phase is not (TouchPhase.Moved or TouchPhase.Stationary);
            return;
        }
        for (var finger = 0; finger < Fingers; finger++)
        {
            if (wasMissed[finger]) LetGo(finger);
            wasMissed[finger] = false;
        }
        for (var i = 0; i < touches.Count; i++)
        {
            heard = fingers[touches[i].Finger];
            Follow(touches[i]);
        }
        FollowArrows();
        heard = keys;
        FollowKeys();
        heard = null;
        (UIButton.enablePressSignals, UIButton.enableReleaseSignals) = (true, true);
    }

    void Follow(in Touch touch)
    {
        ref var held = ref buttonUnderFinger[touch.Finger];
        if (held is not { Owner.IsActive: true, State: not UIButton.StateType.Disabled }) held = null;
        switch (touch.Phase)
        {
            case TouchPhase.Began:
                if (GetButton(touch.Position) is { } under && IsMeant(under, fingers[touch.Finger])
                    && !IsBehindDraggedList(under, touch.Finger))
                    Press(under, touch);
                CloseGates();
                break;
            case TouchPhase.Moved or TouchPhase.Stationary:
                // Something that opened over the button takes the finger. What was held is not meant any more.
                if (held != null && GetButton(touch.Position) is { } above && above.inputLayer > held.inputLayer
                    && above.Contains(ScreenToWorld(new(held.mouseOrTouchPosition, 0))))
                {
                    held.mouseOrTouchPosition = touch.Position;
                    LetGo(touch.Finger);
                    Press(above, touch);
                    CloseGates();
                }
                break;
            case TouchPhase.Ended:
                if (held != null) Release(held, touch);
                buttonUnderFinger[touch.Finger] = null;
                CloseGates();
                break;
            case TouchPhase.Cancelled:
                if (held != null) held.mouseOrTouchPosition = touch.Position;
                LetGo(touch.Finger);
                CloseGates();
                break;
        }
    }

    void Press(UIButton button, in Touch touch)
    {
        NotePress(button, fingers[touch.Finger]);
        buttonUnderFinger[touch.Finger] = button;
        (button.mouseOrTouchPosition, button.touchFingerId) = (touch.Position, touch.Finger);
        button.State = UIButton.StateType.Pressed;
    }

    void Release(UIButton button, in Touch touch)
    {
        button.mouseOrTouchPosition = touch.Position;
        Release(button, onIt: button.Contains(ScreenToWorld(new(touch.Position, 0))));
    }

    /// <summary>Presses it and lets it go in one.</summary>
    internal static void Click(UIButton button)
    {
        button.State = UIButton.StateType.Pressed;
        if (button.State == UIButton.StateType.Pressed) Release(button, onIt: true);
    }

    static void Release(UIButton button, bool onIt)
    {
        button.State = onIt ? UIButton.StateType.MouseOver : UIButton.StateType.Normal;
        if (button.State != UIButton.StateType.Disabled) button.State = UIButton.StateType.Normal;
    }

    /// <summary>Takes the button from a finger that holds one. To the button that is a release elsewhere.</summary>
    void LetGo(int finger)
    {
        var held = buttonUnderFinger[finger].OrNone();
        buttonUnderFinger[finger] = null;
        if (held != null && held.State != UIButton.StateType.Disabled) held.State = UIButton.StateType.Normal;
    }

    bool IsBehindDraggedList(UIButton button, int finger) =>
        scrollerUnderFinger[finger] is { IsDragging: true } scroller && button.inputLayer < scroller.InputLayer;

    static void CloseGates() => (UIButton.enablePressSignals, UIButton.enableReleaseSignals) = (false, false);
}
