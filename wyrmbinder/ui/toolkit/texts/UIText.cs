using System.Numerics;
using Engine;

namespace Wyrmbinder;

/// <summary>A text in a box: at one of nine places of it, broken into lines that fit it or shrunk until it does.</summary>
public abstract class UIText<T> : IntrusiveListNode<T>, IColoured, IText where T : UIText<T>
{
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

    string shown = "";

    /// <summary>The letters, once the field is created.</summary>
    protected TextView? View { get; private set; }

    /// <summary>The font size in units, before the text is shrunk to fit.</summary>
    protected abstract float Size { get; }

    // A clip that fades the field's object fades the text.
    Colour IColoured.Colour
    {
        get => color;
        set
        {
            color = value;
            if (View != null) View.Colour = value;
        }
    }

    protected static float PixelsPerUnit => UIManager.IfAny?.pixelsPerUnit ?? 100;

    protected override void WhenCreated()
    {
        // A copy of a field has got its letters already.
        var home = Owner.Child(Letters);
        if (home == null) Owner.Add(home = new SceneObject(Letters, layer: Owner.Layer) { new TextView() });
        View = home.Get<TextView>();
        ApplyParameters();
    }

    protected override void WhenEnabled()
    {
        if (View != null) View.Enabled = true;
    }

    protected override void WhenDisabled()
    {
        if (View != null) View.Enabled = false;
    }

    protected override void WhenDestroyed() => View?.Owner.Destroy();

    /// <summary>Shows all that was changed.</summary>
    public void ApplyParameters()
    {
        if (View == null) return;
        (View.SortingLayer, View.SortingOrder) = (sortingLayerID, sortingOrder);
        View.Mask ??= Owner.GetAbove<Mask>();
        Write(View);
        Place(View);
    }

    /// <summary>Once a frame.</summary>
    public virtual void UpdateText()
    {
        if (!dynamic || View == null) return;
        if (text != shown) Write(View);
        Place(View);
    }

    /// <summary>What the text covers, as seen from the field's object.</summary>
    public Area GetTextBounds()
    {
        if (View == null) return default;
        var (area, place) = (View.Area, View.Owner.LocalPosition);
        return area with { X = area.X + place.X, Y = area.Y + place.Y };
    }

    string IText.Words { get => text; set => text = value; }
    bool IText.Wraps => wordWrap;
    float IText.Shrunk => View?.Size / Size ?? 1;
    Area IText.Box => new(-pivot.X, -pivot.Y, width, height);

    Vector2 IText.Measure(float room)
    {
        // Keeps a text from breaking or shrinking in the very box that it asked for.
        const float Slack = 0.004f;
        if (View == null) return default;
        var before = (width, scaleToFit);
        (width, scaleToFit) = (room, false);
        Write(View);
        (width, scaleToFit) = before;
        return View.Area.Size + new Vector2(Slack);
    }

    void IText.Fill(Vector2 box)
    {
        (width, height, pivot) = (box.X, box.Y, box / 2);
        ApplyParameters();
    }

    /// <summary>Gives the letters their font and colour.</summary>
    protected virtual void Style(TextView view) => (view.Colour, view.Anchor) = (color, alignment);

    /// <summary>Sets the size, so that the text fits its box if it has to.</summary>
    protected void Fit(TextView view)
    {
        view.Size = Size;
        if (scaleToFit && view.Area is { Width: > 0 } area) view.Size *= MathF.Min(1, MathF.Min(width / area.Width, height / area.Height));
    }

    protected virtual void Write(TextView view)
    {
        shown = text;
        Style(view);
        view.HasMarkup = !wordWrap;
        if (wordWrap && view.Font != null && Size > 0) Wrap(view, view.Font);
        else view.Text = text;
        Fit(view);
    }

    // Smaller letters leave room for more words in each line.
    void Wrap(TextView view, Font font)
    {
        const float Smallest = 0.5f, Step = 0.05f;
        var scale = 1 + Step;
        do
        {
            scale -= Step;
            view.Size = Size * scale;
            view.Text = LineBreaks.Break(text, width / view.Size, font, view.Style);
        }
        while (scaleToFit && scale > Smallest && view.Area.Height > height);
    }

    protected virtual void Place(TextView view) => view.Owner.LocalPosition = new(
        width * ((int)alignment % 3) / 2 - pivot.X, height * (2 - (int)alignment / 3) / 2 - pivot.Y, 0);
}
