using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A list that a finger moves.</summary>
public sealed class UIScroller : IntrusiveListNode<UIScroller>
{
    public int InputLayer { get; set; }
    public bool IsDragging { get; set; }
    /// <summary>What can be seen of the list.</summary>
    public Area ScrollArea { get; set; } = new(0, 0, 1, 1);

    protected override void WhenEnabled() => UIManager.Instance?.AddScroller(this);
    protected override void WhenDisabled() => UIManager.Get()?.RemoveScroller(this);

    /// <summary>Whether a point of the world is in the part that can be seen.</summary>
    public bool Shows(Vector3 point)
    {
        var turn = UIManager.Get()?.UICamera is { } camera ? Quaternion.Inverse(camera.Owner.Rotation) : Quaternion.Identity;
        var place = Vector3.Transform(point - Owner.Position, turn);
        return place.X >= ScrollArea.X && place.X <= ScrollArea.Right && place.Y >= ScrollArea.Y && place.Y <= ScrollArea.Top;
    }
}
