using System.Numerics;
using Engine;

namespace Wyrmbinder;

// What is in the list, and how much room that takes.
public sealed partial class UIScroller
{
    readonly List<UIButton> buttons = [];
    // Carries all elements, and moves.
    SceneObject? offsetNode;
    Mask? mask;
    int elementCount;
    bool isMeasured, isAddingElements;

    public int NumberOfElements => elementCount;

    /// <summary>What all elements cover together.</summary>
    public Area TotalArea { get; private set; }

    /// <summary>The room that the elements take, where somebody knows it. Else they are measured.</summary>
    public Area? Extent { get; set; }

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

    void TakeInElements()
    {
        while (Owner.Children.Count > 1)
        {
            Owner.Children[Owner.Children[0] == offsetNode ? 1 : 0].SetParent(offsetNode, keepWorldPlace: false);
            isMeasured = false;
        }
        // In a popup that is only opening there is nothing to measure yet.
        if ((isMeasured && elementCount == offsetNode!.Children.Count) || Owner.Scale is { X: 0 } or { Y: 0 }) return;
        isMeasured = true;
        elementCount = offsetNode!.Children.Count;
        buttons.Clear();
        buttons.AddRange(offsetNode.GetAllBelow<UIButton>(inactiveToo: true));
        SetButtonLayers();
        var pictures = offsetNode.GetAllBelow<Flat>(inactiveToo: true);
        foreach (var picture in pictures) picture.Mask ??= mask;
        TotalArea = Extent ?? Measure(pictures);
    }

    void SetButtonLayers()
    {
        foreach (var button in buttons) button.inputLayer = isDragging ? -1 : InputLayer + 1;
    }

    Area Measure(List<Flat> pictures)
    {
        var (min, max) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
        foreach (var picture in pictures)
            if (picture is not Particles) Include(picture.Bounds);
        // Panels that were never seen have no picture yet.
        foreach (var panel in offsetNode!.GetAllBelow<UINineSlice>(inactiveToo: true)) Include(panel.GetBounds());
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
