using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A text in a box: at one of nine places of it, broken into lines that fit it or shrunk until it does.</summary>
public abstract class UIText<T> : IntrusiveListNode<T>, IColoured, IText where T : UIText<T>
{
    /// <summary>Keeps a text from breaking or shrinking in the very box that it asked for.</summary>
    protected const float Slack = 0.004f;

    const string Letters = "_text";

    public string text = "";
    public Colour color = Colour.White;
    public TextAnchor alignment;
    public bool wordWrap;
    /// <summary>Shows a new text by itself. Else it does so after <see cref="ApplyParameters"/>.</summary>
    public bool dynamic = true;
    public bool scaleToFit;
    public float width = 1, height = 1;
    /// <summary>The point of the box that lies on its object.</summary>
    public Vector2 pivot;
    public int sortingLayerID, sortingOrder;

    /// <summary>The text that is shown.</summary>
    protected string prevText = "";

    /// <summary>The letters, once the field is created.</summary>
    protected Flat? View { get; private set; }

    protected abstract Flat MakeView();

    public float Shrunk { get; private set; } = 1;

    // A clip that fades the field's object fades the text.
    Colour IColoured.Colour
    {
        get => color;
        set
        {
            color = value;
            (View as IColoured)?.Colour = value;
        }
    }

    protected override void WhenCreated()
    {
        // A copy of a field has got its letters already.
        var home = Owner.Child(Letters);
        if (home == null) Owner.Add(home = new SceneObject(Letters, layer: Owner.Layer) { MakeView() });
        View = home.Get<Flat>();
        ApplyParameters();
    }

    protected override void WhenEnabled() => View?.Enabled = true;
    protected override void WhenDisabled() => View?.Enabled = false;
    protected override void WhenDestroyed() => View?.Owner.Destroy();

    /// <summary>Shows all that was changed.</summary>
    public void ApplyParameters()
    {
        if (View == null) return;
        (View.SortingLayer, View.SortingOrder) = (sortingLayerID, sortingOrder);
        View.Mask ??= Owner.GetAbove<Mask>();
        RenderText();
        Place(View.Owner);
    }

    /// <summary>Once a frame.</summary>
    protected void Follow()
    {
        if (!dynamic || View == null) return;
        if (text != prevText) RenderText();
        Place(View.Owner);
    }

    /// <summary>Lays the text out and shows it.</summary>
    public abstract void RenderText();

    /// <summary>Puts the letters where they belong now.</summary>
    protected abstract void Place(SceneObject letters);

    public abstract Area GetTextBounds();
    public abstract Vector2 Measure(float room);

    /// <summary>The share of its size at which a text fits the box, if it has to.</summary>
    protected float Shrink(Vector2 text) =>
        Shrunk = scaleToFit && text.X > 0 ? MathF.Min(1, MathF.Min(width / text.X, height / text.Y)) : 1;

    string IText.Words { get => text; set => text = value; }
    bool IText.Wraps => wordWrap;
    Area IText.Box => new(-pivot.X, -pivot.Y, width, height);

    void IText.Fill(Vector2 box)
    {
        (width, height, pivot) = (box.X, box.Y, box / 2);
        ApplyParameters();
    }
}
