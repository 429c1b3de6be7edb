using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>
/// A panel of any size from one sprite, whose border keeps its width. A new size shows in the next frame, a new colour after
/// <see cref="ApplyParameters"/>, or by itself while a clip plays here or further up.
/// </summary>
public sealed class UINineSlice : IntrusiveListNode<UINineSlice>, IColoured
{
    public Sprite? sprite;
    public Colour color = Colour.White;
    /// <summary>The part that stretches, in pixels from the lower left corner of the sprite.</summary>
    public Area coreRect;
    public float width = 1, height = 1;
    /// <summary>The point of the panel that lies on its object.</summary>
    public Vector2 pivot;
    public int sortingLayerID, sortingOrder;

    NineSliceView? view;
    ClipPlayer? anim;

    // A clip that fades the object fades the panel.
    Colour IColoured.Colour { get => color; set => color = value; }

    protected override void WhenCreated()
    {
        if (sprite == null) return;
        var (left, bottom) = (Math.Clamp(coreRect.X, 0, sprite.Area.Width), Math.Clamp(coreRect.Y, 0, sprite.Area.Height));
        coreRect = new(left, bottom,
            Math.Clamp(coreRect.Right, left, sprite.Area.Width) - left, Math.Clamp(coreRect.Top, bottom, sprite.Area.Height) - bottom);
        // A copy of a panel has got its view already.
        view = Get<NineSliceView>() ?? Owner.Add<NineSliceView>();
        (view.Sprite, view.Core) = (sprite, coreRect);
        view.Mask ??= Owner.GetAbove<Mask>();
        anim = Owner.GetAbove<ClipPlayer>();
        ApplyParameters();
        UpdateSlices();
    }

    protected override void WhenEnabled()
    {
        UIManager.IfAny?.AddNineSlice(this);
        if (view != null) view.Enabled = true;
        UpdateSlices();
    }

    protected override void WhenDisabled()
    {
        UIManager.IfAny?.RemoveNineSlice(this);
        if (view != null) view.Enabled = false;
    }

    protected override void WhenDestroyed() => view?.Destroy();

    /// <summary>One of the nine pieces in the texture: 0 to 2 are the bottom row from the left, 4 is the core.</summary>
    public Area GetSliceRect(int index)
    {
        if (sprite == null) return default;
        var (x, width) = Cut(index % 3, coreRect.X, coreRect.Right, sprite.Area.Width);
        var (y, height) = Cut(index / 3, coreRect.Y, coreRect.Top, sprite.Area.Height);
        return new(sprite.Area.X + sprite.Offset.X + x, sprite.Area.Y + sprite.Offset.Y + y, width, height);

        static (float From, float Length) Cut(int third, float coreFrom, float coreTo, float whole) => third switch
        {
            0 => (0, coreFrom),
            1 => (coreFrom, coreTo - coreFrom),
            _ => (coreTo, whole - coreTo),
        };
    }

    public bool SizeHasNotChanged() => view == null || (view.Width == width && view.Height == height && view.Pivot == pivot);

    public void UpdateSlices()
    {
        if (view != null) (view.Width, view.Height, view.Pivot) = (width, height, pivot);
    }

    public void ApplyParameters()
    {
        if (view != null) (view.Colour, view.SortingLayer, view.SortingOrder) = (color, sortingLayerID, sortingOrder);
    }

    internal void UpdateColour()
    {
        if (anim is { IsPlaying: true }) ApplyParameters();
    }

    /// <summary>The box in the world around the panel.</summary>
    public (Vector3 Min, Vector3 Max) GetBounds()
    {
        Vector3 At(float x, float y) => Owner.PointToWorld(new(x - pivot.X, y - pivot.Y, 0));
        var (a, b, c, d) = (At(0, 0), At(width, 0), At(width, height), At(0, height));
        return (Vector3.Min(Vector3.Min(a, b), Vector3.Min(c, d)), Vector3.Max(Vector3.Max(a, b), Vector3.Max(c, d)));
    }
}
