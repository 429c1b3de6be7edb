using System.Numerics;
using Engine;

namespace Wyrmbinder;

// Where nobody is steered by them, the arrow keys choose among the buttons and move the lists. Enter and Space press what is chosen.
public sealed partial class UIManager
{
    const float UntilRepeat = 0.4f, BetweenRepeats = 0.12f;

    static readonly (Keyboard Key, Vector2 Way)[] arrows =
        [(Keyboard.Up, Vector2.UnitY), (Keyboard.Down, -Vector2.UnitY), (Keyboard.Left, -Vector2.UnitX), (Keyboard.Right, Vector2.UnitX)];

    UIButton? chosen;
    SceneObject? menu;
    // Where the last one was, also if it has gone since.
    Vector2? chosenAt, pointerBefore;
    // The list has to move first.
    Vector2? wayAfterScroll;
    // Not one that was steering when the menu came.
    Keyboard? held;
    double nextRepeat;

    void FollowArrows()
    {
        KeepChoice();
        if (menu == null) return;
        if (wayAfterScroll is { } waiting) GoOnAfterScroll(waiting);
        if (ReadArrows() is { } way) Go(way);
    }

    /// <summary>As long as the same menu is in front, and the player does not take the mouse again.</summary>
    void KeepChoice()
    {
        var front = FrontPopup?.Owner ?? (ActivePage is { IsMenu: true, Owner: var page } ? page : null);
        if (front != menu) held = null;
        if (front != menu || Mouse.Position != pointerBefore) Choose(null);
        (menu, pointerBefore) = (front, Mouse.Position);
        if (chosen != null && !CanBeChosen(chosen)) chosen = null;
        if (chosen != null) chosenAt = PlaceOf(chosen);
    }

    void Go(Vector2 way)
    {
        var list = ListInReach();
        var next = chosenAt == null ? First(list) : Next(way);
        var leavesList = !IsBelow(next, list?.Owner) && (chosen == null || IsBelow(chosen, list?.Owner));
        if (way.Y != 0 && leavesList && list?.Turn(-(int)way.Y) == true) wayAfterScroll = chosen == null ? null : way;
        else if (next != null) Choose(next);
    }

    void GoOnAfterScroll(Vector2 way)
    {
        var list = ListInReach();
        if (list is { IsEasing: true }) return;
        wayAfterScroll = null;
        if (Next(way) is { } row && IsBelow(row, list?.Owner)) Choose(row);
    }

    void Choose(UIButton? button) => (chosen, chosenAt, wayAfterScroll) = (button, button == null ? null : PlaceOf(button), null);

    Vector2? ReadArrows()
    {
        foreach (var (key, way) in arrows)
        {
            if (key.WentDown) held = key;
            if (key != held || !key.IsDown || (!key.WentDown && Time.Real < nextRepeat)) continue;
            nextRepeat = Time.Real + (key.WentDown ? UntilRepeat : BetweenRepeats);
            return way;
        }
        return null;
    }

    /// <summary>What Enter would press anyway; or else where one begins to read, in the list if there is one.</summary>
    UIButton? First(UIScroller? list)
    {
        if (FindMainButton() is { IsWayOut: false, Button: var main }) return main;
        UIButton? first = null;
        foreach (var button in buttons)
            if (CanBeChosen(button) && (first == null || Rank(button).CompareTo(Rank(first)) > 0)) first = button;
        return first;

        (bool, float, float) Rank(UIButton button) => (IsBelow(button, list?.Owner), MathF.Round(PlaceOf(button).Y, 1), -PlaceOf(button).X);
    }

    /// <summary>The nearest one that way. What lies to the side counts as farther off.</summary>
    UIButton? Next(Vector2 way)
    {
        if (chosenAt is not { } from) return null;
        var (next, least) = ((UIButton?)null, float.MaxValue);
        foreach (var button in buttons)
        {
            if (button == chosen || !CanBeChosen(button)) continue;
            var apart = PlaceOf(button) - from;
            var (along, across) = (Vector2.Dot(apart, way), MathF.Abs(apart.X * way.Y - apart.Y * way.X));
            if (along > 0.1f && along + 2 * across < least) (next, least) = (button, along + 2 * across);
        }
        return next;
    }

    bool CanBeChosen(UIButton button) =>
        button is { IsOn: true, normal: not null } && IsBelow(button, menu) && IsInReach(button);

    UIScroller? ListInReach()
    {
        foreach (var scroller in scrollers)
            if (scroller is { IsOn: true, ScrollY: true } && IsBelow(scroller, menu) && UICamera is { } camera
                && GetScroller(camera.ToScreen(scroller.Owner.Position).AsVector2()) == scroller)
                return scroller;
        return null;
    }

    static Vector2 PlaceOf(UIButton button) => button.Owner.Position.AsVector2();

    static bool IsBelow(Component? part, SceneObject? above)
    {
        for (var owner = part?.Owner; owner != null && above != null; owner = owner.Parent)
            if (owner == above) return true;
        return false;
    }
}
