using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// A list that follows the finger, flies on when it is let go, and comes to rest within its ends or on one of its rows. All
/// that is put below it becomes part of it, and is seen and pressed only within its area.
/// </summary>
public sealed partial class UIScroller : IntrusiveListNode<UIScroller>
{
    public enum DragActions { Free, Locked, Snap }

    const string Content = "offsetNode";
    const float LongestFrame = 0.04f, LongestStep = 0.02f, Notch = 0.5f;

    /// <summary>Of several lists under a finger the one with the highest number moves. Its buttons are one above it.</summary>
    public int InputLayer { get; set; }
    /// <summary>The spring that draws it to a row or back within its ends, and how that is damped on the way away and back.</summary>
    public float mSpringK = 50, mSpringBounce, mSpringRebound = 15;
    /// <summary>The share of its speed that it loses each second.</summary>
    public float mDamping { get; set => field = Math.Clamp(value, 0, 1); } = 0.6f;
    public DragActions xDragSets = DragActions.Snap, yDragSets = DragActions.Snap;
    /// <summary>How far rows are apart. Without a distance a list has no rows to snap to and moves freely.</summary>
    public Vector2 snapSpace;
    /// <summary>The first and the last row that it may stand at.</summary>
    public int snapStartXInterval, snapEndXInterval, snapStartYInterval, snapEndYInterval;
    /// <summary>How long it takes after a drag until rows draw with all their strength.</summary>
    public float dampTime = 0.4f;

    public Signal onSnapDataChangedEvent = Signal.Create<UIScroller>();
    /// <summary>A finger was lifted that did not drag. Comes with its place on the screen.</summary>
    public Signal onClickEvent = Signal.Create<Vector2>();

    readonly ScrollAxis x = new(), y = new();
    bool isDragging, hasBegun;
    float grip = 1, gripSpeed;

    /// <summary>What can be seen of the list, as seen from its object.</summary>
    public Area ScrollArea
    {
        get;
        set
        {
            field = value;
            if (mask != null) mask.Area = value;
            UpdateRange();
        }
    } = new(0, 0, 1, 1);

    /// <summary>How far the content is moved. It comes to rest within <see cref="OffsetRect"/>.</summary>
    public Vector2 Offset
    {
        get => new(x.Offset, y.Offset);
        set
        {
            x.MoveTo(value.X);
            y.MoveTo(value.Y);
            Place();
        }
    }

    public Area OffsetRect => new(x.Least, y.Least, x.Most - x.Least, y.Most - y.Least);

    public Vector2 OffsetVelocity
    {
        get => new(x.Speed, y.Speed);
        set => (x.Speed, y.Speed) = (value.X, value.Y);
    }

    public bool ScrollX => xDragSets != DragActions.Locked;
    public bool ScrollY => yDragSets != DragActions.Locked;
    public bool IsEasing => x.IsEasing || y.IsEasing;

    /// <summary>The row it stands at. Setting it jumps there.</summary>
    public int snapX
    {
        get => x.Row;
        set
        {
            X.JumpTo(value);
            Place();
        }
    }

    /// <inheritdoc cref="snapX"/>
    public int snapY
    {
        get => y.Row;
        set
        {
            Y.JumpTo(value);
            Place();
        }
    }

    /// <summary>While a finger drags it, its buttons can't be pressed, and the one that was is let go.</summary>
    public bool IsDragging
    {
        get => isDragging;
        set
        {
            if (isDragging == value) return;
            isDragging = value;
            if (isDragging) (grip, gripSpeed) = (0, 0);
            SetButtonLayers();
            for (var i = 0; isDragging && i < buttons.Count; i++)
                if (buttons[i].State != UIButton.StateType.Disabled) buttons[i].State = UIButton.StateType.Normal;
        }
    }

    // Their rows are settings of the list, which may change at any time.
    internal ScrollAxis X => x.With(xDragSets == DragActions.Snap ? snapSpace.X : 0, snapStartXInterval, snapEndXInterval);
    internal ScrollAxis Y => y.With(yDragSets == DragActions.Snap ? snapSpace.Y : 0, snapStartYInterval, snapEndYInterval);

    /// <summary>Goes to a row, if it has rows.</summary>
    public void easeToSnapX(int index) => X.EaseTo(index);
    /// <inheritdoc cref="easeToSnapX"/>
    public void easeToSnapY(int index) => Y.EaseTo(index);

    /// <summary>Moves on by notches of the mouse wheel: a row for each, if it has rows. False at its end.</summary>
    public bool Turn(int notches)
    {
        var (axis, way) = ScrollY ? (Y, notches) : (X, -notches);
        var before = axis.Rest;
        if (axis.HasRows) axis.EaseTo(axis.Row + way);
        else axis.MoveTo(Math.Clamp(axis.Offset + way * Notch, axis.Least, axis.Most));
        axis.Speed = 0;
        return axis.Rest != before;
    }

    /// <summary>Whether a point of the world is in the part that can be seen.</summary>
    public bool Shows(Vector3 point)
    {
        var place = Owner.PointToLocal(point);
        return place.X >= ScrollArea.X && place.X <= ScrollArea.Right && place.Y >= ScrollArea.Y && place.Y <= ScrollArea.Top;
    }

    protected override void WhenCreated()
    {
        mask = Get<Mask>() ?? Owner.Add<Mask>();
        mask.Area = ScrollArea;
        offsetNode = Owner.Child(Content);
        if (offsetNode == null) Owner.Add(offsetNode = new SceneObject(Content, layer: Owner.Layer));
        UpdateScroller(0, false);
    }

    protected override void WhenEnabled() => UIManager.Instance.AddScroller(this);

    protected override void WhenDisabled()
    {
        IsDragging = false;
        UIManager.IfAny?.RemoveScroller(this);
    }

    /// <summary>Moves the list on. A finger that holds it keeps it from being drawn to its rows and ends.</summary>
    public void UpdateScroller(float dt, bool isMovingUnderMouse)
    {
        if (offsetNode == null || isAddingElements) return;
        TakeInElements();
        if (!isMeasured) return;
        UpdateRange();
        if (!hasBegun && elementCount > 0) Begin();
        for (var left = MathF.Min(dt, LongestFrame); left > RNXMath.Epsilon; left -= LongestStep)
        {
            var step = MathF.Min(left, LongestStep);
            if (!isMovingUnderMouse)
            {
                // Rows must not catch a list in its flight, so they take hold little by little. Ends do at once.
                RNXMath.Spring(ref grip, ref gripSpeed, 1, 1, 2 / MathF.Max(dampTime, LongestStep), step);
                Pull(X, step);
                Pull(Y, step);
            }
            x.Move(step, mDamping);
            y.Move(step, mDamping);
        }
        Place();
    }

    /// <summary>A list that nobody has moved yet opens where it would come to rest.</summary>
    void Begin()
    {
        hasBegun = true;
        Place();
        if (Offset == default) Offset = new(X.Rest, Y.Rest);
    }

    void Pull(ScrollAxis axis, float seconds)
    {
        var strength = axis.HasRows ? grip : 1;
        axis.Pull(seconds, mSpringK * strength, mSpringBounce * strength, mSpringRebound * strength);
    }

    void Place()
    {
        if (offsetNode != null) offsetNode.LocalPosition = new(x.Offset, y.Offset, 0);
        if (X.FindRow() | Y.FindRow()) onSnapDataChangedEvent.Invoke(this);
    }

    void UpdateRange()
    {
        if (!isMeasured) return;
        var (area, total) = (ScrollArea, TotalArea);
        if (ScrollX) x.SetRange(area.X, area.Right, total.X, total.Right, meetsEnd: false);
        else x.Lock();
        if (ScrollY) y.SetRange(area.Y, area.Top, total.Y, total.Top, meetsEnd: true);
        else y.Lock();
    }
}
