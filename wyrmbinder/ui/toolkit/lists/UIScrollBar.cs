using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// Shows at the right edge of a list which part of it is seen, or at the lower edge of one that moves sideways. The panel on
/// its object is the bar.
/// </summary>
public sealed class UIScrollBar : Component
{
    public UIScroller scroller = null!;
    /// <summary>How short the bar may get.</summary>
    public float minWidth, minHeight;
    public bool draggable;
    /// <summary>The track that it lies on.</summary>
    public UINineSlice? bg;

    UINineSlice barNineSlice = null!;
    FlatCollider? collider;
    bool isDragging;
    float barLength, grabbedAt;

    bool IsUpright => scroller.ScrollY;
    ScrollAxis Axis => IsUpright ? scroller.Y : scroller.X;
    /// <summary>Where the list's area begins along the bar, and how long it is.</summary>
    (float From, float Length) Track => IsUpright
        ? (scroller.ScrollArea.Y, scroller.ScrollArea.Height)
        : (scroller.ScrollArea.X, scroller.ScrollArea.Width);

    protected override void WhenStarted()
    {
        barNineSlice = Need<UINineSlice>();
        if (!draggable) return;
        collider = Get<FlatCollider>() ?? Owner.Add<FlatCollider>();
        Owner.Add(new UIButton
        {
            inputLayer = scroller.InputLayer + 2,
            onPressedEvent = { { Owner, nameof(Signal_OnScrollbarPressed) } },
            onReleaseEvent = { { Owner, nameof(Signal_OnScrollbarRelease) } },
            onReleaseOutsideEvent = { { Owner, nameof(Signal_OnScrollbarRelease) } },
        });
    }

    protected override void EachFrame()
    {
        // In a popup that is only opening there is no place for it yet.
        if (Owner.Scale is { X: 0 } or { Y: 0 }) return;
        UpdateDragging();
        SetBar();
    }

    public void SetBar()
    {
        var ((from, length), total) = (Track, IsUpright ? scroller.TotalArea.Height : scroller.TotalArea.Width);
        barLength = MathF.Max(length * length / MathF.Max(total, length), MathF.Min(IsUpright ? minHeight : minWidth, length));
        Lay(barNineSlice, barLength, from + (length - barLength) * Axis.Share + barLength / 2);
        if (collider != null) collider.Size = new(barNineSlice.width, barNineSlice.height);
        if (bg != null) Lay(bg, length, from + length / 2);
    }

    public void UpdateDragging()
    {
        if (!isDragging || Touches.First is not { } touch) return;
        var (from, length) = Track;
        var room = length - barLength;
        scroller.OffsetVelocity = default;
        if (room > 0) Axis.Share = (PlaceOf(touch.Position) - grabbedAt - from) / room;
    }

    void Signal_OnScrollbarPressed(UIButton button)
    {
        var (from, length) = Track;
        isDragging = true;
        grabbedAt = PlaceOf(button.mouseOrTouchPosition) - (from + (length - barLength) * Axis.Share);
    }

    void Signal_OnScrollbarRelease(UIButton button) => isDragging = false;

    /// <summary>A place of the screen along the bar, as seen from the list.</summary>
    float PlaceOf(Vector2 screenPos)
    {
        var place = scroller.Owner.PointToLocal(UIManager.Instance.ScreenToWorld(new(screenPos, 0)));
        return IsUpright ? place.Y : place.X;
    }

    void Lay(UINineSlice panel, float length, float middle)
    {
        // A panel may be scaled down so that its border is thin enough for a bar.
        var scale = scroller.Owner.Scale / panel.Owner.Scale;
        if (IsUpright) panel.height = length * scale.Y;
        else panel.width = length * scale.X;
        panel.pivot = new(panel.width / 2, panel.height / 2);
        var area = scroller.ScrollArea;
        var place = scroller.Owner.PointToWorld(IsUpright ? new(area.Right, middle, 0) : new(middle, area.Y, 0));
        panel.Owner.Position = place with { Z = panel.Owner.Position.Z };
    }
}
