using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Engine;

namespace Wyrmbinder;

// Where nobody is steered by them, the arrow keys choose among the buttons and move the lists. Enter and Space press what is chosen.
public sealed partial class UIManager
{
    const float UntilRepeat = 0.4f, BetweenRepeats = 0.12f;

    static readonly (Keyboard Key, Vector2 Way)[] arrows =
        [(Keyboard.Up, Vector2.UnitY), (Keyboard.Down, -Vector2.UnitY), (Keyboard.Left, -Vector2.UnitX), (Keyboard.Right, Vector2.UnitX)];

    /// <summary>The middle of a button, and how far it reaches from there.</summary>
    internal readonly record struct Place(Vector2 Middle, Vector2 Reach);

    UIButton? chosen;
    SceneObject? menu;
    // Where the last one was, also if it has gone since.
    Place? chosenAt;
    Vector2? pointerBefore;
    // He has put the mouse away, and has to see what Enter would press.
    bool isOnKeys;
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

    void FollowMenu()
    {
        var front = FrontPopup?.Owner ?? (ActivePage is { IsMenu: true, Owner: var page } ? page : null);
        if (front == menu) return;
        (menu, menuSince, held) = (front, Time.Real, null);
        Choose(null);
    }

    /// <summary>Until the player takes the mouse again. What takes the place of a chosen button is chosen.</summary>
    void KeepChoice()
    {
        var isPointing = Mouse.Position != pointerBefore || Touches.First != null;
        isOnKeys = !isPointing && (isOnKeys || Keyboard.AnyWentDown);
        if (isPointing) Choose(null);
        pointerBefore = Mouse.Position;
        if (!CanBeChosen(chosen) && chosenAt is { } place) chosen = ButtonAt(new(place.Middle, 0));
        if (CanBeChosen(chosen)) chosenAt = PlaceOf(chosen);
        else chosen = null;
    }

    void Go(Vector2 way)
    {
        var list = ListInReach();
        var main = chosen == null ? FrontMainButton() : null;
        var next = (chosenAt ?? (main == null ? null : PlaceOf(main))) is { } from ? Next(from, way) : First(list, way);
        // In a list, and in one that has nothing to press, the next row is what one goes on to.
        var leavesList = !IsIn(next) && (next == null || IsIn(chosen) || (chosen == null && !IsIn(First(list, way))));
        if (way.Y != 0 && leavesList && list?.Turn(-(int)way.Y) == true) wayAfterScroll = chosen == null ? null : way;
        // What he pressed may have gone, and Enter would press another: then he goes on from that one.
        else if ((next ?? (main == null ? null : Next(PlaceOf(main), way)) ?? main) is { } found && CanBeChosen(found)) Choose(found);

        bool IsIn(UIButton? button) => IsBelow(button, list?.Owner);
    }

    void GoOnAfterScroll(Vector2 way)
    {
        var list = ListInReach();
        if (list is { IsEasing: true }) return;
        wayAfterScroll = null;
        if (chosenAt is { } from && Next(from, way) is { } row && IsBelow(row, list?.Owner)) Choose(row);
    }

    internal void Choose(UIButton? button)
    {
        (chosen, chosenAt, wayAfterScroll) = (button, button == null ? null : PlaceOf(button), null);
        // Like a finger that has gone elsewhere, it means what it presses next. But nobody chooses what he hasn't seen.
        if (button != null && Time.Real - menuSince >= Moment) keys.PressedAt = double.NegativeInfinity;
    }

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

    /// <summary>Where one begins to read, in the list if there is one. An arrow to a side begins on that side.</summary>
    UIButton? First(UIScroller? list, Vector2 way)
    {
        UIButton? first = null;
        foreach (var button in buttons)
            if (CanBeChosen(button) && (first == null || Rank(button).CompareTo(Rank(first)) > 0)) first = button;
        return first;

        (bool, float, float, float) Rank(UIButton button)
        {
            var at = button.Owner.Position;
            return (IsBelow(button, list?.Owner), MathF.Round(at.X * way.X, 1), MathF.Round(at.Y, 1), -at.X);
        }
    }

    /// <summary>
    /// The nearest one whose middle lies beyond this one's edge. To the left and right only what lies nearly in the same row is found.
    /// Up and down, what lies aside counts as farther off, but a row of a list is as wide as the list.
    /// </summary>
    UIButton? Next(Place from, Vector2 way)
    {
        var (next, least) = ((UIButton?)null, float.MaxValue);
        foreach (var button in buttons)
        {
            if (button == chosen || !CanBeChosen(button)) continue;
            var (middle, reach) = PlaceOf(button);
            var (apart, edges) = (middle - from.Middle, reach + from.Reach);
            if (Vector2.Dot(apart, way) < Vector2.Dot(from.Reach, Vector2.Abs(way))) continue;
            if (way.X != 0 && MathF.Abs(apart.Y) > MathF.Min(MathF.Abs(apart.X), 1.25f * edges.Y)) continue;
            var gap = Vector2.Max(Vector2.Abs(apart) - edges, default);
            var (ahead, aside) = way.X != 0 ? (gap.X, gap.Y) : (gap.Y, ListOf(button) == null ? gap.X : 0);
            // Of two that are as near, the one whose middle is.
            var far = ahead + 2 * aside + 0.05f * apart.Length();
            if (far < least) (next, least) = (button, far);
        }
        return next;
    }

    bool CanBeChosen([NotNullWhen(true)] UIButton? button) =>
        button is { IsOn: true, normal: not null } && IsBelow(button, menu) && IsInReach(button);

    UIScroller? ListInReach()
    {
        foreach (var scroller in scrollers)
            if (scroller is { IsOn: true, ScrollY: true } && IsBelow(scroller, menu) && UICamera is { } camera
                && GetScroller(camera.ToScreen(scroller.Owner.Position).AsVector2()) == scroller)
                return scroller;
        return null;
    }

    internal static Place PlaceOf(UIButton button)
    {
        var (area, place) = (button.Need<FlatCollider>(), button.Owner.ToWorld);
        return new(button.Owner.PointToWorld(new(area.Centre, 0)).AsVector2(),
            Vector2.Abs(area.Size * new Vector2(place.M11, place.M22)) / 2);
    }

    static bool IsBelow(Component? part, SceneObject? above)
    {
        for (var owner = part?.Owner; owner != null && above != null; owner = owner.Parent)
            if (owner == above) return true;
        return false;
    }
}
