using System.Numerics;
using Engine;

namespace Wyrmbinder;

// Which finger moves which list.
public sealed partial class UIManager
{
    /// <summary>
    /// How a finger moves its list: where it was before, its last step and its whole way in units, and how long it has rested.
    /// </summary>
    struct Drag
    {
        public Vector2 Before;
        public Vector2 Step, Way;
        public float Rest;
    }

    // So many pixels of the reference screen make a drag; less is a tap.
    const float DragBegins = 10;
    // A finger that has rested for longer throws nothing.
    const float LongestRest = 0.05f;

    readonly UIScroller?[] scrollerUnderFinger = new UIScroller?[Fingers];
    readonly Drag[] drags = new Drag[Fingers];

    public void UpdateScrollers()
    {
        var seconds = UITimeSource.DeltaTime;
        foreach (var scroller in scrollers)
            scroller.UpdateScroller(seconds, scroller.IsDragging && Array.IndexOf(scrollerUnderFinger, scroller) >= 0);

        for (var finger = 0; finger < Fingers; finger++)
            if (IsLocked || scrollerUnderFinger[finger] is { IsOn: false }) LetGoOfList(finger);
        var touches = Touches.All;
        for (var i = 0; i < touches.Count && !IsLocked; i++) MoveList(touches[i], seconds);
        if (Mouse.Wheel != 0 && !IsLocked && Mouse.Position is { } pointer) GetScroller(pointer)?.Turn(Mouse.Wheel);
    }

    /// <summary>The list that a finger at a place of the screen would move.</summary>
    public UIScroller? GetScroller(Vector2 screenPos)
    {
        var point = ScreenToWorld(new(screenPos, 0));
        var button = GetButton(screenPos);
        var listOfButton = button?.Owner.GetComponentInParents<UIScroller>();
        UIScroller? top = null;
        foreach (var scroller in scrollers)
            if ((scroller.ScrollX || scroller.ScrollY) && scroller.Shows(point)
                && (button == null || listOfButton == scroller || scroller.InputLayer > button.inputLayer)
                && (top == null || scroller.InputLayer > top.InputLayer))
                top = scroller;
        return top;
    }

    void MoveList(in Touch touch, float seconds)
    {
        ref var drag = ref drags[touch.Finger];
        if (touch.Phase == TouchPhase.Began)
        {
            drag = new() { Before = touch.Position };
            scrollerUnderFinger[touch.Finger] = GetScroller(touch.Position);
            if (scrollerUnderFinger[touch.Finger] is { } caught) caught.OffsetVelocity = default;
            return;
        }
        if (scrollerUnderFinger[touch.Finger] is not { } scroller) return;
        switch (touch.Phase)
        {
            case TouchPhase.Moved:
                Pull(scroller, touch, ref drag);
                break;
            case TouchPhase.Stationary:
                scroller.OffsetVelocity = default;
                drag.Rest += seconds;
                break;
            default:
                if (scroller.IsDragging && seconds > 0 && drag.Rest <= LongestRest) scroller.OffsetVelocity += drag.Step / seconds;
                var wasTapped = !scroller.IsDragging && touch.Phase == TouchPhase.Ended;
                LetGoOfList(touch.Finger);
                if (wasTapped) scroller.onClickEvent.Invoke(touch.Position);
                break;
        }
    }

    void Pull(UIScroller scroller, in Touch touch, ref Drag drag)
    {
        var (from, to) = (ScreenToWorld(new(drag.Before, 0)), ScreenToWorld(new(touch.Position, 0)));
        var step = (scroller.Owner.PointToLocal(to) - scroller.Owner.PointToLocal(from)).AsVector2();
        (drag.Before, drag.Step, drag.Way, drag.Rest) = (touch.Position, step, drag.Way + step, 0);
        if (scroller.IsDragging) scroller.Offset += step;
        else if (drag.Way.Length() > DragBegins / pixelsPerUnit)
        {
            scroller.IsDragging = true;
            LetGo(touch.Finger);
        }
    }

    void LetGoOfList(int finger)
    {
        if (scrollerUnderFinger[finger] is { } scroller) scroller.IsDragging = false;
        scrollerUnderFinger[finger] = null;
    }
}
