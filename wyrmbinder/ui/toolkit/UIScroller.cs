using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// A list that follows the finger, flies on when it is let go, and comes to rest within its ends or on one of its rows. All
/// that is put below it becomes part of it, and is seen and pressed only within its area.
/// </summary>
public sealed class UIScroller : IntrusiveListNode<UIScroller>
{
    public enum DragActions { Free, Locked, Snap }

    const string Content = "offsetNode";
    const float LongestFrame = 0.04f, LongestStep = 0.02f;

    /// <summary>Of several lists under a finger the one with the highest number moves. Its buttons are one above it.</summary>
    public int InputLayer { get; set; }
    /// <summary>The spring that draws it to a row or back within its ends, and how that is damped on the way away and back.</summary>
    public float mSpringK = 50, mSpringBounce, mSpringRebound = 15;
    /// <summary>The share of its speed that it loses each second.</summary>
    public float mDamping = 0.6f;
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
    readonly List<UIButton> buttons = [];
    SceneObject? offsetNode;
    Mask? mask;
    int elementCount;
    bool isDragging, isMeasured, isAddingElements, hasBegun;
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

    /// <summary>What all elements cover together.</summary>
    public Area TotalArea { get; private set; }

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

    public int NumberOfElements => elementCount;
    public bool ScrollX => xDragSets != DragActions.Locked;
    public bool ScrollY => yDragSets != DragActions.Locked;
    public bool IsEasing => x.IsEasing || y.IsEasing;

    /// <summary>The row it stands at. Setting it jumps there.</summary>
    public int snapX
    {
        get => x.Row;
        set
        {
            x.JumpTo(value, snapSpace.X, snapStartXInterval, snapEndXInterval);
            Place();
        }
    }

    /// <inheritdoc cref="snapX"/>
    public int snapY
    {
        get => y.Row;
        set
        {
            y.JumpTo(value, snapSpace.Y, snapStartYInterval, snapEndYInterval);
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

    internal ScrollAxis X => x;
    internal ScrollAxis Y => y;

    public void easeToSnapX(int index)
    {
        if (RowStep(xDragSets, snapSpace.X) > 0) x.EaseTo(index, snapStartXInterval, snapEndXInterval);
    }

    public void easeToSnapY(int index)
    {
        if (RowStep(yDragSets, snapSpace.Y) > 0) y.EaseTo(index, snapStartYInterval, snapEndYInterval);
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

    protected override void WhenEnabled() => UIManager.Instance?.AddScroller(this);

    protected override void WhenDisabled()
    {
        IsDragging = false;
        UIManager.Get()?.RemoveScroller(this);
    }

    /// <summary>Begins a batch of new elements. Each is placed as if the list stood at its start.</summary>
    public void BeginAddElements()
    {
        isAddingElements = true;
        if (offsetNode != null) offsetNode.LocalPosition = default;
    }

    /// <summary>Adds an element where it is. One that is not in the scene yet is placed within the list.</summary>
    public void AddElement(SceneObject element) => element.SetParent(offsetNode, keepWorldPlace: element.IsLive);

    /// <inheritdoc cref="AddElement(SceneObject)"/>
    public void AddElement(SceneObject element, Vector3 localScale)
    {
        AddElement(element);
        element.LocalScale = localScale;
    }

    public void EndAddElements()
    {
        isAddingElements = isMeasured = false;
        UpdateScroller(0, false);
    }

    /// <summary>Moves the list on. A finger that holds it keeps it from being drawn to its rows and ends.</summary>
    public void UpdateScroller(float dt, bool isMovingUnderMouse)
    {
        if (offsetNode == null || isAddingElements) return;
        TakeInElements();
        if (!isMeasured) return;
        UpdateRange();
        if (!hasBegun && elementCount > 0) Begin();
        var (rowX, rowY) = (RowStep(xDragSets, snapSpace.X), RowStep(yDragSets, snapSpace.Y));
        for (var left = MathF.Min(dt, LongestFrame); left > RNXMath.Epsilon; left -= LongestStep)
        {
            var step = MathF.Min(left, LongestStep);
            if (!isMovingUnderMouse)
            {
                // Rows must not catch a list in its flight, so they take hold little by little. Ends do at once.
                RNXMath.Spring(ref grip, ref gripSpeed, 1, 1, 2 / MathF.Max(dampTime, LongestStep), step);
                Pull(x, rowX, step);
                Pull(y, rowY, step);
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
        if (Offset == default) Offset = new(x.Rest(RowStep(xDragSets, snapSpace.X)), y.Rest(RowStep(yDragSets, snapSpace.Y)));
    }

    void Pull(ScrollAxis axis, float rowStep, float seconds)
    {
        var strength = rowStep > 0 ? grip : 1;
        axis.Pull(seconds, rowStep, mSpringK * strength, mSpringBounce * strength, mSpringRebound * strength);
    }

    void Place()
    {
        if (offsetNode != null) offsetNode.LocalPosition = new(x.Offset, y.Offset, 0);
        var hasOtherRow = x.FindRow(RowStep(xDragSets, snapSpace.X), snapStartXInterval, snapEndXInterval);
        hasOtherRow |= y.FindRow(RowStep(yDragSets, snapSpace.Y), snapStartYInterval, snapEndYInterval);
        if (hasOtherRow) onSnapDataChangedEvent.Invoke(this);
    }

    static float RowStep(DragActions action, float space) => action == DragActions.Snap ? space : 0;

    void UpdateRange()
    {
        if (!isMeasured) return;
        var (area, total) = (ScrollArea, TotalArea);
        if (ScrollX) x.SetRange(area.X, area.Right, total.X, total.Right, meetsEnd: false);
        else x.Lock();
        if (ScrollY) y.SetRange(area.Y, area.Top, total.Y, total.Top, meetsEnd: true);
        else y.Lock();
    }

    void TakeInElements()
    {
        for (var i = Owner.Children.Count - 1; i >= 0; i--)
            if (Owner.Children[i] is var child && child != offsetNode)
            {
                child.SetParent(offsetNode, keepWorldPlace: false);
                isMeasured = false;
            }
        // In a popup that is only opening there is nothing to measure yet.
        if ((isMeasured && elementCount == offsetNode!.Children.Count) || Owner.Scale is { X: 0 } or { Y: 0 }) return;
        isMeasured = true;
        elementCount = offsetNode!.Children.Count;
        buttons.Clear();
        buttons.AddRange(offsetNode.GetAllBelow<UIButton>(inactiveToo: true));
        SetButtonLayers();
        TotalArea = MeasureElements();
    }

    void SetButtonLayers()
    {
        foreach (var button in buttons) button.inputLayer = isDragging ? -1 : InputLayer + 1;
    }

    Area MeasureElements()
    {
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var flat in offsetNode!.GetAllBelow<Flat>(inactiveToo: true))
        {
            flat.Mask ??= mask;
            if (flat is not Particles) Include(flat.Bounds);
        }
        // Panels that were never seen have no picture yet.
        foreach (var panel in offsetNode.GetAllBelow<UINineSlice>(inactiveToo: true)) Include(panel.GetBounds());
        return min.X <= max.X ? new(min.X, min.Y, max.X - min.X, max.Y - min.Y) : ScrollArea;

        void Include((Vector3 Min, Vector3 Max) box)
        {
            if (box.Min == box.Max) return;
            Span<Vector3> corners = [box.Min, new(box.Max.X, box.Min.Y, 0), box.Max, new(box.Min.X, box.Max.Y, 0)];
            foreach (var corner in corners)
            {
                var place = offsetNode!.PointToLocal(corner);
                (min, max) = (Vector2.Min(min, new(place.X, place.Y)), Vector2.Max(max, new(place.X, place.Y)));
            }
        }
    }
}
